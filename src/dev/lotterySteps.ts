import { icons } from '../Modules/Common/links/icons';
import { type LotteryInfo, lottery } from '../Modules/Lottery/LotteryManager';
import { PanelLotteryTipView } from '../Modules/Lottery/View/PanelLotteryTipView';
import { PanelLotteryView } from '../Modules/Lottery/View/PanelLotteryView';
import { gone, see, touch, touchIcon } from './play';

export const byLevel = (...pairs: [level: number, value: number][]) => pairs.map(([key, value]) => ({ key, value }));

/** Term 5 is on sale; in the last one the player won with the signs 7 and 11. */
export function feedLottery(changes: Partial<LotteryInfo> = {}) {
  lottery().initLotteryInfo({
    term: 5,
    state: 0,
    secret: 5,
    time: 9000,
    buy: [11, 2, 5],
    prize: byLevel([0, 1], [2, 1]),
    last: byLevel([-1, 7], [0, 4], [1, 1], [2, 11], [2, 6], [3, 2], [3, 9], [3, 12]),
    last_buy: [3, 7, 11],
    his: byLevel([0, 1], [2, 3], [3, 6]),
    ...changes,
  });
}

/** Opens the lottery, and closes the rules that show on the first visit of a day. */
export async function openLottery() {
  await touchIcon(icons.Icon_Lottery);
  await touch((await see(PanelLotteryTipView)).btn_close);
  await gone(PanelLotteryTipView);
  return see(PanelLotteryView);
}
