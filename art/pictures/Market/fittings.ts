/** Signs, tags and shelves of the market. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
} from '../../drawing';
import { colour, gloss } from '../../palette';
import { sunburst } from '../../selling';
import { all, brass, edge, sparkle } from '../../shapes';
import { present, shiny } from '../../wares';
import { device } from '../Equipment/devices';
import { awning, scales, teal, wood } from './street';

/** A shelf with one listing on it. */
export const row = (isPicked: boolean) =>
  drawing(
    544,
    114,
    rect(
      2,
      2,
      540,
      108,
      across(isPicked ? '#40247f' : '#2c1a62', '#1c1044'),
      14,
      outlined(isPicked ? '#ffd76a' : '#6a4ac0', isPicked ? 4 : 1.5),
    ) +
      circle(58, 56, 56, radial('#ffe9a040', '#ffe9a000')) +
      stroke('M384 14 V98', '#ffffff24', 2, 'stroke-dasharray="2 7"'),
  );

/**
 * The shadow repeats the outline 3 lower and must come first. Its lowest edge is at 50, inside the
 * height of 52. The hole is a painted dot, level with the tag's tip at 24.5, and does not let the
 * background through.
 */
export const priceTag = () =>
  drawing(
    148,
    52,
    group('translate(0 3)', path('M22 2 H138 Q146 2 146 10 V39 Q146 47 138 47 H22 L2 24.5Z', '#0d062666')) +
      path(
        'M22 2 H138 Q146 2 146 10 V39 Q146 47 138 47 H22 L2 24.5Z',
        down('#fffaf0', '#ffdfa0'),
        outlined('#e0a04a', 2),
      ) +
      circle(15, 24.5, 3.5, '#2a1a4f', outlined('#e0a04a', 1.5)),
  );

/**
 * Three nested frames at insets of 2, 9 and 14, with radii that shrink from 18 to 12 to 9 so the
 * corners run side by side. The dashes are appended to the outline, which is a string of
 * attributes.
 */
export const counter = () =>
  drawing(
    544,
    132,
    rect(2, 2, 540, 128, wood, 18, outlined('#6e3d1c', 2)) +
      rect(9, 9, 526, 114, down('#12615f', '#0b3d4a'), 12) +
      rect(14, 14, 516, 104, 'none', 9, `${outlined('#ffe18459', 1.5)} stroke-dasharray="7 5"`) +
      circle(84, 66, 58, radial('#ffe9a04d', '#ffe9a000')),
  );

/** A big tab: a board that is painted and lit while it is chosen. */
export const signboard = (isLit: boolean) =>
  drawing(
    152,
    94,
    path('M12 8 H134 L148 45 L134 82 H12 Q4 82 4 74 V16 Q4 8 12 8Z', '#140a3066') +
      path(
        'M11 3 H134 L149 40 L134 77 H11 Q3 77 3 69 V11 Q3 3 11 3Z',
        isLit ? down(gloss.grape[0], `${gloss.grape[1]} 65`, '#6536ee') : down('#dccbfb', '#eee4ff'),
        outlined(isLit ? '#ffe184' : '#c7b0ef', isLit ? 4 : 2),
      ) +
      path('M12 8 H130 L139 30 H8 V12Z', '#ffffff21'),
  );

/**
 * Functions, so a thing is drawn only when its tab is asked for. Their order is the order of the
 * tabs, and each must fit a square of 60: the scales, 124 wide, take 52 at 0.42. The second and
 * third differ in the device and in the badge at the lower right.
 */
const tabThings = [
  () => group('translate(4 6) scale(.42)', scales),
  () =>
    place(device(5, 1), 2, 2, 56) +
    circle(47, 47, 11, colour.sky, outlined('#fff', 2)) +
    stroke('M48 46 l5 -5 m-4 0 h4 v4', '#fff', 1.8) +
    circle(45, 49, 4, 'none', outlined('#fff', 1.8)),
  () =>
    place(device(5, 3), 2, 2, 56) +
    circle(47, 47, 11, colour.rose, outlined('#fff', 2)) +
    stroke('M47 48 v7 m-3 -3 h6', '#fff', 1.8) +
    circle(47, 44, 4, 'none', outlined('#fff', 1.8)),
  () => icon('dress', 4, 4, 52),
  () => place(present(colour.gold, colour.red), 3, 2, 54),
];

/** 1 to 5, and the same again in the light. */
export function tabIcon(n: number) {
  // Numbers count from 1 and wrap after the list: 7 gives (7 - 1) % 5 = 1, the second thing. A
  // number of 0 would give -1 and find nothing to call.
  const thing = tabThings[(n - 1) % tabThings.length]();
  // The limit follows the length of the list, so adding a thing also moves the numbers of all lit
  // icons.
  if (n <= tabThings.length) return drawing(60, 60, thing);
  // The glow goes behind the thing and the sparkle in front of it.
  return drawing(60, 60, circle(30, 30, 30, radial('#fffbe0', '#fffbe000')) + thing + sparkle(9, 9, 7));
}

