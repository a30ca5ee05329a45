import { tell } from '../../Common';
import { ifStillHere, views } from '../../Core/View/UIManager';
import { clock, pointer, set } from '../../engine';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import { GoodsType } from '../Common/enums';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send, sendEachTap, sendInTurn } from '../Net/send';
import { newsSeenAt } from '../Net/Turns';
import { Tips } from '../TipAlert/Tips';
import { isRoomWatched } from '../WebCastActivity/showScreens';
import { shows } from '../WebCastActivity/WebCastActivityManager';
import { wardrobe } from '../WebCastPrimp/PrimpManager';
import { giftRankings } from '../WebCastRank/WebCastRankManager';
import { GiftSource, PartyType, type SkillType } from './enums';
import { boxCapacityOf } from './Room/rows';
import { PanelGiveGiftTips } from './View/PanelGiveGiftTips';
import { room } from './WebCastManager';

const rowOf = ({ gift_id }: proto.m_live_give_gift_tos) => config().GetConfigByIdAync('live_gift', gift_id);

/** Its price is in diamonds that somebody has paid for. */
const isPrecious = (gift: proto.m_live_give_gift_tos) =>
  !!rowOf(gift)?.consume.some(([money]) => money === GoodsType.Diamond);

/** Not from the bag. */
const isPaidFor = (gift: proto.m_live_give_gift_tos) => gift.gift_from === GiftSource.shop && isPrecious(gift);

const contributionOf = (gift: proto.m_live_give_gift_tos) => (rowOf(gift)?.contribute ?? 0) * gift.gift_num;

const atOnce = (open: () => void) => open();

/** Speaks to the server about live rooms: their guests, gifts, parties, skills, dresses and rankings. */
export class WebCastModel extends BaseModel {
  /** Gifts that wait for the answer to their check, oldest first. */
  private tempTos: proto.m_live_give_gift_tos[] = [];
  /** Gifts that are on their way, oldest first. */
  private sentTos: proto.m_live_give_gift_tos[] = [];
  /** Shows the room that was asked for last, also to whoever looks at another one by now. */
  private showRoom = atOnce;
  /** When the last precious one was sent, and when the player can have seen that it went. */
  private sentAt = 0;
  private seenAt = 0;

  override InitTocHandle() {
    this.onSuccess(ProtoId.m_live_login_toc, this.onLogin);
    this.onSuccess(ProtoId.m_live_upgrade_toc, toc => room().upRoomLv(toc));
    this.onSuccess(ProtoId.m_buff_effect_toc, toc => room().setExpAndGoldEffect(toc));

    this.onSuccess(ProtoId.m_live_enter_toc, this.onEnter);
    this.onSuccess(ProtoId.m_live_leave_toc, this.onLeave);
    this.onSuccess(ProtoId.m_live_guest_enter_toc, toc => room().guestEnterRoom(toc));
    this.onSuccess(ProtoId.m_live_guest_leave_toc, toc => room().guestLeaveRoom(toc));
    this.onSuccess(ProtoId.m_live_chat_toc, toc => room().addLiveTips(toc));

    this.AddTocHandle(ProtoId.m_live_give_check_toc, this.onGiveCheck);
    this.AddTocHandle(ProtoId.m_live_give_gift_toc, this.onGiven);
    this.onSuccess(ProtoId.m_live_recv_gift_toc, toc => room().addGiftBox(toc));
    this.onSuccess(ProtoId.m_live_pick_gift_toc, toc => room().pickGift(toc));

    this.onSuccess(ProtoId.m_live_show_rank_toc, this.onRanking);
    this.onSuccess(ProtoId.m_live_last_rank_toc, toc => tell(CommonEnum.EventKey_ShowWeekGiftRank, [toc]));
    this.onSuccess(ProtoId.m_live_best_rank_toc, toc => room().updateGiftRank(toc));
    this.onSuccess(ProtoId.m_live_give_rank_toc, toc => room().setGiveRankInfo(toc));
    this.onSuccess(ProtoId.m_live_show_give_toc, toc => room().showGiveRankInfo(toc));

    this.onSuccess(ProtoId.m_live_dress_active_toc, this.onDressActivated);
    this.onSuccess(ProtoId.m_live_dress_rise_toc, toc => wardrobe().primpUpStar(toc));
    this.onSuccess(ProtoId.m_live_dress_used_toc, this.onDressUsed);

    this.onSuccess(ProtoId.m_live_party_start_toc, this.onPartyStarted);
    this.onSuccess(ProtoId.m_live_party_data_toc, toc => room().setInviteParty(toc));
    this.onSuccess(ProtoId.m_live_party_award_toc, toc => room().showLivePartAward(toc));
    this.onSuccess(ProtoId.m_live_party_list_toc, toc => room().updateFirePowerList(toc));
    // The party's record and the awards tell the outcome.
    this.onSuccess(ProtoId.m_live_party_share_toc, () => {});

    this.onSuccess(ProtoId.m_live_skill_info_toc, toc => room().initSkillInfo(toc));
    this.onSuccess(ProtoId.m_live_skill_use_toc, toc => room().updateSkillInfo(toc));
    this.AddTocHandle(ProtoId.m_live_skill_use_notify_toc, toc => room().useSkillInfo(toc));
  }

