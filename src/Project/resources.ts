import type { ConfigDictonary } from './ConfigDictonary';
import { type ClassName, findClass } from './joins';

/** What a screen needs beyond its own layout: atlases by their names, other files by their paths. */
export type Resources = { [Name in ClassName]?: string[] };

/** Screens whose class isn't there yet are left out. */
export function addResources(table: ConfigDictonary<string[]>, resources: Resources) {
  for (const [name, files] of Object.entries(resources) as [ClassName, string[]][]) {
    const cls = findClass(name);
    if (cls) table.set(cls, files.map(addressOf));
  }
}

const addressOf = (file: string) => (file.startsWith('res/') ? file : `res/atlas/${file}.atlas`);
