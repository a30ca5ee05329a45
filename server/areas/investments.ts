import { GoodsType } from '../../src/Modules/Common/enums';
import { buyKey, firstOfGroup, groupSize, monthPlan } from '../../src/Modules/Vip/plans';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { tables } from '../tables';
import { day, daysBetween } from '../time';

interface Plan {
  type: number;
  boughtAt: number;
  /** A bit for each claimed row, by its key. */
  state: number;
}

declare module '../Role' {
  interface Role {
    /** The last plan of each kind. */
    plans: { month?: Plan; diamond?: Plan };
  }
}

const kindOf = (type: number) => (type === monthPlan ? 'month' : 'diamond');
const rowsOf = (type: number) => tables.invest.filter(({ id }) => id === type);
const isClaimed = ({ state }: Plan, key: number) => !!(state & (1 << key));
const isRunning = (plan?: Plan) => !!plan && rowsOf(plan.type).some(({ key }) => !isClaimed(plan, key));

const record = (role: Role, { type, state, boughtAt }: Plan) => ({
  type,
  state,
  time: daysBetween(boughtAt, role.now),
});

/** A finished level plan is still told, as it says which group comes next. */
function info(role: Role) {
  const { month, diamond } = role.plans;
  return {
    month: month && isRunning(month) ? record(role, month) : undefined,
    diamond: diamond && record(role, diamond),
  };
}

function isOffered({ plans: { diamond } }: Role, type: number) {
  return type === monthPlan || firstOfGroup(type) === (diamond ? firstOfGroup(diamond.type) + groupSize : 1);
}

/** Plans that are bought for diamonds and pay bound ones: day by day, or level by level. */
export default area({
  begin(role) {
    role.plans = role.sample ? { month: { type: monthPlan, boughtAt: role.now - 2 * day, state: 0b11 } } : {};
  },

  newDay(role) {
    if (isRunning(role.plans.month)) role.push('m_invest_info_toc', info(role));
  },

  m_invest_info_tos: info,

  m_invest_buy_tos(role, { type }) {
    const price = rowsOf(type).find(({ key }) => key === buyKey)?.diamond;
    if (isRunning(role.plans[kindOf(type)])) return refuse('上一份投资还没有领完');
    if (!price || !isOffered(role, type)) return refuse('条件未达成');
    if (!role.pay([GoodsType.Diamond, price])) return refuse('货币不足');
    const plan = { type, boughtAt: role.now, state: 1 << buyKey };
    role.plans[kindOf(type)] = plan;
    role.give([GoodsType.BidDiamond, price]);
    return { invest: record(role, plan), diamond: price };
  },

  m_invest_get_tos(role, { type, id }) {
    const plan = role.plans[kindOf(type)];
    const step = rowsOf(type).find(({ key }) => key === id);
    if (!step || plan?.type !== type) return refuse('条件未达成');
    if (isClaimed(plan, id)) return refuse('这份收益已经领过了');
    const isReached = type === monthPlan ? record(role, plan).time >= id : role.base.level >= step.level;
    if (!isReached) return refuse('条件未达成');
    plan.state |= 1 << id;
    role.give([GoodsType.BidDiamond, step.diamond]);
    return { invest: record(role, plan) };
  },
});
