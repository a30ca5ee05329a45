import { getInstance } from '../../Common';
import { ConfigManager } from '../Config/ConfigManager';
import type { Cost, Tables } from '../Config/Tables';
import { PackageManager } from '../Package/PackageManager';
import type { SoulMateFeature } from './enums';

export const rowOf = <T extends keyof Tables>(table: T, id: number) =>
  getInstance(ConfigManager).GetConfigByIdAync(table, id);

export const fashionRow = (id: number, star: number) =>
  getInstance(ConfigManager).GetConfigByKeysAync('beauty_skin', [id, star], ['id', 'star']);

/** The level that a soul mate needs for a feature. Without a row it stays shut. */
export const unlockLevel = (feature: SoulMateFeature) =>
  Number(rowOf('MainUI', feature)?.condition[1] ?? Number.POSITIVE_INFINITY);

export const holds = (goodsId: number, count = 1) =>
  getInstance(PackageManager).GetPackGoodsNumByTypeId(goodsId) >= count;

export const canPay = (cost: Cost | undefined) => !!cost && holds(cost[1], cost[2]);
