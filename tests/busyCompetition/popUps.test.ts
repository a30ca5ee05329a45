/*
 * Checks the contest's pop-ups against data set for each case: shop, ranking, milestone rewards
 * and fight result. The usual path is to change the contest's records, announce the change on the
 * bus, give the lists a moment to draw, and then read texts, skins and visibility. Announcing
 * matters, because an open view learns of new records through these events. The result's closing
 * is tested from the other side, by counting the event that the view sends out.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { bus, tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { feedContest, join, loop, ownUnit, props } from '../../src/dev/busyCompetition';
import { enterHall, showResult } from '../../src/dev/busyCompetitionHall';
import { Button, type Picture, type Sprite } from '../../src/engine';
import { BusyCompetitionManager, contest } from '../../src/Modules/BusyCompetition/BusyCompetitionManager';
import { MsgUI_Award } from '../../src/Modules/BusyCompetition/View/MsgUI_Award';
import { MsgUI_FightEnd } from '../../src/Modules/BusyCompetition/View/MsgUI_FightEnd';
import { Panel_Shop } from '../../src/Modules/BusyCompetition/View/Panel_Shop';
import { PopView_Rank } from '../../src/Modules/BusyCompetition/View/PopView_Rank';
import { Global } from '../../src/Modules/Common/Global';
import { p_awards } from '../../src/Modules/Net/Proto';
import { enterAsSample } from '../entry';
import { gone, pass, see, shown, texts, touch, touchOutside, until } from '../game';

beforeEach(async () => {
  await enterAsSample();
});
afterEach(() => vi.restoreAllMocks());

/**
 * Looks at direct children only. Views keep spare icons hidden, so the plain number of children
 * would say nothing.
 */
const visible = (node: Sprite) => node.children.filter(child => child.visible);

test('the shop offers what the player can pay and has not taken; its box is remembered', async () => {
  const hall = await enterHall();
  await touch(hall.ImgShop);
  const shop = await see(Panel_Shop);
  async function enabledWith(medal: number) {
    // Joining with the player's own unit again replaces the purse in the records, and the event
    // after it makes the open shop look.
    join(ownUnit({ medal }));
    tell(BusyCompetitionManager.EventShopItemsChange);
    await pass(0.1);
    // Gives one answer for each button on show, so the four goods below yield three: one of them
    // has no button.
    return shown(shop.ListShop).flatMap(node => (node instanceof Button ? [!node.disabled] : []));
  }
  contest().shopItems[loop] = [props.banana, props.dog, 404, props.amulet].map(id => ({ id }));
  expect(await enabledWith(49)).toEqual([true, false, false]);
  // One medal more, 50 in place of 49, opens the last button and changes nothing else.
  expect(await enabledWith(50)).toEqual([true, false, true]);
  await touch('兑换');
  await see('功能暂未开放');
  expect(shop.TxtMedal.text).toBe('50');

  // The box starts ticked. Each round turns it over and reopens the shop, so the second round sees
  // what the first one left.
  for (const wasTicked of [true, false]) {
    const { CheckAutoShow, BtnClose } = await see(Panel_Shop);
    const tick = CheckAutoShow.findChild('ImgCheck');
    expect(tick.visible).toBe(wasTicked);
    await touch(CheckAutoShow);
    expect(tick.visible).toBe(!wasTicked);
    await touch(BtnClose);
    await touch(hall.ImgShop);
  }
});

test('the ranking sorts its entries, and only the first three wear honours', async () => {
  await touch((await enterHall()).BtnRabk);
  const view = await see(PopView_Rank);
  const medals = () => shown(view.ListRank).flatMap(node => (node.name === 'ImgRank' ? [(node as Picture).skin] : []));
  await pass(0.1);
  expect([medals().length, view.TxtRank.text]).toEqual([3, '4']);

  // Fed in the wrong order and without the player: 2 must come before 7, the player is unranked,
  // and the first and third places on the podium stay vacant.
  contest().rankList = [7, 2].map(rank => ({ rank, role_id: rank, name: `n${rank}`, guild_name: 'g', point: 9 }));
  tell(BusyCompetitionManager.EventRankListChange);
  await pass(0.1);
  expect(texts(view.ListRank)).toEqual(['2', 'n2', 'g', '9', '7', 'n7', 'g', '9']);
  expect([medals(), view.TxtRank.text]).toEqual([['Rank/rank_icon2.png'], '未上榜']);
  expect(texts(view.podium)).toEqual(['虚位以待', 'n2', '虚位以待']);
});

