/*
 * Tests how fragments and other goods of no more use are turned into dust, from the red point on
 * the icon to the shop where dust is spent. `openWith` replaces the role's goods with a bag of
 * counts by type and opens the page; the tests pick stacks, recycle them, and compare the bag on
 * the server with the totals on the page. Expected dust is the count times what the quality gives,
 * on top of the 1,200 that the sample role starts with.
 */
import { expect, test } from 'vitest';
import { cardRecord } from '../../server/areas/cards';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { CardRecycleModel } from '../../src/Modules/CardRecycle/CardRecycleModel';
import { CardRecycleView } from '../../src/Modules/CardRecycle/View/CardRecycleView';
import { PanelRecycleMain } from '../../src/Modules/CardRecycle/View/PanelRecycleMain';
import { RecycleSuccessView } from '../../src/Modules/CardRecycle/View/RecycleSuccessView';
import { icons } from '../../src/Modules/Common/links/icons';
import type { Award } from '../../src/Modules/Config/Tables';
import { DustShopView } from '../../src/Modules/Dust/View/DustShopView';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { tables } from '../../tables';
import { enterAsSample } from '../entry';
import { answerAlert, gone, hasRedPoint, pass, see, texts, touch, touchIcon, touchOutside, until } from '../game';

/** Fragments by the quality of their card; they give 1, 3, 10 and 30 dust each. */
const [r, otherR, sr, ssr, sp] = [1010009, 1010010, 1010011, 1010013, 1010015];
const oldCat = 1010012;
const question = '当前选中了珍稀的卡牌碎片，是否确定回收';

type Bag = Record<number, number>;

const bagOf = (role: Role): Bag => Object.fromEntries(role.goods.map(stack => [stack.type_id, stack.current_num]));

const enterWith = (bag: Bag) =>
  enterAsSample(role => {
    role.goods = [];
    // Integer keys of an object come out in ascending order, so the goods lie in the order of
    // their ids, however the bag is written. Tests that use `role.goods[1]` rely on this.
    for (const [id, count] of Object.entries(bag)) role.give([10, Number(id), count]);
  });

async function openWith(bag: Bag) {
  const visit = await enterWith(bag);
  await touchIcon(icons.Icon_Recycle);
  return { ...visit, page: await see(CardRecycleView) };
}

async function pickByHand(page: CardRecycleView, index: number) {
  await pass(0.1);
  await touch(page.itemList.cells[index].findChild('slot'));
  // Touching a slot also opens the tip, which has to be gone before the page is touched again.
  await see(ItemTip);
  await touchOutside();
  await gone(ItemTip);
}

// 60 + 40 = 100 pieces light the point and 60 + 39 = 99 do not, even with a thousand of the two
// best qualities beside them.
test.each<[Bag, boolean]>([
  [{ [r]: 60, [sr]: 40 }, true],
  [{ [r]: 60, [sr]: 39, [ssr]: 500, [sp]: 500 }, false],
])('the red point counts the lower qualities of %j', async (bag, isLit) => {
  await enterWith(bag);
  expect(await hasRedPoint(icons.Icon_Recycle)).toBe(isLit);
});

test('plain fragments become dust without a question, once for a double tap', async () => {
  const { role, page, door } = await openWith({ [r]: 12, [otherR]: 5, [sr]: 7 });
  await touch('回收');
  await see('请先选择要回收的碎片');
  await touch('R');
  // The second tap comes before the delayed reply. A second sale would be refused because the
  // stacks are gone, and that refusal is looked for below.
  door.delay = 200;
  await touch('回收');
  await touch('回收');

  const result = await see(RecycleSuccessView);
  await see('17', result);
  await pass(1);
  expect(texts()).not.toContain('材料不足');
  await touch('确定', result);
  await gone(RecycleSuccessView);
  expect(bagOf(role)).toEqual({ [sr]: 7 });
  expect([page.textDust.text, page.textDustSum.text]).toEqual(['1217', '0']);
  expect(page.itemList.array).toHaveLength(1);
});

