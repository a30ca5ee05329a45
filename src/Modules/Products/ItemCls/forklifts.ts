/*
 * Shows transports as forklifts. Position, facing and the progress bar are read from the transport
 * in each update, while the number of boxes is kept here and changed by timers that playLoadAni
 * and playUnLoadAni start. Changes of facing, load or driving set one dirty flag, and the picture
 * is then chosen once at the end of the update. The two subclasses differ just in their road,
 * picture names and animation rows.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture, Sprite } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { EnumActionDir } from '../../Common/enums';
import { yard } from '../ProductManager';
import { afterDelay, between, facing, park, place, vehicleSides } from '../pieces';
import { type Transport, TransportState } from '../Transport';
import { PathKind } from '../yardPlan';

/**
 * Loading stops at this number of boxes; the count is also part of the still picture's name.
 */
export const fullLoad = 3;

/**
 * What sets one kind of forklift apart from the other.
 */
interface Fleet {
  path: PathKind;
  /** How the names of its still pictures begin. */
  stem: string;
  /** Rows of `Animation`. */
  driving: { front: number; back: number };
}

/** A forklift on the screen. It follows its transport, and only counts its boxes itself. */
export class TransportItemBase {
  boxNum = 0;
  private curDir = EnumActionDir.Down;
  /** The driving animation shows in place of the still picture. */
  private isPlaying = false;
  /**
   * True until the first placing, so that a forklift first seen standing is still put at its node.
   */
  private isMove = true;
  private isDirty = true;
  private carIcon: Picture;
  private carMoveAni = Animator.getAnimator(null, false);
  private loadProcess: Sprite;
  private processBar: Sprite;

  constructor(
    private transport: Transport,
    readonly carBox: Sprite,
    private fleet: Fleet,
  ) {
    this.carIcon = carBox.findChild('icon');
    this.loadProcess = carBox.findChild('loadProcess');
    this.processBar = this.loadProcess.findChild('processBar');
    this.carMoveAni.pivotX = 43;
    place(carBox.addChild(this.carMoveAni), this.carIcon);
    const start = this.getPathNodeCfg(0);
    // A road without a first node leaves the box where it is.
    if (start) park(carBox, start);
  }

  set visible(visible: boolean) {
    this.carBox.visible = visible;
  }

  pos(x: number, y: number) {
    park(this.carBox, { x, y });
  }

  update() {
    const state = this.transport.getCurState();
    // Between trips the forklift is hidden, and nothing else about it is refreshed.
    const isOut = state !== TransportState.none && state !== TransportState.wait;
    this.visible = isOut;
    if (!isOut) return;
    const isDriving = state === TransportState.move;
    // An empty forklift drives with its still picture; the animation needs at least one box.
    this.setPlaying(isDriving && this.boxNum > 0);
    this.loadProcess.visible = !isDriving;
    // At half the stay, a process sprite 80 wide gives a bar of 40.
    if (!isDriving) this.processBar.width = this.loadProcess.width * this.transport.getCurPorgress();
    // A standing forklift need not be placed again: its transport holds a drive at its end for one
    // step, so the last driving frame has already reached the node.
    if (isDriving || this.isMove) this.updatePlace();
    if (this.isDirty) this.updatePicture();
  }

  showBox(count: number) {
    this.isDirty ||= count !== this.boxNum;
    this.boxNum = count;
  }

  checkLastFactory() {
    return this.transport.isBackTracking();
  }

  playLoadAni(interval: number, delay = 0) {
    // The count begins to change only after the delay; until then the old load stays in view.
    afterDelay(this.carBox, delay, this, this.startLoading, interval);
  }

  playUnLoadAni(interval: number, delay = 0) {
    afterDelay(this.carBox, delay, this, this.startUnloading, interval);
  }

  onHide() {
    // The next update while driving with boxes starts the animation again.
    this.setPlaying(false);
  }

  onDispose() {
    this.carBox.timer.stopAll(this);
  }

  private getPathNodeCfg(posIndex: number) {
    return yard().getPathNode(posIndex, this.fleet.path);
  }

  private setPlaying(isPlaying: boolean) {
    // update calls this every frame; without the check each call would ask for a new picture.
    if (isPlaying === this.isPlaying) return;
    // Starting is left to updatePicture, which knows the direction and so the right row.
    if (!isPlaying) this.carMoveAni.stop();
    this.isPlaying = isPlaying;
    this.isDirty = true;
  }

  /** Standing, it faces as if it had come from the node before. */
  private updatePlace() {
    this.isMove = false;
    const [at, next] = [this.transport.getCurPosIndex(), this.transport.getNextPosIndex()];
    // Standing at node 2, it takes node 1 as its origin and progress 1, so it is drawn at 2 and
    // faces away from 1. At node 0 there is no node before, and it faces down.
    const from = this.getPathNodeCfg(at === next ? at - 1 : at);
    const to = this.getPathNodeCfg(next);
    if (!to) return;
    park(this.carBox, between(from ?? to, to, at === next ? 1 : this.transport.getCurPorgress()));
    const dir = from ? facing(from, to) : EnumActionDir.Down;
    this.isDirty ||= dir !== this.curDir;
    this.curDir = dir;
  }

  private updatePicture() {
    this.isDirty = false;
    this.carIcon.visible = !this.isPlaying;
    this.carMoveAni.visible = this.isPlaying;
    const side = vehicleSides[this.curDir];
    if (!side) return;
    const { stem, driving } = this.fleet;
    if (this.isPlaying) this.carMoveAni.showActionById(side.isFront ? driving.front : driving.back);
    else loadPicture(this.carIcon, `ProductCar/${stem}${this.boxNum}_${side.isFront ? 1 : 2}.png`);
    // Just the one in view is scaled. Changing over sets the dirty flag, so the other gets its
    // scale when its turn comes.
    (this.isPlaying ? this.carMoveAni : this.carIcon).scaleX = side.scaleX;
  }

  private startLoading(interval: number) {
    // A full forklift starts no timer, so a repeated load event changes nothing.
    if (this.boxNum < fullLoad) this.carBox.timer.every(interval, this, this.addBox);
  }

  private startUnloading(interval: number) {
    if (this.boxNum > 0) this.carBox.timer.every(interval, this, this.removeBox);
  }

  private addBox() {
    // An unloading still running would take off what is being added, so whichever ticks first ends
    // the other.
    this.carBox.timer.stop(this, this.removeBox);
    this.showBox(Math.min(fullLoad, this.boxNum + 1));
    // From empty, the third tick reaches 3 and ends the timer.
    if (this.boxNum === fullLoad) this.carBox.timer.stop(this, this.addBox);
  }

  private removeBox() {
    this.carBox.timer.stop(this, this.addBox);
    // Never below 0, since the count goes into a picture name.
    this.showBox(Math.max(0, this.boxNum - 1));
    if (this.boxNum === 0) this.carBox.timer.stop(this, this.removeBox);
  }
}

/** Brings material to the factories. */
export class PurchaseCarItem extends TransportItemBase {
  constructor(transport: Transport, carBox: Sprite) {
    // With three boxes and seen from the front, the still picture is chache03_1.png.
    super(transport, carBox, { path: PathKind.Purchase, stem: 'chache0', driving: { front: 113, back: 114 } });
  }
}

/** Takes products to the store. */
export class StoreCarItem extends TransportItemBase {
  constructor(transport: Transport, carBox: Sprite) {
    super(transport, carBox, { path: PathKind.Store, stem: 'chachetie0', driving: { front: 138, back: 139 } });
  }
}
