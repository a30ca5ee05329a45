/** The hall of the gods, and its furniture. */
import {
  across,
  circle,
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
  text,
  times,
} from '../../drawing';
import { type Effect, polar } from '../../films';
import { all, at, bothSides, gleam, twinkle } from '../../shapes';
import { cloud } from './gods';
import { bronze, coin, cord, edge, gilt, ingot, lacquer } from './treasures';

/**
 * Bare colour without a percent or an alpha, so it serves alike for strokes, for outlines and for
 * the cord of the tripod.
 */
const brassTone = '#ffc83a';
/**
 * The last stop has alpha 00, so the glow runs out to nothing at radius r and shows no rim. Draw
 * it before the things it shines behind.
 */
const light = (x: number, y: number, r: number) => circle(x, y, r, radial('#ffe9a0c0', '#ffb03a50', '#ff8a2a00'));

/**
 * Everything is drawn around the middle of the body and then moved and scaled as one, the hanging
 * rod included. In the hall the scale is 0.68, so the rod's top lies at 246 - 140 * 0.68, about
 * 151, inside the band that runs from 128 to 172. A new scale or y there must keep that end hidden
 * in the band.
 */
const lantern = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    light(0, 0, 90) +
      stroke('M0 -140 V-36 M0 36 V52', brassTone, 3) +
      path('M-5 50 L-9 86 H9 L5 50Z', gilt) +
      oval(0, 0, 44, 36, radial('#ffd06a', '#ff4a30 60', '#c4161f'), edge) +
      [14, 31].map(r => oval(0, 0, r, 36, 'none', outlined('#ffd76aa0', 1.6))).join('') +
      rect(-18, -41, 36, 9, gilt, 3, edge) +
      rect(-18, 32, 36, 9, gilt, 3, edge),
    scale,
  );

/**
 * A mound with coins strewn over it and two ingots on top. The origin is near the foot: the mound
 * reaches from y -84 down to 20 and 140 to each side, so callers place it by its base.
 */
function hoard() {
  const next = random('hoard');
  // Each coin takes two numbers from the generator, first for x, then for its turn. One more call
  // in between would shift the numbers of the coins that follow.
  const coins = times(46, i => {
    // The rows go down as the spread grows, which keeps the coins on the slope: coin 0 lies at y
    // -76 within 24 of the middle, coin 45 at y 9.5 within 132. Lower coins come later and so
    // overlap those behind them.
    const y = -76 + i * 1.9;
    return at(Math.round((next() * 2 - 1) * (24 + i * 2.4)), y, coin(), 0.3, Math.round(next() * 80));
  });
  return (
    path('M-140 20 Q-60 -30 0 -84 Q60 -30 140 20Z', down('#ffc83a', '#b8650a')) +
    coins.join('') +
    at(-64, -4, ingot(), 0.55, -12) +
    at(10, -70, ingot(), 0.5, 8)
  );
}

/**
 * Twenty cells in two columns: i % 2 picks the column and Math.floor(i / 2) the row. Cell 19
 * stands in column 1, row 9, at y + 6 + 351, and ends at y + 389, still inside the frame of 400.
 */
const lattice = (x: number, y: number) =>
  rect(x, y, 110, 400, down('#ff9a3c50', '#ff9a3c10'), 4, outlined('#4a0a14', 5)) +
  all(20, i => rect(x + 12 + (i % 2) * 50, y + 6 + Math.floor(i / 2) * 39, 36, 32, 'none', 2, outlined('#560c16', 4)));

/**
 * Measured from the middle line of the hall, not around its own centre, because bothSides mirrors
 * it. The shaft covers 296 to 352, which leaves 8 to the edge of the picture at 360.
 */
const pillar = () =>
  rect(296, 84, 56, 640, across('#7a0c18', '#f0443a 35', '#c4161f 60', '#6e0c18')) +
  [190, 680].map(y => rect(292, y, 64, 18, gilt, 4, edge)).join('') +
  path('M296 170 H200 Q210 196 240 194 Q246 222 272 218 Q276 244 296 250Z', gilt, edge) +
  stroke('M232 180 q20 -2 24 14 q20 -6 28 16', bronze, 2.5);

