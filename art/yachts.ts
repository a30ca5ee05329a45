/** Yachts from the side, their bows to the right; the water is at y = 284. */
import {
  across,
  circle,
  clip,
  type Drawing,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  rect,
  stroke,
} from './drawing';
import { all, twinkle } from './shapes';

const edge = outlined('#2b3a6b', 2.5);
const white = down('#ffffff', '#f4f7ff 55', '#c9d4ee');
const glass = down('#9fe6ff', '#2a6fc0 55', '#1b3a80');
const teak = down('#e0a565', '#96552a');
const brassTone = '#ffd76a';
/**
 * Flags pick their tone by index modulo 5, so the list has to keep five entries.
 */
const bunting = ['#ff5470', '#ffd76a', '#3fc1ff', '#ffffff', '#2fcf9a'];

/**
 * Fills the outline, lays the trim on it cut to the same outline, then draws the edge again on top
 * to cover the cut. Trims may therefore run past the shape, and many here do. Sails use it as well
 * as hulls.
 */
const hull = (d: string, fill: string, trim: string) =>
  path(d, fill) + clip(path(d, '#000'), trim) + path(d, 'none', edge);
/**
 * `x` is the centre of the first one, so 9 from 110 with a gap of 40 end at 430.
 */
const portholes = (x: number, y: number, n: number, gap: number) =>
  all(n, i => circle(x + i * gap, y, 6, radial('#fffbe0', '#ffd25e'), outlined('#2b3a6b', 2)));
/**
 * `y` is the deck, and the handrail runs 15 above it. Posts stand every 18 units from `x`, so a
 * width that is a multiple of 18 puts the last one right at the end: 90 gives six. `rise` is the
 * climb over the whole width, shared out among the posts: with 8 over 90, the third stands 3.2
 * higher. The width must be above 0.
 */
const rail = (x: number, y: number, width: number, tone = '#ffffff', rise = 0) =>
  stroke(`M${x} ${y - 15} l${width} ${-rise}`, tone, 2.5) +
  all(Math.floor(width / 18) + 1, i => stroke(`M${x + i * 18} ${y - (rise * i * 18) / width} v-15`, tone, 2));
/**
 * It streams to the left, away from the bows, from a hoist 17 units tall.
 */
const pennant = (x: number, y: number, tone: string) => path(`M${x} ${y} q-18 -3 -38 8 q20 1 38 9Z`, tone);
/**
 * A white ring under a dashed red one. The circumference is about 56.5 and a dash with its gap
 * takes 14.1, which gives four red parts and four white. Another radius needs other dashes.
 */
const buoy = (x: number, y: number) =>
  circle(x, y, 9, 'none', outlined('#ffffff', 6)) +
  circle(x, y, 9, 'none', `${outlined('#ff4d5e', 6)} stroke-dasharray="7 7.1"`);

/** A rope with small flags. */
const dressing = (x: number, y: number, dx: number, dy: number, n: number) =>
  stroke(`M${x} ${y} l${dx} ${dy}`, '#2b3a6b', 1.3) +
  all(n, i =>
    path(
      `M${x + (dx * (i + 0.5)) / n} ${y + (dy * (i + 0.5)) / n} l${dx / n / 1.6} ${dy / n / 1.6} l${-dx / n / 3.2} 14Z`,
      bunting[i % 5],
    ),
  );

/**
 * Parts go from back to front. The cabin covers the foot of the mast, and the hull covers the
 * lower edge of the cabin.
 */
function sloop() {
  // The sail spans 136 to 296, just short of the mast at 301. Its stripes are drawn from 120 to
  // 300 and cut by `hull`.
  const main = 'M296 16 Q200 96 136 212 H296Z';
  return (
    dressing(300, 12, -220, 222, 13) +
    hull(
      main,
      across('#dbe5fa', '#ffffff'),
      path('M120 176 L300 150 V170 L120 196Z', '#2f8fe8') + path('M120 150 L300 126 V136 L120 160Z', '#ff5470'),
    ) +
    stroke('M238 104 q12 -14 20 0 q8 -16 22 -6', '#2f8fe8', 4) +
    hull(
      'M308 22 Q470 70 516 216 Q410 186 316 214 Q344 120 308 22Z',
      across('#ffe27a', '#ff9a4d'),
      path('M308 22 Q410 110 420 220 H462 Q440 90 308 22Z', '#ffffffd9'),
    ) +
    stroke('M301 8 V236 M130 216 H301', '#7a4a26', 6) +
    path('M196 244 L212 224 H356 Q384 226 398 244Z', white, edge) +
    all(4, i => rect(224 + i * 36, 229, 26, 9, glass, 4)) +
    rail(440, 238, 90, '#ffffff', 8) +
    hull(
      'M72 240 Q330 248 548 226 Q516 272 462 288 H124 Q88 272 72 240Z',
      white,
      stroke('M60 250 Q330 258 548 236', '#c98a4c', 6) + rect(60, 274, 500, 16, '#1f5fb8'),
    ) +
    buoy(140, 258)
  );
}

