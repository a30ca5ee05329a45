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

const gray = [0.3086, 0.6094, 0.082, 0, 0];
/** The look of what can't be used. */
export const grayFilter = new ColorFilter([...gray, ...gray, ...gray, 0, 0, 0, 1, 0]);

const made = new WeakMap<Filter, PixiFilter>();

/** The PixiJS filter of a filter. */
export function drawnFilter(filter: Filter): PixiFilter {
  let drawn = made.get(filter);
  if (!drawn) {
    if (filter instanceof ColorFilter) drawn = pixi.colorFilter(filter.matrix);
    else if (filter instanceof GlowFilter) drawn = pixi.glowFilter(filter.color, filter.blur, filter.x, filter.y);
    else drawn = new pixi.BlurFilter({ strength: filter.strength, quality: 3, resolution: 'inherit' });
    made.set(filter, drawn);
  }
  return drawn;
}
