/** The part of the measurement that runs in the browser. */
import { GameServer } from '../server/GameServer';
import { getInstance } from '../src/Common';
import { BaseView } from '../src/Core/View/BaseView';
import { UIManager, type ViewClass } from '../src/Core/View/UIManager';
import { clock, Sprite, Timers } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { catchErrors } from '../src/engine/events';
import { pixi } from '../src/engine/screen';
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
    Object.assign(window, { classes: { Sprite, Timers, ImageSource: pixi.ImageSource } });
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
  // What comes late closes too.
  await pass(2000);
  manager.closeAllPopViews();
  await pass(2000);
}

async function comeAndGo(times: number) {
  for (let i = 0; i < times; i++) await enter();
}

Object.assign(window, { comeAndGo, frames, openEverything });
