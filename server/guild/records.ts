/** Guilds and their people, as messages describe them. */
import type { p_guild, p_guild_info, p_guild_request, p_role_guild } from '../../src/Modules/Net/Proto';
import type { Data } from '../area';
import { vipOf } from '../areas/vip';
import type { GameServer } from '../GameServer';
import { heroOf, personOf, portraitOf } from '../people';
import { playerOf } from '../players';
import { hour } from '../time';
import type { Application, Guild, Member } from './Guild';

declare module '../Role' {
  interface Role {
    /** When it was last in the game. */
    lastSeen: number;
  }
}

/** What a guild shows of a player or of one of the cast. */
export function profileOf(server: GameServer, id: number) {
  const role = playerOf(server, id);
  if (role) {
    const { role_name: name, picture, level } = role.base;
    const online = role.isOnline;
    return { name, picture, level, vip: vipOf(role).level, power: role.shownPower, online, seen: role.lastSeen };
  }
  const person = personOf(id);
  if (!person) return undefined;
  return {
    picture: portraitOf(person),
    seen: server.now - (person.online ? 0 : (1 + ((id * 7) % 40)) * hour),
    ...person,
  };
}

/** How many contests and shows somebody has played in a team. */
export function teamplayOf(server: GameServer, id: number) {
  const role = playerOf(server, id);
  const level = personOf(id)?.level ?? 0;
  return role
    ? { match_times: role.total('teamContest'), live_times: role.total('teamShow') }
    : { match_times: (id * 7) % (level + 1), live_times: (id * 3) % (level + 1) };
}

/** The row of `CreateRole` with somebody's head. */
export function heroIdOf(server: GameServer, id: number) {
  const person = personOf(id);
  return person ? heroOf(person) : (playerOf(server, id)?.base.hero_id ?? 0);
}

export const nameOf = (server: GameServer, id = 0) => playerOf(server, id)?.base.role_name ?? personOf(id)?.name ?? '';

export function describeMember(server: GameServer, member: Member): Data<p_role_guild> {
  const { name, picture, level, vip, power, online, seen } = profileOf(server, member.role_id) ?? {};
  const { match_times, live_times } = teamplayOf(server, member.role_id);
  const online_state = online ? 1 : 0;
  // With the member first, this took a hundred times as long.
  return { online_state, act_time: seen, match_times, live_times, name, picture, level, power, vip_lv: vip, ...member };
}

export function describeApplication(server: GameServer, application: Application): Data<p_guild_request> {
  const { name, picture, level, vip, power } = profileOf(server, application.role_id) ?? {};
  return { ...application, role_name: name, head: picture, level, vip_level: vip, power };
}

const summaryOf = (guild: Guild) => ({
  guild_id: guild.id,
  guild_name: guild.name,
  badge: guild.badge,
  president: guild.leader?.role_id,
  president_name: nameOf(guild.server, guild.leader?.role_id),
  cur_mem: guild.members.length,
  max_mem: guild.limit,
  power: guild.power,
  announcement: guild.declaration,
  request_cond: guild.joinLevel,
});

/** For somebody who looks for a guild. */
export const describeFor = (roleId: number, guild: Guild, row: number): Data<p_guild> => ({
  ...summaryOf(guild),
  row,
  guild_lv: guild.level,
  create_time: guild.created,
  requested: guild.hasApplied(roleId),
});

/** The message has room for about 500. The others show as these are answered. */
const mostApplications = 300;

/** For its members. */
export const describeGuild = (guild: Guild): Data<p_guild_info> => ({
  ...summaryOf(guild),
  level: guild.level,
  exp: guild.exp,
  inner_announcement: guild.notice,
  mem_list: guild.members.map(member => describeMember(guild.server, member)),
  event_list: guild.events,
  request_list: guild.applications
    .slice(0, mostApplications)
    .map(application => describeApplication(guild.server, application)),
});
