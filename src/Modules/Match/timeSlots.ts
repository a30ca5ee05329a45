import type { match } from '../Config/Tables';
import { MatchType } from './enums';

/** The seconds are those until the contest closes or, while it is closed, until it opens. */
export type Opening = [isOpen: boolean, seconds: number];

const day = 86400;

const secondsOf = (hour: number, minute: number, second = 0) => hour * 3600 + minute * 60 + second;
/** From one time of day to the next time that the clock shows the other. */
const between = (from: number, to: number) => (to - from + day) % day;

/** How a contest stands at a server time, by the local time of day. A slot may run over midnight. */
export function openingAt({ type, time_slot }: Pick<match, 'type' | 'time_slot'>, time: number): Opening {
  if (type === MatchType.personal) return [true, 0];
  const date = new Date(time * 1000);
  const now = secondsOf(date.getHours(), date.getMinutes(), date.getSeconds());
  const slots = time_slot.map(([h1, m1, h2, m2]) => ({ start: secondsOf(h1, m1), end: secondsOf(h2, m2) }));
  const open = slots.find(({ start, end }) => between(start, now) < between(start, end));
  if (open) return [true, between(now, open.end)];
  return [false, slots.length ? Math.min(...slots.map(({ start }) => between(now, start))) : 0];
}
