/** The grounds on which the products are shown. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  edged,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { bust } from '../../figures/figure';
import type { Effect } from '../../films';
import { wordPicture } from '../../fonts';
import { cityWindow, pendant } from '../../furniture';
import { colour, deep, type Gloss, gloss, shade, veil } from '../../palette';
import { streamer } from '../../people';
import { cloud } from '../../scenes';
import { bunting, paperConfetti, sunburst } from '../../selling';
import { all, brass, edge, twinkle } from '../../shapes';
import { shiny } from '../../wares';
import { operatorLook } from '../OrderOffice/skeletons';
import { lightStick, parcel, productPicture } from './products';

/**
 * `x` and `y` are the middle of the top face, so a product stands at `y` whatever the height. The
 * lower edge is an arc with the same flattening, 0.18, as the top, which keeps the two parallel.
 * The top comes last to cover the upper rim of the body.
 */
const podium = (x: number, y: number, r: number, height: number, tone: string) =>
  oval(x, y + height + 6, r * 1.15, r * 0.22, '#1b0f4a59') +
  path(
    `M${x - r} ${y} v${height} a${r} ${r * 0.18} 0 0 0 ${2 * r} 0 V${y}Z`,
    across(deep(tone, 0.4), `${tone} 35`, deep(tone, 0.5)),
  ) +
  oval(x, y, r, r * 0.18, down(shade(tone, 0.35), shade(tone, 0.7)), edged('#ffffffc0', 3));

/**
 * A cone of light, 36 wide at the lamp and 2r wide at the bottom, fading on its way down. Callers
 * draw it before the podium, whose top then covers the cone's lower edge.
 */
const beam = (x: number, top: number, bottom: number, r: number, tone: string) =>
  path(`M${x - 18} ${top} h36 L${x + r} ${bottom} H${x - r}Z`, down(veil(tone, 0.6), veil(tone, 0.06)));

/**
 * Placed by its left side and its bottom, which makes stacking simple: the next carton's bottom is
 * this one's bottom less its height. In `delivery` the lower carton has 420 - 86 = 334, and the
 * one above stands on 334. Change a height and the carton above must move too.
 */
const carton = (x: number, bottom: number, w: number, h: number, tone = '#e8b070') =>
  rect(x, bottom - h, w, h, shiny(tone), 5, edge(tone)) +
  rect(x + w / 2 - 8, bottom - h + 1, 16, h * 0.42, '#fff6ecd0') +
  rect(x + 8, bottom - 22, w * 0.32, 13, '#ffffffd0', 2);

/**
 * Cuts everything to a sheet with round corners, so the scenes inside may paint right up to the
 * edges and beyond. The black of the rectangle gives the clip its shape and is not seen.
 */
const rounded = (width: number, height: number, svg: string) =>
  drawing(width, height, clip(rect(0, 0, width, height, '#000', 24), svg));

/** Words on a broad ribbon. */
export function headline(words: string, tone: Gloss, ribbon: Gloss) {
  // Light and main colour the front of the ribbon, main and dark its tails, so the tails seem to
  // lie behind.
  const [light, main, dark] = gloss[ribbon];
  // The words are made first because their width depends on the text; half of it is taken from
  // 300, the middle of the sheet, to centre them.
  const lettering = wordPicture(words, tone, 84);
  // The left tail with the dark fold where it goes behind the ribbon. The right one is the same
  // piece mirrored: x becomes 600 - x, so the outer end at 8 lands at 592.
  const tail = path('M8 74 H110 V150 H8 L38 112Z', down(main, dark)) + path('M70 132 L110 150 V130Z', deep(dark, 0.5));
  // Tails first, then the ribbon, which starts at 70 and overlaps them up to 110, and the words on
  // top.
  return drawing(
    600,
    160,
    tail +
      group('translate(600 0) scale(-1 1)', tail) +
      path('M70 50 Q300 22 530 50 V132 Q300 104 70 132Z', down(light, main)) +
      stroke('M82 59 Q300 32 518 59 M82 121 Q300 94 518 121', '#ffffff90', 3) +
      place(lettering, 300 - lettering.width / 2, 4, lettering.width),
  );
}

