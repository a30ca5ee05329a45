import { pointer, set } from '../../engine';
import { net } from './NetManager';
import type { BaseToSC } from './Proto';

// Two verbs for all requests: `send` for questions, settings and rows of awards, `act` for whatever costs, gives, ends or
// accepts something. `act` ignores a blind tap. It says whether the request went, and so does `sendInTurn`.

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

/** For what lies in rows, such as awards to claim: each row's request goes once, after the reply to the last one. */
export function sendInTurn<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  endTap();
  return net().turns.sendInTurn(set(tos, fields));
}

/**
 * One at a time: on a slow line a second one would pay a price that nobody has seen. It doesn't go while the last of its
 * kind awaits its reply (10 s at most), nor for a finger that came down before that reply could be seen.
 */
export function act<T extends BaseToSC>(tos: T, fields: Partial<T> = {}, bringsNews = false): boolean {
  endTap();
  if (pointer.isBlind) return false;
  const { turns } = net();
  set(tos, fields);
  return !(hasTap() && turns.isUninformed(tos, pointer.downAt)) && turns.sendAlone(tos, bringsNews);
}

/** The same for what has another price or result each time: on a slow line, the player sees it before going on. */
export const actOnSight = <T extends BaseToSC>(tos: T, fields: Partial<T> = {}) => act(tos, fields, true);

export function actEachTap<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  if (pointer.isBlind) return false;
  sendEachTap(tos, fields);
  return true;
}

export function actInTurn<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  return !pointer.isBlind && sendInTurn(tos, fields);
}
