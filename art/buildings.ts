/** The houses of the city and the rooms of the company. */
import {
  circle,
  type Drawing,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  random,
  rect,
  stroke,
  text,
  times,
} from './drawing';
import { deep, mix, shade, veil } from './palette';
import { all, halo } from './shapes';

/**
 * Sizes may be left out. `windowsOf` and `building` then both assume 180 × 360, and `billboard`
 * 390 × 520. The first two must agree, or the panes no longer fit the walls.
 */
export interface Building {
  name: string;
  /**
   * The tone with the lights on. The darker one for a closed house is worked out by `dim` and
   * isn't stored.
   */
  wall: string;
  roof: string;
  /**
   * More than a sign: 'placard' switches to the billboard tower, and the name is part of the seed
   * for the windows, so a new icon also changes who is in.
   */
  icon: string;
  /**
   * A new crown needs an entry in `crownHeights` too, which the type enforces. `beacons` and
   * `turning` are optional extras.
   */
  crown: keyof typeof crowns;
  width?: number;
  /**
   * Counts the crown as well, so a taller crown leaves less wall and fewer rows of windows.
   */
  height?: number;
}

/** By the ids of the main screen's rows. */
export const buildings: Record<number, Building> = {
  23: { name: '商城', wall: '#ff8fb8', roof: '#ff4f8f', icon: 'shopping-bags', crown: 'bow' },
  24: { name: '排行', wall: '#7f7bf0', roof: '#ffc23d', icon: 'bar-chart', crown: 'podium' },
  27: { name: '公会', wall: '#f58f72', roof: '#d9486a', icon: 'guild-banner', crown: 'castle' },
  41: { name: '推荐位', wall: '#8f6bf0', roof: '#ff5fa2', icon: 'placard', crown: 'cap', height: 420 },
  42: { name: '交易所', wall: '#5f8bea', roof: '#e9e4ff', icon: 'balance-scale', crown: 'temple' },
  43: { name: '豪车', wall: '#5a4aa8', roof: '#3fd0e0', icon: 'racing-car', crown: 'hall', width: 320, height: 280 },
  44: { name: '部门', wall: '#4f8fe0', roof: '#ffd76a', icon: 'office-building', crown: 'steps', height: 460 },
  45: { name: '培训', wall: '#eba860', roof: '#b8507a', icon: 'graduation-cap', crown: 'clock' },
  46: { name: '才艺', wall: '#e579b5', roof: '#9a4fd8', icon: 'performing-arts', crown: 'theatre' },
  47: { name: '跨服', wall: '#4fb3a8', roof: '#8fe8ff', icon: 'globe-with-meridians', crown: 'globe' },
  48: { name: '彩票', wall: '#6a5ad0', roof: '#ff7fb0', icon: 'tiger-face', crown: 'pagoda' },
  62: { name: '回收', wall: '#8fc96a', roof: '#d9774a', icon: 'recycling-symbol', crown: 'mill' },
  76: { name: '神秘商店', wall: '#5b3fb0', roof: '#b04fe0', icon: 'crystal-ball', crown: 'tent' },
  50: { name: '游艇', wall: '#f4efff', roof: '#e0567f', icon: 'motor-boat', crown: 'lighthouse', height: 270 },
};

/**
 * Its length, six, is written out in the remainders below and must change with them.
 */
const others = ['#8f6bf0', '#5f8bea', '#f08fc0', '#62c2b4', '#f2b46a', '#6fb4e8'];
/**
 * Ids without a row get a house worked out from the number, so the same id gives the same house.
 * Id 10 takes wall 10 % 6 = 4, roof 12 % 6 = 0 and height 300 + 2 × 40 = 380. The shift of 2 keeps
 * wall and roof from sharing a tone. `name` counts only here; a house with a row keeps its own.
 * Ids must be whole and not negative, or the tones are undefined.
 */
