// Runs a tool that is written in TypeScript: node tools/run.mjs NAME [arguments]   runs tools/NAME.ts
import { mkdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';

const [name, ...args] = process.argv.slice(2);
const file = resolve(`.build/tools/${name}.mjs`);
const bundle = await rolldown({
  input: `tools/${name}.ts`,
  platform: 'node',
  external: /^(?![./]|layout\/|maxrects-packer|[A-Z]:)/,
  resolve: {
    alias: {
      'layout/jsx-runtime': resolve('layouts/kit/jsx-runtime.ts'),
      // Its package names a file that Node can't import.
      'maxrects-packer': resolve('node_modules/maxrects-packer/dist/maxrects-packer.mjs'),
    },
  },
  tsconfig: 'tsconfig.json',
  plugins: [importGlobPlugin()],
  logLevel: 'warn',
});
mkdirSync('.build/tools', { recursive: true });
await bundle.write({ file, format: 'esm', codeSplitting: false, sourcemap: 'inline' });
process.argv = [process.argv[0], file, ...args];
process.setSourceMapsEnabled(true);
await import(pathToFileURL(file).href);