/** A slot of the player's stall. */
export const booth = () =>
  drawing(
    234,
    250,
    rect(9, 6, 216, 236, down('#170b38', '#3a2180 52', '#1c1044 54'), 8) +
      path('M92 14 H142 L206 130 H28Z', down('#ffe9a066', '#ffe9a00d')) +
      oval(117, 125, 70, 7, '#ffe9a040') +
      [5, 222].map(x => rect(x, 4, 7, 240, across('#f0b877', '#8a4f2a'), 3)).join('') +
      rect(2, 238, 230, 10, wood, 4) +
      group('translate(2 0)', awning(230, 6, teal, 11)),
  );

/**
 * Bare parts in a box of 36 by 38 with the corner at (0, 0), shared by padlock and shutter. The
 * shackle comes first, so the body hides its ends. In the shutter it is doubled from x 69, which
 * puts its middle at 69 + 2 * 18 = 105, half of 210.
 */
const lock =
  stroke('M11 17 V11 a7 7 0 0 1 14 0 V17', '#e6e0f5', 4) +
  rect(4, 15, 28, 21, brass, 5, edge(colour.gold, 2)) +
  circle(18, 24, 3, '#7a4a10') +
  stroke('M18 25 V30', '#7a4a10', 2.5);

export const padlock = () => drawing(36, 38, lock);

/** Rolled down over a slot that is still locked. */
export const shutter = () =>
  drawing(
    210,
    214,
    all(10, i => rect(0, i * 21.4, 210, 21.4, down('#7765b0', '#54438f 80', '#372a6b'))) +
      oval(105, 122, 34, 6, '#140a3059') +
      group('translate(69 46) scale(2)', lock),
  );

export const clock = () =>
  drawing(24, 24, circle(12, 12, 9.5, 'none', outlined('#c9b6f5', 2.4)) + stroke('M12 7 V12 L16 14', '#c9b6f5', 2.4));

/**
 * The first flag of the arc picks the long way round and the second the clockwise direction;
 * without the first only the short piece on the right would be drawn. The triangle sits on the
 * arc's end at (22.5, 8).
 */
export const refresh = () =>
  drawing(32, 32, stroke('M26 18 A10.5 10.5 0 1 1 22.5 8', '#ffffff', 4.5) + path('M28 2 V14 H16Z', '#ffffff'));

/**
 * Centred on (0, 0) and tilted by 8 degrees, so callers move it to where its middle should be.
 * More than two characters get the smaller size: four at 32 would fill the whole inner frame of
 * 128, at 27 they take about 108. A space counts too, so '成 交' has a length of 3 and is set in 27.
 */
const stamp = (words: string, tone: string, paper: string) =>
  group(
    'rotate(-8)',
    rect(-70, -28, 140, 56, paper, 10, outlined(tone, 4)) +
      rect(-64, -22, 128, 44, 'none', 6, outlined(tone, 1.5)) +
      text(0, 10, words, words.length > 2 ? 27 : 32, tone),
  );

/**
 * The picture is larger than the stamp of 140 by 56 because the tilt widens it to roughly 151 by
 * 80 with its outline.
 */
export const ownMark = () => drawing(156, 84, group('translate(78 42)', stamp('我的商品', '#12857c', '#e9fff9')));

/**
 * Gems and sparkles alternate at steps of 45 degrees, offset by 12, and turn about the middle of
 * the picture. The gems' centres are 130 away from it and the sparkles 150. The stamp comes last,
 * over the rays.
 */
export const deal = () =>
  drawing(
    400,
    400,
    circle(200, 200, 200, radial('#ffe9a0', '#ffb82ecc 45', '#ff8a3c00')) +
      sunburst(200, 200, 190, '#ffd76a80') +
      all(8, i =>
        group(`rotate(${i * 45 + 12} 200 200)`, i % 2 ? sparkle(200, 50, 16) : icon('gem-stone', 180, 50, 40)),
      ) +
      group('translate(200 200) scale(1.8)', stamp('成 交', '#e0305a', '#fff8ec')),
  );

/**
 * The feet are drawn before the body, which covers their upper 4. Dial, ticks and knob share the
 * centre (122, 85), also written into the rotation, so all have to move together. The ticks run
 * from 31 to 25 off that centre, between the knob of 19 and the dial's edge of 35.
 */
export const strongbox = () =>
  drawing(
    240,
    170,
    circle(120, 85, 85, radial('#ffe9a0b3', '#ffe9a000')) +
      oval(120, 158, 84, 8, '#2a1a4f33') +
      [62, 158].map(x => rect(x, 146, 20, 13, brass, 4)).join('') +
      rect(48, 20, 144, 130, shiny(teal), 18, edge(teal)) +
      rect(62, 34, 116, 102, down('#12857c', '#0d5f66'), 10, outlined('#8bf0dc', 2)) +
      [50, 102].map(y => rect(56, y, 11, 20, brass, 3)).join('') +
      circle(122, 85, 35, brass, edge(colour.gold)) +
      all(12, i => group(`rotate(${i * 30} 122 85)`, stroke('M122 54 v6', '#8a5510', 2))) +
      circle(122, 85, 19, shiny(colour.rose), edge(colour.rose)) +
      stroke('M122 85 L131 74', '#ffffff', 4) +
      icon('gem-stone', 14, 118, 42) +
      icon('key', 186, 108, 50) +
      sparkle(208, 34, 13, colour.gold) +
      sparkle(28, 60, 9, colour.gold),
  );
