/** The second door, for tests, previews and tools: the engine without a screen, and what the game needn't know of it. */

import { adapters, clock, type FileSource, files, type LayoutNode, layouts, memoryAdapters, pointer, stage } from '..';
import { catchErrors } from '../base/events';
import { set } from '../base/set';
import { resetClock } from '../time/clock';

export { catchErrors } from '../base/events';
export { painting, pixi } from '../drawing/screen';
export { type PackedImage, Pixels, textureOf } from '../drawing/Texture';
export { keepBudget } from '../files/memoryBudget';
export { keepFor } from '../files/neededFiles';
export { countSilence, download } from '../host/download';
export { player } from '../sound/howler';
export { toPage } from '../stage/stage';
export { arrive, countTimers, motions, resetClock, setDrawing, timerCallers, tweens } from '../time/clock';
export * from './inspect';

/** Noon of a Thursday in the players' time zone. */
export const testDate = Date.UTC(2026, 0, 1, 4);

let world: ReturnType<typeof memoryAdapters> | null = null;

/**
 * An empty stage, no timers, no files, and none of the errors before. From now on `clock.step` runs a frame and throws
 * what callbacks have thrown. `files` are the contents by address; those that it lacks wait for `answer`.
 */
export function fresh(options: { files?: FileSource; layouts?: Record<string, LayoutNode> } = {}) {
  for (const child of stage.children.slice()) child.destroy();
  stage.offAll();
  stage.graphics.clear();
  pointer.$reset();
  catchErrors();
  resetClock(testDate);
  files.$reset();
  layouts.install(options.layouts ?? {});
  world = memoryAdapters(options.files);
  world.time = () => clock.now;
  set(adapters, world);
}

/** Ends the loading of a file: with its contents, or null when it fails. False when nobody waits for it. */
export function answer(url: string, data: unknown): boolean {
  return !!world?.answer(files.address(url), data);
}
