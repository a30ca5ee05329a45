import { expect, test } from 'vitest';
import { handOver } from '../../server/areas/slots';
import { slotOf, slotsOf } from '../../server/contests/slots';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { contestSlot, openSlot, openWall } from '../../src/dev/battleSteps';
import { clock, type Sprite } from '../../src/engine';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { slots } from '../../src/Modules/Billboard/BillboardManager';
import { SlotAward } from '../../src/Modules/Billboard/enums';
import { BillboardAwardView } from '../../src/Modules/Billboard/View/BillboardAwardView';
import { BillboardFightFail } from '../../src/Modules/Billboard/View/BillboardFightFail';
import { BillboardFightSucc } from '../../src/Modules/Billboard/View/BillboardFightSucc';
import { BillboardInfoView } from '../../src/Modules/Billboard/View/BillboardInfoView';
import { icons } from '../../src/Modules/Common/links/icons';
import { GrowSysModel } from '../../src/Modules/GrowSys/GrowSysModel';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { team } from '../../src/Modules/Team/TeamManager';
import { enterAsSample, leave, logIn } from '../entry';
import { answerAlert, gone, hasRedPoint, pass, see, shown, texts, touch, touchOutside, until } from '../game';

function slot(role: Role, id: number) {
  return slotOf(role, id) ?? expect.unreachable();
}

const scores = ({ myScore, enemyScore }: PanelBattle) => [Number(myScore.text), Number(enemyScore.text)];

test("the player takes 新秀橱窗 from a rival, claims the old slot's yield, and shows on the city's billboard", async () => {
  const { role } = await enterAsSample();
  const wall = await openWall();
  const battle = await contestSlot('新秀橱窗');
  expect(battle.hotName2.text).toBe('阿野不睡觉');
  await pass(20);
  const result = await see(BillboardFightSucc);
  // Nothing was said before the screen listened, and the countdown has run out.
  expect(scores(battle)[0]).toBeGreaterThan(scores(battle)[1]);
  expect(scores(battle)[0] + scores(battle)[1]).toBeCloseTo(20_200, -2);
  expect(battle.cdLabel.text).toBe('0');
  await touch('确定', result);
  await gone(PanelBattle);
  await see('星梦', wall.list1);
  expect(wall.txtTimes.text).toBe('4/10');

  const gold = role.attr.gold;
  await touch('我的收益');
  const awards = await see(BillboardAwardView);
  await see(/成功抢占新的推荐位/);
  await touch('一键领取');
  await until(() => awards.myList.array.length === 1);
  expect(role.attr.gold - gold).toBe(86_400 + 47 * 800);
  await pass(2);
  await touchOutside();
  await touch(awards.btn_close);
  await touch(wall.btn_close);
  await until(() => SceneMain.instance?.billboardText.text === '星梦');
  role.base.role_name = '晚风';
  role.push('m_client_rename_toc', { name: '晚风' });
  await until(() => SceneMain.instance?.billboardText.text === '晚风');

  const shownClothes = () => [slots().getOccupyShowById(103)?.fashion, team().getLeaderInfo()?.fashion];
  getInstance(GrowSysModel).dressFashionTos(2);
  await until(() => role.wornFashion === 2);
  await pass(0.5);
  expect(shownClothes()).toEqual([2, 2]);
});

test('two battles in a row on the kept screen, the first left by its close button', async () => {
  await enterAsSample();
  await openWall(2);
  await touch('争夺', await openSlot('音乐频道'));
  await answerAlert(/当前人气较低/);
  const first = await see(PanelBattle);
  await until(() => first.skillEffect.children.length);
  await touch(first.closeBtn);
  await touch('争夺', await openSlot('新秀橱窗'));
  await see('上一场比拼还没有结束');
  await pass(15);
  await touch('返回', await see(BillboardFightFail));

  const second = await contestSlot('新秀橱窗');
  expect(second).toBe(first);
  const state = [second.hotName2.text, second.cdLabel.text, scores(second), second.skillEffect.children.length];
  expect(state).toEqual(['阿野不睡觉', '28', [100, 100], 0]);
  await until(() => second.skillEffect.children.length && second.msgList.array.length);
  await pass(15);
  await see(BillboardFightSucc);
  expect(scores(second)[0] + scores(second)[1]).toBeCloseTo(20_200, -2);
});

