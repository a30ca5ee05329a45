import type { LinkedScreen } from '../src/Modules/Common/links/links';
import type { FuncLink as Link, Rows } from '../src/Modules/Config/Tables';
import { EnumViewType } from '../src/Modules/Equipment/enums';
import { MarketPage } from '../src/Modules/Market/enums';
import { openingLevel } from './mainUI';
import { each, picture, range } from './make';

/** 26 is the VIP bubble, 28 the one of the first recharge. */
const popups: Record<number, number> = { [openingLevel(26)]: 26, [openingLevel(28)]: 28 };

/** Levels come quickly until the city opens, and ever more slowly after it. */
const expOf = (level: number) => 200 * level + 60 * level * Math.max(0, level - 12);

/** What it takes to rise from one level to another. */
export const expBetween = (from: number, to: number) =>
  range(from, to - 1).reduce((sum, level) => sum + expOf(level), 0);

export const level: Rows<'level'> = range(1, 300).map(level => ({
  level,
  exp: expOf(level),
  attribute: each([1, 2, 3], 10),
  popup: popups[level] ?? 0,
  base_exp: 20 * level,
  base_gold: 50 * level,
  factor_award: 1,
}));

const heroes: Rows<'CreateRole'> = [
  { id: 10001, icon: picture('CreateRole', 'icon', 10001), flag: 'man', head: 'head_10001', fashion: 'boyBody_1001' },
  { id: 20001, icon: picture('CreateRole', 'icon', 20001), flag: 'girl', head: 'head_20001', fashion: 'girlBody_1001' },
];

/**
 * The other players on our own game server have this many looks for each sex. Messages choose a portrait by the hero
 * and a figure by the fashion, so each look has a row in both tables.
 */
export const castLooks = 13;
export const castHero = (hero: number, look: number) => hero + 100 + look;
export const castFashion = (look: number) => 2000 + look;
export const castLookOf = (fashion: number) => fashion - castFashion(0);

export const CreateRole: Rows<'CreateRole'> = heroes.flatMap(hero => [
  hero,
  ...range(1, castLooks).map(look => ({
    ...hero,
    id: castHero(hero.id, look),
    icon: `res/Image/Cast/${hero.flag}_${look}.png`,
  })),
]);

const names: [first: string, man: string, girl: string][] = [
  ['星', '野', '眠'],
  ['小', '川', '满'],
  ['林', '深', '栀'],
  ['江', '白', '晚'],
  ['沈', '舟', '柚'],
  ['夏', '树', '茉'],
  ['南', '乔', '汐'],
  ['北', '辰', '鸢'],
  ['云', '峥', '朵'],
  ['陆', '遥', '灵'],
  ['苏', '牧', '暖'],
  ['顾', '澜', '念'],
  ['温', '故', '酒'],
  ['叶', '航', '萱'],
  ['秦', '朗', '筝'],
  ['唐', '果', '糖'],
  ['阿', '木', '橘'],
  ['许', '愿', '诺'],
  ['元', '宝', '宵'],
  ['时', '光', '雨'],
  ['程', '序', '橙'],
  ['鹿', '鸣', '呦'],
  ['月', '半', '牙'],
  ['风', '起', '铃'],
];

export const RoleName: Rows<'RoleName'> = names.map(([FirstName, SecondNameMan, SecondNameGril], index) => ({
  id: index + 1,
  FirstName,
  SecondNameMan,
  SecondNameGril,
}));

/** A link to a screen, open from a role level on. */
export const link = (
  id: number,
  name: string,
  PanelName: LinkedScreen | '',
  level = 1,
  ...param: (number | string)[]
): Link => ({
  id,
  name,
  link: 'OpenPanel',
  linkParam: { PanelName, param },
  funcOpenConfig: level > 1 ? { OpenLev: level } : '',
  notOpenTip: level > 1 ? `${level}级开放` : '功能暂未开放',
});

/** These two screens take the number of the tab alone. */
const tabLink = (id: number, name: string, PanelName: 'Panel_Shop' | 'Panel_Charge', tab: number): Link => ({
  ...link(id, name, PanelName),
  linkParam: { PanelName, param: tab },
});

