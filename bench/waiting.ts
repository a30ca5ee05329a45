/** What a developer waits for, on a fresh clone: the first build, a change until the game shows it, and the check. */
import { execSync, spawn } from 'node:child_process';
import { readFileSync, realpathSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { loadavg } from 'node:os';
import { resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { median, row } from '../tools/bench/table';
import { launchOptions } from '../tools/chromium';

const clone = resolve('.build/bench/clone');
const login = 'Login/Panel_Loin';
const changes = 5;

rmSync(clone, { recursive: true, force: true });
execSync(`git clone -q . ${clone}`);
symlinkSync(realpathSync('node_modules'), `${clone}/node_modules`);
// The bench deals with the site; a developer doesn't.
const env = { ...process.env, FOR_SITE: '', BUILD_CACHE: `${clone}/cache`, NO_COLOR: '1' };
const inClone = { cwd: clone, env };

async function seconds(work: () => unknown) {
  const start = performance.now();
  await work();
  return (performance.now() - start) / 1000;
}

const run = (tool: string) => seconds(() => execSync(`node tools/run.mjs ${tool}`, { ...inClone, stdio: 'ignore' }));

const build = await run('build');
const checks = [await run('check'), await run('check'), await run('check')];

const game = spawn('node', ['tools/run.mjs', 'start'], inClone);
// Also when a wait below fails.
process.on('exit', () => game.kill());
const address = await new Promise<string>(done =>
  game.stdout.on('data', text => {
    const [found] = /http:\S+?:\d+\//.exec(text) ?? [];
    if (found) done(found);
  }),
);
const browser = await chromium.launch(launchOptions());
const page = await browser.newPage({ viewport: { width: 90, height: 160 } });
const isShown = () => page.waitForFunction(name => performance.getEntriesByName(name).length, login);

/** Changes a text in a file again and again. Gives the usual time until the game has loaded anew and shows the screen. */
async function change(file: string, words: string) {
  const path = `${clone}/${file}`;
  const text = readFileSync(path, 'utf8');
  const times: number[] = [];
  for (let i = 0; i < changes; i++) {
    // Nobody changes something again before having looked at it.
    await page.waitForTimeout(3000);
    const loaded = page.waitForEvent('load');
    times.push(
      await seconds(async () => {
        writeFileSync(path, text.replace(words, words + i));
        await loaded;
        await isShown();
      }),
    );
  }
  return median(times);
}

await page.goto(address);
await isShown();
const layout = await change('layouts/Login/Panel_Loin.tsx', '进入游戏');
const drawing = await change('art/pictures/Login/skeletons.ts', 'sparkle(30, 30, 28.');
const backdrop = await change('art/pictures/Login/stage.ts', '人人都是发光体');
await browser.close();
game.kill();

console.log(`\nWhat a developer waits for, at a load of ${loadavg()[0].toFixed(0)}`);
row('the first build', build, 's', { most: 60 });
row('a changed layout, until the game shows it', layout, 's', { most: 3 });
row('a changed drawing, until the game shows it', drawing, 's', { most: 3 });
row('a changed backdrop of the whole screen', backdrop, 's');
row('npm run check', median(checks), 's', { most: 15 });
