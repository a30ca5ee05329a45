/** The ballroom: tall windows on the night, chandeliers, a dais for the boss and a polished floor. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  times,
} from '../../drawing';
import { golden } from '../../opponents';
import { deep, mix, shade, veil } from '../../palette';
import { all, bothSides, turned, twinkle } from '../../shapes';
import { places, room, type Stand } from './floorPlan';

/**
 * The colours are darkened, lightened and made transparent by the palette helpers, and some are
 * put before a percentage in a gradient. They must therefore be plain colours without a stop of
 * their own.
 */
export interface Decor {
  wall: string;
  velvet: string;
  floor: string;
  /** On the banners beside the dais. */
  crest: string;
}

/**
 * The order matters: ballroom_1 takes the first entry, ballroom_2 the second, and so on.
 */
export const decors: Decor[] = [
  { wall: '#7a3f78', velvet: '#c02850', floor: '#5f3470', crest: 'clinking-glasses' },
  { wall: '#3a3f98', velvet: '#7a3fd0', floor: '#343080', crest: 'glowing-star' },
  { wall: '#1f6878', velvet: '#283f98', floor: '#2a4a78', crest: 'gem-stone' },
];

const { width, height } = room;
const middle = width / 2;
/**
 * Where the wall ends and the floor begins. The skirting, 484 + 56, ends here too, and the
 * parquet's rows are measured from it.
 */
const floorAt = 540;
export const brassTone = '#f0c060';
const pillarPaint = across('#7a5a90', '#d8bcd0 35', '#b898c0 60', '#5a3f78');

/**
 * Seeded by its position, so a window at the same x has the same view in every decor. It is drawn
 * around x = 0 and then moved.
 */
export function archedWindow(x: number) {
  const next = random(`window ${x}`);
  const arch = 'M-58 470 V230 A58 58 0 0 1 58 230 V470Z';
  // Five towers of 22, set 23 apart, run from -57 to 57 and so stay inside the frame at ±58.
  const towers = times(5, i => {
    const top = 350 + next() * 70;
    // Two lights to a row: n % 2 picks the column and n >> 1 the row, so n = 3 is the right light
    // of the second row.
    const lights = times(6, n =>
      rect(-53 + i * 23 + (n % 2) * 9, top + 8 + (n >> 1) * 14, 4, 6, veil('#ffe08a', next())),
    );
    return rect(-57 + i * 23, top, 22, 470 - top, '#231a58') + lights.join('');
  });
  // Painted behind the towers but drawn from the sequence after them. Moving this line up would
  // change both the stars and the skyline.
  const stars = times(9, () => circle(next() * 90 - 45, 205 + next() * 130, 1 + next() * 1.4, '#ffffffc0'));
  return turned(
    x,
    0,
    0,
    path(arch, down('#171250', '#4a3fb0 60', '#e08fc0')) +
      stars.join('') +
      towers.join('') +
      stroke(`${arch} M0 172 V470 M-58 250 H58 M-58 360 H58`, brassTone, 4),
  );
}

/**
 * The base reaches to 548, past the floor line at 540, and so covers the seam between wall and
 * floor.
 */
export const pillar = (x: number) =>
  turned(
    x,
    0,
    0,
    rect(-21, 130, 42, 400, pillarPaint) +
      stroke('M-9 160 V500 M9 160 V500', '#8f6f9f50', 3) +
      rect(-30, 122, 60, 26, golden, 6) +
      rect(-30, 512, 60, 36, pillarPaint, 4) +
      rect(-26, 504, 52, 10, golden, 4) +
      circle(0, 330, 56, radial('#ffe9a8b0', '#ffe9a800')) +
      path('M-13 338 H13 L0 366Z', golden) +
      oval(0, 324, 9, 15, '#fffbe0'),
  );

export function chandelier(x: number, y: number) {
  const tier = (drop: number, r: number, count: number) =>
    all(count, i => {
      // Runs from -1 at the left end to 1 at the right. count must be at least 2, since 1 would
      // divide zero by zero.
      const side = (i / (count - 1) - 0.5) * 2;
      // Candles near the middle hang up to 12 lower than those at the ends, which makes the tier
      // look round.
      const [cx, cy] = [side * r, drop + (1 - side * side) * 12];
      return (
        stroke(`M0 ${drop + 34} Q${cx * 0.8} ${drop + 46} ${cx} ${cy}`, brassTone, 2.5) +
        path(`M${cx} ${cy + 16} l5 12 -5 12 -5 -12z`, '#e8f6ffd0') +
        rect(cx - 3, cy - 16, 6, 18, '#fff6ea', 2) +
        circle(cx, cy - 22, 15, radial('#fff3b0', '#ffd76a00')) +
        oval(cx, cy - 22, 3, 6, '#ffffff')
      );
    });
  // The cord starts at -y because the group itself is moved down by y, so it reaches the top of
  // the room at any height.
  return turned(
    x,
    y,
    0,
    circle(0, 10, 170, radial('#ffe9a840', '#ffe9a800')) +
      stroke(`M0 ${-y} V66`, brassTone, 4) +
      tier(-30, 44, 4) +
      tier(14, 84, 7),
  );
}

