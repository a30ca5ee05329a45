/** What the screens of gifts are furnished with. */
import {
  across,
  blur,
  circle,
  type Drawing,
  down,
  drawing,
  edged,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { bust } from '../../figures/figure';
import { wordPicture } from '../../fonts';
import { rays } from '../../kit';
import { deep, type Gloss, gloss, veil } from '../../palette';
import { stranger } from '../../people';
import { all, goldLeaf, roundHeart, sparkle } from '../../shapes';
import { type Actor, during, move, play, speedUp, sway } from '../../skeletons/acts';
import { bow, giftIcon, glowStick, neon, star } from './gifts';
import { glint, goldStar, halo, smallHeart, spray } from './props';

/** The place of a gift on a shelf. It is nearly black, since the gifts add their light to it. */
export const niche = (isChosen: boolean) =>
  drawing(
    166,
    190,
    rect(
      2,
      2,
      162,
      186,
      down('#120a2c', '#170c38 58', isChosen ? '#8a2268' : '#34207a'),
      20,
      isChosen ? edged(down('#ffe184', '#ff5fa2'), 4) : outlined('#5b41a8', 2),
    ) + oval(83, 116, 60, 9, radial(isChosen ? '#ff7fb8b0' : '#8a63e880', '#8a63e800')),
  );

/**
 * Six sags of 112 units carry the cord from x 24 to 696, and 24 lamps make four to a sag. The bows
 * are painted last, so they hide both ends of the cord.
 */
export const garland = () =>
  drawing(
    720,
    60,
    stroke(`M24 32 ${times(6, () => 'q56 26 112 0').join(' ')}`, '#ffe18499', 2) +
      all(24, i => {
        // How far along its own sag a lamp hangs: 0.125, 0.375, 0.625 or 0.875. The half step
        // keeps lamps away from the points where two sags meet.
        const part = ((i % 4) + 0.5) / 4;
        // The cord's curve lies at 32 + 52 * part * (1 - part), and 35 instead of 32 hangs the
        // lamps 3 units below it. Lamp 1 has part 0.375 and gets x 66 and y 47.2. If the cord's
        // sag of 26 changes, 52 must stay twice that.
        const [x, y, tone] = [38 + i * 28, 35 + 52 * part * (1 - part), neon[i % neon.length]];
        return (
          circle(x, y, 12, radial(veil(tone, 0.6), veil(tone, 0))) +
          circle(x, y, 4.5, tone) +
          circle(x - 1, y - 1, 1.8, '#ffffff')
        );
      }) +
      [42, 678].map(x => bow(x, 24, 32, '#ff5fa2')).join(''),
  );

/**
 * The dark pill reaches to y 76 and the bright one ends at 69.5, so a dark rim shows below and
 * gives the button its thickness. Corner radii are half of the heights, which makes the ends
 * round.
 */
export function sendButton(tone: Gloss) {
  const [light, main, dark] = gloss[tone];
  return drawing(
    201,
    78,
    rect(2, 7, 197, 69, dark, 34.5) +
      rect(3.5, 3.5, 194, 66, down(light, main), 33, outlined('#ffffff')) +
      rect(24, 9, 153, 19, down('#ffffffb0', '#ffffff38'), 9.5),
  );
}

// The gift box

const boxBack = () =>
  drawing(300, 50, path('M4 48 L34 4 H266 L296 48Z', down('#a8286f', '#5f1450'), outlined('#ff9cc8', 4)));

/**
 * Bit 0 of i picks the column, bit 1 the side of the ribbon and the rest the row, so the hearts
 * leave the ribbon from x 126 to 174 free. Heart 3 lands at 44 + 46 + 166 = 256 and y 76.
 */
const boxFront = () =>
  drawing(
    300,
    150,
    path('M12 20 H288 L278 146 H22Z', down('#ff7fb8', '#e0357f'), outlined('#a8206a')) +
      all(8, i =>
        roundHeart(44 + (i % 2) * 46 + (i & 2 ? 166 : 0), 62 + (i >> 2) * 46 + (i % 2) * 14, 10, '#ffffff59'),
      ) +
      rect(2, 2, 296, 30, down('#ffc2de', '#ff6fae'), 8, outlined('#a8206a')) +
      rect(126, 2, 48, 144, across('#f0a01f', '#fff0a8', '#f0a01f')) +
      circle(150, 72, 30, goldLeaf, outlined('#c97a0c')) +
      star(150, 73, 20, '#ffffff'),
  );

/**
 * The gold band from x 100 to 140 repeats the colours of the ribbon on the box, and the bow is
 * centred on it at 120.
 */
const lid = () =>
  drawing(
    240,
    120,
    rect(4, 70, 232, 44, down('#ffc2de', '#ff5fa2'), 10, outlined('#a8206a')) +
      rect(100, 70, 40, 44, across('#f0a01f', '#fff0a8', '#f0a01f')) +
      bow(120, 52, 66, '#ffc23d'),
  );

/** Gift, place, tilt. */
const heap = [
  [3004, -92, -92, -16],
  [3006, 86, -96, -14],
  [3002, -6, -104, -16],
  [3001, -104, -40, -16],
  [3003, 92, -40, 0],
  [3008, -4, -40, 6],
];

/**
 * A still picture of the same heap. The gifts go between the back wall and the front wall, so that
 * they stick out of the box. The tilt in the heap is not used here, and the gifts stand upright.
 */
export const fullChest = () =>
  drawing(
    190,
    190,
    group(
      'translate(95 116) scale(.48)',
      place(boxBack(), -150, -50, 300) +
        heap.map(([id, x, y]) => place(giftIcon(id), x - 75, y - 85, 150)).join('') +
        place(boxFront(), -150, -6, 300),
    ),
  );

/** Its origin is the middle of its opening. */
export function chest() {
  // Puts the parts in order from back to front. What is `inside` is covered by the front wall, and
  // what comes `before` lies over the whole box. The three states share it, so the box stays put
  // when one follows another.
  const around = (inside: Actor[], before: Actor[] = []): Actor[] => [
    { piece: lid(), x: -206, y: 22, rotation: -52, scale: 0.8 },
    { piece: boxBack(), y: -50 },
    ...inside,
    { piece: boxFront(), y: 44 },
    ...before,
  ];
  // The caller's moves are spread last and get the resting height, 30 above the heap's own y, so
  // the first gift rests at -122. They must supply y, because it is not set here.
  const gifts = (moves: (y: number, i: number) => Actor) =>
    heap.map(([id, x, y, rotation], i): Actor => ({ piece: giftIcon(id, 150), x, rotation, ...moves(y - 30, i) }));
  const ms = 3000;
  // It turns by 360 / 14, about 25.7 degrees, in one loop. The loop closes without a jump as long
  // as the rays look the same after that angle, so the two have to fit.
  const shine: Actor = {
    piece: rays('#ffe9a8', 260),
    lighter: true,
    y: -70,
    scale: 2.2,
    alpha: 0.7,
    rotation: move(0, ms, 0, 360 / 14),
  };
  // The remainder scatters the heights without chance: glints 0 to 3 stand at -130, -183, -236 and
  // -179.
  const glints = times(
    6,
    (i): Actor => ({
      piece: glint('#ffe184'),
      x: (i - 2.5) * 88,
      y: -130 - ((i * 53) % 110),
      scale: sway(0, ms, 750 + (i % 3) * 375, 0.2, 0.9),
    }),
  );
  // Gifts first dip 16 below their rest and then shoot up to -420, one starting 60 ms after
  // another. They fade in the last 150 ms of the flight. The sixth is gone at 700 + 5 * 60 = 1000,
  // well within the 1400 ms of `collect`.
  const flying = gifts((y, i) => ({
    y: [[0, y, 'sineInOut'], ...speedUp(150 + i * 60, 700 + i * 60, y + 16, -420)],
    alpha: move(550 + i * 60, 700 + i * 60, 1, 0),
  }));
  // The spray starts at 250 and lasts 1100, so it ends at 1350, just before the 1400 ms of its
  // state are over.
  const burst: Actor = {
    y: -90,
    children: [
      halo('#ffd76a', 2.6, { alpha: during(100, 1200, 200, 700, 0.5) }),
      ...spray([goldStar(), smallHeart(), glint()], { at: 250, count: 22, reach: 320, ms: 1100 }),
    ],
  };
  return play([-150, -200, 300, 320], {
    empty: { ms, actors: around([]) },
    full: {
      ms,
      actors: [
        shine,
        ...around(
          gifts((y, i) => ({ y: sway(0, ms, i % 2 ? 1500 : 3000, y, y - 9) })),
          glints,
        ),
      ],
    },
    collect: { ms: 1400, actors: around(flying, [burst]) },
  });
}

/** A paper bag with nothing in it but a sigh. */
export const emptyBag = () =>
  drawing(
    260,
    240,
    oval(130, 222, 104, 13, '#0c062466') +
      stroke('M100 84 C96 22 164 22 160 84', '#8a6fd0', 7) +
      path('M52 84 L68 68 H196 L208 84Z', '#4a3396') +
      path('M52 84 H208 L220 220 H40Z', down('#b79bff', '#7a5ad8'), outlined('#5f43b8')) +
      stroke('M96 104 C90 34 170 34 164 104', '#ffd0e6', 7) +
      [96, 164].map(x => circle(x, 106, 7, goldLeaf)).join('') +
      stroke('M88 152 q11 10 22 0 M150 152 q11 10 22 0 M122 182 q8 -7 16 0', '#35207d', 5) +
      [80, 180].map(x => oval(x, 174, 12, 7, '#ff8fc4a6')).join('') +
      sparkle(228, 66, 12, '#b79bff') +
      sparkle(28, 120, 8, '#b79bff') +
      sparkle(206, 30, 7, '#ffe184'),
  );

/** The skill that makes viewers talk. */
export function chatter() {
  const bubble = (tone: Gloss) =>
    path(
      'M24 4 H56 A20 20 0 0 1 76 24 V30 A20 20 0 0 1 56 50 H32 L14 62 18 49 A20 20 0 0 1 4 30 V24 A20 20 0 0 1 24 4Z',
      down(gloss[tone][0], gloss[tone][1]),
      outlined('#ffffff'),
    );
  // The blue bubble is mirrored by the negative scale, so its tail points to the lower right. Its
  // dots are drawn outside that group, in plain coordinates, around 96 - 0.9 * 40 = 60. The rose
  // bubble comes later and overlaps it.
  return drawing(
    96,
    96,
    group('translate(96 36) scale(-.9 .9)', bubble('sky')) +
      [46, 60, 74].map(x => circle(x, 66, 4, '#ffffff')).join('') +
      group('scale(.9)', bubble('rose') + roundHeart(40, 27, 15, '#ffffff')) +
      sparkle(84, 18, 11, '#ffe184'),
  );
}

// Heads of sheets

/** Fans who cheer behind a ribbon. */
export function supporters(): Drawing {
  const fan = (seed: string, isMan: boolean, x: number, y: number, width: number) =>
    place(
      bust(stranger(seed, isMan, { mood: 'laugh', hair: isMan ? 'curly' : 'twin' }), 300, 360, 400),
      x - width / 2,
      y,
      width,
    );
  // The stick is hung from the origin before it is turned, so it tilts around a point just below
  // its handle, at y 210.
  const stick = (x: number, tilt: number, tone: string) =>
    group(`translate(${x} 210) rotate(${tilt})`, place(glowStick(tone), -26, -160, 52));
  const title = wordPicture('守护之星', 'gold', 50);
  // The middle fan is painted over the two at the sides, and the ribbon over the lower edge of
  // them all. The ribbon's tails come before its band, which hides their inner ends. The title is
  // centred by its own width, so other words need no new numbers.
  return drawing(
    560,
    260,
    oval(280, 150, 270, 140, radial('#ff9cdca6', '#ff9cdc00')) +
      stick(80, -24, neon[0]) +
      stick(480, 24, neon[1]) +
      fan('left fan', true, 158, 34, 160) +
      fan('right fan', false, 402, 34, 160) +
      fan('first fan', false, 280, 0, 190) +
      path('M6 194 H90 V254 H6 L28 224Z M554 194 H470 V254 H554 L532 224Z', gloss.rose[2]) +
      rect(56, 180, 448, 66, down(gloss.rose[0], gloss.rose[1]), 12, outlined('#ffe184')) +
      place(title, 280 - title.width / 2, 177, title.width) +
      [124, 436].map(x => roundHeart(x, 214, 17, '#ffffff')).join(''),
  );
}

/** The lamp over a studio's door. */
export function onAir() {
  const tube = (width: number, tone: string) => rect(30, 34, 280, 96, 'none', 30, outlined(tone, width));
  // One outline is drawn three times: wide and blurred behind the panel, so that its light spills
  // past the edge, then narrower over the panel, and last as a thin sharp line. Moving the panel
  // up in this order would hide the inner glow.
  return drawing(
    340,
    170,
    [96, 232].map(x => rect(x, 130, 12, 26, across('#ffe184', '#c97a0c'))).join('') +
      blur(9, tube(18, '#ff4f97')) +
      rect(22, 26, 296, 112, down('#3a1a6b', '#1c0f3d'), 36, edged(goldLeaf, 4)) +
      blur(4, tube(9, '#ff4f97')) +
      tube(3, '#ffd0e6') +
      circle(76, 82, 26, radial('#ff3355', '#ff335500')) +
      circle(76, 82, 13, '#ff5470', outlined('#ffd0d8')) +
      text(194, 95, '我的直播间', 36, '#ffffff', { rim: deep('#ff4f97', 0.1) }),
  );
}
