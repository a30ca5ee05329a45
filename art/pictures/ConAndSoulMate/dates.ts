/** Where each soul mate goes on a date. She stands in the middle, so the sides and the sky tell the most. */
import { circle, down, outlined, oval, path, random, rect, stroke, text } from '../../drawing';
import { band, boards, curtain, garland, hungBulb } from '../../furniture';
import { cloud, skyline, stars, sun } from '../../scenes';
import { all, at, glow, heart, mirrored } from '../../shapes';
import { alongTheWay, flowerBed, foliage, gull, hills, ray, streetLamp, strewn, water, way } from './scenery';

/**
 * The 660 is the horizon at which sky, houses, water and way meet, so it has to change in all
 * these calls together. The water follows the skyline and the lamps come last, in front of both.
 */
function promenade() {
  const next = random('promenade');
  return (
    band(0, 660, '#3f35a0', '#c96fc9 60', '#ffc9a0') +
    stars(next, 60, 340) +
    cloud(130, 250, 1.2, '#f0b0e0') +
    cloud(600, 170, 0.9, '#d9a0f0') +
    skyline(next, 660, 190, '#8a5ab8', '#ffe9a0', 48) +
    water(660, 1280, ['#d98fc9', '#3a2f8f'], 110, '#ffe0a8') +
    way(660, '#e8b0c9', '#6a4a9a') +
    alongTheWay(660, streetLamp)
  );
}

/**
 * Drawn in its own units with the foot of the trunk at (0, 0), so size scales it about the ground
 * and the tree stays rooted at (x, y).
 */
const ginkgo = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    path('M-12 0 L-7 -300 H7 L12 0Z', '#8a553f') + foliage(0, -380, 130, ['#ffd24a', '#ffb83a', '#ffe27a', '#ff9f4a']),
    size,
  );

/**
 * The index alone varies the leaves: each third is orange, four sizes take turns, and the tilt
 * grows by 47 degrees. Leaf 5 is yellow, 1.15 in size and turned by 235. As 47 and 360 share no
 * factor, no tilt returns among the 70 leaves of avenue.
 */
const fallingLeaf = (x: number, y: number, i: number) =>
  at(
    x,
    y,
    path('M0 14 L-1 2 -14 -8 Q-8 -18 0 -10 Q8 -18 14 -8 L1 2Z', i % 3 ? '#ffd24a' : '#ff8f3a'),
    0.8 + (i % 4) * 0.35,
    i * 47,
  );

const avenue = () =>
  band(0, 660, '#8fd4ff', '#fff6d0') +
  sun(360, 330, 70) +
  hills(660, 60, '#f0d08a') +
  band(660, 1280, '#f5d070', '#d9923f') +
  way(660, '#fff3dc', '#e8b890') +
  alongTheWay(660, ginkgo) +
  ray(560, 0, 22, '#fffbe0') +
  strewn('leaves', 70, [0, 0, 720, 1280], fallingLeaf);

/**
 * Built from far to near: sea, cliff, road, then the red frame, the hanging heart, the dashboard
 * and the wheel. The sea and the cliff stop at 1000 and the road at 1100; the dashboard, drawn
 * later and reaching down to 1280, hides where they end.
 */
const coastRoad = () =>
  band(0, 600, '#5f7fe0', '#ffb0c0 62', '#ffe9a8') +
  sun(130, 560, 70, '#ffe9a8') +
  cloud(560, 200, 1.3, '#ffe0ec') +
  water(600, 1000, ['#ffc9b0', '#4f8fd8'], 130, '#fff3c4') +
  path('M400 610 Q520 420 600 440 Q660 330 740 320 V1000 H400Z', down('#7fbf9a', '#3f7f7a')) +
  path('M440 606 C520 660 200 720 -60 900 V1100 H780 V860 C600 760 600 650 460 606Z', down('#9a8ab8', '#4a4070')) +
  stroke('M440 600 C520 650 200 700 -60 866', '#ffffff', 7) +
  stroke('M452 610 C560 680 380 800 300 1000', '#ffd24a', 7, 'stroke-dasharray="34 30"') +
  gull(200, 330, 1.3) +
  gull(110, 390, 0.9) +
  stroke('M-20 960 L40 150 Q360 70 680 150 L740 960', '#d92f55', 34) +
  stroke('M600 140 V230', '#ffe9c9', 2.5) +
  heart(600, 250, 24, '#ff8fb8', outlined('#ffffff', 1)) +
  path('M0 930 Q360 850 720 930 V1280 H0Z', down('#4a3f6f', '#241c45')) +
  circle(90, 1010, 130, 'none', outlined('#1c1636', 30));

/**
 * Nine seats centred on 360, whose spacing grows with their size: 82.5 at 0.75, so the middles run
 * from 30 to 690, and 154 at 1.4, where the outer ones leave the picture.
 */
const seats = (y: number, size: number) =>
  all(9, i =>
    at(
      360 + (i - 4) * 110 * size,
      y,
      rect(-50, 0, 100, 190, down('#f0507a', '#7a1c4a'), 30) + rect(-34, 14, 68, 10, '#ffffff33', 5),
      size,
    ),
  );

/**
 * The grains come first, so the tub hides the lower ones. Its stripes stand 50 apart at the top
 * and 36 at the foot, which keeps the outer two on the slanting sides.
 */
const popcorn =
  strewn('popcorn', 30, [-50, -170, 100, 50], (x, y, i) =>
    circle(x, y, 14, i % 3 ? '#fff6dc' : '#ffd27a', outlined('#e8b860', 1)),
  ) +
  path('M-62 -124 H62 L44 20 H-44Z', '#ffffff') +
  all(3, i => path(`M${i * 50 - 62} -124 h24 L${i * 36 - 28} 20 h-16Z`, '#f0405f'));

