/** Opens and closes every preview. `npm test -- previews/Mail` takes those of one feature. */
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import { afterAll, expect, test, vi } from 'vitest';
import { previewNames } from '../../src/dev/preview/run';
import { bundle } from '../../tools/bundle.mjs';
import { filesIn } from '../../tools/files';
import { located } from '../../tools/located.mjs';
import type { Outcome } from './trial';

const wanted = process.env.PREVIEWS ?? '';
const names = (await Promise.all(wanted.split(',').map(previewNames))).flat();
const [game, worker] = ['game.cjs', 'worker.mjs'].map(file => resolve('.build/tests/previews', file));
await Promise.all([
  bundle('tests/previews/trial.ts', { file: game, format: 'cjs', codeSplitting: false, sourcemap: true }),
  bundle('tests/previews/worker.ts', { file: worker }),
]);

// A worker pays only when it has some previews to go through.
vi.setConfig({ maxConcurrency: Math.min(availableParallelism(), Math.ceil(names.length / 20)) });
const idle: Worker[] = [];
/** It begins with those that are never shown themselves: their scenes only copy parts of them. */
const shownLayouts = new Set([
  'Title/TitlePromotionItem',
  'Boss/BossCloneItem',
  'ParadiseLand/ParadiseLandClone',
  'Product/FactoryItem',
  'Product/ProductCar',
  'Product/ProductProcess',
]);
// Nobody waits for them: a worker that has loaded fifty games is slow to clear its memory.
afterAll(() => {
  for (const one of idle) one.terminate();
});

test.concurrent.for(names)('%s comes and goes without a complaint', async (name, { expect, signal }) => {
  const trier = idle.pop() ?? new Worker(worker, { workerData: game });
  signal.addEventListener('abort', () => trier.terminate());
  trier.postMessage(name);
  const [{ complaints, layouts }]: Outcome[] = await once(trier, 'message');
  idle.push(trier);
  for (const layout of layouts) shownLayouts.add(layout);
  expect(located(complaints.join('\n'))).toBe('');
});

if (!wanted) {
  test('every layout is shown by a preview', () => {
    const layouts = filesIn('layouts').flatMap(file => /^layouts.(?!kit|movies)(\w+.\w+)\.tsx$/.exec(file)?.[1] ?? []);
    expect(layouts.filter(layout => !shownLayouts.has(layout))).toEqual([]);
  });
}
