/** A running contest: what a frame costs, with a team's two crowds and all skills at work. */
import { openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('contestPage');
await page.setViewportSize({ width: 90, height: 160 });

await page.evaluate('enter()');
// Until the mate uses a skill.
await page.evaluate('frames(240)');
await page.evaluate('useSkills()');
const frames = median((await threadTimes(page, 'frames(300)')).frame);
await page.context().browser()!.close();

console.log('\nIn a contest');
row('script of a frame: two crowds and three skills', frames, 'ms', { most: 4 });
