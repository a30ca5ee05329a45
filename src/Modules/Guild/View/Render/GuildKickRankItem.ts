import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';
import type { p_role_guild } from '../../../Net/Proto';

export class GuildKickRankItem extends BaseItemRender<ui.Guild.Panel_GuildKickRankUI.rankList> {
  SetData({ name, level, vip_lv, challenge_win_times }: p_role_guild, index: number) {
    const cell = this.nodeItem;
    const place = index + 1;
    const hasMedal = place <= 3;
    cell.rankTitle.skin = hasMedal ? `Rank/rank_icon${place}.png` : null;
    cell.rankBg.skin = hasMedal ? `Rank/rank_under_${place}.png` : null;
    cell.textRank.text = hasMedal ? '' : place;
    cell.textName.text = name;
    cell.textLv.text = `LV.${level}`;
    cell.textNum.text = challenge_win_times;
    cell.vipLevel.text = vip_lv > 0 ? `V${vip_lv}` : '';
  }
}
