/**
 * The game's time. One frame runs, in this order: arrivals (`arrive`), timers that are due, tweens, per-frame calls,
 * animations, later calls, drawing. Nothing started during a frame runs in that frame, later calls excepted.
 */
import { report, throwCaught } from '../base/events';

type Method<C> = (this: C, ...args: never[]) => void;
type Kind = 'once' | 'repeat' | 'later';

interface Entry {
  caller: unknown;
  method: Function;
  args: unknown[] | null;
  kind: Kind;
  /** Milliseconds, or frames for entries of `perFrame`. */
  period: number;
  due: number;
  /** The frame in which it was started. */
  born: number;
  /** For entries of `later`: they stay in the table until the frame ends, so that each runs once a frame. */
  ran: boolean;
  gone: boolean;
  owner: Timers;
}

let now = Date.now();
let delta = 0;
let frame = 0;

/** All entries by caller, whatever they wait for. */
const table = new Map<unknown, Entry[]>();
let timed: Entry[] = [];
let perFrame: Entry[] = [];
let laters: Entry[] = [];
let drawing: (() => void) | null = null;
let arrivals: (() => void)[] = [];

/**
 * Starts methods after a while. All Timers share one time and one table, in which caller and method are the key: pass
 * `this, this.tick`, never a fresh arrow. One-shot, repeating and later entries of a pair live side by side.
 *
 * `node.timer` ends with its node and is right for all that belongs to a screen; `clock` outlives it. Timers of hidden
 * and removed nodes go on.
 */
export class Timers {
  #started = new Set<Entry>();
  #closed = false;

  /** Milliseconds. Starts at the wall clock, stands still during a frame and never runs backwards. */
  get now() {
    return now;
  }

  /** Milliseconds since the frame before. */
  get delta() {
    return delta;
  }

  /** The number of the frame. */
  get frame() {
    return frame;
  }

  /** Once, after `ms`; replaces the pending one-shots of the pair. 0 means the next frame. */
  after<C>(ms: number, caller: C, method: Method<C>, args: unknown[] | null = null) {
    end(caller, method, 'once');
    this.#start('once', timed, ms, now + ms, caller, method, args);
  }

  /** Once, after `ms`, beside the pending one-shots of the pair. */
  another<C>(ms: number, caller: C, method: Method<C>, args: unknown[] | null = null) {
    this.#start('once', timed, ms, now + ms, caller, method, args);
  }

  /** Every `ms`, at most once a frame and without catching up; replaces the repeating entry of the pair. */
  every<C>(ms: number, caller: C, method: Method<C>, args: unknown[] | null = null) {
    end(caller, method, 'repeat');
    this.#start('repeat', timed, ms, now + ms, caller, method, args);
  }

  /** Like `after`, counted in frames. */
  afterFrames<C>(n: number, caller: C, method: Method<C>, args: unknown[] | null = null) {
    end(caller, method, 'once');
    this.#start('once', perFrame, n, frame + n, caller, method, args);
  }

  /** Like `every`, counted in frames. */
  everyFrames<C>(n: number, caller: C, method: Method<C>, args: unknown[] | null = null) {
    end(caller, method, 'repeat');
    this.#start('repeat', perFrame, Math.max(1, n), frame + n, caller, method, args);
  }

  /**
   * Once, before the next drawing; during a frame, still in that frame, but each pair once a frame. Asked for again, it
   * keeps its place and takes the new arguments.
   */
  later<C>(caller: C, method: Method<C>, args: unknown[] | null = null) {
    const pending = table.get(caller)?.find(e => e.method === method && e.kind === 'later' && !e.ran);
    if (pending) pending.args = args;
    else this.#start('later', laters, 0, 0, caller, method, args);
  }

  /** Ends every entry of the pair, also those started elsewhere. */
  stop(caller: unknown, method: Function) {
    end(caller, method);
  }

  /** Ends every entry of the caller. */
  stopAll(caller: unknown) {
    end(caller);
  }

