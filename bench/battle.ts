/** A popularity battle: what a frame costs, with two crowds, skills and buffs. */
import { openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('battlePage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });

await page.evaluate('enter()');
// The first seconds load the gifts and the first banner.
await page.evaluate('frames(330)');
const frames = median((await threadTimes(page, 'frames(300)')).frame);
await page.context().browser()!.close();

console.log('\nIn a battle');
row('script of a frame: two crowds, skills and buffs', frames, 'ms', { most: 4 });
