/*
 * Handles the daily chances for each kind of banquet: adding one by item or purchase, showing what
 * is left, and reckoning the offer for the VIP dialog. Limits, prices and counts come from the
 * banquet manager; a purchase from the dialog ends in a request through BossModel.
 */
import { getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import type { Label } from '../../engine';
import { payInDiamonds } from '../Common/money/payInDiamonds';
import { heldOf } from '../Package/heldOf';
import { Tips } from '../TipAlert/Tips';
import { tellClosed } from '../TipAlert/tellClosed';
import { AlertVipView, type Purchase } from '../TipAlert/View/AlertVipView';
import { vips } from '../Vip/VipManager';
import { banquets } from './BossManager';
import { BossModel } from './BossModel';
import type { BanquetType } from './enums';
import { PanelBuyBossCnt } from './View/PanelBuyBossCnt';

/** For a button that adds chances: who holds the kind's item may use it instead of paying. */
export function addChance(type: BanquetType) {
  if (!banquets().isOpen) return tellClosed();
  const item = banquets().getCntItemByType(type);
  if (item && heldOf(item) > 0) views().popView(PanelBuyBossCnt, [type, item]);
  else banquets().buyBossCnt(type);
}

/** Writes the chances that are left today. */
export function showChancesLeft(label: Label, type: BanquetType, used: number, green = '#22df53') {
  const limit = banquets().getMaxCntByType(type);
  if (limit === null) return;
  // With a limit of 5 and 2 used it reads 3/5 in `green`; with 5 used, 0/5 in red.
  label.text = `${limit - used}/${limit}`;
  label.color = used < limit ? green : '#fa2323';
}

/** Opens the dialog that sells one more chance. */
export function offerChance(type: BanquetType) {
  AlertVipView.offer(() => reckon(type));
}

function reckon(type: BanquetType): Purchase | null {
  const manager = banquets();
  const price = manager.getPriceByType(type);
  if (price === null) return null;
  const vip = vips().NowVipLevel;
  // At least 4: VIP 0 and VIP 3 both look ahead to 4, VIP 5 to 6.
  const nextVip = Math.max(4, vip + 1);
  const limit = manager.getMaxBuyCntByVip(type, vip) ?? 0;
  // A next level with no limit, or with 0, falls back to the present one.
  const nextLimit = manager.getMaxBuyCntByVip(type, nextVip) || limit;
  // A limit of 3 with 1 bought leaves 2; it never goes below 0.
  const left = Math.max(0, limit - (manager.buyCntDic.get(type) ?? 0));
  const buy = () => {
    // Reads the price afresh whenever it is called, while `left` and the texts stay as they were
    // when the offer was reckoned.
    const priceNow = () => manager.getPriceByType(type);
    if (left) payInDiamonds(priceNow, () => getInstance(BossModel).buyBanquetCntTos(type));
    else Tips.ShowTip('今天的购买次数已经用光，请明天再来');
  };
  return [
    '购买宴会合作机会',
    `是否花费<img src='Common/token_diamond_b.png' width='26' height='26'></img>${price}购买1次合作机会?`,
    vip,
    nextVip,
    buy,
    null,
    null,
    null,
    `每日可购买${left}/${limit}次`,
    `每日可购买${nextLimit}次`,
  ];
}
