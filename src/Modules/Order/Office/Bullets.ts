/*
 * Carries thrown work from an employee to the product. `plan` queues a throw, `launch` turns due
 * throws into pooled bullets, and `move` advances them until they land, flash and return to the
 * pool. Both run on the `now` of the caller, which must be the same clock that `plan` was given.
 */
import { Pool } from '../../../Common';
import type { Sprite } from '../../../engine';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';
import type { OrderCardAtkData } from '../OrderCardAtkData';
import { CardRoleBullet } from './CardRoleBullet';
import type { CardRoleSK } from './CardRoleSK';
import type { OfficeEffects } from './OfficeEffects';
import type { ProductFigure } from './ProductFigure';
import { between, inLayer, sweep } from './places';

/** Bullets aim this far above the product's origin. */
const atkEndProductDisY = 100;

/** What is in the air, and what is about to be thrown. */
export class Bullets {
  readonly _allBullets: CardRoleBullet[] = [];
  private readonly _atkShowBulletTimes: { time: number; cardAtk: OrderCardAtkData; cardRole: CardRoleSK }[] = [];

  constructor(
    private readonly layer: Sprite,
    private readonly product: ProductFigure,
    private readonly effects: OfficeEffects,
  ) {}

  plan(now: number, cardAtk: OrderCardAtkData, cardRole: CardRoleSK) {
    // The wait lets the throwing movement play before the bullet appears.
    this._atkShowBulletTimes.push({ time: now + cardAtk.atkToBulletTime, cardAtk, cardRole });
  }

  move(now: number) {
    // True takes a bullet off the list. It must go together with `ToPool`, or a reused bullet
    // would be listed twice.
    sweep(this._allBullets, bullet => {
      if (bullet.endTime > now) {
        bullet.UpdatePos(now);
        return false;
      }
      this.effects.ShowAtkFinalFxVec2(bullet.DesPos, bullet.atkFx);
      bullet.ToPool();
      return true;
    });
  }

  launch(now: number) {
    sweep(this._atkShowBulletTimes, ({ time, cardAtk, cardRole }) => {
      if (time <= now) this.RoleRemoteAtk(cardAtk, cardRole);
      return time <= now;
    });
  }

  clear() {
    this._atkShowBulletTimes.length = 0;
    for (const bullet of this._allBullets.splice(0)) bullet.ToPool();
  }

  destroy() {
    this.clear();
    Pool.clearBySign(CardRoleBullet.PoolIdentityName);
  }

  private RoleRemoteAtk(cardAtk: OrderCardAtkData, { GlobalPos, inFloorLeft, floorID }: CardRoleSK) {
    const start = inLayer(this.layer, GlobalPos, inFloorLeft ? 20 : -20, -50);
    const end = inLayer(this.layer, this.product.globalPos, 0, -atkEndProductDisY);
    // From floor 3 the curve leaves level and comes down vertically, as its control point has the
    // target's x and the thrower's y. Lower floors throw in an arch over the middle.
    const control = floorID > 2 ? Vec2.Vec2(end.x, start.y) : between(start, end, 0, floorID === 2 ? -200 : -150);
    const bullet = CardRoleBullet.GetCardRoleBullet();
    this.layer.addChild(bullet.bullet);
    bullet.imgBullet.skin = cardAtk.bulletPath;
    bullet.atkFx = cardAtk.atkFx;
    // Layer, picture and `atkFx` must be set by now, since the start chooses and places the trail
    // by them.
    bullet.StartMove([start, control, end], cardAtk.atkMoveTime, inFloorLeft);
    this._allBullets.push(bullet);
  }
}
