/** Effects, gifts, and machines that move. Their origin is their middle, unless a comment says otherwise. */
import type { Key, SkFile } from '../../src/engine/skeleton';
import { circle, type Drawing, down, drawing, icon, oval, path, radial, rect, stroke, text, times } from '../drawing';
import { wordPicture } from '../fonts';
import { goods } from '../icons';
import { kit, rays } from '../kit';
import { gloss, veil } from '../palette';
import type { Skeleton } from './figure';

type Clip = SkFile['clips'][number];
type Bones = NonNullable<Clip['bones']>;
type Slots = NonNullable<Clip['slots']>;

export interface Piece {
  name: string;
  drawing: Drawing;
  x?: number;
  y?: number;
  scale?: number;
  lighter?: boolean;
}

export const pulse = (ms: number, from: number, to: number): Key[] => [
  [0, from, 'sineInOut'],
  [ms / 2, to, 'sineInOut'],
  [ms, from],
];
export const turn = (ms: number, by = 360): Key[] => [
  [0, 0],
  [ms, by],
];
export const both = (keys: Key[]) => ({ scaleX: keys, scaleY: keys });
export const clip = (name: string, ms: number, bones: Bones = {}, slots: Slots = {}): Clip => ({
  name,
  ms,
  bones,
  slots,
});
const hidden = { alpha: [[0, 0]] as Key[] };
const steady: Key[] = [[0, 1]];

/** Each piece hangs on a bone of its own name. */
export function assemble(box: SkFile['box'], parts: Piece[], clips: Clip[]): Skeleton {
  return {
    pieces: Object.fromEntries(parts.map(p => [p.name, p.drawing])),
    file: {
      box,
      bones: parts.map(({ name, x, y, scale = 1 }) => ({ name, x, y, scaleX: scale, scaleY: scale })),
      slots: parts.map(({ name, lighter }) => ({
        name,
        bone: name,
        lighter,
        skin: 'own',
        skins: { own: { frame: name } },
      })),
      clips,
    },
  };
}

const picture = (name: string, size: number) => drawing(size, size, icon(name, size * 0.04, size * 0.04, size * 0.92));
export const light = (tone: string, size = 200) =>
  drawing(
    size,
    size,
    circle(size / 2, size / 2, size / 2, radial(veil('#ffffff', 0.9), veil(tone, 0.5), veil(tone, 0))),
  );
const ring = (tone: string, size = 200) =>
  drawing(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size * 0.44}" fill="none" stroke="${tone}" stroke-width="${size * 0.04}"/>`,
  );
const stars = (tone: string, size = 260) =>
  drawing(
    size,
    size,
    times(12, i => {
      const [x, y] = [Math.cos(i * 0.5236), Math.sin(i * 0.5236)].map(v => size / 2 + v * size * (i % 2 ? 0.44 : 0.32));
      const s = size * (i % 3 ? 0.03 : 0.05);
      return path(
        `M${x} ${y - s} L${x + s * 0.3} ${y - s * 0.3} ${x + s} ${y} ${x + s * 0.3} ${y + s * 0.3} ${x} ${y + s} ${x - s * 0.3} ${y + s * 0.3} ${x - s} ${y} ${x - s * 0.3} ${y - s * 0.3}Z`,
        i % 2 ? '#ffffff' : tone,
      );
    }).join(''),
  );

/** A gift in the shop of the room: it waits, and hops when it is chosen. */
export const giftIcon = (id: number) =>
  assemble(
    [-50, -50, 100, 100],
    [
      { name: 'light', drawing: light('#ffd76a', 120), lighter: true },
      { name: 'gift', drawing: picture(goods[id] ?? 'wrapped-gift', 92) },
    ],
    [
      clip('idle', 2400, { gift: { y: pulse(2400, 0, -4) } }, { light: hidden }),
      clip(
        'open',
        900,
        {
          gift: {
            ...both(pulse(900, 1, 1.16)),
            rotation: [
              [0, 0, 'sineInOut'],
              [225, -8, 'sineInOut'],
              [675, 8, 'sineInOut'],
              [900, 0],
            ],
          },
        },
        { light: { alpha: pulse(900, 0.5, 1) } },
      ),
    ],
  );

