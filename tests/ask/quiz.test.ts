/*
 * Plays the daily quiz from two sides: through the screens of a client with a sample role, and
 * through bare messages to the server. The screen tests open the studio, start a run and wait for
 * a counter such as 1/20 before they act, because the right option is known only once the server
 * has chosen a question. `role.quiz` holds the server's state and `asks().info` the client's. Time
 * is moved by hand, so a run that takes minutes needs no real waiting.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import type { Role } from '../../server/Role';
import { row, tables } from '../../server/tables';
import { day } from '../../server/time';
import { AskIcon } from '../../src/Modules/Ask/AskIcon';
import { asks } from '../../src/Modules/Ask/AskManager';
import { QuizState, Verdict } from '../../src/Modules/Ask/rules';
import { AskResultView } from '../../src/Modules/Ask/View/AskResultView';
import { AskView } from '../../src/Modules/Ask/View/AskView';
import { PanelChat } from '../../src/Modules/Chat/View/PanelChat';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { RankId } from '../../src/Modules/Rank/enums';
import { enterAsSample, leave } from '../entry';
import { gone, pass, press, see, shown, slip, touch, touchIcon, touchOutside, until } from '../game';
import { BareClient, wait } from '../server/client';

async function openStudio() {
  await touchIcon(icons.Icon_Ask);
  return see(AskView);
}

/** Where the right option stands on the screen, and one of the others. */
function places(view: AskView, role: Role) {
  // The table gives the index of the right option, not its place, so the place is looked up in the
  // list as it is shown. With the right one at place 3, `wrong` wraps round to 0.
  const right = view.list.array!.findIndex(({ index }) => index === row('question_answer', role.quiz.qid)?.answer);
  return { right, wrong: (right + 1) % 4 };
}

async function marks(view: AskView) {
  // The limit of 40 seconds outlasts the 30 of a question, so this also serves for a question that
  // nobody answers.
  await until(() => asks().info?.state !== QuizState.answering, 40);
  await pass(0.1);
  return view.list.$cells.slice(0, 4).map(({ right, error }) => (right.visible ? '✓' : error.visible ? '✗' : '-'));
}

test('a run with a wrong, a late and many right answers, and a new one on the next day', async () => {
  const { role, server } = await enterAsSample();
  const view = await openStudio();
  const tickedAwards = () => shown(view).filter(({ name }) => name === 'Icon').length;
  await until(() => asks().info);
  expect(tickedAwards()).toBe(0);
  await touch('开始答题');

  await see('1/20');
  expect(tickedAwards()).toBe(1);
  let { right, wrong } = places(view, role);
  // The first tap is final, and the second must not mend it. With the right option at place 1 the
  // marks read -✓✗-.
  await touch(view.list.$cells[wrong]);
  await touch(view.list.$cells[right]);
  expect(await marks(view)).toEqual([...'----'].with(right, '✓').with(wrong, '✗'));

  await see('2/20');
  ({ right } = places(view, role));
  // One second before the end the question is still open. `marks` then waits for the timeout,
  // which crosses out the three other options though none was tapped.
  await pass(29);
  expect(role.quiz.state).toBe(QuizState.answering);
  expect(await marks(view)).toEqual([...'✗✗✗✗'].with(right, '✓'));

  for (let question = 3; question <= 20; question++) {
    await see(`${question}/20`);
    ({ right } = places(view, role));
    await touch(view.list.$cells[right]);
    expect(await marks(view)).toEqual([...'----'].with(right, '✓'));
  }
  const result = await see(AskResultView);
  // Questions 3 to 20 are 18 right answers at 50 points each, which makes 900; the wrong one and
  // the late one add nothing.
  expect([result.t1.text, result.t2.text]).toEqual(['18', '900']);
  expect(result.list.cells).toHaveLength(4);
  expect(role.today('quiz')).toBe(1);
  await touchOutside();
  await gone(AskView);

  const { btnStart, btnChat } = await openStudio();
  expect([btnStart.gray, btnChat.gray]).toEqual([true, true]);
  await touch('开始答题');
  await see('您今天已经参加过答题，请明天再来');
  // Hours count on from the first day, so 24 + 13 is 13:00 on the next one, when the quiz is open.
  server.setTime(24 + 13);
  await until(() => asks().info?.state === QuizState.notJoined);
  await until(() => !btnStart.gray);
  await touch('开始答题');
  await see('1/20');
  await until(() => !btnChat.gray);
});

test("whoever taps on after closing an award's tip doesn't begin the only run of the day", async () => {
  const { role } = await enterAsSample();
  const view = await openStudio();
  await touch(view.Box1);
  await see(ItemTip);
  await pass(1);
  // The start button lies beneath the tip. This tap may close the tip but must not reach the
  // button, as a run begun by mistake can't be repeated that day.
  press(view.btnStart)();
  await gone(ItemTip);
  await slip(500);
  await pass(1);
  expect(role.quiz.state).toBe(QuizState.notJoined);
});

