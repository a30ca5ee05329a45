/** The way through a chapter. It is the same in all of them, and passes under the stages of the table. */
import { tables } from '../../../tables';
import { circle, drawing, edged, group, radial, times } from '../../drawing';

type Point = [x: number, y: number];
type Curve = [Point, Point, Point, Point];

/** A stage stands this far below its middle. */
const foot = 24;

export const stops = tables.checkpoint
  .filter(({ chapter }) => chapter === 1)
  .map(({ posX, posY }): Point => [posX, posY + foot]);

const waypoints: Point[] = [[300, 1300], ...stops, [760, 372]];
/** Where the way heads at each of them. */
const headings: Point[] = [
  [0, -190],
  [14, -95],
  [-6, -86],
  [6, -86],
  [-6, -86],
  [90, -18],
  [110, -4],
];

/** From the entry to the first stage, from stage to stage, and on to the next chapter. */
const legs = waypoints.slice(1).map(([x, y], i): Curve => {
  const [[fromX, fromY], [outX, outY], [inX, inY]] = [waypoints[i], headings[i], headings[i + 1]];
  return [waypoints[i], [fromX + outX, fromY + outY], [x - inX, y - inY], [x, y]];
});

export const way = `M${waypoints[0]} ${legs.map(([, ...rest]) => `C${rest.join(' ')}`).join(' ')}`;

function pointOn(curve: Curve, t: number): Point {
  const weights = [(1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t ** 3];
  const along = (axis: 0 | 1) => Math.round(curve.reduce((sum, point, i) => sum + point[axis] * weights[i], 0));
  return [along(0), along(1)];
}

const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]);

/** Points at even gaps along a leg, clear of the stages. */
function stepsOn(leg: Curve, gap: number) {
  const steps: Point[] = [];
  for (const point of times(400, i => pointOn(leg, i / 399))) {
    const isClear = stops.every(stop => distance(stop, point) > 56);
    if (isClear && distance(steps.at(-1) ?? [0, 0], point) >= gap) steps.push(point);
  }
  return steps;
}

export const stepsOfWay = (gap: number) => legs.flatMap(leg => stepsOn(leg, gap));

const margin = 16;
const light = ([x, y]: Point) =>
  circle(x, y, margin, radial('#ffe08ab3', '#ffe08a00')) +
  circle(x, y + 2, 8, '#a8501a80') +
  circle(x, y, 7, '#ffb31f', edged('#fff', 3));

/** The lights along each leg, and where their picture lies on the map. */
export const routeLines = legs.map(leg => {
  const steps = stepsOn(leg, 30);
  const [xs, ys] = [steps.map(([x]) => x), steps.map(([, y]) => y)];
  const [x, y] = [Math.min(...xs) - margin, Math.min(...ys) - margin];
  const [width, height] = [Math.max(...xs) + margin - x, Math.max(...ys) + margin - y];
  const picture = () => drawing(width, height, group(`translate(${-x} ${-y})`, steps.map(light).join('')));
  return { place: { x, y, width, height }, picture };
});
