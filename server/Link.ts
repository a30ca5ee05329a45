import { openRequest, PType, sealReply } from '../src/Modules/Net/frames';
import { read } from '../src/Modules/Net/generated/server';
import type { BaseToSC } from '../src/Modules/Net/Proto';
import { WireReader, WireWriter } from '../src/Modules/Net/Wire';
import type { GameServer } from './GameServer';
import type { Session } from './Session';

/** The way to one client. */
export interface Line {
  send(frame: Uint8Array): void;
  close(): void;
}

/** One link to a client. Requests come numbered; the number is the key of their frame. */
export class Link {
  private session: Session | null = null;

  constructor(
    private server: GameServer,
    private line: Line,
  ) {}

  /** Takes a frame from the client. One that is damaged ends the link. */
  receive(frame: Uint8Array) {
    const { session } = this;
    const body = openRequest(frame, session ? session.received + 1 : 0);
    if (!body) this.close();
    else if (!session) this.shakeHands(body);
    else if (session.link !== this) this.close();
    else if (body[0] === PType.ping) this.pong(session);
    else if (body[0] === PType.buff) this.request(session, body);
  }

  send(frame: Uint8Array) {
    this.line.send(frame);
  }

  /** The line is gone. */
  closed() {
    if (this.session?.link !== this) return;
    this.session.link = null;
    this.session.left = this.server.now;
  }

  close() {
    this.closed();
    this.line.close();
  }

  private shakeHands(body: Uint8Array) {
    const isKnown = body.length === 29;
    this.session = isKnown
      ? this.server.$resume(this, body.subarray(13), new WireReader(body).view.getUint32(9))
      : this.server.$open(this);
    // The client takes any other answer as a refusal.
    if (!this.session) this.send(sealReply(Uint8Array.of(PType.none)));
  }

  private pong(session: Session) {
    session.noteLife();
    const answer = new WireWriter(8);
    answer.int8(PType.pong);
    answer.int32(this.server.now);
    this.send(sealReply(answer.written()));
  }

  private request(session: Session, body: Uint8Array) {
    session.received++;
    const tos = this.server.attempt(`reading a request of ${body.length} bytes`, () => decode(body));
    if (tos) this.server.$answer(session, tos);
    else this.close();
  }
}

function decode(body: Uint8Array): BaseToSC {
  const reader = new WireReader(body);
  const id = reader.view.getInt16(1);
  if (!read[id]) throw new Error(`there is no request ${id}`);
  reader.pos = 3;
  return read[id](reader);
}
