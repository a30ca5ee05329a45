import { sumOf } from '../../src/Common';
import { set } from '../../src/engine';
import { allTries, excitementPerCatch, freeTriesRow, tierBit } from '../../src/Modules/CatchDoll/rules';
import { GoodsType } from '../../src/Modules/Common/enums';
import { SoulMateFeature } from '../../src/Modules/ConAndSoulMate/enums';
import type { beauty_doll_satisfy as Machine } from '../../src/Modules/Config/Tables';
import { range } from '../../tables/make';
import { area, refuse } from '../area';
import type { Amount, Role } from '../Role';
import { row } from '../tables';
import { starsOf, withMate } from './soulMates';
import { vipOf } from './vip';

declare module '../Role' {
  interface Role {
    /** By soul mate. */
    dolls: Record<number, Excitement>;
  }
}

declare module '../deeds' {
  interface Deeds {
    dollCaught: true;
    dollTryBought: true;
    dollTryPaidBack: true;
  }
}

interface Excitement {
  id: number;
  satisfy: number;
  /** A bit for each tier that is claimed. */
  state: number;
}

const freeTries = row('global', freeTriesRow)?.global_number ?? 0;
const triesLeft = (role: Role) => freeTries + role.today('dollTryBought') - role.today('dollCaught');

const priceOf = (purchase: number) => row('buying_times', purchase)?.doll_buyCost[0][1] ?? 0;

/** The price of the tries that were bought today and not used: those that were bought last. */
function payBack(role: Role): Amount[] {
  const bought = role.today('dollTryBought');
  const used = Math.max(0, role.today('dollCaught') - freeTries) + role.today('dollTryPaidBack');
  if (used >= bought) return [];
  role.did('dollTryPaidBack', bought - used);
  return [[GoodsType.BidDiamond, sumOf(range(used + 1, bought), priceOf)]];
}

function atMachine<T>(role: Role, id: number, step: (machine: Machine, doll: Excitement, stars: number) => T) {
  return withMate(role, id, SoulMateFeature.CatchDoll, mate => {
    const machine = row('beauty_doll_satisfy', id);
    if (!machine) return refuse('条件未达成');
    role.dolls[id] ??= { id, satisfy: 0, state: 0 };
    return step(machine, role.dolls[id], starsOf(mate));
  });
}

/** Every try catches a doll, which is worth its wish coins. */
export default area({
  begin(role) {
    role.dolls = {};
  },

  unclaimed: role => [['娃娃机未用次数的退款', payBack(role)]],

  m_beauty_doll_info_tos: role => ({
    dolls: Object.values(role.dolls),
    times: role.today('dollCaught'),
    buy_times: role.today('dollTryBought'),
  }),

  m_beauty_doll_get_tos: (role, { beauty_id, times }) =>
    atMachine(role, beauty_id, ({ pool, maxSatisfy }, doll, stars) => {
      if (doll.satisfy >= maxSatisfy) return refuse('兴奋度已满，请先领取奖励');
      if (triesLeft(role) <= 0) return refuse('次数已用完');
      const tries = times === allTries ? triesLeft(role) : 1;
      const catches = Math.min(tries, Math.ceil((maxSatisfy - doll.satisfy) / excitementPerCatch));
      const coins = () => [GoodsType.Wish, row('CatchDoll_Doll', role.chance.pick(pool[stars]))?.wish ?? 1];
      doll.satisfy = Math.min(maxSatisfy, doll.satisfy + catches * excitementPerCatch);
      role.did('dollCaught', catches);
      return { awards: role.give(...Array.from({ length: catches }, coins)), doll, times: role.today('dollCaught') };
    }),

  /** When every tier is claimed, her excitement begins anew. */
  m_beauty_doll_gift_tos: (role, { beauty_id, id: tier }) =>
    atMachine(role, beauty_id, ({ awards, getAwardSatisfy }, doll) => {
      const award = awards[tier - 1];
      if (!award || doll.satisfy < getAwardSatisfy[tier - 1] || doll.state & tierBit(tier)) return refuse('条件未达成');
      doll.state |= tierBit(tier);
      if (awards.every((_, i) => doll.state & tierBit(i + 1))) set(doll, { satisfy: 0, state: 0 });
      role.give(award);
      return { doll };
    }),

  m_beauty_doll_buy_time_tos(role) {
    const bought = role.today('dollTryBought');
    const price = priceOf(bought + 1);
    if (!price || bought >= vipOf(role).doll_buy) return refuse('次数已用完');
    if (!role.pay([GoodsType.BidDiamond, price])) return refuse('货币不足');
    role.did('dollTryBought');
    return { buy_times: bought + 1 };
  },
});
