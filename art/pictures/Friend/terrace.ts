/** The roof terrace where friends drink tea, and what stands on their lists. */
import {
  across,
  circle,
  down,
  drawing,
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
} from '../../drawing';
import type { Look } from '../../figures/look';
import { roundButton } from '../../ornaments';
import { gloss, shade } from '../../palette';
import { bulbs, cloud, skyline, stars, sun } from '../../scenes';
import { all, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';

/**
 * The outline is a little under 20 wide around its origin, so the size is roughly the width in the
 * picture: 46 scales it by 2.3.
 */
const heart = (x: number, y: number, size: number, fill: string) =>
  group(`translate(${x} ${y}) scale(${size / 20})`, path('M0 9 C-16 -2 -8 -14 0 -5 C8 -14 16 -2 0 9Z', fill));

const pennants = () =>
  all(15, i => {
    // The row hangs in a bow: 88 high at both ends and 114 at the eighth flag. Flags are 40 wide
    // at steps of 50, which leaves gaps of 10.
    const [x, y] = [i * 50, 88 + Math.round(26 * Math.sin((i / 14) * Math.PI))];
    return path(`M${x - 10} ${y} h40 l-20 36Z`, ['#ff8fc4', '#ffe184', '#8fe0ff', '#b79bff'][i % 4]);
  });

export function terrace() {
  // Shared by stars, skylines and bulbs, so the order of these calls is part of the picture.
  const next = random('terrace');
  // The floor comes last and covers whatever reaches below 450. The sky goes on to 460, so no seam
  // shows between them.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 460, down('#4a2cb0', '#a65fd9 48', '#ff9cb8 76', '#ffd9a0')) +
      stars(next, 40, 240) +
      sun(360, 330, 58, '#ffe3a8') +
      cloud(60, 230, 0.8, '#f6b8ec') +
      cloud(670, 200, 0.7, '#e9b0f5') +
      skyline(next, 420, 150, '#b878dc', null, 48) +
      skyline(next, 450, 130, '#7a4cc9', '#ffe9a0', 62) +
      pennants() +
      bulbs(170, 44, next) +
      rect(0, 450, 720, 830, '#35207a'),
  );
}

/** Bubble tea, with a face if it is to be somebody. */
function cup(tea: string, hasFace = false) {
  // Four pearls lie at the bottom and three above them, moved by 5 to sit in the gaps: pearl 0 is
  // at 24,116 and pearl 4 at 29,106.
  const pearl = (i: number) => circle(24 + (i % 4) * 11 + (i >> 2) * 5, 116 - (i >> 2) * 10, 5, '#5a3040');
  const face = stroke('M25 76 q5 -6 10 0 M47 76 q5 -6 10 0 M36 84 q5 6 10 0', '#5a3040', 2.6);
  // The straw is drawn first and the lid last, so the straw goes in behind both.
  return drawing(
    82,
    130,
    stroke('M44 44 L54 5', gloss.sky[1], 8) +
      path(
        'M8 42 H74 L66 120 q-1 7 -8 7 H24 q-7 0 -8 -7Z',
        down('#fff8ee', `${shade(tea, 0.3)} 25`, tea),
        outlined('#ffffff', 2.5),
      ) +
      all(7, pearl) +
      (hasFace ? face : heart(41, 76, 22, '#ffffff')) +
      stroke('M17 54 L20 92', '#ffffff99', 4) +
      rect(3, 35, 76, 11, down('#ffffff', '#f0dcff'), 5),
  );
}

/**
 * Also the stripe in the cake and the tea of the first of the two cups, so they change together.
 */
const strawberry = '#ff8fb8';
const caramel = '#e8a868';

/**
 * Returns a function, so nothing is drawn until the picture is asked for. A cup 96 wide is 130 ×
 * 96 / 82 = 152 high and just fills its canvas. It is turned over around the middle and handed on
 * head down.
 */
const toasting = (look: Look, tea: string) => () =>
  holdingUp(look, drawing(96, 152, group('rotate(180 48 76)', place(cup(tea), 0, 0, 96))), 158);

export const she = toasting(
  {
    hair: 'twin',
    hairColor: '#ff9cc4',
    eye: '#8a5fd0',
    outfit: 'campus',
    main: '#6b78d8',
    accent: '#ffd76a',
    mood: 'laugh',
  },
  strawberry,
);
export const he = toasting(
  {
    man: true,
    hair: 'curly',
    hairColor: '#6b4a3a',
    eye: '#3fa0b8',
    outfit: 'street',
    main: '#4fc3d8',
    accent: '#ffe08a',
    mood: 'laugh',
  },
  caramel,
);

export const cheers = () =>
  drawing(
    120,
    90,
    circle(60, 45, 45, radial('#fff3d699', '#fff3d600')) +
      heart(60, 46, 46, down('#ffb3d4', gloss.rose[1])) +
      heart(20, 30, 16, '#ffe184') +
      sparkle(100, 26, 12) +
      sparkle(30, 70, 7),
  );

/**
 * The icing runs from x - 48 to x + 48 along the top and comes back in six drips of 16, 96 in all,
 * which closes the shape exactly. Another width needs another number of drips.
 */
