/** From the page's request to the login screen on the built site, with what is loaded until then; and on to the city. */
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { openPage } from '../tools/benchPage';
import { chromiumPath } from '../tools/chromium';
import { runTool } from '../tools/runTool';

const limit = 3 * 1024 * 1024;
await runTool('site');

const types: Record<string, string> = { html: 'text/html', js: 'text/javascript' };
const site = createServer(({ url }, response) => {
  const path = `dist${decodeURIComponent(new URL(url!, 'http://site').pathname).replace(/\/$/, '/index.html')}`;
  if (!existsSync(path)) return response.writeHead(404).end();
  const type = types[path.split('.').pop()!] ?? 'application/octet-stream';
  response.writeHead(200, { 'content-type': type, 'content-encoding': 'gzip' }).end(gzipSync(readFileSync(path)));
}).listen();

const browser = await chromium.launch({ executablePath: chromiumPath() });
// A small picture: without a graphics card the browser would spend its time on filling it.
const page = await browser.newPage({ viewport: { width: 90, height: 160 } });
await page.addInitScript(() => {
  const { log } = console;
  performance.setResourceTimingBufferSize(1000);
  console.log = (...texts) => {
    log(...texts);
    // The login screen tells the log which server it proposes.
    if (String(texts[0]).includes('默认服务器')) performance.mark('login');
  };
});
await page.goto(`http://localhost:${(site.address() as AddressInfo).port}/`);
await page.waitForFunction(() => performance.getEntriesByName('login').length);
const { time, size } = await page.evaluate(() => {
  const time = performance.getEntriesByName('login')[0].startTime;
  const loads = performance.getEntriesByType('resource').filter(load => load.startTime < time);
  return { time, size: loads.reduce((sum, load) => sum + (load as PerformanceResourceTiming).encodedBodySize, 0) };
});
console.log(`from the page's request to the login screen: ${(time / 1000).toFixed(1)} s`);
console.log(`loaded until then, compressed: ${(size / 1024 / 1024).toFixed(2)} MB`);
if (size > limit) process.exitCode = 1;
await browser.close();
site.close();

const game = await openPage('entryPage');
await game.setViewportSize({ width: 90, height: 160 });
const city: number = await game.evaluate(() => (window as any).enterCity());
console.log(`from the tap on the button to the city: ${(city / 1000).toFixed(1)} s`);
await game.context().browser()!.close();
