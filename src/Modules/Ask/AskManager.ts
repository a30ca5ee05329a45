import { getInstance, StringUtil } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { clock } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { TimeUtil } from '../Common/time/TimeUtil';
import { config } from '../Config/ConfigManager';
import type { question_answer } from '../Config/Tables';
import type { p_question } from '../Net/Proto';
import { player } from '../Player/PlayerManager';
import { announce } from '../TipAlert/announce';
import type { AskIcon } from './AskIcon';
import { countdownAt, stateAt } from './openingHours';
import { quiz } from './rules';
import { AskResultView } from './View/AskResultView';
import type { AskView } from './View/AskView';

/** The quiz is announced so many minutes before it opens. */
const warning = 5;
const warningText = 12006;
const openingText = '<#42c7ff>每日答题活动</>已经开启，各位主播们快去一展身手吧！';
/** The marks of the last answer show for so many ms before the result. */
const lastLook = 1000;

const todayAt = (hour: number) => new Date(new Date().setHours(hour, 0, 0));

/** The daily quiz: its hours, and how far the player is in it. */
export class AskManager extends BaseManager {
  info: p_question | null = null;
  view: AskView | null = null;
  /** Only their time of day counts. */
  readonly openTime = todayAt(quiz.opens);
  readonly closeTime = todayAt(quiz.closes);
  /** Seconds of the day. */
  readonly openS = this.getSeconds(this.openTime);
  readonly closeS = this.getSeconds(this.closeTime);
  readonly showS = this.openS - 60 * warning;
  readonly notice = config().GetConfigByIdAync('LangTxt', warningText)?.name ?? '';

  /** Since midnight; by the server's clock unless a date is given. */
  getSeconds(d?: Date): number {
    return TimeUtil.getSeconds(d);
  }

  openState(): AskIcon {
    return stateAt(this.getSeconds(), this);
  }

  /** What stands below the HUD's button. */
  getBtnTime(): string | null {
    return countdownAt(this.getSeconds(), this);
  }

  getCfg(id: number): question_answer | null {
    return config().GetConfigByIdAync('question_answer', id);
  }

  addAlert() {
    player().AddTimerCallBack(this.showS / 60, this, () => announce(StringUtil.format(this.notice, warning)));
    player().AddTimerCallBack(this.openS / 60, this, () => announce(openingText));
  }

  showResultSoon() {
    clock.after(lastLook, this, this.showResult);
  }

  showResult() {
    views().popView(AskResultView);
  }

  override CleanData() {
    this.info = null;
    clock.stop(this, this.showResult);
  }
}

export const asks = () => getInstance(AskManager);
