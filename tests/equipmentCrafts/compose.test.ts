import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import type { BaseView } from '../../src/Core/View/BaseView';
import { type ViewClass, views } from '../../src/Core/View/UIManager';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { EnumViewType } from '../../src/Modules/Equipment/enums';
import { PanelEquipmentFuseNew } from '../../src/Modules/Equipment/View/Compose/PanelEquipmentFuseNew';
import { PanelEquipmentSelect } from '../../src/Modules/Equipment/View/Compose/PanelEquipmentSelect';
import { Popview_NewEquipComposeSelect } from '../../src/Modules/Equipment/View/Compose/Popview_NewEquipComposeSelect';
import { EquipItem } from '../../src/Modules/Equipment/View/EquipItem';
import { PopviewGotNoWearTip } from '../../src/Modules/Equipment/View/PopviewGotNoWearTip';
import { PopviewNotGotTip } from '../../src/Modules/Equipment/View/PopviewNotGotTip';
import { PopviewWearEquipTip } from '../../src/Modules/Equipment/View/PopviewWearEquipTip';
import type { TipCard } from '../../src/Modules/Equipment/View/TipCard';
import { EnumTipBtnType } from '../../src/Modules/Package/enums';
import { enterWith, piece } from '../equipment/fixture';
import { gone, pass, press, see, shown, slip, texts, touch } from '../game';

const orange = (part: number, stage = 1, sex = 1) => piece(part, stage, 4, 0, sex);
const owned = (role: Role) => role.equipment.map(({ cfg_id }) => cfg_id);

/** The types in the slots, the target last. */
const inSlots = (page: PanelEquipmentFuseNew) =>
  shown(page.ItemNode).flatMap(node => (node instanceof EquipItem ? node.CommonItem.typeId : []));

async function composeFromTip(equipId: number) {
  equipment().equipTipEquipVol = equipment().getEquipById(equipId);
  equipment().OnClickEquipTipBtn(EnumTipBtnType.Compose);
  return see(PanelEquipmentFuseNew);
}

async function choose(...labels: string[]) {
  equipment().OpenView(EnumViewType.EquipCompose);
  const page = await see(PanelEquipmentFuseNew);
  await touch(page.ItemNode.children[5]);
  const choice = await see(Popview_NewEquipComposeSelect);
  for (const label of [...labels, '确定']) await touch(label, choice);
  return page;
}

async function openList(page: PanelEquipmentFuseNew) {
  await touch(page.ItemNode.children[0]);
  const list = await see(PanelEquipmentSelect);
  await pass(1);
  return list;
}

