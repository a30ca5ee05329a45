/** The factory yard: what a frame costs with every factory at work. */
import { openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('yardPage');
await page.setViewportSize({ width: 90, height: 160 });

await page.evaluate('enter()');
await page.evaluate('frames(120)');
const frames = median((await threadTimes(page, 'frames(300)')).frame);
await page.context().browser()!.close();

console.log('\nIn the factory yard');
row('script of a frame: four factories of the largest size', frames, 'ms', { most: 4 });
