import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

/** The page asks for PixiJS along with its own script, not only after it. */
const fetchPixiEarly: Plugin = {
  name: 'fetch-pixi-early',
  transformIndexHtml: {
    order: 'post',
    handler(_page, { bundle }) {
      const pixi = Object.values(bundle ?? {}).find(({ name }) => name === 'pixi');
      const attrs = { rel: 'modulepreload', crossorigin: true, href: `./${pixi?.fileName}` };
      return pixi ? [{ tag: 'link', attrs, injectTo: 'head' }] : [];
    },
  },
};

/** PixiJS could fetch all its extensions later; the game tells it not to, so they needn't be on the site. */
const withoutPixiExtensions: Plugin = {
  name: 'without-pixi-extensions',
  apply: 'build',
  load: { filter: { id: /pixi\.js\/lib\/environment-\w+\/\w+All\.mjs$/ }, handler: () => 'export {};' },
};

/** While the game is worked on, all its scripts are bundled once. By default, each load of the page would wait for them. */
const bundleAllScripts: Plugin = {
  name: 'bundle-all-scripts',
  apply: 'serve',
  config: () => ({ build: { rolldownOptions: { experimental: { devMode: { lazy: false } } } } }),
};

export default defineConfig({
  // The site may lie in any folder of a server.
  base: './',
  // A missing file is an error, never the page.
  appType: 'mpa',
  publicDir: '.build/game',
  // The oldest browsers that the game runs in. They know ES2023, and "lib" in tsconfig.json lets nothing newer in.
  build: {
    target: ['chrome111', 'safari16.4', 'firefox115'],
    chunkSizeWarningLimit: 2000,
    license: { fileName: 'licences.md' },
  },
  // The gallery is written as layouts are.
  resolve: { alias: { 'layout/jsx-runtime': `${import.meta.dirname}/layouts/kit/jsx-runtime.ts` } },
  oxc: { jsx: { importSource: 'layout', development: false } },
  plugins: [fetchPixiEarly, withoutPixiExtensions, bundleAllScripts],
  experimental: { bundledDev: true },
});
