import { fewestKickers, GuildActivity, isWithinHours } from '../../src/Modules/Guild/kickRules';
import { personOf } from '../people';
import { row } from '../tables';
import { midnight, minute, takePeriods } from '../time';
import type { Guild, Member } from './Guild';
import { allGuilds } from './world';

declare module './Guild' {
  interface Guild {
    challenge?: Challenge;
  }
}

/** So many defenders each member may fight on a day. */
export const targetCount = 4;
const progressPerWin = 3;
const daysKept = 7;
const castEvery = 5 * minute;
/** The most wins of one of the cast on a day. */
const castWins = 2;

export const isKickTime = (time: number) =>
  isWithinHours(row('guild_activity', GuildActivity.KickChallenge)?.time ?? [], time);

/** Only the cast defend. */
export const defendersOf = (guild?: Guild) => guild?.members.flatMap(({ role_id }) => personOf(role_id) ?? []) ?? [];

/** Today's. */
export function challengeOf(guild: Guild): Challenge {
  if (guild.challenge?.day !== midnight(guild.server.now)) guild.challenge = new Challenge(guild);
  return guild.challenge;
}

export function progressOn(guild: Guild, day: number): number {
  const today = challengeOf(guild);
  return [today, ...today.past].find(one => one.day === day)?.progress ?? 0;
}

/** A day of a guild's kick challenge: whom it fights, and how far it has come. */
export class Challenge {
  readonly day: number;
  /** The progress of earlier days on which it was fought. */
  past: { day: number; progress: number }[];
  readonly rival: Guild | undefined;
  progress = 0;
  lastCastWin: number;

  constructor(private readonly guild: Guild) {
    const { server, members } = guild;
    const strength = (one: Guild) => one.power / one.members.length;
    const gap = (other: Guild) => Math.abs(strength(other) - strength(guild));
    const rivals = allGuilds(guild).filter(other => other !== guild && defendersOf(other).length > targetCount);
    this.rival = rivals.sort((a, b) => gap(a) - gap(b))[0];
    this.day = midnight(server.now);
    this.lastCastWin = server.now;
    this.past = [];
    const last = guild.challenge;
    if (!last) return;
    this.past = [{ day: last.day, progress: last.progress }, ...last.past].slice(0, daysKept);
    for (const member of members) member.challenge_win_times = member.last_challenge_win_time = 0;
    this.tell(members);
  }

  countWin(member: Member, time = this.guild.server.now) {
    member.challenge_win_times++;
    member.last_challenge_win_time = time;
    this.progress += progressPerWin;
    this.tell([member]);
  }

  /** The cast in the guild win in turn. */
  live() {
    const { server, members } = this.guild;
    if (!takePeriods(this, 'lastCastWin', castEvery, server.now)) return;
    if (!this.rival || members.length < fewestKickers || !isKickTime(server.now)) return;
    const [next] = members
      .filter(({ role_id }) => personOf(role_id))
      .sort((a, b) => a.challenge_win_times - b.challenge_win_times);
    if (next?.challenge_win_times < castWins) this.countWin(next);
  }

  private tell(members: Member[]) {
    const update_list = members.map(({ role_id, challenge_win_times, last_challenge_win_time }) => {
      return { role_id, win_times: challenge_win_times, last_win_time: last_challenge_win_time };
    });
    this.guild.tell('m_guild_challenge_notify_toc', { challenge_progress: this.progress, update_list });
  }
}
