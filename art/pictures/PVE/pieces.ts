/** The stages as they stand on the map, the chapter's boxes, and the frames around the map. */
import {
  across,
  circle,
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
import type { Effect } from '../../films';
import { wave } from '../../films';
import { kit } from '../../kit';
import { colour, deep, type Gloss, gloss, shade, veil } from '../../palette';
import { all, halo, sparkle, standing, warmBrass } from '../../shapes';

const whiteRim = outlined('#fff', 4);

// Stages

export const podium = () =>
  drawing(
    140,
    72,
    oval(70, 46, 68, 25, veil(colour.night, 0.35)) +
      path('M8 27 V41 A62 24 0 0 0 132 41 V27Z', across('#5a2fc0', '#9a73ff 40', '#4a22a8')) +
      all(7, i => circle(19 + i * 17, 47 + Math.sin((i / 6) * Math.PI) * 11, 3, '#ffe9a0')) +
      oval(70, 27, 62, 24, down('#ffffff', '#d9c6ff'), edged('#ffd76a', 3)) +
      oval(70, 28, 40, 14, veil(colour.grape, 0.2)),
  );

/** A pin on the map, with something on its face. */
const pin = (tone: Gloss, face: string) => {
  // The face is painted last and in the picture's own coordinates, so what is handed in must
  // already lie on the white disc around 48 47. The coloured head has a radius of 43 around that
  // same point and the disc one of 33, which leaves a ring of 10 between them.
  const [light, main, dark] = gloss[tone];
  return drawing(
    96,
    112,
    path('M48 108 C36 92 5 78 5 47 a43 43 0 0 1 86 0 C91 78 60 92 48 108Z', down(light, `${main} 50`, dark), whiteRim) +
      circle(48, 47, 33, down('#ffffff', shade(light, 0.55))) +
      stroke('M16 30 A36 36 0 0 1 38 11', '#ffffffb3', 3.5) +
      face,
  );
};

/**
 * Drawn around 0 0, so that a pin can move it onto its disc. The holder comes first because the
 * body, from -25 down to 7, has to cover the upper part of its curve, which bottoms out at 11,
 * just above the stem.
 */
const microphone =
  stroke('M-14 -4 a14 15 0 0 0 28 0 M0 12 V21 M-9 22 H9', colour.ink, 3.5) +
  rect(-9.5, -25, 19, 32, down('#b79bff', '#6236e0'), 9.5) +
  stroke('M-9 -15 h7 M-9 -9 h7 M9 -15 h-4 M9 -9 h-4', '#ffffffcc', 2) +
  stroke('M-21 -17 q-5 8 0 16 M21 -17 q5 8 0 16', colour.rose, 3);

/**
 * The blue cover is painted first and reaches 27 to either side, the pages only 24, so a strip of
 * it shows beyond them.
 */
const book =
  path('M-27 -12 V19 Q-12 15 0 22 Q12 15 27 19 V-12Z', '#3f6fd8') +
  path(
    'M-24 -17 Q-10 -21 0 -12 Q10 -21 24 -17 V14 Q10 10 0 18 Q-10 10 -24 14Z',
    down('#fffdf5', '#ffe9c4'),
    edged('#3f6fd8', 1.5),
  ) +
  stroke('M0 -12 V17 M-18 -8 q7 -1 12 2 M-18 -1 q7 -1 12 2 M-18 6 q7 -1 12 2', '#b99a7a', 1.8) +
  sparkle(12, -1, 9, colour.rose);

export const fightPin = () => pin('rose', standing(48, 48, 1, microphone));
export const storyPin = () => pin('sky', standing(48, 46, 1, book));

/** Wings and a crown around the place of the boss's head. */
export function bossCrest() {
  // Four feathers turn by -38, -14, 10 and 34 degrees and shrink in reach from 84 to 63. The list
  // is reversed before joining, so the lowest and shortest is painted first and the longest, which
  // points highest, ends up on top.
  const wing = times(4, i =>
    group(
      `rotate(${-38 + i * 24})`,
      path(`M30 -12 Q${62 - i * 4} -22 ${84 - i * 7} -6 Q${60 - i * 4} 14 30 10Z`, warmBrass, edged('#b86a10', 2)),
    ),
  )
    .reverse()
    .join('');
  // The wings are built around 0 0, the middle of the head, and the second is the first mirrored
  // by a negative x scale; both then move to 88 92 together. The crown is in picture coordinates
  // instead, so shifting the head's place means shifting the crown as well.
  return drawing(
    176,
    150,
    standing(88, 92, 1, wing + group('scale(-1 1)', wing) + path('M-24 36 L0 56 24 36Z', gloss.rose[2], whiteRim)) +
      path('M58 52 L50 16 72 30 88 6 104 30 126 16 118 52Z', warmBrass, outlined('#b86a10', 2.5)) +
      circle(88, 30, 5, colour.red),
  );
}

/** Also the mask of the head within it. */
export const bossFrame = () =>
  drawing(100, 100, circle(50, 50, 50, warmBrass) + circle(50, 50, 47, 'none', edged('#b86a10', 1.5)));

/**
 * Both ends are fully transparent and the dark part is even from 18 to 82 percent, about 29 to 131
 * of the 160, so a name should stay within that stretch to be readable.
 */
export const namePlate = () =>
  drawing(160, 32, rect(0, 0, 160, 32, across('#2a1a4f00', '#2a1a4fd9 18', '#2a1a4fd9 82', '#2a1a4f00')));

/** A ribbon for the name of the stage that is to be played next. */
export const nextPlate = () =>
  drawing(
    200,
    50,
    path('M1 13 H199 L190 30 199 47 H1 L10 30Z', down('#ffb52e', '#d9770f')) +
      rect(16, 2, 168, 40, down('#fffbe0', '#ffd45a'), 10, edged('#fff', 3)),
  );

/**
 * Head and shoulders share one colour and meet at 66, where the circle ends (42 + 24) and the
 * shoulders begin, so they read as a single silhouette.
 */
export const unknownHead = () =>
  drawing(
    96,
    96,
    rect(0, 0, 96, 96, down('#b3adc2', '#8f889f'), 15) +
      path('M14 96 Q16 66 48 66 T82 96Z', '#5a5370') +
      circle(48, 42, 24, '#5a5370') +
      text(48, 54, '?', 32, '#dcd8e6'),
  );

export const versus = () =>
  drawing(
    150,
    150,
    halo(75, 75, 75, '#ffb35c', 0.8) +
      path('M96 4 L44 80 H68 L52 146 108 62 H82Z', down('#ffffff', '#ffd76a')) +
      group('rotate(-8 75 75)', text(75, 99, 'VS', 68, down('#fffbe0', '#ffab1f'), { rim: '#8a1c4f', rimWidth: 11 })),
  );

// Boxes

const chestTones: [body: string, metal: string][] = [
  ['#d9844c', down('#ffffff', '#b9b4d8')],
  ['#7f5cf0', warmBrass],
  ['#ff4f8a', warmBrass],
];

/** Around its middle, 110 wide. The later ones of a chapter are richer. */
function chestShape(number: number) {
  // Boxes are counted from 1 and there are tones for three. Another number finds no entry, and
  // taking that apart throws.
  const [body, metal] = chestTones[number - 1];
  const line = outlined(deep(body, 0.6), 2.5);
  // A strap is drawn from its left edge and is 12 wide, so -38 and 26 cover -38 to -26 and 26 to
  // 38, the same distance from the middle on both sides.
  const straps = [-38, 26].map(x => path(`M${x} 42 V-24 q0 -14 6 -15 q6 1 6 15 V42Z`, metal, line)).join('');
  // The order is from back to front. The crown of the third box starts at -36, so the lid, whose
  // top is at -38, hides its foot. The metal band from -6 to 5 covers the seam where the lid ends
  // at 0 over a box that starts at -2. The lock goes on last: a keyhole for the first box, a red
  // gem for the second, a blue one for the third.
  return (
    (number === 3 ? path('M-18 -36 L-22 -56 -9 -47 0 -61 9 -47 22 -56 18 -36Z', warmBrass, line) : '') +
    rect(-48, -2, 96, 44, down(deep(body, 0.3), `${body} 30`, deep(body, 0.15)), 7, line) +
    stroke('M-46 16 H46 M-46 29 H46', veil(deep(body, 0.6), 0.3), 1.5) +
    path('M-51 0 V-14 Q-51 -38 -26 -38 H26 Q51 -38 51 -14 V0Z', down(shade(body, 0.45), body), line) +
    stroke('M-20 -30 H20', '#ffffff99', 4) +
    straps +
    rect(-54, -6, 108, 11, metal, 4, line) +
    path('M-13 -12 H13 V10 L0 20 -13 10Z', metal, line) +
    (number > 1 ? sparkle(0, 2, 11, number > 2 ? '#22aef5' : colour.red) : circle(0, 1, 4.5, deep(body, 0.6)))
  );
}

/**
 * The shape is made for a picture of 124, and other sizes scale it from there: 62 gives a scale of
 * 0.5 around 31 31. The shadow goes before the shape, so the box stands on it.
 */
export const chest = (number: number, size = 124) =>
  drawing(
    size,
    size,
    standing(size / 2, size / 2, size / 124, oval(0, 44, 54, 8, veil(colour.night, 0.3)) + chestShape(number)),
  );

/** A box that rattles, since it can be opened. */
export const rattling =
  (number: number): Effect =>
  t =>
    group(`translate(0 ${-9 * wave(t)}) rotate(${7 * Math.sin(t * 2 * Math.PI)} 0 30)`, chestShape(number)) +
    place(kit.dot(), 30, -60, 36);

/** Beneath a box, with room for the stars that it asks for. */
export const threshold = (isReached: boolean) =>
  drawing(
    96,
    40,
    rect(
      2,
      2,
      92,
      36,
      isReached ? down('#f0662f', '#c2381f') : down('#4a3590', colour.night),
      18,
      edged(isReached ? '#ffe9a0' : '#a98bf5', 3),
    ) + place(kit.star_on(), 8, 4, 32),
  );

export const openedMark = () =>
  drawing(
    56,
    56,
    circle(28, 28, 25, down(gloss.mint[0], gloss.mint[1]), whiteRim) + stroke('M16 29 l9 9 16 -18', '#fff', 6),
  );

// Around the map

export const titleBoard = () =>
  drawing(
    500,
    78,
    rect(6, 8, 488, 68, veil(colour.night, 0.35), 34) +
      rect(4, 3, 492, 66, down('#8a5cf5', '#4f24c9'), 33, edged('#ffd76a', 4)) +
      rect(30, 9, 440, 20, '#ffffff21', 10) +
      place(kit.star_on(), 26, 15, 40) +
      circle(452, 36, 21, '#2a1a4f66') +
      stroke('M442 32 l10 10 10 -10', '#ffe9a0', 5),
  );

export const dock = () =>
  drawing(
    704,
    104,
    rect(2, 2, 700, 100, down('#4a2ba3', '#2c1763'), 30, edged('#c9a8ff', 3)) +
      circle(66, 40, 50, radial('#ffd76a66', '#ffd76a00')) +
      place(kit.star_on(), 38, 8, 56),
  );

/**
 * A border of 3 runs half outside its shape, so the plate starts at 1.5 and is 205 wide: 1.5 + 205
 * + 1.5 fills the 208 without cutting the edge.
 */
export const energyPlate = () =>
  drawing(208, 60, rect(1.5, 1.5, 205, 57, down('#35207d', '#1d0f45'), 28, edged('#c9a8ff', 3)));

/**
 * The basket comes last and starts at 76, so it hides the ends of the ropes, which run down to 78.
 */
export const balloon = () =>
  drawing(
    64,
    92,
    stroke('M20 58 L26 78 M44 58 L38 78', '#fff', 1.5) +
      path('M32 2 C72 2 68 42 42 64 H22 C-4 42 -8 2 32 2Z', down('#ff9cc8', '#ff4f97')) +
      path('M32 2 C52 6 50 42 37 64 H27 C14 42 12 6 32 2Z', down('#fff', '#ffe9a8')) +
      sparkle(32, 30, 10, colour.rose) +
      rect(24, 76, 16, 13, '#c9854c', 3),
  );
