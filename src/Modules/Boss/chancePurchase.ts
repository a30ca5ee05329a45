import { getInstance } from '../../Common';
import { UIManager } from '../../Core/View/UIManager';
import { payInDiamonds } from '../Common/payInDiamonds';
import { Tips } from '../TipAlert/Tips';
import { AlertVipView } from '../TipAlert/View/AlertVipView';
import { VipManager } from '../Vip/VipManager';
import { BossManager } from './BossManager';
import { BossModel } from './BossModel';
import type { BanquetType } from './enums';

/** The kind that each confirm handler buys. */
const offers = new WeakMap<object, BanquetType>();

/** Opens the dialog that sells one more chance, or fills the open one anew. */
export function offerChance(type: BanquetType) {
  const manager = getInstance(BossManager);
  const price = manager.getPriceByType(type);
  if (price === null) return;
  const vip = getInstance(VipManager).NowVipLevel;
  const nextVip = Math.max(4, vip + 1);
  const limit = manager.getMaxBuyCntByVip(type, vip) ?? 0;
  const nextLimit = manager.getMaxBuyCntByVip(type, nextVip) || limit;
  const left = Math.max(0, limit - (manager.buyCntDic.get(type) ?? 0));
  const buy = () => {
    if (left) payInDiamonds(price, () => getInstance(BossModel).buyBanquetCntTos(type));
    else Tips.ShowTip('今天的购买次数已经用光，请明天再来');
  };
  offers.set(buy, type);
  AlertVipView.ShowConfirm(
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
  );
}

/** Other features sell through the same dialog: it is refilled only while it offers chances of this kind. */
export function refreshChanceOffer(type: BanquetType) {
  const confirm = getInstance(UIManager).getView(AlertVipView)?.confirmHandler;
  if (confirm && offers.get(confirm) === type) offerChance(type);
}
