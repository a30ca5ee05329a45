/** What the end of a result closes, and what it leaves alone. */
import { expect, test, vi } from 'vitest';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import type { BaseView } from '../../src/Core/View/BaseView';
import { type ViewClass, views } from '../../src/Core/View/UIManager';
import { contestSlot, openWall } from '../../src/dev/battleSteps';
import { enterContest, openContests } from '../../src/dev/matchSteps';
import { startShow } from '../../src/dev/webCastActivitySteps';
import { AskView } from '../../src/Modules/Ask/View/AskView';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { PanelPreBattle } from '../../src/Modules/Battle/View/PanelPreBattle';
import { BillboardFightFail } from '../../src/Modules/Billboard/View/BillboardFightFail';
import { BillboardFightSucc } from '../../src/Modules/Billboard/View/BillboardFightSucc';
import { BillboardView } from '../../src/Modules/Billboard/View/BillboardView';
import { icons } from '../../src/Modules/Common/links/icons';
import { ConAndSoulModel } from '../../src/Modules/ConAndSoulMate/ConAndSoulModel';
import { PopViewSmCompose } from '../../src/Modules/ConAndSoulMate/View/PopViewSmCompose';
import { rowsOf } from '../../src/Modules/Config/rowsOf';
import { GuildKickFail } from '../../src/Modules/Guild/View/Kick/GuildKickFail';
import { PanelMatchBattle } from '../../src/Modules/Match/View/PanelMatchBattle';
import { PanelMatchFocus } from '../../src/Modules/Match/View/PanelMatchFocus';
import { PanelMatchWin } from '../../src/Modules/Match/View/PanelMatchWin';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { PanelTalentLose } from '../../src/Modules/TalentFight/View/PanelTalentLose';
import { PanelTitleBattleLose } from '../../src/Modules/Title/View/PanelTitleBattleLose';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { GomokuView } from '../../src/Modules/WebCastActivity/View/GomokuView';
import { PanelWebCastActivityComplete } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityComplete';
import { enterAsSample, leave } from '../entry';
import { gone, pass, see, touch, touchIcon, until } from '../game';
import { holdFiles } from '../holdFiles';

/**
 * Classes instead of instances, from the lowest screen to the topmost, so that a test can compare
 * them with a plain list.
 */
const stack = () => views().openViewList.map(view => view.constructor);

async function playContest() {
  await openContests();
  await enterContest();
}

async function endContest(role: Role) {
  // Raising the heat in the server's own contest ends it with a win, wherever the player is by
  // then. The role must already be in a contest.
  Object.assign(role.contest!, { heat: 6000 });
  await see(PanelMatchWin);
}

const playShow = () => startShow(ShowType.gomoku);

async function endShow() {
  // The show is left to run out by itself, which takes less than these 125 seconds.
  await pass(125);
  await see(PanelWebCastActivityComplete);
}

async function playBattle() {
  // The battle is begun from the wall, so BillboardView lies beneath it and is what remains
  // afterwards.
  await openWall();
  await contestSlot('新秀橱窗');
}

async function endBattle() {
  await pass(50);
  await see(BillboardFightSucc);
}

test.each<[string, () => Promise<unknown>, (role: Role) => Promise<void>, ViewClass[]]>([
  ['contest', playContest, endContest, []],
  ['show', playShow, endShow, []],
  ['battle', playBattle, endBattle, [BillboardView]],
])('where a link takes the result of a %s away, no dead stage is left', async (_kind, play, end, left) => {
  const { role } = await enterAsSample();
  await play();
  await end(role);
  // Takes the result away without a tap on its button, so the stage beneath has to close by other
  // means than the button. After a battle the wall may remain; after a contest or a show nothing
  // may.
  views().closeAllPopViews();
  await pass(1);
  expect(stack()).toEqual(left);
});

/**
 * The role itself is the sole entry; no rival is needed for the face-off and the battle to open.
 */
const announceBattle = (role: Role) =>
  role.push('m_battle_enter_toc', { succ: true, type: 1, object: [{ id: role.id, name: '星梦', score: 10 }] });

