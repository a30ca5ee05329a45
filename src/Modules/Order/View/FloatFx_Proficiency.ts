/*
 * Runs a two-part animation on one node: points fade in while they spread, then fly along curves
 * to a target. StartAnim resets whatever was running and plans the flight, which in turn plans its
 * own end. The points are made once and used again for each run.
 */
import { Picture, Sprite, set, Tween } from '../../../engine';
import { BezierPathItem } from '../../CardFight/CommonUse/BezierPathItem';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';
import { MathUtil } from '../../Common/MathUtil';
import { between, inLayer } from '../Office/places';

const [spreadTime, flightTime] = [600, 800];
const ring = [
  [-15, -100],
  [72, -54],
  [79, 41],
  [15, 100],
  [-72, 54],
  [-79, -41],
];

/** Six points of light that spread into a ring, and fly to the proficiency bar. */
export class FloatFx_Proficiency {
  readonly Node = new Sprite();
  /** 0 idle, 1 spreading, 2 flying. */
  animState = 0;
  private readonly points: { image: Picture; place: Vec2; mover: BezierPathItem }[];
  private _targetPos = new Vec2();

  constructor(pointImage = 'Order/sld_guangdian.png') {
    this.points = ring.map(([x, y]) => ({
      image: this.Node.addChild(set(new Picture(pointImage), { anchorX: 0.5, anchorY: 0.5 })),
      place: Vec2.Vec2(x, y),
      mover: new BezierPathItem(),
    }));
  }

  /** Towards a point of the stage. */
  StartAnim(isStart: boolean, x: number, y: number) {
    const node = this.Node;
    if (node.destroyed) return;
    // The target is kept in the node's own coordinates, the same ones in which the points move.
    this._targetPos = inLayer(node, { x, y });
    // Drops the planned steps and the frame loop of an earlier run, so that a restart in
    // mid-flight does not end too soon.
    node.timer.stopAll(this);
    node.visible = isStart;
    this.animState = isStart ? 1 : 0;
    if (!isStart) return;
    for (const { image, place } of this.points) {
      set(image, { alpha: 0, x: 0, y: 0 });
      Tween.to(image, { alpha: 1, x: place.x, y: place.y }, spreadTime, { replace: true });
    }
    node.timer.after(spreadTime, this, this.StartFlyAnim);
  }

  Destroy() {
    this.Node.destroy();
  }

  private StartFlyAnim() {
    this.animState = 2;
    for (const { image, place, mover } of this.points) {
      // Each point gets its own random detour, so the six paths differ.
      const detour = between(place, this._targetPos, MathUtil.Random(-200, 0));
      mover.StartMove([place, detour, this._targetPos], flightTime, null, image);
    }
    this.Node.timer.everyFrames(1, this, this.FrameLoop);
    this.Node.timer.after(flightTime, this, this.FlyEndCB);
  }

  private FrameLoop() {
    for (const { mover } of this.points) mover.UpdatePos();
  }

  private FlyEndCB() {
    // Ending goes through StartAnim, which hides the node and stops the frame loop. The zeros do
    // no harm, as the next start sets a new target.
    this.StartAnim(false, 0, 0);
  }
}
