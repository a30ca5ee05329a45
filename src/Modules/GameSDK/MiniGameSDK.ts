/*
 * Performs the steps that need nothing but the platform's own `wx` object. `SDKRalowx` looks among
 * its own steps first and passes the others on to here, where an unknown name does nothing.
 * Payment results leave as one event.
 */
import { tell } from '../../Common';
import { host } from '../../engine';
import { CommonEnum } from '../Common/CommonEnum';
import { SDKBase } from './SDKBase';
import { sdk } from './SDKManager';

/**
 * The type lets no success pass without its order.
 */
export function tellPayment(...result: [ok: false] | [ok: true, order: string]) {
  tell(CommonEnum.EventKey_WXPayBack, result);
}

/** The steps that the mini-game platform does itself, whoever knows the account. */
export abstract class MiniGameSDK extends SDKBase {
  protected _enableDebug = false;

  CallSDKFun(funName: string, _params: string | null = null) {
    if (funName === 'GetSystemInfo') {
      host.wx?.getSystemInfo({ success: res => sdk().SetWxPhoneInfo(res) });
    } else if (funName === 'RestartWxGame') host.wx?.getUpdateManager().applyUpdate();
    else if (funName === 'setWxEnableDebug') {
      // A switch, not a setting: the second call turns debugging off again.
      this._enableDebug = !this._enableDebug;
      host.wx?.setEnableDebug({ enableDebug: this._enableDebug });
    }
  }
}
