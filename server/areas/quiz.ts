import { set } from '../../src/engine';
import { QuizState, quiz, quizIsClosed, Verdict } from '../../src/Modules/Ask/rules';
import { RankId } from '../../src/Modules/Rank/enums';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { opensAt, row, tables } from '../tables';
import { hour, midnight } from '../time';

declare module '../Role' {
  interface Role {
    /** Today's. */
    quiz: ReturnType<typeof noRunYet>;
    /** The questions of the run, in their order. */
    quizQuestions: number[];
    /** What the run has brought, and the score up to which it has. */
    quizWon: { upTo: number; awards: ReturnType<Role['give']> };
  }
}

const noRunYet = () => ({ state: QuizState.notJoined, id: 0, qid: 0, time: 0, score: 0, answer: 0, count: 0 });

/** Seconds that an answer may take on its way. */
const grace = 1;

function isQuizTime(now: number) {
  const hours = (now - midnight(now)) / hour;
  return hours >= quiz.opens && hours <= quiz.closes;
}

function askNext({ quiz: run, quizQuestions, now }: Role) {
  set(run, { state: QuizState.answering, id: run.id + 1, qid: quizQuestions[run.id], time: now });
}

function judge({ quiz: run, now }: Role, answer: number): Verdict {
  if (answer === quiz.noAnswer || now > run.time + quiz.seconds + grace) return Verdict.timedOut;
  return answer === row('question_answer', run.qid)?.answer ? Verdict.right : Verdict.wrong;
}

/** There is an award for taking part, with 0 points. */
const nothingWon = () => ({ upTo: -1, awards: [] });

/** Each award comes as soon as its score is reached. */
function award(role: Role) {
  const { quizWon: won, quiz: run } = role;
  const reached = tables.question_awards.filter(({ score }) => score > won.upTo && score <= run.score);
  won.awards.push(...role.give(...reached.flatMap(({ awards }) => awards)));
  won.upTo = run.score;
}

/** The client takes awards for the end of the run, so it hears of them only now. */
function finish(role: Role) {
  role.quiz.state = QuizState.doneToday;
  role.did('quiz');
  return role.quizWon.awards;
}

/** The daily quiz. A run that has begun in time may be finished until midnight. */
export default area({
  begin(role) {
    role.quiz = noRunYet();
    role.quizQuestions = [];
    role.quizWon = nothingWon();
  },

  newDay(role) {
    const hasPlayed = role.quiz.state !== QuizState.notJoined;
    role.quiz = noRunYet();
    role.quizWon = nothingWon();
    if (hasPlayed && role.isOnline) role.push('m_question_question_toc', { succ: true, res: role.quiz });
  },

  rankings: {
    [RankId.Quiz]: {
      role: role => (role.dayBegan === midnight(role.now) ? role.quiz.score : 0),
      cast: ({ level, power }) => quiz.points * Math.min(quiz.questions - 1, Math.floor(level / 5) + (power % 7)),
    },
  },

  /** A question that is open stays, and its time runs on. */
  m_question_question_tos(role, { new_question }) {
    const { state } = role.quiz;
    if (!new_question || state === QuizState.answering) return { res: role.quiz };
    if (state === QuizState.doneToday) return refuse('您今天已经参加过答题，请明天再来');
    if (state === QuizState.notJoined) {
      if (role.base.level < opensAt('Ask')) return refuse('等级不足');
      if (!isQuizTime(role.now)) return refuse(quizIsClosed);
      role.quizQuestions = role.chance.some(tables.question_answer, quiz.questions).map(({ id }) => id);
    }
    askNext(role);
    return { res: role.quiz };
  },

  m_question_answer_tos(role, { answer }) {
    const run = role.quiz;
    if (run.state !== QuizState.answering) return refuse('这道题已经结束了');
    run.state = QuizState.answered;
    run.answer = judge(role, answer);
    if (run.answer === Verdict.right) run.count++;
    run.score = run.count * quiz.points;
    award(role);
    const awards = run.id === role.quizQuestions.length ? finish(role) : [];
    return { res: { ...run, awards } };
  },
});