/**
 * Built from the top deck down, each deck starting about 2 units above the foot of the one before,
 * which it hides. Moving one deck means moving its windows, its rail and the slanted reflections
 * too.
 */
const liner = () =>
  stroke('M266 92 L252 34 M236 56 H282', '#e8eefc', 7) +
  pennant(250, 26, '#8a5cf0') +
  [222, 306].map(x => rect(x - 5, 82, 10, 16, '#c9d4ee') + circle(x, 76, 13, white, edge)).join('') +
  path('M190 134 L204 96 H334 Q366 104 388 134Z', white, edge) +
  path('M232 124 L238 106 H334 Q352 112 362 124Z', glass) +
  rail(128, 134, 54) +
  path('M150 178 L160 142 H120 V132 H396 Q432 146 454 178Z', white, edge) +
  path('M186 168 L194 146 H392 Q412 154 424 168Z', glass) +
  rail(76, 178, 72) +
  path('M104 226 L112 186 H68 V176 H456 Q490 190 508 222Z', white, edge) +
  path('M136 212 L144 190 H452 Q468 198 478 212Z', glass) +
  all(7, i => stroke(`M${184 + i * 42} 190 l-7 22 M${228 + i * 26} 146 l-6 22`, '#ffffffb0', 2.5)) +
  rail(500, 212, 72, '#ffffff', 8) +
  hull(
    'M22 262 H44 L60 224 H340 Q470 220 588 200 Q556 262 500 288 H30Z',
    down('#4a4fc0', '#1c1f66'),
    stroke('M40 232 H340 Q470 228 590 208', '#ffffff', 9) + stroke('M20 274 H560', brassTone, 4),
  ) +
  portholes(110, 254, 9, 40) +
  twinkle(506, 244, 15, brassTone);

/**
 * Only the spray stays level. The rest is turned by 5 degrees about the stern at (120, 284), which
 * lifts the bow by roughly 40 units, so the coordinates in the group are those of a boat lying
 * flat.
 */
const racer = () =>
  path('M10 284 Q-4 210 56 196 Q30 228 62 246 Q50 226 78 222 L90 284Z', down('#ffffff', '#ffffff80')) +
  group(
    'rotate(-5 120 284)',
    path('M132 226 L104 158 H74 L68 146 H176 L182 158 H142 L196 226Z', down('#ff7a86', '#d41f45'), edge) +
      [222, 268].map(x => rect(x, 178, 24, 50, down('#fff3dc', '#e0b884'), 10, edge)).join('') +
      path('M296 222 L306 170 Q370 174 430 222Z', glass, edge) +
      stroke('M326 182 L320 208 M342 186 L338 204', '#ffffffb0', 4) +
      rect(52, 214, 46, 40, down('#56608c', '#232a4d'), 12, edge) +
      rect(66, 252, 16, 34, '#232a4d', 3) +
      hull(
        'M86 222 Q330 200 584 232 Q520 290 400 296 H96Z',
        down('#ff7a86', '#e0234a 50', '#96123a'),
        path('M80 250 Q330 226 580 242 L560 254 Q330 244 80 270Z', '#ffffff') +
          path('M150 216 h26 l-26 84 h-26Z M188 214 h12 l-26 84 h-12Z', brassTone) +
          stroke('M220 222 Q380 214 520 228', '#ffffff80', 4),
      ) +
      circle(330, 252, 21, '#ffffff', edge) +
      stroke('M321 242 H339 L327 263', '#d41f45', 5),
  );

