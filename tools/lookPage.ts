/** What `look` runs in the browser. */

import { findFlaws } from '../src/dev/preview/flaws';
import { previewNames, showPreview } from '../src/dev/preview/run';
import { filesCome } from '../src/dev/preview/world';
import { adapters, memoryAdapters, stage } from '../src/engine';
import { catchErrors } from '../src/engine/events';
import { photograph } from '../src/engine/inspect';

/** The picture is a PNG in base 64. A preview that fails on its way is pictured as far as it came. */
async function take(name: string): Promise<{ picture: string; flaws: string[] }> {
  adapters.player = memoryAdapters().player;
  catchErrors();
  const failure = await showPreview(name).catch(error => `fails: ${error.stack ?? error}`);
  // Texts ask for rare characters when they are first drawn.
  while (!stage.snapshot()) await new Promise(next => setTimeout(next, 20));
  await filesCome();
  const photo = photograph();
  return { picture: encode(photo), flaws: failure ? [failure] : await findFlaws(photo) };
}

function encode(photo: ImageData): string {
  const canvas = Object.assign(document.createElement('canvas'), { width: photo.width, height: photo.height });
  canvas.getContext('2d', { willReadFrequently: true })?.putImageData(photo, 0, 0);
  return canvas.toDataURL().split(',')[1];
}

const look = { previewNames, take };
Object.assign(window, { look });

declare global {
  interface Window {
    look: typeof look;
  }
}
