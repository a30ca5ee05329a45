/*
 * Moves a rolling animation along the points of `DicePaths`, shows the resulting face at the last
 * one, and reports back after a pause. Control passes from `roll` through one tween per segment to
 * `DiceAnimMoveEnd`, then by timer to `finish`.
 */
import { Picture, type Sprite, set, Tween } from '../../../engine';
import { Effect } from '../Effect';

/** From each point of its way to the next, ms. */
const segmentTimes = [100, 200, 300, 500, 300];
const facePause = 600;

interface Board {
  FxLayer: Sprite;
  DicePaths: Sprite;
  EnableClick(isEnable: boolean): void;
}

/** The dice of the cruise. While it rolls, the board takes no taps. */
export class Dice {
  readonly face = new Picture();
  private rolling: Effect;
  private points: { x: number; y: number }[];
  private value = 0;

  /** `rested` runs when its face has been seen. */
  constructor(
    private board: Board,
    private rested: () => void,
  ) {
    this.points = board.DicePaths.children.map(({ x, y }) => ({ x, y }));
    this.rolling = new Effect(board.FxLayer, { id: 256, loop: true, pivotX: 45, pivotY: 45 });
    board.FxLayer.addChild(set(this.face, this.points.at(-1), { anchorX: 0.5, anchorY: 0.5, visible: false }));
  }

  /**
   * Clearing the previous roll first stops its tween and its timer, so a roll that is cut short
   * doesn't call `rested`.
   */
  roll(value: number) {
    this.putAway();
    this.value = value;
    set(this.rolling.node, this.points[0]);
    this.StartDiceAnim(true);
    this.DiceMoveToNext(0);
  }

  putAway() {
    this.StartDiceAnim(false);
    this.face.visible = false;
    this.face.timer.stopAll(this);
  }

  private StartDiceAnim(isStart: boolean) {
    this.rolling.show(isStart);
    this.board.EnableClick(!isStart);
    Tween.stopAll(this.rolling.node);
  }

  /**
   * Calls itself at the end of each segment until there is no further point. Five times serve six
   * points: from point 4 the dice takes 300 ms to point 5, which has no successor.
   */
  private DiceMoveToNext(from: number) {
    const next = this.points[from + 1];
    if (next) Tween.to(this.rolling.node, next, segmentTimes[from], { done: () => this.DiceMoveToNext(from + 1) });
    else this.DiceAnimMoveEnd();
  }

  private DiceAnimMoveEnd() {
    const { face, value } = this;
    // A value outside 1 to 6 shows the six.
    face.skin = `Activity/sz_ting_0000${value >= 1 && value <= 6 ? value : 6}.png`;
    face.visible = true;
    this.StartDiceAnim(false);
    face.timer.after(facePause, this, this.finish);
  }

  private finish() {
    this.face.visible = false;
    this.rested();
  }
}
