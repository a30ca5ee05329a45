import { expect, test } from 'vitest';
import { tell } from '../../src/Common';
import { collect, midWeek, weekend } from '../../src/dev/activityWeekSteps';
import { openHarbour, tellBosses } from '../../src/dev/bossBanquet';
import { feedStrategies, openStrategies } from '../../src/dev/cyberCelebritySteps';
import { feedHunt, openHunt } from '../../src/dev/huntTreasureSteps';
import { feedLottery, openLottery } from '../../src/dev/lotterySteps';
import { feedTemple } from '../../src/dev/mammon';
import { Picture } from '../../src/engine';
import { activities } from '../../src/Modules/Activity/ActivityManager';
import { Popview_LivenessCruise as Cruise } from '../../src/Modules/Activity/View/Popview_LivenessCruise';
import { Pv_WeekendWholeCollection as Collection } from '../../src/Modules/Activity/View/Pv_WeekendWholeCollection';
import { icons } from '../../src/Modules/Common/links/icons';
import { StrategyState } from '../../src/Modules/CyberCelebrity/strategyData';
import { EnumHuntType } from '../../src/Modules/HuntTreasure/enums';
import { LotteryEvent } from '../../src/Modules/Lottery/LotteryEvent';
import { MammonMainView } from '../../src/Modules/Mammon/View/MammonMainView';
import { enterAsSample } from '../entry';
import { pass, see, shown, touchIcon } from '../game';

const hasSign = () => shown().some(node => node instanceof Picture && node.skin === 'res/Image/Common/notOpen.png');

async function openTemple() {
  await touchIcon(icons.Icon_Mammon);
  return see(MammonMainView);
}

test.each<[feature: string, open: () => Promise<unknown>, feed: () => void]>([
  [
    'lottery',
    openLottery,
    () => {
      feedLottery();
      tell(LotteryEvent.LotteryEvent_OnLotteryUpdate);
    },
  ],
  ['hunt', () => openHunt(), () => feedHunt(EnumHuntType.Equip)],
  ['harbour', openHarbour, () => tellBosses(501)],
  ['strategies', openStrategies, () => feedStrategies([201, StrategyState.Open, 3])],
  ['gods of wealth', openTemple, () => feedTemple([], 1)],
  [
    'cruise',
    () => midWeek('幸运巡游'),
    () => {
      activities().travelInfoToc = { pos: 3 };
      tell(Cruise.EventTravelInfoChange);
    },
  ],
  [
    'collection',
    () => weekend('全服集星'),
    () => {
      activities().collectInfo = collect(30);
      tell(Collection.EventCollectInfoChange);
    },
  ],
])('the %s says at once that it is not open, until the server tells of it', async (_, open, feed) => {
  await enterAsSample(role => (role.base.level = 60));
  await open();
  await pass(0.5);
  expect(hasSign()).toBe(true);
  feed();
  await pass(0.5);
  expect(hasSign()).toBe(false);
});
