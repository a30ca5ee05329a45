/** What moves over the maps. The origin is the map's upper left corner. */
import type { Key } from '../../../src/engine';
import { circle, type Drawing, drawing, group, icon, stroke, times } from '../../drawing';
import { cloud } from '../../scenes';
import type { Skeleton } from '../../skeletons/figure';
import { assemble, type Bones, both, clip, light, type Piece, pulse, turn } from '../../skeletons/things';
import { beam } from './props';
import { firework, lantern, wheelRadius } from './starBay';

/**
 * The length of the one loop that everything here shares. Tracks divide it into equal parts, so
 * they come round together.
 */
const ms = 24_000;

interface Thing extends Piece {
  moves?: Bones[string];
  alpha?: Key[];
}

/** So many times within the loop. One that begins late has a turn less, so that none is cut off. */
const often = (count: number, make: (span: number) => Key[], delay = 0): Key[] => {
  // Five times gives a span of 4800. With a delay of 1500 there are four turns, which begin at
  // 1500, 6300, 11100 and 15900. The delay must not exceed one span, or the last turn would run
  // past the loop's end.
  const span = ms / count;
  const turns = times(delay ? count - 1 : count, i =>
    make(span).map(([at, ...rest]): Key => [at + delay + i * span, ...rest]),
  );
  return turns.flat();
};
/**
 * A higher count means a faster sway: 16 gives a pulse of 1500 ms, 40 one of 600 ms.
 */
const swaying = (count: number, from: number, to: number) => often(count, span => pulse(span, from, to));
/**
 * The two ends must lie outside the map, because the thing jumps back when the loop restarts. The
 * cloud, 180 wide, goes from -100 to 820 on a map of 720, so the jump is out of sight.
 */
const through = (from: number, to: number): Key[] => [
  [0, from],
  [ms, to],
];

/** Clouds and birds, and the fountain's drops. */
function morning(): Thing[] {
  const birds = times(4, i => stroke(`M${8 + i * 26} ${14 + (i % 2) * 12} q7 -9 12 0 q5 -9 12 0`, '#5a5fb0', 2.5));
  // The distance from the middle drop sets the height: the fifth is at 14, the first and last at
  // 50, which makes an arch. It is placed over the old town's fountain, whose foot is at (66,
  // 806).
  const drops = times(9, i => circle(12 + i * 10, 14 + Math.abs(4 - i) * 9, 3.5, '#e6f9ff'));
  return [
    { name: 'cloud', drawing: drawing(180, 90, cloud(90, 54, 0.8)), y: 262, moves: { x: through(-100, 820) } },
    {
      name: 'birds',
      drawing: drawing(120, 44, birds.join('')),
      y: 214,
      moves: { x: through(900, -200), scaleY: swaying(40, 1, 0.35) },
    },
    {
      name: 'fountain',
      drawing: drawing(104, 60, drops.join('')),
      x: 66,
      y: 758,
      moves: { y: swaying(16, 0, -12), scaleX: swaying(16, 0.7, 1.1) },
      alpha: swaying(16, 1, 0.3),
    },
  ];
}

/** Searchlights, signs that flicker, and hearts for the one on the screen. */
function dusk(): Thing[] {
  // The beam starts in the middle of the drawing, so that turning the piece swings it about its
  // lamp. Both searchlights use the one drawing, which is kept at half scale.
  const lamp = drawing(100, 700, group('translate(50 350)', beam(0, '#cfe0ff')), { scale: 0.5 });
  const signs = [
    [72, 680, '#ff7a3f'],
    [170, 642, '#ff6fc0'],
    [200, 902, '#ff8f3f'],
    [500, 490, '#22aef5'],
  ] as const;
  return [
    { name: 'left', drawing: lamp, x: 372, y: 352, lighter: true, moves: { rotation: swaying(2, -30, 12) } },
    { name: 'right', drawing: lamp, x: 492, y: 352, lighter: true, moves: { rotation: swaying(2, 26, -14) } },
    ...signs.map(([x, y, tone], i) => {
      // The counts 6, 8, 10 and 12 give each sign its own rhythm, from 4000 down to 2000 ms, so
      // they don't flicker in step.
      return { name: `sign${i}`, drawing: light(tone, 120), x, y, lighter: true, alpha: swaying(6 + 2 * i, 0, 0.3) };
    }),
    ...rising('heart', drawing(26, 26, icon('red-heart', 0, 0, 26)), 8, 90, [
      [620, 600],
      [648, 590],
      [676, 604],
    ]),
  ];
}

