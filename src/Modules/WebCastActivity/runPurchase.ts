import { getInstance } from '../../Common';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import { rowsOf } from '../Config/rowsOf';
import type { live_type } from '../Config/Tables';
import { PackageManager } from '../Package/PackageManager';
import { Tips } from '../TipAlert/Tips';
import { AlertVipView } from '../TipAlert/View/AlertVipView';
import { VipManager } from '../Vip/VipManager';
import type { ShowType } from './enums';
import { WebCastActivityManager } from './WebCastActivityManager';
import { WebCastActivityModel } from './WebCastActivityModel';

const vipRow = (level: number) => rowsOf('vip').find(row => row.level === level);
const forShow = <T>(pairs: [show: number, value: T][] | undefined, id: ShowType) =>
  pairs?.findLast(([show]) => show === id)?.[1];
const purchasesPerDay = (vipLevel: number, id: ShowType) => forShow(vipRow(vipLevel)?.order_daily, id) ?? 0;

/** Opens the dialog that sells one more run of a show. */
export function offerRun({ id, open_lv }: live_type) {
  if (Global.level < open_lv) return Tips.ShowTip('活动未开启！');
  const bought = getInstance(WebCastActivityManager).getActivtyInfo(id)?.buys ?? 0;
  const cost = forShow(rowsOf('buying_times').find(row => row.id === bought + 1)?.live, id);
  if (!cost) return;
  const [isPayable, currency, amount] = getInstance(PackageManager).judgeVipEnoughItem(cost);
  const level = getInstance(VipManager).NowVipLevel;
  const better = betterVipLevel(level, id);
  const limit = purchasesPerDay(level, id);

  const buy = () => {
    if (!isPayable) Tips.ShowTip('绑钻不足');
    else if (bought >= limit) Tips.ShowTip('今日购买次数已用完，提升vip等级可以增加可购买次数');
    else getInstance(WebCastActivityModel).m_live_type_times_tos(id);
  };
  AlertVipView.ShowConfirm(
    '购买次数',
    `是否花费<img src='${CommonEnum.MoneyImgByType(currency)}' width='32' height='32'></img>${amount}购买次数?`,
    level,
    better,
    buy,
    '确定',
    null,
    '取消',
    `每日可购买${limit - bought}/${limit}次`,
    `每日可购买${purchasesPerDay(vipRow(better) ? better : better - 1, id)}次`,
  );
}

/** The next that allows more purchases. One without a row means that there is none. */
function betterVipLevel(level: number, id: ShowType) {
  let better = level + 1;
  while (vipRow(better) && purchasesPerDay(better, id) <= purchasesPerDay(level, id)) better++;
  return better;
}
