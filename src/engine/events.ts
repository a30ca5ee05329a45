import type { PointerType, TapEvent } from './tap';

/** A Handler or a plain function: whatever the engine calls back. */
export type Fn<A extends any[] = []> = Handler | ((...values: A) => void);

/** A method with its caller and bound arguments, which come before the values of the call. */
export class Handler {
  /** With `once` it runs one time at most. */
  constructor(
    public caller: any,
    public method: Function | null,
    public args: any[] | null = null,
    public once = false,
  ) {}

  run(...values: any[]): any {
    const { caller, method, args } = this;
    if (!method) return undefined;
    if (this.once) this.release();
    return method.apply(caller, args ? [...args, ...values] : values);
  }

  /** Never runs again; twice is harmless. */
  release() {
    this.caller = this.method = this.args = null;
  }
}

/** Runs a callback, if there is one. When it throws, the error is reported and the caller goes on. */
export function call(fn: Fn<any> | null | undefined, ...values: any[]): any {
  if (!fn) return undefined;
  try {
    return fn instanceof Handler ? fn.run(...values) : fn(...values);
  } catch (error) {
    report(error);
  }
}

/** While tests run, errors wait here for the next step of the clock. */
let caught: unknown[] | null = null;

/** Throws an error outside every loop, so that it stops nothing and still reaches the page's error hook. */
export function report(error: unknown) {
  if (caught) caught.push(error);
  else
    setTimeout(() => {
      throw error;
    });
}

/** For tests: from now on `throwCaught` throws what callbacks have thrown. */
export function catchErrors() {
  caught = [];
}

export function throwCaught() {
  if (!caught?.length) return;
  const errors = caught;
  caught = [];
  throw errors.length === 1 ? errors[0] : new AggregateError(errors, errors.map(String).join('\n'));
}

/** Pointer events bring a TapEvent; all others the data of `event`. */
export type Listener<C, T> = T extends PointerType ? (this: C, e: TapEvent) => void : (this: C, ...data: any[]) => void;

interface Entry {
  caller: any;
  listener: Function;
  args: any[] | null;
  once: boolean;
  gone: boolean;
}

/**
 * Listeners by event name.
 *
 * There is one registration per type, caller and listener: pass `this, this.onTap`, never a fresh arrow or `bind`.
 * Registering again keeps the place and takes the new arguments. `once` never weakens an `on`; a later `on` makes a
 * `once` permanent.
 */
export class Events {
  /** undefined: none yet; null: closed for good. */
  $listeners: Map<string, Entry[]> | null | undefined = undefined;

  /**
   * `args` come before the event's own data. A listener whose parameters are not the event's needs them, if only `[]`:
   * `on('click', this, this.turnPage, [1])`.
   */
  on<C, T extends string>(type: T, caller: C, listener: Listener<C, T>): this;
  on<C>(type: string, caller: C, listener: (this: C, ...values: any[]) => void, args: any[] | null): this;
  on(type: string, caller: any, listener: Function, args: any[] | null = null): this {
    return this.#add(type, caller, listener, args, false);
  }

  /** Like `on`, for one time. */
  once<C, T extends string>(type: T, caller: C, listener: Listener<C, T>): this;
  once<C>(type: string, caller: C, listener: (this: C, ...values: any[]) => void, args: any[] | null): this;
  once(type: string, caller: any, listener: Function, args: any[] | null = null): this {
    return this.#add(type, caller, listener, args, true);
  }

  /** With `onceOnly`, a permanent registration stays. */
  off(type: string, caller: any, listener: Function, onceOnly = false): this {
    const list = this.$listeners?.get(type);
    const entry = list?.find(e => e.caller === caller && e.listener === listener);
    if (entry && (entry.once || !onceOnly)) this.#remove(type, entry);
    return this;
  }

  /** Ends all listeners of a type, or all there are. */
  offAll(type: string | null = null): this {
    const map = this.$listeners;
    if (!map) return this;
    for (const [key, list] of map) {
      if (type !== null && key !== type) continue;
      for (const entry of list) entry.gone = true;
      map.delete(key);
    }
    return this;
  }

  /** Ends all listeners of these callers. */
  offCallers(callers: ReadonlySet<any>): this {
    for (const [type, list] of this.$listeners ?? []) {
      for (const entry of list) if (callers.has(entry.caller)) this.#remove(type, entry);
    }
    return this;
  }

  /**
   * Calls the listeners at once, in the order of registration; true when there was one. An array spreads into
   * arguments, null and undefined add none; one array goes out as `[list]`. Listeners removed meanwhile no longer run,
   * added ones wait for the next event.
   */
  event(type: string, data?: any): boolean {
    const list = this.$listeners?.get(type);
    if (!list?.length) return false;
    const values = data == null ? [] : Array.isArray(data) ? data : [data];
    // Removing replaces the list and adding appends to it, so the first `count` entries stay what they are.
    const count = list.length;
    for (let i = 0; i < count; i++) {
      const entry = list[i];
      if (entry.gone) continue;
      if (entry.once) this.#remove(type, entry);
      try {
        entry.listener.apply(entry.caller, entry.args ? [...entry.args, ...values] : values);
      } catch (error) {
        report(error);
      }
    }
    return true;
  }

  hasListener(type: string): boolean {
    return !!this.$listeners?.get(type)?.length;
  }

  /** Ends all listeners and takes no new ones. */
  $close() {
    this.offAll();
    this.$listeners = null;
  }

  #add(type: string, caller: any, listener: Function, args: any[] | null, once: boolean): this {
    if (this.$listeners === null) return this;
    this.$listeners ??= new Map();
    const list = this.$listeners.get(type);
    const entry = { caller, listener, args, once, gone: false };
    const old = list?.find(e => e.caller === caller && e.listener === listener);
    if (old) {
      old.args = args;
      old.once &&= once;
    } else if (list) list.push(entry);
    else this.$listeners.set(type, [entry]);
    return this;
  }

  #remove(type: string, entry: Entry) {
    entry.gone = true;
    const rest = this.$listeners!.get(type)!.filter(e => e !== entry);
    if (rest.length) this.$listeners!.set(type, rest);
    else this.$listeners!.delete(type);
  }
}
