/** The buttons on a soul mate's page: what her level opens, where each leads, and when it wears a red point. */

import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { claw } from '../../CatchDoll/CatchDollManager';
import { CatchDollView } from '../../CatchDoll/View/CatchDollView';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { mates } from '../ConAndSoulManager';
import { ConAndSoulModel } from '../ConAndSoulModel';
import { SoulMateFeature } from '../enums';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import { PopViewSmDetail } from './PopViewSmDetail';
import { PopViewSmFashion } from './PopViewSmFashion';
import { PopViewSmWish } from './PopViewSmWish';
import { WishShopView } from './WishShopView';

export interface RoleButton {
  node: 'BtnStory' | 'BtnWish' | 'btnGift' | 'BtnFashion' | 'BtnCatchDoll' | 'BtnWishShop';
  feature: SoulMateFeature;
  open(mate: SoulMateData): void;
  hasRedPoint?(mate: SoulMateData): boolean;
}

const gifts = () => rowsOf('beauty_gift').filter(({ sex }) => sex === Global.role_base.sex);

/** The goods that a player of this sex can give. */
export const giftGoods = () => gifts().map(({ id }) => id);

/** The kind whose turn it will be once the server has answered, and her favour to come. */
function afterReplies(mate: SoulMateData) {
  const kinds = gifts().map(({ id, favor }) => ({ id, favor, left: heldOf(id) }));
  const next = () => kinds.find(({ left }) => left > 0);
  let favour = 0;
  for (const id of mates().askedGifts) {
    const kind = next();
    if (!kind) break;
    kind.left--;
    if (id === mate.id) favour += kind.favor;
  }
  return { gift: next(), favour };
}

function giveGift(mate: SoulMateData) {
  const { gift, favour } = afterReplies(mate);
  if (mates().getExpToMax(mate.id) <= favour) Tips.ShowTip('知己好感已满级');
  else if (!gift) {
    bag().judgeItemEnoughOne(giftGoods());
    Tips.ShowTip('道具不足');
  } else {
    const give = () => {
      mates().lastGiftFavour = gift.favor;
      getInstance(ConAndSoulModel).BeautyGiftTos(mate.id);
    };
    // Whoever taps on when a kind has run out may not mean a more precious one.
    const isDearer = mates().lastGiftFavour && gift.favor > mates().lastGiftFavour;
    if (isDearer) Alert.ShowAlert(`是否改送${bag().GetGeneralBaseCfg(gift.id)?.name}？`, give);
    else give();
  }
}

export const roleButtons: RoleButton[] = [
  {
    node: 'BtnStory',
    feature: SoulMateFeature.Story,
    open: () => views().popView(PopViewSmDetail),
    hasRedPoint: ({ id }) => mates().hasAwardAvailableStory(id),
  },
  {
    node: 'BtnWish',
    feature: SoulMateFeature.Wish,
    open: () => views().popView(PopViewSmWish),
    hasRedPoint: mate => mate.checkWishRedPoint(),
  },
  {
    node: 'btnGift',
    feature: SoulMateFeature.SendGift,
    open: giveGift,
    hasRedPoint: ({ id }) => mates().HasAvailabelGiftBySm(id),
  },
  {
    node: 'BtnFashion',
    feature: SoulMateFeature.Fashion,
    open: ({ id }) => views().popView(PopViewSmFashion, [id]),
    hasRedPoint: ({ id }) => mates().ShowFashionRedPoint(id),
  },
  {
    node: 'BtnCatchDoll',
    feature: SoulMateFeature.CatchDoll,
    open: ({ id }) => views().openView(CatchDollView, [id]),
    hasRedPoint: ({ id }) => claw().showRedPointBySmId(id),
  },
  {
    node: 'BtnWishShop',
    feature: SoulMateFeature.WishShop,
    open: () => views().popView(WishShopView),
  },
];
