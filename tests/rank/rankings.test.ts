/*
 * Tests the rankings from the hall, the pop-up and the race screen down to the server's own order.
 * Screens get their rows page by page as the list is scrolled, so most tests read the row numbers
 * to see which replies were taken. Delayed replies let a change of tab, a closed screen or a
 * worship come between a request and its answer. Worship is tried through the button as well as
 * through the model, with its red points and its return at midnight.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { getInstance } from '../../src/Common';
import { openRankings } from '../../src/dev/rankSteps';
import { icons } from '../../src/Modules/Common/links/icons';
import { Figure } from '../../src/Modules/Player/View/Figure';
import { RankId } from '../../src/Modules/Rank/enums';
import { rankings } from '../../src/Modules/Rank/RankManager';
import { RankModel } from '../../src/Modules/Rank/RankModel';
import type { PanelRank } from '../../src/Modules/Rank/View/PanelRank';
import { PanelRankActivityView } from '../../src/Modules/Rank/View/PanelRankActivityView';
import { PanelWorshipComplete } from '../../src/Modules/Rank/View/PanelWorshipComplete';
import { RankPop } from '../../src/Modules/Rank/View/RankPop';
import { RoleInfoView } from '../../src/Modules/RoleInfo/View/RoleInfoView';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { range } from '../../tables/make';
import { enterAsSample, leave } from '../entry';
import { gone, hasRedPoint, pass, see, shown, texts, touch, touchIcon, touchOutside, until } from '../game';
import { BareClient, wait } from '../server/client';

/**
 * Fetched at each call rather than kept, since a test may leave and enter again.
 */
const model = () => getInstance(RankModel);
/**
 * Gives the numbers that the rows carry, so a gap, a double or a wrong order shows up in a
 * comparison with a plain range.
 */
const places = ({ rankList }: PanelRank) => rankList.array.map(({ row }) => row);

async function scrollToEnd({ rankList }: PanelRank) {
  rankList.scrollTo(rankList.array.length);
  await pass(0.3);
}

// Restores the fixed Math.random and the spies even if a test fails halfway, so that none reaches
// the next test.
afterEach(() => vi.restoreAllMocks());

test('the player pages through a ranking, finds themselves, and worships its leader', async () => {
  const { role } = await enterAsSample();
  const { gold } = role.attr;
  const screen = await openRankings();
  // The texts follow the layout and not the places: the leader, with 72, comes last.
  expect(texts(screen.podium)).toEqual(['一颗柠檬精', '69', '江湖夜雨', '66', '顾北辰', '72']);
  expect(texts(screen.rankSelf)).toEqual(['21', '星梦', 'V3', '星光公会', '40']);

  const asked = vi.spyOn(model(), 'rankListTos');
  // Twenty rows are there at first. The first scroll brings page 2, the second the last 11 rows,
  // and the third must ask for nothing, which leaves pages 2 and 3 as the only requests.
  for (const rows of [40, 51, 51]) {
    await scrollToEnd(screen);
    expect(places(screen)).toEqual(range(1, rows));
  }
  expect(asked.mock.calls.map(([, page]) => page)).toEqual([2, 3]);
  // Counts from 0, so this brings place 21 into view, the player's own.
  screen.rankList.scrollTo(20);
  await pass(0.1);
  await touch('星梦', screen.rankList);
  expect((await see(RoleInfoView)).textPower.text).toBe(String(role.power));
  await touchOutside();

  // Fixes the random choice near the upper end, so that the leader's answer is the same at each
  // run.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  await touch(screen.btnWorship);
  const answer = await see(PanelWorshipComplete);
  expect(answer.textName.text).toBe('顾北辰');
  await touchOutside();
  // The first tap outside only completes the answer, and the awards must not show yet. It takes
  // the second tap to bring them.
  expect([answer.textWord.text, AwardsTip.IsShowing]).toEqual(['哪有什么秘诀，不过是每天多播一小时。', false]);
  await touchOutside();
  await until(() => AwardsTip.IsShowing);
  await pass(2);
  await touchOutside();
  await until(() => !AwardsTip.IsShowing);
  await touchOutside();
  await gone(PanelWorshipComplete);
  expect([role.attr.gold - gold, screen.btnWorship.disabled]).toEqual([5000, true]);
  // Three rankings offer worship. The point of the first is gone, and the other two keep theirs.
  expect(screen.tabBar.tabComponet.redPointState).toEqual([false, true, true, false, false, false]);
});

