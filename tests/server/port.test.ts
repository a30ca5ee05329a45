import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { GameServer } from '../../server/GameServer';
import { loopback } from '../../server/loopback';
import { listen } from '../../server/socket';
import { takeGamePort } from '../../tools/freePort';

test('the port that is asked for is taken, or the game ends and says why', async () => {
  const other = createServer().listen(0, loopback);
  await once(other, 'listening');
  const { port } = other.address() as AddressInfo;
  const exit = vi.spyOn(process, 'exit').mockImplementation(() => undefined as never);
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.stubEnv('GAME_PORT', String(port));
  onTestFinished(() => void vi.restoreAllMocks().unstubAllEnvs());

  await takeGamePort();
  expect([exit.mock.calls, log.mock.calls[0]]).toEqual([[[1]], [expect.stringContaining(`port ${port}`)]]);
  await once(other.close(), 'close');
  await takeGamePort();
  expect([exit.mock.calls.length, process.env.GAME_PORT]).toEqual([1, String(port)]);
});

test('pages of other sites find no way in', async () => {
  const { port, close } = await listen(0, new GameServer());
  onTestFinished(close);
  const opens = async (origin?: string) => {
    const socket = new WebSocket(`ws://${loopback}:${port}`, { origin });
    const isOpen = await new Promise(done => socket.once('open', () => done(true)).once('error', () => done(false)));
    socket.terminate();
    return isOpen;
  };
  expect(
    await Promise.all([undefined, 'http://localhost:5173', 'http://[::1]:5173', 'file://'].map(opens)),
  ).not.toContain(false);
  expect(await Promise.all(['https://localhost.example', 'null'].map(opens))).not.toContain(true);
});
