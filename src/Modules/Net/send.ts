import { getInstance } from '../../Common';
import { NetManager } from './NetManager';
import type { BaseToSC } from './Proto';

/** Sends a request with these fields: `send(new m_letter_read_letter_tos(), { seq })`. */
export function send<T extends BaseToSC>(tos: T, fields: Partial<T> = {}) {
  getInstance(NetManager).SendTos(Object.assign(tos, fields));
}

/** Sends nothing while the last of its kind is unanswered: a second tap would pay a price that nobody has seen. */
export function sendOneAtATime<T extends BaseToSC>(tos: T, fields: Partial<T> = {}) {
  getInstance(NetManager).SendOneAtATime(Object.assign(tos, fields));
}
