import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { Cost, Tables } from '../Config/Tables';
import { heldOf } from '../Package/heldOf';
import type { SoulMateFeature } from './enums';

export const rowOf = <T extends keyof Tables>(table: T, id: number) => config().GetConfigByIdAync(table, id);

export const fashionRow = (id: number, star: number) =>
  config().GetConfigByKeysAync('beauty_skin', [id, star], ['id', 'star']);

/** The level that a soul mate needs for a feature. Without a row it stays shut. */
export const unlockLevel = (feature: SoulMateFeature) =>
  Number(rowOf('MainUI', feature)?.condition[1] ?? Number.POSITIVE_INFINITY);

export const holds = (goodsId: number, count = 1) => heldOf(goodsId) >= count;

export const canPay = (cost: Cost | undefined) => !!cost && holds(cost[1], cost[2]);

export const opensAtText = (level: number) => `好感度${level}级开启`;

/** Five rows, one after the other, are the wishes of one soul mate, and each wish brings a star. */
export function skillLockText(skillId: number) {
  const wish = rowsOf('beauty_wish').find(({ skillID }) => skillID === skillId);
  return wish ? `知己${((wish.id - 1) % 5) + 1}星解锁` : '';
}
