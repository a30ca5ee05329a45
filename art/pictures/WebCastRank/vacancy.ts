/** The cup that nobody has won yet, and its keeper. */
import { sleepingCat } from '../../cat';
import { across, circle, down, drawing, edged, group, oval, path, place, radial, rect, stroke } from '../../drawing';
import type { Look } from '../../figures/look';
import { trophy } from '../../honours';
import { all, goldLeaf, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';

/**
 * Here x and y are the foot, and the post grows upwards to a ball 134 above. The carpet's rope
 * ends just below the balls: for the post at (96, 690) the ball is at 556 and the rope starts at
 * 566. Posts are painted after the rope, which hides its ends, so moving a post means moving the
 * rope too.
 */
const post = (x: number, y: number) =>
  oval(x, y, 30, 9, '#12063680') +
  oval(x, y - 5, 24, 8, goldLeaf) +
  rect(x - 6, y - 128, 12, 124, across('#a8641a', '#fff0b0 40', '#c98a2e'), 4) +
  circle(x, y - 134, 13, radial('#fffbe0', '#e0a23d'));

/** Round a pedestal, with a carpet that leads to it. */
export const unclaimed = () =>
  drawing(
    720,
    920,
    path('M250 470 H450 L720 920 H-20Z', down('#a8246c', '#f0559a 60', '#b52a72')) +
      path('M262 470 H274 L44 920 H10Z M426 470 H438 L690 920 H656Z', '#ffe184b3') +
      circle(350, 190, 230, radial('#fff3c9b3', '#ffd76a40 60', '#ffd76a00')) +
      oval(350, 520, 190, 34, '#1206364d') +
      path('M236 330 h228 l26 186 q-140 34 -280 0Z', across('#5a34b8', '#c9a6ff 45', '#4f24c9')) +
      path('M262 372 q88 20 176 0 l6 76 q-94 22 -188 0Z', across('#ffe9b0', '#ffb82e')) +
      place(
        drawing(60, 60, path('M30 4 l8 17 19 2 -14 13 4 19 -17 -10 -17 10 4 -19 -14 -13 19 -2Z', '#ffffff')),
        324,
        386,
        54,
      ) +
      oval(350, 330, 124, 26, goldLeaf) +
      oval(350, 325, 110, 20, down('#ffffff', '#ffd9ee')) +
      place(trophy(1), 200, 22, 300) +
      stroke('M96 566 Q160 640 236 600', '#ff4f97', 13) +
      stroke('M96 562 Q160 634 236 596', '#ffb3d6', 3) +
      post(96, 690) +
      post(236, 724) +
      place(sleepingCat(), 300, 560, 170) +
      all(9, i => sparkle(150 + ((i * 83) % 400), 30 + ((i * 67) % 260), 7 + (i % 3) * 5, '#fffbe0')),
  );

/**
 * Typed as Look, so that a misspelt key or value is caught when the code is compiled rather than
 * when the keeper is drawn.
 */
const look: Look = {
  hair: 'bun',
  hairColor: '#7a4a8a',
  eye: '#c24f7a',
  outfit: 'gown',
  main: '#ff7fb8',
  accent: '#ffe184',
  mood: 'smile',
  extra: 'earrings',
};

/**
 * The parts are written as for an upright envelope and then turned together by 180 degrees about
 * (65, 50), the middle of the picture, so they stay inside it. The seal, written at y = 56, ends
 * up at 44, and the tip of the flap goes from 58 to 42.
 */
const envelope = () =>
  drawing(
    130,
    100,
    group(
      'rotate(180 65 50)',
      rect(6, 8, 118, 84, down('#fffaf0', '#ffe3b8'), 8, edged('#e0a23d', 4)) +
        stroke('M8 14 L65 58 122 14', '#e0a23d', 4) +
        circle(65, 56, 15, down('#ff8fb8', '#d42f78')),
    ),
  );

/**
 * A function rather than a finished value, so figure and envelope are built when the picture is
 * asked for, not when the module loads.
 */
export const keeper = () => holdingUp(look, envelope(), 150);
