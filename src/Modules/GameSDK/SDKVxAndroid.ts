/*
 * Sends SDK steps as text to a native Android class; where that class wasn't obtained, the texts
 * are dropped silently.
 */
import { host, type NativeClass } from '../../engine';
import { Global } from '../Common/Global';
import { ShellSDK } from './ShellSDK';

export class SDKVxAndroid extends ShellSDK {
  javaActive: NativeClass | null = null;

  InitSDK() {
    if (this.javaActive) return;
    if (Global.IsAndroidNative) this.javaActive = host.native('com.pelv.game.GameSDK');
    // Opens the callback before the first text goes out, so no answer can come too early.
    if (!this.open('OnAndroidCallBack')) return;
    this.send('EngineInited');
    this.send('IsSurporSwitchUser');
    host.on('back', this, this.ShowExitDialog);
  }

  protected send(text: string) {
    this.javaActive?.call('CallSDKFun', text);
  }
}
