import { bus, Debug, Dictionary, getInstance, tell } from '../../Common';
import { eventKeys } from '../../Common/Event/eventKeys';
import { LayerManager } from '../../Core/Layer/LayerManager';
import type { BaseView } from '../../Core/View/BaseView';
import { views } from '../../Core/View/UIManager';
import { clock } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { cards } from '../Card/CardManager';
import { CommonEnum } from '../Common/CommonEnum';
import { rowsOf } from '../Config/rowsOf';
import type { Guide, GuideStepRow } from '../Config/Tables';
import { draws } from '../Draw/DrawManager';
import type { p_kvi } from '../Net/Proto';
import { settings } from '../Setting/SettingManager';
import { type GuideFightStep, GuideTriggerType } from './enums';
import { GuideModel } from './GuideModel';
import { GuideStep } from './GuideStep';
import { GuideFightTrigger, GuideNormalTrigger, GuidePanelTrigger, type GuideTrigger } from './GuideTrigger';
import { getPanel } from './targets';
import { GuideView } from './View/GuideView';

/**
 * Runs the lessons of the table `Guide`, one at a time: features report what happens, and the first trigger that
 * matches begins. It also knows what the server keeps for the client: lessons, stories that were seen, and settings.
 */
export class GuideManager extends BaseManager {
  /** The state of a tutorial that is over. */
  static readonly EndId = 9999;

  guideState = new Dictionary<number>();
  stepCfg: GuideStepRow[] = [];
  fightTrigger: GuideFightTrigger[] = [];
  panelTrigger: GuidePanelTrigger[] = [];
  normalTrigger: GuideNormalTrigger[] = [];
  currTrigger: GuideTrigger | null = null;
  currStep: GuideStep | null = null;
  /** No lesson begins unless the server has told which are over: pop-ups also report on the way back to the login. */
  private knowsRole = false;
  /** The classes of the screens that the role has opened. */
  private visited = new Set<unknown>();

  constructor() {
    super();
    this.initCfg();
    bus().on(eventKeys.OnLoadView, this, this.onPanelOpen);
  }

  get CurrStep() {
    return this.currStep;
  }

  initCfg(rows: Guide[] = rowsOf('Guide')) {
    this.stepCfg = [];
    this.fightTrigger = [];
    this.panelTrigger = [];
    this.normalTrigger = [];
    for (const row of rows) {
      if (!('trigger' in row)) this.stepCfg.push(row);
      else if (row.trigger.map) this.fightTrigger.push(new GuideFightTrigger(row));
      else if (row.trigger.panel) this.panelTrigger.push(new GuidePanelTrigger(row));
      else this.normalTrigger.push(new GuideNormalTrigger(row));
    }
  }

  getStepCfg(id: number | null): GuideStepRow | null {
    return this.stepCfg.find(row => row.id === id) ?? null;
  }

  // What the server keeps

  init(list: p_kvi[]) {
    for (const { key, value } of list) this.guideState.set(key, value);
    this.knowsRole = true;
    this.reduceTriggers();
    settings().initSetting();
  }

  updateState(key: number, value: number) {
    this.guideState.set(key, value);
    this.reduceTriggers();
  }

  /** Null when nothing is kept under the key. */
  getState(key: number): number | null {
    return this.guideState.get(key);
  }

  hasFinish(key: number): boolean {
    return this.getState(key) === GuideManager.EndId;
  }

  reduceTriggers() {
    this.keepTriggers(({ id, cfg }) => !!cfg.isRepeat || !this.hasFinish(id));
  }

  // What features report

  onLevelUp(level: number) {
    return this.checkNormalTriggers(GuideTriggerType.LevelUp, level);
  }

  onSpecial(guideId: number) {
    return this.checkNormalTriggers(GuideTriggerType.Special, guideId);
  }

  onFinishTask(taskId: number) {
    return this.checkNormalTriggers(GuideTriggerType.FinishTask, taskId);
  }

  onStartTask(taskId: number) {
    return this.checkNormalTriggers(GuideTriggerType.StartTask, taskId);
  }

  onOperaEnd(operaId: number) {
    return this.checkNormalTriggers(GuideTriggerType.OperaEnd, operaId);
  }

  onComicEnd(comicId: number) {
    return this.checkNormalTriggers(GuideTriggerType.ComicEnd, comicId);
  }

  onNewspaperEnd(newspaperId: number) {
    return this.checkNormalTriggers(GuideTriggerType.NewspaperEnd, newspaperId);
  }

  onGetItemEnd(id: number) {
    return this.checkNormalTriggers(GuideTriggerType.GetItemEnd, id);
  }

  /** True when a lesson has begun. */
  checkNormalTriggers(type: GuideTriggerType, value: number) {
    return this.tryGuide(this.normalTrigger.find(trigger => trigger.isTrigger(type, value)));
  }

  onFightState(map: number | undefined, step: GuideFightStep, round?: number) {
    return this.tryGuide(this.fightTrigger.find(trigger => trigger.isTrigger(map, step, round)));
  }

