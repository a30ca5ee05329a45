/** The sign-in calendar. */
import { circle, down, drawing, edged, group, icon, path, place, rect, stroke } from '../../drawing';
import { colour, gloss, veil } from '../../palette';
import { festival } from '../../selling';
import { all, brass, sparkle } from '../../shapes';
import { present, stand } from '../../wares';

/**
 * The two presents stand close to the ends, at 44 and 688 of 720, with their feet 2 above the
 * bottom edge, which keeps the middle free.
 */
export const banner = () =>
  festival(
    ['#6d45e0', '#ff9ccb'],
    stand(present('#3fc1ff', '#ffffff'), 44, 228, 84) + stand(present('#ffb82e', '#ff4f97'), 688, 228, 76),
    720,
    230,
  );

/**
 * The bar goes over the upper part of the hole and sticks out 18 above the sheet's top edge at y =
 * 20. The sheet passes this straight to map, so a second parameter would receive the index.
 */
const ring = (x: number) => circle(x, 40, 9, '#8a1f55') + rect(x - 6, 2, 12, 40, brass, 6, 'stroke="#c98a1e"');

/** A block of leaves on rings. Its last week leaves room for a hint and a cat. */
export const sheet = () =>
  drawing(
    704,
    720,
    rect(10, 60, 684, 660, veil(colour.night, 0.35), 26) +
      rect(6, 60, 692, 652, '#d9c6ff', 24) +
      rect(3, 60, 698, 646, '#efe3ff', 24) +
      rect(0, 20, 704, 680, down('#ffffff', '#fff1f8'), 24) +
      path('M0 84 V44 Q0 20 24 20 H680 Q704 20 704 44 V84Z', down(gloss.rose[0], gloss.rose[1])) +
      rect(0, 84, 704, 34, '#ffe3f0') +
      stroke('M6 84 H698', '#ffffff', 3, 'stroke-dasharray="2 10"') +
      [60, 130, 200, 504, 574, 644].map(ring).join('') +
      all(2, i => sparkle(250 + i * 204, 54, 10, '#fff6c9')) +
      place(present('#ff5fa2', '#ffe184'), 560, 622, 70) +
      icon('cat', 612, 606, 84),
  );

/**
 * The margin of 2 around the leaf leaves room for the outer half of its rim, 1.5 at the widest rim
 * used here.
 */
const day = (paint: string, rim: string, width: number) =>
  drawing(94, 112, rect(2, 2, 90, 108, paint, 14, edged(rim, width)));

export const leaf = () => day(down('#f8f1ff', '#efe3ff'), '#e4d3fb', 2);
export const leafToday = () => day(down('#fff3c4', '#ffd25e'), gloss.gold[1], 3);
/**
 * It is 26 lower than the other leaves and has no rim, so it does not go through day.
 */
export const leafPassed = () => drawing(94, 86, rect(2, 0, 90, 84, '#efe6fb99', 14));

/**
 * With half its edge the stamp reaches 33.5 from the middle, inside the 36 there is, and the tilt
 * turns about that same middle.
 */
export const signed = () =>
  drawing(
    72,
    72,
    group(
      'rotate(-10 36 36)',
      circle(36, 36, 31, '#ffffff33', edged(gloss.rose[1], 5)) +
        circle(36, 36, 24, 'none', `stroke="${gloss.rose[1]}" stroke-width="1.5" stroke-dasharray="3 4"`) +
        stroke('M22 37 L32 47 52 25', gloss.rose[1], 8),
    ),
  );

export const doubleTag = () =>
  drawing(64, 24, path('M0 0 H52 Q64 0 64 12 V24 H10 Q0 24 0 14Z', down('#ff7a45', '#e0264f')));
