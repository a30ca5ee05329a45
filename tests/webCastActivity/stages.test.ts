/** The screens of the shows, played by taps against the server. */

import { afterEach, expect, test, vi } from 'vitest';
import type { Data } from '../../server/area';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { scenes } from '../../src/Core/Scene/SceneManager';
import { views } from '../../src/Core/View/UIManager';
import { openProgramme, playFor, startShow } from '../../src/dev/webCastActivitySteps';
import { clock, pointer } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { PanelMatchSelect } from '../../src/Modules/Match/View/PanelMatchSelect';
import type { p_live_chat } from '../../src/Modules/Net/Proto';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { PanelGiveGift } from '../../src/Modules/WebCast/View/PanelGiveGift';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { room } from '../../src/Modules/WebCast/WebCastManager';
import { LineType, ScoreState, ShowType } from '../../src/Modules/WebCastActivity/enums';
import { FansDanMuTips } from '../../src/Modules/WebCastActivity/Stage/FansDanMuTips';
import { CarInteractionView } from '../../src/Modules/WebCastActivity/View/CarInteractionView';
import { FansInteractionView } from '../../src/Modules/WebCastActivity/View/FansInteractionView';
import { GomokuView } from '../../src/Modules/WebCastActivity/View/GomokuView';
import { HotInterationView } from '../../src/Modules/WebCastActivity/View/HotInterationView';
import { PanelWebCastActivity } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivity';
import { PanelWebCastActivityCheck } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityCheck';
import { PanelWebCastActivityComplete } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityComplete';
import { shows } from '../../src/Modules/WebCastActivity/WebCastActivityManager';
import { WebCastActivityModel } from '../../src/Modules/WebCastActivity/WebCastActivityModel';
import { enterAsNewcomer, enterAsSample, leave, logIn } from '../entry';
import { answerAlert, gone, pass, see, shown, texts, touch, touchIcon, until } from '../game';
import { holdFiles } from '../holdFiles';
import { hosts } from '../webCast/fixture';

/**
 * A host who plays the team show, so there is a partner whose room can be visited from it.
 */
const hotMomentHost = 10009;

/**
 * Classes instead of instances, so a test can compare the open screens with a plain list in their
 * order.
 */
const stack = () => views().openViewList.map(view => view.constructor);
/**
 * The spy only records: the request still goes out as usual.
 */
const spyOnModel = (request: 'm_live_type_chat_tos' | 'm_live_type_sure_tos') =>
  vi.spyOn(getInstance(WebCastActivityModel), request);

// The flag is shared by all tests here and would stop shows from opening in the next one.
// Resetting it afterwards works even when a test fails half way.
afterEach(() => {
  OperaManager.playing = false;
});

/** The server's crowd falls silent, and the test speaks for it. */
function takeOver(role: Role) {
  role.isOnAir = false;
  return async (...lines: Data<p_live_chat>[]) => {
    for (const line of lines) {
      // The lines go to the room in which the player is: the visited one, or the own one if there
      // is none.
      role.push('m_live_chat_toc', { succ: true, role_id: role.visiting || role.id, current: true, data: [line] });
    }
    await pass(1.5);
    const flying = shown().filter(node => node instanceof FansDanMuTips);
    // Brings the flying lines in the order in which they were handed in. A line that never takes
    // off is simply missing from the result.
    return lines.flatMap(({ chat_seq }) => flying.filter(line => line.chatSeq === chat_seq));
  };
}

const good = (chat_seq: number) => ({ chat_seq, chat_type: LineType.good, chat_body: '好' });
const bad = (chat_seq: number) => ({ chat_seq, chat_type: LineType.bad, chat_body: '差' });

/** Another screen covers the show for a while. */
async function lookAway(seconds: number) {
  // Opening the mail leaves the show running underneath, and closing it leads back to the stage.
  // Whatever happens in between, the player doesn't see.
  views().openView(Mail_SystemMailView);
  const mailbox = await see(Mail_SystemMailView);
  await pass(seconds);
  mailbox.close();
}

