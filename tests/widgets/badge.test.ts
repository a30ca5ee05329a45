import { expect, test } from 'vitest';
import layout from '../../layouts/Common/ExpAddition';
import { addClasses, EventDispatcher, getInstance } from '../../src/Common';
import { clock, fresh, stage } from '../../src/engine';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { ExpAddition } from '../../src/Modules/Common/View/ExpAddition';
import { GrowSysManager as RealManager } from '../../src/Modules/GrowSys/GrowSysManager';

test('the experience badge adds all sources up in whole percent, and drops a drink that has worn off', () => {
  fresh({ layouts: { 'Common/ExpAddition': layout } });
  Global.SetServerTime(1000);
  const bonus = { effect: 0.29, drink: 20, world: 0.57 };
  class GrowSysManager {
    GetEffectMulRateWithID = () => bonus.effect;
    GetCurCommonExp = () => (Global.GetServerTime() < 1010 ? [bonus.drink, 60, 950] : [0, 0, 0]);
    GetWorldLvExpAdd = () => bonus.world;
  }
  addClasses({ 'GrowSysManager.ts': { GrowSysManager } });
  const badge = stage.addChild(new ExpAddition());
  badge.Init();
  getInstance(EventDispatcher).event(RealManager.EventExpAddChange);
  expect([badge.visible, badge.TxtExp.text]).toEqual([true, '+106%']);
  clock.run(11000);
  expect(badge.TxtExp.text).toBe('+86%');
  Object.assign(bonus, { effect: 0, world: 0 });
  getInstance(EventDispatcher).event(CommonEnum.EventKey_RoleLevUp, 41);
  expect(badge.visible).toBe(false);
  badge.Destroy();
  expect(getInstance(EventDispatcher).hasListener(CommonEnum.EventKey_RoleLevUp)).toBe(false);
});
