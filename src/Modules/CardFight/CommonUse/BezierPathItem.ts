import { Pool } from '../../../Common';
import { clock, type Sprite, set } from '../../../engine';
import { MathUtil } from '../../Common/MathUtil';
import { Vec2 } from './Vec2';

/** Moves a node along a Bezier curve. Its owner calls `UpdatePos` in each frame, and ends the move. */
export class BezierPathItem {
  static readonly PoolIdentityName: string = 'CardFight.BezierPathItem';

  item: Sprite | null = null;
  startTime = 0;
  endTime = 0;
  /** When the owner may take it back. */
  recoverTime = 0;
  bezierPoses: Vec2[] | null = null;
  bezierCombinationArgs: number[] = [];
  posVec = new Vec2();

  static GetFromPool(): BezierPathItem {
    return Pool.getItemByClass(BezierPathItem.PoolIdentityName, BezierPathItem);
  }

  ToPool() {
    if (this.item) this.item.visible = false;
    Pool.recover(BezierPathItem.PoolIdentityName, this);
  }

  /** `recoverTime`: ms from now, by default the time of the move. Without an item, the last one moves on. */
  StartMove(poses: Vec2[], time: number, recoverTime: number | null = null, item: Sprite | null = null) {
    this.startTime = clock.now;
    this.endTime = clock.now + time;
    this.recoverTime = clock.now + (recoverTime ?? time);
    this.item = item ?? this.item;
    this.bezierPoses = poses;
    this.bezierCombinationArgs = poses.map((_, i) => MathUtil.CombinationCnm(poses.length - 1, i));
    if (this.item) this.item.visible = true;
  }

  /** After its time it goes on beyond the last point. */
  UpdatePos(curTime = clock.now) {
    const { startTime, endTime, bezierPoses } = this;
    if (!bezierPoses) return;
    const rate = endTime > startTime ? (curTime - startTime) / (endTime - startTime) : 1;
    this.SetPosWithVec2(MathUtil.BezierCurveWtihComArgs(bezierPoses, rate, this.bezierCombinationArgs, this.posVec));
  }

  SetPosWithVec2({ x, y }: Vec2) {
    if (this.item) set(this.item, { x, y });
  }

  ToEndPos() {
    const end = this.bezierPoses?.at(-1);
    if (end) this.SetPosWithVec2(end);
  }

  get x(): number {
    return this.item!.x;
  }

  get y(): number {
    return this.item!.y;
  }
}
