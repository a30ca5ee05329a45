/**
 * Every preview: its opening, its frames, its pictures, and what three visits leave behind.
 * npm run bench -- previews Mail Card.star   takes some; with --once there is one visit.
 */
import { loadavg } from 'node:os';
import type { Page } from 'playwright-core';
import { bundlePage, countAlive, countMemory, openScript, threadTimes } from '../tools/bench/page';
import { median, raiseOf, row } from '../tools/bench/table';
import type {} from '../tools/bench/tour';
import { write } from '../tools/files';

const mostPages = 3;
/** Previews in one trace. */
const batch = 20;
/**
 * How many of the worst previews are listed by name under a figure.
 */
const named = 5;

/**
 * Title, unit and limit of a figure. The limit is counted in that unit, and undefined means there
 * is none.
 */
const limits = {
  opening: ['first opening, until it is filled and drawn', 'ms', 100],
  upload: ['pictures for the graphics card at one opening', 'MB', undefined],
  frame: ['script of a frame', 'ms', 4],
  textures: ['textures', 'MB', 120],
  decoded: ['decoded pictures', 'MB', 120],
} as const;
type Figure = keyof typeof limits;

const words = process.argv.slice(2);
const wanted = words.filter(word => word !== '--once');
const visits = words.includes('--once') ? 1 : 3;
/**
 * Filled by all pages at once. They share no names, so none overwrites the figures of another.
 */
const figures: Record<string, Record<Figure, number> & { pictures: object }> = {};
/** Previews that fail in a game that has shown others, with the reason. */
const loners = new Map<string, string>();

const leave = (page: Page) => page.evaluate(() => window.tour.leave());

/** False when its steps fail. The game is at the login screen afterwards. */
async function attempt(page: Page, name: string, steps: () => Promise<unknown>): Promise<boolean> {
  // Keeps the first line of the message. An entry is never taken out again, so a preview that
  // succeeds later in a new game is still reported as needing one.
  const fail = (error: Error) => void loners.set(name, error.message.split('\n')[0]);
  // The error is caught here so that the preview is left in any case, and the next one starts from
  // the login screen.
  await steps().catch(fail);
  await leave(page).catch(fail);
  return !loners.has(name);
}

async function measure(page: Page, names: string[]) {
  const held = new Map<string, Omit<(typeof figures)[string], 'opening' | 'frame'>>();
  // One trace covers the whole batch; the times are told apart afterwards by the preview's name at
  // the start of their keys.
  const times = await threadTimes(page, async () => {
    for (const name of names) {
      await attempt(page, name, async () => {
        const taken = await page.evaluate(name => window.tour.measure(name), name);
        // Garbage goes first, or the pictures held would include what nothing refers to any more.
        await page.requestGC();
        held.set(name, { ...taken, ...(await page.evaluate(() => window.held())) });
      });
    }
  });
  // A preview whose steps failed is not in this map and gets no figures, which is how a later
  // round knows to try it again.
  for (const [name, pictures] of held) {
    const { [`${name} frame`]: frames, ...others } = times;
    // The space after the name keeps a preview called Mail from also collecting the times of one
    // called MailBox.
    const openings = Object.entries(others).filter(([key]) => key.startsWith(`${name} `));
    // The parts of one opening add up, and the slowest opening counts: parts of 30 and 20 beside a
    // single 60 give 60.
    const opening = Math.max(...openings.map(([, parts]) => parts.reduce((sum, part) => sum + part)));
    // Measured again, the least counts: other programs can only add time.
    const { opening: opened, frame } = figures[name] ?? { opening, frame: median(frames) };
    // Only the two times keep their least value. The picture figures are those of the latest
    // measurement.
    figures[name] = { ...pictures, opening: Math.min(opening, opened), frame: Math.min(median(frames), frame) };
  }
  // Written after each batch with everything known so far, so a run that breaks off leaves its
  // results.
  write('.build/bench/previews.json', JSON.stringify({ figures, loners: [...loners] }, null, 1));
}

async function alive(page: Page) {
  await page.evaluate(() => window.tour.sweep());
  const { Sprite: nodes } = await countAlive(page);
  const memory = await countMemory(page);
  const { timers, listeners, pictures } = await page.evaluate(() => ({
    timers: window.tour.countTimers(),
    listeners: window.tour.countListeners(),
    pictures: window.tour.strayPictures(),
  }));
  return { nodes, timers, listeners, memory: memory + pictures };
}

