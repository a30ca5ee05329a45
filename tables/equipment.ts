import { partNames } from '../src/Modules/Common/enums';
import type { Attribute, Cost, equip as Equip, equip_suit as EquipSuit, Rows } from '../src/Modules/Config/Tables';
import { each, good, items, letter, range, tip } from './make';

const series = ['入门', '专业', '旗舰'];
const blurbs = [
  '离嘴一拳远，离观众一厘米。',
  '一键罐头笑声，请谨慎使用。',
  '打开它，黑眼圈就不存在了。',
  '拍得见睫毛，也拍得见认真。',
  '隔绝噪音，留下心跳。',
  '低音一响，邻居点赞。',
  '上一秒少女，下一秒大叔。',
  '自动剪辑、自动字幕，就是不能自动涨粉。',
];

const parts = range(1, partNames.length);
const isSoftware = (part: number) => part > 6;
const hardwareSteps = 3;
const softwareSteps = 12;
const highestStar = 3;

/** The two attributes that each part raises. */
const partEffects = [
  [1, 2],
  [2, 3],
  [1, 4],
  [1, 3],
  [3, 5],
  [2, 4],
  [2, 6],
  [5, 6],
];

/** The same growth for every part; a table names its parts attribute_1 to attribute_8. */
const forParts = (value: number) =>
  Object.fromEntries(parts.map(part => [`attribute_${part}`, each(partEffects[part - 1], value)])) as {
    [part: `attribute_${number}`]: Attribute[];
  };

export const equipId = (sex: number, pos: number, step: number, color: number, star: number) =>
  2_000_000 + 100_000 * sex + 10_000 * pos + 100 * step + 10 * color + star;

/** The first that a player gets for one of the parts 1 to 6. */
export const plainPiece = (sex: 1 | 2, part: number) => equipId(sex, part, 1, 2, 0);

function piece(sex: 0 | 1 | 2, pos: number, step: number, color: 2 | 4 | 5, star: number): Equip {
  const id = equipId(sex, pos, step, color, star);
  const score = 10 * step * (color + star);
  const software = {
    upstep_cost: step < softwareSteps ? [items(1002502, 5 * step)] : [],
    upstar_metas: star < highestStar ? [[21, equipId(sex, pos, 1, color, 1), star] as Cost] : [],
    upstar_cost: star < highestStar ? [items(1002503, 5 * star)] : [],
  };
  return {
    id,
    pos,
    step,
    color,
    star,
    sex,
    level: Math.max(1, 20 * (step - 1)),
    compound: isSoftware(pos) || color < 4 || star === highestStar ? 0 : 1,
    score,
    recyc: [
      [6, 10 * score],
      [1002501, step * color],
    ],
    base_attrs: each(partEffects[pos - 1], 20 * score),
    ...(isSoftware(pos) ? software : {}),
  };
}

const hardware = ([1, 2] as const).flatMap(sex =>
  range(1, 6).flatMap(pos =>
    range(1, hardwareSteps).flatMap(step => [
      ...(step === 1 ? [piece(sex, pos, step, 2, 0)] : []),
      piece(sex, pos, step, 4, 0),
      ...range(1, highestStar).map(star => piece(sex, pos, step, 5, star)),
    ]),
  ),
);

const software = [7, 8].flatMap(pos =>
  range(1, softwareSteps).flatMap(step => range(1, highestStar).map(star => piece(0, pos, step, 5, star))),
);

export const equip: Rows<'equip'> = [...hardware, ...software];

export const equip_compose: Rows<'equip_compose'> = [
  { stage: 1, level: 10, matCount: 3 },
  { stage: 2, level: 20, matCount: 4 },
  { stage: 3, level: 40, matCount: 5 },
];

export const equip_strong: Rows<'equip_strong'> = range(0, 60).map(id => ({
  id,
  cost: id ? [[6, 100 * id]] : [],
  ...forParts(50 * id),
}));

