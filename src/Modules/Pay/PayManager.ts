import { bus, Debug, Dictionary, getInstance } from '../../Common';
import { clock, pointer, set, storage } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { SDKPlatformId } from '../Common/enums';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import type { pay } from '../Config/Tables';
import { shops } from '../Dust/DustShopManager';
import { joinFields } from '../GameSDK/SDKBase';
import { sdk } from '../GameSDK/SDKManager';
import { login } from '../Login/LoginManager';
import { type m_pay_result_toc, p_kvi } from '../Net/Proto';
import { Tips } from '../TipAlert/Tips';
import { PayModel } from './PayModel';

const shopPack = 1;
const realPayment = 1;
/** Milliseconds in which only one purchase starts. */
const pause = 1000;
const ordersKey = 'PaYKeyList';

/** The shop, while it exists. */
const shop = () => shops().view;

/** Buys packs for money, by way of the host's payment. The game server hears of it from the platform. */
export class PayManager extends BaseManager {
  payGoodsList: pay[] | null = null;
  /** The pack that the mini-game host is asked to sell. */
  PayInfo: pay | null = null;
  /** How often each pack of the shop was bought. */
  PayedInfoDic = new Dictionary<p_kvi>();
  LastPayTime = 0;
  /** The last purchase that a shell was asked for. */
  nowPayParam: string | null = null;
  nowPayCfg: pay | null = null;
  /** The orders paid on this device: "pack@server@order", joined by ",". */
  payStrList: string | null = null;

  /** The packs of the shop. */
  GetPayGoods(): pay[] {
    if (!this.payGoodsList) {
      this.payGoodsList = config().GetConfigListByIdAync('pay', shopPack, 'type');
      this.InitPayBack();
    }
    return this.payGoodsList;
  }

  InitPayBack() {
    bus().on(CommonEnum.EventKey_WXPayBack, this, this.onWxPayBack);
  }

  /** The game runs in a shell: only there does `SDKPay` take money. */
  get hasShell(): boolean {
    return Global.IsAndroidNative || Global.IsIosNative;
  }

  /** Starts a purchase on a shell. `specialDesc` takes the place of the pack's description. */
  SDKPay(cfg: pay, specialDesc: string | null = null) {
    if (pointer.isBlind || clock.now - this.LastPayTime < pause) return;
    this.LastPayTime = clock.now;
    const server = login().curServerId;
    const purpose = `${Global.role_id}_${cfg.id}`;
    const { AndroidVxInfo } = sdk();
    if (Global.IsAndroidNative && AndroidVxInfo) {
      const player = [AndroidVxInfo.userUid, Global.role_name, Global.role_id, Global.level, server];
      const product = [cfg.id, cfg.name, specialDesc ?? cfg.description, cfg.rmb, 1, cfg.rate, cfg.coinName];
      this.ask(cfg, joinFields(...player, ...product, purpose));
    } else if (Global.IsIosNative) this.ask(cfg, joinFields(server, cfg.payId, purpose));
    else if (!this.hasShell) Tips.ShowTip('想要充值的话，请用手机客户端哦～');
  }

  private ask(cfg: pay, param: string) {
    this.nowPayParam = param;
    this.nowPayCfg = cfg;
    sdk().RequestPayment(param);
  }

  /** The game server has credited a purchase. */
  paySuccessCallback({ pay_type, pay_id, role_id }: m_pay_result_toc) {
    const isOwn = pay_type === realPayment && pay_id === this.nowPayCfg?.id && role_id === Global.role_id;
    if (this.nowPayParam && isOwn) sdk().PaySuccess(this.nowPayParam);
  }

  SetPayedInfo(list: p_kvi[] | null) {
    if (!list?.length) return this.PayedInfoDic.clear();
    for (const entry of list) if (!this.PayedInfoDic.contain(entry.key)) this.PayedInfoDic.set(entry.key, entry);
  }

  // The mini-game host

  onWxPayBack(ok: boolean, order?: string) {
    shop()?.ShowCover(false);
    const { PayInfo } = this;
    if (!ok || !PayInfo) return;
    this.SendPaySucc(PayInfo.id, order!);
    this.SetPayedInfo([set(new p_kvi(), { key: PayInfo.id, value: 1 })]);
    shop()?.RefreshFirstPay();
  }

  SendPaySucc(payId: number, order: string) {
    const orders = this.payStrList ?? this.GetPayKeyList();
    const entry = `${payId}@${Global.ServerId}@${order}`;
    this.payStrList = orders ? `${orders},${entry}` : entry;
    storage.set(ordersKey, this.payStrList);
    if (Global.IsWeiXin && sdk().SDKType === SDKPlatformId.WXRalo) this.report(payId, order);
  }

  /** Goes once more through what was paid on this server. */
  CheckSuccOrder() {
    if (!Global.IsWeiXin) return;
    const orders = this.payStrList ?? this.GetPayKeyList();
    Debug.Log(`${ordersKey}=${orders}`);
    for (const entry of orders.split(',')) {
      const [payId, server, order] = entry.split('@');
      if (server === String(Global.ServerId)) this.report(Number.parseInt(payId, 10), order);
    }
  }

  GetPayKeyList(): string {
    this.payStrList = storage.get(ordersKey) ?? '';
    return this.payStrList;
  }

  private report(payId: number, order: string) {
    const user = sdk().wxRaloLoginInfo;
    if (user) getInstance(PayModel).WxPayTos(payId, user.userInfo?.openid ?? '', user.sessionID, order);
  }

  override CleanData() {
    this.PayedInfoDic.clear();
  }
}

export const payments = () => getInstance(PayManager);
