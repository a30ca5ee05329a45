import { strToU8 } from 'fflate';
import { loginList } from '../../server/realms';
import type { GameDefine } from '../../src/Modules/Login/servers';

/** The servers to choose from. Players fetch this list again and again, so its name stays. */
export const serverList = 'ServerList.json';

/** The settings of the game in a browser. */
export const localSettings = 'gameDefine_local.dat';

/** What the game reads first: its settings, every byte of them inverted, and the list of servers. */
export function makeStartFiles(isShowLog = true) {
  const settings: GameDefine = { serverlist_url: serverList, isShowLog, SDKType: 1, isActiveSDK: false };
  return new Map<string, string | Uint8Array>([
    [localSettings, encode(settings)],
    ['gameDefine_android.dat', encode({ ...settings, isShowLog: false, SDKType: 2, isActiveSDK: true })],
    [serverList, JSON.stringify(loginList)],
  ]);
}

const encode = (settings: GameDefine) => strToU8(JSON.stringify(settings)).map(byte => ~byte);
