/** Bundles the wild player and plays its rounds, each in a process of its own. */
import { execFileSync, spawn } from 'node:child_process';
import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import type { Briefing, Finding, Job, Result } from '../../tests/wild/job';
import { bundle } from '../bundle.mjs';
import { filesIn, write } from '../files';
import { gameFolder } from '../gameFolder';
import { located } from '../located.mjs';

export const home = '.build/wild';
export const atOnce = Number(process.env.CORES) || availableParallelism();
/** A round that makes no step for so long hangs. */
const patience = 40_000;
const folder = `${home}/${process.pid}`;

/** A finding, with all that is needed to meet it again. */
export interface Case extends Finding {
  key: string;
  seed: number;
  steps: string[];
}
export type Round = Omit<Result, 'findings'> & { job: Job; cases: Case[] };

export const read = (file: string) => readFileSync(file, 'utf8');
export const linesOf = (file: string) => (existsSync(file) ? read(file).split('\n').filter(Boolean) : []);

export function giveUp(reason: string): never {
  console.log(`The wild player could not play: ${reason}`);
  process.exit(2);
}

/** What the first group of a pattern finds in the features' code. */
export function inSources(pattern: RegExp): string[] {
  const sources = filesIn('src/Modules').filter(file => !file.includes('generated'));
  return [...new Set(sources.flatMap(file => [...read(file).matchAll(pattern)].map(match => match[1])))];
}

let scratchFiles = 0;

/** Makes a file that is deleted when this run ends. */
export function scratch(contents?: string): string {
  const file = `${folder}/${scratchFiles++}`;
  if (contents !== undefined) write(file, contents);
  return file;
}

let knowledge: Pick<Briefing, 'wanted' | 'wordsFile'>;

export async function preparePlayer() {
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  const names = { entryFileNames: '[name].mjs', chunkFileNames: '[name].mjs' };
  await bundle(['tests/wild/round.ts', 'tests/wild/previews.ts'], { dir: folder, ...names, sourcemap: true });
  const writings = [...['src', 'layouts', 'server'].flatMap(filesIn), `${gameFolder()}/ServerList.json`].map(read);
  const wordsFile = scratch(writings.join().replace(/\P{Script=Han}+/gu, ' '));
  knowledge = { wanted: inSources(/ProtoId\.(m_\w+_toc)/g), wordsFile };
}

export const previewNames = () => String(execFileSync(process.execPath, [`${folder}/previews.mjs`])).split('\n');

/** Each step leaves much garbage, which a larger space collects more seldom, and only on the core of its own round. */
const thrifty = ['--min-semi-space-size=32', '--max-semi-space-size=32', '--single-threaded-gc'];

/** Returns why the process ended early, if it did. */
async function run(briefing: Briefing): Promise<string> {
  const env = { ...process.env, TZ: 'Asia/Shanghai' };
  const child = spawn(process.execPath, [...thrifty, `${folder}/round.mjs`, JSON.stringify(briefing)], {
    env,
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  let errors = '';
  child.stderr.on('data', data => {
    errors += data;
  });
  const started = Date.now();
  const lastStep = () => statSync(briefing.stepsFile, { throwIfNoEntry: false })?.mtimeMs ?? started;
  const watch = setInterval(() => Date.now() - lastStep() > patience && child.kill('SIGKILL'), 1000);
  await new Promise(done => child.on('close', done));
  clearInterval(watch);
  return child.killed ? `no step for ${patience / 1000} s` : `the process ended: ${located(errors).slice(0, 600)}`;
}

function hang(steps: string[], text: string): Result {
  const { on = '' } = JSON.parse(steps[steps.length - 1]);
  const finding = { kind: 'hang', id: on, text, stack: '', count: 1, step: steps.length, last: steps.slice(-15) };
  return { actions: steps.length, findings: [finding] };
}

async function playRound(job: Job): Promise<Round> {
  const [stepsFile, resultFile] = [scratch(), scratch()];
  const ending = await run({ ...job, ...knowledge, stepsFile, resultFile });
  const steps = linesOf(stepsFile);
  const hasEnded = existsSync(resultFile);
  if (!hasEnded && !steps.length) giveUp(ending);
  const { findings, ...rest }: Result = hasEnded ? JSON.parse(read(resultFile)) : hang(steps, ending);
  const cases = findings.map(one => ({
    ...one,
    key: `${one.kind}: ${located(one.id).trim()}`,
    seed: job.seed,
    steps: steps.slice(0, one.step),
  }));
  for (const file of [stepsFile, resultFile]) rmSync(file, { force: true });
  return { ...rest, job, cases };
}

/** A few at once, in order. Those whose time is up before they begin are left out. */
export async function playRounds(jobs: Iterable<Job>, onEnd?: (round: Round) => void): Promise<Round[]> {
  const rounds: Round[] = [];
  const waiting = [...jobs].entries();
  const work = async () => {
    for (const [index, job] of waiting) {
      if (job.until && Date.now() > job.until) continue;
      rounds[index] = await playRound(job);
      onEnd?.(rounds[index]);
    }
  };
  await Promise.all(Array.from({ length: atOnce }, work));
  return rounds.filter(Boolean);
}