/** Fireworks and paper lanterns, and the lights of the wheel. */
function night(): Thing[] {
  const bursts = [
    [232, 226, '#ff8fc4'],
    [636, 222, '#ffd76a'],
    [560, 270, '#8fe0ff'],
  ] as const;
  // Ten bulbs at steps of 0.628, about a tenth of a full circle in radians, around the middle of
  // the drawing at (75, 75). The wheel's radius comes from the landscape, so the lights stay on
  // its rim.
  const bulbs = times(10, i => {
    const [x, y] = [Math.sin(i * 0.628), Math.cos(i * 0.628)].map(part => 75 + part * wheelRadius);
    return circle(x, y, 9, i % 2 ? '#ffe9a866' : '#ffffff99') + circle(x, y, 4, '#ffffff');
  });
  // The delays of 0, 1500 and 3000 ms let the rockets burst in turn. The first has five bursts in
  // the loop, the later two have four.
  return [
    ...bursts.map(([x, y, tone], i) => ({
      name: `burst${i}`,
      drawing: drawing(150, 150, group('translate(75 75)', firework(56, tone))),
      x,
      y,
      lighter: true,
      moves: both(
        often(
          5,
          () => [
            [0, 0, 'quintOut'],
            [1500, 1.3],
          ],
          i * 1500,
        ),
      ),
      alpha: often(
        5,
        () => [
          [0, 1],
          [800, 1],
          [1800, 0],
          [1801, 0],
        ],
        i * 1500,
      ),
    })),
    {
      name: 'wheel',
      drawing: drawing(150, 150, bulbs.join('')),
      x: 68,
      y: 698,
      lighter: true,
      moves: { rotation: turn(ms) },
    },
    ...rising('lantern', drawing(60, 60, group('translate(30 38)', lantern)), 2, 260, [
      [210, 650],
      [420, 530],
      [640, 760],
      [96, 930],
    ]),
  ];
}

/** They leave their places one after the other, so many times, and fade above. */
const rising = (name: string, drawing: Drawing, count: number, by: number, places: [x: number, y: number][]) =>
  places.map(([x, y], i): Thing => {
    // Spreads the starts evenly over one turn: four lanterns that rise twice have turns of 12000
    // ms and start 3000 apart. The last delay is always shorter than a turn, as often needs.
    const delay = (i * ms) / count / places.length;
    // Each turn begins and ends with alpha 0, which hides the jump from the top back to the start.
    // The last keys are at span - 1, so they don't share a moment with the next turn's first.
    // Neighbours sway to opposite sides.
    return {
      name: name + i,
      drawing,
      x,
      y,
      moves: {
        y: often(
          count,
          span => [
            [0, 0],
            [span - 1, -by],
          ],
          delay,
        ),
        x: often(count, span => pulse(span, 0, i % 2 ? 14 : -14), delay),
      },
      alpha: often(
        count,
        span => [
          [0, 0],
          [span * 0.15, 1],
          [span * 0.7, 1],
          [span - 1, 0],
        ],
        delay,
      ),
    };
  });

/**
 * The functions are listed but not called here, since rising and the values from the landscape are
 * needed only when lifeOf runs.
 */
const maps = [morning, dusk, night];

export function lifeOf(chapter: number): Skeleton {
  // The same cycle as the landscapes use: chapters count from 1, and chapter 4 gets the first
  // map's movement again.
  const things = maps[(chapter - 1) % maps.length]();
  // Tracks are tied to their pieces by name, so names within one map must differ: with two alike,
  // the later one's tracks would replace the earlier one's. That is why signs, bursts and rising
  // things carry their index.
  const moves = Object.fromEntries(things.map(({ name, moves = {} }) => [name, moves]));
  const alphas = Object.fromEntries(things.map(({ name, alpha }) => [name, { alpha }]));
  return assemble([0, 0, 720, 1280], things, [clip('play', ms, moves, alphas)]);
}
