import { getInstance, sumOf } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { pointer } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { comics } from '../Comic/ComicManager';
import { Global } from '../Common/Global';
import { rowsOf } from '../Config/rowsOf';
import type { checkpoint } from '../Config/Tables';
import { growth } from '../GrowSys/GrowSysManager';
import type * as proto from '../Net/Proto';
import type { p_chapter, p_dungeon } from '../Net/Proto';
import { OperaManager } from '../Opera/OperaManager';
import { heldOf } from '../Package/heldOf';
import { player } from '../Player/PlayerManager';
import { shares } from '../Share/ShareManager';
import { GroupSharePanel } from '../Share/View/GroupSharePanel';
import { Tips } from '../TipAlert/Tips';
import { vips } from '../Vip/VipManager';
import { offerEnergy, purchasesPerDay } from './energyPurchase';
import { energyBottle, mainStory, StageType, starsPerStage } from './enums';
import { PVEModel } from './PVEModel';
import { chapterRow, energyCap, isFight, stageAfter, stageAt, stageRow } from './stageRows';
import { PopBoxAward } from './View/PopBoxAward';
import { PopStageInfo } from './View/PopStageInfo';
import { PVEBuyEnergyView } from './View/PVEBuyEnergyView';
import { PVEOperaOverView } from './View/PVEOperaOverView';
import { PVEStageView } from './View/PVEStageView';
import { PVESweepView } from './View/PVESweepView';

/** A story plays while the server is still asked whether its stage may be entered. */
interface Story {
  stageId: number;
  isOver: boolean;
  /** Null until the server has answered. */
  isAccepted: boolean | null;
}

/** No stage has an id as high as this. */
const beyondStages = 10000;
/** Later chapters light no red point. */
const mostChapters = 30;
/** The entry of `ShareSetting` that gives energy for sharing. */
const energyShare = 7;

/** How far the player has come through the story's stages, and the energy that they cost. */
export class PVEManager extends BaseManager {
  /** By chapter, then by stage. */
  declare stageList: Map<number, Map<number, p_dungeon>>;
  /** The opened boxes, by chapter. */
  declare awardInfo: Map<number, p_chapter>;
  declare energy: number;
  declare buyEnergyTimes: number;
  /** The stage that the map treats as selected; -1 until the list has come. */
  declare curStage: number;
  /** The highest that has a record; -1 without any. */
  declare maxStageId: number;
  /** The last whose entry the server has accepted. */
  declare curFightStageId: number;
  /** How the last fight ended. */
  declare PVEStageData: proto.m_fight_dungeon_end_toc | null;
  /** What the map does at its next refresh: select this stage, unless it is 0, and show its information. */
  declare private jumpStageId: number;
  declare isShowStageInfo: boolean;
  declare private story: Story | null;
  /** The map enters itself here for as long as it exists. */
  declare pVEStageView: PVEStageView | null;

  constructor() {
    super();
    this.init();
  }

  init() {
    this.stageList = new Map();
    this.awardInfo = new Map();
    this.energy = this.buyEnergyTimes = this.curFightStageId = this.jumpStageId = 0;
    this.curStage = this.maxStageId = -1;
    this.isShowStageInfo = false;
    this.PVEStageData = this.story = this.pVEStageView = null;
  }

  override CleanData() {
    this.init();
  }

  // Stages

  GetStageStatusById(stageId: number): p_dungeon | null {
    const row = stageRow(stageId);
    return (row && this.stageList.get(row.chapter)?.get(stageId)) ?? null;
  }

  /** The best that were won there; 0 without a record. */
  starsOf(stageId: number): number {
    return this.GetStageStatusById(stageId)?.star ?? 0;
  }

  GetMaxStageId() {
    return this.maxStageId;
  }

  GetFirstStageId() {
    return Math.min(beyondStages, ...rowsOf('checkpoint').map(({ id }) => id));
  }

  /** The stage after the highest that was reached, whatever its stars; at the end of the story the last one. */
  GetFirstUnlockStageID(): number {
    if (this.maxStageId === -1) return this.GetFirstStageId();
    const highest = stageRow(this.maxStageId);
    return highest ? (stageAfter(highest) ?? highest).id : 0;
  }

