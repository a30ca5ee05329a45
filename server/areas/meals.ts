import { GoodsType } from '../../src/Modules/Common/enums';
import type { daily_energy } from '../../src/Modules/Config/Tables';
import { MealState } from '../../src/Modules/Weal/enums';
import { mealTime } from '../../src/Modules/Weal/meals';
import { energyPerMeal } from '../../tables/welfare';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { addEnergy } from './energy';

declare module '../Role' {
  interface Role {
    /** The states of the meals as its client knows them; null while it hasn't heard of them. */
    toldMeals: string | null;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By the row of `daily_energy`. */
    mealEaten: number;
  }
}

function minuteOfDay({ now }: Role) {
  const date = new Date(now * 1000);
  return date.getHours() * 60 + date.getMinutes();
}

function stateOf(role: Role, meal: daily_energy) {
  if (role.today(`mealEaten:${meal.id}`)) return MealState.Eaten;
  const { first, last } = mealTime(meal);
  return minuteOfDay(role) >= first && minuteOfDay(role) <= last ? MealState.Served : MealState.Closed;
}

const statesOf = (role: Role) => tables.daily_energy.map(meal => stateOf(role, meal));

function menu(role: Role) {
  const states = statesOf(role);
  role.toldMeals = states.join();
  return { states: tables.daily_energy.map(({ id }, i) => ({ key: id, value: states[i] })) };
}

const tell = (role: Role) => role.push('m_common_daily_energy_info_toc', menu(role));

/** Three meals a day give energy: free at their time, for diamonds later that day. */
export default area({
  enter(role) {
    role.toldMeals = null;
  },

  newDay: tell,

  /** A meal is served, or cleared away, before the player's eyes. */
  tick(role) {
    if (role.toldMeals && role.toldMeals !== statesOf(role).join()) tell(role);
  },

  /** A client that entered before meals had opened hasn't asked for them. */
  onDeed(role, deed, levels) {
    const { oepnLev } = tables.daily_energy[0];
    if (deed === 'level' && role.total(deed) >= oepnLev && role.total(deed) - levels < oepnLev) tell(role);
  },

  m_common_daily_energy_info_tos: menu,

  m_common_daily_energy_get_tos(role, { key, is_buy }) {
    const meal = row('daily_energy', key);
    if (!meal || role.base.level < meal.oepnLev) return refuse('等级不足');
    const state = stateOf(role, meal);
    if (state === MealState.Eaten) return refuse('这一餐已经吃过了');
    if (minuteOfDay(role) < mealTime(meal).first) return refuse('还没到开饭时间');
    if (state === MealState.Closed && !is_buy) return refuse('用餐时间已过，可以补领');
    if (state === MealState.Closed && !role.payOrTopUp([GoodsType.BidDiamond, meal.diamond])) return refuse('货币不足');
    role.did(`mealEaten:${key}`);
    addEnergy(role, energyPerMeal);
    return menu(role);
  },
});
