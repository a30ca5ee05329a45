/*
 * Gives each role one car whose level, parts and skins add attributes to the role. Requests spend
 * goods, change `role.car` and answer with a fresh description of the whole car or of the one skin
 * concerned. Nothing derived is stored: grade, skills, charm and attributes are worked out from
 * `role.car` and the tables at each call. Levelling takes two steps, first turning goods into
 * experience and then turning experience into levels. Below the garage's opening level the
 * attributes stay empty and the requests that spend goods on level, parts or new skins are
 * refused.
 */
import { area, pairs, refuse } from '../area';
import { type Attributes, powerOf } from '../power';
import type { Role } from '../Role';
import { opensAt, row, tables } from '../tables';
import { tellEffects } from './boosts';

declare module '../Role' {
  interface Role {
    car: {
      level: number;
      exp: number;
      /** The row of `car` that others see. */
      show: number;
      /** Stars by skin. */
      skins: Record<number, number>;
      /** Levels by position. */
      parts: Record<number, number>;
    };
  }
}

const setting = (id: number) => row('global', id)?.global_any as number[][];
/** [goods, experience], the smallest first. */
const fuels = setting(201);
/** [level, skill] */
const skills = setting(202);

/**
 * Undefined when the table has no row for the level, so callers fall back to no attributes, no
 * need and a part limit of 0.
 */
const gradeOf = ({ car }: Role) => row('car_lv', car.level, 'level');
const starRow = (id: number, star: number) => tables.car_star.find(one => one.id === id && one.star === star);
const hasGarage = (role: Role) => role.base.level >= opensAt('LuxuryCar');
const skillsOf = ({ car }: Role) => skills.filter(([level]) => level <= car.level).map(([, skill]) => skill);
const listed = (attributes: Attributes) => attributes.map(([key, value]) => ({ key, value }));

/** What the level and the parts give. */
const bodyOf = (role: Role): Attributes => [
  ...(gradeOf(role)?.attr ?? []),
  ...tables.car_component.flatMap(({ id, effect }) =>
    effect.map(([key, value]) => [key, value * (role.car.parts[id] ?? 0)]),
  ),
];

function describeSkin(id: number, star: number) {
  const effect = starRow(id, star)?.effect ?? [];
  return { id, star, charm: powerOf(effect), effect: listed(effect) };
}

const describe = (role: Role) => ({
  level: role.car.level,
  exp: role.car.exp,
  show: role.car.show,
  style: pairs(role.car.skins).map(({ key, value }) => describeSkin(key, value)),
  component: pairs(role.car.parts),
  charm: powerOf(bodyOf(role)),
  skills: skillsOf(role),
  effect: listed(bodyOf(role)),
});

/** Level looks and skins. */
export const looksOf = ({ car }: Role) =>
  tables.car.filter(({ id, unlockType, unlock_lv }) => (unlockType === 1 ? unlock_lv <= car.level : id in car.skins));

export function totalCharmOf(role: Role) {
  const { charm, style } = describe(role);
  return style.reduce((sum, skin) => sum + skin.charm, charm);
}

/** Spends the smallest goods first, and no more than the next level takes. False when there are none. */
function refuel(role: Role, need: number): boolean {
  const before = role.car.exp;
  for (const [goods, exp] of fuels) {
    // `need` is the level's full price, so what the car already holds is taken off first. With a
    // need of 500, 440 held and goods worth 25 each, ceil(60 / 25) = 3 are spent, which makes 515.
    // For later goods the count is then no longer positive, and they are skipped.
    const count = Math.min(role.count([10, goods]), Math.ceil((need - role.car.exp) / exp));
    if (count > 0 && role.pay([10, goods, count])) role.car.exp += count * exp;
  }
  return role.car.exp > before;
}

function rise(role: Role) {
  const { car } = role;
  // The need is read again after each level, as every grade has its own; what is left over counts
  // towards the next one.
  for (let need = gradeOf(role)?.exp; need && car.exp >= need; need = gradeOf(role)?.exp) {
    car.exp -= need;
    car.level++;
  }
  // A grade without a need is the last, so leftover experience has nothing to go towards.
  if (!gradeOf(role)?.exp) car.exp = 0;
}

/** The luxury car. It counts for the fight point once the showroom has opened. */
export default area({
  begin(role) {
    role.car = role.sample
      ? { level: 6, exp: 440, show: 2, skins: { 11: 1 }, parts: { 1: 6, 2: 3, 3: 2, 4: 1 } }
      : { level: 1, exp: 0, show: 1, skins: {}, parts: {} };
    if (role.sample) role.give([10, 1060001, 12], [10, 1060002, 4], [10, 1060012, 5], [10, 1060022, 1]);
  },

  attributes: role =>
    hasGarage(role)
      ? [
          ...bodyOf(role),
          ...pairs(role.car.skins).flatMap(({ key, value }) => starRow(key, value)?.effect ?? []),
          ...skillsOf(role).flatMap(skill => row('card_skill', skill)?.effect ?? []),
        ]
      : [],

  m_car_info_tos: describe,

  m_car_gift_tos(role) {
    if (!hasGarage(role)) return refuse('等级不足');
    const need = gradeOf(role)?.exp;
    if (!need) return refuse('豪车已经满级');
    if (!refuel(role, need)) return refuse('材料不足');
    rise(role);
    // A new level can bring attributes that the income effects are summed from.
    tellEffects(role);
    return { info: describe(role) };
  },

  m_car_component_tos(role, { pos, num }) {
    if (!hasGarage(role)) return refuse('等级不足');
    const part = row('car_component', pos);
    if (!part || num < 1) return refuse('条件未达成');
    const level = (role.car.parts[pos] ?? 0) + num;
    // Positions count from 1, the array from 0. The limit applies to the level after the upgrade:
    // a part at 6 with `num` 2 needs a limit of at least 8.
    if (level > (gradeOf(role)?.componentLevel[pos - 1] ?? 0)) return refuse('改装等级已达上限');
    const [[type, goods, count]] = part.item;
    if (!role.pay([type, goods, count * num])) return refuse('材料不足');
    role.car.parts[pos] = level;
    return { info: describe(role) };
  },

  m_car_active_tos(role, { id }) {
    if (!hasGarage(role)) return refuse('等级不足');
    const price = row('car', id)?.piece[0];
    if (!price || id in role.car.skins) return refuse('条件未达成');
    if (!role.pay(price)) return refuse('材料不足');
    // A new skin has 0 stars, so ownership must be tested with `in`, not by the value.
    role.car.skins[id] = 0;
    return { car: describeSkin(id, 0) };
  },

  m_car_star_tos(role, { id }) {
    // False for a skin not owned, undefined after the last star; both are refused before anything
    // is paid.
    const next = id in role.car.skins && starRow(id, role.car.skins[id] + 1);
    if (!next) return refuse('条件未达成');
    if (!role.pay(...next.reqItem)) return refuse('材料不足');
    role.car.skins[id] = next.star;
    return { car: describeSkin(id, next.star) };
  },

  m_car_show_tos(role, { id }) {
    if (!looksOf(role).some(look => look.id === id)) return refuse('还没有这款外观');
    role.car.show = id;
    return { show: id };
  },
});
