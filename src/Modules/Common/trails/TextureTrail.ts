import { getInstance } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import {
  type Filter,
  files,
  GlowFilter,
  type ParticleSetting,
  Particles,
  type Sprite,
  type Texture,
} from '../../../engine';
import { HostTrail } from './HostTrail';

/** The width of the strip at its end. */
const thinnest = 2;

/** A strip along the way of the node, wide and clear at the node, thin and faint at the end. */
export class TextureTrail extends HostTrail {
  private _texUrl: string | null = null;
  private _texture: Texture | null = null;
  private _minSeg = 1;
  private _stroke = 20;
  private _maxPathPoints = 30;
  private _startalpha = 0.5;
  private _endalpha = 1;
  private _isEmitParticle = false;
  private _particle: Particles | null = null;

  /** `minSeg`: how long its pieces are; `stroke`: how wide it begins. */
  init(host: Sprite, texUrl: string, fade = 1, minSeg = 1, stroke = 20) {
    this.setFade(fade);
    this.setMinSeg(minSeg);
    this.setStroke(stroke);
    this._isEmitParticle = false;
    this.setAlphaGradient(0.5, 1);
    this.join(host);
    this.release();
    this._texUrl = texUrl;
    getInstance(Loader).load(texUrl, texUrl, () => {
      if (this._texUrl !== texUrl) return;
      this._texture = files.texture(texUrl);
      this.run();
    });
  }

  setFade(fade: number) {
    this.fade = fade;
    this._maxPathPoints = 30 * fade;
  }

  setMinSeg(minSeg: number) {
    this._minSeg = minSeg;
  }

  setStroke(stroke: number) {
    this._stroke = stroke;
  }

  /** From the end to the node, 0 to 1; anything else is refused. */
  setAlphaGradient(start: number, end: number): boolean {
    if (![start, end].every(alpha => alpha >= 0 && alpha <= 1)) return false;
    this._startalpha = start;
    this._endalpha = end;
    return true;
  }

  setFilters(filters: Filter[]) {
    this.filters = filters;
  }

  defaultGlowFilter() {
    this.setFilters([new GlowFilter('#00ff00', 10, 0, 0)]);
  }

  /** Leaves a particle at each new place, as a particle file says. */
  setParticle(url: string) {
    this.isDraw = false;
    files.load(url, { kind: 'json', done: setting => this.onParticle(setting) });
  }

  setEmitParticle(isEmit: boolean) {
    this._isEmitParticle = isEmit;
  }

  emitParticle() {
    if (this._isEmitParticle) this._particle?.emit(this.host.x, this.host.y);
  }

  override destroy(withChildren = true) {
    this.release();
    this._particle?.destroy();
    super.destroy(withChildren);
  }

  private onParticle(setting: ParticleSetting | null) {
    if (this.destroyed) return;
    if (setting && this._particle) this._particle.setting = setting;
    else if (setting) {
      this._particle = this.host.parent.addChild(new Particles(setting));
      this._isEmitParticle = true;
    }
    this._particle?.stop();
    this.isDraw = true;
    // It may have faded out meanwhile.
    if (this._texture) this.run();
  }

  private release() {
    if (this._texUrl) getInstance(Loader).clearResByGroup(this._texUrl);
    this._texUrl = this._texture = null;
  }

  protected override follow() {
    const isFull = this.places.length >= this._maxPathPoints;
    if (isFull || !this.isFarEnough(this._minSeg)) return;
    this.remember();
    this.emitParticle();
  }

  protected override drawTrail() {
    const texture = this._texture;
    if (!texture) return;
    const points = this.divide();
    const count = points.length;
    for (let i = 0; i + 1 < count; i++) {
      const { x, y } = points[i];
      const [across, down] = [points[i + 1].x - x, points[i + 1].y - y];
      const angle = Math.atan2(down, across);
      const part = i / count;
      const width = thinnest + (this._stroke - thinnest) * part;
      // Moved aside by half its width, the piece lies centred on the way.
      const half = Math.floor(width / 2);
      const startX = x + half * Math.sin(angle);
      const startY = y - half * Math.cos(angle);
      const alpha = this._startalpha + (this._endalpha - this._startalpha) * part;
      const scaleX = Math.hypot(across, down) / texture.width;
      this.graphics.stamp(texture, startX, startY, scaleX, width / texture.height, angle, alpha);
    }
  }

  /** Points on the way, at most one piece apart. */
  private divide(): { x: number; y: number }[] {
    return this.places.slice(0, -1).flatMap((from, i) => {
      const to = this.places[i + 1];
      const count = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / this._minSeg);
      return Array.from({ length: count }, (_, j) => ({
        x: from.x + ((to.x - from.x) * j) / count,
        y: from.y + ((to.y - from.y) * j) / count,
      }));
    });
  }
}
