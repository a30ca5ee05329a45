import type { GameServer } from './GameServer';

/** How each shared thing begins, by its name in the file. */
export const beginnings = new Map<string, (server: GameServer) => unknown>();

/**
 * Something that all roles of a server share, and that lasts as they do. It begins when it is first asked for.
 *
 *     const jackpotOf = shared('jackpot', server => ({ gold: 0, since: server.now }));
 */
export function shared<T extends object>(name: string, begin: (server: GameServer) => T) {
  if (beginnings.has(name)) throw new Error(`Two areas share something as "${name}"`);
  beginnings.set(name, begin);
  return (server: GameServer) => {
    server.$shared[name] ??= begin(server);
    return server.$shared[name] as T;
  };
}
