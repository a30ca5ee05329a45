/*
 * Shows the production yard at chosen moments of its work. Buildings and stock are prepared first,
 * then the yard is opened, and `running` counts events on the bus to find the moment to stop at.
 * Other entries feed a building or a line while the yard is open, or touch something in it.
 */
import { bus, type EventKey } from '../../Common';
import { CommonEnum } from '../../Modules/Common/CommonEnum';
import { ProductOrderType } from '../../Modules/Common/enums';
import { EnumCompanyType } from '../../Modules/Company/LevelUp/EnumCompanyType';
import { feedBuilding } from '../companyLevelUpSteps';
import { pass, previews, touch, until } from '../preview';
import { deliver, feedLine, openYard, produce } from '../productsSteps';

const { Company, HumanResource, AnalyseDepart, DesignDepart, SalesDepart } = EnumCompanyType;

function openGrown(level: number) {
  feedBuilding(Company, 4);
  // The four departments alternate by index between 3 and 2, so AnalyseDepart at index 1 gets 2.
  for (const [i, type] of [HumanResource, AnalyseDepart, DesignDepart, SalesDepart].entries())
    feedBuilding(type, 3 - (i % 2));
  produce(2002, 0.6);
  return openYard(level);
}

/** Lets the yard work until the event has come so many times; then an order car starts. */
const running = (event: EventKey<[number, number]> | EventKey<[number]>, times: number, after: number) => ({
  after,
  async show() {
    const yard = await openGrown(4);
    let left = times;
    // Each event takes one off the count, whatever its arguments. The cast gives the two event
    // shapes one type for `on`.
    bus().on(event as EventKey<number[]>, yard, () => left--);
    // Tests for 0 or less, as further events may come between two checks; the wait is bounded by
    // 90.
    await until(() => left <= 0, 90);
    deliver(2001);
  },
});

export default previews({
  empty: { show: () => openYard(), after: 2.4 },
  supplying: running(CommonEnum.EventKey_PurcaseCarUnLoad, 2, 0.5),
  collecting: running(CommonEnum.EventKey_StoreCarLoad, 3, 3),
  storing: running(CommonEnum.EventKey_StoreCarUnLoad, 1, 0.9),
  secondRound: running(CommonEnum.EventKey_PurcaseCarLoad, 2, 2),
  upgrading: {
    after: 6,
    async show() {
      await openGrown(2);
      // `openGrown` has already fed this department to 2, so only the third argument is new here.
      feedBuilding(AnalyseDepart, 2, 5400);
    },
  },
  levelled: {
    after: 8,
    async show() {
      await openGrown(1);
      feedLine(5);
    },
  },
  async menu() {
    const yard = await openGrown(3);
    await pass(6);
    await touch('调研部', yard);
  },
  async orderWaits() {
    const { orders } = await openGrown(3);
    orders.orderPop.setIconShow(ProductOrderType.TodayOrder, 2002);
    orders.showBillBoardAni(true);
  },
});
