/*
 * Plays whole scenes with the bag against a server in memory: opening gifts, using batches,
 * buying, synthesis and following links to other screens. A test enters as a sample or new player,
 * often changes the role first, then touches what is on screen and waits with `see` and `gone`
 * until it has reacted. Results are checked on both sides, in the views and in the server's
 * `role`, since a screen can look right while the wrong stack was used. The goods of the sample
 * role count in many of the expected numbers.
 */
import { expect, test, vi } from 'vitest';
import { row } from '../../server/tables';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { openBag, openMall, takeAwards, touchPrice, useItem } from '../../src/dev/packageSteps';
import { pointer } from '../../src/engine';
import { AskView } from '../../src/Modules/Ask/View/AskView';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelDrawNew } from '../../src/Modules/Draw/View/PanelDrawNew';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { ShopBuyView } from '../../src/Modules/Dust/View/ShopBuyView';
import { PopviewGotNoWearTip } from '../../src/Modules/Equipment/View/PopviewGotNoWearTip';
import { ItemCompoundView } from '../../src/Modules/ItemCompound/View/ItemCompoundView';
import { PackageManager } from '../../src/Modules/Package/PackageManager';
import { BatchUseView } from '../../src/Modules/Package/View/BatchUseView';
import { ChooseAwardView } from '../../src/Modules/Package/View/ChooseAwardView';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { GoodsFromTip } from '../../src/Modules/Package/View/GoodsFromTip';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { PanelPackage } from '../../src/Modules/Package/View/PanelPackage';
import { Popview_ExpAddUse } from '../../src/Modules/Package/View/Popview_ExpAddUse';
import { PVEBuyEnergyView } from '../../src/Modules/PVE/View/PVEBuyEnergyView';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { items, range } from '../../tables/make';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { gone, hasRedPoint, pass, press, see, slip, texts, touch, touchOutside } from '../game';

const [gold, bottle, welcomeGift, coffee, badge, ticket] = [2, 1001006, 1002010, 1051001, 1000004, 1001002];

test('a player opens a gift, chooses from another, buys bottles and a microphone, and finds them in the bag', async () => {
  const { role } = await enterAsSample();
  const bag = await openBag('礼物');
  await useItem('新人礼包');
  await takeAwards();
  await gone('新人礼包');

  await useItem('自选礼包');
  const gift = await see(ChooseAwardView);
  await touch(gift.btnAdd);
  await touch('名师课程', gift);
  // Adding and then choosing an award leaves the count at 1.
  expect(gift.inputNum.text).toBe('1');
  gift.inputNum.text = '1x';
  // 40000 is far more than the gifts at hand. The count must be cut to what can be opened, which
  // brings six courses in the end.
  gift.inputNum.type('40000');
  const courses = role.count([10, 1002402]);
  await touch(gift.btnUse);
  await takeAwards();
  expect(role.count([10, 1002402])).toBe(courses + 6);

  await touch(bag.btn_return);
  const mall = await openMall('绑钻商店');
  await touchPrice('体力瓶', mall);
  await touch('+10');
  await touch((await see(ShopBuyView)).b1);
  await gone(ShopBuyView);
  await touch('设备商店');
  await touchPrice('专业麦克风', mall);
  await touch((await see(ShopBuyView)).b1);
  await gone(ShopBuyView);
  await touch(mall.btn_return);

  await openBag();
  // The view taken at the start is used again after the bag was closed and reopened. The number of
  // bottles is read from the server's role, so the cell has to show the purchase and not an old
  // count.
  await see(String(role.count([10, bottle])), bag);
  await touch('设备', bag.tabBar);
  await touch('专业麦克风', bag);
  await see(PopviewGotNoWearTip);
});

test('a filter holds until the player picks a tab, and never lets hidden goods through', async () => {
  await enterAsSample(role => role.give([10, 13, 1]));
  // The filter names 13 as well, and the role was given one, yet the list holds just the two
  // stacks of coffee: goods that are hidden stay so even when asked for by id.
  views().openView(PanelPackage, [1, [coffee, 13]]);
  const bag = await see(PanelPackage);
  const listed = () => bag.itemList.array.map(({ id }) => id);
  await see('经验咖啡');
  expect(listed()).toEqual([coffee, coffee]);
  await touch('材料');
  expect(listed()).toContain(badge);
  // `toSorted` returns a copy, so the list is really compared with its sorted self.
  expect(listed()).toEqual(listed().toSorted((a, b) => a - b));
});

