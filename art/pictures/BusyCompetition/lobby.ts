/** The sky lobby in which the bosses wait for their duels, with the sun going down behind the city. */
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
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { fullFigure } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { trophy, wreath } from '../../honours';
import { fanned, golden } from '../../opponents';
import { deep, gloss } from '../../palette';
import { stranger } from '../../people';
import { skyline, stars } from '../../scenes';
import { all, bothSides, turned, twinkle } from '../../shapes';
import { star } from '../BusyCompetitionDuel/things';

/**
 * Width, middle and the height at which the floor meets the wall. Parts inside `centred` count x
 * from the middle, so that `bothSides` can mirror them about 0.
 */
const [width, middle, floorLine] = [1080, 540, 630];
const gilt = '#ffd76a';
const goldRim = outlined('#a8620a', 2.5);
const centred = (svg: string) => group(`translate(${middle} 0)`, svg);
/**
 * `turned` by 0 degrees serves as a plain shift. Scaling happens about the thing's own origin, so
 * what stands on y 0 keeps its foot at (x, y) at any scale.
 */
export const sized = (x: number, y: number, scale: number, svg: string) =>
  turned(x, y, 0, group(`scale(${scale})`, svg));
const shadow = (x: number, y: number, size: number) => oval(x, y, size, size / 5, radial('#24104f99', '#24104f00'));
/**
 * The 56 is half of the width of 112, which centres the figure on x.
 */
const standing = (look: Look, x: number, y: number) => place(fullFigure(look), x - 56, y - 218, 112);

/**
 * One view is painted across the full width and clipped by both arches, so the city runs on from
 * one window to the other. The frame is laid out around the middle instead: `arch(245)` lands on
 * 245 + 540 = 785, and its mirror image on 35. Moving one means moving the other.
 */
function windows() {
  // The stars and both skylines share this generator one after another, so a call added or moved
  // shifts what the later ones get.
  const next = random('lobby');
  // The radius is half of the span of 260, so the top is a true half circle that rises from y 250
  // to 120.
  const arch = (x: number) => `M${x} 590 V250 a130 130 0 0 1 260 0 V590Z`;
  const view =
    rect(0, 110, width, 480, down('#3a2a9a', '#a84fc0 35', '#ff8f9f 62', '#ffdf9a 85')) +
    stars(next, 30, 260) +
    circle(190, 420, 170, radial('#fff6cf', '#ffd9a066 45', '#ffd9a000')) +
    circle(190, 420, 46, '#fffbe6') +
    [oval(120, 310, 80, 9, '#ffd0d8a6'), oval(930, 290, 90, 10, '#ffd0d899'), oval(880, 330, 60, 7, '#ffe0d0a6')].join(
      '',
    ) +
    skyline(next, 590, 190, '#c070b8', null, 40, width) +
    skyline(next, 600, 140, '#6a3fa8', '#ffe9a8', 50, width);
  const drape =
    path(
      'M240 108 H330 C324 230 290 330 258 380 C276 450 280 540 276 612 H240Z',
      across('#8f1450', '#e8407f', '#a81a5a'),
    ) +
    stroke(
      'M268 120 C268 240 258 320 248 376 M298 120 C294 230 274 320 252 378 M252 392 Q262 500 258 606',
      '#6a0a4066',
      4,
    ) +
    rect(238, 374, 26, 12, golden, 6);
  // The second drape is the first with x turned into 750 - x, a mirror image about 375, the middle
  // of the arch.
  const frame =
    stroke(arch(245), gilt, 8) +
    stroke('M332 128 V590 M418 128 V590 M245 250 H505 M245 470 H505', '#ffe9a8b3', 3) +
    drape +
    group('translate(750 0) scale(-1 1)', drape);
  return clip(path(arch(35) + arch(785), '#000'), view) + centred(bothSides(frame));
}

/**
 * Takes the left edge of the shaft, not its middle. The flutes at 11, 22 and 33 divide its width
 * of 44 evenly; capital and foot reach out further on both sides.
 */
const column = (x: number) =>
  rect(x, 90, 44, 540, across('#9a7fd8', '#fff4ff 35', '#c9b0f0 70', '#7a5ac0')) +
  stroke(
    all(3, i => `M${x + 11 + i * 11} 120 V600`),
    '#6a45b833',
    2,
  ) +
  rect(x - 8, 86, 60, 26, golden, 6) +
  rect(x - 6, 600, 56, 16, golden, 4) +
  rect(x - 11, 614, 66, 24, down('#6a45b8', '#3a2278'), 3);

