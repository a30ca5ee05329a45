/** An order fight with all employees: what a frame costs, and what is left when the screen has closed. */
import { countAlive, openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('officePage');
await page.setViewportSize({ width: 90, height: 160 });

await page.evaluate('enter()');
// enter() has left a fight open, and these untimed frames run in it before the measured ones.
await page.evaluate('frames(150)');
const { frame } = await threadTimes(page, 'frames(300)');
await page.evaluate('leave()');
/**
 * Counted after one fight has been opened and closed, so what a first visit loads for good is not
 * taken for a leftover.
 */
const before = await countAlive(page);
const running: number = await page.evaluate('visits(5)');
const after = await countAlive(page);
await page.context().browser()!.close();

console.log('\nIn an order fight');
row('script of a frame: 26 employees and the arm', median(frame), 'ms', { most: 4 });
// Sorted from the longest down: of 300 times this takes index 15, the sixteenth longest.
row('one frame in twenty takes longer than', frame.toSorted((a, b) => b - a)[Math.floor(frame.length / 20)], 'ms');
row('timers, tweens and figures that run on after the close', running, '', { most: 0 });
const left = Object.keys(before).map(kind => after[kind] - before[kind]);
// The largest difference counts, not the sum: three nodes fewer cannot hide one timer more.
row('nodes or timers left by five visits', Math.max(...left), '', { most: 0 });