/**
 * Builds the background from back to front as one string, where later parts cover earlier ones.
 * Inside the group moved by 360, x runs from -360 to 360 with 0 in the middle, so that bothSides
 * can mirror lattices, pillars, hoards and lanterns.
 */
export function hall() {
  // Used for the sparks at the end, which take x, y and size in that order. They lie outside the
  // centred group, so their x runs from 0 to 720.
  const next = random('dust');
  // 24 rays at steps of 15 degrees close the circle, strong and faint by turns. They end at 232
  // because the disc's bronze rim, 26 wide around the radius 246, begins at 233.
  const beams = times(24, i => at(0, 470, path('M0 0 L-17 -232 H17Z', i % 2 ? '#ffe9a038' : '#ffe9a014'), 1, i * 15));
  // 36 studs at steps of 10 degrees, set on the radius 246, which is the middle of the rim. They
  // are added after the golden ring, or it would cover them.
  const studs = times(36, i => at(0, 470, circle(0, -246, 4, '#fff3b0'), 1, i * 10));
  // The floor has to follow the disc: with its rim the disc reaches down to 729, and the floor
  // from 700 on hides that lowest part. The floor lines fan out from steps of 70 at the back to
  // steps of 190 in front, so the outer ones leave the picture at the sides.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#4a0a16', '#9a1622 25', '#7a101c 55', '#3a0812')) +
      at(
        360,
        0,
        bothSides(lattice(176, 250)) +
          light(0, 470, 400) +
          circle(0, 470, 246, radial('#fff0b8', '#ffb648 45', '#e0482a 85', '#b81c22'), outlined(bronze, 26)) +
          beams.join('') +
          circle(0, 470, 246, 'none', outlined('#f0a828', 19)) +
          studs.join('') +
          rect(-360, 700, 720, 580, down('#8a2418', '#4a0c14 30', '#2a060e')) +
          all(11, i => stroke(`M${(i - 5) * 70} 700 L${(i - 5) * 190} 1280`, '#ffb03a18', 2)) +
          rect(-360, 694, 720, 9, gilt) +
          oval(0, 742, 270, 44, radial('#ffd76a90', '#ffd76a00')) +
          rect(-360, 128, 720, 44, down('#12706a', '#0b4448'), 0, outlined(brassTone, 3)) +
          all(8, i => at(i * 96 - 336, 152, cloud('#ffd76a'), 0.3)) +
          bothSides(pillar() + at(316, 770, hoard(), 0.9) + lantern(176, 246, 0.68)) +
          all(
            21,
            i =>
              rect(i * 36 - 376, 70, 32, 52, across('#b8650a', '#ffd76a', '#b8650a')) +
              circle(i * 36 - 360, 122, 15, gilt, edge) +
              circle(i * 36 - 360, 122, 6, '#c4161f'),
          ),
      ) +
      all(30, () =>
        twinkle(Math.round(next() * 720), Math.round(190 + next() * 520), Math.round(3 + next() * 6), '#fff3b0c0'),
      ),
  );
}

/** Tiles with swept eaves and a board for the title. */
export const roof = () =>
  drawing(
    720,
    130,
    at(
      360,
      0,
      path('M-250 30 H250 Q286 78 354 62 Q346 108 300 112 H-300 Q-346 108 -354 62 Q-286 78 -250 30Z', gilt, edge) +
        all(23, i => stroke(`M${(i - 11) * 22} 34 Q${(i - 11) * 24} 80 ${(i - 11) * 28} 106`, '#b8650a', 3)) +
        all(23, i => circle((i - 11) * 28, 112, 9, lacquer, outlined(brassTone, 3))) +
        cord('M-276 8 Q-272 30 -246 30 H246 Q272 30 276 8', '#d9202c', 11) +
        rect(-150, 34, 300, 78, gilt, 14, edge) +
        rect(-142, 42, 284, 62, down('#8a101c', '#560a14'), 9) +
        at(0, 21, ingot('#ff5470'), 0.56),
    ),
  );

/**
 * Margins of 40 on each side of a 96 picture leave a middle of 16. Keep ornaments within those
 * margins, as the rounded corners and the marks are.
 */