/** A battened sail, standing on the deck. */
const lugSail = (x: number, top: number, width: number) => {
  // `x` is the mast: 0.7 of the width lies to its left and about 0.3 to its right. The foot is the
  // same for every sail, so `top` alone sets the height.
  const [left, foot] = [x - width * 0.7, 204];
  const shape = `M${x + width * 0.26} ${top + 26} L${left + width * 0.24} ${top} Q${left - 18} ${(top + foot) / 2} ${left} ${foot} H${x + width * 0.3}Z`;
  // Both ends lie outside the sail, and `hull` trims them. The left ends are spread over the full
  // height, the right ends over 30 units less, so the battens flatten on the way down: with `top`
  // 20 the first drops about 34 units and the last about 14.
  const battens = all(5, i =>
    stroke(
      `M${left - 20} ${top + ((i + 0.7) * (foot - top)) / 6} L${x + width} ${top + 30 + ((i + 1) * (foot - top - 30)) / 6}`,
      '#ffd76ac0',
      3,
    ),
  );
  // The mast comes first and shows only above and below the sail. It reaches 246, below the deck,
  // so a hull must be drawn after it to hide its foot.
  return (
    stroke(`M${x} ${top - 8} V246`, '#5a2f14', 6) +
    pennant(x, top - 12, brassTone) +
    hull(shape, across('#b8162e', '#ff6a4a'), battens)
  );
};

/**
 * The sails come before the hull, which covers the masts. The pupil of the painted eye sits 3
 * units right of its centre, so it looks ahead. The lanterns go on last, over both ends of the
 * hull.
 */
const junk = () =>
  lugSail(190, 76, 96) +
  lugSail(340, 20, 156) +
  lugSail(474, 80, 104) +
  rect(66, 178, 80, 44, '#c2282f', 0, edge) +
  all(3, i => rect(75 + i * 23, 188, 16, 18, '#ffe9a0', 2)) +
  path('M44 170 Q70 176 82 152 H130 Q142 176 168 170 L156 184 H56Z', down('#3fd0b0', '#12796a'), edge) +
  rail(200, 240, 234, '#c2282f') +
  hull(
    'M34 200 Q110 218 170 222 L184 238 H440 Q520 232 572 196 Q552 266 484 288 H126 Q54 266 34 200Z',
    teak,
    stroke('M30 214 Q150 254 300 250 Q500 254 576 210', '#c2282f', 12) +
      stroke('M40 240 Q150 270 300 267 Q500 270 570 240 M80 280 H540', '#6b3a1a', 2) +
      all(9, i => circle(170 + i * 34, 250, 3, brassTone)),
  ) +
  oval(508, 254, 14, 9, '#ffffff', edge) +
  circle(511, 254, 5, '#1c1145') +
  [
    [40, 188],
    [570, 214],
  ]
    .map(([x, y]) => oval(x, y, 10, 12, radial('#ffd76a', '#ff3b3b'), outlined(brassTone, 2)))
    .join('');

/**
 * One window for each 36 units and one awning scallop for each 18, plus one more. The awning
 * starts 9 units early and so overhangs both sides. A width that is a multiple of 36 gives an odd
 * number of scallops, with the same colour at both ends: 288 makes 8 windows and 17 scallops.
 */
const saloon = (x: number, y: number, width: number) =>
  rect(x, y, width, 46, down('#fffaf0', '#f0dcc0'), 0, edge) +
  all(Math.floor(width / 36), i =>
    path(
      `M${x + 12 + i * 36} ${y + 38} v-14 a9 9 0 0 1 18 0 v14Z`,
      down('#fff3b0', '#ffab3d'),
      outlined('#96552a', 1.5),
    ),
  ) +
  all(Math.floor(width / 18) + 1, i =>
    path(`M${x - 9 + i * 18} ${y - 6} h18 v10 a9 7 0 0 1 -18 0Z`, i % 2 ? '#ffffff' : '#ff5f92'),
  );

/**
 * Smoke lies behind the funnels, its puffs growing as they drift left and up. The upper saloon
 * hides the feet of the funnels, and the awning of the lower one hides the seam between the two.
 * The paddle wheel follows the hull because it turns outside it: twelve paddles at steps of 30
 * degrees around (100, 232).
 */
