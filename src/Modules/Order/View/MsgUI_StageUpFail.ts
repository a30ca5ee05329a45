import * as ui from '../../../ui';
import { allowClosingSoon, rowAfter, showProduct } from './stageMessages';

/** A boss's time is up. */
export class MsgUI_StageUpFail extends ui.Order.MsgUI_OrderStageFailUI {
  override onShow(bossId: number) {
    showProduct(this.ImagePreOrder, this.TextPreOrderName, rowAfter(bossId));
    this.living.play(0, true);
    allowClosingSoon(this);
  }
}
