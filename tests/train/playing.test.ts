/*
 * Plays the training of friends and their appointment to company posts on the real views, with the
 * server's role at hand to prepare a state and to check the outcome. A training raises a card's
 * mng_lv, and that level in turn decides which posts she may take, so several tests lead from one
 * feature to the other. Some tests delay the server through door.delay, or change the role behind
 * an open dialog, to see that the client relies on the answer and not on its own guess. The red
 * points are compared with what can really be done.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { cardRecord } from '../../server/areas/cards';
import type { Role } from '../../server/Role';
import { views } from '../../src/Core/View/UIManager';
import {
  choosePupil,
  enterDepartment,
  openCompany,
  openTraining,
  touchEmptySlot,
  touchInRow,
} from '../../src/dev/trainSteps';
import { PanelCardFetter } from '../../src/Modules/Card/View/PanelCardFetter';
import { icons } from '../../src/Modules/Common/links/icons';
import { company } from '../../src/Modules/JobAppointment/JobAppointManager';
import { DepartDetailView } from '../../src/Modules/JobAppointment/View/DepartDetailView';
import { PopViewJobRoleList } from '../../src/Modules/JobAppointment/View/PopViewJobRoleList';
import { training } from '../../src/Modules/Train/TrainManager';
import { ContinueTrainView } from '../../src/Modules/Train/View/ContinueTrainView';
import { SingleTrainCompleteView, TrainCompleteView } from '../../src/Modules/Train/View/resultViews';
import { StartTrainView } from '../../src/Modules/Train/View/StartTrainView';
import { enterAsSample, leave } from '../entry';
import { gone, hasRedPoint, pass, see, texts, touch, touchOutside } from '../game';

const [manual, contract, fund] = [1002401, 1002411, 1002414];
const [xiaoyu, tangtang, linxia] = [2001, 2003, 2005];

const held = (role: Role, goodsId: number) => role.count([10, goodsId]);
/**
 * Departments count from 1 and the array from 0. The pairs of post and card keep the order of the
 * careers list, so a comparison also tells in which order the posts were filled.
 */
const staffOf = (role: Role, type: number) => role.departments[type - 1].careers.map(one => [one.id, one.card_id]);

/**
 * Takes a card from the role and sends the client the whole remaining list. Trainings and posts
 * that name the card stay untouched, which is what the tests with open dialogs need.
 */
function lose(role: Role, cardId: number) {
  role.cards = role.cards.filter(({ id }) => id !== cardId);
  role.push('m_card_info_toc', { succ: true, card_list: role.cards.map(cardRecord) });
}

/** Keeps the news of cards back, until the function that it returns is called. */
function holdCardUpdates(role: Role) {
  // The original has to be bound before the spy takes its place; otherwise letting the other
  // messages through would call the spy again without end.
  const push = role.push.bind(role);
  const late: Parameters<Role['push']>[] = [];
  vi.spyOn(role, 'push').mockImplementation((...message) => {
    if (message[0] === 'm_card_update_toc') late.push(message);
    else push(...message);
  });
  // Sends what was held back through the original. The list is not emptied and later card updates
  // are still held, so one call per test is meant.
  return () => late.map(message => push(...message));
}

afterEach(() => vi.restoreAllMocks());

