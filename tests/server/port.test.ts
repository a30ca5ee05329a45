import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { loopback } from '../../server/loopback';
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
