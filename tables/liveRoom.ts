import type { live_text as LiveText, Rows, SkeletonEffect, skill as Skill } from '../src/Modules/Config/Tables';
import { each, good, items, letter, pictured, plain, range, skeleton, tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  tip(3701, '找不到这个直播间'),
  tip(3702, '你不在这个直播间'),
  tip(3703, '直播间已达到最高等级'),
  tip(3704, '礼物箱还是空的'),
  tip(3705, '礼物箱已满'),
  tip(3706, '正在活动中'),
  tip(3707, '现在不是活动时间'),
  tip(3708, '还在冷却中'),
  tip(3709, '装扮尚未激活'),
  tip(3710, '没有可领取的离线收益'),
  tip(3711, 'VIP等级不足'),
  tip(3712, '直播间升级，获得{0}×{1}'),
  tip(3713, '每档派对宝箱每天只能领一次，今天已经领过了'),
  tip(3714, '队友等级不足'),
  tip(3715, '队友正在活动中'),
  plain(3720, '活跃度达到【{0}】，全场领取宝箱'),
  ...letter(3721, '礼物周榜奖励', '上周你的直播间在礼物周榜上排到了第{0}名。谢谢每一位捧场的观众，奖励请查收！'),
  ...letter(3723, '《{0}》的收益', '你离开以后，助理替你收了尾。这一场赚到的都在附件里，请查收！'),
  ...letter(3725, '火力全开的宝箱', '你离开以后，活跃度达到了{0}，宝箱就在附件里，请查收！'),
];

interface Gift {
  id: number;
  name: string;
  quality: number;
  currency: 0 | 1 | 3;
  price: number;
  /** Room level that unlocks it. */
  level: number;
  desc: string;
}

const gift = (
  id: number,
  name: string,
  quality: number,
  currency: Gift['currency'],
  price: number,
  level: number,
  desc: string,
) => ({ id, name, quality, currency, price, level, desc }) satisfies Gift;

const castle = 3007;

const gifts = [
  gift(3001, '荧光棒', 1, 1, 2, 1, '仓库里还有四百九十九根。'),
  gift(3002, '玫瑰花', 2, 1, 10, 1, '不扎手，只扎心。'),
  gift(3003, '加油喇叭', 2, 1, 30, 2, '喊一嗓子，全场精神。'),
  gift(3004, '爱心气球', 3, 1, 66, 3, '飘到屏幕外面也算数。'),
  gift(3005, '跑车', 4, 3, 188, 5, '送完还能听见引擎声。'),
  gift(3006, '火箭', 4, 3, 520, 8, '三、二、一，点火！'),
  gift(castle, '星光城堡', 5, 3, 1314, 10, '一座全服都看得见的城堡。'),
  gift(3008, '神秘福袋', 3, 0, 0, 1, '火力全开时的惊喜，里面是什么，只有收到它的主播知道。'),
];

export const live_gift: Rows<'live_gift'> = gifts.map(({ id, name, currency, price, level }) => ({
  id,
  name,
  show_type: price ? 1 : 0,
  consume: price ? [[currency, price]] : [],
  contribute: price * (currency === 3 ? 10 : 5) || 50,
  unlock_lv: level,
  icon_effects: skeleton('live_gift', 'icon_effects', id),
  effects: [[skeleton('live_gift', 'effects', id), 0] satisfies SkeletonEffect],
  notice: [[1, id === castle ? 1 : 0]],
  // Castles go one at a time, since the whole server hears of each.
  batch_give: id === castle ? [] : currency === 3 ? [1, 5, 10] : [1, 10, 66],
  continuous_time: 3,
  gift_stay_time: 3,
}));

export const live_upgrade: Rows<'live_upgrade'> = range(1, 120).map(level => ({
  id: level,
  level: Math.max(1, 2 * (level - 1)),
  power: 500 * (level - 1) ** 2,
  contribute: 50 * level ** 2,
  // Each gift fits as soon as it is unlocked.
  contribute_storage: Math.max(
    200 * level,
    ...live_gift.filter(({ unlock_lv }) => unlock_lv <= level).map(({ contribute }) => contribute),
  ),
  cd: 10,
  barrage_cd: 1500,
  rewards: [
    [8, 10 + level],
    [2, 100 * level],
  ],
}));

export const goods: Rows<'goods'> = gifts.map(({ id, name, quality, desc, currency }) =>
  good(id, name, quality, desc, { type: 30, menuType: 6, link: currency ? '[22]' : '[31]' }),
);

