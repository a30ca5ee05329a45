import { ShopType } from '../Common/enums';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import { globalNumber } from '../Config/globalRow';
import { shops } from '../Dust/DustShopManager';
import { stages } from '../PVE/PVEManager';
import { dayCount } from './sevenDayRows';

const lengthRow = 526;
const iconRow = 49;

export const dayRow = (day: number) => config().GetConfigByIdAync('target_seven', day);

/** The numbers of the days that the role has reached. */
export const openDays = () => Array.from({ length: Math.min(dayCount, Global.getCreateDay()) }, (_, i) => i + 1);

export const shopEntry = (id: number) => shops().GetShopGoodsByTypeAndId(ShopType.sevenShop, id);

/** It costs nothing, and hasn't been taken. */
export const isFreeToTake = (id: number) => shops().getCfg(id)?.price === 0 && (shopEntry(id)?.total_cnt ?? 0) > 0;

/** The last second of the last of so many days, by the server's calendar. */
export function closingTime(created: number, days = Math.trunc(globalNumber(lengthRow))) {
  const end = Global.GetServerDate(created);
  const ahead = end.getTime() / 1000 - created;
  end.setDate(end.getDate() + days - 1);
  return end.setHours(23, 59, 59, 0) / 1000 - ahead;
}

export function isUnlocked() {
  const [kind, least = 0] = config().GetConfigByIdAync('MainUI', iconRow)?.condition ?? [];
  if (kind === 1) return Global.role_base.level >= least;
  return kind === 2 && !!stages().GetStageStatusById(least);
}
