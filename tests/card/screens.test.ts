/*
 * Plays through the wall of cards and the detail over it: recruiting, levels, stages, stars,
 * fetters and jobs. The helpers log a role in, open the wall, keep it in one shared variable and
 * read the detail by node paths below it. Many tests compare two sides, the role on the server,
 * which changes as soon as a request is handled, and the page, which follows with its animation.
 * Others set door.delay and tap again before the answer, to show that one tap pays for one thing.
 * The bars of the HUD are checked throughout, since the detail hides some of them and has to bring
 * them back.
 */
import { expect, test, vi } from 'vitest';
import { decideFight } from '../../server/contests/fight';
import { getInstance } from '../../src/Common';
import { BaseView } from '../../src/Core/View/BaseView';
import { views } from '../../src/Core/View/UIManager';
import type { List } from '../../src/engine';
import { type Label, storage } from '../../src/engine';
import { cards } from '../../src/Modules/Card/CardManager';
import { CardModel } from '../../src/Modules/Card/CardModel';
import { CardTab } from '../../src/Modules/Card/enums';
import type { CardItem } from '../../src/Modules/Card/View/CardItem';
import { CardNewRoleView } from '../../src/Modules/Card/View/CardNewRoleView';
import { PanelCardFetter } from '../../src/Modules/Card/View/PanelCardFetter';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { EnumSoundType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { GameStringUtil } from '../../src/Modules/Common/texts/GameStringUtil';
import { GoodsFromTip } from '../../src/Modules/Package/View/GoodsFromTip';
import { sounds } from '../../src/Modules/Sound/SoundManager';
import { upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { checkpoint } from '../../tables/stages';
import { enterAsNewcomer, enterAsSample, type Visit } from '../entry';
import { answerAlert, pass, press, see, slip, texts, touch, touchIcon, until } from '../game';

/**
 * Shared by the helpers below, so a test has to open the wall before it uses any of them. Each new
 * opening replaces it.
 */
let wall: PanelCardView;

const node = (path: string) => wall.cardOverView.findChild<Label>(path);
const tap = (path: string) => touch(node(path));
/**
 * Gives false in place of a name when the detail is hidden, so one comparison covers both.
 */
const shownName = () => wall.cardOverView.visible && node('roleInfo/TextName').text;
/**
 * The places of the visible pages, comparable with CardTab. A list shows at once if two pages are
 * open, or none.
 */
const openTabs = () => node('ViewStack').children.flatMap((tab, index) => (tab.visible ? index : []));
/**
 * Cells stay in the list when there are fewer cards, so the hidden ones have to be left out.
 */
const names = (cells: CardItem[]) => cells.filter(cell => cell.visible).map(cell => cell.textName.text);
const levelUp = 'ViewStack/item1/Exp/LevelUpBox/BtnUpgrade';
const shownLevel = () => Number(node('ViewStack/item1/Exp/TextLevel').text);

/**
 * Names the visible bars in a fixed order. An empty string means that all three are hidden.
 */
function hud() {
  const { BottomBtnsUI, UpMoneyUI, UpRoleHeadUI } = upperPanel();
  const bars = { bottom: BottomBtnsUI, money: UpMoneyUI, role: UpRoleHeadUI };
  return Object.entries(bars)
    .flatMap(([name, bar]) => (bar?.visible ? name : []))
    .join(' ');
}

async function openWall(...prepare: Parameters<typeof enterAsSample>): Promise<Visit> {
  const visit = await enterAsSample(...prepare);
  await pass(1);
  await touchIcon(icons.Icon_Card);
  wall = await see(PanelCardView);
  return visit;
}

async function openCard(name: string, tab?: string): Promise<Visit> {
  const visit = await openWall();
  await touch(name, wall.list1);
  if (tab) await touch(tab, node('Tab'));
  return visit;
}

class Elsewhere extends BaseView {}

/** Another full screen covers the cards for a while. */
async function away(meanwhile: () => unknown) {
  // Covering hides the wall without closing it, so whatever happens meanwhile reaches it unseen
  // and must be right when it is shown again.
  views().openView(Elsewhere);
  const cover = await see(Elsewhere);
  await meanwhile();
  cover.close();
}

test('the wall sorts both kinds of cards; a tap recruits, or tells where the fragments are', async () => {
  await openWall();
  expect([names(wall.cardItemList1), names(wall.cardItemList2)]).toEqual([
    ['林夏', '糖糖', '阿凯', '小雨'],
    ['老猫', '墨白', '安娜', '苏沐'],
  ]);
  await touch(wall.cardItemList2[3].btnGet);
  const tip = await see(GoodsFromTip);
  expect(texts(tip)).toEqual(expect.arrayContaining(['苏沐', '版权风波']));
  tip.close();

  // Cell 0 holds 老猫, who can be recruited at once. She moves to the upper list and 墨白 takes her
  // cell.
  await touch(wall.cardItemList2[0]);
  await see('我的朋友 5/8');
  expect([names(wall.cardItemList1)[2], names(wall.cardItemList2)]).toEqual(['老猫', ['墨白', '安娜', '苏沐']]);
  // The second half of a double tap meets who has moved up.
  await touch(wall.cardItemList2[0]);
  await see(CardNewRoleView);
  // The second tap landed on another card while the first was being answered, and it must not open
  // that card's tip.
  expect(views().getView(GoodsFromTip)).toBeNull();
});

test('a newcomer recruits 小雨, and raises her until the first boss can be beaten', async () => {
  const { role } = await enterAsNewcomer(role => role.give([8, 3000], [10, 1010009, 30], [2, 2000]));
  const [boss] = checkpoint.filter(stage => stage.isBoss);
  // Reads the role's power anew at each call, so the same question can be put before and after the
  // training.
  const wins = () => decideFight(boss, role.power, role.chance).stars > 0;
  await pass(1);
  await touchIcon(icons.Icon_Card);
  wall = await see(PanelCardView);
  await touch('小雨', wall.list2);
  await touch('欢迎加入');
  // Her 升级 lies there.
  await slip(700);
  await pass(0.5);
  // At level 1 the boss still wins, the button for ten levels is not offered yet, and the tap
  // while her page opened has bought nothing.
  expect([wins(), texts(wall).includes('升10级'), role.cards[0].level]).toEqual([false, false, 1]);
  for (let level = 2; level <= 8; level++) {
    await tap(levelUp);
    // Waits for the page and not just the server, so the next tap meets a bar that has finished.
    await until(() => shownLevel() === level);
  }
  expect(wins()).toBe(true);
});

test('the arrows go round the roster and keep the tab; the way back restores wall and HUD', async () => {
  await openCard('林夏', '升星');
  expect(hud()).toBe('money');
  // 林夏 is first in the roster, so going back leads round to the last, 小雨, and going on returns to
  // the start.
  await tap('BtnLastCard/Btn');
  expect([shownName(), openTabs(), cards().CardStarView?.curCardId]).toEqual(['小雨', [CardTab.Star], 2001]);
  await tap('BtnNextCard/Btn');
  expect(shownName()).toBe('林夏');
  await tap('BtnReturn');
  expect([shownName(), openTabs()]).toEqual([false, []]);
  expect([wall.IsActive(), hud()]).toEqual([true, 'bottom money role']);
});

test('a jump opens card and tab, and returns to where it began; one to a stranger shows the wall', async () => {
  await openCard('阿凯');
  wall.close();
  // The tab has to be set before the jump, which uses it up: the second jump below opens on Level.
  cards().jumpCardTab = CardTab.Advance;
  cards().JumpShowCardDetailView(2003);
  await see(PanelCardView);
  expect([shownName(), openTabs(), hud()]).toEqual(['糖糖', [CardTab.Advance], 'money']);
  await tap('BtnNextCard/Btn');
  // After the move to 阿凯, being covered and shown again must not repeat the jump to 糖糖.
  await away(() => {});
  expect([shownName(), openTabs()]).toEqual(['阿凯', [CardTab.Advance]]);
  await tap('BtnReturn');
  // The jump began outside the wall, so the way back closes the wall as well and does not stop at
  // its lists.
  expect([wall.IsActive(), hud()]).toEqual([false, 'bottom money role']);

  cards().JumpShowCardDetailView(2003);
  await see(PanelCardView);
  expect(openTabs()).toEqual([CardTab.Level]);
  wall.close();
  // The role does not own 2008, so there is no detail to open. The wish is cleared all the same
  // and cannot take effect later.
  cards().JumpShowCardDetailView(2008);
  await see(PanelCardView);
  expect([shownName(), hud()]).toEqual([false, 'bottom money role']);
  expect(cards().JumpCardId).toBe(0);
});

test('a kept detail catches up with card and purse, and closes when its card is gone', async () => {
  const { role } = await openCard('糖糖');
  await away(async () => {
    // Both changes happen under the cover: one level is bought, 12 to 13, and then the purse is
    // emptied down to 5 gold.
    getInstance(CardModel).UpgradeCardTos(2003);
    await pass(1);
    role.pay([2, role.attr.gold - 5]);
    await pass(1);
  });
  expect([shownLevel(), hud()]).toEqual([13, 'money']);
  expect(node('ViewStack/item1/Exp/LevelUpBox/TextGold').color).toBe('#FF0000');
  await tap(levelUp);
  await see('金币不足');
  // Takes the cards away on the client alone, which is enough to leave the hidden detail without
  // its card.
  await away(() => cards().SetCardList([]));
  expect([shownName(), hud()]).toEqual([false, 'bottom money role']);
});

test('the next role gets a wall of its own', async () => {
  await openCard('小雨', '升星');
  const first = wall;
  // The second login runs on the same client, and this role has no cards. The first wall must be
  // destroyed and not reused with its old contents.
  await openWall(role => role.cards.splice(0));
  expect(first.destroyed).toBe(true);
  expect([shownName(), names(wall.cardItemList1)]).toEqual([false, []]);
});

test('the level shows when the bar has filled for each; a second tap takes the bar over', async () => {
  const { role } = await openCard('林夏');
  await touch('升10级');
  await pass(0.5);
  // The server has all ten levels at once, while the page still shows 8, because the bar fills
  // once for each level.
  expect([role.cards[3].level, shownLevel()]).toEqual([18, 8]);
  await tap(levelUp);
  // The second tap cuts the long animation short; waiting for all ten fillings would take more
  // than 0.6 s.
  await until(() => shownLevel() === 19, 0.6);
  const widths = new Set<number>();
  for (let frame = 0; frame < 40; frame++) {
    widths.add(node('ViewStack/item1/Exp/ProgressBar/fill').width);
    await pass(0.03);
  }
  // Forty samples over 1.2 s all read 0. An animation left over from before would still be writing
  // other widths.
  expect([...widths]).toEqual([0]);

  // This buys level 20, the limit of her stage, so the tap after it has to be refused with a
  // message.
  await tap(levelUp);
  await pass(1);
  await tap(levelUp);
  await see('朋友等级达到当前阶级上限，请先突破');
});

test('a tap takes what stands on its button: while the bar fills, on a slow line, and with a coin too few', async () => {
  const ten = 'ViewStack/item1/Exp/LevelUp10Box/BtnUpgrade10';
  const { role } = await openCard('林夏');
  for (const button of [ten, levelUp]) {
    const { gold } = role.attr;
    // The price is read before the tap. In the second round the bar is still filling from the
    // first, and the price on the button must already be the new one.
    const written = texts(node(button).parent);
    await tap(button);
    await pass(0.2);
    expect(written).toContain(GameStringUtil.GetMoneyFormatZh(gold - role.attr.gold));
  }

  const slow = await openCard('林夏');
  // A level costs 100 times the level she has, so ten from level 8 cost 800 + 900 + ... + 1700 =
  // 12500. With 12499 the button can offer nine, for 10800.
  slow.role.pay([2, slow.role.attr.gold - 12_499]);
  await pass(0.1);
  slow.door.delay = 400;
  await tap(ten);
  await tap(levelUp);
  await pass(3);
  expect(slow.role.cards[3]).toMatchObject({ level: 17, exp: 0 });
  // 12499 - 10800 = 1699, one short of the 1700 for the next level, so the second tap has bought
  // nothing.
  expect(slow.role.attr.gold).toBe(1699);
});

test('on a slow line, ten levels that buy nothing make no sound', async () => {
  const { role, door } = await openCard('林夏');
  door.delay = 1000;
  const played = vi.spyOn(sounds(), 'PlaySound');
  for (const _ of [1, 2]) await tap('ViewStack/item1/Exp/LevelUp10Box/BtnUpgrade10');
  await pass(3);
  expect(role.cards[3].level).toBe(18);
  // Level 18 shows that one of the two taps bought ten levels, and the sound must go with that one
  // alone.
  expect(played.mock.calls.filter(([type]) => type === EnumSoundType.PropTrainCard)).toHaveLength(1);
});

test('on a slow line a tap on the next level finds its price, and takes no gold that buys nothing', async () => {
  const { role, door } = await openCard('林夏');
  // Enough for three levels, 800 + 900 + 1000 = 2700, with 50 left over.
  role.pay([2, role.attr.gold - 2750]);
  await pass(0.1);
  door.delay = 1000;
  const written: number[] = [];
  for (const _ of [1, 2, 3, 4]) {
    // The taps are 0.2 s apart and the answers take a second, so the page has to count the levels
    // under way to show the right price.
    written.push(Number(node('ViewStack/item1/Exp/LevelUpBox/TextGold').text));
    await tap(levelUp);
    await pass(0.2);
  }
  await see('金币不足');
  await pass(3);
  expect(written).toEqual([800, 900, 1000, 1100]);
  expect(role.attr.gold).toBe(50);
});

test('at the last level of her last stage a streamer is done, and nothing asks for more', async () => {
  await openWall(role => Object.assign(role.cards[0], { level: 100, stage: 5 }));
  await touch('小雨', wall.list1);
  // Both buttons give way to the picture that says she is finished, so no price can be asked.
  const shown = ['LevelUpBox', 'LevelUp10Box', 'maxImg'].filter(name => node(`ViewStack/item1/Exp/${name}`).visible);
  expect(shown).toEqual(['maxImg']);
});

test('a late reply about one streamer leaves the page of another as it is, and the next tap pays for her', async () => {
  const { role, door } = await openCard('林夏');
  door.delay = 500;
  await tap(levelUp);
  await tap('BtnNextCard/Btn');
  // Waits until the server has raised 林夏. By then the page shows 糖糖, and the answer must not write
  // its level there.
  await until(() => role.cards[3].level === 9);
  await pass(1);
  expect([shownName(), shownLevel()]).toEqual(['糖糖', 12]);
  await tap(levelUp);
  await pass(2);
  // One level for each of the two: the second tap paid for the streamer on the page, 12 to 13.
  expect(role.cards.slice(2).map(card => card.level)).toEqual([13, 9]);
  await tap('BtnLastCard/Btn');
  expect([shownName(), shownLevel()]).toEqual(['林夏', 9]);
});

test('a new stage is celebrated without the money bar; what is lacking for the next is told', async () => {
  const { role } = await openCard('小雨', '突破');
  const advance = () => tap('ViewStack/item2/Info/itemBox/BtnAdvance');
  await advance();
  const box = wall.findChild('TipLayer/PanelAdvanceUp');
  await see('突破+2', box);
  // The panel hides even the money bar, which returns when it is confirmed.
  expect([hud(), texts(box.findChild('infoBox')).slice(0, 4)]).toEqual(['', ['等级上限', '20', '魅力', '40']]);
  await pass(1);
  await touch('确定', box);
  expect(hud()).toBe('money');

  await advance();
  await see('卡牌等级不足');
  // Changes the level on the server alone. The upgrade after it has an answer, and that brings the
  // new level to the page.
  Object.assign(role.cards[0], { level: 39 });
  getInstance(CardModel).UpgradeCardTos(2001);
  await pass(1);
  await advance();
  await see('材料不足');
  // The refusal also opens the tip on where to find what is lacking.
  await see('中级徽章', await see(GoodsFromTip));
});

test('the tick lets universal fragments pay, and a star that arrives elsewhere leaves that HUD alone', async () => {
  const { role, door } = await openCard('糖糖', '升星');
  const starUp = () => tap('ViewStack/item3/upBox/BtnStarUp');
  // Ten universal fragments are there from the start, but without the tick they do not count, so
  // the first try fails.
  role.give([10, 1010001, 10]);
  await starUp();
  await see('碎片不足');
  await see(' X 10');
  await touch('不足时自动使用');
  expect(storage.get('pelv_autoWangneng')).toBe('true');
  door.delay = 1000;
  await starUp();
  await away(async () => {
    await see('升星成功');
    // The star succeeds under the cover. On the wall a celebration would hide the money bar; here
    // it has to stay, since another screen is in front.
    expect(hud()).toBe('money');
  });
  // All ten were used, and the page shown again already asks for the 20 of the next star.
  await see(' X 0');
  await see('/20');
});

test.each([
  { buys: 'star', name: '小雨', tab: '升星', button: 'item3/upBox/BtnStarUp', grown: { star: 2 } },
  {
    buys: 'ten levels',
    name: '林夏',
    tab: '升级',
    button: 'item1/Exp/LevelUp10Box/BtnUpgrade10',
    grown: { level: 18 },
  },
])('a second tap on a slow line buys nothing twice: $buys', async ({ name, tab, button, grown }) => {
  const { role, door } = await openCard(name, tab);
  // Found by its id, because the server keeps the cards in another order than the wall shows them.
  const card = role.cards.find(({ id }) => id === cards().CardOverView?.curCardId);
  // Enough to pay for more than one purchase, so a second one cannot fail merely for want of
  // fragments.
  role.give([10, 1010009, 100]);
  door.delay = 500;
  for (const _ of [1, 2]) await tap(`ViewStack/${button}`);
  // This finger comes down on the old price, and is lifted from the new one.
  const lift = press(node(`ViewStack/${button}`));
  await pass(2);
  lift();
  await pass(3);
  // The growth of exactly one purchase, after two quick taps and one long press.
  expect(card).toMatchObject(grown);
});

test('fetters list the card itself first, and mark who is missing', async () => {
  await openCard('林夏');
  await tap('ViewStack/item1/Property/fetterClickBox');
  const { fetterList } = await see(PanelCardFetter);
  await see('黄金档', fetterList);
  await pass(0.1);
  // The second fetter. 2005 stands before 2004, so the order is not by id: the card itself leads.
  const bound = fetterList.cells[1].findChild<List>('cardList');
  expect([bound.array, bound.cells.map(texts)]).toEqual([
    [2005, 2004, 2008],
    [['内容总监'], ['未招募'], ['未招募']],
  ]);
});

test('the job tab offers what fits each job, and sends nothing', async () => {
  await openCard('阿凯');
  await pass(1);
  // Written straight into the client's copy of the card: job 2 is held, and 1 and 2 are learned.
  // The switch of tabs after it makes the page read this.
  Object.assign(cards().GetCardInfo(2002) ?? {}, { job: 2, active_job: [1, 2] });
  cards().CardOverView?.OnSwitch(CardTab.Job);
  const offerOf = async (box: number) => {
    await tap(`ViewStack/item4/jobBox${box}`);
    await pass(0.1);
    return texts(node('ViewStack/item4/jobInfoBox')).join(' ');
  };
  // The job she holds offers nothing, a learned one can be switched to for 50, and others show
  // their price or what they still require.
  expect(await offerOf(2)).toBe('');
  expect(await offerOf(6)).toBe('8万');
  expect(await offerOf(3)).toBe('3 /20 2万 需要 突破+2 转职');
  await offerOf(4);
  await touch('转职');
  await see('突破等级不足');
  expect(await offerOf(1)).toBe('50 已学会，可以切换回来 切换');
  await touch('切换');
  await answerAlert('是否消耗50钻石进行切换？');
  // Even after the player has agreed to pay, the way ends in a message and the job stays as it
  // was.
  await see('功能暂未开放');
});
