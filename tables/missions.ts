import type { Deed } from '../server/deeds';
import type { Award, mission as Mission, Rows } from '../src/Modules/Config/Tables';
import { openingLevel } from './mainUI';
import { items, range } from './make';
import { mainLine, milestones } from './road/mainLine';

const common = { level: 1, specialPercent: 0, live: 0, isNew: 0 } as const;

const task = (
  id: number,
  more: Omit<Mission, 'id' | 'level' | 'specialPercent' | 'live' | 'isNew'> & Partial<Mission>,
) => ({
  ...common,
  id,
  ...more,
});

const sameFor = (awards: Award[]) => ({ awards_boy: awards, awards_girl: awards });

const exp = (amount: number): Award => [8, amount];
const diamonds = (amount: number): Award => [1, amount];

const main = mainLine.map(({ id, name, des, link, need, awards }) =>
  task(id, {
    type: 4,
    show_type: 3,
    isNew: id <= milestones.city ? 1 : 0,
    specialPercent: need > 1 ? 0 : 1,
    name,
    des,
    goTo: link,
    awards_boy: awards(1),
    awards_girl: awards(2),
  }),
);

/**
 * "#" in a description is the number of deeds that it takes. `times`: how often a day it can be done; with `unlimited`,
 * as often as the player likes.
 */
type Daily = [
  ...[id: number, name: string, des: string, deed: Deed, need: number],
  ...[link: number, level: number, live: number, times: number],
];
const unlimited = -1;

const mustDo: Daily[] = [
  [1101, '登录游戏', '推开门，跟大家说声早。', 'login', 1, 22, 1, 10, 1],
  [1102, '挑战关卡', '挑战任意关卡#次。', 'stageFight', 5, 3, 1, 15, 2],
  [1103, '升级朋友', '给任意一位朋友升级#次。', 'cardLevelUp', 1, 5, 1, 20, 1],
  [1104, '赠送礼物', '从聊天去别人的直播间，送#份礼物。', 'giftSent', 10, 60, 1, 20, 1],
  [1105, '公会签到', '去公会露个脸。', 'guildSignIn', 1, 15, 1, 20, 1],
  [1106, '世界发言', '在世界频道说一句话。', 'worldChat', 1, 60, 10, 10, 1],
  [1107, '直播活动', '办一场直播活动。', 'showStarted', 1, 23, openingLevel(19), 20, 1],
  [1108, '保养设备', '保养任意设备#次。', 'maintained', 1, 11, 10, 20, 1],
  [1109, '知己约会', '和任意知己约会#次。', 'soulMateDated', 1, 7, openingLevel(3), 20, 1],
  [1110, '膜拜大神', '膜拜等级、人气或魅力榜首。', 'worshipped', 1, 61, 20, 10, 1],
];

/** By the deed of the mission that each replaces, on days on which friends or equipment have nothing left to gain. */
const standIns: Partial<Record<Deed, Daily>> = {
  cardLevelUp: [1116, '好友串门', '去别人的直播间坐一坐。', 'roomVisited', 1, 16, 1, 20, 1],
  maintained: [1117, '收取礼物', '去礼物箱收#次礼物。', 'giftBoxEmptied', 2, 62, 10, 20, 1],
};

const replaceable = mustDo.flatMap(([id, , , deed]) => {
  const standIn = standIns[deed];
  return standIn ? [{ id, deed, standIn }] : [];
});

/** By the stand-in: the mission whose place it takes, and the deed which that asks for. */
export const replacedBy: Record<number, { id: number; deed: Deed }> = Object.fromEntries(
  replaceable.map(({ id, deed, standIn: [other] }) => [other, { id, deed }]),
);

const everyDay = [...mustDo, ...replaceable.map(({ standIn }) => standIn)];

const timed: Daily[] = [
  [1111, '公会踢馆', '参加踢馆，为公会出一份力。', 'guildChallenge', 1, 15, 18, 10, unlimited],
  [1112, '准时开饭', '12点、17点、21点，吃饱再开播。', 'mealEaten', 1, 38, 5, 10, 2],
  [1113, '每日答题', '12:00至22:00，答完二十道题。', 'quiz', 1, 18, openingLevel(25), 20, 1],
  [1114, '黄金争霸赛', '21:00至21:30，全城围观。', 'goldenContest', 1, 30, 30, 20, 1],
  [1115, '火力全开', '19:00至23:00，自己办一场。', 'firePowerHeld', 1, 31, openingLevel(73), 20, 1],
];

/** What some bring in place of experience. */
const extras: Record<number, Award> = {
  1108: [6, 3000],
  1111: diamonds(5),
  1113: items(1002401, 2),
  1114: items(1002421, 1),
};

const ofTheDay =
  (type: 1 | 2) =>
  ([id, name, description, , need, goTo, level, live, times]: Daily) => {
    const des = description.replace('#', `${need}`);
    const awards = sameFor([[4, live], extras[id] ?? exp(50 * live)]);
    return task(id, { type, show_type: type, name, des, goTo, level, live, specialPercent: times, ...awards });
  };

/** By id, what each asks for. */
export const dailyDemands: Record<number, [deed: Deed, need: number]> = Object.fromEntries(
  [...everyDay, ...timed].map(([id, , , deed, need]) => [id, [deed, need]]),
);

export const mission: Rows<'mission'> = [...main, ...everyDay.map(ofTheDay(1)), ...timed.map(ofTheDay(2))];

/** The bar is full at 150. */
export const active: Rows<'active'> = range(1, 5).map(id => ({
  id,
  value: 30 * id,
  awards: [[1, 10 * id], [2, 3000 * id], ...(id % 2 ? [items(1001006, 1)] : [items(1010001, id / 2)])],
}));

/** When things begin, the same on every day. */
const program: [time: string, name: string][] = [
  ['06:00', '公会踢馆'],
  ['10:00', '早间新秀赛'],
  ['12:00', '每日答题'],
  ['17:00', '下午茶体力'],
  ['19:00', '火力全开'],
  ['21:00', '黄金争霸赛'],
  ['22:00', '午夜歌会'],
];

export const activeCalendar: Rows<'activeCalendar'> = program.map(([time, name]) => ({
  time,
  name: [name, name, name, name, name, name, name],
}));
