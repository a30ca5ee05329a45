import { type Label, type Sprite, set, Tween } from '../../../engine';
import type { p_live_guest } from '../../Net/Proto';

/** The nodes of the kit's `GuestBanner`. */
interface Nodes {
  enterView: Sprite;
  nameTipsTxt: Label;
}

/** Announces a guest who has just come in. */
export function addPlayerTips({ enterView, nameTipsTxt }: Nodes, guest: p_live_guest) {
  nameTipsTxt.text = `${guest.name}进入房间`;
  set(enterView, { x: 720, alpha: 1 });
  Tween.to(enterView, { x: 0 }, 500, { ease: 'quintOut', replace: true });
  Tween.to(enterView, { alpha: 0 }, 1000, { delay: 1500 });
}
