/** The members' cards: each level has its own stuff, and adds an ornament to those before it. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  edged,
  group,
  outlined,
  path,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { deep, shade, veil } from '../../palette';
import { all, bothSides, brass, sparkle } from '../../shapes';

/** By level. */
const tiers: [name: string, light: string, dark: string][] = [
  ['星光会员', '#d8d2e8', '#8f889f'],
  ['青铜会员', '#f5c79a', '#a85f35'],
  ['白银会员', '#eef3ff', '#7f8dbd'],
  ['黄金会员', '#ffe89a', '#e08a12'],
  ['至尊紫晶', '#c49bff', '#4f1fb8'],
  ['至尊翡翠', '#6fe8c0', '#086b62'],
  ['至尊蓝钻', '#6fd0ff', '#1735b0'],
  ['至尊红钻', '#ff86a8', '#8f0a3c'],
  ['至尊星耀', '#5a3aa8', '#0e0824'],
];
/**
 * Levels past 8 share the last row: level 12 reads row 8. The low end is not capped, so the level
 * has to be a whole number from 0 up.
 */
const tierOf = (level: number) => tiers[Math.min(level, tiers.length - 1)];
const goldRim = outlined('#a8650a', 2);

/** A cut stone around (0, 0), 100 wide. */
export const jewel = (tone: string) =>
  path('M-30 -34 H30 L50 -10 0 46 -50 -10Z', down(shade(tone, 0.45), deep(tone, 0.2)), outlined('#ffffff', 3)) +
  path('M-30 -34 L-18 -10 H-50Z M0 -34 L18 -10 H-18Z', '#ffffff99') +
  path('M18 -10 H50 L0 46Z', veil(deep(tone, 0.6), 0.4)) +
  path('M-18 -10 H18 L0 46Z', '#ffffff47');

/**
 * A jewel is 100 wide, so size is simply the width wanted: 24 scales it by 0.24.
 */
const stone = (x: number, y: number, size: number, tone: string) =>
  group(`translate(${x} ${y}) scale(${size / 100})`, jewel(tone));

/** It stands on (0, 0). */
export const crown = (tone: string) =>
  path('M-38 -6 L-50 -50 -24 -32 0 -64 24 -32 50 -50 38 -6Z', brass, goldRim) +
  [-50, 0, 50].map(x => circle(x, x ? -52 : -66, 6, '#fff8e1', goldRim)).join('') +
  rect(-42, -10, 84, 12, brass, 5, goldRim) +
  stone(0, -28, 24, tone);

/**
 * A leaf lies about 62 from the middle, outside the disc of 46 in crest. Seven turns from -16 to
 * -118 degrees carry it from near the bottom to above the middle of one side.
 */
const laurel = bothSides(
  all(7, i =>
    group(`rotate(${-16 - i * 17})`, path('M-10 62 Q4 48 18 58 Q6 74 -10 62Z', brass, outlined('#a8650a', 1.2))),
  ),
);

/**
 * The feathers fan from -52 to 16 degrees and shrink from 88 to 52, so the top one is longest.
 * Their root at (30, 14) lies under the disc that crest paints later.
 */
const wings = bothSides(
  all(5, i =>
    group(
      `translate(30 14) rotate(${-52 + i * 17})`,
      path(
        `M0 0 Q${40 - i * 3} -22 ${88 - i * 9} -6 Q${50 - i * 4} 16 0 0Z`,
        down('#ffffff', '#ffd76a'),
        outlined('#a8650a', 1.5),
      ),
    ),
  ),
);

/**
 * Painted in the order of the strings: wings and laurel behind the disc, heart and crown on it.
 * Level 2 brings the laurel, 3 the crown and brass rim, 4 a stone instead of the sparkle, 6 the
 * wings. The crown grows too, from a scale of 0.54 at level 3 to 0.74 at 8.
 */
function crest(level: number) {
  const [, light, dark] = tierOf(level);
  const tone = level > 7 ? '#ff7fd0' : shade(dark, 0.25);
  const heart = level > 3 ? stone(0, 2, 70, tone) : sparkle(0, 0, 32, '#ffffff');
  return (
    (level > 5 ? wings : '') +
    (level > 1 ? laurel : '') +
    circle(0, 0, 46, slant(dark, light), edged(level > 2 ? brass : '#ffffffcc', 5)) +
    heart +
    (level > 2 ? group(`translate(0 -42) scale(${0.42 + level * 0.04})`, crown(tone)) : '')
  );
}

/**
 * Its lines and beams run past a sheet of 460 by 300, so both callers clip it.
 */