test('a page that comes twice is taken once, and a late reply of another tab gives way to the right one', async () => {
  const { door, role } = await enterAsSample();
  const screen = await openRankings();
  door.delay = 500;
  // Two moves close to the end come before the delayed reply, so page 2 may be asked for twice.
  // The range from 1 to 40 proves that its rows were added once.
  for (const row of [14.5, 15]) {
    screen.rankList.vScrollBar.value = row * 96;
    await pass(0.1);
  }
  await pass(2);
  expect(places(screen)).toEqual(range(1, 40));

  await touch('魅力榜');
  // Shorter than the delay, so the reply for the first tab is still on its way when the second is
  // chosen. Its rows must not fill the list, which stays empty with its tip until the right ones
  // come.
  await pass(0.3);
  await touch('人气榜');
  await until(() => screen.labTip.visible);
  expect(places(screen)).toEqual([]);
  await pass(1);
  expect([places(screen), screen.labTip.visible]).toEqual([range(1, 20), false]);
  expect(texts(screen.rankSelf)).toContain(String(role.power));
});

test('a page that is lost to a closed screen is asked for again', async () => {
  const { door } = await enterAsSample();
  const screen = await openRankings();
  // Closes the screen before the reply and waits until it has passed. Whoever calls this must have
  // a request under way, first for page 1 and then for page 2.
  const missReply = async () => {
    await touch(screen.btnReturn);
    await pass(2);
    await openRankings();
    await pass(2);
  };
  door.delay = 500;
  await touch('人气榜');
  await missReply();
  expect(places(screen)).toHaveLength(20);
  await scrollToEnd(screen);
  await missReply();
  await scrollToEnd(screen);
  await pass(2);
  expect(places(screen)).toHaveLength(40);
});

test('the own row loses its medal in a ranking where the player has no place', async () => {
  // The extra power earns a place with a medal in one ranking, while a role without soul mates has
  // no place in the other. The switch between them must clear all three pictures.
  await enterAsSample(role => Object.assign(role, { extraSkill: 90_000, soulMates: [] }));
  const { rankSelf } = await openRankings();
  const honours = () => ['imgRank', 'imgBg', 'imgHighlight'].map(name => rankSelf.findChild(name).visible);
  await touch('人气榜');
  await pass(0.3);
  expect(honours()).toEqual([true, true, true]);
  await touch('魅力榜');
  await see('无排名', rankSelf);
  expect(honours()).toEqual([false, false, false]);
});

test('rows that bring neither a picture nor a known fashion still fill the podium with three different people', async () => {
  const { role } = await enterAsSample();
  const screen = await openRankings();
  const warned = vi.spyOn(console, 'warn');
  screen.tabBar.selectedIndex = 1;
  const rows = [[], [0, 0], [0, 0, 777]].map((args, i) => ({ row: i + 1, name: '某人', sex: 2, elements: [9], args }));
  // Sent without a request, in place of a real page. The tab is chosen first because the rows
  // belong to RankId.Power.
  role.push('m_rank_list_toc', { rank_id: RankId.Power, page_num: 1, total: 3, rows });
  await pass(0.5);
  const bodies = shown(screen.podium).flatMap(node => (node instanceof Figure ? node.bodyRes : []));
  // Sorted, since only the three different bodies matter and not who wears which. The empty list
  // means that nothing was warned of either.
  expect([bodies.sort(), warned.mock.calls]).toEqual([['girlBody_1002', 'girlBody_1003', 'girlBody_1004'], []]);
});

test('worships are booked in their order, refused ones too, and none outlives the role', async () => {
  const { door } = await enterAsSample();
  const booked = vi.spyOn(rankings(), 'OnGetWorshipResult');
  door.delay = 5000;
  model().Worship(RankId.Power);
  // The worship of Power is still unanswered here. Its reply must not be booked once the next
  // visit has begun.
  leave();
  await enterAsSample();
  // Car and the second Level are refused. Refusals have to take their turn in the order too, or
  // the success of Charm would be booked for Car.
  for (const id of [RankId.Level, RankId.Car, RankId.Charm, RankId.Level]) model().Worship(id);
  await pass(1);
  expect(booked.mock.calls.map(([id]) => id)).toEqual([RankId.Level, RankId.Charm]);
});

