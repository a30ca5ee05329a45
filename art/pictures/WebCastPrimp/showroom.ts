/** Where dresses are chosen and shown off. */
import type { Key } from '../../../src/engine';
import {
  across,
  circle,
  crop,
  clip as cut,
  type Drawing,
  down,
  drawing,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  times,
} from '../../drawing';
import { all, at, glow, heart, mirrored, shadow, sparkle, star } from '../../shapes';
import { assemble, both, clip } from '../../skeletons/things';
import { collection } from '../WebCastRoom/collection';
import { furniture, gold } from '../WebCastRoom/furniture';
import { rooms } from '../WebCastRoom/rooms';

/** The part of the room that its small picture shows. */
export const smallView = { width: 431, height: 576, top: 120, scale: 0.6 };

export function smallRoom() {
  // The room is drawn 720 × 0.6 = 432 wide, one more than the picture, and moved up by 120 × 0.6 =
  // 72. The crop of 576 then shows the room from y = 120 to 120 + 576 / 0.6 = 1080. So top counts
  // in the room's own units, while width and height count in those of the small picture.
  const { width, height, top, scale } = smallView;
  return drawing(width, height, crop(0, 0, width, height, place(rooms[0](), 0, -top * scale, 720 * scale)));
}

/** A chest of velvet with a shelf, below the tabs. */
export const drawer = () =>
  drawing(
    720,
    288,
    rect(0, 0, 720, 320, down('#45289c', '#24155c 20'), 26) +
      rect(0, 62, 720, 226, down('#24155c', '#45289c 62', '#35208a')) +
      all(5, i => path(`M${96 + i * 124} 62 h32 l44 130 h-120Z`, down('#ffe9c438', '#ffe9c400'))) +
      all(18, i => sparkle(22 + i * 40, 80 + ((i * 37) % 90), 3 + (i % 3), '#ffffff40')) +
      path('M14 176 H706 L720 194 H0Z', down('#c98f7a', '#f2c9a4')) +
      rect(0, 194, 720, 34, down('#a8654f', '#7a4047')) +
      rect(0, 193, 720, 3, '#ffe9c4') +
      rect(0, 228, 720, 60, down('#1c0f4a', '#3a2290')) +
      rect(0, 60, 720, 4, gold) +
      stroke('M2 26 Q2 2 26 2 H694 Q718 2 718 26', '#d9c6ff', 3),
  );

/** Of the drawer; its arrow points down for 1, up for −1. */
export const handle = (way: number) =>
  drawing(
    132,
    46,
    path(
      'M0 46 Q14 46 18 24 Q22 2 44 2 H88 Q110 2 114 24 Q118 46 132 46',
      down('#8a5cf0', '#45289c'),
      outlined('#e9dcff', 3),
    ) + stroke(`M50 ${25 - 7 * way} l16 ${14 * way} 16 ${-14 * way}`, '#ffffff', 7),
  );

/**
 * Four see-through frames, each 4 wider than the last, overlap into a glow round the bright one.
 * The largest runs from 3 to 137, and half its stroke of 6 takes it exactly to the edges of the
 * 140 square, so a fifth would be cut off.
 */
export const halo = () =>
  drawing(
    140,
    140,
    all(4, i => rect(9 - i * 2, 9 - i * 2, 122 + i * 4, 122 + i * 4, 'none', 22 + i * 2, outlined('#ffd76a38', 6))) +
      rect(11, 11, 118, 118, 'none', 20, outlined('#fff3b8', 5)) +
      sparkle(16, 122, 13),
  );

/**
 * The inset of 1.5 leaves room for the outer half of the 2.5 stroke, 1.25, which would otherwise
 * be cut at the edge. The mirror line, 66, is half the width and has to follow it.
 */
export const nameTag = () =>
  drawing(
    132,
    40,
    rect(1.5, 1.5, 129, 37, down('#5a35c0e6', '#35208ae6'), 18, outlined('#ffe08a', 2.5)) +
      mirrored(66, sparkle(14, 20, 6, '#ffe08a')),
  );

/**
 * The band is painted after the points, to cover their lower edge. The pearls sit near the tips:
 * one at x = 6, its mirror image about 32 at x = 58, and the pink one in the middle.
 */
export const crown = () =>
  drawing(
    64,
    56,
    path('M10 46 L5 16 21 28 32 8 43 28 59 16 54 46Z', gold, outlined('#c27a14', 2.5)) +
      rect(9, 44, 46, 9, gold, 4, outlined('#c27a14', 2)) +
      mirrored(32, circle(6, 15, 4.5, '#8fe0ff')) +
      circle(32, 7, 5, '#ff8fc4') +
      heart(32, 34, 8, '#ff4f97'),
  );

/**
 * The second arrow lies 22 to the right of the first. The first one is half see-through and its
 * outline has an alpha of 00, so it shows as a faint trail behind the gold one.
 */
