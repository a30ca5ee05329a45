import { expect, test, vi } from 'vitest';
import { middleOf } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { openMall, touchPrice } from '../../src/dev/packageSteps';
import type { Sprite } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { UIUtil } from '../../src/Modules/Common/nodes/UIUtil';
import { WishShopView } from '../../src/Modules/ConAndSoulMate/View/WishShopView';
import { shops } from '../../src/Modules/Dust/DustShopManager';
import { purchaseCount } from '../../src/Modules/Dust/purchaseCount';
import { DustShopView } from '../../src/Modules/Dust/View/DustShopView';
import { PanelSecretShop } from '../../src/Modules/Dust/View/PanelSecretShop';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { ShopBuyView } from '../../src/Modules/Dust/View/ShopBuyView';
import { sdk } from '../../src/Modules/GameSDK/SDKManager';
import { p_role_attr, p_shop_goods } from '../../src/Modules/Net/Proto';
import { payments } from '../../src/Modules/Pay/PayManager';
import { tables } from '../../tables';
import { enterAsSample, leave } from '../entry';
import { answerAlert, gone, pass, see, slip, texts, touch, touchIcon } from '../game';

const [bound, gold, diamonds, dust] = [1, 2, 3, 5];
const bottle = [10, 1001006];
const goldCard = 1020011;

const priceOf = (shop: number, goods: number) =>
  tables.shop.find(({ shop_id, id_boy }) => shop_id === shop && id_boy === goods)!.price;

const entry = (fields: Partial<p_shop_goods>) =>
  Object.assign(
    new p_shop_goods(),
    { price_type: gold, price: 1, daily_cnt: -1, weekly_cnt: -1, total_cnt: -1 },
    fields,
  );

test.each<[string, Partial<p_shop_goods>, wanted: number, count: number, reasons: string]>([
  ['all is well', {}, 7, 7, ''],
  ['below one', {}, -9, 1, ''],
  ['more than goes at once', {}, 150, 99, '最多一次'],
  ['the gold ends first', { price: 300 }, 40000, 3, '货币不足'],
  ['diamonds cover what bound ones do not', { price_type: bound, price: 100 }, 2, 2, ''],
  ['both together do not count', { price_type: bound, price: 80 }, 3, 1, '货币不足'],
  ['bound ones never stand in for diamonds', { price_type: diamonds, price: 25 }, 10, 8, '货币不足'],
  ['an unknown currency', { price_type: 28 }, 2, 1, '货币不足'],
  ['a present in an unknown currency', { price_type: 28, price: 0 }, 2, 2, ''],
  ['nothing left today', { daily_cnt: 0, total_cnt: 5 }, 2, 1, '已达今日'],
  [
    'each limit in turn',
    { price: 100, daily_cnt: 9, weekly_cnt: 4, total_cnt: 2 },
    20,
    2,
    '货币不足 已达今日 已达本周 已达购买',
  ],
])('the count of a purchase: %s', (_, fields, wanted, count, reasons) => {
  Global.role_attr = Object.assign(new p_role_attr(), { gold: 1000, diamond: 50, diamond_white: 200 });
  const result = purchaseCount(entry(fields), wanted);
  expect([result.count, result.reasons.map(text => text.slice(0, 4)).join(' ')]).toEqual([count, reasons]);
});

test('a purchase is paid once, however it is typed and tapped, and lowers what is left', async () => {
  const { role, door } = await enterAsSample();
  const price = priceOf(1, goldCard);
  const mall = await openMall('绑钻商店');
  await touchPrice('金币收益卡', mall);
  const dialog = await see(ShopBuyView);
  await touch(dialog.t1);
  dialog.t1.type('abc');
  await touch(dialog.b1);
  await see('最低需购买1个');
  dialog.t1.type('40000');
  expect([dialog.t1.text, dialog.price.text]).toEqual(['3', String(3 * price)]);
  await touch(dialog.b11);
  await touch(dialog.b11);

  door.delay = 1500;
  await touch(dialog.b1);
  await pass(0.8);
  await touch(dialog.b1);
  await gone(ShopBuyView);
  await see('今日可购买2次', mall);
  await pass(4);
  expect([role.count([bound]), role.count([10, goldCard])]).toEqual([500 - price, 1]);
});

test('whoever taps on at 购买 hits the price of nothing else, however the shop is scrolled', async () => {
  await enterAsSample();
  const reach = (button: Sprite) => {
    const { x } = middleOf(button);
    return [x - button.width / 2, x + button.width / 2];
  };
  const mall = await openMall('绑钻商店');
  const prices = mall.itemList.cells.map(cell => reach(UIUtil.get(cell, false).get('btn1')));
  views().popView(WishShopView);
  const wishShop = await see(WishShopView);
  await pass(1);
  prices.push(...wishShop.shopList.cells.map(cell => reach(cell.findChild('btn'))));
  await touch(wishShop.shopList.cells[0].findChild('btn'));
  const { b1 } = await see(ShopBuyView);
  await pass(1);
  const [left, right] = reach(b1);
  expect(prices.length).toBeGreaterThan(8);
  expect(prices.filter(([from, to]) => from < right && to > left)).toEqual([]);
});

