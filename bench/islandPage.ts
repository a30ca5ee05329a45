/** The part of the measurement that runs in the browser. */
import { anchors } from '../art/pictures/ParadiseLand/chart';
import { getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { course, playFreeFight } from '../src/dev/freeFight';
import { cruise, putToSea } from '../src/dev/island';
import { Sprite, Timers, Tween } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { ModelItem } from '../src/Modules/Boss/item/ModelItem';
import { SceneMain } from '../src/Modules/MainUI/View/SceneMain';
import { enterAsSample } from '../tests/entry';
import { pass, until } from '../tests/game';
import { timed } from '../tools/benchMarks';

async function enter() {
  await enterAsSample();
  await until(() => SceneMain.instance?.displayed, 300);
  await pass(5);
  // Classes of a module are not global; here code evaluated in the page finds them by name.
  Object.assign(window, { classes: { Sprite, Timers, Tween, ModelItem } });
}

async function setSail() {
  const scene = await putToSea();
  cruise(scene);
  scene.sailTo({ x: anchors[3].x, y: 400 });
  return scene;
}

async function draw(name: string, frames: number) {
  for (let i = 0; i < frames; i++) {
    // Only the script of the frame is timed; the wait for the browser's next frame stays outside.
    // Each call moves the game on by 33 ms, so 200 frames are 6.6 seconds of play.
    timed(name, () => runFrame(33));
    await new Promise(requestAnimationFrame);
  }
}

async function watch() {
  const sea = await setSail();
  // The caller in bench/island.ts reads the times by this name and by the one used for the fight,
  // so they must change together.
  await draw('sailing', 200);
  sea.close();
  const room = await playFreeFight();
  await draw('fighting', course.friendRises);
  room.quit();
  room.close();
}

/** Both scenes are left in the middle of things, and released. */
async function visit(count: number) {
  for (let i = 0; i < count; i++) {
    // Each round opens both scenes, one after the other: visit(10) makes twenty openings.
    for (const open of [setSail, playFreeFight]) {
      const scene = await open();
      await pass(3);
      runFrame(33);
      scene.close();
      await pass(1);
      getInstance(UIManager).CleanData();
    }
  }
  // Waits one second longer than views are kept, so that a count taken afterwards does not include
  // them.
  await pass(UIManager.ViewCachTime + 1);
}

Object.assign(window, { enter, watch, visit });
