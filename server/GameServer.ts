import { clock, report } from '../src/engine';
import { type BaseToSC, m_client_login_tos, ProtoId } from '../src/Modules/Net/Proto';
import type { Area, Reply, ReplyData, Request } from './area';
import { Chance } from './Chance';
import { type Line, Link } from './Link';
import { type Locksmith, plainLocks } from './Locksmith';
import { type Looks, Role } from './Role';
import { allAreas, Rules } from './Rules';
import { isRealm } from './realms';
import { failureOf, replyTo } from './replies';
import { frameOf, Presence, patience, Session } from './Session';
import { midnight } from './time';

interface Options {
  seed?: number;
  /** Hears of all that goes wrong. Left out, it is an error of the page or of the test. */
  log?: (error: Error) => void;
  areas?: Area[];
  locksmith?: Locksmith;
  /** Whether players can give developers' commands. */
  commands?: boolean;
}

const requestNames = new Map<unknown, Request>(
  Object.entries(ProtoId).flatMap(([name, id]) => (name.endsWith('_tos') ? [[id, name as Request]] : [])),
);

const lastOfFirstRequests: Request = 'm_goal_list_tos';

/** No platform has longer ones. */
const longestAccount = 100;

/** What an account can ask before it has a role. */
const beforeRole: Request[] = [
  'm_client_login_tos',
  'm_client_select_tos',
  'm_client_create_role_tos',
  'm_client_exe_cmd_tos',
  'm_guide_store_tos',
];

/** The game server: knows roles and rules, and no socket. It runs on the game's clock. */
export class GameServer {
  readonly roles = new Map<string, Role>();
  readonly rules: Rules;
  readonly locksmith: Locksmith;
  readonly log: (error: Error) => void;
  /**
   * `$world` and `$shared` are saved with the roles. Areas reach `$shared`, which is kept by the number of each realm, by
   * the function `shared`.
   */
  readonly $world: { chance: Chance; timeAhead: number; opened?: number; day?: number; zone?: string };
  $shared: Record<string, Record<number, unknown>> = {};
  /** Roles that may have changed since they were last saved. */
  readonly $touched = new Set<Role>();
  private sessions = new Set<Session>();
  private readonly sessionsOf = new Map<Role, Session>();
  private readonly rolesById = new Map<number, Role>();
  private afterwards: (() => void)[] = [];
  private lastTick = 0;

  constructor({ seed = 1, log = report, areas = allAreas, locksmith = plainLocks, commands = true }: Options = {}) {
    this.rules = new Rules(commands ? areas : areas.map(area => ({ ...area, commands: {} })));
    this.locksmith = locksmith;
    this.log = log;
    this.$world = { chance: new Chance(seed), timeAhead: 0 };
  }

  get chance(): Chance {
    return this.$world.chance;
  }

  // Time

  /** Seconds. */
  get now(): number {
    return Math.floor((clock.now + this.$world.timeAhead) / 1000);
  }

  /** Midnight of the day on which it opened: nine days before it is first asked, for a test's clock starts late. */
  get opened(): number {
    this.$world.opened ??= midnight(this.now, -9);
    return this.$world.opened;
  }

  /** Sets the time of day, for features that open at certain hours. */
  setTime(hour: number, minute = 0) {
    this.setDate(new Date(this.now * 1000).setHours(hour, minute, 0, 0));
  }

  setDate(ms: number) {
    this.$world.timeAhead = ms - clock.now;
  }

  /** Whoever runs the server calls this in every frame; once a second the areas have their turn. */
  tick() {
    if (this.lastTick === this.now) return;
    this.lastTick = this.now;
    this.turnDay();
    for (const serverId of new Set(this.players.map(role => role.serverId))) {
      this.eachArea('eachSecond', area => area.eachSecond?.({ server: this, serverId }));
    }
    for (const role of this.listening) {
      this.$touched.add(role);
      role.$turnDay();
      this.eachArea('tick', area => area.tick?.(role));
      if (role.presence === Presence.awake) this.eachArea('whileAwake', area => area.whileAwake?.(role));
      this.tellPower(role);
    }
  }

  /** Ends the last day for everybody, before it ends for any of them. */
  private turnDay() {
    const today = midnight(this.now);
    const before = this.$world.day ?? (Math.max(0, ...this.players.map(({ dayBegan }) => dayBegan)) || today);
    this.$world.day = today;
    if (before === today) return;
    for (const role of this.players) this.$touched.add(role);
    this.eachArea('dayOver', area => area.dayOver?.(this));
  }

  // Roles

  /** All roles that have been created, in the game or not. */
  get players(): Role[] {
    return [...this.roles.values()].filter(role => role.exists);
  }

  presenceOf(role: Role): Presence {
    return this.sessionsOf.get(role)?.presence ?? Presence.away;
  }

  /** Those that are in the game right now. */
  get online(): Role[] {
    return this.whoIs(Presence.entered);
  }

  /** Those of them whose client listens to every feature. */
  get listening(): Role[] {
    return this.whoIs(Presence.asleep);
  }

  private whoIs(atLeast: Presence): Role[] {
    return [...this.sessionsOf].flatMap(([role, { presence }]) => (presence >= atLeast ? [role] : []));
  }

  roleWithId(id: number): Role | undefined {
    if (this.rolesById.size < this.roles.size)
      for (const role of this.roles.values()) this.rolesById.set(role.id, role);
    return this.rolesById.get(id);
  }

