/*
 * Typed keys for the events of the fight screen; each tuple fixes the arguments that `tell` passes
 * along.
 */
import { eventKey } from '../../../../Common/Event/eventKey';
import type { Point } from '../../../../engine';
import type { ItemSkill } from '../../Data/records';

/** What a cell of the player's strategies shows. */
export interface ShopListItemData {
  itemID: number;
  count: number;
  used: boolean;
}

/**
 * `Replay` tells this for rounds with skills other than round 1, whose items go straight to
 * `ItemShows`.
 */
export const EventRoleItemUsed = eventKey<[skills: ItemSkill[]]>('Panel_Fight.EventRoleItemUsed');
export const EventClickShopItem = eventKey<[item: ShopListItemData, at: Point]>('Panel_Fight.EventClickShopItem');
export const EventClickRoleItemIcon = eventKey<[itemID: number, below: Point]>('Panel_Fight.EventClickRoleItemIcon');
export const EventCloseShopTip = eventKey<[itemID: number]>('Panel_Fight.EventCloseShopTip');
