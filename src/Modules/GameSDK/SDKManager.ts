import { Debug, getInstance } from '../../Common';
import { clock, host, type PhoneInfo, type PublisherLogin } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { SDKPlatformId, ShareResult, ShareType } from '../Common/enums';
import { Global } from '../Common/Global';
import { login } from '../Login/LoginManager';
import { reconnection } from '../Net/NetReconnectManager';
import { ShareManager, shares } from '../Share/ShareManager';
import { sounds } from '../Sound/SoundManager';
import { LoadingTip } from '../TipAlert/LoadingTip';
import type { AndroidActionHandler } from './AndroidActionHandler';
import { AndroidVxInfoClass } from './AndroidVxInfoClass';
import type { adapters } from './adapters';
import type { IosActionHandler } from './IosActionHandler';
import { IosInfoClass } from './IosInfoClass';
import { joinFields, type SDKBase } from './SDKBase';

/** Seconds in the background after which the game starts over. */
const longAbsence = 500;
/** Milliseconds for which the game stays covered while a store takes the money. */
const longestPayment = 60_000;

const isShell = () => Global.IsAndroidNative || Global.IsIosNative;

/**
 * The one door to the platform that carries the game: login, payment, sharing, event logs, restart. A step that the
 * platform doesn't have is skipped, on a desktop browser nearly all of them.
 */
export class SDKManager extends BaseManager {
  static adapters: typeof adapters;

  /** These take what the shells call back. */
  AndroidHandler: AndroidActionHandler | null = null;
  IosHandler: IosActionHandler | null = null;
  PlatformSDK: SDKBase | null = null;
  SDKType: SDKPlatformId | null = null;
  /** What the publisher's SDK knows of the player once he has logged in there. */
  wxRaloLoginInfo: PublisherLogin | null = null;
  WxSystemInfo: PhoneInfo | null = null;
  /** A rewarded video is ready. */
  WxVideoAdOk = false;
  /** The shell's SDK has started. */
  VxSDKInited = false;
  isActiveSDK = true;
  IsSuportSwitchAcc = false;
  IsSuportLogoutAcc = false;
  /** Account and device, as the shells tell them. */
  AndroidVxInfo: AndroidVxInfoClass | null = null;
  IosVxInfo: IosInfoClass | null = null;
  private listening = new Set<string>();

  /** Makes the adapter for this host. The same type again changes nothing. */
  InitSDK(type: SDKPlatformId | null | undefined) {
    if (type == null || type === this.SDKType) return;
    this.SDKType = type;
    // The settings also write 1 and "1".
    const { GameDefine } = login();
    if (GameDefine) this.isActiveSDK = (GameDefine.isActiveSDK as unknown) == true;
    Debug.Log(`InitSDK type=${type} isActiveSDK=${this.isActiveSDK}`);
    login().retryLoginNum = 0;
    this.createAdapter();
    this.PlatformSDK?.InitSDK();
    if (!Global.IsWeiXin) return;
    this.call('GetSystemInfo', '');
    const updates = host.wx?.getUpdateManager();
    updates?.onUpdateReady(() => updates.applyUpdate());
  }

  // Coming and going

  AddAppShowFun() {
    this.listen('onShow', () => this.onAppShow());
  }

  AddAppHideFun() {
    this.listen('onHide', () => this.onAppHide());
  }

  onAppShow() {
    const now = Date.now();
    const left = login().AppHideTimeMark;
    Debug.Log(`onAppShow time=${now}`);
    if (left && (now - left) / 1000 > longAbsence) {
      if (Global.IsWeiXin) host.wx?.getUpdateManager().applyUpdate();
      else if (isShell()) reconnection().ReturnToLogin();
    } else if (Global.IsWeiXin) sounds().RePlayBgm();
  }

  onAppHide() {
    const now = Date.now();
    login().AppHideTimeMark = now;
    Debug.Log(`onAppHide time=${now}`);
  }

  /** Also notes whether the phone has a notch. The stage lies below that, in the middle of the long screen. */
  SetWxPhoneInfo(res: PhoneInfo) {
    this.WxSystemInfo = res;
    const model = String(res.model);
    // "iPhone10,3" names the hardware.
    const [, number] = /iPhone(..)/.exec(model) ?? [];
    Global.IsIphoneX = model.includes('iPhone X') || Number.parseInt(number, 10) >= 10;
  }

  // Account

  SDKLogin() {
    Debug.Log('SDKLogin()');
    this.call(Global.IsWeiXin ? 'Login' : 'PlatformLogin', '');
  }

  SwitchUser() {
    if (isShell()) this.call('SwitchUser');
  }

  /** The game server has its own name for the account. */
  SetAndroidVxUid(uid: string) {
    if (!this.AndroidVxInfo) return;
    this.AndroidVxInfo.userUid = uid;
    this.VxLoginFinishLog(uid);
  }

  // Logs

  VxLoginFinishLog(uid: string) {
    this.call('LoginFinishLog', joinFields(uid));
  }

  LoginLog(serverId: number, roleId: number, roleName: string, lev: number, serverName: string) {
    if (Global.IsWeiXin) this.call('LoginLog', joinFields(serverId, roleId, roleName, lev));
    else if (Global.IsAndroidNative) {
      this.call('EnterGameLog', joinFields(roleId, roleName, lev, serverId, serverName));
    }
  }

