import { GoodsType } from '../../src/Modules/Common/enums';
import { incomeWith } from '../../src/Modules/WebCast/incomeWith';
import { area, pairs } from '../area';
import { type Attributes, totalOf } from '../power';
import type { Role } from '../Role';
import { row, setting, tables, textId } from '../tables';
import type { ServerText } from '../texts';
import { hour } from '../time';

declare module '../Role' {
  interface Role {
    /** When each drink and each income card wears off; drinks by their percentage, cards by their effect. */
    drinks: Record<number, number>;
    boosts: Record<number, number>;
  }
}

const cardPercent = 50;

/** By goods type: the effect that the client hears of, the attribute that adds percents to it, and the sample's own. */
const incomes: Record<number, { effect: number; attribute: number; ofSample: number }> = {
  [GoodsType.Gold]: { effect: 5001, attribute: 104, ofSample: 200 },
  [GoodsType.Exp]: { effect: 5002, attribute: 106, ofSample: 800 },
};

/** In ten-thousandths. */
function effectOn(role: Role, type: number, attributes: Attributes) {
  const { effect, attribute, ofSample } = incomes[type];
  const byCard = (role.boosts[effect] ?? 0) > role.now ? 100 * cardPercent : 0;
  return (role.sample ? ofSample : 0) + 100 * totalOf(attributes, attribute) + byCard;
}

const effects = (role: Role, attributes = role.attributes) => ({
  effect_list: pairs(incomes).map(({ key, value }) => ({
    key: value.effect,
    value: effectOn(role, key, attributes),
  })),
});

export const tellEffects = (role: Role, attributes = role.attributes) =>
  role.pushNews('m_common_effect_toc', effects(role, attributes));

/** The strongest first: that one counts. */
const drinksAtWork = (role: Role) =>
  pairs(role.drinks)
    .filter(({ value: end }) => end > role.now)
    .sort((a, b) => b.key - a.key);

const drinks = (role: Role) => ({
  start_time: role.now,
  mul_time: drinksAtWork(role).map(({ key, value: end }) => ({ key, value: end - role.now })),
});

const worldLevel = 50;
const catchesUpFrom = setting(188);

/** In ten-thousandths: the further a role lags behind the world's level, the more it earns. */
function catchUpOn({ base: { level } }: Role, type: number) {
  const lag = level >= catchesUpFrom && tables.WorldLv.findLast(({ deltaLv }) => deltaLv <= worldLevel - level);
  return lag ? Math.round(10000 * (type === GoodsType.Exp ? lag.expAdd : lag.moneyAdd)) : 0;
}

/** Gold or experience with what comes on top. */
export function withBonus(role: Role, type: number, amount: number) {
  const drink = type === GoodsType.Exp ? (drinksAtWork(role)[0]?.key ?? 0) : 0;
  return incomeWith(amount, (effectOn(role, type, role.attributes) + catchUpOn(role, type) + 100 * drink) / 10000);
}

/** What cards and drinks have added to the income between two times, as seconds without them. */
export function boostWithin(role: Role, type: number, from: number, to: number) {
  const cards = [{ key: cardPercent, value: role.boosts[incomes[type].effect] ?? 0 }];
  const drinks = type === GoodsType.Exp ? pairs(role.drinks).sort((a, b) => b.key - a.key) : [];
  const secondsOf = (boosts: typeof cards) => {
    let since = from;
    return boosts.reduce((sum, { key: percent, value: end }) => {
      const length = Math.max(0, Math.min(end, to) - since);
      since += length;
      return sum + (length * percent) / 100;
    }, 0);
  };
  return secondsOf(cards) + secondsOf(drinks);
}

const boosted = (what: string, percent: number, hours: number): ServerText => ({
  id: textId('直播间{0}收益+{1}%，时长增加{2}小时'),
  args: [what, percent, hours],
});

/** An hour each. While a stronger drink works, the weaker ones wait, so that nothing of them is lost. */
function drink(role: Role, count: number, id: number) {
  const [percent] = row('goods', id)!.param as number[];
  const length = count * hour;
  const others = drinksAtWork(role);
  const begin = others.findLast(({ key }) => key >= percent)?.value ?? role.now;
  for (const { key } of others) if (key < percent) role.drinks[key] += length;
  role.drinks[percent] = begin + length;
  role.push('m_common_exp_mul_toc', drinks(role));
  return others.some(({ key }) => key > percent)
    ? { id: textId('先享用更强的饮品，之后{0}小时直播间经验收益+{1}%'), args: [count, percent] }
    : boosted('经验', percent, count);
}

/** An hour each, too. */
function incomeCard(role: Role, count: number, type: number) {
  const { effect } = incomes[type];
  role.boosts[effect] = Math.max(role.now, role.boosts[effect] ?? 0) + count * hour;
  tellEffects(role);
  return boosted(type === GoodsType.Gold ? '金币' : '经验', cardPercent, count);
}

/** What raises the income of the live room: drinks, cards, skills of cars, and a lag behind the world's level. */
export default area({
  begin(role) {
    role.drinks = {};
    role.boosts = {};
  },

  /** A card wears off by itself. */
  tick: role => tellEffects(role, role.lastAttributes),

  m_common_effect_tos: role => effects(role),
  m_common_exp_mul_tos: drinks,
  m_common_world_lv_tos: () => ({ world_lv: worldLevel }),

  uses: {
    1020011: (role, count) => incomeCard(role, count, GoodsType.Gold),
    1020012: (role, count) => incomeCard(role, count, GoodsType.Exp),
    1051001: (role, count) => drink(role, count, 1051001),
    1051002: (role, count) => drink(role, count, 1051002),
    1051003: (role, count) => drink(role, count, 1051003),
  },
});