export function canopy({ velvet, crest }: Decor) {
  // Nine stops alternate between dark and light velvet and begin and end dark, which reads as
  // folds.
  const folds = across(...times(9, i => (i % 2 ? shade(velvet, 0.12) : deep(velvet, 0.45))));
  // Just the right-hand curtain, narrowed at y = 424 where the tie is; bothSides supplies the left
  // one.
  const curtain =
    path('M20 150 H170 V548 H112 C116 500 130 460 150 424 C90 370 36 280 20 150Z', folds) +
    stroke('M20 150 C36 280 90 370 150 424 C130 460 116 500 112 548', brassTone, 4) +
    stroke('M146 424 q14 10 26 0', brassTone, 9);
  // Drawn around x = 0, from the dark back wall forwards. The crest comes last, on a medallion
  // that covers the join of the two halves.
  return (
    rect(-160, 150, 320, 396, down(deep(velvet, 0.85), deep(velvet, 0.6))) +
    oval(0, 420, 190, 200, radial('#ffe9a880', '#ffe9a800')) +
    bothSides(
      curtain +
        all(2, i =>
          path(
            `M${i * 88} 140 h88 v26 q-44 50 -88 0Z`,
            down(shade(velvet, 0.15), deep(velvet, 0.3)),
            outlined(brassTone),
          ),
        ),
    ) +
    circle(0, 150, 40, golden, outlined('#a8600a')) +
    circle(0, 150, 31, deep(velvet, 0.4)) +
    icon(crest, -23, 127, 46)
  );
}

function parquet({ floor }: Decor) {
  // Rows grow deeper towards the viewer: the first is 33.6 deep and the second 40.8.
  const edge = (row: number) => floorAt + 30 * row + 3.6 * row * row;
  // Columns fan out from the middle, 62 wide at the wall and wider further down. Neighbouring
  // tiles compute the same corner from the same numbers, so no gaps appear.
  const corner = (column: number, row: number) =>
    `${middle + column * (62 + (edge(row) - floorAt) * 0.11)} ${edge(row)}`;
  const tiles = times(14 * 20, i => {
    // A single index covers 14 rows of 20 columns, counted from -10 to 9: i = 47 is row 2, column
    // -3.
    const [row, column] = [Math.floor(i / 20), (i % 20) - 10];
    const outline = `M${corner(column, row)} L${corner(column + 1, row)} ${corner(column + 1, row + 1)} ${corner(column, row + 1)}Z`;
    // Half of the tiles are left out to show the floor beneath. A negative odd sum gives -1, which
    // also counts as true, so the pattern holds left of the middle.
    return (row + column) % 2 ? path(outline, '#ffffff12') : '';
  });
  const mirrored = [-430, -250, 250, 430].map(x =>
    oval(middle + x, floorAt + 90, 46, 130, radial('#ffe9c040', '#ffe9c000')),
  );
  return (
    rect(0, floorAt, width, height - floorAt, down(deep(floor, 0.35), `${floor} 30`, deep(floor, 0.6))) +
    tiles.join('') +
    mirrored.join('')
  );
}

/**
 * A star of 16 points, long and short in turn, flattened to lie on the floor. It belongs to
 * ballroom and isn't part of furnished.
 */
const inlay = turned(
  middle,
  870,
  0,
  group(
    'scale(1 .42)',
    circle(0, 0, 440, radial('#ffe9c04d', '#ffe9c000')) +
      circle(0, 0, 410, 'none', outlined(veil(brassTone, 0.5), 9)) +
      circle(0, 0, 384, 'none', outlined(veil(brassTone, 0.3), 3)) +
      all(16, i =>
        turned(
          0,
          0,
          i * 22.5,
          path(`M0 0 L-30 -90 0 ${i % 2 ? -200 : -310} 30 -90Z`, veil(brassTone, i % 2 ? 0.12 : 0.2)),
        ),
      ),
  ),
);

