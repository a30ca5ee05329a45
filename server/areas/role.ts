import type { p_attr } from '../../src/Modules/Net/Proto';
import { area, type Data, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';

declare module '../Role' {
  interface Role {
    energy: number;
    energyBought: number;
    power: number;
    skills: Data<p_attr>;
    /** When each drink and each income card wears off; drinks by their percentage, cards by their effect. */
    drinks: Map<number, number>;
    boosts: Map<number, number>;
    /** How often the player has received each award that the client asks for. */
    claims: Map<number, number>;
  }
}

const hour = 3600;
const fullEnergy = 100;

const tellEnergy = (role: Role) =>
  role.push('m_common_update_energy_toc', { succ: true, energy: role.energy, times: role.energyBought });

const drinks = (role: Role) => ({
  start_time: role.now,
  mul_time: [...role.drinks].map(([key, end]) => ({ key, value: end - role.now })).filter(({ value }) => value > 0),
});

const tellPower = (role: Role) => {
  const { power, skills } = role;
  role.push('m_common_power_change_toc', { attr: skills, player_attr: skills, comp_attr: skills, power });
};

/** The player has gained attributes, each with its row in the table `effect`. */
export function strengthen(role: Role, attributes: readonly (readonly number[])[]) {
  for (const [effect, value] of attributes) role.power += Math.round(value * (row('effect', effect)?.tie ?? 0));
  tellPower(role);
}

const claims = (role: Role) => [...role.claims].map(([id, times]) => ({ id, times }));

/** Gold and experience that come in on top, in ten-thousandths. */
const effects = (role: Role) =>
  [
    { key: 5001, value: role.sample ? 1200 : 0 },
    { key: 5002, value: role.sample ? 800 : 0 },
  ].map(({ key, value }) => ({ key, value: value + ((role.boosts.get(key) ?? 0) > role.now ? 5000 : 0) }));

/** Holds for an hour each; what is left of the same kind is added. */
const prolong = (ends: Map<number, number>, key: number, now: number, count: number) =>
  ends.set(key, Math.max(now, ends.get(key) ?? 0) + count * hour);

const drink = (role: Role, count: number, id: number) => {
  prolong(role.drinks, (row('goods', id)!.param as number[])[0], role.now, count);
  role.push('m_common_exp_mul_toc', drinks(role));
};

const incomeCard = (role: Role, count: number, effect: number) => {
  prolong(role.boosts, effect, role.now, count);
  role.push('m_common_effect_toc', { effect_list: effects(role) });
};

/** Energy, fight point and what else belongs to the role as a whole. */
export default area({
  begin(role) {
    role.energy = role.sample ? 80 : fullEnergy;
    role.energyBought = 0;
    role.drinks = new Map();
    role.boosts = new Map();
    role.claims = new Map();
    role.power = role.sample ? 128000 : 600;
    const part = role.power / 80;
    role.skills = {
      meili: part * 16,
      caiyi: part * 14,
      kongchang: part * 13,
      jiaoji: part * 13,
      yunying: part * 12,
      gongguan: part * 12,
    };
  },

  enter(role) {
    tellPower(role);
    role.push('m_client_award_info_toc', { list: claims(role) });
  },

  m_client_award_get_tos(role, { id }) {
    const award = row('client_award', id);
    const times = role.claims.get(id) ?? 0;
    if (!award || times >= award.max_times) return refuse('次数已用完');
    role.claims.set(id, times + 1);
    role.give(...award.awards);
    return { list: claims(role) };
  },

  m_common_check_energy_tos: tellEnergy,
  m_common_buy_energy_tos(role) {
    const step = row('buying_times', role.energyBought + 1);
    if (!step) return refuse('次数已用完');
    if (!role.pay(...step.energy_buycost)) return refuse('货币不足');
    role.energy += step.energy_add;
    role.energyBought++;
    tellEnergy(role);
    return { energy: role.energy };
  },

  m_common_effect_tos: role => ({ effect_list: effects(role) }),
  m_common_exp_mul_tos: drinks,
  m_common_world_lv_tos: () => ({ world_lv: 50 }),
  m_common_daily_energy_info_tos: () => ({
    states: tables.daily_energy.map(({ id }, i) => ({ key: id, value: 2 - i })),
  }),

  m_open_list_tos: role => ({
    list: tables.functionOpen
      .filter(({ condition: [kind, level = 0] }) => kind !== 1 || level <= role.base.level)
      .map(({ id }) => ({ key: id, value: 0 })),
  }),

  commands: {
    level(role, level: number) {
      if (!row('level', level, 'level')) return false;
      Object.assign(role.base, { level, exp: 0 });
      role.push('m_common_level_up_toc', { level });
    },
    full_player_energy(role) {
      role.energy = fullEnergy;
      tellEnergy(role);
    },
    attr_streng(role, amount: number) {
      const skills = Object.entries(role.skills).map(([name, value]) => [name, value + amount]);
      Object.assign(role.skills, Object.fromEntries(skills));
      role.power += amount * skills.length;
      tellPower(role);
    },
  },

  uses: {
    1001006(role, count) {
      role.energy += 60 * count;
      tellEnergy(role);
    },
    1020011: (role, count) => incomeCard(role, count, 5001),
    1020012: (role, count) => incomeCard(role, count, 5002),
    1051001: (role, count) => drink(role, count, 1051001),
    1051002: (role, count) => drink(role, count, 1051002),
    1051003: (role, count) => drink(role, count, 1051003),
  },
});
