/** What happens in guilds as time passes. The cast throws no dice here: they take turns. */
import { Marker, separator } from '../../src/Modules/Chat/enums';
import { ChatMsgType, EnumGuildJob } from '../../src/Modules/Common/enums';
import { GuildEvent } from '../../src/Modules/Guild/enums';
import { say } from '../chat/lines';
import { people, personOf } from '../people';
import { listenersIn } from '../players';
import type { Role } from '../Role';
import type { Realm } from '../realms';
import { tables } from '../tables';
import { day, minute, takePeriods } from '../time';
import { defendersOf, targetCount } from './Challenge';
import type { Guild } from './Guild';
import { profileOf } from './records';
import { admit, allGuilds, apply, guildWith, leave } from './world';

declare module './Guild' {
  interface Guild {
    /** Its members have heard of this one. */
    toldLevel?: number;
    /** When it last turned somebody away. */
    lastRefusal?: number;
  }
}

/** Seconds that a leader of the cast thinks about an application. */
const thinking = 5;
/** A young guild attracts people, until it is large enough for the kick challenge. */
const young = { below: 5, every: 6 };
const applyEvery = 3 * minute;
/** In guilds of so many, the cast leave the other places to players. */
const company = 10;
const mostWaiting = 3;
const signEvery = 30 * minute;

const isLedByCast = ({ leader }: Guild) => !!leader && !!personOf(leader.role_id);

export function answerApplications(role: Role) {
  const { id, now } = role;
  const isDue = ({ applications }: Guild) =>
    applications.some(one => one.role_id === id && one.ctime + thinking <= now);
  const guild = allGuilds(role).find(one => isDue(one) && isLedByCast(one) && !one.isFull);
  if (guild) admit(guild, id);
}

export function live(guild: Guild) {
  castApplies(guild);
  castSignsIn(guild);
  settleImpeachment(guild);
  tellNewLevel(guild);
}

/** The leader brings the news. */
function tellNewLevel(guild: Guild) {
  const { level, leader, toldLevel = level } = guild;
  guild.toldLevel = level;
  if (!leader || level <= toldLevel) return;
  const body = ['公会升到了', level, `级，大家的加成更高了！${Marker.Upgrade}`].join(separator);
  say(guild, { channel_id: ChatMsgType.Family, role_id: leader.role_id, body });
}

function castApplies(guild: Guild) {
  const period = isYoung(guild) ? young.every : applyEvery;
  if (!takePeriods(guild, 'lastCastApplication', period, guild.server.now)) return;
  if (isLedByCast(guild) || guild.members.length >= company || guild.applications.length >= mostWaiting) return;
  const first = firstInNeed(guild);
  if (first && first !== guild) return;
  const free = people.filter(({ role_id }) => !guildWith(guild, role_id) && !guild.hasApplied(role_id));
  const next = free.length ? free[guild.castApplications++ % free.length] : freeSomebodyFor(guild);
  if (next) apply(guild, next.role_id);
}

const isYoung = ({ members }: Guild) => members.length < young.below;

/**
 * Young guilds grow one after the other, the largest first: so, as many as possible grow up. One that lets somebody wait
 * or has just refused somebody, or where nobody is there, holds up no other.
 */
function firstInNeed(realm: Realm): Guild | undefined {
  const listeners = listenersIn(realm);
  const isAwake = (guild: Guild) => !guild.applications.length && listeners.some(({ id }) => guild.member(id));
  const isOpen = ({ lastRefusal = 0, server }: Guild) => server.now >= lastRefusal + applyEvery;
  const inNeed = allGuilds(realm).filter(one => isYoung(one) && !isLedByCast(one) && isAwake(one) && isOpen(one));
  return inNeed.sort((a, b) => b.members.length - a.members.length)[0];
}

/** When all of the cast have a guild, a young one gets somebody from where most of them are. Players keep theirs. */
function freeSomebodyFor(guild: Guild) {
  if (!isYoung(guild)) return undefined;
  const givers = allGuilds(guild).filter(one => isLedByCast(one) && defendersOf(one).length > targetCount + 1);
  const [largest] = givers.sort((a, b) => defendersOf(b).length - defendersOf(a).length);
  const mover = defendersOf(largest).findLast(({ role_id }) => largest.member(role_id)?.job === EnumGuildJob.Junior);
  if (mover) leave(largest, mover.role_id);
  return mover;
}

function castSignsIn(guild: Guild) {
  if (!takePeriods(guild, 'lastCastSign', signEvery, guild.server.now)) return;
  const [[, exp]] = tables.guild_sign[0].reward;
  if (guild.members.some(({ role_id }) => personOf(role_id))) guild.addExp(exp);
}

/** It fails when the leader comes back within a day; that ends it at once, so after the day it has won. */
function settleImpeachment(guild: Guild) {
  const { impeachment, leader, server } = guild;
  if (!impeachment || !leader) return;
  const accuser = guild.member(impeachment.by);
  if (accuser && server.now >= impeachment.since + day) {
    guild.appoint(accuser, EnumGuildJob.Leader);
    guild.record(GuildEvent.ImpeachmentWon, [accuser.role_id]);
  } else if (!accuser || (profileOf(server, leader.role_id)?.seen ?? 0) >= impeachment.since) {
    guild.impeachment = null;
    guild.record(GuildEvent.ImpeachmentFailed);
  }
}
