import type { Container } from 'pixi.js';

/**
 * PixiJS and the engine's own PixiJS classes. They load when the game starts on a page, and never in Node: what draws
 * (`$makeView`, `$draw` of a node) runs with a screen only and finds them here; everything else takes types from
 * 'pixi.ts' and no values.
 */
export let pixi: typeof import('./pixi');

/** `stale`: something but a node has changed, so that the next frame must draw. */
export const painting = { stale: true };

/** The place where the game is drawn. */
export interface Screen {
  canvas: HTMLCanvasElement;
  /** Draws one frame. */
  render(world: Container): void;
  resize(width: number, height: number, resolution: number): void;
  background(color: string): void;
}

export async function openScreen(): Promise<Screen> {
  pixi = await import('./pixi');
  return pixi.createScreen();
}
