import { bus, Debug, getInstance } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import { LoaderPriority } from '../../../Core/Loader/LoaderPriority';
import { views } from '../../../Core/View/UIManager';
import { Bytes, files, stage } from '../../../engine';
import { fontSets } from '../../../Manager/FontManager';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { GameMain } from '../../Common/start/GameMain';
import { Initer } from '../../Common/start/Initer';
import { sdk } from '../../GameSDK/SDKManager';
import { PanelMainUI } from '../../MainUI/View/PanelMainUI';
import { CProto } from '../../Net/CProto';
import { reportTrouble } from '../../Net/reportTrouble';
import { login } from '../LoginManager';
import type { GameDefine, ServerInfo } from '../servers';
import { PanelLoginView } from './PanelLoginView';

const tables = 'res/config/config.zip';

/** What the login needs; it stays for the whole run. All else belongs to `GetEnterLoadingRes`. */
const firstFiles = () => [
  'res/atlas/Background.atlas',
  'res/atlas/Common.atlas',
  ...ui.Login.FullLoadingViewUI.UiRes,
  ...ui.Login.Panel_LoinUI.UiRes,
  tables,
];

/** Fetches what this screen and the next ones need before they ask for it. */
export function fetchAhead() {
  files.load(ui.Login.StartLoadingViewUI.UiRes, { done: () => files.load(firstFiles(), { ahead: true }) });
}

/** The first screen: reads the settings and the server list, loads what the next screens need, and opens the login. */
export class LoginLoadingView extends ui.Login.StartLoadingViewUI {
  static Instance: LoginLoadingView | null = null;
  override cachTime = 0;
  gameDefinePath = '';
  serverListPath = '';
  s998Path = '';
  preloadResList = firstFiles();

  constructor() {
    super();
    LoginLoadingView.Instance = this;
    this.progressBar.setValue(0.01);
    stage.background = '#000A1A';
    sdk().LoadingLog();
    GameMain.bgImg?.destroy();
    GameMain.bgImg = null;
  }

  override onInit() {
    this.LoadGameDefine();
  }

  LoadGameDefine() {
    const isAndroid = Global.IsAndroidNative && !Debug.IsEngineTestShell;
    this.gameDefinePath = `gameDefine_${isAndroid ? (Debug.IsDev ? 'android_dev' : 'android') : 'local'}.dat`;
    // The server list and the progress bar wait for these settings, so they come before other files.
    const options = { kind: 'buffer', priority: LoaderPriority.HEIGH, cache: false } as const;
    files.load(this.gameDefinePath, { ...options, done: data => this.onGameDefineLoaded(data) });
  }

  onGameDefineLoaded(data: ArrayBuffer | null) {
    const define = data && decode(data);
    if (!define) {
      Debug.logWarn('gameDefine加载失败');
      this.fail('启动配置加载失败,请重启游戏', 0.02, this.LoadGameDefine);
      reportTrouble(1002, '配置文件加载失败');
      return;
    }
    login().GameDefine = define;
    login().gameVersion = Global.CodeVersion;
    Debug.IsShowLog = define.isShowLog;
    this.LoadServerList();
    if (!Global.IsWeiXin && !Global.IsNative) login().LocalGameDefine = define;
    sdk().InitSDK(define.SDKType);
  }

  LoadServerList() {
    this.serverListPath = login().ServerListUrl = login().GetServerListUrl();
    Debug.Log(`serverListPath=${this.serverListPath}`);
    login().fetchList(this.serverListPath, 'loadServerList', list => this.onServerListLoadOk(list));
  }

  onServerListLoadOk(list: ServerInfo[] | null) {
    console.log('============ServerListLoad OK=========');
    this.onLoadProce(0.03);
    // A shell may have sent its own settings meanwhile, and their list be there.
    if (list && !login().serverListData) login().SetServerListData(list);
    if (login().serverListData) return this.preload();
    console.log('服务器列表加载失败1');
    this.fail('服务器列表加载失败,请重新登录', 0.03, this.LoadServerList);
  }

  private preload() {
    const loader = getInstance(Loader);
    const progress = (part: number) => this.onLoadProce(part);
    loader.loadAhead(this.preloadResList, 'loginLoadingRes', () => this.onLoadOk(), progress);
  }

  onLoadProce(part: number) {
    this.btnRetry.visible = false;
    this.progressBar.visible = !Global.IsIosNative;
    this.progressBar.setValue(part);
    this.SetLabText(Global.IsIosNative ? '正在进入游戏...' : `资源加载中    ${Math.floor(part * 100)}%`);
  }

  /** The files stay for the whole run. */
  onLoadOk() {
    if (!files.get(tables)) return this.fail('资源加载失败，请检查网络', 0.03, this.preload);
    getInstance(Initer).InitModules();
    getInstance(Initer).InitGameParams();
    if (Global.IsWeiXin) sdk().PlatformSDK?.CallSDKFun('initShare', null);
    bus().on(CommonEnum.OnLoadView, this, this.leaveFor);
    views().openView(PanelLoginView, null, false);
    CProto.Instance.InitProtoNames();
  }

  /** Closes this screen only when the next one shows, so that the player never sees an empty stage. */
  private leaveFor(next: Function) {
    if (next !== PanelLoginView) return;
    views().closeView3(this, false);
    // The files of the city load while the player chooses a server.
    const hud = views().uiConfig.get(PanelMainUI) ?? [];
    const city = [...login().GetEnterLoadingRes(), ...hud, ...ui.MainUI.Scene_MainUI.UiRes];
    files.load(city, { priority: LoaderPriority.LOW, ahead: true });
    GameMain.loadMoreFonts();
    fontSets().init();
  }

  SetLabText(msg: string | null) {
    if (msg) this.labPercent.text = msg;
  }

  LoadS998Server() {
    this.s998Path = login().GetS998Server();
    login().fetchList(this.s998Path, 's998Path', list => this.onS998Loaded(list));
  }

  onS998Loaded(list: ServerInfo[] | null) {
    if (list) login().Sets998Server(list);
    else Debug.logWarn('998审核服务器列表加载失败');
  }

  override onDispose() {
    LoginLoadingView.Instance = null;
  }

  /** The player may try this step again. */
  private fail(text: string, part: number, step: () => void) {
    this.onLoadProce(part);
    this.SetLabText(text);
    this.btnRetry.visible = true;
    const again = () => {
      this.onLoadProce(part);
      step.call(this);
    };
    this.btnRetry.offAll('click').once('click', this, again);
  }
}

/** Every byte is inverted. */
function decode(data: ArrayBuffer): GameDefine | null {
  const bytes = new Bytes();
  bytes.writeUint16(data.byteLength);
  bytes.writeBytes(new Uint8Array(data).map(byte => ~byte));
  bytes.pos = 0;
  try {
    const text = bytes.readText();
    console.log(text);
    return JSON.parse(text);
  } catch {
    return null;
  }
}