export const buildingOf = (id: number, name = ''): Building =>
  buildings[id] ?? {
    name,
    wall: others[id % 6],
    roof: deep(others[(id + 2) % 6], 0.15),
    icon: 'star',
    crown: 'cap',
    height: 300 + (id % 4) * 40,
  };

/**
 * What the crowns and the shopfront are painted with. `wall` and `roof` arrive already dimmed when
 * the house is closed, so the painters switch only their own fixed colours by `lit` and must not
 * dim these again.
 */
interface Paint {
  wall: string;
  roof: string;
  /** The colour of its lights; `lit` says whether they are on. */
  light: string;
  lit: boolean;
}

/**
 * `y` is the foot and the lamp sits at `y - high`. The halo goes under the lamp, and only when
 * lit.
 */
const pole = (x: number, y: number, high: number, { lit, wall }: Paint) =>
  stroke(`M${x} ${y} V${y - high}`, deep(wall, 0.35), 5) +
  (lit ? halo(x, y - high, 20, '#ff5f7f', 0.75) : '') +
  circle(x, y - high, 5, lit ? '#ff7f97' : '#8a5a80');

/** What makes a house known from afar; `y` is where the walls begin. */
const crowns = {
  // Crowns paint upwards from `y`, which `building` sets to their entry in `crownHeights`. This
  // one rises 18 of its 24 and also reaches 20 down over the wall, so no seam shows.
  cap: (w: number, y: number, { roof }: Paint) =>
    path(`M4 ${y + 20} Q4 ${y - 18} 36 ${y - 18} H${w - 36} Q${w - 4} ${y - 18} ${w - 4} ${y + 20}Z`, roofPaint(roof)) +
    stroke(`M30 ${y - 8} H${w - 30}`, '#ffffff66', 4),
  /** Two storeys of swept eaves. */
  pagoda: (w: number, y: number, { roof, wall, lit }: Paint) => {
    // `half` is half the width at the foot, `foot` the lowest line and `high` the rise. The flat
    // top is 62% as wide as the foot, and the curve between them gives the sweep.
    const eaves = (half: number, foot: number, high: number) =>
      path(
        `M${w / 2 - half} ${foot} Q${w / 2 - half * 0.72} ${foot - 8} ${w / 2 - half * 0.62} ${foot - high} H${w / 2 + half * 0.62} Q${w / 2 + half * 0.72} ${foot - 8} ${w / 2 + half} ${foot}Z`,
        roofPaint(roof),
      );
    // The upper storey comes first, so that the lower eaves cover its foot and the upper eaves its
    // top edge. The ball ends at y - 121, within the 124 set aside for this crown.
    return (
      rect(w * 0.24, y - 56, w * 0.52, 60, down(shade(wall, 0.2), wall)) +
      all(3, i => rect(w * (0.31 + i * 0.15), y - 42, w * 0.09, 24, lit ? '#fff0b8' : '#3d3478', 4)) +
      eaves(w / 2 + 12, y + 16, 36) +
      eaves(w * 0.42, y - 48, 40) +
      stroke(`M${w / 2} ${y - 86} V${y - 112}`, deep(roof, 0.3), 5) +
      circle(w / 2, y - 112, 9, lit ? down('#fffbe0', '#ffc23d') : '#9a8cc0')
    );
  },
  /** A school with its clock. */
  clock: (w: number, y: number, { roof, wall, lit, light }: Paint) =>
    path(`M0 ${y + 12} L${w / 2} ${y - 50} L${w} ${y + 12}Z`, roofPaint(roof)) +
    rect(w / 2 - 30, y - 78, 60, 84, down(shade(wall, 0.2), wall), 6) +
    path(`M${w / 2 - 40} ${y - 74} L${w / 2} ${y - 116} L${w / 2 + 40} ${y - 74}Z`, roofPaint(roof)) +
    (lit ? halo(w / 2, y - 44, 40, light, 0.75) : '') +
    circle(w / 2, y - 44, 21, lit ? '#fffbe6' : '#a99cc9', edged(deep(roof, 0.2), 4)) +
    stroke(`M${w / 2} ${y - 44} V${y - 57} M${w / 2} ${y - 44} l9 5`, '#5b3a7a', 3.5),
  /** A glass hall, low and wide. */
  hall: (w: number, y: number, { roof, lit }: Paint) =>
    path(`M0 ${y + 14} Q${w / 2} ${y - 62} ${w} ${y + 14} V${y + 24} H0Z`, down(shade(roof, 0.25), deep(roof, 0.35))) +
    stroke(`M8 ${y + 12} Q${w / 2} ${y - 56} ${w - 8} ${y + 12}`, lit ? '#d8fbff' : '#ffffff4d', 5),
  /** A tower that grows narrower, with a star on top. */
  steps: (w: number, y: number, paint: Paint) => {
    // Kept whole, since `pole` wants the entire paint and not just these two.
    const { wall, lit } = paint;
    // The star is painted after the pole and hides the lamp at its tip, leaving the red halo to
    // shine from behind. The star's centre lies 138 above the wall, and 166 - 138 = 28 is the
    // place `beacons` gives for this crown, so move both together.
    return (
      rect(w * 0.16, y - 52, w * 0.68, 60, down(shade(wall, 0.16), wall), 8) +
      rect(w * 0.3, y - 96, w * 0.4, 50, down(shade(wall, 0.24), wall), 8) +
      all(5, i => rect(w * 0.2 + i * w * 0.125, y - 36, w * 0.08, 26, lit ? '#fff0b8' : '#3d3478', 4)) +
      pole(w / 2, y - 94, 34, paint) +
      path(starLine(w / 2, y - 138, 24), lit ? down('#fffbe0', '#ffc23d') : '#9a8cc0') +
      rect(6, y - 4, w - 12, 14, shade(wall, 0.3), 7)
    );
  },
  /** A castle with flags. */
  castle: (w: number, y: number, { wall, roof, lit }: Paint) =>
    all(7, i => rect(8 + (i * (w - 16)) / 7, y - 22, (w - 16) / 7 - 9, 34, wall, 4)) +
    [16, w - 16]
      .map(
        x =>
          rect(x - 20, y - 52, 40, 84, down(shade(wall, 0.16), wall), 6) +
          path(`M${x - 26} ${y - 48} L${x} ${y - 94} L${x + 26} ${y - 48}Z`, roofPaint(roof)) +
          stroke(`M${x} ${y - 92} V${y - 122}`, deep(wall, 0.4), 4) +
          path(`M${x} ${y - 122} q15 -7 28 1 q-9 7 -28 17z`, lit ? '#ffd76a' : '#6f62a8'),
      )
      .join(''),
  /** Columns and a gable. */
  temple: (w: number, y: number, { roof, lit }: Paint) =>
    path(`M-2 ${y + 4} L${w / 2} ${y - 54} L${w + 2} ${y + 4}Z`, down(shade(roof, 0.6), deep(roof, 0.16))) +
    circle(w / 2, y - 19, 13, lit ? '#ffd76a' : '#a99cc9', edged('#ffffff', 3)) +
    rect(0, y, w, 15, deep(roof, 0.08), 4),
  /** An arch of bulbs. */
  theatre: (w: number, y: number, { roof, lit, light }: Paint) =>
    path(`M4 ${y + 26} V${y - 4} A${w / 2 - 4} 66 0 0 1 ${w - 4} ${y - 4} V${y + 26}Z`, roofPaint(roof)) +
    all(11, i => {
      // Runs from half a turn at the left end to 0 at the right, in ten equal steps for eleven
      // bulbs.
      const a = Math.PI * (1 - i / 10);
      // The bulbs follow a half ellipse just inside the arch. With w 180 the first lies at (17, y
      // - 2) and the sixth at the top, (90, y - 55). The sine is subtracted because y grows
      // downwards.
      const [x, by] = [w / 2 + Math.cos(a) * (w / 2 - 17), y - 2 - Math.sin(a) * 53];
      return (lit ? halo(x, by, 13, light, 0.75) : '') + circle(x, by, 5, lit ? '#fff6cf' : '#8f78c0');
    }),
  /** A terminal with a globe. */
  globe: (w: number, y: number, { wall, lit }: Paint) =>
    rect(w / 2 - 34, y - 24, 68, 30, deep(wall, 0.1), 6) +
    circle(w / 2, y - 64, 42, lit ? down('#d8fbff', '#3fb8e8') : '#6f7fb0') +
    stroke(
      `M${w / 2 - 42} ${y - 64} H${w / 2 + 42} M${w / 2} ${y - 106} V${y - 22} M${w / 2 - 36} ${y - 86} Q${w / 2} ${y - 74} ${w / 2 + 36} ${y - 86} M${w / 2 - 36} ${y - 42} Q${w / 2} ${y - 54} ${w / 2 + 36} ${y - 42}`,
      '#ffffffa6',
      3,
    ) +
    `<ellipse cx="${w / 2}" cy="${y - 64}" rx="20" ry="42" fill="none" stroke="#ffffffa6" stroke-width="3"/>` +
    rect(4, y - 2, w - 8, 16, shade(wall, 0.3), 8),
  /** Wrapped like a present. */
  bow: (w: number, y: number, { roof, lit }: Paint) => {
    // Closed, the ribbon turns a dull violet, and its edge is derived from it, so the two stay
    // matched.
    const [x, ribbon] = [w / 2, lit ? '#fff2b0' : '#8d80c0'];
    const edge = edged(deep(ribbon, 0.25), 3);
    // `side` is -1 or 1 and flips the sideways offsets, so one path serves for both loops.
    const loop = (side: number) =>
      path(
        `M${x} ${y - 24} C${x + side * 30} ${y - 84} ${x + side * 92} ${y - 66} ${x + side * 62} ${y - 28} Q${x + side * 40} ${y - 12} ${x} ${y - 24}Z`,
        ribbon,
        edge,
      );
    // The knot comes last, to cover the point at y - 24 where both loops start and end.
    return (
      rect(0, y - 14, w, 34, roofPaint(roof), 12) +
      rect(x - 13, y - 14, 26, 34, ribbon) +
      loop(-1) +
      loop(1) +
      circle(x, y - 26, 14, ribbon, edge)
    );
  },
  /** Three steps, with the cup on the highest. */
  podium: (w: number, y: number, { roof, wall, lit, light }: Paint) => {
    // `at` is the distance from the middle and `high` the rise above the wall. The block goes 8
    // further down, where the bar painted last hides its lower edge.
    const step = (at: number, high: number, n: number) =>
      rect(w / 2 + at - 27, y - high, 54, high + 8, down(shade(roof, 0.3), deep(roof, 0.1)), 6) +
      text(w / 2 + at, y - high + 27, String(n), 24, lit ? '#ffffff' : '#8d80c0', { rim: deep(wall, 0.3) });
    // The winner's step is 54 wide and overlaps its neighbours by 2 on either side, so it is
    // painted after them. The cup is an icon with colours of its own that can't be dimmed here; a
    // closed house shows a plain star instead.
    return (
      (lit ? halo(w / 2, y - 92, 46, light, 0.75) : '') +
      step(-52, 32, 2) +
      step(52, 24, 3) +
      step(0, 46, 1) +
      (lit ? icon('trophy', w / 2 - 33, y - 114, 66) : path(starLine(w / 2, y - 74, 24), '#8d80c0')) +
      rect(4, y - 4, w - 8, 16, shade(wall, 0.3), 8)
    );
  },
  /** A striped tent under the moon. */
  tent: (w: number, y: number, { roof, lit, light }: Paint) => {
    // The poles of the tent meet at `top`. The halo of the moon is centred 22 above that, 106 over
    // the wall, and 128 - 106 = 22 is the height given in `beacons`.
    const [x, top] = [w / 2, y - 84];
    // One stripe's right edge and the next one's left edge come from the same formula, so the
    // stripes meet without gaps.
    const stripes = times(6, i => {
      // The left and right foot of the stripe: with w 180, stripe 2 goes from 60 to 90.
      const [from, to] = [i, i + 1].map(at => (w * at) / 6);
      return path(
        `M${x} ${top} Q${(x + from) / 2} ${y - 24} ${from} ${y + 10} H${to} Q${(x + to) / 2} ${y - 24} ${x} ${top}Z`,
        i % 2 ? (lit ? '#ffe9f7' : '#a99cc9') : roof,
      );
    });
    // The moon is painted before the stripes and so stands behind the tent. The scallops swap the
    // colours: where a stripe has the roof's tone, its scallop is light, and the other way round.
    return (
      (lit ? halo(x, top - 22, 40, light, 0.75) : '') +
      path(`M${x + 4} ${top - 42} a21 21 0 1 0 16 30 a18 18 0 0 1 -16 -30z`, lit ? '#ffe9a8' : '#8d80c0') +
      stripes.join('') +
      all(6, i =>
        path(
          `M${(w * i) / 6} ${y + 8} h${w / 6} v8 a${w / 12} ${w / 12} 0 0 1 ${-w / 6} 0z`,
          i % 2 ? roof : lit ? '#ffe9f7' : '#a99cc9',
        ),
      )
    );
  },
  /** A mill; its sails turn. */
  mill: (w: number, y: number, { roof, wall }: Paint) =>
    path(
      `M${w / 2 - 44} ${y + 10} L${w / 2 - 32} ${y - 66} H${w / 2 + 32} L${w / 2 + 44} ${y + 10}Z`,
      down(shade(wall, 0.3), wall),
    ) +
    path(`M${w / 2 - 42} ${y - 62} Q${w / 2} ${y - 128} ${w / 2 + 42} ${y - 62}Z`, roofPaint(roof)) +
    rect(4, y - 2, w - 8, 16, roof, 8),
  /** A boathouse with its lighthouse. */
  lighthouse: (w: number, y: number, { roof, lit }: Paint) =>
    path(`M-2 ${y + 16} L${w * 0.4} ${y - 34} L${w * 0.82} ${y + 16}Z`, roofPaint(roof)) +
    path(
      `M${w - 56} ${y + 60} L${w - 47} ${y - 84} H${w - 13} L${w - 4} ${y + 60}Z`,
      lit ? down('#ffffff', '#e0d6f5') : '#7d74b8',
    ) +
    [0, 1]
      .map(i => path(`M${w - 49 - i * 3} ${y - 54 + i * 52} H${w - 11 + i * 3} l1.6 26 H${w - 50.6 - i * 3}Z`, roof))
      .join('') +
    rect(w - 45, y - 112, 30, 30, lit ? '#fffbe0' : '#6f7fb0', 4, edged(deep(roof, 0.3), 4)) +
    path(`M${w - 52} ${y - 110} L${w - 30} ${y - 134} L${w - 8} ${y - 110}Z`, roofPaint(roof)),
};

