/** A Handler or a plain function: whatever the engine calls back. */
export type Fn<A extends unknown[] = []> = Handler | ((...values: A) => void);

/** A method with its caller and bound arguments, which come before the values of the call. */
export class Handler {
  /** With `once` it runs one time at most. */
  constructor(
    public caller: unknown,
    public method: Function | null,
    public args: unknown[] | null = null,
    public once = false,
  ) {}

  run(...values: unknown[]): unknown {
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
export function call<Result>(
  fn: Handler | ((...values: never) => Result) | null | undefined,
  ...values: unknown[]
): Result | undefined {
  if (!fn) return undefined;
  try {
    return fn instanceof Handler ? (fn.run(...values) as Result) : Reflect.apply(fn, undefined, values);
  } catch (error) {
    report(error);
    return undefined;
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

/** Something with events `E`: their names, each with the list of values that it brings. */
interface Source<E> {
  readonly $events: E;
}

/** The values of an event: its name may carry them itself, as the keys of the bus do. */
type Payload<E, T extends keyof E> = Extract<T extends { $payload: infer P } ? P : E[T], unknown[]>;

/** How values are sent: as their list, or a single one as it is, unless it is an array or null. */
type Sent<P extends unknown[]> = P | ([P[0]] extends P ? Exclude<P[0], readonly unknown[] | null> : never);

/** What `event` takes after the name. */
export type EventData<P extends unknown[]> = [] extends P ? [data?: Sent<P>] : [data: Sent<P>];

/** An empty list of bound arguments is an error: leave it out. */
type NotEmpty = { 0: unknown };

interface Entry {
  caller: unknown;
  listener: Function;
  args: unknown[] | undefined;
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
  /** For the compiler only. A subclass declares its events here, each with the list of values that it brings. */
  declare readonly $events: object;
  /** undefined: none yet; null: closed for good. */
  $listeners: Map<string, Entry[]> | null | undefined = undefined;

  /** `args` come before the event's own values: `on('click', this, this.turnPage, [1])`. */
  on<E, T extends keyof E, C, const A extends unknown[] = []>(
    this: Source<E>,
    type: T,
    caller: C,
    listener: NoInfer<(this: C, ...values: [...A, ...Payload<E, T>]) => void>,
    args?: A & NotEmpty,
  ): this;
  on(type: string, caller: unknown, listener: Function, args?: unknown[]): this {
    return this.#add(type, caller, listener, args, false);
  }

  /** Like `on`, for one time. */
  once<E, T extends keyof E, C, const A extends unknown[] = []>(
    this: Source<E>,
    type: T,
    caller: C,
    listener: NoInfer<(this: C, ...values: [...A, ...Payload<E, T>]) => void>,
    args?: A & NotEmpty,
  ): this;
  once(type: string, caller: unknown, listener: Function, args?: unknown[]): this {
    return this.#add(type, caller, listener, args, true);
  }

  /** With `onceOnly`, a permanent registration stays. */
  off<E>(this: Source<E>, type: keyof E, caller: unknown, listener: Function, onceOnly?: boolean): this;
  off(type: string, caller: unknown, listener: Function, onceOnly = false): this {
    const list = this.$listeners?.get(type);
    const entry = list?.find(e => e.caller === caller && e.listener === listener);
    if (entry && (entry.once || !onceOnly)) this.#remove(type, entry);
    return this;
  }

  /** Ends all listeners of a type, or all there are. */
  offAll<E>(this: Source<E>, type?: keyof E | null): this;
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
  offCallers(callers: ReadonlySet<unknown>): this {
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
  event<E, T extends keyof E>(this: Source<E>, type: T, ...data: EventData<Payload<E, T>>): boolean;
  event(type: string, data?: unknown): boolean {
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

  hasListener<E>(this: Source<E>, type: keyof E): boolean;
  hasListener(type: string): boolean {
    return !!this.$listeners?.get(type)?.length;
  }

  /** Ends all listeners and takes no new ones. */
  $close() {
    this.offAll();
    this.$listeners = null;
  }

  #add(type: string, caller: unknown, listener: Function, args: unknown[] | undefined, once: boolean): this {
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
