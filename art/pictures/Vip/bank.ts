/** The banners of the plans: a piggy bank for the month, a stair of gems for the levels. */
import {
  circle,
  crop,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  rect,
  slant,
  stroke,
  text,
} from '../../drawing';
import { colour, deep, gloss } from '../../palette';
import { paperConfetti, presenter, sunburst } from '../../selling';
import { all, brass, edge, sparkle } from '../../shapes';
import { shiny } from '../../wares';
import { jewel } from './cards';

const pink = '#ff6fb5';
/**
 * The transforms work from right to left: the jewel is scaled, turned about its own origin and
 * then moved, so turn does not shift it. A size of 58 becomes a scale of 0.58.
 */
const gem = (x: number, y: number, size: number, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${size / 100})`, jewel(pink));

export const floatingGem = () =>
  drawing(90, 90, circle(45, 45, 45, radial('#ffffffb3', '#ffffff00')) + gem(45, 43, 58) + sparkle(70, 20, 10));

/**
 * The shaft runs the full 380; hall paints its floor later, which hides everything below 320.
 */
const pillar = (x: number, tone: string) =>
  rect(x, 0, 44, 380, tone) +
  stroke(`M${x + 11} 30 V330 M${x + 22} 30 V330 M${x + 33} 30 V330`, '#ffffff26', 3) +
  rect(x - 6, 14, 56, 12, brass, 3);

/**
 * The things come after floor and wall, so they may stand on the floor, and the confetti falls in
 * front of them. The crop is needed because things may overrun: the vault door reaches 580 + 168 =
 * 748 in a hall of 720.
 */
const hall = (dark: string, light: string, things: string) =>
  drawing(
    720,
    380,
    crop(
      0,
      0,
      720,
      380,
      rect(0, 0, 720, 380, down(dark, light)) +
        sunburst(570, 200, 720) +
        pillar(14, deep(light, 0.15)) +
        rect(0, 322, 720, 58, down(deep(light, 0.2), deep(dark, 0.3))) +
        rect(0, 320, 720, 4, brass) +
        things +
        paperConfetti(dark, 22, 720, 300),
    ),
  );

/**
 * Sixteen bolts at 22.5 degrees close the circle. Their radius of 152 is midway between the two
 * rings, 136 and 168.
 */
const vaultDoor = group(
  'translate(580 190)',
  circle(0, 0, 168, slant('#fff1b8', '#e0961f'), edge(colour.gold, 4)) +
    circle(0, 0, 136, radial('#fff6dc', '#ffc9e2'), outlined('#c9820c', 4)) +
    all(16, i => group(`rotate(${i * 22.5})`, circle(152, 0, 6, '#fffbe8', outlined('#c9820c', 1.5)))),
);

/**
 * Returns bare shapes in a box of 64, so that monthSign can use them as they are and monthHall
 * tilted and smaller.
 */
const calendar = (day: string) =>
  rect(2, 8, 60, 54, '#ffffff', 10, edge(colour.rose)) +
  path('M2 26 V18 Q2 8 12 8 H52 Q62 8 62 18 V26Z', shiny(colour.rose), edge(colour.rose)) +
  stroke('M18 3 V14 M46 3 V14', '#ffd76a', 5) +
  text(32, 54, day, 26, gloss.rose[2]);

/**
 * Centred on 0 0 with its feet at 46. Body follows legs to cover their tops, and the gem hovers
 * over the slot.
 */
const piggy =
  oval(0, 46, 52, 8, '#2a1a4f40') +
  [-34, 16].map(x => rect(x, 24, 20, 22, shiny('#ff9cc8'), 6, edge(pink))).join('') +
  oval(0, 0, 54, 40, shiny('#ffb3d6'), edge(pink)) +
  path('M-36 -26 L-38 -50 -14 -36Z', '#ff8fc4', edge(pink)) +
  oval(-54, 4, 11, 14, '#ff8fc4', edge(pink)) +
  circle(-30, -8, 4.5, colour.night) +
  oval(-24, 10, 8, 5, '#ff6fa880') +
  stroke('M-4 -31 H22', deep(pink, 0.5), 5) +
  gem(10, -54, 34, 14);

/**
 * Six gems lead from the calendar to the door: x runs from 160 to 410, and the door's edge is at
 * 412. Odd ones sit 6 higher.
 */
export const monthHall = () =>
  hall(
    '#6a2fd6',
    '#ff8fc4',
    vaultDoor +
      group('translate(72 196) rotate(-10) scale(.8)', calendar('30')) +
      all(6, i => gem(160 + i * 50, 230 - (i % 2) * 6, 28, i * 9 - 22)) +
      group('translate(680 322) scale(.85)', piggy),
  );

/**
 * Steps rise by 36 from a common foot at 322, the top of the floor.
 */
const stair = all(7, i => {
  const [x, height] = [300 + i * 60, 70 + i * 36];
  // The gem sits over the middle of its step, 18 above it, and grows from 30 to 48. The last step
  // has its top at 322 - 286 = 36 and ends at 714, just inside the hall.
  return rect(x, 322 - height, 54, height, down('#fff1b8cc', '#f5b23d66'), 6) + gem(x + 27, 304 - height, 30 + i * 3);
});

/**
 * The glow shares its centre, 570 200, with the sunburst in hall and has to come before the stair.
 */
export const levelHall = () =>
  hall(
    '#1735b0',
    '#4fd0e8',
    circle(570, 200, 220, radial('#fff6dc99', '#fff6dc00')) +
      stair +
      icon('rocket', 62, 190, 58) +
      stroke('M126 236 L190 222 220 234 290 208', '#fff6c9', 5),
  );

export const monthBanker = () =>
  presenter({
    hair: 'bob',
    hairColor: '#5b3a8f',
    eye: '#c24f7a',
    outfit: 'business',
    main: '#5a3fb8',
    accent: '#ff7fb0',
    mood: 'smile',
    extra: 'earrings',
  });

export const levelBanker = () =>
  presenter({
    man: true,
    hair: 'comma',
    hairColor: '#3a2f45',
    eye: '#3fa0b8',
    outfit: 'business',
    main: '#2f3f8f',
    accent: '#ffd76a',
    mood: 'smile',
    extra: 'glasses',
  });

export const monthSign = () => drawing(64, 64, calendar('30'));

/**
 * All bars end at 61, since y falls by the 11 that the height gains. The gem fits into the space
 * above the lower ones.
 */
export const levelSign = () =>
  drawing(
    64,
    64,
    all(3, i => rect(4 + i * 20, 42 - i * 11, 16, 19 + i * 11, brass, 3, edge(colour.gold, 2))) + gem(22, 15, 30, -12),
  );

/**
 * The inset of 2 leaves room for the outline within the picture.
 */
export const chosenTab = () =>
  drawing(
    330,
    84,
    rect(2, 2, 326, 80, down('#ffd76a', '#ff8a3d'), 19, outlined('#fff6dc')) +
      rect(18, 8, 294, 24, down('#ffffff8c', '#ffffff14'), 12),
  );
