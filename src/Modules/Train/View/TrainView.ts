import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { Tips } from '../../TipAlert/Tips';
import { hasEnded } from '../progress';
import { TrainManager, training } from '../TrainManager';
import { TrainModel } from '../TrainModel';
import { SlotItemRender } from './SlotItemRender';

const tickTime = 100;

/** The training centre: a classroom for each slot. */
export class TrainView extends ui.Train.Panel_TrainUI {
  declare slotList: ListOf<SlotItemRender>;

  /** It looks the same whichever card it is opened for. */
  override onInit(_cardId?: number) {
    BaseItemRender.setListHandler(this.slotList, SlotItemRender);
    this.btnClose.on('click', this, this.close, [true]);
    this.btnCompleteAll.on('click', this, this.onClickCompleteAll);
    bus().on(TrainManager.EventTrainFinish, this, this.updateView);
    bus().on(TrainManager.EventGetTrainInfo, this, this.updateView);
  }

  override onShow() {
    this.updateView();
    this.timer.every(tickTime, this, this.updateSlotCdAndProgress);
    getInstance(TrainModel).GetTrainInfoTos();
  }

  override onHide() {
    this.timer.stop(this, this.updateSlotCdAndProgress);
  }

  updateView() {
    const isLocked = (slot: number) => Number(!training().isSlotUnlock(slot));
    this.slotList.array = training().slots.sort((a, b) => isLocked(a) - isLocked(b));
    this.updateSlotCdAndProgress();
  }

  updateSlotCdAndProgress() {
    for (const cell of this.slotList.cells) cell.renderScript?.updateCdAndProgress();
    const isCompleted = training().hasCompletedTrain();
    this.imgRedPoint.visible = isCompleted;
    this.btnCompleteAll.disabled = !isCompleted;
  }

  onClickCompleteAll() {
    const open = training().slots.filter(slot => training().isSlotUnlock(slot));
    const records = open.flatMap(slot => training().getTrainInfo(slot) ?? []);
    const ended = records.filter(record => hasEnded(record, Global.GetServerTime()));
    if (ended.length) getInstance(TrainModel).TrainFinishTos(ended.map(({ index }) => index));
    else Tips.ShowTip(records.length ? '培训未完成' : '没有进行中的培训');
  }
}
