/** People of the city who walk the way through the chapter, over and over. */
import { stepsOfWay } from '../../../art/pictures/PVE/route';
import { type Moves, motion, Skeleton } from '../../kit';

const size = 0.5;
const pixelsASecond = 34;
const frame = 1 / 30;

/** Each sets out at a share of the way; the second comes back. */
const people = [
  { compId: 11, number: 1, from: 0.12, isBack: false },
  { compId: 12, number: 4, from: 0.55, isBack: true },
  { compId: 13, number: 5, from: 0.7, isBack: false },
];

function walk({ from, isBack }: (typeof people)[number]): Moves[number] {
  const way = isBack ? stepsOfWay(40).toReversed() : stepsOfWay(40);
  const first = Math.round(from * way.length);
  const steps = [...way.slice(first), ...way.slice(0, first + 1)];
  const moves: Moves[number] = { x: [], y: [], scaleX: [] };
  let time = 0;
  for (const [i, [x, y]] of steps.entries()) {
    const [nextX, nextY] = steps[i + 1] ?? steps[1];
    moves.x.push([time, x]);
    moves.y.push([time, y]);
    // They are drawn facing left.
    const facing = nextX > x ? -size : size;
    moves.scaleX.push([time, facing]);
    const distance = Math.hypot(nextX - x, nextY - y);
    // Both ends of the way lie beyond the screen's edge.
    const hasArrived = distance > 300;
    time += hasArrived ? frame : distance / pixelsASecond;
    moves.scaleX.push([time - frame, facing]);
  }
  return moves;
}

export const strolling = motion('strolling', Object.fromEntries(people.map(one => [one.compId, walk(one)])));

export const strollers = people.map(({ compId, number }) => (
  <Skeleton compId={compId} url={`res/DragonBones/MainUI/walker_${number}.sk`} scaleY={size} mouseEnabled={false} />
));
