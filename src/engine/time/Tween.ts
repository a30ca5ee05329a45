import { call, Events, type Fn } from '../base/events';
import type { Sprite } from '../nodes/Sprite';
import { clock, tweens } from './clock';
import { type Ease, easing } from './easing';
import { pauseUnseen } from './pauseUnseen';

type Values = Record<string, number | string>;

/** Moves some properties of a target from their present values to new ones. */
class Move {
  /** The properties that it still moves: one that starts later takes over those that both have. */
  #ways: { key: string; from: number | string; to: number | string }[] = [];
  started = false;

  constructor(
    readonly target: object,
    readonly values: Values,
    readonly owner: { stop(): void },
  ) {}

  start() {
    this.started = true;
    const { target, values } = this;
    for (const other of moves.get(target) ?? [])
      if (other !== this) other.#ways = other.#ways.filter(way => !(way.key in values));
    this.#ways = Object.keys(values).map(key => ({
      key,
      from: (target as Values)[key] ?? values[key],
      to: values[key],
    }));
  }

  /** `part` runs from 0 to 1, and with some curves beyond. */
  apply(part: number) {
    for (const { key, from, to } of this.#ways)
      (this.target as Values)[key] = part === 1 ? to : between(from, to, part);
  }
}

const isGone = (target: { destroyed?: boolean }) => target.destroyed;

/** What moves, by target. */
const moves = new Map<object, Set<Move>>();

function enter(move: Move) {
  const own = moves.get(move.target);
  if (own) own.add(move);
  else moves.set(move.target, new Set([move]));
}

function leave(move: Move) {
  const own = moves.get(move.target);
  if (own?.delete(move) && !own.size) moves.delete(move.target);
}

function between(from: number | string, to: number | string, part: number): number | string {
  if (typeof to === 'number') return Number(from) + (to - Number(from)) * part;
  const a = channels(from);
  const b = channels(to);
  if (!a || !b) return to;
  const mixed = a.map((v, i) => Math.round(Math.min(255, Math.max(0, v + (b[i] - v) * part))));
  return `#${mixed.map(v => v.toString(16).padStart(2, '0')).join('')}`;
}

const names: Record<string, string> = { white: '#ffffff', black: '#000000', red: '#ff0000', yellow: '#ffff00' };

