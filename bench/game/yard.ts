/** The factory yard with every factory at work. */
import { openYard, produce } from '../../src/dev/productsSteps';
import { enter, frames, reportFrames, title } from '../../tools/bench/inside';

title('In the factory yard');
await enter();
produce(2002, 0.5);
await openYard(5);
await frames(120);
await reportFrames('with four factories of the largest size', () => frames(300));
