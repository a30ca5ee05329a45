/*
 * Sells energy at a price that depends on how many purchases were already made. `offerEnergy`
 * hands `reckon` to the dialog as a function; `reckon` builds the dialog's data from the price
 * row, the VIP level and the daily limit. Its `buy` callback checks permission first, then pays
 * and sends the request.
 */
import { getInstance } from '../../Common';
import { payInDiamonds } from '../Common/money/payInDiamonds';
import { rowsOf } from '../Config/rowsOf';
import { Tips } from '../TipAlert/Tips';
import { AlertVipView, type Purchase } from '../TipAlert/View/AlertVipView';
import { vips } from '../Vip/VipManager';
import { vipRow } from '../Vip/vipRow';
import { stages } from './PVEManager';
import { PVEModel } from './PVEModel';

const priceRow = (purchase: number) => rowsOf('buying_times').find(({ id }) => id === purchase);

/**
 * A level without a row allows 0 purchases.
 */
export const purchasesPerDay = (vipLevel: number) => vipRow(vipLevel)?.hp_add ?? 0;

/** Opens the dialog that sells energy for diamonds. */
export function offerEnergy() {
  if (!AlertVipView.offer(reckon)) Tips.ShowTip('今天的购买次数已经用光，请明天再来');
}

function nextPurchase() {
  const bought = stages().GetBuyEnergyTimes();
  // After 3 purchases row 4 sets the price; if the table ends at 3, row 3 goes on applying.
  return priceRow(bought + 1) ?? priceRow(bought);
}

/**
 * Handed to `payInDiamonds` uncalled, so each call reckons with the purchase count of that moment.
 */
const priceNow = () => nextPurchase()?.energy_buycost[0][1] ?? null;

function reckon(): Purchase | null {
  const offer = nextPurchase();
  if (!offer) return null;
  const level = vips().NowVipLevel;
  const better = betterVipLevel(level);
  const limit = purchasesPerDay(level);
  return [
    '购买体力',
    question(offer.energy_buycost[0][1], offer.energy_add),
    level,
    better,
    buy,
    null,
    null,
    null,
    `每日可购买${limit - stages().GetBuyEnergyTimes()}/${limit}次`,
    vipRow(better) ? `每日可购买${purchasesPerDay(better)}次` : '',
  ];
}

/** The first that allows more purchases, from two levels up. One without a row means that there is none. */
function betterVipLevel(level: number) {
  let better = level + 2;
  // If levels 3 and 5 allow 4 purchases and level 6 allows 5, level 3 leads to 6. The `vipRow`
  // check ends the search: past the last row the limit reads 0, which would never exceed the
  // current one.
  while (vipRow(better) && purchasesPerDay(better) <= purchasesPerDay(level)) better++;
  return better;
}

function question(price: number, energy: number) {
  const words = (text: string, size = 26) => `<font style='font-size:${size}px'>${text}</font>`;
  const icon = (skin: string) => `<img src='${skin}' width='26' height='26'/>`;
  return [
    words('是否花费'),
    icon('Common/token_diamond_b.png'),
    words(`${price}购买`),
    icon('Common/token_power.png'),
    words(`${energy}?`),
    '<br/>',
    words('(优先消耗绑钻，绑钻不足消耗钻石)', 20),
  ].join('');
}

function buy() {
  if (stages().checkCanBuyEnergy()) payInDiamonds(priceNow, () => getInstance(PVEModel).BuyEnergyTos(false));
}
