/*
 * Decides whether something that happened in the game begins a lesson. `GuideManager` picks the
 * subclass by what the row's trigger contains, then asks `isTrigger` in list order and starts the
 * first that agrees. The objects hold nothing but their row; progress is read from `guide()` on
 * each call.
 */
import type { BaseView } from '../../Core/View/BaseView';
import { views } from '../../Core/View/UIManager';
import { Global } from '../Common/Global';
import type { GuideTriggerRow } from '../Config/Tables';
import { GuideFightStep, type GuideTriggerType } from './enums';
import { guide } from './GuideManager';
import { getPanel, liesIn, showsAll } from './targets';

/** Says when a lesson begins. */
export class GuideTrigger {
  constructor(readonly cfg: GuideTriggerRow) {}

  get id() {
    return this.cfg.id;
  }

  /** The first step. */
  get nextId() {
    return this.cfg.nextId;
  }

  /**
   * The `never[]` lets each subclass declare the parameters of its own kind of event.
   */
  isTrigger(..._event: never[]): boolean {
    return false;
  }

  /** Whether the player can see what the lesson is about. */
  get hasSubject() {
    const { panel = '', shows } = this.cfg.trigger;
    return !shows || showsAll(getPanel(panel), shows);
  }

  protected get isOutgrown() {
    const { jump, trigger } = this.cfg;
    // Any stored value counts here, even that of a lesson saved halfway.
    const isTooLate = !!trigger.unless && guide().getState(trigger.unless) !== null;
    // With a `jump` of 20, the lesson no longer begins from level 20 on; 0 or none sets no limit.
    return isTooLate || (!!jump && Global.level >= jump);
  }
}

export class GuideNormalTrigger extends GuideTrigger {
  override isTrigger(type: GuideTriggerType, value: number) {
    const wanted = this.cfg.trigger[type];
    // Compared as text, so "12" in the table matches the number 12.
    return !this.isOutgrown && !!wanted && String(wanted) === String(value);
  }
}

export class GuidePanelTrigger extends GuideTrigger {
  override isTrigger(view: BaseView) {
    const { panel = '', prev, shows } = this.cfg.trigger;
    // What a panel is to show may come later, with one of its pages.
    const hasOpened = shows ? liesIn(getPanel(panel), view) : views().isSameView(panel, view);
    if (this.isOutgrown || !hasOpened || !this.hasSubject) return false;
    // The earlier lesson must have reached `EndId`; a saved step isn't enough.
    return !prev || guide().hasFinish(Number.parseInt(prev, 10));
  }
}

export class GuideFightTrigger extends GuideTrigger {
  override isTrigger(map: number | undefined, step: GuideFightStep, round?: number) {
    const { trigger } = this.cfg;
    const hasRounds = step === GuideFightStep.ChooseCard || step === GuideFightStep.Calc;
    // The round matters in two steps of a fight only, and is ignored in the others.
    return trigger.map === map && trigger.step === step && (!hasRounds || trigger.round === round);
  }
}
