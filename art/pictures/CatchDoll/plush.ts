/** The dolls of the claw machine. Each sits on (0, 0) and holds a star. */
import { circle, drawing, group, outlined, oval, path, slant, stroke, text } from '../../drawing';
import { deep, shade } from '../../palette';
import { bothSides, brass } from '../../shapes';

/**
 * Measured in the doll's own units, with y negative above the seat. `reach` sets the height of the
 * picture in `doll`, so it must exceed the highest shape: the horn with its tip at -140 goes with
 * a reach of 142.
 */
interface Animal {
  fur: string;
  /** The colour of arms and feet, if it isn't that of the fur. */
  paws?: string;
  /** From its seat to the tips of its ears. */
  reach: number;
  /**
   * Painted before body and head, so its shapes may run in under them. Ears centred at y -103 sink
   * into a head whose top is at -109.
   */
  behind: string;
  /** On the face, beneath the eyes. */
  marks: string;
}

const ink = '#3d2352';
const blush = '#ff9dbd';
/**
 * The tone must be a plain colour without a position, since one is appended to it here. Light,
 * middle and shadow all derive from it, as the seam does.
 */
const plushy = (tone: string) => slant(shade(tone, 0.45), `${tone} 50`, deep(tone, 0.14));
const seam = (tone: string) => outlined(deep(tone, 0.38), 2);
const ball = (x: number, y: number, rx: number, ry: number, tone: string) =>
  oval(x, y, rx, ry, plushy(tone), seam(tone));
const patch = (d: string, tone: string) => path(d, plushy(tone), seam(tone));

/**
 * The order is the numbering: `id` 1 is the first entry. Moving an entry gives its number to
 * another animal.
 */
const animals: Animal[] = [
  {
    fur: '#fff0f5',
    reach: 146,
    behind: bothSides(group('rotate(10 16 -96)', ball(17, -117, 12, 28, '#fff0f5') + oval(17, -116, 6, 19, blush))),
    marks: patch('M26 -101 l-13 -11 -2 17Z M26 -101 l16 -4 -6 16Z', '#ff5fa2'),
  },
  {
    fur: '#e3a468',
    reach: 120,
    behind: bothSides(ball(31, -103, 15, 15, '#e3a468') + circle(31, -103, 8, '#ffe0bd')),
    marks: oval(0, -62, 16, 12, '#fff0d9'),
  },
  {
    fur: '#ffffff',
    paws: '#54446e',
    reach: 120,
    behind: bothSides(ball(32, -103, 15, 15, '#54446e')),
    marks: bothSides(group('rotate(-28 18 -73)', oval(18, -73, 10, 14, '#8574a3'))),
  },
  {
    fur: '#ff9a4d',
    paws: '#8a4a3f',
    reach: 130,
    behind:
      patch('M20 -10 C62 -4 66 -44 54 -66 C44 -50 24 -46 20 -10Z', '#ff9a4d') +
      path('M54 -64 C58 -56 60 -48 60 -41 L52 -45 46 -41 42 -52Z', '#fff') +
      bothSides(
        patch('M10 -104 L38 -128 Q48 -106 40 -86Z', '#ff9a4d') + path('M22 -104 L36 -118 Q40 -106 37 -96Z', '#fff0e0'),
      ),
    marks: bothSides(path('M0 -66 C14 -66 22 -80 42 -72 C40 -52 20 -44 0 -44Z', '#fff8ef')),
  },
  {
    fur: '#f3e9ff',
    paws: '#c9a8ff',
    reach: 142,
    behind:
      bothSides(patch('M24 -34 C40 -64 62 -62 60 -50 C62 -40 52 -26 30 -22Z', '#bfeaff')) +
      bothSides(patch('M18 -104 L36 -122 Q44 -104 38 -90Z', '#f3e9ff')) +
      ball(-41, -80, 12, 16, '#8fe0ff') +
      ball(-40, -58, 10, 13, '#b59bff'),
    marks:
      path('M-8 -106 L0 -140 8 -106Z', brass, outlined('#d9902b', 2)) +
      stroke('M-5 -116 l9 -3 M-3 -126 l5 -2', '#d9902b', 1.6) +
      ball(-24, -99, 15, 11, '#ffe184') +
      ball(-4, -102, 17, 11, '#ff9cc8'),
  },
];

/**
 * Centred on (0, 0), so that `plush` can move the star and the number on it together.
 */
const starLine = 'M0 -19 L6.5 -8 19 -5.5 10.5 4.5 12 17 0 12 -12 17 -10.5 4.5 -19 -5.5 -6.5 -8Z';

/**
 * The glints are placed one by one, not mirrored: at -16.5 and 19.5 each lies 1.5 to the right of
 * an eye at -18 or 18, as if lit from one side.
 */
const face =
  bothSides(circle(18, -74, 5.2, ink) + oval(29, -63, 7, 4.5, `${blush}b0`)) +
  [-16.5, 19.5].map(x => circle(x, -76, 1.9, '#fff')).join('') +
  oval(0, -67, 4, 3, ink) +
  stroke('M-7 -61 q3.5 4 7 -2 q3.5 6 7 2', ink, 1.8);

/**
 * Numbers start at 1 and wrap around: 6 gives the first animal again. An `id` of 0 would give
 * index -1, and no animal.
 */
const animal = (id: number) => animals[(id - 1) % animals.length];

/** `worth` is written on its star. */
export function plush(id: number, worth = '') {
  // The parts are layered from back to front. The marks come before the face, so that eyes lie on
  // top of their patches, and the arms come last, over the edges of the star they hold.
  const { fur, paws = fur, behind, marks } = animal(id);
  return (
    behind +
    ball(0, -28, 30, 26, fur) +
    bothSides(ball(27, -13, 14, 12, paws) + oval(28, -12, 6.5, 5.5, blush)) +
    ball(0, -76, 43, 33, fur) +
    marks +
    face +
    group('translate(0 -26)', path(starLine, brass, outlined('#e08a1f', 2)) + text(0, 7, worth, 16, '#a34a00')) +
    bothSides(group('rotate(35 24 -34)', ball(24, -34, 9, 12, paws)))
  );
}

/**
 * The scale applies first, then the lean, then the move, so a doll tips about its seat and stays
 * on its line.
 */
export const sitting = (id: number, x: number, y: number, size: number, lean = 0) =>
  group(`translate(${x} ${y}) rotate(${lean}) scale(${size})`, plush(id));

/** Cut close above its ears, for the claw stops by the height of the picture. Dearer dolls are larger. */
export function doll(id: number, worth: number) {
  // Here `id` doesn't wrap. Number 5 gets 1.19, which brings wings of at most 62 units to about
  // 74, just inside half the width of 150; larger numbers need a wider picture.
  const size = 1.04 + id * 0.03;
  // For `id` 1 this is 146 * 1.07 = 156.22, rounded to 156. The seat is then moved down to the
  // lower edge.
  const height = Math.round(animal(id).reach * size);
  return drawing(150, height, group(`translate(75 ${height}) scale(${size})`, plush(id, String(worth))), { scale: 2 });
}
