/** A boss fight with every place taken: what a frame costs, and what a scene leaves that is hidden in its drops. */
import { countAlive, openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('bossPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });

await page.evaluate('enter()');
const { walking } = await threadTimes(page, 'stroll()');
await page.evaluate('hideInDrops(3)');
const { frame } = await threadTimes(page, 'watch()');
await page.evaluate('hideInDrops(3)');
const before = await countAlive(page);
await page.evaluate('hideInDrops(10)');
const after = await countAlive(page);
await page.context().browser()?.close();

console.log('\nIn a hall with thirty guests');
row('script of a frame of a walk', median(walking), 'ms', { most: 4 });
console.log('\nIn a boss fight of four');
row('script of a frame', median(frame), 'ms', { most: 4 });
row('one frame in twenty takes longer than', frame.toSorted((a, b) => b - a)[Math.floor(frame.length / 20)], 'ms');
const left = Object.keys(before).map(kind => after[kind] - before[kind]);
row('nodes, timers or tweens left by ten fights hidden in their drops', Math.max(...left), '', { most: 0 });
row('figures left', after.ModelItem, '', { most: 0 });
