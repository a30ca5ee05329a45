import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { nameOf } from '../../JobAppointment/View/staff';
import type { p_card_train } from '../../Net/Proto';
import { expOfCourse, levelAt } from '../experience';
import { StartTrainView } from './StartTrainView';

const plain = (text: string) => GameStringUtil.GetColorString(text, '#ffffff', 24);
const bright = (text: string | number) => GameStringUtil.GetColorString(text, '#ffdd67', 24);

/** Offers a card that has just finished the same slot again. */
export class ContinueTrainView extends ui.Train.Panel_ContinueTrainUI {
  private record: p_card_train;
  /** All of her experience before that training. */
  private before: number;

  override onInit(record: p_card_train, before: number) {
    this.record = record;
    this.before = before;
    this.btnClose.on('click', this, this.close, [true]);
    this.btnContinue.on('click', this, this.onClickContinue);
  }

  override onShow() {
    this.updateView();
  }

  updateView() {
    const { card_id, type } = this.record;
    const exp = expOfCourse(type);
    const [from, to] = [levelAt(this.before), levelAt(this.before + exp)];
    this.textDesc.innerHTML = [
      plain(`${nameOf(card_id)}交往完成，获得`) + bright(exp) + plain('经验'),
      to > from ? plain('管理等级提升') + bright(`(${from}-${to})`) : '',
      plain('，是否继续交往该朋友？'),
    ].join('');
  }

  onClickContinue() {
    const { index, card_id } = this.record;
    this.close();
    views().popView(StartTrainView, [index, card_id]);
  }
}