const cake = (x: number) =>
  oval(x, 76, 62, 7, '#ffffff') +
  rect(x - 46, 38, 92, 36, down('#ffe9c4', '#f5c48a'), 6) +
  rect(x - 46, 54, 92, 7, strawberry) +
  path(`M${x - 48} 44 q0 -14 12 -14 h72 q12 0 12 14 ${'q-8 12 -16 0 '.repeat(6)}Z`, '#fffaff') +
  all(3, i => icon('strawberry', x - 40 + i * 27, 8, 27));

/** It stands in front of the two. */
export const bar = () =>
  drawing(
    720,
    190,
    rect(0, 100, 720, 90, down('#2a1866', '#40258f 30', '#40258f')) +
      rect(0, 70, 720, 20, down('#fff0dc', '#ffd2a8')) +
      rect(0, 88, 720, 14, down('#e59a68', '#b86a4c')) +
      rect(0, 102, 720, 22, down('#ff8fc466', '#ff8fc400')) +
      cake(360) +
      icon('potted-plant', 4, 6, 76) +
      icon('popcorn', 644, 18, 62),
  );

/**
 * Twelve grooves at steps of 60 span the whole width. They end at 630, under the gold line that is
 * drawn after them.
 */
export const lounge = () =>
  drawing(
    720,
    750,
    rect(0, 0, 720, 750, down('#40258f', '#2a1866')) +
      all(12, i => rect(i * 60 + 28, 0, 4, 630, down('#1c0f4a00', '#1c0f4a59'))) +
      rect(0, 626, 720, 124, down('#4a2a9c', '#38207d')) +
      rect(0, 626, 720, 4, '#ffd76a'),
    { scale: 1 },
  );

/**
 * The glow at the left fades to nothing at its rim and stays within the height of the row.
 */
export const row = () =>
  drawing(
    640,
    120,
    rect(1, 1, 638, 118, across('#6a42c9', '#4a2ca0 55', '#43288f'), 24, outlined('#9670ea', 2)) +
      path('M24 4 H616 q18 2 20 22 H4 q2 -20 20 -22Z', '#ffffff0f') +
      circle(64, 60, 58, radial('#ffb3e066', '#ffb3e000')),
  );

/**
 * Takes size and fill first and gives back the function that draws. Half the height as the radius
 * makes the ends round.
 */
export const tag = (width: number, height: number, fill: string) => () =>
  drawing(width, height, rect(0, 0, width, height, fill, height / 2));

export const profile = roundButton(
  'sky',
  () => circle(34, 25, 9, '#ffffff') + path('M17 49 q0 -13 17 -13 t17 13Z', '#ffffff'),
);
/**
 * The mark receives the dark tone of its button and uses it for the lens, which then looks cut out
 * of the white.
 */
export const visit = roundButton(
  'gold',
  dark =>
    rect(15, 22, 28, 23, '#ffffff', 6) + path('M43 31 L54 24 V43 L43 36Z', '#ffffff') + circle(29, 33.5, 5.5, dark),
);
/**
 * The dots at 25, 34 and 43 are centred in the bubble, which spans 15 to 53.
 */
export const talk = roundButton(
  'rose',
  dark =>
    rect(15, 19, 38, 26, '#ffffff', 11) +
    path('M23 42 L21 53 34 44Z', '#ffffff') +
    all(3, i => circle(25 + i * 9, 32, 2.8, dark)),
);

/**
 * The sparkles are added after the things and therefore lie over them.
 */
const vignette = (things: string) =>
  drawing(
    320,
    230,
    circle(160, 120, 110, radial('#b79bff66', '#b79bff00')) +
      things +
      sparkle(44, 70, 10, '#ffe184') +
      sparkle(282, 150, 8),
  );

/**
 * The cups turn around their feet at 214, one by 7 degrees and the other by -7, so they lean
 * towards each other while standing on the shadow.
 */
export const twoCups = () =>
  vignette(
    oval(160, 214, 116, 11, '#1c0f4a66') +
      group('rotate(7 105 214)', place(cup(strawberry, true), 50, 48, 106)) +
      group('rotate(-7 215 214)', place(cup(caramel, true), 164, 48, 106)) +
      heart(160, 30, 34, gloss.rose[0]),
  );

/**
 * Radius and start both move by 15 per band, so the arcs share the middle at 160: the first spans
 * 52 to 268, the second 67 to 253. At 16 wide they overlap by 1 and leave no gap. The clouds cover
 * their feet.
 */
export const fairWeather = () =>
  vignette(
    ['#ff8fc4', '#ffe184', '#8bf0c9', '#8fe0ff']
      .map((tone, i) =>
        stroke(`M${52 + i * 15} 176 a${108 - i * 15} ${108 - i * 15} 0 0 1 ${216 - i * 30} 0`, tone, 16),
      )
      .join('') +
      cloud(76, 186, 0.7) +
      cloud(250, 186, 0.7),
  );

/**
 * The handle starts under the rim of the lens, which is drawn after it and hides the joint.
 */
export const notFound = () =>
  vignette(
    stroke('M204 150 L258 208', '#e09a4a', 22) +
      circle(150, 100, 72, down('#8fe0ff59', '#b79bff33'), outlined('#ffd76a', 14)) +
      stroke('M100 82 q10 -28 38 -34', '#ffffffb3', 7) +
      text(152, 132, '?', 88, '#ffffff'),
  );