/** A gift that is given: it lands in the middle of the stage with all its splendour. */
export function giftShow(id: number) {
  const tone = ['#ffd76a', '#ff8fc4', '#8fe0ff', '#b59bff'][id % 4];
  const ms = 2200;
  const arrive: Key[] = [
    [0, 0.1, 'backOut'],
    [500, 1, 'sineInOut'],
    [1700, 1.06, 'sineInOut'],
    [ms, 1.5],
  ];
  const shown: Key[] = [
    [0, 0],
    [150, 1],
    [1750, 1],
    [ms, 0],
  ];
  return assemble(
    [-300, -300, 600, 600],
    [
      { name: 'rays', drawing: rays(tone, 360), scale: 1.8, lighter: true },
      { name: 'light', drawing: light(tone, 220), scale: 2, lighter: true },
      { name: 'stars', drawing: stars(tone), scale: 1.6, lighter: true },
      { name: 'gift', drawing: picture(goods[id] ?? 'wrapped-gift', 320) },
      { name: 'ring', drawing: ring('#ffffff'), lighter: true },
    ],
    [
      clip(
        'play',
        ms,
        {
          rays: { rotation: turn(ms, 60), ...both(arrive) },
          stars: {
            rotation: turn(ms, -70),
            ...both([
              [0, 0.2, 'quintOut'],
              [900, 1.1],
              [ms, 1.5],
            ]),
          },
          gift: {
            ...both(arrive),
            y: [
              [0, 260, 'backOut'],
              [500, 0, 'sineInOut'],
              [1100, -16, 'sineInOut'],
              [1700, 0],
              [ms, -60],
            ],
            rotation: [
              [0, -20, 'backOut'],
              [500, 0],
            ],
          },
          ring: both([
            [300, 0.2, 'quintOut'],
            [1100, 3.4],
          ]),
        },
        {
          rays: { alpha: shown },
          light: { alpha: shown },
          stars: { alpha: shown },
          gift: { alpha: shown },
          ring: {
            alpha: [
              [0, 0],
              [300, 1],
              [1100, 0],
            ],
          },
        },
      ),
    ],
  );
}

/** Glows and bursts; the clips differ in strength. */
function splendour(tone: string, names: string[], size = 240) {
  return assemble(
    [-size / 2, -size / 2, size, size],
    [
      { name: 'rays', drawing: rays(tone, size), lighter: true },
      { name: 'light', drawing: light(tone, size * 0.8), lighter: true },
      { name: 'stars', drawing: stars(tone, size), lighter: true },
    ],
    names.map((name, i) => {
      const ms = 1600 - i * 150;
      const strong = 0.55 + 0.45 * ((i + 1) / names.length);
      return clip(
        name,
        ms,
        {
          rays: { rotation: turn(ms, 360 / 14) },
          light: both(pulse(ms, 0.8, 1.1)),
          stars: { rotation: turn(ms, -30), ...both(pulse(ms, 0.7, 1.05)) },
        },
        {
          rays: { alpha: pulse(ms, strong * 0.6, strong) },
          light: { alpha: steady },
          stars: { alpha: pulse(ms, strong, 0.2) },
        },
      );
    }),
  );
}

