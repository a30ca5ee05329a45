/** Red paper and gold: the envelopes, and the gate under which they are handed out. */
import {
  across,
  circle,
  clip,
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
  times,
} from '../../drawing';
import { all, mirrored, sparkle } from '../../shapes';
import { play } from '../../skeletons/acts';

/**
 * Draws the envelope pieces and the two gates as strings of SVG, which `drawing` wraps together
 * with a size. Small motifs such as ingots and swirls stay bare strings set at a point, while
 * finished pieces such as `cash` and `token` are drawings that `place` shrinks into larger ones.
 * One `envelope` function serves three sizes, and one `gate` serves both titles. Later strings
 * paint over earlier ones, so the order of a sum is its order of depth. The button's six turns
 * come 110 ms apart, so it rests from 550 ms to the end of its 2400 ms.
 */
const gold = down('#fff3b8', '#ffc53d 55', '#e8951a');
const goldLine = '#ffd76a';
const red = down('#ff5a4f', '#e0243a 45', '#b81432');
const brightRed = down('#ff7a62', '#f03a42');
const darkRed = '#8f0f2a';
const cream = down('#fffaf0', '#ffe9cc');

/** Rows of overlapping waves, as on festive cloth. */
function waves(width: number, top: number, rows: number, r: number) {
  // The filled disc hides what lies behind it, so that the rings of the row above do not show
  // through.
  const wave = (x: number, y: number) =>
    circle(x, y, r, '#b81432') +
    [1, 0.7, 0.4].map(part => circle(x, y, r * part, 'none', outlined('#ffc53d66', r / 20))).join('');
  // Centres are 2r apart and odd rows move half a step, while rows are just 0.6r apart, so each
  // row covers the lower part of the one above. With width 560 and r 40 there are ceil(7) + 1 = 8
  // discs, at x 0 to 560. They stick out at the sides, so callers must clip them.
  const line = (row: number) =>
    all(Math.ceil(width / r / 2) + 1, i => wave((2 * i + (row % 2)) * r, top + r + row * r * 0.6));
  return all(rows, line);
}

/**
 * The stroke width lies inside the scaled group, so a smaller swirl also gets a thinner line.
 */
const swirl = (x: number, y: number, scale: number) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    stroke(
      'M-60 20 H34 a20 20 0 1 0 -12 -36 a28 28 0 0 0 -54 4 a16 16 0 1 0 14 18 M-34 34 H58 M22 -16 q-12 12 0 20 q10 4 12 -6',
      '#ffd76a80',
      3.5,
    ),
  );

/**
 * The hull reaches 52 to either side and 24 below the given point, times the scale. An ingot at y
 * 684 with scale 1.5 therefore stands on y 720. The dome comes before the hull, which hides its
 * lower half.
 */
const ingot = (x: number, y: number, scale: number) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    oval(0, -14, 44, 11, '#d98a14') +
      oval(0, -18, 24, 22, gold, outlined('#c97a10', 1.5)) +
      path('M-52 -24 Q0 8 52 -24 Q46 24 22 24 H-22 Q-46 24 -52 -24Z', gold, outlined('#c97a10', 2)) +
      stroke('M-36 -6 q4 16 14 20 M-12 -28 q4 -6 10 -7', '#ffffffcc', 3.5),
  );

/**
 * The 24 studs are one circle turned in steps of 15 degrees. It lies 76 from the centre, midway
 * between the rims at 84 and 68.
 */
export const coin = () =>
  drawing(
    180,
    180,
    circle(90, 95, 84, '#7a0a2066') +
      circle(90, 88, 84, gold, outlined('#c97a10', 3)) +
      circle(90, 88, 68, down('#ffcf4f', '#ffeaa0'), outlined('#e09a20', 3)) +
      all(24, i => group(`rotate(${i * 15} 90 88)`, circle(90, 12, 2.6, '#fff8d8'))) +
      text(90, 118, '开', 84, '#b81432') +
      sparkle(40, 36, 16),
  );

/**
 * The square hole is painted in dark gold, not cut out, so nothing behind the coin shows through
 * it.
 */
export const cash = () =>
  drawing(
    60,
    60,
    circle(30, 30, 27, gold, outlined('#c97a10', 2.5)) +
      circle(30, 30, 20, 'none', outlined('#fff3b8', 2)) +
      rect(22, 22, 16, 16, '#b8650c', 2),
  );

