/** Where the two bounds cross, the least holds. */
export const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

export const sumOf = <T>(list: readonly T[], valueOf: (entry: T) => number) =>
  list.reduce((sum, entry) => sum + valueOf(entry), 0);

export const sum = (values: readonly number[]) => sumOf(values, value => value);

/** By chance; undefined for an empty list. */
export const oneOf = <T>(choices: readonly T[]): T | undefined => choices[Math.floor(Math.random() * choices.length)];
