import { expect, test, vi } from 'vitest';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { Box, type Label, type Picture, type Sprite } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { config } from '../../src/Modules/Config/ConfigManager';
import { RolePrimpInfo } from '../../src/Modules/RoleInfo/View/RolePrimpInfo';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { WebCastModel } from '../../src/Modules/WebCast/WebCastModel';
import { DressType } from '../../src/Modules/WebCastPrimp/enums';
import { PanelAllAttr } from '../../src/Modules/WebCastPrimp/View/PanelAllAttr';
import { PanelPrimp } from '../../src/Modules/WebCastPrimp/View/PanelPrimp';
import { PanelPrimpList } from '../../src/Modules/WebCastPrimp/View/PanelPrimpList';
import { PanelPrimpPopView } from '../../src/Modules/WebCastPrimp/View/PanelPrimpPopView';
import { items } from '../../tables/make';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, texts, touch, touchIcon, until } from '../game';

const vouchers = (count: number) => items(1071001, count);
const fineVouchers = (count: number) => items(1071002, count);

const bedIn = (scene: Sprite) => scene.findChild<Picture>('primp2/icon').skin;

async function openDrawer(prepare?: (role: Role) => void) {
  const visit = await enterAsSample(prepare);
  await touchIcon(icons.Icon_Product);
  await touch((await see(PanelwebCastMain)).primpBtn);
  return { ...visit, screen: await see(PanelPrimp) };
}

async function tap(target: Sprite | string, within?: Sprite) {
  await touch(target, within);
  await pass(0.5);
}

test('a new player raises the room, and puts 樱花阁楼 into it', async () => {
  const { role } = await enterAsNewcomer(role => {
    role.give([8, 200]);
    role.contribution = 200;
  });
  const room = await see(PanelwebCastMain);
  await tap(room.upBtn);
  await pass(2);
  expect(room.primpRedPoint.visible).toBe(true);
  await touch(room.primpBtn);
  const screen = await see(PanelPrimp);
  await tap('樱花阁楼', screen.itemList);
  await tap('激活', screen.itemList);
  await tap('激活', await see(PanelPrimpPopView));
  await gone(PanelPrimpPopView);
  await tap(screen.closeBtn);

  await see(PanelwebCastMain);
  expect([role.usedDresses[1], bedIn(room.scene)]).toEqual([204, expect.stringContaining('204')]);
  expect(room.primpRedPoint.visible).toBe(false);
});

test('a tap only tries a dress, until the screen shows again; an arrow puts on what the player has', async () => {
  const { screen } = await openDrawer();
  const used = vi.spyOn(getInstance(WebCastModel), 'm_live_dress_used_tos');
  await tap('星河床', screen.itemList);
  await tap('玩具');
  await tap('音乐盒', screen.itemList);
  expect(bedIn(screen.scene)).toContain('203');
  expect(used).not.toHaveBeenCalled();

  await tap(screen.closeBtn);
  await tap((await see(PanelwebCastMain)).primpBtn);
  expect(texts(screen.labels)).toEqual(expect.arrayContaining(['木床', '布熊']));
  await tap('床');
  for (let step = 0; step < 6; step++) await tap(screen.nextBtn);
  expect(used.mock.calls).toEqual([[202]]);
  expect([bedIn(screen.scene), screen.nextBtn.gray]).toEqual([expect.stringContaining('202'), true]);
  await tap(screen.preBtn);
  expect(screen.nextBtn.gray).toBe(false);
});

test('on a slow line, whoever goes back to the old dress at once keeps it', async () => {
  const { screen, role, door } = await openDrawer();
  const before = [...role.usedDresses];
  door.delay = 500;
  await touch(screen.nextBtn);
  await touch(screen.preBtn);
  await pass(2);
  expect(role.usedDresses).toEqual(before);
});

test('red points lead to dresses out of view, and only to those that a tab offers', async () => {
  const { screen, role } = await openDrawer(role => {
    role.give(vouchers(4));
    for (const id of [201, 301, 401, 501, 601]) role.dresses[id] = 4;
  });
  const sides = () => [screen.left_redPoint.visible, screen.right_redPoint.visible];
  expect(sides()).toEqual([false, true]);
  screen.itemList.scrollTo(1);
  expect(sides()).toEqual([true, false]);
  await tap('玩具');
  expect(sides()).toEqual([false, false]);

  for (let type = DressType.bed; type <= DressType.ornament; type++) {
    for (let number = 1; number <= (type === DressType.bed ? 6 : 5); number++) role.dresses[100 * type + number] = 5;
  }
  getInstance(WebCastModel).m_live_login_tos();
  await pass(0.5);
  expect(screen.img_redPoint1.visible).toBe(false);
  await tap(screen.closeBtn);
  expect((await see(PanelwebCastMain)).primpRedPoint.visible).toBe(false);
});