/** Closed, with the tip of its flap at `tip`. */
function envelope(width: number, height: number, tip: number) {
  // Serves as the corner radius and as the size of the waves, so the pattern shrinks with the
  // envelope: 40 at width 560, about 5.7 at width 80.
  const r = width / 14;
  // The floor of 2 keeps the gold line visible on small envelopes: 560 gives about 5.1, but 188
  // would give 1.7.
  const line = Math.max(2, width / 110);
  const body = rect(0, 0, width, height, red, r);
  // A quadratic curve passes midway between its ends and its control point at the centre. As 0.76
  // and 1.24 average to 1, the lowest point falls exactly on `tip`: for 450 the ends are at 342,
  // the control at 558 and the middle at 450.
  const edge = (drop: number) =>
    `M0 ${tip * 0.76 + drop} Q${width / 2} ${tip * 1.24 + drop} ${width} ${tip * 0.76 + drop}`;
  // The waves run over the sides and the bottom, so the body is also the clip shape. The same
  // edge, dropped by three line widths, is painted first as the shadow of the flap.
  return clip(
    body,
    body +
      waves(width, height * 0.84, 6, r) +
      path(`${edge(line * 3)} V0 H0Z`, '#7a0a2059') +
      path(`${edge(0)} V0 H0Z`, brightRed) +
      stroke(edge(0), goldLine, line) +
      rect(line * 3, line * 3, width - line * 6, height - line * 6, 'none', r * 0.7, outlined('#ffd76a66', line / 2)),
  );
}

/**
 * The middle ingot comes after the mirrored pair and overlaps both, so it has to stay behind them
 * in the sum.
 */
export const closed = () =>
  drawing(
    560,
    830,
    envelope(560, 830, 450) +
      mirrored(280, swirl(104, 110, 0.9) + swirl(110, 570, 1) + ingot(184, 700, 0.95)) +
      ingot(280, 684, 1.5) +
      sparkle(232, 622, 12, '#fff3b8') +
      sparkle(350, 640, 8, '#fff3b8'),
  );

/**
 * Has the same 188 by 256 canvas as `unsealed`, so one can take the other's place without a shift.
 */
export const sealed = () => drawing(188, 256, envelope(188, 256, 146));

/**
 * Built from the back: raised flap, inner wall, card, then the front. The curved mouth of the
 * front dips from 96 at the sides to 128 in the middle, and that edge decides how much of the card
 * is seen.
 */
export const unsealed = () =>
  drawing(
    188,
    256,
    path('M0 76 L84 4 q10 -7 20 0 L188 76Z', '#c9685f') +
      rect(0, 74, 188, 100, '#a8504c') +
      rect(20, 10, 148, 140, cream, 10, outlined('#e8b878', 2)) +
      path('M0 96 Q94 160 188 96 V243 q0 13 -13 13 H13 q-13 0 -13 -13Z', down('#e88a7c', '#cf6560')) +
      stroke('M1 97 Q94 160 187 97', '#ffe0b0', 2),
  );

/**
 * The coin is 34 wide, so its centre is at (40, 48), right on the tip of the flap. Move it
 * whenever the tip changes.
 */
export const token = () =>
  drawing(
    80,
    104,
    envelope(80, 104, 48) + rect(1, 1, 78, 102, 'none', 6, outlined(goldLine, 2)) + place(cash(), 23, 31, 34),
  );

// The large envelope once it is open, from back to front

export const flap = () =>
  drawing(
    560,
    240,
    path('M0 240 V170 Q280 -150 560 170 V240Z', down('#f03a42', '#b81432')) +
      stroke('M2 170 Q280 -148 558 170', goldLine, 4),
    { scale: 1 },
  );

/**
 * Shares the width of 560 with `closed`, `flap` and `pocket`, so that the layers line up at the
 * sides.
 */
export const lining = () => drawing(560, 260, rect(0, 0, 560, 260, down(darkRed, '#5f0820')), { scale: 0.5 });

/**
 * The mirror works from left to right only, hence just the two upper corners carry marks and the
 * middle stays free.
 */
export const card = () =>
  drawing(
    440,
    400,
    rect(0, 0, 440, 400, cream, 20) +
      rect(12, 12, 416, 376, 'none', 12, outlined('#e8b060', 2)) +
      mirrored(220, stroke('M24 62 V24 H62 M34 48 V34 H48', '#e8b060', 3) + ingot(110, 78, 0.55)) +
      oval(220, 214, 170, 60, radial('#ffd76a66', '#ffd76a00')),
    { scale: 1.5 },
  );

export function pocket() {
  // The lowest point is at (4 + 150) / 2 = 77. The coin, 56 wide and placed at y 50, has its
  // centre at 78 and so sits on the rim.
  const edge = 'M0 4 Q280 150 560 4';
  return drawing(
    560,
    730,
    path(`${edge} V690 q0 40 -40 40 H40 q-40 0 -40 -40Z`, red) +
      stroke(edge, goldLine, 5) +
      place(cash(), 252, 50, 56) +
      rect(30, 162, 500, 462, cream, 20, outlined(goldLine, 3)),
  );
}

export const rule = () =>
  drawing(472, 2, rect(0, 0, 472, 2, across('#e8b06000', '#e8b060 15', '#e8b060 85', '#e8b06000')));

// The gate