test('a beginner plays the fans show to the best grade, once more, and goes back to the room', async () => {
  // The level is set before the role enters, so the client starts with the show already open to
  // it.
  await enterAsNewcomer(role => (role.base.level = 9));
  await touch((await see(PanelwebCastMain)).activityBtn);
  await see('等级18开启');
  await pass(0.5);
  await touch('前往');
  const show = await see(FansInteractionView);
  // The player answers for 54 seconds and then lets the rest run out, so the bar stands at its end
  // when the result comes.
  await playFor(54);
  await pass(3);
  expect([stack(), show.liveBarMask.x]).toEqual([[FansInteractionView], 0]);
  const result = await see(PanelWebCastActivityComplete);
  expect([result.liveLevel.skin, result.awardList.cells.length]).toEqual(['WebCastActivity/Live_hd_25.png', 5]);
  expect(result.confetti.visible).toBe(true);

  await touch('再来一场');
  await see('00:00:55', show);
  // The second run uses the same view again, so the score and the bar must be set back to their
  // start.
  expect([show.liveScoreNum.text, show.liveBarMask.x]).toEqual(['0', -365]);
  await pass(50);
  expect((await see(PanelWebCastActivityComplete)).confetti.visible, 'nobody was answered').toBe(false);
  // The two runs of the day are used up by now. The third try brings a tip, and the result stays
  // open for the way back.
  await touch('再来一场');
  await see('活动次数不足！');
  await touch('返回直播间');
  await see(PanelwebCastMain);
  expect([stack(), shows().liveType]).toEqual([[PanelwebCastMain], ShowType.none]);
});

test.each([
  ['who has never had a city', async () => {}],
  ['who plays after a role that has one', enterAsSample],
])('a beginner %s comes back from the mall to the room when the show has ended meanwhile', async (_, before) => {
  await before();
  const { role, server } = await enterAsNewcomer(role => (role.base.level = 9));
  // The sample role leaves a city behind, and the beginner must not be led into it. The other case
  // has no scene at all, and ends in the same check.
  await touch((await see(PanelwebCastMain)).activityBtn);
  await pass(0.5);
  await touch('前往');
  await see(FansInteractionView);
  await pass(30);
  // The city is open from here on, but the player hasn't been there.
  server.rules.commands.level(role, 14);
  await pass(1);
  // The mall lies over the show when it ends, so the result opens on top of the mall and is closed
  // first.
  views().openView(PanelShop);
  const mall = await see(PanelShop);
  await touch((await see(PanelWebCastActivityComplete)).btnCancel);
  mall.close();
  await see(PanelwebCastMain);
  await pass(1);
  // A scene that doesn't exist counts as one that isn't visible, so both cases can expect the
  // same.
  expect([stack(), scenes().curScene?.visible ?? false]).toEqual([[PanelwebCastMain], false]);
});

test('a beginner, who lands in the room before its data, is back on the stage of the show that was left', async () => {
  await enterAsNewcomer(role => (role.base.level = 9));
  await touch((await see(PanelwebCastMain)).activityBtn);
  await pass(0.5);
  await touch('前往');
  await see(FansInteractionView);
  // The show isn't finished, and the login finds it still running on the server. The stage must
  // then be the only screen, without the room beneath it.
  leave();
  await logIn('newcomer');
  await see(FansInteractionView);
  await pass(1);
  expect(stack()).toEqual([FansInteractionView]);
});