test('a double tap on an item leaves its tip open', async () => {
  await enterAsSample();
  await touch('经验奶茶', await openBag());
  // Remembers where the item lies. The double tap then goes to that point, whatever covers it
  // after the first tap.
  const { x, y } = pointer;
  await see(ItemTip);
  await touchOutside();
  await gone(ItemTip);
  // The second tap comes 0.1 seconds after the first and lands while the tip is open. It must not
  // count as a tap outside that closes it.
  for (let half = 0; half < 2; half++) {
    pointer.down(x, y);
    pointer.up(x, y);
    await pass(0.1);
    expect(views().getView(ItemTip)).not.toBeNull();
  }
});

test('a batch takes bound items first, and goes on with what is really left', async () => {
  const { role } = await enterAsSample(role => role.give([1010, welcomeGift, 12], [10, welcomeGift, 2]));
  const stacks = () => role.goods.filter(({ type_id }) => type_id === welcomeGift).map(one => one.current_num);
  views().showMessageUI(BatchUseView, [welcomeGift]);
  const first = await see(BatchUseView);
  // A batch of these gifts is capped at 10, and at the cap the button that adds ten is hidden.
  first.ipt_num.type('40000');
  expect([first.ipt_num.text, first.btn_add10.visible]).toEqual(['10', false]);
  await touch(first.btn_ok);
  await see(AwardsView);
  // The form 1010 gives unbound goods and 10 bound ones. The ten emptied the bound stack first and
  // took the rest from the 12 unbound, which leaves one stack of 5.
  expect(stacks()).toEqual([5]);

  // The batch comes back only after its awards have been closed, and bound and unbound goods can
  // bring a window each, so this taps on until the dialog is there.
  while (!views().getView(BatchUseView)) {
    await pass(1.5);
    await touchOutside();
  }
  const second = await see(BatchUseView);
  expect(second.ipt_num.text).toBe('5');
  await touch(second.btn_ok);
  await takeAwards();
  await pass(1);
  // With nothing left, the dialog must not return a third time.
  expect([stacks(), views().getView(BatchUseView)]).toEqual([[], null]);
});

test('a drink runs for an hour, so one is drunk, and none by who taps on', async () => {
  const { role } = await enterAsSample(role => {
    role.goods = [];
    // Drinks lie under the dialogs.
    role.give(...[1001001, 1001002, 1001004, bottle, ...range(1001007, 1001011)].map(id => items(id, 1)));
    role.give(...range(coffee, coffee + 2).map(id => items(id, 5)));
  });
  // `range` includes its end, so this counts three kinds of drink.
  const left = () => range(coffee, coffee + 2).map(id => role.count([10, id]));
  const tapOn = async () => {
    for (let taps = 0; taps < 8; taps++) await slip(700);
  };
  await openBag();
  await useItem('经验咖啡');
  // The taps go on after the dialog has been asked for. None may confirm it or use a drink, so all
  // three counts stay at 5.
  await tapOn();
  expect(left()).toEqual([5, 5, 5]);
  await touch((await see(BatchUseView)).btn_ok);
  // Tapping on after the confirmed drink must not use another: one coffee is gone, and the count
  // stays at 4.
  await tapOn();
  expect(left()).toEqual([4, 5, 5]);
});

test('a batch that brought no awards is not taken up again after those of something else', async () => {
  await enterAsSample(role => role.give([10, bottle, 20]));
  views().showMessageUI(BatchUseView, [bottle]);
  // Bottles bring no award window, so this batch has none to wait for. The gift's awards, closed
  // further down, must not be taken for its own and reopen the dialog.
  await touch((await see(BatchUseView)).btn_ok);
  await openBag('礼物');
  await useItem('新人礼包');
  await takeAwards();
  await pass(1);
  expect(views().getView(BatchUseView)).toBeNull();
});

test('a batch from bound and unbound goods shows the awards of both', async () => {
  const { role } = await enterAsSample(role => role.give([1010, welcomeGift, 2], [10, welcomeGift, 3]));
  views().showMessageUI(BatchUseView, [welcomeGift]);
  await touch((await see(BatchUseView)).btn_ok);
  // With the one in the sample role there are 4 bound gifts and 2 unbound, at 20000 gold each:
  // first 8万 for the bound, then 4万 for the others. The second window shows once the first is
  // closed.
  await see('8万', await see(AwardsView));
  await touchOutside();
  await see('4万', await see(AwardsView));
  expect(role.count([10, welcomeGift])).toBe(0);
});

