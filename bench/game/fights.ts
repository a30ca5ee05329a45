/** A stage's fight, and what fifty fights leave behind. */
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { UIManager, views } from '../../src/Core/View/UIManager';
import { pass, see, touch } from '../../src/dev/play';
import { pointer, Sprite, Timers } from '../../src/engine';
import { pixi } from '../../src/engine/testing';
import { NegotiationFightView } from '../../src/Modules/CardFight/NegotiationFight/NegotiationFightView';
import { PopViewFightEnd } from '../../src/Modules/CardFight/View/PopViewFightEnd';
import { PVEManager } from '../../src/Modules/PVE/PVEManager';
import { PVEStageOverView } from '../../src/Modules/PVE/View/PVEStageOverView';
import { checkpoint } from '../../tables/stages';
import { enter, frame, reportFrames, reportLeft, title } from '../../tools/bench/inside';

/** Ten opponents, of whom the last two win. */
const stages = checkpoint.filter(({ characterID }) => characterID).slice(2);

async function begin(role: Role, stageId: number) {
  role.energy = 100;
  getInstance(PVEManager).EnterGame(stageId);
  await see(NegotiationFightView);
}

async function end() {
  await see(PopViewFightEnd);
  await touch('点击任意位置继续');
  const result = await see(PVEStageOverView);
  await pass(1);
  result.OnReturn(false);
}

/** Each is skipped in its third attack. In the end the kept screens have had their time, and are gone. */
async function fights(role: Role, count: number) {
  for (let i = 0; i < count; i++) {
    await begin(role, stages[i % stages.length].id);
    await pass(7);
    await touch('跳过');
    await end();
  }
  // Until it moves on, the pointer remembers the last verdict with whatever pictures that had loaded.
  pointer.leave();
  await pass(UIManager.ViewCachTime + 1);
  views().closeAllViews();
  await pass(1);
}

title('In a fight');
const { role } = await enter(sample => {
  sample.base.level = 60;
  for (const { id } of checkpoint) sample.stars[id] = 3;
});
await fights(role, 10);
await begin(role, stages[0].id);
await reportFrames('of a whole fight', async () => {
  while (!views().getView(PopViewFightEnd)) await frame();
});
await end();
await fights(role, 10);
await reportLeft('fifty fights', { Sprite, Timers, ImageSource: pixi.ImageSource }, () => fights(role, 50));
