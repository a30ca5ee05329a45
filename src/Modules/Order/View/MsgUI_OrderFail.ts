import * as ui from '../../../ui';
import { showFailure } from './stageMessages';

/** An order wasn't finished in time. */
export class MsgUI_OrderFail extends ui.Order.MsgUI_OrderFailUI {
  override onShow(monsterPath: string, name: string) {
    showFailure(this, { monsterPath, name });
  }
}
