import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { getInstance, middleOf } from '../../src/Common';
import type { Sprite } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { EnumViewType } from '../../src/Modules/Equipment/enums';
import { MsgUI_TotleAttr } from '../../src/Modules/Equipment/View/MsgUI_TotleAttr';
import { Panel_NewEquipMaintain } from '../../src/Modules/Equipment/View/Panel_NewEquipMaintain';
import { Panel_NewEquipmentRefine } from '../../src/Modules/Equipment/View/Panel_NewEquipmentRefine';
import { Panel_NewGemstone } from '../../src/Modules/Equipment/View/Panel_NewGemstone';
import { Popview_GemstoneLvUp } from '../../src/Modules/Equipment/View/Popview_GemstoneLvUp';
import { Popview_SelectGemstone } from '../../src/Modules/Equipment/View/Popview_SelectGemstone';
import { PopviewWearEquipTip } from '../../src/Modules/Equipment/View/PopviewWearEquipTip';
import { growth } from '../../src/Modules/GrowSys/GrowSysManager';
import { FightPointView } from '../../src/Modules/GrowSys/View/FightPointView';
import { GoodsFromTip } from '../../src/Modules/Package/View/GoodsFromTip';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { enterAsSample } from '../entry';
import { buy } from '../equipment/fixture';
import { answerAlert, gone, pass, see, slip, texts, touch, touchIcon, touchOutside } from '../game';

const charm = (level: number) => 2400100 + level;
const stones = [10, 1002501];

const wearOnly = (role: Role, ...parts: number[]) => {
  role.equipment = role.equipment.filter(({ pos_id }) => parts.includes(pos_id));
};

async function open<T extends Sprite>(type: EnumViewType, page: new () => T, prepare?: (role: Role) => void) {
  const visit = await enterAsSample(prepare);
  equipment().OpenView(type);
  const view = await see(page);
  await pass(0.2);
  return { ...visit, page: view };
}

const tapSocket = (page: Panel_NewGemstone, slot: number) =>
  touch(page.GemstoneSlots.children[slot - 1].findChild('Bg'));

async function openLevelUp(level: number, spares: number) {
  const visit = await open(EnumViewType.Gemstone, Panel_NewGemstone, role => {
    role.goods = [];
    role.attr.diamond = 9000;
    role.parts[0].holes = [{ hole_id: 1, gem_id: charm(level) }];
    if (spares) role.give([10, charm(1), spares]);
  });
  await tapSocket(visit.page, 1);
  const popup = await see(Popview_GemstoneLvUp);
  await pass(0.5);
  return { ...visit, popup, chip: () => visit.role.parts[0].holes?.[0].gem_id };
}

test('the tip that a chip is set and the rise of the power keep clear of each other', async () => {
  const { page } = await open(EnumViewType.Gemstone, Panel_NewGemstone, role => {
    role.parts[0].holes = [];
    role.give([10, charm(1), 1]);
  });
  await tapSocket(page, 1);
  await touch('镶嵌');
  const tip = (await see('镶嵌成功')).parent;
  const rise = await see(FightPointView);
  const number = rise.txt_fightPoint.parent;
  const overlaps: number[] = [];
  for (let t = 0; t < 2500; t += 33) {
    const gap = Math.abs(middleOf(tip).y - middleOf(number).y);
    if (tip.visible && Tips.TipGo?.visible && !rise.destroyed && gap < (64 + 120) / 2) overlaps.push(t);
    await pass(0.033);
  }
  expect(overlaps).toEqual([]);
});

test('a player maintains all parts, sets and raises a chip, refines, and sees the totals', async () => {
  const { role } = await enterAsSample();
  const { power } = role;
  await touchIcon(icons.Icon_EquipMain);
  await touch('设备保养');
  const workshop = await see(Panel_NewEquipMaintain);
  await see('共消耗8800', workshop);
  await touch('全部保养');
  await see('4.12万/1200', workshop);
  expect(texts(workshop.EquipSlots).filter(text => text === '+11')).toHaveLength(8);

  await touch('芯片');
  const board = await see(Panel_NewGemstone);
  await tapSocket(board, 1);
  await touch('镶嵌');
  await gone(Popview_SelectGemstone);
  await tapSocket(board, 1);
  await touch('立即升级');
  await see('3级魅力芯片');
  await touch((await see(Popview_GemstoneLvUp)).BtnClose);
  await see('2级魅力芯片', board);
  expect(role.count([10, charm(1)])).toBe(6);

  await touch('设备精炼');
  const refinery = await see(Panel_NewEquipmentRefine);
  await touch(refinery.btnRefine);
  await see('2级', refinery.SelectEquip);
  expect(growth().fightPoint).toBe(power + 800 + 100 + 600);

  equipment().OpenView(EnumViewType.Equip);
  await touch('保养加成');
  expect(texts(await see(MsgUI_TotleAttr))).toEqual(
    expect.arrayContaining(['当前全身设备累计保养: 88', '全身设备累计保养: 60', '下阶段全身设备累计保养: 120']),
  );
  await touchOutside();
  await gone(MsgUI_TotleAttr);
});

