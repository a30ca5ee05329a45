/** The tasks of the task bar, in their order. Each pays what the next one needs. */
import type { Deed } from '../../server/deeds';
import type { Award } from '../../src/Modules/Config/Tables';
import { equipId, plainPiece } from '../equipment';
import { inWords, items } from '../make';
import { expBetween } from '../player';
import { LangTxt as soulMateTexts } from '../soulMates';
import { checkpoint } from '../stages';

type Sex = 1 | 2;
type Prize = Award | ((sex: Sex) => Award);
/** In the city, the bar has room for about ten characters, progress included. */
type Target = [name: string, deed: Deed, need: number, link: number];
/** Saved roles stand at the ids: they stay with their tasks, wherever these move, and a new task takes the next one. */
type Task = [id: number, target: Target, des: string, ...prizes: Prize[]];

const diamonds = (amount: number): Award => [1, amount];
const gold = (amount: number): Award => [2, amount];
const spray = (amount: number): Award => [6, amount];
/** All the experience from the level below: the first hour's features open by the task bar alone. */
const levelUpTo = (level: number): Award => [8, expBetween(level - 1, level)];
const plain =
  (part: number) =>
  (sex: Sex): Award => [21, plainPiece(sex, part), 1];
const orange =
  (part: number, step = 1, count = 1) =>
  (sex: Sex): Award => [21, equipId(sex, part, step, 4, 0), count];
const software = (part: number): Award => [21, equipId(0, part, 1, 5, 1), 1];
const bottles = (count: number) => items(1001006, count);

const once = (name: string, deed: Deed, link: number): Target => [name, deed, 1, link];
/** "#" is what it takes. */
const count =
  (name: string, deed: Deed, link: number) =>
  (need: number): Target => [name.replace('#', inWords(need)), deed, need, link];

/** A stage's link has the stage's id. */
const stage = (id: number) =>
  once(`通关「${checkpoint.find(one => one.id === id)?.stageName}」`, `stagePassed:${id}`, id);
const level = count('角色升到#级', 'level', 3);
const power = count('人气#', 'power', 5);
const room = count('直播间升到#级', 'roomLevel', 22);
const cards = count('拥有#位朋友', 'cardGained', 5);
const cardLevels = count('朋友共#级', 'cardLevels', 5);
const worn = count('穿戴#件设备', 'equipWorn', 10);
const maintained = count('保养累计#级', 'maintainLevels', 11);
const car = count('豪车升到#级', 'carLevel', 8);
const favour = count('知己好感达到#级', 'soulMateLevel', 7);
const promotions = count('通过#次晋升考核', 'promotions', 33);

const tokenLetter = soulMateTexts.find(({ name }) => name === '{0}落下的东西')?.id ?? 0;

/** The least experience that the five fights before the city bring beyond their first-win awards. */
const fromFights = 1000;

/** The first boss pays only this much; level 8 comes with its task, lest its pop-up open in the fight. */
const fromBoss = 500;

const toTheCity: Task[] = [
  [1001, stage(1001), '和林夏一起，迎来营业的第一天。', diamonds(20), gold(2000), [8, 100]],
  [1002, stage(1002), '深呼吸，对着镜头笑一个。', diamonds(10), gold(1000), items(1071001, 2)],
  [1003, once('布置直播间', 'dressImproved', 21), '用装扮券添一件新家具。', diamonds(10), gold(1000)],
  [1004, stage(1003), '把房东王姨逗笑。', diamonds(10), gold(1500)],
  [1005, ['收取2次礼物', 'giftBoxEmptied', 2, 62], '礼物箱里的心意，都是贡献度。', diamonds(10), gold(1000)],
  [1006, room(2), '贡献度够了，点一下「升级」。', diamonds(10), gold(1500)],
  [1007, stage(1004), '让「懂王」心服口服。', diamonds(10), gold(2000), bottles(1)],
  [1008, once('招募小雨', 'cardGained:2001', 5), '碎片集齐了，请她加入吧。', diamonds(10), gold(3000)],
  [
    1009,
    ['小雨升到10级', 'cardLevel', 10, 65],
    '朋友越强，你的人气越高。',
    diamonds(10),
    gold(3000),
    items(1010009, 10),
  ],
  [1010, stage(1005), '让考官秦姐点一次头。', diamonds(30), gold(5000), [8, expBetween(6, 8) - fromBoss], plain(1)],
  [1011, once('换上新麦克风', 'equipWorn', 10), '好声音要配好设备。', levelUpTo(9), plain(2)],
  [1012, once('办一场粉丝见面会', 'showPlayed:1', 23), '粉丝们已经在门口排队了。', diamonds(20), gold(4000)],
  [1013, stage(2001), '在全城新人里脱颖而出。', diamonds(20), gold(6000), spray(1000)],
  [1014, once('保养一次设备', 'maintained', 11), '喷一喷，声音都亮了。', diamonds(10), plain(3)],
  [1015, stage(2002), '找回那支麦克风。', diamonds(20), [8, expBetween(10, 12) - fromFights], items(1010010, 10)],
];