test('each line is reported once: when it is tapped, or when a bad one gets through, even unseen', async () => {
  const { role } = await enterAsSample();
  await startShow(ShowType.fans);
  const hear = takeOver(role);
  const reports = spyOnModel('m_live_type_chat_tos');
  const plain = { chat_seq: 5, chat_type: LineType.plain, chat_body: '路过' };
  // Six lines go in, but the plain one and the one of a strange type never fly, so four come back.
  const lines = await hear(good(1), bad(2), good(3), bad(4), plain, { chat_seq: 6, chat_type: 9 });
  expect(lines.map(line => line.chatSeq)).toEqual([1, 2, 3, 4]);

  // The first line is tapped twice, and must be reported once.
  for (const line of [lines[0], lines[1], lines[0]]) pointer.tap(line);
  const start = lines[0].toStage({ x: 0, y: 0 });
  role.push('m_live_type_score_toc', { succ: true, state: ScoreState.gain, score: 70 });
  // The points rise from where the tapped line was. With a precision of -2 the places may differ
  // by less than 50, since the numbers already move.
  expect((await see('+70')).parent).toMatchObject({ x: expect.closeTo(start.x, -2), y: expect.closeTo(start.y, -2) });
  // Long enough for the fourth line to cross while the show is covered. It is reported all the
  // same, and the third, a good one that nobody tapped, is not.
  await lookAway(8);
  expect(reports.mock.calls.flat()).toEqual([1, 2, 4]);
  expect(texts((await see(FansInteractionView)).badDanMuLayer)).toEqual([]);
});

test("a visitor only watches, sees the guests, and takes nothing of the host's show into the own one", async () => {
  const { role } = await enterAsSample();
  room().goToRoomOf(hosts.fansShow);
  const show = await see(FansInteractionView);
  await touch(show.playerBtn);
  await see('亲密度：0');
  // A tap beside the list of guests puts it away.
  pointer.tap(show.audienceTouchMask);

  const reports = spyOnModel('m_live_type_chat_tos');
  const [line] = await takeOver(role)(good(901), bad(902));
  // The same tap that would score in the own show must send nothing here.
  pointer.tap(line);
  views().popView(PanelWebCastActivity);
  await pass(1);
  await touch('前往', (await see(PanelWebCastActivity)).liveList.cells[0]);
  // Starting an own show from a visit means leaving the host, so the player is asked first.
  await answerAlert('是否退出林深见鹿的直播间，并进入粉丝见面会？');
  await pass(5);
  expect(stack()).toEqual([FansInteractionView]);
  // The own show runs in the same view that the visit used, so what belongs to visitors must be
  // hidden again.
  expect(show.visitorBox.visible).toBe(false);
  expect(reports).not.toHaveBeenCalled();
});

test('the car turns every five seconds, and starts afresh when the host comes back to it', async () => {
  await enterAsSample();
  await startShow(ShowType.car);
  const { carImage, imageLayer } = await see(CarInteractionView);
  // The fifth character from the end is the digit before the file extension, which tells the
  // pictures apart.
  const state = () => [carImage.skin.at(-5), imageLayer.children.length];
  await pass(5.5);
  // One turn has passed: the second picture lies over the first.
  expect(state()).toEqual(['2', 2]);
  await pass(17);
  // After some 22 seconds four turns are done. The first picture is back, and the layer has been
  // emptied down to it.
  expect(state()).toEqual(['1', 1]);
  await pass(3);
  // The fifth turn has passed before this short look away. Coming back begins with the first
  // picture, not with the one that was left.
  await lookAway(0.2);
  expect(state()).toEqual(['1', 1]);
});

test('gomoku keeps in step with the clock, however often the host looks away', async () => {
  await enterAsSample();
  await startShow(ShowType.gomoku);
  const { piece_layer, enemy_hand } = await see(GomokuView);
  await pass(1.1);
  // The first piece lies where the hand has put it, so both share the same x.
  expect([...piece_layer.children, enemy_hand]).toMatchObject([{ x: 264, y: 229 }, { x: 264 }]);
  for (const seconds of [0.5, 8, 40]) {
    await lookAway(seconds);
    const played = Global.GetServerTime() - shows().liveStartTime;
    // A piece falls every 4.2 seconds, the first at once. After 10 seconds that makes 2 + 1 = 3.
    // Pieces missed during a look away must be laid on return, or the count would lag behind.
    expect(piece_layer.children.length).toBe(Math.floor(played / 4.2) + 1);
  }
  await pass(78);
  // Places are joined into strings because a set tells objects apart by identity. Thirty different
  // ones mean that no piece laid later covers another.
  expect(new Set(piece_layer.children.map(({ x, y }) => `${x} ${y}`)).size).toBe(30);
});

