/**
 * Plays the whole game by chance, in Node and through the real hit test, and tells what no player should meet.
 *
 *     npm run wild -- [ACTIONS] [SEED]          without a number it stops after 35 s; "10min" stops after ten minutes
 *     npm run wild -- replay FILE SEED          plays the steps of a finding again
 *     npm run wild -- shrink FILE SEED WORDS    drops steps while a finding with these words stays
 *
 * Rounds take the seeds SEED, SEED + 1 …; the same command plays the same steps on the same code. A seed has one round
 * from the login, at any time of the week, and some short ones from the states of previews. Even seeds begin with a new
 * account, odd ones with the sample role, and three in five raise it to some level first. Every third may use the panels
 * for developers, and in every fourth files fail while the net is down. It takes all cores, or as many as CORES says.
 * Nothing is drawn, so faults of looks are for `npm run look` to find.
 */
import { runTool } from './runTool';
import { showCoverage } from './wild/coverage';
import { plan } from './wild/plan';
import { distinctCases, showCase, showNews, showTally } from './wild/report';
import { atOnce, giveUp, linesOf, playRounds, preparePlayer, previewNames } from './wild/rounds';
import { shrink } from './wild/shrink';

const usual = { actions: 24_000, minutes: 35 / 60 };
const endless = 100_000_000;

/** Each of these returns how many things it has found. */
async function roam(extent?: string, firstSeed = '1') {
  const began = Date.now();
  const byTime = extent?.endsWith('min');
  const minutes = extent ? byTime && Number.parseInt(extent, 10) : usual.minutes;
  const until = minutes ? began + minutes * 60_000 : undefined;
  const jobs = [...plan(byTime ? endless : Number(extent ?? usual.actions), Number(firstSeed), previewNames())];
  const rounds = await playRounds(
    jobs.map(job => ({ ...job, until })),
    showNews,
  );
  showTally(rounds);
  showCoverage(rounds);
  const done = rounds.reduce((sum, round) => sum + round.actions, 0);
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`actions: ${done} in ${rounds.length} rounds, ${seconds} s on ${atOnce} cores`);
  const found = distinctCases(rounds).length;
  if (!found && !rounds.some(round => round.entries)) giveUp('no role ever entered the game');
  return found;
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
if (command ? !second : first && !/^[1-9]\d*(min)?$/.test(first)) giveUp('see the head of tools/wild.ts for its use');
if (!(await runTool('build'))) giveUp('the build failed');
await preparePlayer();
const found = await (command ? command(second, ...rest) : roam(first, second));
console.log(`findings: ${found}`);
process.exit(found ? 1 : 0);
