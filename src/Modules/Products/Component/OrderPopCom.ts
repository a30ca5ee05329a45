/*
 * Clones a bubble into a holder and shows the icon of an order's first product. The order's type
 * and id are kept until a click, which passes them to the main UI, so the bubble leads to the
 * order that was set last.
 */
import { ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Sequence, type Sprite } from '../../../engine';
import * as ui from '../../../ui';
import type { ProductOrderType } from '../../Common/enums';
import { icons } from '../../Common/links/icons';
import { mainUi } from '../../MainUI/MainUiManager';
import { orders } from '../../Order/OrderManager';
import { firstProductOf, productIcon } from '../pieces';

/** A bobbing bubble that leads to an order. */
export class OrderPopCom {
  private popBox: Sprite = ViewUtil.CloneViewComp(ui.Product.ProductProcessUI, 'orderPop');
  /**
   * Must stand after popBox, because the tweens take the node when this field is set.
   */
  private bob = new Sequence().to(this.popBox, { y: 10 }, 500).to(this.popBox, { y: 0 }, 500);
  private curOrderType: ProductOrderType | null = null;
  private curOrderId: number | null = null;

  constructor(holder: Sprite) {
    holder.addChild(this.popBox).on('click', this, this.onPopClick);
  }

  setIcon(orderType: ProductOrderType, orderId: number) {
    this.curOrderType = orderType;
    this.curOrderId = orderId;
    const order = orders().getOrder(orderType, orderId);
    loadPicture(this.popBox.findChild('icon'), productIcon(firstProductOf(order?.cfg)));
  }

  setVisible(visible: boolean) {
    // A repeated call leaves a running bob alone.
    if (visible === this.popBox.visible) return;
    this.popBox.visible = visible;
    if (!visible) return this.bob.stop();
    // The bob may have been stopped halfway, so it is put back to its lowest value of y before it
    // starts.
    this.popBox.y = 0;
    this.bob.play(true);
  }

  setIconShow(orderType: ProductOrderType, orderId: number) {
    this.setIcon(orderType, orderId);
    this.setVisible(true);
  }

  private onPopClick() {
    mainUi().OnClickIcon(icons.Icon_Order, [this.curOrderType, this.curOrderId]);
  }
}
