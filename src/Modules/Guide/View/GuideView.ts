import { bus, Debug, ObjectUtil } from '../../../Common';
import { eventKeys } from '../../../Common/Event/eventKeys';
import { type SceneClass, scenes } from '../../../Core/Scene/SceneManager';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import { call, clock, pointer, Rect, report, type Sprite, set, type TapEvent } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { FullLoadingView } from '../../Common/start/FullLoadingView';
import { PanelMainUI } from '../../MainUI/View/PanelMainUI';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { runCommand } from '../commands';
import { OpenType } from '../enums';
import { guide } from '../GuideManager';
import type { GuideStep } from '../GuideStep';
import { getNode, getPanel, getRect, isCovered, middleOf, passTap } from '../targets';
import { GuideHand } from './GuideHand';
import { GuideSpeech } from './GuideSpeech';

/** Milliseconds for which a step waits for its node, and for a gesture or the next lesson. */
const patience = { node: 3000, event: 10_000 };
/** A tap that follows another within so many milliseconds belongs to it. */
const doubleTap = 400;
/** Other screens that may open while a step waits for its own. */
const mostLoads = 10;
/** The `mask` that takes the taps and leaves the screen bright. */
const clearMask = 2;
const frameMargin = 13;

/** Carries out the steps of one lesson: darkens the screen but for a hole, speaks, and points. */
export class GuideView extends ui.Player.Panel_GuideUI {
  currStep: GuideStep | null = null;
  /** Where the paths of a step begin; it stays until a step names another. */
  currView: Sprite | null = null;
  clickBtn: Sprite | null = null;

  private hand = new GuideHand(this);
  private speech = new GuideSpeech(this);
  /** What has opened since the player's last tap, maybe before its step began to wait. */
  private justLoaded: Sprite[] = [];
  /** Loads of other screens so far; null unless the step waits for one. */
  private tryWaitTime: number | null = null;
  /** Server time in seconds. */
  private startTime = 0;
  private lastSeen = 0;
  private lastTap = 0;

  override onInit() {
    // Alerts and awards share this layer, and must stay within reach.
    this.zOrder = -1;
    this.clickArea.on('click', this, this.onClickArea);
    bus().on(eventKeys.OnLoadView, this, this.onLoadedView);
    bus().on(eventKeys.OnLoadScene, this, this.onLoadedView);
    bus().on(CommonEnum.EventKey_GuideSpecial, this, this.onGesture);
  }

  override onShow() {
    this.showStep();
  }

  override onHide() {
    Debug.Log('hide');
  }

  override onDispose() {
    this.hand.dispose();
  }

  private showStep() {
    // What the last step did may have begun another lesson, which has an overlay of its own.
    if (this.destroyed) return;
    this.clearStep();
    const step = guide().CurrStep;
    this.currStep = step;
    if (!step) this.close();
    else if (step.isWaitPanel()) this.waitPanel(step);
    else if (step.isEvalCommand()) this.evalCommand(step);
    else if (step.cfg.openType) this.openPanel(step);
    else this.showStepUI(step);
  }

  private onNext() {
    if (this.destroyed) return;
    guide().finishCurrGuide();
    this.showStep();
  }

  private clearStep() {
    this.timer.end();
    bus().off(CommonEnum.EventKey_StartGuide, this, this.onNext);
    this.tryWaitTime = this.clickBtn = null;
    this.visible = this.clickArea.visible = false;
    this.hand.hide();
    this.speech.hide();
    this.setMaskArea(null);
  }

  private fail(what: string) {
    guide().abandonGuide();
    report(new Error(`Guide Cfg error.${what}`));
  }

  // Steps that show nothing

  private waitPanel({ panel }: GuideStep) {
    const found = getPanel(panel);
    const current = views().openViewList.at(-1) ?? views().getCurrentView();
    if (panel === 'upper' || panel === 'bottom') this.onNext();
    else if (found === current || scenes().isCurrentScene(panel) || (found && this.justLoaded.includes(found))) {
      this.goOnIn(found);
    } else {
      this.tryWaitTime = 0;
      if (views().loadingView) this.holdTaps(() => (this.visible = false));
    }
  }

