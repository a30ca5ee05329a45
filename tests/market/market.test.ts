import { afterEach, expect, test, vi } from 'vitest';
import { noReply } from '../../server/area';
import { addListing } from '../../server/areas/market';
import { allListings } from '../../server/market/listings';
import { Debug, getInstance } from '../../src/Common';
import {
  choose,
  enterPassword,
  openDialog,
  openMarket,
  openStall,
  pickListing,
  typeOver,
} from '../../src/dev/marketSteps';
import type { Label, List, TextInput } from '../../src/engine';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { runTipAction } from '../../src/Modules/Equipment/tipActions';
import { PanelMarketView } from '../../src/Modules/Market/View/PanelMarketView';
import { PasswordView } from '../../src/Modules/Market/View/PasswordView';
import { MainTaskBarView } from '../../src/Modules/Mission/View/MainTaskBarView';
import { net } from '../../src/Modules/Net/NetManager';
import { m_ex_list_tos } from '../../src/Modules/Net/Proto';
import type { EquipItemVo } from '../../src/Modules/Package/EquipItemVo';
import { EnumTipBtnType } from '../../src/Modules/Package/enums';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { equipId } from '../../tables/equipment';
import { taskFor } from '../../tables/road/mainLine';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, press, see, shown, slip, texts, touch, until } from '../game';

const diamonds = [3];
/** Suggested at 8 each. */
const stone = 1002501;

afterEach(() => vi.restoreAllMocks());

test('a piece is listed with a password that no log shows, another is bought, one taken down and one relisted', async () => {
  const { role } = await enterAsSample();
  const log = vi.spyOn(Debug, 'Log').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
  Debug.IsShowLog = true;
  const market = await openStall();
  const pieces = role.equipment.length;
  const dialog = await openDialog(market, 'packList');
  await choose('设置密码');
  typeOver((await see(PasswordView)).inputPsw, '73a9');
  await choose('确定');
  await see('密码长度应为4位!');
  await enterPassword('7391');
  typeOver(dialog.findChild('inputPrice'), '120');
  await choose('密码寄售');
  await answerAlert(/上架成功/);
  Debug.IsShowLog = false;
  expect(role.market.listings.at(-1)).toMatchObject({ price: 120, password: '7391' });
  expect(role.equipment).toHaveLength(pieces - 1);
  expect(log.mock.calls.join()).toContain('price=120');
  expect(log.mock.calls.join()).not.toContain('"7391"');

  await see('00:00:00');
  await openDialog(market, 'saleList', 1);
  await choose('重新上架');
  expect(texts(market.mySalesView)).not.toContain('00:00:00');
  await openDialog(market, 'saleList', 0);
  await choose('下架');
  expect(role.equipment).toHaveLength(pieces);
  expect(texts(market.mySalesView).filter(text => text.startsWith('空摊位'))).toHaveLength(2);

  await choose('逛市场', '男设备');
  const { id, price, base_id } = await pickListing(market, listing => !listing.pass);
  await choose('购买');
  await answerAlert(`是否确认花费${price}钻石购买`);
  await see('购买成功');
  expect(role.count(diamonds)).toBe(800 - price);
  expect(role.equipment.at(-1)).toMatchObject({ cfg_id: base_id, bind: false });
  await pass(0.3);
  expect(market.contentList.array.map(listing => listing.id)).not.toContain(id);
});

test('whoever taps on after closing a tip over an own listing relists nothing, and its dialog stays', async () => {
  const { role } = await enterAsSample();
  const dialog = await openDialog(await openStall(), 'saleList');
  const before = role.market.listings[0].ctime;
  ItemTip.showTip(1001006);
  await pass(1);
  press(await see('重新上架', dialog))();
  await slip(700);
  await pass(1);
  expect([role.market.listings[0].ctime, shown().includes(dialog)]).toEqual([before, true]);
  await touch('重新上架', dialog);
  await until(() => role.market.listings[0].ctime !== before);
});

