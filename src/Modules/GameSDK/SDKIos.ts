/*
 * Passes steps as text to the native class of the iOS shell, whose answers come back through
 * `OnIosCallBack`. The two opening steps are sent only once `open` has agreed.
 */
import { host, type NativeClass } from '../../engine';
import { Global } from '../Common/Global';
import { ShellSDK } from './ShellSDK';

export class SDKIos extends ShellSDK {
  ocActive: NativeClass | null = null;
  protected override readonly mark = 'ts ';

  InitSDK() {
    if (this.ocActive) return;
    if (Global.IsIosNative) this.ocActive = host.native('BimoQoUnionSDKFun');
    if (!this.open('OnIosCallBack')) return;
    this.CallSDKFun('EngineInited');
    this.CallSDKFun('IsSurporSwitchUser');
  }

  protected send(text: string) {
    this.ocActive?.call('CallSDKFun:', text);
  }
}
