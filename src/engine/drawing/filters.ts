import type { Filter as PixiFilter } from 'pixi.js';
import { greys } from './greys';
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

function greyFilter({ weights }: { weights: number[] }) {
  const row = [...weights, 0, 0];
  return new ColorFilter([...row, ...row, ...row, 0, 0, 0, 1, 0]);
}
const sharedGrey = greyFilter(greys.filter);
const nodesGrey = greyFilter(greys.node);

/** The tint that does the same as a filter, if there is one: for filters that darken, colour or turn grey. */
function tintOf(filter: Filter): number | null {
  if (!(filter instanceof ColorFilter)) return null;
  if (filter === nodesGrey) return greys.node.tint;
  const { matrix } = filter;
  if (matrix.every((value, i) => Math.abs(value - sharedGrey.matrix[i]) < 0.002)) return greys.filter.tint;
  const scales = matrix.every((value, i) => (i % 6 === 0 ? value >= 0 && value <= 1 : value === 0)) && matrix[18] === 1;
  const [red, green, blue] = [0, 6, 12].map(i => Math.round(matrix[i] * 255));
  return scales ? (red << 16) | (green << 8) | blue : null;
}

/** Splits a node's look into a tint and the filters that it can't stand for. */
export function lookOf(tint: number, gray: boolean, filters: Filter[]): { tint: number; filters: PixiFilter[] } {
  const all = gray ? [nodesGrey, ...filters] : filters;
  const only = all.length === 1 && tint === 0xffffff ? tintOf(all[0]) : null;
  return only === null ? { tint, filters: all.map(drawnFilter) } : { tint: only, filters: [] };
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
