/** What moves on the login screen. */
import type { Key, SkFile } from '../../../src/engine';
import { circle, type Drawing, down, drawing, group, path, radial, random, times } from '../../drawing';
import { sparkle } from '../../shapes';
import { figureSkeleton, type Skeleton } from '../../skeletons/figure';
import { friends } from './plan';
import { confetti, scrap } from './stage';

/**
 * The length of one loop for everything in a swarm. Keys below are fractions of it, and their
 * movements end where they began, so the loop has no jump.
 */
const seconds = 12;
const ms = seconds * 1000;

/**
 * The place, turn and scale are those at rest; the x, y and rotation keys in moves count from
 * there. The frame must be a key of the pieces given to swarm().
 */
interface Mote {
  frame: string;
  x: number;
  y: number;
  rotation?: number;
  scale?: number;
  moves: NonNullable<SkFile['clips'][number]['bones']>[string];
  alpha?: Key[];
}

/** Many small things, each on its own way, over the whole screen. */
function swarm(pieces: Record<string, Drawing>, motes: Mote[]): Skeleton {
  // The name made from the index ties a mote's bone, its slot and its keys in the clip together,
  // so it has to be unique and the same in all of them.
  const named = motes.map((mote, i) => ({ name: `m${i}`, ...mote }));
  return {
    pieces,
    file: {
      box: [0, 0, 720, 1280],
      bones: named.map(({ name, x, y, rotation, scale = 1 }) => ({
        name,
        x,
        y,
        rotation,
        scaleX: scale,
        scaleY: scale,
      })),
      slots: named.map(({ name, frame }) => ({ name, bone: name, skin: 'own', skins: { own: { frame } } })),
      clips: [
        {
          name: 'idle',
          ms,
          bones: Object.fromEntries(named.map(({ name, moves }) => [name, moves])),
          slots: Object.fromEntries(named.map(({ name, alpha }) => [name, { alpha }])),
        },
      ],
    },
  };
}

/** Up or down over the whole height, and on from the other edge. */
function travel(from: number, top: number, bottom: number, way: 1 | -1): Key[] {
  const [end, begin] = way > 0 ? [bottom, top] : [top, bottom];
  // The share of the loop spent before the edge is the share of the height still ahead, which
  // keeps the speed even. From 640 between -20 and 1300, downwards: 660 of 1320 px gives 6000 ms,
  // then within 1 ms the offset jumps from 660 to -660 and returns to 0 at 12000. The start must
  // lie between the two edges.
  const turn = Math.round((ms * Math.abs(end - from)) / (bottom - top));
  return [
    [0, 0],
    [turn, end - from],
    [turn + 1, begin - from],
    [ms, 0],
  ];
}

const sway = (by: number, times: number): Key[] => {
  const keys: Key[] = [[0, 0, 'sineInOut']];
  // The peaks fall at a quarter and three quarters of a swing. sway(14, 2) gives 14 at 1500, -14
  // at 4500, 14 at 7500 and -14 at 10500 ms. The number of swings must be whole for an even return
  // to 0.
  for (let i = 0; i < times; i++)
    keys.push([((i + 0.25) * ms) / times, by, 'sineInOut'], [((i + 0.75) * ms) / times, -by, 'sineInOut']);
  return [...keys, [ms, 0]];
};

/**
 * Starts and ends low. pulse(0.35, 0.9, 2) is high at 3000 and 9000 ms and low at 0, 6000 and
 * 12000, so no closing key is needed.
 */
const pulse = (low: number, high: number, times: number): Key[] => {
  const keys: Key[] = [[0, low, 'sineInOut']];
  for (let i = 0; i < times; i++)
    keys.push([((i + 0.5) * ms) / times, high, 'sineInOut'], [((i + 1) * ms) / times, low, 'sineInOut']);
  return keys;
};

export function confettiRain(): Skeleton {
  // One piece per colour serves all scraps of that colour. A piece is painted 15 px wide, so width
  // / 15 scales it to the scrap's own width. All movements start at 0, so the rain begins with the
  // places and turns that loadingPicture() paints from the same list.
  const tones = [...new Set(confetti.map(({ tone }) => tone))];
  const pieces = Object.fromEntries(
    tones.map((tone, i) => [`c${i}`, drawing(20, 10, group('translate(10 5)', scrap(tone)))]),
  );
  const motes = confetti.map(({ x, y, turn, width, tone }, i) => ({
    frame: `c${tones.indexOf(tone)}`,
    x,
    y,
    rotation: turn,
    scale: width / 15,
    moves: {
      x: sway(14 + (i % 4) * 8, 2 + (i % 3)),
      y: travel(y, -20, 1300, 1),
      rotation: [
        [0, 0],
        [ms, i % 2 ? 720 : -720],
      ] as Key[],
    },
  }));
  return swarm(pieces, motes);
}