/** Lines by their type; each may ask for a room level. */
const lines: Record<number, (string | [text: string, level: number])[]> = {
  1: [
    '今天也谢谢你来！',
    '让我看看，谁还没吃晚饭？',
    '新来的朋友，左上角点个关注呀。',
    '下一首唱什么？弹幕说了算！',
    '别走别走，精彩的马上就来！',
    '我数到三，一起打个招呼！',
    ['咱们直播间也是有排面的了！', 5],
    ['首页的朋友们好，随便坐！', 10],
  ],
  // The shows send five lines a second of types 2, 6 and 8: long ones would run into each other.
  2: [
    '好可爱！',
    '666',
    '前排坐好',
    '摸鱼来了',
    '灯光绝了',
    '边吃边看',
    '截图了',
    '求歌单',
    '不走了',
    '笑出声',
    '守护主播',
    '安可！',
    '打卡',
    '好温馨',
    '求同款',
    '好听',
    '作业不写了',
    '快没电了',
    '哈哈哈',
    '看我看我',
    '已分享',
    '几点下播',
    '我家猫也在看',
    '点赞',
    '来啦',
    '比心',
    '大家好',
    '爱了',
    '哇！',
    '加油',
    ['要火了', 3],
    ['老粉泪目', 5],
    ['首页来的', 10],
  ],
  6: [
    '亮瞎了',
    '听这声浪',
    '副驾缺人吗',
    '满分！',
    '车位贵吗',
    '人比车帅',
    '再转一圈',
    '好帅！',
    '梦中情车',
    '这红绝了',
    '看内饰！',
    '加购物车',
    '零百几秒',
    '买个轮子',
    '求试驾',
    '酷！',
    '想要',
    '上车',
  ],
  7: [
    '让我想想……',
    '这步棋，我梦里下过。',
    '哎呀，手滑了！',
    '承让承让。',
    '你是不是偷偷看棋谱了？',
    '三连了，小心哦！',
  ],
  8: [
    '下左边！',
    '观棋不语',
    '妙啊',
    '一盘大棋',
    '奶奶都懂了',
    '黑棋稳了',
    '白棋加油',
    '快堵啊！',
    '活三了！',
    '高手',
    '神之一手',
    '不许悔棋',
    '急！',
    '学到了',
    '好茶',
    '好棋',
    '悬了',
  ],
  10: [
    '冲啊！！！',
    '稳住，我们能赢！',
    '礼物刷起来！',
    '对面的朋友，掌声在哪里',
    '这波我站主播',
    '心跳一百八',
    '名场面！录下来了！',
    '再坚持一下！加油！',
    '太燃了，邻居来敲门了',
    '全场都是我们的光！',
  ],
  11: [
    '主播最棒！',
    '今天的造型满分！',
    '已关注，明天还来！',
    '带着全宿舍来看你了',
    '你一笑我就有电了',
    '这就去安利给朋友！',
  ],
  12: ['就这？我上我也行', '无聊，走了走了', '加群领红包，速来', '隔壁主播更好看', '假唱吧？', '卡了卡了，退钱！'],
  21: [
    '被点名了！我来了！',
    '哈哈哈哈这个梗',
    '主播再来一个！',
    '暖场王者就是你',
    '笑得我假牙都掉了',
    '气氛一下就上来了',
  ],
  22: ['应援棒举起来！', '我们的口号是——永不下播！', '全体起立！', '声音再大一点！', '一起喊主播的名字！'],
};

export const live_text: Rows<'live_text'> = Object.entries(lines).flatMap(([type, texts]) =>
  texts.map((line, index): LiveText => {
    const [text, lv] = typeof line === 'string' ? [line, 0] : line;
    return { id: 100 * Number(type) + index + 1, type: Number(type), lv, text, emoji: index % 4 ? '' : 'cheer' };
  }),
);

const shows: [type: 1 | 2, name: string, level: number, desc: string, fullScore: number, seconds: number][] = [
  [1, '粉丝见面会', 9, '粉丝排队来打招呼，接住好评，拦下差评。', 3000, 60],
  [1, '香车秀', 18, '把新车开到镜头前，转个身，让全城都看见。', 5000, 60],
  [1, '五子棋', 12, '棋会自己下，你来接住好评，拦下差评。', 2000, 130],
  [2, '热力时刻', 20, '一开场就点燃全场，弹幕和礼物都停不下来。', 8000, 60],
];

export const live_type: Rows<'live_type'> = shows.map(([type, name, open_lv, desc, fullScore, time], index) => ({
  id: index + 1,
  type,
  name,
  desc,
  icon: `Live_hd_${['fs', 'hc', 'ss', 'rl'][index]}`,
  open_lv,
  init_cnt: 2,
  time,
  score_sort: [fullScore / 4, fullScore / 2, fullScore],
  drop_show_boy: [[2, 1], [8, 1], items(1071001, 1), items(1031001, 1)],
  drop_show_girl: [[2, 1], [8, 1], items(1071001, 1), items(1031003, 1)],
}));

interface Slot {
  names: string[];
  /** Where the corner of a dress's picture lies in the room; the third one may have a place of its own. */
  place: [number, number];
  finestPlace?: [number, number];
  /** No tab offers these, so they have no price: one that could be paid would light a red point for good. */
  isFixture?: boolean;
}

