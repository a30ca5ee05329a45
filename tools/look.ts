/**
 * Takes pictures of screens: npm run look -- SCREEN …
 * A screen is a class ("Mail.MailView"), a layout ("Mail/MailContentView") or a page of the gallery ("?gallery=lists").
 */
import { mkdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { chromiumPath } from './chromium';
import { runTool } from './runTool';

const folder = '.build/look';
mkdirSync(folder, { recursive: true });
await runTool('build');
const server = await createServer({ logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({ executablePath: chromiumPath() });

for (const screen of process.argv.slice(2)) {
  const page = await browser.newPage({ viewport: { width: 360, height: 640 }, deviceScaleFactor: 2 });
  page.on('pageerror', error => console.error(`${screen}: ${error.message}`));
  page.on('console', message => message.type() === 'error' && console.error(`${screen}: ${message.text()}`));
  const query = screen.startsWith('?') ? screen : `?screen=${screen}`;
  await page.goto(server.resolvedUrls!.local[0] + query);
  await page.waitForFunction(() => document.body.dataset.shown || location.search.startsWith('?gallery'));
  await page.waitForLoadState('networkidle');
  const path = `${folder}/${screen.replace(/\W+/g, '-')}.png`;
  await page.screenshot({ path });
  console.log(path);
}
await browser.close();
await server.close();
