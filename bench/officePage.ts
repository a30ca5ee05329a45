/** The part of the measurement that runs in the browser. */
import { fightWith } from '../src/dev/officeSteps';
import { pass } from '../src/dev/play';
import type { PanelOrderProduct } from '../src/Modules/Order/View/PanelOrderProduct';
import { enterAsSample } from '../tests/entry';
import { closeOffice } from '../tests/orders/closeOffice';
import { frames } from '../tools/benchFrames';

let screen: PanelOrderProduct;

async function enter() {
  await enterAsSample();
  await visit();
}

async function visit() {
  const fight = await fightWith(26);
  screen = fight.screen;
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
  const running = await closeOffice(screen);
  // Until pictures and skeletons that nobody shows are freed.
  await pass(70);
  return running.length;
}

Object.assign(window, { enter, visits, leave, frames });