/**
 * The columns come after the windows and the niche because they cover the seams: those at 198 and
 * 506 flank the window that spans 245 to 505, and the inner pair hides the edges of the niche at
 * 200.
 */
const wall = () =>
  rect(0, 0, width, floorLine, down('#1f1150', '#4a2890 50', '#7a3fa8')) +
  windows() +
  centred(
    clip(
      rect(-200, 90, 400, 540, '#000'),
      rect(-200, 90, 400, 540, down('#24125a', '#6a2fa0')) +
        turned(
          0,
          600,
          0,
          fanned(15, 12, () => path('M0 0 L-22 -560 H22Z', down('#ffd76a00', '#ffd76a59'))),
        ) +
        circle(0, 540, 220, radial('#ffc0e080', '#ffc0e000')),
    ) + bothSides(column(198) + column(506)),
  ) +
  rect(0, 78, width, 12, golden);

/** Marble squares that run towards the board, with the light of the windows on them. */
function floor() {
  // Heights of the seams between the rows. The gaps grow from 38 to 174, which makes the squares
  // look nearer towards the bottom.
  const rows = [630, 668, 716, 776, 850, 942, 1056, 1196, 1370];
  // Sends the column lines to one vanishing point at x 0 and y 200. Column 3 lies at 3 * 430 / 6 =
  // 215 on the seam at 630, and at 498 on the one at 1196.
  const corner = (column: number, y: number) => `${((column * (y - 200)) / 6).toFixed(0)} ${y}`;
  const squares = rows.slice(1).flatMap((y, row) =>
    times(9, i => {
      // Takes every second column and shifts odd rows by one, which gives the chequer: row 0 fills
      // columns -9, -7 up to 7, row 1 fills -8, -6 up to 8.
      const column = 2 * i - 9 + (row % 2);
      return `M${corner(column, rows[row])} L${corner(column + 1, rows[row])} L${corner(column + 1, y)} L${corner(column, y)}Z`;
    }),
  );
  // Three patches of light, 86 apart like the glazing bars at 332 and 418. They spread from a
  // width of 76 at the wall to 116 at y 1080 while the nearest slides inwards from 250 to 174.
  const panes = times(3, i =>
    path(`M${250 + i * 86} 640 h76 L${290 + i * 128} 1080 h-116Z`, down('#ffe0b099', '#ffc0b040 55', '#ffc0b000')),
  );
  return (
    rect(0, floorLine, width, 650, down('#b88ad8', '#8f62cc 35', '#3f2388')) +
    centred(
      path(squares.join(''), down('#ffffff38', '#ffffff12')) +
        bothSides(panes.join('') + rect(200, 638, 42, 150, down('#ffffff59', '#ffffff00'))),
    ) +
    rect(0, floorLine, width, 26, down('#24104f66', '#24104f00'))
  );
}

/**
 * Layers the runner, its edges, the steps, the emblem and the ropes, in that order, all around x 0
 * so that one side can be mirrored.
 */
function carpet() {
  // The knob sits 62 above the foot. The rope is drawn apart from the posts, from (124, 628) to
  // (146, 700), just below the knobs at 622 and 694, so a post that moves must take its end of the
  // rope along.
  const post = (x: number, y: number) =>
    shadow(x, y, 22) +
    oval(x, y - 2, 13, 4.5, golden) +
    rect(x - 3, y - 58, 6, 56, across('#fff3b0', '#d98a10')) +
    circle(x, y - 62, 7, golden);
  // Steps go down by 22 but are 23 high, so they overlap by 1 and no gap shows. Each is 14 wider
  // on either side than the one above.
  const stair = (i: number) =>
    rect(-192 - i * 14, 590 + i * 22, 384 + i * 28, 23, down('#fff0ff', '#d9bff5 30', '#7a52c0 36', '#9a72d8'), 3) +
    rect(-84 - i * 5, 590 + i * 22, 168 + i * 10, 23, down('#ff7fa8', '#f04a86 30', '#a01450 36', '#c82868'));
  // Drawn as a full circle and pressed to 0.4 of its height when placed, so that it lies on the
  // floor: the radius of 290 becomes 116 from top to bottom half.
  const emblem =
    circle(0, 0, 290, radial('#7a35c0', '#4a1f98'), outlined(gilt, 10)) +
    circle(0, 0, 262, 'none', outlined('#ffd76a99', 4)) +
    fanned(24, 15, () => path('M0 -90 L-14 -200 L0 -248 L14 -200Z', '#ffd76a38')) +
    wreath(170) +
    star(104);
  return centred(
    path('M-98 654 H98 L224 1280 H-224Z', down('#f04a86', '#c02468 50', '#7a1250')) +
      bothSides(stroke('M88 656 L202 1280', gilt, 4)) +
      all(3, stair) +
      group('translate(0 1010) scale(1 0.4)', emblem) +
      bothSides(stroke('M124 628 Q132 690 146 700', '#ff5f8f', 5) + post(124, 684) + post(146, 756)),
  );
}

