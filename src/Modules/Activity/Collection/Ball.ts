/*
 * Draws a masked picture that rises to a rate, a water animation that keeps level with it, and the
 * lights that travel to `centre`. The effects make their nodes on first use, while the particles
 * come from a resource that the constructor requests and a callback delivers. `setRate` jumps to a
 * level and `ShowBallAnim` glides there; both derive the water's height from the rate.
 */
import { getInstance } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import { Particles, type Sprite, set, Tween } from '../../../engine';
import { AnimatorPool } from '../../CardFight/CommonUse/AnimatorPool';
import { ImageWithMask } from '../../CardFight/CommonUse/ImageWithMask';
import { Effect } from '../Effect';

const centre = { x: 360, y: 502 };
const upwards = 1;
const [fillTime, rareFlightTime] = [400, 600];
const particleFile = 'res/Effect/feixin_lizitongyong1.part';

type Place = { x: number; y: number };

interface Page extends Sprite {
  ImgBall: Sprite;
  NodeWater: Sprite;
  FxLayer: Sprite;
}

/** The ball in the middle of the wheel, which fills with the player's score, and what flies into it. */
export class Ball {
  readonly fill = new ImageWithMask();
  private water: Effect;
  private fullGlow: Effect;
  private rareFlight: Effect;
  private emitter: Particles | null = null;
  private pool = new AnimatorPool();
  private fxLayer: Sprite;

  constructor(page: Page) {
    this.fxLayer = page.FxLayer;
    set(this.fill, centre, { anchorX: 0.5, anchorY: 0.5, skin: 'Activity/progress2_eventball.png' });
    // Inserting at the index of `ImgBall` pushes that picture one place up, so the fill is drawn
    // beneath it.
    page.addChildAt(this.fill, page.getChildIndex(page.ImgBall));
    this.water = new Effect(page.NodeWater, { id: 270, loop: true, pivotX: 32, pivotY: 16, scale: 2 });
    this.rareFlight = new Effect(page.FxLayer, { id: 272, loop: true, pivotX: 50, pivotY: 50, scale: 2 });
    this.fullGlow = new Effect(page.FxLayer, { id: 273, loop: true, pivotX: 68, pivotY: 68, scale: 2, ...centre });
    this.LoadNormalFlyPart();
  }

  ShowBallMaxAnim(isFull: boolean) {
    this.fullGlow.show(isFull);
    this.water.show(!isFull);
  }

  setRate(rate: number) {
    this.fill.Clean();
    this.fill.SetFillRate(upwards, rate);
    this.UpdateAnimWaterPos();
  }

  /** Light gathers in it, and it fills up to a rate. */
  ShowBallAnim(rate: number) {
    this.pool.GetAnimItem().PlayFxById(271, 63, 63, centre.x, centre.y, this.fxLayer, 100, 7, 2);
    this.fill.ToRate(upwards, rate, fillTime);
    Tween.to(this.water.node, { y: this.AnimWaterPosYWithRate(rate) }, fillTime, { replace: true });
  }

  /**
   * Reads `fill.rate`, so the fill must have its new rate first, as in `setRate`. The tween is
   * stopped because a glide left over from `ShowBallAnim` would carry the water away from this
   * height again.
   */
  UpdateAnimWaterPos() {
    Tween.stopAll(this.water.node);
    this.water.node.y = this.AnimWaterPosYWithRate(this.fill.rate);
  }

  ShowBestFlyBall(from: Place) {
    this.rareFlight.show(true);
    fly(this.rareFlight.node, from, rareFlightTime, () => this.rareFlight.show(false));
  }

  /** Left out while its particles are still loading. */
  ShowNormalFlyBall(from: Place, ms: number) {
    if (!this.emitter) return;
    fly(this.emitter, from, ms, () => this.stopParticles());
    this.emitter.visible = true;
    this.emitter.play();
  }

  /** Stops everything that moves. */
  rest() {
    this.fill.Clean();
    this.pool.ClearAll();
    for (const effect of [this.water, this.fullGlow, this.rareFlight]) effect.show(false);
    this.stopParticles();
  }

  destroy() {
    this.pool.DestroyAll();
    getInstance(Loader).clearResByGroup(particleFile);
  }

  /**
   * Half the fill's height below the origin of `NodeWater` at rate 0, as far above it at rate 1,
   * and 9 lower throughout. With a height of 200, a rate of 0.25 gives 200 * 0.25 + 9 = 59, and a
   * rate of 1 gives -91.
   */
  private AnimWaterPosYWithRate(rate: number) {
    return this.fill.height * (0.5 - rate) + 9;
  }

  private stopParticles() {
    if (!this.emitter) return;
    this.emitter.stop();
    this.emitter.clear();
    this.emitter.visible = false;
  }

  private LoadNormalFlyPart() {
    const loader = getInstance(Loader);
    loader.load(particleFile, particleFile, () => {
      const setting = loader.getRes(particleFile);
      // The page may be gone by the time the resource arrives, so the layer is checked before
      // anything is added to it.
      if (!setting || this.fxLayer.destroyed) return;
      this.emitter = this.fxLayer.addChild(set(new Particles(setting), { visible: false }));
    });
  }
}

/**
 * Places the node first, because the tween starts from wherever the node stands.
 */
function fly(node: Sprite, { x, y }: Place, ms: number, done: () => void) {
  Tween.to(set(node, { x, y }), centre, ms, { replace: true, done });
}
