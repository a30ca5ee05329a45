/*
 * Drives the waiting hall through the real views: contest data is fed in, taps go through the
 * engine's pointer, game time is moved on step by step, and the outcome is read from what stands
 * on the stage. A login precedes each test and the spies are undone after it. The hall is mostly
 * opened with enterHall, which puts the player and a chosen number of others on the floor; later
 * changes arrive as bus events. The closing tests carry the hall across a second login and a whole
 * duel, where leftovers of the earlier state would show.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { people } from '../../server/people';
import { getInstance, tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { feedContest, join, ownUnit, setState, unitOf } from '../../src/dev/busyCompetition';
import { feedReport, openFight } from '../../src/dev/busyCompetitionDuel';
import { avatarsIn, enterHall, openHall, showResult } from '../../src/dev/busyCompetitionHall';
import { clock, Point, pointer } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import { BusyCompetitionManager, contest } from '../../src/Modules/BusyCompetition/BusyCompetitionManager';
import { EnumFightState } from '../../src/Modules/BusyCompetition/enums';
import { EventClickRole } from '../../src/Modules/BusyCompetition/View/avatarEvents';
import { MsgUI_FightEnd } from '../../src/Modules/BusyCompetition/View/MsgUI_FightEnd';
import { MsgUI_QuitAlert } from '../../src/Modules/BusyCompetition/View/MsgUI_QuitAlert';
import { Panel_BusyCompetition } from '../../src/Modules/BusyCompetition/View/Panel_BusyCompetition';
import { Panel_Hall } from '../../src/Modules/BusyCompetition/View/Panel_Hall';
import { RoleItemView } from '../../src/Modules/BusyCompetition/View/RoleItemView';
import { Global } from '../../src/Modules/Common/Global';
import { friends } from '../../src/Modules/Friend/FriendManager';
import { FriendModel } from '../../src/Modules/Friend/FriendModel';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { RoleDetailView } from '../../src/Modules/RoleInfo/View/RoleDetailView';
import { enterAsSample } from '../entry';
import { gone, pass, see, shown, texts, touch, touchOutside, until } from '../game';

beforeEach(async () => {
  await enterAsSample();
});
afterEach(() => vi.restoreAllMocks());

/**
 * Searches everything shown and not just the hall, so an avatar left behind elsewhere would be
 * counted, and so are the two in a duel.
 */
const onStage = () => shown().filter(node => node instanceof RoleItemView);
const placeOf = ({ x, y }: RoleItemView) => [Math.round(x), Math.round(y)];
const board = (hall: Panel_Hall) =>
  [hall.TxtTime, hall.TxtMatchTime, hall.TxtRank, hall.TxtWinTimes].map(({ text }) => text);

/** At a place of the scene, wherever that is scrolled to. */
function tapScene(hall: Panel_Hall, x: number, y: number) {
  const at = hall.PlayerNode.toStage(new Point(x, y));
  pointer.down(at.x, at.y);
  pointer.up(at.x, at.y);
}

/** Puts the last of the others in front of everybody, and taps them. */
async function tapOther(hall: Panel_Hall) {
  // An avatar's depth follows its y, and the floor ends at 1150, so a zOrder of 2000 keeps the
  // others from catching the tap.
  const other = Object.assign(avatarsIn(hall)[hall.roleItems.size - 1], { x: 500, y: 1000, zOrder: 2000 });
  await touch(other._clickArea);
  return other;
}

test('a tap on the floor of the scrolled hall walks the player there, and the scene follows', async () => {
  const hall = await enterHall({ others: 0 });
  const [me] = avatarsIn(hall);
  const bar = hall.Panel.hScrollBar;
  Object.assign(me, { x: 700, y: 1000 });
  await pass(0.2);
  // The scene keeps the player in the middle of the 720 wide stage: 700 - 360 = 340, and later 550
  // - 360 = 190 and 400 - 360 = 40.
  expect(bar.value).toBe(340);

  tapScene(hall, 890, 895);
  expect(me.InMove).toBe(false);
  tapScene(hall, 400, 1000);
  // The walk of 300 runs at 200 a second, so 0.75 s is exactly half of it. Scrolling by finger
  // stays off until the player has arrived.
  await pass(0.75);
  expect(placeOf(me)).toEqual([550, 1000]);
  expect([Math.round(bar.value), bar.touchScroll]).toEqual([190, false]);
  await pass(0.8);
  expect(placeOf(me)).toEqual([400, 1000]);
  expect([bar.value, bar.touchScroll]).toEqual([40, true]);
});