/** The stage that is, and in the brighter light the one to come. */
export const showcase = () =>
  rounded(
    640,
    540,
    rect(0, 0, 640, 540, down('#35188f', '#7a48d8 60', '#35188f')) +
      all(16, i => rect(i * 40, 0, 20, 320, down('#ffffff00', '#ffffff14'))) +
      circle(470, 180, 210, radial('#ffe58ab0', '#ff8fc455 55', '#ff8fc400')) +
      rect(0, 318, 640, 222, down('#5a34b8', '#2a1a4f')) +
      rect(0, 316, 640, 3, '#ffffff40') +
      beam(150, 0, 330, 110, '#bfe6ff') +
      beam(470, 0, 314, 150, '#fff3c0') +
      paperConfetti('showcase', 22, 640, 280) +
      [150, 470].map(x => rect(x - 26, -8, 52, 24, brass, 9)).join('') +
      podium(150, 328, 104, 24, '#9d84f0') +
      podium(470, 310, 128, 40, colour.gold) +
      path('M268 216 h32 v-18 l36 32 -36 32 v-18 h-32Z', brass, outlined('#ffffff', 4)),
  );

/** After hours: one cold lamp, rain, and the plans on the floor. */
export function gloom() {
  // The rain alone draws from this sequence, so other parts of the scene can change without moving
  // a drop.
  const next = random('gloom');
  // All 46 drops are joined into one path and need a single stroke. They start between y 150 and
  // 520 and end 26 lower, well within the sheet.
  const rain = times(46, () => `M${Math.round(50 + next() * 630)} ${Math.round(150 + next() * 370)} l-7 26`).join(' ');
  // A sheet of paper lying on the floor, drawn around its own middle. The transforms work from
  // right to left: it is turned first, then pressed to half its height, then moved. Pressing
  // before turning would make it look tilted instead of flat.
  const plan = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) scale(1 .5) rotate(${turn})`,
      rect(-42, -52, 84, 104, down('#e6ecff', '#aab4e6'), 4) +
        stroke('M-26 -30 h52 M-26 -12 h36', '#6a74b8', 5) +
        stroke('M-14 8 l28 28 m0 -28 l-28 28', '#e0406a', 7),
    );
  // There is no full background: the large oval fades to nothing at its rim, so the scene melts
  // into whatever lies behind it. The lamp's light ends at 560, where the podium's top at 558
  // catches it. The small carton stands at 570 - 78 = 492, on top of the first.
  return drawing(
    720,
    800,
    oval(360, 430, 360, 370, radial('#3f3f96', '#2f2870f0 62', '#231a5400')) +
      beam(360, 130, 560, 220, '#bcd0ff') +
      stroke(rain, '#bcd0ff55', 3) +
      oval(360, 590, 340, 62, radial('#8f9be066', '#8f9be000')) +
      carton(62, 570, 100, 78, '#8f86c0') +
      carton(80, 492, 70, 54, '#a39ad0') +
      carton(566, 572, 92, 70, '#8f86c0') +
      icon('hourglass-done', 574, 424, 80) +
      podium(360, 558, 160, 30, '#7f86c8') +
      plan(140, 610, -24) +
      plan(590, 614, 30),
  );
}

/** It hangs over whoever has failed. */
export const raincloud = () =>
  drawing(
    210,
    130,
    stroke('M48 78 l-6 20 M84 84 l-8 28 M120 80 l-6 20 M156 84 l-8 26', '#9fd8ff', 6) +
      cloud(105, 50, 1.02, '#a9a2dc') +
      cloud(112, 58, 0.7, '#8a82c4'),
  );

/** A finished product's podium, between the parcels that it will leave in. */
export const delivery = () =>
  drawing(
    720,
    480,
    paperConfetti('delivery', 36, 720, 330) +
      carton(70, 420, 112, 86) +
      carton(92, 334, 78, 60, '#ff9cc8') +
      carton(540, 420, 108, 78) +
      icon('money-bag', 548, 254, 96) +
      podium(360, 364, 180, 64, '#8a5cff') +
      stroke('M182 420 a180 32 0 0 0 356 0', '#ffe184', 4) +
      [
        [196, 430],
        [486, 428],
        [526, 410],
      ]
        .map(([x, y]) => icon('coin', x - 20, y - 6, 44))
        .join(''),
  );

/** The packing hall: a conveyor belt, and the colleague who takes the orders. */
export const packingHall = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#c9b0ff', '#ffd9ec 26', '#9d7bf0 34', '#5a34b8 45', '#4a25b8')) +
      cityWindow(240, 120, 440, 180, 4, 'packing hall') +
      pendant(215, 120, colour.gold) +
      bunting(0, 720, 90) +
      place(bust(streamer(2001), 360, 520, 560), -14, 110, 236) +
      rect(0, 390, 720, 140, down('#4a2c9d', '#6a4fd0')) +
      [60, 360, 660].map(x => rect(x - 12, 380, 24, 140, across('#4a2c9d', '#7c5ce0'))).join('') +
      rect(-20, 346, 760, 50, down('#5a46a8', '#35246f'), 8) +
      rect(-20, 340, 760, 14, down('#d9ccff', '#9d84f0')) +
      all(15, i => circle(24 + i * 48, 374, 13, down('#d9ccff', '#8a6be8')) + circle(24 + i * 48, 374, 4, '#35246f')) +
      rect(0, 394, 720, 8, brass) +
      carton(14, 342, 74, 50),
    { scale: 1.25 },
  );

/**
 * `x` is the left side and `ground` the line it stands on. The tyres reach 132 + 25 = 157 in its
 * own space, and the shift of `ground - 156` brings them down to that line. The cab is drawn
 * before the body, which covers its rear edge from 170 to 180, and the wheels come last to lie
 * over both.
 */
const van = (x: number, ground: number) =>
  group(
    `translate(${x} ${ground - 156})`,
    oval(138, 154, 156, 12, '#2a1a4f38') +
      path('M176 40 H222 Q236 40 244 56 L260 86 Q270 92 270 106 V134 H170Z', shiny('#ff8fc4'), edge('#ff8fc4', 4)) +
      path('M190 54 H218 Q226 54 231 64 L242 88 H190Z', down('#e6fbff', '#8fc8ff'), edge('#7a9fe0', 3)) +
      path('M0 22 Q0 4 18 4 H180 V134 H0Z', shiny('#9d7bf0'), edge('#9d7bf0', 4)) +
      rect(3, 92, 264, 9, '#ffe184') +
      circle(90, 50, 31, '#ffffff') +
      path('M90 70 C58 48 72 24 90 38 C108 24 122 48 90 70Z', shiny('#ff5f9f')) +
      rect(257, 106, 12, 14, '#fff0a8', 4) +
      [50, 214]
        .map(at => circle(at, 132, 25, '#2f2258') + circle(at, 132, 12, '#d9ccff') + circle(at, 132, 4, '#8a6be8'))
        .join(''),
  );

/** Fills the sheet below a short list: what is ordered today leaves today. */
export const loadingBay = () =>
  drawing(
    704,
    250,
    rect(2, 206, 700, 44, down('#cdb4ff', '#e2d2ff')) +
      carton(34, 222, 110, 84) +
      carton(52, 138, 78, 60, '#ff9cc8') +
      carton(146, 226, 80, 62, '#9fd0ff') +
      place(productPicture({ ...parcel, mood: 'happy' }), 222, 76, 160) +
      van(404, 226) +
      twinkle(196, 66, 11, '#ffd25a') +
      twinkle(390, 50, 8, '#ff9cc8'),
  );

/**
 * An empty ground with a glow in the middle. The floor is painted after the glow, which reaches
 * down to 192 and would otherwise shine over the floor's edge at 164.
 */
export const niche = () =>
  rounded(
    200,
    200,
    rect(0, 0, 200, 200, down('#a98bff', '#ffc2e0')) +
      circle(100, 96, 96, radial('#ffffffc0', '#ffffff00')) +
      rect(0, 164, 200, 36, down('#8a6be8', '#b79bff')),
  );

/**
 * The two outer colleagues come first, and the larger one in the middle overlaps both: she spans
 * 180 to 412, while they end at 210 and begin at 384. The light sticks and the calls follow, so
 * nobody hides them.
 */
export const cheering = () =>
  rounded(
    592,
    270,
    rect(0, 0, 592, 270, down('#ff7fb0', '#ffc56a')) +
      sunburst(296, 250, 420) +
      paperConfetti('cheering', 30, 592, 200) +
      place(bust(streamer(2003)), 20, 66, 190) +
      place(bust(streamer(2006)), 384, 66, 190) +
      place(bust(streamer(2001)), 180, 16, 232) +
      place(productPicture(lightStick), 334, 146, 130) +
      place(productPicture(lightStick), 128, 146, 130) +
      group('rotate(-10 90 50)', text(96, 60, '加油!', 42, '#ffffff', { rim: '#d42f78' })) +
      group('rotate(10 500 50)', text(500, 60, '冲呀!', 42, '#ffffff', { rim: '#d42f78' })),
  );

/** The operator goes on clicking for a player who has stopped. */
export const autoClick = () =>
  rounded(
    190,
    190,
    rect(0, 0, 190, 190, down('#8fe0ff', '#7646ff')) +
      sunburst(95, 110, 190) +
      place(bust(operatorLook()), 6, 26, 150) +
      [16, 28].map(r => circle(146, 104, r, 'none', edged(`#ffffff${r > 20 ? 80 : 'e0'}`, 4))).join('') +
      icon('backhand-index-pointing-up', 112, 98, 78) +
      twinkle(164, 34, 12, '#ffe58a') +
      twinkle(22, 60, 8, '#ffffff'),
  );

