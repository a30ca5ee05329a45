/*
 * Shows the card of one guild member, in two steps. SetData writes what the guild's member list
 * already knows and asks for the full profile; ShowRoleInfo takes the answer, draws the figure and
 * sets the friend buttons. Until that profile is there, the buttons for details, messages and
 * friendship do nothing. Expelling needs only the member, so it does not wait.
 */
import { bus, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { PanelChat } from '../../Chat/View/PanelChat';
import { FriendManager, friends } from '../../Friend/FriendManager';
import { FriendModel } from '../../Friend/FriendModel';
import { deleteFriend, showFriendship } from '../../Friend/parting';
import { FriendTalkView } from '../../Friend/View/FriendTalkView';
import type { p_info, p_role_guild } from '../../Net/Proto';
import { player } from '../../Player/PlayerManager';
import { Figure } from '../../Player/View/Figure';
import { EnumShowRoleInfoType } from '../../RoleInfo/enums';
import { profiles } from '../../RoleInfo/RoleInfoManager';
import { Tips } from '../../TipAlert/Tips';
import { guilds } from '../GuildManager';
import { isOfficer } from '../rights';
import { closeOnLeaving, confirmExpulsion, showLastButton } from './shared';

const isFriend = ({ role_id }: p_info) => friends().isFriend(role_id);

/** The card of the member in `SelectMemberRole`. Their figure, and what one can do with them, wait for the profile. */
export class GuildRoleInfoView extends ui.Guild.Panel_GuildRoleInfoUI {
  /**
   * The card now open, through which code elsewhere can reach it; null when there is none.
   */
  static Instance: GuildRoleInfoView | null = null;

  private readonly figure = new Figure(false);
  private member: p_role_guild | null = null;
  /**
   * Null until ShowRoleInfo has accepted an answer for the member shown.
   */
  private profile: p_info | null = null;

  override onInit() {
    GuildRoleInfoView.Instance = this;
    this.figure.scaleX = this.figure.scaleY = 0.65;
    this.figure.setMaskHeight(400);
    this.roleSkContainer.addChild(this.figure);
    this.btnClose.on('click', this, this.close, [true]);
    this.btnDetail.on('click', this, this.onDetail);
    this.btnSendMsg.on('click', this, this.onSendMsg);
    this.btnAddFriend.on('click', this, this.onAddFriend);
    this.btnKick.on('click', this, this.onToKick);
    bus().on(FriendManager.EventFriendListUpdate, this, this.updateGuildView);
    closeOnLeaving(this);
  }

  override onShow() {
    const { SelectMemberRole, SelfGuildJob } = guilds();
    if (SelectMemberRole) this.SetData(SelectMemberRole);
    // Decided once per showing; onToKick tests the rank again when pressed.
    showLastButton(this.lowerButtons, this.btnKick, isOfficer(SelfGuildJob));
  }

  override onDispose() {
    // A newer card may have taken the place already, and closing the older one must not clear it.
    if (GuildRoleInfoView.Instance === this) GuildRoleInfoView.Instance = null;
  }

  /**
   * Fills in the texts straight away. The request in the last line must follow the assignment of
   * `member`, because ShowRoleInfo compares the answer with it.
   */
  SetData(member: p_role_guild) {
    this.member = member;
    this.roleName.text = member.name;
    this.labLev.text = String(member.level);
    this.labPower.text = String(member.power);
    this.vipLevel.text = `V${member.vip_lv}`;
    this.vipLevel.visible = member.vip_lv > 0;
    profiles().ShowRoleInfo(member.role_id, EnumShowRoleInfoType.Guild);
  }

  ShowRoleInfo(profile: p_info) {
    // It may answer the card before this one.
    if (profile.role_id !== this.member?.role_id) return;
    const head = player().GetRoleHeadByHeroId(profile.hero_id);
    // Set before updateGuildView, which does nothing without it.
    this.profile = profile;
    this.figure.setRoleData(profile.hero_id, profile.sex, profile.skin);
    // Without a picture for this hero the image stays as it was.
    if (head) loadPicture(this.imgHead, head);
    this.updateGuildView();
  }

  /**
   * Also runs whenever the friend list changes, so the two buttons follow while the card is open.
   */
  updateGuildView() {
    if (this.profile) showFriendship(this.btnAddFriend, this.btnSendMsg, this.profile);
  }

  private onDetail() {
    if (this.profile) profiles().ShowRoleDetailByRoleInfo(this.profile);
  }

  private onSendMsg() {
    const { profile } = this;
    if (!profile) return;
    // Only friends can be written to. For others the tip shows and the card stays open.
    if (!isFriend(profile)) return Tips.ShowTip('请先加对方为好友');
    this.close();
    PanelChat.Instance?.close();
    // The values come from the local `profile`, taken before this card and the chat were closed.
    views().openView(FriendTalkView, [profile.role_id, profile.name, profile.hero_id]);
  }

  private onAddFriend() {
    const { profile } = this;
    if (!profile) return;
    // One button serves both ways: it parts from a friend, and sends an application to anybody
    // else.
    if (isFriend(profile)) deleteFriend(profile);
    else getInstance(FriendModel).apply(profile.role_id);
  }

  private onToKick() {
    // The player may have lost the rank since the card opened, so the visible button alone is not
    // enough.
    if (!isOfficer(guilds().SelfGuildJob)) Tips.ShowTip('您的公会权限不足');
    else if (this.member) confirmExpulsion(this.member, this);
  }
}
