/**
 * Runs the measurements in bench/, one after the other: npm run bench -- PART runs those whose name holds that part.
 * Those in bench/game/ run inside the game; yard.ts is a short example.
 */
import { basename } from 'node:path';
import { filesIn } from './files';
import { takeGamePort } from './freePort';
import { dealWithSite } from './gameFolder';
import { runTool } from './runTool';

const [part = '', ...rest] = process.argv.slice(2);
await takeGamePort();
dealWithSite();
if (!(await runTool('site'))) process.exitCode = 1;
for (const file of filesIn('bench').sort()) {
  const name = basename(file, '.ts');
  if (!name.includes(part)) continue;
  const went = file.includes('game/') ? runTool('benchGame', name) : runTool(`../bench/${name}`, ...rest);
  if (!(await went)) process.exitCode = 1;
}
