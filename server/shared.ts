import type { GameServer } from './GameServer';

/** What lives on one server of the login list, such as a role or a guild. */
export interface Local {
  readonly server: GameServer;
  readonly serverId: number;
}

/** How each shared thing begins, by its name in the file. */
export const beginnings = new Map<string, (near: Local) => unknown>();

/**
 * Something that all roles of one server of the login list share, and that lasts as they do. It begins when it is first
 * asked for.
 *
 *     const jackpotOf = shared('jackpot', ({ server }) => ({ gold: 0, since: server.now }));
 *     jackpotOf(role).gold += 10;
 */
export function shared<T extends object>(name: string, begin: (near: Local) => T) {
  if (beginnings.has(name)) throw new Error(`Two areas share something as "${name}"`);
  beginnings.set(name, begin);
  return (near: Local) => {
    const { $shared } = near.server;
    $shared[name] ??= {};
    $shared[name][near.serverId] ??= begin(near);
    return $shared[name][near.serverId] as T;
  };
}
