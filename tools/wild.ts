/**
 * Plays the whole game by chance, in Node and through the real hit test, and tells what no player should meet.
 *
 *     npm run wild -- [ACTIONS] [SEED]          without a number it stops after 35 s
 *     npm run wild -- replay FILE SEED          plays the steps of a finding again
 *     npm run wild -- shrink FILE SEED WORDS    drops steps while a finding with these words stays
 *
 * Rounds take the seeds SEED, SEED + 1 …; the same seed plays the same steps on the same code. Even seeds begin with a
 * new account, every third may use the panels for developers, and in every fourth files fail while the net is down.
 * Nothing is drawn, so faults of looks are for `npm run look` to find.
 */
import { runTool } from './runTool';
import { distinctCases, showCase, showCoverage } from './wild/report';
import { giveUp, linesOf, playRounds, preparePlayer } from './wild/rounds';
import { shrink } from './wild/shrink';

const usualActions = 12_000;
const usualTime = 35_000;

/** Each of these returns how many things it has found. */
async function roam(count?: string, firstSeed = '1') {
  const began = Date.now();
  const actions = Number(count ?? usualActions);
  const length = Math.min(5000, Math.max(2000, Math.ceil(actions / 6)));
  const rounds = await playRounds(
    Array.from({ length: Math.ceil(actions / length) }, (_, i) => ({
      seed: Number(firstSeed) + i,
      actions: Math.min(length, actions - i * length),
      until: count ? undefined : began + usualTime,
    })),
  );
  const cases = distinctCases(rounds);
  cases.forEach(showCase);
  showCoverage(rounds);
  const done = rounds.reduce((sum, round) => sum + round.actions, 0);
  console.log(`actions: ${done} in ${rounds.length} rounds, ${Math.round((Date.now() - began) / 1000)} s`);
  if (!cases.length && !rounds.some(round => round.entries)) giveUp('no role ever entered the game');
  return cases.length;
}

async function replay(file: string, seed = '1') {
  const [{ cases, screen = [] }] = await playRounds([{ replay: file, seed: Number(seed) }]);
  cases.forEach(showCase);
  console.log(`\nAt the end it shows: ${screen.join(' | ')}`);
  return cases.length;
}

async function shorten(file: string, seed = '1', words = '') {
  showCase(await shrink(linesOf(file), Number(seed), words));
  return 1;
}

const [first, second, ...rest] = process.argv.slice(2);
const command = first === 'replay' ? replay : first === 'shrink' ? shorten : null;
if (command ? !second : first && !/^[1-9]\d*$/.test(first)) giveUp('see the head of tools/wild.ts for its use');
if (!(await runTool('build'))) giveUp('the build failed');
await preparePlayer();
const found = await (command ? command(second, ...rest) : roam(first, second));
console.log(`findings: ${found}`);
process.exit(found ? 1 : 0);
