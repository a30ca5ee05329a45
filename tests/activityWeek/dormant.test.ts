/*
 * Tests the cruise and the star collection, which the server answers as not yet open. The records
 * and replies they need are therefore put in on the client, by openCruise, walkTo, collect and
 * tell, and the pages then run their own animations on them. Awards are watched through spies,
 * because what matters is when they are shown as well as what they hold. The last test covers the
 * named timers by themselves.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { tell } from '../../src/Common';
import { award, collect, midWeek, openCollection, openCruise, walkTo, weekend } from '../../src/dev/activityWeekSteps';
import { Sprite } from '../../src/engine';
import { activities } from '../../src/Modules/Activity/ActivityManager';
import { MsgUI_WeekendCommitAlert } from '../../src/Modules/Activity/View/MsgUI_WeekendCommitAlert';
import { Popview_LivenessCruise } from '../../src/Modules/Activity/View/Popview_LivenessCruise';
import { Pv_WeekendWholeCollection as Collection } from '../../src/Modules/Activity/View/Pv_WeekendWholeCollection';
import { RegisterTimer, TimerType } from '../../src/Modules/BusyCompetition/Data/RegisterTimer';
import { player } from '../../src/Modules/Player/PlayerManager';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { gone, pass, see, touch, until } from '../game';

const closed = '功能暂未开放';
/**
 * Replaced by an empty function, so that no award tip opens over the board while calls are still
 * counted.
 */
const watchAwards = () => vi.spyOn(player(), 'ShowAwardsTip').mockImplementation(() => {});
/**
 * A grid whose picture is hidden has given its award already.
 */
const emptyGrids = ({ grids }: Popview_LivenessCruise) =>
  grids.filter(({ img }) => !img.visible).map(({ gridID }) => gridID);

afterEach(() => {
  vi.restoreAllMocks();
  // These records sit on the shared manager, not on a mock, so restoring mocks would leave them
  // for the next test, which may need to start without any.
  Object.assign(activities(), { travelInfoToc: null, travelWalkToc: null, collectInfo: null });
});

test('without records nobody stands on the board, and the taps say that both are closed', async () => {
  const { role } = await enterAsSample();
  const screen = await midWeek('幸运巡游');
  const board = await see(Popview_LivenessCruise);
  // With no travel record there is no place to stand on: the figure is hidden and walking is
  // disabled until dice are given.
  expect(board.role.visible).toBe(false);
  expect(board.TxtDice.text).toBe('0');
  expect(board.BtnWalk.disabled).toBe(true);
  role.give(items(1080510, 2));
  await see('2', board.BtnWalk);
  await touch(board.BtnWalk);
  await see(closed);
  // The same words are awaited again for the collection, so the first message has to be gone
  // before then.
  await gone(closed);
  await touch(screen.BtnClose);

  await weekend('全服集星');
  await touch((await see(Collection)).BtnTen);
  await see(closed);
  await touch('排行');
  await see('未上榜');
});

// The waits fit half a second a step, plus 1.7 when the goal is met: 4 steps take 2, 2 steps onto
// the goal 1 + 1.7 = 2.7, and 20 steps once round 10 + 1.7 = 11.7. The last column lists the grids
// left empty; meeting the goal fills the board first.
test.each<[string, from: number, to: number, face: number, seconds: number, empty: number[]]>([
  ['past a grid that gives in passing', 3, 7, 4, 2, [3, 5, 7]],
  ['onto the goal', 18, 20, 2, 2.7, [0, 18]],
  ['over the goal, which fills the board again', 18, 2, 4, 3.7, [2]],
  ['once round', 4, 4, 6, 11.7, [4]],
])('the cruise walks %s', async (_, from, to, face, seconds, empty) => {
  await enterAsSample();
  const board = await openCruise(from);
  const awards = watchAwards();
  walkTo(to);
  expect(board.ClickMask.visible).toBe(true);
  await until(() => board.dice.face.visible, 1.7);
  // Taps are blocked just while the die rolls, and let through again once its face is up.
  expect([board.dice.face.skin, board.ClickMask.visible]).toEqual([`Activity/sz_ting_0000${face}.png`, false]);
  await pass(0.5 + seconds);
  // Still nothing at the end of the planned walk; the awards must come within the next second and
  // not earlier.
  expect(awards).not.toHaveBeenCalled();
  await until(() => awards.mock.calls.length, 1);
  expect(awards.mock.calls[0][0].map(({ id }) => id)).toEqual([1001006, 1051001]);
  // The board has 20 grids, so the goal at 20 is grid 0.
  expect(board.role).toMatchObject(board.grids[to % 20].GlobalRolePos);
  expect(emptyGrids(board)).toEqual(empty);
});