test('a card is trained to her next level, and then takes a post', async () => {
  const { role } = await enterAsSample(role => {
    role.trainings = [];
    // At level 2 with 200 experience, a course of 150 makes 350. The step to level 3 takes 300,
    // which leaves the 50 of 400 that the dialog promises.
    for (const card of role.cards) card.mng_exp = 200;
  });
  const manuals = held(role, manual);
  const [slot] = (await openTraining()).slotList.cells;
  const start = await choosePupil('糖糖');
  await touch('名师班', start);
  await touch(start.btnTrain);
  // This course asks for items that the role lacks, and the refusal leaves the dialog open for
  // another choice.
  await see('道具不足');
  await touch('内训', start);
  expect(texts(start)).toEqual(expect.arrayContaining(['3级', '50', '/400']));
  await touch(start.btnTrain);
  await see('终止交往', slot);
  expect(held(role, manual)).toBe(manuals - 1);

  // Half of the course is over, so 75 of the 150 have been added to the 200. The second wait goes
  // just past the end.
  await pass(602);
  expect([slot.textCurManageLevel.text, slot.textCurProgress.text]).toEqual(['2级', '275']);
  await pass(600);
  expect([slot.textCurManageLevel.text, slot.textCurProgress.text]).toEqual(['3级', '50']);
  // Without the card's update the result can show only the old level. Holding it back proves that
  // the view starts from 2 and moves to 3 when the news arrives.
  const deliver = holdCardUpdates(role);
  await touch('完成交往', slot);
  const result = await see(SingleTrainCompleteView);
  await pass(2);
  expect(texts(result)).toEqual(expect.arrayContaining(['糖糖', '2级', '200']));
  deliver();
  await see('3级', result);
  expect(texts(result)).toEqual(expect.arrayContaining(['50', '/400']));
  expect(role.total('trainingDone:2')).toBe(1);

  await touchOutside();
  await gone(SingleTrainCompleteView);
  // The offer to go on comes after the result has been closed, and accepting it opens the dialog
  // with the same slot and card already chosen.
  await see('糖糖交往完成，获得150经验管理等级提升(2-3)，是否继续交往该朋友？');
  await touch((await see(ContinueTrainView)).btnContinue);
  expect(await see(StartTrainView)).toMatchObject({ slotIndex: 1, cardId: tangtang });
  views().closeAllPopViews();

  // Taken after the training, so that the difference below comes from the appointment alone.
  const { power } = role;
  await openCompany();
  const chart = await enterDepartment(1);
  await touch('剪辑师', chart);
  await touchInRow((await see(PopViewJobRoleList)).ListCardRoles, '糖糖', '任职');
  await see('糖糖', chart);
  // Her level, and her fetter with 小雨.
  expect(role.power - power).toBe(60 + 300);
  expect(chart.txtActiveFetterNum.text).toBe('1');
  expect(chart.txtAddUp.text).toBe('60');
  expect(chart.btnAutoAppoint.x).toBe(135);
  expect(company().GetAllDepartFetterNum()).toBe(4);
  await touch('羁绊', chart.findChild('Post1'));
  await see('已激活', await see(PanelCardFetter));
});

test('one tap finishes all that have ended; one that is ended early brings its share, and no offer', async () => {
  const { role } = await enterAsSample(role => {
    // A copy of the second training, which has already ended, so slots 2 and 4 can be finished
    // together while the first still runs.
    role.trainings.push({ ...role.trainings[1], index: 4, card_id: 2002 });
  });
  const centre = await openTraining();
  await touch('一键完成');
  expect((await see(TrainCompleteView)).entries.map(({ slotInfo }) => slotInfo.index)).toEqual([2, 4]);
  await touchOutside();
  expect(centre.btnCompleteAll.disabled).toBe(true);

  await touch('终止交往');
  // The last digit is left open because the share grows with the seconds that the test takes.
  await see(/^终止交往将获得20\d点相识经验，是否确认？$/);
  await touch('确定');
  await see(/^24\d$/, await see(SingleTrainCompleteView));
  await touchOutside();
  await pass(1);
  // With the centre as the one view left, no ContinueTrainView has opened. The training that was
  // ended early is not counted as done either.
  expect(views().popViewList).toEqual([centre]);
  expect(role.today('trainingDone')).toBe(2);
});

test("a training that ends before the player's eyes can be completed with the others at once", async () => {
  await enterAsSample(role => {
    // Keeps the first training and lets it end in 20 seconds, while the centre is open, so the
    // button and its red point must change without the view being opened again.
    role.trainings.length = 1;
    role.trainings[0].etime = role.now + 20;
  });
  const { btnCompleteAll, imgRedPoint } = await openTraining();
  expect([btnCompleteAll.disabled, imgRedPoint.visible]).toEqual([true, false]);
  await pass(20);
  expect(imgRedPoint.visible).toBe(true);
  await touch(btnCompleteAll);
  await see(SingleTrainCompleteView);
});

test('the training centre calls while a place is free for somebody who can learn', async () => {
  const { role } = await enterAsSample(role => {
    // With everybody at the top level of 20 the free places are of no use to anyone. The one at 19
    // is in training and reaches 20 within the hour, so finishing her must not raise the red point
    // either.
    for (const card of role.cards) card.mng_lv = 20;
    role.trainings = role.trainings.slice(0, 1);
    // One hour more, and she is at the top.
    const [{ card_id }] = role.trainings;
    Object.assign(role.cards.find(({ id }) => id === card_id)!, { mng_lv: 19, mng_exp: 1900 });
  });
  const calls = () => hasRedPoint(icons.Icon_Train);
  expect(await calls()).toBe(false);
  await pass(3600);
  const centre = await openTraining();
  await touch('完成交往', centre);
  await see(SingleTrainCompleteView);
  await touchOutside();
  centre.close();
  await pass(1);
  expect(await calls()).toBe(false);
  // A new friend below the top is what turns the red point on.
  role.give([15, 2008, 1]);
  await pass(1);
  expect(await calls()).toBe(true);
});

