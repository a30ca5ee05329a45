import type { ServerInfo } from '../src/Modules/Login/servers';
import { settings } from '../src/settings';
import type { GameServer } from './GameServer';
import { loopback } from './loopback';

/**
 * A server of the login list, as players and the protocol call it. The program, which is called server here, plays all
 * realms at once. A role, and a guild, stands for the realm in which it lives: `playersIn(role)`.
 */
export interface Realm {
  readonly server: GameServer;
  /** Its `server_ID` in the login list. */
  readonly serverId: number;
}

/** Where the game server listens; `npm start` takes another port when this one is in use. */
export const serverPort = Number(globalThis.process?.env.GAME_PORT ?? settings.serverPort);

/** The realms that players choose from. */
export const loginList: ServerInfo[] = [
  { server_name: '星光大道', isHot: 2, randomSer: 1 },
  { server_name: '霓虹小镇', isHot: 1, isNew: 1 },
  { server_name: '海岛之夜', isHot: 3 },
  { server_name: '云端剧场', isHot: 4 },
  { server_name: '月光码头', isActive: 2, msg: '服务器正在维护，今晚8点重新开放，请先去其他服务器逛逛吧！' },
].map((realm, i) => ({
  server_index: i + 1,
  server_ID: i + 1,
  isNew: 0,
  isHot: 1,
  isActive: 1,
  msg: '',
  bgp: '',
  randomSer: 0,
  game: `ws://${loopback}:${serverPort}`,
  ...realm,
}));

const full = 4;
const realmWith = (id: number) => loginList.find(realm => realm.server_ID === id);
export const isRealm = (id: number) => !!realmWith(id);
/** A full realm takes no new players. */
export const isFull = (id: number) => realmWith(id)?.isHot === full;