const steamer = () =>
  all(4, i => circle(338 - i * 30, 38 - i * 5, 11 + i * 3, '#ffffffb0')) +
  [356, 402]
    .map(
      x =>
        rect(x, 56, 24, 104, across('#56608c', '#232a4d'), 0, edge) +
        path(`M${x} 60 l-7 -18 l12 7 l7 -10 l7 10 l12 -7 l-7 18Z`, brassTone, edge) +
        rect(x, 84, 24, 8, '#ff5f92'),
    )
    .join('') +
  dressing(426, 66, 134, 150, 8) +
  rect(236, 112, 76, 46, white, 0, edge) +
  rect(246, 121, 56, 20, glass, 3) +
  path('M224 114 Q274 80 324 114Z', '#2fb8a8', edge) +
  saloon(172, 158, 288) +
  saloon(140, 204, 360) +
  rail(506, 248, 54) +
  hull('M100 250 H510 L576 238 Q556 278 516 288 H112Z', down('#4fd8c4', '#127f80'), rect(90, 260, 500, 6, '#ffffff')) +
  circle(100, 232, 56, '#7a1f3a40', outlined('#e0234a', 8)) +
  all(12, i =>
    group(
      `translate(100 232) rotate(${i * 30})`,
      rect(-2, -56, 4, 56, '#e0234a') + rect(-6, -66, 12, 18, '#ffffff', 2, outlined('#e0234a', 2)),
    ),
  ) +
  circle(100, 232, 13, brassTone, edge) +
  buoy(470, 268);

/**
 * Its place is fixed: the skids at 196 rest just above the flat after deck of `explorer`, which
 * lies at 200 from 34 to 200 across. If that deck moves, this has to move with it.
 */
const helicopter = () =>
  stroke('M64 146 H176 M120 146 V156 M98 196 H150 M110 186 V196 M138 186 V196', '#2b3a6b', 3.5) +
  path('M104 164 L58 164 L50 152 H44 L50 174 L104 180Z', '#ffab1f', edge) +
  oval(124, 172, 30, 17, down('#ffe27a', '#ff9a1f'), edge) +
  path('M128 159 Q148 160 151 174 H128Z', glass);

/**
 * The glowing band and the pale facet at the bow both run past the outline and rely on `hull` to
 * cut them.
 */
const explorer = () =>
  path('M268 112 L240 44 H262 L322 112Z', down('#ffffff', '#aab6dc'), edge) +
  stroke('M226 66 H292', '#2b3a6b', 4) +
  path('M226 160 L250 108 H372 L446 160Z', down('#56608c', '#232a4d'), edge) +
  path('M276 146 L288 120 H368 L406 146Z', across('#7fffd4', '#5fb0ff', '#c48aff')) +
  helicopter() +
  path('M190 214 L214 156 H448 L516 214Z', white, edge) +
  path('M232 194 L244 170 H442 L470 194Z', glass) +
  hull(
    'M34 200 H200 L220 210 H500 L530 216 L590 288 H62Z',
    down('#4a5488', '#161a3a'),
    path('M30 228 H420 L446 246 H570 V252 H442 L416 234 H30Z', across('#7fffd4', '#5fb0ff', '#e08aff')) +
      path('M500 210 L470 290 H600 V210Z', '#ffffff1f'),
  ) +
  all(6, i => path(`M${110 + i * 50} 250 h36 l-6 13 h-36Z`, '#bff6ff'));

/**
 * The order is the numbering: id 1 is the sloop and id 6 the explorer. Add new ones at the end,
 * though a longer list also changes what ids above six show.
 */
const shapes = [sloop, liner, racer, junk, steamer, explorer];

const shadow = oval(300, 294, 296, 24, radial('#0a3a80b0', '#0a3a8000'));
/**
 * Each repeat moves 60 units right and returns to the same height, so nine make 540, the distance
 * the closing curve runs back. Change the count and that curve must change too.
 */
const foam =
  path(
    `M30 286 ${'q15 -11 30 -2 t30 2 '.repeat(9)} q-270 22 -540 0Z`,
    across('#ffffff40', '#ffffff 15', '#ffffff 85', '#ffffff60'),
  ) + stroke('M70 306 h70 M190 311 h110 M350 309 h60 M450 304 h80', '#ffffff90', 3);

/**
 * The foam goes on last to cover the waterline, so the boat seems to lie in the water. Ids start
 * at 1 and wrap around: 7 shows the sloop again. They must be positive whole numbers, as 0 would
 * give index -1, where there is no function to call.
 */
export const yacht = (id: number): Drawing =>
  drawing(600, 320, shadow + shapes[(id - 1) % shapes.length]() + foam, { scale: 1.5 });
