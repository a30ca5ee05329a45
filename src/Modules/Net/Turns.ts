import { clock } from '../../engine';
import type { BaseToSC } from './Proto';

/** In ms: a reply that takes longer may never come. */
const patience = 10_000;
/**
 * In ms: whoever has waited longer than `usual` has stopped looking, repeats what was asked for, and needs up to `most`
 * to see the reply.
 */
const noticing = { usual: 1000, most: 500 };
/** The same for a new price or result, which nobody sees sooner. */
const noticingNews = { usual: 500, most: 120 };

/** A request that has no reply yet, and those that wait for it. */
interface Awaited {
  tos: BaseToSC;
  /** Whether the reply brings a new price or result, which makes the next request another one. */
  bringsNews: boolean;
  askedAt: number;
  sentAt: number;
  next: BaseToSC[];
}

const isAwaited = ({ sentAt }: Awaited) => clock.now - sentAt < patience;

/** When the player can have seen a reply that comes right now, and was asked for at this time. */
const replySeenAt = (askedAt: number, { usual, most } = noticing) =>
  clock.now + Math.min(Math.max(0, clock.now - askedAt - usual), most);
/** The same for one that brings a new price or result. */
export const newsSeenAt = (askedAt: number) => replySeenAt(askedAt, noticingNews);

/** Knows which requests await their replies, and so when the player may ask again. */
export class Turns {
  /** By id, as all here. */
  private awaited = new Map<number, Awaited>();
  /** `knownAt`: from when on a finger may ask for something else of this kind. `seenAt`: for the same once more. */
  private answered = new Map<number, { tos: BaseToSC; knownAt: number; seenAt: number }>();

  constructor(private send: (tos: BaseToSC) => void) {}

  /** Sends a request, unless the last of its kind is unanswered: then it says false. */
  sendAlone(tos: BaseToSC, bringsNews = false): boolean {
    if (this.awaitedOf(tos.GetProtoId())) return false;
    this.send(tos);
    this.awaited.set(tos.GetProtoId(), { tos, bringsNews, askedAt: clock.now, sentAt: clock.now, next: [] });
    return true;
  }

  /** The same, but the request waits for its turn. Says false to a repetition. */
  sendInTurn(tos: BaseToSC): boolean {
    const awaited = this.awaitedOf(tos.GetProtoId());
    if (!awaited) return this.sendAlone(tos);
    if ([awaited.tos, ...awaited.next].some(other => isSame(other, tos))) return false;
    awaited.next.push(tos);
    return true;
  }

  /** Whether a finger that came down at this time can't have known how the last request of this kind ended. */
  isUninformed(tos: BaseToSC, downAt: number): boolean {
    const last = this.answered.get(tos.GetProtoId());
    return !!last && (downAt < last.knownAt || (downAt < last.seenAt && isSame(last.tos, tos)));
  }

  get isWaiting(): boolean {
    return [...this.awaited.values()].some(isAwaited);
  }

  /** Whether a request of this kind has no reply yet. */
  isAwaited(id: number): boolean {
    return !!this.awaitedOf(id);
  }

  /** Runs `heed`, which heeds a reply, and sends what has waited for it. */
  onReply(id: number, heed: () => void) {
    const awaited = this.awaited.get(id);
    this.awaited.delete(id);
    if (awaited) {
      const { tos, bringsNews, askedAt } = awaited;
      const knownAt = bringsNews ? newsSeenAt(askedAt) : clock.now;
      this.answered.set(id, { tos, knownAt, seenAt: replySeenAt(askedAt) });
    }
    heed();
    for (const tos of awaited?.next ?? []) this.sendInTurn(tos);
  }

  /** Gives all replies their full time again: on a slow or new link, and after a sleep, they come later. */
  waitAnew() {
    for (const awaited of this.awaited.values()) awaited.sentAt = clock.now;
  }

  clear() {
    this.awaited.clear();
    this.answered.clear();
  }

  private awaitedOf(id: number): Awaited | null {
    const awaited = this.awaited.get(id);
    return awaited && isAwaited(awaited) ? awaited : null;
  }
}

const isSame = (one: BaseToSC, other: BaseToSC) => JSON.stringify(one) === JSON.stringify(other);
