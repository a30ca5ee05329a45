/*
 * Sets a stage beside the one after it, with the recommended power against the capacity the order
 * manager holds, and tells EventStartStageUp when the player confirms. The open view stands in a
 * static field, which OrderCardRoleView checks before it opens another.
 */
import { tell } from '../../../Common';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { EventStartStageUp } from '../events';
import { orders } from '../OrderManager';
import { compareStages, rowAfter, stageRow } from './stageMessages';

/** Compares the idle monster with the next one, and calls the boss that stands between them. */
export class MsgUI_StageUp extends ui.Order.MsgUI_OrderStageUI {
  /** The one that is open. */
  static StageUpView: MsgUI_StageUp | null = null;

  private monsterId = 0;

  override onInit(monsterId: number) {
    this.monsterId = monsterId;
    this.BtnClose.on('click', this, this.close, [true]);
    this.BtnStageUp.on('click', this, this.begin);
  }

  override onShow() {
    MsgUI_StageUp.StageUpView = this;
    this.UpdateView();
    this.living.play(0, true);
  }

  override onDispose() {
    // Clears the field just while it still points here, so a late disposal can't wipe out a newer
    // view.
    if (MsgUI_StageUp.StageUpView === this) MsgUI_StageUp.StageUpView = null;
  }

  UpdateView() {
    const row = stageRow(this.monsterId);
    const recommended = row?.recommendExec ?? 0;
    const { facCapacity } = orders();
    compareStages(this, row, rowAfter(this.monsterId));
    this.TxtExec1.text = GameStringUtil.GetMoneyFormatZh(recommended);
    this.TxtExec2.text = GameStringUtil.GetMoneyFormatZh(facCapacity);
    // Equal is enough: 500 against 500 is green, 499 is red.
    this.TxtExec2.color = facCapacity < recommended ? '#d82121' : '#01992c';
  }

  private begin() {
    tell(EventStartStageUp);
    this.close();
  }
}
