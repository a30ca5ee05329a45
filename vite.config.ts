import { defineConfig } from 'vitest/config';

export default defineConfig({
  // A missing file is an error, never the page.
  appType: 'mpa',
  publicDir: '.build/game',
  build: { target: 'es2022' },
  experimental: { bundledDev: true },
});
