/*
 * Runs the short text commands that developers choose or type. `execute` cuts the text at the
 * first ":" and looks the word up in `actions`; a word that is not there goes to the server with
 * its whole text. The offered list is only a menu, so some actions can be reached by typing alone.
 * Several actions change state that other modules read later, such as the login flags.
 */
import { Debug, getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { host, stage, storage } from '../../engine';
import { settings } from '../../settings';
import { ActivityCenterView } from '../Activity/View/ActivityCenterView';
import { comics } from '../Comic/ComicManager';
import { Global } from '../Common/Global';
import { links } from '../Common/links/NavigateManager';
import { config } from '../Config/ConfigManager';
import { equipment } from '../Equipment/EquipmentManager';
import { sdk } from '../GameSDK/SDKManager';
import { GrowSysModel } from '../GrowSys/GrowSysModel';
import { guide } from '../Guide/GuideManager';
import { lottery } from '../Lottery/LotteryManager';
import { reconnection } from '../Net/NetReconnectManager';
import { OperaManager } from '../Opera/OperaManager';
import { payments } from '../Pay/PayManager';
import { stages } from '../PVE/PVEManager';
import { shares } from '../Share/ShareManager';
import { SharePanel } from '../Share/View/SharePanel';
import { sounds } from '../Sound/SoundManager';
import { Tips } from '../TipAlert/Tips';
import { login } from './LoginManager';
import { cmd } from './LoginModel';
import { LogView } from './View/LogView';

/** What the panel offers: a name, and the command behind it. */
export const offered: [name: string, command: string][] = [
  ['打开Fps', 'fps'],
  ['打开log', 'log'],
  ['升级', 'level:39'],
  ['公司升级', 'comp_lev:9'],
  ['增加宝石', 'coin:1,100'],
  ['增加金币', 'coin:2,100'],
  ['增加白钻', 'coin:3,100'],
  ['关卡', 'jump_dungeon:3007'],
  ['重置直播活动', 'reset_live_cnt:4'],
  ['公会签到重置', 'reset_guild_sign'],
  ['引导', 'guide_id:4060'],
  ['增加管理值', 'manage:100'],
  ['获得背包物品', 'buy:1001002,1'],
  ['增加设备', 'add_equip:1'],
  ['添加卡牌', 'card:0'],
  ['充值', 'pay:2'],
  ['充值:id', 'charge:1'],
  ['SDK充值', 'sdkPay:999'],
  ['邮件', 'letter:10,1002010,1,1'],
  ['增加活跃度', 'liveness:1'],
  ['刷新任务', 'mission'],
  ['刷新活动', 'party:0'],
  ['刷新订单', 'order:0'],
  ['重置boss', 'reset_boss:0'],
  ['重置boss次数', 'reset_boss_cnt'],
  ['通关副本', 'dungeon:1001'],
  ['清空背包', 'clear_bag'],
  ['踢人下线（昵称）', 'kick:'],
  ['满体力', 'full_player_energy'],
  ['增加（升级）时装', 'add_fashion:1'],
  ['增加称号', 'add_title:1'],
  ['总属性增强', 'attr_streng:100'],
  ['播放Comic', 'comic:1001'],
  ['播放剧情', 'opera:1001'],
  ['改时间', 'time:2018,12,14,20,00,0'],
  ['加效果', 'effect:4000,1'],
  ['静音:1', 'SoundMuted:1'],
  ['播放音乐', 'playBgMusic'],
  ['播放音效', 'playSound'],
  ['AccLogin', 'AccLogin'],
  ['Enter', 'Enter'],
  ['InServerList', 'InServerList'],
  ['红颜大礼包', 'soulMate'],
  ['职工大礼包', 'cardUp'],
  ['订单打怪点击效果', 'OrderClick:0,1'],
  ['开放设备', 'OpenEquip'],
  ['重启游戏', 'Restart'],
  ['重新登录', 'ReturnToLogin'],
  ['微信Debug', 'SetWxEnableDebug'],
  ['CallAndroidSDK', 'CallAndroidSDK'],
  ['打开', `openPage:${settings.groupAddress}`],
  ['打死订单', 'KillOrder'],
  ['开奖', 'open_zodiac'],
  ['设置Log', 'setLogFun'],
  ['终结引导', 'endGuide'],
  ['商海争霸活动开启', 'BusyCompetition'],
  ['增加财神设备', 'mammon:2600111'],
];

/** What the client does itself, by the word before ":"; each gets the text behind it. */
const actions: Record<string, (text: string) => void> = {
  // Screens and stories
  log: () => views().popView(LogView),
  jump_dungeon: id => stages().JumpToStage(Number(id), true),
  guide_id(id) {
    // Open windows would lie over the guide.
    views().closeAllPopViews();
    guide().onFinishTask(Number(id));
  },
  endGuide: () => guide().finishAll(),
  comic: id => comics().startComic(Number(id), null),
  opera: id => OperaManager.start(Number(id)),
  activity_center() {
    views().closeAllPopViews();
    views().openView(ActivityCenterView);
  },
  link: id => links().OnLink(Number(id)),
  openPage(address) {
    // Only the native app opens an address; elsewhere the command does nothing.
    if (!Global.IsNative) return;
    Tips.ShowTip(address);
    host.openUrl(address);
  },

  // Gifts
  add_fashion: id => getInstance(GrowSysModel).upgradeFashionTos(Number(id)),
  // Sends 22 commands: 1 for the first range, 17 for the second and 4 for the third.
  soulMate: () => buy([1033004, 1033004], [1032001, 1032017], [1031001, 1031004]),
  // Sends 68 commands: 24, 4 and 40.
  cardUp: () => buy([1002401, 1002424], [1000004, 1000007], [1010009, 1010048]),
  sdkPay(id) {
    const row = config().GetConfigByIdAync('pay', id, 'id', false);
    // An id without a row in the pay table starts no payment.
    if (row) payments().SDKPay(row);
  },
  OpenEquip() {
    equipment().isOpen = true;
  },
  open_zodiac() {
    cmd('open_zodiac');
    // Set here at once, without waiting for an answer from the server.
    lottery()._leftTime = 0;
  },
  BusyCompetition: () => cmd('biz'),
  KillOrder() {},

  // Sound
  SoundMuted(value) {
    // 1 mutes and 0 gives the sound back; so does a text that is not a number, since NaN is not >=
    // 1.
    sounds().Muted = Number(value) >= 1;
  },
  playBgMusic: type => sounds().PlayMusic(type),
  playSound: type => sounds().PlaySound(Number(type)),

  // Login and servers
  AccLogin() {
    Global.AccLogin = true;
    // The flag alone does not change a login panel that is already open, so its button is shown
    // here as well.
    const view = login().LoginView;
    if (view) view.btn_account.visible = true;
  },
  Enter: () => login().SetEnterInfo(),
  InServerList() {
    const { GameDefine } = login();
    const [open, test] = ['', 'in-'].map(prefix => `://${prefix}${settings.resourceHost}`);
    // Nothing to do without an address, or if it points to the test host already.
    if (!GameDefine?.serverlist_url || GameDefine.serverlist_url.includes(test)) return;
    // Puts "in-" before the host name and leaves the rest of the address as it is. The reload then
    // fetches the list from there.
    GameDefine.serverlist_url = GameDefine.serverlist_url.replace(open, test);
    login().ReLoadServerList();
  },
  bgp() {
    // Read by StartLogin of the login panel, so it takes effect with the next connection.
    login().BgpLogin = true;
    Tips.ShowTip('开启BGP');
  },
  iosdev: () => chooseIosList('dev', true),
  iosdis: () => chooseIosList('dis', false),
  ReturnToLogin: () => reconnection().ReturnToLogin(),

  // The platform
  Restart: () => sdk().ReStartGame(),
  SetWxEnableDebug: () => sdk().SetWxEnableDebug(),
  CallAndroidSDK(text) {
    // The text holds a function name and, after "#", its parameters: "share#1" calls share with
    // "1", while "share" alone passes null.
    const [name, params] = splitAt(text, '#');
    sdk().PlatformSDK?.CallSDKFun(name, params);
  },
  showShareMenu: () => sdk().PlatformSDK?.CallSDKFun('initShare', null),
  onShareAppMessage: () => shares().doShare(result => Tips.ShowTip(`shareok${result}`)),
  shareShow: () => views().popView(SharePanel),
  toTempFilePath: sharePicture,

  // The log
  fps: () => Debug.ShowFPS(true),
  setLogFun() {
    // Flipped first, so that SetLogFunc works with the new value.
    Debug.IsShowLog = !Debug.IsShowLog;
    Debug.SetLogFunc();
    Tips.ShowTip(`方法已覆盖 IsShowLog=${Debug.IsShowLog}`);
  },
};

/** Runs a command here, or else on the server. */
export function execute(text: string | null) {
  if (!text) return;
  const [word, rest] = splitAt(text, ':');
  // Asks for own keys only; otherwise a word such as "toString" would find a method every object
  // inherits. 'fps' runs here, while 'level:39' has no action and goes to the server uncut.
  if (Object.hasOwn(actions, word)) actions[word](rest ?? '');
  else cmd(text);
}

/** A text that begins with the sign stays whole. */
function splitAt(text: string, sign: string): [string, string | null] {
  // Only the first sign splits, so an address behind "openPage:" keeps its own colons.
  // 'buy:1001002,1' becomes 'buy' and '1001002,1'; without the sign the second part is null.
  const at = text.indexOf(sign);
  return at > 0 ? [text.slice(0, at), text.slice(at + 1)] : [text, null];
}

/** A thousand of each item. */
function buy(...ranges: [first: number, last: number][]) {
  // Both ends of a range are included, and each id is a command of its own.
  for (const [first, last] of ranges) for (let id = first; id <= last; id++) cmd(`buy:${id},1000`);
}

function chooseIosList(tip: string, isTest: boolean) {
  Tips.ShowTip(tip);
  // Stored before the reload, so that the choice is in place when the list is fetched.
  storage.set('ios_devTest', String(isTest));
  login().ReLoadServerList();
}

/** Shares what shows in the corner of the screen. */
function sharePicture() {
  if (!Global.IsWeiXin) return;
  // On this platform a canvas can write itself to a file.
  const canvas = stage.snapshot() as { toTempFilePath(call: object): void } | null;
  // Takes the 400 by 400 square at the top left and writes it 500 wide and 400 high, so the
  // picture is stretched sideways. Without a snapshot nothing happens.
  canvas?.toTempFilePath({
    x: 0,
    y: 0,
    width: 400,
    height: 400,
    destWidth: 500,
    destHeight: 400,
    success({ tempFilePath }: { tempFilePath: string }) {
      Debug.Log(`toTempFilePath ok ${tempFilePath}`);
      // Sharing has to wait for this callback, because the path of the file is known only now.
      host.wx?.shareAppMessage({ imageUrl: tempFilePath });
    },
  });
}
