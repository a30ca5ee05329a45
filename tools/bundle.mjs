import { resolve } from 'node:path';
import { rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';

// Packages stay outside a bundle for Node, except one that is hundreds of files and one that Node can't import.
const externalToNode = /^(?![./]|layout\/|pixi\.js|maxrects-packer|[A-Z]:)/;

/**
 * Bundles TypeScript files for Node or the browser, and returns the paths of all that went into them.
 * @param {import('rolldown').InputOption} input
 * @param {import('rolldown').OutputOptions} output
 * @param {'node' | 'browser'} platform
 */
export async function bundle(input, output, platform = 'node') {
  const made = await rolldown({
    input,
    platform,
    external: platform === 'node' ? externalToNode : /^(vitest$|node:)/,
    resolve: {
      alias: {
        'layout/jsx-runtime': resolve('layouts/kit/jsx-runtime.ts'),
        'maxrects-packer': resolve('node_modules/maxrects-packer/dist/maxrects-packer.mjs'),
      },
    },
    tsconfig: 'tsconfig.json',
    plugins: [importGlobPlugin()],
    logLevel: 'warn',
  });
  await made.write({ format: 'esm', ...output });
  return made.watchFiles;
}
