/**
 * Takes pictures of previews and names their flaws: npm run look -- Mail Bag.full
 * Without a name it takes all.
 */
import { readdirSync } from 'node:fs';
import { write } from './files';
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
const unknown = wanted.find(name => !features.includes(name.split('.')[0]));
if (unknown) stop(`There are no previews of "${unknown}", only of ${features.join(', ')}`);

if (!(await runTool('build'))) process.exit(1);
await bundleScript();
const page = await PreviewPage.open(720);
await page.newGame();
const names = await page.game
  .evaluate(all => Promise.all(all.map(window.previews.names)), wanted.length ? wanted : [''])
  .catch(error => stop([...page.takeComplaints(), error.message.split('\n')[0].replace(/^.*?Error: /, '')].join('\n')));

const pictures: { name: string; path: string; flaws: number }[] = [];
for (const name of new Set(names.flat())) {
  if (pictures.length) await page.newGame();
  const { picture, flaws } = await page.game.evaluate(name => window.previews.take(name), name);
  const path = `${folder}/${name}.png`;
  write(path, Buffer.from(picture, 'base64'));
  const all = [...page.takeComplaints(), ...flaws];
  console.log([path, ...all.map(flaw => `  ✗ ${name}: ${flaw}`)].join('\n'));
  pictures.push({ name, path, flaws: all.length });
}
await page.close();

if (pictures.length > 1) {
  const sheets = await writeSheets(pictures, `${folder}/sheets`, wanted[0] ?? 'all');
  console.log(`\nSheets:\n${sheets.join('\n')}`);
}
const flaws = pictures.reduce((sum, picture) => sum + picture.flaws, 0);
console.log(`\n${pictures.length} previews, ${flaws} flaws`);
process.exit(flaws ? 1 : 0);
