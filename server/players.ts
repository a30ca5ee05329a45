import type { GameServer } from './GameServer';
import type { Role } from './Role';
import type { Realm } from './realms';

/** Who looks up a single player may change it, so it will be saved anew. */
function touched(role: Role) {
  role.server.$touched.add(role);
  return role;
}

/** Also a role that is just being created, since its areas already tell others of it. */
export function playerOf(server: GameServer, id: number) {
  const role = server.roleWithId(id);
  return role?.base && touched(role);
}

/** All players of a realm: to be read only. */
export const playersIn = ({ server, serverId }: Realm) => server.players.filter(one => one.serverId === serverId);

/** Those of them whose client hears of what happens as time passes. */
export const listenersIn = ({ server, serverId }: Realm) => server.listening.filter(one => one.serverId === serverId);

/** Another player of the same realm. */
export function otherPlayer(role: Role, id: number) {
  const other = role.server.roleWithId(id);
  return other?.exists && other !== role && other.serverId === role.serverId ? touched(other) : undefined;
}
