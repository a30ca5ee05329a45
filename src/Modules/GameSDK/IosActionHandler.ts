/*
 * Takes what the iOS shell calls back and keeps account and device in `IosVxInfo`. A login then
 * either starts the login view or, in a running game, changes the account. Payments end here too,
 * as far as the cover over the game is concerned.
 */
import { Debug, getInstance } from '../../Common';
import { TimerManager } from '../../Manager/TimerManager';
import { login } from '../Login/LoginManager';
import { net } from '../Net/NetManager';
import { LoadingTip } from '../TipAlert/LoadingTip';
import type { IosInfoClass } from './IosInfoClass';
import { sdk } from './SDKManager';
import { fill, ShellActions } from './ShellActions';

// In the order in which the shell tells them.
type Fields = (keyof IosInfoClass)[];
const deviceFields: Fields = ['getUDID', 'getDeviceName', 'getDeviceType'];
const userFields: Fields = [
  ...(['userName', 'userUid', 'timestamp', 'signStr', 'targetServerId'] as const),
  ...(['verifyToken', 'comeFrom', 'userExt'] as const),
];

/** Seconds for which the cover of a payment stays. */
const coverTime = 5;

export class IosActionHandler extends ShellActions {
  protected readonly actions = {
    InitCallBack: this.InitCallBack,
    DeviceInfo: this.DeviceInfo,
    VxLoginCallBack: this.VxLoginCallBack,
    SDKPayCallBack: this.SDKPayCallBack,
    IOS_DebugLog: (text: string) => Debug.Log(`IOS_DebugLog ${text}`),
  };

  DeviceInfo(params: string) {
    fill(sdk().IosVxInfo, deviceFields, params.split(','));
  }

  protected override onLogin(params: string) {
    // Here the account is separated by ",", not by "#" as on Android, and stored before the login
    // goes on.
    fill(sdk().IosVxInfo, userFields, params.split(','));
    if (net().IsLogined) this.changeAccount();
    else login().LoginView?.StartLogin();
  }

  override SDKPayCallBack() {
    super.SDKPayCallBack();
    // `RequestPayment` put up the cover; after an answer it needn't stay for the 60 seconds
    // allowed there.
    getInstance(TimerManager).SetTimeOut(LoadingTip.HideLoading, coverTime, LoadingTip);
  }
}
