import { getInstance } from '../../../Common';
import { springUp } from '../../../Core/View/motion';
import { Global } from '../../Common/Global';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { Tips } from '../../TipAlert/Tips';
import { vips } from '../../Vip/VipManager';
import { shows } from '../../WebCastActivity/WebCastActivityManager';
import { PartyType } from '../enums';
import { giftInvitationVip } from '../rules';
import type { PanelwebCastMain } from '../View/PanelwebCastMain';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { settingNumber } from './rows';

const invitationsLeft = () => Math.max(0, settingNumber('inviteTimeMax') - room().inviteUsed);

/** Calls other players into the own room: the button with its count and cool-down, and the choice that it opens. */
export class Invitations {
  private inviteCD: SecondsLeft;

  constructor(private view: PanelwebCastMain) {
    this.inviteCD = new SecondsLeft(
      view.timer,
      seconds => (view.inviteNumTxt.text = TimeUtil.toTime(seconds)),
      () => this.initInviteInfo(),
    );
    view.inviteBtn.on('click', this, this.clickInviteBtn);
    for (const node of [view.inviteContainerBg, view.inviteCloseBtn]) node.on('click', this, this.closeInvite);
    view.danMuInviteBtn.on('click', this, this.invite, [PartyType.barrage]);
    view.giftInviteBtn.on('click', this, this.giftInvite);
  }

  initInviteInfo() {
    const { inviteBtn, inviteNumTxt } = this.view;
    const wait = room().inviteCool - Global.GetServerTime();
    const isCooling = invitationsLeft() > 0 && wait > 0;
    inviteBtn.disabled = isCooling;
    inviteNumTxt.color = isCooling ? '#fe4141' : '#ffffff';
    if (isCooling) return this.inviteCD.start(wait);
    this.inviteCD.stop();
    inviteNumTxt.text = `${invitationsLeft()}/${settingNumber('inviteTimeMax')}`;
  }

  closeInvite() {
    this.view.inviteContainer.visible = false;
  }

  private clickInviteBtn() {
    if (!invitationsLeft()) return Tips.ShowTip('今日次数不足');
    if (room().inviteParty.type || shows().liveType) return Tips.ShowTip('正在活动中');
    this.view.inviteContainer.visible = true;
    springUp(this.view.inviteContainer);
  }

  private giftInvite() {
    if (vips().NowVipLevel < giftInvitationVip) Tips.ShowTip(`要求VIP${giftInvitationVip}`);
    else this.invite(PartyType.gift);
  }

  private invite(type: PartyType) {
    if (getInstance(WebCastModel).m_live_invite_tos(type)) this.closeInvite();
  }
}
