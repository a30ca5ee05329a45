/** An order fight with all employees: its frames, what runs on after the close, and what five visits leave. */
import { UIManager, views } from '../../src/Core/View/UIManager';
import { fightWith } from '../../src/dev/orderOfficeSteps';
import { pass } from '../../src/dev/play';
import { Sprite, Timers } from '../../src/engine';
import { closeOffice } from '../../tests/order/closeOffice';
import { enter, frames, reportFrames, reportLeft, row, title } from '../../tools/bench/inside';

let running = 0;

async function visit(work: () => Promise<unknown>) {
  const { screen, feed } = await fightWith(26);
  feed.start(3003);
  await pass(5);
  await work();
  running += (await closeOffice(screen)).length;
  feed.stop();
  // The screen is kept for a while, and then its pictures and skeletons.
  await pass(UIManager.ViewCachTime + 1);
  views().closeAllViews();
  await pass(70);
}

title('In an order fight');
await enter();
await visit(async () => {
  await frames(150);
  await reportFrames('with 26 employees and the arm', () => frames(300));
});
await reportLeft('five visits', { Sprite, Timers }, async () => {
  for (let i = 0; i < 5; i++) await visit(() => frames(1));
});
row('timers, tweens and figures that ran on after a close', running, '', { most: 0 });
