/** The five treasures and the supplies of the temple, each around (0, 0) and about 100 wide. */
import { circle, down, drawing, outlined, oval, path, radial, rect, slant, stroke, text } from '../../drawing';
import { deep, quality, shade, veil } from '../../palette';
import { all, at, bothSides, gleam, twinkle } from '../../shapes';

/**
 * The paints from here to edge are shared with the temple's furniture, so a change shows in both
 * places.
 */
export const gilt = down('#fff3b0', '#ffc83a 45', '#e08a12');
export const lacquer = down('#ff5a48', '#d9202c 55', '#a3121f');
export const bronze = '#8a3d0c';
/**
 * A string of attributes, not an object. That is why coin and bowl can append a fill rule or a
 * transform to it.
 */
export const edge = outlined(bronze, 2.2);
const jade = slant('#d8ffe9', '#4fd6a0 45', '#139468');
const jadeEdge = outlined('#0b5f45', 2.2);

/** A line with a rim, as a rod or a ribbon is. */
export const cord = (d: string, color: string, width: number, rim = bronze) =>
  stroke(d, rim, width + 4) + stroke(d, color, width);

/**
 * The highlight is placed and sized from r, up and to the left. With r 7.5 it lies 2.5 off the
 * centre in both directions and is about 2.1 in radius.
 */
const gem = (x: number, y: number, r: number, tone: string) =>
  circle(x, y, r, down(shade(tone, 0.5), deep(tone, 0.2)), outlined(bronze, 1.6)) +
  circle(x - r / 3, y - r / 3, r / 3.5, '#ffffffd0');

/**
 * (x, y) is the knot, and the threads hang about 20 below it. The knot is drawn last to cover
 * where they begin.
 */
const tassel = (x: number, y: number, tone: string) =>
  at(x, y, path('M-3 2 L-7 20 Q0 23 7 20 L3 2Z', tone, outlined(deep(tone, 0.5), 1.5)) + circle(0, 0, 4, gilt, edge));

/**
 * Back rim, mound and front are stacked in this order, so the mound seems to rise from inside. The
 * scrolls and the gem both depend on tone, since + binds tighter than &&, and sceptre-like callers
 * that pass a colour get both.
 */
export const ingot = (tone = '') =>
  path('M-47 -14 Q-28 -22 0 -10 Q28 -22 47 -14 Q0 34 -47 -14Z', '#d9820f', edge) +
  oval(0, -7, 23, 22, gilt, edge) +
  path('M-47 -14 Q-24 6 0 6 Q24 6 47 -14 Q44 26 20 31 H-20 Q-44 26 -47 -14Z', gilt, edge) +
  gleam('M-14 -14 Q-10 -22 -2 -23 M-38 0 Q-35 14 -26 21') +
  (tone && bothSides(stroke('M10 19 q7 -8 13 -3 q3 5 -3 6', '#b8650a', 2)) + gem(0, 18, 7.5, tone));

/**
 * The path holds a circle and a square, and evenodd leaves the square open as a real hole.
 * Characters go to the top, bottom, right and left in that order, so there are places for four at
 * most. The words of luckyCoin therefore read downwards first and then from right to left.
 */
export const coin = (words = '') =>
  path('M-38 0 a38 38 0 1 0 76 0 a38 38 0 1 0 -76 0Z M-9 -9 H9 V9 H-9Z', gilt, `${edge} fill-rule="evenodd"`) +
  circle(0, 0, 32, 'none', outlined('#c9770c', 2)) +
  rect(-12, -12, 24, 24, 'none', 1, outlined('#c9770c', 2)) +
  [...words].map((word, i) => text([0, 0, 22, -22][i], [-16, 27, 6, 6][i], word, 15, '#9a3c08')).join('') +
  gleam('M-32 -14 Q-26 -28 -14 -32');

/**
 * Tail, body, wing and mane come before the face. Seven tufts sit at steps of 36 degrees, from -50
 * to 166, on a circle of 21; the face covers their inner halves and leaves a scalloped edge. The
 * pupils are shifted by 1 to the left, the way the beast faces.
 */
