import { getInstance, StringUtil, ViewUtil } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type Box, set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { chat } from '../../Chat/ChatManager';
import { ChatModel } from '../../Chat/ChatModel';
import { PanelChat } from '../../Chat/View/PanelChat';
import { ChatMsgType, EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { question_answer } from '../../Config/Tables';
import { guilds } from '../../Guild/GuildManager';
import type { p_question } from '../../Net/Proto';
import { RankId } from '../../Rank/enums';
import { RankPop } from '../../Rank/View/RankPop';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { AskIcon } from '../AskIcon';
import { asks } from '../AskManager';
import { AskModel } from '../AskModel';
import { QuizState, quiz, quizIsClosed, Verdict } from '../rules';
import { AskBox } from './AskBox';
import { AskItem } from './AskItem';

const fullScore = quiz.questions * quiz.points;
/** Seconds between an answer and the next question. */
const pause = 3;
/** For so many of a question's last seconds, the clock glows red. */
const hurry = 5;

const rules = [
  `1.每道题限时${quiz.seconds}秒，每题${quiz.points}积分，答题正确越多，所获得的积分越高。`,
  '2.达到一定积分，可以获得对应奖励，奖励将直接发送到个人背包中。',
];

const verdicts = {
  [Verdict.right]: { sign: 'Ask/right.png', sound: EnumSoundType.StarPromote, line: '漂亮！\n掌声送给你！' },
  [Verdict.wrong]: { sign: 'Ask/wrong.png', sound: EnumSoundType.FightHit, line: '哎呀，\n就差一点点！' },
  [Verdict.timedOut]: { sign: 'Ask/late.png', sound: EnumSoundType.FightHit, line: '时间到啦，\n来看看答案～' },
};

/** What the host says while there is no verdict. */
const patter: Record<number, string> = {
  [QuizState.notJoined]: '欢迎来到现场！\n准备好了吗？',
  [QuizState.answering]: '请听题——\n你的答案是？',
  [QuizState.ended]: '答题结束，\n来看看成绩！',
  [QuizState.doneToday]: '今天真精彩，\n明天再见啦！',
};

const model = () => getInstance(AskModel);

/** The quiz show. */
export class AskView extends ui.Activity.Panel_AskUI {
  declare list: ListOf<AskItem>;

  askCfg: question_answer | null = null;
  /** The question whose options have been shuffled. */
  private randomId = 0;
  /** When the pause after an answer began. */
  private overTime: number | null = null;
  /** The seconds that are left of that pause. */
  private showTime = 0;
  private boxs: AskBox[] = [];

  static update() {
    const { info, view } = asks();
    if (info && info.state > QuizState.answered) upperPanel().UpdateSystemBtnShow();
    view?.Update();
  }

  /** After the last answer, only the options are marked: the result pop-up follows. */
  static askOver() {
    asks().view?.list.refresh();
  }

  /** Whether the options wear their marks. */
  static showAsk(state: QuizState) {
    return state === QuizState.answered || state === QuizState.doneToday;
  }

  override onInit() {
    this.boxTip.visible = false;
    this.btnChat.on('click', this, this.askGuild);
    this.btnRank.on('click', this, () => RankPop.showRankId(RankId.Quiz));
    this.btnStart.on('click', this, this.start);
    this.btnReturn.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.list, AskItem);
    this.placeMarkers();
    this.des.text = rules.join('\n');
    asks().view = this;
  }

  private placeMarkers() {
    const rows = rowsOf('question_awards').toSorted((a, b) => b.id - a.id);
    this.boxs = rows.map((row, index) => {
      const node: Box = index ? this.markers.addChild(ViewUtil.CloneViewComp(AskView, 'Box1')) : this.Box1;
      node.x = (row.score / fullScore) * this.ProgressBar.width;
      return new AskBox(node, row);
    });
  }

  override onShow() {
    this.Update();
    this.timer.every(500, this, this.loop);
    this.living.play(0, true);
    model().m_question_question_tos(false);
  }

  override onHide() {
    this.timer.stop(this, this.loop);
    this.living.stop();
  }

  override onDispose() {
    if (asks().view === this) asks().view = null;
  }

  Update() {
    const { info } = asks();
    if (!info) return;
    const { state, score } = info;
    this.askCfg = info.qid ? asks().getCfg(info.qid) : null;
    this.boxDes.visible = state === QuizState.notJoined || state === QuizState.doneToday;
    this.boxAsk.visible = state === QuizState.answering || state === QuizState.answered;
    if (state === QuizState.answered) this.overTime = Global.GetServerTime();
    else if (state === QuizState.ended) asks().showResult();

    this.hostLine.text = patter[state] ?? verdicts[info.answer as Verdict]?.line ?? '';
    if (state !== QuizState.answered) this.verdict.visible = false;
    this.scoreTxt.text = score;
    this.ProgressBar.setValue(score / fullScore);
    for (const box of this.boxs) box.update();
    this.indexTxt.text = `${info.id}/${quiz.questions}`;
    if (this.askCfg) this.showQuestion(this.askCfg);
    this.loop();
  }

  private showQuestion({ id, title, items }: question_answer) {
    this.title.text = `    ${title}`;
    if (id === this.randomId) return this.list.refresh();
    const draws = items.map(() => Math.random());
    this.randomId = id;
    this.list.array = items.map((txt, index) => ({ txt, index })).sort((a, b) => draws[a.index] - draws[b.index]);
    this.reveal.play();
  }

  /** The studio reacts to an answer. */
  celebrate(verdict: Verdict) {
    const { sign, sound, line } = verdicts[verdict] ?? verdicts[Verdict.wrong];
    set(this.verdict, { skin: sign, visible: true });
    this.hostLine.text = line;
    this.judging.play();
    if (verdict === Verdict.right) this.cheering.play();
    sounds().PlaySound(sound);
  }

  // The clock

  private loop() {
    const { info } = asks();
    this.btnStart.gray = !!findObstacle();
    this.btnChat.gray = !this.boxAsk.visible || !guilds().HaseGuild();
    if (info?.state === QuizState.answering) this.countDown(info);
    else if (info && AskView.showAsk(info.state)) this.countPause(info);
  }

  private countDown({ time }: p_question) {
    const left = time + quiz.seconds - Global.GetServerTime();
    // The player's clock may be somewhat behind the server's.
    if (left >= 0) this.showClock(Math.min(left, quiz.seconds));
    else model().m_question_answer_tos(quiz.noAnswer);
    this.alarm.visible = left <= hurry;
  }

  private countPause({ state }: p_question) {
    const goesOn = state === QuizState.answered;
    this.showTime = this.overTime === null ? 0 : Math.max(0, this.overTime + pause - Global.GetServerTime());
    this.showClock(goesOn ? this.showTime : 0);
    this.alarm.visible = false;
    if (this.overTime === null || this.showTime > 0) return;
    this.overTime = null;
    if (goesOn) model().m_question_question_tos();
    else asks().showResult();
  }

  private showClock(seconds: number) {
    this.timeTxt2.text = Math.floor(seconds / 60);
    this.timeTxt3.text = Math.floor((seconds % 60) / 10);
    this.timeTxt4.text = seconds % 10;
  }

  // The buttons

  private start() {
    const obstacle = findObstacle();
    if (obstacle) Tips.ShowTip(obstacle);
    else model().m_question_question_tos();
  }

  private askGuild() {
    if (!guilds().HaseGuild()) return Tips.ShowTip('没有公会');
    if (!this.boxAsk.visible || !this.askCfg) return Tips.ShowTip('答题时才能求助');
    getInstance(ChatModel).ChatMsgTos(ChatMsgType.Family, 0, this.getChatTxt(this.askCfg), true);
    chat().LatestChannel = ChatMsgType.Family;
    views().popView(PanelChat);
  }

  private getChatTxt({ title }: question_answer): string {
    const options = (this.list.array ?? []).map(({ txt }, index) => StringUtil.format('   {0}. {1}', index + 1, txt));
    return title + options.join('');
  }
}

/** Why the quiz can't be started now. */
function findObstacle(): string | null {
  const isEarly = asks().getSeconds() < asks().openS;
  if (!isEarly && asks().info?.state === QuizState.doneToday) return '您今天已经参加过答题，请明天再来';
  return asks().openState() === AskIcon.open ? null : quizIsClosed;
}
