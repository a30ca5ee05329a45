import { getInstance, put, tell } from '../../Common';
import { keepPlace } from '../../Core/View/keepPlace';
import { views } from '../../Core/View/UIManager';
import { clock, set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { GoodsType, Sex } from '../Common/enums';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { MathUtil } from '../Common/MathUtil';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import * as proto from '../Net/Proto';
import { closeIdlePopUps } from '../Player/otherBusiness';
import { PanelProductReport } from '../Products/View/PanelProductReport';
import { teamSize } from '../Team/rules';
import { Tips } from '../TipAlert/Tips';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { PanelwebCastMain } from '../WebCast/View/PanelwebCastMain';
import { room } from '../WebCast/WebCastManager';
import { WebCastModel } from '../WebCast/WebCastModel';
import { type LineType, ShowType } from './enums';
import { reportDelay } from './rules';
import { closeShowScreen } from './showScreens';
import { PanelWebCastActivityCheck } from './View/PanelWebCastActivityCheck';
import { PanelWebCastActivityComplete } from './View/PanelWebCastActivityComplete';
import { PanelWebCastActivityStart } from './View/PanelWebCastActivityStart';
import { WebCastActivityEvent } from './WebCastActivityEvent';
import { WebCastActivityModel } from './WebCastActivityModel';

/** A barrage line that changes the score, and the place on the stage from which its points will fly. */
export interface ScoredLine {
  chat_seq: number;
  chat_type: LineType;
  pos: { x: number; y: number };
}

const model = () => getInstance(WebCastActivityModel);

/** The shows of the live room: the runs that are left today, and the show of the room that the player is in. */
export class WebCastActivityManager extends BaseManager {
  type_datas: proto.p_live_type[] = [];
  isMyRoom = true;
  /** The show that runs, or whose start has been asked for. */
  liveType = ShowType.none;
  /** Server time in seconds. */
  liveStartTime = 0;
  liveScoreNum = 0;
  liveGoldNum = 0;
  liveExpNum = 0;
  /** Who is on the stage of a team show. */
  liveRoles: proto.p_role[] = [];

  /** Starts as soon as the visited room is left. */
  private preLiveType = ShowType.none;
  /** Lines whose points the server still has to tell, oldest first. */
  private greatChat: ScoredLine[] = [];
  private badChat: ScoredLine[] = [];

  // Runs

  getActivtyInfo(typeId: ShowType): proto.p_live_type | null {
    return this.type_datas.find(({ id }) => id === typeId) ?? null;
  }

  hasRun(typeId: ShowType): boolean {
    return (this.getActivtyInfo(typeId)?.have ?? 0) > 0;
  }

  checkActivityRedPoint(): boolean {
    return this.type_datas.some(({ have }) => have > 0);
  }

  setActivityInfo({ live_datas, offline }: proto.m_live_login_toc) {
    this.type_datas = live_datas;
    if (offline?.award.length) views().popView(PanelProductReport, [offline]);
  }

  updateTypeData(toc: proto.m_live_type_times_toc) {
    if (!toc.succ) return;
    put(this.type_datas, toc.data, 'id');
    const isPurchase = toc.type;
    if (isPurchase) Tips.ShowTip('购买成功');
    this.runsChanged();
  }

  updateAllTypeData(toc: proto.m_live_type_sync_times_toc) {
    if (!toc.succ) return;
    this.type_datas = toc.datas;
    this.runsChanged();
  }

  private runsChanged() {
    tell(WebCastActivityEvent.LIVE_TYPE_SYNC_TIMES);
    upperPanel().updateBottomBtnRedPointByType(icons.Icon_Activity);
  }

  // Following the player from room to room

  initLiveActivityData(data: proto.p_live_data | null) {
    const { type, start, score, award, roles } = data ?? new proto.p_live_data();
    const earned = (kind: GoodsType) => award.findLast(one => one.type === kind)?.count;
    this.liveType = type;
    this.liveStartTime = start;
    this.liveScoreNum = score;
    this.liveRoles = roles;
    this.liveGoldNum = earned(GoodsType.Gold) ?? this.liveGoldNum;
    this.liveExpNum = earned(GoodsType.Exp) ?? this.liveExpNum;
  }

  enterOtherLiveActivity(live_data: proto.p_live_data | null) {
    this.isMyRoom = false;
    this.initLiveActivityData(live_data);
  }

  exitOtherLiveActivity() {
    this.isMyRoom = true;
    room().liveData ??= new proto.p_live_data();
    this.initLiveActivityData(room().liveData);
  }

  // Starting

  /** A show that runs goes on while the next one is talked about. */
  private setNextShow(type: ShowType) {
    if (!this.isRunning) this.liveType = type;
  }

  /** Whether the server has been asked. */
  enterLive(id: ShowType) {
    if (this.liveType || !model().m_live_type_enter_tos(id)) return false;
    this.liveType = id;
    return true;
  }

  enterLiveByExitOther(id: ShowType) {
    this.preLiveType = id;
    getInstance(WebCastModel).m_live_leave_tos();
  }

  exitOtherCompleteAndEnterLive() {
    if (this.preLiveType) this.enterLive(this.preLiveType);
    this.preLiveType = ShowType.none;
  }

  get isRunning() {
    return this.liveStartTime > 0;
  }

  /** The ready check of a team show. */
  showTeamInfo(toc: proto.m_live_type_check_toc) {
    if (!toc.succ || toc.checks.length < teamSize) return this.callOffCheck();
    this.setNextShow(toc.type_id);
    views().popView(PanelWebCastActivityCheck, [toc]);
  }

  /**
   * Accepting also closes the last show with its result, which the player may still be looking at. False for a tap that
   * was meant for something else.
   */
  answerCheck({ type_id, leader }: proto.m_live_type_check_toc, choice: boolean) {
    const isSent = model().m_live_type_sure_tos(type_id, leader, choice);
    if (isSent && choice) views().getView(PanelWebCastActivityComplete)?.close();
    return isSent;
  }

  liveSureInfo(toc: proto.m_live_type_sure_toc) {
    if (!toc.succ) this.callOffCheck();
  }

  private callOffCheck() {
    this.setNextShow(ShowType.none);
    keepPlace(views().getView(PanelWebCastActivityCheck));
    views().closeView2(PanelWebCastActivityCheck);
  }

  /** The banner that comes with the start opens the show's screen. */
  reallyEnterLive({ succ, role_id, data }: proto.m_live_type_enter_toc) {
    if (!succ || !data) return this.setNextShow(ShowType.none);
    this.stand(data);
    const host = room().otherWebCastInfo;
    // Guests who have gone elsewhere meanwhile find the show when they come back.
    const isMissed = host?.role_id === role_id && !views().getView(PanelwebCastMain)?.IsActive();
    if (role_id === Global.role_id) {
      views().closeView2(PanelWebCastActivityCheck);
      closeIdlePopUps();
      if (host) getInstance(WebCastModel).m_live_leave_tos();
      room().liveData = data;
    } else {
      if (host) host.live_data = data;
      this.enterOtherLiveActivity(data);
    }
    const row = config().GetConfigByIdAync('live_type', data.type);
    if (row && !isMissed) views().popView(PanelWebCastActivityStart, [row]);
  }

  // Scoring

  /** A good line was tapped. */
  addFansInteractionScore(data: ScoredLine) {
    if (this.report(data.chat_seq)) this.greatChat.push(data);
  }

  /** A bad line was tapped away. */
  clearFansInterationScore(chat_seq: number) {
    this.report(chat_seq);
  }

  /** A bad line has got through. The server hears of it later, and only while the same show runs. */
  reduceFansInteractionScore(data: ScoredLine) {
    const { liveStartTime } = this;
    clock.after(reportDelay, data, () => {
      if (this.liveStartTime === liveStartTime && this.report(data.chat_seq)) this.badChat.push(data);
    });
  }

  /** Visitors only watch. */
  private report(chat_seq: number): boolean {
    if (this.isMyRoom) model().m_live_type_chat_tos(chat_seq);
    return this.isMyRoom;
  }

  /** From where the next points fly: `type` 1 for a gain, 0 for a loss. Each place is given once. */
  getChatPosByType(type: 0 | 1): ScoredLine['pos'] | null {
    return [this.badChat, this.greatChat][type].shift()?.pos ?? null;
  }

  updateLiveScore(toc: proto.m_live_type_score_toc) {
    this.liveScoreNum += toc.score;
    for (const { type, count } of toc.awards) {
      if (type === GoodsType.Gold) this.liveGoldNum += count;
      if (type === GoodsType.Exp) this.liveExpNum += count;
    }
    tell(WebCastActivityEvent.CHANGE_FANS_INTERACTION_SCORE, [toc]);
    tell(WebCastActivityEvent.CHANGE_HOT_INTERACTION_INFO, [toc]);
  }

  // Ending

  /** The show is over, whether or not its result finds a place on the screen. */
  showResult(toc: proto.m_live_type_result_toc) {
    // An older result would keep it away. It leaves the stage on which the show still runs.
    views().closeView2(PanelWebCastActivityComplete);
    this.activityComplete();
    if (!this.isMyRoom) closeShowScreen();
    views().popView(PanelWebCastActivityComplete, [toc]);
  }

  activityComplete() {
    if (this.isMyRoom) room().liveData ??= new proto.p_live_data();
    const record = this.isMyRoom ? room().liveData : room().otherWebCastInfo?.live_data;
    if (record) set(record, { type: ShowType.none, score: 0, start: 0 });
    this.stand(new proto.p_live_data());
  }

  /** Begins with a show's record, and with nothing scored or earned. */
  private stand({ type, start, roles }: proto.p_live_data) {
    this.liveType = type;
    this.liveStartTime = start;
    this.liveRoles = roles;
    this.liveScoreNum = this.liveGoldNum = this.liveExpNum = 0;
    this.greatChat = [];
    this.badChat = [];
  }

  /** A name for somebody in a made-up crowd. */
  OnRandomName(sex: Sex): string {
    const rows = rowsOf('RoleName');
    const first = drawn(rows.filter(row => row.FirstName));
    const second = drawn(rows)?.[sex === Sex.man ? 'SecondNameMan' : 'SecondNameGril'];
    return (first?.FirstName ?? '') + (second ?? '');
  }

  override CleanData() {
    this.stand(new proto.p_live_data());
    this.isMyRoom = true;
    this.preLiveType = ShowType.none;
    this.type_datas = [];
  }
}

/** The first row comes twice as often as the others, and the last never. */
const drawn = <T>(rows: T[]): T | undefined => rows[Math.max(0, MathUtil.rangle(rows.length) - 1)];

export const shows = () => getInstance(WebCastActivityManager);