const beast = (tone: string) =>
  rect(-38, 33, 78, 11, lacquer, 5, edge) +
  path('M28 8 Q50 6 46 -14 Q54 -26 38 -36 Q40 -24 30 -20 Q26 -8 34 -4Z', tone, edge) +
  path('M-22 0 Q0 -14 24 -6 Q40 2 37 22 L39 34 H20 L19 24 H-2 L-4 34 H-30 L-24 20Z', gilt, edge) +
  path('M2 8 Q0 -18 26 -24 Q25 -16 20 -13 L27 -11 Q24 -3 17 -2 L22 2 Q12 12 2 8Z', shade(tone, 0.25), edge) +
  all(7, i => at(-18, -14, circle(0, -21, 8, tone, edge), 1, -50 + i * 36)) +
  path('M-24 -32 Q-22 -48 -6 -48 Q-14 -42 -13 -32Z', '#fff6d8', edge) +
  oval(-20, -13, 22, 20, gilt, edge) +
  path('M-41 -6 Q-26 0 -12 -6 Q-14 8 -27 8 Q-39 7 -41 -6Z', '#b0182a', edge) +
  path('M-37 -4 l3 6 2 -5Z M-20 -3 l2 5 3 -6Z', '#ffffff') +
  [-33, -15].map(x => circle(x, -19, 5.5, '#ffffff', edge) + circle(x - 1, -19, 2.8, '#3a1408')).join('') +
  oval(-26, -10, 6.5, 4, '#c9600c') +
  gem(-18, 16, 5, tone) +
  stroke('M-22 34 v-4 M-14 34 v-4 M27 34 v-4 M33 34 v-4', bronze, 1.6);

/**
 * The contents are drawn before the bowl, whose front and rim hide their lower parts. The square
 * plate spans 11 to 29, so its turn of 45 degrees is about its own centre (0, 20); move both
 * together.
 */
export const bowl = (tone: string) =>
  bothSides(path('M14 30 L22 45 H32 L29 26Z', gilt, edge) + cord('M38 2 q14 0 8 14 q-4 4 -10 3', '#ffc83a', 3)) +
  at(-25, -13, coin(), 0.36, -20) +
  at(26, -14, coin(), 0.36, 20) +
  path('M12 -24 L22 -44 L31 -34 L24 -18Z', tone, edge) +
  at(-3, -22, ingot(), 0.56, -8) +
  circle(14, -9, 6, '#fff4f8', edge) +
  path('M-39 -2 Q-44 34 -14 37 H14 Q44 34 39 -2Z', down(shade(tone, 0.3), deep(tone, 0.35)), edge) +
  rect(-44, -7, 88, 10, gilt, 5, edge) +
  rect(-9, 11, 18, 18, gilt, 2, `${edge} transform="rotate(45 0 20)"`) +
  text(0, 25, '宝', 14, '#a3121f') +
  gleam('M-33 9 Q-32 22 -24 28');

/**
 * The rod ends at (18, -14), under the head that is placed at (20, -19). The head is drawn upright
 * around its own origin and then turned by 40 degrees, so its scrolls can be mirrored first.
 */
export const sceptre = (tone: string) =>
  stroke('M-33 30 v4', tone, 3) +
  cord('M-36 24 Q-22 32 -10 12 Q0 -6 18 -14', '#3cc993', 10, '#0b5f45') +
  gleam('M-30 23 Q-20 22 -13 10 Q-6 -2 4 -9', 2) +
  at(
    20,
    -19,
    path(
      'M0 20 C-14 24 -30 12 -24 -2 C-28 -16 -14 -22 -9 -17 Q0 -30 9 -17 C14 -22 28 -16 24 -2 C30 12 14 24 0 20Z',
      jade,
      jadeEdge,
    ) +
      bothSides(stroke('M4 13 Q20 14 17 2 Q14 -3 11 2', '#ffe27a', 2.4)) +
      gem(0, -3, 8, tone),
    1,
    40,
  ) +
  oval(-10, 12, 8, 8, gilt, edge) +
  gem(-10, 12, 4, tone) +
  circle(-37, 22, 8, jade, jadeEdge) +
  tassel(-26, 29, tone);

/**
 * Wraps coin because the entries of treasures are called with a colour, while coin takes the words
 * to engrave. The tassel is drawn at (0, 0) so that it swings about its knot when turned.
 */
const luckyCoin = (tone: string) =>
  bothSides(cord('M0 -36 Q20 -56 22 -42 Q18 -34 0 -36', tone, 3) + at(22, 26, tassel(0, 0, tone), 1, -25)) +
  at(0, -1, coin('招财进宝'), 0.98) +
  gem(0, -38, 5, tone);

/**
 * The order is the position, counted from 1: position 1 is beast and position 5 is luckyCoin. Both
 * lookups use pos - 1, so a position outside 1 to 5 finds no function to call.
 */
const treasures = [beast, bowl, sceptre, ingot, luckyCoin];

/**
 * Expects parts around (0, 0) about 100 wide. At 1.18 they take 118 of the 128 and leave a margin
 * of 5.
 */
export const goodsIcon = (svg: string) => drawing(128, 128, at(64, 66, svg, 1.18), { scale: 2 });

/** The finer it is, the more it glitters. */
export const treasure = (grade: number, pos: number) =>
  goodsIcon(
    treasures[pos - 1](quality[grade]) +
      all(grade - 1, i => twinkle([-40, 42, 40, -44][i], [-38, 34, -42, 30][i], 9 - i)),
  );

