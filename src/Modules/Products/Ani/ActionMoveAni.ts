import { call, type Fn, type Sprite, Tween } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { EnumActionDir } from '../../Common/enums';
import { ProductManager } from '../ProductManager';
import { facing, place, spotOf } from '../pieces';
import type { Spot } from '../yardPlan';

/** A row of `Animation`, and -1 where it is mirrored. */
export type MoveAni = [row: number, scaleX: number];

/** Walks a figure from point to point, facing the way it goes. */
export abstract class ActionMoveAni {
  isPlaying = false;
  protected actionAni = Animator.getAnimator(null, false);
  private dir = EnumActionDir.Up;
  private tween = new Tween();

  constructor(
    holder: Sprite,
    private velocity: number,
  ) {
    holder.addChild(this.actionAni);
  }

  protected abstract getMoveAni(dir: EnumActionDir): MoveAni | undefined;

  get curDir() {
    return this.dir;
  }

  set curDir(dir: EnumActionDir) {
    if (dir === this.dir) return;
    this.dir = dir;
    this.updateDir();
  }

  set visible(visible: boolean) {
    this.actionAni.visible = visible;
  }

  pos(x: number, y: number) {
    place(this.actionAni, { x, y });
  }

  updateDir() {
    const ani = this.getMoveAni(this.dir);
    if (!ani) return;
    this.actionAni.showActionById(ani[0]);
    this.actionAni.scaleX = ani[1];
  }

  /** Ignored during a move: the next one starts from `onCompleted`. */
  play(onCompleted: Fn | null, startPoint: Spot, endPoint: Spot) {
    if (this.isPlaying) return;
    const done = () => {
      this.stop();
      call(onCompleted);
    };
    this.isPlaying = true;
    this.curDir = facing(startPoint, endPoint);
    // The last move has halted the legs.
    this.actionAni.play(this.actionAni.index);
    place(this.actionAni, startPoint);
    const ms = (ProductManager.calDistanceByPoint(startPoint, endPoint) / this.velocity) * 1000;
    this.tween.to(this.actionAni, spotOf(endPoint), ms, { done });
  }

  stop() {
    this.isPlaying = false;
    this.actionAni.stop();
    this.tween.stop();
  }

  /** Its tween and its timers end with the figure. */
  onDispose() {
    this.actionAni.destroy();
  }
}