export const forward = () =>
  drawing(
    56,
    48,
    all(2, i =>
      path(`M${6 + i * 22} 6 l22 18 -22 18 6 -18Z`, i ? gold : '#ffd76a80', outlined(i ? '#ffe08a' : '#ffd76a00', 3)),
    ),
  );

/** What dresses are paid with. */
export function voucher(light: string, dark: string, emblem: Drawing) {
  // The outline is centred on the origin, so that it can be turned about its own middle, and has a
  // bite of radius 9 in each short side. It is used twice: once in the dark tone, lower and at
  // another angle, and once as the face on top.
  const shape = 'M-48 -32 H48 V-9 a9 9 0 0 0 0 18 V32 H-48 V9 a9 9 0 0 0 0 -18Z';
  // The dashed line at x = 24 divides the ticket. The emblem, from -36 to 18, stays to the left of
  // it, and the two stars at x = 33 to the right.
  const face =
    path(shape, down(light, dark), outlined('#ffffff', 4)) +
    stroke('M24 -24 V24', '#ffffffcc', 2.5, 'stroke-dasharray="3 6"');
  return drawing(
    120,
    120,
    at(62, 66, path(shape, dark, outlined(dark, 4)), 1, 6) +
      at(
        60,
        56,
        face + place(emblem, -36, -28, 54) + star(33, -19, 6, '#ffffff') + star(33, 19, 6, '#ffffff'),
        1,
        -14,
      ) +
      sparkle(18, 18, 11, '#ffd76a'),
  );
}

/**
 * Here x and y are the centre of the upper disc, where a dress stands, and every other size is a
 * share of r. The parts go from the bottom up: the oval at 0.16 r rounds off the straight lower
 * edge of the wall, and the disc comes last to cover its upper edge. For r = 150 the wall is 25.5
 * high.
 */
const pedestal = (x: number, y: number, r: number) =>
  shadow(x, y + r * 0.3, r * 1.25, r * 0.24) +
  oval(x, y + r * 0.2, r, r * 0.18, across('#c27a14', '#ffe9a8', '#c27a14')) +
  rect(x - r, y, 2 * r, r * 0.17, across('#b0408f', '#ff9cc8', '#b0408f')) +
  oval(x, y + r * 0.16, r, r * 0.18, across('#b0408f', '#ff9cc8', '#b0408f')) +
  oval(x, y, r, r * 0.18, radial('#ffffff', '#ffd9ea'), outlined('#ffe08a', 4));

/**
 * Three see-through shapes lie on each other, each wider than the last by 10 a side at the top and
 * 22 at the bottom. The middle is covered three times and so is brightest, while the edges fade in
 * steps. With r = 110 the half widths at the bottom are 110, 132 and 154.
 */
const beam = (x: number, top: number, bottom: number, r: number) =>
  all(3, i =>
    path(
      `M${x - 24 - i * 10} ${top} H${x + 24 + i * 10} L${x + r + i * 22} ${bottom} H${x - r - i * 22}Z`,
      down('#fff3d040', '#fff3d008'),
    ),
  );

/**
 * The generator is named after the width, so two pictures of different widths ask for different
 * specks. Each speck takes its draws in the order x, y, size.
 */
function dust(count: number, width: number, top: number, height: number) {
  const next = random(`dust ${width}`);
  return all(count, () => sparkle(next() * width, top + next() * height, 3 + next() * 7, '#fff3c4b0'));
}

/**
 * The left half of a pair of curtains, gathered at about two thirds of its height; callers mirror
 * it for the right. The helper continues a path from the top edge: 1 gives the outer edge, and a
 * quarter, a half and three quarters give the folds. For a width of 150 the edge goes from 150 in
 * to 45 and out to 75 at the hem, and the gold band reaches 54, just past the narrowest place.
 */
function drape(width: number, height: number) {
  const edge = (part: number) =>
    `C${width * part} ${height * 0.3} ${width * part * 0.7} ${height * 0.55} ${width * part * 0.3} ${height * 0.66} L${width * part * 0.5} ${height}`;
  return (
    path(`M0 0 H${width} ${edge(1)} H0Z`, across('#a8286f', '#ff6fae')) +
    all(3, i => stroke(`M${(width * (i + 1)) / 4} 0 ${edge((i + 1) / 4)}`, '#7a145059', 6)) +
    rect(-6, height * 0.64, width * 0.36 + 6, 14, gold, 7)
  );
}

/** The head of the pop-up, with room for a dress on its pedestal. */
export function shopWindow() {
  // This outline is used twice: it cuts the scene to shape, then is stroked on top, so the golden
  // edge is not cut itself. At 6 from the sides, half the stroke of 7 still fits within the
  // picture.
  const frame = 'M6 380 V46 Q6 6 46 6 H594 Q634 6 634 46 V380Z';
  const inside =
    rect(0, 0, 640, 380, down('#2f1a80', '#7a3fc9 70', '#c25fc9')) +
    all(10, i => rect(i * 64 + 18, 0, 28, 300, '#ffffff0d')) +
    rect(0, 290, 640, 90, down('#5a2fa8', '#35208a')) +
    glow(320, 190, 220, '#ffd9f0', 0.55) +
    beam(320, 0, 310, 110) +
    dust(22, 640, 50, 230) +
    pedestal(320, 304, 150) +
    mirrored(320, drape(150, 380)) +
    all(8, i => path(`M${i * 80} 0 h80 v22 q-40 44 -80 0Z`, down('#a8286f', '#ff6fae'), outlined('#ffe08a', 3)));
  return drawing(640, 384, cut(path(frame, '#000'), inside) + path(frame, 'none', outlined('#ffe08a', 7)));
}

