import { defineConfig } from 'vitest/config';

export default defineConfig({
  // A missing file is an error, never the page.
  appType: 'mpa',
  publicDir: '.build/game',
  build: { target: 'es2022', chunkSizeWarningLimit: 2000 },
  // The gallery is written as layouts are.
  resolve: { alias: { 'layout/jsx-runtime': `${import.meta.dirname}/layouts/kit/jsx-runtime.ts` } },
  oxc: { jsx: { importSource: 'layout', development: false } },
  experimental: { bundledDev: true },
});