/**
 * The crowns above use this and `starLine` before they are declared. That works because they run
 * only when a house is drawn, after the module has loaded; calling a crown at the top level above
 * this line would throw.
 */
const roofPaint = (roof: string) => down(shade(roof, 0.3), roof, deep(roof, 0.15));
/**
 * Gives path data for `path`, not a finished shape. Ten points lie 36 degrees apart, beginning at
 * the top, with the odd ones drawn in to 0.45 of the radius: for r 24 they alternate between 24
 * and 10.8.
 */
const starLine = (x: number, y: number, r: number) =>
  `M${times(10, i => {
    const a = (i * Math.PI) / 5 - Math.PI / 2;
    const d = i % 2 ? r * 0.45 : r;
    return `${(x + Math.cos(a) * d).toFixed(1)} ${(y + Math.sin(a) * d).toFixed(1)}`;
  }).join('L')}Z`;

/** How much of a house's height its crown takes. */
const crownHeights: Record<keyof typeof crowns, number> = {
  cap: 24,
  pagoda: 124,
  clock: 120,
  hall: 40,
  steps: 166,
  castle: 126,
  temple: 56,
  theatre: 66,
  globe: 110,
  lighthouse: 136,
  bow: 78,
  podium: 116,
  tent: 128,
  mill: 124,
};

