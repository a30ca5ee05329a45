/** Tries the previews that it is sent, one after the other. The game is compiled once, and loaded anew for each. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { compileFunction } from 'node:vm';
import { parentPort, workerData } from 'node:worker_threads';

const script: string = workerData;
const load = compileFunction(readFileSync(script, 'utf8'), ['exports', 'require'], { filename: script });
const { Date } = globalThis;

function freshGame() {
  globalThis.Date = Date;
  const game = {} as typeof import('./trial');
  load(game, createRequire(script));
  return game;
}

parentPort?.on('message', async (name: string) => parentPort?.postMessage(await freshGame().tryPreview(name)));
