/*
 * Draws the car showroom, the signs and lights that go with it, and one animated effect, as
 * strings of shapes joined in painting order. `showroom` stacks the window, floor, dealer,
 * turntable and spotlights from back to front, so a part moved in that chain changes what it
 * covers. Wall and floor meet at the shared `horizon`, and window and name sign share the same
 * neon outline. `ring` differs in that it is computed from a time and a frame size.
 */
import { car } from '../../cars';
import {
  across,
  blur,
  circle,
  clip,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { fullFigure } from '../../figures/figure';
import { type Effect, wave } from '../../films';
import { veil } from '../../palette';
import { stranger } from '../../people';
import { skyline, stars } from '../../scenes';
import { all, twinkle } from '../../shapes';

/**
 * Wall and floor meet here. The paths of `panorama` carry the same 500 as plain numbers and have
 * to be moved along with it.
 */
const horizon = 500;
const [aqua, pink] = ['#7ff0ff', '#ff8fd0'];

/**
 * A tube of light in two strokes: a blurred one three times as wide for the glow, then a thin
 * white core. The default width of 4 gives 12 and 2.8.
 */
const neon = (d: string, tone: string, width = 4) =>
  blur(6, stroke(d, tone, width * 3)) + stroke(d, '#ffffff', width * 0.7);

/** The city at night, through a wall of glass. */
function panorama() {
  // Stars and both skylines draw from this one source in turn, so an extra draw early on alters
  // what comes after it.
  const next = random('showroom');
  // Serves twice, as the clip for the city and as the line of the window frame.
  const pane = 'M70 500 V250 Q70 170 170 160 Q360 140 550 160 Q650 170 650 250 V500Z';
  const city =
    rect(0, 130, 720, 380, down('#1b1250', '#5a35b0 55', '#ff8fc0')) +
    stars(next, 40, 340) +
    skyline(next, horizon, 200, '#4a2f98', null, 54) +
    skyline(next, horizon, 140, '#2c1c6b', '#ffe08a', 62) +
    all(4, i => rect(183 + i * 116, 130, 6, 380, '#1c1145')) +
    path('M110 500 L300 140 H360 L170 500Z M420 500 L610 140 H630 L440 500Z', '#ffffff12');
  // The frame is stroked after the clipped city, so its 14 wide line hides the cut edge.
  return (
    clip(path(pane, '#000'), city) +
    stroke(pane, '#1c1145', 14) +
    neon('M54 500 V250 Q54 156 168 144 Q360 124 552 144 Q666 156 666 250 V500', pink)
  );
}

/** A lamp on the ceiling's rail, with its cone on the turntable. */
function spotlight(x: number, aim: number) {
  // Tilts the lamp towards its target, 480 below the lamp's pivot at 104 and thus level with the
  // turntable's top at 584. For `x` 40 and `aim` 220 the angle is about -20.6 degrees; a negative
  // turn swings the lower end to the right, where the target is.
  const turn = (Math.atan2(x - aim, 480) * 180) / Math.PI;
  // The cone comes first so that the lamp covers its narrow end.
  return (
    blur(
      5,
      path(
        `M${x - 12} 118 H${x + 12} L${aim + 120} 600 H${aim - 120}Z`,
        down('#fff6d88c', '#fff6d81f 60', '#fff6d800'),
      ),
    ) +
    group(
      `translate(${x} 104) rotate(${turn.toFixed(1)})`,
      rect(-16, -14, 32, 38, across('#5a4a9c', '#1c1145'), 8) +
        circle(0, 26, 30, radial('#fff6d8', '#fff6d800')) +
        oval(0, 24, 15, 6, '#ffffff'),
    )
  );
}

const floor = () =>
  rect(0, horizon, 720, 780, down('#7a54c8', '#3a2384 18', '#170c3a 60')) +
  all(13, i => stroke(`M${i * 60} ${horizon} L${360 + (i - 6) * 260} 900`, '#ffffff14', 2)) +
  [516, 544, 590, 660, 760].map(y => rect(0, y, 720, 2, '#ffffff12')).join('') +
  rect(0, horizon - 2, 720, 5, across(pink, aqua, pink));

/**
 * A flat cylinder: lower oval at 608, side wall of 24, upper oval at 584. The wall is 676 wide,
 * twice the ovals' radius of 338, so its sides meet their tips; change these together.
 */
const turntable = () =>
  oval(360, 626, 400, 84, radial('#7ff0ff80 50', '#7ff0ff00')) +
  oval(360, 608, 338, 66, across('#2c1c6b', '#6a4cc8', '#2c1c6b'), outlined(aqua, 3)) +
  rect(22, 584, 676, 24, across('#2c1c6b', '#6a4cc8', '#2c1c6b')) +
  oval(360, 584, 338, 64, down('#b9a4f0', '#f3ecff'), outlined('#ffffff', 3)) +
  oval(360, 584, 300, 52, radial('#ffffff', '#cdbcf7'), outlined('#a48ae8', 2)) +
  all(17, i => {
    // Steps of 10 degrees from 10 to 170. Since y grows downwards, that is the front half of the
    // rim, and the two tips stay free. With `i` 8 the angle is 90 degrees and the lamp lies at 360
    // 662.
    const angle = ((i + 1) / 18) * Math.PI;
    return circle(360 + Math.cos(angle) * 336, 597 + Math.sin(angle) * 65, 3.5, '#fff6d8');
  });

/**
 * The dealer is painted before the turntable and so stands behind it where they overlap. The
 * spotlights come last, letting their cones fall over the rest; each pair holds a lamp's x and the
 * x it aims at.
 */
export const showroom = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, horizon, down('#1c1145', '#3d2589')) +
      panorama() +
      floor() +
      place(fullFigure(stranger('car dealer', false, { pose: 'wave' })), 56, 250, 164) +
      turntable() +
      rect(0, 88, 720, 10, '#120a2e') +
      [
        [40, 220],
        [140, 320],
        [580, 400],
        [680, 500],
      ]
        .map(([x, aim]) => spotlight(x, aim))
        .join(''),
  );

