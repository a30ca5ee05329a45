/** What is said and given in a room, by real viewers and by made-up ones. */

import { views } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import { Sex } from '../../Common/enums';
import { MathUtil } from '../../Common/MathUtil';
import { config } from '../../Config/ConfigManager';
import type { live_text } from '../../Config/Tables';
import { p_live_chat } from '../../Net/Proto';
import { shows } from '../../WebCastActivity/WebCastActivityManager';
import type { LiveTextType } from '../enums';
import { PanelEffect } from '../View/PanelEffect';

export const textsOfType = (type: LiveTextType) => config().GetConfigListByIdAync('live_text', type, 'type');

/** Null for a typed line. */
export const presetOf = ({ chat_index }: p_live_chat): live_text | null =>
  chat_index ? config().GetConfigByIdAync('live_text', chat_index) : null;

export const wordsOf = (line: p_live_chat) => presetOf(line)?.text ?? line.chat_body;

/** A line of somebody who isn't there. It never reaches the server. */
export function madeUpLine(
  content: Partial<p_live_chat>,
  highestLevel: number,
  sex: Sex = MathUtil.rangeRandom(Sex.man, Sex.girl),
): p_live_chat {
  const viewer = {
    role_name: shows().OnRandomName(sex),
    role_head: sex === Sex.man ? 'Login/101.png' : 'Login/201.png',
    live_level: MathUtil.rangeRandom(0, highestLevel),
  };
  return set(new p_live_chat(), viewer, content);
}

/** Plays a gift's animation over the screen, unless a notice brings it to the whole realm anyway. */
export function playGift(gift: p_live_chat) {
  const [count, isAnnounced] = config().GetConfigByIdAync('live_gift', gift.gift_id)?.notice[0] ?? [];
  if (isAnnounced === 1 && gift.gift_num === count) return;
  views().showWebCastEffectUI(PanelEffect, [gift, true]);
}
