import { clock } from '../src/engine/clock';
import { report } from '../src/engine/events';
import { openRequest, PType, sealReply } from '../src/Modules/Net/frames';
import { read, write } from '../src/Modules/Net/generated/server';
import { type m_client_login_tos, ProtoId } from '../src/Modules/Net/Proto';
import { WireReader, WireWriter } from '../src/Modules/Net/Wire';
import { type Area, Refusal, type Reply, type ReplyData } from './area';
import { Role } from './Role';
import { row } from './tables';

/** The way to one client. */
export interface Line {
  send(frame: Uint8Array): void;
  close(): void;
}

/** What outlives a lost link: the client comes back to it with its identity. */
interface Session {
  identity: string;
  /** The number of the last request. */
  received: number;
  /** Messages that the client may have missed, and how many went before them. */
  sent: Uint8Array[];
  forgotten: number;
  link: Link | null;
  /** When the link was lost, in seconds. */
  left: number;
  role: Role | null;
}

const remembered = 500;
/** Seconds for which a lost client may come back. */
const patience = 600;
const files = import.meta.glob<{ default: Area }>('./areas/*.ts', { eager: true });
const areas = Object.values(files).map(file => file.default);
const handlers: Record<string, any> = Object.assign({}, ...areas);
const names = Object.fromEntries(
  Object.entries(ProtoId)
    .filter(([name]) => name.endsWith('_tos'))
    .map(([name, id]) => [id, name]),
);

/** The game server: knows roles and rules, and no socket. It runs on the game's clock. */
export class GameServer {
  readonly roles = new Map<string, Role>();
  readonly uses: NonNullable<Area['uses']> = Object.assign({}, ...areas.map(area => area.uses));
  readonly gains: NonNullable<Area['gains']> = Object.assign({}, ...areas.map(area => area.gains));
  readonly commands: NonNullable<Area['commands']> = Object.assign({}, ...areas.map(area => area.commands));
  private sessions = new Map<string, Session>();
  private out = new WireWriter();
  private afterwards: (() => void)[] = [];
  private timeAhead = 0;

  /** Seconds. */
  get now(): number {
    return Math.floor((clock.now + this.timeAhead) / 1000);
  }

  /** Sets the time of day, for features that open at certain hours. */
  setTime(hour: number, minute = 0) {
    this.setDate(new Date(this.now * 1000).setHours(hour, minute, 0, 0));
  }

  setDate(ms: number) {
    this.timeAhead = ms - clock.now;
  }

  connect(line: Line): Link {
    return new Link(this, line);
  }

  /** The role of an account on a server; "test" plays the one of the sample world. */
  roleOf(account: string, serverId = 1): Role {
    const name = serverId > 1 ? `${account}@${serverId}` : account;
    let role = this.roles.get(name);
    if (!role) {
      const sample = name === 'test';
      role = new Role(this, sample ? 10001 : 20001 + this.roles.size, account, sample, serverId);
      this.roles.set(name, role);
      if (sample) this.create(role, { role_name: '星梦', sex: 1, hero_id: 10001 });
    }
    return role;
  }

  create(role: Role, looks: Parameters<Role['begin']>[0]) {
    role.begin(looks);
    for (const area of areas) area.begin?.(role);
  }

  enter(role: Role) {
    for (const area of areas) area.enter?.(role);
  }

  push<Name extends Reply>(role: Role, name: Name, data: ReplyData<Name>) {
    const session = this.sessionOf(role);
    if (session) this.send(session, ProtoId[name], data);
  }

  afterReply(step: () => void) {
    this.afterwards.push(step);
  }

  private sessionOf(role: Role): Session | undefined {
    return [...this.sessions.values()].find(session => session.role === role);
  }

