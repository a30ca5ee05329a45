/*
 * Checks two small order widgets on a stage of their own. `open` prepares the stage and installs
 * both layouts before it builds a widget; each test then drives the widget through its methods,
 * the event bus or the clock. The spy is set up once at module level, so its calls add up over the
 * file.
 */
import { expect, test, vi } from 'vitest';
import countdown from '../../layouts/Order/Panel_Timer';
import box from '../../layouts/Order/PlayerInfoView';
import { Debug, tell } from '../../src/Common';
import { clock, layouts, stage } from '../../src/engine';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { Panel_Timer } from '../../src/Modules/Order/View/Panel_Timer';
import { PlayerInfoView } from '../../src/Modules/Order/View/PlayerInfoView';
import { UIUpperPanelManager } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { begin, useTables } from '../views/fixture';

useTables();

const ShowBottomSystemBtnUI = vi
  .spyOn(UIUpperPanelManager.prototype, 'ShowBottomSystemBtnUI')
  .mockImplementation(() => {});

function open<T>(make: () => T): T {
  begin();
  Debug.IsShowLog = false;
  layouts.install({ 'Order/PlayerInfoView': box, 'Order/Panel_Timer': countdown } as any);
  return stage.addChild(make() as any);
}

test('the box of the player follows their level only while it shows', () => {
  Global.role_name = '小星';
  const role = { hero_id: 10001, level: 40, exp: 400 };
  Object.assign(Global, { level: 40, role_base: role });
  const head = open(() => new PlayerInfoView());
  head.Show(true);
  // Shown twice on purpose: after the level event there must still be exactly one recorded call.
  head.Show(true);
  expect([head.TextLevel.text, head.TextRenown.text, head.expTxt.text]).toEqual(['40级', '小星', '400/75200']);
  Global.level = role.level = 41;
  tell(CommonEnum.EventKey_RoleLevUp, 41);
  expect([head.TextLevel.text, ShowBottomSystemBtnUI.mock.calls]).toEqual(['41级', [[true]]]);
  head.Show(false);
  // The box is hidden now, so this event must not add a second call.
  tell(CommonEnum.EventKey_RoleLevUp, 42);
  expect(ShowBottomSystemBtnUI).toHaveBeenCalledOnce();
});

test('a countdown that ran out starts again', () => {
  const timer = open(() => new Panel_Timer());
  // The second round uses the same object, which must count from 2 again after it has hidden
  // itself.
  for (const _twice of [1, 2]) {
    timer.StartTimer(2);
    const seen = [timer._txtTime.text];
    // StartTimer(2) takes three steps: '1' after one second, 'k' after two, hidden after three.
    while (timer.visible) {
      clock.run(1000);
      seen.push(timer.visible ? timer._txtTime.text : 'gone');
    }
    expect(seen).toEqual(['2', '1', 'k', 'gone']);
  }
});
