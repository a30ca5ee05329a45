/**
 * Runs the measurements in bench/, one after the other: npm run bench -- PART runs those whose name holds that part.
 * A feature adds NAME.ts, which prints its rows, and NAMEPage.ts for the browser; drawing.ts is a short example.
 */
import { basename } from 'node:path';
import { filesIn } from './files';
import { takeGamePort } from './freePort';
import { runTool } from './runTool';

const [part = '', ...rest] = process.argv.slice(2);
await takeGamePort();
if (!(await runTool('site'))) process.exitCode = 1;
for (const file of filesIn('bench').sort()) {
  const name = basename(file, '.ts');
  // What ends in "Page" runs in the browser, brought there by its neighbour.
  if (name.endsWith('Page') || !name.includes(part)) continue;
  if (!(await runTool(`../bench/${name}`, ...rest))) process.exitCode = 1;
}
