import { createServer } from 'node:net';
import { loopback } from '../server/loopback';
import { settings } from '../src/settings';

export const isFree = (port: number) =>
  new Promise<boolean>(done => {
    const test = createServer().once('error', () => done(false));
    test.listen(port, loopback, () => test.close(() => done(true)));
  });

/** Several games may run on one machine: from now on this one's server has a port of its own, also in its list of servers. */
export async function takeGamePort() {
  let port = settings.serverPort;
  while (!(await isFree(port))) port++;
  process.env.GAME_PORT = String(port);
}
