import { expect, test } from 'vitest';
import { views } from '../../src/Core/View/UIManager';
import { feedHunt, finds, openHunt, showFinds } from '../../src/dev/huntTreasureSteps';
import { GoodsColor, GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { AwardType, EnumHuntType, EnumItemFx } from '../../src/Modules/HuntTreasure/enums';
import { type HuntTreasureManager, hunts } from '../../src/Modules/HuntTreasure/HuntTreasureManager';
import { Panel_HuntEquip, Panel_HuntPrivate, Panel_HuntSuper } from '../../src/Modules/HuntTreasure/View/HuntPage';
import { Panel_huntTreasure } from '../../src/Modules/HuntTreasure/View/Panel_huntTreasure';
import { PopView_Award } from '../../src/Modules/HuntTreasure/View/PopView_Award';
import { Popview_InteShop } from '../../src/Modules/HuntTreasure/View/Popview_InteShop';
import { heldOf } from '../../src/Modules/Package/heldOf';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { gone, pass, see, shown, texts, touch, touchIcon, until } from '../game';

const { Equip, HuntPrivate, HuntSuper } = EnumHuntType;
const pages = () =>
  shown()
    .filter(node => 'NodeItems' in node)
    .map(page => page.constructor);

test('the player looks into the vault and spends points; hunting itself is closed', async () => {
  const { role } = await enterAsSample();
  const page = await openHunt();
  expect(texts(page)).toEqual(
    expect.arrayContaining(['钻石宝箱', '购买1万金币', '购买1万金币x10', '送寻宝10次', '1200']),
  );
  await touch(page.ClickMask);
  await see('功能暂未开放');
  role.give([10, 1090001, 4]);
  await see('7', page.ItemKey);
  await see(/^消耗1个.+可以免费参与1次设备寻宝$/, page.ItemKey);

  await touch('积分商店');
  const shop = await see(Popview_InteShop);
  const list = shop.ListItems;
  await see('精炼石', shop);
  list.scrollTo(4);
  await pass(0.5);
  const buttonOf = (price: number) => list.getCell(list.array.findIndex(entry => entry.price === price))!.Btn;
  const [scrolled, held] = [list.scrollBar?.value, heldOf(1071002)];
  expect(buttonOf(2000).disabled).toBe(true);
  await touch(buttonOf(150));
  await see('购买成功');
  expect([shop.TxtInteg.text, page.TxtIntegration.text]).toEqual(['1050', '1050']);
  expect([list.scrollBar?.value, heldOf(1071002)]).toEqual([scrolled, held + 1]);

  role.pay([GoodsType.Score, 901]);
  await until(() => buttonOf(150).disabled);
  expect(buttonOf(120).disabled).toBe(false);
});

test('pages that are switched while they load never lie on each other, and none outlives its screen', async () => {
  const { role } = await enterAsSample();
  await touchIcon(icons.Icon_HuntTreasure);
  const shell = await see(Panel_huntTreasure);
  for (const tab of [1, 2, 1, 0, 2]) shell.OnClickHuntType(tab);
  await pass(2);
  expect(pages()).toEqual([Panel_HuntSuper]);

  shell.OnClickHuntType(1);
  shell.close();
  views().CleanData();
  role.give([GoodsType.Score, 5], [10, 1090002, 1]);
  await pass(2);
  expect([pages(), hunts().view]).toEqual([[], null]);
});

test('the selector of a link chooses the page, or leads on to the shop', async () => {
  await enterAsSample();
  const cases: [Parameters<HuntTreasureManager['OpenHuntView']>[0], unknown, boolean][] = [
    [[1000], Panel_HuntEquip, true],
    [5000, Panel_HuntEquip, true],
    [[1], Panel_HuntPrivate, false],
    [[], Panel_HuntEquip, false],
    [0.5, Panel_HuntPrivate, false],
    [3, Panel_HuntEquip, false],
    [[1, 1000], Panel_HuntEquip, false],
  ];
  for (const [selector, page, hasShop] of cases) {
    hunts().OpenHuntView(selector);
    await see(Panel_huntTreasure);
    await pass(1);
    const shop = views().getView(Popview_InteShop);
    expect({ selector, pages: pages(), hasShop: !!shop }).toEqual({ selector, pages: [page], hasShop });
    shop?.close();
  }

  hunts().view?.close();
  hunts().OpenHuntView(1000);
  await pass(1);
  await touch((await see(Popview_InteShop)).BtnClose);
  expect(pages()).toEqual([Panel_HuntEquip]);
});

test('who leaves while the page of the points shop loads meets no shop, then or at the next visit', async () => {
  await enterAsSample();
  const shops = () => views().getView(Popview_InteShop);
  hunts().OpenHuntView(1000);
  const shell = await see(Panel_huntTreasure);
  expect(pages()).toEqual([]);
  shell.close();
  await pass(2);
  expect(shops()).toBeNull();
  hunts().OpenHuntView();
  await see(Panel_HuntEquip);
  await pass(1);
  expect(shops()).toBeNull();
});

test('the vaults open with the level', async () => {
  await enterAsNewcomer();
  hunts().OpenHuntView(1);
  const shell = await see(Panel_huntTreasure);
  expect([pages(), shell.TxtLocked.visible]).toEqual([[], true]);
  await touch(shell.BtnClose);

  Global.level = hunts().huntBtns.get(Equip)!.showLv;
  hunts().OpenHuntView(1);
  await see(Panel_HuntEquip);
  expect([hunts().huntType, texts(shell.ListViewType)]).toEqual([Equip, ['设备寻宝']]);

  await touch(shell.BtnClose);
  Global.level = hunts().huntBtns.get(HuntPrivate)!.showLv;
  hunts().OpenHuntView(1);
  await see(Panel_HuntPrivate);
});

test.each([
  // Hunts made; the text and the part of the bar for the minimum award; the text of the limited one.
  [Equip, 10, '0次后必得', 1, '再购买90次必得'],
  [Equip, 15, '15次后必得', 0.25, '再购买85次必得'],
  [Equip, 100, '保底奖励已全部送出', 1, '可领取'],
  [HuntPrivate, 50, '50次后必得', 0, '再购买50次必得'],
  [HuntSuper, 73, '27次后必得', 0.46, '再购买27次必得'],
])('hunt %i after %i times', async (type, times, minimum, part, limited) => {
  await enterAsSample();
  const page = await openHunt(type);
  feedHunt(type, { times });
  expect(texts(page)).toEqual(expect.arrayContaining([minimum, limited]));
  expect(page.NodeMinAward.findChild('Slider/ProgressFront').width).toBeCloseTo(206 * part);
  expect(hunts().CanGetLimitAward()).toBe(limited === '可领取');
});

test('a page follows the record of its own hunt', async () => {
  await enterAsSample();
  const page = await openHunt(HuntPrivate);
  feedHunt(HuntSuper, { free: true });
  expect([page.ClickMask.visible, hunts().CheckRedPoint()]).toEqual([true, false]);

  const entry = (id: number) => ({ time: 1767240000, name: '<b>小雨', awards: { id } });
  feedHunt(HuntPrivate, { free: true, times: 100, state: true, world_his: [entry(1032011), entry(404)] });
  await pass(0.1);
  expect([page.ClickMask.visible, hunts().CheckRedPoint()]).toEqual([false, true]);
  expect(texts(page)).toEqual(expect.arrayContaining(['免费', '200', '已领取']));
  expect(texts(page.ListAwardRecord)[0]).toMatch(/^2026-01-01\s12:00:00\s<b>小雨\s获得了\s星空灯$/);
  await touch('我的记录');
  await see(new RegExp(Global.role_name), page.ListAwardRecord);
  expect([1032011, 404].map(id => [hunts().GetItemFxType(id), hunts().GetItemBg(id)])).toEqual([
    [EnumItemFx.FxA, GoodsColor.Red],
    [EnumItemFx.None, GoodsColor.Purple],
  ]);
});

test('the award pop-up fits its prizes, and shows the special ones before it closes', async () => {
  await enterAsSample();
  const gold = CommonItem.getAwards([[GoodsType.Gold, 10_000]]);
  const popup = await showFinds(Equip, []);
  const cells = () => popup.RootItem.children.filter(cell => cell.visible);
  const cases = [
    [AwardType.Hunt, 50, 940, ['再购买50次', '450', '50.0万', '九折']],
    [AwardType.Hunt, 49, 940, ['再购买10次', '100', '10.0万']],
    [AwardType.Hunt, 10, 403, ['再购买10次', '100', '10.0万']],
    [AwardType.Special, 11, 940, []],
    [AwardType.Special, 10, 403, []],
    [AwardType.Hunt, 1, 298, ['再购买1次', '10', '1.0万']],
  ] as const;
  for (const [type, count, height, words] of cases) {
    popup.UpdateAwards([...gold, ...finds(Equip, count)], type, Equip);
    expect(cells()).toHaveLength(count);
    expect(popup.ImgItemBg.height).toBe(height);
    expect(popup.BtnRight.visible).toBe(words.length > 0);
    expect(texts(popup)).toEqual(expect.arrayContaining([...words]));
    expect(texts(popup).includes('九折')).toBe(count === 50);
  }
  await pass(0.4);
  expect(cells()[0].scaleX).toBeGreaterThan(1.2);

  hunts()._awardDates.set(Equip, finds(Equip, 2));
  await touch('确定');
  await pass(1);
  expect(cells()).toHaveLength(2);
  expect(cells()[0].scaleX).toBe(0.8);
  expect(popup.BtnLeft.x).toBe(235);
  await touch('确定');
  await gone(PopView_Award);
});
