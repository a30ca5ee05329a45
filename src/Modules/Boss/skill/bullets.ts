import { clock, Point, type Sprite } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { MathUtil } from '../../Common/MathUtil';
import type { BossBullet } from '../../Config/Tables';
import { LoadedParticles } from '../item/LoadedParticles';
import { type Pair, shape } from '../pool/shape';
import { type ISkill, pointOf } from './ISkill';

/** What a show sends from one figure to another. Its node lies at the start; all that it has ends with the node. */
export abstract class BulletBase {
  /** Whether it shows nothing without an end point. */
  protected needsEnd = true;

  constructor(
    readonly bulletNode: Sprite,
    readonly cfg: BossBullet,
    private readonly cacheHandler: (bullet: BulletBase) => void,
  ) {}

  getTypeId() {
    return this.cfg.id;
  }

  getFromPos(source: ISkill, target: ISkill) {
    return pointOf(this.cfg.from, source, target, this.cfg.from_offset);
  }

  getToPos(source: ISkill, target: ISkill) {
    return pointOf(this.cfg.to, source, target, this.cfg.to_offset);
  }

  show(source: ISkill, target: ISkill) {
    const start = this.getFromPos(source, target);
    const end = this.needsEnd ? this.getToPos(source, target) : start;
    if (!start || !end) return this.hide();
    shape(this.bulletNode, null, start);
    this.bulletNode.visible = true;
    this.launch([end[0] - start[0], end[1] - start[1]]);
  }

  hide() {
    this.bulletNode.visible = false;
    this.cacheHandler(this);
  }

  destroy() {
    this.bulletNode.destroy();
  }

  /** `way` leads from the start to the end. */
  protected abstract launch(way: Pair): void;

  protected hideAfter(ms: number) {
    this.bulletNode.timer.after(ms, this, this.hide);
  }
}

/** A frame animation at the start. */
export class EffectBullet extends BulletBase {
  protected override needsEnd = false;
  private effect: Animator | null = null;

  override hide() {
    this.effect?.stop();
    super.hide();
  }

  protected launch(_way: Pair) {
    const { res, pivot, scale, duration } = this.cfg;
    this.effect ??= this.bulletNode.addChild(Animator.showEffectById(Number(res), false));
    shape(this.effect, pivot, null, scale);
    this.effect.play(0, false);
    this.hideAfter(duration);
  }
}

/** The same, turned towards the end. */
export class EffectRotateBullet extends EffectBullet {
  protected override needsEnd = true;

  protected override launch(way: Pair) {
    this.bulletNode.rotation = -MathUtil.PosToDegree(...way) || 0;
    super.launch(way);
  }
}

/** Particles that fly in a straight line. While their file is missing the flight goes on unseen, and they join it. */
export class ParticleBullet extends BulletBase {
  private readonly pat = this.bulletNode.addChild(new LoadedParticles(String(this.cfg.res), () => this.update()));
  /** Null between flights. */
  private startTime: number | null = null;
  protected way: Pair = [0, 0];

  protected launch(way: Pair) {
    this.way = way;
    this.startTime = clock.now;
    this.pat.clear();
    this.bulletNode.timer.everyFrames(1, this, this.update);
    this.update();
  }

  /** `part` of the flight has passed. */
  protected placeAt(part: number, node: Sprite) {
    node.x = this.way[0] * part;
    node.y = this.way[1] * part;
  }

  private update() {
    if (this.startTime === null) return;
    const part = (clock.now - this.startTime) / (this.cfg.duration || 1);
    this.placeAt(Math.min(1, part), this.pat);
    if (part > 1) this.onFlyComplete();
    else this.pat.play();
  }

  /** Particles in the air die out where they are. */
  private onFlyComplete() {
    this.startTime = null;
    this.bulletNode.timer.stop(this, this.update);
    this.pat.stop();
    if (this.pat.setting) this.hideAfter(this.pat.setting.duration * 1000);
    else this.hide();
  }
}

const comArgs = [1, 3, 3, 1];
const arch = 200;

/** The same in an arch. */
export class ParticleBezierBullet extends ParticleBullet {
  private pathNodeList: Point[] = [];
  private readonly spot = new Point();

  protected override launch([x, y]: Pair) {
    this.pathNodeList = [new Point(0, 0), new Point(0.15 * x, -arch), new Point(0.85 * x, y - arch), new Point(x, y)];
    super.launch([x, y]);
  }

  protected override placeAt(part: number, node: Sprite) {
    ({ x: node.x, y: node.y } = MathUtil.BezierCurveWtihComArgs(this.pathNodeList, part, comArgs, this.spot));
  }
}
