/*
 * Builds the moving light for the next stage. Shaft, ring and arrow are drawn once, and `marker`
 * assembles them with a single clip that spreads the ring, bobs the arrow and makes the shaft glow
 * and dim.
 */
import { down, drawing, edged, outlined, oval, path } from '../../drawing';
import { assemble, clip, pulse } from '../../skeletons/things';

const ring = drawing(200, 90, oval(100, 45, 94, 39, '#ffd76a26', edged('#ffe9a8', 7)));
const shaft = drawing(170, 190, path('M0 0 H170 L146 168 A61 22 0 0 1 24 168Z', down('#ffd76a00', '#ffb82e80')));
const arrow = drawing(
  64,
  60,
  path('M20 4 H44 V24 H60 L32 56 4 24 H20Z', down('#ffe9a8', '#ffc23d'), outlined('#fff', 5)),
);

/**
 * The tracks share this length. The ring is fully visible at a fifth, 280, and gone at 1400, so
 * its jump from 1.25 back to 0.65 goes unseen on a repeat.
 */
const ms = 1400;

/** The light on the stage that is to be played next. */
export const marker = () =>
  assemble(
    [-60, -140, 120, 140],
    [
      { name: 'shaft', drawing: shaft, y: -72 },
      { name: 'ring', drawing: ring },
      { name: 'arrow', drawing: arrow, y: -124, scale: 0.66 },
    ],
    [
      clip(
        'play',
        ms,
        {
          arrow: { y: pulse(ms, 0, -12) },
          ring: {
            scaleX: [
              [0, 0.65],
              [ms, 1.25],
            ],
            scaleY: [
              [0, 0.65],
              [ms, 1.25],
            ],
          },
        },
        {
          ring: {
            alpha: [
              [0, 0],
              [ms / 5, 1],
              [ms, 0],
            ],
          },
          shaft: { alpha: pulse(ms, 0.6, 1) },
        },
      ),
    ],
  );
