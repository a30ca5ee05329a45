/** Opens and closes a screen of 300 nodes fifty times: what it costs, and what it leaves behind. */
import { Caption, ItemCell, ListRow, Note, Price, SmallButton, Text, View, Window } from '../layouts/kit';
import type { LayoutNode } from '../layouts/kit/jsx-runtime';
import { countAlive, openPage, scriptClock, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

/**
 * Two columns: number 5 stands at x 320, y 176. Quality, count and price vary with the number, so
 * the rows are not all alike.
 */
const giftRow = (i: number) =>
  ListRow({
    x: (i % 2) * 320,
    y: Math.floor(i / 2) * 88,
    width: 312,
    height: 84,
    children: [
      ItemCell({ quality: i % 7, icon: 'Common/token_diamond.png', count: i * 37, x: 6, y: 6, width: 72 }),
      Text({ text: `直播礼物 ${i}`, x: 86, y: 8 }),
      Note({ text: '送给喜欢的主播', x: 86, y: 44 }),
      Price({ money: 'gold', amount: 100 + i, x: 170, y: 8 }),
      SmallButton({ label: '领取', x: 210, y: 36, width: 96, height: 44 }),
    ],
  });

const layout = View({
  width: 720,
  height: 1280,
  children: Window({
    title: '礼物',
    close: 'btnClose',
    children: [Array.from({ length: 25 }, (_, i) => giftRow(i)), Caption({ text: '今日剩余 3 次', y: 880 })],
  }),
});

const page = await openPage('viewsPage');
const scriptTime = await scriptClock(page);
/**
 * A page function takes a single argument that must survive being copied into the browser, so step
 * and value travel as a pair and the layout has to be plain data.
 */
const run = (step: string, value?: LayoutNode | number): Promise<any> =>
  page.evaluate(([step, value]) => (window as any)[step](value), [step, value] as const);

/** Milliseconds of script for each opening, until the screen is drawn. */
async function openings(count: number) {
  const times: number[] = [];
  for (let i = 0; i < count; i++) {
    const before = await scriptTime();
    await run('open');
    // Read before the screen is closed, so closing is not part of the time.
    times.push((await scriptTime()) - before);
    await run('close');
  }
  return times;
}

const fresh: number[][] = [];
for (let i = 0; i < 5; i++) {
  await page.reload();
  // A reload forgets the layout and the started engine, so both are set up again before each pair
  // of openings.
  await run('begin', layout);
  fresh.push(await openings(2));
}
// After the last reload a few openings go uncounted, so that what is made once and kept doesn't
// look like a leftover of the fifty.
await openings(5);
const before = await countAlive(page);
const later = await openings(50);
const after = await countAlive(page);
const { building } = await threadTimes(page, 'openAndClose(20)');
const { nodes } = await run('report');
await run('keep', 1000);
/**
 * The first opening after the change still has to build the screen that is then kept, so it is
 * dropped and nine remain.
 */
const [, ...kept] = await openings(10);
await page.context().browser()!.close();

console.log(`\nA screen of ${nodes} nodes`);
row('making the nodes', median(building), 'ms');
row('first opening, until it is drawn', median(fresh.map(([first]) => first)), 'ms');
row('second opening', median(fresh.map(([, second]) => second)), 'ms', { most: 10 });
row('fifty more', median(later), 'ms', { most: 10 });
row('opened from the cache', median(kept), 'ms');
const left = Object.keys(before).map(kind => after[kind] - before[kind]);
// The largest difference is shown, not the sum, so a kind that shrank can't hide one that grew.
row('nodes, timers or textures left by fifty openings', Math.max(...left), '', { most: 0 });