const firstHour: Task[] = [
  [1016, once('完成今日签到', 'signedIn', 2), '进了城，先报个到。', diamonds(20), plain(4)],
  [1018, cards(2), '阿凯的碎片也集齐了。', diamonds(20), gold(15_000)],
  [
    1017,
    ['领取登录礼·糖糖', 'cardGained:2003', 1, 64],
    '七天登录的第一份礼物，是一位新朋友。',
    levelUpTo(13),
    gold(10_000),
  ],
  [1019, worn(4), '背包里的设备，都用起来。', diamonds(20), plain(5)],
  [1020, promotions(1), '带上徽章，去见考官。', diamonds(20), spray(2000)],
  [1021, cardLevels(60), '金币花在朋友身上，最值。', diamonds(20), items(1000004, 10)],
  [1022, stage(2003), '和百万主播夜莺比一比。', diamonds(25), levelUpTo(14), items(1000004, 5)],
  [1023, once('查收神秘来信', `letterOpened:${tokenLetter}`, 63), '有人把东西落在了楼下。', diamonds(10), gold(10_000)],
  [
    1024,
    once('结识一位知己', 'soulMateMet', 7),
    '带上信物，去见见失主。',
    diamonds(20),
    sex => items(sex === 1 ? 1031001 : 1031003, 3),
  ],
  [1029, once('让一位朋友突破', 'cardAdvanced', 5), '练到20级，就能用徽章突破。', diamonds(20), gold(20_000)],
  [1025, once('和知己约会', 'soulMateDated', 7), '今天的天气正适合出门。', levelUpTo(15), plain(6)],
  [1030, power(40_000), '升级、突破、升星，都涨人气。', diamonds(20), gold(20_000)],
  [1031, stage(2004), '找金鲨传媒要个说法。', diamonds(30), levelUpTo(16), items(1010011, 20)],
  [1027, worn(6), '新到的设备，别放在背包里落灰。', diamonds(20), spray(2000)],
  [1032, once('给朋友安排岗位', 'cardAppointed', 20), '星光大厦还缺一位总监。', items(1002411, 10), items(1002414, 5)],
  [1026, once('加入一个公会', 'guildJoined', 15), '新人互助会的门一直开着。', diamonds(30), items(2400101, 2)],
  [1049, once('直播一盘五子棋', 'showPlayed:3', 23), '连麦下一盘，弹幕里全是军师。', diamonds(20), gold(20_000)],
  [1028, once('镶嵌一枚芯片', 'chipSet', 12), '给麦克风装上魅力芯片。', gold(20_000), spray(4000)],
  [1033, once('升级一个部门', 'departmentLevelUp', 20), '内容部该添几张桌子了。', levelUpTo(17), gold(20_000)],
  [1034, once('争夺一次推荐位', 'battleFought:1', 28), '从「新人角落」开始就好。', levelUpTo(18), items(1060001, 10)],
  [1035, car(2), '加满机油，出发。', diamonds(20), orange(1)],
  [1036, once('办一场香车秀', 'showPlayed:2', 23), '让全城看看你的新车。', gold(30_000), spray(6000)],
  [1038, power(50_000), '金币不够，就去扫荡关卡。', diamonds(30), bottles(1)],
  [1039, stage(2005), '喝完长老们的那杯茶。', diamonds(50), levelUpTo(19), items(1000005, 10)],
  [1040, once('膜拜一位榜首', 'worshipped', 61), '看看全城最红的人是谁。', diamonds(20), gold(20_000)],
  [1037, room(3), '记得常收礼物箱。', diamonds(30), orange(2)],
  [1054, stage(3001), '陪小雨接完最后一通来电。', diamonds(40), items(1010009, 30), items(1002501, 10)],
  [1041, once('结交一位好友', 'friendMade', 16), '发出申请，很快就有回音。', levelUpTo(20), bottles(2)],
  [1042, once('参加一场赛事', 'contestEntered', 30), '全天练习赛，随到随比。', diamonds(30), orange(3, 1, 4)],
  [1043, once('合成一件红色设备', 'equipComposed', 13), '三件橙色，换一件红色。', levelUpTo(21), spray(8000)],
  [1044, favour(3), '约会和礼物都能增进好感。', diamonds(30), items(1032007, 5)],
  [1047, once('给一位朋友升星', 'cardStarUp', 5), '多出来的碎片派上用场了。', levelUpTo(22), items(1002401, 3)],
  [1051, once('抓到一个娃娃', 'dollCaught', 7), '知己那儿有台娃娃机，来试试手气。', diamonds(20), bottles(1)],
  [1050, once('在世界频道发言', 'worldChat', 60), '跟全城的主播打个招呼。', diamonds(20), bottles(1)],
  [1045, once('满足一个心愿', 'soulMateWish', 7), '电影票有了，就差一句邀请。', diamonds(20), items(1070001, 1)],
  [1046, once('激活一件时装', 'fashions', 9), '星光礼服已经熨好了。', diamonds(20), gold(20_000)],
  [1048, once('送朋友去培训', 'trainingBegun', 19), '学成归来，能当更大的官。', levelUpTo(23), gold(30_000)],
];

