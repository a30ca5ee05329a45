/*
 * Shows a player's profile and offers what can be done about them: visit, talk, befriend, ban,
 * invite to a team or look at the details. `onInit` stores the profile and binds the buttons, and
 * `onShow` fills in the texts and pictures. Whether the player is a friend or banned isn't stored
 * but asked of the friend manager each time. Its two events call `showRelation`, so the labels
 * follow changes made while the card is open.
 */
import { bus, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { FriendManager, friends } from '../../Friend/FriendManager';
import { FriendModel } from '../../Friend/FriendModel';
import { ban, deleteFriend, showFriendship } from '../../Friend/parting';
import { FriendTalkView } from '../../Friend/View/FriendTalkView';
import type { p_info } from '../../Net/Proto';
import { player } from '../../Player/PlayerManager';
import { Figure } from '../../Player/View/Figure';
import { TeamModel } from '../../Team/TeamModel';
import { Tips } from '../../TipAlert/Tips';
import { room } from '../../WebCast/WebCastManager';
import { EnumInfoType } from '../enums';
import { profiles } from '../RoleInfoManager';
import { RolePrimpInfo } from './RolePrimpInfo';

const requests = () => getInstance(FriendModel);

/** A player's calling card: on air in their own room, with all that one can do with them. */
export class RoleInfoView extends ui.RoleInfo.Panel_RoleInfoUI {
  roleInfo: p_info;
  readonly figure = this.roleSkContainer.addChild(set(new Figure(false), { scaleX: 0.65, scaleY: 0.65 }));
  private room = new RolePrimpInfo(this.primpBox, 0, 0);

  override onInit(roleInfo: p_info, type = EnumInfoType.Default, showTeamBtn = false) {
    // Must be set before anything else runs, since the getters, the buttons and the bus events all
    // read it.
    this.roleInfo = roleInfo;
    this.figure.setMaskHeight(400);
    this.btnTeamInvite.visible = showTeamBtn;
    this.strangerNote.visible = type === EnumInfoType.Paradise;
    // For someone met on the island, the note takes the place of these three buttons.
    for (const button of [this.btnAddFriend, this.btnTalk, this.btnBan]) button.visible = !this.strangerNote.visible;

    for (const closer of this.closeBox.children) closer.on('click', this, this.close, [true]);
    this.btnRoom.on('click', this, this.visitRoom);
    this.btnTalk.on('click', this, this.talk);
    this.btnAddFriend.on('click', this, this.toggleFriend);
    this.btnBan.on('click', this, this.toggleBan);
    this.btnTeamInvite.on('click', this, this.invite);
    this.btnDetail.on('click', this, this.showDetail);
    bus().on(FriendManager.EventFriendListUpdate, this, this.showRelation);
    bus().on(FriendManager.EventBanListUpdate, this, this.showRelation);
  }

  override onShow() {
    const { name, level, power, vip, guild, hero_id, sex, skin, dresses } = this.roleInfo;
    this.textName.text = name;
    this.textLevel.text = `等级：${level}`;
    this.textPower.text = String(power);
    this.vipLevel.text = `V${vip}`;
    this.vipLevel.visible = vip > 0;
    this.textGuild.text = guild || '无';
    const head = player().GetRoleHeadByHeroId(hero_id);
    // A hero without a head picture gets the one for nobody.
    loadPicture(this.imgHead, head || 'Rank/nobody.png');
    this.figure.setOtherRoleData(sex, skin);
    this.room.updatePrimp(dresses);
    this.showRelation();
  }

  private showRelation() {
    // The label names what a tap would do next, not how things stand: a banned player gets the
    // text for lifting the ban.
    this.btnBan.label = this.isBanned ? '取消屏蔽' : '屏蔽此人';
    showFriendship(this.btnAddFriend, this.btnTalk, this.roleInfo);
  }

  private get roleId() {
    return this.roleInfo.role_id;
  }

  private get isSelf() {
    return this.roleId === Global.role_id;
  }

  private get isFriend() {
    return friends().isFriend(this.roleId);
  }

  private get isBanned() {
    return friends().isBan(this.roleId);
  }

  private visitRoom() {
    // The id is taken before the pop-ups close, this card among them, so the visit needs nothing
    // more from the card.
    const { roleId } = this;
    views().closeAllPopViews();
    room().goToRoomOf(roleId);
  }

  private talk() {
    const { role_id, name, hero_id } = this.roleInfo;
    // A refusal shows a tip and leaves the card open; the other views close only when the talk
    // really starts.
    if (!this.isFriend) return Tips.ShowTip('请先加对方为好友');
    if (this.isSelf) return Tips.ShowTip('不能自言自语');
    views().closeAllPopViews();
    views().openView(FriendTalkView, [role_id, name, hero_id]);
  }

  private toggleFriend() {
    if (!this.isFriend) return this.applyForFriendship();
    deleteFriend(this.roleInfo, () => {
      // This runs as a callback, and the card may be gone by then.
      if (!this.destroyed) this.close();
    });
  }

  private applyForFriendship() {
    if (this.isSelf) return Tips.ShowTip('不能添加自己');
    // The limit itself counts as full: with a maximum of 50, the fiftieth friend can still be
    // added and the next is refused. This stands before the ban is lifted, so a refused
    // application leaves the ban in place.
    if (friends().getFriendList().length >= friends().maxFriendCount) return Tips.ShowTip('您好友已达到上限');
    // A ban is lifted first, and the application follows at once without waiting for the reply.
    if (this.isBanned) requests().cancelBan(this.roleId);
    requests().apply(this.roleId);
  }

  private toggleBan() {
    if (this.isSelf) return Tips.ShowTip('不能对自己操作');
    // Lifting a ban is requested directly, while a new ban goes through `ban`, which takes the
    // whole profile.
    if (this.isBanned) return requests().cancelBan(this.roleId);
    ban(this.roleInfo);
  }

  private invite() {
    if (this.isSelf) return Tips.ShowTip('不能邀请自己组队');
    // The card closes only if the call gives a true result; otherwise it stays, and the player can
    // try again.
    if (getInstance(TeamModel).m_team_invite_tos(this.roleId)) this.close();
  }

  private showDetail() {
    // The profile is at hand already, so just the equipment is fetched.
    profiles().ShowRoleDetailByRoleInfo(this.roleInfo);
  }
}
