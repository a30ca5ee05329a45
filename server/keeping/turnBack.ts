import type { GameServer } from '../GameServer';
import { day, daysBetween, midnight, monday } from '../time';

/** Their numbers may be as large as a moment. */
const amounts = ['attr', 'deeds', 'chance', 'timeAhead'];
/** A Monday that stands for a week lies under such a name; any other midnight stands for a day. */
const isWeek = (key: string) => /week$/i.test(key);
/** Up to when a contest counts as won. It belongs to the day of the win. */
const ofTheDay = 'until';
/** A machine that has lost its date shows an earlier one, until it is set again. */
const leastDate = Date.UTC(2026, 0) / 1000;
/** Nothing is due later than this after it was noted. */
const furthest = 31 * day;

/**
 * The clock may show an earlier time than before: a developer had set the date, or it was wrong. What was noted then would
 * bar players until that time comes. So it moves back, to the end of yesterday if the date is another one. The week goes
 * on, and what still runs keeps the time that it has left.
 */
export function turnBack(server: GameServer, before = 0) {
  const { now, players } = server;
  const stopped = players.reduce((last, { lastSeen }) => Math.max(last, lastSeen), before);
  if (stopped <= now || now < leastDate) return;
  const isToday = midnight(stopped) === midnight(now);
  const isDue = (key: string, time: unknown) =>
    typeof time === 'number' && time > stopped && time < stopped + furthest && key !== ofTheDay;

  function moved(key: string, time: number, runs: boolean) {
    if (time !== midnight(time)) return time - stopped + (isToday || runs ? now : midnight(now) - 1);
    if (isToday) return time;
    if (isDue(key, time)) return midnight(now, daysBetween(stopped, time));
    return isWeek(key) ? monday(now) : midnight(now, -1);
  }

  const seen = new Set<unknown>([server]);
  function visit(holder: object) {
    seen.add(holder);
    const entries = Object.entries(holder).filter(([key]) => !amounts.includes(key));
    const runs = entries.some(([key, value]) => isDue(key, value));
    for (const [key, value] of entries) {
      if (typeof value === 'number' && value > now && value < stopped + furthest)
        Reflect.set(holder, key, moved(key, value, runs));
      else if (typeof value === 'object' && value && !seen.has(value)) visit(value);
    }
  }
  for (const part of [server.$world, server.$shared, ...server.roles.values()]) visit(part);
}