test('a purchase that is answered late closes no dialog but its own', async () => {
  const { role, door } = await enterAsSample();
  const owned = role.count(bottle);
  const mall = await openMall('绑钻商店');
  await touchPrice('体力瓶', mall);
  const { b1, b2 } = await see(ShopBuyView);
  door.delay = 1500;
  await touch(b1);
  await touch(b2);
  await gone(ShopBuyView);
  await touchPrice('金币收益卡', mall);
  const other = await see(ShopBuyView);
  await see('购买成功');
  expect([role.count(bottle), other.IsActive()]).toEqual([owned + 1, true]);
});

test('a refused purchase keeps its dialog, and can be tried again', async () => {
  const { role } = await enterAsSample();
  const owned = role.count(bottle);
  await touchPrice('体力瓶', await openMall('绑钻商店'));
  const dialog = await see(ShopBuyView);
  Object.assign(role.attr, { diamond: 0, diamond_white: 0 });
  await touch(dialog.b1);
  await see('货币不足');
  expect([dialog.IsActive(), role.count(bottle)]).toEqual([true, owned]);
  role.give([diamonds, priceOf(1, bottle[1])]);
  await pass(1);
  await touch(dialog.b1);
  await see('购买成功');
  expect([role.count([diamonds]), role.count(bottle)]).toEqual([0, owned + 1]);
});

test('the mall opens at the tab that is asked for, once, and the next role finds no shop of this one', async () => {
  await enterAsSample();
  PanelShop.showPage(2);
  const mall = await see(PanelShop);
  await see('改名卡', mall);
  PanelShop.showPage(3);
  await see('精炼石', mall);
  await touch(mall.btn_return);
  await touchIcon(icons.Icon_Shop);
  await see('60钻石', mall);
  const price = await see('¥6', mall.shopList);
  expect((price.parent as Sprite).gray).toBe(true);
  await touch(price);
  await see('想要充值的话，请用手机客户端哦～');
  leave();
  expect(shops().GetShopInfo(2)).toBeNull();
});

test('under a new tab never lie the goods of another, however late its own come', async () => {
  const { door } = await enterAsSample();
  const mall = await openMall('绑钻商店');
  const shopsListed = () => [...new Set(mall.itemList.array.map(({ id }) => Math.floor(id / 100)))];
  door.delay = 800;
  await touch('钻石商店');
  await pass(0.2);
  expect([shopsListed(), mall.listtip.visible]).toEqual([[], false]);
  await see('改名卡', mall);
  await touch('绑钻商店');
  await pass(0.2);
  expect(shopsListed()).toEqual([1]);
});

test('two taps on a pack start one payment, and its end lifts the cover', async () => {
  await enterAsSample();
  const mall = await openMall('充值');
  const pay = vi.spyOn(sdk(), 'RequestPayment').mockImplementation(() => {});
  Global.IsWeiXin = true;
  await touch('300钻石');
  expect(mall.coverMask.visible).toBe(true);
  Global.IsWeiXin = false;
  payments().onWxPayBack(true, 'order');
  Global.IsWeiXin = true;
  await slip(500);
  Global.IsWeiXin = false;
  expect(pay.mock.calls).toEqual([['30']]);
  await see('额外赠送30绑钻');
});

test('the mystery shop shows what is sold at once, sorts it last the next time, and leads the poor to the mall', async () => {
  const { role } = await enterAsSample();
  await touchIcon(icons.Icon_SecretShop);
  const shop = await see(PanelSecretShop);
  await touchPrice('林夏碎片', shop);
  await see('购买成功');
  const [first] = shop.itemList.cells;
  expect(texts(first)).toContain('林夏碎片');
  expect(texts(first)).not.toContain('450');
  await touch(shop.btn_return);
  await touchIcon(icons.Icon_SecretShop);
  const again = await see(PanelSecretShop);
  await touchPrice('墨白碎片', again);
  expect(again.itemList.array.map(({ id }) => id)).toEqual([3002, 3003, 3004, 3005, 3001]);
  await answerAlert('钻石不足，是否前往充值？');
  await see(PanelShop);
  expect([again.destroyed, role.count([diamonds])]).toEqual([true, 800 - priceOf(30, 1010013)]);
});

test('the dust shop sells each thing once; its refresh is free even for the poor, then costs, then is free again', async () => {
  const { role } = await enterAsSample(role => {
    Object.assign(role.attr, { score: priceOf(11, 1010009) + 5, diamond: 0, diamond_white: 0 });
    role.dustShop.since = role.now - 7200 - 7140;
  });
  views().openView(DustShopView);
  const shop = await see(DustShopView);
  await see('小雨碎片', shop);
  const buy = (index: number) => touch(shop.itemList.cells[index].findChild('BtnBuy'));
  await buy(0);
  await see('已售罄', shop);
  await buy(1);
  await see('粉尘不足');
  expect([shop.textDust.text, role.count([dust])]).toEqual(['5', 5]);

  await touch('免费刷新');
  await gone('已售罄');
  await touch('刷新');
  await see('费用不足');
  role.give([bound, 20]);
  await pass(1);
  await touch('刷新');
  await answerAlert('是否花费20绑钻刷新？');
  await see(/^00:\d\d$/, shop);
  await pass(60);
  await see('免费刷新');
  expect(role.count([bound])).toBe(0);
  expect(shop.textLeftTimes.text).toBe('1');
  expect(shop.freshTimeGo.visible).toBe(false);
});
