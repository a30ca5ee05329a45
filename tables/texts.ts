import type { Rows } from '../src/Modules/Config/Tables';
import { notice, tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  tip(2, '登录信息有误，请重新登录'),
  tip(3, '平台验证失败，请重新登录'),
  tip(4, '服务器已爆满，请换一个服务器'),
  tip(5, '版本过旧，请更新后再进入'),

  tip(100, '服务器开小差了，请稍后再试'),
  tip(101, '材料不足'),
  tip(102, '货币不足'),
  tip(103, '等级不足'),
  tip(104, '次数已用完'),
  tip(105, '条件未达成'),
  tip(106, '名字已被使用'),
  tip(107, '写几句话再提交吧'),

  notice(301, '<#ffce6f>{0}</> 开启了直播派对，带上礼物，快去凑个热闹吧！'),
  notice(302, '<#ffce6f>{0}</> 招募了 <#66b2ff>{1}</>，新的星光诞生了！'),
  notice(303, '<#ffce6f>{0}</> 在直播间送出了 <#66b2ff>{1}</>，全城都看见了！'),
  notice(304, '<#ffce6f>{0}</> 占领了推荐位「<#66b2ff>{1}</>」'),

  notice(12006, '每日答题将在<#ffce6f>{0}</>分钟后开始，请各位学霸就位！'),
  notice(12007, '<#ffce6f>午餐</>时间到！福利中心可以领取体力啦！'),
  notice(12008, '<#ffce6f>下午茶</>时间到！福利中心可以领取体力啦！'),
  notice(12009, '<#ffce6f>夜宵</>时间到！福利中心可以领取体力啦！'),
];

export const WordFilter: Rows<'WordFilter'> = '代充 外挂 刷钻 私服 加微信 加QQ 出售账号 赌博 傻逼 他妈的 去死 官方客服'
  .split(' ')
  .map(name => ({ name }));

const whole = 1;
const percent = 2;
const hundredths = 3;

const effects: [id: number, name: string, type: 1 | 2 | 3, tie: number][] = [
  [1, '魅力', whole, 1],
  [2, '才艺', whole, 1],
  [3, '控场', whole, 1],
  [4, '交际', whole, 1],
  [5, '运营', whole, 1],
  [6, '公关', whole, 1],
  [50, '吸金', whole, 1],
  [101, '全员魅力', percent, 100],
  [104, '金币收益', percent, 50],
  [106, '经验收益', percent, 50],
  [111, '魅力', percent, 100],
  [112, '才艺', percent, 100],
  [113, '控场', percent, 100],
  [114, '交际', percent, 100],
  [115, '运营', percent, 100],
  [116, '公关', percent, 100],
  [2011, '游艇魅力', whole, 1],
  [2012, '航速', whole, 1],
  [2013, '奢华', whole, 1],
  [5001, '金币加成', hundredths, 1],
  [5002, '经验加成', hundredths, 1],
];

export const effect: Rows<'effect'> = [
  ...effects.map(([id, name, type, tie]) => ({ id, name, type, tie })),
  { id: 10000, name: '基础属性', type: percent, rate: 100, tie: 0 },
];

export const AttributeData: Rows<'AttributeData'> = effects
  .slice(0, 7)
  .map(([id, attributeName]) => ({ id, attributeName }));

/** What the tip of an item says under its name. */
const goodsTypes: Record<number, string> = {
  1: '货币',
  2: '货币',
  3: '货币',
  4: '积分',
  5: '货币',
  6: '材料',
  7: '积分',
  8: '成长',
  9: '成长',
  10: '道具',
  15: '主播',
  18: '离线经验',
  20: '称号',
  21: '设备',
  25: '货币',
  26: '财神宝物',
  27: '货币',
  28: '积分',
  30: '直播礼物',
};

export const ItemType: Rows<'ItemType'> = Object.entries(goodsTypes).map(([id, name]) => ({ id: Number(id), name }));

/** 23 to 25: how far the stars of a fight result swell, and the milliseconds up and down. */
export const StageScene: Rows<'StageScene'> = [
  { id: 23, data: '1.3' },
  { id: 24, data: '200' },
  { id: 25, data: '150' },
  { id: 80, data: '看我的，星光闪耀！' },
];

const music: [type: number, file: string, vol: number][] = [
  [1, 'city', 0.6],
  [3, 'rain', 0.6],
  [101, 'studio', 0.5],
  [102, 'challenge', 0.6],
  [103, 'boss', 0.6],
  [201, 'banquet', 0.6],
  [202, 'island', 0.6],
  [301, 'tender', 0.6],
  [302, 'evening', 0.6],
  [303, 'merry', 0.5],
  [304, 'mystery', 0.6],
];

/** Stories name their music by stage. */
const stageMusic: [stage: number, file: string, vol: number][] = [
  [1001, 'city', 0.6],
  [3001, 'rain', 0.6],
];

export const MusicData: Rows<'MusicData'> = [...music, ...stageMusic].map(([type, file, vol], index) => ({
  id: index + 1,
  type,
  path: `res/Music/${file}.mp3`,
  loopType: 0,
  vol,
}));

const sounds: [type: number, file: string][] = [
  [1, 'click'],
  [2, 'back'],
  [3, 'close'],
  [4, 'receive'],
  [101, 'level_up'],
  [102, 'stage_up'],
  [103, 'star_up'],
  [104, 'won'],
  [105, 'lost'],
  [106, 'order'],
  [107, 'hurt'],
  [201, 'tap'],
  [202, 'finished'],
  [203, 'applause'],
  // The bosses, by their id.
  [211, 'espresso'],
  [212, 'arcade'],
  [213, 'rock'],
  [214, 'catwalk'],
  [215, 'fortune'],
  [216, 'diva'],
  [301, 'heartbeat'],
  [302, 'thunder'],
  [303, 'phone'],
  [304, 'message'],
  [305, 'knock'],
  [306, 'camera'],
  [307, 'surprise'],
  [308, 'giggle'],
  [309, 'heart'],
  [310, 'sigh'],
  [504, 'magic'],
  [505, 'chest'],
  [506, 'awards'],
  // Gifts of the live room, by their id.
  [3005, 'engine'],
  [3006, 'launch'],
  [3007, 'fairy_tale'],
];

export const SoundData: Rows<'SoundData'> = sounds.map(([type, file], index) => ({
  id: index + 1,
  type,
  path: `res/Sound/${file}.mp3`,
  nativePath: `res/Sound/${file}.ogg`,
  vol: 0.8,
}));
