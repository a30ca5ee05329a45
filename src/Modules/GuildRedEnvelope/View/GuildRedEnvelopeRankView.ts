import type { Label, Picture } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import type { p_role_guild } from '../../Net/Proto';
import { hasMedal, showPlace } from '../../Rank/View/rankLists';
import { envelopes } from '../GuildRedEnvelopeManager';
import { headIn } from './headIn';

/** The members by how many red envelopes they have sent. */
export class GuildRedEnvelopeRankView extends ui.GuildRedEnvelope.Panel_RedEnvelopeRankUI {
  declare rankList: ListOf<RankItemRender>;

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.rankList, RankItemRender);
  }

  override onShow() {
    const { role_id, role_name } = Global.role_base;
    const ranking = envelopes().getRankData();
    const own = ranking.findIndex(member => member.role_id === role_id);
    this.rankList.array = ranking;
    this.noSenders.visible = !ranking.length;
    this.textMyName.text = role_name;
    this.textMyNum.text = String(ranking[own]?.rpk_num ?? '-');
    showPlace(own + 1, this.imageMyRank, this.textMyRank, own < 0 ? '-' : String(own + 1));
  }
}

class RankItemRender extends BaseItemRender {
  private readonly head = headIn(this.nodeItem);
  private readonly rankBg: Picture = this.nodeItem.findChild('rankBg');

  SetData({ name, rpk_num, picture, vip_lv }: p_role_guild, index: number) {
    const { nodeItem: row, rankBg } = this;
    const place = index + 1;
    row.findChild<Label>('textName').text = name;
    row.findChild<Label>('textNum').text = String(rpk_num);
    this.head.showHeadWithVip(picture, vip_lv);
    showPlace(place, row.findChild('rankTitle'), row.findChild('textRank'));
    rankBg.visible = hasMedal(place);
    if (rankBg.visible) rankBg.skin = `Rank/rank_under_${place}.png`;
  }
}