function channels(color: number | string): number[] | null {
  const text = names[color] ?? String(color);
  const hex = text.length === 4 ? text.replace(/[^#]/g, '$&$&') : text;
  return /^#[0-9a-f]{6}$/i.test(hex) ? [1, 3, 5].map(i => Number.parseInt(hex.slice(i, i + 2), 16)) : null;
}

interface TweenOptions {
  /** 'linear' unless given. */
  ease?: Ease;
  /** Milliseconds before it begins. */
  delay?: number;
  done?: Fn;
  /** After each step. */
  step?: Fn;
  /** Stops all older tweens of the target. */
  replace?: boolean;
}

/**
 * Moves properties of a node, or of any object, through their setters. Values are numbers or colours.
 *
 * Tweens of one target run side by side. One that begins (after its delay) takes its properties over from the others,
 * whose `done` still runs on time. They run on for hidden and removed nodes and stop with a destroyed one.
 */
export class Tween {
  #move: Move | null = null;
  #ms = 0;
  #begin = 0;
  #curve = easing();
  #options: TweenOptions = {};
  #back = false;
  #pausedAt: number | null = null;

  static to(target: object, values: object, ms: number, options?: TweenOptions): Tween {
    return new Tween().to(target, values, ms, options);
  }

  /** Jumps to the values at once and moves back to where it was. */
  static from(target: object, values: object, ms: number, options?: TweenOptions): Tween {
    return new Tween().from(target, values, ms, options);
  }

  /** Stops all tweens and sequences that move the target. */
  static stopAll(target: object | null) {
    if (target) for (const move of [...(moves.get(target) ?? [])]) move.owner.stop();
  }

  /** On a kept Tween: ends what it did, and starts afresh. */
  to(target: object, values: object, ms: number, options: TweenOptions = {}): this {
    return this.#play(target, values, ms, options, false);
  }

  from(target: object, values: object, ms: number, options: TweenOptions = {}): this {
    return this.#play(target, values, ms, options, true);
  }

  /** Leaves everything where it is; `done` does not run. */
  stop() {
    if (!this.#move) return;
    leave(this.#move);
    tweens.remove(this);
    this.#move = null;
    this.#pausedAt = null;
  }

  /** Jumps to the end and runs `done`; harmless when idle. */
  complete() {
    const move = this.#move;
    if (!move) return;
    if (!move.started) move.start();
    const { step, done } = this.#options;
    move.apply(this.#back ? 0 : 1);
    // A setter may have stopped it, or started it afresh.
    if (this.#move !== move) return;
    this.stop();
    call(step);
    call(done);
  }

  pause() {
    if (!this.#move || this.#pausedAt !== null) return;
    this.#pausedAt = clock.now;
    tweens.remove(this);
  }

  /** Goes on over the time that remained. */
  resume() {
    if (this.#pausedAt === null) return;
    this.#begin += clock.now - this.#pausedAt;
    this.#pausedAt = null;
    tweens.add(this);
  }

  /** True from its start, delay included, until it ends, stops or pauses. */
  get running(): boolean {
    return !!this.#move && this.#pausedAt === null;
  }

  $tick() {
    const time = clock.now - this.#begin;
    if (time < 0) return;
    const move = this.#move!;
    if (!move.started) move.start();
    // Not `time >= ms`: it must also end when `ms` is NaN, as for a distance of 0 at a speed of 0.
    if (!(time < this.#ms)) return this.complete();
    const part = this.#curve(time / this.#ms);
    move.apply(this.#back ? 1 - part : part);
    if (this.#move === move) call(this.#options.step);
  }

  #play(target: object, values: object, ms: number, options: TweenOptions, back: boolean): this {
    this.stop();
    if (options.replace) Tween.stopAll(target);
    if (isGone(target)) return this;
    const move = new Move(target, values as Values, this);
    this.#move = move;
    this.#ms = ms;
    this.#back = back;
    this.#options = options;
    this.#curve = easing(options.ease);
    this.#begin = clock.now + (options.delay ?? 0);
    enter(move);
    if (back || !options.delay) move.start();
    if (back) move.apply(1);
    tweens.add(this);
    return this;
  }
}

type Step = { target: object; values: Values; ms: number; curve: (t: number) => number } | string;

/**
 * Moves one after the other. Events 'label' (its name) and 'complete' (after each pass). It stops when it would move a
 * destroyed node.
 */
export class Sequence extends Events {
  declare readonly $events: { label: [name: string]; complete: [] };

  #steps: Step[] = [];
  #index = 0;
  #begin = 0;
  #move: Move | null = null;
  #loop = false;
  #playing = false;
  #pausedAt: number | null = null;

  to(target: object, values: object, ms: number, ease?: Ease): this {
    this.#steps.push({ target, values: values as Values, ms, curve: easing(ease) });
    return this;
  }

  /** Sends the event 'label' when the sequence comes by. */
  label(name: string): this {
    this.#steps.push(name);
    return this;
  }

  /** From the first step. */
  play(loop = false): this {
    this.stop();
    this.#loop = loop;
    this.#index = 0;
    this.#begin = clock.now;
    this.#playing = true;
    tweens.add(this);
    return this;
  }

  pause(): this {
    if (!this.#playing || this.#pausedAt !== null) return this;
    this.#pausedAt = clock.now;
    tweens.remove(this);
    return this;
  }

  resume(): this {
    if (this.#pausedAt === null) return this;
    this.#begin += clock.now - this.#pausedAt;
    this.#pausedAt = null;
    tweens.add(this);
    return this;
  }

  /** Leaves everything where it is. */
  stop() {
    if (this.#move) leave(this.#move);
    this.#move = null;
    this.#playing = false;
    this.#pausedAt = null;
    tweens.remove(this);
  }

  /** Stops and drops the steps. */
  reset(): this {
    this.stop();
    this.#steps = [];
    return this;
  }

  destroy() {
    this.reset();
    this.$close();
  }

  $tick() {
    if (!this.#playing) return this.stop();
    // A listener may stop or restart the sequence, which ends this turn.
    let begin = this.#begin;
    while (this.#playing && this.#begin === begin && this.#pausedAt === null) {
      const step = this.#steps[this.#index];
      if (step === undefined) return this.#endPass();
      if (typeof step === 'string') {
        this.#index++;
        this.event('label', step);
        continue;
      }
      if (!this.#move) {
        if (isGone(step.target)) return this.stop();
        this.#move = new Move(step.target, step.values, this);
        enter(this.#move);
        this.#move.start();
      }
      const time = clock.now - begin;
      if (time < step.ms) return this.#move.apply(step.curve(time / step.ms));
      this.#move.apply(1);
      // A setter may have stopped it.
      if (!this.#move) return;
      leave(this.#move);
      this.#move = null;
      this.#index++;
      begin = this.#begin = begin + step.ms;
    }
  }

  /** A new pass begins now: a long pause of the page is not caught up. */
  #endPass() {
    this.#index = 0;
    this.#begin = clock.now;
    if (!this.#loop) this.stop();
    else if (!this.hasListener('complete')) this.#pauseUnseen();
    this.event('complete');
  }

  /** Pauses while its node can't be seen, but only if it does nothing else than move that node. */
  #pauseUnseen() {
    const [first] = this.#steps;
    const node = typeof first === 'object' && '$parent' in first.target ? (first.target as Sprite) : undefined;
    const movesIt = (step: Step) => typeof step === 'object' && step.target === node && !('visible' in step.values);
    if (node && this.#steps.every(movesIt)) pauseUnseen(this, node, tweens);
  }
}
