/*
 * Draws the marina, the boards and passes shown with it, and the two water effects for the films.
 * `marina` lays the bay first, then the pier over its lower part, then a palm crown in the corner;
 * `horizon` and `pierEdge` hold these layers together. The effects are built in two steps: tone
 * and water level first, giving a function of time and frame size.
 */
import {
  across,
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { type Effect, sparkling } from '../../films';
import { veil } from '../../palette';
import { cloud, skyline, sun } from '../../scenes';
import { all } from '../../shapes';
import { helm } from './supplies';

/**
 * Sky and water meet here. The lighthouse and the moored boats have their own fixed heights close
 * to this value and do not follow it.
 */
const horizon = 392;
/**
 * The water is painted down to 1280 and simply covered from here on.
 */
const pierEdge = 584;

/**
 * Drawn about its foot. The island reaches y 400, which is 8 below the horizon, so `bay` must add
 * it after the water. The glow precedes the lantern that sits in it.
 */
const lighthouse = group(
  'translate(650 388)',
  path('M-90 12 Q-60 -24 -20 -20 Q30 -36 80 -10 V12Z', down('#6fd09a', '#3d8a86')) +
    path('M-19 -20 L-11 -130 H11 L19 -20Z', across('#ffffff', '#d3dcf2')) +
    path('M-17 -44 L-15.5 -66 H15.5 L17 -44Z M-14 -88 L-12.5 -110 H12.5 L14 -88Z', '#ff5470') +
    circle(0, -143, 36, radial('#fff6c9', '#fff6c900')) +
    rect(-9, -153, 18, 20, '#ffe98a') +
    rect(-17, -135, 34, 6, '#2b3a6b', 2) +
    path('M-14 -152 L0 -170 L14 -152Z', '#e0234a'),
);

const mooredBoat = (x: number, y: number, s: number) =>
  group(
    `translate(${x} ${y}) scale(${s})`,
    path('M0 -62 L-24 -8 H0Z M4 -54 L22 -8 H4Z', '#ffffffe6') + path('M-28 -5 H30 L20 5 H-22Z', '#f4f7ff'),
  );

/**
 * Six leaves fan out clockwise from -20 to 115 degrees in steps of 27, with no trunk. `marina`
 * puts the centre at x -14, outside the canvas, so the crown hangs in from the left.
 */
const palm = (x: number, y: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    all(6, i =>
      group(
        `rotate(${i * 27 - 20})`,
        path(
          'M0 0 Q70 -34 146 14 L118 6 L116 18 L92 4 L86 17 L62 2 L54 13Z',
          down(i % 2 ? '#5fd68a' : '#35b878', '#12796a'),
        ),
      ),
    ),
  );

function bay() {
  const next = random('marina');
  return (
    rect(0, 0, 720, horizon, down('#2f7fe8', '#6cc4ff 50', '#ffe9d6')) +
    sun(560, 268, 30) +
    cloud(130, 300, 0.9) +
    cloud(640, 150, 0.8) +
    cloud(430, 322, 0.55) +
    path(`M0 ${horizon} V310 Q70 270 150 322 Q220 300 330 ${horizon}Z`, '#8fb4e8') +
    skyline(next, horizon, 84, '#a9c2f2', '#ffffff', 30, 230) +
    rect(0, horizon, 720, 888, down('#8fe6f0', '#25aee6 9', '#146cc8 24')) +
    lighthouse +
    rect(0, horizon + 10, 150, 6, '#c98a4c') +
    mooredBoat(34, 404, 0.8) +
    mooredBoat(96, 406, 0.62) +
    mooredBoat(540, 398, 0.4) +
    all(64, () => {
      // One draw sets height, length and thickness together, so nearer glints are larger. A depth
      // of 0 gives y 408, length 14 and thickness 1.5; towards 1 they approach 578, 60 and 3.5.
      // There, at 578, the pier's edge begins.
      const depth = next();
      return rect(next() * 720, horizon + 16 + depth * 170, 14 + depth * 46, 1.5 + depth * 2, '#ffffff50', 2);
    })
  );
}

/**
 * The post reaches 14 below `pierEdge`, which makes it stand on the planks instead of behind them.
 * Three curved strokes 7 apart are the turns of rope.
 */
const bollard = (x: number) =>
  rect(x - 15, pierEdge - 44, 30, 58, across('#d9a066', '#7a4220'), 6) +
  oval(x, pierEdge - 43, 15, 6, '#f0c48e') +
  all(3, i => stroke(`M${x - 16} ${pierEdge - 24 + i * 7} q16 7 32 0`, '#fff0d0', 5));

const pier = () =>
  rect(0, pierEdge, 720, 700, down('#d99c5c', '#a8642f 30', '#6b3a1a')) +
  all(15, i => stroke(`M${i * 54 - 18} ${pierEdge} L${360 + (i - 7) * 110} 1280`, '#5a2f1466', 2.5)) +
  rect(0, pierEdge - 6, 720, 14, down('#f6d2a0', '#a8642f')) +
  rect(0, pierEdge + 8, 720, 10, down('#5a2f1466', '#5a2f1400')) +
  bollard(30) +
  bollard(690);

export const marina = () => drawing(720, 1280, bay() + pier() + palm(-14, 86, -8));

/**
 * The helm is drawn for a 100 canvas, so a scale of .72 makes it 72 wide. At 4 and 324 it leaves 4
 * free at either end of the board.
 */
export const nameBoard = () =>
  drawing(
    400,
    80,
    rect(24, 8, 352, 64, down('#2a62c0', '#14306e'), 32, outlined('#ffe08a', 4)) +
      rect(33, 15, 334, 50, 'none', 25, `${outlined('#ffffff70', 2)} stroke-dasharray="7 5"`) +
      [4, 324].map(x => group(`translate(${x} 4) scale(.72)`, helm)).join(''),
  );

/** A boarding pass, whose stub holds an item. */
export const pass = () =>
  drawing(
    656,
    172,
    rect(2, 2, 652, 168, down('#f2faff', '#d3ebff'), 18, outlined('#6fb0e8', 3)) +
      path('M194 3 H636 Q653 3 653 20 V52 H194Z', across('#1f5fb8', '#2f9be8')) +
      text(424, 37, '星光码头 · 登船凭证', 24, '#ffffff') +
      path(`M194 156 ${'q19 -12 38 0 t38 0 '.repeat(6)} q-2 12 -14 12 H194Z`, '#9fd4ff') +
      stroke('M194 8 V166', '#6fb0e8', 3, 'stroke-dasharray="2 9"'),
  );

export const onward = () =>
  drawing(
    60,
    44,
    all(2, i => stroke(`M${12 + i * 22} 7 l15 15 l-15 15`, i ? '#1f7fe0' : '#8fc8ff', 8)),
  );

/** Lies on the corner of an icon. */
export const flag = (words: string, ground: string, ink: string) =>
  drawing(102, 34, path('M2 2 H100 L91 17 L100 32 H2Z', ground, outlined('#ffffff', 2)) + text(46, 26, words, 25, ink));

/** Rings that spread on the water, whose surface is `water` below the frame's top. */
export const wake =
  (tone: string, water: number): Effect =>
  (t, w, h) =>
    group(
      `translate(0 ${water - h})`,
      oval(0, -40, w, 84, radial(veil(tone, 0.7), veil(tone, 0))) +
        all(3, i => {
          // Per loop a ring covers a third of its growth: at `t` 1 it is where the next one stood
          // at 0. The outermost arrives at `out` 1 with no opacity left, so it vanishes unnoticed
          // when the film restarts.
          const out = (t + i) / 3;
          return oval(0, 4, w * (0.7 + 0.28 * out), 9 + 14 * out, 'none', outlined(veil(tone, 1 - out), 2.5));
        }),
    );

/**
 * Uses the same `water - h` shift as `wake`, raised by 50. `sparkling` returns an effect itself,
 * which is called here with a height of 60 in place of `h` to keep the sparkles in a low band by
 * the water.
 */
export const glints =
  (tone: string, water: number): Effect =>
  (t, w, h) =>
    group(`translate(0 ${water - h - 50})`, sparkling(tone, 14, 7, 0.16)(t, w, 60));
