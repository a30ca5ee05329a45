/** The business contest: what a frame costs in a full hall and in a duel, and what they leave. */
import { countAlive, openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

/**
 * Leads one page through the hall and then a duel, timing 200 frames in each. The order counts, as
 * each call goes on from where the last one left the page.
 */
const page = await openPage('duelPage');
await page.setViewportSize({ width: 90, height: 160 });

await page.evaluate('enter()');
await page.evaluate('stroll()');
const hall = median((await threadTimes(page, 'frames(200)')).frame);
await page.evaluate('fight()');
const duel = median((await threadTimes(page, 'frames(200)')).frame);
// Two visits come before the first count, so that what is made once and then kept does not pass
// for a leftover.
await page.evaluate('visit(2)');
const before = await countAlive(page);
await page.evaluate('visit(10)');
const after = await countAlive(page);
await page.context().browser()?.close();

console.log('\nIn the business contest');
row('script of a frame: eleven players in the hall', hall, 'ms', { most: 4 });
row('script of a frame: a round with four items', duel, 'ms', { most: 4 });
/**
 * The kind that grew most decides: growth of 3 and -5 gives 3, not -2.
 */
const left = Math.max(...Object.keys(before).map(kind => after[kind] - before[kind]));
row('nodes, timers, tweens or performers left by ten visits', left, '', { most: 0 });
