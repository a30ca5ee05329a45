// Runs a tool that is written in TypeScript: node tools/run.mjs NAME [arguments]   runs tools/NAME.ts
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { bundle } from './bundle.mjs';

const [name, ...args] = process.argv.slice(2);
const file = resolve(`.build/tools/${name}.mjs`);
await bundle(`tools/${name}.ts`, { file, codeSplitting: false });
process.argv = [process.argv[0], file, ...args];
process.setSourceMapsEnabled(true);
await import(pathToFileURL(file).href);
