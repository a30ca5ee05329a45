import { Button } from '../controls/Button';
import { Composite } from '../controls/Composite';
import type { Sprite } from '../nodes/Sprite';
import { TextSprite } from '../text/TextSprite';
import { clock } from '../time/clock';

/** How near each other taps are at the same place. */
export const sameSpot = 40;
/** In ms: for so long after a tap its place is looked at, and so often. */
const watch = { time: 3000, interval: 100 };
/** In ms: so long people tap on without looking, and so long they need to see what has come. */
const blind = { afterTap: 1000, afterChange: 500 };

/** What a tap would hit, as a player sees it. */
interface Subject {
  taker: WeakRef<Sprite>;
  words: string;
}

const amounts = /\d[\d.]*[KkMB万亿兆]?|[+×\s]/g;

/** Without numbers: amounts and countdowns change, gains rise and fade, and the thing stays the same. */
function wordsOf(node: Sprite): string {
  const own = node instanceof TextSprite ? node.$items().map(item => item.text ?? '') : [];
  const parts = node instanceof Composite ? node.$parts : [];
  return [...own, ...[...parts, ...node.$children].filter(child => child.$visible).map(wordsOf)]
    .join('')
    .replace(amounts, '');
}

/**
 * Where the player has just tapped. People tap on without looking, and whatever comes there meanwhile (a window, the
 * next row of a list, another word on the button) is new to them for a moment.
 */
export class TappedPlace {
  #x = 0;
  #y = 0;
  #tappedAt = 0;
  #subject: Subject | null = null;
  /** Until then, what lies there hasn't been noticed. */
  #newUntil = 0;
  /** The tap has led to another screen. */
  leadsAway = false;

  /** `pathAt` has the node that a tap would hit, and all that it lies in. */
  constructor(private pathAt: (x: number, y: number) => Sprite[]) {}

  /** Whether a tap there would hit what the player can't have noticed. */
  isNew(x: number, y: number): boolean {
    if (!this.#subject || Math.hypot(x - this.#x, y - this.#y) >= sameSpot) return false;
    this.#look();
    return clock.now < this.#newUntil;
  }

  tap(x: number, y: number) {
    if (!this.isNew(x, y)) {
      this.#newUntil = 0;
      this.leadsAway = false;
    }
    this.#x = x;
    this.#y = y;
    this.#tappedAt = clock.now;
    this.#subject = this.#find();
    clock.every(watch.interval, this, this.#look);
  }

  forget() {
    this.#subject = null;
    clock.stopAll(this);
  }

  #find(): Subject {
    const path = this.pathAt(this.#x, this.#y);
    const taker = path[0];
    const thing = path.find(node => node.$watcher || node.isOneThing) ?? (taker instanceof Button ? taker : null);
    return { taker: new WeakRef(taker), words: thing ? wordsOf(thing) : '' };
  }

  #look() {
    if (!this.#subject) return;
    if (clock.now - this.#tappedAt > watch.time) return this.forget();
    const found = this.#find();
    if (found.taker.deref() === this.#subject.taker.deref() && found.words === this.#subject.words) return;
    this.#subject = found;
    this.#newUntil = Math.max(this.#tappedAt + blind.afterTap, clock.now + blind.afterChange);
  }
}