/** Beams that swing, lights that rise, and sparks; to be added to what lies below. */
export function stageLights(): Skeleton {
  // Lights and sparks draw on this one sequence in turn; another light, or another call inside
  // one, changes every spark.
  const next = random('lights');
  const beam = drawing(360, 1240, path('M170 0 H190 L360 1240 H0Z', down('#ffffff4d', '#ffd0f01f 60', '#ffffff00')));
  const light = drawing(80, 80, circle(40, 40, 40, radial('#ffe9c08c', '#ffb8e04d 45', '#ffb8e000')));
  const spark = drawing(60, 60, sparkle(30, 30, 28.5));
  // The tilts are 13.5, 4.5, -4.5 and -13.5 degrees, a fan about the middle. Neighbours set out in
  // opposite directions.
  const beams = times(4, i => ({
    frame: 'beam',
    x: 90 + i * 180,
    y: 590,
    rotation: (1.5 - i) * 9,
    moves: { rotation: sway(i % 2 ? 7 : -7, 1 + (i % 2)), x: sway(i % 2 ? 46 : -46, 1 + (i % 2)) },
    alpha: pulse(0.35, 0.9, 2 + (i % 2)),
  }));
  // A light has a radius of at most 40 * 1.5 = 60 px, and its way runs 60 px past both edges, so
  // it is out of sight when it jumps.
  const lights = times(16, i => {
    const [x, y] = [next() * 720, next() * 1280];
    const moves = { x: sway(20 + next() * 30, 1 + (i % 3)), y: travel(y, -60, 1340, -1) };
    return { frame: 'light', x, y, scale: 0.4 + next() * 1.1, moves, alpha: pulse(0.3, 0.9, 3 + (i % 3)) };
  });
  // Size and alpha use the same number of pulses, so a spark is brightest when it is largest.
  const sparks = times(12, i => ({
    frame: 'spark',
    x: 40 + next() * 640,
    y: 60 + next() * 820,
    scale: 0.4 + next() * 0.6,
    moves: { scaleX: pulse(0.2, 1, 4 + (i % 4)), scaleY: pulse(0.2, 1, 4 + (i % 4)) },
    alpha: pulse(0, 1, 4 + (i % 4)),
  }));
  return swarm({ beam, light, spark }, [...beams, ...lights, ...sparks]);
}

/** They wave with the hand that is free, and `hop` for joy. */
function wave(name: string, ms: number, arm: number, hand: number, hop = 0): SkFile['clips'][number] {
  // Spreads the values evenly over the clip: six values in 2400 ms fall 480 ms apart. It needs at
  // least two, as it divides by their number less one.
  const at = (...values: number[]): Key[] =>
    values.map((value, i) => [(ms * i) / (values.length - 1), value, 'sineInOut']);
  // Every row of values starts and ends at 0, so the figure leaves its rest pose and comes back to
  // it. A hop is negative because y grows downwards.
  return {
    name,
    ms,
    bones: {
      root: { y: at(0, -hop, 0, -hop, 0) },
      armLeft: { rotation: at(0, arm, arm, arm, arm, 0) },
      foreLeft: { rotation: at(0, hand, hand - 26, hand, hand - 26, hand, 0) },
      head: { rotation: at(0, -4, -2, -4, 0) },
      hair: { rotation: at(0, 2, -1, 2, 0) },
    },
  };
}

/** One of those who greet the player, as large as they are painted. */
export function friend(index: number): Skeleton {
  // The index must exist in friends. The first clip of the figure is kept as the idle one, and two
  // waves are added: a calm one with the forearm raised, and a quicker one with the whole arm up
  // and two hops of 36 px.
  const { look, size } = friends[index];
  const { file, pieces } = figureSkeleton(look, 870 * size, 1.25);
  const [idle] = file.clips;
  return { pieces, file: { ...file, clips: [idle, wave('greet', 2400, 14, -118), wave('cheer', 1300, 150, -8, 36)] } };
}
