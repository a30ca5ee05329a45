/*
 * Writes ranking rows for the lottery's panels: `LotteryRankItem` a row of the list, `showOwnRow`
 * the player's own line. Both take the value from the first of `elements` and show 0 when there is
 * none.
 */
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { p_rank_row } from '../../Net/Proto';
import { placeText, showPlace } from '../../Rank/View/rankLists';

/**
 * Just the three labels needed, so that different panels can pass themselves.
 */
type OwnRow = Pick<ui.Lottery.Panel_LotteryRankUI, 'txt_myRank' | 'txt_myName' | 'txt_myValue'>;

export class LotteryRankItem extends BaseItemRender<ui.Lottery.Panel_LotteryRankUI.rankList> {
  override SetData({ row, name, elements }: p_rank_row) {
    const { img_medal, txt_rank, txt_name, txt_value } = this.nodeItem;
    showPlace(row, img_medal, txt_rank);
    txt_name.text = name;
    txt_value.text = String(elements[0] ?? 0);
  }
}

/** A refusal brings no row, and changes nothing. */
export function showOwnRow(nodes: OwnRow, self: p_rank_row | null) {
  if (!self) return;
  nodes.txt_myRank.text = placeText(self.row);
  nodes.txt_myName.text = self.name;
  nodes.txt_myValue.text = String(self.elements[0] ?? 0);
}
