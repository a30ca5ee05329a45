import { clock } from '../../engine';

/** In ms: a second tap this soon is a slip of the finger. */
const doubleTap = 400;
/** In ms: a reply that takes longer may never come. */
const patience = 10_000;

/** Lets a request that costs something out once, however often the player taps before its reply. */
export class TapGuard {
  private last: { what: unknown; at: number; isAnswered: boolean } | null = null;

  /** Whether the request may go out now. One for something else always may. */
  admits(what: unknown = null): boolean {
    const { last } = this;
    if (last && last.what === what && clock.now - last.at < (last.isAnswered ? doubleTap : patience)) return false;
    this.last = { what, at: clock.now, isAnswered: false };
    return true;
  }

  answered() {
    if (this.last) this.last.isAnswered = true;
  }

  forget() {
    this.last = null;
  }
}