const firstDays: Task[] = [
  [1057, once('办一场热力时刻', 'showPlayed:4', 70), '叫上搭档更热闹，一个人也行。', levelUpTo(24), gold(30_000)],
  [1052, once('赢一场才艺交友', 'clubWon', 29), '街角咖啡馆的阿杰在等你。', levelUpTo(25), gold(30_000)],
  [1055, once('精炼一次设备', 'refined', 14), '好设备是磨出来的。', items(1000004, 10), spray(10_000)],
  [1058, promotions(2), '再往上走一段。', diamonds(40), items(1060002, 10)],
  [1053, power(80_000), '朋友、设备、豪车，哪样都别落下。', diamonds(30), gold(30_000)],
  [1064, stage(3002), '五千位粉丝，一位都不能冷落。', levelUpTo(26), items(1010013, 30), [1010, 1002501, 10]],
  [1059, car(4), '涡轮装上，再快一点。', levelUpTo(27), orange(5, 2)],
  [1056, maintained(50), '回收闲置设备，能换保养喷剂。', diamonds(30), orange(4, 2)],
  [1060, room(4), '房间越大，收益越高。', diamonds(40), items(1071001, 4)],
  [1063, once('去好友家串个门', 'roomVisited', 16), '好友列表里，点一下「串门」。', diamonds(30), bottles(2)],
  [1061, level(30), '三餐时间，别忘了领体力。', gold(50_000), bottles(2), [1010, 1002501, 10]],
  [
    1065,
    once('在交易所上架', 'wareListed', 72),
    '没绑定的精炼石，可以换钻石。',
    diamonds(30),
    software(7),
    items(1002502, 5),
  ],
  [1062, room(6), '互动技能会让礼物来得更快。', diamonds(40), items(1071001, 4)],
  [1066, once('给软件进阶', 'softwareStageUp', 67), '装上变声软件，再打个补丁。', diamonds(40), orange(6, 2)],
  [1071, stage(3003), '替小雨讨回她的歌。', diamonds(50), items(1000006, 15), items(1002424, 5)],
  [1067, cardLevels(240), '一个好汉三个帮。', diamonds(40), items(1000005, 20)],
  [1068, level(33), '推荐位也会带来经验。', diamonds(50), spray(30_000), bottles(3)],
  [1069, favour(6), '慢慢来，总会走到心里。', diamonds(40), software(8)],
  [1070, level(36), '喝杯经验咖啡，直播时经验涨得更快。', diamonds(50), gold(60_000)],
  [1072, once('洗炼一次设备', 'equipRefreshed', 68), '换一换手气。', diamonds(40), gold(80_000)],
  [1073, once('跑完「星路启程」', 'contestWon:303', 71), '星路赛只能一个人跑，正好练练胆。', diamonds(50), bottles(3)],
  [1074, room(10), '是时候换个大舞台了。', diamonds(50), items(1071002, 2)],
  [1075, level(40), '首播之夜越来越近了。', diamonds(50), spray(50_000), items(1010001, 10)],
  [1076, stage(3004), '点亮整座城市。', diamonds(60), items(1002504, 4), items(1002501, 20)],
  [1077, once('打造一件套装', 'suitForged', 66), '橙色及以上的设备，才经得起敲打。', diamonds(60), gold(100_000)],
  [1078, level(45), '红毯已经铺好了。', diamonds(60), items(1000007, 20), bottles(3)],
  [1079, stage(3005), '星光没有终点，去红毯的尽头看看。', diamonds(100), gold(100_000), items(1010016, 40)],
  [1080, level(50), '巅峰对决的请柬正在路上。', diamonds(100), items(1010015, 30)],
  [1081, level(55), '下一个顶流，就是你。', diamonds(200), items(1010016, 40)],
  [1082, level(60), '整座城市都认得你了。', diamonds(300), items(1010016, 40)],
];

export const mainLine = [...toTheCity, ...firstHour, ...firstDays].map(
  ([id, [name, deed, need, link], des, ...prizes]) => ({
    id,
    name,
    des,
    deed,
    need,
    link,
    awards: (sex: Sex) => prizes.map(prize => (Array.isArray(prize) ? prize : prize(sex))),
  }),
);

/** The first task that asks for a deed. */
export function taskFor(wanted: Deed): number {
  const task = mainLine.find(({ deed }) => deed === wanted);
  if (!task) throw new Error(`No main task asks for ${wanted}`);
  return task.id;
}

export const milestones = {
  firstDay: taskFor('stagePassed:1001'),
  firstFight: taskFor('stagePassed:1002'),
  dress: taskFor('dressImproved'),
  giftBox: taskFor('giftBoxEmptied'),
  roomLevel: taskFor('roomLevel'),
  recruit: taskFor('cardGained:2001'),
  cardLevelUp: taskFor('cardLevel'),
  wearPiece: taskFor('equipWorn'),
  show: taskFor('showPlayed:1'),
  maintain: taskFor('maintained'),
  /** Its awards bring the level at which the city opens. */
  city: taskFor('stagePassed:2002'),
  promotion: taskFor('promotions'),
  soulMate: taskFor('soulMateMet'),
  guild: taskFor('guildJoined'),
};