/** The light on top of a house, which the city makes shine: its place below the top, seen from the middle, and size. */
export const beacons: Partial<Record<keyof typeof crowns, [x: number, y: number, size: number, tone: string]>> = {
  pagoda: [0, 26, 170, '#ffe9a8'],
  clock: [0, 76, 120, '#ffe9a8'],
  steps: [0, 28, 170, '#ffe08a'],
  globe: [0, 46, 200, '#8fe8ff'],
  lighthouse: [55, 38, 190, '#ffe9a8'],
  tent: [0, 22, 150, '#ffe9a8'],
  podium: [0, 36, 170, '#ffe08a'],
};

/** What turns on top of a house: its place below the top, in the middle. */
export const turning: Partial<Record<keyof typeof crowns, { y: number; drawing: Drawing }>> = {
  mill: {
    y: 62,
    drawing: drawing(
      150,
      150,
      all(4, i =>
        group(
          `rotate(${i * 90 + 20} 75 75)`,
          rect(72, 6, 6, 70, '#7a4a36', 2) +
            rect(78, 8, 22, 52, '#fff6e0', 3, edged('#d9a26a', 3)) +
            stroke('M80 25 H99 M80 42 H99', '#d9a26a', 2.5),
        ),
      ) + circle(75, 75, 9, '#ffd76a', edged('#7a4a36', 4)),
    ),
  },
};

