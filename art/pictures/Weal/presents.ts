/** The hall of the welfare centre, its hostess and its banners. */
import {
  across,
  circle,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { colour, gloss, veil } from '../../palette';
import { festival, paperConfetti, sunburst } from '../../selling';
import { all, brass, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { chest, present, shoppingBag, stand } from '../../wares';

/**
 * The 12 pale stripes are 30 wide and start 60 apart from x 15, so the last runs from 675 to 705
 * and both edges keep the same margin of 15. The confetti is joined on last and therefore lies
 * over the stripes.
 */
export const hall = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#4a2a9c', '#7a4fdc 40', '#43248f')) +
      all(12, i => rect(i * 60 + 15, 0, 30, 1280, '#ffffff0d')) +
      paperConfetti('hall', 50, 720, 1280),
  );

const dress: Look = {
  hair: 'wavy',
  hairColor: '#f2a65a',
  eye: '#3fa08a',
  outfit: 'party',
  main: '#ff6f91',
  accent: '#ffe08a',
  mood: 'wink',
  extra: 'ribbon',
};

/**
 * The present fills a square of 110 and is turned half round about 55 55, the middle of that
 * square, so it stands on its head yet still covers the same square. Change the size and the
 * turning point has to move with it.
 */
export const hostess = () =>
  holdingUp(dress, drawing(110, 110, group('rotate(180 55 55)', place(present('#7c4dff', '#ffe184'), 0, 0, 110))), 168);

/**
 * Width comes before colour here, the other way round from `stroke`, because the calls for the
 * board change the width more often than the colour.
 */
const chalk = (d: string, width = 4, color = '#f1eaff') => stroke(d, color, width);
/**
 * The leaf is drawn with its foot at 0 0 and its tip at -112. SVG applies the transforms from the
 * right: it is scaled, then turned about its foot, then moved to 556 452, the middle of the pot's
 * rim, which runs from 518 to 594. The scaling thins the chalk too: at 0.72 a line of 4 becomes
 * about 2.9.
 */
const chalkLeaf = (turn: number, size: number) =>
  group(
    `translate(556 452) rotate(${turn}) scale(${size})`,
    path('M0 0 C-44 -34 -34 -92 0 -112 C34 -92 44 -34 0 0Z', '#7be0b026') +
      chalk('M0 0 C-44 -34 -34 -92 0 -112 C34 -92 44 -34 0 0 M0 0 V-88 M-30 -62 l18 8 M30 -62 l-18 8', 4, '#9ff0cd'),
  );

/** A blackboard on which somebody has drawn the news: the rain, a sound roof, and a plant with new leaves. */
export const noticeBoard = () =>
  drawing(
    680,
    720,
    rect(8, 14, 664, 706, veil(colour.night, 0.35), 30) +
      rect(0, 0, 680, 708, across('#c98a4b', '#e8b475 50', '#b8763a'), 30) +
      rect(4, 4, 672, 700, 'none', 27, edged('#ffe0ad80', 3)) +
      rect(20, 20, 640, 668, down('#35236e', '#21154d'), 16, edged('#7d4a22', 4)) +
      circle(340, 400, 210, radial('#ffe18426', '#ffe18400')) +
      chalk('M150 322 q-34 -4 -28 -32 q6 -24 30 -20 q12 -34 46 -22 q38 -10 40 24 q28 4 20 30 q-6 22 -32 20Z') +
      chalk(times(4, i => `M${158 + i * 28} ${342 + (i % 2) * 12} l-10 22`).join(' '), 4, '#8fd6ff') +
      path('M254 396 H426 V500 H254Z', '#ffffff14') +
      path('M228 398 L340 306 L452 398Z', '#ff8fb833') +
      chalk('M254 400 V500 M426 400 V500') +
      chalk('M228 398 L340 306 L452 398Z M262 382 L340 318 L418 382', 5, '#ffb3d1') +
      rect(278, 424, 44, 36, '#ffe18480', 4, edged('#ffe9a8', 4)) +
      chalk('M300 424 v36 M278 442 h44', 3, '#ffe9a8') +
      chalk('M354 500 V436 q22 -18 44 0 V500 M386 470 v2') +
      chalk('M392 346 V312 H414 V364') +
      chalk('M404 300 q-12 -12 0 -24 t0 -24', 4, '#cbbcf2') +
      [-46, -12, 30].map((turn, i) => chalkLeaf(turn, [0.72, 1, 0.8][i])).join('') +
      chalk('M518 452 H594 L584 500 H528Z M522 468 H590', 4, '#ffc38f') +
      chalk('M90 502 q60 -8 130 -2 t240 0 t130 0') +
      all(5, i => sparkle([96, 300, 470, 520, 610][i], [240, 268, 250, 300, 262][i], 6 + (i % 3) * 3)) +
      rect(40, 676, 600, 18, '#a8672f', 8) +
      rect(70, 668, 54, 12, '#ffffff', 5) +
      rect(134, 669, 36, 11, '#ffb3d1', 5) +
      rect(530, 660, 84, 20, colour.grape, 6) +
      rect(530, 674, 84, 7, '#e9defc', 3),
  );

/** Gems on a heap, `rows` high. */
export const gemHeap = (middle: number, ground: number, rows: number, size: number, gem = 'gem-stone') =>
  all(rows, fromTop =>
    all(fromTop + 1, i => {
      // Row `fromTop` holds `fromTop + 1` gems, centred on `middle` and 0.74 of a size apart, so
      // neighbours overlap. For the heap of `payBanner` (middle 680, 4 rows, size 46) the lowest
      // row starts at 680 - 1.5 * 34.04 - 23, about 606, and ends near 754, beyond the banner's
      // right edge at 720.
      const x = middle + (i - fromTop / 2) * size * 0.74 - size / 2;
      // The lowest row sinks a tenth of a size below `ground`, and each row above is half a size
      // higher. With ground 276 and size 46 the lowest gems start at 234.6 and the top one at
      // 165.6. Rows are painted from the top down, so each lies in front of the one above it.
      return icon(gem, x, ground - size * (0.9 + (rows - 1 - fromTop) * 0.5), size);
    }),
  );

/** A stair with a larger present on each step. */
const stair = all(4, i => {
  // Each step reaches from its own x to the right edge and is painted over the one before, so only
  // its first 104 stay visible until the last. Tops rise from 214 to 184, and as a step is 60 tall
  // even the highest ends at 244, below the banner's edge at 230. The fourth step carries no
  // present.
  const [x, top] = [i * 104, 214 - i * 10];
  const tone = ['#5fd08a', '#4fb2ff', '#b06bff', '#ff9f3d'][i];
  return (
    rect(x, top, 720 - x, 60, down('#ffffff', '#bfe0ff'), 6, edged('#8fc4f5', 2)) +
    (i < 3 ? stand(present(tone, '#fff3b0'), x + 52, top + 2, 44 + i * 2) : '')
  );
});

/**
 * The rocket covers x 644 to 714 and y 40 to 110, in the air above the fourth step, whose top is
 * at 184.
 */
export const levelBanner = () => festival(['#2f6fe0', '#8fe0ff'], stair + icon('rocket', 644, 40, 70), 720, 230);

export const payBanner = () =>
  festival(
    ['#c22a6c', '#ffb36b'],
    gemHeap(680, 276, 4, 46) + stand(chest('#b06bff', 'gem-stone'), 424, 278, 96),
    720,
    280,
  );

/**
 * The chests stand 96 apart at 140, 236 and 332 and grow from 62 to 82 towards the heap. The heap
 * starts near x 633, which leaves the space between for whatever is laid over the banner.
 */
export const chargeBanner = () =>
  festival(
    ['#e0409a', '#ffc9e0'],
    gemHeap(690, 256, 3, 46, 'pink-gem') +
      [0, 1, 2]
        .map(i => stand(chest(['#4fb2ff', '#b06bff', '#ff9f3d'][i], 'gem-stone'), 140 + i * 96, 254, 62 + i * 10))
        .join(''),
    720,
    260,
  );

export const codeBanner = () =>
  festival(
    ['#12946a', '#a8f0d8'],
    stand(shoppingBag('#ff5fa2'), 44, 228, 80) + stand(present('#ffb82e', '#7c4dff'), 688, 228, 76),
    720,
    230,
  );

/**
 * The ticket spans 20 to 660 across and 330 to 800 down. In each side an arc of radius 26 runs
 * from y 440 to 492, or back, with sweep flag 0, so it bites into the ticket instead of bulging
 * out. The bites are centred on y 466, the height of the dotted line that `voucher` draws, so the
 * two must move together.
 */
const ticket =
  'M50 330 H630 Q660 330 660 360 V440 A26 26 0 0 0 660 492 V770 Q660 800 630 800 H50 Q20 800 20 770 V492 A26 26 0 0 0 20 440 V360 Q20 330 50 330Z';

/** Presents, piled up behind a golden ticket. */
export const voucher = () =>
  drawing(
    680,
    820,
    circle(340, 230, 230, radial('#fff3c9b3', '#fff3c900')) +
      sunburst(340, 230, 220, '#ffffff1f') +
      stand(shoppingBag('#3fc1ff'), 96, 344, 130) +
      stand(present('#2fcf9a', '#ffffff'), 590, 344, 120) +
      stand(present('#ff5fa2', '#ffe184'), 340, 350, 290) +
      stand(present('#ffb82e', '#ff4f97'), 196, 346, 140) +
      stand(chest('#b06bff', 'glowing-star'), 486, 352, 146) +
      all(6, i => sparkle([130, 200, 500, 570, 440, 70][i], [150, 70, 110, 180, 40, 90][i], 10 + (i % 3) * 6)) +
      oval(340, 804, 310, 12, veil(colour.night, 0.3)) +
      path(ticket, down('#fffdf2', '#ffeebd'), edged(gloss.gold[1], 6)) +
      stroke('M62 466 H618', gloss.gold[1], 4, 'stroke-dasharray="2 14"') +
      rect(170, 364, 340, 70, down(gloss.grape[0], gloss.grape[1]), 35, edged(brass, 4)) +
      text(340, 413, '星光兑换券', 40, '#ffffff', { rim: gloss.grape[2] }) +
      all(2, i => icon('glowing-star', 84 + i * 456, 370, 56)),
  );
