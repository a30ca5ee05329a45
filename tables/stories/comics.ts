import type { Rect, Rows, Comic as Step } from '../../src/Modules/Config/Tables';

const boxes = { left: 1, caption: 2, right: 3, shout: 4 };
const ink = '#241a3c';

const panel = (name: string, bgPos: Rect, more: Partial<Step> = {}): Partial<Step> => ({
  bg: `${name}.png`,
  bgPos,
  showAni: [2, 300],
  autoTime: 1000,
  ...more,
});

/** Stands on the lower edge of its panel, in its own size. */
const figure = (name: string, x: number, y: number, entry: 1 | 2 = 2): Partial<Step> => ({
  roleImg: `res/Image/Comic/${name}.png`,
  rolePos: [x, y, 0, 0],
  showAni: [entry, 250],
  autoTime: 500,
});

const words = (box: keyof typeof boxes, desText: string, desPos: Rect, more: Partial<Step> = {}): Partial<Step> => ({
  desText,
  desPos,
  desStyle: [box === 'shout' ? 38 : 26, ink, 6, 1, 1],
  desBgId: boxes[box],
  showAni: [2, 200],
  autoTime: 1200 + 90 * desText.length,
  ...more,
});

const comic = (comicId: number, ...steps: Partial<Step>[]): Step[] =>
  steps.map((step, index) => ({ comicId, index: index + 1, autoTime: 0, ...step }));

export const Comic: Rows<'Comic'> = comic(
  2002,
  panel('title', [20, 20, 680, 90], { showAni: [1, 300], music: { musicType: 101 } }),
  panel('studio', [20, 116, 680, 400]),
  words('caption', '试镜日，开播前五分钟', [10, 124, 310, 60]),
  figure('kaiShocked', 36, 169, 1),
  words('shout', '我的麦克风\n不见了！！', [350, 118, 360, 230], {
    shake: [18, 0.5],
    music: { musicType: 304, soundType: 302 },
  }),
  panel('kitchen', [20, 524, 360, 400]),
  figure('tangCaught', 36, 627, 1),
  words('left', '别看我，\n我只偷吃过蛋糕！', [70, 514, 280, 122]),
  panel('corridor', [354, 524, 346, 400]),
  figure('maoWronged', 384, 637),
  words('right', '就因为我叫老猫？\n冤枉啊！', [412, 528, 280, 122]),
  panel('trail', [20, 932, 680, 270]),
  words('caption', '#self#蹲下来，顺着线一路找……', [10, 944, 560, 60], { autoTime: 3600 }),

  panel('sofa', [20, 30, 680, 330], { clear: 1, music: { musicStop: 1, soundType: 301 } }),
  words('caption', '沙发底下，有什么在响', [10, 20, 320, 60], { shake: [6, 0.8], autoTime: 2600 }),
  panel('kitten', [20, 368, 680, 440], { music: { musicType: 301, soundType: 4 }, autoTime: 1500 }),
  words('caption', '原来，小偷只有三个月大', [362, 384, 348, 60], { autoTime: 3000 }),
  panel('show', [20, 816, 680, 390]),
  words('caption', '当晚，节目临时改名《听小猫睡觉》', [10, 804, 480, 60]),
  figure('allSmitten', 272, 969),
  words('right', '……它能签约吗？', [300, 874, 280, 122], { music: { soundType: 104 }, autoTime: 5000 }),
);

export const ComicDialog: Rows<'ComicDialog'> = [
  { id: boxes.left, desBg: 'balloonLeft.png', bgGrid: [46, 50, 72, 70], bgPadding: [6, 20, 32, 20] },
  { id: boxes.right, desBg: 'balloonRight.png', bgGrid: [46, 70, 72, 50], bgPadding: [6, 20, 32, 20] },
  { id: boxes.caption, desBg: 'caption.png', bgGrid: [14, 14, 14, 14], bgPadding: [4, 18, 10, 12] },
  { id: boxes.shout, desBg: 'shout.png', bgGrid: [0, 0, 0, 0], bgPadding: [40, 50, 40, 50] },
];
