import { set } from '../../src/engine';
import { EnumActCfgPage, FinishType, ItemState } from '../../src/Modules/Activity/enums';
import { isInBand } from '../../src/Modules/Activity/items';
import type { CommonActivity as Activity, CommonActivityItem as Item } from '../../src/Modules/Config/Tables';
import { range } from '../../tables/make';
import { area, refuse } from '../area';
import { type Deed, samplePast } from '../deeds';
import { news, stateOf, type Told } from '../progress';
import type { Amount, Role } from '../Role';
import { opensAt, setting, tables } from '../tables';
import { daysBetween, monday } from '../time';
import { diamondsPerYuan } from './charge';
import { isInFirstDays } from './sevenDays';

declare module '../Role' {
  interface Role {
    activities: {
      /** By item: where the counter of its deed stood when the item last began. */
      counted: Record<number, number>;
      claimed: number[];
      /** By party: the points of the days before this one. */
      saved: Record<number, number>;
      told: Told;
    };
  }
}

/** What an item counts, how often it begins anew while its activity runs, and how many deeds count as one. */
type Demand = [counts: Deed | 'points', renewed?: 'daily' | 'weekly', unit?: number];

const each = (first: number, last: number, demand: Demand) => range(first, last).map(id => [id, demand] as const);
const inTurn = (first: number, deeds: Deed[], renewed?: Demand[1]) =>
  deeds.map((deed, i) => [first + i, [deed, renewed] as Demand] as const);

const partyDeeds: Deed[] = ['login', 'stageFight', 'giftSent', 'showPlayed', 'roomVisited', 'cardLevelUp'];

const demands: Record<number, Demand> = Object.fromEntries([
  ...each(800, 806, ['points']),
  ...inTurn(807, partyDeeds, 'daily'),
  ...each(20101, 20105, ['recharged', 'weekly']),
  ...each(20201, 20204, ['recharged', 'daily']),
  ...inTurn(30301, ['giftReceived', 'showPlayed', 'stageWon']),
  ...each(40101, 40104, ['recharged', 'daily', diamondsPerYuan]),
  ...each(40301, 40303, ['login', 'weekly']),
  ...each(40800, 40806, ['points', 'weekly']),
  ...inTurn(40807, partyDeeds, 'daily'),
  ...each(50101, 50105, ['sevenScore']),
]);

for (const { id } of tables.CommonActivityItem) if (!demands[id]) throw new Error(`Item ${id} asks for no deed`);

const wanted = new Set(Object.values(demands).map(([counts]) => counts));
const sevenDayScore = setting(234);

/** The week's activities have dates, which may reach over New Year; the others count from the server's opening. */
function runs(role: Role, { id, page, show_time }: Activity, time = role.now) {
  if (id === sevenDayScore) return isInFirstDays(role, time);
  if (page < EnumActCfgPage.ZhouZhongHuoDong) return daysBetween(role.server.opened, time) < show_time[1];
  const date = new Date(time * 1000);
  const today = 100 * (date.getMonth() + 1) + date.getDate();
  const [first, last] = [0, 2].map(i => 100 * show_time[i] + show_time[i + 1]);
  return first <= last ? first <= today && today <= last : first <= today || today <= last;
}

/** The icon that leads to each page. */
const icons: Record<number, string> = {
  [EnumActCfgPage.FuliXiTong]: 'Activity',
  [EnumActCfgPage.HuoDongXiTong]: 'Party',
  [EnumActCfgPage.ZhouZhongHuoDong]: 'Icon_WeekMidActivity',
  [EnumActCfgPage.ZhouMoHuoDong]: 'Icon_WeekendActivity',
};

const running = (role: Role, time = role.now) => tables.CommonActivity.filter(activity => runs(role, activity, time));
const itemsOf = ({ item_list }: Activity) => tables.CommonActivityItem.filter(({ id }) => item_list.includes(id));

function countOf(role: Role, activity: Activity, { id }: Item): number {
  const [counts, , unit = 1] = demands[id];
  if (counts === 'points') return pointsOf(role, activity);
  return Math.floor((role.total(counts) - (role.activities.counted[id] ?? 0)) / unit);
}

/** A score item brings its points once a day, when it is finished. */
const pointsOf = (role: Role, activity: Activity) =>
  itemsOf(activity).reduce(
    (sum, item) =>
      sum + (typeof item.awards === 'number' && countOf(role, activity, item) >= item.need ? item.awards : 0),
    role.activities.saved[activity.id] ?? 0,
  );

