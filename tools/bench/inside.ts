/** For the measurements in bench/game/, which run inside the game: ways in, times, leftovers, and the rows of the report. */
import { Debug } from '../../src/Common';
import type { Visit } from '../../src/dev/entry';
import { files, layouts, runFrame, stage, start, Zip } from '../../src/engine';
import { pixi } from '../../src/engine/testing';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { enterAsSample } from '../../tests/entry';
import { pass, until, waitForFiles } from '../../tests/game';
import { timed } from './marks';
import type { Lent } from './page';
import { fillNoPixels } from './pixels';
import { median } from './table';

declare global {
  interface Window extends Lent {
    /** What `threadTimes` lets run. */
    work(): Promise<unknown>;
    classes: Record<string, Function>;
  }
}

export const { title, row } = window;
fillNoPixels();

/** Enters the city as the sample role, and waits until it is at rest. */
export async function enter(prepare?: Parameters<typeof enterAsSample>[0]): Promise<Visit> {
  waitForFiles();
  const visit = await enterAsSample(prepare);
  // Players have no log. The browser would keep all that it is told.
  Debug.IsShowLog = false;
  await until(() => SceneMain.instance?.displayed);
  await pass(5);
  return visit;
}

/** For what needs no game: the stage, the layouts and the common pictures. From then on only `frame` lets time pass. */
export async function startEngine() {
  start({ width: 720, height: 1280 });
  await new Promise<void>(done => files.readManifest('version.json', () => done()));
  const load = (path: string) => new Promise<any>(done => files.load(path, { done }));
  await load('res/atlas/Common.atlas');
  layouts.install(JSON.parse(new Zip(await load('ui.zip')).read('ui.json')!));
  // `start` loads PixiJS, but doesn't wait for it.
  while (!pixi) await new Promise(requestAnimationFrame);
  stage.paused = true;
}

/** Runs a frame of the game, timed under a name. */
export async function frame(name = 'frame', ms = 33) {
  timed(name, () => runFrame(ms));
  await new Promise(requestAnimationFrame);
}

export async function frames(count: number) {
  for (let i = 0; i < count; i++) await frame();
}

/** Lets some work run, and tells by name how many milliseconds each piece of its `timed` work has had the processor. */
export async function times(work: () => Promise<unknown>): Promise<Record<string, number[]>> {
  window.work = work;
  return window.threadTimes();
}

/** Reports what the frames cost that run in some work. */
export async function reportFrames(where: string, work: () => Promise<unknown>) {
  const { frame } = await times(work);
  row(`script of a frame ${where}`, median(frame), 'ms', { most: 4 });
  row('  one in twenty takes longer than', frame.toSorted((a, b) => b - a)[Math.floor(frame.length / 20)], 'ms');
}

/** Reports how many objects of the kind that grows most are left by some work. Chance may add a few where life goes on. */
export async function reportLeft(
  by: string,
  classes: Record<string, Function>,
  work: () => Promise<unknown>,
  most = 0,
) {
  window.classes = classes;
  const before = await window.countAlive();
  await work();
  const after = await window.countAlive();
  const kinds = Object.keys(classes).join(', ');
  row(`left by ${by}: ${kinds}`, Math.max(...Object.keys(before).map(kind => after[kind] - before[kind])), '', {
    most,
  });
}
