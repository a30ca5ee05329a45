/**
 * Takes pictures of previews and names their flaws: npm run look -- Mail Bag.full
 * Without a name it takes all.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type Browser, chromium, type Frame, type Page } from 'playwright-core';
import { isExcused } from '../src/dev/preview/excused';
import { bundle } from './bundle.mjs';
import { chromiumPath } from './chromium';
import { writeSheets } from './contactSheets';
import { write } from './files';
import type {} from './lookPage';
import { runTool } from './runTool';

const folder = '.build/look';
const script = '.build/lookPage.js';
const outerHtml = '<link rel="icon" href="data:,">';
const html = `<!doctype html><style>canvas{display:none!important}</style>
<body style="width:360px;height:640px;margin:0"><script type="module" src="/script.js"></script>`;

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

/** Serves the page and the game's files, and gives the address. */
async function serve(): Promise<string> {
  const code = readFileSync(script);
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '', 'http://game');
    const file = `.build/game${pathname.replaceAll('%20', ' ')}`;
    response.setHeader('cache-control', 'max-age=3600');
    if (pathname === '/') response.setHeader('content-type', 'text/html').end(outerHtml);
    else if (pathname === '/game') response.setHeader('content-type', 'text/html').end(html);
    else if (pathname === '/script.js') response.setHeader('content-type', 'text/javascript').end(code);
    else if (existsSync(file)) response.end(readFileSync(file));
    else response.writeHead(404).end();
  });
  await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
  server.unref();
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
}

/** A page that notes what goes wrong on it. */
async function openPage(browser: Browser, complaints: Set<string>): Promise<Page> {
  const viewport = { width: 360, height: 640 };
  const page = await browser.newPage({ viewport, deviceScaleFactor: 2, timezoneId: 'Asia/Shanghai' });
  page.on('pageerror', error => complaints.add(`error: ${error.stack}`));
  page.on('console', message => {
    const [type, text] = [message.type(), message.text()];
    if (/error|warning/.test(type) && !isExcused(text)) complaints.add(`${type}: ${text}`);
  });
  return page;
}

/** Ends the game on a page, and loads a new one. */
async function newGame(page: Page): Promise<Frame> {
  await page.evaluate(
    () =>
      new Promise<void>(done => {
        const frame = Object.assign(document.createElement('iframe'), { src: '/game', onload: () => done() });
        document.body.replaceChildren(frame);
      }),
  );
  return page.frames()[1];
}

const wanted = process.argv.slice(2);
const features = readdirSync('src/dev/previews').map(file => file.replace(/\.ts$/, ''));
const unknown = wanted.find(name => !features.includes(name.split('.')[0]));
if (unknown) stop(`There are no previews of "${unknown}", only of ${features.join(', ')}`);

if (!(await runTool('build'))) process.exit(1);
const [browser] = await Promise.all([
  chromium.launch({ executablePath: chromiumPath() }),
  bundle('tools/lookPage.ts', { file: script, codeSplitting: false }, 'browser'),
]);
const address = await serve();
const complaints = new Set<string>();
const page = await openPage(browser, complaints);
await page.goto(address);
let game = await newGame(page);
const names = await game
  .evaluate(all => Promise.all(all.map(window.look.previewNames)), wanted.length ? wanted : [''])
  .catch(error => stop([...complaints, error.message.split('\n')[0].replace(/^.*?Error: /, '')].join('\n')));

const pictures: { name: string; path: string; flaws: number }[] = [];
for (const name of new Set(names.flat())) {
  if (pictures.length) game = await newGame(page);
  const { picture, flaws } = await game.evaluate(name => window.look.take(name), name);
  const path = `${folder}/${name}.png`;
  write(path, Buffer.from(picture, 'base64'));
  const all = [...complaints, ...flaws];
  complaints.clear();
  console.log([path, ...all.map(flaw => `  ✗ ${name}: ${flaw}`)].join('\n'));
  pictures.push({ name, path, flaws: all.length });
}
await browser.close();

if (pictures.length > 1) {
  const sheets = await writeSheets(pictures, `${folder}/sheets`, wanted[0] ?? 'all');
  console.log(`\nSheets:\n${sheets.join('\n')}`);
}
const flaws = pictures.reduce((sum, picture) => sum + picture.flaws, 0);
console.log(`\n${pictures.length} previews, ${flaws} flaws`);
process.exit(flaws ? 1 : 0);
