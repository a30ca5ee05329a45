/**
 * Draws pictures side by side, without a build: node tools/run.mjs sheet OUT.png [--size 200] [--back "#c9a8ff"] WHAT …
 * WHAT is a path ("res/Image/car/img_3.png"), or a feature ("Rank") for all its single pictures outside of films.
 */
import { writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { draw, makerOf, singlePaths } from '../art';
import { crop, place, rect, text } from '../art/drawing';
import { forAll } from './files';
import { fontFile } from './font';
import { forRenderer } from './raster';

const args = process.argv.slice(2);
const option = (name: string, otherwise: string) => {
  const i = args.indexOf(name);
  return i < 0 ? otherwise : args.splice(i, 2)[1];
};
const size = +option('--size', '200');
const back = option('--back', '#b9a5e6');
const [out, ...wanted] = args;
if (!wanted.length) throw new Error('Name a picture file to write, and what to draw: see the head of tools/sheet.ts');
const isStill = (path: string) => /\.(png|jpg)$/.test(path) && !path.startsWith('Animation/');
const paths = wanted.flatMap(what => {
  const all = singlePaths.filter(path => makerOf(path)?.feature === what);
  const found = makerOf(what) ? [what] : all.filter(isStill);
  const moving = all.filter(path => path.endsWith('.sk'));
  if (moving.length) console.log(`Previews show what moves: ${moving.join(', ')}`);
  if (!found.length) throw new Error(`Nothing in art/pictures/ draws "${what}"`);
  return found;
});

const columns = Math.ceil(Math.min(paths.length, 1600 / size));
const rows = Math.ceil(paths.length / columns);
const cell = size + 28;
const cells = await forAll(paths.keys(), async i => {
  const x = (i % columns) * size;
  const y = Math.floor(i / columns) * cell;
  const d = draw(paths[i]);
  const name = text(x + size / 2, y + size + 18, paths[i].replace('res/Image/', ''), Math.min(14, size / 14), '#fff');
  if (!d?.svg) return name;
  const fit = Math.min((size - 12) / d.width, (size - 12) / d.height, 2);
  const [w, h] = [d.width * fit, d.height * fit];
  const [left, top] = [x + (size - w) / 2, y + (size - h) / 2];
  const svg = await forRenderer(d.svg, fit);
  return crop(left, top, w, h, place({ ...d, svg }, left, top, w, h)) + name;
});
const [width, height] = [columns * size, rows * cell];
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${rect(0, 0, width, height, back)}${cells.join('')}</svg>`;
writeFileSync(
  out,
  new Resvg(svg, { font: { loadSystemFonts: false, fontFiles: [fontFile], defaultFontFamily: 'Noto Sans Hans' } })
    .render()
    .asPng(),
);