test('the best come first, and a quality button takes over the stacks that were picked by hand', async () => {
  const { page } = await openWith({ [r]: 1, [otherR]: 2, [ssr]: 4, [sp]: 1 });
  expect(page.itemList.array.map(({ id }) => id)).toEqual([sp, ssr, r, otherR]);
  // Index 3 is `otherR`, two pieces for 2 dust. The first R adds the other stack (3) instead of
  // dropping this one, SSR adds 4 × 10 (43), N finds nothing, and the second R takes its 3 away
  // (40).
  await pickByHand(page, 3);
  const totals = [page.textDustSum.text];
  for (const quality of ['R', 'SSR', 'N', 'R']) {
    await touch(quality);
    totals.push(page.textDustSum.text);
  }
  expect(totals).toEqual(['2', '3', '43', '43', '40']);
});

test.each([sr, sp])('rare fragments (%i) go only after a yes', async id => {
  const { role, page } = await openWith({ [id]: 2 });
  await pickByHand(page, 0);
  await touch('回收');
  await answerAlert(question, '取消');
  await pass(1);
  expect(bagOf(role)).toEqual({ [id]: 2 });
  await touch('回收');
  await answerAlert(question);
  await see(RecycleSuccessView);
  expect(bagOf(role)).toEqual({});
});

test('who could be recruited with the fragments is named before they go', async () => {
  const { role, page } = await openWith({ [r]: 30, [oldCat]: 50 });
  role.cards = role.cards.filter(({ id }) => id !== 2001);
  // The card was removed on the server alone, so the new list has to be pushed before the client
  // can count it as one to recruit.
  role.push('m_card_info_toc', { card_list: role.cards.map(cardRecord) });
  await pass(0.5);
  for (const quality of ['R', 'SR']) await touch(quality);
  await touch(page.btnRecycle);
  await answerAlert(/招募老猫、小雨，/, '取消');
  await pass(1);
  expect(bagOf(role)).toEqual({ [r]: 30, [oldCat]: 50 });
});

test('what serves every streamer becomes dust when all are grown, and badges after the last promotion', async () => {
  const [firstBadge, lastBadge, universal] = [1000004, 1000007, 1010001];
  // Each call enters again with all cards at star 5 and stage 5 and with prestige 10, then lets
  // `prepare` spoil one condition. Two of each item are in the bag, so what the page lists tells
  // which of them depend on that condition.
  const offers = async (prepare: (role: Role) => void) => {
    const { role } = await enterAsSample(role => {
      role.goods = [];
      role.give(...[firstBadge, lastBadge, universal].map(id => [10, id, 2] as Award));
      role.cards = tables.card.map(({ id }) => ({ ...role.cards[0], id, star: 5, stage: 5 }));
      role.base.prestige = 10;
      prepare(role);
    });
    await touchIcon(icons.Icon_Recycle);
    const page = await see(CardRecycleView);
    return { role, page, ids: page.itemList.array.map(({ id }) => id) };
  };
  // One card too few withholds all three items, a card at star 4 the universal fragment, and
  // prestige 9 the first badge.
  expect((await offers(role => role.cards.pop())).ids).toEqual([]);
  expect((await offers(role => Object.assign(role.cards[0], { star: 4 }))).ids).toEqual([lastBadge, firstBadge]);
  expect((await offers(role => Object.assign(role.base, { prestige: 9 }))).ids).toEqual([lastBadge, universal]);
  const { role, page, ids } = await offers(() => {});
  expect(ids.toSorted()).toEqual([firstBadge, lastBadge, universal]);
  const dust = role.attr.score;
  // Of the three, R picks just the first badge, so its two pieces give 2 dust and the rest stays.
  await touch('R', page);
  await touch('回收', page);
  await see(RecycleSuccessView);
  expect([role.attr.score - dust, bagOf(role)]).toEqual([2, { [lastBadge]: 2, [universal]: 2 }]);
});

