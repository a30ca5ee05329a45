import { Global } from '../Common/Global';
import type { CommonActivity } from '../Config/Tables';

const allYear = '1,1,12,31';

/** This clock is up to a second behind the server's, whose news of the new week come at midnight. */
function datesOfThisWeek() {
  const now = Global.GetServerDate(Global.GetServerTime() + 1);
  const monday = now.getDate() - ((now.getDay() + 6) % 7);
  return [monday, monday + 6].flatMap(day => {
    const date = new Date(now.getFullYear(), now.getMonth(), day);
    return [date.getMonth() + 1, date.getDate()];
  });
}

/** The dates of a mid-week or weekend activity. One that runs all year begins anew each week. */
export function periodText({ show_time }: CommonActivity) {
  const isWeekly = String(show_time) === allYear;
  const [firstMonth, firstDay, lastMonth, lastDay] = isWeekly ? datesOfThisWeek() : show_time;
  return `${firstMonth}月${firstDay}日00:00 - ${lastMonth}月${lastDay}日23:59`;
}

/** The end of any other activity: its days count from the one on which the server opened. */
export const endOf = ({ show_time: [, days] }: CommonActivity) => Global.ServerOpenTime + days * 86400;
