/*
 * Works out what the next purchase of a try costs and how many the player's VIP level allows, and
 * puts that into a dialog. The reckoning is passed as a function, so it can be repeated with fresh
 * counts.
 */
import { getInstance } from '../../Common';
import { rowsOf } from '../Config/rowsOf';
import { Tips } from '../TipAlert/Tips';
import { AlertVipView, type Purchase } from '../TipAlert/View/AlertVipView';
import { vips } from '../Vip/VipManager';
import { claw } from './CatchDollManager';
import { CatchDollModel } from './CatchDollModel';

const usedUp = '今日购买次数已用完';
const boundDiamond = "<img src='Common/token_diamond_b.png' width='26' height='26'/>";

const purchasesPerDay = (vipLevel: number) => vips().getVipByLev(vipLevel)?.doll_buy ?? 0;
const priceOf = (purchase: number) => rowsOf('buying_times').find(({ id }) => id === purchase)?.doll_buyCost[0]?.[1];

/** Opens the dialog that sells tries at the claw, one after the other. */
export function offerTry() {
  if (!AlertVipView.offer(reckon)) Tips.ShowTip(usedUp);
}

function reckon(): Purchase | null {
  const bought = claw().getBuyCatchTimes();
  // After the last priced purchase its price is still shown, so the dialog can open and point to a
  // better VIP level.
  const price = priceOf(bought + 1) ?? priceOf(bought);
  if (price === undefined) return null;
  const level = vips().NowVipLevel;
  const better = betterVipLevel(level);
  const limit = purchasesPerDay(level);

  const buy = () => {
    // The limit is checked on confirming, not on opening; with 3 bought of 3, this shows a tip and
    // sends nothing.
    if (bought < limit) getInstance(CatchDollModel).buyTimes();
    else Tips.ShowTip(better ? `${usedUp}，提升vip等级可以增加可购买次数` : usedUp);
  };
  return [
    '购买次数',
    `是否花费&nbsp;${boundDiamond}&nbsp;&nbsp;${price}购买次数?`,
    level,
    better ?? -1,
    buy,
    '确定',
    null,
    '取消',
    `每日可购买${Math.max(0, limit - bought)}/${limit}次`,
    better ? `每日可购买${purchasesPerDay(better)}次` : '',
  ];
}

/** The next that allows more purchases, or else the highest. */
function betterVipLevel(level: number) {
  const highestVip = Math.max(...rowsOf('vip').map(row => row.level));
  if (level >= highestVip) return null;
  let better = level + 1;
  // If levels 3 and 4 allow 5 purchases and level 5 allows 8, level 3 gets 5.
  while (better < highestVip && purchasesPerDay(better) <= purchasesPerDay(level)) better++;
  return better;
}
