/** The server counts in seconds, and its days are those of the time zone in which it first started. */
export const minute = 60;
export const hour = 3600;
export const day = 86400;

/** When the day of a time began, or the one that is `days` later. */
export const midnight = (time: number, days = 0) => new Date(time * 1000).setHours(24 * days, 0, 0, 0) / 1000;

/** How often the day has changed; rounded, as a day on which the clocks change has 23 or 25 hours. */
export const daysBetween = (from: number, to: number) => Math.round((midnight(to) - midnight(from)) / day);

/** When the week of a time began: on Monday. */
export const monday = (time: number) => midnight(time, -((new Date(time * 1000).getDay() + 6) % 7));

/**
 * How many whole periods have passed since a time stamp, which moves on by as many: nothing is counted twice or lost,
 * however often or seldom one asks.
 *
 *     role.energy += takePeriods(role, 'energyTime', 5 * minute, role.now);
 */
export function takePeriods<Key extends string>(holder: Record<Key, number>, stamp: Key, period: number, now: number) {
  // Developers can turn the clock back.
  const since = Math.min(holder[stamp], now);
  const periods = Math.floor((now - since) / period);
  holder[stamp] = since + periods * period;
  return periods;
}
