/** Where everything lies on the sea, for its picture and its layout. */
import { random, times } from '../../drawing';

type Spot = { x: number; y: number };
const spots = (...row: number[]): Spot[] => times(row.length / 2, i => ({ x: row[2 * i], y: row[2 * i + 1] }));

export const sea = { width: 2400, height: 3000 };

/** The six pictures overlap a little, so that no seam shows between them. */
export const tiles = times(6, i => ({
  x: (i % 2) * 1196,
  y: Math.floor(i / 2) * 996,
  width: 1204,
  height: 1008,
}));

export const anchors = spots(1440, 1480, 560, 1940, 1900, 2560, 520, 1060, 1220, 680, 1930, 800);

/** Where ships moor at the restaurants, which lie to their left. */
export const moorings = spots(1380, 2130, 2130, 1700, 760, 2560, 640, 420);

export const dolphins = spots(1690, 1790, 1050, 1660, 1130, 2460, 1020, 1130, 1950, 1160, 420, 1380, 2100, 2020);

/** Gulls come in over the lower and the right edge, some of them in pairs. */
export const gullStarts = [
  ...spots(700, 3000, 1300, 3000, 1380, 2990, 1900, 3000, 2300, 2960, 2390, 2930),
  ...spots(2400, 2500, 2330, 2520, 2400, 1900, 2400, 1300, 2340, 1330, 2400, 800),
];

/** One in each cell of a grid, but none on an island. */
function scattered(seed: string, columns: number, rows: number) {
  const next = random(seed);
  return times(columns * rows, i => ({
    x: Math.round((((i % columns) + 0.2 + next() * 0.6) * sea.width) / columns),
    y: Math.round(((Math.floor(i / columns) + 0.2 + next() * 0.6) * sea.height) / rows),
  })).filter(({ x, y }) => anchors.every(land => Math.hypot(x - land.x, (y - land.y) * 1.6) > 330));
}

export const waves = scattered('waves', 5, 8);
export const glitter = scattered('glitter', 5, 6);
