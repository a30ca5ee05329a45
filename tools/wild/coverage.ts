/** Tells how far the wild player has come. */
import type { Coverage } from '../../tests/wild/job';
import { filesIn, write } from '../files';
import { dormantEntries, isMeantBy, type Screen } from './dormant';
import { home, inSources, type Round, read } from './rounds';

/** Every class that is made from a layout, by itself or through others: screens, and the pages and cells in them. */
export function screenClasses(): Screen[] {
  const classes = filesIn('src/Modules').flatMap(file =>
    [...read(file).matchAll(/^(?:export )?(?:abstract )?class (\w+)(?:<.*>)?\s+extends\s+(?:\w+\()*(ui\.|\w+)/gm)].map(
      ([, name, base]) => ({ name, base, file }),
    ),
  );
  const hasLayout = (base: string): boolean =>
    base === 'ui.' || classes.some(one => one.name === base && hasLayout(one.base));
  return classes.filter(({ base }) => hasLayout(base));
}

const seenIn = (rounds: Round[], kind: keyof Coverage) =>
  [...new Set(rounds.flatMap(round => round.coverage?.[kind] ?? []))].sort();
const without = (list: string[], others: string[]) => list.filter(one => !others.includes(one));
const named = (list: string[]) => (list.length ? `${list.length}: ${list.join(' ')}` : '0');

export function showCoverage(rounds: Round[]) {
  const seen = (kind: keyof Coverage) => seenIn(rounds, kind);
  const played = rounds.filter(({ job }) => !job.preview);
  const all = screenClasses();
  const dormant = all.filter(one => dormantEntries.some(entry => isMeantBy(entry, one))).map(one => one.name);
  const live = without(
    all.map(one => one.name),
    dormant,
  );
  const notPlayed = without(live, seenIn(played, 'classes'));
  const lists = {
    neverReached: without(live, seen('classes')),
    reachedFromPreviewsOnly: notPlayed.filter(name => seen('classes').includes(name)),
    dormantNeverShown: without(dormant, seen('classes')),
    dormantYetReached: seenIn(played, 'classesWithoutCommands').filter(name => dormant.includes(name)),
    targetsNeverTouched: without(seen('offered'), seen('tapped')),
    requestsNeverSent: without(inSources(/new (?:proto\.)?(m_\w+_tos)\b/g), seen('requests')),
    repliesThatNoCodeHandles: seen('unheard'),
    targetsOfClosedFeatures: seen('closed'),
  };
  write(`${home}/coverage.json`, JSON.stringify(lists, null, 1));
  console.log(`
screens that a player can reach: ${live.length}
  reached from the login: ${live.length - notPlayed.length}
  only in rounds that began at a preview: ${named(lists.reachedFromPreviewsOnly)}
  never reached: ${named(lists.neverReached)}
screens that no player can reach (tools/wild/dormant.ts): ${dormant.length}
  shown by previews or panels for developers: ${dormant.length - lists.dormantNeverShown.length}
  reached by playing after all: ${named(lists.dormantYetReached)}

targets touched: ${seen('tapped').length} of ${seen('offered').length}; ${seen('closed').length} lead to closed features
lessons met: ${named(seen('lessons'))}
kinds of requests sent: ${seen('requests').length}; never sent: ${named(lists.requestsNeverSent)}
replies that no code handles: ${named(lists.repliesThatNoCodeHandles)}
all lists: ${home}/coverage.json
`);
}