test('whoever holds a slot reads what they give up by winning another', async () => {
  const { server, role } = await enterAsSample();
  await openWall();
  const dialog = await openSlot('新秀橱窗');
  await see(/^争夺成功后，将让出户外频道（.+\/时）$/, dialog);
  handOver(role, slot(role, 203), people[9], server.now);
  await touch(dialog.btn_close);
  expect(texts(await openSlot('新秀橱窗')).filter(text => /让出/.test(text))).toEqual([]);
});

test('no card is spent on a holder who came while the dialog was open', async () => {
  const { role } = await enterAsSample();
  const wall = await openWall();
  const dialog = await openSlot('新秀橱窗');
  handOver(role, slot(role, 103), people[9], role.now - 3600);
  await touch('争夺', dialog);
  await see('推荐位已易主，请重新查看');
  await see(people[9].name, wall);
  expect([role.slotCards, role.battle]).toEqual([5, null]);
});

test('a lost link costs no score; after a new login only the result comes', async () => {
  const { door, role } = await enterAsSample();
  await openWall();
  const battle = await contestSlot('新秀橱窗');
  await pass(10);
  door.delay = 1500;
  door.cut();
  await pass(8);
  door.delay = 0;
  await pass(10);
  await touch('确定', await see(BillboardFightSucc));
  expect(scores(battle)[0] + scores(battle)[1]).toBeCloseTo(20_200, -2);

  await touch('2');
  await contestSlot('美食频道');
  leave();
  await pass(60);
  await logIn('test');
  await touch('确定', await see(BillboardFightSucc));
  expect(slotsOf(role).flatMap(({ holder, row }) => (holder === role.id ? [row.id] : []))).toEqual([204]);
});

test('whoever goes to another realm finds none of the last holders there', async () => {
  await enterAsSample();
  await until(() => slots().getOccupyShowById(101)?.name);
  leave();
  expect(slots().getOccupyShowById(101)).toBeNull();
});

test('of two details under way, the one that shows belongs to the slot that is contested', async () => {
  const { door, role } = await enterAsSample();
  await openWall();
  door.delay = 300;
  await touch('新秀橱窗');
  await touch('首页头条');
  const dialog = await see(BillboardInfoView);
  await pass(1);
  expect([dialog.labTitle.text, dialog.labName.text]).toEqual(['新秀橱窗', '阿野不睡觉']);
  await touch('争夺', dialog);
  expect((await until(() => role.battle)).about).toBe(103);
});

test("a slot's details that come when the wall has been left open nothing", async () => {
  const { door } = await enterAsSample();
  const wall = await openWall();
  door.delay = 800;
  await touch('新秀橱窗');
  await touch(wall.btn_close);
  await pass(2);
  expect(shown().filter(node => node instanceof BillboardInfoView)).toEqual([]);
});

test('the contest button waits for the contest, and then for the protection', async () => {
  const { role } = await enterAsSample();
  await openWall();
  Object.assign(slot(role, 103), { battle: role.now + 5, protect: role.now + 9 });
  const dialog = await openSlot('新秀橱窗');
  const state = () => [
    texts(dialog)
      .find(text => /^(争夺中|保护时间)/.test(text))
      ?.slice(0, 3),
    dialog.okBtn.disabled,
  ];
  expect(state()).toEqual(['争夺中', true]);
  // The phone sleeps.
  clock.step(4000);
  await pass(2);
  expect(state()).toEqual(['保护时', true]);
  await pass(4);
  expect(state()).toEqual([undefined, false]);
});

