import { Box, call, type Fn, Point, SkeletonPlayer, Sprite, set } from '../../../engine';
import { faceLook } from './enums';
import { LoadedParticles } from './LoadedParticles';

/** One skeleton of a row, with its particles. */
class Slot extends Sprite {
  readonly sk = this.addChild(new SkeletonPlayer());
  readonly particles = new Map<string, LoadedParticles>();
  /** The action that is playing a single time. */
  private single: string | null = null;

  constructor() {
    super();
    this.sk.on('stopped', this, this.onStopped);
  }

  /** An action that runs already goes on. */
  play(actionName: string, loop: boolean) {
    if (!loop && actionName === this.single) return;
    if (this.sk.play(actionName, loop)) this.single = loop ? null : actionName;
  }

  private onStopped() {
    this.single = null;
  }
}

/** A figure made of skeletons side by side, such as a role and its soul mate. Its origin lies between their feet. */
export class ModelItem {
  readonly SKWidth: number;
  readonly SKHeight: number;
  readonly SpaceX: number;
  readonly modelNode = new Box();
  readonly clickArea = this.modelNode.addChild(new Sprite());
  clickHandler: Fn | null = null;

  private slots: Slot[] = [];
  private _faceTo = faceLook.left;

  constructor(
    parentNode: Sprite,
    readonly scale: number,
  ) {
    this.SKWidth = 80 * scale;
    this.SKHeight = 260 * scale;
    this.SpaceX = -10 * scale;
    set(this.clickArea, { x: -this.SKWidth / 2, y: -this.SKHeight, height: this.SKHeight });
    this.clickArea.on('click', this, this.onClick);
    parentNode.addChild(this.modelNode);
    this.resetPos();
  }

  get width() {
    return this.clickArea.width;
  }

  get height() {
    return this.SKHeight;
  }

  /** How far the row's middle lies from its first skeleton. */
  get offset() {
    return this.modelNode.pivotX;
  }

  get skList() {
    return this.slots.map(({ sk }) => sk);
  }

  get faceTo() {
    return this._faceTo;
  }
  set faceTo(value: faceLook) {
    if (value === this._faceTo) return;
    this._faceTo = value;
    for (const { sk } of this.slots) sk.scaleX = value;
  }

  /** Adding or removing a skeleton puts the row back to (0, 0). */
  setPos(x: number, y: number) {
    set(this.modelNode, { x, y });
  }

  /** Flips the whole row, so that its skeletons also change sides. */
  mirroring(isMirror: boolean) {
    this.modelNode.scaleX = isMirror ? -1 : 1;
  }

  destroy() {
    this.clearAllSk();
    this.modelNode.destroy();
  }

  // Skeletons

  /** With `childIndex` 0 it is drawn behind the others. `onLoaded` runs on a later frame. */
  addSk(res: string, onLoaded?: Fn<[index: number]> | null, childIndex?: number | null) {
    const slot = this.modelNode.addChild(new Slot());
    const index = this.slots.push(slot) - 1;
    slot.scaleX = slot.scaleY = this.scale;
    if (childIndex != null) this.modelNode.setChildIndex(slot, childIndex + 1);
    slot.sk.scaleX = this._faceTo;
    slot.sk.load(res, () => call(onLoaded, index));
    this.resetPos();
  }

  getSk(index: number): SkeletonPlayer | null {
    return this.slots[index]?.sk ?? null;
  }

  /** The middle of a skeleton, before `offset` is taken off. */
  getSkPos(index: number): Point | null {
    const slot = this.slots[index];
    return slot ? new Point(slot.x, slot.y - this.height / 2) : null;
  }

  /** False when the skeleton isn't there yet. */
  playAni(index: number, actionName: string, loop: boolean): boolean {
    const slot = this.slots[index];
    if (!slot?.sk.ready) return false;
    slot.play(actionName, loop);
    return true;
  }

  removeSk(index: number) {
    if (!this.slots[index]) return;
    this.slots.splice(index, 1)[0].destroy();
    this.resetPos();
  }

  clearAllSk() {
    for (const slot of this.slots.splice(0)) slot.destroy();
    this.resetPos();
  }

  // What a fashion sparkles with

  addParticle(index: number, resPath: string) {
    const slot = this.slots[index];
    if (!slot || slot.particles.has(resPath)) return;
    const particles = slot.addChild(new LoadedParticles(resPath, () => particles.play()));
    particles.y = -this.SKHeight / 2;
    slot.particles.set(resPath, particles);
  }

  removeParticle(index: number, resPath: string) {
    const particles = this.slots[index]?.particles;
    particles?.get(resPath)?.destroy();
    particles?.delete(resPath);
  }

  removeSKParticle(index: number) {
    for (const resPath of this.slots[index]?.particles.keys() ?? []) this.removeParticle(index, resPath);
  }

  clearAllParticle() {
    for (const index of this.slots.keys()) this.removeSKParticle(index);
  }

  private resetPos() {
    const step = this.SKWidth + this.SpaceX;
    for (const [index, slot] of this.slots.entries()) slot.x = index * step;
    this.clickArea.width = this.slots.length * step;
    this.modelNode.pivotX = this.width / 2 + this.clickArea.x;
    this.setPos(0, 0);
  }

  private onClick() {
    call(this.clickHandler);
  }
}
