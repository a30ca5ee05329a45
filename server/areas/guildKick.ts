import { BattleType } from '../../src/Modules/Battle/enums';
import { EnumGuildJob, GoodsType } from '../../src/Modules/Common/enums';
import { KickResult } from '../../src/Modules/Guild/enums';
import { chestState, fewestKickers } from '../../src/Modules/Guild/kickRules';
import { items } from '../../tables/make';
import { area, refuse } from '../area';
import { challengeOf, defendersOf, isKickTime, progressOn, targetCount } from '../guild/Challenge';
import type { Guild } from '../guild/Guild';
import { asMember, guildOf, jobOf } from '../guild/world';
import { personOf } from '../people';
import type { Amount, Role } from '../Role';
import { row } from '../tables';
import { minute } from '../time';
import { refuseSecondBattle, startBattle } from './battles';
import { dressesWornBy } from './liveDress';

declare module '../Role' {
  interface Role {
    /** Today's. It stays when the role changes its guild, so that nothing is won twice. */
    kick: { targets: { id: number; state: KickResult }[]; refreshes: number; claimed: number[] };
  }
}

const prizes: Record<'won' | 'lost', Amount[]> = {
  won: [[GoodsType.Gold, 20000], [GoodsType.GuildExp, 20], items(1002501, 2)],
  lost: [
    [GoodsType.Gold, 5000],
    [GoodsType.GuildExp, 5],
  ],
};

/** By the places of the members: what the sample role's guild has won before the role comes. */
const morningWins = [0, 2, 0, 1, 3, 2, 4];

const noKicksYet = (): Role['kick'] => ({ targets: [], refreshes: 0, claimed: [] });

const hasFought = ({ kick }: Role) => kick.targets.some(({ state }) => state !== KickResult.Open);

/** The weakest first; each refresh moves on by one, to stronger ones and then around. */
function drawTargets({ kick }: Role, guild: Guild) {
  const defenders = defendersOf(challengeOf(guild).rival).sort((a, b) => a.power - b.power);
  const first = kick.refreshes % defenders.length;
  const drawn = [...defenders, ...defenders].slice(first, first + Math.min(targetCount, defenders.length));
  kick.targets = drawn.map(({ role_id }) => ({ id: role_id, state: KickResult.Open }));
}

/** Each target's fight point is at most this part of the role's. So a newcomer in an old guild can beat two of them. */
const handicaps = [0.7, 0.9, 1.2, 1.6];

function defenderOf({ kick, power }: Role, id: number) {
  const person = personOf(id);
  const handicap = handicaps[kick.targets.findIndex(target => target.id === id)];
  return person && { ...person, power: Math.min(person.power, Math.round(handicap * power)) };
}

function describe(role: Role, guild: Guild) {
  const { kick } = role;
  const { rival, progress } = challengeOf(guild);
  if (!hasFought(role) && !role.battle) drawTargets(role, guild);
  const target = kick.targets.flatMap(({ id, state }) => {
    const person = defenderOf(role, id);
    return person ? { ...person, skin: person.fashion, used_dress: dressesWornBy(person), state } : [];
  });
  return {
    role_id: role.id,
    last_refresh: role.now,
    refresh_times: kick.refreshes,
    target_guild_name: rival?.name,
    target,
    got_reward: kick.claimed,
    challenge_progress: progress,
  };
}

function refuseToPlay(role: Role, guild: Guild) {
  if (!isKickTime(role.now)) return refuse('现在不是踢馆时间');
  if (guild.members.length < fewestKickers) return refuse('公会人数不足5人，无法参与公会踢馆');
  return refuseSecondBattle(role);
}

const chestsOf = ({ level }: Guild) => row('guild_lv', level)?.progress_reward.map(([threshold]) => threshold) ?? [];

function claimChest(role: Role, guild: Guild, threshold: number): Amount[] {
  const { progress_reward, leader_progress_reward } = row('guild_lv', guild.level)!;
  const chest = chestsOf(guild).indexOf(threshold);
  role.kick.claimed.push(threshold);
  const lists = [progress_reward, ...(jobOf(role) === EnumGuildJob.Leader ? [leader_progress_reward] : [])];
  return lists.map(list => list[chest][1]);
}

/** The kick challenge: each day a guild's members fight defenders of another, and fill its bar together. */
export default area({
  begin(role) {
    role.kick = noKicksYet();
  },

  unclaimed(role, before) {
    const guild = guildOf(role);
    if (!guild) return [];
    const progress = progressOn(guild, before);
    const chests = chestsOf(guild).filter(one => chestState(one, progress, role.kick.claimed) === 'claimable');
    return [['公会踢馆', chests.flatMap(threshold => claimChest(role, guild, threshold))]];
  },

  newDay(role) {
    role.kick = noKicksYet();
    const guild = guildOf(role);
    if (guild && role.server.online.includes(role))
      role.push('m_guild_challenge_refresh_toc', { succ: true, info: describe(role, guild) });
  },

  enter(role) {
    const guild = guildOf(role);
    if (!role.sample || !guild || guild.challenge) return;
    for (const [i, place] of morningWins.entries()) {
      const member = guild.members[place];
      if (member && member.role_id !== role.id)
        challengeOf(guild).countWin(member, role.now - (morningWins.length - i) * minute);
    }
  },

  tick(role) {
    const guild = guildOf(role);
    if (guild) challengeOf(guild).live();
  },

  m_guild_challenge_query_tos: asMember((role, guild) => ({ info: describe(role, guild) })),

  m_guild_challenge_refresh_tos: asMember((role, guild) => {
    const refusal = refuseToPlay(role, guild);
    if (refusal) return refusal;
    if (hasFought(role)) return refuse('您已经挑战过该公会成员，不能刷新');
    const [price] = row('guild_lv', guild.level)?.refresh_consume ?? [];
    if (price && !role.payOrTopUp(price)) return refuse('货币不足');
    role.kick.refreshes++;
    return { info: describe(role, guild) };
  }),

  m_guild_challenge_challenge_tos: asMember((role, guild, { role_id }) => {
    const refusal = refuseToPlay(role, guild);
    if (refusal) return refusal;
    const isOpen = role.kick.targets.some(({ id, state }) => id === role_id && state === KickResult.Open);
    const defender = defenderOf(role, role_id);
    if (!isOpen || !defender) return refuse('这位对手现在不能挑战');
    startBattle(role, BattleType.guildKick, defender, role_id);
    return { target_id: role_id, result: KickResult.Open };
  }),

  afterBattle: {
    [BattleType.guildKick](role, { about: target_id, isWon }) {
      const result = isWon ? KickResult.Won : KickResult.Lost;
      const target = role.kick.targets.find(({ id }) => id === target_id);
      if (target) target.state = result;
      const guild = guildOf(role);
      const member = guild?.member(role.id);
      if (isWon && guild && member) challengeOf(guild).countWin(member);
      role.did('guildChallenge');
      const award = role.give(...prizes[isWon ? 'won' : 'lost']);
      role.push('m_guild_challenge_challenge_toc', { succ: true, target_id, result, award });
      // After midnight, the new targets waited for the end of this fight.
      if (guild && !target) role.push('m_guild_challenge_refresh_toc', { succ: true, info: describe(role, guild) });
    },
  },

  m_guild_challenge_get_award_tos: asMember((role, guild, { progress }) => {
    const state = chestState(progress, challengeOf(guild).progress, role.kick.claimed);
    if (!chestsOf(guild).includes(progress) || state !== 'claimable') return refuse('条件未达成');
    return { award: role.give(...claimChest(role, guild, progress)) };
  }),
});