  /** A new session, or null when the identity is unknown or too much was missed. */
  $open(link: Link, identity?: string, seen = 0): Session | null {
    if (identity === undefined) {
      for (const { identity, link, left } of this.sessions.values()) {
        if (!link && left + patience < this.now) this.sessions.delete(identity);
      }
      const bytes = Uint8Array.from({ length: 16 }, () => Math.floor(Math.random() * 256));
      const session = { identity: String(bytes), received: 0, sent: [], forgotten: 0, link, left: 0, role: null };
      this.sessions.set(session.identity, session);
      link.$send(Uint8Array.of(PType.connect, ...bytes, 0, 0, 0, 0));
      return session;
    }
    const session = this.sessions.get(identity);
    if (!session || seen < session.forgotten) return null;
    session.link?.close();
    session.link = link;
    const answer = new WireWriter(8);
    answer.int8(PType.connect);
    answer.int32(session.received);
    link.$send(answer.written());
    session.sent.splice(0, seen - session.forgotten);
    session.forgotten = seen;
    for (const message of session.sent) link.$send(message);
    return session;
  }

  $receive(session: Session, body: Uint8Array) {
    const reader = new WireReader(body);
    const id = reader.view.getInt16(1);
    reader.pos = 3;
    const tos = read[id]?.(reader);
    if (!tos) return;
    if (id === ProtoId.m_client_login_tos) this.login(session, tos as any);
    if (session.role) this.answer(session, session.role, id, tos);
  }

  /** An account plays in one place at a time. */
  private login(session: Session, { account, server_id }: m_client_login_tos) {
    const role = this.roleOf(account, server_id);
    for (const other of this.sessions.values()) {
      if (other === session || other.role !== role) continue;
      this.send(other, ProtoId.m_client_close_toc, { type: 1 });
      other.link?.close();
      this.sessions.delete(other.identity);
    }
    session.role = role;
  }

  private answer(session: Session, role: Role, id: number, tos: any) {
    let answer: any;
    try {
      answer = handlers[names[id]]?.(role, tos);
    } catch (error) {
      report(error);
      answer = new Refusal('', {});
    }
    const reply: any = ProtoId.GetTocById(id);
    if (reply) {
      repeat(reply, tos);
      if (!handlers[names[id]]) fill(reply);
      Object.assign(reply, answer instanceof Refusal ? refused(answer, reply) : answer);
      this.send(session, id, reply);
    }
    const steps = this.afterwards;
    this.afterwards = [];
    for (const step of steps) step();
  }

  private send(session: Session, id: number, data: any) {
    const { out } = this;
    out.pos = 0;
    out.int8(PType.buff);
    out.int16(id);
    write[id](out, data);
    const message = out.written().slice();
    session.sent.push(message);
    if (session.sent.length > remembered) {
      session.sent.shift();
      session.forgotten++;
    }
    session.link?.$send(message);
  }
}

/** A reply names what the request named. */
function repeat(reply: any, tos: any) {
  const types = reply.GetParamType();
  for (const [name, type] of Object.entries(tos.GetParamType())) {
    if (name !== 'reason' && JSON.stringify(types[name]) === JSON.stringify(type)) reply[name] = tos[name];
  }
}

/** Records of a reply that no area knows yet are there, but empty. */
function fill(reply: any) {
  for (const [name, type] of Object.entries(reply.GetParamType())) {
    if (typeof type !== 'string' || !type.startsWith('p_') || type === 'p_msg') continue;
    reply[name] = ProtoId.GetStructByName(type);
    fill(reply[name]);
  }
}

function refused({ text, data }: Refusal, reply: any) {
  const id = typeof text === 'string' && text ? row('LangTxt', text, 'name')?.id : Number(text);
  if (id === undefined) report(new Error(`The table LangTxt lacks "${text}"`));
  return 'error' in reply ? { error: id, ...data } : { succ: false, reason: id ? { id } : null, ...data };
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
    else if (body[0] === PType.ping) this.pong();
    else if (body[0] === PType.buff) {
      session.received++;
      this.server.$receive(session, body);
    }
  }

  private shakeHands(body: Uint8Array) {
    const known = body.length === 29;
    const seen = known ? new DataView(body.buffer, body.byteOffset).getUint32(9) : 0;
    this.session = this.server.$open(this, known ? String(body.subarray(13)) : undefined, seen);
    // The client takes any other answer as a refusal.
    if (!this.session) this.$send(Uint8Array.of(PType.none));
  }

  private pong() {
    const answer = new WireWriter(8);
    answer.int8(PType.pong);
    answer.int32(this.server.now);
    this.$send(answer.written());
  }

  $send(body: Uint8Array) {
    this.line.send(sealReply(body));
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
}