/** A red band that opens across the screen, with streaks that rush along it. */
export const rush: Effect = (t, w, h) => {
  // Started afresh with the same word for every frame, so that each streak gets its own numbers
  // back and moves on smoothly. The draws must keep their order: place, height, length.
  const next = random('rush');
  // The band opens fast: 0.3h at the start, 0.6h at t = 0.1, and from t = 0.2 on it stays at 0.9h.
  const half = h * Math.min(0.9, 0.3 + t * 3);
  // The remainder sends a streak that leaves on the right back in on the left, between -1.6w and
  // w. One that draws 0.5 is at (0.5 + 0.7) % 1 = 0.2 at half time, which gives -1.08w. Its height
  // is a share of `half`, at most 0.9, so streaks spread with the band and stay inside it.
  const streaks = times(22, () =>
    rect(
      ((next() + t * 1.4) % 1) * 2.6 * w - 1.6 * w,
      (next() * 1.8 - 0.9) * half,
      30 + next() * 50,
      1.4,
      across('#ffffff00', '#fff3c0'),
      0.7,
    ),
  );
  // The origin is the middle of the screen area, hence the signs. The gold lines are 2 thick and
  // lie just inside the band's edges, which is why the lower one starts at `half - 2`; they come
  // last so that no streak crosses them.
  return (
    rect(-w, -half, 2 * w, 2 * half, down('#5a1f9c', '#ff4f7b', '#5a1f9c')) +
    oval(0, -10, 80, half * 0.85, radial('#ffe58ac0', '#ffe58a00')) +
    streaks.join('') +
    [-half, half - 2].map(y => rect(-w, y, 2 * w, 2, '#ffd76a')).join('')
  );
};
