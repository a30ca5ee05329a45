import { EnumGuildJob } from '../../src/Modules/Common/enums';
import { type GuildEvent, ListChange } from '../../src/Modules/Guild/enums';
import type { p_guild_event } from '../../src/Modules/Net/Proto';
import type { Data, Reply, ReplyData } from '../area';
import type { GameServer } from '../GameServer';
import { playerOf } from '../players';
import type { Role } from '../Role';
import type { Realm } from '../realms';
import { row } from '../tables';
import { describeApplication, describeMember, nameOf, profileOf } from './records';

/** A player or one of the cast. Its fields go to the clients as they are. */
export interface Member {
  role_id: number;
  job: number;
  join_time: number;
  rpk_num: number;
  challenge_win_times: number;
  last_challenge_win_time: number;
}

export interface Application {
  role_id: number;
  ctime: number;
}

const eventsKept = 30;

/** A guild. Its methods check no rights, and tell the members what has changed. */
export class Guild implements Realm {
  readonly server: GameServer;
  readonly serverId: number;
  level = 1;
  exp = 0;
  notice = '';
  /** From this level on applicants join at once; 0 or less: nobody does. */
  joinLevel = 0;
  members: Member[] = [];
  applications: Application[] = [];
  /** The newest first. */
  events: Data<p_guild_event>[] = [];
  impeachment: { by: number; since: number } | null = null;
  created: number;
  /** When one of the cast last applied, and last signed in. */
  lastCastApplication: number;
  lastCastSign: number;
  /** How many of the cast have applied so far. */
  castApplications = 0;

  constructor(
    { server, serverId }: Realm,
    readonly id: number,
    readonly name: string,
    readonly badge: number,
    public declaration: string,
  ) {
    this.server = server;
    this.serverId = serverId;
    this.created = this.lastCastApplication = this.lastCastSign = server.now;
  }

  get leader(): Member | undefined {
    return this.members.find(({ job }) => job === EnumGuildJob.Leader);
  }

  /** The members that are real roles, in the game or not. */
  get players(): Role[] {
    return this.members.flatMap(({ role_id }) => playerOf(this.server, role_id) ?? []);
  }

  get limit(): number {
    return row('guild_lv', this.level)?.member_limit ?? 0;
  }

  get isFull(): boolean {
    return this.members.length >= this.limit;
  }

  get power(): number {
    return this.members.reduce((sum, { role_id }) => sum + (profileOf(this.server, role_id)?.power ?? 0), 0);
  }

  member(roleId: number): Member | undefined {
    return this.members.find(({ role_id }) => role_id === roleId);
  }

  hasApplied(roleId: number): boolean {
    return this.applications.some(({ role_id }) => role_id === roleId);
  }

  /** Pushes to the members that are in the game. */
  tell<Name extends Reply>(name: Name, data: ReplyData<Name>) {
    const { server, members } = this;
    const players = members.flatMap(({ role_id }) => server.roleWithId(role_id) ?? []);
    server.pushAll(players, name, data);
  }

  /** After a member's fields have changed. */
  tellOf(...members: Member[]) {
    const mem_list = members.map(member => describeMember(this.server, member));
    this.tell('m_guild_mem_list_toc', { type: ListChange.Add, mem_list });
  }

  record(event_id: GuildEvent, roleIds: number[] = [], job?: number) {
    const args = [...roleIds.map(id => nameOf(this.server, id)), ...(job ? [String(job)] : [])];
    const guild_event = { event_id, args, create_time: this.server.now };
    this.events = [guild_event, ...this.events].slice(0, eventsKept);
    this.tell('m_guild_event_update_toc', { guild_event });
  }

  addExp(amount: number) {
    this.exp += amount;
    while (this.exp >= (row('guild_lv', this.level + 1)?.guild_exp ?? Infinity)) this.level++;
    this.tell('m_guild_exp_change_toc', { guild_lv: this.level, guild_exp: this.exp });
  }

  receiveApplication(role_id: number) {
    const application = { role_id, ctime: this.server.now };
    this.applications.push(application);
    const update_list = [describeApplication(this.server, application)];
    this.tell('m_guild_request_list_toc', { type: ListChange.Add, update_list });
  }

  dropApplication(roleId: number) {
    if (!this.hasApplied(roleId)) return;
    this.applications = this.applications.filter(({ role_id }) => role_id !== roleId);
    this.tell('m_guild_request_list_toc', { type: ListChange.Remove, update_list: [{ role_id: roleId }] });
  }

  /** Tells nobody. */
  enlist(role_id: number, job: number, join_time: number): Member {
    const member = { role_id, job, join_time, rpk_num: 0, challenge_win_times: 0, last_challenge_win_time: 0 };
    this.members.push(member);
    return member;
  }

  /** Who stops being the leader becomes an ordinary member. */
  appoint(member: Member, job: number) {
    const former = job === EnumGuildJob.Leader ? this.leader : undefined;
    if (former) former.job = EnumGuildJob.Junior;
    if (job === EnumGuildJob.Leader) this.impeachment = null;
    member.job = job;
    this.tellOf(...(former ? [former, member] : [member]));
  }
}