test('the red point goes with the last worship, and returns at midnight, in an open hall too', async () => {
  const { server } = await enterAsSample(role => (role.base.level = 19));
  expect(await hasRedPoint(icons.Icon_Rank)).toBe(true);
  for (const id of [RankId.Level, RankId.Power, RankId.Charm]) model().Worship(id);
  expect(await hasRedPoint(icons.Icon_Rank)).toBe(false);
  const { btnWorship, btnReturn } = await openRankings();
  expect(btnWorship.disabled).toBe(true);
  // Thirteen hours carry the server past midnight while the hall is open, so the button has to
  // come back without a new visit to the screen.
  wait(server, 13 * 3600);
  await until(() => !btnWorship.disabled);
  await touch(btnReturn);
  expect(await hasRedPoint(icons.Icon_Rank)).toBe(true);
});

test('a hall that was closed before midnight offers worship when it opens after it', async () => {
  const { server } = await enterAsSample();
  model().Worship(RankId.Level);
  await pass(0.5);
  // The button is kept across closing and opening, as the hall shows the same one again. The check
  // after midnight therefore reads its new state and not a new button.
  const { btnWorship, btnReturn } = await openRankings();
  expect(btnWorship.label).toBe('已膜拜');
  await touch(btnReturn);
  wait(server, 13 * 3600);
  await pass(1);
  await openRankings();
  expect([btnWorship.label, btnWorship.disabled]).toEqual(['膜拜', false]);
});

test('a page that comes while a worship is under way offers no second one', async () => {
  const { door } = await enterAsSample();
  const screen = await openRankings();
  door.delay = 500;
  // Asks for page 2, whose delayed reply arrives while the worship is still unanswered. That page
  // must not enable the button again.
  await scrollToEnd(screen);
  await touch(screen.btnWorship);
  await until(() => places(screen).length === 40);
  expect(screen.btnWorship.disabled).toBe(true);
});

test('the pop-up keeps wealth a secret, and survives a refusal', async () => {
  await enterAsSample();
  RankPop.showRankId(RankId.Wealth);
  const popUp = await see(RankPop);
  await see('***', popUp);
  expect(texts(popUp.rankList).slice(0, 2)).toEqual(['顾北辰', '***']);
  // Asks for a ranking that doesn't exist. The rows of the one before must go, and the tip takes
  // their place.
  model().rankListTos(999, 1);
  await see('无排名', popUp);
  expect([popUp.rankList.array, popUp.labTip.visible]).toEqual([[], true]);
});

test('a race shows its ranking and its demands, and leads to where one gets ahead', async () => {
  await enterAsSample();
  await touchIcon(icons.Icon_RankActivity);
  const screen = await see(PanelRankActivityView);
  await pass(0.1);
  await touch(screen.raceList.cells[1].btnRank);
  const popUp = await see(RankPop);
  expect(popUp.title.text).toBe('人气榜');
  await touch(popUp.btnReturn);
  await touch(screen.raceList.cells[1].btnShow);
  await see('人气榜排名 前10名');
  await see('活动未开始');
  await touch('升级你的朋友');
  await gone(PanelRankActivityView);
});

test('the server ranks real roles by their present values, and lets no beginner worship', () => {
  const server = new GameServer();
  const [veteran, beginner] = [new BareClient(server), new BareClient(server)];
  const role = veteran.enter();
  beginner.enter('newcomer');
  // More than a signed 32-bit number can hold, so the row must carry the largest one, 2147483647,
  // in place of the 3000000000.
  role.attr.gold = 3e9;
  const { rows, total } = beginner.ask('m_rank_list_tos', { rank_id: RankId.Wealth, page_num: 1 });
  expect(total).toBe(52);
  expect(rows[0]).toMatchObject({ role_id: role.id, elements: [2 ** 31 - 1] });
  expect(beginner.ask('m_rank_worship_worship_tos', { id: RankId.Level }).succ).toBe(false);
});
