import type { Condition, MainUI as Entry, Rows } from '../src/Modules/Config/Tables';
import { items, picture, range, skeleton } from './make';

/** Where an icon stands. New ones go to `grid`, whose second line has room; look at `npm run look -- MainUI` afterwards. */
const city = 100;
const bottom = 210;
const left = 220;
const right = 230;
const grid = 240;
const row = 250;
const nowhere = 0;

let order = 0;

/** An entry that opens at a role level, or with the condition given. */
function entry(
  id: number,
  OnlyName: Entry['OnlyName'],
  name: string,
  Pos: number,
  level = 1,
  more: Partial<Entry> = {},
): Entry {
  const shown = Pos !== nowhere;
  const condition: Condition = more.condition ?? (level > 1 ? [1, level] : []);
  return {
    id,
    Icon: `MainUINew/Icon_${id}.png`,
    OnlyName,
    name,
    Pos,
    SortLev: order++,
    condition,
    LockTip: `${level}级开放`,
    OpenLev: condition[0] === 2 ? 0 : level,
    showTip: shown && level > 1 && level < 60 ? 1 : 0,
    OpenIcon: shown ? picture('MainUI', 'OpenIcon', id) : '',
    ShowLev: level,
    effect: 0,
    PopupRes: '',
    ...more,
  };
}

/** So much of the street lies before the first house and after the last, for icons hang over both ends. */
export const verge = 80;
export const streetLength = 2880 + 2 * verge;
/** The houses stand here, so low that the bars at the bottom leave the street in sight. */
export const ground = 892;

/** A house of the city: its left edge after the verge, width and height; its sign hangs above the door. */
function house(
  id: number,
  OnlyName: Entry['OnlyName'],
  name: string,
  level: number,
  x: number,
  width: number,
  height: number,
  more = {},
) {
  return entry(id, OnlyName, name, city, level, {
    coord: [verge + x + width / 2 - 75, ground - 184],
    pos: [[verge + x, ground - height, width, height]],
    effects: [[skeleton('MainUI', 'effects', id), 0]],
    ...more,
  });
}

/**
 * Offers, events and what has little to do yet join the city without a pop-up or a present. So do the columns' first
 * icons: they come level by level, lest all their red points greet whoever enters the city.
 */
const quietly = { showTip: 0 } as const;

/** For what has no icon in the columns, and still deserves its pop-up. */
const announced = (id: number) => ({ showTip: 1, OpenIcon: picture('MainUI', 'OpenIcon', id) }) as const;

const bubble = (id: number) => ({ PopupRes: `res/Image/MainUI/PopupRes_${id}.png` });

