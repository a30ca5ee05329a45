import { bus, getInstance } from '../../../Common';
import type { Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { rowsOf } from '../../Config/rowsOf';
import type { p_redpacket, p_redpacket_role } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { isOpenable, ownShareOf } from '../envelopes';
import { envelopes, GuildRedEnvelopeManager } from '../GuildRedEnvelopeManager';
import { GuildRedEnvelopeModel } from '../GuildRedEnvelopeModel';
import { headIn } from './headIn';
import { PlayerHeadItem } from './PlayerHeadItem';

const dateOf = ({ ctime }: p_redpacket_role) => TimeUtil.toYearMonthDayFormat(ctime * 1000);

/** One envelope: sealed, or open with what everybody has drawn from it. */
export class GuildRedEnvelopeDetailView extends ui.GuildRedEnvelope.Panel_RedEnvelopeDetailUI {
  declare memberList: ListOf<MemberItemRender>;
  private readonly sides = [this.unopenedBox, this.card].map(box => ({ box, head: headIn(box) }));
  private readonly myHead = this.myHeadBox.addChild(new PlayerHeadItem());
  private redEnvelopeId = 0;

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.btnOpen.on('click', this, this.onClickOpen);
    BaseItemRender.setListHandler(this.memberList, MemberItemRender);
    this.myHead.setData(Global.role_base.hero_id);
  }

  override onShow(id: number) {
    this.redEnvelopeId = id;
    bus().on(GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange, this, this.updateView);
    if (this.envelope && !isOpenable(this.envelope)) getInstance(GuildRedEnvelopeModel).getRedEnvelopeInfo(id);
    this.updateView();
  }

  private get envelope() {
    return envelopes().getRedEnvelopeById(this.redEnvelopeId);
  }

  private onClickOpen() {
    getInstance(GuildRedEnvelopeModel).openRedEnvelope(this.redEnvelopeId);
  }

  private updateView() {
    const { envelope } = this;
    if (!envelope) return this.close();
    for (const { box, head } of this.sides) {
      head.setData(envelope.hero_id);
      box.findChild<Label>('textName').text = envelope.role_name;
    }
    if (isOpenable(envelope)) this.updateUnopenedState();
    else this.updateOpenedState(envelope);
  }

  private updateUnopenedState() {
    if (!this.unopenedBox.visible) this.beckoning.play(0, true);
    this.unopenedBox.visible = true;
    this.openedBox.visible = false;
  }

  private updateOpenedState(envelope: p_redpacket) {
    const kind = rowsOf('redpacket').find(({ id }) => id === envelope.cfg_id);
    const shares = envelope.roles ?? [];
    const own = ownShareOf(envelope);
    if (this.unopenedBox.visible) this.tearOpen(!!own);
    this.openedBox.visible = true;
    this.textNumCount.text = `${shares.length}/${kind?.total_num ?? '-'}`;
    this.textMoneyCount.text = `${envelope.left_val}/${kind?.total_val ?? '-'}`;
    this.textMyGetMoney.text = own ? String(own.val) : '-';
    this.textMyGetTime.text = own ? dateOf(own) : '-';
    const isLucky = !!own && !!kind && own.val * kind.total_num >= kind.total_val;
    const luck = isLucky ? '手气不错' : '小小心意';
    this.textLuck.text = own ? `${luck}，绑钻已到账` : '手慢了，红包已被抢完';
    this.memberList.array = shares;
  }

  private tearOpen(isLucky: boolean) {
    this.unopenedBox.visible = false;
    this.beckoning.stop();
    this.opening.play(0, false);
    if (!isLucky) return;
    this.showering.play(0, false);
    sounds().PlaySound(EnumSoundType.ReceiveButton);
  }
}

class MemberItemRender extends BaseItemRender {
  private readonly head = headIn(this.nodeItem);

  SetData(share: p_redpacket_role) {
    const texts = { textName: share.role_name, textMoney: String(share.val), textTime: dateOf(share) };
    for (const [name, text] of Object.entries(texts)) this.nodeItem.findChild<Label>(name).text = text;
    this.head.setData(share.hero_id);
  }
}