test('a battle that begins over the result of a show leaves it there, and no dead stage behind', async () => {
  const { role } = await enterAsSample();
  await playShow();
  await endShow();
  announceBattle(role);
  await see(PanelBattle);
  // The battle has taken the place of the show, so the button of the result can't lead back there:
  // the player is told so, and the battle stays the one open screen.
  await touch('返回直播间');
  await see('正在其他活动中');
  expect(stack()).toEqual([PanelBattle]);
});

test('what comes in the two seconds before a battle is there to be seen, however slow its files are', async () => {
  const { role } = await enterAsSample();
  await playContest();
  // Leaves the contest's screen while the contest goes on, so that its result can fall due during
  // the face-off.
  await touchIcon(icons.Icon_SceneChange);
  announceBattle(role);
  await see(PanelPreBattle);
  // Held from here on, the files of the result arrive after the battle has begun. The story and
  // the notice of a new function come without this delay, so both cases are covered.
  const deliver = holdFiles('Match');
  views().popView(OpenFunction, [rowsOf('MainUI')[0]]);
  OperaManager.start(3001);
  Object.assign(role.contest!, { heat: 6000 });
  await see(PanelBattle);
  deliver();
  await touch('确定', await see(PanelMatchWin));
  await pass(1);
  // What was announced during the face-off is still there after the result is confirmed, in the
  // order in which it came. A dialog that the player opened, such as the settings, would have been
  // dropped by the battle.
  const left = views().popViewList.map(view => view.constructor);
  expect([stack(), left]).toEqual([[PanelBattle], [OpenFunction, OperaView]]);
});

test('an offer to use something lies over no contest, no face-off and no battle', async () => {
  const { role } = await enterAsSample();
  await playContest();
  role.give([10, 1002010, 2]);
  await pass(1);
  // The goods have arrived, but the offer is held back as long as the contest is on the screen. It
  // appears below, once the player has left it.
  expect(QuickUse.Ins.visible).toBe(false);
  await touchIcon(icons.Icon_SceneChange);
  await until(() => QuickUse.Ins.visible);
  announceBattle(role);
  for (const screen of [PanelPreBattle, PanelBattle]) {
    await see<BaseView>(screen);
    // Short enough that the face-off, which lasts about two seconds, is still there when the offer
    // is looked for.
    await pass(0.4);
    expect(QuickUse.Ins.visible).toBe(false);
  }
});

test("leaving a contest's verdict takes away a dialog beneath it, and no news", async () => {
  const { role } = await enterAsSample();
  await playContest();
  // Two views of different kinds lie beneath the verdict: this one is news and has to survive,
  // while PanelMatchFocus belongs to the contest and has to go with it. Waiting for each before
  // the next fixes their order.
  views().popView(OpenFunction, [rowsOf('MainUI')[0]]);
  await see(OpenFunction);
  views().popView(PanelMatchFocus);
  await see(PanelMatchFocus);
  await endContest(role);
  await touch('确定');
  await pass(1);
  expect(views().popViewList.map(view => view.constructor)).toEqual([OpenFunction]);
});

/**
 * The counterpart of `askQuestion`: it leaves the contest for a show of the player's own, so that
 * the result comes up over another stage.
 */
async function playShowInstead() {
  await touchIcon(icons.Icon_SceneChange);
  await playShow();
}

test('the return to the login shows no screen again that lies beneath a result', async () => {
  await enterAsSample();
  await playBattle();
  await endBattle();
  // Set after the result has come and before the role leaves, so that it records just what the
  // return to the login does. The lowest screen is watched, since closing the views above it one
  // by one could bring it up again.
  const onShow = vi.spyOn(await until(() => views().openViewList.at(0)), 'onShow');
  leave();
  expect(onShow).not.toHaveBeenCalled();
});

/**
 * Leaves the current stage first and then begins a run, so that the quiz is under way when a
 * result arrives.
 */
async function askQuestion() {
  await touchIcon(icons.Icon_SceneChange);
  await touchIcon(icons.Icon_Ask);
  await touch('开始答题');
  return see(AskView);
}