test('a screen that uses one of the bag takes what can not be sold', async () => {
  const { role } = await enterAsSample(role => {
    role.goods = [];
    role.energy = 0;
    role.give([1010, bottle, 2], [10, bottle, 2]);
  });
  views().popView(PVEBuyEnergyView);
  await touch('使用', await see(PVEBuyEnergyView));
  await pass(1);
  // The unbound stack keeps its 2 bottles, and the bound one goes from 2 to 1.
  expect(role.goods.map(({ bind, current_num }) => [bind, current_num])).toEqual([
    [false, 2],
    [true, 1],
  ]);
});

test('with a handler the batch has no cap and uses nothing; without items it never shows', async () => {
  const { role } = await enterAsSample();
  const counts: number[] = [];
  // The dialog starts at 1 and the touch below adds 10. With a handler 11 gets through, above the
  // cap of 10 for gifts, and the handler just receives the number: the 25 coffees remain.
  views().showMessageUI(BatchUseView, [coffee, count => counts.push(count)]);
  await touch('+10');
  await touch((await see(BatchUseView)).btn_ok);
  // The role has none of this drink, so the dialog must not appear.
  views().showMessageUI(BatchUseView, [1051003]);
  await pass(1);
  expect(counts).toEqual([11]);
  expect(role.count([10, coffee])).toBe(25);
  expect(views().getView(BatchUseView)).toBeNull();
});

test('a gift is not opened without a count, and a long press tells what an award is', async () => {
  await enterAsSample();
  await openBag('礼物');
  await useItem('自选礼包');
  const gift = await see(ChooseAwardView);
  await pass(0.5);
  // An emptied field is refused with a message, and the gift stays open for the steps below.
  gift.inputNum.$typed('');
  await touch(gift.btnUse);
  await see('请输入正确的使用数量');
  // A short touch selects and must not open a tip, not even a second later. The press that follows
  // is held until `lift` is called, after the tip has come up.
  await touch('名师课程', gift);
  await pass(1);
  expect(views().getView(ItemTip)).toBeNull();
  const lift = press(gift.awardList.cells[1]);
  await see('万能碎片', await see(ItemTip));
  lift();
  expect(gift.GetSelectIndex()).toBe(1);
});

test('a finger that scrolls through the awards of a gift opens no tip', async () => {
  const { role } = await enterAsSample();
  const { id, type_id } = role.goods.find(({ type_id }) => type_id === 1002011)!;
  // Six awards make the list long enough to scroll.
  views().popView(ChooseAwardView, [type_id, id, [0, 1, 2, 0, 1, 2].map(better => items(badge + better, 1))]);
  const gift = await see(ChooseAwardView);
  await pass(0.5);
  const lift = press(gift.awardList.cells[2]);
  // Six moves of 15 carry the finger 90 to the left. After that, holding still for a second must
  // not count as a long press, though the cell touched at first remains selected.
  for (let way = 0; way < 90; way += 15) pointer.move(pointer.x - 15, pointer.y);
  await pass(1);
  expect([gift.GetSelectIndex(), views().getView(ItemTip)]).toEqual([2, null]);
  lift();
});

test('synthesis takes what it shows, once, and its red point goes with the material', async () => {
  const { role, door } = await enterAsSample(role => {
    role.goods = [];
    role.give([10, 2400101, 9]);
  });
  expect(await hasRedPoint(icons.Icon_Package)).toBe(true);
  const bag = await openBag();
  await touch('道具合成');
  const machine = await see(ItemCompoundView);
  await touch('1级魅力芯片', machine.materialList);
  const before = role.count([gold]);
  // The delayed answer makes the second touch fall while the first request is under way. Only one
  // synthesis may result: 9 chips become 6, not 3.
  door.delay = 500;
  await touch('合成一次');
  await touch('合成一次');
  await takeAwards();
  // Of the 6 chips left, each synthesis takes 3 and costs 1000, so the price of all is 2000.
  expect([texts(machine.textMaterialNum), machine.textCompoundAllCost.text]).toEqual([['6/3'], '2000']);
  await touch('全部合成');
  await takeAwards();
  // Three syntheses in total, one and then two, cost 3000 gold and made three chips of level 2.
  expect([before - role.count([gold]), role.count([10, 2400102])]).toEqual([3000, 3]);
  await touch('全部合成');
  await see('1级魅力芯片不足');

  await touch('2级魅力芯片', machine.materialList);
  await touch('全部合成');
  await takeAwards();
  await touch(machine.btnClose);
  await see(PanelPackage);
  // Level 2 was used up too. The red point stands for goods that can be combined, so it must be
  // gone once neither level has enough.
  expect(bag.imgRedPoint.visible).toBe(false);
});