export const equip_refine: Rows<'equip_refine'> = range(0, 10).map(id => {
  const stones = id ? [items(1002501, id)] : [];
  const patches = id ? [...stones, items(1002502, id)] : [];
  return {
    id,
    needEquipStage: Math.min(3, Math.ceil(id / 4)),
    maleCost: stones,
    femaleCost: stones,
    deviceCost_boy: patches,
    deviceCost_girl: patches,
    ...forParts(300 * id),
  };
});

const topChipLevel = 6;
const chips = ['魅力芯片', '才艺芯片', '控场芯片', '交际芯片'];

export const equip_gem: Rows<'equip_gem'> = chips.flatMap((_, index) =>
  range(1, topChipLevel).map(lv => ({
    id: 2_400_000 + 100 * (index + 1) + lv,
    type: index + 1,
    lv,
    attrs: [[index + 1, 50 * lv]],
    price: [[1, 20 * 3 ** (lv - 1)]],
    pos_id: [2 * index + 1, 2 * index + 2],
  })),
);

export const equip_GemstoneSlot: Rows<'equip_GemstoneSlot'> = [
  { id: 1, unlockType: [[1, 8]] },
  { id: 2, unlockType: [[1, 15]] },
  { id: 3, unlockType: [[1, 25]] },
  { id: 4, unlockType: [[1, 35]] },
  {
    id: 5,
    unlockType: [
      [1, 60],
      [2, 4],
    ],
  },
  {
    id: 6,
    unlockType: [
      [1, 80],
      [2, 6],
    ],
  },
];

/** By stage; the later ones are for software alone. */
const suitNames = [
  ...['初心套装', '炫光套装', '星河套装', '晨曦套装', '极光套装', '彩虹套装'],
  ...['流星套装', '月影套装', '日冕套装', '银翼套装', '云顶套装', '永恒套装'],
];

/** Forged suits of a step, one row a grade, and last the row that counts what is worn. */
export const equip_suit: Rows<'equip_suit'> = suitNames.flatMap((name, index) => {
  const step = index + 1;
  const common = { step, star: 1, color: 5, name };
  const hasHardware = step <= hardwareSteps;
  const forged = range(1, 3).flatMap(suit_id =>
    (hasHardware ? [1, 2] : [2]).flatMap(type =>
      (type === 1 ? [1, 3, 6] : [1, 2]).map(number => ({
        ...common,
        suit_id,
        type,
        number,
        attribute: each([suit_id, suit_id + 3], 200 * step * number),
      })),
    ),
  );
  const worn = {
    ...common,
    suit_id: 0,
    type: 0,
    number: 5,
    attribute: [2, 3, 5],
    p2_attrs: each([1], 500 * step),
    p3_attrs: each([1, 2], 800 * step),
    p5_attrs: [...each([1, 2, 3], 1000 * step), [10000, 0.1]],
  };
  return [...forged, ...(hasHardware ? [worn] : [])] as EquipSuit[];
});

/** A part stays forged when its piece changes, and the request names no suit: so one price holds for all. */
export const equip_suit_consume: Rows<'equip_suit_consume'> = suitNames.flatMap((_, index) =>
  range(1, 3).flatMap(suit_id =>
    parts
      .filter(part => isSoftware(part) || index < hardwareSteps)
      .map(pos_id => ({ step: index + 1, suit_id, pos_id, consume: [items(1002504, 2), items(1002501, 10)] })),
  ),
);

export const equip_TotleAttr: Rows<'equip_TotleAttr'> = ([1, 2, 3] as const).flatMap(type =>
  range(1, 6).map(tier => ({
    type,
    minLv: [60 * tier, 20 * tier, Math.max(1, 2 * (tier - 1))][type - 1],
    attrs: each([type, type + 1, type + 2], 300 * tier),
  })),
);

/** Ranges that refreshing draws from. */
export const equip_ext: Rows<'equip_ext'> = range(1, softwareSteps).flatMap(lev =>
  parts.map(pos => ({
    lev,
    pos,
    ext_attrs: range(1, 6).map(effect => [effect, 100 * lev, 500 * lev]),
    ext_attrs_per: range(111, 116).map(effect => [effect, 1, 2 + lev]),
  })),
);

