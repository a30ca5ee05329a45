import type { daily_energy } from '../Config/Tables';

/** The first and the last minute of the day in which a meal is free. */
export function mealTime({ openTime, activeTime }: daily_energy) {
  const [hours, minutes] = openTime.split('_').map(Number);
  const first = hours * 60 + minutes;
  return { first, last: first + activeTime };
}