function gate(title: string, front = '') {
  const wall = rect(14, 80, 652, 1060, down('#d92038', '#f04a42 30', '#b81432'), 36);
  // Used as the filled roof and again as a clip for the tile lines. Those fan out from x 120 to
  // 560 at the top to x -12 to 692 at the foot, wider than the roof itself.
  const roof = 'M0 66 Q70 84 120 30 H560 Q610 84 680 66 Q668 112 620 112 H60 Q12 112 0 66Z';
  // `front` is painted before the cream panel, which begins at y 394. Whatever reaches lower is
  // hidden, and that is how the ingots of `honourGate`, whose bases lie near 398, seem to stand
  // behind it.
  return drawing(
    680,
    1140,
    clip(
      wall,
      wall +
        circle(340, 270, 260, radial('#ffd76a80', '#ffd76a00')) +
        all(12, i => group(`rotate(${i * 30} 340 270)`, path('M340 270 L310 -100 H370Z', '#ffe9a814'))) +
        waves(680, 1040, 5, 34) +
        rect(0, 1014, 680, 126, '#9c1028a6'),
    ) +
      rect(14, 80, 652, 1060, 'none', 36, outlined(goldLine, 4)) +
      front +
      rect(32, 394, 616, 620, cream, 24, outlined(goldLine, 4)) +
      path(roof, gold, outlined('#c97a10', 3)) +
      clip(
        path(roof, '#000'),
        stroke(times(23, i => `M${120 + i * 20} 30 L${-12 + i * 32} 116`).join(' '), '#c97a1080', 3),
      ) +
      rect(104, 18, 472, 18, gold, 9, outlined('#c97a10', 3)) +
      rect(196, 34, 288, 88, down('#b81432', darkRed), 18, outlined(goldLine, 5)) +
      text(340, 96, title, 50, '#ffeeb8', { rim: '#6a0820' }),
  );
}

export const envelopeGate = () => gate('公会红包');

/** With a heap of gold where the other has its three senders. */
export const honourGate = () =>
  gate(
    '红包榜',
    mirrored(
      340,
      swirl(110, 190, 1) +
        group('rotate(-20 240 380)', place(token(), 176, 190, 116)) +
        ingot(110, 372, 1.1) +
        ingot(210, 366, 1.4) +
        place(cash(), 96, 264, 44) +
        sparkle(200, 160, 12, '#fff3b8'),
    ) +
      place(token(), 274, 150, 132) +
      ingot(340, 348, 2.1),
  );

/**
 * Three ovals share the height 31 but have the widths 34, 22 and 8, which makes flat outlines read
 * as the ribs of a round body.
 */
export const lantern = () =>
  drawing(
    72,
    140,
    stroke('M36 0 V26 M36 92 V108', goldLine, 3) +
      rect(23, 22, 26, 74, gold, 4) +
      oval(36, 59, 34, 31, radial('#ffc27a', '#ff5a4f 60', '#d92038'), outlined(goldLine, 1.5)) +
      oval(36, 59, 22, 31, 'none', outlined('#ffd76a99', 1.5)) +
      oval(36, 59, 8, 31, 'none', outlined('#ffd76a99', 1.5)) +
      path('M32 106 h8 l4 32 h-16Z', gold),
  );

export const vacant = () =>
  drawing(96, 96, circle(48, 48, 42, '#9c1028a6', outlined('#ffd76a80', 3)) + ingot(48, 54, 0.5));

/**
 * The raised arm comes first so that the body covers its shoulder. It is stroked twice, 36 wide
 * and then 31, which leaves a rim of 2.5 like the outlines elsewhere. The near paw comes last, so
 * that it holds the envelope.
 */
export const luckyCat = () =>
  drawing(
    240,
    230,
    oval(120, 214, 96, 12, '#e8b06066') +
      stroke('M180 150 Q212 130 206 82', '#e8c8a8', 36) +
      stroke('M180 150 Q212 130 206 82', '#ffffff', 31) +
      circle(206, 82, 8, '#ffb3bd') +
      oval(120, 164, 68, 52, '#ffffff', outlined('#e8c8a8', 2.5)) +
      mirrored(
        120,
        path('M58 62 L60 10 104 34Z', '#ffffff', outlined('#e8c8a8', 2.5)) + path('M67 48 L68 24 90 36Z', '#ffb3bd'),
      ) +
      oval(120, 112, 56, 24, '#e0243a') +
      oval(120, 76, 70, 52, '#ffffff', outlined('#e8c8a8', 2.5)) +
      path('M132 26 q36 4 50 28 q-36 10 -50 -28Z', '#ffb866') +
      mirrored(120, stroke('M80 78 q12 -14 24 0 M120 90 q-6 12 -14 4', '#7a4420', 4) + oval(76, 94, 10, 6, '#ffb3bd')) +
      group('rotate(-8 120 176)', place(token(), 92, 138, 56)) +
      oval(84, 172, 17, 13, '#ffffff', outlined('#e8c8a8', 2.5)),
  );

/** On the HUD: it rests, and then shakes. */
export const button = () =>
  play([-50, -50, 100, 100], {
    idle: {
      ms: 2400,
      actors: [
        { piece: drawing(100, 100, circle(50, 50, 50, radial('#ffe9a8', '#ffd76a99 55', '#ffd76a00'))) },
        {
          piece: drawing(64, 84, place(token(), 0, 0, 64)),
          rotation: [8, -10, 14, -8, 12, 8].map((angle, i) => [i * 110, angle]),
        },
      ],
    },
  });
