import type { Sprite as Piece } from 'pixi.js';
import { pixi } from '../drawing/screen';
import { files } from '../files/files';
import { showPictures, wantPicture } from '../files/neededFiles';
import { clock, motions } from '../time/clock';
import { pauseUnseen, resumeAnimations } from '../time/pauseUnseen';
import { Sprite } from './Sprite';

type Pair = [number, number];

/** A particle file (".part"). */
export interface ParticleSetting {
  /** How long each one lives, s. */
  duration: number;
  textureName: string;
  /** How many a second. */
  rate: number;
  /** Between two numbers, by chance: pixels a second, and degrees. */
  speed?: Pair;
  angle?: Pair;
  /** From birth to end. */
  scale?: Pair;
  alpha?: Pair;
  /** They begin anywhere in an area of this size about the node. */
  spread?: Pair;
  /** Pixels a second, gained each second. */
  gravity?: Pair;
  lighter?: boolean;
}

interface Particle {
  age: number;
  x: number;
  y: number;
  speedX: number;
  speedY: number;
  turn: number;
}

const between = ([low, high]: Pair) => low + Math.random() * (high - low);
const most = 400;

/**
 * Sends out small pictures that fly and fade. After `stop` those in the air live on. When the node moves they stay behind
 * and draw its path.
 */
export class Particles extends Sprite {
  #setting: ParticleSetting | null = null;
  #flying: Particle[] = [];
  #spare: Particle[] = [];
  #sending = false;
  /** How many particles are due since the last one was sent; mostly a fraction. */
  #due = 0;
  #lastX = 0;
  #lastY = 0;

  constructor(setting?: ParticleSetting) {
    super();
    if (setting) this.setting = setting;
  }

  get setting(): ParticleSetting | null {
    return this.#setting;
  }
  set setting(setting: ParticleSetting | null) {
    this.#setting = setting ?? null;
    const picture = this.#setting?.textureName;
    if (picture && !files.texture(picture)) wantPicture(picture, this);
    showPictures(this, picture ? [picture] : []);
    this.$remake();
  }

  override destroy(withChildren = true) {
    super.destroy(withChildren);
    showPictures(this, []);
  }

  play() {
    this.#sending = true;
    if (!this.#flying.length) this.#settle();
    motions.add(this);
  }

  stop() {
    this.#sending = false;
    resumeAnimations(this);
  }

  /** Ends all that fly. */
  clear() {
    this.#spare.push(...this.#flying);
    this.#flying.length = 0;
    this.$redraw();
  }

  /** Sends one, from a place in own coordinates. */
  emit(x = 0, y = 0) {
    const setting = this.#setting;
    if (!setting || this.destroyed || this.#flying.length >= most) return;
    const { spread = [0, 0], speed = [0, 0], angle = [0, 360] } = setting;
    const one = this.#spare.pop() ?? { age: 0, x: 0, y: 0, speedX: 0, speedY: 0, turn: 0 };
    const direction = (between(angle) * Math.PI) / 180;
    const pace = between(speed);
    one.age = 0;
    one.x = x + (Math.random() - 0.5) * spread[0];
    one.y = y + (Math.random() - 0.5) * spread[1];
    one.speedX = Math.cos(direction) * pace;
    one.speedY = Math.sin(direction) * pace;
    one.turn = Math.random() * Math.PI * 2;
    if (!this.#sending && !this.#flying.length) this.#settle();
    this.#flying.push(one);
    motions.add(this);
  }

  $pictureCame() {
    this.$redraw();
  }

  $tick() {
    const setting = this.#setting;
    if (this.destroyed || !setting || (!this.#sending && !this.#flying.length)) return motions.remove(this);
    if (this.#sending && pauseUnseen(this, this)) return;
    // After a pause they don't come all at once.
    const seconds = Math.min(clock.delta, 100) / 1000;
    const backX = (this.#lastX - this.x) / (this.scaleX || 1);
    const backY = (this.#lastY - this.y) / (this.scaleY || 1);
    this.#settle();
    this.#move(setting, seconds, backX, backY);
    if (this.#sending && this.displayed) {
      this.#due += setting.rate * seconds;
      for (; this.#due >= 1; this.#due--) {
        const part = Math.random();
        this.emit(backX * part, backY * part);
      }
    }
    this.$redraw();
  }

  #settle() {
    this.#lastX = this.x;
    this.#lastY = this.y;
  }

  #move({ duration, gravity = [0, 0] }: ParticleSetting, seconds: number, backX: number, backY: number) {
    const flying = this.#flying;
    let left = 0;
    for (const one of flying) {
      one.age += seconds / duration;
      if (one.age >= 1) {
        this.#spare.push(one);
        continue;
      }
      one.speedX += gravity[0] * seconds;
      one.speedY += gravity[1] * seconds;
      one.x += one.speedX * seconds + backX;
      one.y += one.speedY * seconds + backY;
      flying[left++] = one;
    }
    flying.length = left;
  }

  override $draw() {
    const setting = this.#setting;
    const texture = setting && files.texture(setting.textureName)?.pixi;
    if (!texture) return;
    const { scale = [1, 1], alpha = [1, 1], lighter } = setting;
    const flying = this.#flying;
    this.$under ??= [];
    while (this.$under.length < flying.length) {
      const piece = new pixi.Sprite({ anchor: 0.5 });
      if (lighter) piece.blendMode = 'add';
      this.$under.push(piece);
    }
    for (let i = 0; i < this.$under.length; i++) {
      const piece = this.$under[i] as Piece;
      const one = flying[i];
      piece.visible = i < flying.length;
      if (!one) continue;
      if (piece.texture !== texture) piece.texture = texture;
      piece.position.set(one.x, one.y);
      piece.rotation = one.turn;
      piece.scale.set(scale[0] + (scale[1] - scale[0]) * one.age);
      piece.alpha = alpha[0] + (alpha[1] - alpha[0]) * one.age;
    }
  }
}
