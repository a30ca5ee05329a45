import { resolve } from 'node:path';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  // A missing file is an error, never the page.
  appType: 'mpa',
  resolve: { alias: [{ find: /^layout\/jsx(-dev)?-runtime$/, replacement: resolve('layouts/kit/jsx-runtime.ts') }] },
  publicDir: '.build/game',
  build: { target: 'es2022' },
  // The gallery is written as layouts are.
  resolve: { alias: { 'layout/jsx-runtime': `${import.meta.dirname}/layouts/kit/jsx-runtime.ts` } },
  oxc: { jsx: { importSource: 'layout', development: false } },
  experimental: { bundledDev: true },
});
