import { getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import type { Label } from '../../engine';
import { payInDiamonds } from '../Common/money/payInDiamonds';
import { heldOf } from '../Package/heldOf';
import { Tips } from '../TipAlert/Tips';
import { AlertVipView } from '../TipAlert/View/AlertVipView';
import { VipManager } from '../Vip/VipManager';
import { BossManager } from './BossManager';
import { BossModel } from './BossModel';
import type { BanquetType } from './enums';
import { PanelBuyBossCnt } from './View/PanelBuyBossCnt';

/** The kind of banquet for which each confirm handler buys a chance. */
const offers = new WeakMap<object, BanquetType>();

/** For a button that adds chances: who holds the kind's item may use it instead of paying. */
export function addChance(type: BanquetType) {
  const item = getInstance(BossManager).getCntItemByType(type);
  if (item && heldOf(item) > 0) views().popView(PanelBuyBossCnt, [type, item]);
  else getInstance(BossManager).buyBossCnt(type);
}

/** Writes the chances that are left today, and brings an open offer of more up to date. */
export function showChancesLeft(label: Label, type: BanquetType, used: number, green = '#22df53') {
  const limit = getInstance(BossManager).getMaxCntByType(type);
  if (limit === null) return;
  label.text = `${limit - used}/${limit}`;
  label.color = used < limit ? green : '#fa2323';
  refreshChanceOffer(type);
}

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
  const confirm = views().getView(AlertVipView)?.confirmHandler;
  if (confirm && offers.get(confirm) === type) offerChance(type);
}
