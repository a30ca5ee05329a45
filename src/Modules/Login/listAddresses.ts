import { Debug } from '../../Common';
import { clock } from '../../engine';
import { settings } from '../../settings';
import { Global } from '../Common/Global';
import { sdk } from '../GameSDK/SDKManager';

// Each address is used once, so that no cache on the way answers with an old list.

const reviewFile = 'ServerList998.json';
const time = () => String(Math.floor(clock.now));
const freshKey = () => time() + Math.floor(Math.random() * 10000);

/** The resource host ignores this part of a path. */
const withFolder = (address: string, key: string) =>
  address.replace(`${settings.resourceHost}/`, host => `${host}cdnconfig_${key}/`);

const isTestHost = (address: string) => address.includes('://in-');

export function listAddress(address: string): string {
  if (Debug.LocalDev) address = address.replace('https:', 'http:');
  if (Global.IsAndroidNative && isTestHost(address)) return `${address}?${freshKey()}`;
  return withFolder(address, freshKey());
}

/** The list with the server for the app stores' reviewers. */
export function reviewListAddress(address: string): string {
  if (Debug.IsDev) return `${reviewFile}?${time()}`;
  address = address.replace(/[^/]*$/, reviewFile);
  if (isTestHost(address)) address += `?${time()}`;
  return address.includes('cdnconfig_') ? address : withFolder(address, time());
}

/** The list as the resource host itself has it. */
export function debugListAddress(address: string): string {
  if (Debug.IsDev) return address;
  const { isActiveSDK, AndroidVxInfo } = sdk();
  const isMixed = Global.IsAndroidNative && isActiveSDK && settings.mixedListGames.includes(AndroidVxInfo?.vxgid ?? '');
  if (isMixed) address = address.replace('ServerList_Android.json', 'ServerList_Mix.json');
  return `${address}?${freshKey()}`;
}
