import { clock, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { cards } from '../../Card/CardManager';
import { commonNumber } from '../../Config/commonValue';
import { Tips } from '../../TipAlert/Tips';

/** For how long the light shows, and the final number, in ms. */
const shine = 1600;
const rest = 500;
const farewell = 150;
/** How much lower it stands on the card screen, so as not to cover a face, and while a tip rises. */
const lower = 490;

/** Counts up by how much the fight point has risen, and goes. */
export class FightPointView extends ui.GrowSys.FightPointViewUI {
  duration = commonNumber(169);
  startTime = 0;
  targetValue = 0;
  /** What the number grows by in a millisecond. */
  perValue = 0;
  effectAni: Animator | null = null;
  private fading = new Tween();

  override onInit(rise: number) {
    this.refresh(rise);
  }

  /** Starts over with a new rise. */
  refresh(rise: number) {
    this.timer.stop(this, this.close);
    this.fading.stop();
    this.alpha = 1;
    this.y = Tips.IsShowing || cards().PanelCardView?.IsActive() ? lower : 0;
    this.startTime = clock.now;
    this.targetValue = rise;
    this.perValue = rise / this.duration;
    this.playEffect();
    this.timer.everyFrames(1, this, this.count);
    this.count();
  }

  private playEffect() {
    if (this.effectAni) {
      this.effectAni.visible = true;
      this.effectAni.play(0, false);
      return this.endEffectLater();
    }
    this.effectAni = Animator.showEffectById(102, false, () => this.endEffectLater(), false);
    this.effectNode.addChild(set(this.effectAni, { scaleX: 2, scaleY: 2 }));
  }

  private endEffectLater() {
    this.timer.after(shine, this, this.endEffect);
  }

  private endEffect() {
    this.effectAni!.stop();
    this.effectAni!.visible = false;
  }

  private count() {
    const { txt_fightPoint: label, duration } = this;
    const passed = clock.now - this.startTime;
    if (passed >= duration) {
      this.timer.stop(this, this.count);
      this.timer.after(rest, this, this.close);
      this.fading.to(this, { alpha: 0 }, farewell, { delay: rest - farewell });
    }
    label.text = passed >= duration ? this.targetValue : Math.floor(passed * this.perValue);
    const free = (label.width - label.textWidth) / 2;
    this.img_tip.x = label.x + free;
    this.img_arrow.x = label.x + label.width - free;
  }
}
