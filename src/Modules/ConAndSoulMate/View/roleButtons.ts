/** The buttons on a soul mate's page: what her level opens, where each leads, and when it wears a red point. */

import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { pointer } from '../../../engine';
import { claw } from '../../CatchDoll/CatchDollManager';
import { CatchDollView } from '../../CatchDoll/View/CatchDollView';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import { heldOf } from '../../Package/heldOf';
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

/** The goods that a player of this sex can give. */
export const giftGoods = () => rowsOf('beauty_gift').flatMap(({ id, sex }) => (sex === Global.role_base.sex ? id : []));

/** How many are left of the kind whose turn it is. */
function leftToGive(): number {
  let asked = mates().askedGifts;
  for (const held of giftGoods().map(heldOf)) {
    if (held > asked) return held - asked;
    asked -= held;
  }
  return 0;
}

function giveGift(mate: SoulMateData) {
  const left = leftToGive();
  if (mate.IsMaxLevel) Tips.ShowTip('知己好感已满级');
  else if (!left) Tips.ShowTip('道具不足');
  else {
    // A quick further tap isn't meant for a more precious gift.
    if (left === 1) pointer.endTap();
    getInstance(ConAndSoulModel).BeautyGiftTos(mate.id);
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
