/*
 * Lists what can be bought for points and sends a purchase for one piece at a time. `UpdateView`
 * draws the balance and the rows, first on opening and then whenever the shop or the player's dust
 * is reported as changed. Each row disables its button when the price is out of reach, so a change
 * of balance has to redraw the rows too.
 */
import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { shops } from '../../Dust/DustShopManager';
import { DustShopModel } from '../../Dust/DustShopModel';
import { shopText } from '../../Equipment/View/comparing';
import type { p_shop_goods } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { HuntTreasureManager, hunts } from '../HuntTreasureManager';

type Cell = ui.HuntTreasur.PopView_IntegrationShopUI.ListItems;

const isAffordable = ({ price_type, price }: p_shop_goods) => Global.IsMoneyEnough(price_type, price);

class ListInteShopItem extends BaseItemRender<Cell> {
  /**
   * Field initialisers run after `super(cell)`, so `nodeItem` is there, and the row makes its icon
   * once and refills it.
   */
  private item = this.nodeItem.Item.addChild(new CommonItem());
  private entry: p_shop_goods;

  constructor(cell: Cell) {
    super(cell);
    // Registered once for each cell; the handler reads `entry`, which changes as the cell is
    // filled again.
    cell.Btn.on('click', this, this.OnClickBuy);
  }

  SetData(entry: p_shop_goods) {
    const { TxtName, TxtDes, TxtInteg, Btn } = this.nodeItem;
    this.entry = entry;
    this.item.setDataByTypeId(entry.type_id, entry.amount);
    TxtName.text = this.item.itemCfg?.name ?? '';
    TxtDes.text = shopText(this.item.itemCfg);
    TxtInteg.text = String(entry.price);
    Btn.disabled = !isAffordable(entry);
  }

  private OnClickBuy() {
    // Asked again at the click, because the balance may have changed since the row was drawn.
    if (isAffordable(this.entry)) getInstance(DustShopModel).ShopBuyTos(ShopType.Integration, this.entry.id, 1);
  }
}

/** The points shop. Its opener asks for the entries. */
export class Popview_InteShop extends ui.HuntTreasur.PopView_IntegrationShopUI {
  declare ListItems: ListOf<ListInteShopItem>;

  override onInit() {
    BaseItemRender.setListHandler(this.ListItems, ListInteShopItem);
    this.BtnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    bus().on(HuntTreasureManager.EventIntegShopUpdate, this, this.UpdateView);
    bus().on(CommonEnum.EventKey_DustUpdt, this, this.UpdateView);
    this.UpdateView();
  }

  private UpdateView() {
    this.TxtInteg.text = String(hunts().points);
    const shop = shops().GetShopInfo(ShopType.Integration);
    // The sort works in place, so it also reorders the list that the shop's data holds. Before any
    // list has come, the existing rows are just drawn again.
    if (shop?.list) this.ListItems.array = shop.list.sort((a, b) => a.order - b.order);
    else this.ListItems.refresh();
  }
}