/** Background, bed, toy, curtain, wall picture, ornament, lamp. */
const slots: Slot[] = [
  { names: ['奶油小屋', '樱花和室', '星海天台'], place: [0, 0], isFixture: true },
  { names: ['木床', '公主床', '星河床', '樱花阁楼', '人鱼贝床', '猫咪软窝'], place: [-24, 510] },
  { names: ['布熊', '音乐盒', '招财猫', '草莓兔', '独角木马'], place: [452, 740] },
  { names: ['棉布帘', '蕾丝帘', '流星帘', '风铃樱帘', '剧院绒幕'], place: [348, 236] },
  { names: ['全家福', '巡演海报', '梦想地图', '樱花团扇', '白金唱片'], place: [30, 298] },
  { names: ['绿萝', '复古唱机', '水晶球', '樱花盆景', '星光奖杯'], place: [470, 496] },
  { names: ['台灯', '月亮灯', '银河吊灯'], place: [552, 436], finestPlace: [440, 0], isFixture: true },
];

const voucher = { id: 1071001, getWay: '直播间升级、完成直播活动可获得装扮券' };
const fineVoucher = { id: 1071002, getWay: '商城与限时活动可获得高级装扮券' };

/** By a dress's number among those of its type. */
const dressGrades = [
  { quality: 2, paidWith: { ...voucher, getWay: '公司标配，人人都有' }, price: 1 },
  { quality: 3, paidWith: voucher, price: 1 },
  { quality: 4, paidWith: fineVoucher, price: 1 },
  { quality: 4, paidWith: voucher, price: 2 },
  { quality: 5, paidWith: fineVoucher, price: 2 },
  { quality: 5, paidWith: voucher, price: 6 },
];

export const live_dress: Rows<'live_dress'> = slots.flatMap(({ names, place, finestPlace = place, isFixture }, index) =>
  names.map((name, grade) => {
    const type = index + 1;
    const id = 100 * type + grade + 1;
    const pictures = pictured('live_dress', { id }, 'icon', 'image', 'resources');
    const { quality, paidWith, price } = dressGrades[grade];
    return {
      ...pictures,
      // The first furniture loads with the game.
      resources: grade ? pictures.resources : `res/Image/LiveDress/3${type}001.png`,
      id,
      type,
      name,
      quality,
      pos: [grade === 2 ? finestPlace : place],
      minPos: [[0, 0]],
      reqItem: isFixture ? [] : [items(paidWith.id, price)],
      getWay: isFixture && grade ? '非卖品' : paidWith.getWay,
    };
  }),
);

/** The best dresses raise other abilities than the rest, and one by percent. */
const dressAttributes = (quality: number, steps: number): [number, number][] =>
  quality < 5 ? each([1, 2, 3, 4], 10 * (quality - 1) ** 2 * steps) : [...each([5, 6, 50], 120 * steps), [111, steps]];

export const live_dress_star: Rows<'live_dress_star'> = live_dress.flatMap(({ id, quality, reqItem }) =>
  range(0, reqItem.length ? 5 : 0).map(star => ({
    id,
    star,
    attrs: dressAttributes(quality, star + 1),
    reqItem: reqItem.map(([, goods, price]) => items(goods, price + star)),
  })),
);

export const live_gift_rank: Rows<'live_gift_rank'> = [
  { rank_interval: [1, 1], reward: [[3, 200], items(1071002, 5), items(1010001, 5)] },
  { rank_interval: [2, 3], reward: [[3, 100], items(1071002, 3), items(1010001, 3)] },
  { rank_interval: [4, 10], reward: [[1, 100], items(1071001, 5)] },
  { rank_interval: [11, 50], reward: [[1, 50], items(1071001, 2)] },
];

const roomLevels = [1, 3, 6, 10, 15];

const skills = (first: number, type: number, name: string, steps: number, lines: [string, string], texts: number) =>
  range(0, steps - 1).map(
    (step): Skill => ({
      ...pictured('skill', { id: first }, 'icon'),
      id: first + step,
      type,
      name,
      condition: [1, roomLevels[step]],
      weight: 10,
      cd: 60 - 5 * step,
      effect_time: 10000 + 2000 * step,
      effect_cd: 800 - 50 * step,
      gifts_cd: 1000 - 100 * step,
      talk_text: lines,
      emoji: ['cheer', 'cheer'],
      live_text_id: [texts, texts],
    }),
  );

export const skill: Rows<'skill'> = [
  ...skills(101, 1, '暖场互动', 5, ['兄弟们，把公屏刷起来！', '宝贝们，让我看到你们的手！'], 21),
  ...skills(201, 2, '礼物互动', 5, ['谢谢大家，今晚我请夜宵！', '谢谢你们，每一个我都记在小本本上！'], 21),
  ...skills(1101, 11, '全场应援', 3, ['来，跟我一起喊！', '让对面听听我们的声音！'], 22),
  ...skills(1201, 12, '礼物风暴', 3, ['风暴要来了，抓紧扶手！', '下一场礼物雨，好不好？'], 22),
];
