/** How the screens word a slot. */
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
