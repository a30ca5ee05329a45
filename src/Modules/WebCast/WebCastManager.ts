import { eventKey, getInstance, oneOf, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { clock, set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import type { AskIcon } from '../Ask/AskIcon';
import { countdownAt, stateAt } from '../Ask/openingHours';
import { ChatModel } from '../Chat/ChatModel';
import { CommonEnum } from '../Common/CommonEnum';
import { ChatMsgType, GoodsType } from '../Common/enums';
import { Global } from '../Common/Global';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { TimeUtil } from '../Common/time/TimeUtil';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { live_gift, live_text } from '../Config/Tables';
import { PanelFirePower } from '../FirePower/View/PanelFirePower';
import { growth } from '../GrowSys/GrowSysManager';
import { PanelMainUI } from '../MainUI/View/PanelMainUI';
import * as proto from '../Net/Proto';
import { heldOf } from '../Package/heldOf';
import { Alert } from '../TipAlert/Alert';
import { LiveAwardsView } from '../TipAlert/View/LiveAwardsView';
import { closeShowScreen, isRoomWatched, openShowScreen } from '../WebCastActivity/showScreens';
import { shows } from '../WebCastActivity/WebCastActivityManager';
import { wardrobe } from '../WebCastPrimp/PrimpManager';
import { Audience, byContribution } from './Audience';
import { LiveTextType, PartyType, type SkillType } from './enums';
import { firePowerHours } from './firePowerHours';
import { incomeWith } from './incomeWith';
import { invitationTo } from './invitations';
import { boxCapacityOf, levelRow } from './Room/rows';
import { RoomSkills, type SkillInfo } from './RoomSkills';
import { PanelEffect } from './View/PanelEffect';
import { PanelGiveGift } from './View/PanelGiveGift';
import { PanelGiveGiftTips } from './View/PanelGiveGiftTips';
import { PanelwebCastMain } from './View/PanelwebCastMain';
import { WebCastModel } from './WebCastModel';

/** From this share of its capacity on, the gift box asks to be emptied. */
const worthCollecting = 0.2;
/** Seconds for which "don't ask again" holds. */
const unaskedTime = 300;

/** The one record of a push that happens just now; a batch or history has none. */
const liveOne = <T>(records: T[], current: boolean) => (current && records.length === 1 ? records[0] : null);

/** The player's live room, and the one that is being visited. Times are the server's, in seconds. */
export class WebCastManager extends BaseManager {
  /** After the login, and when a new day has given the uses back. */
  static readonly EventSkillsKnown = eventKey('WebCastManager.EventSkillsKnown');

  webCastLv: number;
  /** Gathered towards the next level. */
  contribute: number;
  /** By goods type, how many times a party pays the income in addition. */
  expAndGoldEffect: proto.p_kvi[];

  giftBox: proto.p_live_gift[];
  /** The contribution that lies in the gift box. */
  storage: number;
  /** The best place in this week's rankings, 0 for none, and the type of gift that it is for. */
  liveRank: number;
  giftType: number;
  /** The givers of the room that was last asked about. */
  giveRankInfo: proto.p_live_guest[];

  /** Today's invitations, and today's fire-power parties. */
  inviteUsed: number;
  activeUsed: number;
  inviteCool: number;
  inviteParty: proto.p_live_party;
  firePowerList: proto.p_kvs[];
  readonly showS = firePowerHours.show;
  readonly openS = firePowerHours.open;
  readonly closeS = firePowerHours.close;

  /** The own room's show. */
  liveData: proto.p_live_data | null;

  /** The gift of the running combo, and the combo's full length. */
  lastGiftId: number;
  comboMaxTime: number;

  private comboEnd: number;
  private visited: proto.m_live_enter_toc | null;
  private ownAudience: Audience;
  private otherAudience: Audience;
  private skills: RoomSkills;
  /** When the player last said that gifts may go to this receiver unasked. */
  private giveGiftTime = new Map<number, number>();

  constructor() {
    super();
    this.reset();
  }

  // The own room

  setMyRoomInfo(toc: proto.m_live_login_toc) {
    this.webCastLv = toc.live_level;
    this.contribute = toc.contribute;
    this.liveRank = toc.best_rank;
    this.giftType = toc.best_type;
    this.storage = toc.box_value;
    this.giftBox = toc.box_gifts;
    this.liveData = toc.live_data;
    this.inviteParty = toc.party_data ?? new proto.p_live_party();
    this.inviteUsed = toc.invite_used;
    this.inviteCool = toc.invite_cool;
    this.activeUsed = toc.active_used;
    shows().initLiveActivityData(toc.live_data);
    tell(CommonEnum.EventKey_WebCastUp);
    tell(CommonEnum.EventKey_InviteUpdate);
    this.findRunningShow();
  }

  /** Whoever was in the room before its data came goes on with the show that was left running. */
  private findRunningShow() {
    if (this.liveData?.type && views().getView(PanelwebCastMain)?.IsActive()) this.enterWebCastMain();
  }

  upRoomLv(toc: proto.m_live_upgrade_toc) {
    this.webCastLv = toc.live_level;
    this.contribute = toc.contribute;
    tell(CommonEnum.EventKey_WebCastUp, [toc]);
  }

  updateGiftRank(toc: proto.m_live_best_rank_toc) {
    this.liveRank = toc.rank_val;
    this.giftType = toc.gift_type;
    tell(CommonEnum.EventKey_WebCastUp);
  }

  checkRedPoint(): boolean {
    return wardrobe().checkRedPoint() || this.isBoxWorthCollecting;
  }

  // Income

  setExpAndGoldEffect(toc: proto.m_buff_effect_toc) {
    this.expAndGoldEffect = toc.data;
  }

  /** What each income period brings at this moment. */
  get addExp(): number {
    return this.income(this.webCastLv, GoodsType.Exp);
  }

  get addGold(): number {
    return this.income(this.webCastLv, GoodsType.Gold);
  }

  /** The income of the level below. */
  getPreExpAndGold(lv: number): [exp: number, gold: number] {
    return [this.income(lv - 1, GoodsType.Exp), this.income(lv - 1, GoodsType.Gold)];
  }

  private income(level: number, type: GoodsType): number {
    const [, amount] = levelRow(level)?.rewards.findLast(([kind]) => kind === type) ?? [type, 0];
    const byParty = this.expAndGoldEffect.findLast(({ key }) => key === type)?.value ?? 0;
    const bonus = type === GoodsType.Exp ? growth().GetTotalExpAdd() : growth().GetTotalMoneyAdd();
    return incomeWith(amount * (1 + byParty), bonus);
  }

  // The gift box

  get boxCapacity(): number {
    return boxCapacityOf(this.webCastLv);
  }

  /** 1 is full. */
  get boxFill(): number {
    return this.boxCapacity && Math.min(1, this.storage / this.boxCapacity);
  }

  get isBoxWorthCollecting(): boolean {
    return this.boxFill >= worthCollecting;
  }

  addGiftBox({ gift_id, gift_num, storage }: proto.m_live_recv_gift_toc) {
    this.storage = storage;
    const stack = this.giftBox.find(gift => gift.gift_id === gift_id);
    if (stack) stack.gift_num += gift_num;
    else this.giftBox.push(set(new proto.p_live_gift(), { gift_id, gift_num }));
    tell(CommonEnum.EventKey_WebCastUp);
  }

  pickGift(toc: proto.m_live_pick_gift_toc) {
    if (toc.reset_box) {
      this.giftBox = [];
      this.storage = 0;
    }
    this.contribute = toc.contribute;
    tell(CommonEnum.EventKey_WebCastUp);
  }

  // Visiting

  /** Null in the own room. */
  get otherWebCastInfo() {
    return this.visited;
  }

  /** Opens the room that the player is in: the screen of its show, if one is running. */
  enterWebCastMain() {
    const show = this.getNowLiveData()?.type;
    if (!show || !openShowScreen(show)) views().openView(PanelwebCastMain);
  }

  /** Follows a link to anybody's room, the player's own included. */
  goToRoomOf(roleId: number) {
    if (roleId !== Global.role_id) getInstance(WebCastModel).enterWebCastTos(roleId);
    else if (this.visited) getInstance(WebCastModel).m_live_leave_tos();
    else this.enterWebCastMain();
  }

  /** Asks whether to leave the visited room. Its screen stays until the reply leads to the own one. */
  askToLeave() {
    const question = GameStringUtil.asWritten(`确定退出${this.visited?.role_name ?? ''}的直播间？`);
    Alert.ShowAlert(question, () => getInstance(WebCastModel).m_live_leave_tos());
  }

  getNowLiveData(): proto.p_live_data | null {
    return this.visited ? this.visited.live_data : this.liveData;
  }

  setOtherWebCastInfo(toc: proto.m_live_enter_toc) {
    this.visited = toc;
    this.endGiving();
    shows().enterOtherLiveActivity(toc.live_data);
  }

  showOtherRoom() {
    const current = views().getCurrentView();
    if (current && !(current instanceof PanelMainUI)) views().closeView(current, false);
    views().closeView2(PanelwebCastMain);
    this.enterWebCastMain();
  }

  updateOtherPrimp({ role_id, dress_type, dress_id }: proto.m_live_dress_used_toc) {
    if (this.visited?.role_id !== role_id) return;
    this.visited.used_dress[dress_type - 1] = dress_id;
    tell(CommonEnum.EventKey_updatePrimp);
  }

  /** Back to the own room. Whoever looks at the visited one sees it until the own one opens. */
  CleanWebData() {
    this.visited = null;
    this.forgetOtherAudience();
    this.endGiving();
    shows().exitOtherLiveActivity();
    if (isRoomWatched()) return;
    closeOtherRoom();
    closeShowScreen();
  }

  showOwnRoom() {
    closeOtherRoom();
    // The own show may need the same screen.
    if (this.liveData?.type) closeShowScreen();
    this.enterWebCastMain();
  }

  /** No gift goes to another host than the one it was chosen for. */
  private endGiving() {
    for (const dialog of [PanelGiveGift, PanelGiveGiftTips]) views().closeView2(dialog);
  }

  // The audience

  get danMuList() {
    return this.ownAudience.lines;
  }

  get otherDanMuList() {
    return this.otherAudience.lines;
  }

  getPlayerList(isMy: boolean): proto.p_live_guest[] {
    return this.audience(isMy).guests;
  }

  /** Without the gifts. */
  getHistoryDanMuList(isMy: boolean): proto.p_live_chat[] {
    return this.audience(isMy).lines.filter(line => !line.gift_id);
  }

  /** Something for the streamer to say; other types have nothing. */
  getLiveText(type: LiveTextType): live_text | null {
    if (type !== LiveTextType.bubble) return null;
    const rows = config().GetConfigListByIdAync('live_text', type, 'type');
    return oneOf(rows) ?? null;
  }

  addLiveTips({ role_id, data, current }: proto.m_live_chat_toc) {
    const isMy = role_id === Global.role_id;
    this.audience(isMy).hear(data);
    tell(CommonEnum.EventKey_LiveTipsUpdate, [liveOne(data, current), isMy]);
  }

  guestEnterRoom({ role_id, guests, current }: proto.m_live_guest_enter_toc) {
    const isMy = role_id === Global.role_id;
    this.audience(isMy).welcome(guests);
    tell(CommonEnum.EventKey_LiveGuestUpdate, [liveOne(guests, current), isMy]);
  }

  guestLeaveRoom({ role_id, guest_id }: proto.m_live_guest_leave_toc) {
    this.audience(role_id === Global.role_id).seeOff(guest_id);
    tell(CommonEnum.EventKey_LiveGuestUpdate);
  }

  forgetOtherAudience() {
    this.otherAudience = new Audience();
  }

  setGiveRankInfo(toc: proto.m_live_give_rank_toc) {
    this.giveRankInfo = toc.datas.sort(byContribution);
    tell(CommonEnum.EventKey_UpdateGiftRankInfo);
  }

  showGiveRankInfo(toc: proto.m_live_show_give_toc) {
    tell(CommonEnum.EventKey_GiftContribution, [toc.list]);
  }

  /** Whatever isn't for the own room counts for the visited one: its history may arrive before the room itself. */
  private audience(isMy: boolean) {
    return isMy ? this.ownAudience : this.otherAudience;
  }

  // Giving

  /** What the shop sells. */
  getGiftList(): live_gift[] {
    return config().GetConfigListByIdAync('live_gift', 1, 'show_type');
  }

  getBagGiftList(): live_gift[] {
    return rowsOf('live_gift').filter(({ id }) => heldOf(id) > 0);
  }

  /** Whole seconds left of the combo; they run out by themselves. */
  get comboTime(): number {
    return Math.max(0, Math.ceil((this.comboEnd - clock.now) / 1000));
  }
  set comboTime(seconds: number) {
    this.comboEnd = clock.now + seconds * 1000;
  }

  startCombo(giftId: number) {
    this.lastGiftId = giftId;
    this.comboTime = this.comboMaxTime = config().GetConfigByIdAync('live_gift', giftId)?.continuous_time ?? 0;
  }

  /** For a while, gifts go to this receiver unasked, although the gift box is full. */
  setGiftTimeFlag(roleId: number, on: boolean) {
    if (on) this.giveGiftTime.set(roleId, Global.GetServerTime());
    else this.giveGiftTime.delete(roleId);
  }

  getGiftTimeFlag(roleId: number): boolean {
    const since = this.giveGiftTime.get(roleId);
    return since !== undefined && Global.GetServerTime() - since < unaskedTime;
  }

  // Parties

  /** A party has begun; its record comes by itself. */
  setInviteInfo({ type, used, cool }: proto.m_live_party_start_toc) {
    const invitation = invitationTo(type);
    if (invitation) {
      if (type === PartyType.firePower) this.activeUsed = used;
      else this.inviteUsed = used;
      this.inviteCool = cool;
      getInstance(ChatModel).ChatMsgTos(ChatMsgType.World, 0, invitation, true);
    }
    tell(CommonEnum.EventKey_InviteUpdate);
  }

  /** A new day begins: the server tells its counts only with the next party. */
  dailyUpdate() {
    this.inviteUsed = this.activeUsed = 0;
    tell(CommonEnum.EventKey_InviteUpdate);
  }

  setInviteParty({ role_id, data }: proto.m_live_party_data_toc) {
    if (role_id === Global.role_id) this.inviteParty = data ?? new proto.p_live_party();
    else if (role_id === this.visited?.role_id) this.visited.party_data = data;
    tell(CommonEnum.EventKey_InviteUpdate);
  }

  showLivePartAward(toc: proto.m_live_party_award_toc) {
    const open = views().getView(LiveAwardsView);
    if (open) open.waiting.push(toc);
    else views().popView(LiveAwardsView, [toc]);
  }

  updateFirePowerList(toc: proto.m_live_party_list_toc) {
    this.firePowerList = toc.list;
    views().getView(PanelFirePower)?.showParties();
  }

  /** Since midnight; of the server's clock, unless a date is given. */
  getSeconds(date?: Date): number {
    return TimeUtil.getSeconds(date);
  }

  openState(): AskIcon {
    return stateAt(this.getSeconds(), this);
  }

  /** What the fire-power icon says: the time until the parties begin, or until they end. */
  getBtnTime(): string | null {
    return countdownAt(this.getSeconds(), this);
  }

  // Skills

  initSkillInfo(toc: proto.m_live_skill_info_toc) {
    this.skills = new RoomSkills(toc.skill_times, toc.skill_cd, toc.skill_effect);
    tell(WebCastManager.EventSkillsKnown);
  }

  getSkillInfo(type: SkillType): SkillInfo {
    return this.skills.describe(type);
  }

  updateSkillInfo(toc: proto.m_live_skill_use_toc) {
    this.skills.noteUse(toc);
    tell(CommonEnum.EventKey_UpdateSkillInfo);
  }

  /** The player's own skills show through `updateSkillInfo`. */
  useSkillInfo(toc: proto.m_live_skill_use_notify_toc) {
    if (toc.role_id !== Global.role_id) tell(CommonEnum.EventKey_UseSkillEffect, [toc]);
  }

  override CleanData() {
    this.reset();
    getInstance(WebCastModel).CleanData();
    PanelEffect.instance?.clearEffectData();
  }

  /** What a beginner sees, who is in the room before its data has come. */
  private reset() {
    this.webCastLv = 1;
    this.contribute = this.storage = this.liveRank = this.giftType = 0;
    this.inviteUsed = this.activeUsed = this.inviteCool = 0;
    this.lastGiftId = this.comboMaxTime = this.comboEnd = 0;
    this.expAndGoldEffect = [];
    this.giftBox = [];
    this.giveRankInfo = [];
    this.firePowerList = [];
    this.inviteParty = new proto.p_live_party();
    this.liveData = this.visited = null;
    this.ownAudience = new Audience();
    this.otherAudience = new Audience();
    this.skills = new RoomSkills();
    this.giveGiftTime.clear();
  }
}

function closeOtherRoom() {
  const screen = views().getView(PanelwebCastMain);
  if (screen && !screen.isMyRoom) screen.close(false);
}

export const room = () => getInstance(WebCastManager);
