import { kit, rays } from '../../kit';

import { assemble, clip, pulse, turn } from '../../skeletons/things';

/** A sign that bobs above a stage of the map. */
export const marker = () =>
  assemble(
    [-60, -140, 120, 140],
    [
      { name: 'light', drawing: rays('#ffe08a', 200), y: -10, lighter: true },
      { name: 'arrow', drawing: kit.down(), y: -100, scale: 1.5 },
    ],
    [clip('play', 1200, { arrow: { y: pulse(1200, 0, -16) }, light: { rotation: turn(1200, 360 / 14) } })],
  );