test('maintaining starts on the first worn part, and says why a part cannot rise', async () => {
  const { page, role } = await open(EnumViewType.Maintain, Panel_NewEquipMaintain, role => {
    wearOnly(role, 2, 5);
    role.parts[4].strong = 40;
    role.attr.assets = 1099;
  });
  expect(page.TxtPartName.text).toBe('声卡');
  await touch(page.EquipSlots.findChild('1/Click'));
  await see('未穿戴设备的部位不可保养');
  await touch(page.BtnMaintain);
  await answerAlert(/保养喷剂不足/, '取消');
  await touch(page.BtnMaintainAll);
  await see('保养达到当期等级上限');
  await touch(page.EquipSlots.findChild('5/Click'));
  await touch(page.BtnMaintain);
  await see('保养等级不能超过角色等级');
  expect(role.total('maintained')).toBe(0);
});

test('on a slow line nothing is paid at the price from before all parts rose', async () => {
  const { page, role, door } = await open(EnumViewType.Maintain, Panel_NewEquipMaintain);
  door.delay = 400;
  await touch(page.BtnMaintainAll);
  await touch(page.BtnMaintain);
  await pass(2);
  expect(role.attr.assets).toBe(50_000 - 8800);
  await touch(page.BtnMaintain);
  await see('4.12万/1300', page);
  await touch(page.BtnMaintain);
  await pass(2);
  expect(role.attr.assets).toBe(50_000 - 8800 - 1200 - 1300);
});

test('a double tap raises all parts once', async () => {
  const { page, role } = await open(EnumViewType.Maintain, Panel_NewEquipMaintain);
  await touch(page.BtnMaintainAll);
  await slip();
  await pass(1);
  expect(role.attr.assets).toBe(50_000 - 8800);
});

test('a new level of the player lets all parts rise, at the price that is written', async () => {
  const { role, page } = await open(EnumViewType.Maintain, Panel_NewEquipMaintain, role => {
    for (const part of role.parts) part.strong = role.base.level;
  });
  expect(page.TxtAllCost.text).toBe('');
  role.addExp(80_000);
  await see('共消耗3.28万', page);
});

test('the highest level there is stands as the cap, however far the player has come', async () => {
  const { page } = await open(EnumViewType.Maintain, Panel_NewEquipMaintain, role => {
    role.base.level = 70;
    role.parts[0].strong = 60;
  });
  expect(page.TxtAllMaxMaintain.text).toBe('60/60');
});

test('a refused maintenance shows no success, and the next reply is not mistaken for it', async () => {
  const { page, role } = await open(EnumViewType.Maintain, Panel_NewEquipMaintain);
  role.attr.assets = 0;
  await touch(page.BtnMaintain);
  await see('保养喷剂不足');
  expect(page.NodeFx.children).toHaveLength(0);
  role.attr.assets = 50_000;
  await touch(page.BtnMaintainAll);
  await pass(0.2);
  expect(page.NodeFx.children).toHaveLength(8);
});

test.each([
  { spares: 6, button: ['立即升级'], paid: 0 },
  { spares: 5, button: ['20', '升级'], paid: 20 },
])('with $spares lower chips the price shown is the price paid', async ({ spares, button, paid }) => {
  const { popup, role, chip } = await openLevelUp(2, spares);
  expect([...new Set(texts(popup.BtnStageUp))]).toEqual(button);
  await touch(popup.BtnStageUp);
  await see('360', popup);
  expect([chip(), role.attr.diamond]).toEqual([charm(3), 9000 - paid]);
});

test.each([0, 1500])('a double tap raises a chip once, on a line with %i ms of delay', async delay => {
  const { popup, door, chip } = await openLevelUp(3, 0);
  door.delay = delay;
  await touch(popup.BtnStageUp);
  await slip(delay ? 1000 : 150);
  await pass(5);
  expect(chip()).toBe(charm(4));
});

test('who taps on after a level that chips have paid is asked before diamonds do', async () => {
  const { popup, role, chip } = await openLevelUp(1, 2);
  await touch('立即升级', popup);
  await pass(1.5);
  await touch(popup.BtnStageUp);
  await answerAlert(/是否确认用120绑钻/, '取消');
  await pass(1);
  expect([chip(), role.attr.diamond]).toEqual([charm(2), 9000]);
  await touch(popup.BtnStageUp);
  await answerAlert(/是否确认用120绑钻/, '确认');
  await pass(1);
  expect([chip(), role.attr.diamond]).toEqual([charm(3), 8880]);
});