test('the others stroll on the floor, come and go; the player stays', async () => {
  const hall = await enterHall();
  const before = avatarsIn(hall).map(placeOf);
  for (let i = 0; i < 20; i++) {
    await pass(1);
    for (const [x, y] of avatarsIn(hall).map(placeOf)) expect(x >= 184 && x <= 896 && y >= 890 && y <= 1150).toBe(true);
  }
  // Places are compared as strings, because two arrays with the same numbers are still different
  // objects. The player comes first in the list.
  expect(avatarsIn(hall).map((avatar, i) => `${placeOf(avatar)}` === `${before[i]}`)).toEqual([true, false, false]);

  // Besides a real arrival and a real departure, this sends an id nobody has (404) and the
  // player's own id again. Neither may add an avatar, which the list of names below proves.
  const changed = (isAdded: boolean, id: number) => tell(BusyCompetitionManager.EventRoleInfoChange, [isAdded, id]);
  changed(true, join(unitOf(people[5])).roleID);
  changed(false, people[1].role_id);
  changed(true, 404);
  changed(true, join(ownUnit({ point: 120, win_count: 1, pk_award_ids: [] })).roleID);
  contest().rankList = [];
  tell(BusyCompetitionManager.EventRankListChange);
  expect(
    onStage()
      .map(({ TxtName }) => TxtName.text)
      .sort(),
  ).toEqual([Global.role_name, people[2].name, people[5].name].sort());
  expect([placeOf(avatarsIn(hall)[0]), hall.ImgRedPoint.visible]).toEqual([before[0], false]);
  expect(board(hall).slice(1)).toEqual(['4 / 5', '120（未上榜）', '1/3']);
});

test('hidden and shown again, the hall has each avatar once and answers taps', async () => {
  const hall = await enterHall();
  // Holds the avatar objects themselves, so the check at the end shows that the same ones come
  // back and no new ones are made.
  const first = new Set(onStage());
  for (let i = 0; i < 2; i++) {
    await pass(2);
    views().openView(Mail_SystemMailView);
    const cover = await see(Mail_SystemMailView);
    await pass(0.2);
    // While covered, the hall must hold no avatars and own no timer; a timer left running would be
    // doubled at the next showing.
    expect([hall.roleItems.size, timerCallers().includes(hall)]).toEqual([0, false]);
    cover.close();
    await see(Panel_Hall);
  }
  // Opens the hall while it is already on the stage, which must not add the avatars a second time.
  await openHall();
  expect(onStage().map(avatar => first.has(avatar))).toEqual([true, true, true]);

  const other = await tapOther(hall);
  expect([hall.RoleTipBtns.x, hall.RoleTipBtns.y]).toEqual([other.x, other.y - 105]);
  await touch('个人详情');
  await see(RoleDetailView);
  expect(hall.RoleTipBtns.visible).toBe(false);
});

test('in the lowest right corner, the menu opens clear of the edge and the shop', async () => {
  const hall = await enterHall({ others: 1 });
  await pass(0.2);
  // Scrolled by 200, the place 890 lies at 690 on the stage, 30 from the right edge, so the menu
  // has to move aside to fit.
  hall.Panel.scrollTo(200);
  tell(EventClickRole, [join(unitOf(people[1])), 890, 1150]);
  const plate = hall.RoleTipBtns.findChild('Bg');
  const corner = plate.toStage(new Point(plate.width, plate.height));
  expect([corner.x < 720, corner.y < hall.ImgShop.y]).toEqual([true, true]);
});