export const FuncLink: Rows<'FuncLink'> = [
  tabLink(1, '充值', 'Panel_Shop', 0),
  link(2, '签到', 'Panel_Weal', 1, '签到'),
  link(3, '关卡', 'Panel_PVE', 1, 0),
  link(4, '挑战新关', 'Panel_PVE', 1, 0),
  link(5, '朋友', 'Panel_Card'),
  link(6, '招聘', 'Panel_Draw'),
  link(7, '知己', 'Panel_SoulMate', openingLevel(3), 0),
  link(8, '豪车', 'Panel_LuxuryCar', openingLevel(43)),
  link(9, '时装', 'Panel_GrowMain', openingLevel(205), 1),
  link(10, '设备', 'Panel_Equip', openingLevel(6), EnumViewType.Equip),
  link(11, '保养', 'Equip.PanelEquipMaintain', openingLevel(302)),
  link(12, '芯片', 'Equip.Panel_Gemstone', openingLevel(303)),
  link(13, '合成', 'Equip.PanelEquipmentFuseNew', openingLevel(304)),
  link(14, '精炼', 'Equip.Panel_EquipRefine', openingLevel(305)),
  {
    ...link(15, '公会', 'PanelGuild'),
    funcOpenConfig: { OpenStage: 1, chapter: 1, index: 5 },
    notOpenTip: '通关「签约考核」后开放',
  },
  link(16, '好友', 'Panel_Friend'),
  link(17, '任务', 'Panel_Mission', openingLevel(11)),
  link(18, '答题', 'Panel_Ask', openingLevel(25)),
  link(19, '培训', 'Panel_Train', openingLevel(45)),
  link(20, '部门', 'JobAppoint.Panel_JobAppointView', openingLevel(44)),
  link(21, '装扮', 'Panel_Primp', openingLevel(601)),
  link(22, '直播间', 'Panel_OrderProduct'),
  link(23, '直播活动', 'Panel_ProductOrder', openingLevel(19)),
  link(24, '粉尘商店', 'Panel_Dust', openingLevel(63)),
  link(25, '心愿商店', 'Panel_WishShop', openingLevel(75)),
  link(26, '交易所', 'Transaction', openingLevel(42)),
  link(27, '道具合成', 'ItemCompound', openingLevel(78)),
  link(28, '推荐位', 'BillboardView', openingLevel(41)),
  link(29, '才艺交友', 'Icon_TalentFight', openingLevel(46)),
  link(30, '赛事', 'Scene_Boss', openingLevel(4)),
  link(31, '火力全开', 'PanelFirePower', openingLevel(73)),
  link(32, '寻宝', 'HuntTreasure.Panel_huntTreasure', openingLevel(29)),
  link(33, '晋升', 'Panel_Renown', openingLevel(5)),
  link(34, '首充', 'Panel_FirstRecharge'),
  link(35, '每日礼包', 'Panel_DailyPay'),
  tabLink(36, '累充', 'Panel_Charge', 0),
  { ...link(37, '分享', '', 1, 8), link: 'Share', linkParam: { param: [8] } },
  link(38, '开饭', 'Panel_Weal', 5, '在线体力'),
  tabLink(50, '绑钻商店', 'Panel_Shop', 1),
  tabLink(51, '设备商店', 'Panel_Shop', 3),
  tabLink(52, '钻石商店', 'Panel_Shop', 2),
  link(60, '聊天', 'Panel_Chat'),
  link(61, '排行', 'Panel_Rank', openingLevel(24)),
  link(62, '礼物箱', 'Panel_GiftBox'),
  link(63, '邮件', 'Panel_Mail', openingLevel(13)),
  link(64, '七天登录', 'Panel_Weal', 1, '七天登录'),
  link(65, '小雨', 'Panel_Card', 1, 2001),
  link(66, '打造', 'Panel_EquipForge', openingLevel(309)),
  link(67, '进阶', 'Panel_Equip', openingLevel(306), EnumViewType.DeviceStageUp),
  link(68, '洗炼', 'Panel_Equip', openingLevel(308), EnumViewType.EquipFresh),
  link(69, '升星', 'Panel_Equip', openingLevel(307), EnumViewType.DeviceStarUp),
  link(70, '组队活动', 'Panel_ProductOrder', openingLevel(19), 2),
  link(71, '星路启程', 'Scene_Boss', openingLevel(4), 303),
  link(72, '我的出售', 'Transaction', openingLevel(42), MarketPage.MySales),
  link(77, '七日目标', 'Panel_SevenDay', openingLevel(49)),
];
