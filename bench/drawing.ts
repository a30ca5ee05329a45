/** A frame with 3,000 sprites and 300 texts against bare PixiJS, and a list of 500 rows flung from end to end. */
import { openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('drawingPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });
const scene = await threadTimes(page, 'drawScene()');
const [own, bare] = [median(scene.own), median(scene.bare)];
// Of each frame the median, so that chance does not count.
const fling = Object.values(await threadTimes(page, 'flingList()')).map(median);
await page.context().browser()!.close();

console.log('\nA frame of 3,000 sprites and 300 texts');
row('script', own, 'ms');
row('against bare PixiJS', own / bare, 'times', { most: 1.5 });
console.log('\nA list of 500 rows, flung from end to end');
row('script of a frame', median(fling), 'ms');
row('of the longest frame', Math.max(...fling), 'ms', { most: 8 });
