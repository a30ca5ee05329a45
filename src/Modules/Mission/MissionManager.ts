/*
 * Keeps the main task, the missions of the day and the liveness info as the server last reported
 * them, and refreshes screens and red points after a change. `MissionModel` hands in the replies;
 * the setters store them first and then call `updateView`, so that screens read the new state. Box
 * states and red points are worked out from the stored records whenever they are asked for. Claims
 * go back out through `MissionModel`, and their awards return through `GetMissionAward` and
 * `GetBoxAward`.
 */
import { clamp, Debug, Dictionary, getInstance, tell } from '../../Common';
import { pointer } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { asks } from '../Ask/AskManager';
import { CardManager } from '../Card/CardManager';
import { CommonEnum } from '../Common/CommonEnum';
import { AwardState, GoodsType } from '../Common/enums';
import { Global } from '../Common/Global';
import { links } from '../Common/links/NavigateManager';
import { MathUtil } from '../Common/MathUtil';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { active, mission } from '../Config/Tables';
import type { m_liveness_get_toc, m_liveness_info_toc, m_mission_commit_toc, p_awards, p_mission } from '../Net/Proto';
import { player } from '../Player/PlayerManager';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { room } from '../WebCast/WebCastManager';
import { LiveType, MissionState, TimeState } from './enums';
import { MissionModel } from './MissionModel';
import { MissionVo } from './MissionVo';
import type { DailyTaskView } from './View/DailyTaskView';
import type { MainTaskView } from './View/MainTaskView';
import type { MissionNew } from './View/MissionNew';
import type { MissionView } from './View/MissionView';
import { PanelDailyLive } from './View/PanelDailyLive';

/** `type` of a mission record. */
const daily = 1;
const main = 4;
const story = 5;

/** Boxes that the red point looks at. */
const boxes = 5;
const anyTab = -1;

/** The player's missions: the one of the story line, and those of the day with their boxes. */
export class MissionManager extends BaseManager {
  mainTaskInfo: p_mission | null = null;
  /** By mission. */
  dailyTaskList = new Dictionary<MissionVo>();
  activeInfo: m_liveness_info_toc | null = null;
  /** The line of a new player. */
  newMission: mission[];

  // Screens, while they are there.
  MissionView: MissionView | null = null;
  MainTaskView: MainTaskView | null = null;
  DailyTaskView: DailyTaskView | null = null;
  missionNewView: MissionNew | null = null;

  constructor() {
    super();
    // Picked once, from the config as it is when the manager is first made.
    this.newMission = this.rows.filter(({ isNew }) => isNew === 1);
  }

  private get rows(): mission[] {
    return rowsOf('mission');
  }

  // What the server says

  SetMissionList(list: p_mission[] | null) {
    // Starts from an empty list, so missions that the server no longer names disappear; a null
    // list leaves none. The main task stays as it was unless the list holds one.
    this.dailyTaskList = new Dictionary();
    for (const record of list ?? []) {
      if (record.type === main) this.SetMainTask(record);
      else this.keepDaily(record);
    }
    this.updateView();
  }

  UpdateMission(record: p_mission) {
    if (record.type === main || record.type === story) this.SetMainTask(record);
    else this.keepDaily(record);
    this.updateView();
  }

  /**
   * A null record changes nothing but still redraws.
   */
  completeMission(record: p_mission | null) {
    if (record) this.keepDaily(record);
    this.updateView();
  }

  private keepDaily(record: p_mission) {
    // Other types are dropped here, so a main task that comes with a commit reply is not kept
    // among the daily ones.
    if (record.type !== daily) return;
    const row = this.GetMissionCfgById(record.id);
    // A fresh `MissionVo` for each record also takes its opening hours anew. Without a row there
    // is no level, tab or type to filter by, so the record is only logged.
    if (row) this.dailyTaskList.set(record.id, new MissionVo(record, row));
    else Debug.logWarn('未知的任务', record.id);
  }

  GetMissionAward({ mission, awards }: m_mission_commit_toc) {
    this.completeMission(mission);
    if (mission) player().setAwardsMissionId(mission.id);
    this.showAwards(awards);
  }

  SetActiveInfo(info: m_liveness_info_toc) {
    this.activeInfo = info;
    this.updateView();
  }

  GetBoxAward({ new_state, awards }: m_liveness_get_toc) {
    // The kept info takes the new claims before anything is redrawn; otherwise `getState` would
    // still offer the box just claimed.
    if (this.activeInfo) this.activeInfo.daily_state = new_state;
    if (this.MissionView?.IsActive() && this.DailyTaskView?.IsActive()) this.DailyTaskView.SetBoxData();
    upperPanel().UpdateBtnRedPointShow();
    this.showAwards(awards);
  }

  /** New streamers introduce themselves after the other awards. */
  private showAwards(awards: p_awards[]) {
    // Only the ids of card awards are queued in `ShowCardList`; the tip still gets the whole list.
    const cards = awards.filter(({ type }) => type === GoodsType.Card).map(({ id }) => id);
    player().ShowAwardsTip(awards);
    getInstance(CardManager).ShowCardList.push(...cards);
  }

  // The main task