test('a full yield is claimed once; the name of who takes the slot stays text', async () => {
  const { role } = await enterAsSample(role => Object.assign(slot(role, 203), { claimed: 0 }));
  const gold = role.attr.gold;
  await openWall(2);
  const dialog = await openSlot('户外频道');
  expect(dialog.labCoin.color).toBe('#ff0000');
  await touch(dialog.getBtn);
  await see('0/80000');
  expect([role.attr.gold - gold, dialog.labCoin.color]).toEqual([80_000, '#ffffff']);

  await enterAsSample(role => handOver(role, slot(role, 203), { role_id: 10005, name: '<b>&' }));
  await openWall();
  await touch('我的收益');
  await see(/^<b>&夺走了您的户外频道/);
});

test("the open list of yields follows the slot's income and loss", async () => {
  const { role } = await enterAsSample();
  await openWall();
  await touch('我的收益');
  await see('我的推荐位');
  const { myList } = await see(BillboardAwardView);
  const before = texts(myList);
  await pass(2 * 60 * 60);
  expect(texts(myList)).not.toEqual(before);
  const [taker] = people;
  handOver(role, slot(role, 203), taker);
  await see(new RegExp(`^${taker.name}夺走了您的户外频道`));
  await gone('我的推荐位');
});

test('the open details of a slot count no income after its loss, and tell who has taken it', async () => {
  const { role } = await enterAsSample();
  await openWall(2);
  const { labCoin } = await openSlot('户外频道');
  const before = labCoin.text;
  handOver(role, slot(role, 203), people[0]);
  await pass(125);
  expect(labCoin.text).toBe(before);
  const { labName, okBtn, getBtn } = await see(BillboardInfoView);
  expect([labName.text, okBtn.visible, getBtn.visible]).toEqual([people[0].name, true, false]);
});

test('the details of a lost slot stay closed for whoever closes them at that moment', async () => {
  const { role, door } = await enterAsSample();
  await openWall(2);
  const dialog = await openSlot('户外频道');
  door.delay = 800;
  handOver(role, slot(role, 203), people[0]);
  await pass(2);
  dialog.close();
  await pass(3);
  expect(texts()).not.toContain('占领时间:');
});

test('the building calls while a lost slot has left something, and when the slot held now is full', async () => {
  const { role } = await enterAsSample();
  const calls = () => hasRedPoint(icons.Icon_Billboard);
  expect(await calls()).toBe(true);
  const wall = await openWall(2);
  await touch('我的收益');
  await see(/夺走了您的/);
  await touch('一键领取');
  await pass(2);
  await touchOutside();
  await touch((await see(BillboardAwardView)).btn_close);
  await pass(1);
  expect(wall.awardDot.visible).toBe(false);

  const dialog = await openSlot('户外频道');
  const income = () => Number(dialog.labCoin.text.split('/')[0]);
  const before = income();
  await pass(125);
  expect(income() - before).toBe(1600);
  await touch(dialog.getBtn);
  await see('0/80000');
  await pass(2);
  await touchOutside();
  await touch(dialog.btn_close);
  await touch(wall.btn_close);
  expect(await calls()).toBe(false);
  // Nobody comes for it.
  slot(role, 203).threatened = Number.POSITIVE_INFINITY;
  await pass(101 * 60);
  expect(await calls()).toBe(true);
  // It leads to the slot, where alone the yield can be claimed.
  await openWall(2);
  const dotsOf = ({ cells }: { cells: { dot: Sprite }[] }) => cells.flatMap((cell, i) => (cell.dot.visible ? [i] : []));
  const dots = () => [wall.awardDot.visible, dotsOf(wall.list3), dotsOf(wall.list2)];
  expect(dots()).toEqual([false, [1], [2]]);
  const full = await openSlot('户外频道');
  await touch(full.getBtn);
  await see('0/80000');
  expect(dots()).toEqual([false, [], []]);
  await pass(2);
  await touchOutside();
  await touch(full.btn_close);
  await touch(wall.btn_close);

  const { role_id, name } = people[9];
  await touch((await openWall(2)).btn_close);
  slot(role, 203).claimed = role.now;
  handOver(role, slot(role, 203), { role_id, name });
  await pass(1);
  expect([await calls(), slots().nowOccupyAward.map(({ type }) => type)]).toEqual([true, [SlotAward.lost]]);
});
