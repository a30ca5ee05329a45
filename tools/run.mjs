// Runs a tool that is written in TypeScript: node tools/run.mjs NAME [arguments]   runs tools/NAME.ts
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { bundle } from './bundle.mjs';
import { located } from './located.mjs';

const [name, ...args] = process.argv.slice(2);
if (!existsSync(`tools/${name}.ts`)) {
  console.error(`There is no tool "${name}". Use: node tools/run.mjs NAME, for tools/NAME.ts`);
  process.exit(1);
}
const dir = resolve(`.build/tools/${name}`);
const names = { entryFileNames: 'main.mjs', chunkFileNames: '[name].mjs' };
const sources = await bundle(`tools/${name}.ts`, { dir, ...names, sourcemap: true });
// `npm start` begins the game server anew when one of them changes.
process.send?.(sources);
const file = `${dir}/main.mjs`;
process.argv = [process.argv[0], file, ...args];
await import(pathToFileURL(file).href).catch(error => {
  console.error(located(error.stack));
  process.exit(1);
});
