/** What lies over the hall and the fight, and the pictures of their pop-ups. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
} from '../../drawing';
import { bust } from '../../figures/figure';
import { golden } from '../../opponents';
import { gloss } from '../../palette';
import { stranger } from '../../people';
import { lampGlow } from '../../seaside';
import { all, turned, twinkle } from '../../shapes';
import { present } from '../BossBanquet/pieces';
import { brassTone } from '../BossFight/ballroom';

/**
 * Shared by the plate and its fold, so that the two match.
 */
const dusk = down('#2f1a68e8', '#170c38e8');

/**
 * The grid marks off the middle 20 of the 60 pixels. The rounded corners end at 17, so they stay
 * out of that middle; a larger radius would run into it.
 */
export const plate = () =>
  drawing(60, 60, rect(1, 1, 58, 58, dusk, 16, outlined('#f0c060c0', 2)), { grid: '20,20,20,20' });

/** Points to the left. */
export const fold = () =>
  drawing(44, 52, rect(4, 2, 36, 48, dusk, 12, outlined(brassTone, 2)) + stroke('M27 15 L16 26 27 37', '#ffe9a8', 5));

/**
 * Takes the first two tones of a gloss, the lighter for the top. The sign is painted last, over
 * the shine, and has to fit a circle of radius 31 around 34, 34.
 */
const disc = ([light, main]: readonly string[], sign: string) =>
  drawing(68, 68, circle(34, 34, 31, down(light, main), outlined('#ffffff')) + oval(34, 15, 17, 7, '#ffffff55') + sign);
const word = (words: string, rim: string) => text(34, 56, words, 19, '#ffffff', { rim });

/**
 * The bars stand at 28 and 40, evenly about the middle at 34, and end at 32 to leave room for the
 * word below.
 */
export const pause = () => disc(gloss.grape, stroke('M28 16 v16 M40 16 v16', '#ffffff', 7) + word('休息', '#35188f'));
/**
 * The triangle reaches further right than left, from 27 to 46, because its weight lies near its
 * flat side: its centroid is at about 33, close to the middle of the disc.
 */
export const resume = () => disc(gloss.rose, path('M27 12 L46 24 27 36Z', '#ffffff') + word('继续', '#8a1850'));

/**
 * Three quarter circles, 120 degrees apart, leave gaps of 30 degrees. A sparkle sits on the end of
 * each, and all turn about 46, 46, the middle of the picture.
 */
export const orbit = () =>
  drawing(
    92,
    92,
    all(3, i => turned(46, 46, i * 120, stroke('M0 -38 A38 38 0 0 1 38 0', '#ffe14dcc', 4) + twinkle(38, 0, 8))),
  );

/**
 * The outline is a string of attributes, so the dashes can be added behind it. The circle is about
 * 188.5 round and a dash with its gap takes 11, which goes in some 17 times and leaves hardly a
 * seam.
 */
export const emptySeat = () =>
  drawing(
    64,
    64,
    circle(32, 32, 30, '#ffffff14', `${outlined('#b79bff', 2)} stroke-dasharray="6 5"`) +
      circle(32, 24, 9, '#b79bff88') +
      path('M15 50 Q32 22 49 50Z', '#b79bff88'),
  );

/** The edges of the screen, when the own role is hit. */
export const hurt = () =>
  drawing(
    72,
    128,
    rect(0, 0, 72, 128, across('#ff1f4790', '#ff1f4700 16', '#ff1f4700 84', '#ff1f4790')) +
      rect(0, 0, 72, 128, down('#ff1f4790 6', '#ff1f4700 18', '#ff1f4700 76', '#ff1f4790 90')),
  );

/**
 * Kept as one look, which the comfort card spreads and only gives another pose, mood and glass, so
 * that he stays the same man.
 */
export const waiter = stranger('waiter', true, { outfit: 'smart', main: '#4a3a78' });

/**
 * Drawn upwards from the origin, with the stem reaching 10 below it, as the waiter's held prop.
 */
