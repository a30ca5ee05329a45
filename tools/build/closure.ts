import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { filesIn, hash } from '../files';

interface Source {
  state: string;
  imports: string[];
}

const sources = new Map<string, Source>();

function read(path: string): Source {
  const contents = readFileSync(path);
  const text = contents.toString();
  const named = [...text.matchAll(/^(?:import(?! type)|export|\}) .*?from '(\.[^']+)'/gm)].map(([, from]) => {
    const target = join(dirname(path), from);
    return [`${target}.ts`, `${target}.tsx`, `${target}/index.ts`, target].find(file => existsSync(file)) ?? target;
  });
  // A file with `import.meta.glob` may import any file beside or below it.
  const gathered = text.includes('import.meta.glob') ? filesIn(dirname(path)) : [];
  // One that uses `file` may show any of the artists' files, since their names may be put together.
  const shown = /^import \{[^}]*\bfile\b/m.test(text)
    ? filesIn('art/pictures').filter(file => !file.endsWith('.ts'))
    : [];
  return { state: hash(contents), imports: [...named, ...gathered, ...shown] };
}

/** A hash that changes with these files, their names, and all that they import, directly or not. */
export function stateWithImports(...paths: string[]): string {
  const files = new Set(paths);
  const states: string[] = [];
  for (const file of files) {
    const source = sources.get(file) ?? read(file);
    sources.set(file, source);
    states.push(`${file} ${source.state}`);
    for (const imported of source.imports) files.add(imported);
  }
  return hash(states.join());
}
