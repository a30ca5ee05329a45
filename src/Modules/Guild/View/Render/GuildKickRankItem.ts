import type { Label, Picture } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type { p_role_guild } from '../../../Net/Proto';

export class GuildKickRankItem extends BaseItemRender {
  SetData({ name, level, vip_lv, challenge_win_times }: p_role_guild, index: number) {
    const place = index + 1;
    const hasMedal = place <= 3;
    this.picture('rankTitle', hasMedal ? `Rank/rank_icon${place}.png` : null);
    this.picture('rankBg', hasMedal ? `Rank/rank_under_${place}.png` : null);
    this.write('textRank', hasMedal ? '' : place);
    this.write('textName', name);
    this.write('textLv', `LV.${level}`);
    this.write('textNum', challenge_win_times);
    this.write('vipLevel', vip_lv > 0 ? `V${vip_lv}` : '');
  }

  private picture(name: string, skin: string | null) {
    this.nodeItem.findChild<Picture>(name).skin = skin;
  }

  private write(name: string, text: string | number) {
    this.nodeItem.findChild<Label>(name).text = text;
  }
}