test('those with a post are offered first, and nobody twice or beyond the top', async () => {
  await enterAsSample(role => {
    role.give([15, 2008, 1], [15, 2007, 1]);
    // The card given last, 2007, is put at the top level and must therefore be missing from the
    // list.
    Object.assign(role.cards[role.cards.length - 1], { mng_lv: 20 });
  });
  await openTraining();
  const { cardList } = await touchEmptySlot();
  expect(cardList.array.map(({ cardInfo }) => cardInfo.id)).toEqual([linxia, xiaoyu, 2002, 2008, tangtang]);
  // The first two rows, the friends with a post, are listed but have no button to train; 2002 in
  // the third row has one.
  expect(cardList.cells.slice(0, 3).map(cell => cell.btnTrain.visible)).toEqual([false, false, true]);
});

test('a card that is gone while its dialog is open costs nothing, and the other slots count on', async () => {
  const { role } = await enterAsSample();
  const { gold } = role.attr;
  const [first] = (await openTraining()).slotList.cells;
  const start = await choosePupil('糖糖');
  // The dialog still shows 糖糖 when her card goes. Choosing courses must keep working, and the
  // start must be refused before any gold is taken.
  lose(role, tangtang);
  lose(role, linxia);
  await pass(0.2);
  await touch('内训', start);
  await touch('自习', start);
  await touch(start.btnTrain);
  await see('还没有招募这位朋友');
  expect(role.attr.gold).toBe(gold);

  const left = first.textCd.text;
  // The countdown has to move on even though the list of cards has shrunk.
  await pass(2);
  expect(first.textCd.text).not.toBe(left);
  await touch('终止交往');
  await touch('确定');
  await see('选择朋友', first);
  views().closeAllPopViews();

  await openCompany();
  const chart = await enterDepartment(1);
  await touch('内容总监', chart);
  await touch('替换');
  const picker = await see(PopViewJobRoleList);
  lose(role, xiaoyu);
  await touchInRow(picker.ListCardRoles, '小雨', '任职');
  await see('还没有招募这位朋友');
  // The refused replacement leaves the former holder on post 6, even though her own card has been
  // taken away as well.
  expect(company().GetDepartData(1)?.GetPostCardIDByIndex(6)).toBe(linxia);
});

test('one key fills the chart from the top with the best cards, and says so once the server has', async () => {
  const { role, door } = await enterAsSample(role => {
    role.departments[0].careers = [];
  });
  await openCompany();
  const chart = await enterDepartment(1);
  await touch('摄像师', chart);
  await see('内容部等级不足');
  await touch('内容组长', chart);
  await see('请先任职前置职位');

  // Makes the time between the tap and the server's answers visible: after 0.6 s the success
  // message must not be there yet.
  door.delay = 500;
  await touch('一键任职');
  await pass(0.6);
  expect(texts()).not.toContain('一键混迹成功');
  await see('一键混迹成功');
  // Post 6 is filled first because others require it. After these three nothing more can be
  // filled, so the button is disabled and the red point off.
  expect(staffOf(role, 1)).toEqual([
    [6, linxia],
    [3, tangtang],
    [5, xiaoyu],
  ]);
  expect([chart.btnAutoAppoint.disabled, chart.imgRedPoint.visible]).toEqual([true, false]);
});

test('one key leaves posts that ask for training to those who have it, and a post just given to its new holder', async () => {
  const { role, door } = await enterAsSample(role => {
    role.departments[0] = { id: 1, lev: 2, careers: [] };
    // Number turns the comparison into 1 for 林夏 and 0 for the rest, so she alone has any training.
    for (const card of role.cards) card.mng_lv = Number(card.id === linxia);
    role.give([15, 2008, 1]);
  });
  await openCompany();
  const chart = await enterDepartment(1);
  await touch('内容总监', chart);
  const picker = await see(PopViewJobRoleList);
  door.delay = 800;
  await touchInRow(picker.ListCardRoles, '糖糖', '任职');
  // Tapped while the appointment of 糖糖 is still on its way. Post 6 must remain hers, and this tap
  // fills nothing else.
  await touch('一键任职');
  await pass(2);
  expect(staffOf(role, 1)).toEqual([[6, tangtang]]);
  await touch('一键任职');
  await see('一键混迹成功');
  // Posts 3 and 5 go to friends at level 0, which saves 林夏 for post 1, the one that asks for
  // training.
  expect(staffOf(role, 1)).toEqual([
    [6, tangtang],
    [3, 2008],
    [5, xiaoyu],
    [1, linxia],
  ]);
});