  // The own room

  m_live_login_tos() {
    send(new proto.m_live_login_tos());
  }

  m_live_upgrade_tos() {
    act(new proto.m_live_upgrade_tos());
  }

  /** Asks for the bonus on the income. */
  m_buff_effect_tos() {
    send(new proto.m_buff_effect_tos());
  }

  m_live_pick_gift_tos() {
    act(new proto.m_live_pick_gift_tos());
  }

  private onLogin(toc: proto.m_live_login_toc) {
    giftRankings().setGiftTypeList(toc);
    wardrobe().setMyPrimp(toc);
    room().setMyRoomInfo(toc);
    shows().setActivityInfo(toc);
  }

  // Visiting

  enterWebCastTos(role_id: number) {
    if (room().liveData?.type) return Tips.ShowTip('正在活动中，无法进入他人直播间！');
    room().forgetOtherAudience();
    this.awaitRoom();
    send(new proto.m_live_enter_tos(), { role_id });
  }

  m_live_leave_tos() {
    this.awaitRoom();
    send(new proto.m_live_leave_tos());
  }

  /** Has no reply of its own. */
  m_live_guest_list_tos() {
    send(new proto.m_live_guest_list_tos());
  }

  m_live_chat_tos(body: string) {
    send(new proto.m_live_chat_tos(), { body });
  }

  private awaitRoom() {
    this.showRoom = ifStillHere(open => open(), isRoomWatched);
  }

  private onEnter(toc: proto.m_live_enter_toc) {
    room().setOtherWebCastInfo(toc);
    this.showRoom(() => room().showOtherRoom());
  }

  private onLeave() {
    room().CleanWebData();
    this.showRoom(() => room().showOwnRoom());
    shows().exitOtherCompleteAndEnterLive();
  }

  // Giving

  /**
   * Gives to the visited room, once the server has told whether its gift box has space. Each tap counts, but a precious
   * gift goes only after the last one has been answered, and for a finger that came down since.
   */
  m_live_give_check_tos(gift_id: number, gift_num: number, gift_from: GiftSource) {
    const host = room().otherWebCastInfo;
    if (!host) return;
    const { role_id } = host;
    const gift = set(new proto.m_live_give_gift_tos(), { role_id, gift_id, gift_num, gift_from });
    const check = set(new proto.m_live_give_check_tos(), { role_id });
    if (!isPrecious(gift)) sendEachTap(check);
    else if (this.isGivingPrecious || !act(check)) return;
    this.tempTos.push(gift);
  }

  /** Says whether it went. */
  give(gift: proto.m_live_give_gift_tos): boolean {
    if (isPrecious(gift)) {
      if (!act(gift)) return false;
      this.sentAt = clock.now;
    } else send(gift);
    this.sentTos.push(gift);
    return true;
  }

