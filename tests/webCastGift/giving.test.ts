import { expect, test, vi } from 'vitest';
import { hosts, openGiving } from '../../src/dev/webCastSteps';
import { pointer } from '../../src/engine';
import { GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { m_live_give_gift_tos } from '../../src/Modules/Net/Proto';
import { GiftSource } from '../../src/Modules/WebCast/enums';
import { PanelEffect } from '../../src/Modules/WebCast/View/PanelEffect';
import { PanelGiftTips } from '../../src/Modules/WebCast/View/PanelGiftTips';
import { PanelGiveGift } from '../../src/Modules/WebCast/View/PanelGiveGift';
import { PanelGiveGiftTips } from '../../src/Modules/WebCast/View/PanelGiveGiftTips';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { room } from '../../src/Modules/WebCast/WebCastManager';
import { enterAsSample } from '../entry';
import { gone, pass, press, see, shown, slip, texts, touch, until } from '../game';
import { changeGift, giftRow, gifts, watchRequests, watchTips } from './fixture';

const { shop, bag } = GiftSource;

async function open(host?: number) {
  const game = await enterAsSample();
  const dialog = await openGiving(game, host);
  return { ...game, dialog, sent: watchRequests(m_live_give_gift_tos, 'gift_id', 'gift_num', 'gift_from') };
}

async function chooseCount(dialog: PanelGiveGift, option: string) {
  await touch(dialog.selectSumView.findChild('imgBase'));
  await touch(option, dialog.selectSumView);
}

const chosen = ({ giftList, bagList }: PanelGiveGift) =>
  (giftList.visible ? giftList : bagList).cells
    .filter(cell => cell.visible && cell.selectImg.visible)
    .map(cell => cell.giftName.text);

test('a visitor sends a rocket, pays for it, and sees it fly over the open dialog', async () => {
  const { dialog, sent } = await open(hosts.grand);
  expect(chosen(dialog)).toEqual(['荧光棒']);
  await touch('火箭', dialog);
  await touch(dialog.giveBtn);
  await until(() => PanelEffect.instance?.skArr[0]?.url.includes(`${gifts.rocket}`));
  await pass(1);
  expect(sent()).toEqual([[gifts.rocket, 1, shop]]);
  expect(chosen(dialog)).toEqual(['火箭']);
  expect(dialog.moneyTxt.text).toBe('280');

  await touch('背包', dialog);
  await pass(0.1);
  expect([chosen(dialog), dialog.moneyBox.visible]).toEqual([['玫瑰花'], false]);
});

test.each<[typed: string, count: number | null]>([
  ['', null],
  ['abc', null],
  ['-5', null],
  ['007', 1],
  ['12x', 12],
  ['99999', 9999],
])('the typed count "%s" sends %s', async (typed, count) => {
  const { dialog, sent } = await open();
  const tips = watchTips();
  await chooseCount(dialog, '更多数量');
  // Past the field's own filter.
  dialog.inputTxt.text = typed;
  await touch(dialog.giveBtn);
  await pass(0.3);
  expect(sent()).toEqual(count ? [[gifts.glowStick, count, shop]] : []);
  expect(tips().includes('请输入要赠送的礼物数量哦')).toBe(!count);
  expect(dialog.inputTxt.text).toBe(String(count ?? typed));
});

test('three gifts before the first answer go out once each, with their own counts', async () => {
  const { dialog, door, sent } = await open();
  changeGift(gifts.megaphone, { batch_give: [] });
  door.delay = 1000;
  await chooseCount(dialog, '66');
  await touch(dialog.giveBtn);
  await touch('加油喇叭', dialog);
  expect(dialog.selectSumView.visible).toBe(false);
  await touch(dialog.giveBtn);
  await touch('玫瑰花', dialog);
  await touch(dialog.giveBtn);
  await pass(6);
  expect(sent()).toEqual([
    [gifts.glowStick, 66, shop],
    [gifts.megaphone, 1, shop],
    [gifts.rose, 1, shop],
  ]);
  expect(Global.role_attr.diamond).toBe(500 - 66 * 2 - 30 - 10);
});

test('the price of several is written before they are given', async () => {
  const { dialog } = await open();
  const sum = () => dialog.sumTxt.text;
  const usual = sum();
  await chooseCount(dialog, '66');
  expect(sum()).toBe('共132绑钻');
  await touch('火箭', dialog);
  expect(sum()).toBe(usual);
  await chooseCount(dialog, '更多数量');
  dialog.inputTxt.type('12');
  expect(sum()).toBe('共6240钻石');
  await touch('背包', dialog);
  expect(sum()).toBe(usual);
});

test('赠送 is grey just as long as the gifts cost more than there is', async () => {
  const { dialog, role } = await open();
  const isGrey = () => dialog.giveBtn.gray;
  await touch('火箭', dialog);
  expect(isGrey()).toBe(false);
  await chooseCount(dialog, '10');
  expect(isGrey()).toBe(true);
  role.give([GoodsType.Diamond, 5200]);
  await until(() => !isGrey());
  await chooseCount(dialog, '更多数量');
  dialog.inputTxt.type('12');
  expect(isGrey()).toBe(true);
  await touch('背包', dialog);
  expect(isGrey()).toBe(false);
});

test.each([
  ['星光城堡', gifts.castle, 1],
  ['玫瑰花', gifts.rose, 5],
])(
  'five taps on a slow line, the last while the gift is on its way, give the %s %i so often: %i',
  async (name, id, times) => {
    const { dialog, door, role, sent } = await open(hosts.grand);
    role.give([3, 9000]);
    await touch(name, dialog);
    door.delay = 1000;
    await touch(dialog.giveBtn);
    await slip();
    for (const pause of [0.6, 0.9, 1.9]) {
      await pass(pause);
      await touch(dialog.giveBtn);
    }
    await pass(6);
    expect(sent()).toEqual(Array(times).fill([id, 1, shop]));
    await touch(dialog.giveBtn);
    await pass(3);
    expect(sent()).toHaveLength(times + 1);
  },
);

test.each([
  ['counts each time on a usual line', 400, 1000, 4],
  ['waits on a slow line until it could be seen that the last one went', 800, 1800, 2],
])('who gives a castle four times %s', async (_, line, pause, times) => {
  const { dialog, door, role, sent } = await open(hosts.grand);
  role.give([3, 9000]);
  await touch('星光城堡', dialog);
  door.delay = line / 2;
  await touch(dialog.giveBtn);
  for (let taps = 1; taps < 4; taps++) await slip(pause);
  await pass(3);
  expect(sent()).toHaveLength(times);
});

test('the combo belongs to the gift that was given, outlasts the dialog, and no refusal starts it', async () => {
  const { dialog } = await open(hosts.grand);
  changeGift(gifts.glowStick, { continuous_time: 10 });
  const button = ({ giveBtnTxt, giveBtnMask } = dialog) => [giveBtnTxt.text, giveBtnMask.x > 0];
  await touch('星光城堡', dialog);
  await touch(dialog.giveBtn);
  await pass(0.5);
  expect(button()).toEqual(['赠送', false]);

  await touch('荧光棒', dialog);
  await touch(dialog.giveBtn);
  await see('连击10S');
  await touch('玫瑰花', dialog);
  await pass(2.5);
  expect(button()).toEqual(['赠送', false]);
  await touch('荧光棒', dialog);
  expect(button()).toEqual(['连击8S', true]);

  dialog.close();
  await pass(2);
  await touch((await see(PanelwebCastMain)).giveGiftBtn);
  const again = await see(PanelGiveGift);
  expect(button(again)).toEqual(['连击6S', true]);
  await pass(8);
  expect(button(again)).toEqual(['赠送', false]);
});

test('the bag loses the gifts that run out, and at last its send button', async () => {
  const { dialog, sent } = await open();
  const give = async () => {
    await touch(dialog.giveBtn);
    await pass(0.5);
    return [texts(dialog.bagList), chosen(dialog)];
  };
  await touch('背包', dialog);
  expect(await give()).toEqual([['玫瑰花', '拥有数量：9', '神秘福袋', '拥有数量：1'], ['玫瑰花']]);
  await touch('神秘福袋', dialog);
  expect(await give()).toEqual([['玫瑰花', '拥有数量：9'], []]);
  await touch('玫瑰花', dialog);
  await chooseCount(dialog, '更多数量');
  dialog.inputTxt.type('9');
  expect(await give()).toEqual([[], []]);
  expect(sent()).toEqual([
    [gifts.rose, 1, bag],
    [gifts.luckyBag, 1, bag],
    [gifts.rose, 9, bag],
  ]);
  expect([dialog.bagTips, dialog.giveInputContainer, dialog.bagRedPoint].map(node => node.visible)).toEqual([
    true,
    false,
    false,
  ]);
});

test("on a slow line the chosen gift stays chosen when another one runs out, and the combo is the other one's", async () => {
  const { dialog, door, sent } = await open();
  door.delay = 800;
  await touch('背包', dialog);
  await chooseCount(dialog, '10');
  await touch(dialog.giveBtn);
  await touch('神秘福袋', dialog);
  await pass(4);
  expect([chosen(dialog), dialog.giveBtnTxt.text, room().lastGiftId]).toEqual([['神秘福袋'], '赠送', gifts.rose]);
  await touch(dialog.giveBtn);
  await pass(4);
  expect(sent().map(([id]) => id)).toEqual([gifts.rose, gifts.luckyBag]);
});

test('a long swipe turns one page and selects its first gift, however often the shelf was filled', async () => {
  const { dialog } = await open();
  const many = Array.from({ length: 17 }, (_, i) => ({ ...giftRow(gifts.rose), name: `礼物${i}` }));
  vi.spyOn(room(), 'getGiftList').mockReturnValue(many);
  for (const tab of ['背包', '礼物', '背包', '礼物']) await touch(tab, dialog.tab_nav);
  const swipe = async (distance: number) => {
    await pass(0.1);
    pointer.down(100 + distance, 850);
    for (const x of [80 + distance, 100]) pointer.move(x, 850);
    pointer.up(100, 850);
    await pass(1.5);
    return chosen(dialog);
  };
  expect([dialog.giftList.array.length, dialog.pagePointView.children.length]).toEqual([24, 3]);
  expect([await swipe(60), await swipe(300), await swipe(300)]).toEqual([['礼物0'], ['礼物8'], ['礼物16']]);
  expect(shown().some(node => node instanceof PanelGiftTips)).toBe(false);
});

test('a gift that is held for a second tells about itself until it is let go', async () => {
  const { dialog, sent } = await open();
  const rose = await see('玫瑰花', dialog);
  await touch(rose);
  await pass(0.6);
  const lift = press(rose);
  await pass(0.8);
  expect(texts()).not.toContain(' (拥有数量：10)');
  await pass(0.5);
  expect(texts()).toContain(' (拥有数量：10)');
  lift();
  await gone(PanelGiftTips);

  press(rose);
  dialog.close();
  await pass(2);
  expect([texts().includes(' (拥有数量：10)'), sent()]).toEqual([false, []]);
});

test('a dialog for one host closes when the player comes to another', async () => {
  const { server, role } = await open();
  server.rules.commands.live_visit(role, hosts.fullBox);
  await gone(PanelGiveGift);
});

test('a dear gift that is too much for the gift box of a small room is asked about', async () => {
  const { dialog, sent } = await open();
  await touch('火箭', dialog);
  await touch(dialog.giveBtn);
  const question = await see(PanelGiveGiftTips);
  expect(texts(question)).toEqual(
    expect.arrayContaining(['主播的礼物箱装不下', expect.stringContaining('最多增加1880')]),
  );
  expect(sent()).toEqual([]);
  await touch(question.btn_ok);
  await pass(0.5);
  expect(sent()).toEqual([[gifts.rocket, 1, shop]]);
});

test('a full host is asked about, and the tick holds although the player cancels', async () => {
  const { dialog, sent } = await open(hosts.fullBox);
  const ask = async () => {
    await touch(dialog.giveBtn);
    return see(PanelGiveGiftTips);
  };
  const { btn_ok } = await ask();
  await touch(btn_ok);
  // By now the sports car lies there.
  await slip(700);
  expect(chosen(dialog)).toEqual(['荧光棒']);
  await touch('火箭', dialog);
  const question = await ask();
  expect(question.giftTxt.text).toBe('火箭×1（520钻石）');
  await touch(question.CheckAutoShow);
  await touch(question.btn_cancel);
  await pass(1);
  expect(sent()).toHaveLength(1);
  await touch(dialog.giveBtn);
  await pass(1);
  expect(sent()).toHaveLength(2);
});
