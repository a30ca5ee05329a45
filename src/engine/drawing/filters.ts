import type { Filter as PixiFilter } from 'pixi.js';
import { pixi } from './screen';

/** Filters are plain data; one object serves any number of nodes. */
export type Filter = ColorFilter | GlowFilter | BlurFilter;

/** Four rows, for the new red, green, blue and alpha: the factors of the old ones, and a constant (0 to 255). */
export class ColorFilter {
  constructor(readonly matrix: readonly number[]) {}
}

/** A soft rim, moved by x and y. */
export class GlowFilter {
  constructor(
    readonly color: string,
    readonly blur: number,
    readonly x = 0,
    readonly y = 0,
  ) {}
}

export class BlurFilter {
  constructor(readonly strength: number) {}
}

/** The part of a look that costs nothing to draw: a tint, and whether all is grey. */
export interface Tint {
  color: number;
  gray: boolean;
}

const grayMatrix = [0.3086, 0.6094, 0.082, 0, 0];
const grayFilter = new ColorFilter([...grayMatrix, ...grayMatrix, ...grayMatrix, 0, 0, 0, 1, 0]);

/** The tint that does the same as a filter, if there is one: for filters that darken, colour or turn grey. */
function tintOf(filter: Filter): Tint | null {
  if (!(filter instanceof ColorFilter)) return null;
  const { matrix } = filter;
  if (matrix.every((value, i) => Math.abs(value - grayFilter.matrix[i]) < 0.002))
    return { color: 0xffffff, gray: true };
  const scales = matrix.every((value, i) => (i % 6 === 0 ? value >= 0 && value <= 1 : value === 0)) && matrix[18] === 1;
  const [red, green, blue] = [0, 6, 12].map(i => Math.round(matrix[i] * 255));
  return scales ? { color: (red << 16) | (green << 8) | blue, gray: false } : null;
}

/** Splits a node's look into a tint and the filters that it can't stand for. */
export function lookOf(tint: number, gray: boolean, filters: Filter[]): { tint: Tint; filters: PixiFilter[] } {
  const all = gray ? [grayFilter, ...filters] : filters;
  if (!all.length) return { tint: { color: tint, gray: false }, filters: [] };
  const only = all.length === 1 && tint === 0xffffff ? tintOf(all[0]) : null;
  return only ? { tint: only, filters: [] } : { tint: { color: tint, gray: false }, filters: all.map(drawnFilter) };
}

const made = new WeakMap<Filter, PixiFilter>();

function drawnFilter(filter: Filter): PixiFilter {
  let drawn = made.get(filter);
  if (!drawn) {
    if (filter instanceof ColorFilter) drawn = pixi.colorFilter(filter.matrix);
    else if (filter instanceof GlowFilter) drawn = pixi.glowFilter(filter.color, filter.blur, filter.x, filter.y);
    else drawn = new pixi.BlurFilter({ strength: filter.strength, quality: 3, resolution: 'inherit' });
    made.set(filter, drawn);
  }
  return drawn;
}
