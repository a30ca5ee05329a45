/** The part of the measurement that runs in the browser. */
import { GameServer } from '../server/GameServer';
import { getInstance } from '../src/Common';
import { BaseView } from '../src/Core/View/BaseView';
import { UIManager, type ViewClass } from '../src/Core/View/UIManager';
import { clock, files, Sprite, Timers } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { catchErrors } from '../src/engine/events';
import { Pixels } from '../src/engine/texture';
import { keepFor } from '../src/engine/wanted';
import { SceneMain } from '../src/Modules/MainUI/View/SceneMain';
import { leave, logIn, startAt } from '../tests/entry';
import { until } from '../tests/game';
import { timed } from '../tools/benchMarks';

const modules = import.meta.glob<Record<string, any>>('../src/Modules/*/View/*.ts', { eager: true });
/** The loading screen opens once a run. */
const screens: ViewClass[] = Object.entries(modules).flatMap(([path, members]) => {
  const name = path.replace(/^.*\/|\.ts$/g, '');
  return members[name]?.prototype instanceof BaseView && name !== 'LoginLoadingView' ? [members[name]] : [];
});

async function pass(ms: number) {
  const end = clock.now + ms;
  // Screens that miss what they are usually opened with may complain.
  while (clock.now < end) await until(() => clock.now >= end).catch(() => {});
}

async function enter() {
  if (SceneMain.instance) leave();
  else {
    catchErrors();
    await startAt(new GameServer());
    // Not the pictures' sources: they are made at the first drawing, which is chance here. Each keeps its pixels alive.
    Object.assign(window, { classes: { Sprite, Timers, Pixels } });
  }
  await logIn('test');
  await until(() => SceneMain.instance?.displayed);
  await pass(2000);
}

/** The player looks along the street. */
async function frames(count: number) {
  const { hScrollBar } = SceneMain.instance!.scrollView;
  for (let i = 0; i < count; i++) {
    hScrollBar.value = (hScrollBar.max * i) / count;
    timed('frame', () => runFrame(33));
    await new Promise(requestAnimationFrame);
  }
}

async function openEverything(times: number) {
  const manager = getInstance(UIManager);
  for (let i = 0; i < times; i++) {
    for (const screen of screens) manager.popView(screen);
    await pass(400);
    manager.closeAllPopViews();
    await pass(200);
  }
}

async function comeAndGo(times: number) {
  for (let i = 0; i < times; i++) await enter();
}

/** Files take real time, which the game's clock outruns here: a screen may open long after it was asked for. */
async function closeWhatComes() {
  const manager = getInstance(UIManager);
  do {
    manager.closeAllViews();
    await pass(1000);
  } while (files.$isBusy || !manager.checkPopListIsEmpty() || !manager.checkOpenListIsEmpty());
}

/** Leaves the bare city: no window, be it one that greets the player, and no picture that only outlasts its node. */
async function settle() {
  await closeWhatComes();
  await pass(keepFor);
  await closeWhatComes();
}

Object.assign(window, { comeAndGo, frames, openEverything, settle });