  GetMainTask(): p_mission | null {
    return this.mainTaskInfo;
  }

  /** The line ends with its last task claimed. */
  SetMainTask(task: p_mission) {
    // Null stands for a finished line, which `finishNew` and the tap on the icon rely on.
    this.mainTaskInfo = task.state === MissionState.claimed ? null : task;
    tell(CommonEnum.EventKey_UpdtMainTask);
  }

  /** Claims its awards, or leads to where it is done. */
  OnClickMainTaskIcon() {
    const task = this.mainTaskInfo;
    if (!task) return;
    // A finished task is claimed without following its link. The stored task changes only once the
    // server answers.
    if (task.state === MissionState.done) return getInstance(MissionModel).MissionCommitTos(task.id);
    const row = this.GetMissionCfgById(task.id);
    if (!row || row.type === story) return;
    pointer.leadAway();
    // While `otherWebCastInfo` is set, the tap asks to leave and the link is not followed.
    if (room().otherWebCastInfo) room().askToLeave();
    else links().OnLink(row.goTo);
  }

  /** The player is through with the line of the first days. */
  get finishNew(): boolean {
    // Without a main task the id is undefined and matches no row, so this is also true before the
    // first record has come.
    return !this.newMission.some(({ id }) => id === this.mainTaskInfo?.id);
  }

  /** Four missions of that line, around the current one. */
  getNewList(): mission[] {
    const current = this.newMission.findIndex(({ id }) => id === this.mainTaskInfo?.id);
    const start = clamp(current - 2, 0, this.newMission.length - 5);
    return this.newMission.slice(start, start + 4);
  }

  // Missions of the day

  GetDailyTask() {
    return this.dailyTaskList;
  }

  GetActiveInfo() {
    return this.activeInfo;
  }

  GetMissionCfgById(id: number): mission | null {
    return config().GetConfigByIdAync('mission', id);
  }

  GetDailyConifg(): mission[] {
    return this.rows.filter(({ type }) => type === LiveType.daily);
  }

  /** When the daily quiz opens and closes. */
  getItemTime(): Date[] {
    const { openTime, closeTime } = asks();
    return [openTime, closeTime];
  }

  /** Those of a tab that are open to the player's level. */
  getDailyType(tab: number = anyTab): MissionVo[] {
    // Missions above the player's level stay in the list and are only hidden here, so they appear
    // once the level suffices. `anyTab` skips the comparison of tabs.
    return this.dailyTaskList
      .getEntrys()
      .map(({ value }) => value)
      .filter(({ cfg }) => cfg.level <= Global.level && (tab === anyTab || cfg.show_type === tab));
  }

  /** Its awards wait. */
  redItem({ data, cfg, isOpen }: MissionVo): boolean {
    if (data.state !== MissionState.done) return false;
    // A timed mission counts only within its hours, though its state may stay done after them.
    // Missions of other types never raise the red point.
    return cfg.type === LiveType.daily || (cfg.type === LiveType.time && isOpen === TimeState.Start);
  }

  getRedByIndex(tab: number = anyTab): boolean {
    return this.getDailyType(tab).some(mission => this.redItem(mission));
  }

  /** `bit`: the place of the box, from 1. */
  getState(bit: number, { value }: active): AwardState {
    const { daily_state = 0, daily_cnt = 0 } = this.activeInfo ?? {};
    // Claims are checked first, as the count still covers a box after it is claimed. With a count
    // of 60, an unclaimed box of value 50 can be got and one of 80 is unfinished. Until the info
    // arrives, both numbers are 0.
    if (MathUtil.getState(bit, daily_state)) return AwardState.got;
    return value <= daily_cnt ? AwardState.canGet : AwardState.unFinish;
  }

  /** For each box, whether it has been claimed. */
  Convert(value: number, _base = 2): number[] {
    // The binary text only sets how many entries there are: 5 is `101`, so three, starting with
    // box 1. Boxes beyond the highest claimed one get no entry, and 0 gives a single one.
    return Array.from(value.toString(2), (_, i) => Number(MathUtil.getState(i + 1, value)));
  }

  ShowRedPoint(): boolean {
    return this.ShowDailyRedPoint();
  }

  ShowDailyRedPoint(): boolean {
    if (this.getRedByIndex()) return true;
    const rows = rowsOf('active').slice(0, boxes);
    // The position of a row in the table gives its bit, so the order of `active` must match the
    // server's numbering of the boxes.
    return !!this.activeInfo && rows.some((row, i) => this.getState(i + 1, row) === AwardState.canGet);
  }

  updateView() {
    // Each screen may be missing. `MainTaskView` must also be active, while `missionNewView` is
    // updated whenever it is set.
    if (this.MainTaskView?.IsActive()) this.MainTaskView.SetData();
    this.missionNewView?.update();
    PanelDailyLive.updateView();
    upperPanel().UpdateBtnRedPointShow();
  }

  override CleanData() {
    // Drops what the server has told; `newMission` stays, as it comes from the config.
    this.mainTaskInfo = null;
    this.dailyTaskList = new Dictionary();
    this.activeInfo = null;
  }
}

export const missions = () => getInstance(MissionManager);
