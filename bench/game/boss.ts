/** A hall with thirty guests, a full boss fight, and what fights leave behind that are closed while drops fly. */
import { UIManager, views } from '../../src/Core/View/UIManager';
import { openHall } from '../../src/dev/bossBallroom';
import { admit, guest, ownRole } from '../../src/dev/bossBanquet';
import { moments, playFight } from '../../src/dev/bossFight';
import { pass, until } from '../../src/dev/play';
import { Sequence, Sprite, Timers, Tween } from '../../src/engine';
import { banquets } from '../../src/Modules/Boss/BossManager';
import { ModelItem } from '../../src/Modules/Boss/item/ModelItem';
import { enter, frame, frames, reportFrames, reportLeft, title } from '../../tools/bench/inside';

/** Across the hall, the room scrolling along. */
async function stroll() {
  admit(101, [ownRole(), ...Array.from({ length: 30 }, (_, n) => guest(n, { beauty_id: n % 3 }))]);
  const hall = await openHall();
  await pass(1);
  hall.floor.playerTo(0, 0);
  await reportFrames('of a walk through a hall with thirty guests', () => frames(150));
  hall.close();
}

/** From the arrival of the fourth to the fall of the boss. */
async function watch() {
  const { fight, scene } = await playFight();
  await pass(moments.latecomer);
  await reportFrames('of a boss fight of four', async () => {
    while (!fight.getBoss().isDead) await frame();
  });
  scene.close();
}

async function hideInDrops(count: number) {
  for (let seed = 1; seed <= count; seed++) {
    const { scene } = await playFight({ seed });
    await until(() => scene.itemNode.children.length, 300);
    await pass(seed % 3);
    await frame();
    scene.close();
  }
  banquets().toIdleState();
  await pass(UIManager.ViewCachTime + 1);
  views().closeAllViews();
  await pass(1);
}

title('At a banquet');
await enter();
await stroll();
await hideInDrops(3);
await watch();
await hideInDrops(3);
await reportLeft('ten fights hidden in their drops', { Sprite, Timers, Tween, Sequence, ModelItem }, () =>
  hideInDrops(10),
);
