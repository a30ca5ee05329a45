/** A popularity battle with two crowds, skills and buffs. */
import { contestSlot, openWall } from '../../src/dev/battleSteps';
import { enter, frames, reportFrames, title } from '../../tools/bench/inside';

title('In a battle');
await enter();
await openWall();
await contestSlot('新秀橱窗');
// The first seconds load the gifts and the first banner.
await frames(330);
await reportFrames('with two crowds, skills and buffs', () => frames(300));
