/** What the player is asked before a run is bought or a hard order is begun. */
import { getInstance, StringUtil } from '../../Common';
import { CommonEnum } from '../Common/CommonEnum';
import { GoodsType } from '../Common/enums';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { config } from '../Config/ConfigManager';
import { Alert } from '../TipAlert/Alert';
import { Tips } from '../TipAlert/Tips';
import { AlertVipView, type Purchase } from '../TipAlert/View/AlertVipView';
import { vips } from '../Vip/VipManager';
import { vipRow } from '../Vip/vipRow';
import { dailyIdBase } from './enums';
import { OrderModel } from './OrderModel';
import type { ProductOrder } from './ProductOrder';

/** Lower levels are compared with this one. */
const firstComparedVip = 4;

/**
 * Hands over the reckoning instead of its result, so each call of it reads the VIP level and the
 * bought runs afresh.
 */
export function offerRun(order: ProductOrder) {
  AlertVipView.offer(() => reckon(order));
}

/**
 * Builds the texts, the two VIP levels and the button's action for the purchase; null if the order
 * has no row in `order_type`.
 */
function reckon(order: ProductOrder): Purchase | null {
  // Order 2007 belongs to row 7.
  const kind = order.id - dailyIdBase;
  const row = config().GetConfigByIdAync('order_type', kind);
  if (!row) return null;
  const curVip = vips().NowVipLevel;
  // VIP 0 to 3 are compared with 4, VIP 4 with 5, VIP 6 with 7.
  const nextVip = Math.max(firstComparedVip, curVip + 1);
  const [cur, next] = [curVip, nextVip].map(vipRow);
  // Entries of `order_daily` pair a kind with its daily limit: for kind 7, [7, 3] gives 3. A
  // missing row, list or entry counts as 0.
  const [curLimit, nextLimit] = [cur, next].map(vip => vip?.order_daily?.find(([id]) => id === kind)?.[1] ?? 0);
  const buy = () => {
    // `buy_cnt` is read when the player confirms, while the limit is the one reckoned earlier.
    // Without a row for the next level, the tip doesn't advise raising it.
    if (order.buy_cnt < curLimit) getInstance(OrderModel).buyOrderCntTos(order.id);
    else Tips.ShowTip(next ? '今日购买次数已用完，提升vip等级可以增加可购买次数' : '今日购买次数已用完');
  };
  const icon = CommonEnum.MoneyImgByType(GoodsType.BidDiamond);
  const question = StringUtil.format("是否花费<img src='{0}' width='26' height='26'/>{1}购买次数?", icon, row.cost);
  // With a limit of 3 and one run bought, the first text shows 2/3.
  const rights = [`每日可购买${curLimit - order.buy_cnt}/${curLimit}次`, `每日可购买${nextLimit}次`] as const;
  return ['购买次数', question, curVip, nextVip, buy, '确定', null, '取消', ...rights];
}

export function warnOfFailure(recommended: number, goOn: () => void) {
  const plain = (text: string) => GameStringUtil.GetColorString(text, '#2a3258', 24);
  const red = (text: string | number) => GameStringUtil.GetColorString(text, '#ff0000', 24);
  // The pieces are joined in this order with nothing between them, so spaces and line breaks must
  // be part of the pieces themselves.
  const pieces = [
    [plain('该订单的推荐实力为:'), red(recommended), plain(', 以您当前的<br />')],
    [plain('实力继续制作, 可能会'), red('失败'), '<br />'],
    [plain('您确定继续制作吗?')],
  ];
  Alert.ShowAlert(pieces.flat().join(''), goOn, '确定', null, '取消');
}