/**
 * Shared by the lit panes, the dark ones and the loose window, so that they cover one another
 * exactly. The grid in `windowsOf`, 42 × 46, is written separately and leaves gaps of 14 between
 * panes.
 */
const pane = { width: 28, height: 32 };
/**
 * The pale strip on the lowest 5 lies within the pane, so the outer size stays the same as that of
 * a dark one.
 */
const litPane = (x: number, y: number) =>
  rect(x, y, pane.width, pane.height, down('#fffbe0', '#ffd27f'), 7) +
  rect(x, y + pane.height - 5, pane.width, 5, '#ffffff80', 2);
/** A window on its own; some go on and off. */
export const windowPiece = drawing(pane.width, pane.height, litPane(0, 0));

/** The windows of a house, and whether someone is in; the same at every drawing. */
export function windowsOf({ crown, icon: sign, width: w = 180, height: h = 360 }: Building) {
  // The billboard paints panes of its own, at fixed places.
  if (sign === 'placard') return [];
  // The seed is text such as 'tiger-face180'. Houses with the same icon and width draw the same
  // sequence, whatever their names.
  const next = random(sign + w);
  // The first row starts 26 below the top of the wall.
  const top = crownHeights[crown] + 26;
  // Keeps 20 free on either side: a house 180 wide has room for 140 / 42, so 3 columns.
  const columns = Math.floor((w - 40) / 42);
  // The 7 is half the gap of 14 between panes. Without it the block would sit too far left, as the
  // last column brings an empty gap along: at 180 the panes run from 34 to 146, with 34 left over
  // on both sides.
  const left = (w - columns * 42) / 2 + 7;
  // The lowest 190 belong to the shopfront and its sign. A house of 360 with a cap has 360 - 50 -
  // 190 = 120, so 2 rows. Low houses come out below zero, such as the lighthouse with 270 - 162 -
  // 190 = -82, and the `max` turns that into none.
  const rows = Math.max(0, Math.floor((h - top - 190) / 46));
  // Filled row by row, with one draw for each window. The order matters: drawing more or fewer
  // numbers would change who is in for the windows that follow.
  return times(rows * columns, i => ({
    x: left + (i % columns) * 42,
    y: top + Math.floor(i / columns) * 46,
    isLit: next() > 0.28,
  }));
}