/** Neither bound belongs to its band, so the bands overlap. */
export const polish: Rows<'polish'> = [
  { polish_interval: [-1, 3001], color_value: '#6fc8ff' },
  { polish_interval: [3000, 6001], color_value: '#dba6ff' },
  { polish_interval: [6000, 10001], color_value: '#ffb84d' },
];

/** Of the second series, the equipment shop sells these parts. */
const partsInShop = [1, 4];

/** Links to where a piece can be had. Stages drop the plainest, and players sell all hardware to each other. */
function sourcesOf({ pos, step, color, star }: Equip): number[] {
  if (isSoftware(pos)) return step > 1 ? [67] : star > 1 ? [69] : [51];
  if (color === 5) return [13, 26];
  if (step === 1) return [3];
  return step === 2 && partsInShop.includes(pos) ? [51, 26] : [26];
}

const equipGoods = equip.map(piece => {
  const { id, pos, step, color, star, sex } = piece;
  return good(
    id,
    isSoftware(pos) ? `${partNames[pos - 1]} ${step}.0` : `${series[step - 1]}${partNames[pos - 1]}`,
    color,
    blurbs[pos - 1],
    {
      type: 21,
      menuType: 3,
      icon: `res/Image/goods/device_${100 * pos + step}.png`,
      sex_type: sex,
      marketType: 10 + pos,
      marketPrice: 15 * step * (color + star),
      link: JSON.stringify(sourcesOf(piece)),
    },
  );
});

const chipGoods = equip_gem.map(({ id, type, lv, attrs }) =>
  good(
    id,
    `${lv}级${chips[type - 1]}`,
    lv,
    `镶嵌后${chips[type - 1].slice(0, 2)}提高${attrs[0][1]}。${lv < topChipLevel ? '三枚可合成更高一级。' : '已是最高一级。'}`,
    {
      menuType: 2,
      icon: `res/Image/goods/chip_${id}.png`,
      link: lv > 1 ? '[12]' : '[51]',
    },
  ),
);

export const goods: Rows<'goods'> = [...equipGoods, ...chipGoods];

/** Three of a kind make the next level. */
const betterChips = equip_gem
  .filter(chip => chip.lv < topChipLevel)
  .map(({ id, lv }) => ({ meta_id: id, count: 3, item_id: id + 1, needs: [[2, 1000 * lv]], showRedPoint: 1 }));

const betterBadges = [1000004, 1000005, 1000006].map((id, index) => ({
  meta_id: id,
  count: 3,
  item_id: id + 1,
  needs: [[2, 2000 * (index + 1)]],
  showRedPoint: 0,
}));

export const goods_compound = [...betterChips, ...betterBadges] as Rows<'goods_compound'>;

export const Package_TipBtns: Rows<'Package_TipBtns'> = [
  { id: 1, type: 1, name: '更换', unlockLv: 1, tipViews: [1] },
  { id: 2, type: 2, name: '穿戴', unlockLv: 1, tipViews: [2, 3] },
  { id: 3, type: 3, name: '回收', unlockLv: 10, tipViews: [2, 3] },
  { id: 4, type: 4, name: '合成', unlockLv: 20, tipViews: [2, 3] },
  { id: 5, type: 5, name: '使用', unlockLv: 1, tipViews: [] },
  { id: 6, type: 6, name: '出售', unlockLv: 30, tipViews: [3] },
  { id: 7, type: 7, name: '获取', unlockLv: 1, tipViews: [1, 2, 3] },
];

export const LangTxt: Rows<'LangTxt'> = [
  tip(2291, '设备不存在'),
  tip(2292, '性别不符合'),
  tip(2293, '设备太多了，请先回收一些'),
  ...letter(2294, '放不下的设备', '背包里的设备太多了，这些先替你存在这里。回收一些旧的，再来领取吧！'),
];
