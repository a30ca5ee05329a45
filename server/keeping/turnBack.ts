import type { GameServer } from '../GameServer';
import { day, midnight, monday } from '../time';

/** Their numbers may be as large as a moment. */
const amounts = ['attr', 'deeds', 'chance'];
/** A Monday that stands for a week lies under such a name; any other midnight stands for a day. */
const isWeek = (key: string) => /week$/i.test(key);
/** A machine that has lost its date shows an earlier one, until it is set again. */
const leastDate = Date.UTC(2026, 0) / 1000;
/** Nothing is due later than this after it was noted. */
const furthest = 31 * day;

/**
 * The server may have stopped at a later time than now: a developer had set the date, or the clock was wrong. What was
 * noted then would bar players until that time comes. So it moves back: the last of it to this second if the date is the
 * same, else to the end of yesterday. The week goes on.
 */
export function turnBack(server: GameServer) {
  const { now, players } = server;
  const stopped = players.reduce((last, { lastSeen }) => Math.max(last, lastSeen), 0);
  if (stopped <= now || now < leastDate) return;
  const isToday = midnight(stopped) === midnight(now);
  const surplus = stopped - (isToday ? now : midnight(now) - 1);

  function moved(key: string, time: number) {
    if (time !== midnight(time)) return time > stopped ? now + time - stopped : time - surplus;
    if (isToday) return time;
    return isWeek(key) ? monday(now) : midnight(now, -1);
  }

  const seen = new Set<unknown>([server]);
  function visit(holder: object) {
    seen.add(holder);
    for (const [key, value] of Object.entries(holder)) {
      if (typeof value === 'number' && value > now && value < stopped + furthest)
        Reflect.set(holder, key, moved(key, value));
      else if (typeof value === 'object' && value && !seen.has(value) && !amounts.includes(key)) visit(value);
    }
  }
  for (const part of [server.$world, server.$shared, ...server.roles.values()]) visit(part);
}
