/*
 * Opens features for which no server data has arrived and checks that each shows the not-open sign
 * and greys its main offer, then supplies the data and checks that both are gone. Each case brings
 * its own way to open the screen, a feed that plays the server's part, and mostly the words of an
 * offer. The sequence is the same for all: enter, open, look, feed, look again.
 */
import { expect, test } from 'vitest';
import { tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { collect, midWeek, weekend } from '../../src/dev/activityWeekSteps';
import { openHarbour, tellChances } from '../../src/dev/bossBanquet';
import { feedStrategies, openStrategies } from '../../src/dev/cyberCelebritySteps';
import { feedHunt, openHunt } from '../../src/dev/huntTreasureSteps';
import { feedLottery, openLottery } from '../../src/dev/lotterySteps';
import { feedTemple } from '../../src/dev/mammon';
import { Picture, type Sprite } from '../../src/engine';
import { activities } from '../../src/Modules/Activity/ActivityManager';
import { Popview_LivenessCruise as Cruise } from '../../src/Modules/Activity/View/Popview_LivenessCruise';
import { Pv_WeekendWholeCollection as Collection } from '../../src/Modules/Activity/View/Pv_WeekendWholeCollection';
import { BanquetType } from '../../src/Modules/Boss/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { StrategyState } from '../../src/Modules/CyberCelebrity/strategyData';
import { PanelDrawNew } from '../../src/Modules/Draw/View/PanelDrawNew';
import { EnumHuntType } from '../../src/Modules/HuntTreasure/enums';
import { LotteryEvent } from '../../src/Modules/Lottery/LotteryEvent';
import { MammonMainView } from '../../src/Modules/Mammon/View/MammonMainView';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { pass, see, shown, touchIcon } from '../game';

/**
 * Greyness may be set on a container and not on the text itself, so the search climbs from the
 * words through the parents until a grey node or the root is reached.
 */
async function isGrey(words: string | RegExp) {
  let node: Sprite | null = await see(words);
  while (node && !node.gray) node = node.parent;
  return !!node;
}
/**
 * Recognised by its image path among the nodes on show, so a renamed picture would make the first
 * check fail.
 */
const hasSign = () => shown().some(node => node instanceof Picture && node.skin === 'res/Image/Common/notOpen.png');

function openPools() {
  views().openView(PanelDrawNew);
  return see(PanelDrawNew);
}

async function openTemple() {
  await touchIcon(icons.Icon_Mammon);
  return see(MammonMainView);
}

// The last entry is optional, since a feature may have no offer to look at. Text that varies, as
// in the harbour, is matched by a pattern.
test.each<[feature: string, open: () => Promise<unknown>, feed: () => void, offer?: string | RegExp]>([
  [
    'lottery',
    openLottery,
    () => {
      feedLottery();
      tell(LotteryEvent.LotteryEvent_OnLotteryUpdate);
    },
    '购买彩票',
  ],
  ['hunt', () => openHunt(), () => feedHunt(EnumHuntType.Equip), '送寻宝10次'],
  ['harbour', openHarbour, () => tellChances(BanquetType.paradiseLand, 0), /前往合作/],
  ['strategies', openStrategies, () => feedStrategies([201, StrategyState.Open, 3])],
  ['gods of wealth', openTemple, () => feedTemple([], 1)],
  ['pools', openPools, () => PanelDrawNew.Instance?.SetData({ daily_free: 0, time: 0 }), '招聘10次'],
  [
    'cruise',
    () => midWeek('幸运巡游'),
    () => {
      // The data has to be stored before the event is told, because the event itself carries
      // nothing for a listener to show.
      activities().travelInfoToc = { pos: 3 };
      tell(Cruise.EventTravelInfoChange);
    },
    '出发',
  ],
  [
    'collection',
    () => weekend('全服集星'),
    () => {
      activities().collectInfo = collect(30);
      tell(Collection.EventCollectInfoChange);
    },
    '点亮×',
  ],
])(
  'the %s says at once that it is not open, and greys what it offers, until the server tells of it',
  async (_, open, feed, offer) => {
    // One sample role serves every case, so the level and the items must be enough to reach all of
    // these screens.
    await enterAsSample(role => {
      role.base.level = 60;
      role.give(items(1080510, 2));
    });
    await open();
    await pass(0.5);
    // Without an offer the second value is filled in with what is expected, here true and after
    // the feed false, so that only the sign decides.
    expect([hasSign(), offer ? await isGrey(offer) : true]).toEqual([true, true]);
    feed();
    await pass(0.5);
    // The offer is looked up again after the feed, so it must still be on the screen and not
    // merely have lost its grey.
    expect([hasSign(), offer ? await isGrey(offer) : false]).toEqual([false, false]);
  },
);
