import { getInstance } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import { call, type Fn, type Picture, Rect, Sprite, Tween } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import type { BanquetRole } from '../../Boss/records';
import { BossRoleView } from '../../Boss/ViewComp/BossRoleView';
import { EnumActionDir } from '../../Common/enums';
import { config } from '../../Config/ConfigManager';
import type { Spot } from '../ParadiseMapData';
import { clonePart } from './clonePart';

const { Up, RightUp, RightDown, Down, LeftDown, Left, LeftUp } = EnumActionDir;

/** Milliseconds. */
const sailingPerUnit = 4;
/** `wavePoint` counts from here. */
const wakeOrigin = -256;

const loader = () => getInstance(Loader);
const addressOf = (atlas: string) => `res/atlas/${atlas}.atlas`;

/** An unknown ship is taken for none. */
function lookOf(shipId?: number) {
  const ship = shipId ? config().GetConfigByIdAync('LuxuryShip', shipId) : null;
  const look = ship && config().GetConfigByIdAync('LuxuryShipModel', ship.modelType);
  return look ?? config().GetConfigByIdAync('LuxuryShipModel', 0);
}

/** A player at sea: the ship, who stands on it, and its wake. Its origin is on the water beneath the ship's middle. */
export class ParadiseLandRoleView extends Sprite {
  readonly nodeItem: Sprite = this.addChild(clonePart('shipItem'));
  readonly shipNode: Sprite = this.nodeItem.findChild('shipNode');
  readonly img_ship: Picture = this.shipNode.findChild('img_ship');
  readonly crew = this.nodeItem.addChild(new BossRoleView(0.6));
  /** Of the ship that heads up, and of the one that heads down. */
  readonly waveEffects = [0, 1].map(() => this.shipNode.addChildAt(Animator.getAnimator(null, false), 0));
  isShowWave = false;

  private _dir = Up;
  private readonly moveTween = new Tween();
  /** The atlas that was asked for last, and the one that shows. */
  private dirAtlas: string | null = null;
  private shownAtlas: string | null = null;

  constructor() {
    super();
    const roleNode: Sprite = this.shipNode.findChild('roleNode');
    // The people turn with the ship; their plate must not.
    roleNode.addChild(this.crew.modelItem.modelNode).mouseEnabled = false;
    this.crew.y = roleNode.y;
    this.hitArea = new Rect(-90, -190, 180, 230);
  }

  get id() {
    return this.crew.id;
  }

  get dir() {
    return this._dir;
  }
  set dir(value: EnumActionDir) {
    if (value === this._dir) return;
    this._dir = value;
    this.setDirImg();
    this.setWaveEffect();
  }

  private get headsUp() {
    return this._dir <= RightUp || this._dir >= Left;
  }

  setDataByRole(role: BanquetRole) {
    const { modelItem } = this.crew;
    this.crew.setDataByRole(role);
    modelItem.setPos(0, 0);
    modelItem.mirroring(true);
    this.setDirImg();
    const look = lookOf(role.boat_id);
    if (!look) return;
    this.loadShip(look.dirAtlas);
    for (const [i, wake] of this.waveEffects.entries()) {
      [wake.x, wake.y] = look.wavePoint[i].map(at => at + wakeOrigin);
      wake.showActionById(look.waveEffect[i], true, () => this.setWaveEffect());
    }
  }

  setTeammate(isTeammate: boolean) {
    this.crew.setTeammate(isTeammate);
  }

  /** Replaces the course that it is on, whose callback never runs. */
  movePath([next, ...rest]: Spot[], callBack?: Fn | null) {
    if (!next) {
      this.stop();
      return void call(callBack);
    }
    const { x, y } = next;
    const way = Math.hypot(x - this.x, y - this.y);
    if (!way) return void this.movePath(rest, callBack);
    this.changeRoleDir(x, y);
    this.showWave(true);
    this.moveTween.to(this, { x, y }, way * sailingPerUnit, { done: () => this.movePath(rest, callBack) });
  }

  stop() {
    this.moveTween.stop();
    this.showWave(false);
  }

  override destroy() {
    if (this.destroyed) return;
    super.destroy();
    if (this.shownAtlas) loader().clearResByGroup(addressOf(this.shownAtlas));
  }

  private changeRoleDir(x: number, y: number) {
    const [dx, dy] = [x - this.x, y - this.y];
    if (dx >= 0 && dy < 0) this.dir = RightUp;
    else if (dx > 0) this.dir = RightDown;
    else this.dir = dy > 0 ? LeftDown : LeftUp;
  }

  /** The old ship shows until the new one is there. */
  private loadShip(atlas: string) {
    if (atlas === this.dirAtlas) return;
    this.dirAtlas = atlas;
    const address = addressOf(atlas);
    loader().load(address, address, () => {
      if (this.destroyed || atlas !== this.dirAtlas) return loader().clearResByGroup(address);
      const old = this.shownAtlas;
      this.shownAtlas = atlas;
      this.setDirImg();
      if (old) loader().clearResByGroup(addressOf(old));
    });
  }

  private setDirImg() {
    const soulMate = this.crew.modelItem.getSk(1);
    if (this.shownAtlas) this.img_ship.skin = `${this.shownAtlas}/${this.headsUp ? 1 : 2}.png`;
    this.shipNode.scaleX = this._dir >= Down ? -1 : 1;
    if (soulMate) soulMate.y = this.headsUp ? 20 : -15;
  }

  private showWave(isShowWave: boolean) {
    this.isShowWave = isShowWave;
    this.setWaveEffect();
  }

  /** When the ship turns, one wake goes on from the frame at which the other stops. */
  private setWaveEffect() {
    const frame = this.waveEffects.find(wake => wake.isPlaying)?.index ?? 0;
    for (const [i, wake] of this.waveEffects.entries()) {
      wake.visible = this.isShowWave && i === (this.headsUp ? 0 : 1);
      if (!wake.visible) wake.stop();
      else if (!wake.isPlaying) wake.play(frame, true);
    }
  }
}
