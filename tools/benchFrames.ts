import { runFrame } from '../src/engine/clock';
import { timed } from './benchMarks';

/** In the browser: runs frames of the game, each timed as "frame". */
export async function frames(count: number) {
  for (let i = 0; i < count; i++) {
    timed('frame', () => runFrame(33));
    await new Promise(requestAnimationFrame);
  }
}
