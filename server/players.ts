import type { GameServer } from './GameServer';
import type { Role } from './Role';

export const playerOf = (server: GameServer, id: number) => server.players.find(role => role.id === id);

/** Another player of the same server. */
export const neighbour = (role: Role, id: number) =>
  role.server.players.find(one => one.id === id && one !== role && one.serverId === role.serverId);
