import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

/** Waits while another process holds the file, then holds it until this one ends. */
export async function oneAtATime(file: string) {
  while (!take(file)) await new Promise(next => setTimeout(next, 100));
  process.on('exit', () => rmSync(file, { force: true }));
}

function take(file: string): boolean {
  try {
    writeFileSync(file, String(process.pid), { flag: 'wx' });
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    if (existsSync(file) && !isAlive(Number(readFileSync(file, 'utf8')))) rmSync(file, { force: true });
    return false;
  }
}

export function isAlive(pid: number): boolean {
  // A file that has just been made may be empty still.
  if (!pid) return true;
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}
