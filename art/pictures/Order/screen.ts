/** What lies over the office: the order's ticket, bars, buttons, presents and their lights. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  edged,
  fade,
  group,
  outlined,
  oval,
  path,
  radial,
  rect,
  stroke,
  times,
} from '../../drawing';
import { type Effect, gold, wave } from '../../films';
import { colour, deep, type Gloss, gloss, veil } from '../../palette';
import { all, twinkle } from '../../shapes';

/**
 * `gloss` gives three shades for a tone. The first two make this gradient, the third is left for
 * `edge`.
 */
const paint = (tone: Gloss) => down(gloss[tone][0], gloss[tone][1]);
/**
 * Outlines a part in the darkened third shade of its own tone, so it matches a `paint` of the same
 * tone. Small parts pass a thinner width.
 */
const edge = (tone: Gloss, width = 2.5) => outlined(deep(gloss[tone][2], 0.3), width);

/** A glossy round button around its sign. */
export const disc = (tone: Gloss, sign = '') =>
  drawing(
    88,
    88,
    circle(44, 46, 41, deep(gloss[tone][2], 0.3)) +
      circle(44, 43, 39, paint(tone), outlined('#ffffff', 3.5)) +
      oval(44, 22, 25, 12, '#ffffff4d') +
      sign,
  );

/**
 * The sign is drawn in the disc's own 88 by 88 space and turned about 44 42, close to the middle
 * of the disc, so it tilts without sliding off.
 */
export const orders = () =>
  disc(
    'sky',
    group(
      'rotate(-7 44 42)',
      rect(23, 16, 42, 52, down('#f0b27a', '#c97a3c'), 6, outlined('#7a3f18', 2)) +
        rect(27, 22, 34, 42, colour.paper, 3) +
        rect(35, 12, 18, 11, paint('gold'), 4, edge('gold', 2)) +
        all(3, i => {
          // Rows at 33, 44 and 55, all on the paper that runs from 22 to 64. The first two ticks
          // are mint, the third has the colour of a line.
          const y = 33 + i * 11;
          return (
            stroke(`M31 ${y} l3 3 4 -6`, i < 2 ? colour.mint : colour.line, 2.5) + stroke(`M43 ${y} h14`, '#b59bff', 3)
          );
        }),
    ),
  );

/**
 * The square is 30 wide from 29 27, which puts its middle at 44 42.
 */
export const stop = () => disc('grape', rect(29, 27, 30, 30, down('#ffffff', '#ffd0e4'), 7, edge('grape')));

/**
 * Later shapes cover earlier ones: the handle comes first so that the horn hides its upper end.
 * The horn's wide side runs from y 19 to 63, and the oval at 41 with a half height of 22 closes
 * exactly that opening.
 */
export const inspire = () =>
  disc(
    'gold',
    group(
      'rotate(-18 44 42)',
      rect(26, 46, 10, 19, paint('grape'), 4, edge('grape', 2)) +
        path('M22 34 L56 19 V63 L22 48Z', paint('rose'), edge('rose')) +
        path('M36 28 L44 24.5 V57.5 L36 54Z', '#ffffffe0') +
        rect(15, 32, 11, 18, paint('grape'), 4, edge('grape', 2)) +
        oval(56, 41, 6, 22, down('#ffffff', '#ffd0e4'), edge('rose')) +
        stroke('M67 31 l6 -4 M69 41 h7 M67 51 l6 4', '#ffffff', 3.5),
    ),
  );

/**
 * The pink wedge has the radius of the paper face, 17, and so reaches its rim. The hands come last
 * to lie on top of both.
 */
export const stopwatch = () =>
  drawing(
    60,
    60,
    rect(23, 2, 14, 10, paint('rose'), 3, edge('rose', 2)) +
      stroke('M46 17 l4 -4', gloss.gold[2], 6) +
      circle(30, 34, 23, paint('gold'), edge('gold')) +
      circle(30, 34, 17, colour.paper) +
      path('M30 34 V17 A17 17 0 0 1 46 39Z', '#ffc2dc') +
      stroke('M30 22 V34 L39 37', colour.ink, 3.5),
  );

/**
 * The glow touches the sides of the sheet but has faded to nothing there, so no hard edge shows
 * around the bolt.
 */
export const power = () =>
  drawing(
    56,
    56,
    circle(28, 28, 28, radial(veil(gold, 0.6), veil(gold, 0))) +
      path('M33 3 L11 31 H25 L21 53 L45 22 H30Z', down('#fff6b8', '#ff9f1f'), edge('gold', 3)) +
      path('M29 13 L18 27 H24Z', '#ffffffc0'),
  );

/** The product's picture lies on its medallion, name and bar on the rest. */
export const ticket = () =>
  drawing(
    356,
    112,
    rect(4, 14, 348, 96, veil(colour.night, 0.4), 22) +
      rect(4, 10, 348, 96, down('#5a30b8', '#2a1858 70'), 22, edged(down('#fff0b0', '#e0a23d'), 3)) +
      rect(12, 15, 332, 22, down('#ffffff30', '#ffffff00'), 14) +
      rect(88, 61, 250, 1.5, across('#ffe18400', '#ffe18480', '#ffe18400')) +
      circle(46, 35, 33, radial('#ffffff', '#ffe3f0 60', '#cbb4ff'), outlined(gold, 3.5)) +
      twinkle(338, 24, 7, gold),
  );

/**
 * The inset of 0.8 leaves room for the outer half of the 1.5 outline, which the sheet would
 * otherwise cut off.
 */