/** The bull of rising markets, on a pedestal. */
const bull =
  shadow(0, 52, 140) +
  rect(-98, 0, 196, 52, across('#2a1760', '#5a35a8', '#24144f'), 4) +
  rect(-106, -6, 212, 12, golden, 4) +
  text(0, 38, '牛气冲天', 24, '#ffe184') +
  stroke('M-66 -92 C-104 -100 -70 -140 -92 -152', '#e8a020', 6) +
  oval(-95, -156, 8, 11, golden, goldRim) +
  stroke('M-34 -56 L-30 -30 L-38 -12 M48 -56 L72 -40 L64 -26', '#c47a0c', 17) +
  path(
    'M-72 -78 C-72 -108 -40 -110 -12 -110 C10 -138 54 -136 68 -100 C72 -70 56 -54 44 -48 L46 -7 H26 L18 -46 Q-16 -42 -42 -52 L-62 -32 L-64 -7 H-84 L-82 -40 Q-70 -58 -72 -78Z',
    golden,
    goldRim,
  ) +
  stroke('M-56 -96 Q-36 -104 -14 -100 M2 -112 Q20 -126 38 -122', '#fffbe6', 4) +
  turned(
    68,
    -90,
    -12,
    bothSides(
      path('M14 -24 C38 -22 48 -36 42 -58 C62 -36 52 -8 22 -8Z', down('#ffffff', '#ffe184'), goldRim) +
        oval(32, 0, 11, 6, golden, goldRim),
    ) +
      path('M-25 -14 C-24 -34 24 -34 25 -14 L19 24 H-19Z', golden, goldRim) +
      oval(0, 24, 22, 15, down('#fff3b0', '#ffc23d'), goldRim) +
      bothSides(circle(11, -2, 3, '#6a3508') + stroke('M5 -6 L18 -12', '#6a3508', 3) + oval(8, 23, 2.5, 4, '#a8620a')),
  ) +
  twinkle(22, -132, 13);

/**
 * Stands on y 0, which lets `bar` stack glasses by their feet.
 */
const glass =
  path('M-11 -22 H11 Q11 -10 0 -10 Q-11 -10 -11 -22Z', down('#fffbe6', '#ffd24a')) +
  stroke('M0 -10 V0 M-6 0 H6', '#ffffff', 2);

/**
 * The barman comes before the counter, which hides his lower part. The glasses form a pyramid:
 * every row starts 12 further right and 23 higher, so row 0 begins at x -94 and row 1 at -82,
 * above the gap between two glasses.
 */
const bar = () =>
  shadow(0, 52, 150) +
  standing(stranger('barman', true, { outfit: 'smart', main: '#3a2f66', pose: 'wave', mood: 'laugh' }), 46, 40) +
  rect(-112, -44, 224, 96, across('#2a1760', '#6a3fb8', '#24144f'), 6) +
  stroke(
    all(10, i => `M${i * 22 - 99} -34 V44`),
    '#ffd76a4d',
    2,
  ) +
  rect(-112, 42, 224, 10, golden, 3) +
  rect(-122, -52, 244, 14, down('#ffffff', '#d9bff5'), 6) +
  [4, 3, 2, 1]
    .flatMap((count, row) => times(count, i => turned(-94 + row * 12 + i * 24, -53 - row * 23, 0, glass)))
    .join('') +
  twinkle(-44, -150, 10);

const armchair =
  shadow(0, 4, 92) +
  stroke('M-44 -14 V0 M44 -14 V0', gilt, 7) +
  rect(-50, -124, 100, 90, down('#5fd8d0', '#1a7f9a'), 34) +
  all(3, i => circle(i * 24 - 24, -92, 2.5, '#12587a')) +
  rect(-54, -54, 108, 42, down('#8ff0e0', '#1f8fa8 45', '#12587a'), 12) +
  bothSides(rect(42, -78, 26, 66, down('#7fe8dc', '#14688a'), 13));

/**
 * The pot is painted last because it covers the point at y -56 where the leaves meet. Odd leaves
 * reach 180, even ones 150.
 */