  CheckStageIsLocked(stageId: number): boolean {
    const row = stageRow(stageId);
    if (!row) return true;
    if (row.chapter === 1 && row.index === 1) return false;
    const before = row.depend ? stageRow(row.depend) : stageAt(row.chapter, row.index - 1);
    return !before || this.starsOf(before.id) <= 0;
  }

  /** The stage that this one unlocks, or else this one itself. */
  GetStageByPreStage(stageId: number): checkpoint | null {
    return rowsOf('checkpoint').find(({ depend }) => depend === stageId) ?? stageRow(stageId);
  }

  GetCurStage() {
    return this.curStage;
  }

  SetCurStage(stageId: number) {
    this.curStage = stageId;
  }

  GetCurFightStageId() {
    return this.curFightStageId;
  }

  SetCurFightStageId(stageId: number) {
    this.curFightStageId = stageId;
  }

  GetPveStageData() {
    return this.PVEStageData;
  }

  // Chapters

  GetCurChapter(): number | null {
    return stageRow(this.curStage)?.chapter ?? null;
  }

  GetChapterName(chapter: number): string {
    return rowsOf('checkpoint').find(row => row.chapter === chapter)?.chapterName ?? '';
  }

  GetStageListByChapter(chapter: number): checkpoint[] {
    return rowsOf('checkpoint')
      .filter(row => row.chapter === chapter)
      .sort((a, b) => a.id - b.id);
  }

  GetStageStatusListByChapter(chapter: number): Map<number, p_dungeon> {
    return this.stageList.get(chapter) ?? new Map();
  }

  GetFirstStageIdByChapter(chapter: number): number | null {
    return stageAt(chapter, 1)?.id ?? null;
  }

  /** Where the player stands in a chapter: on the highest stage that was reached if it lies there, else on the first. */
  placeInChapter(chapter: number): number | null {
    const first = this.GetFirstStageIdByChapter(chapter);
    return first && stageRow(this.maxStageId)?.chapter === chapter ? this.maxStageId : first;
  }

  GetStarNumByChapter(chapter: number): number {
    return sumOf(this.fightsOf(chapter), ({ id }) => this.starsOf(id));
  }

  GetSumStarNum(chapter: number): number {
    return starsPerStage * this.fightsOf(chapter).length;
  }

  private fightsOf(chapter: number) {
    return this.GetStageListByChapter(chapter).filter(isFight);
  }

  // Boxes

  GetAwardInfoByChapter(chapter: number): p_chapter | null {
    return this.awardInfo.get(chapter) ?? null;
  }

  /** A box goes by the stars that it asks for. */
  boxState(chapter: number, stars: number): 'locked' | 'claimable' | 'claimed' {
    if (this.GetStarNumByChapter(chapter) < stars) return 'locked';
    return this.GetAwardInfoByChapter(chapter)?.awards?.includes(stars) ? 'claimed' : 'claimable';
  }

  checkChapterRedpoint(chapter: number): boolean {
    return !!chapterRow(chapter)?.star.some(stars => this.boxState(chapter, stars) === 'claimable');
  }

  checkAllChapterRedpoint(): boolean {
    return rowsOf('chapter').some(({ id }) => id >= 1 && id <= mostChapters && this.checkChapterRedpoint(id));
  }

  ShowRedPoint(): boolean {
    return (this.energy >= energyCap() && this.canPlayToday()) || this.checkAllChapterRedpoint();
  }

  /** A fight that isn't used up, or a story that leads on to one. */
  private canPlayToday(): boolean {
    const isLeft = (row: checkpoint) =>
      isFight(row) ? (this.GetStageStatusById(row.id)?.fight_times ?? 0) < row.fight_times : this.starsOf(row.id) <= 0;
    return rowsOf('checkpoint').some(
      row => Global.level >= row.level && isLeft(row) && !this.CheckStageIsLocked(row.id),
    );
  }

  // Energy

  GetEnergy() {
    return this.energy;
  }

  SetEnergy({ energy }: proto.m_common_update_energy_toc) {
    this.energy = energy;
  }

  GetBuyEnergyTimes() {
    return this.buyEnergyTimes;
  }

  SetBuyEnergyTimes(times: number) {
    this.buyEnergyTimes = times;
  }