test.each<[string, () => Promise<unknown>, (role: Role) => Promise<void>, string, () => Promise<unknown>]>([
  ["a contest's result in a quiz", playContest, endContest, '确定', askQuestion],
  ["a show's result in a quiz", playShow, endShow, '知道了', askQuestion],
  ["a contest's result on the player's own show", playContest, endContest, '确定', playShowInstead],
])('%s takes the player nowhere else', async (_name, play, end, button, goOn) => {
  const { role } = await enterAsSample();
  await play();
  await goOn();
  // Looked up before the end, so that the check below concerns this very view and not one opened
  // anew. It is null where the player went on to a show, and then the show's stage must be on top
  // instead.
  const question = views().getView(AskView);
  // For a show this passes 125 seconds. At 30 seconds a question that is a handful of the 20, so
  // the quiz is still running when the result comes.
  await end(role);
  await touch(button);
  await pass(1);
  if (question) expect(question.IsActive()).toBe(true);
  else expect(stack().at(-1)).toBe(GomokuView);
});

test.each<[string, ViewClass, (role: Role) => void]>([
  ['a slot', BillboardFightFail, role => role.push('m_occupy_result_toc', { succ: true })],
  ['a promotion', PanelTitleBattleLose, role => role.push('m_prestige_result_toc', { succ: true, level: 3 })],
  ['a friendship', PanelTalentLose, role => role.push('m_club_result_toc', { succ: false })],
  [
    'a place in the guild',
    GuildKickFail,
    role => role.push('m_guild_challenge_challenge_toc', { succ: true, result: 2 }),
  ],
])('the result of a left battle for %s waits for the end of the quiz', async (_, result, end) => {
  // The last column holds the message that ends each battle. Its `succ` doesn't tell who won:
  // three of the four lost battles are reported with true.
  const { role } = await enterAsSample();
  const quiz = await askQuestion();
  end(role);
  await pass(3);
  // Three seconds are enough for a result that didn't wait to show itself; closing the quiz is
  // what must release it.
  expect(views().getView(result)).toBeNull();
  quiz.close();
  await see(result);
});

test('of two results that wait, both are told', async () => {
  const { role } = await enterAsSample();
  const quiz = await askQuestion();
  // Both arrive during the quiz, before either can be shown. If the second took the place of the
  // first, one of the two views would never come.
  role.push('m_occupy_result_toc', { succ: true });
  role.push('m_club_result_toc', { succ: false });
  await pass(1);
  quiz.close();
  for (const result of [BillboardFightFail, PanelTalentLose]) await see<BaseView>(result);
});

test('whoever leaves a battle for the own show reads its result after that of the show', async () => {
  await enterAsSample();
  await playBattle();
  // Closing the screen doesn't end the battle; it goes on without the player, and its result falls
  // due during the show.
  await touch((await see(PanelBattle)).closeBtn);
  (await see(BillboardView)).close();
  await startShow(ShowType.fans);
  // Covers the rest of the battle and the show of fans as well, so both results are due by now.
  // The one of the show comes first, and the other waits until it is dismissed.
  await pass(50);
  const verdict = await see(PanelWebCastActivityComplete);
  expect(views().getView(BillboardFightSucc)).toBeNull();
  await touch('返回直播间', verdict);
  await see(BillboardFightSucc);
});

test("a mate's call into a contest lets a story go on, and the new soul mate is presented after it", async () => {
  const { role } = await enterAsSample();
  // Asks for a new soul mate, which starts a story; the presentation is due at the end of that
  // story.
  getInstance(ConAndSoulModel).BeautyComposeTos(2);
  const story = await see(OperaView);
  // The call opens the contest's screen beneath the story. The story must stay active, since the
  // presentation depends on its end.
  role.push('m_match_enter_toc', { succ: true, match_id: 107, roles: [role.id, 10002] });
  await pass(2);
  expect([story.IsActive(), stack()]).toEqual([true, [PanelMatchBattle]]);
  // Ends the story early; that must lead to the presentation even with the contest now open below.
  await touch(story.img_end);
  await see(PopViewSmCompose);
  await gone(OperaView);
});
