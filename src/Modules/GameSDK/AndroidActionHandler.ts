/*
 * Turns what the Android shell calls back into changes of the game. The callbacks are keyed by
 * name in `actions`, and each gets one text, which is cut into fields by position. Package, device
 * and account are kept in `AndroidVxInfo` of the SDK manager, where other steps read them. Logins
 * and logouts go on to the login view or back to the login screen.
 */
import { Debug } from '../../Common';
import { Global } from '../Common/Global';
import { login } from '../Login/LoginManager';
import type { GameDefine } from '../Login/servers';
import { LoginLoadingView } from '../Login/View/LoginLoadingView';
import { reconnection } from '../Net/NetReconnectManager';
import { reportTrouble } from '../Net/reportTrouble';
import { settings } from '../Setting/SettingManager';
import type { AndroidVxInfoClass } from './AndroidVxInfoClass';
import { sdk } from './SDKManager';
import { fill, ShellActions } from './ShellActions';

// In the order in which the shell tells them.
type Fields = (keyof AndroidVxInfoClass)[];
/**
 * The position alone tells which field a value belongs to, so a name added or moved here shifts
 * the ones behind it.
 */
const packageFields: Fields = [
  ...(['vxpid', 'vxpidraw', 'vxgid', 'vxptag', 'vxptagraw', 'qochannel', 'vxchannel', 'cid'] as const),
  ...(['deviceId', 'deviceName', 'deviceType'] as const),
];
const deviceFields: Fields = ['android_device', 'android_version', 'android_width', 'android_height', 'android_net'];
const userFields: Fields = ['userName', 'userUid', 'userExt'];

const yes = '1';
/** Channels of the package on which nobody switches accounts. */
const bound = ['132', '538', '5', '36', '134'];

export class AndroidActionHandler extends ShellActions {
  /**
   * The keys are the shell's names and must stay as they are, even where the method is called
   * otherwise, as with `LocalGameDefine`. The methods aren't bound, so the caller has to supply
   * `this`.
   */
  protected readonly actions = {
    InitCallBack: this.InitCallBack,
    GameInfoCallBack: this.GameInfoCallBack,
    DeviceInfo: this.DeviceInfo,
    VxLoginCallBack: this.VxLoginCallBack,
    VxSwitchUserCallBack: this.VxSwitchUserCallBack,
    VxLogOutnCallBack: this.VxLogOutnCallBack,
    SDKPayCallBack: this.SDKPayCallBack,
    IsSurporSwitchUser: this.IsSurporSwitchUser,
    IsSurporLogOutUser: this.IsSurporLogOutUser,
    AppStatus: this.AppStatus,
    LocalGameDefine: this.SetLocalGameDefine,
    LoadCDNFileFailed: this.LoadCDNFileFailed,
  };

  protected override onStartFailed() {
    LoginLoadingView.Instance?.SetLabText('SDK初始化失败');
    reportTrouble(1100, 'SDK初始化登录失败');
  }

  protected override keepPackage(params: string) {
    fill(sdk().AndroidVxInfo, packageFields, params.split(','));
  }

  GameInfoCallBack(params: string) {
    if (params) login().SetApkVersion(params.split(',')[0]);
  }

  DeviceInfo(params: string) {
    fill(sdk().AndroidVxInfo, deviceFields, params.split(','));
  }

  protected override onLogin(params: string) {
    this.keepUser(params);
    const { LoginView } = login();
    // Without a login view there is nothing to go on with, so the game returns to the login screen
    // first.
    if (LoginView) LoginView.StartLogin();
    else reconnection().ReturnToLogin();
  }

  VxSwitchUserCallBack(params: string) {
    this.keepUser(params);
    this.changeAccount();
  }

  private keepUser(params: string) {
    // The account is separated by "#", unlike package and device: "a#77#x" gives the name a, the
    // uid 77 and x as `userExt`.
    fill(sdk().AndroidVxInfo, userFields, params.split('#'));
  }

  VxLogOutnCallBack() {
    // While the login view is showing, the player is already where a logout leads.
    if (!login().LoginView?.visible) reconnection().ReturnToLogin();
  }

  IsSurporSwitchUser(params: string) {
    // Needs the package fields to be there first, since `vxpid` decides: 36 is bound and gets
    // false, a channel that isn't listed gets true.
    if (params === yes) sdk().IsSuportSwitchAcc = !bound.includes(sdk().AndroidVxInfo?.vxpid ?? '');
  }

  IsSurporLogOutUser(params: string) {
    if (params === yes) sdk().IsSuportLogoutAcc = true;
  }

  AppStatus(params: string) {
    Debug.Log(`AppStatus() params=${params}`);
    // Pausing notes the time and resuming measures from it: after 600 seconds the limit of 500 is
    // passed and the game returns to the login.
    if (params === 'onPause') sdk().onAppHide();
    if (params !== 'onResume') return;
    if (Global.role_base) settings().initSetting();
    sdk().onAppShow();
  }

  /** The shell has start-up settings of its own. */
  SetLocalGameDefine(params: string) {
    const define: GameDefine = JSON.parse(params);
    Debug.IsShowLog = define.isShowLog;
    // Both names hold the same object, so a change through one shows in the other.
    login().GameDefine = login().LocalGameDefine = define;
    if (!define.isActiveSDK || Debug.IsDev) login().ReLoadServerList();
  }

  LoadCDNFileFailed() {
    reportTrouble(1001, '游戏版本文件获取失败');
  }
}
