import { settings } from '../../settings';
import type { WireWriter } from './Wire';

/** The first byte of every body. */
export enum PType {
  none = -1,
  connect = 2, // and reconnect
  buff = 3, // a message
  json = 4,
  ping = 5,
  pong = 6,
  specpt = 7,
}

const mask = Uint8Array.from(settings.scramble.match(/../g)!, hex => Number.parseInt(hex, 16));

/**
 * Ends a frame to the server, whose body was written from byte 2 on: puts the length in front and the sum behind, and
 * scrambles the body. The key is the number of the request.
 */
export function sealRequest(writer: WireWriter, key: number): Uint8Array {
  const end = writer.pos;
  if (end > 0xffff) throw new RangeError(`A request of ${end} bytes is too long`);
  writer.need(2);
  const { bytes, view } = writer;
  let sum = key;
  for (let i = 2; i < end; i++) {
    sum += bytes[i];
    bytes[i] += mask[(key + i - 2) % 128];
  }
  view.setUint16(0, end);
  view.setUint16(end, sum);
  writer.pos = end + 2;
  return writer.written();
}

/** The body of a frame from the client, or null when length or sum are wrong. */
export function openRequest(frame: Uint8Array, key: number): Uint8Array | null {
  const end = frame.length - 2;
  if (end < 3 || ((frame[0] << 8) | frame[1]) !== end) return null;
  const body = frame.slice(2, end);
  let sum = key;
  for (let i = 0; i < body.length; i++) {
    body[i] -= mask[(key + i) % 128];
    sum += body[i];
  }
  return (sum & 0xffff) === ((frame[end] << 8) | frame[end + 1]) ? body : null;
}

/** A frame to the client: no length, and a sum that nobody checks. */
export function sealReply(body: Uint8Array): Uint8Array {
  const frame = new Uint8Array(body.length + 2);
  let sum = 0;
  for (let i = 0; i < body.length; i++) {
    sum += body[i];
    frame[i] = body[i] + mask[i % 128];
  }
  frame[body.length] = sum >> 8;
  frame[body.length + 1] = sum;
  return frame;
}

/** The body of a frame from the server, in the place of the frame. */
export function openReply(frame: ArrayBuffer): Uint8Array {
  const body = new Uint8Array(frame, 0, Math.max(0, frame.byteLength - 2));
  for (let i = 0; i < body.length; i++) body[i] -= mask[i % 128];
  return body;
}
