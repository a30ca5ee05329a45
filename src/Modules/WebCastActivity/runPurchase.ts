import { getInstance } from '../../Common';
import { Global } from '../Common/Global';
import type { live_type } from '../Config/Tables';
import { Tips } from '../TipAlert/Tips';
import { AlertVipView, type Purchase } from '../TipAlert/View/AlertVipView';
import { untilBought } from '../TipAlert/View/StandingOffer';
import { dailyOffer } from '../Vip/dailyOffer';
import { shows } from './WebCastActivityManager';
import { WebCastActivityModel } from './WebCastActivityModel';

/** Opens the dialog that sells one more run of a show. */
export function offerRun({ id, open_lv }: live_type) {
  if (Global.level < open_lv) return Tips.ShowTip('活动未开启！');
  const bought = () => shows().getActivtyInfo(id)?.buys ?? 0;
  AlertVipView.offer(untilBought(bought, count => reckon(id, count)));
}

function reckon(id: number, bought: number): Purchase | null {
  const offer = dailyOffer({ prices: 'live', limits: 'order_daily', kind: id }, bought);
  if (!offer) return null;

  const buy = () => {
    if (!offer.isPayable) Tips.ShowTip('绑钻不足');
    else if (offer.isUsedUp) Tips.ShowTip('今日购买次数已用完，提升vip等级可以增加可购买次数');
    else getInstance(WebCastActivityModel).m_live_type_times_tos(id);
  };
  return [...offer.question, buy, '确定', null, '取消', ...offer.rights];
}