/** The showroom, with a pedestal in its middle. */
export function hall() {
  // An arch is 184 wide round x, so at 96 it starts 4 from the left edge, and the mirror about 360
  // puts its twin at 624. It reaches down to 560, but the floor is painted later from 548 and
  // hides its foot, so no gap shows between them.
  const arch = (x: number) =>
    path(`M${x - 92} 560 V300 a92 92 0 0 1 184 0 V560Z`, down('#1f1257', '#5a35b0'), outlined('#d9a8f566', 6)) +
    glow(x, 470, 110, '#c9a8ff', 0.4);
  // The floor's lines are 70 apart at the wall and 260 apart at the bottom, which gives the depth;
  // the seventh (i = 6) runs straight down. Beam and dust come before the pedestal, so they fall
  // behind it, and the drapes and their trimming are painted last.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 560, down('#2a1670', '#6a38c0 70', '#a84fc4')) +
      all(12, i => rect(i * 64 - 6, 0, 28, 560, '#ffffff0a')) +
      mirrored(360, arch(96)) +
      rect(0, 548, 720, 732, down('#7a45c4', '#35208a 25', '#1f1257')) +
      rect(0, 542, 720, 9, gold) +
      all(13, i => stroke(`M${360 + (i - 6) * 70} 552 L${360 + (i - 6) * 260} 1280`, '#ffffff14', 2)) +
      glow(360, 380, 300, '#ffd9f0', 0.6) +
      beam(360, 60, 580, 160) +
      dust(34, 720, 120, 400) +
      pedestal(360, 562, 204) +
      mirrored(360, at(0, 60, drape(96, 260))) +
      all(9, i => path(`M${i * 80} 70 h80 v30 q-40 44 -80 0Z`, down('#a8286f', '#ff6fae'), outlined('#ffe08a', 3))),
  );
}

/** Dresses that stand on top of a window. */
export const parade = () =>
  drawing(
    560,
    260,
    glow(280, 150, 130, '#ffd9f0', 0.6) +
      place(furniture[6][1](), 24, 122, 116) +
      place(collection[6][1](), 424, 122, 116) +
      place(collection[2][0](), 174, 4, 212) +
      place(furniture[3][0](), 116, 146, 110) +
      place(collection[3][0](), 338, 146, 110) +
      sparkle(120, 84, 16, '#ffe58a') +
      sparkle(440, 70, 20, '#ffe58a') +
      sparkle(60, 60, 9) +
      sparkle(500, 104, 9),
  );

/** Stars that fly from a new dress. */
export function glitter() {
  const ms = 900;
  const tones = ['#ffd76a', '#ffffff', '#ff8fc4', '#8fe0ff'];
  // Odd bits are sparkles and even ones stars. As the tones go round by four, stars are only gold
  // or pink, and sparkles only white or light blue.
  const bit = (i: number) => drawing(44, 44, (i % 2 ? sparkle : star)(22, 22, 19, tones[i % 4]));
  // These names are also the keys of the tracks that byPiece makes, so a piece and its movement
  // always match.
  const pieces = times(20, i => ({ name: `bit${i}`, drawing: bit(i) }));
  const byPiece = <T>(make: (i: number) => T) => Object.fromEntries(pieces.map(({ name }, i) => [name, make(i)]));
  // The easing stands on the key that a stretch starts from: bits shoot out fast and slow down
  // towards the end.
  const out = (from: number, to: number): Key[] => [
    [0, from, 'circOut'],
    [ms, to],
  ];
  // Each bit flies 2.4 radians, about 137 degrees, further round than the one before, so
  // neighbours in the list part widely and the ring fills evenly. The distance goes through five
  // steps from 130 to 234. For i = 1 it is 156, which ends near x = -115, y = 105.
  const flight = (i: number) => {
    const far = 130 + (i % 5) * 26;
    return {
      x: out(0, Math.cos(i * 2.4) * far),
      y: out(0, Math.sin(i * 2.4) * far),
      rotation: out(0, 160),
      ...both(out(1.5, 0.6)),
    };
  };
  // Bits stay opaque for the first 540 ms, then fade to nothing as the clip ends. This one array
  // serves all twenty pieces.
  const alpha: Key[] = [
    [0, 1],
    [ms * 0.6, 1],
    [ms, 0],
  ];
  return assemble([0, 0, 0, 0], pieces, [
    clip(
      'play',
      ms,
      byPiece(flight),
      byPiece(() => ({ alpha })),
    ),
  ]);
}
