/** What runs in the browser where previews are pictured and tried. */
import { findFlaws, slipsOnScreen } from '../../src/dev/preview/flaws';
import { leavePreview, previewNames, showPreview } from '../../src/dev/preview/run';
import { filesCome } from '../../src/dev/preview/world';
import { adapters, memoryAdapters, stage } from '../../src/engine';
import { catchErrors, hasScreen, photograph } from '../../src/engine/testing';
import { drawWithFewTextures, keepPictures } from './savings';

adapters.player = memoryAdapters().player;
keepPictures();
catchErrors();
// The log would take as long as the game.
console.log = () => {};

const explain = (error: Error) => `fails: ${error.stack ?? error}`;

/** Opens a preview and draws it. One that fails on its way is drawn as far as it came. */
async function open<T>(name: string, draw: () => T): Promise<{ drawn: T; failure?: string }> {
  const failure = await showPreview(name).then(() => undefined, explain);
  while (!hasScreen()) await new Promise(next => setTimeout(next, 20));
  await filesCome();
  const drawn = draw();
  // Texts ask for rare characters when they are first drawn.
  if (document.fonts.status !== 'loading') return { drawn, failure };
  await filesCome();
  return { drawn: draw(), failure };
}

/** Gives the picture as a PNG in base 64. */
async function take(name: string): Promise<{ picture: string; flaws: string[] }> {
  drawWithFewTextures();
  const { drawn, failure } = await open(name, photograph);
  return { picture: encode(drawn), flaws: failure ? [failure] : await findFlaws(drawn) };
}

/** Opens a preview, draws it and leaves it. Tells what was wrong. */
async function visit(name: string): Promise<string[]> {
  const opened = open(name, () => stage.snapshot());
  const complaints = await opened
    .then(({ failure }) => (failure ? [failure] : slipsOnScreen()))
    .catch(error => [explain(error)]);
  await leavePreview().catch(error => complaints.push(`can't be left: ${explain(error)}`));
  return complaints;
}

function encode(photo: ImageData): string {
  const canvas = Object.assign(document.createElement('canvas'), { width: photo.width, height: photo.height });
  canvas.getContext('2d', { willReadFrequently: true })?.putImageData(photo, 0, 0);
  return canvas.toDataURL().split(',')[1];
}

const previews = { names: previewNames, take, visit };
Object.assign(window, { previews });

declare global {
  interface Window {
    previews: typeof previews;
  }
}
