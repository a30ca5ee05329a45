/** The part of the measurement that runs in the browser. */
import type { Role } from '../server/Role';
import { getInstance } from '../src/Common';
import type { BaseView } from '../src/Core/View/BaseView';
import { UIManager, type ViewClass } from '../src/Core/View/UIManager';
import { pointer, Sprite, Timers } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { pixi } from '../src/engine/screen';
import { NegotiationFightView } from '../src/Modules/CardFight/NegotiationFight/NegotiationFightView';
import { PopViewFightEnd } from '../src/Modules/CardFight/View/PopViewFightEnd';
import { SceneMain } from '../src/Modules/MainUI/View/SceneMain';
import { PVEManager } from '../src/Modules/PVE/PVEManager';
import { PVEStageOverView } from '../src/Modules/PVE/View/PVEStageOverView';
import { checkpoint } from '../tables/stages';
import { enterAsSample } from '../tests/entry';
import { pass, see, shown, touch, until } from '../tests/game';
import { timed } from '../tools/benchMarks';

/** Ten opponents, of whom the last two win. */
const stages = checkpoint.filter(({ characterID }) => characterID).slice(2);
let role: Role;

/** The game's time runs ahead of the files that a busy machine loads. */
async function arrival<View extends BaseView>(screen: ViewClass<View>) {
  await until(() => shown().some(node => node instanceof screen), 300);
  return see(screen);
}

async function enter() {
  ({ role } = await enterAsSample(sample => {
    sample.base.level = 60;
    for (const { id } of checkpoint) sample.stars[id] = 3;
  }));
  await until(() => SceneMain.instance?.displayed, 300);
  await pass(5);
  Object.assign(window, { classes: { Sprite, Timers, ImageSource: pixi.ImageSource } });
}

async function begin(stageId: number) {
  role.energy = 100;
  getInstance(PVEManager).EnterGame(stageId);
  await arrival(NegotiationFightView);
}

async function end() {
  await arrival(PopViewFightEnd);
  await touch('点击任意位置继续');
  const result = await arrival(PVEStageOverView);
  await pass(1);
  result.OnReturn(false);
}

/** One whole fight, each frame of it drawn. */
async function watch() {
  await begin(stages[0].id);
  while (!getInstance(UIManager).getView(PopViewFightEnd)) {
    timed('frame', () => runFrame(33));
    await new Promise(requestAnimationFrame);
  }
  await end();
}

/** Each is skipped in its third attack. In the end the kept screens have had their time, and are gone. */
async function fights(count: number) {
  for (let i = 0; i < count; i++) {
    await begin(stages[i % stages.length].id);
    await pass(7);
    await touch('跳过');
    await end();
  }
  // Until it moves on, the pointer remembers the last verdict with whatever pictures that had loaded.
  pointer.leave();
  await pass(UIManager.ViewCachTime + 1);
  getInstance(UIManager).closeAllViews();
  await pass(1);
}

Object.assign(window, { enter, watch, fights });
