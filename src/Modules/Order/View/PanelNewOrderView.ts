/*
 * Lists the orders of the chosen tab and keeps the rows and the red points of the tabs current
 * while the panel is open. A tab sets pageIndex, and refresh then asks OrderManager for the orders
 * of that type, so the panel keeps no state of its own about them. TabMenu, TabType and
 * redPointArr share one index and must keep the same order and length.
 */
import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { ProductOrderType } from '../../Common/enums';
import { GrowSysManager } from '../../GrowSys/GrowSysManager';
import { OrderManager } from '../OrderManager';
import { ProductOrderItem } from './ProductOrderItem';

/** The loading bay fits below this many rows; when there are more, it hides. */
const rowsAboveBay = 2;

/** The player's orders, a tab for each kind. */
export class PanelNewOrderView extends ui.Order.Panel_NewOrderViewUI {
  declare orderList: ListOf<ProductOrderItem>;
  readonly TabMenu = ['突破\n订单', '每日\n订单', '限时\n订单'];
  readonly TabType = [ProductOrderType.LimitOrder, ProductOrderType.TodayOrder, ProductOrderType.TimeOrder];
  readonly redPointArr = [this.img_redPoint1, this.img_redPoint2, this.img_redPoint3];
  pageIndex = 0;

  constructor() {
    super();
    BaseItemRender.setListHandler(this.orderList, ProductOrderItem);
    this.tab_type.labels = this.TabMenu.join(',');
    this.tab_type.selectHandler = index => this.onTabSelect(index);
    this.btn_close.on('click', this, this.close, [true]);
  }

  override onShow(page?: number | null) {
    this.pageIndex = page || 0;
    // Moving the tab leads to onTabSelect, which refreshes. If the tab already stands there, the
    // refresh is called directly.
    if (this.tab_type.selectedIndex === this.pageIndex) this.refresh();
    else this.tab_type.selectedIndex = this.pageIndex;
    bus().on(CommonEnum.EventKey_UpdateOrder, this, this.refresh);
    bus().on(CommonEnum.EventKey_RemoveOrder, this, this.refresh);
    bus().on(GrowSysManager.EventExpAddChange, this, this.EventExpAddChangeCB);
    this.living.play(0, true);
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_UpdateOrder, this, this.refresh);
    bus().off(CommonEnum.EventKey_RemoveOrder, this, this.refresh);
    bus().off(GrowSysManager.EventExpAddChange, this, this.EventExpAddChangeCB);
    this.living.stop();
  }

  refresh() {
    this.refreshOrderList();
    this.refreshRedPoint();
  }

  private onTabSelect(index: number) {
    this.pageIndex = index;
    this.refresh();
    // Only a change of tab goes back to the top; a refresh from an order event doesn't scroll.
    this.orderList.scrollTo(0);
  }

  private refreshOrderList() {
    const orders = getInstance(OrderManager).ordersOf(this.TabType[this.pageIndex]);
    // Orders without a configuration are left out before counting, so the notice and the bay go by
    // the rows really listed.
    const known = orders.filter(({ cfg }) => cfg);
    this.orderList.array = known;
    this.empty.visible = !known.length;
    // Two rows leave the bay visible, three hide it. With none, both the bay and the notice show.
    this.bay.visible = known.length <= rowsAboveBay;
  }

  private refreshRedPoint() {
    for (const [tab, point] of this.redPointArr.entries()) {
      point.visible = getInstance(OrderManager).checkOrderRedPointByType(this.TabType[tab]);
    }
  }

  private EventExpAddChangeCB() {
    // Redraws the rows from the array already set, without asking the manager again.
    this.orderList.refresh();
  }
}
