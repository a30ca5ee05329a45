/** Tells what the wild player has found, and how far it has come. */
import type { Coverage } from '../../tests/wild/job';
import { filesIn, write } from '../files';
import { type Case, home, inSources, located, type Round } from './rounds';

export function showCase(one: Case) {
  const file = `${home}/${one.seed}-${one.step}.steps`;
  write(file, `${one.steps.join('\n')}\n`);
  const circumstances = [
    `${one.count} times; seed ${one.seed}, step ${one.step}`,
    one.usedDeveloperPanel && 'a panel for developers had been used',
    one.filesFailed && 'files had been made to fail',
  ];
  const frames = located(one.stack)
    .split('\n')
    .filter(line => line && !/tests\/wild|Utils\/Debug|node:/.test(line));
  console.log(`\n${one.key}\n  ${one.text}\n  ${circumstances.filter(Boolean).join('; ')}`);
  for (const line of frames.slice(0, 6)) console.log(line);
  for (const line of one.last) console.log(`      > ${line}`);
  console.log(`  again: npm run wild -- replay ${file} ${one.seed}`);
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

const without = (list: string[], others: string[]) => list.filter(one => !others.includes(one));
const some = (list: string[]) => `${list.slice(0, 40).join(' ') || 'none'}${list.length > 40 ? ' …' : ''}`;

export function showCoverage(rounds: Round[]) {
  const seen = (name: keyof Coverage) => [...new Set(rounds.flatMap(round => round.coverage?.[name] ?? []))].sort();
  const layouts = filesIn('layouts').flatMap(file => /^layouts\/([A-Z]\w*\/[\w-]+)\.tsx$/.exec(file)?.[1] ?? []);
  const classes = inSources(/^export class (\w+)\s+extends\s+(?:\w+\()?ui\./gm);
  const lists = {
    layoutsNeverShown: without(layouts, seen('layouts')),
    classesNeverShown: without(classes, seen('classes')),
    targetsNeverTouched: without(seen('offered'), seen('tapped')),
    requestsSent: seen('requests'),
    repliesThatNoCodeHandles: seen('unheard'),
    targetsOfClosedFeatures: seen('closed'),
  };
  write(`${home}/coverage.json`, JSON.stringify(lists, null, 1));
  console.log(`
screens never shown: ${some(lists.classesNeverShown)}
replies that no code handles: ${some(lists.repliesThatNoCodeHandles)}
all lists: ${home}/coverage.json

screens shown: ${classes.length - lists.classesNeverShown.length} of ${classes.length}
targets touched: ${seen('tapped').length} of ${seen('offered').length}; ${seen('closed').length} lead to closed features
lessons met: ${some(seen('lessons'))}
kinds of requests sent: ${lists.requestsSent.length}`);
}
