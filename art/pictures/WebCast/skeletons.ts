import type { Key } from '../../../src/engine/skeleton';
import { goods } from '../../icons';
import { rays } from '../../kit';

import {
  assemble,
  both,
  clip,
  hidden,
  light,
  type Piece,
  picture,
  pulse,
  ring,
  stars,
  turn,
} from '../../skeletons/things';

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
  const tone = ['#ffd76a', '#ff8fc4', '#8fe0ff', '#b59bff'][id % 4];
  const ms = 2200;
  const arrive: Key[] = [
    [0, 0.1, 'backOut'],
    [500, 1, 'sineInOut'],
    [1700, 1.06, 'sineInOut'],
    [ms, 1.5],
  ];
  const shown: Key[] = [
    [0, 0],
    [150, 1],
    [1750, 1],
    [ms, 0],
  ];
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

/** A box that fills with gifts: it rests, wakes, and bursts. "play1" is the third clip, after which the room lets it rest. */
export const giftBox = (glow: boolean) => {
  const parts: Piece[] = glow
    ? [
        { name: 'box', drawing: light('#ffd76a', 190), lighter: true },
        { name: 'stars', drawing: stars('#ffd76a', 180), lighter: true },
      ]
    : [{ name: 'box', drawing: picture('wrapped-gift', 110) }];
  const shake = (ms: number, by: number, size: number, alpha: number) =>
    [
      {
        box: {
          rotation: [
            [0, 0, 'sineInOut'],
            [ms / 4, by, 'sineInOut'],
            [(ms * 3) / 4, -by, 'sineInOut'],
            [ms, 0],
          ] as Key[],
          ...both(pulse(ms, 1, size)),
        },
      },
      { ...(glow ? { box: { alpha: pulse(ms, alpha * 0.4, alpha) }, stars: { alpha: pulse(ms, 0, alpha) } } : {}) },
    ] as const;
  return assemble([-55, -55, 110, 110], parts, [
    clip('idle', 2600, ...shake(2600, 0, 1.02, 0.15)),
    clip('play2', 1400, ...shake(1400, 4, 1.05, 0.5)),
    clip('play1', 700, ...shake(700, 9, 1.22, 1)),
    clip('play3', 900, ...shake(900, 7, 1.1, 0.85)),
  ]);
};