test("the team show counts what it earns, and leads a visitor on to the partner's room", async () => {
  await enterAsSample();
  await startShow(ShowType.hotMoment);
  const show = await see(HotInterationView);
  // The buttons that lead into the rooms of the two members. For a host in the own show both stay
  // hidden.
  const doors = () => [show.teamPart1, show.teamPart2].map(box => box.findChild('enterLiveBtn').visible);
  // Waits for the first gain to appear in the show, so that there is something to compare.
  await see(/^\+\d+$/, show);
  expect([show.infoValue.text, doors()]).toEqual([`${shows().liveExpNum}\n${shows().liveGoldNum}`, [false, false]]);
  await pass(60);
  expect((await see(PanelWebCastActivityComplete)).typeLayer2.visible).toBe(true);
  await touch('返回直播间');

  room().goToRoomOf(hotMomentHost);
  await see(HotInterationView);
  const [, partner] = shows().liveRoles;
  // The view is the one of the own show before, so its messages must be gone. Only the second
  // member has a door, since the visitor is already with the first.
  expect([show.msgList.array, doors(), show.showListBtn.visible]).toEqual([[], [false, true], false]);
  await touch('进入直播间');
  await gone(HotInterationView);
  // The door leads to the partner's room, whose id was read while the show was still on.
  expect(room().otherWebCastInfo?.role_id).toBe(partner.id);
});

test.each([
  ['in the middle of a show', 20],
  ['over the end of a show', 57],
])('a link that is lost %s keeps neither the result nor the room from the host', async (_, seconds) => {
  const { role, door } = await enterAsSample();
  await startShow(ShowType.fans);
  await playFor(seconds);
  door.cut();
  await playFor(3);
  // After 20 seconds another 30 are needed to reach the end. After 57 the show is over already,
  // and nothing is added.
  await pass(Math.max(0, 50 - seconds));
  await touch('返回直播间');
  await see(PanelwebCastMain);
  // The lost link must neither start a second run nor count the finished one twice.
  expect(role.today('showStarted')).toBe(1);
  expect(role.today('showPlayed')).toBe(1);
  expect(shows().liveType).toBe(ShowType.none);
});

test('a visitor finds the gifts in a show, and the way back to the own room', async () => {
  await enterAsSample();
  room().goToRoomOf(hosts.gomoku);
  const show = await see(GomokuView);
  await touch(show.showListBtn);
  // The gift panel opens over the show and is closed at once, so the button for leaving can be
  // reached.
  (await see(PanelGiveGift)).close();
  await touch(show.closeRoomBtn);
  await answerAlert('确定退出鱼丸粗面的直播间？');
  await see(PanelwebCastMain);
  // Leaving a visited show leads into the own room, not into the room of the host.
  expect([stack(), shows().isMyRoom]).toEqual([[PanelwebCastMain], true]);
});

test.each([
  ['is left, on a slow line', true],
  ['ends', false],
])('a visited show that %s gives way to a room, without a glance at the city', async (_, isLeft) => {
  const { door } = await enterAsSample();
  room().goToRoomOf(hosts.fansShow);
  const show = await see(FansInteractionView);
  const seen = new Set<unknown>();
  // Notes the view on top in each frame. The set keeps the order in which they first showed, so
  // even a single frame of anything else between show and room would be found. The set is also the
  // owner by which the watch is stopped.
  clock.everyFrames(1, seen, () => seen.add(views().curView?.constructor));
  door.delay = 800;
  if (isLeft) {
    await touch(show.closeRoomBtn);
    await answerAlert(/^确定退出/);
  }
  // Three seconds are enough to leave over the slow line. Otherwise the show has to run to its
  // end, which takes up to a minute.
  await pass(isLeft ? 3 : 62);
  clock.stopAll(seen);
  expect([[...seen], stack()]).toEqual([[FansInteractionView, PanelwebCastMain], [PanelwebCastMain]]);
  // Who leaves is at home afterwards, while who stays to the end is still with the host.
  expect(shows().isMyRoom).toBe(isLeft);
});

