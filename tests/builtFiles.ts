import { existsSync, readFileSync } from 'node:fs';
import { files } from '../src/engine';
import { gameFolder } from '../tools/gameFolder';

/** A file of the game as the build has made it, for a game that runs in Node. */
export function readBuilt(address: string) {
  // A mini-game has its files elsewhere.
  const file = `${gameFolder()}/${decodeURI(address.split('?')[0].replace(files.base, ''))}`;
  return existsSync(file) ? new Uint8Array(readFileSync(file)) : null;
}
