/** Makes the static site in dist/ for a real server, and reports how much script a player's phone has to fetch. */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { row } from './benchTable';
import { filesIn } from './files';
import { runTool } from './runTool';

if (!(await runTool('build', '--site'))) process.exit(1);
await build({ logLevel: 'warn' });

/** The rest of the game comes behind the start picture. */
const early = /\/(index|pixi)-/;
const scripts = filesIn('dist/assets').filter(path => path.endsWith('.js'));
const size = (paths: string[]) => paths.reduce((sum, path) => sum + gzipSync(readFileSync(path)).length, 0) / 1024;
console.log('\nThe built site, compressed');
row('script before the first picture', size(scripts.filter(path => early.test(path))), 'KB', { most: 200 });
row('all script', size(scripts), 'KB', { most: 700 });
