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
  }
}

const tellEnergy = (role: Role) =>
  role.push('m_common_update_energy_toc', { succ: true, energy: role.energy, times: role.energyBought });

/** Energy, fight point and what else belongs to the role as a whole. */
export default area({
  begin(role) {
    role.energy = role.sample ? 80 : 100;
    role.energyBought = 0;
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
    const { power, skills } = role;
    role.push('m_common_power_change_toc', { attr: skills, player_attr: skills, comp_attr: skills, power });
    role.push('m_client_award_info_toc', { list: [] });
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

  m_common_effect_tos: role => ({
    effect_list: [
      { key: 5001, value: role.sample ? 1200 : 0 },
      { key: 5002, value: role.sample ? 800 : 0 },
    ],
  }),
  m_common_world_lv_tos: () => ({ world_lv: 50 }),
  m_common_daily_energy_info_tos: () => ({
    states: tables.daily_energy.map(({ id }, i) => ({ key: id, value: 2 - i })),
  }),

  m_open_list_tos: role => ({
    list: tables.functionOpen
      .filter(({ condition: [kind, level = 0] }) => kind !== 1 || level <= role.base.level)
      .map(({ id }) => ({ key: id, value: 0 })),
  }),
});
