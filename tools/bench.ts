/**
 * Runs the measurements in bench/, one after the other: npm run bench -- PART runs those whose name holds that part.
 * Those in bench/game/ run inside the game; yard.ts is a short example.
 */
import { basename } from 'node:path';
import { measureSlowness } from './bench/slowness';
import { filesIn } from './files';
import { takeGamePort } from './freePort';
import { dealWithSite } from './gameFolder';
import { runTool } from './runTool';

const [part = '', ...rest] = process.argv.slice(2);
const measurements = filesIn('bench')
  .sort()
  .filter(file => basename(file, '.ts').includes(part));
if (!measurements.length) throw new Error(`No file in bench/ has "${part}" in its name`);
await takeGamePort();
dealWithSite();
if (!(await runTool('site'))) process.exitCode = 1;
process.env.SLOWNESS = `${await measureSlowness()}`;
for (const file of measurements) {
  const name = basename(file, '.ts');
  const went = file.includes('game/') ? runTool('bench/game', name) : runTool(`../bench/${name}`, ...rest);
  if (!(await went)) process.exitCode = 1;
}
