import { Sprite } from '../../../engine';

/** Frames a second. */
const frames = 30;

interface Place {
  x: number;
  y: number;
  /** In radians. */
  angle: number;
  /** Seconds left. */
  life: number;
}

/** Draws a trail where a node was lately. It lies in the node's parent and shares its coordinates. */
export abstract class HostTrail extends Sprite {
  protected host: Sprite;
  /** How long a place is remembered, s. */
  protected fade = 1;
  /** Oldest first. */
  protected places: Place[] = [];
  protected isDraw = true;

  setHost(host: Sprite) {
    this.host = host;
  }

  /** True begins anew; false lets the trail fade out. */
  setDraw(isDraw: boolean) {
    this.isDraw = isDraw;
    if (!isDraw) return;
    this.places = [];
    this.run();
  }

  protected join(host: Sprite) {
    this.setHost(host);
    this.places = [];
    this.isDraw = true;
    host.parent.addChild(this);
  }

  protected run() {
    this.timer.everyFrames(1, this, this.update);
  }

  update() {
    this.graphics.clear();
    for (const place of this.places) place.life -= 1 / frames;
    // Rounding errors can leave a tiny rest when the time is over.
    this.places = this.places.filter(({ life }) => life > 1e-6);
    if (this.isDraw) this.follow();
    else if (!this.places.length) this.timer.stop(this, this.update);
    this.drawTrail();
  }

  /** Remembers where the node is, if it has moved far enough. */
  protected abstract follow(): void;
  protected abstract drawTrail(): void;

  protected isFarEnough(distance: number): boolean {
    const last = this.places.at(-1);
    return !last || (this.host.x - last.x) ** 2 + (this.host.y - last.y) ** 2 >= distance ** 2;
  }

  protected remember(angle = 0) {
    const { x, y } = this.host;
    this.places.push({ x, y, angle, life: this.fade });
  }
}
