import { shops } from '../Dust/DustShopManager';
import { login } from '../Login/LoginManager';
import { reconnection } from '../Net/NetReconnectManager';
import { Tips } from '../TipAlert/Tips';
import { sdk } from './SDKManager';

const failed = '-1';
const cancelled = '0';

/** Does what a native shell calls for. Its texts are a name, or a name, "#" and fields. */
export abstract class ShellActions {
  /** What this shell may call for. */
  protected abstract readonly actions: Record<string, (params: string) => void>;

  HandlerCallBack(text: string) {
    const [name] = text.split('#', 1);
    if (Object.hasOwn(this.actions, name)) this.actions[name].call(this, text.slice(name.length + 1));
  }

  /** The shell's SDK has started, or not. */
  InitCallBack(params: string) {
    login().IsSDKInitFail = params === failed;
    if (params === failed) return this.onStartFailed();
    sdk().VxSDKInited = true;
    this.keepPackage(params);
    sdk().GetDeviceInfo();
    sdk().PlatformCheckUpdt();
  }

  protected onStartFailed() {}
  protected keepPackage(_params: string) {}

  VxLoginCallBack(params: string) {
    if (params === failed) Tips.ShowTip('登录失败请重新登录');
    if (params === failed || params === cancelled) login().LoginView?.OnCancelLogin();
    else this.onLogin(params);
  }

  protected abstract onLogin(params: string): void;

  /** The payment is over, whether the player has paid or not: the game server tells what was bought. */
  SDKPayCallBack() {
    shops().view?.ShowCover(false);
  }

  /** Logs in with another account. From inside the game, the login screen comes first. */
  protected changeAccount() {
    const { LoginView } = login();
    if (LoginView?.visible) LoginView.StartLogin();
    else reconnection().ReturnToLogin();
  }
}

/** Fills the fields in their order. What the shell left out is empty. */
export function fill<T extends object>(record: T | null, names: (keyof T)[], values: string[]) {
  if (record) Object.assign(record, Object.fromEntries(names.map((name, i) => [name, values[i] ?? ''])));
}