test('one key sends friends who lack the training for the last free post to the training centre', async () => {
  const { role } = await enterAsSample(role => {
    // With this third post taken, the remaining free one asks for a level that nobody at 0 has.
    role.departments[0].careers.push({ id: 5, card_id: 2002 });
    for (const card of role.cards) card.mng_lv = 0;
  });
  await openCompany();
  await enterDepartment(1);
  expect(company().canAppoint(1)).toBe(false);
  await touch('一键任职');
  await see('管理等级不足，先去培训中心学习吧');
  expect(staffOf(role, 1)).toHaveLength(3);
});

test('a one-key appointment that is refused in part is no success', async () => {
  const { role } = await enterAsSample(role => role.give([15, 2006, 1]));
  await openCompany();
  await enterDepartment(1);
  // Changed on the server without a push, so the client is not told and the refusal has to come
  // from the server's answer.
  for (const card of role.cards) card.mng_lv = 0;
  await touch('一键任职');
  await see('管理等级不足，先去培训中心学习吧');
  expect(texts()).not.toContain('一键混迹成功');
});

test('a department gains one level for a double tap, and then names what it lacks', async () => {
  const { role } = await enterAsSample(role => role.give([10, contract, 40], [10, fund, 16]));
  const { power } = role;
  const { Department1: floor } = await openCompany();
  await touch('升级', floor);
  // The second tap comes before the first has shown its effect. The department must stop at level
  // 3 and pay once, which the goods left over and the single gain in power confirm.
  await touch('升级', floor);
  await see('Lv3', floor);
  await pass(1);
  expect(held(role, contract)).toBe(42);
  expect(held(role, fund)).toBe(19);
  expect(role.power - power).toBe(400);
  await touch('升级', floor);
  await see('部门基金数量不足');
  const redPoint = floor.findChild('nextLevelBox/imgLevelUpRedPoint');
  expect(redPoint.visible).toBe(false);
  // New goods must light the red point without the view being opened again.
  role.give([10, contract, 99], [10, fund, 99]);
  await pass(0.1);
  expect(redPoint.visible).toBe(true);
});

test.each<[string, (role: Role) => unknown, boolean]>([
  ['nothing to do', () => {}, false],
  ['a level that can be paid', role => role.give([10, contract, 1]), true],
  [
    'the price of a level beyond the top',
    role => role.give([10, contract, 99], [10, fund, 99]) && Object.assign(role.departments[0], { lev: 5 }),
    false,
  ],
  ['a free card for a free post', role => role.departments[2].careers.pop(), true],
  ['an empty slot', role => role.trainings.pop(), true],
  ['a training that has ended', role => Object.assign(role.trainings[0], { etime: role.now }), true],
])('the red point with %s', async (_, prepare, isOn) => {
  // First removes every reason for a red point: too few contracts for a level, a post for 糖糖, and
  // a training for each card. Then prepare adds the one condition of the row. At level 5, the top,
  // even plenty of goods is no reason.
  await enterAsSample(role => {
    role.pay([10, contract, 3]);
    role.departments[2].careers.push({ id: 6, card_id: tangtang });
    role.trainings = role.cards.map(({ id }, i) => ({ ...role.trainings[0], index: i + 1, card_id: id }));
    prepare(role);
  });
  await pass(1);
  expect(await hasRedPoint(icons.Icon_JobAppoint)).toBe(isOn);
});

test('the arrows of a post go round the open posts, and the next role finds nothing of this one', async () => {
  await enterAsSample();
  await openCompany();
  await enterDepartment(1);
  views().openView(DepartDetailView, [6, linxia, 1]);
  const detail = await see(DepartDetailView);
  expect(texts(detail.NodeRoleList)).toEqual(['林夏', '小雨', '未任命', '未任命', '未解锁', '未解锁']);
  const visited = [];
  // Starts at post 6, 内容总监. Going back wraps to 剪辑师, the last open post, and going forward from
  // there returns to the start, so the two locked posts are passed over.
  for (const arrow of [detail.ImgPre, detail.ImgPre, detail.ImgNext, detail.ImgNext, detail.ImgNext]) {
    await touch(arrow);
    visited.push(detail.TxtPost.text);
  }
  expect(visited).toEqual(['剪辑师', '内容组长', '剪辑师', '内容总监', '画面导演']);

  // The managers outlive the session, so they must drop the departments, posts and trainings of
  // the role that left.
  leave();
  await pass(1);
  expect(company().GetDepartTotalLv()).toBe(0);
  expect(company().GetCardPostData(linxia)).toBeNull();
  expect(training().trainInfos).toEqual([]);
});
