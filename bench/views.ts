/** Opens and closes a screen of 300 nodes fifty times in Chromium: what it costs, and what it leaves behind. */
import { Caption, ItemCell, ListRow, Note, Price, SmallButton, Text, View, Window } from '../layouts/kit';
import { openPage } from '../tools/benchPage';
import type { run } from './viewsPage';

const row = (i: number) =>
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
    children: [Array.from({ length: 25 }, (_, i) => row(i)), Caption({ text: '今日剩余 3 次', y: 880 })],
  }),
});

const tab = await openPage('viewsPage');
const rounds = (count: number): ReturnType<typeof run> =>
  tab.evaluate(([screen, times]) => (window as any).run(screen, times), [layout, count] as const);

const devtools = await tab.context().newCDPSession(tab);
/** How many objects of a kind are alive. A listener or timer that is left behind keeps its screen alive. */
async function alive(): Promise<Record<string, number>> {
  const counts: Record<string, number> = {};
  await tab.requestGC();
  for (const name of ['Sprite', 'Timers', 'Container', 'Texture']) {
    const { result } = await devtools.send('Runtime.evaluate', { expression: `classes.${name}.prototype` });
    const { objects } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId! });
    const { result: list } = await devtools.send('Runtime.callFunctionOn', {
      objectId: objects.objectId!,
      functionDeclaration: 'function () { return this.length }',
    });
    counts[name] = list.value;
    await devtools.send('Runtime.releaseObject', { objectId: objects.objectId! });
  }
  return counts;
}

const first = await rounds(5);
const before = await alive();
const last = await rounds(50);
const after = await alive();
await tab.context().browser()!.close();

const ms = (time: number) => `${time.toFixed(1)} ms`;
const sorted = last.times.toSorted((a, b) => a - b);
console.log(`${last.nodes} nodes: first opening ${ms(first.times[0])}, second ${ms(first.times[1])}`);
console.log(`fifty more: ${ms(sorted[25])}, at most ${ms(sorted[49])}; shown again from the cache ${ms(last.again)}`);
for (const [name, count] of Object.entries(before)) console.log(`${name}: ${count} before, ${after[name]} afterwards`);
