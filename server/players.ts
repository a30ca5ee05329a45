import type { GameServer } from './GameServer';
import type { Role } from './Role';

/** Also a role that is just being created, since its areas already tell others of it. */
export const playerOf = (server: GameServer, id: number) =>
  [...server.roles.values()].find(role => role.id === id && role.base);

/** All players of the same server, the role among them. */
export const playersBeside = ({ server, serverId }: Role) => server.players.filter(one => one.serverId === serverId);

/** Another player of the same server. */
export const neighbour = (role: Role, id: number) => playersBeside(role).find(one => one.id === id && one !== role);