test('a refused walk rolls nothing, and one that is left ends without a trace', async () => {
  await enterAsSample();
  const board = await openCruise(18);
  const awards = watchAwards();
  // The reply is a failure, so the mask must not come up and no roll may start.
  walkTo(0, false);
  expect(board.ClickMask.visible).toBe(false);
  walkTo(0);
  await pass(3.5);
  // Switching tabs leaves the board in mid-walk; the five seconds after it would be enough for a
  // leftover animation to show awards.
  await touch('每日限购');
  await pass(5);
  expect(awards).not.toHaveBeenCalled();
});

test('a commit grows the bar, fills the ball, and only then shows its awards', async () => {
  await enterAsSample(role => role.give(items(1090041, 1)));
  const page = await openCollection(collect(130));
  const shows = vi.spyOn(AwardsTip, 'ShowPanel').mockImplementation(() => {});
  // The marks stand at fifths of the bar: 573 / 5 = 114.6, rounded to 115, then 229, 344 and so
  // on.
  expect(page.person.marks.map(({ root }) => Math.round(root.x))).toEqual([115, 229, 344, 458, 573]);
  // One item is in hand, enough for a single commit but not for ten.
  expect([page.BtnOnce, page.BtnTen].map(button => button.findChild('ImgRedPoint').visible)).toEqual([true, false]);
  await touch(page.BtnOnce);
  // The new record has to be in place before the event, as the page then moves from what it shows
  // to collectInfo.
  activities().collectInfo = collect(160);
  tell(Collection.EventCommitGetItem, [[award(1001006, 1)]]);
  await pass(0.9);
  expect(page.person.Num).toBe(60);
  // After 0.9 seconds the bar has reached 60 but the ball still shows 0.3 from 130; it grows to
  // 0.6 before the awards come.
  expect([page.ball.fill.rate, shows.mock.calls.length]).toEqual([0.3, 0]);
  await pass(0.7);
  expect([page.ball.fill.rate, shows.mock.calls.length]).toEqual([0.6, 1]);

  page.person.segments = [20, 80];
  // Both segments take half the bar, whatever their size: 10 of 20 gives 25, and 60 is 50 plus
  // 40/80 of the other half, so 75.
  expect([0, 10, 60, 100].map(score => page.person.GetSliderShowVal(score))).toEqual([0, 25, 75, 100]);
  page.person.showAwards([{ key: 1, value: 0 }], []);
  // One award needs one mark; the four spare ones are hidden, not left at their old places.
  expect(page.person.marks.map(({ root }) => root.visible)).toEqual([true, false, false, false, false]);
});

test('the wheel rests on what was drawn, or on no slot; a missing item is asked about until the box is ticked', async () => {
  await enterAsSample(role => role.give(items(1090041, 6)));
  // The flag is static and outlives a page, so it is set here in case the question was switched
  // off before.
  MsgUI_WeekendCommitAlert.AutoShowCheckBtn = true;
  const page = await openCollection(collect(100, 1));
  const shows = vi.spyOn(AwardsTip, 'ShowPanel').mockImplementation(() => {});
  // Item 1 is on no slot of the wheel, so the arrow rests at 0, and its award is shown all the
  // same.
  for (const [id, angle] of [
    [1001006, -30],
    [1010013, 270],
    [1, 0],
  ]) {
    tell(Collection.EventHuntGetAward, [[award(id, 1)]]);
    await pass(1.1);
    expect([page.BallArrow.rotation, shows.mock.lastCall?.[0][0].id]).toEqual([angle, id]);
  }
  await touch(page.BtnTen);
  // Ten are needed and six are held, hence four missing.
  await see(/缺少4个星光碎屑, 是否花费.*8代替/);
  await touch('不再提示');
  await touch('取消');
  // The box stays ticked even though the question was cancelled, so this tap skips it and goes
  // straight to the server's refusal.
  await touch(page.BtnTen);
  await see(closed);
});

test('a named timer keeps its rhythm when it is started again, and can begin anew once stopped', async () => {
  await enterAsSample();
  const timers = new RegisterTimer(new Sprite());
  const tick = vi.fn();
  const start = () => timers.StartTimer('left', TimerType.milliseconds, 1000, timers, tick);
  start();
  await pass(0.8);
  // The name is taken, so the running timer goes on untouched: 0.8 + 0.3 seconds bring its tick,
  // whereas a restart would have put it off to 1.8.
  expect(start()).toBe(false);
  await pass(0.3);
  for (const stop of [() => timers.StopTimer(timers, tick), () => timers.StopTimerByIdentity('left')]) {
    stop();
    expect(start()).toBe(true);
  }
  timers.Clear();
  // The timer started last was cleared, so two more seconds add no tick to the first.
  await pass(2);
  expect(tick).toHaveBeenCalledOnce();
});
