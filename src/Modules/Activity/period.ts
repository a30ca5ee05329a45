import { Global } from '../Common/Global';
import type { CommonActivity } from '../Config/Tables';

/** The dates of a mid-week or weekend activity. */
export const periodText = ({ show_time: [firstMonth, firstDay, lastMonth, lastDay] }: CommonActivity) =>
  `${firstMonth}月${firstDay}日00:00 - ${lastMonth}月${lastDay}日23:59`;

/** The end of any other activity: its days count from the one on which the server opened. */
export const endOf = ({ show_time: [, days] }: CommonActivity) => Global.ServerOpenTime + days * 86400;
