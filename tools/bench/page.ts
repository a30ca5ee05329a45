import { existsSync } from 'node:fs';
import { basename } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { bundle } from '../bundle.mjs';
import { launchOptions } from '../chromium';
import { gameFolder } from '../gameFolder';
import { row } from './table';

const html = '<body style="height:1280px;margin:0"><script type="module" src="/script.js"></script>';

/** Opens a script in the browser, with the game's files around it. Close it with `page.context().browser()`. */
export async function openPage(name: string): Promise<Page> {
  return openScript(await bundlePage(name));
}

/** Gives the folder of "script.js" and of what that loads. */
export async function bundlePage(name: string): Promise<string> {
  const dir = `.build/bench/${basename(name)}`;
  await bundle(`${name}.ts`, { dir, entryFileNames: 'script.js', chunkFileNames: '[name].js' }, 'browser');
  return dir;
}

/** What the scripts in a page may call in this process. */
const lend = (page: Page) => ({
  threadTimes: () => threadTimes(page, 'work()'),
  countAlive: () => countAlive(page),
  countMemory: () => countMemory(page),
  title: (text: string) => console.log(`\n${text}`),
  row,
});
export type Lent = ReturnType<typeof lend>;

/** Each page has a browser of its own. */
export async function openScript(scripts: string): Promise<Page> {
  const browser = await chromium.launch(launchOptions());
  const page = await browser.newPage({ viewport: { width: 720, height: 1280 }, timezoneId: 'Asia/Shanghai' });
  page.on('pageerror', error => console.error(error));
  await page.route('**', route => {
    const path = decodeURIComponent(new URL(route.request().url()).pathname);
    if (path === '/') return route.fulfill({ contentType: 'text/html', body: html });
    const file = [scripts + path, gameFolder() + path].find(existsSync);
    return route.fulfill(file ? { path: file } : { status: 404 });
  });
  for (const [name, work] of Object.entries(lend(page))) await page.exposeFunction(name, work);
  // A busy machine takes its time.
  await page.goto('http://game/', { timeout: 180_000 });
  return page;
}

/** Tells how many milliseconds the scripts of a page have had the processor; waiting for it doesn't count. */
export async function scriptClock(page: Page): Promise<() => Promise<number>> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000;
  };
}

/**
 * Runs an expression in a page, or some work with it. Tells, by name, how many milliseconds each piece of `timed` work
 * has had the processor: other than the wall clock, that hardly changes on a busy machine.
 */
export async function threadTimes(page: Page, work: string | (() => Promise<void>)): Promise<Record<string, number[]>> {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['blink.user_timing'] });
  await (typeof work === 'string' ? page.evaluate(work) : work());
  const trace: { traceEvents: { name: string; ts: number; tts: number }[] } = JSON.parse(
    `${await browser.stopTracing()}`,
  );
  const times: Record<string, number[]> = {};
  let began = 0;
  for (const { name: mark, tts: microseconds } of trace.traceEvents.sort((a, b) => a.ts - b.ts)) {
    if (mark === 'begin') began = microseconds;
    const [, name] = mark.split(/^end /);
    if (!name) continue;
    times[name] ??= [];
    times[name].push((microseconds - began) / 1000);
  }
  return times;
}

/**
 * How many objects of each kind are alive on a page that has put their classes on `window.classes`. A listener or timer
 * that is left behind keeps its screen alive.
 */
export async function countAlive(page: Page): Promise<Record<string, number>> {
  const devtools = await page.context().newCDPSession(page);
  const counts: Record<string, number> = {};
  await page.requestGC();
  for (const name of await page.evaluate(() => Object.keys((window as any).classes))) {
    const { result } = await devtools.send('Runtime.evaluate', { expression: `classes.${name}.prototype` });
    const { objects } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId! });
    const { result: list } = await devtools.send('Runtime.callFunctionOn', {
      objectId: objects.objectId!,
      functionDeclaration: 'function () { return this.length }',
    });
    counts[name] = list.value;
    await devtools.send('Runtime.releaseObject', { objectId: objects.objectId! });
  }
  await devtools.detach();
  return counts;
}

/** Kinds of things in a snapshot of the memory: what the browser compiles, more and more for busy functions, and its own. */
const ofBrowser = ['code', 'native'];

/** Megabytes of the script's objects that are alive. Decoded pictures lie elsewhere. */
export async function countMemory(page: Page): Promise<number> {
  const devtools = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  devtools.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk));
  // Once enabled, it stops following the objects when the session ends.
  await devtools.send('HeapProfiler.enable');
  await devtools.send('HeapProfiler.collectGarbage');
  await devtools.send('HeapProfiler.takeHeapSnapshot');
  await devtools.detach();
  const { snapshot, nodes } = JSON.parse(chunks.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [kind, size] = ['type', 'self_size'].map(field => fields.indexOf(field));
  let bytes = 0;
  for (let at = 0; at < nodes.length; at += fields.length) {
    if (!ofBrowser.includes(types[kind][nodes[at + kind]])) bytes += nodes[at + size];
  }
  return bytes / 2 ** 20;
}
