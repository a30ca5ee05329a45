/** The items that no icon of the set would tell apart. */
import {
  circle,
  clip,
  type Drawing,
  down,
  edged,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  rect,
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { colour, deep, gloss, shade } from '../../palette';
import { all, brass, edge, sparkle } from '../../shapes';
import { chest, flask, present, shiny, ware } from '../../wares';

/**
 * The rim is a darkened shade of the ground's own tone, so white signs stay legible even on pale
 * colours.
 */
const word = (x: number, y: number, words: string, size: number, tone: string) =>
  text(x, y, words, size, '#ffffff', { rim: deep(tone, 0.5), rimWidth: 4 });
/**
 * With its centre at (70, 72) and a radius of 19 it keeps to the lower right corner of the 96
 * square, where contract leaves room for it.
 */
const seal = (sign: string, tone: string) =>
  circle(70, 72, 19, shiny(tone), edged('#fff', 3)) + word(70, 80, sign, 22, tone);
/**
 * Turns about (48, 48), the middle of the 96 square; a negative angle leans to the left.
 */
const tilted = (svg: string, degrees = -12) => group(`rotate(${degrees} 48 48)`, svg);

/** The greater, the more there are of it. */
function redEnvelopes(count: number) {
  // Upright and centred on x = 48, so that it can be fanned out around a point near its foot.
  const one =
    rect(24, 10, 48, 76, shiny('#f5384f'), 7, edge('#f5384f')) +
    path('M25 17 Q25 11 31 11 H65 Q71 11 71 17 V32 Q48 50 25 32Z', '#ff7a80') +
    circle(48, 42, 13, brass) +
    text(48, 48, '福', 17, '#c4172f');
  // The angles are even on both sides of upright: one envelope stands at 0°, two at -10° and 10°,
  // three at -20°, 0° and 20°.
  return ware(all(count, i => group(`rotate(${(i - (count - 1) / 2) * 20} 48 84)`, one)));
}

/**
 * stars must be 1 to 4, because it also picks one of four signs: 3 gives the third, 高. From 3 on,
 * wings are painted first and so lie behind the shield.
 */
function badge(stars: number, metal: string) {
  // Stars are 19 wide but only 17 apart, so they overlap by 2. The -1 evens that out: two stars
  // start at 30 and 47 and end at 66, centred on 48.
  const marks = times(stars, i => icon('star', 48 - stars * 8.5 + i * 17 - 1, 66, 19));
  return ware(
    (stars > 2
      ? path('M22 52 Q0 44 3 18 Q14 30 26 30 H70 Q82 30 93 18 Q96 44 74 52Z', shiny('#fff1c9'), edge(metal))
      : '') +
      path('M48 6 L77 18 V48 C77 68 62 82 48 90 C34 82 19 68 19 48 V18Z', shiny(metal), edge(metal, 3)) +
      path('M48 14 L70 23 V47 C70 62 59 74 48 81 C37 74 26 62 26 47 V23Z', deep(metal, 0.3)) +
      word(48, 54, '初中高顶'[stars - 1], 30, metal) +
      marks.join(''),
  );
}

/**
 * The arcs bite a half circle of radius 8 out of either end. The sparkle is outside the tilted
 * group and keeps its place if the angle changes.
 */
const ticket = (tone: string, sign: string) =>
  ware(
    tilted(
      path('M6 24 H90 V40 a8 8 0 0 0 0 16 V72 H6 V56 a8 8 0 0 0 0 -16Z', shiny(tone), edge(tone)) +
        stroke('M70 29 V68', '#ffffffcc', 2.5, 'stroke-dasharray="2 6"') +
        word(42, 60, sign, 32, tone),
    ) + sparkle(82, 76, 9),
  );

/**
 * The face is given as if the card were upright, within the pale field from (24, 14) to (72, 82),
 * and leans along with it.
 */
const card = (tone: string, face: string) =>
  tilted(rect(18, 8, 60, 80, shiny(tone), 9, edge(tone)) + rect(24, 14, 48, 68, '#ffffffd9', 5) + face, -8);
/**
 * The arrow is added after the tilt, so it points straight up.
 */
const incomeCard = (tone: string, what: string) =>
  ware(
    card(tone, icon(what, 28, 26, 40)) +
      path('M74 50 L92 70 H82 V88 H66 V70 H56Z', shiny(colour.mint), outlined('#fff')),
  );

/**
 * The third line stops at x = 46, before the seal, which begins at 70 - 19 = 51.
 */
const contract = (sign: string, tone: string) =>
  ware(
    rect(16, 8, 58, 76, down('#ffffff', '#efe6ff'), 6, edge(colour.lilac)) +
      rect(16, 8, 58, 16, tone, 6) +
      stroke('M26 36 H64 M26 48 H64 M26 60 H46', '#b9a6dd', 4) +
      seal(sign, tone),
  );

/**
 * Drawn upright and then turned by 40°. The ring comes after the shaft and covers its upper end;
 * the hole is only a dark disc, so nothing behind the key shows through.
 */
const key = (metal: string) =>
  ware(
    tilted(
      path('M43 40 H53 V66 H66 V74 H53 V80 H68 V88 H53 V94 H43Z', shiny(metal), edge(metal)) +
        circle(48, 24, 21, shiny(metal), edge(metal)) +
        circle(48, 24, 12, deep(metal, 0.45)) +
        sparkle(48, 24, 10),
      40,
    ),
  );

/**
 * The sleeve follows the taper of the cup, whose left side is at about 27.6 for y = 46 and 30.4
 * for y = 74. A new height for the sleeve needs new x values as well.
 */
const coffee = () =>
  ware(
    path('M26 30 H70 L64 90 H32Z', down('#fffaf2', '#ead9c4'), edge('#c9a27a')) +
      path('M28 46 H68 L65.5 74 H30.500Z', shiny('#a8662f')) +
      icon('glowing-star', 36, 48, 24) +
      path('M30 14 H66 L69 24 H27Z', '#6b4230') +
      rect(21, 22, 54, 10, shiny('#7d4f38'), 4),
  );

const perfume = () =>
  ware(
    stroke('M52 20 H68', '#f5b23d', 4) +
      oval(77, 24, 12, 10, shiny(colour.grape)) +
      rect(38, 12, 18, 22, brass, 4, edge('#f5b23d', 2)) +
      path('M28 34 H66 L80 56 66 90 H28 L14 56Z', shiny('#ff8fc4'), edge('#ff8fc4')) +
      path('M34 44 H60 L68 57 60 80 H34 L26 57Z', '#ffffff66') +
      icon('cherry-blossom', 33, 47, 28),
  );

/**
 * The open lid ends at y = 54, where the box begins, and the crank starts at x = 82, the right
 * side of the box.
 */
const musicBox = () =>
  ware(
    path('M18 54 L24 14 H72 L78 54Z', shiny('#b06bff'), edge('#b06bff')) +
      path('M26 50 L30 21 H66 L70 50Z', '#fdf0ff') +
      icon('musical-notes', 31, 19, 34) +
      stroke('M82 70 H90 V58', '#f5b23d', 4) +
      rect(12, 54, 70, 34, shiny('#9a55ea'), 6, edge('#b06bff')) +
      rect(12, 60, 70, 5, brass) +
      circle(47, 73, 7, brass),
  );

/**
 * The globe reaches down to y = 76, and the foot, painted last from 72, covers its lower edge.
 */
const starLamp = () =>
  ware(
    circle(48, 42, 34, down('#2a1a6f', '#6b43e0'), edged('#cdbcff', 3)) +
      icon('crescent-moon', 30, 22, 34) +
      sparkle(66, 32, 7) +
      sparkle(28, 52, 5) +
      sparkle(60, 60, 6, gloss.gold[0]) +
      path('M30 72 H66 L74 90 H22Z', brass, edge('#f5b23d')),
  );

/** The wish is rolled up and tied. */
const wishBottle = () =>
  flask(
    '#7f8ff5',
    group(
      'rotate(-28 48 62)',
      rect(27, 52, 40, 19, down('#ffffff', '#ffe3b8'), 5, edge('#e8b878', 2)) +
        oval(66, 61.5, 5.5, 9.5, '#fff6e0', edge('#e8b878', 2)) +
        stroke('M66 57 q3 4 0 8', '#d99a52', 1.5) +
        rect(41, 51, 9, 21, shiny(colour.rose), 3, edge(colour.rose, 1.5)),
    ) +
      sparkle(67, 44, 7) +
      sparkle(34, 80, 6),
  );

const stardust = () =>
  ware(
    path(
      'M6 80 C20 74 30 38 48 36 C66 38 76 74 90 80 C80 92 16 92 6 80Z',
      down('#8fe0ff', '#5a6bf0'),
      edge('#5a6bf0'),
    ) +
      sparkle(46, 62, 13) +
      sparkle(66, 76, 7) +
      sparkle(28, 78, 6) +
      icon('sparkles', 50, 4, 42) +
      sparkle(22, 36, 10, '#3fa0ff'),
  );

/**
 * Knobs on top and on the right, hollows below and on the left. Both anyFragment and fragment use
 * it, the latter at 0.44 of the size, where it lies in the lower left corner and ends at y = 86 ×
 * 0.44 + 56, about 94.
 */
const piece =
  'M18 28 H36 C26 4 66 4 56 28 H74 V46 C98 36 98 76 74 66 V86 H56 C64 66 28 66 36 86 H18 V66 C38 74 38 38 18 46Z';
const anyFragment = () =>
  ware(path(piece, slant('#ffe184', '#ff7fb5', '#9b62f0'), edge(colour.rose, 3)) + sparkle(52, 48, 15));

/** A streamer's face with the corner of a jigsaw, so that her fragments aren't taken for herself. */
export const fragment = (face: Drawing) =>
  ware(
    clip(rect(2, 2, 92, 92, '#000', 18), place(face, 0, 0, 96)) +
      group('translate(-4 56) scale(.44)', path(piece, shiny(colour.gold), outlined('#fff', 7))),
  );

/**
 * A dash of length 0 shows only with round line caps; each then becomes a dot 6 across, and the
 * dots are 10.4 apart.
 */
const licence = () =>
  ware(
    tilted(
      rect(6, 20, 84, 56, shiny('#4f5fe0'), 9, edge('#4f5fe0')) +
        rect(14, 52, 68, 16, '#ffffff', 4) +
        stroke('M22 60 H74', '#4f5fe0', 6, 'stroke-dasharray="0 10.4"') +
        icon('key', 14, 23, 27) +
        stroke('M50 32 H78 M50 42 H68', '#ffffffb3', 4),
    ),
  );

/**
 * The roll is painted last, over the left edge of the sheet, which begins at 12 while the roll
 * goes from 6 to 22.
 */
const blueprint = () =>
  ware(
    rect(12, 16, 74, 64, shiny('#2f7fe0'), 4, edge('#2f7fe0')) +
      stroke('M36 60 V48 a17 17 0 0 1 34 0 V60 M36 52 h6 v14 h-6Z M70 52 h-6 v14 h6Z', '#ffffff', 3) +
      stroke('M28 73 H78', '#ffffffb3', 2, 'stroke-dasharray="4 5"') +
      rect(6, 10, 16, 76, shiny('#8fc8ff'), 8, edge('#2f7fe0')),
  );

/** By the id of their goods. */
export const items: Record<number, () => Drawing> = {
  5: stardust,
  13: () => chest('#ff8fc4', 'pink-gem'),
  // The last digit of the id is the number of envelopes.
  121: () => redEnvelopes(1),
  122: () => redEnvelopes(2),
  123: () => redEnvelopes(3),
  // In this run the stars are the id less 1000003, so 1000006 has three.
  1000004: () => badge(1, '#d98c52'),
  1000005: () => badge(2, '#b8c4de'),
  1000006: () => badge(3, '#ffbe33'),
  1000007: () => badge(4, '#ff6f9a'),
  1001001: () => ticket(colour.sky, '招'),
  1001002: () => ticket(colour.rose, '猎'),
  1002010: () => present(colour.sky, colour.gold, seal('新', colour.rose)),
  1002011: () => present(colour.grape, shade(colour.rose, 0.2), seal('选', colour.gold)),
  // The pencil is added outside card, so it doesn't lean with it.
  1002012: () => ware(card(colour.rose, text(48, 58, '名', 34, gloss.rose[2])) + icon('pencil', 50, 48, 44)),
  1002013: () => chest('#e08a3c', 'coin'),
  1002014: () => chest('#c95fe0', 'pink-gem'),
  1002015: () => chest('#3f8ff0', 'gem-stone'),
  1002020: () => chest('#5d6b99', 'headphone'),
  1002411: () => contract('内', colour.rose),
  1002412: () => contract('公', colour.sky),
  1002413: () => contract('策', colour.mint),
  1002503: licence,
  1002504: blueprint,
  1010001: anyFragment,
  1020011: () => incomeCard(colour.gold, 'coin'),
  1020012: () => incomeCard(colour.sky, 'glowing-star'),
  1031002: musicBox,
  1032010: perfume,
  1032011: starLamp,
  1033004: wishBottle,
  1051001: coffee,
  1080115: () => present(colour.red, colour.gold, seal('首', colour.grape)),
  // The three keys differ in metal alone.
  1090001: () => key('#d98c52'),
  1090002: () => key('#c9d3ea'),
  1090003: () => key('#ffc93d'),
};