/** The house of recommendations: a tower around a large screen, which the game fills, with the holder's name above. */
const billboard = ({ width: w = 390, height: h = 520, ...house }: Building, lit: boolean) => {
  // Receives the house itself and not a finished paint, so it has to dim the tones on its own.
  const wall = lit ? house.wall : dim(house.wall);
  const roof = lit ? house.roof : dim(house.roof);
  // Fixed numbers that fit the width of 390: 88 + 214 + 88. At another width the screen would no
  // longer be in the middle.
  const frame = { x: 88, y: 51, width: 214, height: 280 };
  // Eleven bulbs on each side, the even ones left and the odd ones right.
  const bulbs = all(22, i => {
    const side = i % 2 ? frame.x + frame.width : frame.x;
    // Two bulbs share a row. The rows go from y 65 to 315 in steps of 25, inside a screen that
    // ends at 331.
    const y = frame.y + 14 + Math.floor(i / 2) * 25;
    return (lit ? halo(side, y, 13, '#ffe08a', 0.75) : '') + circle(side, y, 4.5, lit ? '#fff8d8' : '#8f78c0');
  });
  // From back to front: tower, side wings with their panes, the frame in the roof's colours, the
  // dark screen, then the bulbs on its edge. The shopfront gets 'star' as its sign, since
  // 'placard' here only marks the kind of house.
  return drawing(
    w,
    h,
    rect(46, 96, w - 92, h - 104, down(shade(wall, 0.1), wall, mix(wall, '#ff9f9a', lit ? 0.3 : 0)), 16) +
      rect(46, 96, 40, h - 104, '#ffffff1f', 16) +
      rect(14, 210, 52, h - 218, down(wall, deep(wall, 0.2)), 12) +
      rect(w - 66, 210, 52, h - 218, down(wall, deep(wall, 0.2)), 12) +
      all(10, i => {
        // Centres the pane in its wing: the wings are 52 wide and the panes 28, which leaves 12 on
        // both sides.
        const x = i % 2 ? w - 54 : 26;
        const y = 234 + Math.floor(i / 2) * 50;
        // These panes are all on or all off together, unlike those of `windowsOf`.
        return lit ? litPane(x, y) : rect(x, y, pane.width, pane.height, '#3d3478', 7);
      }) +
      rect(frame.x - 14, frame.y - 14, frame.width + 28, frame.height + 28, roofPaint(roof), 20) +
      rect(frame.x, frame.y, frame.width, frame.height, '#24124f', 12) +
      bulbs +
      rect(104, 12, 182, 56, down(shade(roof, 0.25), deep(roof, 0.1)), 28, edged('#ffffff', 4)) +
      icon('crown', 120, 18, 42) +
      shopfront(w, h, { wall, roof, light: '#ffe9a8', lit }, 'star'),
  );
};

