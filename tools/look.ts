/**
 * Takes pictures of previews and names their flaws: npm run look -- Mail Bag.full
 * Without a name it takes all.
 */
import { existsSync, readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { write } from './files';
import { located } from './located.mjs';
import { bundleScript, PreviewPage } from './look/PreviewPage';
import { writeSheets } from './look/sheets';
import { runTool } from './runTool';

const folder = '.build/look';

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

const wanted = process.argv.slice(2);
const features = readdirSync('src/dev/previews').map(file => file.replace(/\.ts$/, ''));
/**
 * Only the part before the dot is checked here: `Bag.full` passes if Bag.ts exists, and the rest
 * goes to the browser unchecked.
 */
const unknown = wanted.find(name => !features.includes(name.split('.')[0]));
if (unknown) stop(`There are no previews of "${unknown}", only of ${features.join(', ')}`);

if (!(await runTool('build'))) process.exit(1);
// The page's server reads this bundle from disk when a page opens, so it must be written before
// the first `open`.
await bundleScript();
const first = await PreviewPage.open(720);
await first.newGame();
/**
 * Runs inside the page, so the names go in as an argument. If it fails, complaints gathered while
 * loading are printed before the first line of the error.
 */
const asked = await first.game
  .evaluate(all => Promise.all(all.map(window.previews.names)), wanted.length ? wanted : [''])
  .catch(error =>
    stop([...first.takeComplaints(), error.message.split('\n')[0].replace(/^.*?Error: /, '')].join('\n')),
  );

const names = [...new Set(asked.flat())];
const pictures: { name: string; path: string; flaws: number; isChanged: boolean }[] = [];
/**
 * All browsers draw from this one iterator, so each name is taken once and a faster browser takes
 * more. The index keeps `pictures` in the order of `names`, whichever is finished first.
 */
const waiting = names.entries();

/** Takes one picture after the other until none is left. */
async function takePictures(page: PreviewPage) {
  for (const [index, name] of waiting) {
    await page.newGame();
    const { picture, flaws } = await page.game.evaluate(name => window.previews.take(name), name);
    const path = `${folder}/${name}.png`;
    // Has to be asked before the write, after which the file exists either way. A first picture
    // doesn't count as changed.
    const isNew = !existsSync(path);
    const isChanged = write(path, Buffer.from(picture, 'base64')) && !isNew;
    // Taking the complaints empties the page's list, so they aren't counted again for the next
    // preview.
    const all = [...page.takeComplaints(), ...flaws];
    const head = isChanged ? `${path} changed` : path;
    console.log([head, ...all.map(flaw => `  ✗ ${name}: ${located(flaw)}`)].join('\n'));
    pictures[index] = { name, path, flaws: all.length, isChanged };
  }
  await page.close();
}

// A feature or two need one browser; a whole game takes as long as the machine lets it.
const browsers = names.length > 100 ? Math.ceil(availableParallelism() / 2) : 1;
/**
 * With 101 names on 8 processors `browsers` is 4: three open here, and `first` starts without
 * waiting for them.
 */
const more = Array.from({ length: browsers - 1 }, () => PreviewPage.open(720));
await Promise.all([takePictures(first), ...more.map(async opening => takePictures(await opening))]);

if (pictures.length > 1) {
  const sheets = await writeSheets(pictures, `${folder}/sheets`, wanted[0] ?? 'all');
  console.log(`\nSheets:\n${sheets.join('\n')}`);
}
const flaws = pictures.reduce((sum, picture) => sum + picture.flaws, 0);
const changed = pictures.filter(({ isChanged }) => isChanged).length;
console.log(`\n${pictures.length} previews, ${flaws} flaws, ${changed} changed`);
process.exit(flaws ? 1 : 0);
