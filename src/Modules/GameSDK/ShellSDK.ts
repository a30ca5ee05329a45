import { Debug } from '../../Common';
import { host } from '../../engine';
import { login } from '../Login/LoginManager';
import { SDKBase } from './SDKBase';
import { sdk } from './SDKManager';

/** Sends steps to the SDK inside a native shell: the name alone, or the name, "#" and the fields. */
export abstract class ShellSDK extends SDKBase {
  isActiveSDK = true;
  /** Begins the lines in the log. */
  protected readonly mark: string = '';

  /** Hands a text to the shell. */
  protected abstract send(text: string): void;

  /** Whether the settings switch the SDK on. If so, the shell can answer by calling `name` from now on. */
  protected open(name: 'OnAndroidCallBack' | 'OnIosCallBack'): boolean {
    // The settings also write 1 and "1".
    this.isActiveSDK = (login().GameDefine?.isActiveSDK as unknown) == true;
    if (this.isActiveSDK) host.expose(name, (text: string) => sdk()[name](text));
    else Debug.Log('#########InitSDK() isActiveSDK == false');
    return this.isActiveSDK;
  }

  CallSDKFun(funName: string, params: string | null = null) {
    Debug.Log(`${this.mark}CallSDKFun() funName=${funName} params=${params}`);
    if (!this.isActiveSDK) return;
    if (funName) this.send(params ? `${funName}#${params}` : funName);
    else Debug.Log('CallSDKFun() 参数异常');
  }

  ShowExitDialog() {
    sdk().ShowExitDialog();
  }
}
