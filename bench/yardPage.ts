/** The part of the measurement that runs in the browser. */
import { openYard, produce } from '../src/dev/yardSteps';
import { enterAsSample } from '../tests/entry';
import { frames } from '../tools/benchFrames';

async function enter() {
  await enterAsSample();
  produce(2002, 0.5);
  await openYard(5);
}

Object.assign(window, { enter, frames });
