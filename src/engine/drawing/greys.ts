/**
 * The greys that cost nothing to draw, by what red, green and blue weigh in them. Each has a tint that looks white, and
 * that the shader knows. Like any tint, it holds for all children.
 */
export const greys = {
  /** `GrayFilter` of the screens. Its weights are agreed. */
  filter: { tint: 0xfffffe, weights: [0.3086, 0.6094, 0.082] },
  /** What can't be used now: buttons of all colours turn alike. */
  node: { tint: 0xfffeff, weights: [0.3, 0.4, 0.3] },
};