test('the guild is asked with the options in the order of the screen', async () => {
  await enterAsSample();
  const view = await openStudio();
  await touch('开始答题');
  await see('1/20');
  // Numbering, wording and order are checked by one expression, which leaves room for any white
  // space between the parts.
  const options = view.list.array!.map(({ txt }, place) => `${place + 1}.\\s*${txt}`);
  await touch('求助公会');
  await see(new RegExp(options.join('\\s*')), await see(PanelChat));
});

test("a question begins with 30 seconds, though the server's clock is ahead", async () => {
  await enterAsSample();
  const view = await openStudio();
  // Moves the client's notion of the server's time. A countdown reckoned across the two clocks
  // would be off by this shift.
  Global.TimeMinus += 1000;
  await touch('开始答题');
  await see('1/20');
  expect([view.timeTxt2, view.timeTxt3, view.timeTxt4].map(({ text }) => text).join('')).toBe('030');
});

test('the result of a role that has left shows no more', async () => {
  const { role } = await enterAsSample();
  const view = await openStudio();
  await touch('开始答题');
  await see('1/20');
  // Shortens the run to a single question, so that the first answer ends it and a result falls
  // due.
  role.quizQuestions.length = 1;
  await touch(view.list.$cells[0]);
  await marks(view);
  leave();
  // Gives the result that was due time to appear after all.
  await pass(3);
  expect([asks().info, shown().some(node => node instanceof AskResultView)]).toEqual([null, false]);
});

test('the button of the HUD counts down to the opening, then to the end', async () => {
  await enterAsSample();
  // Taking off the seconds that have passed today gives the start of the day, to which the times
  // in the table are added.
  const midnight = Global.GetServerTime() - asks().getSeconds();
  const { close, ready, open } = AskIcon;
  for (const [hour, minute, second, state, label] of [
    [11, 54, 59, close, null],
    [11, 55, 0, ready, null],
    [11, 55, 1, ready, '04:59开启'],
    [12, 0, 0, open, '10:00:00'],
    [22, 0, 0, open, '00:00'],
    [22, 0, 1, close, null],
  ] as const) {
    Global.SetServerTime(midnight + hour * 3600 + minute * 60 + second);
    // Both ends belong to the opening: 12:00:00 and 22:00:00 are open, one second later it is
    // closed. At 11:55:01 there are 299 seconds left, shown as 04:59; the hours appear in the
    // label for 10:00:00 but not for 00:00.
    expect([asks().openState(), asks().getBtnTime()]).toEqual([state, label]);
  }
});

test("the ranking forgets yesterday's score, also of a player who is away", () => {
  const server = new GameServer();
  const [winner, other] = [new BareClient(server), new BareClient(server)];
  const role = winner.enter();
  other.enter('newcomer');
  const first = () => other.ask('m_rank_list_tos', { rank_id: RankId.Quiz, page_num: 1 }).rows[0];
  role.quiz.score = 1000;
  // The player leaves before the day changes, so the score has to lapse without anyone being there
  // to trigger it.
  winner.leave();
  expect(first().role_id).toBe(role.id);
  wait(server, day);
  expect(first().role_id).not.toBe(role.id);
});

test('the server keeps the hours and the time of a question, judges each once, and pays on the way', () => {
  const server = new GameServer();
  server.setTime(11, 59);
  const client = new BareClient(server);
  const role = client.enter();
  const next = () => client.ask('m_question_question_tos', { new_question: true });
  expect(next().succ).toBe(false);
  // From 11:59 this reaches 12:00, the first moment at which a question is given.
  wait(server, 60);
  const first = next().res!;
  const won = () => role.goods.reduce((sum, { current_num }) => sum + current_num, 0);
  const before = won();
  wait(server, 40);
  // After 40 seconds the question is overdue but not yet judged, so asking for a new one returns
  // the same one again.
  expect(next().res).toEqual(first);
  const answer = () => client.ask('m_question_answer_tos', { answer: row('question_answer', first.qid)?.answer });
  expect(answer().res).toMatchObject({ answer: Verdict.timedOut, score: 0 });
  expect(answer().succ).toBe(false);

  for (let right = 1; right <= 6; right++) {
    const answer = row('question_answer', next().res?.qid)?.answer;
    expect(client.ask('m_question_answer_tos', { answer }).res?.awards).toEqual([]);
  }
  // Six right answers at 50 points make 300, so the rows up to 300 are due. The replies above list
  // no awards, so the payment shows only in the goods, whose growth since `before` must equal the
  // sum of the counts, the third part of each award.
  const reached = tables.question_awards.filter(({ score }) => score <= 300).flatMap(({ awards }) => awards);
  expect(won() - before).toBe(reached.reduce((sum, [, , count]) => sum + count, 0));
});
