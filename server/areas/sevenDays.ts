import { ItemState } from '../../src/Modules/Activity/enums';
import { boxRows } from '../../src/Modules/Activity/sevenDayRows';
import { GoodsType, Sex } from '../../src/Modules/Common/enums';
import { targets } from '../../tables/goals/sevenDays';
import { area, refuse } from '../area';
import { countPoints, news, stateOf, type Told } from '../progress';
import type { Amount, Role } from '../Role';
import { opensAt, row, tables } from '../tables';
import { daysBetween } from '../time';

declare module '../Role' {
  interface Role {
    /** What is claimed: targets by their ids, boxes by their numbers. */
    sevenDays: { targets: number[]; boxes: number[]; told: Told };
  }
}

declare module '../deeds' {
  interface Deeds {
    sevenScore: true;
  }
}

const length = row('global', 526)?.global_number ?? 0;

/** 1 on the day on which it was created. */
const dayOf = (role: Role, time = role.now) => daysBetween(role.base.create_time ?? 0, time) + 1;

export const isInFirstDays = (role: Role, time = role.now) => dayOf(role, time) <= length;

/** Whether they have ended since the role last played. */
export const haveFirstDaysEnded = (role: Role, before: number) =>
  !isInFirstDays(role) && isInFirstDays(role, before) && role.base.level >= opensAt('SevenDayGoal');

/** Whether the shop of the seven days sells this to the role on that day. */
export const isOfferedInFirstDays = (role: Role, offer: number, time = role.now) =>
  isInFirstDays(role, time) &&
  tables.target_seven.some(({ id, shop_id }) => id <= dayOf(role, time) && shop_id.includes(offer));

function describe(role: Role, { id, deed, need }: (typeof targets)[number]) {
  const isClaimed = role.sevenDays.targets.includes(id);
  const count = isClaimed ? need : Math.min(need, role.total(deed));
  return { id, count, state: stateOf(count, need, isClaimed) };
}

const isClaimable = (role: Role, target: (typeof targets)[number]) =>
  describe(role, target).state === ItemState.claimable;

function claimTarget(role: Role, id: number): Amount[] {
  const task = row('task_seven', id);
  role.sevenDays.targets.push(id);
  return (role.base.sex === Sex.man ? task?.awards_boy : task?.awards_girl) ?? [];
}

const boxOf = (id: number) => row('global', boxRows[id - 1] ?? -1);

function isBoxReached(role: Role, id: number) {
  const need = boxOf(id)?.global_number;
  return !!need && role.total('sevenScore') >= need;
}

function claimBox(role: Role, id: number): Amount[] {
  role.sevenDays.boxes.push(id);
  return boxOf(id)?.global_any;
}

const tellable = (role: Role, which = targets) =>
  news(
    role.sevenDays.told,
    which.map(target => describe(role, target)),
  );

const sampleClaims = [
  101, 102, 104, 105, 106, 107, 108, 109, 201, 204, 205, 206, 207, 208, 209, 301, 304, 305, 307, 308, 404, 407, 408,
];

/** The goals of a new role. What it does counts from the start, but is claimed on its day at the earliest. */
export default area({
  begin(role) {
    role.sevenDays = { targets: role.sample ? [...sampleClaims] : [], boxes: role.sample ? [1] : [], told: null };
    for (const id of role.sevenDays.targets) role.did('sevenScore', row('task_seven', id)?.awards_boy[0][2]);
  },

  enter(role) {
    role.sevenDays.told = null;
  },

  onDeed(role, deed) {
    if (!role.sevenDays.told || !isInFirstDays(role)) return;
    if (deed === 'sevenScore') role.push('m_seven_target_score_toc', { score: role.total(deed) });
    const moved = targets.filter(target => target.deed === deed);
    for (const target of tellable(role, moved)) role.push('m_seven_target_update_toc', { target });
  },

  unclaimed(role, before) {
    if (!haveFirstDaysEnded(role, before)) return [];
    // Of days that it has missed, all but the login.
    const couldReach = ({ day, deed }: (typeof targets)[number]) => day <= dayOf(role, before) || deed !== 'login';
    const reached = targets.filter(target => couldReach(target) && isClaimable(role, target));
    const awards = reached.flatMap(({ id }) => claimTarget(role, id));
    const goods = countPoints(role, awards, GoodsType.SevenScore);
    const boxes = boxRows.map((_, i) => i + 1).filter(id => isBoxReached(role, id));
    const closed = boxes.filter(id => !role.sevenDays.boxes.includes(id));
    return [['七日目标', [...goods, ...closed.flatMap(id => claimBox(role, id))]]];
  },

  gains: {
    [GoodsType.SevenScore]: (role, _id, count) => role.did('sevenScore', count),
  },

  m_seven_target_query_tos(role) {
    role.sevenDays.told = {};
    return { score: role.total('sevenScore'), got_award: role.sevenDays.boxes, target_list: tellable(role) };
  },

  m_seven_target_commit_tos(role, { id }) {
    const target = targets.find(one => one.id === id);
    if (!isInFirstDays(role)) return refuse('活动已经结束了');
    if (!target) return refuse('条件未达成');
    if (target.day > dayOf(role)) return refuse('未达到开放天数');
    const { state } = describe(role, target);
    if (state !== ItemState.claimable) return refuse(state === ItemState.claimed ? '奖励已经领取过了' : '条件未达成');
    const awards = role.give(...claimTarget(role, id));
    return { target: describe(role, target), awards };
  },

  m_seven_target_get_award_tos(role, { id }) {
    if (!isInFirstDays(role)) return refuse('活动已经结束了');
    if (!isBoxReached(role, id)) return refuse('条件未达成');
    if (role.sevenDays.boxes.includes(id)) return refuse('奖励已经领取过了');
    return { awards: role.give(...claimBox(role, id)) };
  },
});
