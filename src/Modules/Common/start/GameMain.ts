import { bus, Debug, getInstance } from '../../../Common';
import { eventKeys } from '../../../Common/Event/eventKeys';
import {
  addFontFace,
  clock,
  files,
  host,
  Label,
  layouts,
  Picture,
  set,
  setDefaultFont,
  stage,
  start,
  Zip,
} from '../../../engine';
import { settings } from '../../../settings';
import { SDKPlatformId } from '../enums';
import { Global } from '../Global';

type Game = typeof import('../../../game');

function resourceBase() {
  const { resourceAddress } = settings;
  return Debug.LocalDev ? resourceAddress.replace('https:', 'http:') : resourceAddress;
}

/** Brings the game from nothing to its first screen. */
export class GameMain {
  /** The start picture; the loading screen takes it away. */
  static bgImg: Picture | null = null;
  /** For how long the title shows at least, in ms. */
  static titleTime = 1000;

  uiZipUrl = 'ui.zip';
  uiUrl = 'ui.json';
  /** Tells the player what went wrong. */
  fontText: Label | null = null;
  fontDetail: Picture | null = null;

  private logView: Game['LogView'] | null = null;

  constructor(private game: Promise<Game>) {
    Global.IsNative = host.kind === 'shell';
    start({ width: 720, height: 1280 });
    if (host.kind === 'minigame' || Debug.LocalDev) {
      Global.IsWeiXin = true;
      Debug.Log('Global.IsWeiXin = true');
    }
    Global.CodeVersion = '1.0.01.01';
    this.noteScreen();
    this.noteSystem();
    if (Global.IsWeiXin) files.base = resourceBase();
    this.readManifest();
    if (Global.IsWeiXin) game.then(loaded => this.startSdk(loaded));
    stage.on('LogView_Event', this, this.getLog);
    game.then(({ LogView }) => (this.logView = LogView)).catch(() => {});
  }

  loadFont() {
    if (!Global.IsWeiXin && !Global.IsNative) {
      addFontFace('GameFont', 'Font_dorn.TTF');
      setDefaultFont('GameFont, GameTexts, GameNames');
      // Out of sight, so that the font is fetched at once.
      stage.addChild(set(new Label('囃'), { font: 'GameFont', x: 5000, y: 5000 }));
    }
    host.shellProgress(100);
    this.fontDetail = stage.addChild(new Picture('res/Image/Login/logo_txt.png'));
    set(this.fontDetail, { x: 132, y: 450, width: 456, height: 211 });
  }

  /** For the texts behind the login, and for names with characters that no text has. */
  static loadMoreFonts() {
    if (Global.IsWeiXin || Global.IsNative) return;
    addFontFace('GameTexts', 'Font_texts.TTF');
    addFontFace('GameNames', 'Font_names.TTF', true);
  }

  loadImg() {
    GameMain.bgImg = stage.addChild(new Picture('res/Image/Login/miniloadingBg.jpg'));
    set(GameMain.bgImg, { width: 720, height: 1280 });
  }

  /** From now on files are found. Without a manifest they go by their plain names. */
  OnVersionOk(found: boolean) {
    if (!found) Debug.logError('没有版本文件 version.json');
    this.loadFont();
    files.load(this.uiZipUrl, { done: () => this.onUiZipLoaded() });
  }

  onUiZipLoaded() {
    try {
      layouts.install(JSON.parse(new Zip(files.get(this.uiZipUrl)).read(this.uiUrl) ?? ''));
      clock.after(GameMain.titleTime, this, this.init);
      // Meanwhile, what the first screens will ask for.
      this.game.then(({ fetchAhead }) => fetchAhead()).catch(() => {});
    } catch (error) {
      Debug.logError(`${this.uiZipUrl}: ${error}`);
      this.askToRetry('界面资源加载失败，点击屏幕重试', this.startOver);
    }
    files.free(this.uiZipUrl);
  }

  async init() {
    const game = await this.game.catch(error => {
      Debug.logError(error);
      this.askToRetry('游戏加载失败，点击屏幕重试', () => location.reload());
    });
    if (!game) return;
    this.loadImg();
    getInstance(game.Initer).initStage();
    getInstance(game.FriendManager).init();
    // Until then the title is all that there is to see.
    bus().once(eventKeys.OnLoadView, this, this.removeTitle);
    getInstance(game.UIManager).openView(game.LoginLoadingView, null, false);
  }

  private removeTitle() {
    clock.stop(this, this.showLife);
    this.fontText?.destroy();
    this.fontDetail?.destroy();
    this.fontText = this.fontDetail = null;
  }

  getLog(text: string) {
    this.logView?.addLog(text);
  }

  private readManifest() {
    this.fontText = stage.addChild(new Label());
    set(this.fontText, { fontSize: 30, color: '#1F1F1F', x: 300, y: 700 });
    clock.every(1000, this, this.showLife);
    // The number defeats every cache on the way.
    files.readManifest(`${files.base}version.json?${clock.now}`, found => this.OnVersionOk(found));
  }

  /** Moves the dots of "加载中...", so that a long wait doesn't look like a crash. */
  private showLife() {
    const { length } = this.fontText!.text;
    this.fontText!.text = '加载中...'.slice(0, length < 6 ? Math.max(3, length + 1) : 3);
  }

  private startOver() {
    for (const child of [...stage.children]) child.destroy();
    this.readManifest();
  }

  private noteScreen() {
    const [short, long] = [host.width, host.height].sort((a, b) => a - b);
    Debug.Log(`width=${long} height=${short} width/height=${long / short}`);
    stage.background = '#FFFFFF';
    Global.IsPadRate = Global.IsWeiXin && long / short < 1.5;
  }

  private noteSystem() {
    if (host.isIos) Debug.Log('IOS');
    else if (host.isAndroid) Debug.Log('Android');
    Global.IsIosNative = Global.IsNative && host.isIos;
    Global.IsAndroidNative = Global.IsNative && host.isAndroid && !host.isIos;
  }

  private startSdk({ SDKManager }: Game) {
    getInstance(SDKManager).InitSDK(SDKPlatformId.WXRalo);
    getInstance(SDKManager).StartGameLog();
  }

  private askToRetry(text: string, again: () => void) {
    clock.stop(this, this.showLife);
    set(this.fontText!, { text, x: 0, width: 720, align: 'center' });
    stage.once('click', this, again);
  }
}
