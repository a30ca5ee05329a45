/** The collection: a wheel of stars over the town at night. */
import {
  circle,
  crop,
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
  times,
} from '../../drawing';
import { type Effect, polar } from '../../films';
import { cloud, skyline, stars } from '../../scenes';
import { sunburst } from '../../selling';
import { all, brass, edge, sparkle } from '../../shapes';
import { starLine } from './things';

const constellation = (points: [number, number][]) =>
  stroke(`M${points.join(' L')}`, '#cfd6ff66', 1.5) + points.map(([x, y]) => sparkle(x, y, 8, '#fff6c9')).join('');

export function starMap() {
  const next = random('star map');
  const night =
    rect(0, 0, 720, 1050, down('#171258', '#4a2fb0 38', '#d070d0 62', '#3a2088 70', '#241a5c')) +
    sunburst(360, 402, 560, '#ffffff0f') +
    circle(360, 402, 330, radial('#b79bff99', '#b79bff00')) +
    stars(next, 130, 560) +
    constellation([
      [24, 150],
      [70, 96],
      [126, 120],
      [150, 66],
    ]) +
    constellation([
      [566, 70],
      [604, 126],
      [664, 104],
      [694, 168],
      [640, 190],
    ]) +
    constellation([
      [30, 440],
      [84, 476],
      [52, 530],
      [116, 552],
    ]) +
    skyline(next, 700, 130, '#5a38b0', '#ffe9a0', 46) +
    rect(0, 690, 720, 360, down('#3a2088', '#241a5c')) +
    cloud(90, 660, 1.1, '#c9a8fa') +
    cloud(640, 672, 1.2, '#c9a8fa') +
    path('M318 590 H402 L440 668 H280Z', brass, edge('#f5b23d'));
  return drawing(720, 1050, crop(0, 0, 720, 1050, night));
}

export function wheel() {
  const at = (degrees: number, r: number) => polar((degrees * Math.PI) / 180, r);
  const sector = (i: number) => {
    const tone = i % 3 === 0 ? '#ff8fc4' : i % 3 === 1 ? '#6a4be0' : '#8f6ff5';
    return path(
      `M0 0 L${at(60 * i - 30, 206)} A206 206 0 0 1 ${at(60 * i + 30, 206)}Z`,
      tone,
      outlined('#ffe9a8', 2.5),
    );
  };
  const bulb = (i: number) => {
    const [x, y] = at(i * 15, 217);
    return circle(x, y, 10, radial('#ffffff', '#ffffff00')) + circle(x, y, 4.5, i % 2 ? '#ffffff' : '#ff5fa2');
  };
  const disc =
    circle(0, 0, 228, brass, edge('#f5b23d', 3)) +
    all(6, sector) +
    circle(0, 0, 206, radial('#1d0f47cc 25', '#1d0f4700 80', '#1d0f4740')) +
    all(24, bulb);
  return drawing(464, 464, group('translate(232 232)', disc));
}

/** It turns around (26, 122), the middle of the ball. */
export const pointer = () =>
  drawing(
    52,
    70,
    path('M26 4 L48 62 H4Z', down('#fff6c9', '#ffab1f'), outlined('#a85a00', 3)) + path('M26 10 V60 H8Z', '#ffffff73'),
  );

export const emptyBall = () =>
  drawing(152, 152, circle(76, 76, 74, brass, edge('#f5b23d')) + circle(76, 76, 65, radial('#4a35a8', '#1d1456')));

export const ballFill = () =>
  drawing(
    128,
    128,
    circle(64, 64, 64, down('#7fe0ff', '#5f8ff5', '#a05cf0')) +
      all(7, i => path(starLine(24 + i * 13, [70, 40, 96, 20, 106, 44, 78][i], 7, 3.5), '#fff3b0b3')),
  );

export const ballShine = () =>
  drawing(
    128,
    128,
    oval(64, 24, 36, 17, down('#ffffffa6', '#ffffff00')) + stroke('M108 88 A50 50 0 0 1 86 109', '#ffffff80', 4),
  );

export const ripples: Effect = (t, w) => {
  const crest = times(17, i => `${i * 4 - w} ${(-5.5 + 1.6 * Math.sin((i / 8 + t) * 2 * Math.PI)).toFixed(1)}`).join(
    ' L',
  );
  return path(`M${crest} V8 H${-w}Z`, down('#b8f0ff', '#7fe0ff00'));
};

export const mystery = () =>
  drawing(
    90,
    90,
    rect(1, 1, 88, 88, down('#4a35a8', '#241a6b'), 18, outlined('#ffe184', 3)) +
      text(45, 66, '?', 58, '#ffe184') +
      sparkle(72, 18, 8),
  );

/** A pin that holds an award above its place on a bar. */
export const mark = () =>
  drawing(
    64,
    88,
    rect(30, 64, 4, 22, '#ffe9a8', 2) +
      path('M22 60 L32 72 L42 60Z', '#f5b23d') +
      rect(2, 2, 60, 60, down('#ffffff', '#e9dcff'), 16, outlined('#f5b23d', 3)),
  );