export const MainUI: Rows<'MainUI'> = [
  entry(1, 'Product', '直播', bottom),
  entry(2, 'Card', '朋友', bottom),
  entry(3, 'SoulMate', '知己', bottom, 14),
  entry(4, 'Boss', '赛事', bottom, 20),
  entry(6, 'Icon_EquipMain', '设备', bottom, 8),

  entry(11, 'Task', '任务', left, 13, quietly),
  entry(12, 'Friend', '好友', left, 19, quietly),
  entry(13, 'Mail', '邮件', left, 14, quietly),
  entry(14, 'Achievement', '成就', left, 15),
  entry(74, 'Icon_Setting', '设置', left),
  entry(77, 'Icon_Mammon', '财神赐福', left, 60),

  entry(15, 'Weal', '福利', right),
  entry(16, 'Party', '派对', right, 22, quietly),
  entry(17, 'Icon_WeekMidActivity', '每周特惠', right, 31, quietly),
  entry(18, 'Icon_WeekendActivity', '每周狂欢', right, 33, quietly),
  entry(21, 'DailyPay', '每日礼包', right, 27, quietly),
  entry(49, 'SevenDayGoal', '七日目标', right, 16, quietly),
  entry(66, 'RankActivity', '冲榜活动', right, 26, quietly),

  entry(26, 'Icon_Vip', '会员', grid, 18, { ...quietly, ...bubble(26) }),
  entry(28, 'Icon_FirstPay', '首充', grid, 15, { ...quietly, ...bubble(28), effect: 207 }),
  entry(22, 'Charge', '累充', grid, 32, quietly),
  entry(20, 'Icon_Invest', '投资', grid, 29, quietly),
  entry(29, 'Icon_HuntTreasure', '寻宝', grid, 25, quietly),
  entry(69, 'Share', '分享', grid),
  entry(80, 'Strategy', '网红攻略', grid, 60),

  entry(31, 'Stage', '关卡', row),
  entry(32, 'Package', '背包', row),
  entry(19, 'Activity', '直播活动', row, 9),
  entry(73, 'Firepower', '火力全开', row, 23),
  entry(25, 'Ask', '答题', row, 21),
  entry(30, 'GM', '指令', row),

  // Two between each pair of lamps.
  house(50, 'LuxuryShip', '游艇码头', 60, 20, 148, 300),
  house(48, 'Icon_Lottery', '生肖馆', 38, 174, 176, 380, quietly),
  house(45, 'Train', '培训中心', 22, 356, 192, 450),
  house(43, 'LuxuryCar', '豪车中心', 18, 562, 186, 330),
  house(44, 'Icon_JobAppoint', '星光大厦', 16, 756, 192, 560),
  house(27, 'Guild', '公会', 1, 962, 190, 440, { condition: [2, 1005], LockTip: '通关「签约考核」后开放' }),
  house(23, 'Shop', '商城', 1, 1160, 190, 400),
  house(41, 'Billboard', '推荐位', 17, 1360, 390, 520),
  house(24, 'Rank', '排行', 19, 1764, 186, 410),
  house(46, 'Icon_TalentFight', '才艺交友', 24, 1960, 186, 420),
  house(42, 'Transaction', '交易所', 30, 2164, 186, 400),
  house(76, 'Icon_SecretShop', '神秘商店', 28, 2360, 186, 340),
  house(62, 'Recycle', '回收', 27, 2564, 150, 370),
  house(47, 'Icon_CrossService', '跨服港', 35, 2722, 154, 340, quietly),

  entry(5, 'Icon_Renown', '晋升', nowhere, 13, announced(5)),
  entry(60, 'Company', '公司', nowhere),
  entry(61, 'Draw', '招聘', nowhere),
  entry(63, 'DustShop', '粉尘商店', nowhere, 10),
  entry(64, 'Banquet', '晚宴', nowhere, 20),
  entry(65, 'MansionScene', '豪宅', nowhere, 60),
  entry(67, 'SceneChange', '城市', nowhere, 12, announced(67)),
  entry(68, 'Icon_Order', '直播活动', nowhere, 9),
  entry(70, 'home', '个人', nowhere),
  entry(71, 'FriendTalk', '私聊', nowhere),
  entry(72, 'Icon_BusyCompetition', '商海争霸', nowhere, 999),
  entry(75, 'Icon_WishShop', '心愿商店', nowhere, 14),
  entry(78, 'Icon_ItemCompound', '道具合成', nowhere, 10),
  entry(79, 'Icon_GuildRedEnvelope', '公会红包', nowhere, 15),

  entry(205, '', '时装', nowhere, 3, { condition: [1, 3] }),
  entry(206, '', '称号', nowhere, 10),

  entry(301, '', '穿戴', nowhere, 8),
  entry(302, 'Icon_EquipMaintain', '保养', nowhere, 10),
  entry(303, 'Icon_EquipGemstone', '芯片', nowhere, 15),
  entry(304, 'Icon_EquipCompose', '合成', nowhere, 20),
  entry(305, 'Icon_EquipRefine', '精炼', nowhere, 25, announced(305)),
  entry(306, 'Icon_EquipStageUp', '进阶', nowhere, 30),
  entry(307, 'Icon_EquipStarUp', '升星', nowhere, 30),
  entry(308, '', '洗炼', nowhere, 35, announced(308)),
  entry(309, 'Icon_EquipForge', '打造', nowhere, 40, announced(309)),
  entry(310, 'Icon_EquipRecycle', '回收', nowhere, 10),

  /** From here to 407 the level is that of the soul mate. */
  ...(
    [
      [401, '时装', 2],
      [402, '礼物', 1],
      [403, '约会', 1],
      [404, '娃娃机', 3],
      [405, '故事', 1],
      [406, '心愿', 2],
      [407, '心愿商店', 6],
    ] as const
  ).map(([id, name, level]) =>
    entry(id, '', name, nowhere, level, { condition: [1, level], LockTip: `好感${level}级开放` }),
  ),

  entry(501, '', '常规赛', nowhere, 20),
  entry(502, '', '特别赛', nowhere, 28),
  entry(503, '', '星路赛', nowhere, 36),
  entry(601, 'Icon_Primp', '装扮', nowhere, 2),
  entry(602, '', '邀请', nowhere, 3),
];