test.each<[string, (role: Role) => void]>([
  ['goes on to another room', () => room().goToRoomOf(hosts.plain)],
  ['goes home', () => room().goToRoomOf(Global.role_id)],
  ['is too late', role => role.push('m_live_type_close_toc', { succ: true, role_id: hosts.fansShow })],
])('a visitor who %s while the show is still loading lands on no empty stage', async (_, end) => {
  const { role } = await enterAsSample();
  // Holds back the files of the shows until deliver is called, so the visit stands on the server
  // while the stage can't be drawn yet.
  const deliver = holdFiles('WebCastActivity');
  room().goToRoomOf(hosts.fansShow);
  // Going on before the server knows of the visit would test another case.
  await until(() => role.visiting);
  await pass(0.5);
  end(role);
  await pass(1);
  // The files arrive after the visit to the show has become pointless, and must not open it any
  // more.
  deliver();
  await see(PanelwebCastMain);
  await pass(1);
  // Compared as a set, so it doesn't matter if the room is listed twice after moving between
  // rooms.
  expect(new Set(stack())).toEqual(new Set([PanelwebCastMain]));
});

test('nothing leads back to a show that is over, or covers the room after it', async () => {
  await enterAsSample();
  await startShow(ShowType.fans);
  // Goes away from the show and back to it, so that there are screens on both sides of it in the
  // history.
  await touchIcon(icons.Icon_Boss);
  await see(PanelMatchSelect);
  await touchIcon(icons.Icon_Product);
  await see(FansInteractionView);
  // A panel that is open when the show ends must not stay over the room.
  views().popView(PanelGiveGift);
  await pass(60);
  await touch((await see(PanelWebCastActivityComplete)).btnCancel);
  await see(PanelwebCastMain);
  // The screen of the detour may remain below, but the stage must be gone and no panel left.
  expect([stack(), views().popViewList]).toEqual([[PanelMatchSelect, PanelwebCastMain], []]);
});

test('an offer to use something waits until the player has left the show', async () => {
  const { role } = await enterAsSample();
  await startShow(ShowType.fans);
  // The item comes while the show is on, which is when the offer would disturb.
  role.give([10, 1002010, 2]);
  await pass(30);
  expect(QuickUse.Ins.visible).toBe(false);
  await pass(30);
  await touch((await see(PanelWebCastActivityComplete)).btnCancel);
  // The offer was put off, not dropped: it appears once the result is closed.
  await until(() => QuickUse.Ins.visible);
});

test('a result does not break into a story', async () => {
  await enterAsSample();
  await startShow(ShowType.car);
  await pass(50);
  await see(PanelWebCastActivityComplete);
  // The story begins while the result is open, so the button for another run is still there to be
  // tapped.
  OperaManager.playing = true;
  await touch('再来一场');
  await see('正在剧情中');
  // The result is gone but no show has started, so nothing is left to cover the story.
  expect([views().getView(PanelWebCastActivityComplete), shows().liveType]).toEqual([null, ShowType.none]);
});

test.each([
  ["leads on to the host's room", () => {}, [PanelwebCastMain]],
  ['does not break into a story', () => (OperaManager.playing = true), []],
])('the end of a visited show %s', async (_, goOn, screens) => {
  await enterAsSample();
  room().goToRoomOf(hosts.fansShow);
  await see(FansInteractionView);
  // Set after the stage is open, because the story must not hinder the visit itself.
  goOn();
  await pass(61);
  // Without a story the room of the host follows. With one nothing opens, and the list of screens
  // is empty.
  expect(stack()).toEqual(screens);
});

test("the end of a visited show calls nobody back, and a guest who comes back is in the host's room", async () => {
  await enterAsSample();
  room().goToRoomOf(hosts.fansShow);
  await see(FansInteractionView);
  views().openView(Mail_SystemMailView);
  const mailbox = await see(Mail_SystemMailView);
  // The show ends behind the mail. It must neither close it nor bring the room to the front.
  await pass(61);
  expect(mailbox.IsActive()).toBe(true);
  mailbox.close();
  await pass(1);
  // Closing the mail leads to the room of the host, since the ended show is no longer there to
  // return to.
  expect([stack(), room().otherWebCastInfo?.role_id]).toEqual([[PanelwebCastMain], hosts.fansShow]);
});