/** The first screen of a game pays for shaders and fonts. */
async function warmUp(page: Page, name: string) {
  // A failure here is swallowed and not noted as a loner, for the preview gets its real attempt
  // later.
  await page.evaluate(name => window.tour.visit(name).catch(() => {}), name);
  await leave(page);
}

const isOver = (figure: Figure, value: number) => {
  // A figure without a limit gets infinity and is never over it.
  const [, unit, most = Number.POSITIVE_INFINITY] = limits[figure];
  return value > most * raiseOf(unit);
};
/**
 * Needs figures for the name, so callers must check first that there are some. Memory figures
 * don't count here: measuring again helps only against disturbed times.
 */
const isSlow = (name: string) => (['opening', 'frame'] as const).some(figure => isOver(figure, figures[name][figure]));

/** Tells what is alive at the login screen: at the start, after the first visit of each preview, and after the last. */
async function goThrough(page: Page, names: string[]) {
  await warmUp(page, names[0]);
  const start = await alive(page);
  // 45 names make batches of 20, 20 and 5.
  for (let i = 0; i < names.length; i += batch) await measure(page, names.slice(i, i + batch));
  const first = await alive(page);
  for (let visit = 1; visit < visits; visit++) {
    // The list is filtered anew for each visit, so a preview that fails in the second is left out
    // of the third.
    for (const name of names.filter(name => !loners.has(name))) {
      await attempt(page, name, () => page.evaluate(name => window.tour.visit(name), name));
    }
  }
  const last = await alive(page);
  // Comes after the last count, because a reload starts a new game and would wipe out what the
  // visits left. Up to three rounds go over previews without figures or over a time limit, each in
  // a fresh page.
  for (let attempts = 0; attempts < 3; attempts++) {
    for (const name of names.filter(name => !figures[name] || isSlow(name))) {
      await page.reload();
      await warmUp(page, names[0]);
      await measure(page, [name]);
    }
  }
  await page.context().browser()?.close();
  return { start, first, last };
}

const scripts = await bundlePage('tools/bench/tour');
const firstPage = await openScript(scripts);
const lists = await firstPage.evaluate(
  all => Promise.all(all.map(window.tour.previewNames)),
  wanted.length ? wanted : [''],
);
/**
 * A preview found by two of the words is taken once.
 */
const names = [...new Set(lists.flat())];
/**
 * A page gets at least one batch: 45 names are shared as 20, 20 and 5, while 150 make three times
 * 50.
 */
const share = Math.max(batch, Math.ceil(names.length / mostPages));
const shares = Array.from({ length: Math.ceil(names.length / share) }, (_, i) =>
  names.slice(i * share, (i + 1) * share),
);
/**
 * The first share goes to the page that already listed the names; the others open their own.
 */
const tours = await Promise.all(
  shares.map(async (some, i) => goThrough(i ? await openScript(scripts) : firstPage, some)),
);

console.log(`\nThe worst of ${names.length} previews, at a load of ${loadavg()[1].toFixed(0)}`);
for (const figure of Object.keys(limits) as Figure[]) {
  const [title, unit, most] = limits[figure];
  const ranking = Object.entries(figures).sort(([, a], [, b]) => b[figure] - a[figure]);
  const values = ranking.map(([, all]) => all[figure]);
  row(title, values[0], unit, { most });
  for (const [name, all] of ranking.slice(0, named)) row(`  ${name}`, all[figure], unit);
  row('  the median', median(values), unit);
  if (most) row('  over the limit', values.filter(value => isOver(figure, value)).length, '');
}
row('previews that could not be measured', names.length - Object.keys(figures).length, '', { most: 0 });
for (const kind of ['memory', 'nodes', 'timers', 'listeners'] as const) {
  const [unit, most] = kind === 'memory' ? ['MB', 5] : ['', 0];
  // It compiles code, reads tables, and makes what lasts for the run: managers, pools, pieces of the HUD.
  row(
    `${kind} added by the first visit`,
    Math.max(...tours.map(({ start, first }) => first[kind] - start[kind])),
    unit,
  );
  // What later visits leave belongs to the previews, which are spread over the pages, so here it
  // is summed.
  const left = tours.reduce((sum, { first, last }) => sum + last[kind] - first[kind], 0);
  if (visits > 1) row(`${kind} left by the second and third`, left, unit, { most });
}
for (const [name, reason] of loners) console.log(`  ${name} needs a new game: ${reason}`);