  /** When it isn't, the player is shown a way to get more. */
  CheckEnergyEnough(stageId: number): boolean {
    if (this.energy >= (stageRow(stageId)?.energy ?? 0)) return true;
    if (shares().checkShareOpenById(energyShare)) {
      views().popView(GroupSharePanel, [energyShare]);
    } else {
      this.checkBuyEnergy();
      Tips.ShowTip('体力不足');
    }
    return false;
  }

  /** Bottles from the bag come before diamonds. */
  checkBuyEnergy() {
    const hasBottle = heldOf(energyBottle) > 0;
    if (hasBottle) views().popView(PVEBuyEnergyView);
    else this.buyEnergy();
  }

  buyEnergy() {
    offerEnergy();
  }

  /** When not, the player is told why. */
  checkCanBuyEnergy(): boolean {
    const limit = this.GetMaxTimesByVipLev(vips().NowVipLevel);
    if (this.buyEnergyTimes >= limit) return refuse('今天的购买次数已经用光，请明天再来');
    return this.energy < energyCap() || refuse('您的体力太多了，请消耗一些再来！');
  }

  GetMaxTimesByVipLev(vipLevel: number): number {
    return purchasesPerDay(vipLevel);
  }

  // What the player does

  /** When not, the player is told which level it takes. */
  checkLevelEnough({ level }: checkpoint): boolean {
    return level <= Global.level || refuse(`${level}级解锁该关卡`);
  }

  /** True when the server has been asked. A story or comic begins at once, a fight with the server's answer. */
  EnterGame(stageId: number): boolean {
    const row = stageRow(stageId);
    if (!row || pointer.isBlind || !this.checkLevelEnough(row) || !this.CheckEnergyEnough(stageId)) return false;
    this.curStage = stageId;
    if (!isFight(row)) this.startStory(row);
    getInstance(PVEModel).DungeonEnterTos(mainStory, stageId);
    return true;
  }

  /** From a stage's result, which `leave` closes, to the stage after it. What is too hard shows its information first. */
  goToNextStage(leave: () => void) {
    const played = stageRow(this.curFightStageId);
    const next = played && stageAfter(played);
    if (!next) return void refuse('关卡已全部通关');
    if (!this.checkLevelEnough(next)) return;
    if (isFight(next) && growth().fightPoint < next.recommendExec) {
      leave();
      this.JumpToStage(next.id, true);
    } else if (this.EnterGame(next.id)) leave();
  }

  private startStory({ id, stageType, plot_boy, plot_girl }: checkpoint) {
    this.story = { stageId: id, isOver: false, isAccepted: null };
    const plot = Global.isMan ? plot_boy : plot_girl;
    const whenOver = () => this.ReOpenPVEStageView();
    if (stageType === StageType.Story) OperaManager.startMissionOpera(plot, id, whenOver);
    else comics().startComic(plot, whenOver);
  }

  /** The stage's story or comic is over. */
  ReOpenPVEStageView() {
    if (this.story) this.story.isOver = true;
    this.leaveStory();
  }

  /** The server has answered the entry of a stage. */
  UpdateStoryStage(stageId: number, isAccepted: boolean) {
    if (this.story?.stageId === stageId) this.story.isAccepted = isAccepted;
    this.leaveStory();
  }

  private leaveStory() {
    const { story } = this;
    if (!story?.isOver || story.isAccepted === null) return;
    this.story = null;
    if (story.isAccepted) views().openView(PVEOperaOverView, [story.stageId]);
    else views().openView(PVEStageView);
  }

  /** As often as today's limit and the energy allow. True when the server has been asked. */
  SweepWithStageID(stageId: number, wanted: number): boolean {
    const row = stageRow(stageId);
    const record = this.GetStageStatusById(stageId);
    if (!row || !record) return false;
    const left = row.fight_times - record.fight_times;
    if (left <= 0) return refuse('已达到今日上限');
    if (!this.CheckEnergyEnough(stageId)) return false;
    this.curStage = stageId;
    const runs = Math.min(left, wanted, row.cost_energy ? Math.floor(this.energy / row.cost_energy) : wanted);
    if (runs <= 0) {
      Tips.ShowTip('体力不足');
      this.checkBuyEnergy();
      return false;
    }
    return getInstance(PVEModel).DungeonSweepTos(mainStory, stageId, runs);
  }

  // The map