  onPanelOpen(cls: Function, view: BaseView) {
    this.visited.add(cls);
    return this.tryGuide(this.panelTrigger.find(trigger => trigger.isTrigger(view)));
  }

  /** What a lesson is about shows on a screen that has long been open. A lesson that runs goes on. */
  onSubjectShown(view: BaseView) {
    return !this.currTrigger && this.onPanelOpen(view.constructor, view);
  }

  /** Each new card may have its lesson, the last one first; the summary of the draw follows them all. */
  onGetNewCard() {
    const cardId = cards().NewCardList.pop();
    if (cardId === undefined) return this.endNewCards(cards().OldCarAwards.length > 0);
    bus().on(CommonEnum.EventKey_EndGuide, this, this.NetxNewCardGuide);
    if (!this.checkNormalTriggers(GuideTriggerType.GetNewCard, cardId)) this.NetxNewCardGuide();
  }

  NetxNewCardGuide() {
    if (cards().NewCardList.length) clock.after(100, this, this.onGetNewCard);
    else this.endNewCards(true);
  }

  // The lesson that runs

  /** It takes the place of one that runs, and goes on behind the step that was saved. */
  startGuide(trigger: GuideTrigger) {
    tell(CommonEnum.EventKey_StartGuide, [trigger]);
    this.stop();
    this.currTrigger = trigger;
    const saved = this.hasFinish(trigger.id) ? null : this.getStepCfg(this.getState(trigger.id));
    if (this.goTo((saved ?? trigger).nextId)) views().addChildView(GuideView, LayerManager.UIMessage);
  }

  /** The current step is done. True when the lesson has ended with it. */
  finishCurrGuide(): boolean {
    const { currTrigger, currStep } = this;
    if (!currTrigger || !currStep) return true;
    if (currStep.nextId) {
      if (currStep.isSave) getInstance(GuideModel).store(currTrigger.id, currStep.id);
      return !this.goTo(currStep.nextId);
    }
    storeEnd(currTrigger);
    // Its screen may show again before the server has answered.
    if (!currTrigger.cfg.isRepeat) this.keepTriggers(trigger => trigger !== currTrigger);
    tell(CommonEnum.EventKey_EndGuide, [currTrigger]);
    this.currTrigger = this.currStep = null;
    return true;
  }

  /** Whether a screen was opened, and is gone or covered. On a slow line, that can happen before the overlay comes. */
  hasLeft(panel: string): boolean {
    const cls = views().UIConfig.configName2Cls.get(panel);
    // The bars are no screens, and hide from those that don't want them.
    return !getPanel(panel)?.visible && (!cls || this.visited.has(cls));
  }

  /** Ends a lesson that can't go on. It isn't over: after the next login it may begin again. */
  abandonGuide() {
    const { currTrigger } = this;
    if (!currTrigger) return;
    this.keepTriggers(trigger => trigger !== currTrigger);
    tell(CommonEnum.EventKey_EndGuide, [currTrigger]);
    this.stop();
  }

  /** For developers: the lesson that runs is over. */
  forceFinish() {
    if (!this.currTrigger) return;
    storeEnd(this.currTrigger);
    this.stop();
  }

  /** For developers: no lesson begins any more. */
  finishAll() {
    for (const trigger of [...this.fightTrigger, ...this.normalTrigger, ...this.panelTrigger]) storeEnd(trigger);
  }

  override CleanData() {
    this.guideState = new Dictionary();
    this.knowsRole = false;
    this.visited.clear();
    this.endNewCards(false);
    this.initCfg();
    this.stop();
  }

  private tryGuide(trigger: GuideTrigger | undefined): boolean {
    if (!trigger || !this.knowsRole) return false;
    this.startGuide(trigger);
    return true;
  }

  /** False when the table has no such step. */
  private goTo(stepId: number): boolean {
    const row = this.getStepCfg(stepId);
    if (row) this.currStep = new GuideStep(row);
    else {
      Debug.logError(`Guide ${this.currTrigger?.id} has no step ${stepId}`);
      this.abandonGuide();
    }
    return !!row;
  }

  private stop() {
    this.currTrigger = this.currStep = null;
    views().getView(GuideView)?.close();
  }

  private keepTriggers(stays: (trigger: GuideTrigger) => boolean) {
    this.fightTrigger = this.fightTrigger.filter(stays);
    this.normalTrigger = this.normalTrigger.filter(stays);
    this.panelTrigger = this.panelTrigger.filter(stays);
  }

  private endNewCards(withSummary: boolean) {
    clock.stop(this, this.onGetNewCard);
    bus().off(CommonEnum.EventKey_EndGuide, this, this.NetxNewCardGuide);
    if (withSummary) draws().ShowAwardView();
  }
}

const storeEnd = ({ id }: GuideTrigger) => getInstance(GuideModel).store(id, GuideManager.EndId);

export const guide = () => getInstance(GuideManager);