const sliced = (svg: string) => drawing(96, 96, svg, { grid: '40,40,40,40' });
/**
 * One mark is drawn for the upper left, from 14 to 34 in the picture, and turned about the centre
 * (48, 48) for the other three.
 */
const corners = [0, 90, 180, 270]
  .map(turn => at(48, 48, stroke('M-34 -14 V-34 H-14 V-24 H-24 V-14', '#ffc83ab0', 2), 1, turn))
  .join('');

/**
 * The outline is 6 wide and centred on a rectangle inset by 3, so it ends exactly at the picture's
 * edge. A wider one needs a larger inset.
 */
export const wall = () => sliced(rect(3, 3, 90, 90, down('#8f1420', '#5a0c18'), 16, outlined(brassTone, 6)) + corners);
export const inlay = () => sliced(rect(2, 2, 92, 92, '#2a0610f0', 16, outlined('#c9822a', 2.5)));

/** The niche of a god in the row of all. */
export const niche = (isLit: boolean) => {
  // Shared by both states, so the niche keeps its shape when it is lit. The inset of 5 at the
  // sides leaves room for half of the thicker outline, which is 3.
  const arch = 'M5 46 Q5 22 36 18 Q56 16 68 5 Q80 16 100 18 Q131 22 131 46 V194 Q131 205 120 205 H16 Q5 205 5 194Z';
  const lit = path(arch, down('#fff0b8', '#ffa838 55', '#d9202c'), outlined('#fff3b0', 6));
  const dim = path(arch, down('#c4302c', '#6e0c18'), outlined('#c9822a', 3));
  // The dark panel comes after the arch and covers its lower part from 146 on, whichever state is
  // shown.
  return drawing(
    136,
    210,
    (isLit ? lit : dim) + path('M8 146 H128 V194 Q128 202 120 202 H16 Q8 202 8 194Z', '#3a0812'),
  );
};

/** The setting of a position. */
export const setting = () =>
  drawing(
    150,
    150,
    at(
      75,
      74,
      all(4, i => at(0, 0, circle(-56, -56, 15, gilt, edge) + circle(-61, -61, 4, '#d9202c'), 1, i * 90)) +
        rect(-66, -66, 132, 132, gilt, 28, edge) +
        rect(-59, -59, 118, 118, down('#3a0a16', '#5e1220'), 23),
    ),
  );

/**
 * Each ray is painted before it is turned: its wide end is the top and clear, the tip at the
 * centre is the bottom and strongest. So the rays fade outwards, and at 196 they end just inside
 * the glow of 200.
 */
export const alcove = () =>
  drawing(
    640,
    400,
    at(
      320,
      200,
      light(0, 0, 200) +
        all(24, i => at(0, 0, path('M0 0 L-12 -196 H12Z', down('#ffe9a000', '#ffe9a060')), 1, i * 15)) +
        circle(0, 0, 168, 'none', outlined('#ffc83a70', 4)) +
        circle(0, 0, 178, 'none', outlined('#ffc83a40', 2)),
    ),
  );

/** A tripod whose mouth holds what is made. */
export const tripod = () =>
  drawing(
    400,
    320,
    at(
      200,
      0,
      bothSides(
        path('M56 236 Q104 270 78 304 H122 Q138 262 116 216Z', gilt, edge) +
          cord('M122 140 Q184 130 172 76 Q168 56 186 48', brassTone, 15),
      ) +
        path('M-18 250 L-22 312 H22 L18 250Z', gilt, edge) +
        path(
          'M-110 96 Q-160 150 -132 212 Q-100 268 0 268 Q100 268 132 212 Q160 150 110 96Z',
          across('#c9770c', '#fff0a0 30', '#ffc83a 55', '#b8650a'),
          edge,
        ) +
        path('M-132 128 Q0 156 132 128 L140 152 Q0 182 -140 152Z', lacquer, edge) +
        all(9, i => circle((i - 4) * 29, 155 - (i - 4) ** 2 * 0.75, 5, gilt)) +
        oval(0, 92, 128, 26, gilt, edge) +
        oval(0, 89, 108, 16, radial('#fff3b0', '#ff7a2a', '#a3121f')) +
        circle(0, 214, 38, lacquer, outlined(bronze, 4)) +
        text(0, 230, '财', 44, '#ffeea8') +
        bothSides(stroke('M56 214 q4 -24 26 -20 q20 6 10 22 q-10 8 -14 -4', bronze, 3.5)) +
        gleam('M-122 176 Q-118 214 -88 238', 5),
    ),
  );