test.each<[string, (role: Role) => void]>([
  ['a notice', role => role.give([10, sr, 50])],
  [
    'a whole new list',
    role => {
      // Index 1 is the `sr` stack. It is changed in place, and the client hears of it through the
      // whole list pushed next.
      role.goods[1].current_num += 50;
      role.push('m_bag_get_bag_info_toc', { succ: true, goods_list: role.goods });
    },
  ],
])('a stack that grows by %s while the question is open is not sold', async (_, grow) => {
  const { role } = await openWith({ [r]: 3, [sr]: 2 });
  await touch('R');
  await touch('SR');
  await touch('回收');
  // Both stacks are picked, but only the `r` one may go: the other has grown from 2 to 52 since
  // the question was asked, and is left whole.
  grow(role);
  await pass(1);
  await answerAlert(question);
  await see(RecycleSuccessView);
  expect(bagOf(role)).toEqual({ [sr]: 52 });
});

test.each<[string, (fragment: number, other: number) => number[]]>([
  ['a stack that is gone', fragment => [fragment, 9999]],
  ['one stack twice', fragment => [fragment, fragment]],
  ['other goods', (fragment, other) => [fragment, other]],
])('a request with %s is refused whole, and the page stays as it was', async (_, ids) => {
  const bag = { 1001001: 1, [r]: 3 };
  const { role, page } = await openWith(bag);
  await touch('R');
  // Goes past the page, straight to the model, with the ids of stacks rather than of types. Index
  // 0 is 1001001 and index 1 the fragment.
  getInstance(CardRecycleModel).BagSellListTos(ids(role.goods[1].id, role.goods[0].id));
  await see('材料不足');
  expect(views().getView(RecycleSuccessView)).toBeNull();
  expect([bagOf(role), page.textDustSum.text]).toEqual([bag, '3']);
});

test('the workshop opens again with what the bag holds then, and nothing picked', async () => {
  const { role, page } = await openWith({ [r]: 3 });
  await touch('R');
  await touch((await see(PanelRecycleMain)).btn_close);
  role.give([10, sr, 1]);
  await pass(1);
  await touchIcon(icons.Icon_Recycle);
  // The same view object is shown again, so its old picks must be cleared and its list read anew.
  expect(await see(CardRecycleView)).toBe(page);
  expect([page.itemList.array.length, page.textDustSum.text]).toEqual([2, '0']);
});

test('the dust that fragments gave is spent on the other page', async () => {
  const { role } = await openWith({ [ssr]: 100 });
  await touch('SSR');
  await touch('回收');
  await answerAlert(question);
  await touch('确定', await see(RecycleSuccessView));
  await touch('商店');
  const shop = await see(DustShopView);
  await see('2200', shop);
  await gone(CardRecycleView);
  await pass(0.5);
  await touch(shop.itemList.cells[0].findChild('BtnBuy'));
  await see('已售罄', shop);
  expect(role.attr.score).toBe(2200 - shop.itemList.array[0].price);
});

test('a page that arrives after its tab was left stays hidden, and shows later without loading again', async () => {
  await enterWith({});
  views().openView(PanelRecycleMain, [1]);
  const panel = await see(PanelRecycleMain);
  const shop = await see(DustShopView);
  const pages = () => panel.contentContainer.children.map(page => page.visible);
  expect(pages()).toEqual([true]);
  panel.tab_type.selectedIndex = 0;
  // Both changes are made in one go, so the fragments page arrives when the other tab is already
  // chosen, and must not cover it.
  panel.tab_type.selectedIndex = 1;
  await until(() => pages().length > 1);
  expect(pages()).toEqual([true, false]);
  await touch('碎片');
  expect(pages()).toEqual([false, true]);

  // Opens and closes a shop outside the panel; the tab must still show the one it already holds.
  views().openView(DustShopView);
  (await until(() => views().getView(DustShopView))).close();
  await touch('商店');
  expect(await see(DustShopView)).toBe(shop);
});
