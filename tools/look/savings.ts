/** Pictures are taken without a graphics card, many in a row. These spare the processor and change no pixel. */
import { adapters } from '../../src/engine';

const fewTextures = 2;
const keptPixels = 80_000_000;

/** A shader that picks one of many textures reads them all when it runs in software. */
export function drawWithFewTextures() {
  const { prototype } = WebGL2RenderingContext;
  const { getParameter } = prototype;
  prototype.getParameter = function (name) {
    return name === this.MAX_TEXTURE_IMAGE_UNITS ? fewTextures : getParameter.call(this, name);
  };
}

/** The outer page decodes each picture once, and keeps those that were used last. */
export function keepPictures() {
  const outer: Window & { pictures?: Map<string, ImageBitmap> } = parent;
  outer.pictures ??= new Map();
  const { pictures } = outer;
  const pixels = () => [...pictures.values()].reduce((sum, { width, height }) => sum + width * height, 0);

  async function bring(address: string) {
    const picture = pictures.get(address) ?? (await outer.createImageBitmap(await (await outer.fetch(address)).blob()));
    pictures.delete(address);
    pictures.set(address, picture);
    for (const [oldest] of pictures) {
      if (pixels() <= keptPixels) break;
      pictures.delete(oldest);
    }
    // The game may close what it is given; both have the same pixels.
    return createImageBitmap(picture);
  }

  const { fetch } = adapters;
  adapters.fetch = (address, kind, done, progress) => {
    if (kind !== 'image') return fetch(address, kind, done, progress);
    bring(address).then(done, () => done(null));
    return () => {};
  };
}
