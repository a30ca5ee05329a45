import { views } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { cards } from '../../Card/CardManager';
import { Global } from '../../Common/Global';
import { buttonSkins } from '../../Common/nodes/buttonSkins';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { globalRow } from '../../Config/globalRow';
import { nameOf, showFace, showFigure, showPost } from '../../JobAppointment/View/staff';
import type { p_card_train } from '../../Net/Proto';
import { expOfCourse, totalExpOf } from '../experience';
import { earnedBy, hasEnded } from '../progress';
import { training } from '../TrainManager';
import { showClassroom } from './classroom';
import { EndTrainConfirmView } from './EndTrainConfirmView';
import { clearManageLevel, showManageLevel } from './progressBox';
import { SelectCardView } from './SelectCardView';

type Cell = ui.Train.Panel_TrainUI.slotList;

/** The row of `global` that says what opens each slot. */
const unlockTextsRow = 232;

const complete = { label: '完成交往', ...buttonSkins.gain };
const breakOff = { label: '终止交往', ...buttonSkins.quiet };

/** A slot: shut, waiting for a card, or with one at work. */
export class SlotItemRender extends BaseItemRender<Cell> {
  slotIndex = 0;
  /** The second for which the countdown stands. */
  private shownAt = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.on('click', this, this.onClick);
    cell.btnEndTrain.on('click', this, this.onClickEnd);
  }

  SetData(slotIndex: number) {
    const cell = this.nodeItem;
    this.slotIndex = slotIndex;
    this.shownAt = 0;
    const { record } = this;
    const isOpen = training().isSlotUnlock(slotIndex);
    cell.lockBox.visible = !isOpen;
    cell.textCost.text = globalRow(unlockTextsRow)?.global_any?.[slotIndex - 1] ?? '';
    cell.imgAdd.visible = isOpen && !record;
    cell.cardInfoBox.visible = cell.btnEndTrain.visible = !!record;
    if (isOpen) cell.bgImg.skin = record ? 'Common/ty021.png' : 'Common/common2_006_new.png';
    if (record) this.showCard(record.card_id);
    else showFigure(cell.pupil, 0);
    this.updateCdAndProgress();
  }

  updateCdAndProgress() {
    const { record, nodeItem: cell } = this;
    const now = Global.GetServerTime();
    if (now === this.shownAt) return;
    this.shownAt = now;
    const isEnded = this.isTrainEnd();
    cell.cdBox.visible = !!record && !isEnded;
    cell.textComplete.visible = isEnded;
    if (!record) return;
    if (!isEnded) cell.textCd.text = TimeUtil.toTime(record.etime - now);
    set(cell.btnEndTrain, isEnded ? complete : breakOff);
    showClassroom(cell, record.type, record.card_id, isEnded);
    this.showPreview(record, now);
  }

  isTrainEnd(): boolean {
    const { record } = this;
    return !!record && hasEnded(record, Global.GetServerTime());
  }

  onClick() {
    if (training().isSlotUnlock(this.slotIndex) && !this.record) {
      views().popView(SelectCardView, [this.slotIndex]);
    }
  }

  onClickEnd() {
    const { record } = this;
    if (!record) return;
    if (this.isTrainEnd()) training().finishAndOffer(record);
    else views().popView(EndTrainConfirmView, [record]);
  }

  private get record(): p_card_train | null {
    return training().isSlotUnlock(this.slotIndex) ? training().getTrainInfo(this.slotIndex) : null;
  }

  private showCard(cardId: number) {
    const cell = this.nodeItem;
    cell.textName.text = nameOf(cardId);
    showFace(cardId, cell.imgBase, cell.imgHead, cell.imgQuality);
    showPost(cardId, cell);
  }

  /** Shows her level as if what she has earned so far were hers already. */
  private showPreview(record: p_card_train, now: number) {
    const cell = this.nodeItem;
    const card = cards().GetCardInfo(record.card_id);
    if (!card) return clearManageLevel(cell, cell.progressBar);
    const gained = earnedBy(record, expOfCourse(record.type), now);
    showManageLevel(cell, cell.progressBar, totalExpOf(card) + gained);
  }
}
