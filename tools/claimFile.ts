import { existsSync, readFileSync, rmSync } from 'node:fs';
import { write } from './files';
import { isFree } from './freePort';

/**
 * Two servers on one file would wipe out each other's roles. A note beside it names the port of the one that has it;
 * when nobody listens there any more, the note is void. Returns what gives the file up, or null if it is taken.
 */
export async function claimFile(path: string, port: number) {
  const note = `${path}.port`;
  const owner = existsSync(note) ? Number(readFileSync(note, 'utf8')) : 0;
  if (owner && !(await isFree(owner))) return null;
  write(note, String(port));
  return () => rmSync(note, { force: true });
}
