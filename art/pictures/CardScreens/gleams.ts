/** What moves on a card: on one whose fragments are enough, and on the treasures. Their origin is the middle of the card. */
import type { Key } from '../../../src/engine';
import { across, down, drawing, edged, path, rect, text } from '../../drawing';
import { all, sparkle } from '../../shapes';
import { assemble, both, clip, pulse } from '../../skeletons/things';

const ms = 1200;
/**
 * The outline of the card, 156 by 220, with 16 free on every side for the glow.
 */
const rim = (width: number, tone: string) => rect(16, 16, 156, 220, 'none', 15, edged(tone, width));

export function recruitGlow() {
  // The strokes are 26, 21, 16, 11 and 6 wide on one outline, so their faint colour adds up
  // towards the edge. Half of the widest is 13, which still fits the margin of 16.
  const glow = all(5, i => rim(26 - 5 * i, '#ffb82e2e')) + rim(3, '#fff6c9');
  const sparks = [
    [14, 70],
    [174, 40],
    [176, 150],
    [12, 190],
    [120, 14],
  ]
    .map(([x, y]) => sparkle(x, y, 12))
    .join('');
  // The box begins at minus half its size, which puts the origin in the middle. The sparks
  // brighten while the glow fades; the keys of the clip must match the names of the pieces.
  return assemble(
    [-94, -126, 188, 252],
    [
      { name: 'glow', drawing: drawing(188, 252, glow), lighter: true },
      { name: 'sparks', drawing: drawing(188, 252, sparks), lighter: true },
    ],
    [clip('play', ms, {}, { glow: { alpha: pulse(ms, 1, 0.45) }, sparks: { alpha: pulse(ms, 0.2, 1) } })],
  );
}

export function recruitSign() {
  const sign =
    rect(3, 3, 114, 38, down('#ff9cc8', '#ff4f97'), 19, edged('#fff', 3)) +
    text(60, 31, '可招募', 24, '#fff', { rim: '#b0205f' });
  // The box runs from -6 to 38, and y = 16 is its middle.
  return assemble(
    [-60, -6, 120, 44],
    [{ name: 'sign', drawing: drawing(120, 44, sign), y: 16 }],
    [clip('play', ms, { sign: both(pulse(ms, 1, 1.08)) })],
  );
}

/** Now and then a gleam runs over the portrait, and the frame sparkles. */
export function shine() {
  // The gleam is over at 900 and the last star at 2820, so the rest of the span is a pause.
  const span = 4200;
  const gleam = drawing(70, 140, path('M40 0 H70 L30 140 H0Z', across('#ffffff00', '#ffffff36 50', '#ffffff00')));
  const star = drawing(40, 40, sparkle(20, 20, 19));
  const stars = [
    { x: 62, y: -92, at: 900 },
    { x: -66, y: 18, at: 1500 },
    { x: 56, y: 84, at: 2300 },
  ];
  // Three keys, 260 apart: a star at 900 peaks at 1160 and is gone at 1420.
  const flash = (at: number) => [0, 1, 0].map((value, i): Key => [at + i * 260, value]);
  // The index names a star both here and in the clip, so the two lists stay in step. The gleam
  // fades in and out at the ends of its way, so it doesn't pop up or vanish at a hard edge.
  return assemble(
    [-78, -110, 156, 220],
    [
      { name: 'gleam', drawing: gleam, y: -30, lighter: true },
      ...stars.map(({ x, y }, i) => ({ name: `star${i}`, drawing: star, x, y, lighter: true })),
    ],
    [
      clip(
        'play',
        span,
        {
          gleam: {
            x: [
              [0, -52],
              [900, 52],
            ],
          },
          ...Object.fromEntries(stars.map(({ at }, i) => [`star${i}`, both(flash(at))])),
        },
        {
          gleam: {
            alpha: [
              [0, 0],
              [250, 1],
              [650, 1],
              [900, 0],
            ],
          },
        },
      ),
    ],
  );
}
