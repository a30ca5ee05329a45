/*
 * Fills three pictures from neighbouring rows of one table, with the current queue id in the
 * middle. The rows are read afresh whenever the view is shown, so nothing is kept between two
 * showings.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { config } from '../../Config/ConfigManager';
import { orders } from '../OrderManager';

class OrderQueueItem extends CommonViewObj {
  SetData(orderId: number | null, orderImg: string | null) {
    const image = this._rootNode.findChild<Picture>('ImageOrder');
    image.visible = orderId !== null;
    if (image.visible) loadPicture(image, orderImg);
  }
}

/** The last, the present and the next idle order. No screen has such a strip yet. */
export class AtkOrderQueueView extends CommonViewObj {
  private readonly items = ['1', '2', '3'].map(name => new OrderQueueItem(this._rootNode.findChild(name)));

  UpdateView() {
    const middle = orders().GetOrderQueueId();
    for (const [i, item] of this.items.entries()) {
      // With a queue id of 5 the rows are 4, 5 and 6. An id without a row gives nulls, which hide
      // that picture.
      const row = config().GetConfigByIdAync('develop', middle - 1 + i);
      item.SetData(row?.id ?? null, row?.monsterPath ?? null);
    }
  }

  protected override ShowCB(isShow: boolean) {
    if (isShow) this.UpdateView();
  }
}