test('whoever asks for a room on a slow line, and goes elsewhere meanwhile, stays there', async () => {
  const { door } = await enterAsSample();
  // An answer is on its way for a second or more, which leaves time to open something else first.
  door.delay = 800;
  const lookElsewhere = async () => {
    views().openView(Mail_SystemMailView);
    const mailbox = await see(Mail_SystemMailView);
    // Three seconds are more than the slow answer needs, so it has come by now and must not have
    // pushed the mail aside.
    await pass(3);
    expect(stack()).toEqual([Mail_SystemMailView]);
    mailbox.close();
    await pass(1);
    // Closing the mail doesn't bring up the late room either: it waits until the player goes
    // there.
    expect(stack()).toEqual([]);
  };
  room().goToRoomOf(hosts.gomoku);
  await lookElsewhere();
  // The visit did succeed in the meantime, so the way back to the room leads to the show of the
  // host.
  await touchIcon(icons.Icon_Product);
  await touch((await see(GomokuView)).closeRoomBtn);
  await answerAlert(/^确定退出/);
  // The same once more, this time for the answer to leaving instead of entering.
  await lookElsewhere();
  expect(shows().isMyRoom).toBe(true);
});

test('a show that begins late closes the list that was opened again meanwhile', async () => {
  const { door } = await enterAsSample();
  door.delay = 800;
  await touch('前往', (await openProgramme()).liveList.cells[0]);
  // The list is opened again before the answer to the start has come, so it is there when the
  // stage opens.
  await openProgramme();
  await see(FansInteractionView);
  expect(views().popViewList).toEqual([]);
});

test.each([
  ['that runs', ShowType.fans],
  ['of which no run is left', ShowType.car],
])('after a reload, going to the show %s leads back on the stage', async (_, type) => {
  // Both runs of the car show are used up in advance, so the second case asks for a show that
  // couldn't be started anyway.
  await enterAsSample(role => role.did(`showStarted:${ShowType.car}`, 2));
  await startShow(ShowType.fans);
  leave();
  await logIn('test');
  // The types count from 1 and the cells from 0. Whichever of the two is chosen, the show that
  // still runs on the server comes first.
  await touch('前往', (await openProgramme()).liveList.cells[type - 1]);
  await see(FansInteractionView);
  await pass(1);
  expect([stack(), views().popViewList]).toEqual([[FansInteractionView], []]);
});

test('nobody is sold a run before the game knows those that are left', async () => {
  const { door } = await enterAsSample();
  leave();
  door.delay = 800;
  await logIn('test');
  const { liveList } = await openProgramme();
  // Tapped while the counts are still on their way. Not known must not be taken for none left, or
  // a run would be offered for sale.
  await touch('前往', liveList.cells[0]);
  await pass(3);
  expect(views().getView(AlertVipView) === null).toBe(true);
  // The counts have arrived after three seconds, and the same tap now starts the show.
  await touch('前往', liveList.cells[0]);
  await see(FansInteractionView);
});

test("a visitor who is called to the team's show leaves the host's behind", async () => {
  const { role } = await enterAsSample();
  room().goToRoomOf(hosts.gomoku);
  await touch((await see(GomokuView)).showListBtn);
  // The gift panel belongs to the visited room, so it has to go together with it.
  await see(PanelGiveGift);
  const data = { type: ShowType.hotMoment, start: role.now };
  role.push('m_live_type_enter_toc', { succ: true, role_id: role.id, data });
  await pass(3);
  // Only the stage of the team is open: neither the show of the other host nor the panel is left.
  expect([stack(), views().popViewList]).toEqual([[HotInterationView], []]);
});

