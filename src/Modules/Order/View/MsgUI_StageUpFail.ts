import * as ui from '../../../ui';
import { rowAfter, showFailure } from './stageMessages';

/** A boss's time is up. */
export class MsgUI_StageUpFail extends ui.Order.MsgUI_OrderStageFailUI {
  override onShow(bossId: number) {
    showFailure(this, rowAfter(bossId));
  }
}
