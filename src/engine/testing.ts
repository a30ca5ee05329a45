/** For tests: the engine without a screen, with a world in memory and the clock moved by hand. */
import { adapters, type FileSource, memoryAdapters } from './adapters';
import { clock, resetClock } from './clock';
import { catchErrors } from './events';
import { files } from './files';
import { type LayoutNode, layouts } from './layout';
import { pointer } from './pointer';
import { stage } from './stage';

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
  Object.assign(adapters, world);
}

/** Ends the loading of a file: with its contents, or null when it fails. False when nobody waits for it. */
export function answer(url: string, data: unknown): boolean {
  return !!world?.answer(files.address(url), data);
}
