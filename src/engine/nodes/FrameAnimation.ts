import { files } from '../files/files';
import { clock, motions } from '../time/clock';
import { pauseUnseen } from '../time/pauseUnseen';
import { Picture } from './Picture';

const lists = new Map<string, string[]>();
const none: string[] = [];

/**
 * Shows the pictures of a list one after the other, by the names of atlas members. They are looked up when they show,
 * so the atlas may come later. Event 'complete' after every pass. Playing leaves interval, pivot, scale and visibility
 * alone.
 */
export class FrameAnimation extends Picture {
  declare readonly $events: Picture['$events'] & { complete: [] };

  /** Milliseconds a picture. */
  interval = 100;
  loop = true;
  #names = none;
  #index = 0;
  #playing = false;
  /** When the picture came. */
  #since = 0;

  /** Keeps a list for all animations, under a key. */
  static makeFrames(key: string, names: string[]) {
    lists.set(key, names);
  }

  static hasFrames(key: string): boolean {
    return lists.has(key);
  }

  static clearFrames(key: string) {
    lists.delete(key);
  }

  get index(): number {
    return this.#index;
  }

  get isPlaying(): boolean {
    return this.#playing;
  }

  /** From the picture `start`, through the list of `key` or the one that it has. */
  play(start = 0, loop = true, key?: string) {
    if (key !== undefined) this.#names = lists.get(key) ?? none;
    this.loop = loop;
    this.#index = Math.max(0, Math.min(start, this.#names.length - 1));
    this.#since = clock.now;
    this.#playing = this.#names.length > 0 && !this.destroyed;
    this.#look();
    if (this.#playing) motions.add(this);
    else motions.remove(this);
  }

  /** Keeps the picture that shows. */
  stop() {
    this.#playing = false;
    motions.remove(this);
  }

  /** Empties the node and its list. */
  clear() {
    this.stop();
    this.#names = none;
    this.#index = 0;
    this.#look();
  }

  $tick() {
    if (!this.#playing || this.destroyed) return this.stop();
    if (this.loop && !this.hasListener('complete') && pauseUnseen(this, this)) return;
    const steps = Math.floor((clock.now - this.#since + 2) / Math.max(1, this.interval));
    if (steps < 1) {
      if (!this.$texture) this.#look();
      return;
    }
    const count = this.#names.length;
    const over = this.#index + steps >= count;
    this.#since += steps * this.interval;
    if (!over || this.loop) this.#index = (this.#index + steps) % count;
    else {
      this.#index = count - 1;
      this.stop();
    }
    this.#look();
    if (over) this.event('complete');
  }

  #look() {
    const name = this.#names[this.#index];
    const texture = name ? files.texture(name) : null;
    const old = this.$texture;
    if (texture === old) return;
    this.$texture = texture;
    if (texture?.width === old?.width && texture?.height === old?.height) this.$redraw();
    else this.$resized();
  }
}