test("a guest who is elsewhere isn't called to the show that the host begins, and finds it on the way back", async () => {
  const { role } = await enterAsSample();
  room().goToRoomOf(hosts.plain);
  // The visit must be known to the client before the player moves on, or there would be no room to
  // come back to.
  await until(() => room().otherWebCastInfo);
  await see(PanelwebCastMain);
  await touchIcon(icons.Icon_Boss);
  await see(PanelMatchSelect);
  role.push('m_live_type_enter_toc', { succ: true, role_id: hosts.plain, data: { type: ShowType.fans } });
  await pass(3);
  // The show has begun in the room, but the player looks at something else and stays there.
  expect(stack().at(-1)).toBe(PanelMatchSelect);
  // The way back leads straight to the stage, as the show has taken the place of the room.
  await touchIcon(icons.Icon_Product);
  await see(FansInteractionView);
});

test("a guest who closes what lay over the host's room is in the show that has begun there", async () => {
  const { role } = await enterAsSample();
  room().goToRoomOf(hosts.plain);
  await see(PanelwebCastMain);
  views().openView(Mail_SystemMailView);
  const mailbox = await see(Mail_SystemMailView);
  // The room is still beneath the mail when the show begins in it.
  role.push('m_live_type_enter_toc', { succ: true, role_id: hosts.plain, data: { type: ShowType.fans } });
  await pass(3);
  mailbox.close();
  await see(FansInteractionView);
  await pass(1);
  // The stage replaces the room, which must not stay below it.
  expect(stack()).toEqual([FansInteractionView]);
});

test('a show that ends under its banner never opens', async () => {
  const { role } = await enterAsSample();
  role.push('m_live_type_enter_toc', { succ: true, role_id: hosts.plain, data: { type: ShowType.hotMoment } });
  // Half a second is too short for the stage to open, so the end arrives while the start is still
  // being announced.
  await pass(0.5);
  role.push('m_live_type_close_toc', { succ: true, role_id: hosts.plain });
  await pass(3);
  expect(stack()).toEqual([PanelwebCastMain]);
});

test.each([
  ['is bought', (_: Role) => {}, '购买成功', '1/3'],
  ['cannot be paid', (role: Role) => role.pay([1, 500], [3, 800]), '绑钻不足', '0/2'],
])('without a run left, going offers one, which %s, however quickly one taps', async (_, prepare, tip, runs) => {
  await enterAsSample(role => {
    // Both runs of the day are marked as used before the role enters, so the button has nothing to
    // start and must offer a purchase.
    role.did(`showStarted:${ShowType.fans}`, 2);
    prepare(role);
  });
  const [fans] = (await openProgramme()).liveList.cells;
  await touch(fans.btnGet);
  await see('每日可购买4/4次');
  const { btn_confirm } = await see(AlertVipView);
  await touch(btn_confirm);
  // The second tap follows without any wait. If it bought too, the runs would go up by two instead
  // of one.
  pointer.tap(btn_confirm);
  await see(tip);
  await pass(1);
  // One purchase raises both numbers, from 0/2 to 1/3. A payment that fails leaves them as they
  // were.
  expect(fans.liveNum.text).toBe(runs);
});

test.each([
  ['who is awaited confirms', false, 'confirmBtn', true],
  ['who has confirmed can still call it off', true, 'closeBtn', false],
] as const)('in a ready check, a member %s', async (_, state, button, choice) => {
  const { role } = await enterAsSample();
  const answers = spyOnModel('m_live_type_sure_tos');
  // The other member has no state and is still awaited. The own state comes from the table of
  // cases.
  const checks = [{ role_id: hosts.plain }, { role_id: role.id, state }];
  role.push('m_live_type_check_toc', { succ: true, type_id: ShowType.hotMoment, leader: hosts.plain, checks });
  const check = await see(PanelWebCastActivityCheck);
  await see('确认中（0）', check.teamBox1);
  // Who has confirmed can't do so again, and is left with calling it off.
  expect(check.confirmBtn.disabled).toBe(state);
  await touch(check[button]);
  // Exactly one answer goes out, with the type, the leader and the choice, and the panel is gone
  // after it.
  expect([answers.mock.calls, check.destroyed]).toEqual([[[ShowType.hotMoment, hosts.plain, choice]], true]);
});
