/** The live room: what its busiest frame costs, and whether half an hour in it leaves more than a minute does. */
import { countAlive, openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('roomPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });

async function aliveAfter(minutes: number) {
  await page.evaluate(`stay(${minutes})`);
  return countAlive(page);
}

await page.evaluate('enter()');
// The first busy seconds load the gifts and fill the pools.
await page.evaluate('frames(240)');
const frames = median((await threadTimes(page, 'frames(150)')).frame);
const early = await aliveAfter(1);
const late = await aliveAfter(29);
await page.evaluate('enterShow()');
await page.evaluate('frames(240)');
const showFrames = median((await threadTimes(page, 'frames(150)')).frame);
await page.context().browser()!.close();

/** What the moment may add by chance: a card, a gift's pictures, a page of letters. */
const kinds: [kind: string, title: string, most: number][] = [
  ['Sprite', 'nodes', 20],
  ['Timers', 'timers', 4],
  ['TextureSource', 'textures', 8],
  ['Buffer', 'buffers', 8],
];

console.log('\nIn the live room');
row('script of a frame: barrage, combos, a great gift', frames, 'ms', { most: 4 });
row('the same in the fans show', showFrames, 'ms', { most: 4 });
for (const [kind, title, most] of kinds) {
  row(`${title} after 30 minutes, beyond the ${early[kind]} after one`, late[kind] - early[kind], '', { most });
}
