/*
 * Fetches a login code from the platform and passes it to the login screen as the account name. A
 * timeout tries again a few times, other failures cancel the login. Payments are refused at once,
 * and the remaining steps go to the base class.
 */
import { host } from '../../engine';
import { login } from '../Login/LoginManager';
import { Tips } from '../TipAlert/Tips';
import { MiniGameSDK, tellPayment } from './MiniGameSDK';

const retries = 3;

/** Logs in with the mini-game platform itself. Its code serves as the account for one login. */
export class SDKwx extends MiniGameSDK {
  InitSDK() {}

  override CallSDKFun(funName: string, params: string | null = null) {
    if (funName === 'Login') this.login();
    else if (funName === 'RequestPayment') this.refusePayment();
    else super.CallSDKFun(funName, params);
  }

  /** Only the publisher's SDK takes money. */
  private refusePayment() {
    Tips.ShowTip('功能暂未开放');
    tellPayment(false);
  }

  private login() {
    host.wx?.login({
      success: ({ code }) => {
        if (!code) return this.giveUp();
        login().curUserName = code;
        login().LoginView?.StartLogin();
      },
      timeout: () => this.onTimeOut(),
      fail: () => this.giveUp(),
    });
  }

  private onTimeOut() {
    Tips.ShowTip('登录超时尝试重登');
    // The count is compared before it rises: from 0, the first three timeouts try again, and the
    // fourth resets it and gives up.
    if (login().retryLoginNum++ < retries) return this.login();
    login().retryLoginNum = 0;
    this.giveUp();
  }

  private giveUp() {
    Tips.ShowTip('微信登录失败');
    login().LoginView?.OnCancelLogin();
  }
}
