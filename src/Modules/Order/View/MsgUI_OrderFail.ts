import * as ui from '../../../ui';
import { showFailure } from './stageMessages';

/** An order that was in production has fallen back. */
export class MsgUI_OrderFail extends ui.Order.MsgUI_OrderFailUI {
  override onShow(monsterPath: string, name: string) {
    showFailure(this, { monsterPath, name });
  }
}
