/*
 * Builds two animated gifts, one that rests in a shop and one that is given on stage. Both look up
 * their picture in `goods` by id and fall back to a wrapped gift when there is none. Each gives
 * `assemble` a box, the named parts and the clips; the tracks of a clip find their part by that
 * name, so names must agree in both places. In a clip the first object moves and scales the parts,
 * the second sets how visible they are.
 */
import type { Key } from '../../../src/engine/skeleton';
import { goods } from '../../icons';
import { rays } from '../../kit';

import { assemble, both, clip, hidden, light, picture, pulse, ring, stars, turn } from '../../skeletons/things';

/** A gift in the shop of the room: it waits, and hops when it is chosen. */
export const giftIcon = (id: number) =>
  assemble(
    [-50, -50, 100, 100],
    [
      { name: 'light', drawing: light('#ffd76a', 120), lighter: true },
      { name: 'gift', drawing: picture(goods[id] ?? 'wrapped-gift', 92) },
    ],
    [
      clip('idle', 2400, { gift: { y: pulse(2400, 0, -4) } }, { light: hidden }),
      clip(
        'open',
        900,
        {
          gift: {
            ...both(pulse(900, 1, 1.16)),
            rotation: [
              [0, 0, 'sineInOut'],
              [225, -8, 'sineInOut'],
              [675, 8, 'sineInOut'],
              [900, 0],
            ],
          },
        },
        { light: { alpha: pulse(900, 0.5, 1) } },
      ),
    ],
  );

/** A gift that is given: it lands in the middle of the stage with all its splendour. */
export function giftShow(id: number) {
  // The remainder picks the tone, so neighbouring ids differ: 6 gives 2, the light blue.
  const tone = ['#ffd76a', '#ff8fc4', '#8fe0ff', '#b59bff'][id % 4];
  const ms = 2200;
  // Keys are time, value and easing. Rays and gift share this track so that they grow as one: past
  // full size and back by 500, then on to 1.5 at the end.
  const arrive: Key[] = [
    [0, 0.1, 'backOut'],
    [500, 1, 'sineInOut'],
    [1700, 1.06, 'sineInOut'],
    [ms, 1.5],
  ];
  // The fade starts at 1750, just after the last growth begins at 1700, so the gift vanishes while
  // it swells.
  const shown: Key[] = [
    [0, 0],
    [150, 1],
    [1750, 1],
    [ms, 0],
  ];
  // Rays and stars turn in opposite directions. The ring is at its brightest at 300 and gone by
  // 1100, halfway through the clip.
  return assemble(
    [-300, -300, 600, 600],
    [
      { name: 'rays', drawing: rays(tone, 360), scale: 1.8, lighter: true },
      { name: 'light', drawing: light(tone, 220), scale: 2, lighter: true },
      { name: 'stars', drawing: stars(tone), scale: 1.6, lighter: true },
      { name: 'gift', drawing: picture(goods[id] ?? 'wrapped-gift', 320) },
      { name: 'ring', drawing: ring('#ffffff'), lighter: true },
    ],
    [
      clip(
        'play',
        ms,
        {
          rays: { rotation: turn(ms, 60), ...both(arrive) },
          stars: {
            rotation: turn(ms, -70),
            ...both([
              [0, 0.2, 'quintOut'],
              [900, 1.1],
              [ms, 1.5],
            ]),
          },
          gift: {
            ...both(arrive),
            y: [
              [0, 260, 'backOut'],
              [500, 0, 'sineInOut'],
              [1100, -16, 'sineInOut'],
              [1700, 0],
              [ms, -60],
            ],
            rotation: [
              [0, -20, 'backOut'],
              [500, 0],
            ],
          },
          ring: both([
            [300, 0.2, 'quintOut'],
            [1100, 3.4],
          ]),
        },
        {
          rays: { alpha: shown },
          light: { alpha: shown },
          stars: { alpha: shown },
          gift: { alpha: shown },
          ring: {
            alpha: [
              [0, 0],
              [300, 1],
              [1100, 0],
            ],
          },
        },
      ),
    ],
  );
}
