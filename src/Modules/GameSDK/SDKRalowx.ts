/*
 * Runs the steps of the mini-game platform through the publisher's SDK. `CallSDKFun` finds a step
 * by name in `steps` and gives it the fields as texts; names that aren't there go to the base
 * class. `InitSDK` must come first, since it makes the publisher object that login, records,
 * payment and sharing use. The login result is kept in the SDK manager, and payment and group
 * shares depend on it. Videos go straight to the platform and report their readiness through
 * `WxVideoAdOk`.
 */
import { Debug } from '../../Common';
import {
  files,
  host,
  type PhoneInfo,
  type Publisher,
  type PublisherLogin,
  type RewardedVideo,
  type Shared,
} from '../../engine';
import { settings } from '../../settings';
import { ShareResult } from '../Common/enums';
import { login } from '../Login/LoginManager';
import { ShareManager, shares } from '../Share/ShareManager';
import { Tips } from '../TipAlert/Tips';
import { MiniGameSDK, tellPayment } from './MiniGameSDK';
import { sdk } from './SDKManager';
import { ShareExtInfo } from './ShareExtInfo';

/** From this version on the platform has rewarded videos. */
const videoVersion = '2.0.4';
const retries = 3;

/** How the publisher's SDK sets itself up, and the button that it shows by itself. */
const initConfig = {
  game: settings.publisherGame,
  isTest: true,
  isShowButton: true,
  mustUnionID: true,
  payApiKey: settings.payApiKey,
  logKey: settings.logKey,
  buttonConfig: {
    buttonStyle: {
      left: 10,
      top: 76,
      width: 200,
      height: 40,
      lineHeight: 40,
      backgroundColor: '#44B549',
      color: '#ffffff',
      textAlign: 'center',
      fontSize: 16,
      borderRadius: 4,
    },
    buttonImg: '',
    buttonTitle: '开 始 游 戏',
  },
};

/** The publisher's SDK on the mini-game platform: login, records, payment and sharing. */
export class SDKRalowx extends MiniGameSDK {
  /** Shares go through the publisher, not the platform. */
  static useWxShare = false;
  WXRaloSDK: Publisher | null = null;
  shareImgPath = '';
  private _initCfg = initConfig;
  /**
   * Holds until the platform has told its version. It lies below `videoVersion`, so no video is
   * set up before that.
   */
  private _wxSDKVersion = '1.9.0';
  private _wxVersion = '';
  private _rewardVideoAd: RewardedVideo | null = null;
  /** Since the last video that was loaded. */
  private _loadFailNum = 0;

  /**
   * All fields arrive as texts, in the order in which `SDKManager` joins them, so both sides must
   * change together.
   */
  private readonly steps: Record<string, (...fields: string[]) => void> = {
    Login: () => this.login(),
    LoginLog: (server, role, rolename, level) =>
      this.record('loginServer', '登录区服日志记录', { server, role, rolename, level }),
    CreatRoleLog: (server, role, rolename) => this.record('createRole', '创建角色日志记录', { server, role, rolename }),
    StartGameLog: () => this.WXRaloSDK?.eventLog({ event: 'fqdl' }),
    LoadingLog: () => this.WXRaloSDK?.eventLog({ event: 'yxjz' }),
    SelectServerEvent: server => this.WXRaloSDK?.eventLog({ server, rolename: '', roleid: '', event: 'jrxf' }),
    CreatRoleEvent: server => this.WXRaloSDK?.eventLog({ server, rolename: '', roleid: '', event: 'jrcj' }),
    OnEnterGame: (server, roleid, rolename) => this.WXRaloSDK?.eventLog({ server, roleid, rolename, event: 'jryx' }),
    RequestPayment: price => this.pay(Number.parseInt(price, 10)),
    initShare: () => this.initShare(),
    InitVideoAd: () => this.initVideo(),
    ShowVideoAd: () => this.showVideo(),
  };

  InitSDK() {
    // Without a publisher on the host the object stays null, and the steps that call it with `?.`
    // do nothing.
    if (host.publisher) this.WXRaloSDK = new host.publisher(this._initCfg);
    host.wx?.getSystemInfo({ success: res => this.WxSystemInfo(res) });
  }

  WxSystemInfo(res: PhoneInfo) {
    this._wxSDKVersion = res.SDKVersion;
    this._wxVersion = res.version;
    Debug.Log(`WxSystemInfo version=${this._wxVersion} ${JSON.stringify(res)}`);
  }

  override CallSDKFun(funName: string, params: string | null = null) {
    Debug.Log(`CallSDKFun() funName=${funName} params=${params}`);
    // `hasOwn` keeps inherited names such as "toString" from passing for steps. A step without
    // params still gets one field, an empty text.
    if (Object.hasOwn(this.steps, funName)) this.steps[funName](...(params ?? '').split(','));
    else super.CallSDKFun(funName, params);
  }

  /**
   * Inside these methods a plain `login()` is the login manager; the method of the same name is
   * reached only through `this`. A refused login and a failed call both end in `OnCancelLogin`, so
   * the login view learns of either.
   */
  private login() {
    const publisher = this.WXRaloSDK;
    publisher?.login().then(
      result => {
        publisher.devLog(result.isLogin ? '登录成功' : '登录失败', withoutSecrets(result));
        if (!result.isLogin) {
          Tips.ShowTip('登录失败');
          return login().LoginView?.OnCancelLogin();
        }
        // Kept before the login goes on, because payment and group shares read it from there.
        sdk().wxRaloLoginInfo = result;
        login().LoginView?.StartLogin();
      },
      reason => {
        publisher.devLog('登录异常', reason);
        login().LoginView?.OnCancelLogin();
      },
    );
  }

