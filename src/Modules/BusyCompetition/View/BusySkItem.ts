import { Pool, sumOf } from '../../../Common';
import { type Point, SkeletonPlayer, set, Tween } from '../../../engine';
import { contest } from '../BusyCompetitionManager';

type SkStep = [action: string, ms: number];

/** A skeleton that moves to a point in its first action, and plays its second there. */
export class BusySkItem {
  static readonly PoolName = 'BusyCompetition.BusySkItem';
  static readonly inUseobjs = new Set<BusySkItem>();

  readonly sk = new SkeletonPlayer();
  private animArgs: SkStep[] = [];
  private animStep = 0;

  static CreateFromPool(): BusySkItem {
    const item = Pool.getItemByClass(BusySkItem.PoolName, BusySkItem);
    BusySkItem.inUseobjs.add(item);
    return item;
  }

  static AllItemToPool() {
    for (const item of BusySkItem.inUseobjs) item.ToPool();
  }

  static ClearObjAndPool() {
    BusySkItem.AllItemToPool();
    Pool.clearBySign(BusySkItem.PoolName);
  }

  StartShow(start: Point, end: Point, path: string, animArgs: SkStep[]) {
    const { sk } = this;
    const layer = contest().view?.FxLayer;
    if (!layer) return this.ToPool();
    this.animArgs = animArgs;
    this.animStep = 0;
    // Until its own file is there, the last one must not show.
    layer.addChild(set(sk, { x: start.x, y: start.y, visible: false }));
    if (sk.url === path && sk.ready) this.LoadEndCB();
    else {
      sk.load('');
      sk.load(path, () => this.LoadEndCB());
    }
    Tween.stopAll(sk);
    Tween.to(sk, { x: end.x, y: end.y }, animArgs[0][1], { done: () => this.MoveEndCB() });
    const total = sumOf(animArgs, ([, ms]) => ms);
    sk.timer.after(total, this, this.ToPool);
  }

  FaceRight(isRight: boolean) {
    this.sk.scaleX = isRight ? 1 : -1;
  }

  Clean() {
    const { sk } = this;
    this.animArgs = [];
    sk.timer.stopAll(this);
    Tween.stopAll(sk);
    sk.stop();
    sk.visible = false;
    this.FaceRight(true);
  }

  ToPool() {
    this.Clean();
    Pool.recover(BusySkItem.PoolName, this);
    BusySkItem.inUseobjs.delete(this);
  }

  /** A skeleton that comes late joins the present step; after the last, it stays unseen. */
  private LoadEndCB() {
    const step = this.animArgs[this.animStep];
    if (!step) return this.sk.stop();
    this.sk.visible = true;
    this.sk.play(step[0], true);
  }

  private MoveEndCB() {
    this.animStep++;
    this.LoadEndCB();
  }
}
