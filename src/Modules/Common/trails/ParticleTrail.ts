import { files, type ParticleSetting, Particles, Point, type Sprite, set } from '../../../engine';

/** Leaves particles behind a node that moves. They lie beside it in its parent, below it. */
export class ParticleTrail {
  host: Sprite | null = null;
  private trailUrl = '';
  /** How long a particle lives, s. */
  fade = 1;
  minSeg = 3;
  private sqrMinSeg = 9;
  stroke = 20;
  private isDraw = false;
  private prePoint = new Point();
  private setting: ParticleSetting | null = null;
  private particles: Particles | null = null;

  /** `minSeg`: how far the host must move in a frame to leave one. */
  init(host: Sprite, particleUrl: string, trailUrl: string, fade = 1, minSeg = 3, stroke = 20) {
    this.setHost(host);
    this.trailUrl = trailUrl;
    this.setFade(fade);
    this.setMinSeg(minSeg);
    this.setStroke(stroke);
    this.isDraw = true;
    this.prePoint = new Point(host.x, host.y);
    files.load(particleUrl, { kind: 'json', done: setting => this.onloadParticle(setting) });
  }

  onloadParticle(setting: ParticleSetting | null) {
    const { host } = this;
    const parent = host?.parent;
    if (!setting || !parent || this.particles) return;
    this.setting = { ...setting, duration: this.fade, textureName: this.trailUrl };
    this.particles = parent.addChildAt(new Particles(this.setting), parent.getChildIndex(host));
    this.isDraw = false;
    this.setDraw(true);
  }

  setTrailTexture(url: string) {
    if (!this.particles || !this.setting) return;
    this.setting.textureName = url;
    this.particles.setting = this.setting;
  }

  setDraw(isDraw: boolean) {
    if (isDraw === this.isDraw) return;
    this.isDraw = isDraw;
    if (isDraw) this.particles?.timer.everyFrames(1, this, this.onFrame, [this.particles]);
    else this.particles?.timer.stop(this, this.onFrame);
  }

  isFarEnough(x: number, y: number): boolean {
    return (x - this.prePoint.x) ** 2 + (y - this.prePoint.y) ** 2 >= this.sqrMinSeg;
  }

  setHost(host: Sprite) {
    this.host = host;
  }

  setMinSeg(minSeg: number) {
    this.minSeg = minSeg;
    this.sqrMinSeg = minSeg * minSeg;
  }

  /** For particles that are loaded from now on. */
  setFade(fade: number) {
    this.fade = fade;
  }

  setStroke(stroke: number) {
    this.stroke = stroke;
  }

  destroy() {
    this.setDraw(false);
    this.particles?.destroy();
    this.particles = this.host = null;
  }

  private onFrame(particles: Particles) {
    const { x, y } = this.host!;
    if (this.isFarEnough(x, y)) particles.emit(x, y);
    set(this.prePoint, { x, y });
  }
}
