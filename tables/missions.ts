import type { Award, mission as Mission, Rows } from '../src/Modules/Config/Tables';
import { plainPiece } from './equipment';
import { items, range } from './make';
import { checkpoint } from './stages';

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

const gold = (amount: number): Award => [2, amount];
const exp = (amount: number): Award => [8, amount];
const diamonds = (amount: number): Award => [1, amount];

/** The line that leads a new player through the story, stage by stage. A part is a piece of equipment for it. */
const story: [stage: number, des: string, awards: Award[], part?: number][] = [
  [1001, '和林夏一起，迎来营业的第一天。', [diamonds(20), gold(2000), exp(100)]],
  [1002, '深呼吸，对着镜头笑一个。', [diamonds(10), gold(1000)]],
  [1003, '把房东王姨逗笑。', [diamonds(10), gold(1500)]],
  [1004, '让“懂王”心服口服。', [diamonds(10), gold(2000), items(1001006, 1)]],
  [1005, '招募小雨、帮她升级，让考官秦姐点一次头。', [diamonds(30), gold(5000)], 1],
  [2001, '在全城新人里脱颖而出。', [diamonds(20), gold(6000)], 2],
  [2002, '找回那支麦克风。', [diamonds(20), exp(4200), items(1010010, 10)], 3],
  [2003, '和百万主播夜莺比一比。', [diamonds(25), gold(8000), items(1000004, 5)], 4],
  [2004, '找金鲨传媒要个说法。', [diamonds(30), gold(10_000), items(1010011, 20)], 5],
  [2005, '喝完长老们的那杯茶。', [diamonds(50), gold(15_000), items(1000005, 10)], 6],
  [3001, '陪小雨接完最后一通来电。', [diamonds(40), exp(15_000), items(1010009, 30)]],
  [3002, '五千位粉丝，一位都不能冷落。', [diamonds(40), gold(30_000), items(1010013, 30)]],
  [3003, '替小雨讨回她的歌。', [diamonds(50), gold(40_000), items(1000006, 15)]],
  [3004, '点亮整座城市。', [diamonds(60), gold(50_000), items(1010001, 10)]],
  [3005, '星光没有终点，去红毯的尽头看看。', [diamonds(100), gold(100_000), items(1010016, 40)]],
];

const mainLine = story.map(([stage, des, awards, part], index) => {
  const name = `通关「${checkpoint.find(({ id }) => id === stage)?.stageName}」`;
  const awardsOf = (sex: 1 | 2): Award[] => (part ? [...awards, [21, plainPiece(sex, part), 1]] : awards);
  const shown = { type: 4, show_type: 3, isNew: 1, specialPercent: 1 } as const;
  return task(1001 + index, { ...shown, name, des, goTo: stage, awards_boy: awardsOf(1), awards_girl: awardsOf(2) });
});

/** `times`: how often a day it can be done; with `unlimited`, as often as the player likes. */
type Daily = [id: number, name: string, des: string, link: number, level: number, live: number, times: number];
const unlimited = -1;

const mustDo: Daily[] = [
  [1101, '登录游戏', '推开门，跟大家说声早。', 22, 1, 10, 1],
  [1102, '挑战关卡', '挑战任意关卡5次。', 3, 1, 15, 2],
  [1103, '升级朋友', '提升任意朋友的等级3次。', 5, 1, 20, 1],
  [1104, '赠送礼物', '从聊天去别人直播间，送10份礼物。', 60, 1, 20, 1],
  [1105, '公会签到', '去公会露个脸。', 15, 1, 20, 1],
  [1106, '世界发言', '在世界频道说一句话。', 60, 10, 10, 1],
  [1107, '直播活动', '办一场直播活动。', 23, 5, 20, 1],
  [1108, '保养设备', '保养任意设备1次。', 11, 10, 20, 1],
  [1109, '知己约会', '和任意知己约会1次。', 7, 12, 20, 1],
  [1110, '膜拜大神', '膜拜任意排行榜的榜首。', 61, 20, 10, 1],
];

const timed: Daily[] = [
  [1111, '公会踢馆', '参加踢馆，为公会出一份力。', 15, 18, 10, unlimited],
  [1113, '每日答题', '12:00至22:00，答完二十道题。', 18, 20, 20, 1],
  [1114, '黄金争霸赛', '21:00至21:30，全城围观。', 30, 30, 20, 1],
];

/** What the timed ones bring in place of experience. */
const extras: Record<number, Award> = { 1111: diamonds(5), 1113: items(1002401, 2), 1114: items(1002421, 1) };

const ofTheDay =
  (type: 1 | 2) =>
  ([id, name, des, goTo, level, live, times]: Daily) => {
    const awards = sameFor([[4, live], extras[id] ?? exp(10 * live)]);
    return task(id, { type, show_type: type, name, des, goTo, level, live, specialPercent: times, ...awards });
  };

export const mission: Rows<'mission'> = [...mainLine, ...mustDo.map(ofTheDay(1)), ...timed.map(ofTheDay(2))];

/** The bar is full at 150. */
export const active: Rows<'active'> = range(1, 5).map(id => ({
  id,
  value: 30 * id,
  awards: [[1, 10 * id], [2, 3000 * id], ...(id % 2 ? [items(1001006, 1)] : [items(1010001, id / 2)])],
}));

const week = (time: string, ...name: [string, string, string, string, string, string, string]) => ({ time, name });
const always = (time: string, name: string) => week(time, name, name, name, name, name, name, name);

export const activeCalendar: Rows<'activeCalendar'> = [
  always('10:00', '早间新秀赛'),
  always('12:00', '每日答题'),
  always('17:00', '下午茶体力'),
  always('19:00', '火力全开'),
  week('20:00', '公会踢馆', '公会踢馆', '公会踢馆', '公会踢馆', '公会踢馆', '商海争霸', '公会踢馆'),
  always('21:00', '黄金争霸赛'),
  week('22:00', '夜宵体力', '夜宵体力', '夜宵体力', '夜宵体力', '夜宵体力', '夜宵体力', '周榜结算'),
];
