/*
 * Lists the day's limited offers and lets the player buy them one at a time. While the page is
 * open it asks the server for fresh counts and offers, at once and then at an interval, and Update
 * redraws it from what the manager holds. Every server entry is paired with its configuration row,
 * because the remaining count comes from one and the full limit from the other. A purchase goes
 * through payAtOnce, which is given the price and the request to send.
 */
import { bus, Debug, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { needsTopUp } from '../../Common/money/needsTopUp';
import { payAtOnce } from '../../Common/money/payInDiamonds';
import type { shop } from '../../Config/Tables';
import { shops } from '../../Dust/DustShopManager';
import { DustShopModel } from '../../Dust/DustShopModel';
import { byOrder } from '../../Dust/entries';
import type { p_shop_goods } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { activities } from '../ActivityManager';
import { ActivityModel } from '../ActivityModel';

type Cell = ui.Activity.Popview_DailyLimitBuyUI.ListItems;

/** In ms. Others buy from the same stock. */
const askEvery = 60_000;

interface Offer {
  entry: p_shop_goods;
  row: shop;
}

class ListShopItemItem extends BaseItemRender<Cell> {
  private offer: Offer;
  /**
   * Created once per cell and filled anew by SetData, so redrawing doesn't pile up icons.
   */
  private item = this.nodeItem.Item.addChild(new CommonItem());

  constructor(cell: Cell) {
    super(cell);
    cell.BtnBuy.on('click', this, this.buy);
  }

  SetData(offer: Offer) {
    this.offer = offer;
    const { entry, row } = offer;
    const cell = this.nodeItem;
    // A stock of 200 with 150 sold leaves 50, which sets the bar to 0.25. An unknown count is
    // taken as nothing sold.
    const left = row.server_cnt - (activities().getDailyServerCount(entry.id) ?? 0);
    this.item.setDataByTypeId(entry.type_id, entry.amount, true);
    cell.TxtMoney.text = String(entry.price);
    // The entry counts what the player may still buy, and the row holds the daily limit. With 2 of
    // 5 remaining the text reads 3/5, the number already bought.
    cell.TxtBuyTimes.text = `${row.daily_cnt - entry.daily_cnt}/${row.daily_cnt}`;
    cell.TxtLeftCount.text = String(left);
    // The check keeps an oversold offer from giving a negative bar, and a stock of 0 from being a
    // divisor.
    cell.stock.setValue(left > 0 ? left / row.server_cnt : 0);
    cell.spDis.visible = entry.discount > 0;
    // The discount is stored at ten times the figure shown: 85 reads as 8.5.
    cell.TxtDis.text = `${entry.discount / 10}折`;
    cell.BtnBuy.disabled = entry.daily_cnt <= 0 || left <= 0;
    // Comes after the button's state is set, as an offer that can't be bought needs no hint about
    // topping up.
    cell.topUpNote.visible = !cell.BtnBuy.disabled && needsTopUp(entry.price_type, entry.price);
  }

  private buy() {
    // Taken out at the click, so a redraw that gives this cell another offer can't change what is
    // being bought.
    const { entry, row } = this.offer;
    const buy = () => getInstance(DustShopModel).ShopBuyTos(row.shop_id, entry.id, 1);
    payAtOnce(() => [entry.price_type, entry.price], buy);
  }
}

/**
 * Returns a list of one or none, so that flatMap drops an entry without a row while the others
 * still show.
 */
function withRow(entry: p_shop_goods): Offer[] {
  const row = shops().getCfg(entry.id);
  if (!row) Debug.logWarn(`The table shop has no row ${entry.id}`);
  return row ? [{ entry, row }] : [];
}

/** The day's offers, each with a limit for the player and one for the whole realm. */
export class Popview_DailyLimitBuy extends ui.Activity.Popview_DailyLimitBuyUI {
  static instance: Popview_DailyLimitBuy | null = null;

  declare ListItems: ListOf<ListShopItemItem>;

  static Update() {
    Popview_DailyLimitBuy.instance?.UpdateView();
  }

  override onInit() {
    BaseItemRender.setListHandler(this.ListItems, ListShopItemItem);
    this.ListItems.array = [];
    bus().on(CommonEnum.EventKey_MoneyUpdt, this, () => this.ListItems.refresh());
    Popview_DailyLimitBuy.instance = this;
    const { weekMidView } = activities();
    if (weekMidView) weekMidView.ChildView = this;
  }

  override onShow() {
    this.requireData();
    this.timer.every(askEvery, this, this.requireData);
  }

  override onDispose() {
    if (Popview_DailyLimitBuy.instance === this) Popview_DailyLimitBuy.instance = null;
  }

  /** Asks for the counts first, as only the reply with the offers redraws the page. */
  requireData() {
    getInstance(ActivityModel).m_shop_server_limit_tos();
    getInstance(ActivityModel).m_shop_act_tos();
  }

  UpdateView() {
    // Sorted while they are still bare entries, which is what byOrder compares. Pairing them with
    // rows afterwards keeps that order.
    this.ListItems.array = activities().dailyList.sort(byOrder).flatMap(withRow);
  }
}
