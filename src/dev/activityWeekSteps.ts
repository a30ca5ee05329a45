/** Ways to the mid-week and weekend pages, and records for the two that no server feeds. */

import { tell } from '../Common';
import { set } from '../engine';
import { activities } from '../Modules/Activity/ActivityManager';
import type { CollectInfo } from '../Modules/Activity/records';
import { Panel_WeekendAct } from '../Modules/Activity/View/Panel_WeekendAct';
import { Panel_WeekMidActivity } from '../Modules/Activity/View/Panel_WeekMidActivity';
import { Popview_LivenessCruise } from '../Modules/Activity/View/Popview_LivenessCruise';
import { Pv_WeekendWholeCollection } from '../Modules/Activity/View/Pv_WeekendWholeCollection';
import { GoodsType } from '../Modules/Common/enums';
import { icons } from '../Modules/Common/links/icons';
import { p_awards } from '../Modules/Net/Proto';
import { pass, see, touch, touchIcon, until } from './play';

/**
 * Touches a tab by its label and returns the screen with a page in place. It waits for a first
 * page before the touch, as the panel may still be opening.
 */
async function turnTo<Screen extends Panel_WeekMidActivity | Panel_WeekendAct>(screen: Screen, tab: string) {
  await until(() => screen.pages.page);
  await pass(0.4);
  await touch(tab, screen.Btns);
  await until(() => screen.pages.page);
  await pass(0.2);
  return screen;
}

/**
 * The icon must be within reach, so this starts from where it shows, not from an open panel.
 */
export async function midWeek(tab: string) {
  await touchIcon(icons.Icon_WeekMidActivity);
  return turnTo(await see(Panel_WeekMidActivity), tab);
}

export async function weekend(tab: string) {
  await touchIcon(icons.Icon_WeekendActivity);
  return turnTo(await see(Panel_WeekendAct), tab);
}

export const award = (id: number, count: number) => set(new p_awards(), { type: GoodsType.Prop, id, count });

/**
 * The record goes in before the page opens, since no server will answer a request for it.
 */
export async function openCruise(pos: number) {
  activities().travelInfoToc = { pos };
  await midWeek('幸运巡游');
  return see(Popview_LivenessCruise);
}

/**
 * Plays the server's answer to a walk. The event carries no data, so the record must be stored
 * before it is told. With `succ` false the awards are still in the record.
 */
export function walkTo(pos: number, succ = true) {
  activities().travelWalkToc = { succ, pos, pass_awards: [award(1001006, 1)], awards: [award(1051001, 2)] };
  tell(Popview_LivenessCruise.EventTravelWalk);
}

/** The last mark that the score has passed can be claimed. */
export function collect(score: number, draws = 0): CollectInfo {
  // At most one mark gets the value 1. A score of 45 gives floor(45 / 20) = 2, so key 2 waits;
  // below 20, or from 120 on, none does. Key 0 holds the draws instead. The world's marks don't
  // follow the score: there key 3 waits.
  const marks = (waiting: number) => [1, 2, 3, 4, 5].map(key => ({ key, value: Number(key === waiting) }));
  const can_get = [{ key: 0, value: draws }, ...marks(Math.floor(score / 20))];
  return { score, world_score: 68_400, can_get, world_can_get: marks(3) };
}

/**
 * Stores the record first, so that it is there when the page opens; `collect` makes a fitting one.
 */
export async function openCollection(record: CollectInfo) {
  activities().collectInfo = record;
  await weekend('全服集星');
  return see(Pv_WeekendWholeCollection);
}
