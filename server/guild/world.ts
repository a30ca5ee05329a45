/** The guilds of each realm, and who belongs to which. `guild` of the cast only says where they began. */
import { EnumGuildJob } from '../../src/Modules/Common/enums';
import { GuildEvent, ListChange } from '../../src/Modules/Guild/enums';
import { refuse } from '../area';
import { playerOf } from '../players';
import type { Role } from '../Role';
import type { Realm } from '../realms';
import { shared } from '../shared';
import { textId } from '../tables';
import { countFight } from './Challenge';
import { firstGuilds } from './firstGuilds';
import type { Guild } from './Guild';
import { profileOf } from './records';

/** The list itself. A guild that everybody has left stays in it without members, so that no id is given twice. */
export const everFounded = shared('guilds', firstGuilds);

export const allGuilds = (realm: Realm) => everFounded(realm).filter(({ members }) => members.length);

/** Of a player or of one of the cast. */
export const guildWith = (realm: Realm, roleId: number) => everFounded(realm).find(guild => guild.member(roleId));

export const guildOf = (role: Role) => guildWith(role, role.id);

/** 0 without a guild. */
export const jobOf = (role: Role) => guildOf(role)?.member(role.id)?.job ?? 0;

/** A handler for members only. */
export function asMember<Tos, Answer>(handle: (role: Role, guild: Guild, tos: Tos) => Answer) {
  return (role: Role, tos: Tos) => {
    const guild = guildOf(role);
    return guild ? handle(role, guild, tos) : refuse('你还没有加入公会');
  };
}

/** For a push, which can't `refuse`. */
export const reasonOf = (text: string) => ({ id: textId(text) });

export function tellMembership(role: Role) {
  const guild = guildOf(role);
  role.base.guild_id = guild?.id ?? 0;
  role.push('m_guild_role_toc', { guild_id: role.base.guild_id, guild_name: guild?.name, job: jobOf(role) });
}

/** Somebody asks to join, and does so at once if their level is enough for that. */
export function apply(guild: Guild, roleId: number) {
  const level = profileOf(guild.server, roleId)?.level ?? 0;
  if (guild.joinLevel > 0 && level >= guild.joinLevel) admit(guild, roleId);
  else guild.receiveApplication(roleId);
}

export function admit(guild: Guild, roleId: number, job = EnumGuildJob.Junior) {
  const { server } = guild;
  for (const any of allGuilds(guild)) any.dropApplication(roleId);
  guild.tellOf(guild.enlist(roleId, job, server.now));
  guild.record(GuildEvent.Joined, [roleId]);
  const role = playerOf(server, roleId);
  if (!role) return;
  tellMembership(role);
  role.did('guildJoined');
}

export function leave(guild: Guild, roleId: number) {
  remove(guild, roleId);
  guild.record(GuildEvent.Left, [roleId]);
  const [heir] = guild.members.toSorted((a, b) => b.job - a.job || a.join_time - b.join_time);
  if (!heir || guild.leader) return;
  guild.appoint(heir, EnumGuildJob.Leader);
  guild.record(GuildEvent.LeaderSucceeded, [heir.role_id]);
}

export function expel(guild: Guild, roleId: number, by: number) {
  remove(guild, roleId);
  guild.record(GuildEvent.Expelled, [by, roleId]);
  playerOf(guild.server, roleId)?.push('m_guild_kickout_toc', {
    succ: true,
    type: 2,
    reason: reasonOf('你已被请出公会'),
  });
}

function remove(guild: Guild, role_id: number) {
  const role = playerOf(guild.server, role_id);
  if (role) {
    countFight(role);
    guild.challenge?.keepChests(role);
  }
  guild.members = guild.members.filter(member => member.role_id !== role_id);
  guild.tell('m_guild_mem_list_toc', { type: ListChange.Remove, mem_list: [{ role_id }] });
  if (role) tellMembership(role);
}

declare module '../deeds' {
  interface Deeds {
    /** Founding one counts too. */
    guildJoined: true;
  }
}
