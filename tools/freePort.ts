import { createServer } from 'node:net';
import { loopback } from '../server/loopback';
import { settings } from '../src/settings';

/** Why nobody can listen there now; null: it is free. */
const obstacleAt = (port: number) =>
  new Promise<Error | null>(done => {
    const test = createServer().once('error', done);
    test.listen(port, loopback, () => test.close(() => done(null)));
  });

export const isFree = async (port: number) => !(await obstacleAt(port));

/** Ends the program, and says why, when it can't have this one. */
export async function insistOnPort(port: number) {
  const obstacle = await obstacleAt(port).catch((error: Error) => error);
  if (!obstacle) return;
  console.error(`The game server can't have port ${port} (${obstacle.message}).`);
  console.error('Stop the program that has it, or name another port in GAME_PORT.');
  process.exit(1);
}

/**
 * Several games may run on one machine: from now on this one's server has a port of its own, also in its list of servers.
 * It is the one that `GAME_PORT` asks for, or else the next free one.
 */
export async function takeGamePort() {
  if (process.env.GAME_PORT) return insistOnPort(Number(process.env.GAME_PORT));
  let port = settings.serverPort;
  while (!(await isFree(port))) port++;
  process.env.GAME_PORT = String(port);
}
