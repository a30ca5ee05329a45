/*
 * Launches bullets by their table id and keeps the finished ones for reuse. A bullet hands itself
 * back through the callback it got when it was made.
 */
import { Sprite } from '../../../engine';
import { config } from '../../Config/ConfigManager';
import { Stock } from '../pool/Stock';
import { type BulletBase, EffectBullet, EffectRotateBullet, ParticleBezierBullet, ParticleBullet } from './bullets';
import type { ISkill } from './ISkill';

export class BulletPool {
  private readonly bullets = new Stock<BulletBase>();

  constructor(readonly parentNode: Sprite) {}

  show(bulletId: number, source: ISkill, target: ISkill) {
    // An id without a usable row yields null, and nothing is shown.
    this.bullets.take(bulletId, () => this.createBulletByTypeId(bulletId))?.show(source, target);
  }

  cache(bullet: BulletBase) {
    // Must be the id that `show` takes by, or the bullet would never be found again.
    this.bullets.putBack(bullet.getTypeId(), bullet);
  }

  destroy() {
    this.bullets.destroy();
  }

  private createBulletByTypeId(bulletId: number): BulletBase | null {
    const cfg = config().GetConfigByIdAync('BossBullet', bulletId);
    // Types count from 1: type 3 is index 2, a `ParticleBullet`. Any other type gives undefined.
    const Kind = cfg && [EffectBullet, EffectRotateBullet, ParticleBullet, ParticleBezierBullet][cfg.type - 1];
    return Kind ? new Kind(this.parentNode.addChild(new Sprite()), cfg, bullet => this.cache(bullet)) : null;
  }
}
