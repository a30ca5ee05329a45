/*
 * Keeps the player's guild record, members, storehouse and kick challenge as they were last
 * received, and passes changes on to the screens that show them. UpdtSelfGuild settles membership
 * and requests the guild record if none is held; the first SetGuildInfo then requests the
 * storehouse. Later updates patch these held objects, refresh the shown page and, where
 * membership, members or requests change, check the red point again. Patches to the guild record
 * are dropped while there is no record. Leaving a guild empties the state through CleanData before
 * a new guild is written in.
 */
import { eventKey, getInstance, tell } from '../../Common';
import { set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { ChatManager } from '../Chat/ChatManager';
import { ChatModel } from '../Chat/ChatModel';
import { PanelChat } from '../Chat/View/PanelChat';
import { CommonEnum } from '../Common/CommonEnum';
import { ChatMsgType, EnumGuildJob } from '../Common/enums';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { TimeUtil } from '../Common/time/TimeUtil';
import { commonValue } from '../Config/commonValue';
import { globalRow } from '../Config/globalRow';
import { rowsOf } from '../Config/rowsOf';
import type { GuildRow1 } from '../Config/Tables';
import { envelopes, GuildRedEnvelopeManager } from '../GuildRedEnvelope/GuildRedEnvelopeManager';
import { mainUi } from '../MainUI/MainUiManager';
import type * as proto from '../Net/Proto';
import { Tips } from '../TipAlert/Tips';
import { GuildText, KickResult, ListChange } from './enums';
import { GuildModel } from './GuildModel';
import { chestState, fewestKickers, GuildActivity, isWithinHours, kickSettings } from './kickRules';
import { isOfficer } from './rights';
import { levelRow, memberLimit } from './rows';
import { infoPage, shownRoot } from './screens';
import { storeSettings } from './storeRules';
import { GuildRoleInfoView } from './View/GuildRoleInfoView';

const jobTitles: Record<number, string> = { 5: '会长', 4: '副会长', 3: '精英', 1: '临时成员' };

/**
 * Maps a kind of text to the field of the guild record that holds it. UpdtGuildStrInfo leaves the
 * record alone for a kind that isn't listed.
 */
const textFields: Record<number, 'guild_name' | 'announcement' | 'inner_announcement' | undefined> = {
  [GuildText.Name]: 'guild_name',
  [GuildText.Declaration]: 'announcement',
  [GuildText.Notice]: 'inner_announcement',
};

/**
 * Settings are stored as text. Text that doesn't begin with a number gives NaN, which equals no
 * length, so IsShowGuildStoreRed would then stay false.
 */
const storeSetting = (name: keyof typeof storeSettings) => Number.parseInt(commonValue(storeSettings[name]) ?? '', 10);

/** The player's guild as the server has told it. Only the role push says whether there is one. */
export class GuildManager extends BaseManager {
  /** The player has left or was put out: screens that only members can use close. */
  static readonly EventGuildLeft = eventKey('GuildManager.EventGuildLeft');
  static readonly EventGuildKickChallengeInfoCmd = eventKey('guild_kick_challenge_info_cmd');
  static readonly EventGuildKickChallengeMemberInfo = eventKey('guild_kick_challenge_memberInfo_cmd');
  static readonly guildKickMin = fewestKickers;

  /**
   * Null until SetGuildInfo runs and again after CleanData, so readers need a fallback for the
   * time between joining and the arrival of the record.
   */
  GuildInfo: proto.p_guild_info | null = null;
  RoleGuildInfo: proto.p_role_guild_info | null = null;
  StoreEquipList: proto.p_equip[] = [];
  StoreLogList: proto.p_store_log[] = [];
  StoreScore = 0;
  /** 1: a full store destroys pieces by itself. */
  StoreCond = 0;
  /** The last page of all guilds; a search doesn't change it. */
  GuildList: proto.p_guild[] | null = null;
  /** Server milliseconds until which no recruit line can be posted. */
  GuildNextZhaomuTime = 0;
  GuildKickChallengeInfo: proto.p_role_challenge_info | null = null;
  /** Whose card was opened last. */
  SelectMemberRole: proto.p_role_guild | null = null;
  /** The guild banquet isn't held: it has no times and no rows. */
  readonly bossOpenTime: number[] | null = null;
  readonly bossEndTime: number[] | null = null;
  private readonly banquets: never[] = [];
  /**
   * 0 stands for no guild; HaseGuild tests nothing else.
   */
  private _guildId = 0;
  private _guildName = '';
  private _guildJob = 0;

  // Membership

  get SelfGuildId() {
    return this._guildId;
  }

  get SelfGuildName() {
    return this._guildName;
  }

  get SelfGuildJob() {
    return this._guildJob;
  }

  HaseGuild() {
    return this._guildId !== 0;
  }

  /**
   * Handles joining, leaving, moving and a mere change of name or job. Going from guild 12 to 0
   * runs leave(true); from 12 to 15 runs leave(false) and then shows the info page; 12 to 12 only
   * rewrites name and job.
   */
  UpdtSelfGuild(guildId: number, guildName: string, guildJob: number) {
    const hasChanged = guildId !== this._guildId;
    // Must come before the three fields are written: HaseGuild has to see the old id here, and
    // CleanData inside leave would wipe the new values.
    if (hasChanged && this.HaseGuild()) this.leave(guildId === 0);
    this._guildName = guildId ? guildName : '';
    this._guildJob = guildId ? guildJob : 0;
    if (hasChanged && guildId) shownRoot()?.ShowGuildInfoView();
    this._guildId = guildId;
    const chat = PanelChat.Instance;
    if (hasChanged && chat?.IsActive()) chat.UpdateChannelTab();
    // A move has just cleared the record, so the new guild's is requested. A repeated push for the
    // same guild finds it held and asks for nothing.
    if (guildId && !this.GuildInfo) getInstance(GuildModel).GuildInfoTos();
    this.checkAndRequestGuildChallengeInfo();
    this.checkRedPoint();
  }

  /**
   * With forGood false the player is moving straight to another guild, so the list of guilds isn't
   * shown in between.
   */
  private leave(forGood: boolean) {
    if (forGood) shownRoot()?.ShowGuildListView();
    getInstance(ChatManager).CleanFamilyMsg();
    this.CleanData();
    // Told last, so that listeners already find HaseGuild false and the records gone.
    tell(GuildManager.EventGuildLeft);
  }

  // The guild's record

  SetGuildInfo(info: proto.p_guild_info, roleInfo: proto.p_role_guild_info | null) {
    // Read before the assignment below, which would make it false each time.
    const isFirst = !this.GuildInfo;
    this.GuildInfo = info;
    // Turns the list round in place, so the caller's object changes too. UpdtGuildEvent later
    // appends to the end of this turned list.
    info.event_list?.reverse();
    this.RoleGuildInfo = roleInfo;
    infoPage()?.UpdtSign();
    // Only the first record asks for the storehouse; later ones leave the held pieces and score as
    // they are.
    if (isFirst) getInstance(GuildModel).GuildStoreTos();
    this.checkRedPoint();
  }

  /** The held list itself, in no fixed order. */
  GetGuildMenberList() {
    // Without a record this is a fresh array, and whatever is pushed into it is lost.
    return this.GuildInfo?.mem_list ?? [];
  }

  GetGuildInfoById(roleId: number) {
    return this.GetGuildMenberList().find(({ role_id }) => role_id === roleId) ?? null;
  }

  GetGuildCurMenberCount() {
    return this.GuildInfo?.cur_mem ?? 0;
  }

  GetGuildMaxMenberCount() {
    return memberLimit(this.GetGuildLevel());
  }

  /**
   * Counts as level 1 without a record, so the member limit and the chests are then looked up for
   * level 1.
   */
  GetGuildLevel() {
    return this.GuildInfo?.level ?? 1;
  }

  GetGuildExp() {
    return this.GuildInfo?.exp ?? 0;
  }

  UpdtGuildLvExp(level: number, exp: number) {
    if (!this.GuildInfo) return;
    // Compared before set overwrites the old level. A gain in exp alone, or a lower level, brings
    // no celebration.
    const hasRisen = level > this.GuildInfo.level;
    set(this.GuildInfo, { level, exp });
    tell(GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange);
    // The price of a refresh and the chests go by the level.
    tell(GuildManager.EventGuildKickChallengeMemberInfo);
    if (hasRisen) shownRoot()?.celebrate();
  }

  UpdtMemberList(type: ListChange, list: proto.p_role_guild[]) {
    const info = this.GuildInfo;
    if (!info) return;
    if (info.mem_list?.length) {
      // The filter also does the replacing: updateMember swaps in the new data of a held member
      // and returns true, so only newcomers are pushed. With 7 and 9 held, adding 9 and 11
      // replaces 9 in its place and appends 11.
      if (type === ListChange.Add) info.mem_list.push(...list.filter(member => !this.updateMember(info, member)));
      else if (type === ListChange.Remove) info.mem_list = without(info.mem_list, list);
    }
    // Recounted from the held list, not adjusted by the number of changes, since an Add may only
    // have replaced members.
    info.cur_mem = this.GetGuildMenberList().length;
    infoPage()?.UpdtView();
    this.checkRedPoint();
  }

  /** False for somebody new. */
  private updateMember(info: proto.p_guild_info, member: proto.p_role_guild) {
    const { role_id, name, job } = member;
    const isHeld = !!this.GetGuildInfoById(role_id);
    // Replaces the object instead of copying fields, so a reference to the old member goes stale.
    // SelectMemberRole is therefore moved to the new object below.
    info.mem_list.forEach((held, i) => {
      if (held.role_id === role_id) info.mem_list[i] = member;
    });
    // A held member who arrives as leader also becomes the president named in the guild record,
    // which keeps the two in step.
    if (isHeld && job === EnumGuildJob.Leader) set(info, { president: role_id, president_name: name });
    // The player's own job can change through the member list as well; hasRequest and
    // IsShowGuildStoreRed depend on it.
    if (role_id === Global.role_id) this._guildJob = job;
    if (role_id === this.SelectMemberRole?.role_id) {
      this.SelectMemberRole = member;
      if (GuildRoleInfoView.Instance?.IsActive()) GuildRoleInfoView.Instance.SetData(member);
    }
    return isHeld;
  }

  UpdtRequestList(type: ListChange, list: proto.p_guild_request[]) {
    const info = this.GuildInfo;
    if (!info) return;
    // A record without a request list is treated as having an empty one, so Add and Remove both
    // work on it.
    const held = info.request_list ?? [];
    if (type === ListChange.Add) info.request_list = [...held, ...list];
    else if (type === ListChange.Remove) info.request_list = without(held, list);
    else if (type === ListChange.Clear) info.request_list = [];
    infoPage()?.UpdtRedIcon();
    tell(CommonEnum.EventKey_GuildUpdtRequest);
    this.checkRedPoint();
  }

  UpdtGuildEvent(event: proto.p_guild_event) {
    if (!this.GuildInfo) return;
    // The record may come without events; the list is then made on the first one.
    this.GuildInfo.event_list ??= [];
    this.GuildInfo.event_list.push(event);
    if (infoPage()?.IsActive) infoPage()?.SetRecordInfo();
  }

  UpdtGuildStrInfo(type: GuildText, text: string) {
    if (!this.GuildInfo) return;
    const field = textFields[type];
    if (field) this.GuildInfo[field] = text;
    infoPage()?.UpdtStrInfo();
  }

  canSign() {
    if (!this.GuildInfo || !this.RoleGuildInfo) return false;
    const { sign_time } = this.RoleGuildInfo;
    // sign_time is in seconds and the server clock here in milliseconds, hence the factor: 90
    // becomes 90000. A sign_time of 0 means that nothing stands in the way of signing.
    return !sign_time || !TimeUtil.isSameDay(sign_time * 1000, Global.GetServerTimeMs());
  }

  // The storehouse

  get MiniStage() {
    return storeSetting('leastStage');
  }

  get MiniStar() {
    return storeSetting('leastStar');
  }

  GetStoreCellNum() {
    return storeSetting('cells');
  }

  SetGuildStoreData(equips: proto.p_equip[] | null, logs: proto.p_store_log[] | null, score: number, cond: number) {
    this.StoreEquipList = equips ?? [];
    this.StoreLogList = logs ?? [];
    this.StoreScore = score;
    this.StoreCond = cond;
    this.UpdtGuildStoreView();
  }

  /** Dropped while the guild doesn't show: the storehouse asks for everything when it opens. */
  GuildStoreHouseUpdt(added: proto.p_equip[], deleted: number[], logs: proto.p_store_log[]) {
    if (!shownRoot()) return;
    // Deletes before it adds, so a piece named in both lists stays, in its new form. With 1 and 2
    // held, deleting 2 and adding 2 and 5 leaves 1, the new 2, and 5.
    this.StoreEquipList = [...this.StoreEquipList.filter(({ id }) => !deleted.includes(id)), ...added];
    this.StoreLogList.push(...logs);
    this.UpdtGuildStoreView();
    infoPage()?.UpdtRedIcon();
  }

  UpdtGuildStoreScore(score: number) {
    this.StoreScore = score;
    shownRoot()?.UpdtGuildScore();
  }

  UpdtGuildStoreView() {
    shownRoot()?.UpdtGuildStore();
  }

  UpdtGuildSellView() {
    const storehouse = infoPage()?.storehouseView;
    if (storehouse?.IsActive) storehouse.UpdtSellView();
  }

  /**
   * Concerns officers only. With 100 cells, 99 pieces give false and 100 give true.
   */
  IsShowGuildStoreRed() {
    return isOfficer(this._guildJob) && this.StoreEquipList.length === this.GetStoreCellNum();
  }

  // The kick challenge

  /** Only the day of the month tells whether the record is stale. */
  checkAndRequestGuildChallengeInfo() {
    if (!this.HaseGuild()) return;
    const info = this.GuildKickChallengeInfo;
    const today = Global.GetServerDate().getDate();
    // Without a record, or with one that has no targets, the test fails and a request goes out. So
    // it does when last_refresh falls on the 14th and today is the 15th.
    if (info?.target.length && Global.GetServerDate(info.last_refresh).getDate() === today) return;
    getInstance(GuildModel).GuildChallengeQueryTos();
  }

  GuildKickOpen() {
    // Without its row the first day counts as 0.
    return Global.getServerOpenDay() >= (globalRow(kickSettings.firstDay)?.global_number ?? 0);
  }

  /**
   * The row's time holds four numbers: hour and minute of the start, then of the end. The tip
   * appears only on request, so GuildKickCanGet can ask without disturbing the player.
   */
  isOpenTime(isShowTip = false) {
    const hours = rowsOf('guild_activity').find(({ id }) => id === GuildActivity.KickChallenge)?.time ?? [];
    if (isWithinHours(hours, Global.GetServerDate().getTime() / 1000)) return true;
    const [fromHour, fromMinute, toHour, toMinute] = hours.map(TimeUtil.addZero);
    if (isShowTip) Tips.ShowTip(`公会踢馆 ${fromHour}:${fromMinute}~${toHour}:${toMinute}开启`);
    return false;
  }

  /** A target is left to fight, or a chest to claim. */
  GuildKickCanGet() {
    const info = this.GuildKickChallengeInfo;
    // These conditions apply to chests as well: a claimable one doesn't count outside the hours or
    // in a guild with too few members.
    if (!info || this.GetGuildCurMenberCount() < fewestKickers) return false;
    if (!this.GuildKickOpen() || !this.isOpenTime()) return false;
    // Without a row for the level there are no chests, and the targets alone decide. The first
    // number of each entry is its threshold.
    const chests = levelRow(this.GetGuildLevel())?.progress_reward ?? [];
    return (
      info.target.some(({ state }) => state === KickResult.Open) ||
      chests.some(([threshold]) => chestState(threshold, info.challenge_progress, info.got_reward) === 'claimable')
    );
  }

  HasChallengeGuild() {
    // True once a single target has left the Open state, whatever the result; false for an empty
    // list.
    return this.GetGuildKickChanllengeTargetList().some(({ state }) => state !== KickResult.Open);
  }

  GetGuildKickChanllengeTargetList() {
    return this.GuildKickChallengeInfo?.target ?? [];
  }

  /**
   * Changes the held target only and redraws nothing. An id that isn't among the targets is
   * ignored.
   */
  UpdateKickChallengeTarget(roleId: number, state: KickResult) {
    const target = this.GetGuildKickChanllengeTargetList().find(({ role_id }) => role_id === roleId);
    if (target) target.state = state;
  }

  UpdateGuildKickTarget({ role_id, win_times, last_win_time }: proto.p_challenge_times) {
    const member = this.GetGuildInfoById(role_id);
    if (!member) return;
    // Written into the held member, where GetGuildKickRankList reads both values for its order.
    member.challenge_win_times = win_times;
    member.last_challenge_win_time = last_win_time;
  }

  /** Of two with as many wins, the one who had them first stands higher. */
  GetGuildKickRankList() {
    // Sorts a copy, because sort works in place and would reorder the held member list. Wins of 3
    // at time 500, 3 at time 400 and 5 come out as 5, then 3 at 400, then 3 at 500.
    return [...this.GetGuildMenberList()].sort(
      (a, b) => b.challenge_win_times - a.challenge_win_times || a.last_challenge_win_time - b.last_challenge_win_time,
    );
  }

  // Other guilds, and the tables

  GetHasRequestGuild(guildId: number) {
    // Also false for a guild that isn't on the held page.
    return this.GuildList?.find(({ guild_id }) => guild_id === guildId)?.requested ?? false;
  }

  /** Whether an application waits at the guild. */
  markRequested(guildId: number, requested: boolean) {
    const guild = this.GuildList?.find(({ guild_id }) => guild_id === guildId);
    // Both the held page and the shown list are marked, so GetHasRequestGuild agrees with what the
    // player sees.
    if (guild) guild.requested = requested;
    shownRoot()?.guildListView?.markRequested(guildId, requested);
  }

  GetGuildCreatCfg() {
    return rowsOf('Guild').find((row): row is GuildRow1 => row.id === 1) ?? null;
  }

  GetGuildIcon(badge: number) {
    const row = this.GetGuildCreatCfg();
    // Badges count from 1: badge 2 takes index 1, iconUrl2. A number outside 1 to 3, such as 0 or
    // 4, falls back to iconUrl1.
    return row ? ([row.iconUrl1, row.iconUrl2, row.iconUrl3][badge - 1] ?? row.iconUrl1) : '';
  }

  GetJobNameById(job: number) {
    // A job without a title of its own, such as 2, is shown as an ordinary member.
    return jobTitles[job] ?? '成员';
  }

  GetGuildBanquetList() {
    return this.banquets;
  }

  // The red point

  showRedPoint(): boolean {
    // Without a guild none of the checks below is made, envelopes included.
    if (!this.HaseGuild()) return false;
    return this.hasRequest() || this.canSign() || this.IsShowGuildStoreRed() || this.hasActivityToDo();
  }

  hasRequest() {
    // Other officers get no red point for waiting applications; only the leader does.
    return this._guildJob === EnumGuildJob.Leader && !!this.GuildInfo?.request_list?.length;
  }

  /** An envelope to open, a target to fight or a reward to claim. */
  hasActivityToDo(): boolean {
    return envelopes().showRedPoint() || this.GuildKickCanGet();
  }

  private checkRedPoint() {
    mainUi().CheckShowRedPoint(icons.Icon_Guild);
  }

  // Lines for the chat

  sendGuildMsgToWorld() {
    if (!this.GuildInfo) return;
    const { level, guild_name } = this.GuildInfo;
    this.post(
      ChatMsgType.World,
      `${level}||级公会||${guild_name}||收人了！加入公会获得人气加成，参与公会踢馆，|点我申请入会|`,
    );
  }

  sendGuildSignSuccMsg(signType: string, exp: number) {
    this.post(ChatMsgType.Family, `我刚刚在公会使用||${signType}||，公会经验增加||${exp}||。|公会签到|`);
  }

  private post(channel: ChatMsgType, body: string) {
    // The guild id comes from the record, so without one the line is dropped. sendGuildSignSuccMsg
    // relies on this check and makes none itself.
    if (this.GuildInfo) getInstance(ChatModel).ChatMsgTos(channel, this.GuildInfo.guild_id, body, true);
  }

  override CleanData() {
    this.GuildNextZhaomuTime = 0;
    // With GuildInfo null again, the next UpdtSelfGuild that names a guild requests its record.
    this.GuildInfo = this.RoleGuildInfo = this.GuildKickChallengeInfo = null;
    this.GuildList = this.SelectMemberRole = null;
    this._guildId = this._guildJob = 0;
    this._guildName = '';
    this.StoreEquipList = [];
    this.StoreLogList = [];
    this.StoreScore = 0;
    // Their screen, if it shows, then ranks no former members.
    envelopes().CleanData();
  }
}

/**
 * Compares role_id alone, so the entries to remove needn't be the held objects. Returns a new
 * array and leaves the old one unchanged.
 */
const without = <T extends { role_id: number }>(held: T[], gone: T[]) =>
  held.filter(one => !gone.some(({ role_id }) => role_id === one.role_id));

export const guilds = () => getInstance(GuildManager);
