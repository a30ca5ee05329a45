import { Events } from '../base/events';
import type { MiniGamePlatform, PublisherClass } from './miniGamePlatform';

/** What a native shell puts on the global object as `shell`. Its back key comes as the document's "backbutton". */
interface Shell {
  platform: 'android' | 'ios';
  /** Calls a method of a native class with a text. */
  call(className: string, method: string, text: string): void;
  /** Moves the bar of the shell's own start picture. */
  progress?(percent: number): void;
  openUrl(address: string): void;
}

/** A class of the shell's own code. */
export interface NativeClass {
  call(method: string, text: string): void;
}

/** What a host may put on the global object. */
type World = Partial<Window> & { shell?: Shell; wx?: MiniGamePlatform; GameRalo?: PublisherClass };

const world = globalThis as unknown as World;

/** What carries the game: a browser, a mini-game platform or a native shell. What a host lacks is null. */
class Host extends Events {
  declare readonly $events: { hide: []; show: []; back: []; online: [] };

  kind: 'browser' | 'minigame' | 'shell';
  isAndroid: boolean;
  isIos: boolean;
  width: number;
  height: number;
  /** The mini-game platform's own functions. */
  wx: MiniGamePlatform | null;
  /** The publisher's functions on the mini-game platform. */
  publisher: PublisherClass | null;
  private shell: Shell | null;

  constructor() {
    super();
    this.detect();
    if (typeof document === 'undefined') return;
    document.addEventListener('visibilitychange', () => this.event(document.hidden ? 'hide' : 'show'));
    document.addEventListener('backbutton', () => this.event('back'));
    addEventListener('resize', () => this.measure());
    addEventListener('online', () => this.event('online'));
  }

  /** Looks anew at what the global object offers. */
  detect() {
    const agent: string = world.navigator?.userAgent ?? '';
    this.shell = world.shell ?? null;
    this.wx = world.wx?.login ? world.wx : null;
    this.publisher = world.GameRalo ?? null;
    this.kind = this.shell ? 'shell' : this.wx ? 'minigame' : 'browser';
    this.isAndroid = this.shell ? this.shell.platform === 'android' : /android/i.test(agent);
    this.isIos = this.shell ? this.shell.platform === 'ios' : /iphone|ipad|ipod/i.test(agent);
    this.measure();
  }

  native(className: string): NativeClass | null {
    const { shell } = this;
    return shell && { call: (method, text) => shell.call(className, method, text) };
  }

  shellProgress(percent: number) {
    this.shell?.progress?.(percent);
  }

  openUrl(address: string) {
    if (!/^https?:\/\//i.test(address)) return;
    if (this.shell) this.shell.openUrl(address);
    else world.open?.(address, '_blank', 'noopener');
  }

  /** Makes a function callable from outside, by its name on the global object. */
  expose(name: string, fn: Function) {
    Object.assign(world, { [name]: fn });
  }

  /** Tells of every uncaught error; the host still handles it in its own way. */
  onError(hook: (message: string, source: string, line: number, column: number, error: unknown) => void) {
    world.addEventListener?.('error', (e: ErrorEvent) => hook(e.message, e.filename, e.lineno, e.colno, e.error));
    world.addEventListener?.('unhandledrejection', ({ reason }: PromiseRejectionEvent) =>
      hook(String(reason?.message ?? reason), '', 0, 0, reason),
    );
  }

  private measure() {
    this.width = world.innerWidth ?? 720;
    this.height = world.innerHeight ?? 1280;
  }
}

export const host = new Host();