export const groove = () => drawing(40, 20, rect(0.8, 0.8, 38.4, 18.4, '#140a30', 9, outlined('#8f6fe0', 1.5)));

/**
 * The highlight keeps 4 clear at either end, within the rounded corners.
 */
export const fill = (tone: Gloss) =>
  drawing(30, 14, rect(0, 0, 30, 14, paint(tone), 6) + rect(4, 1.5, 22, 3, '#ffffff90', 1.5));

/** A button for levels, with a well for its price. */
export const raise = (tone: Gloss) =>
  drawing(
    140,
    88,
    rect(2, 7, 136, 79, gloss[tone][2], 22) +
      rect(2, 2, 136, 79, paint(tone), 22, outlined('#ffffff', 2.5)) +
      rect(14, 7, 112, 15, down('#ffffffa0', '#ffffff20'), 7.5) +
      rect(10, 46, 120, 28, deep(gloss[tone][2], 0.72), 14),
  );

/** The coloured end of an employee's row. */
export const badgeStripe = () =>
  drawing(
    220,
    94,
    clip(
      rect(0, 0, 260, 94, '#000000', 20),
      path('M0 0 H190 L150 94 H0Z', across('#cdb4ff', '#ffe0f0 60', '#ffe0f000')) +
        stroke('M200 0 L160 94 M214 0 L174 94', '#efe3ff', 4),
    ),
  );

/**
 * Painted from back to front: box, the lid's shadow, dots, lid, band, bow, knot. The dots take
 * their column from `i % 2` and their row from `i >> 1`, so dot 3 lies at 70 77; both columns keep
 * clear of the band between 40 and 56.
 */
export const present = (paper: Gloss, band: Gloss) =>
  drawing(
    96,
    96,
    oval(48, 88, 38, 7, veil(colour.night, 0.35)) +
      rect(16, 42, 64, 45, paint(paper), 7, edge(paper)) +
      rect(17, 46, 62, 7, veil(colour.night, 0.2)) +
      all(4, i => circle(26 + (i % 2) * 44, 62 + (i >> 1) * 15, 3, '#ffffffb0')) +
      rect(10, 30, 76, 18, paint(paper), 6, edge(paper)) +
      rect(15, 33, 22, 4, '#ffffff99', 2) +
      rect(40, 30, 16, 57, paint(band), 2, edge(band, 2)) +
      path('M48 29 C34 2 12 14 25 27 Q32 32 48 29 C62 2 84 14 71 27 Q64 32 48 29Z', paint(band), edge(band)) +
      circle(48, 27, 7, paint(band), edge(band, 2)),
  );

/** Runs over a row of the list: a band of light, with arrows and stars that rise behind it. */
export const levelUp: Effect = (t, w, h) => {
  // The origin is the middle of the row, and `w` and `h` reach from there to its sides. One shape
  // serves as clip, tint and outline, so they always fit each other. Inside it `paint` is the
  // string passed in and hides the function of that name.
  const row = (paint: string, more = '') => rect(2 - w, 2 - h, 2 * w - 4, 2 * h - 4, paint, 22, more);
  // The upper left corner travels from -1.1w at t = 0 to 1.5w at t = 1, from beyond one end of the
  // row to beyond the other. The clip removes what sticks out.
  const band = path(
    `M${(t * 2.6 - 1.1) * w} ${-h} h150 l-50 ${2 * h} h-150Z`,
    across('#fff1a800', '#fff1a8d0', '#fff1a800'),
  );
  // Odd places get stars, even ones arrows: three stars among four arrows.
  const rising = times(7, i => {
    // y falls from 0.9h to -0.8h, which is upwards on the screen; `i % 3` staggers neighbours by
    // 12.
    const [x, y] = [30 - w + i * 56, h * (0.9 - 1.7 * t) + (i % 3) * 12];
    return i % 2
      ? twinkle(x, y, 14, gold)
      : path(`M${x} ${y - 14} l13 14 h-7 v13 h-12 v-13 h-7Z`, paint('mint'), outlined('#ffffff', 2));
  });
  // The cube keeps the light strong until late: 0.88 at half time, 0 at the end. The outline is
  // added outside the clip, which would take away the outer half of its width.
  return fade(
    +(1 - t ** 3).toFixed(2),
    clip(row('#000000'), row(veil(gold, 0.3 * (1 - t))) + band + rising.join('')) +
      row('none', outlined(colour.gold, 4)),
  );
};

/** Around the proficiency bar when it is full. */
export const fullBar: Effect = t =>
  rect(-147, -10, 294, 20, 'none', 10, outlined(veil(gold, 0.35 + 0.6 * wave(t)), 3)) +
  all(3, i => twinkle(Math.round(((t + i) / 3) * 280 - 140), i % 2 ? 5 : -5, 4 + 7 * wave((t + i) / 3)));

/** A white sign for a `disc`. */
export const mark = (lines: string) => drawing(32, 32, stroke(lines, '#ffffff', 5.5));

/** Rings that leave a round button, and stars that circle it. */
export const beckon: Effect = t =>
  all(2, i => {
    // Ring 0 covers the first half of the way and ring 1 the second, so at the restart each ring's
    // place is taken without a jump. The stars do likewise: each makes a quarter turn and ends
    // where the next one began.
    const part = (t + i) / 2;
    // Halfway out a ring has radius 50, width 4 and half its strength; at the end it has faded out
    // completely. It starts at 41, the radius of a `disc`.
    return circle(0, 0, 41 + 18 * part, 'none', outlined(veil(gold, 1 - part), 6 - 4 * part));
  }) + all(4, i => group(`rotate(${(t + i) * 90})`, twinkle(0, -46, 8)));
