import { GetChildGlobalPos } from '../../../Common';
import { type Point, SkeletonPlayer, type Sprite, set } from '../../../engine';
import { EnumCardSkAnimType } from '../enums';
import type { Spot } from './places';

/** One person in the office. */
export class CardRoleSK {
  readonly Sk = new SkeletonPlayer();
  /** From 1 at the bottom to 3. */
  floorID = 1;
  /** On the stage, when it was last looked up. */
  GlobalPos: Point;
  private _curAnimId: EnumCardSkAnimType | null = null;
  private isStill = false;

  constructor(
    parent: Sprite,
    path: string,
    private readonly _initScale: number,
  ) {
    parent.addChild(set(this.Sk, { scaleX: _initScale, scaleY: _initScale }));
    this.UpddateGlobalPOs();
    this.Sk.load(path, () => this.act());
  }

  get IsShow() {
    return this.Sk.visible;
  }

  set IsShow(isShow: boolean) {
    this.Sk.visible = isShow;
    this.act();
  }

  /** While her screen is closed. */
  set isPaused(isPaused: boolean) {
    this.isStill = isPaused;
    this.act();
  }

  /** Figures are drawn facing left, so those on the left are mirrored. */
  get inFloorLeft() {
    return this.Sk.scaleX < 0;
  }

  set inFloorLeft(isLeft: boolean) {
    this.Sk.scaleX = isLeft ? -this._initScale : this._initScale;
  }

  set SkPos({ x, y }: Spot) {
    set(this.Sk, { x, y });
    this.UpddateGlobalPOs();
  }

  SkChangeAnim(desID: EnumCardSkAnimType) {
    if (desID === this._curAnimId || !this.Sk.ready) return;
    this._curAnimId = desID;
    this.act();
  }

  UpddateGlobalPOs() {
    this.GlobalPos = GetChildGlobalPos(this.Sk);
  }

  Destroy() {
    this.Sk.destroy();
  }

  private act() {
    if (this.IsShow && !this.isStill) this.Sk.play(this._curAnimId ?? EnumCardSkAnimType.Idle);
    else this.Sk.stop();
  }
}
