/*
 * Weighs the tickets held against those needed, and shows their icon; only the first cost of a
 * list counts.
 */
import { loadPicture } from '../../Core/Loader/ImgLoader';
import type { Picture } from '../../engine';
import type { Cost } from '../Config/Tables';
import { goodsRows } from '../Package/goodsRows';
import { heldOf } from '../Package/heldOf';

export const ticketsHeld = ([ticket]: Cost[]) => (ticket ? heldOf(ticket[1]) : 0);

/**
 * An empty list needs 1 while 0 are held, so `isHeld` is false.
 */
export const ticketsNeeded = ([ticket]: Cost[]) => ticket?.[2] ?? 1;

export const isHeld = (tickets: Cost[]) => ticketsHeld(tickets) >= ticketsNeeded(tickets);

export function showTicket([ticket]: Cost[], picture: Picture) {
  const icon = ticket && goodsRows().get(ticket[1])?.icon;
  if (icon) loadPicture(picture, icon);
}
