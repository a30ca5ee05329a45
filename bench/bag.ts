/** A bag of 500 stacks: what its opening costs, and its dearest frame while it is flung. */
import { openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('bagPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });
const sum = (times: number[]) => times.reduce((all, time) => all + time, 0);

await page.evaluate('enter()');
// The first visit loads the pictures.
await page.evaluate('openBag().then(fling)');
const [openings, flings]: number[][] = [[], []];
for (let run = 0; run < 9; run++) {
  await page.evaluate('forgetBag()');
  openings.push(sum((await threadTimes(page, 'openBag()')).opening));
  flings.push(Math.max(...(await threadTimes(page, 'fling()')).frame));
}
await page.context().browser()!.close();

console.log('\nA bag of 500 stacks');
row('script from the tap to the filled bag', median(openings), 'ms', { most: 30 });
row('dearest frame while it is flung', median(flings), 'ms', { most: 8 });
