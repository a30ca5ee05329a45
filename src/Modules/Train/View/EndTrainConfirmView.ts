import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { p_card_train } from '../../Net/Proto';
import { expOfCourse } from '../experience';
import { earnedBy } from '../progress';
import { TrainModel } from '../TrainModel';

/** Asks before a training is ended early. */
export class EndTrainConfirmView extends ui.Train.Panel_EndTrainConfirmUI {
  private record: p_card_train;

  override onInit(record: p_card_train) {
    this.record = record;
    this.btnClose.on('click', this, this.close, [true]);
    this.btnConfirm.on('click', this, this.onClickConfirm);
  }

  override onShow() {
    this.updateView();
    this.timer.every(1000, this, this.updateView);
  }

  updateView() {
    const gained = earnedBy(this.record, expOfCourse(this.record.type), Global.GetServerTime());
    this.textDesc.innerHTML = GameStringUtil.GetColorString(
      `终止交往将获得${gained}点相识经验，是否确认？`,
      '#ffffff',
      22,
    );
  }

  onClickConfirm() {
    if (getInstance(TrainModel).TrainFinishTos([this.record.index])) this.close();
  }
}