/** A box that fills with gifts: it rests, wakes, and bursts. "play1" is the third clip, after which the room lets it rest. */
const giftBox = (glow: boolean) => {
  const parts: Piece[] = glow
    ? [
        { name: 'box', drawing: light('#ffd76a', 190), lighter: true },
        { name: 'stars', drawing: stars('#ffd76a', 180), lighter: true },
      ]
    : [{ name: 'box', drawing: picture('wrapped-gift', 110) }];
  const shake = (ms: number, by: number, size: number, alpha: number) =>
    [
      {
        box: {
          rotation: [
            [0, 0, 'sineInOut'],
            [ms / 4, by, 'sineInOut'],
            [(ms * 3) / 4, -by, 'sineInOut'],
            [ms, 0],
          ] as Key[],
          ...both(pulse(ms, 1, size)),
        },
      },
      { ...(glow ? { box: { alpha: pulse(ms, alpha * 0.4, alpha) }, stars: { alpha: pulse(ms, 0, alpha) } } : {}) },
    ] as const;
  return assemble([-55, -55, 110, 110], parts, [
    clip('idle', 2600, ...shake(2600, 0, 1.02, 0.15)),
    clip('play2', 1400, ...shake(1400, 4, 1.05, 0.5)),
    clip('play1', 700, ...shake(700, 9, 1.22, 1)),
    clip('play3', 900, ...shake(900, 7, 1.1, 0.85)),
  ]);
};

/** The banner of a skill. Its three pictures are put in while it plays. */
function skillBanner(tone: readonly string[], own: boolean) {
  const from = own ? -760 : 760;
  const ms = 2200;
  const slide = (delay: number): Key[] => [
    [0, from],
    [delay, from, 'quintOut'],
    [delay + 380, 0],
    [ms - 260, 0, 'sineInOut'],
    [ms, -from],
  ];
  const blank = (w: number, h: number) => drawing(w, h, '');
  return assemble(
    [-360, -200, 720, 400],
    [
      {
        name: 'back',
        drawing: drawing(
          720,
          230,
          rect(0, 24, 720, 182, down(veil(tone[0], 0.92), veil(tone[2], 0.92))) +
            stroke('M0 24 H720 M0 206 H720', '#ffffffd0', 6) +
            times(9, i =>
              path(`M${i * 90} 200 L${i * 90 + 50} 30 H${i * 90 + 74} L${i * 90 + 24} 200Z`, '#ffffff1f'),
            ).join(''),
        ),
      },
      { name: 'skillHero', drawing: blank(360, 400), x: own ? -190 : 190, y: -62 },
      { name: 'skillName', drawing: blank(320, 75), x: own ? 130 : -130, y: -36 },
      { name: 'skillDesc', drawing: blank(360, 54), x: own ? 130 : -130, y: 46 },
    ],
    [
      clip('play', ms, {
        back: { x: slide(0) },
        skillHero: { x: slide(120) },
        skillName: { x: slide(220) },
        skillDesc: { x: slide(300) },
      }),
    ],
  );
}

