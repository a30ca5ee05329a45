/** A frame with 3,000 sprites and 300 texts against bare PixiJS, and a list of 500 rows flung from end to end. */
import { openPage } from '../tools/benchPage';

const page = await openPage('drawingPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });
const { own, bare } = await page.evaluate(() => (window as any).drawScene());
console.log(
  `3,000 sprites and 300 texts: ${own.toFixed(2)} ms, bare PixiJS ${bare.toFixed(2)} ms (${(own / bare).toFixed(2)} times)`,
);
const { usual, longest } = await page.evaluate(() => (window as any).flingList());
console.log(`list of 500 rows, flung: ${usual.toFixed(2)} ms a frame, ${longest.toFixed(2)} ms the longest`);
await page.context().browser()!.close();