/**
 * Sun, cloud and hills belong to the film and have to stay within the screen, 50 to 670 across.
 * The rows of seats go from small to large, since each covers the feet of the one behind.
 */
const cinema = () =>
  band(0, 1280, '#1f1445', '#3f1c5a') +
  glow(360, 380, 460, '#b8a0ff', 0.6) +
  rect(50, 150, 620, 440, down('#6f7fe8', '#ffc9e0'), 8) +
  sun(560, 290, 44) +
  cloud(170, 280, 0.9) +
  path('M50 590 V520 Q200 440 360 530 Q520 460 670 520 V590Z', '#6a55b0') +
  mirrored(360, curtain('#c92f62', 760)) +
  all(6, i => oval(60 + i * 120, 30, 80, 90, down('#7a1c4a', '#d93f6f'), outlined('#f7c95c', 4))) +
  seats(690, 0.75) +
  seats(790, 1) +
  seats(930, 1.4) +
  at(100, 940, popcorn);

/**
 * The users pick with i % 4, so the list needs its four entries.
 */
const brights = ['#ff7fb0', '#ffd24a', '#6fd0f5', '#b08aff'];

const bigWheel =
  stroke('M-110 400 L0 0 110 400', '#ffffff', 12) +
  circle(0, 0, 220, 'none', outlined('#ffffff', 8)) +
  circle(0, 0, 140, 'none', outlined('#ffd9ec', 5)) +
  all(12, i => {
    // Sine gives x and cosine y, so cabin 0 is at the bottom, (0, 220), and cabin 1 at (110, 191).
    const [x, y] = [Math.sin, Math.cos].map(of => Math.round(of((i * Math.PI) / 6) * 220));
    // The cabin hangs down from its point on the rim and is not turned with the spoke, so it stays
    // upright all the way round.
    return (
      stroke(`M0 0 L${x} ${y}`, '#ffffff', 3) +
      rect(x - 22, y, 44, 46, brights[i % 4], 16) +
      rect(x - 14, y + 9, 28, 15, '#ffffffcc', 5)
    );
  }) +
  heart(0, 0, 30, '#ff5fa2');

/**
 * Five stripes of 44 make the wall 220 wide, and five wedges of 52 make the roof 260, so it juts
 * out by 20 on both sides.
 */
const tent =
  rect(-110, -130, 220, 130, '#fff3fa') +
  all(
    5,
    i =>
      rect(i * 44 - 110, -130, 22, 130, '#ff8fb8') +
      path(`M0 -250 L${i * 52 - 130} -130 a26 20 0 0 0 52 0Z`, i % 2 ? '#ffffff' : '#ff5fa2'),
  ) +
  text(0, -168, '乐园', 30, '#ffffff', { rim: '#b82a6e' });

const fairground = () =>
  band(0, 780, '#5fbfff', '#e4f6ff') +
  cloud(560, 300, 1.3) +
  at(150, 390, bigWheel) +
  hills(780, 50, '#9fe0b0') +
  band(780, 1280, '#8fdca0', '#4fb586') +
  way(780, '#fff3dc', '#ffd0c0') +
  at(620, 800, tent) +
  flowerBed(50, 880, 100) +
  all(7, i => {
    // Remainders scatter the balloons without a random source: number 4 gets 560 + 48 = 608 and
    // 330 + 94 = 424. Their strings share one end at (680, 900).
    const [x, y] = [560 + ((i * 47) % 140), 330 + ((i * 61) % 150)];
    return (
      stroke(`M${x} ${y} L680 900`, '#ffffffb3', 1.5) +
      oval(x, y, 32, 39, brights[i % 4]) +
      oval(x - 11, y - 15, 7, 11, '#ffffff80')
    );
  }) +
  garland(40, 90, 50, 14, i => path('M-20 0 H20 L0 46Z', brights[i % 4]));

/**
 * Only the left half is drawn and then mirrored about 0; the circle covers the joint.
 */
const bowKnot =
  mirrored(0, stroke('M0 0 C-30 -50 -80 -30 -62 0 C-50 18 -20 10 0 0 Q-16 40 -40 64', '#f7e4bc', 9)) +
  circle(0, 0, 10, '#e8c88f');

/**
 * The boards start at 950, 10 above the end of the water, so no gap shows. The posts end at 950
 * too, and the knot at 812 sits on the upper rope at 810.
 */
function deck() {
  const next = random('deck');
  return (
    band(0, 640, '#17175a', '#4a4fb8 65', '#c99ae0') +
    stars(next, 170, 600) +
    sun(590, 330, 54, '#f0f0ff') +
    water(640, 960, ['#7a78d8', '#1f2a7a'], 590, '#f0f0ff') +
    boards(950, '#a87a7a', '#55364f') +
    rect(60, 0, 22, 1000, '#7a4f45') +
    path('M92 40 Q260 340 250 640 L92 660Z', down('#ffffff', '#b9b0e8')) +
    stroke(`M0 810 H720 M0 880 H720${all(6, i => `M${i * 140 + 10} 810 V950`)}`, '#f4eeff', 9) +
    at(610, 812, bowKnot) +
    garland(70, 200, 60, 12, hungBulb)
  );
}

/** By the ids of the soul mates. */
export const datePlaces: Record<number, () => string> = {
  1: promenade,
  2: avenue,
  3: coastRoad,
  4: cinema,
  5: fairground,
  6: deck,
};