/** How an item stands. One without a `need` only shows the party's points: it never ends and has no award. */
function describe(role: Role, activity: Activity, item: Item) {
  const { id, need, finish_type } = item;
  const count = countOf(role, activity, item);
  if (!need) return { id, state: ItemState.running, cur: count, cnt: 0 };
  const isSpent = finish_type === FinishType.score ? count >= need : role.activities.claimed.includes(id);
  return { id, state: stateOf(count, need, isSpent), cur: Math.min(count, need), cnt: Math.min(count, need) };
}

const changedItems = (role: Role, activity: Activity) =>
  news(
    role.activities.told,
    itemsOf(activity).map(item => describe(role, activity, item)),
  );

function list(role: Role) {
  role.activities.told = {};
  const { now: time, base } = role;
  return { list: running(role).map(one => ({ id: one.id, time, level: base.level, items: changedItems(role, one) })) };
}

function tellChanges(role: Role) {
  for (const activity of running(role)) {
    for (const new_item of changedItems(role, activity))
      role.push('m_party_update_item_toc', { id: activity.id, new_item });
  }
}

function awardsOf(role: Role, { id, awards }: Item): Amount[] {
  const band = tables.WeekAct_RechargeItems.find(one => one.actItemID === id && isInBand(one.roleLv, role.base.level));
  if (band) return band.items;
  return typeof awards === 'number' ? [] : awards;
}

/** Whether an item that counted at an earlier time begins anew, or has ended. */
function isOver(role: Role, activity: Activity, id: number, before: number) {
  const [, renewed] = demands[id];
  if (renewed === 'daily' || (renewed === 'weekly' && before < monday(role.now))) return true;
  return !runs(role, activity, before) || !runs(role, activity);
}

function claim(role: Role, item: Item): Amount[] {
  role.activities.claimed.push(item.id);
  return awardsOf(role, item);
}

function renew(role: Role, activity: Activity, before: number) {
  const { activities } = role;
  activities.saved[activity.id] = pointsOf(role, activity);
  for (const id of activity.item_list) {
    const [counts] = demands[id];
    if (!isOver(role, activity, id, before)) continue;
    activities.claimed = activities.claimed.filter(other => other !== id);
    if (counts === 'points') activities.saved[activity.id] = 0;
    else activities.counted[id] = role.total(counts);
  }
}

/** The activities of the calendar, which the protocol calls parties. */
export default area({
  begin(role) {
    role.activities = { counted: {}, claimed: [], saved: {}, told: null };
    if (!role.sample) return;
    set(role.activities, { claimed: [801, 40801], saved: { 101: 150, 402: 130 } });
    for (const [id, [counts, renewed]] of Object.entries(demands)) {
      if (renewed && counts !== 'points') role.activities.counted[Number(id)] = samplePast[counts] ?? 0;
    }
  },

  enter(role) {
    role.activities.told = null;
  },

  unclaimed(role, before) {
    const seen = running(role, before).filter(({ page }) => role.base.level >= opensAt(icons[page]));
    return seen.map(activity => {
      const items = itemsOf(activity).filter(item => isOver(role, activity, item.id, before));
      const claimable = items.filter(item => describe(role, activity, item).state === ItemState.claimable);
      return [activity.title, claimable.flatMap(item => claim(role, item))];
    });
  },

  newDay(role, before) {
    for (const activity of running(role)) renew(role, activity, before);
    if (role.activities.told) role.push('m_party_list_toc', list(role));
  },

  onDeed(role, deed) {
    if (!role.activities.told) return;
    // The awards go by the level, and the client must show those that it will get.
    if (deed === 'level') role.push('m_party_list_toc', list(role));
    else if (wanted.has(deed)) tellChanges(role);
  },

  m_party_list_tos: list,

  m_party_get_tos(role, { id, item_id }) {
    const activity = running(role).find(one => one.id === id);
    if (!activity) return refuse('活动已经结束了');
    const item = itemsOf(activity).find(one => one.id === item_id);
    if (role.activities.claimed.includes(item_id)) return refuse('奖励已经领取过了');
    if (!item || describe(role, activity, item).state !== ItemState.claimable) return refuse('条件未达成');
    role.afterReply(() => tellChanges(role));
    return { awards: role.give(...claim(role, item)) };
  },
});
