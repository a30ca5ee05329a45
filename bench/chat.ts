/** A busy world channel: what stays in memory of 5,000 lines, and the dearest frame while the list is flung. */
import { countAlive, openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('chatPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });
const devtools = await page.context().newCDPSession(page);

async function measure() {
  const { Sprite: nodes, p_chat_msg: lines } = await countAlive(page);
  return { nodes, lines, megabytes: (await devtools.send('Runtime.getHeapUsage')).usedSize / 2 ** 20 };
}

await page.evaluate('enter()');
// The first lines fill the list and the caches.
await page.evaluate('hearLines(500)');
const before = await measure();
await page.evaluate('hearLines(5000)');
const after = await measure();
const flings: number[] = [];
for (let run = 0; run < 5; run++) flings.push(Math.max(...(await threadTimes(page, 'fling()')).frame));
await page.context().browser()!.close();

console.log('\n5,000 chat lines in ten minutes');
row('memory gained', after.megabytes - before.megabytes, 'MB', { most: 2 });
row('nodes gained', after.nodes - before.nodes, '', { most: 20 });
row('lines held', after.lines, '', { most: 200 });
row('dearest frame while the list is flung', median(flings), 'ms', { most: 8 });
