import { down, drawing } from '../../drawing';

import { assemble, clip, pulse } from '../../skeletons/things';

/** The light around the bar of the main mission, from its left end; the second clip calls for its award. */
export const missionBar = () =>
  assemble(
    [0, -30, 265, 60],
    [
      {
        name: 'light',
        drawing: drawing(
          265,
          60,
          `<rect x="4" y="4" width="257" height="52" rx="26" fill="#ffd76a26" stroke="${down('#fff6c9', '#ffb52e')}" stroke-width="5"/>`,
        ),
        lighter: true,
        x: 132.5,
      },
    ],
    [
      clip('play', 2400, {}, { light: { alpha: pulse(2400, 0.05, 0.3) } }),
      clip('claim', 900, {}, { light: { alpha: pulse(900, 0.4, 1) } }),
    ],
  );