test('material that arrives while synthesis is open shows in the price of all', async () => {
  const { role } = await enterAsSample();
  views().openView(ItemCompoundView);
  await touch('1级魅力芯片');
  await see('3000');
  // Three more chips allow one more synthesis, which raises the price from 3000 to 4000 without a
  // touch in between.
  role.give([10, 2400101, 3]);
  await see('4000');
});

test('synthesis of a heap asks for no more than a request can carry, and only with the gold for it', async () => {
  const { role } = await enterAsSample(role => role.give([10, badge, 120_000]));
  views().openView(ItemCompoundView);
  await touch('初级徽章');
  await touch('全部合成');
  await see('金币不足');
  const better = role.count([10, badge + 1]);
  // At 2000 gold each, this pays for 32767 syntheses. That number, the largest a signed 16-bit
  // integer holds, is the most one request may ask for.
  role.give([gold, 32767 * 2000]);
  await pass(1);
  await touch('全部合成');
  await see(AwardsView);
  expect(role.count([10, badge + 1])).toBe(better + 32767);
});

test('a drink shows among the bonuses until it wears off; one that is missing leads to its sources', async () => {
  await enterAsSample();
  views().popView(Popview_ExpAddUse);
  const drinks = await see(Popview_ExpAddUse);
  const world = drinks.ExpAddInfo.findChild('NodeWorldLvExp');
  await touch('使用', drinks.ExpAddItem2);
  const batch = await see(BatchUseView);
  // Unlike the gift with a choice, this dialog accepts an emptied field: the remaining time seen
  // below shows that a drink was taken.
  batch.ipt_num.$typed('');
  await touch(batch.btn_ok);
  await see('剩余: 7');
  await see('经验奶茶剩余时间为');
  // The line for the running drink pushes the world bonus down. After four hours the line is gone
  // and the bonus must have moved up again.
  const lower = world.y;
  await pass(4 * 3600);
  await gone(/剩余时间为/);
  expect(world.y).toBeLessThan(lower);
  await touch('获取', drinks.ExpAddItem3);
  await see(GoodsFromTip);
});

test('the sources of an award lie over it, and a way to one leads away from both', async () => {
  await enterAsSample();
  const closed = vi.fn();
  AwardsTip.ShowPanel(CommonItem.getAwards([items(coffee, 1)]), closed);
  const awards = await see(AwardsView);
  await pass(1);
  await touch(awards.awardList.cells[0]);
  await touch('获取', await see(ItemTip));
  const sources = await see(GoodsFromTip);
  // Closing the sources must leave the awards open beneath them, which is why the same cell can be
  // touched again.
  await touch(sources.btn_close);
  await touch(awards.awardList.cells[0]);
  await touch('获取', await see(ItemTip));
  await touch('绑钻商店', await see(GoodsFromTip));
  await touch((await see(PanelShop)).btn_return);
  // The callback runs when the awards close, and following the link closes them. Looking at tips
  // and sources before that must not have called it, nor may it run twice.
  expect(closed).toHaveBeenCalledOnce();
});

test('a ticket leads to its screen, whatever window has come over the bag', async () => {
  await enterAsSample(role => role.give(items(ticket, 1)));
  const bag = await openBag();
  views().popView(AskView);
  await see(AskView);
  // The bag is covered by the other window, so the ticket is used through the manager. The link
  // has to close that window as well, hence the empty list of pop-ups.
  getInstance(PackageManager).UsePgood(bag.itemDatas.find(({ id }) => id === ticket)!);
  await see(PanelDrawNew);
  expect(views().popViewList).toEqual([]);
});

test('the first boss drops a crate that is offered for opening as soon as the level allows it', async () => {
  const { role } = await enterAsNewcomer(role => {
    role.base.level = 7;
  });
  role.give(items(1002020, 1));
  await pass(3);
  // Three seconds are enough for an offer to show, so its absence means that level 7 holds it
  // back.
  expect(texts()).not.toContain('设备补给箱');
  // Grants the experience listed for level 7, after which the crate is offered.
  role.addExp(row('level', 7, 'level')!.exp);
  // The pattern fixes just the start of the label, since what follows the bracket may vary.
  await touch(/^使用\(/, await see(QuickUse));
  await takeAwards();
  expect(role.equipment).toHaveLength(1);
});
