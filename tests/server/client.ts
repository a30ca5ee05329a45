import type { Reply, Request } from '../../server/area';
import type { GameServer } from '../../server/GameServer';
import type { Link } from '../../server/Link';
import { resetClock, testDate } from '../../src/engine/testing';
import { openReply, PType, sealRequest } from '../../src/Modules/Net/frames';
import { read, write } from '../../src/Modules/Net/generated/client';
import type * as messages from '../../src/Modules/Net/Proto';
import { ProtoId } from '../../src/Modules/Net/Proto';
import { WireReader, WireWriter } from '../../src/Modules/Net/Wire';

// Rules know weekdays and hours, and a test must not depend on when it runs.
resetClock(testDate);

type Message<Name extends Request | Reply> = InstanceType<(typeof messages)[Name]>;
type ReplyTo<Name> = Name extends `${infer Stem}_tos` ? Message<Extract<`${Stem}_toc`, Reply>> : never;

/** Speaks to a server without the game, and has its answers at once: for the rules of an area. */
export class BareClient {
  isClosed = false;
  /** Whoever measures the server doesn't want to hear its answers. */
  isDeaf = false;
  /** All that has come, and hasn't been taken by `heard`. */
  inbox: messages.BaseToSC[] = [];
  private asked = 0;
  private answered = 0;
  private isKnown = false;
  private identity = new Uint8Array(16);
  private link: Link;

  constructor(readonly server: GameServer) {
    this.link = this.connect();
    this.frame([PType.connect], 0);
  }

  private connect() {
    this.isClosed = false;
    return this.server.connect({
      send: frame => this.receive(frame),
      close: () => {
        this.isClosed = true;
      },
    });
  }

  /** Logs in and enters the game; an account without a role creates one. */
  enter(account = 'test', server_id = 1) {
    const { has_role, last_role } = this.ask('m_client_login_tos', { account, server_id });
    if (has_role) this.ask('m_client_select_tos', { role_id: last_role });
    else this.ask('m_client_create_role_tos', { role_name: account, sex: 2, hero_id: 20001 });
    this.ask('m_goal_list_tos');
    return this.server.roleOf(account, server_id);
  }

  leave() {
    this.link.close();
  }

  /** Takes up the link that was lost. False: the server doesn't know it any more. */
  comeBack(): boolean {
    this.link = this.connect();
    const out = new WireWriter();
    out.int8(PType.connect);
    for (const count of [this.asked, this.asked, this.answered]) out.int32(count);
    out.raw(this.identity);
    this.isKnown = false;
    this.frame([...out.written()], 0);
    return this.isKnown;
  }

  ask<Name extends Request>(name: Name, fields: Partial<Message<Name>> = {}): ReplyTo<Name> {
    const id = ProtoId[name];
    const out = new WireWriter(64);
    out.int8(PType.buff);
    out.int16(id);
    write[id](out, Object.assign(ProtoId.GetTosById(id), fields));
    const before = this.inbox.length;
    this.frame(out.written());
    return this.inbox.slice(before).findLast(toc => toc.GetProtoId() === id) as ReplyTo<Name>;
  }

  /** A client that has pinged once sleeps when it does so no more. */
  ping() {
    this.frame([PType.ping], this.asked + 1);
  }

  /** The messages of this name that have come since it was last asked for. */
  heard<Name extends Reply>(name: Name): Message<Name>[] {
    const found = this.inbox.filter(toc => toc.GetProtoId() === ProtoId[name]);
    this.inbox = this.inbox.filter(toc => !found.includes(toc));
    return found as Message<Name>[];
  }

  /** Sends any bytes, with the right length and sum. */
  frame(body: ArrayLike<number>, key = ++this.asked) {
    const out = new WireWriter(body.length + 4);
    out.int16(0);
    out.raw(Uint8Array.from(body));
    this.link.receive(sealRequest(out, key));
  }

  private receive(frame: Uint8Array) {
    if (this.isDeaf) return;
    const reader = new WireReader(openReply(frame.slice().buffer));
    if (reader.bytes[0] === PType.connect) {
      this.isKnown = true;
      if (reader.bytes.length > 16) this.identity = reader.bytes.slice(1, 17);
    }
    if (reader.bytes[0] !== PType.buff) return;
    this.answered++;
    reader.pos = 3;
    this.inbox.push(read[reader.view.getInt16(1)](reader));
  }
}

/** Lets seconds pass on a server, in one leap. */
export function wait(server: GameServer, seconds: number) {
  server.setDate((server.now + seconds) * 1000);
  server.tick();
}