function palm(tone: string) {
  const leaf = (i: number) =>
    path(`M0 0 C-34 -50 -26 -120 0 ${-150 - (i % 2) * 30} C26 -120 34 -50 0 0Z`, down(tone, deep(tone, 0.6))) +
    stroke('M0 -10 V-136', '#ffffff30', 2);
  return (
    shadow(0, 0, 60) +
    turned(0, -56, 0, fanned(7, 21, leaf)) +
    path('M-36 -62 H36 L24 0 H-24Z', across('#d98a10', '#fff3b0 35', '#c47a0c'))
  );
}

/**
 * Paints from back to front. The dark band goes over the floor before the last palms, which
 * therefore keep their full colour; their feet at 1340 lie below the edge at 1280, so that it is
 * mostly leaves that show.
 */
export const lobby = () =>
  drawing(
    width,
    1280,
    wall() +
      floor() +
      carpet() +
      sized(176, 680, 1, bull) +
      sized(910, 690, 1, bar()) +
      centred(bothSides(sized(506, 820, 0.7, palm('#4fd8a0')) + sized(458, 960, 1, armchair))) +
      rect(0, 1040, width, 240, down('#1a0c4000', '#1a0c40b3')) +
      centred(bothSides(sized(520, 1340, 1.6, palm('#2a9f8f')))),
    { scale: 1.25 },
  );

/** It hangs from (100, 0). */
export function chandelier() {
  const tier = (count: number, y: number) =>
    all(count, i => {
      // Centres the row on 0: three drops hang at -18, 0 and 18.
      const x = (i - (count - 1) / 2) * 18;
      return path(`M${x} ${y} l6 14 l-6 16 l-6 -16Z`, down('#ffffff', '#ffd9a0'));
    }) + rect(-count * 9 - 2, y - 5, count * 18 + 4, 8, golden, 4);
  // The tiers are painted from the lowest up, because the drops, 30 long, hang over the rail
  // beneath: those from 168 end at 198, past the rail that starts at 187.
  return drawing(
    200,
    300,
    turned(
      100,
      0,
      0,
      circle(0, 196, 100, radial('#fff3b0b3', '#fff3b000')) +
        stroke('M0 0 V128 M-58 168 Q-10 160 0 126 Q10 160 58 168', gilt, 3) +
        [tier(3, 214), tier(5, 192), tier(7, 168), twinkle(-46, 196, 10), twinkle(34, 226, 8)].join(''),
    ),
  );
}

/** The countdown stands in its dark field, the player's record on the lines below. */
export const board = () =>
  drawing(
    380,
    330,
    turned(
      190,
      0,
      0,
      rect(-180, 34, 360, 290, down('#4a2fa0', '#1f1150'), 26, outlined(gilt, 5)) +
        rect(-128, 106, 256, 76, '#120930', 16, outlined('#7a5ad0', 2)) +
        bothSides(turned(152, 144, 0, star(13))) +
        all(3, i => rect(-164, 192 + i * 41, 328, 37, '#ffffff14', 10)) +
        bothSides(path('M100 18 H160 L146 40 L160 62 H100Z', gloss.rose[2], outlined(gilt, 2))) +
        rect(-118, 6, 236, 60, down(...gloss.rose), 18, outlined(gilt, 3)) +
        text(0, 50, '商海争霸', 38, '#fffbe6', { rim: '#8f1450' }),
    ),
  );

/** Something to tap, in a pool of light above its name. */
export const exhibit = (thing: string, name: string) =>
  drawing(
    150,
    170,
    circle(75, 72, 72, radial('#fff3b0b3', '#fff3b000')) +
      oval(75, 126, 58, 12, down('#ffffff', '#c9b0f0')) +
      turned(75, 126, 0, thing) +
      rect(15, 128, 120, 38, down('#6a3fd0', '#2f1878'), 14, outlined(gilt, 2.5)) +
      text(75, 156, name, 25, '#ffffff'),
  );

/**
 * Puts x 0 in the middle of the trophy and y 0 at 0.96 of `size` below its top, so a cup can be
 * stood on a point by its lower end.
 */
export const cup = (rank: number, size: number) => place(trophy(rank), -size / 2, -size * 0.96, size);

/**
 * The covers reach from about -44 to 44 around the book's own middle. The shift by -44 brings the
 * lower edge to about y 0, the level at which `exhibit` sets its things down.
 */
export const ruleBook = turned(
  0,
  -44,
  -8,
  rect(-32, -38, 70, 82, '#fff3e0', 6, outlined('#0d5a94', 2)) +
    rect(-36, -44, 68, 82, down(...gloss.sky), 7, outlined('#0d5a94', 2.5)) +
    rect(-36, -44, 12, 82, '#0d5a9466', 5) +
    text(4, 15, '?', 52, golden, { rim: '#0d5a94' }),
);
