/** A stage's fight: what a frame costs, and what fifty fights leave behind. */
import { countAlive, openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('fightsPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });

await page.evaluate('enter()');
await page.evaluate('fights(10)');
const { frame } = await threadTimes(page, 'watch()');
await page.evaluate('fights(10)');
const before = await countAlive(page);
await page.evaluate('fights(50)');
const after = await countAlive(page);
await page.context().browser()!.close();

console.log('\nIn a fight');
row('script of a frame', median(frame), 'ms', { most: 4 });
row('one frame in twenty takes longer than', frame.toSorted((a, b) => b - a)[Math.floor(frame.length / 20)], 'ms');
const left = Object.keys(before).map(kind => after[kind] - before[kind]);
row('nodes, timers or pictures left by fifty fights', Math.max(...left), '', { most: 0 });
