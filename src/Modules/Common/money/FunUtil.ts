import type { Fn } from '../../../engine';

export class FunUtil {
  /** Pays with bound diamonds, then goes on. The bag puts its own rule here; before that nothing happens. */
  static UseBindDiamond: (diamond: number, handler: Fn) => void = () => {};
}
