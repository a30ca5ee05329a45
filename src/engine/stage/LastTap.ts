import type { Sprite } from '../nodes/Sprite';
import { clock } from '../time/clock';

/** How near each other taps are at the same place. */
const sameSpot = 40;
/** In ms: taps that follow each other so soon are one, which lasts so long at most. */
const doubleTap = { pause: 400, longest: 1000 };
/** In ms: so long people tap on without looking, and so long it takes to see what has come there. */
const blind = { afterTap: 1000, afterChange: 500 };
/** In ms: for so long after a tap its place is looked at, and so often. */
const watch = { time: 3000, interval: 100 };

/** How players of this game tell things apart. The game says it. */
export const eyes = {
  /** What changes in words while the thing stays the same, such as amounts and countdowns. */
  amounts: /\d+/g,
  /** What the element of a list stands for, where its words may not tell. */
  standsFor: (_element: unknown): unknown => null,
  /** Whether a reply is still to come that may change what lies under the finger. */
  isWaiting: () => false,
};

/**
 * - `meant`: it counts.
 * - `blind`: it hits what had only just come there.
 * - `void`: it clicks nothing, being the second half of a double tap or on a screen that the first tap has led to.
 */
export type TapKind = 'meant' | 'blind' | 'void';

/** What a tap would hit, as a player sees it. */
interface Subject {
  /** Null for a button that is known by what it stands for, in whichever window it lies. */
  taker: WeakRef<Sprite> | null;
  standsFor: unknown;
  words: string;
}

const isSame = (one: Subject, other: Subject) =>
  one.taker?.deref() === other.taker?.deref() && one.standsFor === other.standsFor && one.words === other.words;

/** Whether it shows, or would if nothing covered it. */
function isThere({ taker }: Subject): boolean {
  const node = taker?.deref();
  return taker === null || (!!node?.$visible && node.$shows);
}

function wordsOf(node: Sprite): string {
  return [node.$words, ...node.$children.filter(child => child.$visible).map(wordsOf)].join('');
}

/**
 * The last tap, and its place. People tap on without looking, and whatever comes there meanwhile (a window, the next row
 * of a list, another word on the button) is new to them for a moment.
 */
export class LastTap {
  /** It has done its work: the second half of a double tap would undo or repeat it. */
  isDone = false;
  /** It leads to another screen. */
  leadsAway = false;
  #x = Number.NaN;
  #y = Number.NaN;
  #taker: WeakRef<Sprite> | null = null;
  /** By the finger's time: the first and the last of those that make up this tap. */
  #began = Number.NaN;
  #ended = Number.NaN;
  /** By the clock, as all below. */
  #tappedAt = 0;
  #watchedSince = 0;
  #subject: Subject | null = null;
  /** What the player has tapped there on purpose, and still lies there, if covered: it isn't new when it returns. */
  #known: Subject[] = [];
  /** Until then, what lies there hasn't been noticed. */
  #newUntil = 0;

  /** `pathAt` has the node that a tap would hit, and all that it lies in. */
  constructor(private pathAt: (x: number, y: number) => Sprite[]) {}

  /** Whether a tap there belongs to this one: the second half of a double tap, or the third of three quick ones. */
  goesOn(x: number, y: number, time: number): boolean {
    const isSoon = time - this.#ended < doubleTap.pause && time - this.#began < doubleTap.longest;
    return isSoon && this.#isNear(x, y);
  }

  /** Whether a tap there would hit what the player can't have noticed. `downAt`: when its finger comes down. */
  isBlind(x: number, y: number, downAt = clock.now): boolean {
    const isUnseen = ({ unseenUntil = 0 }: Sprite) => downAt < unseenUntil;
    return this.#isNewHere(x, y) || this.pathAt(x, y).some(isUnseen);
  }

  /** A finger is lifted that came down on `taker`; `time` is the finger's, `downAt` the clock's. */
  next(taker: Sprite, x: number, y: number, time: number, downAt: number): TapKind {
    const isNew = this.#isNewHere(x, y);
    const isBlind = this.isBlind(x, y, downAt);
    this.#tappedAt = this.#watchedSince = clock.now;
    if (this.goesOn(x, y, time) && (this.isDone || this.#hasMadeWay(taker))) {
      this.#ended = time;
      return 'void';
    }
    const isAstray = isNew && this.leadsAway;
    this.#known = this.#isNear(x, y) ? this.#known.filter(isThere) : [];
    this.#x = x;
    this.#y = y;
    this.#taker = new WeakRef(taker);
    this.#began = this.#ended = time;
    this.#subject = this.#find();
    this.isDone = false;
    if (!isNew) {
      this.leadsAway = false;
      this.#newUntil = 0;
    }
    if (!isBlind && !this.#isKnown(this.#subject)) this.#known.push(this.#subject);
    clock.every(watch.interval, this, this.#look);
    return isAstray ? 'void' : isBlind ? 'blind' : 'meant';
  }

  forget() {
    this.#x = this.#y = this.#ended = Number.NaN;
    this.#known = [];
    this.#stopWatching();
  }

  #stopWatching() {
    this.#subject = null;
    this.#newUntil = 0;
    clock.stopAll(this);
  }

  #isNear(x: number, y: number): boolean {
    return Math.hypot(x - this.#x, y - this.#y) < sameSpot;
  }

  #isNewHere(x: number, y: number): boolean {
    if (!this.#isNear(x, y)) return false;
    this.#look();
    return clock.now < this.#newUntil;
  }

  /** Whether something else lies by now where the tap was. Whoever has only missed a button hits it with the next one. */
  #hasMadeWay(taker: Sprite): boolean {
    const first = this.#taker?.deref();
    return taker !== first && this.pathAt(this.#x, this.#y)[0] !== first;
  }

  #find(): Subject {
    const path = this.pathAt(this.#x, this.#y);
    const [taker] = path;
    const whole = path.find(node => node.isOneThing);
    const thing = whole ?? taker;
    const { standsFor = null } = thing;
    return {
      taker: !whole && standsFor !== null ? null : new WeakRef(taker),
      standsFor,
      words: whole || taker.$words !== null ? wordsOf(thing).replace(eyes.amounts, '') : '',
    };
  }

  #isKnown(subject: Subject): boolean {
    return this.#known.some(one => isSame(one, subject));
  }

  #look() {
    if (!this.#subject) return;
    const { now } = clock;
    if (eyes.isWaiting()) this.#watchedSince = now;
    if (now - this.#watchedSince > watch.time) return this.#stopWatching();
    this.#known = this.#known.filter(isThere);
    const found = this.#find();
    if (isSame(found, this.#subject)) return;
    this.#subject = found;
    this.#newUntil = this.#isKnown(found) ? 0 : Math.max(this.#tappedAt + blind.afterTap, now + blind.afterChange);
  }
}
