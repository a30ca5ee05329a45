/** Things that stand on islands, quays and terraces. Each has its foot at the point that it is given. */
import { across, circle, down, drawing, group, oval, path, rect, stroke } from './drawing';
import { deep, shade } from './palette';
import { all, halo, standing } from './shapes';

/**
 * The default of `lampGlow`, so a change here recolours the glow of the hut, the strung lights and
 * the street lamp together.
 */
export const lamplight = '#ffe9a0';
/**
 * `flagLine` goes round this list by its length, so tones can be added or dropped freely as long
 * as one is left.
 */
export const festive = ['#ff5f8f', '#ffd45a', '#5fe0d0', '#ffffff', '#a98bff'];

/**
 * Stronger than a plain `halo`, 0.75 against 0.6. Draw it before the lamp itself, or it veils what
 * it should light from behind.
 */
export const lampGlow = (x: number, y: number, r: number, tone = lamplight) => halo(x, y, r, tone, 0.75);

/**
 * Grows from its root at (0, 0) to a tip at x 78, with leaflets cut into the edge that runs back.
 * `palm` turns and mirrors it about that root, so a root elsewhere would scatter the crown.
 */
const frond = 'M0 0 Q34 -30 78 4 L62 -1 L60 9 L47 -3 L42 7 L30 -4 L24 5Z';

/** Leans to the right; to the left with `side` -1. */
export const palm = (x: number, y: number, s: number, side = 1, leaf = '#3fc47f') =>
  group(
    `translate(${x} ${y}) scale(${s * side} ${s})`,
    path('M-8 0 Q-2 -80 27 -140 L35 -136 Q12 -76 9 0Z', across('#d9a066', '#8a5230')) +
      all(6, i => stroke(`M${-6 + i * i * 0.75} ${-16 - i * 20} l${14 - i} 2`, '#6b3a1a55', 2)) +
      group(
        'translate(31 -139)',
        [-1, 1]
          .flatMap(flip =>
            [48, 12, -24, -58].map((turn, i) =>
              group(
                `scale(${flip} 1) rotate(${turn})`,
                path(frond, down(shade(leaf, i * 0.12), deep(leaf, 0.42 - i * 0.08))),
              ),
            ),
          )
          .join('') + [-7, 6, 0].map((at, i) => circle(at, 7 + (i >> 1) * 6, 6, down('#b9763a', '#6b3a1a'))).join(''),
      ),
  );

/**
 * The blooms look strewn but are the same each time: the remainder by 19 lifts the five to 12, 23,
 * 15, 26 and 18 above the foot, with cream ones at odd places.
 */
export const bush = (x: number, y: number, s: number, leaf = '#35b878', bloom = '#ff7fb0') =>
  standing(
    x,
    y,
    s,
    path(
      'M-40 0 Q-48 -24 -24 -26 Q-18 -48 4 -38 Q28 -46 30 -22 Q50 -18 42 0Z',
      down(shade(leaf, 0.2), deep(leaf, 0.4)),
    ) + all(5, i => circle(-26 + i * 13, -12 - ((i * 11) % 19), 3.4, i % 2 ? '#fff3c9' : bloom)),
  );

/** Under a thatched roof, on stilts. */
export const hut = (x: number, y: number, s: number) =>
  standing(
    x,
    y,
    s,
    oval(0, 2, 46, 6, '#ffffff66') +
      all(4, i => rect(-35 + i * 22, -20, 5, 22, '#7a4220')) +
      rect(-32, -62, 64, 42, across('#ffe9c4', '#e0b07a')) +
      lampGlow(0, -40, 34) +
      rect(-8, -50, 16, 30, down('#fff6c9', '#ffb84a'), 7) +
      [-25, 15].map(at => rect(at, -48, 10, 13, '#ffd76a', 2)).join('') +
      rect(-44, -23, 88, 6, down('#d9a066', '#8a5230'), 2) +
      path(`M-50 -54 Q-20 -72 0 -104 Q20 -72 50 -54 ${'l-6 5 l-6.5 -4 '.repeat(8)}Z`, across('#ffd98a', '#c9813a')) +
      all(5, i => stroke(`M0 -98 L${-32 + i * 16} -58`, '#8a523044', 1.5)),
  );

/**
 * The canopy turns about the foot, not about its own middle, which carries it some 4 to the left,
 * where the slanting pole ends. Change the tilt and the pole's top has to move with it.
 */
export const parasol = (x: number, y: number, s: number, tone: string) =>
  standing(
    x,
    y,
    s,
    oval(4, 0, 30, 5, '#a8642f33') +
      stroke('M0 0 L-4 -48', '#ffffff', 3) +
      stroke('M8 -5 h18 l10 -12', '#ffffff', 4) +
      group(
        'rotate(-6)',
        path('M-32 -40 Q0 -78 32 -40Z', tone) + path('M-12 -40 Q-8 -56 0 -59 Q8 -56 12 -40Z', '#fff'),
      ),
  );