test('an activation leads on to the stars while the bag holds enough, up to the last', async () => {
  const { screen, role } = await openDrawer(role => role.give(fineVouchers(21)));
  await tap('星河床', screen.itemList);
  await tap('激活', screen.itemList);
  const popUp = await see(PanelPrimpPopView);
  const promised = popUp.box1.findChild<Label>('luxury/powerTxt').text;
  await tap('激活', popUp);
  expect(popUp.box2.findChild<Label>('luxury/powerTxt').text).toBe(promised);
  await tap('升星', popUp);
  await answerAlert('是否消耗2张高级装扮券，为星河床升星？', '取消');
  expect(role.dresses[203]).toBe(0);
  await tap('升星', popUp);
  await answerAlert(/升星/);
  await pass(0.5);
  for (let star = 2; star <= 5; star++) await tap('升星', popUp);
  expect(role.dresses[203]).toBe(5);
  expect(texts(popUp)).not.toContain('升星');
  expect([popUp.box2.findChild('maxImg').visible, popUp.box2.findChild('atxt1').x]).toEqual([true, 286]);
});

test('a first star that is bought later, where no activation was, asks nothing', async () => {
  const { screen, role } = await openDrawer(role => role.give(fineVouchers(21)));
  await tap('星河床', screen.itemList);
  await tap('激活', screen.itemList);
  await tap('激活', await see(PanelPrimpPopView));
  await tap((await see(PanelPrimpPopView)).btnReturn);
  await pass(60);
  await tap('升星', screen.itemList);
  await tap('升星', await see(PanelPrimpPopView));
  expect(role.dresses[203]).toBe(1);
});

test('taps buy one star at a time, also after a refusal', async () => {
  const { screen, door, role } = await openDrawer(role => role.give(vouchers(30)));
  await tap('升星', screen.itemList);
  const popUp = await see(PanelPrimpPopView);
  role.dresses[201] = 5;
  await tap('升星', popUp);
  await see('条件未达成');
  role.dresses[201] = 2;
  door.delay = 1000;
  await tap('升星', popUp);
  await tap('升星', popUp);
  await pass(3);
  expect(role.dresses[201]).toBe(3);
});

test('the late answer for one dress leaves the pop-up of another alone', async () => {
  const { screen, door, role } = await openDrawer(role => role.give(vouchers(20), fineVouchers(9)));
  await tap('樱花阁楼', screen.itemList);
  await tap('激活', screen.itemList);
  door.delay = 3000;
  await tap('激活', await see(PanelPrimpPopView));
  await tap((await see(PanelPrimpPopView)).btnReturn);
  await tap('星河床', screen.itemList);
  await tap('激活', screen.itemList);
  await pass(7);
  expect(role.dresses[204]).toBe(0);
  expect(texts(await see(PanelPrimpPopView))).toEqual(expect.arrayContaining(['星河床', '激活']));
});

test('the showroom keeps its two lists together, and tells gains in percent', async () => {
  const { screen, role } = await openDrawer(role => {
    role.dresses[205] = 1;
    role.usedDresses[1] = 205;
    role.give(vouchers(4));
  });
  await tap(screen.attrBtn);
  const totals = await see(PanelAllAttr);
  expect([totals.attrView.children.length, totals.bgImg.height]).toEqual([8, 526]);
  views().closeAllPopViews();

  screen.onPrimpList(DressType.bed);
  const list = await see(PanelPrimpList);
  expect(texts(list.eff4)).toEqual(['魅力', '  2%', '+1%']);
  await touch(list.little_btn_next);
  await touch(list.little_btn_last);
  await until(() => list.list.firstIndex === 1);
  expect([list.nameTxt.text, list.skinList.selectIndex]).toEqual(['猫咪软窝', 5]);
  await tap(list.btn_activate);
  expect(role.usedDresses[1]).toBe(206);
  expect(list.selectImg.visible).toBe(true);
  expect(list.btn_upgrade.disabled).toBe(true);
  await tap('公主床', list);
  await tap(list.primpBtn);
  expect(role.usedDresses[1]).toBe(202);
});

test('a small room that goes back to its dresses while others load shows them', async () => {
  await enterAsSample();
  const room = new RolePrimpInfo(new Box(), 0, 0);
  const beds = [201, 204].map(id => config().GetConfigByIdAync('live_dress', id)?.image);
  room.updatePrimp([0, 201]);
  await until(() => bedIn(room.primpInfo) === beds[0]);
  for (const bed of [204, 201]) room.updatePrimp([0, bed]);
  await pass(1);
  expect(bedIn(room.primpInfo)).toBe(beds[0]);
});
