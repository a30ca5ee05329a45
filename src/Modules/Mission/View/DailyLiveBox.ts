/*
 * Draws one box of the liveness bar and handles taps on it. `SetData` stores the row and the state
 * that `MissionManager` works out, and a tap acts on these stored values, so it has to run again
 * after each change.
 */
import { getInstance } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { AwardState } from '../../Common/enums';
import type { active } from '../../Config/Tables';
import { dailyBoxes } from '../enums';
import { missions } from '../MissionManager';
import { MissionModel } from '../MissionModel';
import { LivenessChest } from './LivenessChest';
import { PanelDailyLive } from './PanelDailyLive';

type Cell = ui.MIssion.Panel_LiveUI.listBox;

/** A box on the liveness bar: a tap opens it, or tells what it holds. */
export class DailyLiveBox extends BaseItemRender<Cell> {
  private chest = new LivenessChest(this.nodeItem);
  private row: active | null = null;
  private state = AwardState.unFinish;

  constructor(cell: Cell) {
    super(cell);
    cell.on('click', this, this.onClick);
  }

  SetData(row: active, index: number) {
    this.row = row;
    // List positions start at 0 and boxes at 1, so the first cell asks for bit 1.
    this.state = missions().getState(index + 1, row);
    this.chest.show(row, index + 1, this.state);
    this.nodeItem.findChild('ImgRedPoint').visible = this.state === AwardState.canGet;
  }

  override onDispose() {
    this.chest.rest();
  }

  private onClick() {
    if (!this.row) return;
    // The stored state stays as it is after the request; the reply redraws the panel.
    if (this.state === AwardState.canGet) getInstance(MissionModel).GetLivenessAwardTos(this.row.id, dailyBoxes, false);
    else PanelDailyLive.ins?.showTip(this.row);
  }
}
