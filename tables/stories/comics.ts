import type { Rect, Rows, Comic as Step } from '../../src/Modules/Config/Tables';

/** A picture of the page, with whoever stands in it. */
const panel = (bg: string, bgPos: Rect, more: Partial<Step> = {}): Partial<Step> => ({
  bg: `${bg}.jpg`,
  bgPos,
  showAni: [2, 400],
  autoTime: 900,
  ...more,
});

const figure = (roleImg: string, rolePos: Rect): Partial<Step> => ({
  roleImg,
  rolePos,
  showAni: [1, 300],
  autoTime: 500,
});

const bubble = (desText: string, desPos: Rect, more: Partial<Step> = {}): Partial<Step> => ({
  desText,
  desPos,
  desStyle: [28, '#3c3c38', 8, 1, 1],
  desBgId: 1,
  showAni: [2, 250],
  autoTime: 2600,
  ...more,
});

const caption = (desText: string, desPos: Rect): Partial<Step> => bubble(desText, desPos, { desBgId: 2 });

const comic = (comicId: number, ...steps: Partial<Step>[]): Step[] =>
  steps.map((step, index) => ({ comicId, index: index + 1, autoTime: 0, ...step }));

const streamer = (id: number) => `res/Image/Card/bigImg_${id}.png`;

export const Comic: Rows<'Comic'> = comic(
  2002,
  panel('studio', [20, 100, 680, 420], { music: { musicType: 1 } }),
  caption('开播前五分钟', [40, 120, 240, 64]),
  figure(streamer(2002), [60, 180, 260, 340]),
  bubble('我的麦克风不见了！！', [330, 190, 340, 110], { shake: [14, 0.4], music: { soundType: 106 } }),
  panel('kitchen', [20, 540, 330, 400]),
  figure(streamer(2003), [60, 660, 210, 280]),
  bubble('别看我，我只偷吃过蛋糕！', [40, 560, 290, 110]),
  panel('corridor', [370, 540, 330, 400]),
  figure(streamer(2004), [410, 660, 210, 280]),
  bubble('就因为我叫老猫？冤枉！', [390, 560, 290, 110]),
  caption('#self#蹲下来，顺着线一路找……', [110, 970, 500, 90]),

  panel('sofa', [20, 100, 680, 420], { clear: 1 }),
  caption('沙发底下传来奇怪的声音', [40, 120, 400, 64]),
  bubble('呼噜……呼噜……', [380, 380, 290, 90], { music: { soundType: 4 } }),
  panel('kitten', [20, 540, 680, 400]),
  bubble('原来小偷只有三个月大。', [170, 560, 380, 90]),
  caption('当晚节目临时改名《听小猫睡觉》，在线人数：三万。', [60, 970, 600, 100]),
  bubble('……它能签约吗？', [210, 1090, 300, 90], { music: { soundType: 104 }, autoTime: 4000 }),
);

export const ComicDialog: Rows<'ComicDialog'> = [
  { id: 1, desBg: 'bubble.png', bgGrid: [24, 24, 24, 24], bgPadding: [12, 18, 12, 18] },
  { id: 2, desBg: 'caption.png', bgGrid: [12, 12, 12, 12], bgPadding: [8, 14, 8, 14] },
];
