/** The part of the measurement that runs in the browser. */
import { contestSlot, openWall } from '../src/dev/battles';
import { runFrame } from '../src/engine/clock';
import { enterAsSample } from '../tests/entry';
import { timed } from '../tools/benchMarks';

async function enter() {
  await enterAsSample();
  await openWall();
  await contestSlot('新秀橱窗');
}

async function frames(count: number) {
  for (let i = 0; i < count; i++) {
    timed('frame', () => runFrame(33));
    await new Promise(requestAnimationFrame);
  }
}

Object.assign(window, { enter, frames });
