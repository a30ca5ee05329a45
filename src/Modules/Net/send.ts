import { getInstance } from '../../Common';
import { NetManager } from './NetManager';
import type { BaseToSC } from './Proto';

/** Sends a request with these fields: `send(new m_letter_read_letter_tos(), { seq })`. */
export function send<T extends BaseToSC>(tos: T, fields: Partial<T> = {}) {
  getInstance(NetManager).SendTos(Object.assign(tos, fields));
}

/**
 * For a request that costs something: a second tap would pay a price that nobody has seen. Sends nothing, and says
 * false, while the last of its kind awaits its reply (10 s at most), or when the very same one went out within 400 ms.
 */
export function sendOneAtATime<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  return getInstance(NetManager).SendOneAtATime(Object.assign(tos, fields));
}

/**
 * For a button that means something else at once: a second tap would take back what the first has just done, or answer
 * for the row that has moved up.
 */
export function sendSwitch<T extends BaseToSC>(tos: T, fields: Partial<T> = {}): boolean {
  return getInstance(NetManager).SendOneAtATime(Object.assign(tos, fields), true);
}
