import { bus, Dictionary, getInstance } from '../../Common';
import { Loader } from '../../Core/Loader/Loader';
import { type ViewClass, views } from '../../Core/View/UIManager';
import { call, clock, Handler, set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { type TimerItem, TimerManager } from '../../Manager/TimerManager';
import { asks } from '../Ask/AskManager';
import { cards } from '../Card/CardManager';
import { CardNewRoleView } from '../Card/View/CardNewRoleView';
import { CardFightManager, fight } from '../CardFight/CardFightManager';
import { CommonEnum, LayerType } from '../Common/CommonEnum';
import { PlayerCommonState } from '../Common/enums';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { Build_LevelUp } from '../Company/LevelUp/Build_LevelUp';
import { config } from '../Config/ConfigManager';
import { commonValue } from '../Config/commonValue';
import type { MainUI } from '../Config/Tables';
import { FightPointView } from '../GrowSys/View/FightPointView';
import { guide } from '../Guide/GuideManager';
import { mainUi } from '../MainUI/MainUiManager';
import type { p_awards, p_client_award } from '../Net/Proto';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { weal } from '../Weal/WealManager';
import { dailyRefresh } from './dailyRefresh';
import { LevelUpManager } from './LevelUp/LevelUpManager';
import { isAbsorbed } from './otherBusiness';
import { OpenFunction } from './View/OpenFunction';
import { Role_LevelUp } from './View/Role_LevelUp';

/** In minutes of the day. */
const refreshTime = 1;
/** Seconds. */
const minute = 60;
/** In ms: how often what waits for the end of a story or a game looks whether it has come. */
const endCheck = 300;

/**
 * Shows the pop-ups that follow from what happens in the game, one at a time and in a fixed order of their kinds. Each
 * calls `ShowNextPop` when it goes away. Also runs what is due at certain minutes of the day.
 */
export class PlayerManager extends BaseManager {
  private playerState = PlayerCommonState.Normal;
  isShowPoping = false;
  /** The award sets that wait, oldest first. */
  awardsTip: p_awards[][] = [];
  needShowLvUpPanel = false;
  /** The player has risen while nothing showed or waited; the pop-up follows the next awards. */
  delayShowLvUp = false;
  companyLevUp = false;
  /** Features that have opened and are still to be announced, oldest first. */
  openFunction: MainUI[] = [];
  /** A rise that has yet to show; 0 for none. */
  fightPointUp = 0;
  /** Icons of the features that want to open. */
  popViewQueue: string[] = [];
  popViewWeight = new Dictionary<number>();
  /** The mission whose awards show; 0 for none. */
  awardMissionId = 0;
  /** Levels that are reached without a pop-up. */
  noLevPlayer: number[];
  levelUpManager = new LevelUpManager();
  awardList: p_client_award[] | null = null;

  /** 0 until the timer stands at a full minute. */
  playerTimerId: number | null = null;
  delayTimerId: number | null = null;
  timerItemArry: TimerItem[] = [];
  /** The day whose news was asked for last. */
  private refreshedOn = '';
  /** The key of the screen that the queue has opened. */
  private screen: string | null = null;

  constructor() {
    super();
    this.noLevPlayer = JSON.parse(commonValue(48) ?? '[]');
    const { Icon_FirstPay, Icon_Vip, Icon_HuntTreasure, Icon_Charge } = CommonEnum;
    [Icon_FirstPay, Icon_Vip, Icon_HuntTreasure, Icon_Charge].forEach((icon, i) => {
      this.popViewWeight.set(icon, i + 1);
    });
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.onLevelUp);
    bus().on(CardFightManager.EventHasFightEnd, this, this.showFightPoint);
  }

  get PlayerState() {
    return this.playerState;
  }

  // What wants to show

  /** Shows awards as soon as no fight and no other pop-up is in the way. */
  ShowAwardsTip(awards: p_awards[]) {
    this.awardsTip.push(awards);
    this.checkPopView();
    this.checkShowDelayLvUp();
  }

  PopNewCardTip() {
    if (newCards().length) this.checkPopView();
  }

  ShowCompanyLevUp() {
    this.companyLevUp = true;
    this.checkPopView();
  }

  ShowFightPointUp(value: number) {
    this.fightPointUp = value;
    if (!newCards().length) this.checkPopView();
  }

  /** Whether the new level brings a feature that is worth a pop-up. */
  checkOpenFunction() {
    const [row] = config().GetConfigListByKeysAync('MainUI', [Global.level, 1], ['OpenLev', 'showTip']);
    if (row) this.openFunction.push(row);
    this.checkPopView();
  }

  onLevelUp() {
    if (!this.noLevPlayer.includes(Global.level)) {
      this.needShowLvUpPanel ||= this.isShowPoping || this.awardsTip.length > 0;
      this.delayShowLvUp = !this.needShowLvUpPanel;
    }
    this.checkActivityLevelPop();
  }

  private checkActivityLevelPop() {
    if (Global.level === Number(commonValue(165)) && weal().firstChargeShow()) {
      this.checkActivityPop(icons.Icon_FirstPay, false);
    }
    this.checkPopView();
  }

  /** Opens a feature by its icon as soon as nothing else is due. */
  checkActivityPop(viewIcon: string, isPop = true) {
    const weightOf = (icon: string) => this.popViewWeight.get(icon) ?? Number.POSITIVE_INFINITY;
    const next = this.popViewQueue.findIndex(icon => weightOf(icon) > weightOf(viewIcon));
    this.popViewQueue.splice(next < 0 ? this.popViewQueue.length : next, 0, viewIcon);
    if (isPop) this.checkPopView();
  }

  checkActivityLoginPop() {}

  setAwardsMissionId(mid: number) {
    this.awardMissionId = mid;
  }

  /** Also for screens that show awards by themselves. */
  checkShowDelayLvUp() {
    if (!this.delayShowLvUp) return;
    this.delayShowLvUp = false;
    this.needShowLvUpPanel = true;
  }

  enterState(playerState: PlayerCommonState) {
    if (playerState === PlayerCommonState.Normal) this.checkPopView();
  }

  // The queue

  /** False when it has just opened a pop-up. */
  checkPopView(): boolean {
    if (this.isShowPoping || this.playerState !== PlayerCommonState.Normal || !Global.role_id) return true;
    if (isAbsorbed()) {
      // A story that is cut off tells nobody that it has ended.
      clock.after(endCheck, this, this.checkPopView);
      return true;
    }
    this.isShowPoping = true;
    if (this.showAwards() || this.showNewCards()) return false;
    if (this.showOnce('needShowLvUpPanel', Role_LevelUp)) return false;
    if (this.showOnce('companyLevUp', Build_LevelUp)) return false;
    // A new level comes while the fight that brought it still runs.
    if (!fight().isFighting && this.showNewFeature()) return false;
    this.showFightPoint();
    if (this.showActivity()) return false;
    this.isShowPoping = false;
    const mission = this.awardMissionId;
    this.awardMissionId = 0;
    if (mission > 0) guide().onFinishTask(mission);
    return true;
  }

  /** Not before the next frame: the pop-up that asks is still closing. */
  ShowNextPop() {
    // On a slow phone, this check would come in every frame, and put the next step off for ever.
    clock.stop(this, this.checkScreen);
    clock.afterFrames(1, this, this.NextPop);
  }

  private NextPop() {
    this.isShowPoping = false;
    this.checkPopView();
  }

  private showAwards(): boolean {
    const awards = this.awardsTip.shift();
    if (!awards) return false;
    AwardsTip.ShowPanel(awards, new Handler(this, this.ShowNextPop, null, true));
    return true;
  }

  private showNewCards(): boolean {
    if (!newCards().length) return false;
    this.pop(CardNewRoleView);
    return true;
  }

  private showNewFeature(): boolean {
    const row = this.openFunction.shift();
    if (row) this.open(() => views().popView(OpenFunction, [row]));
    return !!row;
  }

  private showOnce(flag: 'needShowLvUpPanel' | 'companyLevUp', cls: ViewClass): boolean {
    const isDue = this[flag];
    this[flag] = false;
    if (isDue) this.pop(cls);
    return isDue;
  }

  /** It counts up beside whatever else shows. */
  private showFightPoint() {
    if (fight().isOpenEnded) return;
    const rise = this.fightPointUp;
    this.fightPointUp = 0;
    if (rise <= 0) return;
    const view = views().getView(FightPointView);
    if (view) view.refresh(rise);
    else views().popView(FightPointView, [rise], LayerType.UIMessage);
  }

  private showActivity(): boolean {
    if (!this.popViewQueue.length || this.delayShowLvUp || this.needShowLvUpPanel) return false;
    const [icon] = this.popViewQueue.splice(0, 1);
    this.open(() => mainUi().OnClickIcon(icon));
    return true;
  }

  private pop(cls: ViewClass) {
    this.open(() => views().popView(cls));
  }

  /** A screen that never comes, or goes without a word, must not hold up the others. */
  private open(step: () => void) {
    const all = () => [views().loadingView, views().curView, ...views().popViewList];
    const before = all();
    call(step);
    const opened = all().find(one => one && !before.includes(one)) ?? null;
    this.screen = typeof opened === 'string' ? opened : (opened?.className ?? null);
    clock.every(300, this, this.checkScreen);
  }

  private checkScreen() {
    const { screen } = this;
    if (screen && (getInstance(Loader).isLoadingGroup(screen) || views().getView(screen))) return;
    this.ShowNextPop();
  }

  // Lookups

  canGetAward(id: number): boolean {
    const claimed = this.awardList?.find(award => award.id === id);
    if (!claimed) return true;
    return claimed.times < (config().GetConfigByIdAync('client_award', id)?.max_times ?? 0);
  }

  GetRoleHeadByHeroId(heroId: number): string {
    return config().GetConfigByIdAync('CreateRole', heroId)?.icon ?? '';
  }

  // Minutes of the day

  /** From then on it ticks in the first seconds of each minute. */
  StartPlayerTimer() {
    if (this.playerTimerId !== null) return;
    const second = Global.GetServerDate().getSeconds();
    if (second < 5) this.startTicking();
    else {
      this.playerTimerId = 0;
      this.delayTimerId = getInstance(TimerManager).SetTimeOut(this.startTicking, minute + 1 - second, this);
    }
    asks().addAlert();
    weal().addAlert();
    this.InitNewDayRefresh();
  }

  /** Runs once a day, at this minute of the day, with the parameters as one list. */
  AddTimerCallBack<P extends unknown[]>(time: number, caller: object | null, fun: (params: P) => void, ...params: P) {
    const item = getInstance(TimerManager).CreateTimerItem();
    this.timerItemArry.push(set(item, { time, caller, fun, args: params }));
  }

  InitNewDayRefresh() {
    this.refreshedOn = refreshDay();
  }

  private startTicking() {
    this.delayTimerId = null;
    this.playerTimerId = getInstance(TimerManager).SetTimer(this.onPlayerTimer, minute, this);
  }

  private onPlayerTimer() {
    const now = Global.GetServerDate();
    const time = now.getHours() * 60 + now.getMinutes();
    for (const item of [...this.timerItemArry]) {
      const { caller, fun, args } = item;
      if (item.time === time && caller && fun) call(fun.bind(caller), args);
    }
    // Not by the minute: a phone may sleep through it.
    if (this.refreshedOn !== refreshDay()) {
      this.refreshedOn = refreshDay();
      dailyRefresh();
    }
    // Some red points come and go with the time of day.
    upperPanel().UpdateBtnRedPointShow();
  }

  /** Pop-ups of the former role that close later find nothing to go on with. */
  override CleanData() {
    this.awardsTip = [];
    this.popViewQueue = [];
    this.openFunction = [];
    this.needShowLvUpPanel = this.delayShowLvUp = this.companyLevUp = false;
    this.fightPointUp = this.awardMissionId = 0;
    this.awardList = null;
    this.isShowPoping = false;
    this.playerState = PlayerCommonState.Normal;
    clock.stopAll(this);

    const timers = getInstance(TimerManager);
    timers.RemoveTimer(this.playerTimerId);
    timers.RemoveTimerOut(this.delayTimerId);
    this.playerTimerId = this.delayTimerId = null;
    for (const item of this.timerItemArry.splice(0)) timers.RecycleTimerItem(item);
  }
}

const newCards = () => cards().ShowCardList;
/** The date, which changes at the minute of the refresh. */
const refreshDay = () => Global.GetServerDate(Global.GetServerTime() - refreshTime * minute).toDateString();

export const player = () => getInstance(PlayerManager);
