/** What `look` runs in the browser: in a new frame for each preview, on a page that stays. */
import { findFlaws } from '../src/dev/preview/flaws';
import { previewNames, showPreview } from '../src/dev/preview/run';
import { filesCome } from '../src/dev/preview/world';
import { adapters, memoryAdapters } from '../src/engine';
import { catchErrors } from '../src/engine/events';
import { hasScreen, photograph } from '../src/engine/inspect';
import { drawWithFewTextures, keepPictures } from './lookSavings';

/** The picture is a PNG in base 64. A preview that fails on its way is pictured as far as it came. */
async function take(name: string): Promise<{ picture: string; flaws: string[] }> {
  adapters.player = memoryAdapters().player;
  drawWithFewTextures();
  keepPictures();
  catchErrors();
  const failure = await showPreview(name).catch(error => `fails: ${error.stack ?? error}`);
  while (!hasScreen()) await new Promise(next => setTimeout(next, 20));
  await filesCome();
  let photo = photograph();
  // Texts ask for rare characters when they are first drawn.
  if (document.fonts.status === 'loading') photo = await filesCome().then(photograph);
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