test('a milestone shows its rewards, unless they wait to be claimed', async () => {
  feedContest();
  join(ownUnit({ streak: -2, pk_award_ids: [2, 2, 4] }));
  views().popView(MsgUI_Award);
  const view = await see(MsgUI_Award);
  const marked = (sign: string) =>
    view.Award1.children.flatMap((item, i) => (item.findChild(sign).visible ? [i + 1] : []));
  const tap = (n: number) => touch(view.Award1.findChild(`Item${n}/ImgIcon`));
  expect(texts(view.record).filter(text => /\d/.test(text))).toEqual(['136', '0', '3', '2']);

  // Item 2 bears the red mark, so a tap on it opens no list of rewards and selects nothing.
  await tap(2);
  expect([marked('ImgRedPoint'), marked('ImgSelect')]).toEqual([[2], []]);
  expect(view.AwardItemsTip.visible).toBe(false);
  // Going from three rewards to one shows that the two spare icons are hidden again. The icons
  // stand 130 apart.
  for (const [n, places] of [
    [4, [0, 130, 260]],
    [1, [0]],
  ] as const) {
    await tap(n);
    expect(visible(view.AwardItemsTip.findChild('View/Items')).map(({ x }) => x)).toEqual(places);
    await touchOutside();
    // Closing the tip leaves the item selected.
    expect([view.AwardItemsTip.visible, marked('ImgSelect')]).toEqual([false, [n]]);
  }

  tell(BusyCompetitionManager.EventRoleInfoChange, [true, join(ownUnit({ pk_award_ids: [5] })).roleID]);
  // An award's id is not its place in the row: id 5 marks item 4.
  expect(marked('ImgRedPoint')).toEqual([4]);
});

// Winning needs both the id and the type of a player. Two wins in a row are enough for the line
// about the streak, one is not.
test.for([
  { name: 'a win', type: 0, isMine: true, streak: 2, title: 1, told: true },
  { name: 'a robot with the same id', type: 1, isMine: true, streak: 1, title: 2, told: false },
  { name: 'a draw', type: 1, isMine: false, streak: 0, title: 3, told: false },
])('the result of $name', async ({ type, isMine, streak, title, told }) => {
  join(ownUnit({ streak }));
  const awards = [Object.assign(new p_awards(), { type: 2, id: 2, count: 100 })];
  const view = await showResult({ winner_type: type, winner_id: isMine ? Global.role_id : 0, awards });
  await until(() => view.ImgTitle.skin);
  expect([view.ImgTitle.skin, view.TxtWinTimes.visible]).toEqual([expect.stringContaining(`txt_${title}`), told]);
  // One award is passed and three icons appear, 115 apart. The list handed in must keep its single
  // entry, so the view may not add its extras to it.
  expect([visible(view.Items).map(({ x }) => x), awards.length]).toEqual([[192.5, 307.5, 422.5], 1]);
});

// Closing by the manager is silent, while the countdown of 8 s and the tap report it. The 8.5 s
// leave a little room after the last tick.
test.for([
  { name: 'its countdown', close: () => pass(8.5), events: 1 },
  { name: 'a tap', close: touchOutside, events: 1 },
  { name: 'the manager', close: () => contest().CloseAllPopView(), events: 0 },
])('a result without a report, closed by $name, tells of it $events times', async ({ close, events }) => {
  const heard = vi.fn();
  bus().on(BusyCompetitionManager.EventFightEndViewClose, null, heard);
  expect(texts(await showResult())).toContain('点击空白区返回  ( 8s )');
  await close();
  await gone(MsgUI_FightEnd);
  // Waits longer than the whole countdown, so that one still running after a tap would be heard a
  // second time.
  await pass(10);
  bus().off(BusyCompetitionManager.EventFightEndViewClose, null, heard);
  expect(heard).toHaveBeenCalledTimes(events);
});