  /** Ends everything started through this object so far. */
  end() {
    for (const entry of this.#started) remove(entry);
  }

  /** Ends everything and starts nothing more. */
  $close() {
    this.end();
    this.#closed = true;
  }

  $forget(entry: Entry) {
    this.#started.delete(entry);
  }

  #start(
    kind: Kind,
    list: Entry[],
    period: number,
    due: number,
    caller: unknown,
    method: Function,
    args: unknown[] | null,
  ) {
    if (this.#closed) return;
    const entry = { caller, method, args, kind, period, due, born: frame, ran: false, gone: false, owner: this };
    list.push(entry);
    this.#started.add(entry);
    const own = table.get(caller);
    if (own) own.push(entry);
    else table.set(caller, [entry]);
  }
}

function remove(entry: Entry) {
  if (entry.gone) return;
  entry.gone = true;
  entry.owner.$forget(entry);
  const own = table.get(entry.caller)!;
  if (own.length === 1) table.delete(entry.caller);
  else own.splice(own.indexOf(entry), 1);
}

function end(caller: unknown, method?: Function, kind?: Kind) {
  const own = table.get(caller);
  if (!own) return;
  for (const entry of own.slice())
    if ((!method || entry.method === method) && (!kind || entry.kind === kind)) remove(entry);
}

function fire(entry: Entry) {
  try {
    entry.method.apply(entry.caller, entry.args ?? []);
  } catch (error) {
    report(error);
  }
}

/** Runs what is due in a list, in the order of starting, and returns what stays in it. */
function runDue(list: Entry[], time: number, tolerance: number): Entry[] {
  const count = list.length;
  let ended = 0;
  for (let i = 0; i < count; i++) {
    const entry = list[i];
    if (entry.gone) ended++;
    else if (entry.born < frame && time >= entry.due - tolerance) {
      if (entry.kind === 'once') {
        remove(entry);
        ended++;
      } else {
        entry.due += entry.period;
        if (entry.due <= time) entry.due = time + entry.period;
      }
      fire(entry);
    }
  }
  return ended ? list.filter(entry => !entry.gone) : list;
}

function runLaters() {
  const ran: Entry[] = [];
  for (let i = 0; i < laters.length; i++) {
    const entry = laters[i];
    if (entry.gone) continue;
    // A pair that runs already and asks again has its turn in the next frame.
    if (table.get(entry.caller)!.some(e => e.ran && e.method === entry.method)) continue;
    entry.ran = true;
    ran.push(entry);
    fire(entry);
  }
  for (const entry of ran) remove(entry);
  laters = laters.filter(entry => !entry.gone);
}

/** What has a turn in each frame: a tween, an animation. */
export interface Player {
  $tick(): void;
}

/** Players in the order in which they were started. One that is added during a frame waits for the next. */
export class Players {
  #list: { player: Player; born: number; gone: boolean }[] = [];
  #entries = new Map<Player, { gone: boolean }>();

  add(player: Player) {
    if (this.#entries.has(player)) return;
    const entry = { player, born: frame, gone: false };
    this.#entries.set(player, entry);
    this.#list.push(entry);
  }

  remove(player: Player) {
    const entry = this.#entries.get(player);
    if (!entry) return;
    entry.gone = true;
    this.#entries.delete(player);
  }

  run() {
    const list = this.#list;
    const count = list.length;
    for (let i = 0; i < count; i++) {
      const entry = list[i];
      if (entry.gone || entry.born === frame) continue;
      try {
        entry.player.$tick();
      } catch (error) {
        report(error);
      }
    }
    if (list.length > this.#entries.size) this.#list = list.filter(entry => !entry.gone);
  }

  get any() {
    return this.#entries.size > 0;
  }

  clear() {
    for (const player of [...this.#entries.keys()]) this.remove(player);
    this.#list = [];
  }
}

/** Tweens and sequences; they run before the per-frame calls. */
export const tweens = new Players();
/** Frame animations, layout animations, skeletons, particles; they run after the per-frame calls. */
export const motions = new Players();
/** Contents that scroll. They move with each refresh of the screen, also between frames, so that they run smoothly. */
export const scrolling = new Players();

/**
 * For whatever comes from outside (socket events, finished loads, HTTP answers): runs at the start of the next frame,
 * oldest first.
 */
export function arrive(arrival: () => void) {
  arrivals.push(arrival);
}

/** Sets what ends each frame. */
export function setDrawing(draw: (() => void) | null) {
  drawing = draw;
}

/** One frame, `ms` after the one before. */
export function runFrame(ms: number, isDrawn = true) {
  delta = Math.max(0, ms);
  now += delta;
  frame++;
  const arrived = arrivals;
  arrivals = [];
  for (const arrival of arrived) {
    try {
      arrival();
    } catch (error) {
      report(error);
    }
  }
  timed = runDue(timed, now, 2);
  tweens.run();
  perFrame = runDue(perFrame, frame, 0);
  motions.run();
  scrolling.run();
  runLaters();
  if (isDrawn) drawing?.();
}

/** A refresh of the screen between two frames: only what scrolls moves on. */
export function runRefresh() {
  if (!scrolling.any) return;
  scrolling.run();
  runLaters();
  drawing?.();
}

/** For tests: nothing waits any more, and time starts again. */
export function resetClock(time: number) {
  for (const caller of [...table.keys()]) end(caller);
  timed = [];
  perFrame = [];
  laters = [];
  arrivals = [];
  tweens.clear();
  motions.clear();
  scrolling.clear();
  now = time;
  delta = 0;
}

class Clock extends Timers {
  /** For tests: one frame. Throws what callbacks have thrown since the last step. */
  step(ms = 33, isDrawn = true) {
    runFrame(ms, isDrawn);
    throwCaught();
  }

  /** For tests: frames until `ms` have passed. */
  run(ms: number) {
    for (let left = ms; left > 0; left -= 33) this.step(Math.min(left, 33));
  }
}

/** The timers that outlive every screen. */
export const clock = new Clock();

/** For tests: for whom timers wait. */
export const timerCallers = (): unknown[] => [...table.keys()];

/** For tests: how many timers wait. */
export const countTimers = () => [...table.values()].flat().length;
