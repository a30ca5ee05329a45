import { call } from '../../engine';
import { type Call, run } from '../../Project/joins';

/** What may have changed overnight. */
const requests: Call[] = [
  ['CatchDoll.CatchDollManager', 'dailyUpdate'],
  ['PVE.PVEModel', 'GetDungeonListTos', 1],
  ['Boss.BossManager', 'initBossCnt'],
  ['PayModel', 'm_pay_daily_info_tos'],
  ['WebCast.WebCastModel', 'm_live_skill_info_tos'],
  ['VipManager', 'updateView'],
  // The server's news of the day may have come before this clock had reached midnight.
  ['UIUpperPanelManager', 'UpdateSystemBtnShow'],
];

export function dailyRefresh() {
  for (const request of requests) call(() => run(request));
}
