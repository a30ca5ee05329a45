/** The game's files as trees, for the checks that types can't make. */
import { readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { type ESTree, parseSync } from 'rolldown/utils';
import { filesIn } from '../files';

export type Node = ESTree.Node;

export class Source {
  readonly body: ESTree.Program['body'];

  constructor(
    readonly path: string,
    readonly text: string,
  ) {
    this.body = parseSync(path, text).program.body;
  }

  /** Its statements, each without the `export` in front. */
  get statements(): Node[] {
    return this.body.map(node => ('declaration' in node && node.declaration) || node);
  }

  /** The path that a relative import means, without its ending. */
  resolve(from: string): string {
    return posix.join(posix.dirname(this.path), from);
  }

  /** "src/game.ts:12", which terminals and editors turn into a link. */
  place({ start }: { start: number }): string {
    return `${this.path}:${this.text.slice(0, start).split('\n').length}`;
  }
}

const sourcePaths = (folder: string) =>
  filesIn(folder)
    .map(path => path.replaceAll('\\', '/'))
    .filter(path => /\.tsx?$/.test(path))
    .sort();

export const readSources = (folder = 'src') =>
  sourcePaths(folder).map(path => new Source(path, readFileSync(path, 'utf8')));

/** The name of an identifier, or of a member that isn't computed. */
export const nameOf = (node: Node | null) => (node?.type === 'Identifier' ? node.name : '');
