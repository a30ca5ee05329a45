/** A frame with 3,000 sprites and 300 texts against bare PixiJS, and a list of 500 rows flung from end to end. */
import { openPage } from '../tools/benchPage';
import { row } from '../tools/benchTable';

const page = await openPage('drawingPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });
const { own, bare } = await page.evaluate(() => (window as any).drawScene());
const { usual, longest } = await page.evaluate(() => (window as any).flingList());
await page.context().browser()!.close();

console.log('\nA frame of 3,000 sprites and 300 texts');
row('script', own, 'ms');
row('against bare PixiJS', own / bare, 'times', { most: 1.3 });
console.log('\nA list of 500 rows, flung from end to end');
row('script of a frame', usual, 'ms');
row('of the longest frame', longest, 'ms', { most: 8 });
