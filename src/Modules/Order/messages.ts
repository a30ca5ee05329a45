/** The screens that the fight brings up by itself. */
import { views } from '../../Core/View/UIManager';
import { PlayerCommonState } from '../Common/enums';
import type { order } from '../Config/Tables';
import { player } from '../Player/PlayerManager';
import type { MonsterInfo } from './MonsterInfo';
import type { m_pd_order_finish_toc, m_pd_order_get_toc } from './records';
import { MsgUI_OrderFail } from './View/MsgUI_OrderFail';
import { MsgUI_StageUpFail } from './View/MsgUI_StageUpFail';
import { MsgUI_StageUpSucc } from './View/MsgUI_StageUpSucc';
import { PanelNewOrderView } from './View/PanelNewOrderView';
import { PanelOrderComplete } from './View/PanelOrderComplete';
import { PopViewOrderCome } from './View/PopViewOrderCome';

const isPlayerFree = () => player().PlayerState === PlayerCommonState.Normal;
/**
 * A view that exists but is hidden doesn't count, and neither does one that was never opened.
 */
const isCompleting = () => !!views().getView(PanelOrderComplete)?.visible;

/** One that is still announced makes way: a second pop-up would be refused. */
export function announceOrder(toc: m_pd_order_get_toc) {
  views().closeView2(PopViewOrderCome);
  views().popView(PopViewOrderCome, [toc]);
}

export const showComplete = (toc: m_pd_order_finish_toc) => views().popView(PanelOrderComplete, [toc]);

export const closeOrderList = () => views().closeView2(PanelNewOrderView);

/**
 * Without a row there is nothing to show, and a player in any state but `Normal` isn't
 * interrupted. The message is dropped then, not kept for later.
 */
export function showOrderFailure(row: order | null) {
  if (row && isPlayerFree()) views().showMessageUI(MsgUI_OrderFail, [row.monsterPath, row.name]);
}

export function showStageSuccess(bossId: number) {
  if (!isPlayerFree() || isCompleting()) return;
  // A success message that is already open is given the new boss, so two stages won in quick
  // succession share one message.
  const open = views().getView(MsgUI_StageUpSucc);
  if (open) open.ChangeShowOrderID(bossId);
  else views().showMessageUI(MsgUI_StageUpSucc, [bossId]);
}

export function showStageFailure(boss: MonsterInfo) {
  // This return also skips the closing below: while an order's completion is on show, a boss with
  // `IsMonster` set leaves even an open success message as it is.
  if (isCompleting() && boss.IsMonster) return;
  if (isPlayerFree()) views().showMessageUI(MsgUI_StageUpFail, [boss.MonsterID]);
  // Done even when the player isn't free and no failure was shown, so that an earlier success
  // doesn't stay up after the failure.
  views().closeView2(MsgUI_StageUpSucc);
}
