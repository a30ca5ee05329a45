import { type Bytes, stage } from '../../engine';
import { StringUtil } from './StringUtil';

/** Switches for developers, and the log. */
export class Debug {
  /** The start-up settings say whether anything is logged; a missing value leaves the log on. */
  static IsShowLog: boolean | number | null | undefined = true;
  /** In the shells: the server list and the settings of the test servers. */
  static IsDev = false;
  /** A browser counts as the mini-game host. */
  static LocalDev = false;
  /** Payments go to the test environment. */
  static PayDev = false;
  static IsEngineTestShell = false;
  static timeStr = '';
  static logFunc: ((...args: unknown[]) => void) | null = null;

  static Log(msg: unknown, ...extra: unknown[]) {
    if (Debug.IsShowLog == false) return;
    const line = StringUtil.format('({0}{1}{2}', Debug.GetCurTime(), Debug.getStack(), msg);
    stage.event('LogView_Event', line);
    console.log(line, ...extra);
  }

  /** Ends with `false`, as on-screen consoles of phones read the last value as a switch for colours. */
  static logWarn(msg: unknown, ...extra: unknown[]) {
    if (Debug.IsShowLog == false) return;
    console.warn(StringUtil.format('({0}{1}', Debug.getStack(), msg), ...extra, false);
  }

  static logError(msg: unknown, ...extra: unknown[]) {
    if (Debug.IsShowLog == false) return;
    console.error(StringUtil.format('({0}{1}', Debug.getStack(), msg), ...extra, false);
  }

  static GetCurTime(): string {
    const now = new Date();
    const parts = [now.getHours(), now.getMinutes(), now.getSeconds()];
    Debug.timeStr = `${parts.map(part => String(part).padStart(2, '0')).join(':')}  `;
    return Debug.timeStr;
  }

  /** File, line and column of whoever called the log. */
  static getStack(): string {
    const line = new Error().stack?.split('\n')[3] ?? '';
    return line.slice(line.lastIndexOf('/') + 1).replace(/\?[^:]*/, '');
  }

  static ShowFPS(on: boolean) {
    stage.stats(on);
  }

  static ShowByteBuffer(buffer: Bytes) {
    Debug.ShowByteArry(buffer.bytes);
  }

  static ShowByteArry(bytes: ArrayLike<number>) {
    Debug.Log(`${bytes.length} bytes=${Array.from(bytes, byte => `${byte & 255} `).join('')}`);
  }

  /** Puts the console itself under the switch. */
  static SetLogFunc() {
    Debug.logFunc ??= console.log.bind(console);
    console.log = Debug.MyLog;
  }

  static MyLog(...args: unknown[]) {
    if (Debug.IsShowLog) Debug.logFunc?.(...args);
  }
}