const glass =
  path('M-44 -230 H44 Q52 -80 0 -64 Q-52 -80 -44 -230Z', down('#fffbe0', '#ffb02e'), outlined('#ffffff', 6)) +
  stroke('M0 -64 V10', '#ffffff', 10);

/**
 * The width is fixed and the height is the caller's. The frame is painted last, over the art, and
 * nothing here cuts the art to the rounded corners, so it has to keep clear of them itself.
 */
const card = (height: number, svg: string) =>
  drawing(
    532,
    height,
    rect(0, 0, 532, height, down('#5a2fb8', '#1c1650'), 20) +
      svg +
      rect(8, 8, 516, height - 16, 'none', 14, outlined('#ffd98a', 2)),
  );

/** The waiter has a glass for who has lost heart. */
export const comfort = () =>
  card(
    250,
    lampGlow(130, 130, 116) +
      place(bust({ ...waiter, pose: 'wave', mood: 'wink', props: { held: glass } }, 260, 232, 470), 4, 10, 260) +
      path(
        'M290 48 H484 q20 0 20 20 v104 q0 20 -20 20 H290 q-20 0 -20 -20 v-28 l-22 -14 22 -14 V68 q0 -20 20 -20Z',
        '#fffaff',
      ) +
      text(388, 106, '别灰心，', 30, '#d42f78') +
      text(388, 156, '喝一杯再去谈！', 28),
  );

/** A stage for the boss who is back. */
export const comeback = () =>
  card(
    300,
    path('M226 8 h80 L400 270 H132Z', down('#fff6c911', '#fff6c966')) +
      oval(266, 270, 140, 20, radial('#fffbe0', '#ffc94f55')) +
      all(14, i => twinkle(36 + i * 35, 40 + ((i * 83) % 220), i > 3 && i < 10 ? 0 : 6 + (i % 3) * 5, '#ffe9a0')),
  );

/** What a cooperation may bring, on the stage. */
export const presents = () => {
  // Painted in this order, so the largest present, in the middle, comes last and stands in front
  // of the other two.
  const heap = [
    { x: 150, size: 1.5, tone: gloss.sky[1] },
    { x: 382, size: 1.5, tone: gloss.mint[1] },
    { x: 266, size: 2.1, tone: gloss.rose[1] },
  ];
  // The shift puts the point 48, 80 of a present on x and 180, whatever its size: for the middle
  // one, 266 - 100.8 = 165.2 and 180 - 168 = 12. The sparkles numbered 3 to 8 get size 0, which
  // keeps the middle free for the heap.
  return card(
    210,
    lampGlow(266, 105, 100) +
      oval(266, 178, 200, 18, radial('#fffbe0', '#ffc94f33')) +
      all(12, i => twinkle(40 + i * 41, 34 + ((i * 67) % 130), i > 2 && i < 9 ? 0 : 6 + (i % 3) * 4, '#ffe9a0')) +
      heap
        .map(({ x, size, tone }) =>
          group(`translate(${x - 48 * size} ${180 - 80 * size}) scale(${size})`, present(tone)),
        )
        .join(''),
  );
};

/** Signed and sealed. */
export const contract = () =>
  drawing(
    260,
    310,
    turned(
      130,
      160,
      -5,
      rect(-104, -126, 216, 270, '#1c104066', 12) +
        rect(-110, -134, 216, 270, down('#fffdf4', '#ffe9c4'), 12, outlined(brassTone, 6)) +
        text(-2, -82, '合作协议', 34, '#b81f47') +
        all(4, i => rect(-80, -56 + i * 24, i === 3 ? 90 : 156, 7, '#d9b890', 3)) +
        stroke('M-82 84 q16 -46 20 -10 t16 -8 t14 0 t24 -4', '#4f24c9', 4) +
        path('M30 84 l-12 62 22 -12 10 10 12 -10 22 10 -14 -60Z', '#b81f47') +
        circle(50, 76, 34, golden, outlined('#c98a20')) +
        twinkle(50, 76, 22, '#d42f4f'),
    ),
  );
