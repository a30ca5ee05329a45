/** What the game writes at the end of a line to make a link of it, or to colour it. */
export enum Marker {
  Recruit = '|点我申请入会|',
  SignIn = '|公会签到|',
  Upgrade = '|公会升级|',
  LiveRoom = '|点击快速进入直播间|',
  RedEnvelope = '|恭喜发财|',
  VipGift = '|点击前往赠送|',
}

export const wordsOf = (marker: Marker) => marker.slice(1, -1);

/** Stands between the parts of a line that take turns in colour. */
export const separator = '||';

/** The row of `ChatBubble` that everybody owns. */
export const firstBubble = 1;

/** The row of `Common` with the level from which one may speak to the world. */
export const worldLevelRow = 193;

/** The margins of every bubble's picture that don't stretch. */
export const bubbleGrid = '34,60,63,89';
