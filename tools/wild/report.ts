/** Tells what the wild player has found. */
import { hash, write } from '../files';
import { located } from '../located.mjs';
import { type Case, home, type Round } from './rounds';

/** Keeps the steps of a finding, and returns the command that plays them. */
function again({ steps, seed }: Case): string {
  const text = `${steps.join('\n')}\n`;
  const file = `${home}/${seed}-${hash(text).slice(0, 6)}.steps`;
  write(file, text);
  return `again: npm run wild -- replay ${file} ${seed}`;
}

export function showCase(one: Case) {
  const circumstances = [
    `${one.count} times; seed ${one.seed}, step ${one.step}, from ${one.steps[0]}`,
    one.usedDeveloperPanel && 'a panel for developers had been used',
    one.filesFailed && 'files had been made to fail',
  ];
  const frames = located(one.stack)
    .split('\n')
    .filter(line => line && !/tests\/wild|Utils\/Debug|node:/.test(line));
  console.log(`\n${one.key}\n  ${one.text}\n  ${circumstances.filter(Boolean).join('; ')}`);
  for (const line of frames.slice(0, 6)) console.log(line);
  for (const line of one.last) console.log(`      > ${line}`);
  console.log(`  ${again(one)}`);
}

/** Of equal findings, the one that asks least of the player stands for all. */
export function distinctCases(rounds: Round[]): Case[] {
  const effort = (one: Case) => one.step + (one.usedDeveloperPanel ? 1e6 : 0) + (one.filesFailed ? 1e6 : 0);
  const cases = new Map<string, Case>();
  for (const one of rounds.flatMap(round => round.cases).sort((a, b) => effort(a) - effort(b))) {
    const first = cases.get(one.key);
    if (first) first.count += one.count;
    else cases.set(one.key, one);
  }
  return [...cases.values()].sort((a, b) => a.key.localeCompare(b.key));
}

const told = new Set<string>();

/** A long run tells each finding when it first meets it. */
export function showNews({ cases }: Round) {
  for (const one of cases) {
    if (!told.has(one.key)) showCase(one);
    told.add(one.key);
  }
}

export function showTally(rounds: Round[]) {
  for (const one of distinctCases(rounds)) console.log(`\n${one.count} times ${one.key}\n  ${again(one)}`);
}
