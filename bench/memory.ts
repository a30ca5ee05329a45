/** What pictures take of a phone's memory, on the built site: at the login, and in the city. */
import { chromium } from 'playwright-core';
import { serverPort } from '../server/realms';
import { listen } from '../server/socket';
import { countPixels, fillNoPixels } from '../tools/bench/pixels';
import { row } from '../tools/bench/table';
import { launchOptions } from '../tools/chromium';
import { serveSite } from '../tools/serveSite';

const address = await serveSite();
const { close } = await listen(serverPort);
const browser = await chromium.launch(launchOptions());
const page = await browser.newPage({ viewport: { width: 360, height: 640 }, deviceScaleFactor: 2 });
await page.addInitScript(countPixels);
await page.addInitScript(fillNoPixels);
await page.addInitScript(() => localStorage.setItem('LoginAcc', 'test'));

/** Once a screen shows, and all has come that is fetched behind it. */
async function heldAt(screen: string): Promise<{ textures: number; decoded: number }> {
  await page.waitForFunction(name => performance.getEntriesByName(name).length, screen, { timeout: 120_000 });
  await page.waitForTimeout(8000);
  await page.requestGC();
  return page.evaluate(() => window.held());
}

await page.goto(address);
const login = await heldAt('Login/Panel_Loin');
await page.mouse.click(180, 540);
const city = await heldAt('MainUI/Panel_MainUI');
await browser.close();
close();

console.log('\nThe memory of pictures');
row('textures at the login', login.textures, 'MB', { most: 60 });
row('decoded pictures at the login', login.decoded, 'MB', { most: 60 });
row('textures in the city', city.textures, 'MB', { most: 90 });
row('decoded pictures in the city', city.decoded, 'MB', { most: 90 });
