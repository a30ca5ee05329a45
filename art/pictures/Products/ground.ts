/** The yard at dusk, without its buildings: the town far away, lawns, the road and its lamps. */
import { factoryLots, lots, toRoad } from '../../../src/Modules/Products/yardPlan';
import { circle, down, drawing, outlined, oval, path, random, rect, stroke, times } from '../../drawing';
import { deep, veil } from '../../palette';
import { cloud, skyline, stars, sun, tree } from '../../scenes';
import { all } from '../../shapes';
import { block, bush, type Corner, inLot, onLeft, onTop, shadow, streetLamp } from './solids';

/**
 * The sky is painted 4 lower than this and the lawn starts exactly here, so the lawn covers the
 * overlap and no gap shows between them.
 */
const horizon = 196;
const roadWidth = 58;
/** All of the ground is measured from the first factory's lot; the others follow at this step in both directions. */
const [origin] = factoryLots;
const step = 2 * toRoad;

/**
 * The far skyline has no window colour and is painted first; the nearer one stands 6 lower and
 * covers its foot.
 */
const sky = () => {
  const next = random('yard');
  return (
    rect(0, 0, 720, horizon + 4, down('#2f1c7c', '#8f45c9 42', '#f070a6 74', '#ffc890')) +
    stars(next, 50, 90) +
    sun(300, 168, 34) +
    [
      [110, 128, 0.5],
      [420, 96, 0.42],
      [640, 112, 0.55],
    ]
      .map(([x, y, size]) => cloud(x, y, size, '#f5a8e0'))
      .join('') +
    skyline(next, horizon, 62, '#c86fc4', null, 30) +
    skyline(next, horizon + 6, 44, '#9a5ac8', '#ffe6a0', 44)
  );
};

function road() {
  // Each bend moves by `step`, and the fourth leg runs 200 further along instead of turning. The
  // side road starts at the fixed point 500, 700, which is the third bend just when `step` is 200,
  // since 100 + 2 * 200 = 500 and 300 + 2 * 200 = 700.
  const zigzag = `M-100 -70V100${all(4, i => `H${100 + i * step + (i === 3 ? 200 : 0)}${i < 3 ? `V${300 + i * step}` : ''}`)}`;
  const roads = `${zigzag}M500 700V1000`;
  // Strokes the same course at a given width. The calls go from wide to narrow (74, 72, 58, 51,
  // 2.4), so each leaves a rim of the one below; another order would hide the narrower bands.
  const band = (tone: string, width: number, more = '') => path(roads, 'none', `${outlined(tone, width)} ${more}`);
  // The dark patch wipes out the centre line before six stripes go on top. Its 58 equals
  // `roadWidth` but is written out, so the two must be changed together.
  const zebra = (u: number, v: number) =>
    rect(u - 29, v - 2, 58, 26, '#584594') + all(6, i => rect(u - 26 + i * 9.2, v, 5.5, 22, '#f4efffd0', 1));
  return (
    onTop(band('#7f62bd', roadWidth + 16) + circle(-100, -78, 50, '#7f62bd'), -3) +
    onTop(
      band('#eadcff', roadWidth + 14) +
        circle(-100, -78, 49, '#eadcff') +
        band('#4a3a85', roadWidth) +
        circle(-100, -78, 42, '#584594') +
        band('#584594', roadWidth - 7) +
        band('#ffe9b8b3', 2.4, 'stroke-dasharray="13 12"') +
        all(4, i => zebra(-100 + i * step, -36 + i * step)) +
        zebra(500, 770),
    )
  );
}

/**
 * The ribs are drawn downwards from the top edge of the front side, hence v + 28 and h + 27. A
 * container placed at h 27 stands exactly on another, as the third one in the yard does.
 */
const container = ([u, v, h = 0]: Corner, tone: string) =>
  block([u, v, h], 70, 28, 27, tone) +
  onLeft(
    [u, v + 28, h + 27],
    stroke(
      all(11, i => `M${5 + i * 6} 4v19`),
      veil(deep(tone, 0.5), 0.35),
      1.6,
    ),
  );

const blossom = ['#f08fc0', '#5bb78f', '#ffa6cc', '#6cc69c'];
/**
 * Colours follow the position in the list, so inserting a tree recolours those after it. Later
 * trees overlap earlier ones, so list them from far to near.
 */
const grove = (...trees: [x: number, y: number, size: number][]) =>
  trees
    .map(([x, y, size], i) => oval(x + 4, y, 50 * size, 22 * size, '#2a1a4f30') + tree(x, y, size, blossom[i % 4]))
    .join('');

export function ground() {
  // The flowers take 840 numbers from this sequence before the row of bushes on the horizon takes
  // its own, so another flower count also reshapes that row.
  const next = random('lawn');
  // Two of three are tufts of grass, the third is a dot. The dots have i = 0, 3, 6 and so on, so i
  // % 2 alternates their two colours.
  const flowers = times(420, i => {
    const [x, y] = [next() * 720, horizon + 30 + next() * 1060];
    return i % 3
      ? stroke(`M${x} ${y}l-2 -4M${x + 2} ${y}l1 -5`, '#c8ffd840', 1.2)
      : circle(x, y, 1.7, ['#ffe9a8', '#ffc8e8'][i % 2]);
  });
  // These positions are measured in the first factory's lot, like the road, and must be painted
  // inside the same `inLot`, after the road.
  const lamps = [streetLamp([452, 830]), streetLamp([790, 650])];
  return drawing(
    720,
    1280,
    sky() +
      rect(0, horizon, 720, 1280 - horizon, down('#d9a8c0', '#7fb8a8 12', '#55a398 45', '#3f7f96')) +
      flowers.join('') +
      all(30, i => circle(i * 25 + next() * 10, horizon + 6, 9 + next() * 8, i % 3 ? '#8f8fc0' : '#c88fcf')) +
      path(
        'M0 300L560 204H720V262L470 300L250 372L120 404L0 380Z',
        down('#f0c4e0', '#cdb4f0'),
        outlined('#f4e6ff', 5),
      ) +
      grove([196, 236, 0.3], [300, 226, 0.26], [412, 216, 0.24], [524, 208, 0.22], [700, 300, 0.36]) +
      inLot(origin, road() + lamps.join('')) +
      grove(
        ...Object.values(lots).flatMap(({ y }): [number, number, number][] => [
          [14, y + 96, 0.42],
          [706, y - 30, 0.4],
        ]),
        [20, 420, 0.4],
      ) +
      inLot(
        { x: 262, y: 1268 },
        shadow(-22, -16, 70, 58) +
          container([-22, -16], '#ff8f7a') +
          container([-22, 14], '#6fb4f0') +
          container([-18, -2, 27], '#ffcf5a'),
      ) +
      inLot({ x: 640, y: 1262 }, bush([-20, 20], 13) + bush([10, 10], 11, '#f08fc0')) +
      grove([700, 1270, 0.5], [36, 1180, 0.46]),
    { scale: 1.5 },
  );
}