  /** While a pop-up loads, a tap on the screen beneath would lead the player away from it. */
  private holdTaps(then: () => void) {
    const end = clock.now + patience.event;
    const check = () => {
      if (views().loadingView && clock.now < end) return;
      this.timer.stop(this, check);
      then.call(this);
    };
    this.showMask(clearMask);
    this.timer.everyFrames(1, this, check);
  }

  private openPanel({ panel, cfg: { openType } }: GuideStep) {
    const isThere =
      openType === OpenType.JoinScene
        ? scenes().isCurrentScene(panel)
        : openType === OpenType.CloseOthers && views().getView(PanelMainUI);
    if (isThere) {
      views().closeAllViews();
      return this.onNext();
    }
    // What lies on top already doesn't open again.
    const top = (openType === OpenType.PopView ? views().popViewList : views().openViewList).at(-1) ?? null;
    const isView = openType === OpenType.OpenView || openType === OpenType.PopView;
    if (isView && views().isSameView(panel, top)) return this.goOnIn(top);
    this.tryWaitTime = 0;
    const cls = views().UIConfig.configName2Cls.get(panel);
    if (openType === OpenType.CloseOthers) upperPanel().ChangeSceneType();
    if (!cls) return;
    if (openType === OpenType.OpenView) views().openView(cls as ViewClass);
    else if (openType === OpenType.PopView) views().popView(cls as ViewClass);
    else if (openType === OpenType.JoinScene) scenes().joinScene(cls as SceneClass);
  }

  private onLoadedView(cls: Function, view: Sprite) {
    if (view instanceof GuideView || view instanceof FullLoadingView) return;
    this.justLoaded.push(view);
    if (!this.currStep || this.tryWaitTime === null) return;
    const { id, panel } = this.currStep;
    // A main UI that has just been made is on none of the lists yet.
    const found = views().UIConfig.configName2Cls.get(panel) === cls ? view : getPanel(panel);
    if (found) this.goOnIn(found);
    else if (this.tryWaitTime < mostLoads) this.tryWaitTime++;
    else this.fail(`wait panel error:${id} ${panel} curr View:${ObjectUtil.getClsName(cls)}`);
  }

  private goOnIn(view: Sprite | null) {
    this.currView = view;
    this.onNext();
  }

  private evalCommand({ cfg }: GuideStep) {
    const frames: number = call(() => runCommand(cfg)) ?? 0;
    if (this.destroyed) return;
    if (!frames) return views().loadingView ? this.holdTaps(this.onNext) : this.onNext();
    if (frames > 0) return this.timer.afterFrames(frames, this, this.onNext);
    this.showMask(clearMask);
    bus().on(CommonEnum.EventKey_StartGuide, this, this.onNext);
    this.timer.after(patience.event, this, this.onNext);
  }

  // Steps that speak and point

  private showStepUI(step: GuideStep) {
    const { mask, clickPath, clickWait, startPos, endPos, time } = step.cfg;
    this.startTime = Global.GetServerTime();
    this.justLoaded = [];
    this.showMask(mask || 1, !endPos);
    this.speech.say(step.cfg);
    lay(this.clickArea, endPos ? null : new Rect(0, 0, this.width, this.height));
    if (mask === clearMask && !clickPath) bus().on(CommonEnum.EventKey_StartGuide, this, this.onNext);
    if (startPos && endPos) this.hand.repeatMoveFinger(startPos, endPos);
    else if (startPos) this.hand.pointAt(startPos);
    if (time > 0 || endPos) this.timer.after(time > 0 ? time * 1000 : patience.event, this, this.onNext);
    if (step.panel) this.currView = getPanel(step.panel);
    if (clickWait) this.timer.after(clickWait * 1000, this, this.startFollowing, [step]);
    else this.startFollowing(step);
  }

  /** Windows spring up, lists fill late and screens close, so hole and hand follow their nodes. */
  private startFollowing(step: GuideStep) {
    this.lastSeen = clock.now;
    this.timer.everyFrames(1, this, this.follow, [step]);
    this.follow(step);
  }

