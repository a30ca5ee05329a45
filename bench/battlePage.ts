/** The part of the measurement that runs in the browser. */
import { contestSlot, openWall } from '../src/dev/battles';
import { enterAsSample } from '../tests/entry';
import { frames } from '../tools/benchFrames';

async function enter() {
  await enterAsSample();
  await openWall();
  await contestSlot('新秀橱窗');
}

Object.assign(window, { enter, frames });
