import type { BaseView } from '../../Core/View/BaseView';
import { OrderState, ProductOrderType } from '../../Modules/Common/enums';
import { orders } from '../../Modules/Order/OrderManager';
import { awardsOf } from '../../Modules/Order/rewards';
import { MsgUI_OrderFail } from '../../Modules/Order/View/MsgUI_OrderFail';
import { MsgUI_StageUp } from '../../Modules/Order/View/MsgUI_StageUp';
import { MsgUI_StageUpFail } from '../../Modules/Order/View/MsgUI_StageUpFail';
import { MsgUI_StageUpSucc } from '../../Modules/Order/View/MsgUI_StageUpSucc';
import { PanelNewOrderView } from '../../Modules/Order/View/PanelNewOrderView';
import { PanelOrderComplete } from '../../Modules/Order/View/PanelOrderComplete';
import { PopViewAutoClickInfo } from '../../Modules/Order/View/PopViewAutoClickInfo';
import { PopViewOrderCome } from '../../Modules/Order/View/PopViewOrderCome';
import { TipInspire } from '../../Modules/Order/View/TipInspire';
import { feedOrders, orderRecord } from '../OrderFeed';
import { pass, previews, see, touch, until, views } from '../preview';

const { TodayOrder } = ProductOrderType;

const list = (page: number, then?: () => unknown) => async () => {
  feedOrders();
  views().openView(PanelNewOrderView, [page]);
  await see(PanelNewOrderView);
  await then?.();
};

const prompt = (stage: number) => () => {
  feedOrders();
  views().showMessageUI(MsgUI_StageUp, [stage]);
};

const inspired = (times: number) => async () => {
  feedOrders().play().start(2008);
  await until(() => orders().MonsterData?.pdOrder.id === 2008);
  orders().SetOrderInspireTimes(2008, times);
  views().popView(TipInspire, [2008]);
};

/** A fight that ends with this screen. */
const fight = (begin: (feed: ReturnType<typeof feedOrders>) => void, end: new () => BaseView) => ({
  after: 1.5,
  async show() {
    begin(feedOrders().play());
    await pass(5);
    await until(() => views().getView(end), 90);
  },
});

function changeStates() {
  orders().updateOrder(orderRecord(TodayOrder, 2007, { state: OrderState.Done }));
  orders().updateOrder(orderRecord(TodayOrder, 2008, { state: OrderState.Doing, refresh_cnt: 0 }));
}

export default previews({
  noOrders: () => views().openView(PanelNewOrderView),
  breakthroughs: list(0),
  daily: list(1),
  limited: list(2, changeStates),
  buy: list(1, () => touch('购买次数')),
  warning: list(0, () => touch('开始生产')),
  coming: {
    after: 0.7,
    async show() {
      feedOrders().play().start(3001);
      await see(PopViewOrderCome);
    },
  },
  inspire: inspired(2),
  inspiredFully: inspired(5),
  autoClick: () => views().popView(PopViewAutoClickInfo),
  stageUp: prompt(3),
  stageUpWeak: prompt(5),
  bossBeaten: fight(feed => feed.boss('beaten'), MsgUI_StageUpSucc),
  bossTimedOut: fight(feed => feed.boss('timesOut'), MsgUI_StageUpFail),
  orderFailed: fight(feed => feed.start(3003), MsgUI_OrderFail),
  complete: fight(feed => feed.start(3001), PanelOrderComplete),
  completeLast() {
    orders().orderFinishToc = { type_id: 3003, awards: awardsOf(orders().getOrderCfgByTypeId(3003)) };
    orders().ShowOrderCompleteWin();
  },
  completeDaily: fight(feed => feed.start(2001), PanelOrderComplete),
});
