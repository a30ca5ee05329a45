import { Debug } from '../../Common';
import { config } from '../Config/ConfigManager';
import type { Cost } from '../Config/Tables';
import type { p_party, p_party_item } from '../Net/Proto';
import { activities } from './ActivityManager';
import { EnumActCfgPage, type EnumWeekendActType } from './enums';
import { claimOrder } from './items';

/** An item of a mid-week or weekend activity, as its page lists it. */
export interface Reward {
  item: p_party_item;
  need: number;
  /** 1 for the item that needs least. */
  tier: number;
  awards: Cost[];
  /** The activity that a claim names; with 0 nothing is claimed. */
  actID: number;
}

/** An item that the table doesn't know is left out. */
export const itemsWithRows = ({ items }: p_party) =>
  (items ?? []).flatMap(item => {
    const cfg = config().GetConfigByIdAync('CommonActivityItem', item.id);
    return cfg ? [{ item, cfg }] : [];
  });

/** With the awards of a level: what can be claimed first, what is claimed last, and else by what they need. */
export const rewardsOf = (activity: p_party, level: number): Reward[] =>
  itemsWithRows(activity)
    .sort((a, b) => a.cfg.need - b.cfg.need)
    .map(({ item, cfg }, index) => {
      const band = activities().GetActRechargeAwards(item.id, level);
      return { item, need: cfg.need, tier: index + 1, awards: band?.items ?? [], actID: band?.actID ?? 0 };
    })
    .sort((a, b) => claimOrder(a.item) - claimOrder(b.item));

export const activityRow = ({ id }: p_party) => config().GetConfigByIdAync('CommonActivity', id);

/** The weekend activity of a kind with its row, if it runs. `name` is for the log. */
export function weekendActivity(kind: EnumWeekendActType, name: string) {
  const activity = activities().GetServerActByPage(EnumActCfgPage.ZhouMoHuoDong, kind);
  if (!activity) return null;
  const row = activityRow(activity);
  if (!row) Debug.logError(`周末活动  ${name}  活动ID=${activity.id}  未配置`);
  return row && { activity, row };
}