/** The reveal of a new streamer: her pictures and the marks of her quality are put in for each card. */
function reveal(): Skeleton {
  const grades = ['', '', 'R', 'SR', 'SSR', 'SP'];
  const tones = ['grey', 'mint', 'sky', 'grape', 'gold', 'rose'] as const;
  const marks = {
    pingji_01: (q: number) => wordPicture(grades[q], tones[q], 92),
    pingji_02: (q: number) => rays(gloss[tones[q]][0], 360),
    pingji_03: (q: number) => stars(gloss[tones[q]][0], 300),
    pingji_04: (q: number) => ring(gloss[tones[q]][1], 300),
  };
  const parts: Piece[] = [
    { name: 'pingji_02', drawing: marks.pingji_02(2), y: -90, scale: 2.3, lighter: true },
    { name: 'pingji_04', drawing: marks.pingji_04(2), y: -90, scale: 1.9, lighter: true },
    {
      name: 'floor',
      drawing: drawing(
        560,
        120,
        oval(280, 60, 276, 54, '#ffe08a') + oval(280, 54, 270, 50, down('#b28cff', '#6a42d0')),
      ),
      y: 392,
    },
    { name: 'hero', drawing: drawing(480, 960, ''), y: -74, scale: 0.94 },
    { name: 'pingji_03', drawing: marks.pingji_03(2), y: -90, scale: 2.1, lighter: true },
    { name: 'plate', drawing: kit.ribbon_grape(), y: 470, scale: 1.5 },
    { name: 'namePic', drawing: drawing(250, 84, ''), y: 452 },
    { name: 'desc', drawing: drawing(180, 51, ''), y: 532 },
    { name: 'pingji_01', drawing: marks.pingji_01(2), x: -210, y: -430 },
  ];
  const ms = 1800;
  const pop = (at: number, from = 0): Key[] => [
    [0, from],
    [at, from, 'backOut'],
    [at + 420, 1],
  ];
  const appear = (at: number): Key[] => [
    [0, 0],
    [at, 0],
    [at + 260, 1],
  ];
  const skeleton = assemble([-360, -640, 720, 1280], parts, [
    clip(
      'play',
      ms,
      {
        hero: {
          ...both(pop(250, 0.7)),
          y: [
            [0, 160],
            [250, 160, 'quintOut'],
            [800, 0],
          ],
        },
        floor: both(pop(100)),
        pingji_02: { rotation: turn(ms, 50), ...both(pop(200, 0.2)) },
        pingji_03: { rotation: turn(ms, -40), ...both(pop(500, 0.1)) },
        pingji_04: both([
          [0, 0.1],
          [300, 0.1, 'quintOut'],
          [1100, 1.5],
        ]),
        pingji_01: both(pop(900, 3)),
        plate: { scaleX: pop(700) },
        namePic: both(pop(850)),
        desc: both(pop(1000)),
      },
      {
        hero: { alpha: appear(250) },
        pingji_01: { alpha: appear(900) },
        pingji_04: {
          alpha: [
            [0, 0],
            [300, 1],
            [1100, 0],
          ],
        },
        namePic: { alpha: appear(850) },
        desc: { alpha: appear(1000) },
      },
    ),
  ]);
  for (const slot of skeleton.file.slots) {
    const mark = marks[slot.name as keyof typeof marks];
    if (!mark) continue;
    const prefix = `pz${slot.name.slice(-1)}_`;
    slot.skins = {};
    slot.skin = `${prefix}2`;
    delete skeleton.pieces[slot.name];
    for (const q of [2, 3, 4, 5]) {
      skeleton.pieces[`${prefix}${q}`] = mark(q);
      slot.skins[`${prefix}${q}`] = { frame: `${prefix}${q}` };
    }
  }
  return skeleton;
}

/** The last nine seconds of a battle. */
function countdown(): Skeleton {
  const skeleton = assemble([-80, -80, 160, 160], [{ name: 'number', drawing: drawing(1, 1, '') }], []);
  const digits = times(9, i => String(9 - i));
  skeleton.pieces = Object.fromEntries(digits.map(d => [d, wordPicture(d, 'rose', 120)]));
  skeleton.file.slots[0].skins = Object.fromEntries(digits.map(d => [d, { frame: d }]));
  skeleton.file.slots[0].skin = '9';
  const beats = digits.flatMap((_, i): Key[] => [
    [i * 1000, 1.8, 'backOut'],
    [i * 1000 + 300, 1],
    [i * 1000 + 999, 1],
  ]);
  skeleton.file.clips = [
    clip(
      'play',
      9000,
      { number: both(beats) },
      {
        number: {
          skin: digits.map((d, i) => [i * 1000, d]),
          alpha: [
            [0, 1],
            [8800, 1],
            [9000, 0],
          ],
        },
      },
    ),
  ];
  return skeleton;
}

/** The light around the bar of the main mission, from its left end; the second clip calls for its award. */
const missionBar = () =>
  assemble(
    [0, -30, 265, 60],
    [
      {
        name: 'light',
        drawing: drawing(
          265,
          60,
          `<rect x="4" y="4" width="257" height="52" rx="26" fill="#ffd76a26" stroke="${down('#fff6c9', '#ffb52e')}" stroke-width="5"/>`,
        ),
        lighter: true,
        x: 132.5,
      },
    ],
    [
      clip('play', 2400, {}, { light: { alpha: pulse(2400, 0.05, 0.3) } }),
      clip('claim', 900, {}, { light: { alpha: pulse(900, 0.4, 1) } }),
    ],
  );

