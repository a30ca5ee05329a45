import type { GameServer } from './GameServer';
import type { Role } from './Role';
import type { Local } from './shared';

/** Who looks up a single player may change it, so it will be saved anew. */
function touched(role: Role | undefined) {
  role?.server.$touched.add(role);
  return role;
}

/** Also a role that is just being created, since its areas already tell others of it. */
export const playerOf = (server: GameServer, id: number) =>
  touched([...server.roles.values()].find(role => role.id === id && role.base));

/** All players of the same server, the role among them: to be read only. */
export const playersBeside = ({ server, serverId }: Local) => server.players.filter(one => one.serverId === serverId);

/** Those of them whose client hears of what happens as time passes. */
export const listenersBeside = ({ server, serverId }: Local) =>
  server.listening.filter(one => one.serverId === serverId);

/** Another player of the same server. */
export const neighbour = (role: Role, id: number) =>
  touched(playersBeside(role).find(one => one.id === id && one !== role));
