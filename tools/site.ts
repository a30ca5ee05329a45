/** Makes the static site in dist/ for a real server, and reports how much script a player's phone has to fetch. */
import { appendFileSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { relative } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { row } from './bench/table';
import { localSettings, makeStartFiles } from './build/startFiles';
import { filesIn, hash } from './files';
import { dealWithSite, gameFolder } from './gameFolder';
import { runTool } from './runTool';

dealWithSite();
if (!(await runTool('build'))) process.exit(1);
const made = await build({ logLevel: 'warn', publicDir: gameFolder() });

// Tests play with the same files, and need the log.
const settings = makeStartFiles(false).get(localSettings)!;
const versions = JSON.parse(readFileSync('dist/version.json', 'utf8'));
rmSync(`dist/${versions[localSettings]}`);
versions[localSettings] = localSettings.replace('.', `-${hash(settings)}.`);
writeFileSync(`dist/${versions[localSettings]}`, settings);
writeFileSync('dist/version.json', JSON.stringify(versions));

// Vite knows the licences of scripts only.
appendFileSync(
  'dist/licences.md',
  `
## Noto Sans Hans: the letters

${readFileSync('node_modules/@embedpdf/fonts-sc/LICENSE', 'utf8')}
## Fluent Emoji (flat): many icons

Copyright (c) Microsoft Corporation, under the MIT License, which stands above with PixiJS.
`,
);

const parts = [made].flat().flatMap(result => ('output' in result ? result.output : []));
const modules = parts.flatMap(part => (part.type === 'chunk' ? part.moduleIds : []));
const strays = modules.map(path => relative('.', path)).filter(path => /^(src.dev|server|tests|tools)\b/.test(path));
for (const path of strays) console.error(`${path} is on the site, and players have no use for it`);
if (strays.length) process.exitCode = 1;

/** The rest of the game comes behind the start picture. */
const early = /\/(index|pixi)-/;
const scripts = filesIn('dist/assets').filter(path => path.endsWith('.js'));
const size = (paths: string[]) => paths.reduce((sum, path) => sum + gzipSync(readFileSync(path)).length, 0) / 1024;
console.log('\nThe built site, compressed');
row('script before the first picture', size(scripts.filter(path => early.test(path))), 'KB', { most: 200 });
row('all script', size(scripts), 'KB', { most: 700 });
