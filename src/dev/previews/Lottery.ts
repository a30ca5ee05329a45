import { range } from '../../../tables/make';
import { views } from '../../Core/View/UIManager';
import { icons } from '../../Modules/Common/links/icons';
import { ClaimState } from '../../Modules/Lottery/enums';
import type { LotteryInfo } from '../../Modules/Lottery/LotteryManager';
import { PanelLotteryAwardView } from '../../Modules/Lottery/View/PanelLotteryAwardView';
import { PanelLotteryBuyView } from '../../Modules/Lottery/View/PanelLotteryBuyView';
import { feedLottery, openLottery } from '../lotterySteps';
import { previews, see, touch, touchIcon } from '../preview';

/** Without `info`, as players find it. */
const visit = (info: Partial<LotteryInfo> | null, ...steps: (string | (() => unknown))[]) => ({
  after: 2,
  async show() {
    if (info) feedLottery(info);
    await openLottery();
    for (const step of steps) await (typeof step === 'string' ? touch(step) : step());
  },
});

const won = { state: ClaimState.Claimable, buy: range(1, 9) };
const pickSign = async () => touch((await see(PanelLotteryBuyView)).box_items.findChild('img_item8'));
const showPrize = () => views().popView(PanelLotteryAwardView, [{ count: 500_000 }, { count: 20_000 }]);

export default previews({
  rules: () => touchIcon(icons.Icon_Lottery),
  empty: visit(null),
  drawn: visit(won),
  tickets: visit(won, '更多'),
  prize: visit(won, showPrize),
  buy: visit({}, '购买彩票', pickSign),
  allBought: visit({ buy: range(1, 12) }, '购买彩票'),
  lastTerm: visit({}, '上期购买'),
  wins: visit({}, '历史记录'),
  gains: visit(null, '历史记录', '全服记录'),
  losses: visit(null, '历史记录', '全服记录', '亏损榜'),
  rank: visit(null, '排行榜'),
});
