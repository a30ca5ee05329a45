import { type Sprite, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { config } from '../../Config/ConfigManager';
import { ItemPool, PoolItem } from './ItemPool';

type Pair = [x: number, y: number];

/** A frame animation, and when it ends. One that loops stays taken until it is cleaned. */
export class AnimatorItem extends PoolItem {
  anim = new Animator();
  loop = false;

  override get isFree(): boolean {
    return !this.loop && super.isFree;
  }

  PlayFx(
    atlas: string,
    flag: string,
    pivotX: number,
    pivotY: number,
    posX: number,
    posY: number,
    parent: Sprite,
    interval: number,
    frameCount: number,
    scale = 1,
    loop = false,
  ) {
    this.place(parent, [pivotX, pivotY], [posX, posY], [scale, scale]);
    this.anim.showAction(atlas, flag, loop);
    this.anim.interval = interval;
    this.begin(loop, false, interval * frameCount);
  }

  /** `animID` is a row of `Animation`. */
  PlayFxById(
    animID: number,
    pivotX: number,
    pivotY: number,
    posX: number,
    posY: number,
    parent: Sprite,
    interval: number,
    frameCount: number,
    scale = 1,
    loop = false,
  ) {
    this.place(parent, [pivotX, pivotY], [posX, posY], [scale, scale]);
    this.anim.showActionById(animID, loop);
    this.anim.interval = interval;
    this.begin(loop, false, interval * frameCount);
  }

  /** With the interval of the row, unless one is given. */
  PlayFxById2(
    animID: number,
    pivotX: number,
    pivotY: number,
    posX: number,
    posY: number,
    parent: Sprite,
    frameCount: number,
    interval?: number | null,
    scale = 1,
    loop = false,
  ) {
    this.place(parent, [pivotX, pivotY], [posX, posY], [scale, scale]);
    this.anim.showActionById(animID, loop);
    if (interval) this.anim.interval = interval;
    this.begin(loop, true, this.anim.interval * frameCount + 200);
  }

  /** For `duration` ms, or once through the pictures of the row. */
  PlayFxById1(
    parent: Sprite,
    effectId: number,
    duration?: number | null,
    pivot?: Pair | null,
    pos?: Pair | null,
    scale?: Pair | null,
    loop = false,
  ) {
    const row = config().GetConfigByIdAync('Animation', effectId);
    if (!row) return;
    this.place(parent, pivot ?? [0, 0], pos ?? [0, 0], scale ?? [1, 1]);
    this.anim.showActionById(effectId, loop);
    const once = this.anim.interval * (row.end - row.start + 1);
    this.begin(loop, true, (duration && duration > 0 ? duration : once) + 200);
  }

  ChangeAnimPlay(isPlay: boolean) {
    const { anim } = this;
    if (!isPlay) anim.stop();
    else if (!anim.isPlaying) anim.play(anim.index, anim.loop);
    this.pause(isPlay);
  }

  override Rest() {
    this.anim.visible = false;
  }

  override Clean() {
    this.anim.stop();
    this.anim.visible = false;
    this.endTime = -1;
    this.loop = false;
  }

  override Destroy() {
    this.anim.destroy();
  }

  private place(parent: Sprite, [pivotX, pivotY]: Pair, [x, y]: Pair, [scaleX, scaleY]: Pair) {
    parent.addChild(this.anim);
    set(this.anim, { pivotX, pivotY, x, y, scaleX, scaleY });
    // The effect before must not show while the new atlas loads.
    this.anim.clear();
  }

  private begin(loop: boolean, empties: boolean, time: number) {
    this.loop = loop;
    this.anim.visible = true;
    if (loop) this.anim.off('complete', this, this.onPlayed);
    else this.anim.once('complete', this, this.onPlayed, [empties]);
    this.showFor(time);
  }

  private onPlayed(empties: boolean) {
    if (empties) this.anim.clear();
    this.anim.visible = false;
  }
}

/** Plays many short effects with few animations. Its screen calls `DestroyAll` at the end. */
export class AnimatorPool extends ItemPool<AnimatorItem> {
  constructor() {
    super(AnimatorItem);
  }

  GetAnimItem(): AnimatorItem {
    const item = this.take();
    // It was destroyed with the node on which it played last.
    if (item.anim.destroyed) item.anim = new Animator();
    item.anim.rotation = 0;
    return item;
  }

  GetAnimItemByID(id: number): AnimatorItem | null {
    return this.byId(id);
  }
}
