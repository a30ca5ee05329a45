/** What a slot yields, and how the screens word it. */
import { Global } from '../Common/Global';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { TimeUtil } from '../Common/time/TimeUtil';
import { config } from '../Config/ConfigManager';
import type { billboard } from '../Config/Tables';
import type { p_awards } from '../Net/Proto';

export const slotRow = (id: number) => config().GetConfigByIdAync('billboard', id);

export const hourlyRate = ({ rewards, cd }: billboard) =>
  `${GameStringUtil.GetMoneyFormatZh(Math.floor((rewards[0][1] * 3600) / cd))}/时`;

export const heldFor = (since: number) => TimeUtil.toDDHHMM(Math.max(0, Global.GetServerTime() - since));

/** Coins come first among a slot's awards. */
export const coinsIn = (awards: p_awards[]) => awards[0]?.count ?? 0;

/** The most that a slot holds before it is claimed. */
export const capOf = ({ rewards_limit: [[, cap]] }: billboard) => cap;

/** What a held slot's coins, as the server told them at a time, have grown to since. */
export function grown(coins: number, toldAt: number, row: billboard): number {
  const periods = Math.max(0, Math.floor((Global.GetServerTime() - toldAt) / row.cd));
  return Math.min(capOf(row), coins + periods * row.rewards[0][1]);
}
