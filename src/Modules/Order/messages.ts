/** The screens that the fight brings up by itself. */
import { findClass, getInstance } from '../../Common';
import { UIManager } from '../../Core/View/UIManager';
import { PlayerCommonState } from '../Common/enums';
import type { order } from '../Config/Tables';
import { PlayerManager } from '../Player/PlayerManager';
import type { m_pd_order_finish_toc, m_pd_order_get_toc } from './records';
import type { MonsterInfo } from './View/MonsterInfo';

const views = () => getInstance(UIManager);
const isPlayerFree = () => getInstance(PlayerManager).PlayerState === PlayerCommonState.Normal;
const isCompleting = () => !!views().getView('PanelOrderComplete')?.visible;

export const announceOrder = (toc: m_pd_order_get_toc) => views().popView(findClass('PopViewOrderCome'), [toc]);

export const showComplete = (toc: m_pd_order_finish_toc) => views().popView(findClass('PanelOrderComplete'), [toc]);

export const closeOrderList = () => views().closeView2('PanelNewOrderView');

export function showOrderFailure(row: order | null) {
  if (row && isPlayerFree()) views().showMessageUI(findClass('MsgUI_OrderFail'), [row.monsterPath, row.name]);
}

export function showStageSuccess(bossId: number) {
  if (!isPlayerFree() || isCompleting()) return;
  views().showMessageUI(findClass('MsgUI_StageUpSucc'), [bossId]);
}

export function showStageFailure(boss: MonsterInfo) {
  if (isCompleting() && boss.IsMonster) return;
  if (isPlayerFree()) views().showMessageUI(findClass('MsgUI_StageUpFail'), [boss.MonsterID]);
  views().closeView2('MsgUI_StageUpSucc');
}
