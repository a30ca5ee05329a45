/** Whether all that belongs to a module is found by its name, or by the README's table of modules. */
import { readdirSync, readFileSync } from 'node:fs';

/** What belongs to no module, or to several. */
const shared: Record<string, string[]> = {
  'src/dev': ['entry', 'gallery', 'play', 'preview', 'previews'],
  'src/dev/previews': ['Cells', 'Kit', 'Shader'],
  'art/pictures': ['Cast', 'Effects', 'Fonts', 'Selling', 'Shader'],
  tests: ['core', 'engine', 'hosts', 'previews', 'road', 'scenarios', 'server', 'types', 'views', 'wild'],
  tables: ['index', 'lessons', 'make', 'road', 'settings', 'texts'],
  'server/areas': ['records'],
};
/** They have no table and no server area, and their names say what they are. */
const plainModules = 'Common Config GameSDK GM ItemCompound Net Scene ServerDebug Sound TipAlert'.split(' ');

/** Of files and folders, without endings; in tests/ of folders only. */
const namesIn = (folder: string) =>
  readdirSync(folder, { withFileTypes: true })
    .filter(entry => folder !== 'tests' || entry.isDirectory())
    .map(({ name }) => name.split('.')[0]);

/** "GuildStore" and "guildStore" are of Guild, "Cardigan" is not of Card. */
function isOf(module: string, name: string) {
  const inSmall = module.replace(/^[A-Z]+(?![a-z])|^[A-Z]/, start => start.toLowerCase());
  return [module, inSmall].some(start => name.startsWith(start) && !/^[a-z]/.test(name.slice(start.length)));
}

/** "cards" is of Card. */
const isNamedAfter = (module: string, table: string) => isOf(module, table.replace(/s$/, ''));

/** The README's rows, such as: | `WebCast` | the live room | `live…` | */
function rowsOf(readme: string) {
  const section = readme.split(/^## /m).find(text => text.startsWith('Modules\n')) ?? '';
  return [...section.matchAll(/^\| `(\w+)` .*\|(.*)\|$/gm)].map(([, module, words]) => ({
    module,
    words: [...words.matchAll(/`(.+?)`/g)].map(([, word]) => word),
  }));
}

const means = (word: string, name: string) => (word.endsWith('…') ? name.startsWith(word.slice(0, -1)) : name === word);

export function checkModules(names = namesIn, readme = readFileSync('README.md', 'utf8')): string[] {
  const modules = names('src/Modules');
  const rows = rowsOf(readme);
  const words = rows.flatMap(row => row.words);
  const tables = [...names('tables'), ...names('server/areas')];
  const faults = new Set<string>();

  function eachOf(folders: string[], isFound: (name: string) => boolean, advice: string) {
    for (const folder of folders) {
      for (const name of names(folder)) {
        if (!shared[folder].includes(name) && !isFound(name)) faults.add(`${folder}/${name}: ${advice}`);
      }
    }
  }
  eachOf(
    ['src/dev', 'src/dev/previews', 'art/pictures', 'tests'],
    name => modules.some(module => isOf(module, name)),
    'its name must begin with that of its module in src/Modules/; if it has none, add it to tools/check/modules.ts',
  );
  eachOf(
    ['tables', 'server/areas'],
    name => modules.some(module => isNamedAfter(module, name)) || words.some(word => means(word, name)),
    'the README doesn\'t say under "Modules" to which one it belongs',
  );
  for (const module of modules) {
    const isPlain = plainModules.includes(module) || tables.some(table => isNamedAfter(module, table));
    if (!isPlain && !rows.some(row => row.module === module)) {
      faults.add(`src/Modules/${module}: the README doesn't say under "Modules" what it is`);
    }
  }
  for (const { module, words } of rows) {
    if (!modules.includes(module)) faults.add(`README.md: there is no module "${module}"`);
    for (const word of words) {
      if (!tables.some(table => means(word, table))) {
        faults.add(`README.md: "${word}" of ${module} is neither in tables/ nor in server/areas/`);
      }
    }
  }
  return [...faults];
}
