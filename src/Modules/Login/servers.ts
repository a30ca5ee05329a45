/** What the start-up settings file holds. */
export interface GameDefine {
  serverlist_url: string;
  isShowLog: boolean;
  SDKType: number;
  isActiveSDK: boolean;
}

/** A game server of the list. */
export interface ServerInfo {
  /** Its running number, from 1. */
  server_index: number;
  server_ID: number;
  server_name: string;
  isNew: number;
  /** 1 free, 2 recommended, 3 busy, 4 full. */
  isHot: number;
  /** 2: closed, and `msg` says why. */
  isActive: number | string;
  msg: string;
  game: string;
  /** Another way to the same server. */
  bgp: string;
  /** 1: new players may be sent here. */
  randomSer: number;
  /** On the first server of a test list. */
  cdnTest?: unknown;
  /** On the review server: the lowest version of the package that sees it. */
  testVersion?: string;
  /** Added on this device: the sex of the player's role there. */
  sex?: string;
}

export const isClosed = (server: ServerInfo) => server.isActive == 2;

/** A list as it was fetched; null when there is no server in it. */
export function readServers(list: unknown): ServerInfo[] | null {
  const servers = Array.isArray(list) ? list.filter(server => server?.server_ID != null) : [];
  return servers.length ? servers : null;
}

const free = { icon: 'Login/dl_02.png', label: '空闲', color: '#28fd87' };
const busy = { icon: 'Login/dl_03.png', label: '繁忙', color: '#ff4052' };

/** How crowded a server is, by its `isHot`. */
const serverStates: Record<number, typeof free> = {
  1: free,
  2: { ...free, label: '推荐' },
  3: busy,
  4: { ...busy, label: '火爆' },
};
export const stateOf = (isHot: number) => serverStates[isHot] ?? free;
