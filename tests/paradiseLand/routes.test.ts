/*
 * Checks the ways that ParadiseMap finds around rectangular islands. The first tests put one or
 * two islands on an otherwise empty map and compare the whole path, written as text, corner by
 * corner. The last test loads the islands of the real chart and asks just whether a way exists,
 * from random points to a shore.
 */
import { expect, test } from 'vitest';
import { random, times } from '../../art/drawing';
import { anchors, sea } from '../../art/pictures/ParadiseLand/chart';
import { Rect } from '../../src/engine';
import { ParadiseMap } from '../../src/Modules/ParadiseLand/ParadiseMap';
import type { Spot } from '../../src/Modules/ParadiseLand/ParadiseMapData';
import { BossIsland } from '../../tables/banquets';

function mapOf(...lands: Rect[]) {
  const map = new ParadiseMap();
  for (const land of lands) map.addLand(land);
  return map;
}

const written = (path: Spot[] | null) => path?.map(({ x, y }) => `${x},${y}`).join(' ');
/**
 * Covers x from 100 to 300 and y from 100 to 200, which gives the corners named in the table.
 */
const island = new Rect(100, 100, 200, 100);

test.each([
  ['through the middle, a tie', '50,150 100,200 300,200 350,150'],
  ['through the middle, backwards', '350,150 300,200 100,200 50,150'],
  ['nearer to the top', '50,120 100,100 300,100 350,150'],
  ['across the top left corner', '50,150 100,100 200,50'],
  ['across the top right corner', '200,50 300,100 350,150'],
  ['downwards, a tie', '200,50 300,100 300,200 200,250'],
  ['upwards, nearer to the left', '150,250 100,200 100,100 150,50'],
  ['through two corners', '0,50 300,100 400,250'],
  ['through a corner and an edge', '350,50 300,200 150,250'],
  ['touching a corner', '50,150 100,100 150,50'],
  ['along an edge', '50,100 350,100'],
  ['up to an edge', '200,50 200,100'],
])('a way %s', (_, way) => {
  // The text is both question and answer: its first pair is the start, its last pair the end.
  // '50,150 100,100 200,50' asks for a way from 50,150 to 200,50 and expects a single bend at
  // 100,100.
  const numbers = way.split(/[ ,]/).map(Number);
  const [endX, endY] = numbers.slice(-2);
  expect(written(mapOf(island).getPath(numbers[0], numbers[1], endX, endY))).toBe(way);
});

test('no way leads onto land or off it, until the land is cleared', () => {
  const map = mapOf(island);
  expect(map.getPath(50, 150, 200, 150)).toBeNull();
  expect(map.getPath(200, 150, 50, 150)).toBeNull();
  map.clearAllData();
  expect(written(map.getPath(50, 150, 200, 150))).toBe('50,150 200,150');
});

test('a way around two islands leaves out the corner that it passes anyway', () => {
  const map = mapOf(new Rect(100, 100, 100, 100), new Rect(300, 100, 100, 100));
  expect(written(map.getPath(50, 150, 450, 150))).toBe('50,150 100,200 200,200 400,200 450,150');
});

test('on the real sea a way leads from every point to every shore', () => {
  const [dx, dy, width, height] = BossIsland[0].rect;
  const map = mapOf(...anchors.map(({ x, y }) => new Rect(x + dx, y + dy, width, height)));
  const next = random('voyages');
  // Starts on land are dropped before the second filter, so the index there counts starts at sea
  // and spreads them evenly over the six islands. A start without a crossing at its shore counts
  // as stranded too.
  const stranded = times(3000, () => ({ x: next() * sea.width, y: next() * sea.height }))
    .filter(start => !map.landList.some(land => land.holds(start)))
    .filter((start, i) => {
      const shore = map.landList[i % 6].crossing(start, anchors[i % 6]);
      return !shore || !map.getPath(start.x, start.y, shore.x, shore.y);
    });
  expect(stranded).toEqual([]);
});