test('the dialog for selling stays open while its piece is there, whatever is worn meanwhile', async () => {
  const { role } = await enterAsSample();
  const market = await openStall();
  const dialog = await openDialog(market, 'packList');
  const offered = market.mySalesView.findChild<List<EquipItemVo>>('packList').array[0].equipId;
  const price = dialog.findChild<TextInput>('inputPrice');
  typeOver(price, '77');
  role.give([21, equipId(1, 1, 1, 5, 3), 1]);
  const wear = async (id: number) => {
    getInstance(EquipmentModel).equipWearTos(id);
    await until(() => equipment().checkEquipIsUsed(id));
    return shown().includes(price) && price.text;
  };
  expect([await wear(role.lastEquipment), await wear(offered)]).toEqual(['77', false]);
});

test('a listing that returns at another price while the question is open is not paid, and its row lives on', async () => {
  const { role, server } = await enterAsSample();
  const seller = server.roleOf('seller');
  server.create(seller, { role_name: '卖家', sex: 1, hero_id: 10001 });
  addListing(seller, stone, 1, 20);
  const market = await openMarket();
  await choose('时间正序', '时间倒序');
  await pickListing(market, listing => listing.role_id === seller.id);
  await choose('购买');
  seller.market.listings = [];
  addListing(seller, stone, 1, 700);
  await answerAlert(/花费20/);
  await see('该商品已售出或已下架');
  expect([role.count(diamonds), market.buyView.visible]).toEqual([800, false]);
  await until(() => market.contentList.array.some(({ price }) => Number(price) === 700));
  await pickListing(market, listing => listing.role_id === seller.id);
  expect(market.buyView.visible).toBe(true);
});

test('the task to list goods opens the stall, where a second tap does nothing', async () => {
  await enterAsSample(role => (role.mainMission = taskFor('wareListed')));
  await touch((await see(MainTaskBarView)).mainTaskBg);
  const { mySalesView } = await see(PanelMarketView);
  await slip(700);
  expect([mySalesView.visible, mySalesView.findChild('saleTip').visible]).toEqual([true, false]);
});

test('a locked listing needs the money and the right password', async () => {
  const { role } = await enterAsSample();
  const market = await openMarket();
  await choose('密码商品');
  const { id, price } = await pickListing(market, listing => listing.price < 800);
  const tryWith = async (password = '') => {
    await choose('购买');
    await answerAlert(/是否确认/);
    await enterPassword(password);
  };
  role.pay([3, 801 - price]);
  await pass(0.2);
  await choose('购买');
  await answerAlert('钻石不足无法购买');
  role.give([3, 1]);
  await pass(0.2);
  await tryWith('0000');
  await see('交易密码错误');
  expect(role.count(diamonds)).toBe(price);
  await tryWith(allListings(role).find(listing => listing.id === id)?.password);
  await see('购买成功');
  expect([role.count(diamonds), market.buyView.visible]).toEqual([0, false]);
});

test('count and price follow each other, and only what shows is listed', async () => {
  const { role } = await enterAsSample(role => {
    role.goods = [];
    role.give([1010, stone, 20000]);
  });
  const market = await openStall();
  await choose('道具');
  const dialog = await openDialog(market, 'packList');
  const fields = {
    count: dialog.findChild<TextInput>('counter/inputNum'),
    price: dialog.findChild<TextInput>('inputPrice'),
  };
  const shown = () => [fields.count.text, fields.price.text, dialog.findChild<Label>('labSinglePrice').text].join(' ');
  expect(shown()).toBe('1 8 建议单价:8');
  await choose('最多');
  expect(shown()).toBe('20000 99999 5.00');
  const steps: [keyof typeof fields, typed: string, shown: string, refusal?: string][] = [
    ['price', '1', '20000 1 < 0.01', '销售物品总价必须大于 1 ！'],
    ['price', 'abc', '20000  建议单价:8', '销售物品总价必须大于 1 ！'],
    ['count', '0', '1 8 8.00'],
    ['count', '', '  建议单价:8', '出售数量必须大于 0 ！'],
    ['count', '003', '3 24 8.00'],
    ['price', '0', '3 2 0.67'],
    ['price', '1e-0', '3 10 3.33'],
  ];
  for (const [field, typed, after, refusal] of steps) {
    typeOver(fields[field], typed);
    expect(shown()).toBe(after);
    if (!refusal) continue;
    await choose('寄售');
    await see(refusal);
    await gone(refusal);
  }
  await choose('寄售');
  expect(role.market.listings.slice(2)).toMatchObject([{ base_id: stone, amount: 3, price: 10, password: '' }]);
});

