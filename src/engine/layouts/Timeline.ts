import { Events } from '../base/events';
import type { Sprite } from '../nodes/Sprite';
import { clock, motions } from '../time/clock';
import { type Ease, easing } from '../time/easing';
import { pauseUnseen } from '../time/pauseUnseen';

/** A layout's animation: key frames of the nodes that have a `compId`. */
export interface LayoutAnimation {
  name: string;
  /** Frames a second. */
  frameRate: number;
  nodes: { target: number; keyframes: Record<string, KeyFrame[]> }[];
}

export interface KeyFrame {
  /** The number of the frame. */
  index: number;
  value: unknown;
  /** Moves on to the next key frame's value. */
  tween?: boolean;
  /** An `Ease` by name; any other name is linear. */
  tweenMethod?: string;
}

interface Track {
  node: Record<string, unknown>;
  key: string;
  frames: KeyFrame[];
}

/** Plays an animation of a layout. Event 'complete' after every pass. Ends with the node that it belongs to. */
export class Timeline extends Events {
  declare readonly $events: { complete: [] };

  #tracks: Track[] = [];
  #length = 0;
  #rate: number;
  #begin = 0;
  #loop = false;
  #playing = false;

  constructor(
    animation: LayoutAnimation,
    private owner: Sprite,
    find: (compId: number) => object | undefined,
  ) {
    super();
    this.#rate = animation.frameRate || 24;
    for (const { target, keyframes } of animation.nodes) {
      const node = find(target);
      for (const [key, frames] of Object.entries(keyframes)) {
        if (!node || !frames.length) continue;
        this.#tracks.push({ node: node as Track['node'], key, frames });
        this.#length = Math.max(this.#length, frames[frames.length - 1].index);
      }
    }
  }

  /** Frames. */
  get length(): number {
    return this.#length;
  }

  get isPlaying(): boolean {
    return this.#playing;
  }

  /** `start` is the first frame of the first pass. */
  play(start = 0, loop = false) {
    this.#begin = clock.now - (start * 1000) / this.#rate;
    this.#loop = loop;
    this.#playing = true;
    this.#show(start);
    motions.add(this);
  }

  /** Leaves everything where it is. */
  stop() {
    this.#playing = false;
    motions.remove(this);
  }

  $tick() {
    if (!this.#playing || this.owner.destroyed) return this.stop();
    if (this.#loop && !this.hasListener('complete') && pauseUnseen(this, this.owner)) return;
    const frame = ((clock.now - this.#begin) * this.#rate) / 1000;
    this.#show(Math.min(frame, this.#length));
    if (frame < this.#length) return;
    if (this.#loop) this.#begin = clock.now;
    else this.stop();
    this.event('complete');
  }

  #show(frame: number) {
    for (const { node, key, frames } of this.#tracks) {
      const value = valueAt(frames, frame);
      if (node[key] !== value) node[key] = value;
    }
  }
}

function valueAt(frames: KeyFrame[], frame: number) {
  let i = 0;
  while (i + 1 < frames.length && frames[i + 1].index <= frame) i++;
  const { index, value, tween, tweenMethod } = frames[i];
  const next = frames[i + 1];
  if (!tween || !next || typeof value !== 'number' || frame <= index) return value;
  const part = (frame - index) / (next.index - index);
  return value + (Number(next.value) - value) * easing(tweenMethod as Ease)(part);
}