export const nameSign = () =>
  drawing(
    340,
    84,
    path('M34 8 H306 L330 42 L306 76 H34 L10 42Z', down('#4a2590', '#21104f')) +
      neon('M34 8 H306 L330 42 L306 76 H34 L10 42Z', pink, 3.5) +
      [44, 296].map(x => twinkle(x, 42, 13, '#ffe08a')).join(''),
  );

export const headlight = () =>
  drawing(
    170,
    130,
    blur(4, path('M136 57 L6 22 V118 L136 73Z', across('#fff3c400', '#fff3c4c0'))) +
      circle(136, 65, 33, radial('#ffffff', '#ffe9a080 40', '#ffe9a000')) +
      twinkle(136, 65, 26),
  );

export const taillight = () => drawing(90, 70, oval(45, 35, 44, 34, radial('#ffb0b8', '#ff335580 35', '#ff335500')));

export const onShow = () =>
  drawing(
    180,
    60,
    path('M18 8 H176 L162 52 H4Z', down('#5fe0b0', '#12946a'), outlined('#ffffff', 3)) +
      stroke('M28 31 l9 9 l15 -19', '#ffffff', 6) +
      text(108, 40, '使用中', 28, '#ffffff', { rim: '#0b6b4c' }),
  );

/** A car before a fan of paint samples. */
export const paintShop = () =>
  drawing(
    108,
    108,
    circle(54, 54, 50, down('#7a54e0', '#2c1c6b'), outlined('#ffe08a', 4)) +
      ['#ff5fa2', '#ffb82e', '#2fcf9a', '#3fc1ff', '#d9c6ff']
        .map((tone, i) =>
          group(`translate(54 66) rotate(${(i - 2) * 28})`, rect(-9, -52, 18, 52, tone, 5, outlined('#ffffff', 1.5))),
        )
        .join('') +
      place(car(11), 4, 36, 100),
  );

/**
 * Opacity climbs 0.4, 0.7, 1 from left to right, so the arrows gain strength in the direction they
 * point.
 */
export const onward = () =>
  drawing(
    96,
    40,
    all(3, i => stroke(`M${18 + i * 24} 7 l14 13 l-14 13`, veil('#ffe08a', 0.4 + i * 0.3), 7)),
  );

/** Words between two chequered flags. */
export function finishLine(words: string) {
  // Twenty squares of 13 in rows of five fill the 65 by 52 cloth. Taking the colour from `i` alone
  // gives a chequer because a row has an odd count: square 0 is white and square 5, below it, is
  // dark. A row of even length would produce stripes.
  const checks = all(20, i => rect((i % 5) * 13, Math.floor(i / 5) * 13, 13, 13, i % 2 ? '#241d3d' : '#ffffff'));
  const flag = stroke('M0 -2 V92', '#ffe08a', 5) + rect(0, 0, 65, 52, '#ffffff', 0, outlined('#d9c6ff', 3)) + checks;
  // The left flag is the right one mirrored by `scale(-1 1)`. Their poles stand at 86 and 274,
  // equally far from the edges of the 360 canvas.
  return drawing(
    360,
    120,
    oval(180, 60, 170, 56, radial('#ffd76a66', '#ffd76a00')) +
      group('translate(274 12) rotate(14)', flag) +
      group('translate(86 12) scale(-1 1) rotate(14)', flag) +
      text(180, 80, words, 50, down('#fff6c9', '#ffb82e'), { rim: '#7a3c00' }),
  );
}

/** Lights that run around the turntable. */
export const ring: Effect = (t, w, h) =>
  oval(0, 0, w * 0.96, h * 0.9, radial('#7ff0ff00 70', `${veil(aqua, 0.25 + 0.25 * wave(t))} 90`, '#7ff0ff00')) +
  all(14, i => {
    // While `t` goes from 0 to 1 a light moves just one fourteenth of the circle. It ends where
    // its neighbour began, so the film repeats without a jump.
    const angle = ((i + t) / 14) * 2 * Math.PI;
    return oval(
      Math.cos(angle) * w * 0.9,
      Math.sin(angle) * h * 0.8,
      16,
      7,
      radial('#ffffff', '#22aef5 45', '#22aef500'),
    );
  });
