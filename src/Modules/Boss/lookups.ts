import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import type { BossRecord } from './records';

type Id = number | null | undefined;

/** Without an id the answer is null; an id without a row is logged. */
const rowIn =
  <T extends 'BanquetInfo' | 'boss' | 'talent_fight' | 'BossSetting'>(table: T) =>
  (id: Id) =>
    id ? config().GetConfigByIdAync(table, id) : null;

export const banquetRow = rowIn('BanquetInfo');
export const bossRow = rowIn('boss');
export const talentRow = rowIn('talent_fight');
const settingRow = rowIn('BossSetting');

export const bossSettingText = (id: number) => settingRow(id)?.value ?? '';

export function bossSetting(id: Id): number | null {
  const row = settingRow(id);
  return row && Number(row.value);
}

/** Seconds until a boss is free again; 0 when it is. */
export const restLeft = ({ refresh_time }: BossRecord) => Math.max(0, (refresh_time ?? 0) - Global.GetServerTime());