  /** The role of an account in a realm; "test" plays the one of the sample world. */
  roleOf(account: string, serverId = 1): Role {
    const name = serverId > 1 ? `${account}@${serverId}` : account;
    let role = this.roles.get(name);
    if (!role) {
      const sample = name === 'test';
      role = new Role(this, sample ? 10001 : 20001 + this.roles.size, account, sample, serverId);
      this.roles.set(name, role);
      if (sample) this.create(role, { role_name: '星梦', sex: 1, hero_id: 10001 });
    }
    this.$touched.add(role);
    return role;
  }

  create(role: Role, looks: Looks) {
    role.$begin(looks);
    this.eachArea('begin', area => area.begin?.(role));
    role.$complete();
  }

  enter(role: Role) {
    const session = this.sessionsOf.get(role);
    if (session?.stage === Presence.loggedIn) session.stage = Presence.entered;
    role.$forgetNews();
    this.tellPower(role, true);
    this.eachArea('enter', area => area.enter?.(role));
  }

  push<Name extends Reply>(role: Role, name: Name, data: ReplyData<Name>) {
    this.attempt(name, () => this.sessionsOf.get(role)?.send(frameOf(ProtoId[name], data)));
  }

  /** Tells the same to those of many who are in the game, also with a link that is lost for a moment. */
  pushAll<Name extends Reply>(roles: Role[], name: Name, data: ReplyData<Name>) {
    const sessions = roles
      .flatMap(role => this.sessionsOf.get(role) ?? [])
      .filter(({ stage }) => stage >= Presence.entered);
    const frame = sessions.length && this.attempt(name, () => frameOf(ProtoId[name], data));
    if (frame) for (const session of sessions) session.send(frame);
  }

  afterReply(step: () => void) {
    this.afterwards.push(step);
  }

  // Faults

  /** What fails is logged, and the server goes on. */
  attempt<T>(what: string, step: () => T): T | undefined {
    try {
      return step();
    } catch (cause) {
      this.log(new Error(`The game server failed at ${what}: ${cause}`, { cause }));
      return undefined;
    }
  }

  /** One area's fault doesn't cost the others their turn. */
  eachArea(hook: keyof Area, step: (area: Area) => void) {
    for (const area of this.rules.areas) if (area[hook]) this.attempt(hook, () => step(area));
  }

  // Links

  connect(line: Line): Link {
    return new Link(this, line);
  }

  $open(link: Link): Session {
    for (const old of this.sessions) if (!old.link && old.left + patience < this.now) this.forget(old);
    const session = new Session();
    this.sessions.add(session);
    session.begin(link);
    return session;
  }

  /** Null when the identity is unknown or too much was missed. */
  $resume(link: Link, identity: Uint8Array, seen: number): Session | null {
    const session = [...this.sessions].find(one => String(one.identity) === String(identity));
    return session?.resume(link, seen) ? session : null;
  }

  $answer(session: Session, tos: BaseToSC) {
    const id = tos.GetProtoId();
    const name = requestNames.get(id) as Request;
    const send = (reply: BaseToSC | null) => reply && session.send(frameOf(id, reply));
    this.afterwards = [];
    const steps = this.attempt(name, () => {
      send(replyTo(tos, this.handle(session, name, tos)));
      return this.afterwards;
    });
    if (!steps) this.attempt(name, () => send(failureOf(tos)));
    for (const step of steps ?? []) this.attempt(name, step);
  }

  private handle(session: Session, name: Request, tos: BaseToSC): unknown {
    this.turnDay();
    if (tos instanceof m_client_login_tos) this.login(session, tos);
    const { role } = session;
    const handler = this.rules.handlers[name] as ((role: Role, tos: BaseToSC) => unknown) | undefined;
    if (!handler) throw new Error('no area has a handler for it');
    if (!role || !(role.exists || beforeRole.includes(name))) throw new Error('it came before there is a role');
    this.$touched.add(role);
    // News of a new day reach only a client that listens; an earlier one hears of it in the next second.
    if (session.stage === Presence.awake) role.$turnDay();
    if (name === lastOfFirstRequests) session.stage = Presence.awake;
    const answer = handler(role, tos);
    if (session.stage >= Presence.entered) this.tellPower(role);
    return answer;
  }

  /** An account plays in one place at a time. */
  private login(session: Session, { account, server_id }: m_client_login_tos) {
    // Whatever account logs in is kept for ever.
    if (account.length > longestAccount) throw new Error('the account is too long');
    if (!isRealm(server_id)) throw new Error(`there is no realm ${server_id}`);
    const role = this.roleOf(account, server_id);
    this.seat(session, null);
    session.stage = Presence.loggedIn;
    const other = this.sessionsOf.get(role);
    if (other) {
      other.send(frameOf(ProtoId.m_client_close_toc, { type: 1 }));
      other.link?.close();
      this.forget(other);
    }
    // Before the client listens: it will ask for everything anyway.
    if (role.exists) role.$turnDay();
    this.seat(session, role);
  }

  private seat(session: Session, role: Role | null) {
    if (session.role) this.sessionsOf.delete(session.role);
    if (role) this.sessionsOf.set(role, session);
    session.role = role;
  }

  private forget(session: Session) {
    this.seat(session, null);
    this.sessions.delete(session);
  }

  private tellPower(role: Role, evenUnchanged = false) {
    this.attempt('the fight point', () => role.$tellPower(evenUnchanged));
  }
}