  private follow(step: GuideStep) {
    const { currTrigger } = guide();
    // Nothing is left to teach: the player has already done it, for example by an offer above the overlay.
    if (step.id === currTrigger?.nextId && !currTrigger.hasSubject) return guide().abandonGuide();
    const missing = this.showTargets(step);
    // The lesson steps aside until the player has seen the pop-up off.
    this.visible = !isCovered(this.currView);
    if (!missing || !this.visible) this.lastSeen = clock.now;
    else if (clock.now - this.lastSeen <= patience.node) return;
    // Or the nodes are there, but hidden until the server answers, as the task bar is before its first task.
    else if (guide().hasLeft(step.panel) || this.hasTargets(step)) guide().abandonGuide();
    else this.fail(missing);
  }

  private viewOf(panel: string) {
    return panel ? this.currView : (this.currView ?? views().getCurrentView());
  }

  private hasTargets({ panel, cfg: { highlightPath, clickPath } }: GuideStep) {
    return [highlightPath, clickPath].every(path => !path || getNode(this.viewOf(panel), path));
  }

  /** Returns what is missing, if anything. */
  private showTargets({ id, panel, cfg: { highlightPath, clickPath, startPos, endPos } }: GuideStep): string | null {
    if (panel) this.currView = getPanel(panel);
    const view = this.viewOf(panel);
    const hole = highlightPath ? getRect(getNode(view, highlightPath)) : null;
    this.setMaskArea(hole);
    this.clickBtn = clickPath ? getNode(view, clickPath) : null;
    const target = getRect(this.clickBtn);
    if (clickPath && !endPos) lay(this.clickArea, target);
    if (clickPath && !startPos) {
      if (target) this.hand.pointAt(middleOf(target));
      else this.hand.hide();
    }
    if (panel && !view) return `panel not open:${panel}.id:${id}current view:`;
    if (highlightPath && !hole) return `highlightPaht not exits:${id} ${highlightPath}`;
    return clickPath && !target ? `clickPath not exits:${id} ${clickPath}` : null;
  }

  private showMask(mask: number, takesTaps = true) {
    const isClear = mask === clearMask;
    this.visible = true;
    set(this.m, { visible: !isClear, alpha: Math.min(mask, 1), mouseEnabled: takesTaps });
    for (const half of [this.m1, this.m2]) set(half, { visible: isClear, mouseEnabled: takesTaps });
  }

  private setMaskArea(hole: Rect | null) {
    const { x, y, width, height, right, bottom } = hole ?? new Rect();
    this.mUp.height = y;
    set(this.mDown, { y: bottom, height: this.height - bottom });
    set(this.mLeft, { y, width: x, height });
    set(this.mRight, { x: right, y, width: this.width - right, height });
    const frame = new Rect(x - frameMargin, y - frameMargin, width + 2 * frameMargin, height + 2 * frameMargin);
    lay(this.highlight, hole && frame);
  }

  private onClickArea(event: TapEvent) {
    event.stop();
    if (!this.canNext()) return;
    this.lastTap = pointer.liftedAt;
    const target = this.clickBtn;
    // The step counts as done before its target acts, which may begin the next lesson.
    this.clearStep();
    guide().finishCurrGuide();
    if (target) passTap(target);
    this.showStep();
  }

  private canNext(): boolean {
    if (!this.currStep || this.currStep.isWaitSpecial()) return false;
    // Nobody has read yet that a lesson has begun under a tapping finger. Later the taps are as quick as the hand.
    if (!this.lastTap && pointer.isBlind) return false;
    if (Math.abs(pointer.liftedAt - this.lastTap) < doubleTap) return false;
    const { time } = this.currStep.cfg;
    return time >= 0 || Global.GetServerTime() - this.startTime > -time;
  }

  private onGesture(stepId: number) {
    if (this.currStep?.cfg.endPos && this.currStep.id === stepId) this.onNext();
  }
}

/** Without a place it doesn't show. */
function lay(node: Sprite, place: Rect | null) {
  node.visible = !!place;
  if (place) set(node, { x: place.x, y: place.y, width: place.width, height: place.height });
}
