/** One round of the wild player, in a process of its own: a fresh game, played by chance or from a list of steps. */
import './chance';
import { readFileSync, writeFileSync } from 'node:fs';
import { GameServer } from '../../server/GameServer';
import { restore, store } from '../../server/keeping/state';
import { job } from './chance';
import { choose, opening } from './choices';
import { learn } from './curiosity';
import { findings, guarded, log, note, seen, state } from './diary';
import { forDevelopers, placeOf, type Target, targets, visibleTexts } from './eyes';
import { play, type Step } from './steps';
import { isSettled, loginView, realNow, server } from './world';

/**
 * What the last step left within reach. The next step aims at it, and it stays as it was when the
 * search for targets throws.
 */
let reachable: Target[] = [];
const screensOfRoles = new Set<string>();
const alsoAtLogin = /Login|Server|Alert|Loading|Opera/;

function checkLeftScreens() {
  const isAtLogin = !state.inGame && loginView() && isSettled();
  for (const screen of new Set(reachable.map(one => one.screen))) {
    // At the login, a screen is reported only if it has taken taps in the game before.
    if (state.inGame) screensOfRoles.add(screen);
    if (!isAtLogin || !screensOfRoles.has(screen) || alsoAtLogin.test(screen) || forDevelopers.test(screen)) continue;
    note('former role', `${screen} at the login`, `${screen} of the role before takes taps on the login screen`);
  }
}

/** For how many steps the same screens have taken taps. */
let stepsInPlace = 0;

async function take(step: Step): Promise<unknown> {
  const before = reachable;
  const result = await play(step, before);
  guarded(() => {
    reachable = targets();
  });
  stepsInPlace = placeOf(before) === placeOf(reachable) ? stepsInPlace + 1 : 0;
  learn(step, before, reachable);
  checkLeftScreens();
  // Whatever has been played, it must outlive a restart.
  if (log.length % 100 === 0) guarded(() => restore(new GameServer(), store(server)));
  return result;
}

async function roam(actions: number, until = Number.POSITIVE_INFINITY) {
  // The opening is played even when no actions are wanted. Its steps count towards them, as do the
  // searches for a way out, for play logs each one.
  for (const step of opening()) await take(step);
  for (let deadEnds = 0; log.length < actions && deadEnds < 3 && realNow() < until; ) {
    if (stepsInPlace < (reachable.length ? 80 : 15)) await take(choose(reachable));
    else {
      if (!(await take({ act: 'findWayOut' }))) {
        // Dead ends add up over the whole round: a way out found in between doesn't set them back,
        // and the third ends the loop.
        deadEnds++;
        await take({ act: 'leave', rest: 30 });
      }
      // Gives the place its full patience again, even when the same screens still take the taps.
      stepsInPlace = 0;
    }
  }
}

async function replay(file: string) {
  // One step as JSON on each line, the way play writes them. The last line break leaves an empty
  // line, which is skipped.
  for (const line of readFileSync(file, 'utf8').split('\n')) if (line) await take(JSON.parse(line));
}

try {
  await (job.replay ? replay(job.replay) : roam(job.actions ?? 0, job.until));
} catch (error) {
  // The console is being watched for the game's own errors.
  process.stderr.write(String((error as Error).stack));
  // No result file is written on this path; the exit code 2 tells it from a finished round, which
  // ends with 0.
  process.exit(2);
}

const { entries } = state;
const result = {
  actions: log.length,
  findings: [...findings.values()],
  coverage: seen,
  entries,
  screen: visibleTexts(),
};
// A Set would turn into {} in JSON, so the names are written as lists.
writeFileSync(
  job.resultFile,
  JSON.stringify(result, (_, value) => (value instanceof Set ? [...value] : value)),
);
process.exit(0);
