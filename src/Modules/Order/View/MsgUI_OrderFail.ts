import * as ui from '../../../ui';
import { allowClosingSoon, showProduct } from './stageMessages';

/** An order that was in production has fallen back. */
export class MsgUI_OrderFail extends ui.Order.MsgUI_OrderFailUI {
  override onShow(monsterPath: string, name: string) {
    showProduct(this.ImagePreOrder, this.TextPreOrderName, { monsterPath, name });
    this.living.play(0, true);
    allowClosingSoon(this);
  }
}
