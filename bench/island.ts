/** The sea with eight ships under way, and the fight in which the roles walk: what a frame costs, and what they leave. */
import { countAlive, openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('islandPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });

await page.evaluate('enter()');
await page.evaluate('visit(2)');
const { sailing, fighting } = await threadTimes(page, 'watch()');
await page.evaluate('visit(2)');
const before = await countAlive(page);
await page.evaluate('visit(10)');
const after = await countAlive(page);
await page.context().browser()?.close();

console.log('\nOn paradise island');
row('script of a frame at sea', median(sailing), 'ms', { most: 4 });
row('script of a frame in a free fight', median(fighting), 'ms', { most: 4 });
const left = Object.keys(before).map(kind => after[kind] - before[kind]);
row('nodes, timers, tweens or figures left by ten visits', Math.max(...left), '', { most: 0 });
