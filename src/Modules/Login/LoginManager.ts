import { bus, Debug, getInstance, oneOf } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { clock, files, storage, tabStorage } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { GameDataManager } from '../../Manager/GameDataManager';
import * as ui from '../../ui';
import { CommonEnum } from '../Common/CommonEnum';
import { SDKPlatformId } from '../Common/enums';
import { Global } from '../Common/Global';
import { EnterLoadingView } from '../Common/start/EnterLoadingView';
import { config } from '../Config/ConfigManager';
import { sdk } from '../GameSDK/SDKManager';
import { net } from '../Net/NetManager';
import { OperaManager } from '../Opera/OperaManager';
import { Tips } from '../TipAlert/Tips';
import { LoginModel } from './LoginModel';
import { debugListAddress, listAddress, reviewListAddress } from './listAddresses';
import { androidForm, iosForm, type LoginForm, localForm, publisherForm, weixinForm } from './loginForms';
import { type GameDefine, readServers, type ServerInfo, stateOf } from './servers';
import { PanelCreateRole } from './View/PanelCreateRole';
import type { PanelLoginView } from './View/PanelLoginView';

const { Lcd_LoginServer, Lcd_LoginAcc } = GameDataManager.Instance;
const openingStory = 10000;
/** Milliseconds for the answer to a login. */
const patience = 15000;

/** The servers, the account, and the way from the one to the other. */
export class LoginManager extends BaseManager {
  GameDefine: GameDefine | null = null;
  /** The same on a desktop browser, or what an Android shell has pushed. */
  LocalGameDefine: GameDefine | null = null;
  gameVersion = '';

  serverListData: ServerInfo[] | null = null;
  serverS998: ServerInfo[] | null = null;
  curServerInfo: ServerInfo | null = null;
  curServerId = 0;
  /** A typed account, or the code that a platform gives for one login. */
  curUserName = '';
  /** The last server with the role's sex: "12~2". */
  allSelectServerInfo = '';

  useWeixinLogin = true;
  retryLoginNum = 0;
  /** Through whose share the player has come. */
  in_shareId = 0;
  /** A press of the login button waits for a new list. */
  btnReEnter = false;
  /** From when on the list counts as fresh, in ms. */
  LoginUIShowTime: number | null = null;
  /** When the game went to the background, in ms of the wall clock. */
  AppHideTimeMark: number | null = null;
  IsSDKInitFail = false;
  /** Logs in by the alternative addresses. */
  BgpLogin = false;
  IsStoreChannel = false;
  IsUnionServer = false;
  ApkVersion: string | null = null;
  preloadResList: string[] | null = null;

  ServerListUrl = '';
  ServerListDebugMsg = '';
  debugServerListPath = '';

  LoginView: PanelLoginView | null = null;
  view: PanelCreateRole | null = null;
  /** A login has been sent and not been answered yet. */
  private isAsking = false;

  // Servers

  SetServerListData(list: ServerInfo[]) {
    this.serverListData = list;
    this.updtServerList();
    this.CheckServerList();
  }

  GetServerListUrl(): string {
    return listAddress(this.GameDefine?.serverlist_url ?? '');
  }

  /** Fetches the list again. The old one stays until the new one is there. */
  ReLoadServerList() {
    this.ServerListUrl = this.GetServerListUrl();
    console.log(`ReLoadServerList() serverListPath=${this.ServerListUrl}`);
    this.fetchList(this.ServerListUrl, 'loadServerList', list => this.onReServerListLoad(list));
  }

  private onReServerListLoad(list: ServerInfo[] | null) {
    console.log('============onReServerListLoad Ok=========');
    const isPressWaiting = this.btnReEnter;
    this.btnReEnter = false;
    if (!list) {
      console.log('服务器列表加载失败2');
      if (isPressWaiting) Tips.ShowTip('服务器连接失败');
      return;
    }
    this.SetServerListData(list);
    this.LoginUIShowTime = clock.now;
    if (this.curServerInfo) this.curServerInfo = this.GetServerInfoById(this.curServerInfo.server_ID);
    this.LoginView?.SetSerBtnInfo();
    if (isPressWaiting) this.LoginView?.BtnreLogin();
  }

  /** Hands over the servers of a list, or null when there are none. */
  fetchList(address: string, group: string, done: (list: ServerInfo[] | null) => void) {
    const options = { kind: 'json', priority: 0, cache: false, ignoreCache: true, group } as const;
    files.load(address, { ...options, done: data => done(readServers(data)) });
  }

  GetDefaultServer(): ServerInfo | null {
    const candidates = this.servers.filter(server => server.randomSer == 1);
    return oneOf(candidates) ?? this.servers.at(-1) ?? null;
  }

