import { readFileSync } from 'node:fs';
import { chromium, type Page } from 'playwright-core';
import { bundle } from './bundle.mjs';
import { chromiumPath } from './chromium';

/** Opens a script of bench/ in the browser, with the game's files around it. Close it with `page.context().browser()`. */
export async function openPage(name: string): Promise<Page> {
  const script = `.build/bench/${name}.js`;
  await bundle(`bench/${name}.ts`, { file: script, codeSplitting: false }, 'browser');
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const page = await browser.newPage({ viewport: { width: 720, height: 1280 } });
  page.on('pageerror', error => console.error(error));
  await page.route('**', route => {
    const path = decodeURIComponent(new URL(route.request().url()).pathname);
    if (path === '/') return route.fulfill({ contentType: 'text/html', body: '<body style="height:1280px;margin:0">' });
    return route.fulfill({ body: readFileSync(`.build/game${path}`) });
  });
  await page.goto('http://game/');
  await page.addScriptTag({ path: script, type: 'module' });
  return page;
}