  get JumpStageId() {
    return this.jumpStageId;
  }

  set JumpStageId(stageId: number) {
    this.jumpStageId = stageId;
  }

  /** The current stage, once a jump that waits has been made. */
  takeJump(): number {
    this.curStage = this.jumpStageId || this.curStage;
    this.jumpStageId = 0;
    return this.curStage;
  }

  /** Shows the map. With `toMax`, a locked stage gives way to the one that is to be played next. */
  JumpToStage(stageId: number | null, showInfo: boolean, toMax = true) {
    const isLocked = !!stageId && this.CheckStageIsLocked(stageId);
    if (stageId && (!isLocked || toMax)) {
      this.jumpStageId = isLocked ? this.GetFirstUnlockStageID() : stageId;
      this.isShowStageInfo = showInfo;
    }
    const map = this.pVEStageView;
    if (map && views().getCurrentView() === map) {
      this.showAskedInfo(this.jumpStageId);
      map.SetData();
    } else {
      views().closeAllPopViews();
      views().openView(PVEStageView);
    }
  }

  JumpToChapter(chapter: number, showInfo: boolean) {
    const stageId = this.placeInChapter(chapter);
    if (stageId) this.JumpToStage(stageId, showInfo);
  }

  /** Once, if a jump has asked for it. */
  showAskedInfo(stageId: number) {
    if (!this.isShowStageInfo || !this.openMap) return;
    this.isShowStageInfo = false;
    this.openMap.ShowStageInfo(stageId);
  }

  private get openMap() {
    return this.pVEStageView?.IsActive() ? this.pVEStageView : null;
  }

  // What the server says

  SetStageList({ dungeon_list }: proto.m_dungeon_list_toc) {
    this.stageList = new Map();
    for (const record of dungeon_list ?? []) if (!this.GetStageStatusById(record.dungeon_id)) this.keep(record);
    this.curStage = this.GetFirstUnlockStageID();
    this.openMap?.SetData();
    views().getView(PopStageInfo)?.showRunsLeft();
    this.showAskedInfo(this.curStage);
  }

  UpdateStage({ dungeon }: proto.m_dungeon_update_toc) {
    const highestBefore = this.maxStageId;
    const row = dungeon && this.keep(dungeon);
    if (!row) return;
    if (this.maxStageId > highestBefore) this.jumpStageId = this.GetFirstUnlockStageID();
    if (this.jumpStageId || this.GetCurChapter() === row.chapter) this.openMap?.SetData();
  }

  /** Null for a stage that the table doesn't know: its record is dropped. */
  private keep(record: p_dungeon): checkpoint | null {
    const row = stageRow(record.dungeon_id);
    if (!row) return null;
    this.stageList.set(row.chapter, this.GetStageStatusListByChapter(row.chapter).set(row.id, record));
    this.maxStageId = Math.max(this.maxStageId, row.id);
    return row;
  }

  SetAwardInfo({ chapter_list }: proto.m_dungeon_chapter_list_toc) {
    this.awardInfo = new Map(chapter_list?.map(boxes => [boxes.chapter_id, boxes]));
    this.showBoxes();
  }

  UpdateChapterAward({ chapter }: proto.m_dungeon_update_chapter_toc) {
    if (chapter) this.awardInfo.set(chapter.chapter_id, chapter);
    this.showBoxes();
  }

  private showBoxes() {
    const chapter = this.GetCurChapter();
    if (chapter !== null) this.openMap?.panelBoxView.SetData(chapter);
    this.openMap?.updateRedIcon();
  }

  /** A box has been opened. */
  GetAward({ items }: proto.m_dungeon_get_chapter_award_toc) {
    views().closeView2(PopBoxAward);
    player().ShowAwardsTip(items ?? []);
    this.openMap?.updateRedIcon();
  }

  GetSweepAward(toc: proto.m_dungeon_sweep_toc) {
    if (this.openMap) views().popView(PVESweepView, [toc]);
  }

  PVEStageFinish(toc: proto.m_fight_dungeon_end_toc) {
    this.PVEStageData = toc;
  }

  GetFreeEnergySucc() {
    this.openMap?.SetData();
  }
}

function refuse(reason: string): false {
  Tips.ShowTip(reason);
  return false;
}

export const stages = () => getInstance(PVEManager);
