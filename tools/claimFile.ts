import { existsSync, readFileSync, rmSync } from 'node:fs';
import { write } from './files';
import { isFree } from './freePort';
import { isAlive } from './oneAtATime';

/**
 * Two servers on one file would wipe out each other's roles. A note beside it names the port and the process of the one
 * that has it. Either may be another program's after a crash; the note is void unless both are still there. Returns what
 * gives the file up, or null if it is taken.
 */
export async function claimFile(path: string, port: number) {
  const note = `${path}.port`;
  const [owner, pid] = existsSync(note) ? readFileSync(note, 'utf8').split(' ').map(Number) : [];
  if (owner && isAlive(pid) && !(await isFree(owner))) return null;
  try {
    write(note, `${port} ${process.pid}`);
  } catch {
    // Where the note can't be written, the roles can't either: the first attempt to save them says so.
    return () => {};
  }
  return () => rmSync(note, { force: true });
}
