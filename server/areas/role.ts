import { set } from '../../src/engine';
import { GoodsType } from '../../src/Modules/Common/enums';
import { area, pairs, refuse } from '../area';
import { skillNames, totalOf } from '../power';
import type { Role } from '../Role';
import { row, setting, tables } from '../tables';
import { hour } from '../time';

declare module '../Role' {
  interface Role {
    /** What developers have added to each skill. */
    extraSkill: number;
    /** When each drink and each income card wears off; drinks by their percentage, cards by their effect. */
    drinks: Record<number, number>;
    boosts: Record<number, number>;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** An award that the client asks for, by its row of `client_award`. */
    awardClaimed: number;
  }
}

const drinks = (role: Role) => ({
  start_time: role.now,
  mul_time: pairs(role.drinks)
    .map(({ key, value: end }) => ({ key, value: end - role.now }))
    .filter(({ value }) => value > 0),
});

const claims = (role: Role) =>
  tables.client_award.map(({ id }) => ({ id, times: role.total(`awardClaimed:${id}`) })).filter(({ times }) => times);

/** By goods type: the effect that the client hears of, the attribute that adds percents to it, and the sample's own. */
const incomes: Record<number, { effect: number; attribute: number; ofSample: number }> = {
  [GoodsType.Gold]: { effect: 5001, attribute: 104, ofSample: 200 },
  [GoodsType.Exp]: { effect: 5002, attribute: 106, ofSample: 800 },
};

/** In ten-thousandths. */
function effectOn(role: Role, type: number) {
  const { effect, attribute, ofSample } = incomes[type];
  const byCard = (role.boosts[effect] ?? 0) > role.now ? 5000 : 0;
  return (role.sample ? ofSample : 0) + 100 * totalOf(role.attributes, attribute) + byCard;
}

const effects = (role: Role) => ({
  effect_list: pairs(incomes).map(({ key, value }) => ({ key: value.effect, value: effectOn(role, key) })),
});

export const tellEffects = (role: Role) => role.push('m_common_effect_toc', effects(role));

const worldLevel = 50;
const catchesUpFrom = setting(188);

/** In ten-thousandths: the further a role lags behind the world's level, the more it earns. */
function catchUpOn({ base: { level } }: Role, type: number) {
  const lag = level >= catchesUpFrom && tables.WorldLv.findLast(({ deltaLv }) => deltaLv <= worldLevel - level);
  return lag ? Math.round(10000 * (type === GoodsType.Exp ? lag.expAdd : lag.moneyAdd)) : 0;
}

/** Gold or experience with what comes on top. Of several drinks the one counts that the client shows. */
export function withBonus(role: Role, type: number, amount: number) {
  const drink = type === GoodsType.Exp ? (drinks(role).mul_time[0]?.key ?? 0) : 0;
  return amount + Math.floor((amount * (effectOn(role, type) + catchUpOn(role, type) + 100 * drink)) / 10000);
}

/** Holds for an hour each; what is left of the same kind is added. */
function prolong(ends: Record<number, number>, key: number, now: number, count: number) {
  ends[key] = Math.max(now, ends[key] ?? 0) + count * hour;
}

const drink = (role: Role, count: number, id: number) => {
  prolong(role.drinks, (row('goods', id)!.param as number[])[0], role.now, count);
  role.push('m_common_exp_mul_toc', drinks(role));
};

const incomeCard = (role: Role, count: number, effect: number) => {
  prolong(role.boosts, effect, role.now, count);
  tellEffects(role);
};

/** Level and what else belongs to the role as a whole. */
export default area({
  begin(role) {
    role.extraSkill = 0;
    role.drinks = {};
    role.boosts = {};
  },

  enter: role => role.push('m_client_award_info_toc', { list: claims(role) }),

  attributes: role => [
    ...(row('level', role.base.level, 'level')?.attribute ?? []),
    ...skillNames.map((_, i) => [i + 1, role.extraSkill]),
  ],

  /** Nobody here reads it, but the player is thanked. */
  m_common_complaint_tos: (_role, { context }) => (context.trim() ? {} : refuse('写几句话再提交吧')),

  m_client_award_get_tos(role, { id }) {
    const award = row('client_award', id);
    if (!award || role.total(`awardClaimed:${id}`) >= award.max_times) return refuse('次数已用完');
    role.did(`awardClaimed:${id}`);
    role.give(...award.awards);
    return { list: claims(role) };
  },

  m_common_effect_tos: effects,
  m_common_exp_mul_tos: drinks,
  m_common_world_lv_tos: () => ({ world_lv: worldLevel }),

  commands: {
    level(role, level: number) {
      if (!row('level', level, 'level')) return false;
      set(role.base, { level, exp: 0 });
      role.push('m_common_level_up_toc', { level });
      role.addExp(0);
      return true;
    },
    attr_streng(role, amount: number) {
      if (!Number.isInteger(amount)) return false;
      role.extraSkill += amount;
      return true;
    },
  },

  uses: {
    1020011: (role, count) => incomeCard(role, count, 5001),
    1020012: (role, count) => incomeCard(role, count, 5002),
    1051001: (role, count) => drink(role, count, 1051001),
    1051002: (role, count) => drink(role, count, 1051002),
    1051003: (role, count) => drink(role, count, 1051003),
  },
});