  GetServerInfoById(id: number | string): ServerInfo | null {
    return this.servers.find(server => server.server_ID == id) ?? null;
  }

  /** The place of the chosen server, from 1. */
  GetCurServerIndex(): number {
    return this.servers.findIndex(server => server.server_ID == this.curServerId) + 1 || 1;
  }

  GetMaxServerIndex(): number {
    return Math.max(0, ...this.servers.map(server => server.server_index));
  }

  GetSerIconUrl(isHot: number): string {
    return stateOf(isHot).icon;
  }

  GetSerStatus(isHot: number): [label: string, color: string, color2: string] {
    const { label, color } = stateOf(isHot);
    return [label, color, color];
  }

  /** Lets testers in while the server is closed. */
  SetEnterInfo() {
    if (this.curServerInfo) this.curServerInfo.isActive = '1';
  }

  GetS998Server(): string {
    return reviewListAddress(this.GameDefine?.serverlist_url ?? '');
  }

  Sets998Server(list: ServerInfo[]) {
    this.serverS998 = list;
    this.updtServerList();
  }

  SetApkVersion(version: string) {
    this.ApkVersion = version;
    this.updtServerList();
  }

  /** Adds the review server for packages that are new enough, on the platforms that its `msg` lists. */
  private updtServerList() {
    const review = this.serverS998?.[0];
    const platform = sdk().AndroidVxInfo?.vxpid;
    if (!this.IsUnionServer || !review || !platform || !this.serverListData) return;
    if (!this.ApkVersion || !review.testVersion || this.serverListData.includes(review)) return;
    const isNewEnough = this.ApkVersion.localeCompare(review.testVersion, 'en', { numeric: true }) >= 0;
    if (isNewEnough && review.msg.split(',').includes(platform)) this.serverListData.push(review);
  }

  /** Compares a test list with the one that the resource host has, in the log. */
  private CheckServerList() {
    const [first] = this.servers;
    if (this.LocalGameDefine || !first?.cdnTest) return;
    const message = `Hase_CdnTest#Url=${this.ServerListUrl}#serverId=${first.server_ID}`;
    this.debugServerListPath = debugListAddress(this.GameDefine?.serverlist_url ?? '');
    this.ServerListDebugMsg = `${message}#debugUrl=${this.debugServerListPath}`;
    this.fetchList(this.debugServerListPath, 'debugServerList', list => {
      const [first] = list ?? [];
      if (first) this.ServerListDebugMsg += `#serverId=${first.server_ID}#Hase_CdnTest=${first.cdnTest ?? '=null'}`;
      Debug.Log(`ServerListDebugMsg=${this.ServerListDebugMsg}`);
    });
  }

  private get servers(): ServerInfo[] {
    return this.serverListData ?? [];
  }

  // Login

  OnConnect(type: number) {
    if (type === 1) {
      Debug.Log('WebSocket连接成功');
      // After a reconnect, the login that was sent before still holds, and only its answer is awaited anew.
      if (this.isAsking) this.awaitAnswer();
      else if (!net().IsLogined) this.LoginTos();
      return;
    }
    this.cover(false);
    clock.stop(this, this.giveUp);
    if (!net().IsReConnect() && !net().CanReconnect) Tips.ShowTip('服务器连接失败');
    Debug.Log('WebSocket连接失败');
  }

  /** Logs in the way of this host. */
  LoginTos() {
    if (Global.IsWeiXin && this.useWeixinLogin) {
      if (sdk().SDKType === SDKPlatformId.WXRalo) this.WXRaloLogin();
      else this.WeiXinLogin();
    } else if (Global.IsNative && sdk().isActiveSDK) {
      if (Global.IsAndroidNative) this.AndroidVxLogin();
      else if (Global.IsIosNative) this.IosVxLogin();
    } else this.LocalEnter();
  }

  LocalEnter() {
    this.send(localForm(this.curUserName));
  }

  WeiXinLogin() {
    this.send(weixinForm(this.curUserName));
  }

  WXRaloLogin() {
    this.send({ ...publisherForm(sdk().wxRaloLoginInfo, sdk().WxSystemInfo), ...this.typedAccount });
  }

  IosVxLogin() {
    this.send({ ...iosForm(sdk().IosVxInfo), ...this.typedAccount });
  }

  AndroidVxLogin() {
    this.send({ ...androidForm(sdk().AndroidVxInfo), ...this.typedAccount });
  }

  /** For testers on phones: the account that was typed in, which no platform has confirmed. */
  private get typedAccount(): LoginForm {
    if (!Global.AccLogin) return {};
    return this.LoginView ? { is_release: false, account: this.LoginView.userAcc ?? '' } : { is_release: false };
  }

