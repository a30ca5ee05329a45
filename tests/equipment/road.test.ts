import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { row } from '../../server/tables';
import { openBag, openMall, takeAwards, touchPrice, useItem } from '../../src/dev/packageSteps';
import type { Sprite } from '../../src/engine';
import { CardRecycleView } from '../../src/Modules/CardRecycle/View/CardRecycleView';
import { EquipmentRecycleView } from '../../src/Modules/CardRecycle/View/EquipmentRecycleView';
import { RecycleSuccessView } from '../../src/Modules/CardRecycle/View/RecycleSuccessView';
import { GoodsColor } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { DustShopView } from '../../src/Modules/Dust/View/DustShopView';
import { ShopBuyView } from '../../src/Modules/Dust/View/ShopBuyView';
import { PanelEquipmentFuseNew } from '../../src/Modules/Equipment/View/Compose/PanelEquipmentFuseNew';
import { Popview_NewEquipComposeSelect } from '../../src/Modules/Equipment/View/Compose/Popview_NewEquipComposeSelect';
import { Panel_EquipForge } from '../../src/Modules/Equipment/View/Panel_EquipForge';
import { Panel_EquipmentFresh } from '../../src/Modules/Equipment/View/Panel_EquipmentFresh';
import { Panel_NewEquipmentRefine } from '../../src/Modules/Equipment/View/Panel_NewEquipmentRefine';
import { Panel_NewGemstone } from '../../src/Modules/Equipment/View/Panel_NewGemstone';
import { PanelEquipmentFilter } from '../../src/Modules/Equipment/View/PanelEquipmentFilter';
import { Popview_GemstoneLvUp } from '../../src/Modules/Equipment/View/Popview_GemstoneLvUp';
import { growth } from '../../src/Modules/GrowSys/GrowSysManager';
import { FightPointView } from '../../src/Modules/GrowSys/View/FightPointView';
import { BatchUseView } from '../../src/Modules/Package/View/BatchUseView';
import { ChooseAwardView } from '../../src/Modules/Package/View/ChooseAwardView';
import { enterAsSample } from '../entry';
import { gone, pass, see, touch, touchIcon } from '../game';

const [bottle, course, milkTea] = [1001006, 1002402, 1051002].map(id => [10, id]);
const soundCard = '2/Click';

async function tap(...targets: (Sprite | string | RegExp)[]) {
  for (const target of targets) {
    await touch(target);
    await pass(1);
  }
}

/** By how much a number has changed after these steps. */
async function change(of: () => number, steps: () => Promise<unknown>) {
  const before = of();
  await steps();
  await pass(1);
  return of() - before;
}

async function useBatch() {
  await useItem('经验奶茶');
  const batch = await see(BatchUseView);
  batch.ipt_num.type('40000');
  await tap(batch.btn_sub, batch.btn_ok);
}

async function chooseCourses() {
  await useItem('自选礼包');
  const gift = await see(ChooseAwardView);
  await touch('名师课程', gift);
  await touch(gift.btnUse);
  await takeAwards();
}

async function unpack(role: Role) {
  const bag = await openBag('礼物');
  await useItem('新人礼包');
  await takeAwards();
  await gone('新人礼包');
  await touch('道具', bag.tabBar);
  expect(await change(() => role.count(milkTea), useBatch)).toBe(-7);
  await touch('礼物', bag.tabBar);
  expect(await change(() => role.count(course), chooseCourses)).toBe(3);
  await tap(bag.btn_return);
}

async function shop(role: Role) {
  const mall = await openMall('绑钻商店');
  async function buy(name: string) {
    const place = mall.itemList.array.findIndex(({ type_id }) => row('goods', type_id)?.name === name);
    mall.itemList.scrollTo(place);
    await touchPrice(name, mall);
    await touch('购买', await see(ShopBuyView));
    await gone(ShopBuyView);
    await pass(0.5);
  }
  const bottles = role.count(bottle);
  await buy('体力瓶');
  expect(role.count(bottle)).toBe(bottles + 1);
  await tap('设备商店');
  for (const name of ['专业麦克风', '精炼石', '洗炼剂', '套装图纸']) await buy(name);
  await tap(mall.btn_return);
}

async function wear() {
  await tap('麦克风', '更换');
  await touch('穿戴', (await see(PanelEquipmentFilter)).equipmentList.$cells[0]);
  await see(FightPointView);
}

const maintain = () => tap('设备保养', '全部保养');

async function setChip() {
  await tap('芯片');
  const board = await see(Panel_NewGemstone);
  const socket = board.GemstoneSlots.children[0].findChild('Bg');
  await tap(socket, '镶嵌', socket, '立即升级');
  await tap((await see(Popview_GemstoneLvUp)).BtnClose);
  await see('2级魅力芯片', board);
}

async function refine() {
  await tap('设备精炼');
  await tap((await see(Panel_NewEquipmentRefine)).btnRefine);
}

async function compose() {
  await tap('设备合成');
  await touch((await see(PanelEquipmentFuseNew)).ItemNode.children[5]);
  const choice = await see(Popview_NewEquipComposeSelect);
  for (const label of ['一星男装', '1阶', '声卡', '确定']) await touch(label, choice);
  await tap('自动放入', '合成', /^穿戴\(/);
}

async function refresh(role: Role) {
  const values = () => role.parts[1].fresh?.vals ?? [];
  await tap('设备洗炼');
  const lab = await see(Panel_EquipmentFresh);
  await tap(lab.EquipSlots.findChild(soundCard), '洗炼');
  const [locked, free] = values();
  await tap(lab.NodeAttrs.findChild('attrBox1/attrLock'), '洗炼');
  expect(values()[0]).toBe(locked);
  expect(values()[1]).not.toBe(free);
}

async function forge() {
  await tap('设备套装');
  await tap((await see(Panel_EquipForge)).EquipSlots.findChild(soundCard), '打造');
}

async function recycleEquipment(role: Role) {
  const spares = () => role.equipment.filter(({ pos_id }) => !pos_id).map(({ cfg_id }) => row('equip', cfg_id)?.color);
  await tap('设备', '回收', '紫色及以下', '金色及以下');
  const mill = await see(EquipmentRecycleView);
  expect(
    await change(
      () => role.attr.assets,
      () => touch(mill.btnRecycle),
    ),
  ).toBeGreaterThan(0);
  await takeAwards();
  expect(spares()).not.toContain(GoodsColor.Blue);
  await tap(mill.btn_close);
}

async function spendDust(role: Role) {
  const { score } = role.attr;
  await touchIcon(icons.Icon_Recycle);
  await tap('R', (await see(CardRecycleView)).btnRecycle);
  await tap((await see(RecycleSuccessView)).btn_confirm, '商店');
  const shelves = await see(DustShopView);
  await see(String(score + 12), shelves);
  await tap(shelves.itemList.cells[0].findChild('BtnBuy'));
  expect([role.attr.score, shelves.textDust.text]).toEqual([score - 3, String(score - 3)]);
}

test('a player unpacks, shops, works at every bench, recycles the rest and spends the dust', async () => {
  const { role } = await enterAsSample();
  await unpack(role);
  await shop(role);

  await touchIcon(icons.Icon_EquipMain);
  for (const improve of [wear, maintain, setChip, refine, compose, refresh, forge]) {
    expect(
      await change(
        () => role.power,
        () => improve(role),
      ),
      improve.name,
    ).toBeGreaterThan(0);
    expect(growth().fightPoint).toBe(role.power);
  }
  await recycleEquipment(role);
  await touchIcon(icons.Icon_SceneChange);
  await spendDust(role);
});
