/** The part of the measurement that runs in the browser. */
import { getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { fightWith } from '../src/dev/officeSteps';
import { pass } from '../src/dev/play';
import { Sprite, Timers } from '../src/engine';
import { enterAsSample } from '../tests/entry';
import { closeOffice } from '../tests/orders/closeOffice';
import { frames } from '../tools/benchFrames';

let fight: Awaited<ReturnType<typeof fightWith>> | null;

async function enter() {
  await enterAsSample();
  await visit();
}

async function visit() {
  fight = await fightWith(26);
  fight.feed.start(3003);
  await pass(5);
}

/** Returns how much ran on after them. */
async function visits(count: number) {
  let running = 0;
  for (let i = 0; i < count; i++) {
    await visit();
    running += await leave();
  }
  return running;
}

async function leave() {
  const running = await closeOffice(fight!.screen);
  fight!.feed.stop();
  fight = null;
  // The screen is kept for a while, and then its pictures and skeletons.
  await pass(UIManager.ViewCachTime + 1);
  getInstance(UIManager).closeAllViews();
  await pass(70);
  return running.length;
}

Object.assign(window, { enter, visits, leave, frames, classes: { Sprite, Timers } });
