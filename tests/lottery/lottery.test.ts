import { afterEach, expect, test, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { feedLottery, openLottery } from '../../src/dev/lotterySteps';
import { storage } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { ClaimState } from '../../src/Modules/Lottery/enums';
import { lottery } from '../../src/Modules/Lottery/LotteryManager';
import { LotteryModel } from '../../src/Modules/Lottery/LotteryModel';
import { PageLotteryServerHistory } from '../../src/Modules/Lottery/View/PageLotteryServerHistory';
import { PanelLotteryBuyView } from '../../src/Modules/Lottery/View/PanelLotteryBuyView';
import { PanelLotteryHistoryView } from '../../src/Modules/Lottery/View/PanelLotteryHistoryView';
import { PanelLotteryLastBuyView } from '../../src/Modules/Lottery/View/PanelLotteryLastBuyView';
import { PanelLotteryRankView } from '../../src/Modules/Lottery/View/PanelLotteryRankView';
import { PanelLotteryTipView } from '../../src/Modules/Lottery/View/PanelLotteryTipView';
import { signsOn } from '../../src/Modules/Lottery/View/tickets';
import { m_rank_list_toc } from '../../src/Modules/Net/Proto';
import { RankModel } from '../../src/Modules/Rank/RankModel';
import { range } from '../../tables/make';
import { enterAsSample } from '../entry';
import { gone, pass, see, shown, texts, touch, touchIcon } from '../game';

afterEach(() => {
  vi.restoreAllMocks();
  storage.clear();
});

test('the player reads the rules once a day, and pages through the rankings', async () => {
  await enterAsSample();
  storage.set(`${Global.role_id}_LotteryTime`, '{broken');
  const screen = await openLottery();
  expect(texts(screen)).toEqual(expect.arrayContaining(['第1期开奖情况', '特等奖(尚未开奖)']));
  expect(texts(screen)).not.toContain('00:00:00');
  await touch('购买彩票');
  await see('本期彩票已停止购买');

  await touch('排行榜');
  const rank = await see(PanelLotteryRankView);
  await see('无排名', rank);
  expect(rank.rankList.array).toHaveLength(20);
  await touch(rank.btn_close);

  await touch('历史记录');
  const history = await see(PanelLotteryHistoryView);
  const places = () => history.rankList.array.map(({ row }) => row);
  await touch('全服记录');
  await pass(0.5);
  history.rankList.scrollTo(20);
  getInstance(RankModel).rankListTos(history.serverPage.curRankId, 2);
  await pass(0.5);
  expect(places()).toEqual(range(1, 40));
  history.serverPage.SetRankListData(
    Object.assign(new m_rank_list_toc(), { succ: false, rank_id: history.serverPage.curRankId, page_num: 3 }),
  );
  history.rankList.scrollTo(40);
  await pass(0.5);
  expect(places().length, 'a refusal is no page').toBeGreaterThan(40);
  await touch('亏损榜');
  await pass(0.5);
  expect([history.txt_valueName.text, places()]).toEqual(['亏损', range(1, 20)]);
  await touch(history.btn_close);
  await gone(PanelLotteryHistoryView);
  expect([PageLotteryServerHistory.Instance, PanelLotteryRankView.Instance]).toEqual([null, null]);

  await touch(screen.btn_close);
  await touchIcon(icons.Icon_Lottery);
  await pass(1);
  expect(shown().some(node => node instanceof PanelLotteryTipView)).toBe(false);
});

test('the red point shows for a prize, or while nothing is bought and sales go on', async () => {
  await enterAsSample();
  const cases: [ClaimState, time: number, buy: number[], isOn: boolean][] = [
    [ClaimState.None, 1801, [], true],
    [ClaimState.None, 1800, [], false],
    [ClaimState.Claimed, 1801, [3], false],
    [ClaimState.Claimable, 0, [3], true],
  ];
  for (const [state, time, buy, isOn] of cases) {
    feedLottery({ state, time, buy });
    expect(lottery().checkRedPoint(), `${state}, ${time}`).toBe(isOn);
  }
  await enterAsSample();
  expect(lottery().checkRedPoint(), 'of the next role').toBe(false);
});

test('new info replaces the old, and is asked for once when its time is up', async () => {
  await enterAsSample();
  const ask = vi.spyOn(getInstance(LotteryModel), 'getLotteryInfoTos');
  feedLottery();
  feedLottery({ time: 3, prize: null });
  expect(lottery().curBuy).toEqual([2, 5, 11]);
  expect(lottery().getLastResultByLevel(0)).toEqual([7, 4]);
  expect(lottery().getPrizeByLevel(0)).toBe(false);
  ask.mockClear();
  await pass(6);
  expect([lottery().leftTime, ask.mock.calls.length]).toEqual([0, 1]);
});

test('a running term: last tickets are marked, wins add up, and only a sign not yet held is bought', async () => {
  await enterAsSample();
  const buy = vi.spyOn(getInstance(LotteryModel), 'buyLotteryTos');
  feedLottery();
  await openLottery();
  await see('第4期开奖情况');

  await touch('上期购买');
  const last = await see(PanelLotteryLastBuyView);
  const marks = signsOn(last.box_items).flatMap(({ id, mark }) => (mark.visible ? `${id} ${mark.skin}` : []));
  expect(marks).toEqual(['3 Lottery/lottery_006.png', '7 Lottery/lottery_010.png', '11 Lottery/lottery_010.png']);
  await touch(last.btn_close);

  await touch('历史记录');
  const history = await see(PanelLotteryHistoryView);
  expect([history.txt_allNum.text, history.txt_allValue.text]).toEqual(['10', '590000']);
  await touch(history.btn_close);

  await touch('购买彩票');
  const dial = await see(PanelLotteryBuyView);
  expect(dial.txt_cost.text).toBe('4000');
  await touch(dial.box_items.findChild('img_item2'));
  await touch(dial.btn_buy);
  await see('请选中想要购买的生肖');
  await touch(dial.box_items.findChild('img_item8'));
  await touch(dial.btn_buy);
  dial.onBuyClick();
  expect(buy.mock.calls).toEqual([[8]]);
  await see('功能暂未开放');
});