test('a pop-up that is opened anew waits for the reply that the last one has not got', async () => {
  const { popup, page, door, chip } = await openLevelUp(3, 0);
  door.delay = 2000;
  await touch(popup.BtnStageUp);
  await touch(popup.BtnClose);
  await tapSocket(page, 1);
  await touch((await see(Popview_GemstoneLvUp)).BtnStageUp);
  await pass(10);
  expect(chip()).toBe(charm(4));
});

test('a refused chip can be tried again; a dear one is asked about, and the highest closes the pop-up', async () => {
  const { popup, page, role, chip } = await openLevelUp(5, 0);
  const question = '是否确认用3240绑钻进行芯片升级\n(绑钻不足时自动替换钻石消费)';
  role.attr.diamond = 0;
  await touch(popup.BtnStageUp);
  await answerAlert(question, '确认');
  await see('货币不足');
  await pass(0.5);
  role.attr.diamond = 3240;
  await touch(popup.BtnStageUp);
  await answerAlert(question, '确认');
  await gone(Popview_GemstoneLvUp);
  expect(chip()).toBe(charm(6));
  await tapSocket(page, 1);
  await see('芯片已最高级');
});

test('a set chip is replaced by higher ones only, and returns to the bag; a level opens the next socket', async () => {
  const { page, role } = await open(EnumViewType.Gemstone, Panel_NewGemstone, role => {
    wearOnly(role, 2, 5);
    role.parts[1].holes = [{ hole_id: 1, gem_id: charm(2) }];
    role.give([10, charm(3), 1], [10, charm(5), 1]);
  });
  await tapSocket(page, 1);
  const choice = await see(Popview_SelectGemstone);
  expect(choice.ListGemstones.array?.map(([id]) => id)).toEqual([charm(5), charm(3)]);
  await touch('镶嵌');
  await see('3级魅力芯片', page);
  expect(role.count([10, charm(2)])).toBe(1);

  await tapSocket(page, 5);
  await see('槽位未解锁');
  while (role.base.level < 60) role.addExp(5000);
  await gone('60级或\nvip4级开启');
});

test('refining pays once for a double tap, follows a late list of parts, and points to lacking materials', async () => {
  const { page, role } = await open(EnumViewType.EquipRefine, Panel_NewEquipmentRefine);
  const before = role.count(stones);
  await touch(page.btnRefine);
  await slip();
  await pass(1);
  expect([page.nowRefineLevel.text, role.count(stones)]).toEqual(['2', before - 2]);

  role.parts[0].refine = 4;
  getInstance(EquipmentModel).equipMountTos();
  await see('穿戴更高阶的设备可继续精炼');
  expect(page.btnRefine.visible).toBe(false);

  role.pay([...stones, before - 2]);
  await touch(page.EquipSlots.findChild('2/Click'));
  await pass(0.2);
  await touch(page.btnRefine);
  await see('材料不足');
  await touch('设备商店', await see(GoodsFromTip));
  await buy('精炼石');
  await see('10', page.itemList);
});

test('who refines a piece changes it elsewhere: its tip there has no button for that', async () => {
  const { page } = await open(EnumViewType.EquipRefine, Panel_NewEquipmentRefine);
  await touch(page.SelectEquip);
  const tip = await see(PopviewWearEquipTip);
  expect(texts(tip)).toEqual(expect.arrayContaining(['入门麦克风', '获取']));
  expect(texts(tip)).not.toContain('更换');
});

test('a page rests while its screen is closed, and moves again when it is back', async () => {
  const { page } = await open(EnumViewType.EquipRefine, Panel_NewEquipmentRefine);
  expect(page.living.isPlaying).toBe(true);
  equipment().equipView?.close();
  expect(page.living.isPlaying).toBe(false);
  await touchIcon(icons.Icon_EquipMain);
  await see(Panel_NewEquipmentRefine);
  expect(page.living.isPlaying).toBe(true);
});

test('without a chip the way leads to where they are sold, and the socket waits for the one that was bought', async () => {
  const { page } = await open(EnumViewType.Gemstone, Panel_NewGemstone, role => {
    role.goods = [];
  });
  const point = page.GemstoneSlots.children[0].findChild('ImgRedPoint');
  expect(point.visible).toBe(false);
  await tapSocket(page, 1);
  await touch('前往商城');
  const { itemList } = await see(PanelShop);
  await pass(0.3);
  // Eight fit the screen: a swipe is enough to find it.
  expect(itemList.array.findIndex(({ type_id }) => type_id === 2400101)).toBeLessThan(16);
  await buy('1级魅力芯片');
  expect([page.IsActive(), point.visible]).toEqual([true, true]);
});
