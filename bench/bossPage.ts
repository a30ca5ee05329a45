/** The part of the measurement that runs in the browser. */
import { getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { moments, playFight } from '../src/dev/bossFight';
import { Sequence, Sprite, Timers, Tween } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { BossManager } from '../src/Modules/Boss/BossManager';
import { ModelItem } from '../src/Modules/Boss/item/ModelItem';
import { SceneMain } from '../src/Modules/MainUI/View/SceneMain';
import { enterAsSample } from '../tests/entry';
import { pass, until } from '../tests/game';
import { timed } from '../tools/benchMarks';

async function enter() {
  await enterAsSample();
  await until(() => SceneMain.instance?.displayed, 300);
  await pass(5);
  Object.assign(window, { classes: { Sprite, Timers, Tween, Sequence, ModelItem } });
}

/** From the arrival of the fourth to the fall of the boss, each frame drawn. */
async function watch() {
  const { fight, scene } = await playFight();
  await pass(moments.latecomer);
  while (!fight.getBoss().isDead) {
    timed('frame', () => runFrame(33));
    await new Promise(requestAnimationFrame);
  }
  scene.close();
}

async function hideInDrops(count: number) {
  for (let seed = 1; seed <= count; seed++) {
    const { scene } = await playFight({ seed });
    await until(() => scene.itemNode.children.length, 300);
    await pass(seed % 3);
    runFrame(33);
    scene.close();
  }
  getInstance(BossManager).toIdleState();
  await pass(UIManager.ViewCachTime + 1);
  getInstance(UIManager).closeAllViews();
  await pass(1);
}

Object.assign(window, { enter, watch, hideInDrops });
