import { BattleType } from '../../src/Modules/Battle/enums';
import { GoodsType } from '../../src/Modules/Common/enums';
import { KickResult } from '../../src/Modules/Guild/enums';
import { chestState, fewestKickers, tooFewKickers } from '../../src/Modules/Guild/kickRules';
import { items } from '../../tables/make';
import { area, refuse } from '../area';
import { Chance } from '../Chance';
import { challengeOf, countFight, defendersOf, isKickTime, targetCount } from '../guild/Challenge';
import type { Guild } from '../guild/Guild';
import { asMember, guildOf } from '../guild/world';
import { personOf } from '../people';
import type { Amount, Role } from '../Role';
import { row } from '../tables';
import { minute } from '../time';
import { refuseSecondBattle, startBattle } from './battles';
import { dressesWornBy } from './liveDress';

declare module '../Role' {
  interface Role {
    /** Today's. It stays when the role changes its guild, so that nothing is won twice. */
    kick: {
      targets: { id: number; state: KickResult; power?: number }[];
      refreshes: number;
      claimed: number[];
      /** From chests that were ready when the day ended or the role left its guild. It comes by letter. */
      kept: Amount[];
    };
  }
}

declare module './battles' {
  interface Battle {
    /** Whether the day's challenge has this fight already. */
    isCounted?: boolean;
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

const noKicksYet = (): Role['kick'] => ({ targets: [], refreshes: 0, claimed: [], kept: [] });

const hasFought = ({ kick }: Role) => kick.targets.some(({ state }) => state !== KickResult.Open);

/** Each target's fight point is at most this part of the role's. So a newcomer in an old guild can beat two of them. */
const handicaps = [0.7, 0.9, 1.2, 1.6];
/** By this, the same place is easier or harder against another person. */
const formOf = (id: number) => 0.75 + 0.03 * ((id * 7) % 11);

/** Chance sets them in a row for the day. Each refresh moves on by one, which can make it easier or harder. */
function drawTargets(role: Role, rival?: Guild) {
  const { kick, power } = role;
  // Not by the time: whoever left the guild and came back would have new ones for nothing.
  const inRow = new Chance(role.dayBegan + role.id).some(defendersOf(rival), Infinity);
  const drawn = inRow.map((_, i) => inRow[(i + kick.refreshes) % inRow.length]).slice(0, targetCount);
  const targets = drawn.map(({ role_id: id, power: own }, place) => {
    return { id, state: KickResult.Open, power: Math.min(own, Math.round(handicaps[place] * formOf(id) * power)) };
  });
  kick.targets = targets.sort((a, b) => a.power - b.power);
}

/** As strong as when the target was drawn. */
function defenderOf({ kick }: Role, id: number) {
  const person = personOf(id);
  return person && { ...person, power: kick.targets.find(target => target.id === id)?.power ?? person.power };
}

function describe(role: Role, guild: Guild) {
  const { kick } = role;
  const { rival, progress } = challengeOf(guild);
  const areTodays = kick.targets.some(({ id }) => rival?.member(id));
  if (!areTodays && !hasFought(role) && !role.battle) drawTargets(role, rival);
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
  if (guild.members.length < fewestKickers) return refuse(tooFewKickers);
  return refuseSecondBattle(role);
}

/** The kick challenge: each day a guild's members fight defenders of another, and fill its bar together. */
export default area({
  begin(role) {
    role.kick = noKicksYet();
  },

  dayOver({ players }) {
    players.forEach(countFight);
    for (const role of players) guildOf(role)?.challenge?.keepChests(role);
  },

  unclaimed: role => [['公会踢馆', role.kick.kept.splice(0)]],

  newDay(role) {
    role.kick = noKicksYet();
    const guild = guildOf(role);
    if (guild && role.isOnline) role.push('m_guild_challenge_refresh_toc', { succ: true, info: describe(role, guild) });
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
    // The guild doesn't wait until a player who sleeps hears of the result.
    countFight(role);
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
    drawTargets(role, challengeOf(guild).rival);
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
    [BattleType.guildKick](role, battle) {
      const { about: target_id, isWon } = battle;
      const award = role.give(...prizes[isWon ? 'won' : 'lost']);
      const result = isWon ? KickResult.Won : KickResult.Lost;
      role.push('m_guild_challenge_challenge_toc', { succ: true, target_id, result, award });
      const guild = guildOf(role);
      // After midnight, the new targets waited for the end of this fight.
      const isTodays = role.kick.targets.some(({ id }) => id === target_id);
      if (guild && !isTodays) role.push('m_guild_challenge_refresh_toc', { succ: true, info: describe(role, guild) });
    },
  },

  m_guild_challenge_get_award_tos: asMember((role, guild, { progress }) => {
    const today = challengeOf(guild);
    const state = chestState(progress, today.progress, role.kick.claimed);
    if (!today.chests.includes(progress) || state !== 'claimable') return refuse('条件未达成');
    return { award: role.give(...today.claimChest(role, progress)) };
  }),
});