/**
 * The heaps come first and the tripod last, so its feet stand in front of them. The tripod is a
 * finished drawing with its own corner, hence place instead of at: 400 wide from x 120 it spans
 * 120 to 520, centred on 320.
 */
export const furnace = () =>
  drawing(
    640,
    330,
    at(
      320,
      0,
      oval(0, 306, 200, 20, radial('#1a0208c0', '#1a020800')) +
        bothSides(at(216, 296, hoard(), 0.66) + at(240, 40, cloud('#ffc878'), 0.6)),
    ) + place(tripod(), 120, 0, 400),
  );

/**
 * The same tongues are drawn twice, a red one behind and a pale one in front.
 */
export const flames = () => {
  const tongues =
    'M-96 0 Q-126 -50 -96 -104 Q-92 -76 -76 -70 Q-84 -130 -44 -168 Q-46 -132 -28 -124 Q-24 -176 6 -206 Q6 -156 34 -130 Q48 -146 48 -170 Q86 -128 76 -72 Q96 -82 98 -108 Q126 -50 96 0 Q0 20 -96 0Z';
  // The origin is the foot of the fire, so shrinking the inner flame to 0.76 keeps both on one
  // base. The tallest tip drops from 206 to about 157 above it, and the outer flame shows around
  // it.
  return drawing(
    240,
    224,
    at(
      120,
      210,
      path(tongues, down('#ff5a30b0', '#ffa82e')) + at(0, 0, path(tongues, down('#ffc83a', '#fff6c8')), 0.76),
    ),
  );
};

/**
 * The legs start at 46 to 52, behind the board that covers 38 to 56, so their tops stay hidden.
 * The cushion comes later and laps 2 over the board.
 */
export const cushion = () =>
  drawing(
    240,
    90,
    at(
      120,
      0,
      bothSides(path('M60 52 Q92 66 80 86 H100 Q112 62 96 46Z', gilt, edge)) +
        rect(-108, 38, 216, 18, gilt, 8, edge) +
        path('M-92 40 Q-104 8 -60 8 H60 Q104 8 92 40Z', lacquer, edge) +
        gleam('M-80 22 Q-74 15 -56 15'),
    ),
  );

/**
 * Gives bare parts around (0, 0) and not a drawing, so a caller has to wrap it. The ingot must
 * come first: the box, drawn over it from -16 down, hides its lower half and makes it look stored
 * inside.
 */
export const chest = () =>
  at(0, -22, ingot(), 0.6) +
  path('M-42 -6 Q-42 -16 -30 -16 H30 Q42 -16 42 -6 V36 H-42Z', lacquer, edge) +
  bothSides(rect(24, -16, 9, 52, gilt, 1, edge)) +
  rect(-44, 0, 88, 7, gilt, 3, edge) +
  at(0, 10, coin(), 0.34);

/** Light that flows from the left end to the right. */
export const stream: Effect = (t, w) =>
  stroke(`M${-w + 6} 0 H${w - 6}`, '#ffd76a70', 12) +
  stroke(`M${-w + 6} 0 H${w - 6}`, '#fffbe0', 3.5) +
  all(4, i => twinkle(Math.round((((t + i) / 4) * 2 - 1) * (w - 14)), 0, i % 2 ? 13 : 13.5));

/**
 * Coins and ingots burst outwards while t grows. After 0.88 nothing is drawn, when the pieces have
 * shrunk to a scale of about 0.1.
 */
export const riches: Effect = (t, w) =>
  t > 0.88
    ? ''
    : all(16, i => {
        // 0.393 is close to a sixteenth of a full turn in radians, so 16 pieces close the ring.
        // The radius grows from 0.25 w to about 0.87 w at the end, and even pieces stay at three
        // quarters of it, which makes two rings.
        const [x, y] = polar(i * 0.393, w * (0.25 + 0.7 * t) * (i % 2 ? 1 : 0.75));
        return at(x, y, i % 2 ? coin() : ingot(), 0.3 * (1.1 - t * t), i * 40 + t * 160);
      });