  CreatRoleLog(serverId: number, roleId: number, roleName: string, serverName: string) {
    if (Global.IsWeiXin) this.call('CreatRoleLog', joinFields(serverId, roleId, roleName));
    else if (isShell()) this.call('CreateRoleLog', joinFields(roleId, roleName, serverId, serverName));
  }

  VxSelectServerLog(lev: number, roleName: string, serverId: number) {
    if (isShell()) this.call('SelectServerLog', joinFields(lev, roleName, serverId));
  }

  RoleLevUpLog(roleLev: number, serverId: number) {
    if (isShell()) this.call('RoleLevUpLog', joinFields(roleLev, serverId));
  }

  SelectServerEvent(serverId: number) {
    if (Global.IsWeiXin) this.call('SelectServerEvent', joinFields(serverId));
  }

  CreatRoleEvent(serverId: number) {
    if (Global.IsWeiXin) this.call('CreatRoleEvent', joinFields(serverId));
  }

  OnEnterGame(serverId: number, roleId: number, roleName: string) {
    if (Global.IsWeiXin) this.call('OnEnterGame', joinFields(serverId, roleId, roleName));
  }

  StartGameLog() {
    if (Global.IsWeiXin) this.call('StartGameLog');
  }

  LoadingLog() {
    if (Global.IsWeiXin) this.call('LoadingLog');
  }

  // Payment, sharing, videos

  RequestPayment(param: string) {
    if (Global.IsWeiXin) return this.call('RequestPayment', param);
    if (Global.IsIosNative) {
      LoadingTip.ShowLoading(false);
      // A store that never answers must not block the game.
      clock.after(longestPayment, LoadingTip, LoadingTip.HideLoading);
    }
    if (isShell()) this.call('PlatformPay', param);
  }

  PaySuccess(param: string) {
    this.call('PaySuccess', param);
  }

  /** Only the publisher's SDK on the mini-game platform brings a share to anybody. */
  get canShare() {
    return Global.IsWeiXin && this.SDKType === SDKPlatformId.WXRalo;
  }

  /** A desktop browser has nobody to share with, and says at once that it went well. */
  share(_id: number, shareType = ShareType.common) {
    ShareManager.shareType = shareType;
    if (Global.IsWeiXin) this.call('shareApp', joinFields(ShareManager.getShareCfg().id));
    else if (!isShell()) shares().shareCallBack(ShareResult.success, String(Math.floor(Math.random() * 100)));
  }

  InitWxVideoAd() {
    if (Global.IsWeiXin) this.call('InitVideoAd');
  }

  ShowWxVideoAd() {
    if (Global.IsWeiXin) this.call('ShowVideoAd');
  }

  // The app itself

  ReStartGame() {
    if (Global.IsWeiXin) this.call('RestartWxGame');
    else if (Global.IsAndroidNative) this.call('RestartApp');
  }

  QuitApp() {
    if (Global.IsAndroidNative) this.call('QuitApp');
  }

  ShowExitDialog() {
    if (Global.IsAndroidNative) this.call('ExitDialog');
  }

  OpenUrl(url: string) {
    if (Global.IsIosNative) this.call('OpenUrl', url);
  }

  PlatformCheckUpdt() {
    this.call('PlatformCheckUpdate', '');
  }

  GetDeviceInfo() {
    this.call('GetDeviceInfo', '');
  }

  SetWxEnableDebug() {
    Debug.IsShowLog = true;
    if (Global.IsWeiXin) this.call('setWxEnableDebug');
  }

  /** The shells call these two, with a name, "#" and fields. */
  OnAndroidCallBack(param: string) {
    Debug.Log(`OnAndroidCallBack ${param.split('#')[0]}`);
    this.AndroidHandler?.HandlerCallBack(param);
  }

  OnIosCallBack(param: string) {
    Debug.Log(`OnIosCallBack ${param.split('#')[0]}`);
    this.IosHandler?.HandlerCallBack(param);
  }

  override CleanData() {
    login().retryLoginNum = 0;
    this.wxRaloLoginInfo = null;
  }

  private call(step: string, params: string | null = null) {
    this.PlatformSDK?.CallSDKFun(step, params);
  }

  private createAdapter() {
    const { adapters } = SDKManager;
    if (Global.IsWeiXin) {
      this.PlatformSDK = this.SDKType === SDKPlatformId.WXRalo ? new adapters.SDKRalowx() : new adapters.SDKwx();
    } else if (Global.IsAndroidNative && this.isActiveSDK) {
      this.AndroidHandler = new adapters.AndroidActionHandler();
      this.PlatformSDK = new adapters.SDKVxAndroid();
      this.AndroidVxInfo = new AndroidVxInfoClass();
    } else if (Global.IsIosNative) {
      this.IosHandler = new adapters.IosActionHandler();
      this.PlatformSDK = new adapters.SDKIos();
      this.IosVxInfo = new IosInfoClass();
    }
  }

  /** The login screen asks at each showing, but one listener is enough. */
  private listen(event: 'onShow' | 'onHide', listener: () => void) {
    if (!Global.IsWeiXin || this.listening.has(event)) return;
    this.listening.add(event);
    host.wx?.[event](listener);
  }
}

export const sdk = () => getInstance(SDKManager);