export function openingLevel(id: number): number {
  const found = MainUI.find(one => one.id === id);
  if (!found) throw new Error(`The table MainUI lacks ${id}`);
  return found.OpenLev;
}

/** Every feature that opens with a level, in that order, each with a welcome present. */
const opening = MainUI.filter(({ showTip }) => showTip).sort((a, b) => a.OpenLev - b.OpenLev);

/** Tickets for 星光礼服: to wear it, and for its first star. */
const presents: Record<string, ReturnType<typeof items>> = { 设备: items(1070001, 1), 知己: items(1070001, 1) };

/** The number of a present that is no longer given. Saved roles may have claimed it, so no other takes it. */
const retired = 17;
const presentIds = range(1, opening.length + 1).filter(id => id !== retired);

/** The ids follow the levels: when a feature opens at another one, saved roles find its present claimed, or not. */
export const functionOpen: Rows<'functionOpen'> = opening.map(({ name, OpenIcon, condition, OpenLev }, index) => ({
  id: presentIds[index],
  name,
  icon: OpenIcon,
  condition,
  items: [presents[name] ?? (OpenLev < 20 ? [1, 10 + OpenLev] : items(1010001, 1))],
}));

/** What the pop-up of a new level says of each feature that it opens. */
const promises: Record<string, string> = {
  直播活动: '办一场粉丝见面会',
  城市: '推开门，整座城都在等你',
  晋升: '通过考核，段位更进一步',
  成就: '每一次努力都算数',
  神秘商店: '稀罕货，限时特价',
  设备: '换上更好的麦克风',
  回收: '把多余的碎片磨成粉尘',
  推荐位: '占领首页头条',
  知己: '遇见懂你的人',
  排行: '看看自己排第几',
  火力全开: '每晚七点，全城来捧场',
  星光大厦: '给朋友们安排岗位',
  豪车中心: '开着爱车去直播',
  赛事: '和对手同台竞技',
  答题: '动动脑筋赢奖励',
  培训中心: '让朋友们变得更专业',
  才艺交友: '去俱乐部以艺会友',
  精炼: '好设备是磨出来的',
  交易所: '买进卖出，互通有无',
  洗炼: '给设备换一换手气',
  打造: '让零散的设备凑成一套',
};

function missing(name: string): never {
  throw new Error(`The feature ${name} opens with a pop-up: give it a line in \`promises\`, or make it \`quietly\``);
}

/** What each level opens, up to the last one that opens anything. */
export const PlayerLevelUp: Rows<'PlayerLevelUp'> = range(1, opening.at(-1)!.OpenLev).map(level => {
  const features = opening.filter(feature => feature.OpenLev === level);
  const next = opening.find(feature => feature.OpenLev >= level)!.name;
  return {
    level,
    icon: features.map(feature => feature.OpenIcon as string),
    title: features.map(feature => feature.name),
    desc: features.map(({ name }) => promises[name] ?? missing(name)),
    des: `恭喜升到<#ffd43f>${level}</>级，${features.length ? `「${next}」开放了！` : `离「${next}」又近了一步！`}`,
    list: [
      [1, 10],
      [2, 500 * level],
    ],
  };
});

export const Bar: Rows<'Bar'> = [
  [1, 1],
  [2, 32],
  [3, 23],
  [4, 8],
].map(([sort, goto]) => ({ sort, bgName: `res/Image/Bar/bgName_${sort}.png`, goto }));