/** A machine or an animal: it waits and it works. Its origin is at its foot. */
const worker = (name: string, size: number, clips: [rest: string, work: string] = ['idle', 'work'], facing = 1) => {
  const made = assemble(
    [-size / 2, -size, size, size],
    [{ name: 'own', drawing: picture(name, size), y: -size / 2 }],
    [
      clip(clips[0], 2000, { own: { y: pulse(2000, 0, -3), scaleY: pulse(2000, 1, 1.02) } }),
      clip(clips[1], 700, {
        own: {
          rotation: [
            [0, 0, 'sineInOut'],
            [200, -9 * facing, 'sineInOut'],
            [460, 7 * facing, 'sineInOut'],
            [700, 0],
          ],
          y: pulse(700, 0, -14),
        },
      }),
    ],
  );
  return made;
};

/** A sign that bobs above a stage of the map. */
const marker = () =>
  assemble(
    [-60, -140, 120, 140],
    [
      { name: 'light', drawing: rays('#ffe08a', 200), y: -10, lighter: true },
      { name: 'arrow', drawing: kit.down(), y: -100, scale: 1.5 },
    ],
    [clip('play', 1200, { arrow: { y: pulse(1200, 0, -16) }, light: { rotation: turn(1200, 360 / 14) } })],
  );

const recruit = (words: boolean) =>
  words
    ? assemble(
        [-80, -30, 160, 60],
        [
          {
            name: 'words',
            drawing: drawing(
              150,
              54,
              rect(3, 3, 144, 48, down('#ff9cc8', '#ff4f97'), 24, 'stroke="#fff" stroke-width="4"') +
                text(75, 36, '可招募', 28, '#fff'),
            ),
          },
        ],
        [clip('play', 1200, { words: both(pulse(1200, 1, 1.08)) })],
      )
    : splendour('#ff8fc4', ['play'], 200);

/** By their path below res/DragonBones/. */
export const things: Record<string, () => Skeleton> = {
  'Huode/renwuhuode': reveal,
  'task/renwutubiao': missionBar,
  'Title/countdown': countdown,
  'Title/jineng_1': () => skillBanner(gloss.rose, true),
  'Title/jineng_2': () => splendour('#ff8fc4', ['play'], 400),
  'Title/jineng_3': () => skillBanner(gloss.sky, false),
  'Title/jineng_4': () => splendour('#8fe0ff', ['play'], 400),
  'Effect/liwuxiang_1': () => giftBox(false),
  'Effect/liwuxiang_2': () => giftBox(true),
  'Effect/danmutexiao': () => splendour('#ffd76a', ['play1', 'play2', 'play3'], 300),
  'Guild/huolibaoxiang': () => splendour('#ffb52e', ['play1', 'play2', 'play3', 'play4', 'play5'], 160),
  'Card/kezhaomu_1': () => recruit(true),
  'Card/kezhaomu_2': () => recruit(false),
  'Pve/guankarukou': marker,
  'Skill/dog': () => worker('dog', 140, ['play', 'attack'], -1),
  'Order/JXB_01': () => worker('mechanical-arm', 200),
  'Product/JXB_Q': () => worker('mechanical-arm', 160),
};

export const skillEffect = (id: number) =>
  splendour(['#ff8fc4', '#ffd76a', '#8fe0ff', '#b59bff'][id % 4], ['play'], 420);
export const otherEffect = (path: string) =>
  splendour(/hong|red/.test(path) ? '#ff8f9f' : '#ffd76a', ['play', 'idle', 'play1', 'play2', 'play3'], 240);
