import { tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { Popview_DailyLimitBuy } from '../Activity/View/Popview_DailyLimitBuy';
import { CommonEnum } from '../Common/CommonEnum';
import { ShopType } from '../Common/enums';
import { EquipmentManager } from '../Equipment/EquipmentManager';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actOnSight, send } from '../Net/send';
import { shops } from './DustShopManager';

/** Speaks to the server for every shop of the game. */
export class DustShopModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_shop_get_toc, this.m_shop_get_toc);
    this.onSuccess(ProtoId.m_shop_buy_toc, this.m_shop_buy_toc);
    // Heard only so that a refusal shows its reason, and the next refresh may go out.
    this.AddTocHandle(ProtoId.m_shop_refresh_toc, () => {});
  }

  GetShopInfoTos(shop_id: number) {
    send(new proto.m_shop_get_tos(), { shop_id });
  }

  m_shop_secret_tos() {
    this.GetShopInfoTos(ShopType.secretShop);
  }

  /** Buys the entry `id` of a shop `num` times. */
  ShopBuyTos(shop_id: number, id: number, num: number) {
    act(new proto.m_shop_buy_tos(), { shop_id, id, num });
  }

  /** The new entries come unasked. */
  ShopRefreshTos(shop_id: number) {
    actOnSight(new proto.m_shop_refresh_tos(), { shop_id });
  }

  private m_shop_get_toc(toc: proto.m_shop_get_toc) {
    shops().setShopInfo(toc);
  }

  private m_shop_buy_toc(toc: proto.m_shop_buy_toc) {
    const { buyView } = shops();
    // The player may have gone on to something else meanwhile.
    if (buyView?.shopId === toc.shop_id && buyView.entry.id === toc.id) buyView.close();
    shops().ShopBuyOk(toc);
    const dailyShop = Popview_DailyLimitBuy.instance;
    if (dailyShop?.IsActive()) dailyShop.requireData();
    tell(EquipmentManager.EventEquipRefineItemUpdate);
    tell(CommonEnum.EventKey_LuxuryCarUpdate);
  }
}
