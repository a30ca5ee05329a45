import { BaseModel } from '../../Manager/BaseModel';
import { shops } from '../Dust/DustShopManager';
import {
  type m_pay_daily_info_toc,
  m_pay_daily_info_tos,
  type m_pay_result_toc,
  type m_pay_shop_info_toc,
  m_pay_shop_info_tos,
  ProtoId,
} from '../Net/Proto';
import { send } from '../Net/send';
import { dailyPacks } from '../Vip/DailyPayManager';
import { payments } from './PayManager';

/** Hears from the server what was paid and how often. */
export class PayModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_pay_shop_info_toc, this.m_pay_shop_info_toc);
    this.AddTocHandle(ProtoId.m_pay_daily_info_toc, this.m_pay_daily_info_toc);
    this.AddTocHandle(ProtoId.m_pay_result_toc, this.m_pay_result_toc);
  }

  PayShopInfo() {
    send(new m_pay_shop_info_tos());
  }

  /** For the packs that may be bought once a day. */
  m_pay_daily_info_tos() {
    send(new m_pay_daily_info_tos(), { ids: dailyPacks().ids });
  }

  /** The publisher tells the game server itself, so there is nothing to send. */
  WxPayTos(_payId: number, _openId: string, _sessionId: string, _order: string) {}

  private m_pay_shop_info_toc({ pay_cnts }: m_pay_shop_info_toc) {
    const shop = shops().view;
    if (!shop) return;
    payments().SetPayedInfo(pay_cnts);
    shop.RefreshFirstPay();
  }

  private m_pay_daily_info_toc({ pay_cnts }: m_pay_daily_info_toc) {
    dailyPacks().SetPayedInfo(pay_cnts);
  }

  private m_pay_result_toc(toc: m_pay_result_toc) {
    if (toc.result) payments().paySuccessCallback(toc);
  }
}
