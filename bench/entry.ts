/** The way of a returning player into the game, on the built site and over a real socket. */
import { type BrowserContext, chromium } from 'playwright-core';
import { serverPort } from '../server/realms';
import { listen } from '../server/socket';
import { scriptClock } from '../tools/bench/page';
import { fillNoPixels } from '../tools/bench/pixels';
import { median, row } from '../tools/bench/table';
import { launchOptions } from '../tools/chromium';
import { serveSite } from '../tools/serveSite';

/**
 * Serves the site and the game's socket from this process, then lets three browser contexts go
 * from the first request to the city, one after another. The page itself supplies the moments:
 * performance entries named after the two screens, and a 'tap' mark set on pointerdown. So both
 * waits are read off the page's own clock. The medians are printed once browser and socket are
 * closed.
 */
const [login, city] = ['Login/Panel_Loin', 'MainUI/Panel_MainUI'];
const address = await serveSite();
const { close } = await listen(serverPort);
const browser = await chromium.launch(launchOptions());

async function enter(context: BrowserContext) {
  await context.addInitScript(fillNoPixels);
  await context.addInitScript(() => {
    localStorage.setItem('LoginAcc', 'test');
    // The buffer holds 250 entries by default, and files beyond that would be missing from the sum
    // below.
    performance.setResourceTimingBufferSize(1000);
    addEventListener('pointerdown', () => performance.mark('tap'));
  });
  const page = await context.newPage();
  const scriptTime = await scriptClock(page);
  const when = async (mark: string) => {
    // This waits for a truthy value: it gets undefined while the entry is missing, then the
    // entry's start in milliseconds.
    const time = await page.waitForFunction(name => performance.getEntriesByName(name)[0]?.startTime, mark);
    return (await time.jsonValue())!;
  };

  await page.goto(address);
  const toLogin = await when(login);
  const script = await scriptTime();
  const loaded = await page.evaluate(end => {
    // The document has a navigation entry and is not among the resources, so both lists are
    // needed.
    const loads = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
    const early = (loads as PerformanceResourceTiming[]).filter(load => load.responseEnd <= end);
    return early.reduce((sum, load) => sum + load.transferSize, 0) / 1024;
  }, toLogin);
  // The button rises into its place.
  await page.waitForTimeout(1500);
  await page.mouse.click(45, 135);
  const toCity = (await when(city)) - (await when('tap'));
  return { toLogin, script, loaded, toCity };
}

const runs: Awaited<ReturnType<typeof enter>>[] = [];
for (let i = 0; i < 3; i++) {
  // A new context starts with an empty cache and storage, so each run has to load the files again.
  const context = await browser.newContext({ viewport: { width: 90, height: 160 } });
  runs.push(await enter(context));
  await context.close();
}
await browser.close();
close();

const usual = (name: keyof (typeof runs)[0]) => median(runs.map(run => run[name]));
console.log('\nThe way in');
row("from the page's request to the login screen", usual('toLogin'), 'ms');
row('script until then', usual('script'), 'ms');
row('all that is loaded until then, compressed', usual('loaded'), 'KB', { most: 2 * 1024 });
row('from the tap on "start" to the city', usual('toCity'), 'ms');
