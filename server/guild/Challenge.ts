import { BattleType } from '../../src/Modules/Battle/enums';
import { EnumGuildJob } from '../../src/Modules/Common/enums';
import { KickResult } from '../../src/Modules/Guild/enums';
import { chestState, fewestKickers, GuildActivity, isWithinHours } from '../../src/Modules/Guild/kickRules';
import { personOf } from '../people';
import type { Amount, Role } from '../Role';
import { row } from '../tables';
import { midnight, minute, takePeriods } from '../time';
import type { Guild, Member } from './Guild';
import { allGuilds, guildOf } from './world';

declare module './Guild' {
  interface Guild {
    challenge?: Challenge;
  }
}

/** So many defenders each member may fight on a day. */
export const targetCount = 4;
const progressPerWin = 3;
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

/** A fight counts once, as soon as it is over. That of who has left counts when the day ends or they leave the guild. */
export function countFight(role: Role) {
  const { battle, now } = role;
  if (battle?.type !== BattleType.guildKick || battle.isCounted || now < battle.ends) return;
  battle.isCounted = true;
  const target = role.kick.targets.find(({ id }) => id === battle.about);
  if (target) target.state = battle.isWon ? KickResult.Won : KickResult.Lost;
  const guild = guildOf(role);
  const member = guild?.member(role.id);
  if (battle.isWon && member) guild?.challenge?.countWin(member, battle.ends);
  role.did('guildChallenge');
}

/** A day of a guild's kick challenge: whom it fights, and how far it has come. */
export class Challenge {
  readonly day: number;
  readonly rival: Guild | undefined;
  progress = 0;
  /** The chests from which a leader has had the leader's part: there is one for each, whoever leads. */
  private ledChests: number[] = [];
  lastCastWin: number;

  constructor(private readonly guild: Guild) {
    const { server, members } = guild;
    const strength = (one: Guild) => one.power / one.members.length;
    const gap = (other: Guild) => Math.abs(strength(other) - strength(guild));
    const rivals = allGuilds(guild).filter(other => other !== guild && defendersOf(other).length > targetCount);
    this.rival = rivals.sort((a, b) => gap(a) - gap(b))[0];
    this.day = midnight(server.now);
    this.lastCastWin = server.now;
    if (!guild.challenge) return;
    for (const member of members) member.challenge_win_times = member.last_challenge_win_time = 0;
    this.tell(members);
  }

  countWin(member: Member, time = this.guild.server.now) {
    member.challenge_win_times++;
    member.last_challenge_win_time = time;
    this.progress += progressPerWin;
    this.tell([member]);
  }

  get chests(): number[] {
    return row('guild_lv', this.guild.level)?.progress_reward.map(([threshold]) => threshold) ?? [];
  }

  claimChest(role: Role, threshold: number): Amount[] {
    const { progress_reward, leader_progress_reward } = row('guild_lv', this.guild.level)!;
    const chest = this.chests.indexOf(threshold);
    const isLeader = this.guild.member(role.id)?.job === EnumGuildJob.Leader;
    role.kick.claimed.push(threshold);
    if (!isLeader || this.ledChests.includes(threshold)) return [progress_reward[chest][1]];
    this.ledChests.push(threshold);
    return [progress_reward, leader_progress_reward].map(list => list[chest][1]);
  }

  /** What a member who has played that day hasn't claimed is kept for them. */
  keepChests(role: Role) {
    if (role.dayBegan !== this.day) return;
    const ready = this.chests.filter(one => chestState(one, this.progress, role.kick.claimed) === 'claimable');
    role.kick.kept.push(...ready.flatMap(threshold => this.claimChest(role, threshold)));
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