test.for([false, true])('the menu asks for friendship, unless they are friends: %s', async isFriend => {
  vi.spyOn(friends(), 'isFriend').mockReturnValue(isFriend);
  const apply = vi.spyOn(getInstance(FriendModel), 'apply');
  const hall = await enterHall({ others: 1 });
  await tapOther(hall);
  await touch('加为好友');
  expect(apply.mock.calls).toEqual(isFriend ? [] : [[people[1].role_id]]);
});

test.for([
  { seconds: 25, first: '00:24', whole: 10 },
  { seconds: 6, first: '00:05', whole: 4 },
])('with $seconds s left, the big countdown starts once, at $whole', async ({ seconds, first, whole }) => {
  // The answer stays the same for the whole test, so the countdown has to run down by itself from
  // the first value it got.
  vi.spyOn(contest(), 'GetHallLeftTime').mockReturnValue(seconds);
  const starts = vi.spyOn(Panel_BusyCompetition.prototype, 'StartWholeTimer').mock.calls;
  const hall = await enterHall();
  expect(hall.TxtTime.text).toBe(first);
  await pass(seconds + 3);
  // Calls with a negative time are left out. With 25 s left the big countdown waits for 10; with 6
  // s that moment is past, so it starts at once, at 4.
  expect([hall.TxtTime.text, starts.flat().filter(time => time >= 0)]).toEqual(['00:00', [whole]]);
});

test('after the phone has slept, both countdowns show what is really left', async () => {
  const hall = await enterHall({ seconds: 60 });
  const { panelTimer } = await see(Panel_BusyCompetition);
  await pass(2);
  // The jump stands for the sleep: 60 - 2 - 50 - 1.5 leaves 6.5, shown as 6. A countdown that
  // merely counted its own ticks would still be far above that.
  clock.step(50_000);
  await pass(1.5);
  expect([hall.TxtTime.text, texts(panelTimer)]).toEqual(['00:06', ['6']]);
  clock.step(3000);
  await pass(1);
  expect([hall.TxtTime.text, texts(panelTimer)]).toEqual(['00:02', ['2']]);
});

test('the next role finds the hall empty, and only the left button leaves it', async () => {
  // Gives the first role a full contest, so that anything surviving the second login would appear
  // on the board or on the floor.
  feedContest();
  await enterAsSample();
  const hall = await openHall();
  tapScene(hall, 400, 1000);
  expect(board(hall)).toEqual(['--:--', '0 / 5', '0（未上榜）', '0/0']);
  expect(onStage()).toHaveLength(0);
  expect(hall.ImgRedPoint.visible).toBe(false);
  // The left button has to come last, since it closes the hall that the other two rounds still
  // need.
  for (const button of ['btn_right', 'btn_close', 'btn_left'] as const) {
    await touch(hall.BtnClose);
    await touch((await see(MsgUI_QuitAlert))[button]);
    await gone(MsgUI_QuitAlert);
    expect(hall.IsActive()).toBe(button !== 'btn_left');
  }
});

test('from the hall through a whole duel to its result, and back', async () => {
  const hall = await enterHall({ seconds: 5 });
  await pass(5);
  setState(EnumFightState.Fighting, 60);
  feedReport();
  const fight = await openFight();
  await pass(55);
  expect([hall.destroyed, onStage().length]).toEqual([true, 2]);
  expect(texts(fight)).toEqual(expect.arrayContaining(['130/1000', '0/1000']));

  const { ImgTitle } = await showResult();
  await until(() => ImgTitle.skin.includes('pvp_txt_1'));
  await touchOutside();
  await gone(MsgUI_FightEnd);
  setState(EnumFightState.HallWait, 60);
  await openHall();
  await pass(0.2);
  // Takes the clip's name up to the first underscore. Back from the duel, all three must stand or
  // walk, with no fighting clip still playing.
  const actions = onStage().map(({ skRole }) => skRole.clips[skRole.clipIndex].split('_')[0]);
  expect(actions).toEqual(Array(3).fill(expect.stringMatching(/idle|walk/)));
});
