/** Makes the static site in dist/ for a real server, and reports what a player's phone has to fetch. */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { filesIn } from './files';
import { runTool } from './runTool';

if (!(await runTool('build'))) process.exit(1);
await build({ logLevel: 'warn' });

/** The rest of the game comes behind the start picture. */
const early = /\/(index|pixi|browserAll)-/;
const scripts = filesIn('dist/assets').filter(path => path.endsWith('.js'));
const size = (paths: string[]) => paths.reduce((sum, path) => sum + gzipSync(readFileSync(path)).length, 0) / 1024;
const first = size(scripts.filter(path => early.test(path)));
console.log(
  `Scripts, compressed: ${first.toFixed()} KB before the first picture, ${size(scripts).toFixed()} KB in all`,
);
if (first > 250) {
  console.error('The first picture may wait for 250 KB at most.');
  process.exitCode = 1;
}