/** A round step whose top lies at (x, y). */
export const step = (x: number, y: number, r: number, top: string) =>
  oval(x, y + 22, r + 10, r * 0.26 + 4, '#12082f55') +
  path(`M${x - r} ${y} v16 a${r} ${r * 0.25} 0 0 0 ${2 * r} 0 v-16Z`, across('#a8600a', '#ffe9a8 40', '#c98a20')) +
  oval(x, y, r, r * 0.25, down(deep(top, 0.3), shade(top, 0.12)), outlined('#ffe9a8', 2.5));

export function champagneTable(x: number, y: number, scale: number) {
  // (gx, gy) is the middle of the glass's foot, and the rim is 24 above it.
  const glass = (gx: number, gy: number) =>
    path(`M${gx - 11} ${gy - 24} h22 q-2 13 -11 13 t-11 -13Z`, '#ffe9a8', outlined('#ffffff', 1.5)) +
    stroke(`M${gx} ${gy - 11} v10 m-6 0 h12`, '#ffffff', 2);
  // Rows of 4, 3, 2 and 1 glasses, each row centred and 24 higher, so that it stands on the rims
  // below. The bottom row lies at -34.5, -11.5, 11.5 and 34.5.
  const tower = [4, 3, 2, 1].flatMap((count, row) =>
    times(count, i => glass((i - (count - 1) / 2) * 23, -62 - row * 24)),
  );
  return group(
    `translate(${x} ${y}) scale(${scale})`,
    oval(0, 4, 92, 18, '#12082f66') +
      path('M-76 -62 L-82 0 Q0 26 82 0 L76 -62Z', across('#b8a8d8', '#ffffff 35', '#e0d4f0 60', '#9f8fc8')) +
      stroke('M-76 -52 q25 36 51 12 q25 28 50 0 q26 24 51 -12', brassTone, 4) +
      oval(0, -62, 76, 16, '#ffffff') +
      tower.join('') +
      icon('bouquet', -82, -108, 46),
  );
}

/** The room with things on its floor. */
export function furnished(decor: Decor, things: string) {
  // The room is painted first, then things, then the glitter over everything. What things contains
  // must be placed in room coordinates, as it isn't moved here.
  const { wall, velvet } = decor;
  // Feeds the glitter alone, so the sparkles fall in the same places whatever the decor or the
  // things.
  const next = random('ballroom');
  const side = archedWindow(262) + archedWindow(442) + pillar(180) + pillar(352) + pillar(530);
  // The carpet fades in from full transparency at its far end, so it has no hard edge there.
  const runner = path('M-90 1110 H90 L150 1600 H-150Z', down(veil(velvet, 0), `${velvet} 20`, deep(velvet, 0.4)));
  const glitter = times(46, () =>
    twinkle(next() * width, 120 + next() * 560, 2 + next() * 6, veil('#fff3b0', 0.3 + next() * 0.6)),
  );
  return drawing(
    width,
    height,
    rect(0, 0, width, floorAt, down(deep(wall, 0.6), wall, mix(wall, '#ffb890', 0.25))) +
      rect(0, 484, width, 56, deep(wall, 0.4)) +
      rect(0, 480, width, 5, brassTone) +
      rect(0, 104, width, 20, down('#fff3b0', '#a8702a')) +
      parquet(decor) +
      turned(middle, 0, 0, canopy(decor) + bothSides(side) + runner) +
      chandelier(middle - 262, 180) +
      chandelier(middle + 262, 180) +
      things +
      glitter.join(''),
    { scale: 1 },
  );
}

/**
 * The boss's dais is two steps, and the wide lower one must come first so that the smaller one
 * rests on it. The furniture is placed around the middle and mirrored, while the steps and the
 * pools of light follow the given stand and the shared places.
 */
export const ballroom = (decor: Decor, { boss, holder }: Stand) =>
  furnished(
    decor,
    inlay +
      turned(middle, 0, 0, bothSides(champagneTable(460, 740, 1.1) + champagneTable(400, 1330, 1.6))) +
      champagneTable(middle - 275, 620, 0.85) +
      step(boss.x, boss.y + 10, 164, deep(decor.velvet, 0.2)) +
      step(boss.x, boss.y - 4, 128, decor.velvet) +
      step(holder.x, holder.y - 4, 76, '#ffc94f') +
      icon('crown', holder.x - 15, holder.y + 6, 30) +
      places.map(({ x, y }) => oval(x, y, 84, 26, radial('#fff0d055', '#fff0d000'))).join(''),
  );

/** A searchlight that shines down from its top middle. */
export const beam = () =>
  drawing(
    260,
    760,
    [130, 96, 60]
      .map(r => path(`M124 0 h12 L${130 + r} 760 H${130 - r}Z`, down('#fff3d014', '#fff3d00c 60', '#fff3d000')))
      .join(''),
    { scale: 0.5 },
  );
