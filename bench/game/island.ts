/** The sea with eight ships under way, and the fight in which the roles walk. */
import { anchors } from '../../art/pictures/ParadiseLand/chart';
import { UIManager, views } from '../../src/Core/View/UIManager';
import { course, playFreeFight } from '../../src/dev/bossFreeFight';
import { cruise, putToSea } from '../../src/dev/paradiseLand';
import { pass } from '../../src/dev/play';
import { Sprite, Timers, Tween } from '../../src/engine';
import { ModelItem } from '../../src/Modules/Boss/item/ModelItem';
import { enter, frames, reportFrames, reportLeft, title } from '../../tools/bench/inside';

async function setSail() {
  const scene = await putToSea();
  cruise(scene);
  scene.sailTo({ x: anchors[3].x, y: 400 });
  return scene;
}

async function watch() {
  const sea = await setSail();
  await reportFrames('at sea', () => frames(200));
  sea.close();
  const room = await playFreeFight();
  await reportFrames('in a free fight', () => frames(course.friendRises));
  room.quit();
  room.close();
}

/** Both scenes are left in the middle of things, and released. */
async function visit(count: number) {
  for (let i = 0; i < count; i++) {
    for (const open of [setSail, playFreeFight]) {
      const scene = await open();
      await pass(3);
      await frames(1);
      scene.close();
      await pass(1);
      views().CleanData();
    }
  }
  await pass(UIManager.ViewCachTime + 1);
}

title('On paradise island');
await enter();
await visit(2);
await watch();
await visit(2);
// A notice to all players may show by the end.
await reportLeft('ten visits', { Sprite, Timers, Tween, ModelItem }, () => visit(10), 9);
