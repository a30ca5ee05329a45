import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Label, Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { rowsOf } from '../../Config/rowsOf';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { Tips } from '../../TipAlert/Tips';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { envelopes, GuildRedEnvelopeManager } from '../GuildRedEnvelopeManager';
import { GuildRedEnvelopeRankView } from './GuildRedEnvelopeRankView';
import { headIn } from './headIn';
import { RedEnvelopeItemRender } from './RedEnvelopeItemRender';

/** The kinds of envelope in the player's bag, as goods ids. */
const heldKinds = () =>
  rowsOf('redpacket')
    .map(({ itemId }) => itemId)
    .filter(heldOf);

/** The guild's red envelopes, below the three who have sent the most. */
export class GuildRedEnvelopeView extends ui.GuildRedEnvelope.Panel_RedEnvelopeUI {
  declare redEnvelopeList: ListOf<RedEnvelopeItemRender>;
  private readonly places = [this.rankBox0, this.rankBox1, this.rankBox2].map((box: Sprite) => ({
    box,
    head: headIn(box),
  }));

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.btnRank.on('click', this, this.onClickRank);
    this.btnSend.on('click', this, this.onClickSend);
    BaseItemRender.setListHandler(this.redEnvelopeList, RedEnvelopeItemRender);
  }

  /** With a goods id, such an envelope is sent right away. */
  override onShow(typeId?: number) {
    if (typeId) this.useRedEnvelopeItem(typeId);
    bus().on(GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange, this, this.updateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.showHeld);
    this.updateView();
    this.living.play(0, true);
  }

  override onHide() {
    upperPanel().checkCanShowRedPackage();
  }

  private updateView() {
    const list = envelopes().getRedEnvelopeList();
    this.redEnvelopeList.array = list;
    this.noEnvelopes.visible = !list.length;
    this.showHeld();
    this.showTopSenders();
  }

  private showHeld() {
    this.imgRedPoint.visible = this.hasRedEnvelopeItem();
    this.btnSend.gray = !this.imgRedPoint.visible;
  }

  private showTopSenders() {
    const ranking = envelopes().getRankData();
    for (const [i, { box, head }] of this.places.entries()) {
      const member = ranking[i];
      box.visible = !!member;
      if (!member) continue;
      head.showHeadWithVip(member.picture, member.vip_lv);
      box.findChild<Label>('textName').text = member.name;
      box.findChild<Label>('textNum').text = `${member.rpk_num}个`;
    }
  }

  private hasRedEnvelopeItem() {
    return heldKinds().length > 0;
  }

  private onClickSend() {
    const kinds = heldKinds();
    if (kinds.length) this.useRedEnvelopeItem(kinds[Math.floor(kinds.length * Math.random())]);
    else Tips.ShowTip('没有红包道具');
  }

  private useRedEnvelopeItem(typeId: number) {
    const stack = bag().GetOnePackGoodByTypeId(typeId)?.m_pgoods;
    if (stack) bag().UseItem(typeId, stack.id, 1);
  }

  private onClickRank() {
    views().popView(GuildRedEnvelopeRankView);
  }
}
