import { type ParticleSetting, Particles, type Sprite, set } from '../../../engine';
import { BezierPathItem } from '../../CardFight/CommonUse/BezierPathItem';
import type { Vec2 } from '../../CardFight/CommonUse/Vec2';

/** Sparks that travel along a curve. `ToPool` puts it among the plain path items: empty that pool right after. */
export class BezierMoveParticle extends BezierPathItem {
  declare item: Particles | null;

  InitPar(settings: ParticleSetting | null, parent: Sprite, x: number, y: number) {
    this.item ??= new Particles();
    parent.addChild(set(this.item, { setting: settings, x, y, visible: true })).clear();
  }

  override StartMove(poses: Vec2[], time: number, recoverTime: number | null = null, item: Particles | null = null) {
    super.StartMove(poses, time, recoverTime, item);
    this.item?.play();
  }

  Destroy() {
    this.item?.destroy();
    this.item = null;
  }
}