test('from a tip to a red piece, and from its tip to the next star', async () => {
  const { role } = await enterWith({ spare: [orange(1), orange(2), orange(3), piece(4), piece(5), orange(6, 2)] });
  const page = await composeFromTip(2);
  expect(inSlots(page)).toEqual([orange(2), piece(2)]);
  expect(page.BtnCompose.disabled).toBe(true);
  for (const label of ['自动放入', '合成']) await touch(label, page);
  await see('合成成功');
  expect(owned(role)).toEqual([piece(4), piece(5), orange(6, 2), piece(2)]);
  expect(inSlots(page)).toEqual([piece(2)]);

  await touch(/^穿戴\(/);
  await composeFromTip(role.lastEquipment);
  for (const label of ['自动放入', '合成']) await touch(label, page);
  await pass(1);
  expect(owned(role)).toEqual([orange(6, 2), piece(2, 1, 5, 2)]);
  expect(role.total('equipComposed')).toBe(2);
});

test('only the worn piece of the target part can serve, by hand, and the new one takes its place', async () => {
  const misfits = [orange(3, 2), orange(3, 1, 2), piece(3), piece(7)];
  await enterWith({ worn: [orange(1), orange(2)], spare: [orange(3), orange(4), ...misfits] });
  const page = await choose('一星男装', '1阶', '麦克风');
  await touch('自动放入');
  expect(inSlots(page).sort()).toEqual([piece(1), orange(3), orange(4)]);
  await touch('自动放入');
  await see('没有合成所需设备');

  const list = await openList(page);
  expect(list.equipmentList.array?.map(({ equipId }) => equipId)).toEqual([2, 1, 101]);
  for (const label of ['入门麦克风', '确定']) await touch(label, list);
  await touch('合成', page);
  await see('合成成功');
  expect(equipment().getCurEquipByPart(1)?.id).toBe(piece(1));
  await pass(1);
  expect(texts().join()).not.toContain('穿戴(');
});

test('自动放入 leaves what can still be sold, and the page says that the rest binds what it becomes', async () => {
  const { role } = await enterWith({ spare: [1, 2, 3, 4, 5, 6].map(part => orange(part)), bound: [1, 3, 5] });
  const page = await composeFromTip(1);
  await touch('自动放入');
  expect(inSlots(page).sort()).toEqual([piece(1), orange(1), orange(3), orange(5)].sort());
  await see('合成后绑定', page);
  await touch('合成', page);
  await see('合成成功');
  expect(role.equipment.find(({ cfg_id }) => cfg_id === piece(1))?.bind).toBe(true);
  await composeFromTip(2);
  expect(texts(page)).not.toContain('合成后绑定');
});

test('what the slots show is what is spent, also after the list was merely closed', async () => {
  const { role } = await enterWith({ spare: [1, 2, 3, 4].map(part => orange(part)) });
  const page = await composeFromTip(1);
  const list = await openList(page);
  for (const name of ['入门声卡', '入门补光灯', '入门摄像头']) await touch(name, list);
  await see('最多选择3项');
  for (const name of ['入门麦克风', '入门摄像头']) await touch(name, list);
  await touch(list.btn_close);
  await gone(PanelEquipmentSelect);
  expect(inSlots(page)).toEqual([orange(2), orange(3), orange(4), piece(1)]);
  await touch('合成', page);
  await see('合成成功');
  expect(owned(role)).toEqual([orange(1), piece(1)]);
});

test('自动放入 leaves the best for each other part while there are spares, be it a second one of the same', async () => {
  const better = [1, 2, 5, 6].map(part => orange(part, 2));
  const { role } = await enterWith({
    worn: [...[1, 2, 3, 5, 6].map(part => piece(part, 1, 2, 0)), orange(4, 2)],
    spare: [...better, orange(3, 2), orange(3, 2), orange(4, 2), orange(1, 2)],
    bound: [1, 2, 3, 4],
  });
  const page = await composeFromTip(5);
  for (const label of ['自动放入', '合成']) await touch(label, page);
  await see('合成成功');
  expect(owned(role)).toEqual(expect.arrayContaining(better));
});

test('a material that is gone is refused without a success, and frees its slot like one that is put on', async () => {
  const { role } = await enterWith({ spare: [1, 2, 3].map(part => orange(part)) });
  const page = await composeFromTip(1);
  await touch('自动放入');
  role.equipment.pop();
  await touch('合成', page);
  await see('材料不足');
  expect(inSlots(page)).toEqual([]);
  expect(page.cheer.isPlaying).toBe(false);
  expect(role.equipment).toHaveLength(2);

  await composeFromTip(1);
  await touch('自动放入');
  role.push('m_equip_list_toc', { succ: true, list: role.equipment });
  await pass(1);
  expect(inSlots(page)).toEqual([orange(1), orange(2), piece(1)]);
  expect(page.BtnCompose.disabled).toBe(true);
  getInstance(EquipmentModel).equipWearTos(2);
  await pass(1);
  expect(inSlots(page)).toEqual([orange(1), piece(1)]);
});

test('a late answer leaves the next target alone', async () => {
  const { door } = await enterWith({ spare: [orange(1), orange(2), orange(3), piece(4)] });
  const page = await composeFromTip(1);
  await touch('自动放入');
  door.delay = 500;
  await touch('合成', page);
  await composeFromTip(4);
  await see('合成成功');
  expect(inSlots(page)).toEqual([piece(4), piece(4, 1, 5, 2)]);
});

test('a late answer sets no target on a page that was opened anew', async () => {
  const { door } = await enterWith({ spare: [orange(1), orange(2), orange(3)] });
  await composeFromTip(1);
  await touch('自动放入');
  door.delay = 1000;
  await touch('合成');
  for (const type of [EnumViewType.Equip, EnumViewType.EquipCompose]) {
    equipment().OpenView(type);
    await pass(0.3);
  }
  await see('合成成功');
  expect(inSlots(await see(PanelEquipmentFuseNew))).toEqual([]);
});

test('a long press opens the tip and no list, and ends with its page', async () => {
  await enterWith({ spare: [orange(1)] });
  const page = await composeFromTip(1);
  await pass(1);
  let lift = press(page.ItemNode.children[0]);
  const tip = await see(PopviewGotNoWearTip);
  tip.close();
  lift();
  await pass(1);
  expect(texts()).not.toContain('选择材料');

  lift = press(page.ItemNode.children[0]);
  page.close();
  await pass(1);
  lift();
  expect(equipment().equipTipView).toBeNull();
  expect(PanelEquipmentFuseNew.EquipID).toBeNull();
});

test('a long press tells of the piece in its slot, with the buttons that fit', async () => {
  await enterWith({ worn: [orange(1)], spare: [orange(2), orange(3)] });
  const page = await composeFromTip(101);
  await touch('自动放入', page);
  const tipOf = async (slot: number, kind: ViewClass<BaseView & { card: TipCard }>) => {
    const lift = press(page.ItemNode.children[slot]);
    const { card } = await see(kind);
    const { curEquipItem, buttons } = card;
    const isNamed = equipment().equipTipEquipVol === curEquipItem;
    equipment().equipTipView?.close();
    lift();
    return [curEquipItem.id, isNamed, buttons?.showBtns.map(({ cfgTipBtns }) => cfgTipBtns.name).join()];
  };
  expect(await tipOf(0, PopviewWearEquipTip)).toEqual([orange(1), true, '更换,获取']);
  expect(await tipOf(1, PopviewGotNoWearTip)).toEqual([expect.any(Number), true, '穿戴,回收,合成,出售,获取']);
  expect(await tipOf(5, PopviewNotGotTip)).toEqual([piece(1), true, undefined]);
});

test('合成 asks for a target where there is none, but not while what it makes is still to come', async () => {
  const { door } = await enterWith({ worn: [orange(4)], spare: [orange(1), orange(2), orange(3)], spray: 1000 });
  equipment().OpenView(EnumViewType.Maintain);
  door.delay = 800;
  await touch('全部保养');
  await touch('设备合成');
  const page = await see(PanelEquipmentFuseNew);
  await touch('合成', page);
  const choice = await see(Popview_NewEquipComposeSelect);
  await pass(2);
  for (const label of ['一星男装', '1阶', '麦克风', '确定']) await touch(label, choice);
  await touch('自动放入', page);
  await touch('合成', page);
  await pass(0.7);
  await touch(page.BtnCompose);
  await see('合成成功');
  expect(views().popViewList).toEqual([]);
});

test('a tap that is one too many on the core chooses no target', async () => {
  await enterWith({ level: 25 });
  equipment().OpenView(EnumViewType.EquipCompose);
  await touch((await see(PanelEquipmentFuseNew)).ItemNode.children[5]);
  await slip(700);
  const choice = await see(Popview_NewEquipComposeSelect);
  await touch('1阶', choice);
  expect(shown(choice.CondPart).filter(node => node instanceof EquipItem)).toEqual([]);
});

test('the next stage shows, but opens with its level', async () => {
  await enterWith({ level: 25 });
  const page = await choose('二星女装', '3阶', '耳机');
  await see('该等阶装备合成需要40级开启');
  const choice = await see(Popview_NewEquipComposeSelect);
  for (const label of ['2阶', '确定']) await touch(label, choice);
  expect(inSlots(page)).toEqual([piece(5, 2, 5, 2, 2)]);
  expect([page.recipe.text, page.tally.text]).toEqual(['放入2阶红色1星设备', '0/4']);
});
