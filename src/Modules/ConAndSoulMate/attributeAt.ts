/** What a base attribute of a soul mate has grown to at her level. */
export const attributeAt = (base: number, level: number) =>
  Math.floor(0.011 * base * (50 + (level + 30) ** (1.08 + level / (level + 1600))));
