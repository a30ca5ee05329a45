import { clock } from '../src/engine';
import { PType, sealReply } from '../src/Modules/Net/frames';
import { write } from '../src/Modules/Net/generated/server';
import { WireWriter } from '../src/Modules/Net/Wire';
import type { Link } from './Link';
import type { Role } from './Role';

/** Seconds for which a lost client may come back. A phone that sleeps finds out late that its link has died. */
export const patience = 3600;
/** After so many seconds a message has reached any client that has pinged all the while. */
const longestWay = 30;
/** Bytes. A client that takes no notice of so much has to log in anew: nobody may fill the server's memory. */
const mostKept = 8e6;
/** Milliseconds without a ping after which a client sleeps: it sends one every three seconds. */
const longestSilence = 15_000;
const out = new WireWriter();

/** A frame that can go to any client. Throws when the data doesn't fit into the message. */
export function frameOf(id: number, data: object): Uint8Array {
  out.pos = 0;
  out.int8(PType.buff);
  out.int16(id);
  write[id](out, data);
  return sealReply(out.written());
}

/**
 * How far a role's client is in the game. A session goes through these in their order, falls back to `cutOff` and
 * `asleep`, and returns from there to where it was. A push asks for none of them.
 */
export enum Presence {
  /** There is no client. What is pushed is lost, so whatever must arrive goes by letter. */
  away,
  /** The link is lost. For an hour the client can come back, and then it hears what was pushed meanwhile. */
  cutOff,
  /** The player chooses the role. */
  loggedIn,
  /** The client asks for all that it shows. From here on others see the role online. */
  entered,
  /** It listens to what happens as time passes, and its role has a `tick`; but the phone is locked or the page hidden. */
  asleep,
  awake,
}

/** What outlives a lost link: the client comes back to it with its identity. */
export class Session {
  readonly identity = crypto.getRandomValues(new Uint8Array(16));
  /** The number of the last request. */
  received = 0;
  link: Link | null = null;
  /** When the link was lost, in seconds. */
  left = 0;
  role: Role | null = null;
  /** How far it has come, whether or not there is a link. */
  stage: Presence.loggedIn | Presence.entered | Presence.awake = Presence.loggedIn;
  private pingedAt = Number.POSITIVE_INFINITY;
  private awakeSince = 0;
  /** Messages that the client may have missed, when they were sent in ms, and how many went before them. */
  private sent: { frame: Uint8Array; time: number }[] = [];
  private forgotten = 0;
  /** The size of the messages in `sent`. */
  private kept = 0;

  begin(link: Link) {
    this.link = link;
    link.send(sealReply(Uint8Array.of(PType.connect, ...this.identity, 0, 0, 0, 0)));
  }

  /** Goes on after the `seen` messages that have reached the client. False: it has missed too much. */
  resume(link: Link, seen: number): boolean {
    if (seen < this.forgotten) return false;
    this.link?.close();
    this.link = link;
    // Only a page that shows comes back, and its first ping takes a while.
    this.pingedAt = this.awakeSince = clock.now;
    const answer = new WireWriter(8);
    answer.int8(PType.connect);
    answer.int32(this.received);
    link.send(sealReply(answer.written()));
    this.forget(seen - this.forgotten);
    for (const { frame } of this.sent) link.send(frame);
    return true;
  }

  get presence(): Presence {
    if (!this.link) return Presence.cutOff;
    const isSilent = clock.now - this.pingedAt >= longestSilence;
    return this.stage === Presence.awake && isSilent ? Presence.asleep : this.stage;
  }

  noteLife() {
    const { now } = clock;
    if (now - this.pingedAt >= 1000 * longestWay) this.awakeSince = now;
    this.pingedAt = now;
    if (now - this.awakeSince >= 1000 * longestWay) this.forgetAfter(longestWay);
  }

  send(frame: Uint8Array) {
    this.sent.push({ frame, time: clock.now });
    this.kept += frame.length;
    this.forgetAfter(patience);
    if (this.kept > mostKept) this.forget(Math.ceil(this.sent.length / 2));
    this.link?.send(frame);
  }

  private forgetAfter(seconds: number) {
    const count = this.sent.findIndex(({ time }) => time >= clock.now - 1000 * seconds);
    if (count) this.forget(count < 0 ? this.sent.length : count);
  }

  private forget(count: number) {
    const dropped = this.sent.splice(0, count);
    this.forgotten += dropped.length;
    for (const { frame } of dropped) this.kept -= frame.length;
  }
}
