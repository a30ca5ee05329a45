/** The part of the measurement that runs in the browser. */
import { formTeam } from '../server/areas/team';
import { enterContest, openContests } from '../src/dev/contests';
import { touch } from '../src/dev/play';
import type { PanelMatchBattle } from '../src/Modules/Match/View/PanelMatchBattle';
import { enterAsSample } from '../tests/entry';
import { frames } from '../tools/benchFrames';

/**
 * Brings the player's team into a contest and keeps its screen in a shared variable, where
 * useSkills finds the icons it touches; enter therefore has to finish first. The frames come from
 * the shared bench tool.
 */
let screen: PanelMatchBattle;

async function enter() {
  await enterAsSample(role => formTeam(role, role.id, 10002));
  await openContests('特别赛');
  screen = await enterContest();
}

async function useSkills() {
  await touch(screen.skillIcon1);
  await touch(screen.skillIcon2);
}

Object.assign(window, { enter, useSkills, frames });
