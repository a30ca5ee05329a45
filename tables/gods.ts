import type { Attribute, mammon_equip as Component, Rows } from '../src/Modules/Config/Tables';
import { good, items, picture, pictured, range } from './make';

const positions = [1, 2, 3, 4, 5] as const;
const stars = [1, 3, 5] as const;
const treasures = [
  ['貔貅', '只进不出，连弹幕都舍不得放走一条。'],
  ['聚宝盆', '放进一枚金币，第二天就满了。'],
  ['玉如意', '轻轻一挥，今晚的直播万事如意。'],
  ['元宝', '沉甸甸的，捧着就想笑。'],
  ['方孔圆钱', '外圆内方，八方来财。'],
];
const qualities = [
  ['纳福', '绿色'],
  ['招财', '蓝色'],
  ['紫气', '紫色'],
  ['鎏金', '橙色'],
  ['鸿运', '红色'],
];
const [goldBonus, experienceBonus] = [5001, 5002];
const [charm, pendant] = [1090023, 1090024];

/** Each gives most of two attributes. */
const gods: [name: string, quality: number, star: number, gifts: number[]][] = [
  ['招财童子', 1, 1, [1, 4]],
  ['土地公公', 2, 1, [4, 5]],
  ['文财神', 3, 1, [2, 5]],
  ['武财神', 4, 3, [3, 6]],
  ['星光财神', 5, 3, [1, 2]],
];

export const mammon: Rows<'mammon'> = gods.map(([name, quality, star, gifts], index) => ({
  ...pictured('mammon', { id: index + 1 }, 'iconBase', 'icon', 'nameTag'),
  name,
  effect: [
    [goldBonus, 300 * quality],
    [experienceBonus, 100 * quality],
    ...range(1, 6).map((effect): Attribute => [effect, (gifts.includes(effect) ? 600 : 150) * quality]),
  ],
  condition: positions.map(() => [quality, star]),
  needQualityBg: positions.map(pos => picture('mammon', 'needQualityBg', 10 * quality + pos)),
  defaultHint: positions.map(() => `${qualities[quality - 1][1]}${star}星`),
}));

export const componentId = (quality: number, star: number, pos: number) => 2_600_000 + 100 * quality + 10 * star + pos;

/** From the plainest to the finest. */
const grades = range(1, qualities.length).flatMap(quality => stars.map(star => ({ quality, star })));

export const mammon_equip: Rows<'mammon_equip'> = grades.flatMap(({ quality, star }, index) =>
  positions.map((pos): Component => {
    const next = grades[index + 1];
    return {
      id: componentId(quality, star, pos),
      name: qualities[quality - 1][0] + treasures[pos - 1][0],
      pos,
      quality,
      star,
      exp: 10 * quality * star,
      ...(next && { composeTarget: componentId(next.quality, next.star, pos) }),
    };
  }),
);

export const mammon_level: Rows<'mammon_level'> = range(0, 20).map(level => ({
  level,
  exp: 50 * level * (level + 1),
  ...Object.fromEntries(
    positions.map(pos => [
      `attribute_${pos}`,
      [
        [pos, 120 + 60 * level],
        [goldBonus, 20 + 5 * level],
      ],
    ]),
  ),
}));

/** Three of a grade give more stars; five of the best of a quality, and a charm, give the next quality. */
export const mammon_compose: Rows<'mammon_compose'> = mammon_equip.flatMap(({ composeTarget: id, quality, star }) =>
  id ? { id, condition: [quality, star], num: star < 5 ? 3 : 5, item: star < 5 ? 0 : [items(charm, quality)] } : [],
);

export const MammonComponent_ComposeType: Rows<'MammonComponent_ComposeType'> = grades
  .slice(1)
  .map((grade, index) => ({ id: index + 1, name: `${qualities[grade.quality - 1][1]}${grade.star}星`, ...grade }));

export const mammon_bless_open: Rows<'mammon_bless_open'> = range(1, 3).map(id => ({
  id,
  level: 50 + 10 * id,
  item: [items(pendant, id)],
}));

const supply = { menuType: 2 } as const;

export const goods: Rows<'goods'> = [
  good(1090021, '小财晶', 3, '用来强化宝物，增加10点经验。', supply),
  good(1090022, '大财晶', 4, '用来强化宝物，增加100点经验。', supply),
  good(charm, '聚财符', 4, '合成更高品质的宝物时，少不了它。', supply),
  good(pendant, '锦鲤玉佩', 5, '请来一条护佑锦鲤，据说转发过三次。', supply),
  ...mammon_equip.map(({ id, name, pos, quality }) =>
    good(id, name, quality, `${treasures[pos - 1][1]}供齐五件宝物，即可请来财神。`, {
      type: 26,
      menuType: 5,
      icon: picture('mammon_equip', 'icon', 10 * quality + pos),
    }),
  ),
];