test('each category, filter and page asks once, for what the buttons say', async () => {
  await enterAsSample();
  const { calls } = vi.spyOn(net(), 'SendTos').mock;
  const asked = () => calls.splice(0).flatMap(([tos]) => (tos instanceof m_ex_list_tos ? [tos] : []));
  const market = await openMarket();
  expect(asked()).toMatchObject([{ type_id: 0, col_type: 5, col_asc: 0, price_asc: -1, page: 1 }]);
  await touch(market.btnPre);
  await touch(market.btnNext);
  expect(asked()).toMatchObject([{ page: 2 }]);
  const steps: [string[], Partial<m_ex_list_tos>][] = [
    [['时间正序', '单价正序'], { price_asc: 0, page: 2 }],
    [['单价正序', '时间倒序'], { price_asc: -1, col_type: 5, col_asc: 1 }],
    [['女设备'], { type_id: 10, sex: 2, col_type: 2, col_asc: 0 }],
    [['补光灯'], { type_id: 13, sex: 2 }],
    [['星级', '0星'], { min_star: 0, max_star: 0, page: 1 }],
    [['男设备'], { type_id: 10, sex: 1, min_star: 0 }],
    [['男设备'], { type_id: 10, sex: 1 }],
    [['外观'], { type_id: 20, sex: -1, min_star: -1 }],
    [['直播间装扮'], { type_id: 24 }],
  ];
  for (const [labels, request] of steps) {
    await choose(...labels);
    expect(asked(), labels.join()).toMatchObject([request]);
  }
  await see('排序选择');
});

test('under a new category lie no goods of the last one, in whatever order the answers come', async () => {
  const { door } = await enterAsSample();
  const market = await openMarket();
  door.delay = 800;
  await touch('男设备');
  await pass(0.4);
  expect([market.contentList.array, market.noGoods.visible]).toEqual([[], false]);
  await touch('外观');
  await pass(0.6);
  expect(market.contentList.array).toEqual([]);
  await until(() => market.contentList.array.length);
  expect(new Set(market.contentList.array.map(({ type_id }) => Math.floor(type_id / 10)))).toEqual(new Set([2]));
});

test('a search that is never answered silences no later one', async () => {
  const { server } = await enterAsSample();
  const market = await openMarket();
  const search = vi.spyOn(server.rules.handlers, 'm_ex_list_tos').mockReturnValueOnce(noReply);
  await touch('男设备');
  await until(() => search.mock.calls.length);
  await pass(11);
  await touch('外观');
  await until(() => market.contentList.array.length);
});

test('the sell button of a tip leads to the dialog, also in a kept screen, and a full stall refuses', async () => {
  await enterAsSample(role => [1, 2].map(() => addListing(role, stone, 1, 500)));
  const [piece] = equipment().GetUnbindEquipList();
  for (let visit = 0; visit < 2; visit++) {
    runTipAction(EnumTipBtnType.Sell, piece);
    const market = await see(PanelMarketView);
    await see(piece.name, market.mySalesView.findChild('saleTip'));
    await pass(0.5);
    await choose('寄售');
    await see('出售物品数量已达到上限');
    await touch(market.btn_close);
    await gone('出售物品数量已达到上限');
  }
});
