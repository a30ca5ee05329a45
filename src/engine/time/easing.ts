/**
 * Curves that map the elapsed share of a move to the share of the way covered; `easing` looks one
 * up by name or passes a function through.
 */
const { PI, cos, pow, sin, sqrt } = Math;
const s = 1.70158;

const eases = {
  linear: (t: number) => t,
  sineInOut: (t: number) => (1 - cos(PI * t)) / 2,
  quintOut: (t: number) => 1 - (1 - t) ** 5,
  circOut: (t: number) => sqrt(1 - (t - 1) ** 2),
  // Overshoots to about 1.1 near t = 0.58, then settles at 1.
  backOut: (t: number) => 1 + (s + 1) * (t - 1) ** 3 + s * (t - 1) ** 2,
  backInOut(t: number) {
    const k = s * 1.525;
    if (t < 0.5) return ((2 * t) ** 2 * ((k + 1) * 2 * t - k)) / 2;
    return ((2 * t - 2) ** 2 * ((k + 1) * (2 * t - 2) + k) + 2) / 2;
  },
  // At t = 1 the formula alone gives about 1.0005, hence the exact ends.
  elasticOut: (t: number) => (t <= 0 || t >= 1 ? t : pow(2, -10 * t) * sin(((t * 10 - 0.75) * 2 * PI) / 3) + 1),
  elasticInOut(t: number) {
    if (t <= 0 || t >= 1) return t;
    const wave = sin(((20 * t - 11.125) * 2 * PI) / 4.5);
    return t < 0.5 ? -(pow(2, 20 * t - 10) * wave) / 2 : (pow(2, 10 - 20 * t) * wave) / 2 + 1;
  },
};

/** How a value goes from 0 to 1: one of the usual curves, or any function. */
export type Ease = keyof typeof eases | ((t: number) => number);

export function easing(ease: Ease = 'linear'): (t: number) => number {
  // A name that is not in the table falls back to linear.
  return typeof ease === 'function' ? ease : (eases[ease] ?? eases.linear);
}