/** An empty position: the shadow of its treasure, in a rim of the quality that it asks for. */
export function vacancy(grade: number, pos: number) {
  const tone = quality[grade];
  // Recolours the finished markup instead of drawing a second version. Fills of none are skipped,
  // or the rings and inner frames would turn into solid plates. The patterns need a quote right
  // after the equals sign, so fill-rule and stroke widths are left alone.
  const shadow = treasures[pos - 1](tone)
    .replace(/fill="(?!none)[^"]+"/g, 'fill="#8f3438"')
    .replace(/stroke="[^"]+"/g, 'stroke="#d9875a"');
  // The tone survives in the rim and in the glow, which fades to nothing at its edge. The shadow
  // goes on top, as the glow would tint it otherwise.
  return drawing(
    130,
    130,
    rect(6, 5, 118, 118, down('#3a0a16', '#5e1220'), 24, outlined(tone, 4)) +
      circle(65, 64, 54, radial(veil(tone, 0.3), veil(tone, 0))) +
      at(65, 62, shadow, 0.88),
  );
}

/**
 * A lighter body, then a half clear darker facet on the right, inset by up to 2 so that the
 * outline stays visible.
 */
const shard = (tone: string) =>
  path('M0 -46 L20 -24 L15 34 H-15 L-20 -24Z', down(shade(tone, 0.6), tone), outlined(deep(tone, 0.55), 2.2)) +
  path('M0 -44 L18 -24 L14 33 H4 L6 -22Z', veil(deep(tone, 0.4), 0.45)) +
  gleam('M-12 -22 L-9 20 M-12 -22 L-2 -36');

/**
 * A large one has two mirrored side shards, a small one has a single shard on the right and a main
 * shard of 0.85. The side shards come first to stand behind, and the coin covers the foot where
 * they meet.
 */
export const crystal = (tone: string, isLarge: boolean) =>
  (isLarge ? bothSides(at(24, 12, shard(tone), 0.68, 28)) : at(20, 18, shard(tone), 0.5, 30)) +
  at(0, 0, shard(tone), isLarge ? 1 : 0.85) +
  at(0, 31, coin(), 0.4) +
  twinkle(-28, -32, 9);

/**
 * Drawn upright and tilted by 10 degrees as a whole, so frame and characters stay in line.
 */
export const charm = () =>
  at(
    0,
    0,
    rect(-25, -45, 50, 90, down('#fff0a0', '#ffc83a'), 4, edge) +
      rect(-20, -40, 40, 80, 'none', 2, outlined('#d9202c', 1.8)) +
      text(0, -6, '聚', 30, '#c4161f') +
      text(0, 28, '财', 30, '#c4161f'),
    1,
    10,
  );

const fishEdge = outlined('#8a1c14', 2);

/**
 * Tail and back fin go under the body, the side fin over it. Each pair in the list is the middle
 * of a scale: [-8, -20] starts at y -24 and ends at -15.
 */
export const carp = () =>
  path('M20 16 Q46 12 50 34 Q38 30 34 33 Q36 42 26 48 Q14 36 20 16Z', down('#ffb03a', '#ff5a3c'), fishEdge) +
  path('M-8 -28 Q12 -46 32 -22 Q28 -14 28 -6Z', down('#ffd76a', '#ff7a3c'), fishEdge) +
  path(
    'M-46 -10 Q-34 -36 0 -30 Q34 -22 31 22 Q24 26 19 22 Q10 4 -14 8 Q-38 8 -46 -10Z',
    down('#ff4a3a', '#ff8a4a 60', '#fff0dc'),
    fishEdge,
  ) +
  [
    [-8, -20],
    [-6, -9],
    [3, -17],
    [5, -6],
    [14, -11],
    [15, 0],
    [22, 4],
  ]
    .map(([x, y]) => stroke(`M${x} ${y - 4} q7 4 0 9`, '#ffe27a', 1.8))
    .join('') +
  path('M-18 2 Q-16 22 0 22 Q-2 8 -12 0Z', down('#ffd76a', '#ff7a3c'), fishEdge) +
  stroke('M-20 -26 Q-12 -12 -21 3 M-44 -8 q-6 10 2 16', '#8a1c14', 1.6) +
  circle(-31, -15, 5, '#ffffff', fishEdge) +
  circle(-32, -15, 2.6, '#2a0a0a');

/**
 * The carp, about 96 wide, shrinks to 54 at 0.56 and so fits inside the inner ring of radius 29.
 * Cord and tassel come before the disc, which covers their ends.
 */
export const pendant = () =>
  cord('M0 -36 q-10 -14 0 -13 q10 -1 0 13', '#e0283a', 2) +
  tassel(0, 30, '#e0283a') +
  circle(0, -3, 35, jade, jadeEdge) +
  circle(0, -3, 29, 'none', outlined('#e6fff2', 1.6)) +
  at(-1, -5, carp(), 0.56);
