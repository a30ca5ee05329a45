import { type Sprite, Tween } from '../../../engine';
import { ItemPool, PoolItem } from './ItemPool';

/** A node on its way. Whoever gets a new item gives it a `node`, which then belongs to the item. */
export class TweenItem extends PoolItem {
  node: Sprite | null = null;
  tween: Tween | null = null;

  /** A coordinate that is missing is the one where the node is. */
  ShowPosTween(
    desX: number | null | undefined,
    desY: number | null | undefined,
    mTime: number,
    startX?: number | null,
    startY?: number | null,
  ) {
    const { node } = this;
    if (!node) return;
    node.x = startX ?? node.x;
    node.y = startY ?? node.y;
    this.tween?.stop();
    this.tween = Tween.to(node, { x: desX ?? node.x, y: desY ?? node.y }, mTime);
    this.showFor(mTime);
    node.visible = true;
  }

  ChangeTweenPlay(isPlay: boolean) {
    if (!isPlay) this.tween?.pause();
    if (this.pause(isPlay)) this.tween?.resume();
  }

  Show(isShow: boolean) {
    if (this.node) this.node.visible = isShow;
  }

  override Rest() {
    this.tween?.pause();
    this.Show(false);
  }

  override Clean() {
    this.tween?.stop();
    this.tween = null;
    this.endTime = -1;
  }

  override Destroy() {
    this.Clean();
    this.node?.destroy();
    this.node = null;
  }
}

/** Moves many nodes for a short time each. Its screen calls `DestroyAll` at the end. */
export class TweenPool extends ItemPool<TweenItem> {
  constructor() {
    super(TweenItem);
  }

  GetTweenItem(): TweenItem {
    const item = this.take();
    if (item.node?.destroyed) item.node = null;
    return item;
  }

  GetTweenItemByID(id: number): TweenItem | null {
    return this.byId(id);
  }
}