/**
 * The lit face is translucent white, so it suits whatever `tone` is given; the pale oval comes
 * first to lie under the stone.
 */
export const rock = (x: number, y: number, s: number, tone = '#8f7fb8') =>
  standing(
    x,
    y,
    s,
    oval(0, 0, 38, 6, '#ffffff99') +
      path('M-30 0 L-22 -24 L-2 -36 L20 -26 L31 0Z', down(tone, deep(tone, 0.45))) +
      path('M-22 -24 L-2 -36 L2 -18 L-26 -10Z', '#ffffff33'),
  );

/** Something hangs `count` times on a slack line. */
const strung =
  (thing: (x: number, y: number, i: number) => string) =>
  (x1: number, y1: number, x2: number, y2: number, sag: number, count: number) =>
    stroke(`M${x1} ${y1} Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + 2 * sag} ${x2} ${y2}`, '#4a2c6d99', 1.6) +
    all(count, i => {
      // The middle of each of `count` equal parts, so nothing hangs on the ends: 4 things sit at
      // 0.125, 0.375, 0.625 and 0.875.
      const t = (i + 0.5) / count;
      // This is the curve of the stroke above, worked out at t. Its control point lies 2 `sag`
      // below the middle of the ends, which makes the line drop by 4 · sag · t · (1 - t): with sag
      // 20, 20 halfway and 8.75 at t 0.125. Change one formula without the other and things float
      // off the line.
      return thing(x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + 4 * sag * t * (1 - t), i);
    });

export const lights = strung((x, y) => lampGlow(x, y + 3, 11) + circle(x, y + 3, 3, '#fffbe0'));
/**
 * Flags hang straight down however the line slopes. Each is 26 wide, so closer spacing makes them
 * overlap.
 */
export const flagLine = strung((x, y, i) => path(`M${x - 13} ${y} h26 l-13 30Z`, festive[i % festive.length]));

/**
 * The glow lies behind everything, and the glass covers the top of the post. At scale 1 the knob
 * ends 263 above the foot.
 */
export const streetLamp = (x: number, y: number, s: number) =>
  standing(
    x,
    y,
    s,
    lampGlow(0, -214, 70) +
      path('M-15 0 V-12 L-7 -40 L-4 -190 H4 L7 -40 L15 -12 V0Z', across('#5a4a9a', '#251a52')) +
      path('M-12 -190 L-20 -234 H20 L12 -190Z', down('#fffbe0', '#ffc95a')) +
      stroke('M-12 -190 L-20 -234 H20 L12 -190Z M0 -190 V-234', '#2f2263', 3) +
      path('M-26 -233 L0 -256 L26 -233Z', '#2f2263') +
      circle(0, -259, 4, '#ffd45a'),
  );

/**
 * Placed by its centre, not by a foot. An even number of rays lets long and short ones alternate
 * all the way round: for r 100 they run from 35 to 88 or 70, with dots at 100. Line width and dots
 * keep their size whatever r is.
 */
export const fireRing = (x: number, y: number, r: number, tone: string) =>
  lampGlow(x, y, r * 0.9, tone) +
  all(14, i =>
    group(
      `translate(${x} ${y}) rotate(${i * 25.7})`,
      stroke(`M${r * 0.35} 0 H${r * (i % 2 ? 0.7 : 0.88)}`, shade(tone, 0.5), 2.4) + circle(r, 0, 2, '#ffffff'),
    ),
  );

/**
 * `next` should give numbers from 0 to 1. It is called twice for each ripple, so the same seeded
 * source gives the same water, and another order of calls gives other water.
 */
export const ripples = (next: () => number, top: number, depth: number, count: number, width = 720) =>
  all(count, () => {
    // One number sets height, length and thickness together, which makes the perspective: 0 gives
    // 14 by 1.5 at `top`, 1 gives 64 by 3.5 at `top + depth`.
    const near = next();
    return rect(next() * width - 20, top + near * depth, 14 + near * 50, 1.5 + near * 2, '#ffffff55', 2);
  });

/**
 * A whole drawing of its own, unlike the pieces above, which are placed inside another. Each row
 * is x, y and scale; a gull is 58 wide before scaling, and all three fit the 130 by 70 frame.
 */
export const gulls = () =>
  drawing(
    130,
    70,
    [
      [8, 46, 1],
      [78, 20, 0.75],
      [86, 60, 0.55],
    ]
      .map(([x, y, s]) =>
        group(
          `translate(${x} ${y}) scale(${s})`,
          path('M0 -4 Q16 -18 27 -2 Q40 -20 58 -10 Q40 -10 27 6 Q16 -8 0 -4Z', '#ffffff'),
        ),
      )
      .join(''),
  );
