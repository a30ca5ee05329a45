/** What an item has changed, in a few frames on the fighter. */
import { circle, down, fade, group, outlined, path, radial, rect, stroke, times } from '../../drawing';
import type { Effect } from '../../films';
import { golden } from '../../opponents';
import { all, bothSides, turned, twinkle } from '../../shapes';
import { flame } from './things';

const white = outlined('#ffffff', 2);
const sized = (scale: number, svg: string) => group(`scale(${scale.toFixed(2)})`, svg);
/** Springs up, and fades at the end. */
const passing = (t: number, svg: string) =>
  fade(+Math.min(1, (1 - t) * 5).toFixed(2), sized(Math.min(1, 0.5 + t * 4), svg));
/**
 * Points up when `turn` is 0 and down at 180.
 */
const arrow = (x: number, y: number, turn: number, tone: string) =>
  turned(x, y, turn, path('M0 -7 L6 0 H2.5 V6 H-2.5 V0 H-6Z', tone, outlined('#ffffff', 1.2)));

export const heartBreaks: Effect = t => {
  // The heart stays whole for the first quarter and then parts evenly: 0 at t 0.25, 0.5 at 0.625
  // and 1 at the end.
  const apart = Math.max(0, t - 0.25) / 0.75;
  // `side` is -1 or 1 and mirrors the outer curve, but not the jagged inner edge. Both halves thus
  // share one crack and fit together without a gap while `apart` is 0.
  const half = (side: number) =>
    turned(
      side * apart * 9,
      18 + apart ** 2 * 10,
      side * apart * 26,
      path(`M0 -28 C${8 * side} -44 ${36 * side} -28 0 0 L3 -10 L-3 -16 L3 -22Z`, down('#ff8f9f', '#e01f45'), white),
    );
  return passing(t, half(-1) + half(1) + arrow(30, t * 30 - 26, 180, '#ff3355'));
};

export const heartSwells: Effect = t => {
  const heart =
    path('M0 -10 C8 -26 36 -10 0 18 C-36 -10 -8 -26 0 -10Z', down('#9ff5c0', '#1fb870'), white) +
    stroke('M-5 1 H5 M0 -4 V6', '#ffffff', 3);
  // Grows from 0.85 to 1.15, with 0.12 added in every other twelfth as the heartbeat: 1.045 at t
  // 0.25, but 1.0 at 0.5.
  const beat = 0.85 + t * 0.3 + (Math.round(t * 12) % 2) * 0.12;
  return passing(t, sized(beat, heart) + bothSides(arrow(30, 24 - t * 50, 0, '#2fcf7a')));
};

/** `droop` from 0, upright, to 1, a wet noodle. */
function sword(droop: number) {
  // At 0 the x values are all 0 and the blade is straight, with its tip at -28. At 1 the tip hangs
  // at 13, 6. The start at 0 16 never moves, so the blade stays in its hilt.
  const blade = `M0 16 Q${-droop * 6} ${-14 - droop * 14} ${droop * 9} ${-22 + droop * 8} T${droop * 13} ${-28 + droop * 34}`;
  return (
    stroke(blade, '#4a4a7a', 8) +
    stroke(blade, '#eef4ff', 5) +
    rect(-2.5, 18, 5, 13, '#8f4a2a', 2, outlined('#ffffff', 1)) +
    rect(-10, 14, 20, 5, golden, 2.5, outlined('#9a5f00', 1))
  );
}

/**
 * The sword is fully limp at t 0.56, and the cap holds it there for the rest.
 */
export const swordWilts: Effect = t =>
  passing(t, sword(Math.min(1, t * 1.8)) + arrow(-12, t * 36 - 30, 180, '#7c8dff'));

export const swordBurns: Effect = t => {
  // Mirrors the flame in turn from one tenth to the next, which is enough to make it flicker.
  const flicker = Math.round(t * 10) % 2 ? 1 : -1;
  const fire = group(`translate(0 -10) scale(${flicker * 0.5} ${0.4 + t * 0.18})`, flame);
  return passing(t, fire + sword(0) + arrow(13, 32 - t * 26, 0, '#ff7a1f'));
};

/** Wings of light that open, clear of the face between them. */
export const wingsOpen: Effect = (t, w) => {
  // At t 0 the five feathers lie on each other at -10 degrees. At 1 they are fanned out at -56,
  // -36, -16, 4 and 24, the lowest being the shortest.
  const feather = (i: number) =>
    turned(
      24,
      -6,
      -10 + i * 20 * t - t * 46,
      path(`M0 0 Q24 -13 ${62 - i * 7} -4 Q30 10 0 0Z`, down('#ffffff', '#ffe9a8')),
    );
  // Each glint rises from 90 to -100 and starts again below, an eighth of the way apart, so they
  // do not rise in a line.
  const glints = times(8, i => twinkle(((i * 47) % 150) - 75, 90 - ((t + i / 8) % 1) * 190, 4 + (i % 3)));
  // Full strength lasts from t 0.33 to 0.875. The wings come in with the cube of t, only 0.13 at
  // half time, so the glow is seen first.
  return fade(
    +Math.min(1, t * 3, (1 - t) * 8).toFixed(2),
    circle(0, 0, w * 0.9, radial('#fff3b04d', '#ffd76a33', '#ffd76a00')) +
      fade(+(t ** 3).toFixed(2), bothSides(all(5, feather))) +
      glints.join(''),
  );
};
