/** The part of the measurement that runs in the browser. */
import { getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { contest, props } from '../src/dev/busyCompetition';
import { type RoundPlan, watchDuel } from '../src/dev/duel';
import { enterHall } from '../src/dev/hall';
import { Sprite, Timers, Tween } from '../src/engine';
import { BusySkillExec } from '../src/Modules/BusyCompetition/View/BusySkillExec';
import { enterAsSample } from '../tests/entry';
import { pass } from '../tests/game';
import { frames } from '../tools/benchFrames';

const round: RoundPlan = {
  mine: [props.dog, props.drink],
  theirs: [props.banana, props.warSong],
  hp: [900, 700, 500].map(hp => [hp, hp]),
};

async function enter() {
  await enterAsSample();
  await pass(5);
  Object.assign(window, { classes: { Sprite, Timers, Tween, BusySkillExec } });
}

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
    getInstance(UIManager).CleanData();
  }
  await pass(UIManager.ViewCachTime + 1);
}

Object.assign(window, { enter, stroll, fight, frames, visit });
