/** What holds and frames the devices: slots, cases, the desk of buttons. */
import { across, circle, down, drawing, edged, outlined, oval, path, radial, rect, stroke, times } from '../../drawing';
import { deep, quality, shade, veil } from '../../palette';
import { all, sparkle } from '../../shapes';

const steel = down('#f4f0ff', '#a99cd0');
const dullBrass = down('#fff0b0', '#e0a23d');

/** Behind a slot, with the plate for the name of its part. */
export const socket = () =>
  drawing(
    128,
    156,
    rect(2, 2, 124, 152, down('#241156e6', '#3a2086e6'), 24, edged(down('#b79bff', '#ff9cd8'), 2.5)) +
      stroke('M22 122 H106', '#b79bff4d', 1.5),
  );

/** Behind the large picture of a device. */
export const halo = () =>
  drawing(
    200,
    200,
    circle(100, 100, 100, radial('#e0c8ff', '#8f5cf5cc 55', '#7c4dff00')) +
      circle(100, 100, 88, 'none', 'stroke="#d9c6ff80" stroke-width="2" stroke-dasharray="3 9"') +
      sparkle(168, 36, 11, '#fff6c9') +
      sparkle(26, 150, 8, '#ffd0ec'),
  );

/** The light of a spot; it falls from the middle of the upper edge. */
export const beam = () =>
  drawing(
    300,
    720,
    [150, 116, 80]
      .map(half => path(`M142 0 H158 L${150 + half} 720 H${150 - half}Z`, down('#ffffff26', '#ffd9f200')))
      .join(''),
    { scale: 0.5 },
  );

/** A mixing desk, on which the buttons of the page lie. */
export const desk = () =>
  drawing(
    720,
    190,
    path('M30 4 H690 L730 190 H-10Z', down('#4d2ca8', '#24125a')) +
      rect(30, 2, 660, 4, across('#7fe0ff', '#ffffff', '#ff7fc4'), 2) +
      all(40, i => rect(44 + i * 16, 13, 9, 4, veil(['#7fe0ff', '#b79bff', '#ff7fc4'][Math.floor(i / 13.4)], 0.8), 2)),
  );

/** The head of a tip, lit in the colour of a quality. */
export function tipHead(color: number) {
  const tone = quality[color];
  const rays = times(12, i => {
    const point = (turn: number) => `${96 + Math.cos(turn) * 92} ${96 + Math.sin(turn) * 92}`;
    return path(`M96 96 L${point(i * 0.5236)} L${point(i * 0.5236 + 0.2)}Z`, veil(shade(tone, 0.5), 0.3));
  });
  const bars = times(14, i => {
    const high = 10 + ((i * 37) % 23) + i * 2;
    return rect(412 + i * 12, 190 - high, 7, high, veil(tone, 0.06 + i * 0.012), 2);
  });
  return drawing(
    588,
    194,
    path('M0 194 V24 Q0 0 24 0 H564 Q588 0 588 24 V194Z', across(deep(tone, 0.35), '#24134f 34', '#1d0f42')) +
      circle(96, 96, 96, radial(veil(shade(tone, 0.6), 0.9), veil(tone, 0))) +
      rays.join('') +
      bars.join('') +
      rect(0, 191, 588, 3, across(shade(tone, 0.4), tone, veil(tone, 0.1))),
    { scale: 1 },
  );
}

/** Over the row of a piece, from its picture on: the light of its quality. */
export const qualityLight = (color: number) =>
  drawing(
    380,
    132,
    path(
      'M0 18 Q0 0 18 0 H380 L320 132 H18 Q0 132 0 114Z',
      across(veil(quality[color], 0.5), veil(quality[color], 0)),
    ) + rect(2, 18, 5, 96, shade(quality[color], 0.3), 2.5),
    { scale: 1 },
  );

/** Where the worn piece lies, on velvet under a lamp. */
export const velvet = () =>
  drawing(
    600,
    116,
    rect(2, 2, 596, 112, across('#8a3fc4', '#5a2fae 45', '#3a1f86'), 22, edged(dullBrass, 3)) +
      path('M44 4 H92 L150 112 H-6 Q4 112 4 96Z', down('#fff3c973', '#fff3c900')) +
      oval(68, 102, 54, 8, '#12063659') +
      all(9, i => path(`M${330 + i * 30} 6 h12 l-34 104 h-12Z`, '#ffffff0a')) +
      sparkle(560, 26, 8, '#fff6c9'),
  );

/** A lit plinth; what stands on it is 96 wide. */
const plinth = (x: number, y: number) =>
  path(`M${x - 16} ${y - 150} h32 L${x + 54} ${y} h-108Z`, down('#ffffff40', '#ffffff00')) +
  rect(x - 18, y - 156, 36, 9, dullBrass, 4) +
  path(`M${x - 50} ${y} v14 a50 12 0 0 0 100 0 v-14Z`, across('#5a34b8', '#a585ff', '#5a34b8')) +
  oval(x, y, 50, 12, down('#e5d3ff', '#fff4fb'));

/** Five plinths behind glass, for the pieces of a suit. */
export const showcase = () =>
  drawing(
    620,
    270,
    rect(3, 3, 614, 264, down('#2c1768', '#6a3fd0 62', '#2f1a6b 63', '#24125a'), 22, edged(dullBrass, 5)) +
      all(5, i => plinth(70 + i * 120, 168)) +
      all(4, i => sparkle(130 + i * 120, 46 + (i % 2) * 34, 7, '#fff6c9')) +
      path('M70 6 h70 L50 166 H6 V120Z M480 6 h26 L416 166 h-26Z', '#ffffff12'),
  );

/** A flight case with nothing in its foam. */
export const emptyCase = () =>
  drawing(
    300,
    210,
    oval(150, 196, 138, 12, '#12063680') +
      path('M52 108 44 18 Q44 8 54 8 H246 Q256 8 256 18 L248 108Z', down('#7c55e6', '#5a34b8'), edged('#cfc4ee', 5)) +
      all(21, i => circle(78 + (i % 7) * 24, 34 + Math.floor(i / 7) * 25, 9, down('#3a2086', '#6a45d0'))) +
      path('M50 108 H250 L276 146 H24Z', '#2a1666', outlined('#cfc4ee', 5)) +
      [oval(86, 128, 26, 9, '#12063a'), rect(124, 119, 56, 18, '#12063a', 7), oval(216, 128, 24, 9, '#12063a')].join(
        '',
      ) +
      rect(22, 146, 256, 48, down('#8f68f5', '#5a34b8'), 8, edged('#cfc4ee', 5)) +
      [62, 218].map(x => rect(x, 144, 20, 26, steel, 4)).join('') +
      stroke('M124 164 v12 h52 v-12', '#ffd76a', 6) +
      sparkle(22, 70, 10, '#d9c6ff') +
      sparkle(280, 44, 7, '#d9c6ff'),
  );
