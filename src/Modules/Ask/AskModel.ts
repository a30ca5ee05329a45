import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send } from '../Net/send';
import { asks } from './AskManager';
import { AskView } from './View/AskView';

/** Speaks to the server about the quiz. The server picks the questions, keeps their time and judges. */
export class AskModel extends BaseModel {
  override InitTocHandle() {
    this.onSuccess(ProtoId.m_question_answer_toc, this.m_question_answer_toc);
    this.onSuccess(ProtoId.m_question_question_toc, this.m_question_question_toc);
  }

  /** Begins the run or goes on with it; with false it only asks how things stand. */
  m_question_question_tos(new_question = true) {
    (new_question ? act : send)(new proto.m_question_question_tos(), { new_question });
  }

  /** False: another answer is still on its way, and this one is dropped. */
  m_question_answer_tos(answer: number): boolean {
    return act(new proto.m_question_answer_tos(), { answer });
  }

  private m_question_question_toc({ res }: proto.m_question_question_toc) {
    if (!res) return;
    asks().info = res;
    AskView.update();
  }

  private m_question_answer_toc({ res }: proto.m_question_answer_toc) {
    if (!res) return;
    const manager = asks();
    manager.info = res;
    manager.view?.celebrate(res.answer);
    if (!res.awards.length) return AskView.update();
    AskView.askOver();
    manager.showResultSoon();
  }
}
