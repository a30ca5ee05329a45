/** What the screens ask about a dress, and do with it. */
import { getInstance } from '../../Common';
import { describeEffect } from '../Common/texts/describeEffect';
import type { live_dress, live_dress_star } from '../Config/Tables';
import { heldOf } from '../Package/heldOf';
import { bag } from '../Package/PackageManager';
import { Alert } from '../TipAlert/Alert';
import { Tips } from '../TipAlert/Tips';
import { WebCastModel } from '../WebCast/WebCastModel';
import { wardrobe } from './PrimpManager';

export const isInUse = ({ id, type }: live_dress) => wardrobe().useId[type - 1] === id;

/** A dress that the player doesn't have counts as one without stars. */
export function starsOf({ id }: live_dress) {
  const owned = wardrobe().getPrimpData(id);
  const star = owned?.star ?? 0;
  return { owned, star, now: wardrobe().getStarRow(id, star), next: wardrobe().getStarRow(id, star + 1) };
}

export interface Cost {
  goods: number;
  have: number;
  need: number;
  isCovered: boolean;
}

/** Null for what can't be had. */
export function costOf(step: live_dress | live_dress_star | null): Cost | null {
  if (!step?.reqItem.length) return null;
  const [, goods, need] = step.reqItem[0];
  const have = heldOf(goods);
  return { goods, have, need, isCovered: have >= need };
}

/** The name of an attribute, and its value as a text. */
export const describe = ([effect, value]: number[]) => describeEffect(effect, value);

export function activate({ id }: live_dress) {
  getInstance(WebCastModel).m_live_dress_active_tos(id);
}

/** The first star asks where its button has taken the place of the cheaper activation. */
export function starUp(dress: live_dress, wasActivatedHere = false) {
  const { star, next } = starsOf(dress);
  const cost = costOf(next);
  const send = () => getInstance(WebCastModel).m_live_dress_rise_tos(dress.id);
  if (!cost) return;
  if (!cost.isCovered) Tips.ShowTip('装扮升星所需道具不足！');
  else if (star || !wasActivatedHere) send();
  else
    Alert.ShowAlert(`是否消耗${cost.need}张${bag().GetGeneralBaseCfg(cost.goods)?.name}，为${dress.name}升星？`, send);
}

/** Also the one in use: the server may be about to change it. */
export function putOn({ id }: live_dress) {
  if (wardrobe().checkIsunLock(id)) getInstance(WebCastModel).m_live_dress_used_tos(id);
}
