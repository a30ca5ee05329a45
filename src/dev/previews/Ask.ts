/*
 * Shows the quiz, from its opened studio to the last of 20 questions. For a question, the server's
 * role is first given a run that stands just before it; the game then resumes there, and the state
 * answers, or lets the time run.
 */
import { row } from '../../../server/tables';
import { set } from '../../engine';
import { QuizState } from '../../Modules/Ask/rules';
import { AskView } from '../../Modules/Ask/View/AskView';
import { icons } from '../../Modules/Common/links/icons';
import type { Visit } from '../entry';
import { type Preview, previews, see, touch, touchIcon, until } from '../preview';

async function openStudio() {
  await touchIcon(icons.Icon_Ask);
  return see(AskView);
}

/** The player comes back to a run, at this question. */
const atQuestion = (id: number, show: Preview['show'], after?: number): Preview => ({
  before({ role }) {
    role.quizQuestions = Array.from({ length: 20 }, (_, index) => index + 1);
    // For question 11 the role has answered question 10, with a count of 8 and a score of 400. Ids
    // below 3 would make both negative.
    set(role.quiz, { state: QuizState.answered, id: id - 1, count: id - 3, score: 50 * (id - 3) });
  },
  async show(visit) {
    await openStudio();
    // An answer may be touched only once this question is up, since `answer` reads the role's
    // current one.
    await see(`${id}/20`);
    await show(visit);
  },
  after,
});

const answer =
  (isRight: boolean) =>
  async ({ role }: Visit) => {
    const right = row('question_answer', role.quiz.qid)?.answer;
    const { list } = await see(AskView);
    // Cells are matched by the answer's index, not by their place in the list. With `isRight`
    // false, the first cell that does not match is taken.
    const place = list.array?.findIndex(({ index }) => (index === right) === isRight) ?? 0;
    await touch(list.$cells[place]);
  };

export default previews({
  rules: openStudio,
  question: atQuestion(11, () => {}, 8),
  hurry: atQuestion(11, () => {}, 26.5),
  right: atQuestion(9, answer(true), 0.7),
  wrong: atQuestion(15, answer(false)),
  timedOut: atQuestion(4, ({ role }) => until(() => role.quiz.state === QuizState.answered, 40)),
  result: atQuestion(20, answer(true), 2.5),
});
