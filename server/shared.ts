import type { Realm } from './realms';

/** How each shared thing begins, by its name in the file. */
export const beginnings = new Map<string, (realm: Realm) => unknown>();

/**
 * Something that all roles of a realm share, and that lasts as they do. It begins when it is first asked for.
 *
 *     const jackpotOf = shared('jackpot', ({ server }) => ({ gold: 0, since: server.now }));
 *     jackpotOf(role).gold += 10;
 */
export function shared<T extends object>(name: string, begin: (realm: Realm) => T) {
  if (beginnings.has(name)) throw new Error(`Two areas share something as "${name}"`);
  beginnings.set(name, begin);
  return (realm: Realm) => {
    const { $shared } = realm.server;
    $shared[name] ??= {};
    $shared[name][realm.serverId] ??= begin(realm);
    return $shared[name][realm.serverId] as T;
  };
}
