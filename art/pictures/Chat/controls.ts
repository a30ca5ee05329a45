/** The bars, drawers and buttons of the chat. */
import { circle, down, drawing, group, icon, outlined, oval, path, rect, stroke } from '../../drawing';
import { roundButton } from '../../ornaments';
import { colour } from '../../palette';
import { all } from '../../shapes';

export const strip = () => drawing(48, 40, rect(1, 1, 46, 38, '#1f1148e6', 16, outlined('#9670ea99', 2)));

/**
 * Takes the angle now and returns the function that draws. The arrow turns about (29, 24), the
 * middle of its button, so at 180 degrees it points up without shifting.
 */
export const arrow = (degrees: number) => () =>
  drawing(
    60,
    48,
    rect(10, 10, 38, 28, '#7c4dff', 14) + group(`rotate(${degrees} 29 24)`, stroke('M21 20 l8 8 8 -8', '#ffffff', 4)),
  );

/**
 * Nothing changes from left to right, so the picture can be widened without harm; `bar` is built
 * the same way.
 */
export const parapet = () =>
  drawing(16, 80, rect(0, 0, 16, 80, down('#5a35b8', '#3d2290')) + rect(0, 0, 16, 7, '#ffd76a'));

export const bar = () =>
  drawing(16, 112, rect(0, 0, 16, 112, down('#4a2a9c', '#38207d')) + rect(0, 0, 16, 4, '#ffd76a'));

/**
 * The sheet is 120 high in a picture of 60, so its lower corners fall outside and just the upper
 * ones look round. The inset of 1.5 is half the rim, which keeps the rim whole.
 */
export const drawer = () => drawing(100, 60, rect(1.5, 1.5, 97, 120, colour.paper, 36, outlined(colour.lilac, 3)));

export const vip = () => drawing(88, 26, rect(19, 1, 50, 24, down('#fff0b0', '#ffbe3d'), 12, outlined('#ffffff', 2)));

/** It fits the rounded corners of the portraits as they are. */
export const headFrame = () =>
  drawing(
    88,
    88,
    rect(6, 6, 76, 76, 'none', 15, outlined('#d98a00', 8)) +
      rect(6, 6, 76, 76, 'none', 15, outlined(down('#fff0b3', '#ffb93a'), 5)) +
      rect(9.5, 9.5, 69, 69, 'none', 11.5, outlined('#ffffffb0', 1.5)),
  );

export const closedTab = () =>
  drawing(220, 64, path('M0 64 V20 Q0 0 20 0 H200 Q220 0 220 20 V64Z', '#8f889f55') + icon('locked', 40, 16, 32));

export const locked = () =>
  drawing(
    216,
    176,
    rect(2, 2, 212, 168, '#5a4a8030', 22) + circle(30, 28, 22, '#4a2c6dcc') + icon('locked', 16, 13, 28),
  );

/**
 * The motif is laid out around x 34, with the eyes 10 units to either side; `bubbles` keeps to the
 * same middle.
 */
export const faces = roundButton(
  'gold',
  () =>
    oval(24, 28, 3.5, 5, '#7a3c00') +
    oval(44, 28, 3.5, 5, '#7a3c00') +
    path('M20 39 H48 Q46 53 34 53 T20 39Z', '#7a3c00') +
    oval(34, 49, 6, 3.5, '#ff7f9c'),
);

/**
 * The list of colours needs one entry for each dot.
 */
export const bubbles = roundButton(
  'sky',
  () =>
    rect(14, 19, 40, 27, '#ffffff', 12) +
    path('M22 42 L20 54 34 44Z', '#ffffff') +
    all(3, i => circle(24 + i * 10, 32, 3.6, [colour.rose, colour.gold, colour.grape][i])),
);
