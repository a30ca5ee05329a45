import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';
import type { p_role_guild } from '../../../Net/Proto';
import { showRankedRow } from '../../../Rank/View/rankLists';

export class GuildKickRankItem extends BaseItemRender<ui.Guild.Panel_GuildKickRankUI.rankList> {
  SetData({ name, level, vip_lv, challenge_win_times }: p_role_guild, index: number) {
    const cell = this.nodeItem;
    showRankedRow(index + 1, cell.rankTitle, cell.rankBg, cell.textRank);
    cell.textName.text = name;
    cell.textLv.text = `LV.${level}`;
    cell.textNum.text = challenge_win_times;
    cell.vipLevel.text = vip_lv > 0 ? `V${vip_lv}` : '';
  }
}
