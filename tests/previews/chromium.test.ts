/** Shows every preview in Chromium, where shaders run and pictures are drawn. A feature's previews share a game. */
import { availableParallelism } from 'node:os';
import { afterAll, test, vi } from 'vitest';
import { previewNames } from '../../src/dev/preview/run';
import { located } from '../../tools/located.mjs';
import { bundleScript, PreviewPage } from '../../tools/look/PreviewPage';

/** In pixels. Without a graphics card, large pictures would take most of the time. */
const width = 90;

const wanted = process.env.PREVIEWS ?? '';
const names = (await Promise.all(wanted.split(',').map(previewNames))).flat();
const features = new Map<string, string[]>();
for (const name of names) {
  const [feature] = name.split('.');
  features.set(feature, [...(features.get(feature) ?? []), name]);
}
const largestFirst = [...features].sort(([, a], [, b]) => b.length - a.length);

await bundleScript();
vi.setConfig({ maxConcurrency: Math.ceil(availableParallelism() / 2), testTimeout: 600_000 });
const idle: PreviewPage[] = [];
afterAll(() => Promise.all(idle.map(page => page.close())));

test.concurrent.for(largestFirst)('%s is drawn without a complaint', async ([, previews], { expect }) => {
  const page = idle.pop() ?? (await PreviewPage.open(width));
  const complaints: string[] = [];
  let isSound = false;
  for (const name of previews) {
    if (!isSound) await page.newGame();
    const faults = await page.game.evaluate(name => window.previews.visit(name), name);
    faults.push(...page.takeComplaints());
    complaints.push(...faults.map(fault => `${name}: ${fault}`));
    // What went wrong with one shouldn't be told of the next.
    isSound = !faults.length;
  }
  idle.push(page);
  expect(located(complaints.join('\n'))).toBe('');
});