  private get isGivingPrecious() {
    return pointer.downAt < this.seenAt || [...this.tempTos, ...this.sentTos].some(isPrecious);
  }

  CleanData() {
    this.showRoom = atOnce;
    this.tempTos = [];
    this.sentTos = [];
  }

  private onGiveCheck({ succ, full }: proto.m_live_give_check_toc) {
    const gift = this.tempTos.shift();
    if (!gift || !succ) return;
    const host = room().otherWebCastInfo;
    const space = full ? 0 : boxCapacityOf(host?.live_level ?? 0);
    const isLoss = full || (isPaidFor(gift) && contributionOf(gift) > space);
    const mustAsk = isLoss && host?.role_id === gift.role_id && !room().getGiftTimeFlag(gift.role_id);
    if (mustAsk) views().popView(PanelGiveGiftTips, [gift, space]);
    else this.give(gift);
  }

  private onGiven({ succ }: proto.m_live_give_gift_toc) {
    const gift = this.sentTos.shift();
    if (gift && isPrecious(gift)) this.seenAt = newsSeenAt(this.sentAt);
    if (!succ) return;
    if (gift) room().startCombo(gift.gift_id);
    tell(CommonEnum.EventKey_LiveUpdateBtn);
  }

  // Rankings

  m_live_show_rank_tos(gift_type: number) {
    send(new proto.m_live_show_rank_tos(), { gift_type });
  }

  m_live_last_rank_tos() {
    send(new proto.m_live_last_rank_tos());
  }

  /** Asks who has given to a room. */
  m_live_give_rank_tos(role_id: number) {
    send(new proto.m_live_give_rank_tos(), { role_id });
  }

  /** Asks what one player has given to another. */
  m_live_show_give_tos(recv_id: number, give_id: number) {
    send(new proto.m_live_show_give_tos(), { recv_id, give_id });
  }

  private onRanking(toc: proto.m_live_show_rank_toc) {
    giftRankings().setRanking(toc);
    tell(CommonEnum.EventKey_ShowGiftRank, [toc]);
  }

  // Dresses

  m_live_dress_active_tos(dress_id: number) {
    act(new proto.m_live_dress_active_tos(), { dress_id });
  }

  m_live_dress_rise_tos(dress_id: number) {
    act(new proto.m_live_dress_rise_tos(), { dress_id });
  }

  m_live_dress_used_tos(dress_id: number) {
    sendEachTap(new proto.m_live_dress_used_tos(), { dress_id });
  }

  private onDressActivated(toc: proto.m_live_dress_active_toc) {
    wardrobe().addPrimp(toc);
    tell(CommonEnum.EventKey_ActivePrimp, [toc]);
  }

  /** The own room can be dressed during a visit, too. */
  private onDressUsed(toc: proto.m_live_dress_used_toc) {
    if (toc.role_id === Global.role_id) wardrobe().updatePrimpUse(toc);
    else room().updateOtherPrimp(toc);
  }

  // Parties

  /** Says whether it went: there are few parties a day. */
  m_live_invite_tos(type: PartyType): boolean {
    return act(new proto.m_live_party_start_tos(), { type });
  }

  m_live_party_list_tos(type: PartyType) {
    send(new proto.m_live_party_list_tos(), { type });
  }

  /** Hands out the awards of a tier; the first is 1. */
  m_live_party_share_tos(index: number) {
    sendInTurn(new proto.m_live_party_share_tos(), { index });
  }

  private onPartyStarted(toc: proto.m_live_party_start_toc) {
    if (toc.type === PartyType.barrage || toc.type === PartyType.gift) Tips.ShowTip('邀请发送成功');
    room().setInviteInfo(toc);
  }

  // Skills

  m_live_skill_info_tos() {
    send(new proto.m_live_skill_info_tos());
  }

  m_live_skill_use_tos(type: SkillType) {
    act(new proto.m_live_skill_use_tos(), { type });
  }
}
