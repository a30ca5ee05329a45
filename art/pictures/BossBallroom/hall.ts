/** The long hall: a curtained booth for each boss, onlookers on the gallery above, and a dance floor before them. */
import { across, down, drawing, group, outlined, oval, path, radial, random, rect, stroke } from '../../drawing';
import { person } from '../../figures/figure';
import { plant } from '../../furniture';
import { golden } from '../../opponents';
import { deep, mix, shade, veil } from '../../palette';
import { stranger } from '../../people';
import { lights } from '../../seaside';
import { all, standing, turned, twinkle } from '../../shapes';
import {
  archedWindow,
  brassTone,
  canopy,
  champagneTable,
  chandelier,
  type Decor,
  pillar,
  step,
} from '../BossFight/ballroom';
import { booths, hall } from './plan';

const { width, height } = hall;
/**
 * Wall meets floor at this height, and the tiles start here too. The feet of the bosses, at 690,
 * are 50 below it, so the booths stand on the floor.
 */
const floorAt = 640;
/**
 * Matched to the booths by index, so a further booth needs a further crest.
 */
const crests = ['hot-beverage', 'joystick', 'guitar', 'lipstick', 'coin', 'glowing-star'];
/**
 * Middles of the spaces beside the booths: 60, 380 and so on by 320 to 1660, then 1980 to close
 * the right end. That is one more than there are booths.
 */
const gaps = [...booths.map(({ x }) => x - 160), width - 60];

function gallery({ wall, velvet }: Decor) {
  const onlooker = (x: number, i: number) => {
    // The seed holds the index, and the callers pass 2i and 2i + 1, so the onlookers get twelve
    // different seeds. Indexes divisible by 3 wave.
    const look = stranger(`gallery ${i}`, i % 2 === 0, { outfit: 'gown', pose: i % 3 ? 'relaxed' : 'wave' });
    return standing(x, 186, 0.15, person(look));
  };
  // Painted from back to front. The balusters reach from 270 to 308, so the rail and the ledge,
  // which come later, cover both their ends.
  return (
    booths.map(({ x }) => standing(x, 8, 0.6, archedWindow(-130) + archedWindow(0) + archedWindow(130))).join('') +
    booths.map(({ x }, i) => onlooker(x - 70 + (i % 3) * 30, 2 * i) + onlooker(x + (i % 3) * 34, 2 * i + 1)).join('') +
    all(width / 20, i => path(`M${i * 20 + 7} 270 h6 q-2 12 4 22 l-3 16 h-8 l-3 -16 q6 -10 4 -22Z`, '#f0dcd8')) +
    rect(0, 262, width, 10, golden) +
    rect(0, 306, width, 26, down('#fff3b0', '#a8702a')) +
    rect(0, 332, width, 40, down(deep(wall, 0.9), veil(wall, 0))) +
    gaps.map(x => path(`M${x - 34} 262 h68 v70 l-34 22 -34 -22Z`, velvet, outlined(brassTone))).join('')
  );
}

function danceFloor({ floor }: Decor) {
  const edge = (line: number) => floorAt + 34 * line + 3.4 * line * line;
  const corner = (column: number, line: number) =>
    `${width / 2 + column * (76 + (edge(line) - floorAt) * 0.05)} ${edge(line)}`;
  const tile = (column: number, line: number) =>
    `M${corner(column, line)} L${corner(column + 1, line)} ${corner(column + 1, line + 1)} ${corner(column, line + 1)}Z`;
  const star = all(16, i =>
    turned(0, 0, i * 22.5, path(`M0 0 L-26 -76 0 ${i % 2 ? -170 : -250} 26 -76Z`, veil(brassTone, 0.26))),
  );
  // Squeezed to 0.36 of its height, so that the circle lies flat on the floor: the ring of 280
  // rises only about 101 above its middle.
  const rosette = group(
    'scale(1 .36)',
    oval(0, 0, 340, 340, radial('#ffe9c066', '#ffe9c000')) +
      oval(0, 0, 280, 280, 'none', outlined(veil(brassTone, 0.6), 8)) +
      star,
  );
  // Ten rows of 28 tiles. As 28 is even, adding the row to the index shifts the pattern by one
  // tile from row to row, which makes the chequers.
  return (
    rect(0, floorAt, width, height - floorAt, down(deep(floor, 0.3), `${shade(floor, 0.16)} 40`, deep(floor, 0.5))) +
    all(280, i => ((Math.floor(i / 28) + i) % 2 ? path(tile((i % 28) - 14, Math.floor(i / 28)), '#ffffff16') : '')) +
    rect(0, 748, width, 70, down('#9a1840', '#d83058')) +
    stroke(`M0 755 H${width} M0 811 H${width}`, brassTone, 3) +
    [380, 1020, 1660].map(x => turned(x, 950, 0, rosette)).join('')
  );
}

export function longHall(decor: Decor) {
  const { wall, velvet } = decor;
  // Used by the sparkles alone, four numbers for each: x, y, size and strength. A further draw
  // among them would shift the later ones.
  const next = random('long hall');
  // Later parts cover earlier ones, so wall and floor come first and the sparkles last. The
  // strings of lights reach 160 to both sides of a booth, half the distance between two, and so
  // meet at the gaps.
  return drawing(
    width,
    height,
    rect(0, 0, width, floorAt, down(deep(wall, 0.55), mix(wall, '#ffb890', 0.2), deep(wall, 0.3))) +
      danceFloor(decor) +
      gallery(decor) +
      booths.map(({ x }, i) => standing(x, 208, 0.8, canopy({ ...decor, crest: crests[i] }))).join('') +
      gaps.map(x => standing(x, 244, 0.76, pillar(0))).join('') +
      gaps.map((x, i) => (i % 2 ? plant(x, 716, 1.15, '#ffd76a') : champagneTable(x, 718, 0.6))).join('') +
      booths.map(({ x, y }) => step(x, y - 2, 104, velvet) + lights(x - 160, 96, x + 160, 96, 20, 9)).join('') +
      gaps.map(x => standing(x, 66, 0.72, chandelier(0, 130))).join('') +
      all(90, () => twinkle(next() * width, 100 + next() * 900, 2 + next() * 5, veil('#fff3b0', 0.3 + next() * 0.5))),
    { scale: 1 },
  );
}

/** Falls on a boss who is free. */
export const limelight = () =>
  drawing(
    240,
    360,
    path('M84 0 h72 L226 330 H14Z', down('#fff6c900', '#fff6c966')) +
      oval(120, 330, 108, 26, radial('#fffbe0e6', '#ffe9a833')),
    { scale: 0.5 },
  );

/** Closes the booth of a boss who rests; the time stands on its sign. */
export const cordon = () =>
  drawing(
    240,
    130,
    stroke('M16 26 Q120 84 224 26', '#7a1238', 10) +
      stroke('M16 24 Q120 82 224 24', '#ff4f7a', 6) +
      [16, 224].map(x => post(x, 122, 1)).join('') +
      rect(48, 46, 144, 70, down('#3a2080', '#1c1040'), 14, outlined(brassTone)),
  );

/** Of brass, for a rope; 110 high. */
export const post = (x: number, y: number, scale: number) =>
  standing(
    x,
    y,
    scale,
    oval(0, 0, 15, 6, golden) +
      rect(-4, -96, 8, 96, across('#a8600a', '#fff3b0', '#c98a20')) +
      oval(0, -101, 9, 9, golden),
  );