  private send(form: LoginForm) {
    const { curServerId: server_id } = this;
    const usual = {
      agent_id: 1,
      log_agent_id: 1,
      is_release: true,
      name: '',
      ext: '',
      device_id: 'device_id',
      time: 0,
    };
    getInstance(LoginModel).LoginTos({ ...usual, ...form, server_id, client_version: Global.CodeVersion, cm: 0 });
    this.awaitAnswer();
  }

  private awaitAnswer() {
    this.isAsking = true;
    this.cover(true);
    clock.after(patience, this, this.giveUp);
  }

  /** The answer is there, or nobody waits for it any more. */
  endLogin() {
    this.isAsking = false;
    clock.stop(this, this.giveUp);
  }

  private giveUp() {
    this.endLogin();
    net().CloseConnect();
    this.OnLoginFail();
    Tips.ShowTip('服务器连接失败');
  }

  OnLoginFail() {
    this.cover(false);
  }

  /** Lies over the login screen while an answer is to come. */
  private cover(visible: boolean) {
    if (this.LoginView) this.LoginView.coverMask.visible = visible;
  }

  /** From now on the texts of the server can be read. */
  SetPmsgFun() {
    net().SetPmsgFun(id => this.pmsgIdToStr(id));
  }

  pmsgIdToStr(id: number) {
    return config().GetConfigByIdAync('LangTxt', id);
  }

  // What the device remembers

  SetLoginLocalData() {
    this.allSelectServerInfo = `${this.curServerId}~${Global.roleSex}`;
    for (const store of [storage, tabStorage]) {
      store.set(Lcd_LoginServer, this.allSelectServerInfo);
      store.set(Lcd_LoginAcc, this.curUserName);
    }
  }

  /** Of this tab, if somebody has played in it. */
  get lastAccount(): string | null {
    return tabStorage.get(Lcd_LoginAcc) ?? storage.get(Lcd_LoginAcc);
  }

  GetLcd_LoginServre(): string | null {
    return tabStorage.get(Lcd_LoginServer) ?? storage.get(Lcd_LoginServer);
  }

  /** Server and sex of each role that is remembered, the latest last. */
  GetAllLocalServerInfo(): string[] | null {
    return this.GetLcd_LoginServre()?.split('|') ?? null;
  }

  GetLastLocalServerInfo(): string[] | null {
    this.allSelectServerInfo = this.GetLcd_LoginServre() ?? '';
    return this.allSelectServerInfo ? this.allSelectServerInfo.split('|').at(-1)!.split('~') : null;
  }

  // Into the game

  /** The login screen shows until the story does. */
  OpenCreatRoleOpera() {
    bus().once(CommonEnum.OnLoadView, this, this.hideLoginView);
    files.load(ui.Login.Panel_CreatRoleNewUI.UiRes, { ahead: true });
    OperaManager.start(openingStory, () => this.OpenCreatRoleView());
  }

  private hideLoginView() {
    // If the player has left meanwhile, this is a new login screen, and stays.
    if (this.LoginView && net().IsLogined) this.LoginView.visible = false;
  }

  OpenCreatRoleView() {
    // The player may have left during the story.
    if (net().IsLogined) views().openView(PanelCreateRole);
  }

  OnCreateRole(roleId: number, roleName: string) {
    sdk().CreatRoleLog(this.curServerId, roleId, roleName, this.curServerInfo?.server_name ?? '');
  }

  OnEnterGame(roleId: number, roleName: string, lev: number) {
    sdk().LoginLog(this.curServerId, roleId, roleName, lev, this.curServerInfo?.server_name ?? '');
  }

  GetEnterLoadingRes(): string[] {
    const names = [
      'Background',
      'Common',
      'MainUI',
      'MainUINew',
      'Chat',
      'ChatFace',
      'CommonNew',
      'BackgroundNew',
      'Renown',
    ];
    this.preloadResList ??= [
      ...names.map(name => `res/atlas/${name}.atlas`),
      // Of the order screen no more than this: its office is large, and seldom seen.
      'res/atlas/Order.atlas',
      'res/Image/CommonNew/common2_008.png',
      ...ui.WebCast.Panel_WebCastMainUI.UiRes,
      ...ui.Card.PanelNewCardUI.UiRes,
      ...ui.PVE.Panel_PVEUI.UiRes,
    ];
    return this.preloadResList;
  }

  /** The replies wait until the main screens can show what they tell. */
  StartPreloadRes() {
    net().IsCacheToc = true;
    views().openView(EnterLoadingView);
  }

  OnEnterLoadOk() {
    net().RunCacheTocList();
  }

  override CleanData() {
    this.endLogin();
    Global.role_id = 0;
    this.btnReEnter = false;
    this.LoginUIShowTime = null;
  }
}

export const login = () => getInstance(LoginManager);
