import { RankArg, RankId, worshipLevelRow } from '../../src/Modules/Rank/enums';
import { area, type Ranking, refuse } from '../area';
import { people } from '../people';
import { playersIn } from '../players';
import type { Role } from '../Role';
import type { Realm } from '../realms';
import { row, setting, tables } from '../tables';
import { type Profile, profileOfPerson, profileOfRole } from './profiles';

declare module '../deeds' {
  interface Deeds {
    /** By the ranking. */
    worshipped: number;
  }
}

const pageSize = 20;
/** The greatest number that a row of the message can hold. */
const highestValue = 2 ** 31 - 1;

/** A ranking by something that every profile shows. */
const byProfile = (field: 'beauty_total_charm' | 'car_power'): Ranking => ({
  role: role => profileOfRole(role)[field],
  cast: (person, realm) => profileOfPerson(person, realm)[field],
});

/** For the features in which no role can take part yet. */
const castOnly = (cast: Ranking['cast']): Ranking => ({ role: () => 0, cast });

/** All who have any of the value, the best first. */
function standings(realm: Realm, { role: ofRole, cast: ofPerson }: Ranking) {
  return [
    ...people.map(person => {
      return {
        id: person.role_id,
        power: person.power,
        value: ofPerson(person, realm),
        who: () => profileOfPerson(person, realm),
      };
    }),
    ...playersIn(realm).map(role => {
      return { id: role.id, power: role.shownPower, value: ofRole(role), who: () => profileOfRole(role) };
    }),
  ]
    .filter(({ value }) => value > 0)
    .sort((a, b) => b.value - a.value || b.power - a.power);
}

function rankRow(who: Profile, value: number, place: number) {
  const { role_id, name, sex, guild } = who;
  const icon = row('CreateRole', who.hero_id)?.icon;
  const args = Object.assign([0], { [RankArg.Vip]: who.vip, [RankArg.Fashion]: who.skin });
  const elements = [Math.min(highestValue, Math.floor(value))];
  return { row: place, role_id, name, sex, guild, icon, elements, args };
}

const worshipped = (role: Role) => tables.rank.map(({ id }) => id).filter(id => role.today(`worshipped:${id}`));

/** Rankings, which any area can add to, and the daily worship of their leaders. */
export default area({
  rankings: {
    [RankId.Level]: { role: role => role.base.level, cast: ({ level }) => level },
    [RankId.Power]: { role: role => role.shownPower, cast: ({ power }) => power },
    [RankId.Charm]: byProfile('beauty_total_charm'),
    [RankId.Car]: byProfile('car_power'),
    [RankId.Stage]: {
      role: role => role.total('stagePassed'),
      cast: ({ level }) => Math.floor((tables.checkpoint.length * level) / 75),
    },
    [RankId.Wealth]: { role: role => role.attr.gold, cast: ({ power, vip }) => power * (4 + 2 * vip) },
    [RankId.LotteryGains]: castOnly(({ role_id, level }) => 1000 * level * (role_id % 7)),
    [RankId.LotteryLosses]: castOnly(({ role_id, level }) => 1000 * level * (role_id % 4)),
    [RankId.Lottery]: castOnly(({ role_id, level, vip }) => 5000 * level * (vip + (role_id % 7))),
    [RankId.Collection]: castOnly(({ role_id, level, vip }) => level * (10 * vip + (role_id % 11))),
  },

  newDay: role => role.push('m_rank_worship_info_toc', { succ: true, list: [] }),

  /** A ranking of the table that no area fills is empty. */
  m_rank_list_tos(role, { rank_id, page_num }) {
    if (!row('rank', rank_id) || page_num < 1) return refuse('条件未达成', { rank_id, page_num });
    const ranking = role.server.rules.rankings[rank_id];
    const all = ranking ? standings(role, ranking) : [];
    const own = all.findIndex(({ id }) => id === role.id);
    const first = (page_num - 1) * pageSize;
    return {
      total: all.length,
      rows: all.slice(first, first + pageSize).map(({ who, value }, i) => rankRow(who(), value, first + i + 1)),
      self: rankRow(profileOfRole(role), all[own]?.value ?? 0, own + 1),
    };
  },

  m_rank_worship_info_tos: role => ({ list: worshipped(role) }),

  m_rank_worship_worship_tos(role, { id }) {
    const ranking = row('rank', id);
    if (!ranking?.worship) return refuse('条件未达成');
    if (role.base.level < setting(worshipLevelRow)) return refuse('等级不足');
    if (role.today(`worshipped:${id}`)) return refuse('今天已经膜拜过了');
    role.did(`worshipped:${id}`);
    role.give(...ranking.worship_awards);
    return { list: worshipped(role) };
  },
});
