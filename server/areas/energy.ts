import { GoodsType } from '../../src/Modules/Common/enums';
import { energyBottle, energyCapRow, energyPerBottle } from '../../src/Modules/PVE/enums';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { row, setting, textId } from '../tables';
import { minute, takePeriods } from '../time';
import { vipOf } from './vip';

declare module '../Role' {
  interface Role {
    energy: number;
    /** Up to when returning energy has been added. */
    energyTime: number;
  }
}

declare module '../deeds' {
  interface Deeds {
    energyBought: true;
  }
}

const cap = setting(energyCapRow);
/** Seconds until one point returns. */
const returnTime = 3 * minute;

const tell = (role: Role) =>
  role.push('m_common_update_energy_toc', { succ: true, energy: role.energy, times: role.today('energyBought') });

/** What is given may go beyond the cap; a negative amount spends. */
export function addEnergy(role: Role, amount: number) {
  role.energy = Math.max(0, role.energy + amount);
  tell(role);
}

/** Time fills up to the cap, and saves nothing for later. */
function recover(role: Role) {
  const returned = Math.min(takePeriods(role, 'energyTime', returnTime, role.now), cap - role.energy);
  if (returned > 0) addEnergy(role, returned);
}

/** What stages cost: it returns with time, and comes in bottles or for diamonds. */
export default area({
  begin(role) {
    role.energy = role.sample ? 80 : cap;
    role.energyTime = role.now;
  },

  tick: recover,
  newDay: tell,

  m_common_check_energy_tos(role) {
    recover(role);
    tell(role);
  },

  m_common_buy_energy_tos(role) {
    const bought = role.today('energyBought');
    const offer = row('buying_times', bought + 1);
    if (!offer || bought >= vipOf(role).hp_add) return refuse('次数已用完');
    if (role.energy >= cap) return refuse('条件未达成');
    const [[, price]] = offer.energy_buycost;
    if (!role.payOrTopUp([GoodsType.BidDiamond, price])) return refuse('货币不足');
    role.did('energyBought');
    addEnergy(role, offer.energy_add);
    return { energy: offer.energy_add };
  },

  commands: {
    full_player_energy: role => addEnergy(role, cap - role.energy),
  },

  uses: {
    [energyBottle](role, count) {
      const energy = energyPerBottle * count;
      addEnergy(role, energy);
      return { id: textId('获得{0}点体力'), args: [energy] };
    },
  },
});
