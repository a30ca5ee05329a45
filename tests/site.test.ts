/** Plays the built site as a player does: by taps in Chromium, against a game server on a real socket. */
import { type BrowserContextOptions, chromium } from 'playwright-core';
import sharp from 'sharp';
import { expect, onTestFinished, test, vi } from 'vitest';
import { GameServer } from '../server/GameServer';
import { loginList } from '../server/realms';
import { listen } from '../server/socket';
import { isExcused } from '../src/dev/preview/excused';
import { launchOptions } from '../tools/chromium';
import { serveSite } from '../tools/serveSite';

const [login, city] = ['Login/Panel_Loin', 'MainUI/Panel_MainUI'];
/** The button "进入游戏", in design units. */
const enter = { x: 360, y: 1080 };
/** A small picture is soon drawn. */
const scale = 0.25;

/** In ms, for each step: real browsers take many times as long on a busy machine. */
const patience = 300_000;
vi.setConfig({ testTimeout: 3 * patience });

async function openPage(options: BrowserContextOptions = {}, args: string[] = []) {
  const browser = await chromium.launch({ ...launchOptions(), args });
  onTestFinished(() => browser.close());
  const page = await browser.newPage(options);
  page.setDefaultTimeout(patience);
  return page;
}

test('a new visitor logs in and enters the city', async () => {
  const faults: string[] = [];
  const server = new GameServer({ log: error => faults.push(`server: ${error.stack}`) });
  const { port, close } = await listen(0, server);
  onTestFinished(close);
  const page = await openPage({ viewport: { width: 720 * scale, height: 1280 * scale }, hasTouch: true });
  page.on('pageerror', error => faults.push(`${error.stack}`));
  // A player's console stays empty.
  page.on('console', message => {
    if (!isExcused(message.text())) faults.push(message.text());
  });
  const ownServer = loginList.map(server => ({ ...server, game: `ws://127.0.0.1:${port}` }));
  await page.route('**/ServerList.json', route => route.fulfill({ json: ownServer }));
  const tapEnter = () => page.touchscreen.tap(enter.x * scale, enter.y * scale);
  // The game marks each screen that comes.
  const see = (screen: string) => page.waitForFunction(name => performance.getEntriesByName(name).length, screen);

  // Not at the root of the server.
  await page.goto(`${await serveSite('.')}dist/`);
  await see(login);
  // The button rises into its place, and asks for an account.
  const askForAccount = async () => {
    await tapEnter();
    return page.locator('input').count();
  };
  await expect.poll(askForAccount, { interval: 500, timeout: patience }).toBe(1);
  await page.keyboard.type('test');
  await page.keyboard.press('Enter');
  await tapEnter();
  await see(city);
  const contrast = async () => {
    const { channels } = await sharp(await page.screenshot()).stats();
    return Math.min(...channels.slice(0, 3).map(({ stdev }) => stdev));
  };
  await expect.poll(contrast, { timeout: patience }).toBeGreaterThan(20);
  // A fault may show a moment later.
  await page.waitForTimeout(1000);
  expect(faults).toEqual([]);

  const canvas = page.locator('canvas');
  const memory = await canvas.evaluateHandle(
    (canvas: HTMLCanvasElement) => canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!,
  );
  await memory.evaluate(memory => memory.loseContext());
  await page.getByText('游戏画面中断了').waitFor();
  expect(await canvas.count()).toBe(0);
  await memory.evaluate(memory => memory.restoreContext());
  await canvas.waitFor();
});

test('a browser that is too old for the scripts says so', async () => {
  const page = await openPage();
  await page.route('**/pixi-*.js', route => route.fulfill({ contentType: 'text/javascript', body: 'newer syntax' }));
  await page.goto(await serveSite());
  await page.getByText('请更新浏览器').waitFor();
});

test('a browser that cannot draw says so', async () => {
  const page = await openPage({}, ['--disable-3d-apis']);
  await page.goto(await serveSite());
  await page.getByText('无法显示游戏画面').waitFor();
});
