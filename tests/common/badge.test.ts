import { expect, test, vi } from 'vitest';
import layout from '../../layouts/Common/ExpAddition';
import { bus, EventDispatcher, Singleton, tell } from '../../src/Common';
import { clock, stage } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { ExpAddition } from '../../src/Modules/Common/nodes/ExpAddition';
import { ConfigManager } from '../../src/Modules/Config/ConfigManager';
import { GrowSysManager, growth } from '../../src/Modules/GrowSys/GrowSysManager';

test('the experience badge adds all sources up in whole percent, and drops a drink that has worn off', () => {
  fresh({ layouts: { 'Common/ExpAddition': layout } });
  Global.SetServerTime(1000);
  const bonus = { effect: 0.29, drink: 20, world: 0.57 };
  vi.spyOn(ConfigManager.prototype, 'GetConfigSync').mockReturnValue([]);
  growth().GetEffectMulRateWithID = () => bonus.effect;
  growth().GetCurCommonExp = () => (Global.GetServerTime() < 1010 ? [bonus.drink, 60, 950] : [0, 0, 0]);
  growth().GetWorldLvExpAdd = () => bonus.world;
  // From here on, only the badge listens.
  Singleton.remove(EventDispatcher);
  const badge = stage.addChild(new ExpAddition());
  badge.Init();
  tell(GrowSysManager.EventExpAddChange);
  expect([badge.visible, badge.TxtExp.text]).toEqual([true, '+106%']);
  clock.run(11000);
  expect(badge.TxtExp.text).toBe('+86%');
  Object.assign(bonus, { effect: 0, world: 0 });
  tell(CommonEnum.EventKey_RoleLevUp, 41);
  expect(badge.visible).toBe(false);
  badge.Destroy();
  expect(bus().hasListener(CommonEnum.EventKey_RoleLevUp)).toBe(false);
});
