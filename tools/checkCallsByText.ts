/**
 * Text names a class only in the tables that join features, and while the class isn't built. The compiler checks each
 * name against the list that is written here and against `awaited.ts`; this keeps the latter honest.
 */
import { readFileSync } from 'node:fs';
import { posix } from 'node:path';
import type { ESTree } from 'rolldown/utils';
import { write } from './files';
import { nameOf, type Source, sourcePaths } from './sources';

/**
 * Two jobs meet here. makeClassList writes an interface that maps each name usable in text to the
 * type of its class. checkCallsByText works on parsed sources and returns a line for each fault:
 * it holds the awaited entries against the classes and words of the other files, and refuses
 * imports of the joining helpers outside the tables that may use them.
 */
const awaitedPath = 'src/Common/awaited.ts';

/** They alone may name a built class by text. */
const joiningTables = [
  'src/Project/',
  'src/Modules/Common/links.ts',
  'src/Modules/Common/startModules.ts',
  'src/Modules/GameSDK/adapters.ts',
  'src/Modules/Login/gmCommands.ts',
  'src/Modules/MainUI/destinations.ts',
  'src/Modules/MainUI/firstRequests.ts',
  'src/Modules/MainUI/redPoints.ts',
  'src/Modules/Player/dailyRefresh.ts',
  'src/Modules/UIUpPanel/menus.ts',
];

const fileName = (path: string) => posix.parse(path).name;

/** Tells the compiler which classes `addClasses` will know, and by which names. */
export function makeClassList() {
  // A class is listed only if its file has a capitalised name and exports a class or const of that
  // same name at the start of a line.
  const paths = sourcePaths().filter(
    path =>
      /^src\/(Core|Manager|Modules)\/(.*\/)?[A-Z]\w*\.ts$/.test(path) &&
      new RegExp(`^export (abstract class|class|const) ${fileName(path)}\\b`, 'm').test(readFileSync(path, 'utf8')),
  );
  const names = paths.map(fileName);
  const lines = paths.flatMap((path, i) => {
    const feature = path.match(/Modules\/(\w+)\//)?.[1];
    const isUnique = names.indexOf(names[i]) === names.lastIndexOf(names[i]);
    // A class Store in Modules/Mail gets the keys Store and Mail.Store. If another file is called
    // Store too, the short key goes to neither, and one outside Modules is then left with no key.
    const keys = [isUnique && names[i], feature && `${feature}.${names[i]}`].filter(Boolean);
    return keys.map(key => `  '${key}': typeof import('../../${path.slice('src/'.length, -3)}').${names[i]};\n`);
  });
  write('src/Project/generated/classes.ts', `export interface Classes {\n${lines.join('')}}\n`);
}

export function checkCallsByText(sources: Source[]): string[] {
  const list = sources.find(({ path }) => path === awaitedPath)!;
  // The list itself must stay out, or every entry would count as named by its own line.
  const others = sources.filter(source => source !== list && !source.path.startsWith('src/ui/'));
  return [...checkAwaited(list, others), ...others.flatMap(checkImports)];
}

function checkImports(source: Source): string[] {
  if (['src/Common/', 'src/dev/', ...joiningTables].some(start => source.path.startsWith(start))) return [];
  return source.body.flatMap(node =>
    node.type === 'ImportDeclaration' &&
    /^src\/(Project\/joins|Common\/classes)$/.test(source.resolve(node.source.value))
      ? `${source.place(node)}: only the tables that join features name a built class by text; import the class`
      : [],
  );
}

function checkAwaited(list: Source, sources: Source[]): string[] {
  const classes = new Map<string, { source: Source; node: ESTree.Class }>();
  for (const source of sources.filter(({ path }) => !path.startsWith('src/dev/'))) {
    for (const node of source.statements) {
      if (node.type !== 'ClassDeclaration') continue;
      const name = nameOf(node.id);
      // Of several classes with one name, the one in the file of that name wins, otherwise the
      // first. faultOf relies on this when it compares the file's name.
      if (!classes.has(name) || fileName(source.path) === name) classes.set(name, { source, node });
    }
  }
  const wordsByFile = sources.map(({ text }) => new Set(text.match(/\w+/g)));

  function faultOf(entry: string, before: string): string | null {
    const [name, member] = entry.split('.');
    const cls = classes.get(name);
    // Comparing with <= catches doubles as well. The first entry is compared with an empty text,
    // which comes before any name.
    if (entry <= before) return `belongs before ${before}, once: the list is sorted, capitals first`;
    if (cls && fileName(cls.source.path) !== name) {
      return `is named by text, so it needs a file of its own name; it lies in ${cls.source.place(cls.node)}`;
    }
    if (member && !cls) return `needs no line: as long as ${name} is awaited, so are all its members`;
    // Only members in the class's own body count, not inherited ones. An awaited member of a built
    // class passes on to the search for words.
    if (cls && (!member || cls.node.body.body.some(one => 'key' in one && nameOf(one.key) === member))) {
      return 'is built: take this line away, and the compiler shows the calls that become imports';
    }
    // For "Mail.open" one file must hold both words, though not side by side; a comment is enough.
    const isNamed = wordsByFile.some(words => words.has(name) && words.has(member ?? name));
    return isNamed ? null : 'is named nowhere: take this line away';
  }

  const entries = [...list.text.matchAll(/^ {2}'([\w.]+)',/gm)];
  return entries.flatMap(({ 1: entry, index }, i) => {
    const fault = faultOf(entry, entries[i - 1]?.[1] ?? '');
    return fault ? `${list.place({ start: index })}: ${entry} ${fault}` : [];
  });
}
