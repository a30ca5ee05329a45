/** The business contest: a full hall, a duel, and what ten visits leave. */

import { UIManager, views } from '../../src/Core/View/UIManager';
import { props } from '../../src/dev/busyCompetition';
import { type RoundPlan, watchDuel } from '../../src/dev/busyCompetitionDuel';
import { enterHall } from '../../src/dev/busyCompetitionHall';
import { pass } from '../../src/dev/play';
import { Sprite, Timers, Tween } from '../../src/engine';
import { contest } from '../../src/Modules/BusyCompetition/BusyCompetitionManager';
import { BusySkillExec } from '../../src/Modules/BusyCompetition/View/BusySkillExec';
import { enter, frames, reportFrames, reportLeft, title } from '../../tools/bench/inside';

const round: RoundPlan = {
  mine: [props.dog, props.drink],
  theirs: [props.banana, props.warSong],
  hp: [900, 700, 500].map(hp => [hp, hp]),
};

const stroll = () => enterHall({ others: 10 }).then(() => pass(3));

/** From the second round on, all items show at once. */
const fight = () => watchDuel([round, round], 10).then(() => pass(0.3));

/** Each duel is left in the middle of its shows, and the screen released. */
async function visit(count: number) {
  for (let i = 0; i < count; i++) {
    await stroll();
    await fight();
    await frames(1);
    contest().QuitFight();
    await pass(1);
    views().CleanData();
  }
  await pass(UIManager.ViewCachTime + 1);
}

title('In the business contest');
await enter();
await stroll();
await reportFrames('with eleven players in the hall', () => frames(200));
await fight();
await reportFrames('of a round with four items', () => frames(200));
await visit(2);
// A notice to all players may show by the end.
await reportLeft('ten visits', { Sprite, Timers, Tween, BusySkillExec }, () => visit(10), 9);