function engraving(level: number) {
  // The seed hangs on the level alone. A sparkle takes x, y and size from it in turn, so an extra
  // call in between would move those that follow.
  const next = random(level + 7);
  const waves = times(4 + level, i => `M0 ${270 - i * 11} C140 ${170 - i * 16} 260 ${320 - i * 6} 460 ${190 - i * 15}`);
  const beams = times(18, i => group(`translate(330 124) rotate(${i * 20})`, path('M0 0 L420 -30 V30Z', '#ffffff14')));
  const aurora =
    circle(90, 250, 190, radial('#ff4fd099', '#ff4fd000')) + circle(400, 40, 190, radial('#3fe8f080', '#3fe8f000'));
  return (
    (level > 7 ? aurora : '') +
    stroke(waves.join(' '), '#ffffff38', 1.2) +
    (level > 3 ? beams.join('') : '') +
    path('M150 0 H230 L90 300 H10Z M246 0 H264 L124 300 H106Z', down('#ffffff4d', '#ffffff00')) +
    all(Math.max(0, level - 2) * 6, () => sparkle(next() * 460, next() * 300, 2 + next() * 6, '#fff6c9'))
  );
}

const scroll = stroke(
  'M0 44 V16 Q0 0 16 0 H44 M8 30 Q8 8 30 8 M44 0 q12 2 8 10 q-6 4 -8 -3 M0 44 q2 12 10 8 q4 -6 -3 -8',
  '#ffe9a0',
  3,
);
/**
 * The ornament must be drawn for the top left: (-198, -118) from the card's middle is (32, 32) on
 * the sheet. The scale of -1 turns the upper pair over for the bottom.
 */
const corners = (ornament: string) =>
  [1, -1]
    .map(up => group(`translate(230 150) scale(1 ${up})`, bothSides(group('translate(-198 -118)', ornament))))
    .join('');

/** The holder's name goes on its lower left, the badge of the level on its lower right. */
export function card(level: number) {
  // The row caps the name and colours, while the printed number, the rim's width and the row of
  // sparkles go on with the level itself.
  const [name, light, dark] = tierOf(level);
  const shape = (fill: string, more = '') => rect(20, 20, 420, 260, fill, 26, more);
  // Without as const, the type of at would widen to string instead of staying the literal 'start'.
  const rim = { rim: deep(dark, 0.5), at: 'start' } as const;
  return drawing(
    460,
    300,
    rect(22, 30, 420, 260, '#12082e66', 28) +
      shape(slant(light, dark)) +
      clip(shape('#000'), engraving(level)) +
      shape('none', edged(level > 3 ? brass : shade(light, 0.5), 3 + level * 0.7)) +
      (level > 4 ? corners(scroll) : '') +
      (level > 6 ? corners(stone(-4, -2, 34, level > 7 ? '#3fc1ff' : '#ff5470')) : '') +
      group('translate(326 124)', crest(level)) +
      text(48, 82, name, 26, '#ffffff', rim) +
      text(44, 164, `VIP${level}`, 76, down('#ffffff', level > 2 ? '#ffd76a' : light), { ...rim, rimWidth: 9 }) +
      all(level, i => sparkle(58 + i * 23, 196, 11, '#fff6c9')),
    { scale: 1.5 },
  );
}

export function badge(level: number) {
  const [, light, dark] = tierOf(level);
  return drawing(
    80,
    88,
    path('M40 5 L73 16 V46 Q73 70 40 84 Q7 70 7 46 V16Z', down(light, dark), outlined(brass, 5)) +
      path('M40 11 L67 20 V34 Q40 26 13 44 V20Z', '#ffffff4d') +
      text(40, 56, `V${level}`, 32, '#ffffff', { rim: deep(dark, 0.5) }),
    { scale: 1.5 },
  );
}

/** The ground of a card that is for sale. */
export function offer(level: number) {
  const [, light, dark] = tierOf(level);
  // Scaled by .6, the engraving measures 276 by 180, enough to cover this smaller ground; the clip
  // trims what hangs over.
  const shape = (fill: string, more = '') => rect(2, 2, 236, 172, fill, 20, more);
  return drawing(
    240,
    176,
    shape(slant(light, dark)) +
      clip(
        shape('#000'),
        group('scale(.6)', engraving(level)) + rect(0, 0, 240, 54, across('#2a1a4f00', '#2a1a4f73', '#2a1a4f00')),
      ) +
      shape('none', edged(shade(light, 0.5), 3)),
  );
}
