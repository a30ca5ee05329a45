import { pointer, set } from '../../engine';
import { net } from './NetManager';
import type { BaseToSC } from './Proto';

/** What the game sends by itself has no tap. */
const hasTap = () => !Number.isNaN(pointer.liftedAt);

/** Ends the tap that has led to a request. */
function endTap() {
  if (hasTap()) pointer.endTap();
}

/**
 * Sends a request with these fields: `send(new m_letter_read_letter_tos(), { seq })`. The tap that has led to it has
 * done its work, and the second half of a double tap does nothing.
 */
export function send<T extends BaseToSC>(tos: T, fields: Partial<T> = {}) {
  endTap();
  sendEachTap(tos, fields);
}

/** For what the player may repeat as fast as a finger can: each tap counts. */
export function sendEachTap<T extends BaseToSC>(tos: T, fields: Partial<T> = {}) {
  net().SendTos(set(tos, fields));
}

/** The same for what costs. Says false to a tap that has hit what had only just come there. */
export function actEachTap<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  if (pointer.isBlind) return false;
  sendEachTap(tos, fields);
  return true;
}

/**
 * For what costs, gives, ends or accepts something: on a slow line a second one would pay a price that nobody has seen.
 * Sends nothing, and says false, while the last of its kind awaits its reply (10 s at most), for a finger that came down
 * before that reply could be seen, and for one that has hit what had only just come there.
 */
export function act<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  endTap();
  if (pointer.isBlind) return false;
  set(tos, fields);
  return !(hasTap() && net().isUninformed(tos, pointer.downAt)) && net().SendOneAtATime(tos);
}

/**
 * For what lies in rows, such as awards to claim: each row's request goes once, and waits while another row's has no
 * reply. Says false to a repetition.
 */
export function sendInTurn<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  endTap();
  return net().SendInTurn(set(tos, fields));
}

/** The same for whoever lies in rows, such as applicants, but not by a tap that hit who had only just moved up. */
export function actInTurn<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  return !pointer.isBlind && sendInTurn(tos, fields);
}
