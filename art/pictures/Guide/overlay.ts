/** What a lesson lays over the screen. */
import { blur, circle, down, drawing, group, outlined, path, radial, rect, stroke } from '../../drawing';
import { colour, gloss } from '../../palette';
import { all, sparkle } from '../../shapes';

/**
 * The finger tip is near 0, 0 and the hand hangs below it, so turning the glove leaves the tip
 * almost in place. The outline serves twice, for the blurred shadow and for the glove.
 */
const glove =
  'M-11 11 A11 11 0 0 1 11 11 V44 C16 36 28 38 29 48 C35 42 45 45 45 55 C52 51 59 56 59 64 V82 C59 98 50 104 47 112 H0 C-6 100 -22 88 -32 70 C-37 59 -24 52 -17 61 L-11 68Z';

/** A white glove whose finger tip lies at the top left corner; lifted, it has drawn back a little. */
export const hand = (lift: number) =>
  drawing(
    150,
    160,
    group(
      `translate(${8 + lift} ${10 + lift}) rotate(-28) scale(.95)`,
      group('translate(2 7)', blur(3, path(glove, '#2a1a4f66'))) +
        path(glove, down('#ffffff', '#ffffff 55', '#e6d8ff'), outlined(colour.ink, 4)) +
        stroke('M11 44 V60 M29 48 V63 M45 55 V66', colour.soft, 3) +
        rect(-6, 108, 59, 20, down(gloss.rose[0], gloss.rose[1]), 8, outlined(colour.ink, 4)) +
        sparkle(24, 118, 7),
    ),
  );

export function ring(size: number, tone: string, arcs: number) {
  // The radius stops 10 short of the edge, which leaves room for half of the widest line, 5.
  const [middle, radius] = [size / 2, size / 2 - 10];
  // The length of one arc with its gap, so that a whole number of them closes the circle. For size
  // 124 and four arcs it is 2π × 52 / 4, about 81.7: a dash of 50.6 and a gap of 31.
  const part = (2 * Math.PI * radius) / arcs;
  const line = (paint: string, width: number) =>
    circle(
      middle,
      middle,
      radius,
      'none',
      `${outlined(paint, width)} stroke-linecap="round" stroke-dasharray="${part * 0.62} ${part * 0.38}"`,
    );
  // The same arcs twice: the dark ones, 10 wide, show as an edge of 2 around the coloured ones, 6
  // wide.
  return drawing(size, size, line('#4a2c6d88', 10) + line(tone, 6));
}

/**
 * The grid of 30 on each side leaves a middle of 20, and the rounded corners lie wholly within the
 * 30s. A larger radius or thicker line must still fit there.
 */
export const highlight = () =>
  drawing(
    80,
    80,
    blur(3, rect(9, 9, 62, 62, 'none', 12, outlined(colour.gold, 8))) +
      rect(10, 10, 60, 60, 'none', 10, outlined(gloss.gold[0], 7)) +
      rect(10, 10, 60, 60, 'none', 10, outlined(colour.white, 2)),
    { grid: '30,30,30,30' },
  );

export const trailDot = () =>
  drawing(36, 36, circle(18, 18, 18, radial('#ffe184', '#ffe18400')) + circle(18, 18, 6, colour.white));

/**
 * The tail is part of the outline, with its point at (5, 46), so fill, border and shadow need no
 * seam between tail and bubble.
 */
const balloon =
  'M66 14 H446 Q480 14 480 48 V170 Q480 204 446 204 H66 Q32 204 32 170 V84 Q16 70 5 46 Q20 54 32 52 V48 Q32 14 66 14Z';

/** A speech bubble whose tail points to the left. */
export function speech(tone: 'rose' | 'gold') {
  const [light, main] = gloss[tone];
  // Three dots at x = 414, 430 and 446, the last in the stronger shade.
  const dots = all(3, i => circle(414 + 16 * i, 188, 4, i === 2 ? main : light));
  // The shadow is the same outline, 7 lower and blurred, and has to come first. The dashed frame
  // starts at x = 43, beyond the tail.
  return drawing(
    490,
    220,
    group('translate(0 7)', blur(3, path(balloon, '#2a1a4f77'))) +
      path(balloon, down('#ffffff', tone === 'rose' ? '#ffeef7' : '#fff3d6'), outlined(main, 6)) +
      rect(43, 25, 426, 168, 'none', 25, `${outlined(`${light}88`, 2)} stroke-dasharray="8 7"`) +
      dots +
      sparkle(462, 22, 21, colour.gold) +
      sparkle(462, 22, 11),
    { scale: 1.5 },
  );
}
