/*
 * Plays the arm's skeleton and times its welding sparks to it. `SkChangeAnim` is the way into a
 * new animation: any but `Idel` starts a frame loop that walks through the phases, and `Idel`
 * stops it. A click starts work for one second through the same path. `act` decides between
 * playing and stopping from visibility and pause, so it runs after either changes.
 */
import { clock, SkeletonPlayer, type Sprite, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { EnumArmAnimType } from '../enums';

const { Idel, Make } = EnumArmAnimType;
const speed = 2;
/** The phases of one working cycle at speed 1, ms. All but the last end with sparks. */
const armFxAnimTimes = [1230, 400, 400, 400, 700];
/** For how long one click keeps it working. */
const clickLastTime = 1000;

/** The robot arm that welds at an order. */
export class OrderMechanicalArm {
  readonly _skArm = new SkeletonPlayer();
  readonly _armLightFxAnim: Animator;
  private _armAnimType: EnumArmAnimType | null = null;
  private isChangingFile = false;
  private isStill = false;
  private _armFxCurStep = 0;
  private _armFxCurEndTime = 0;
  /** 0: no click is being worked off. */
  private _clickEndTime = 0;

  constructor(
    private readonly _rootNode: Sprite,
    path: string,
    scale = 1.2,
    x = 20,
    y = -120,
  ) {
    _rootNode.addChild(set(this._skArm, { scaleX: scale, scaleY: scale, x, y, rate: speed }));
    this._skArm.load(path, () => this.onLoaded());
    const whenReady = () => this._armAnimType === Idel && this.hideSparks();
    const sparks = Animator.showEffect('Order/InFactory', 'dh_bao', false, whenReady, false);
    set(sparks, { scaleX: 3, scaleY: 3, x: -50, y: -300, pivotX: 53, pivotY: 53 });
    this._armLightFxAnim = _rootNode.addChild(sparks);
    sparks.on('complete', this, this.hideSparks);
  }

  get InShow() {
    return this._skArm.visible;
  }

  Show(isShow: boolean) {
    this._skArm.visible = isShow;
    this.act();
  }

  /** While its screen is closed. */
  set isPaused(isPaused: boolean) {
    this.isStill = isPaused;
    this.act();
  }

  SkChangeAnim(desID: EnumArmAnimType) {
    // While another file loads, changes are ignored; `onLoaded` then starts from `Idel`.
    if (desID === this._armAnimType || this.isChangingFile) return;
    this._armAnimType = desID;
    this.act();
    this.StartArmFx(desID !== Idel);
  }

  ShowClickAnim() {
    this.SkChangeAnim(Make);
    // Clicking again during the work only moves the end, without restarting the animation or the
    // phases.
    this._clickEndTime = clock.now + clickLastTime;
  }

  LoadSk(path: string) {
    this.isChangingFile = true;
    this._skArm.load(path, () => this.onLoaded());
  }

  Destroy() {
    this._rootNode.timer.stopAll(this);
    this._armLightFxAnim.destroy();
    this._skArm.destroy();
  }

  private onLoaded() {
    // The flag must fall first, or the next call would be ignored. `act` is still needed after it,
    // since an arm already in `Idel` returns early and the new file would not play.
    this.isChangingFile = false;
    this.SkChangeAnim(Idel);
    this.act();
  }

  private act() {
    if (this.InShow && !this.isStill) this._skArm.play(this._armAnimType ?? Idel);
    else this._skArm.stop();
  }

  private StartArmFx(isStart: boolean) {
    if (isStart) {
      this.beginPhase(0);
      this._rootNode.timer.everyFrames(3, this, this.FrameLoopCB);
    } else {
      this._rootNode.timer.stop(this, this.FrameLoopCB);
      // Otherwise an old click could cut short work that was started without one.
      this._clickEndTime = 0;
      this.hideSparks();
    }
  }

  private FrameLoopCB() {
    // With 0 the work goes on until someone changes the animation.
    if (this._clickEndTime > 0 && this._clickEndTime <= clock.now) return this.SkChangeAnim(Idel);
    if (this._armFxCurEndTime > clock.now) return;
    const next = (this._armFxCurStep + 1) % armFxAnimTimes.length;
    // Returning to phase 0 shows no sparks, so a cycle has four bursts.
    if (next > 0) this.ShowArmLightFx();
    this.beginPhase(next);
  }

  private beginPhase(phase: number) {
    this._armFxCurStep = phase;
    // Counted from now, not from the planned end, so a late frame shifts the following phases
    // instead of skipping one.
    this._armFxCurEndTime = clock.now + Math.floor(armFxAnimTimes[phase] / speed);
  }

  private ShowArmLightFx() {
    // Sparks keep pace with the arm: 100 / 2 gives 50 ms a frame.
    set(this._armLightFxAnim, { interval: Math.floor(100 / speed), visible: true }).play(0, false);
  }

  private hideSparks() {
    this._armLightFxAnim.stop();
    this._armLightFxAnim.visible = false;
  }
}
