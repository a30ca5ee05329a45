/*
 * Leads the player from choosing a server to a connection. onInit restores the last server and
 * account, and OnBtnEnter then decides what is still needed: a fresh server list, a server, a
 * platform login or an account name. StartLogin connects, or logs in at once over a connection
 * that is already open. The chosen server lives in `login().curServerInfo`, shared with the server
 * list, and the cover mask blocks the screen while a login is under way.
 */
import { bus, Debug, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { clock, type SkeletonPlayer, stage } from '../../../engine';
import { settings } from '../../../settings';
import * as ui from '../../../ui';
import { ChatBarView } from '../../Chat/View/ChatBarView';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumMusicType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { sdk } from '../../GameSDK/SDKManager';
import { net } from '../../Net/NetManager';
import { SettingManager } from '../../Setting/SettingManager';
import { sounds } from '../../Sound/SoundManager';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { login } from '../LoginManager';
import { isClosed } from '../servers';
import { PanelGMView } from './PanelGMView';
import { PanelServerListView } from './PanelServerListView';

/** Milliseconds for which a server list counts as fresh. */
const freshness = 300000;
/**
 * The tip in OnAccBtnOK names this number too, so change both together.
 */
const longestAccount = 10;
/** A corner of the screen, where taps count for the code that opens the log. */
const corner = 300;

/** Where the player picks a server and enters the game. */
export class PanelLoginView extends ui.Login.Panel_LoinUI {
  static Instance: PanelLoginView | null = null;
  override cachTime = 0;
  lastAcc: string | null = null;
  lastServerId: string | null = null;
  /** The account to log in with. */
  userAcc: string | null = null;
  serverListView: PanelServerListView | null = null;
  /**
   * Digits as toCode gives them, in the order of the taps.
   */
  readonly logCode = settings.logCode;
  inputCode = '';

  override onInit() {
    this.btn_enter.labelSize = 36;
    this.btnSwitchAcc.visible = login().IsStoreChannel;
    this.btn_enter.on('click', this, this.OnBtnEnter);
    this.btn_server.on('click', this, this.OnOpenServerView);
    this.btn_account.on('click', this, this.OnOpenAccView);
    this.btn_accOk.on('click', this, this.OnAccBtnOK);
    this.btn_accClose.on('click', this, this.closeAccount);
    this.input_acc.on('enter', this, this.OnAccBtnOK);
    this.btnSwitchAcc.on('click', this, this.OnSwitchAcc);
    this.on('click', this, this.stageHd);
    for (const friend of this.friends.children as SkeletonPlayer[])
      friend.on('click', this, this.greet, [friend, 'cheer']);
    // Called without arguments, so the defaults of greet pick a friend at random and the greeting
    // clip.
    this.timer.every(4000, this, this.greet);
    this.lightSk.blendMode = 'lighter';

    login().LoginView = PanelLoginView.Instance = this;
    // Hidden where the platform logs the player in. The condition mirrors the one in OnBtnEnter;
    // if they differ, the button would offer an account that is not used, or be missing where one
    // is needed.
    this.btn_account.visible = !Global.IsWeiXin && !(Global.IsNative && sdk().isActiveSDK);
    this.lastAcc = login().lastAccount;
    this.chooseServer();
    if (Global.IsIphoneX) this.SetIphoneMask();
    else if (Global.IsPadRate) this.SetPadMask();
    if (login().IsSDKInitFail && sdk().isActiveSDK) this.offerRestart();
  }

  /** The server of the last time, or one for new players. */
  private chooseServer() {
    const manager = login();
    this.lastServerId = manager.GetLastLocalServerInfo()?.[0] ?? null;
    if (this.lastServerId) {
      // The saved server may have left the list; then the last entry of the list takes its place,
      // or none if there is no list.
      manager.curServerInfo = manager.GetServerInfoById(this.lastServerId) ?? manager.serverListData?.at(-1) ?? null;
    } else {
      manager.curServerInfo = manager.GetDefaultServer();
      Debug.Log(`默认服务器 ${manager.curServerInfo?.server_name} ${manager.curServerInfo?.server_ID}`);
    }
    this.SetSerBtnInfo();
  }

  private offerRestart() {
    const restart = () => sdk().ReStartGame();
    const quit = () => sdk().QuitApp();
    Alert.ShowAlert('SDK初始化失败', restart, '重启', quit, '退出');
  }

  SetSerBtnInfo() {
    const server = login().curServerInfo;
    // Without a server the button asks the player to choose one, and the rest is skipped.
    this.serverLabel.text = server?.server_name ?? '选择服务器';
    this.serverIcon.visible = !!server;
    if (!server) return;
    this.serverIcon.skin = login().GetSerIconUrl(server.isHot);
    this.serverIcon.gray = isClosed(server);
    // Compared loosely, as an id may be text in one place and a number in another. The platform
    // hears of a server only when it changes.
    if (Global.ServerId == server.server_ID) return;
    login().curServerId = Global.ServerId = server.server_ID;
    sdk().SelectServerEvent(server.server_ID);
  }

  override onShow() {
    this.labVersion.text = login().gameVersion;
    // Keeps a time that is already set; OnBtnEnter measures the age of the server list from it.
    login().LoginUIShowTime ??= clock.now;
    sounds().PlayMusic(String(EnumMusicType.MainUI));
    this.hideHud();
    sdk().AddAppShowFun();
    sdk().AddAppHideFun();
    getInstance(SettingManager).initSetting();
    this.showLogo();
    this.arrive.play();
    this.living.play(0, true);
  }

  private hideHud() {
    const hud = upperPanel();
    // Each part is hidden only if it exists, since on a first login none may have been built yet.
    if (hud.BottomBtnsUI) hud.ShowBottomSystemBtnUI(false);
    if (hud.UpMoneyUI) hud.ShowUpMonneyUI(false);
    if (hud.UpBtnsUI) hud.ShowUpSystemBtnsUI(false);
    ChatBarView.show(false);
  }

  /** Some editions of the Android package have a logo of their own, or none. */
  private showLogo() {
    // A package without an entry in the settings counts as 'all', which shows the first logo and
    // the label. A value that matches no name hides all three.
    const logo = settings.logos[sdk().AndroidVxInfo?.vxgid ?? ''] ?? 'all';
    this.wembLogo.visible = logo === 'wembLogo' || logo === 'all';
    this.zefLogo.visible = logo === 'zefLogo';
    this.labrz.visible = logo === 'all';
  }

  /** One of the friends waves to the player. */
  private greet(friend = this.friends.children[Math.floor(Math.random() * 5)] as SkeletonPlayer, clip = 'greet') {
    friend.play(clip, false);
    // The listener runs once and belongs to the friend, so each one returns to idle on its own.
    friend.once('stopped', friend, friend.play, ['idle']);
  }

  // Entering

  OnBtnEnter() {
    const manager = login();
    const server = manager.curServerInfo;
    // Shown at 10000 and tapped at 320000, the list is 310000 ms old, more than the five minutes
    // allowed, so it is fetched again before the login. While btnReEnter is set, further taps do
    // nothing.
    if (clock.now - (manager.LoginUIShowTime ?? 0) > freshness) {
      if (manager.btnReEnter) return;
      manager.btnReEnter = true;
      this.ReloadServerList();
    } else if (!server) this.OnOpenServerView();
    else if (isClosed(server)) Alert.ShowSingleBtnAlert(server.msg, () => this.ReloadServerList());
    else if (Global.IsWeiXin || (Global.IsNative && sdk().isActiveSDK)) this.askPlatform();
    else {
      // A typed account wins over the last one, and an empty last one counts as none, so that the
      // account window opens.
      this.userAcc ??= this.lastAcc || null;
      if (!this.userAcc) return this.askAccount();
      manager.curUserName = this.userAcc;
      this.StartLogin();
    }
  }

  /** The platform answers by `StartLogin` or `OnCancelLogin`. */
  private askPlatform() {
    if (!Global.IsWeiXin && !sdk().VxSDKInited) return Debug.Log('SDK未初始化成功');
    // Covers the screen before the call, so that an answer given during SDKLogin can still uncover
    // it.
    this.coverMask.visible = true;
    sdk().SDKLogin();
  }

  private askAccount() {
    this.AccountView.visible = true;
    this.input_acc.focus = true;
  }

  BtnreLogin() {
    this.OnBtnEnter();
  }

  StartLogin() {
    const server = login().curServerInfo;
    if (!server) return;
    this.coverMask.visible = true;
    // An open connection needs no new one; the login request goes out at once.
    if (net().IsConnectActive()) return login().LoginTos();
    // Must listen before ConnectServer, or a quick connection could be missed. stopListening takes
    // the handler off again.
    bus().on(CommonEnum.EventKey_SocketOnConnected, login(), login().OnConnect);
    // An entry of one character or none counts as no BGP address.
    const bgp = server.bgp?.length > 1 ? server.bgp : null;
    const isBgpOnly = bgp && (login().BgpLogin || login().IsStoreChannel);
    login().endLogin();
    login().SetPmsgFun();
    // The first argument is where to connect: the BGP address if it is forced and present,
    // otherwise the ordinary one. If no connection could be started, the cover goes away at once
    // so that the player can try again.
    this.coverMask.visible = net().ConnectServer(isBgpOnly ? bgp : server.game, bgp);
  }

  OnCancelLogin() {
    this.coverMask.visible = false;
  }

  ReloadServerList() {
    login().ReLoadServerList();
  }

  // Account

  OnOpenAccView() {
    this.AccountView.visible = true;
    if (this.lastAcc) this.input_acc.text = this.lastAcc;
  }

  OnAccBtnOK() {
    const account = this.input_acc.text.trim();
    // Spaces at the ends do not count: ten characters pass, eleven are refused, and blanks alone
    // count as empty.
    if (account && account.length <= longestAccount) {
      this.userAcc = account;
      this.closeAccount();
      Debug.Log(`account=${account}`);
      return;
    }
    Tips.ShowTip(account ? '帐号长度限制10位以内' : '帐号不能为空');
    this.input_acc.focus = true;
  }

  private closeAccount() {
    this.AccountView.visible = false;
  }

  OnSwitchAcc() {
    sdk().SwitchUser();
  }

  // Servers

  OnOpenServerView() {
    // If the login button still waits for a fresh list, it would log in behind the open one.
    login().btnReEnter = false;
    // Stays until the list is disposed, which calls CloseServerListView.
    this.serverListCover.visible = true;
    views().popView(PanelServerListView);
  }

  CloseServerListView() {
    this.serverListCover.visible = false;
  }

  OnSelectServer(id: number) {
    Debug.Log(`OnSelectServer=${id}`);
    const server = login().GetServerInfoById(id);
    if (server !== login().curServerInfo) {
      // Set before closing, so that whatever reacts to the closed connection already finds the
      // flag.
      net().ReLogin = true;
      net().CloseConnect();
      login().endLogin();
      // The login to the former server may have begun, and covered the screen.
      this.coverMask.visible = false;
    }
    // SetSerBtnInfo reads this field, so it has to be set first. An unknown id leaves no server,
    // and the button asks for a choice again.
    login().curServerInfo = server;
    this.SetSerBtnInfo();
    this.serverListView?.OnCloseSerView();
  }

  // For developers

  /** The right corners one after the other switch the log on. A tap elsewhere starts anew. */
  stageHd() {
    const { mouseX: x, mouseY: y } = this;
    // With the log on, this strip at the top left opens the command panel instead of counting as a
    // corner.
    if (Debug.IsShowLog && x < 50 && y < 200) {
      if (login().GameDefine?.isShowLog) views().popView(PanelGMView);
      return;
    }
    const digit = this.toCode(x, y);
    // A tap outside the corners gives an empty digit, which clears the input: '2' and then '3'
    // make '23', and a tap in the middle makes it empty again.
    this.inputCode = digit && this.inputCode + digit;
    // Compared as a whole, so after a wrong corner the code can match only once a tap elsewhere
    // has cleared the input.
    if (this.inputCode !== this.logCode) return;
    Debug.IsShowLog = true;
    Debug.Log('开启log');
    Tips.ShowTip('别乱点');
  }

  /** Clockwise from the top left, 1 to 4. */
  toCode(x: number, y: number): string {
    // On a stage 750 wide, x below 300 is left and x above 450 is right; what lies between belongs
    // to no corner.
    const [isLeft, isRight] = [x < corner, x > stage.width - corner];
    if (y < corner) return isLeft ? '1' : isRight ? '2' : '';
    if (y > stage.height - corner) return isRight ? '3' : isLeft ? '4' : '';
    return '';
  }

  // Edges

  /** The notch, above the stage, lies in black. */
  SetIphoneMask() {
    stage.background = '#000000';
  }

  /** The room on both sides of the stage lies in black, too. */
  SetPadMask() {
    stage.background = '#000000';
  }

  override onHide() {
    this.coverMask.visible = false;
    // A connection that opens after the panel is hidden must not start a login.
    this.stopListening();
  }

  override onDispose() {
    this.stopListening();
    // Leaves the entries alone if a newer panel has taken them over.
    if (PanelLoginView.Instance === this) login().LoginView = PanelLoginView.Instance = null;
  }

  private stopListening() {
    // Needs the same event, owner and function as in StartLogin, or the handler would stay.
    bus().off(CommonEnum.EventKey_SocketOnConnected, login(), login().OnConnect);
  }
}
