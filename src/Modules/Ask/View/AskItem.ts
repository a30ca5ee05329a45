/*
 * Shows an option of the question, sends it when tapped and marks it after the verdict. The marks
 * are drawn by a later `SetData`, from `asks().info` and the static `sendIndex`, which the cells
 * share so that each can tell whether its option was the chosen one.
 */
import { getInstance } from '../../../Common';
import { set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { asks } from '../AskManager';
import { AskModel } from '../AskModel';
import { type Askvo, QuizState, quiz, Verdict } from '../rules';
import { AskView } from './AskView';

type Cell = ui.Activity.Panel_AskUI.list;

/** An option of the question. */
export class AskItem extends BaseItemRender<Cell> {
  /** The option that the player chose last. */
  static sendIndex: number = quiz.noAnswer;

  private option: Askvo | null = null;

  constructor(cell: Cell) {
    super(cell);
    cell.on('click', this, this.choose);
    cell.on('press', this, this.scaleTo, [0.9]);
    cell.on('release', this, this.scaleTo, [1]);
    // Restores the size also when the pointer leaves the cell while pressed.
    cell.on('out', this, this.scaleTo, [1]);
  }

  SetData(option: Askvo, place: number) {
    const { t1, right, error } = this.nodeItem;
    const { info, view } = asks();
    // Null while `showAsk` holds the verdict back, and then neither mark shows.
    const verdict = info && AskView.showAsk(info.state) ? info.answer : null;
    const isRight = option.index === view?.askCfg?.answer;
    // A timeout blames every option but the right one, a wrong answer just the chosen one: if 2 is
    // right and 3 was sent, 2 gets `right` and 3 gets `error`.
    const isBlamed = verdict === Verdict.timedOut || (verdict === Verdict.wrong && option.index === AskItem.sendIndex);
    this.option = option;
    t1.text = `${place + 1}. ${option.txt}`;
    right.visible = verdict !== null && isRight;
    error.visible = isBlamed && !isRight;
  }

  private choose() {
    if (!this.option || asks().info?.state !== QuizState.answering) return;
    // An answer that is dropped must not replace the choice already on its way, or the wrong
    // option would be blamed.
    if (getInstance(AskModel).m_question_answer_tos(this.option.index)) AskItem.sendIndex = this.option.index;
  }

  private scaleTo(scale: number) {
    set(this.nodeItem.face, { scaleX: scale, scaleY: scale });
  }
}
