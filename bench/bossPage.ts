/** The part of the measurement that runs in the browser. */
import { getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { openHall } from '../src/dev/ballroom';
import { admit, guest, ownRole } from '../src/dev/banquet';
import { moments, playFight } from '../src/dev/bossFight';
import { Sequence, Sprite, Timers, Tween } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { BossManager } from '../src/Modules/Boss/BossManager';
import { ModelItem } from '../src/Modules/Boss/item/ModelItem';
import { SceneMain } from '../src/Modules/MainUI/View/SceneMain';
import { enterAsSample } from '../tests/entry';
import { pass, until } from '../tests/game';
import { timed } from '../tools/benchMarks';

/**
 * Offers four calls to the driving script, which has to await enter first: it brings up the main
 * scene and publishes the classes whose living objects get counted. stroll and watch step the game
 * by hand and time each step under a label of their own. hideInDrops times nothing, and plays
 * fights only to close their scenes early.
 */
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

/** Across a hall with thirty guests, the room scrolling along. */
async function stroll() {
  admit(101, [ownRole(), ...Array.from({ length: 30 }, (_, n) => guest(n, { beauty_id: n % 3 }))]);
  const hall = await openHall();
  await pass(1);
  hall.floor.playerTo(0, 0);
  for (let i = 0; i < 150; i++) {
    timed('walking', () => runFrame(33));
    await new Promise(requestAnimationFrame);
  }
  hall.close();
}

async function hideInDrops(count: number) {
  for (let seed = 1; seed <= count; seed++) {
    const { scene } = await playFight({ seed });
    await until(() => scene.itemNode.children.length, 300);
    // Seeds 1, 2 and 3 wait 1, 2 and 0, so the scenes close at different points after itemNode has
    // its first child.
    await pass(seed % 3);
    runFrame(33);
    scene.close();
  }
  getInstance(BossManager).toIdleState();
  // Closed views may be kept for ViewCachTime; waiting past it keeps them out of a count that
  // follows.
  await pass(UIManager.ViewCachTime + 1);
  getInstance(UIManager).closeAllViews();
  await pass(1);
}

Object.assign(window, { enter, stroll, watch, hideInDrops });