/** The door, under an awning, with the house's sign in a ring of light. */
const shopfront = (w: number, h: number, { wall, roof, light, lit }: Paint, sign: string) => {
  // As wide as 150, but with at least 18 free on either side: 144 for a house of 180, 150 for one
  // of 320.
  const [x, wide] = [w / 2, Math.min(w - 36, 150)];
  // Rounded to whole stripes of about 22, then stretched to fill the awning exactly: 144 / 22
  // gives 7 stripes of 20.6.
  const stripes = Math.round(wide / 22);
  const stripe = wide / stripes;
  // Heights are measured up from `h`, so the door stays on the ground whatever the height of the
  // house. When closed, a translucent disc is laid over the sign last, because the icon's own
  // colours can't be changed.
  return (
    rect(x - wide / 2 + 6, h - 84, wide - 12, 76, lit ? down('#fff6cf', '#ffc877') : '#3d3478', 8) +
    rect(x - 25, h - 72, 50, 64, deep(wall, 0.35), 6) +
    rect(x - 20, h - 67, 18, 59, lit ? '#ffeec0' : '#574a96', 3) +
    rect(x + 2, h - 67, 18, 59, lit ? '#ffe2a0' : '#574a96', 3) +
    all(stripes, i =>
      path(
        `M${x - wide / 2 + i * stripe} ${h - 100} h${stripe} v18 a${stripe / 2} ${stripe / 2} 0 0 1 -${stripe} 0z`,
        i % 2 ? (lit ? '#ffffff' : '#a99cc9') : roof,
      ),
    ) +
    (lit ? halo(x, h - 152, 50, light, 0.75) : '') +
    circle(x, h - 152, 27, lit ? '#ffffff' : '#a99cc9', edged(lit ? roof : deep(roof, 0.2), 5)) +
    icon(sign, x - 18, h - 170, 36) +
    (lit ? '' : circle(x, h - 152, 25, '#3a2a7899'))
  );
};

