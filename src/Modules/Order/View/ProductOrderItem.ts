/*
 * Fills one row of the order list and reacts to its buttons. SetData stores the order and draws
 * the row from it; the tap handlers later read the same stored order, so label and action agree.
 * Daily orders show how many tries are left, the others their place in the list.
 */
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { OrderState, ProductOrderType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { tellClosed } from '../../TipAlert/tellClosed';
import { OrderManager, orders } from '../OrderManager';
import type { ProductOrder } from '../ProductOrder';
import { awardsOf, wholeAwards } from '../rewards';
import { showProduct } from './stageMessages';

type Cell = ui.Order.Panel_NewOrderViewUI['orderList']['$cells'][number];

/** A row of the order list. */
export class ProductOrderItem extends BaseItemRender<Cell> {
  private order: ProductOrder;

  constructor(cell: Cell) {
    super(cell);
    cell.btn.on('click', this, this.onGoToClick);
    cell.btn_add.on('click', this, this.btnAddHd);
    cell.btn_get.on('click', this, tellClosed);
  }

  SetData(order: ProductOrder, index: number) {
    const cell = this.nodeItem;
    const { cfg, state, left_cnt } = order;
    // Must precede the reads of isDaily and isUsedUp below, which look at the stored order.
    // Otherwise a reused row would judge by its previous one.
    this.order = order;
    showProduct(cell.img_product, cell.txt_name, cfg);
    cell.awardList.show(wholeAwards(awardsOf(cfg)));
    this.showPower(cfg?.recommendExec ?? 0);
    cell.box_num.visible = this.isDaily;
    cell.num.text = `剩余${left_cnt}次`;
    cell.box_lev.visible = !this.isDaily;
    // The index starts at 0, so the first row reads 第1单.
    cell.lev.text = `第${index + 1}单`;
    cell.btn_get.visible = state === OrderState.Done;
    cell.btn.visible = !cell.btn_get.visible;
    cell.btn.disabled = state !== OrderState.Normal;
    // A disabled button names the order's state. An enabled one starts the order, or offers to buy
    // tries when a daily order has none left.
    cell.btn.label = cell.btn.disabled
      ? (OrderManager.getOrderStateStr(state) ?? '')
      : this.isUsedUp
        ? '购买次数'
        : '开始生产';
    cell.img_redPoint.visible = state === OrderState.Normal && orders().isInviting(order);
  }

  private get isDaily() {
    return this.order.type === ProductOrderType.TodayOrder;
  }

  private get isUsedUp() {
    return this.isDaily && this.order.left_cnt <= 0;
  }

  private showPower(recommended: number) {
    // Reaching the recommended power exactly is enough: with 500 recommended, 500 is green and 499
    // red.
    const color = orders().facCapacity < recommended ? '#d82121' : '#01992c';
    const amount = GameStringUtil.GetColorString(GameStringUtil.GetMoneyFormatZh(recommended), color, 24);
    this.nodeItem.TxtExecPower.innerHTML = `推荐实力 ${amount}`;
  }

  private onGoToClick() {
    if (this.isUsedUp) this.btnAddHd();
    else orders().startOrder(this.order.type, this.order.id, false);
  }

  private btnAddHd() {
    orders().buyOrder(this.order.type, this.order.id);
  }
}
