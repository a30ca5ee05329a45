import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { chromium, type Frame, type Page } from 'playwright-core';
import { loopback } from '../../server/loopback';
import { isExcused } from '../../src/dev/preview/excused';
import { bundle } from '../bundle.mjs';
import { launchOptions } from '../chromium';
import { gameFolder } from '../gameFolder';
import type {} from './script';

// Under its own path, so that `located` finds its source map.
const script = resolve('.build/previewScript.js');
const outerHtml = '<link rel="icon" href="data:,">';
const innerHtml = `<!doctype html><style>canvas{display:none!important}</style>
<body style="width:100vw;height:100vh;margin:0"><script type="module" src="${script}"></script>`;

export const bundleScript = () =>
  bundle('tools/look/script.ts', { file: script, codeSplitting: false, sourcemap: true }, 'browser');

/** Serves the pages and the game's files, and gives the address. */
async function serve(): Promise<string> {
  const code = readFileSync(script);
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '', 'http://game');
    const file = gameFolder() + decodeURIComponent(pathname);
    response.setHeader('cache-control', 'max-age=3600');
    if (pathname === '/') response.setHeader('content-type', 'text/html').end(outerHtml);
    else if (pathname === '/game') response.setHeader('content-type', 'text/html').end(innerHtml);
    else if (pathname === script) response.setHeader('content-type', 'text/javascript').end(code);
    else if (existsSync(file)) response.end(readFileSync(file));
    else response.writeHead(404).end();
  });
  await new Promise<void>(done => server.listen(0, loopback, done));
  server.unref();
  return `http://${loopback}:${(server.address() as AddressInfo).port}/`;
}

/**
 * A Chromium in which the game shows previews. The game runs in a frame, so that a new one needn't decode all pictures
 * again.
 */
export class PreviewPage {
  game!: Frame;
  #complaints = new Set<string>();

  private constructor(readonly page: Page) {
    page.on('pageerror', error => this.#complaints.add(`error: ${error.stack}`));
    page.on('console', message => {
      const [type, text] = [message.type(), message.text()];
      if (/error|warning/.test(type) && !isExcused(text)) this.#complaints.add(`${type}: ${text}`);
    });
  }

  /** `width` in pixels of the screen. Needs `bundleScript` before, and `newGame` next. */
  static async open(width: number): Promise<PreviewPage> {
    const browser = await chromium.launch(launchOptions());
    const viewport = { width: width / 2, height: (width / 2) * (16 / 9) };
    const page = await browser.newPage({ viewport, deviceScaleFactor: 2, timezoneId: 'Asia/Shanghai' });
    // A busy machine takes its time.
    await page.goto(await serve(), { timeout: 120_000 });
    return new PreviewPage(page);
  }

  /** Loads a game, in place of the one before. */
  async newGame() {
    await this.page.evaluate(
      () =>
        new Promise<void>(done => {
          const style = 'position:fixed;inset:0;width:100%;height:100%;border:0';
          const frame = Object.assign(document.createElement('iframe'), { src: '/game', onload: () => done() });
          frame.style.cssText = style;
          document.body.replaceChildren(frame);
        }),
    );
    this.game = this.page.frames()[1];
  }

  /** What has gone wrong since the last call. */
  takeComplaints(): string[] {
    const complaints = [...this.#complaints];
    this.#complaints.clear();
    return complaints;
  }

  close() {
    return this.page.context().browser()?.close();
  }
}
