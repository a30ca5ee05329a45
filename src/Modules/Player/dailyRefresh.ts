/*
 * Runs a fixed list of requests and view updates that bring daily data up to date. Each entry is a
 * function, so managers and models are looked up when the refresh runs and not while modules load,
 * and an entry for a page that is absent can do nothing.
 */
import { getInstance } from '../../Common';
import { call } from '../../engine';
import { ActivityModel } from '../Activity/ActivityModel';
import { banquets } from '../Boss/BossManager';
import { claw } from '../CatchDoll/CatchDollManager';
import { infoPage } from '../Guild/screens';
import { matches } from '../Match/MatchManager';
import { PayModel } from '../Pay/PayModel';
import { PVEModel } from '../PVE/PVEModel';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { vips } from '../Vip/VipManager';
import { room } from '../WebCast/WebCastManager';
import { WebCastModel } from '../WebCast/WebCastModel';

/** What may have changed overnight. */
const requests: (() => void)[] = [
  () => getInstance(ActivityModel).GetActivityListTos(),
  () => claw().dailyUpdate(),
  () => getInstance(PVEModel).GetDungeonListTos(1),
  () => banquets().initBossCnt(),
  () => getInstance(PayModel).m_pay_daily_info_tos(),
  () => getInstance(WebCastModel).m_live_skill_info_tos(),
  () => room().dailyUpdate(),
  () => matches().dailyUpdate(),
  () => vips().updateView(),
  () => infoPage()?.UpdtSign(),
  // The server's news of the day may have come before this clock had reached midnight.
  () => upperPanel().UpdateSystemBtnShow(),
];

/**
 * Goes through the list in its order and drops what the entries return, so no entry can count on
 * an answer to an earlier one.
 */
export function dailyRefresh() {
  for (const request of requests) call(request);
}
