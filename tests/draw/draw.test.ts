import { afterEach, expect, test, vi } from 'vitest';
import { views } from '../../src/Core/View/UIManager';
import { PanelAnchorIllustration } from '../../src/Modules/AnchorIllustration/View/PanelAnchorIllustration';
import { cards } from '../../src/Modules/Card/CardManager';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { config } from '../../src/Modules/Config/ConfigManager';
import { draws } from '../../src/Modules/Draw/DrawManager';
import { DrawAwardView } from '../../src/Modules/Draw/View/DrawAwardView';
import { PanelDrawNew } from '../../src/Modules/Draw/View/PanelDrawNew';
import { PanelDrawPreView } from '../../src/Modules/Draw/View/PanelDrawPreView';
import { mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { net } from '../../src/Modules/Net/NetManager';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { enterAsSample } from '../entry';
import { gone, pass, see, texts, touch, touchIcon, touchOutside, until } from '../game';

async function openPools() {
  await enterAsSample();
  mainUi().OnClickIcon(icons.Icon_Draw);
  return see(PanelDrawNew);
}

afterEach(() => vi.restoreAllMocks());

test('a draw says that it is closed, and asks the server nothing', async () => {
  const pools = await openPools();
  await pass(1);
  const sent = vi.spyOn(net(), 'SendTos');
  await touch('猎聘10次');
  await see('功能暂未开放');
  expect([sent.mock.calls, pools.IsWaiting]).toEqual([[], false]);
});

test('the countdown ends in a free draw, and stops', async () => {
  const pools = await openPools();
  pools.SetData({ daily_free: 1, time: Global.GetServerTime() + 3 });
  await see(/后免费/);
  await see('免费 招聘一次');
  expect([pools._timerID, pools.zpView.findChild('oneCost').visible]).toEqual([null, false]);
});

test('the preview stacks the tiers that have cards', async () => {
  const pools = await openPools();
  const lists: Record<number, string> = { 108: '2001##2002#2003#2004#2005#', 107: '', 106: '2006' };
  const find = config().GetConfigByIdAync.bind(config());
  vi.spyOn(config(), 'GetConfigByIdAync').mockImplementation((name, id) =>
    name === 'Common' && typeof id === 'number' && id in lists ? { id, Value: lists[id] } : find(name, id),
  );
  await touch('预览', pools.zpView);
  const { box_level3: best, box_level2: middle, box_level1: last, box_content } = await see(PanelDrawPreView);
  expect(texts(best).filter(text => text === '1级')).toHaveLength(5);
  expect(middle.visible).toBe(false);
  expect(last.y).toBe(best.height + 20);
  expect(box_content.height).toBe(last.y + last.height);
  expect(best.height - last.height).toBe(246);
});

test('a tap on an own streamer in the preview shows her, and the way back leads to the pools', async () => {
  const pools = await openPools();
  await touch('预览', pools.lpView);
  const preview = await see(PanelDrawPreView);
  await touch(cards().GetCardConfig(cards().cardList[0].id)!.name, preview);
  const { cardOverView } = await see(PanelCardView);
  await until(() => cardOverView.visible);
  await touch(cardOverView.findChild('BtnReturn'));
  await see(PanelDrawNew);
  await touch(pools.btnClose);
  await touchIcon(icons.Icon_Card);
  await pass(1);
  expect((await see(PanelCardView)).cardOverView.visible).toBe(false);
});

test.each([
  {
    drawn: [2001, 2002, 2003, 2004, 2005, 2001],
    given: [9, 10, 9],
    xs: [13, 191, 369, 547, 280],
    counts: [20, 10],
    height: 1026,
  },
  { drawn: [2001, 2008], given: [], xs: [280], counts: [], height: 585 },
  { drawn: [2008], given: [9, 10, 11, 12, 13], xs: [], counts: [10, 10, 10, 10, 10], height: 477 + 144 },
  { drawn: [], given: [], xs: [], counts: [], height: 266 },
])('the summary of $drawn and goods $given', async ({ drawn, given, ...wanted }) => {
  await enterAsSample();
  cards().AwardNewCard = [2001, 2002, 2003, 2004, 2005];
  cards().OldCarAwards = CommonItem.getAwards(given.map(n => [10, 1010000 + n, 10]));
  draws().GetAwards = CommonItem.getAwards(drawn.map(id => [15, id, 1]));
  draws().ShowAwardView();
  const summary = await see(DrawAwardView);
  expect({
    xs: summary.CardListView.children.map(({ x }) => x),
    counts: summary.GoodsListView.array?.map(({ count }) => count) ?? [],
    height: summary.AwardView.height,
  }).toEqual(wanted);
  await touchOutside();
  await gone(DrawAwardView);
  expect([cards().AwardNewCard, cards().OldCarAwards]).toEqual([[], []]);
});

test('the book opens an entry from its level on, and a reused cell leads to the streamer that it shows', async () => {
  await enterAsSample();
  views().openView(PanelAnchorIllustration);
  const book = await see(PanelAnchorIllustration);
  await touch('红色');
  await see('国风舞者');
  expect(texts(book.anchorList).slice(4, 8)).toEqual(['星级主厨', '0/10', '赛车女王', '41级激活']);
  await touch('赛车女王');
  await see('赛事中获得');
});
