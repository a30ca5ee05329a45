import { getInstance, StringUtil, tell } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { ShopType } from '../../Common/enums';
import type { p_shop_goods } from '../../Net/Proto';
import { DustShopManager, shops } from '../DustShopManager';
import { DustShopModel } from '../DustShopModel';
import { byOrder, secretShopCloses } from '../entries';
import { ShopSecretItem } from './ShopSecretItem';

const soldOut = (entry: p_shop_goods) => Number(!DustShopManager.canBuy(entry));

/** The mystery shop: a few bargains for diamonds. */
export class PanelSecretShop extends ui.Dust.Panel_SecretShopUI {
  static readonly closeLev = secretShopCloses;

  declare itemList: ListOf<ShopSecretItem>;

  /** After news of any shop. */
  static tryUpdate() {
    tell(CommonEnum.EventKey_SecretShop);
    shops().secretView?.update();
  }

  override onInit() {
    BaseItemRender.setListHandler(this.itemList, ShopSecretItem);
    this.btn_return.on('click', this, this.close, [true]);
    const notice = StringUtil.format('本神秘商店将在<#83da0f>{0}级</>时永久关闭', PanelSecretShop.closeLev);
    this.desHtml.innerHTML = StringUtil.Str2ColorCode(notice);
    shops().secretView = this;
  }

  override onShow() {
    this.itemList.array = [];
    getInstance(DustShopModel).m_shop_secret_tos();
    this.living.play(0, true);
  }

  override onDispose() {
    if (shops().secretView === this) shops().secretView = null;
  }

  update() {
    const entries = shops().GetShopInfo(ShopType.secretShop)?.list ?? [];
    this.itemList.array = entries.toSorted((a, b) => soldOut(a) - soldOut(b) || byOrder(a, b));
  }
}
