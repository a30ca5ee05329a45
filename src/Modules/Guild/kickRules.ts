/** The rules of the kick challenge that client and server share. */

/** Rows of the table `guild_activity`. */
export enum GuildActivity {
  RedEnvelopes = 1,
  KickChallenge = 2,
}

/** Rows of the table `global`. */
export const kickSettings = { firstDay: 503, rules: 505 };

export const fewestKickers = 5;
export const tooFewKickers = `公会人数不足${fewestKickers}人，无法参与公会踢馆`;

/** The bar of the guild's progress, and the progress that fills it. */
export const kickBar = { width: 630, full: 60 };

/** Whether a server time lies within an activity's `time`, both ends included. Without a first hour it lasts all day. */
export function isWithinHours([fromHour, fromMinute, toHour, toMinute]: number[], time: number) {
  if (!fromHour) return true;
  const date = new Date(time * 1000);
  const now = date.getHours() * 3600 + date.getMinutes() * 60 + date.getSeconds();
  return now >= fromHour * 3600 + fromMinute * 60 && now <= toHour * 3600 + toMinute * 60;
}

export function chestState(threshold: number, progress: number, claimed: number[]) {
  if (progress < threshold) return 'closed';
  return claimed.includes(threshold) ? 'opened' : 'claimable';
}
