import { call, type Handler } from '../../../engine';
import * as ui from '../../../ui';

type Answer = Handler | null;

/** Asks whether the player leaves the contest. Each button runs its handler, if it has one, and closes it. */
export class MsgUI_QuitAlert extends ui.BusyCompetition.MsgUI_QuitAlertUI {
  private answers: Answer[] = [];

  override onInit() {
    [this.btn_right, this.btn_left, this.btn_close].forEach((button, i) => {
      button.on('click', this, this.answer, [i]);
    });
  }

  override onShow(right: Answer, left: Answer, close: Answer, message: string) {
    this.answers = [right, left, close];
    this.lab_msg.text = message;
  }

  override onDispose() {
    for (const answer of this.answers) answer?.release();
  }

  private answer(index: number) {
    call(this.answers[index]);
    this.close();
  }
}