  /**
   * Both callbacks only write to the log, so a record that fails holds nothing up.
   */
  private record(call: 'loginServer' | 'createRole', title: string, fields: object) {
    this.WXRaloSDK?.[call]({
      ...fields,
      success: (result: unknown) => Debug.Log(`${title}成功：`, result),
      fail: (result: unknown) => Debug.Log(`${title}失败：`, result),
    });
  }

  // Payment

  private pay(buyQuantity: number) {
    const user = sdk().wxRaloLoginInfo;
    // Payment needs both the openid and the session of a publisher login. Without them the failure
    // is told at once, so that whoever waits for the result still gets one.
    if (!user?.userInfo?.openid || !user.sessionID) {
      Tips.ShowTip('用户信息异常无法进行充值');
      return tellPayment(false);
    }
    this.WXRaloSDK!.requestMidasPayment({
      env: Debug.PayDev ? 1 : 0,
      offerId: settings.payOfferId,
      platform: 'android',
      buyQuantity,
      zoneId: 1,
      success({ ptPayNum }) {
        Debug.Log('充值回调成功');
        tellPayment(true, ptPayNum);
      },
      fail() {
        Debug.Log('充值返回失败');
        tellPayment(false);
      },
    });
  }

  // Sharing

  /** What the platform's own menu shares from now on. */
  private initShare() {
    // Takes the part of the base path before "wxgame/": "a/wxgame/b/" gives "a/". A path without
    // that folder gives an empty prefix, and the picture's path is used as it is.
    const [before, ...after] = files.base.split('wxgame/');
    this.shareImgPath = after.length ? before : '';
    const { id, title, img } = ShareManager.getShareCfg();
    ShareManager.shareId = id;
    this.WXRaloSDK?.onShareAppMessage({
      title,
      ext: ShareExtInfo.code(id),
      imageUrl: this.shareImgPath + img,
      success: result => {
        console.log('initShare分享成功');
        this.wxShareBack(result);
      },
      fail() {
        console.log('initShare分享失败');
        shares().shareCallBack(ShareResult.fail);
      },
    });
  }

  wxShareBack(result?: Shared) {
    this.wxGetShareInfo(result);
  }

  /** A chat group has an id of its own, which only the publisher can read. */
  private wxGetShareInfo(result?: Shared) {
    const shareTicket = result?.shareTickets?.[0];
    console.log(shareTicket ? '分享的是群' : '分享的是个人');
    // No ticket means that the share went to a person, which counts as a success without a group
    // id.
    if (!shareTicket) return shares().shareCallBack(ShareResult.success);
    const user = sdk().wxRaloLoginInfo;
    // Reading the group id takes the session of a login, so without one the share still succeeds,
    // with "1" in place of the id.
    if (!user) return shares().shareCallBack(ShareResult.success, '1');
    const platform = host.wx;
    platform?.getShareInfo({
      shareTicket,
      success: ({ encryptedData, iv }) => {
        console.log('群消息');
        // The platform gives the group only in encrypted form. The address from the settings gets
        // it with the session and answers with `openGId`.
        platform.request<{ openGId?: string }>({
          url: settings.groupInfoAddress,
          data: { sessionID: user.sessionID, game: this._initCfg.game, encryptedData, iv },
          success: ({ data }) => shares().shareCallBack(ShareResult.success, data?.openGId),
          fail: () => console.log('群信息获取失败'),
        });
      },
    });
  }

  // Rewarded videos

  private initVideo() {
    // Compares the parts as numbers: "2.0.10" is above "2.0.4", though as plain text it would come
    // before it.
    if (this._wxSDKVersion.localeCompare(videoVersion, 'en', { numeric: true }) < 0) {
      return Debug.Log('微信基础库版本号过低，无法初始化视频广告');
    }
    // One video object serves the whole session; a second call would otherwise add the listeners
    // again.
    if (this._rewardVideoAd) return;
    const video = host.wx?.createRewardedVideoAd({ adUnitId: settings.videoAdUnit });
    if (!video) return;
    this._rewardVideoAd = video;
    video.onLoad(() => {
      Debug.Log('激励视频 广告加载成功');
      this._loadFailNum = 0;
      sdk().WxVideoAdOk = true;
    });
    // Counts failures in a row. The first three each load again, the fourth gives up, and a
    // successful load sets the count back to 0.
    video.onError(() => {
      Debug.Log('激励视频 广告加载失败');
      sdk().WxVideoAdOk = false;
      // If this fails too, `onError` runs again.
      if (this._loadFailNum++ < retries) video.load().catch(() => {});
    });
    // Old versions tell nothing, and let nobody leave before the end.
    video.onClose(result => {
      // A video left early keeps `WxVideoAdOk`, so it can be shown again. No result at all counts
      // as watched to the end.
      if (result && !result.isEnded) return;
      // Stays false until `onLoad` reports the next video.
      sdk().WxVideoAdOk = false;
      Debug.Log('广告播放完成派发奖励');
    });
  }

  private async showVideo() {
    const video = this._rewardVideoAd;
    if (!sdk().WxVideoAdOk || !video) return;
    try {
      // If showing fails, the video is loaded once more and shown again; only a failure of that
      // second try reaches the log below.
      await video.show().catch(() => video.load().then(() => video.show()));
    } catch (error) {
      Debug.Log('激励视频 广告显示失败', error);
    }
  }
}

/** A login result as it may stand in a log. */
function withoutSecrets({ sessionID, signRalo, shareTicketRalo, ...rest }: PublisherLogin) {
  // Whatever isn't named in the parameter gets into the log, so a new secret field of the login
  // result has to be added there. The result itself stays unchanged.
  return rest;
}
