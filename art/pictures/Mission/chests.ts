/** The boxes of the liveness bar, and the signs on the missions. */
import {
  circle,
  down,
  drawing,
  edged,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  rect,
  stroke,
  text,
} from '../../drawing';
import { medal } from '../../ornaments';
import { colour, deep, gloss, quality, shade } from '../../palette';
import { all, brass, edge, sparkle } from '../../shapes';
import { shiny } from '../../wares';

const gilt = edge('#f5b23d', 1.5);
/**
 * Read with rank - 1, so the order is the order of the ranks: rank 4 takes quality[3] and rank 5
 * quality[5].
 */
const woods = ['#d9924a', quality[1], quality[2], quality[3], quality[5]];
/**
 * A jewel appears from rank 3 on; the first two entries keep the index in step with rank - 1.
 */
const jewels = ['#fff3c9', '#fff3c9', '#ff8fc4', '#8fe0ff', '#8bf0c9'];

/**
 * Two straps at 24 and 77, each 11 wide and equally far from the middle at 56. Lid and trunk share
 * them, so they line up: on a closed box the lid's end at 62, where the trunk's begin.
 */
const bands = (y: number, height: number) => [24, 77].map(x => rect(x, y, 11, height, brass, 3, gilt)).join('');

/**
 * The lower half, shared by closed and open boxes. The brass rim comes last, since it covers the
 * joint at 62 where lid, straps and trunk meet.
 */
const trunk = (wood: string) =>
  oval(56, 103, 48, 6, '#1c0f3859') +
  rect(14, 62, 84, 40, shiny(deep(wood, 0.14)), 7, edge(wood)) +
  stroke('M17 78 H95 M17 90 H95', deep(wood, 0.35), 1.5) +
  bands(62, 40) +
  rect(10, 58, 92, 10, brass, 5, gilt);

/**
 * The left wing; chest mirrors it with x to 112 - x, so 0 to 20 becomes 92 to 112.
 */
const wing = path('M16 78 C2 74 0 56 3 44 C8 52 14 54 20 56Z', down('#ffffff', '#ffe184'), gilt);
const crown = path('M40 30 L36 10 48 19 56 4 64 19 76 10 72 30Z', brass, gilt) + circle(56, 22, 3.5, colour.rose);

/** Each is finer than the one before: a jewel, then wings, then a crown. */
export function chest(rank: number) {
  const wood = woods[rank - 1];
  // Wings and crown are drawn first, so that lid and trunk hide their roots. Rank 3 has a jewel in
  // the clasp and two sparkles, of size 8 and 7; ranks 1 and 2 show a keyhole instead. Rank 1 has
  // no sparkle and rank 5 has four, which is as many as the lists of places hold, so a sixth rank
  // would need longer lists as well as another wood and jewel.
  return drawing(
    112,
    112,
    (rank > 3 ? wing + group('translate(112 0) scale(-1 1)', wing) : '') +
      (rank > 4 ? crown : '') +
      path('M12 62 V50 C12 34 24 27 36 27 H76 C88 27 100 34 100 50 V62Z', shiny(wood), edge(wood)) +
      stroke('M42 35 H70', '#ffffffa6', 4) +
      bands(28, 34) +
      trunk(wood) +
      path('M43 52 H69 V70 Q69 80 56 85 Q43 80 43 70Z', brass, gilt) +
      (rank > 2
        ? path('M56 56 L65 66 56 78 47 66Z', shiny(jewels[rank - 1]), outlined('#ffffff', 1.5))
        : circle(56, 64, 4.5, '#7a4420') + rect(54, 65, 4, 11, '#7a4420', 2)) +
      all(rank - 1, i => sparkle([98, 14, 104, 26][i], [26, 30, 92, 14][i], 8 - i)),
  );
}

/**
 * Uses the same canvas, wood and trunk as chest, so that the box does not move when one picture
 * replaces the other. Wings, crown and jewel are left out at every rank; a mint tick marks the box
 * instead.
 */
export function openChest(rank: number) {
  const wood = woods[rank - 1];
  return drawing(
    112,
    112,
    path('M18 54 L10 24 Q10 12 26 12 H86 Q102 12 102 24 L94 54Z', shiny(wood), edge(wood)) +
      path('M25 52 L19 26 Q19 20 28 20 H84 Q93 20 93 26 L87 52Z', down(deep(wood, 0.6), deep(wood, 0.3))) +
      path('M20 50 H92 L100 62 H12Z', deep(wood, 0.75), gilt) +
      trunk(wood) +
      circle(88, 88, 17, down(gloss.mint[0], gloss.mint[1]), outlined('#ffffff')) +
      stroke('M80 89 L86 95 97 82', '#ffffff', 4.5),
  );
}

/**
 * The outline is one path, a pill whose lower edge dips to a tip at (42, 36), the middle of the
 * width. The words sit in the pill, above the tip.
 */
export const readyTag = () =>
  drawing(
    84,
    38,
    path(
      'M16 2 H68 a14 14 0 0 1 0 28 H49 L42 36 35 30 H16 a14 14 0 0 1 0 -28Z',
      down(gloss.rose[0], gloss.rose[1]),
      outlined('#ffffff', 2.5),
    ) + text(42, 23, '可领取', 19, '#ffffff', { rim: gloss.rose[2] }),
  );

/** Liveness burns in it. */
export const flame = () =>
  drawing(
    96,
    96,
    circle(48, 48, 48, radial('#ffe58ae6', '#ffe58a00')) +
      circle(48, 48, 38, down('#7a3fd6', '#3d2288'), edged(brass, 6)) +
      icon('fire', 22, 20, 52),
  );

/**
 * Drawn around the origin and then moved and turned as one group, so that disc, tick and banner
 * tilt together about the middle of the canvas.
 */
export const doneStamp = () =>
  drawing(
    124,
    104,
    group(
      'translate(62 52) rotate(-12)',
      circle(0, 0, 46, '#effff8', outlined(gloss.mint[2], 4)) +
        stroke('M-14 -22 L-4 -12 15 -32', gloss.mint[1], 7) +
        rect(-56, -4, 112, 34, down(gloss.mint[1], gloss.mint[2]), 7, outlined('#ffffff', 2)) +
        text(0, 22, '已完成', 25, '#ffffff'),
    ),
  );

/**
 * Keyed by mission id. A sign may occur twice with different tones, as the gift does for 1104 and
 * 1117.
 */
const emblems: Record<number, [icon: string, tone: string]> = {
  1101: ['sun', colour.sky],
  1102: ['clapper-board', colour.rose],
  1103: ['glowing-star', colour.grape],
  1104: ['wrapped-gift', colour.mint],
  1105: ['spiral-calendar', colour.gold],
  1106: ['megaphone', colour.sky],
  1107: ['microphone', colour.rose],
  1108: ['hammer-and-wrench', colour.mint],
  1109: ['love-letter', colour.grape],
  1110: ['crown', colour.rose],
  1111: ['boxing-glove', colour.sky],
  1112: ['steaming-bowl', colour.gold],
  1113: ['light-bulb', colour.grape],
  1114: ['trophy', colour.rose],
  1115: ['fire', colour.mint],
  1116: ['house', colour.gold],
  1117: ['wrapped-gift', colour.sky],
};

export function emblem(missionId: number) {
  // An id that is not listed gets a grape clipboard, so a new mission has a picture before it has
  // an entry.
  const [name, tone] = emblems[missionId] ?? ['clipboard', colour.grape];
  return medal(name, shade(tone, 0.2));
}
