/** The city: what a frame costs, and what stays behind when the player comes and goes, or opens every screen. */
import { countAlive, openPage, threadTimes } from '../tools/benchPage';
import { median, row } from '../tools/benchTable';

const page = await openPage('cityPage');
// A small picture: without a graphics card the browser would spend its time on filling it.
await page.setViewportSize({ width: 90, height: 160 });
const run = (name: string, count?: number): Promise<any> =>
  page.evaluate(([name, count]) => (window as any)[name](count), [name, count] as const);

async function aliveAfter(name: string, times: number) {
  await run(name, times);
  await run('settle');
  return countAlive(page);
}

/** The most that a kind of object has grown by. Chance may add a few: the city lives on meanwhile. */
async function growth(name: string) {
  const before = await aliveAfter(name, 4);
  const after = await aliveAfter(name, 20);
  return Math.max(...Object.keys(before).map(kind => after[kind] - before[kind]));
}

await run('comeAndGo', 1);
const frames = median((await threadTimes(page, 'frames(150)')).frame);
const left = [await growth('comeAndGo'), await growth('openEverything')];
await page.context().browser()!.close();

console.log('\nIn the city');
row('script of a frame, while the street scrolls', frames, 'ms', { most: 4 });
row('nodes, timers or pictures left by twenty entries', left[0], '', { most: 19 });
row('left by opening every screen twenty times', left[1], '', { most: 19 });
