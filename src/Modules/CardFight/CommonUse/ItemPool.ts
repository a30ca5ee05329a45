import { clock } from '../../../engine';

/** Something that shows for a while. */
export abstract class PoolItem {
  /** -1: nothing to wait for. */
  endTime = -1;
  /** -1: not paused. */
  pauseTime = -1;

  constructor(public id: number) {}

  get isFree(): boolean {
    return this.endTime <= clock.now;
  }

  /** From now on, whatever it did before. */
  protected showFor(ms: number) {
    this.endTime = clock.now + ms;
    this.pauseTime = -1;
  }

  /** Notes a pause, or puts the end off by its length. Returns whether there was one. */
  protected pause(isPlay: boolean): boolean {
    const since = this.pauseTime;
    this.pauseTime = isPlay ? -1 : clock.now;
    if (!isPlay || since <= 0) return false;
    this.endTime += clock.now - since;
    return true;
  }

  /** Its time is over. */
  abstract Rest(): void;
  abstract Clean(): void;
  abstract Destroy(): void;
}

/** Items are used again as soon as their time is over. Now and then, the pool hides those that haven't been. */
export abstract class ItemPool<Item extends PoolItem> {
  protected items: Item[] = [];
  private updateFrames = 60;

  constructor(private itemClass: new (id: number) => Item) {}

  Destroy() {
    this.DestroyAll();
  }

  SetUpdateTimer(frameCount: number) {
    this.updateFrames = frameCount;
    if (this.items.length) clock.everyFrames(frameCount, this, this.Update);
  }

  Update() {
    for (const item of this.items) if (item.endTime > 0 && item.pauseTime < 0 && item.isFree) item.Rest();
  }

  protected take(): Item {
    const free = this.items.find(item => item.isFree);
    if (free) return free;
    const item = new this.itemClass(this.items.length);
    this.items.push(item);
    if (this.items.length === 1) this.SetUpdateTimer(this.updateFrames);
    return item;
  }

  /** Ids may repeat after an item was destroyed; the one at that place goes first. */
  protected byId(id: number): Item | null {
    return [this.items[id], ...this.items].find(item => item?.id === id) ?? null;
  }

  DestroyByID(id: number) {
    const item = this.byId(id);
    if (!item) return;
    this.items.splice(this.items.indexOf(item), 1);
    item.Destroy();
  }

  DestroyAll() {
    clock.stop(this, this.Update);
    for (const item of this.items.splice(0)) item.Destroy();
  }

  ClearAll() {
    for (const item of this.items) item.Clean();
  }
}