/**
 * Goes about half way to one violet, so that closed houses look alike but keep a trace of their
 * own hue.
 */
const dim = (tone: string) => mix(tone, '#4a3a9c', 0.52);

/** A house of the city. With its lights off it is still closed. */
export function building(house: Building, lit = true): Drawing {
  const { icon: sign, crown, width: w = 180, height: h = 360 } = house;
  // Leaves before the crown is looked up, so the crown named for such a house has no effect.
  if (sign === 'placard') return billboard(house, lit);
  const wall = lit ? house.wall : dim(house.wall);
  const roof = lit ? house.roof : dim(house.roof);
  const paint: Paint = { wall, roof, light: '#ffe9a8', lit };
  // Serves both as the place where the wall begins and as the `y` for the crown, so the crown
  // fills the space from 0 down to here.
  const top = crownHeights[crown];
  // A pane shines only if the house is open and someone is in. The places are the same in both
  // states, so a lit and a closed drawing of one house match.
  const windows = windowsOf(house).map(({ x, y, isLit }) =>
    lit && isLit ? litPane(x, y) : rect(x, y, pane.width, pane.height, down(deep(wall, 0.5), deep(wall, 0.35)), 7),
  );
  // The crown follows the wall in order to overlap its upper edge, and the shrubs come last to
  // cover the lower corners.
  return drawing(
    w,
    h,
    rect(12, top, w - 24, h - top - 8, down(shade(wall, 0.12), wall, mix(wall, '#ff9f9a', lit ? 0.35 : 0)), 12) +
      rect(12, top, 20, h - top - 8, '#ffffff29', 10) +
      rect(w - 30, top, 18, h - top - 8, veil(deep(wall, 0.5), 0.3), 10) +
      crowns[crown](w, top, paint) +
      windows.join('') +
      shopfront(w, h, paint, sign) +
      oval(24, h - 18, 22, 16, lit ? '#58b592' : '#3f6f8a') +
      oval(w - 24, h - 18, 22, 16, lit ? '#4da888' : '#3a678a'),
    { scale: 1.5 },
  );
}

/** A cut-open room of the company, with the people's work in it. */
export function department(name: string, wall: string, things: string[]): Drawing {
  // Things stand 90 apart and are 84 wide, starting at x 30. Three end at 294 and fit; a fourth
  // would run past the 320 of the room. An empty name leaves out the plaque.
  return drawing(
    320,
    240,
    rect(4, 22, 312, 212, down(mix(wall, '#ffffff', 0.7), mix(wall, '#ffffff', 0.35)), 18, edged(wall, 7)) +
      rect(8, 186, 304, 44, down(shade(wall, 0.1), deep(wall, 0.15)), 12) +
      rect(28, 56, 74, 62, down('#a8e0ff', '#e8f8ff'), 8, edged('#fff', 6)) +
      things.map((thing, i) => icon(thing, 30 + i * 90, 112, 84)).join('') +
      (name ? rect(95, 2, 130, 44, wall, 22, edged('#fff', 4)) + text(160, 33, name, 25, '#fff') : ''),
  );
}
