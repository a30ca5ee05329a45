import { AndroidActionHandler } from './AndroidActionHandler';
import { IosActionHandler } from './IosActionHandler';
import { SDKIos } from './SDKIos';
import { SDKRalowx } from './SDKRalowx';
import { SDKVxAndroid } from './SDKVxAndroid';
import { SDKwx } from './SDKwx';

/** Handed to `SDKManager` at the start: their base classes lean on it, so it can't import them. */
export const adapters = { SDKRalowx, SDKwx, SDKVxAndroid, SDKIos, AndroidActionHandler, IosActionHandler };
