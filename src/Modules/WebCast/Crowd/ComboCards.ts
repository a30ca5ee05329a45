/*
 * Shows gifts as cards copied from a screen's node. Each card is filled, slides to its resting
 * place, waits as long as its gift's row says, then rises, fades and is destroyed. `lastComboBox`
 * remembers the newest card, so that the next gift can hurry it away.
 */
import { ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, type Label, type Picture, type Sprite, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import type { p_live_chat } from '../../Net/Proto';
import { goodsRows } from '../../Package/goodsRows';
import { shorten } from './shorten';

export interface ComboLook {
  /** The screen whose node "comboContainer", a `ComboCard` of the kit, is copied. */
  source?: Parameters<typeof ViewUtil.CloneViewComp>[0];
  /** Where the card's right edge comes to rest. */
  restX?: number;
  /** Whether it tells how often the gift was repeated. */
  isCounted?: boolean;
}

/** The card grows finer with the quality of its gift. */
const grounds = [
  { from: 4, skin: 'WebCast/combo_gold.png' },
  { from: 3, skin: 'WebCast/combo_grape.png' },
];
const usualGround = 'WebCast/combo_rose.png';

/** A card for each gift: it slams in, rests, and rises out of sight. The next one pushes it out early. */
export class ComboCards {
  private look: Required<ComboLook>;
  private lastComboBox: Box | null = null;

  constructor(
    private comboView: Sprite,
    look: ComboLook = {},
  ) {
    this.look = { source: ui.WebCast.Panel_WebCastMainUI, restX: 445, isCounted: true, ...look };
  }

  showGiftComboTips(gift: p_live_chat) {
    // Only `rise` changes y, so 0 means that the card is still sliding in or resting. One that
    // already rises is left to finish.
    if (this.lastComboBox?.y === 0) this.pushOut(this.lastComboBox);
    const card: Box = this.comboView.addChild(ViewUtil.CloneViewComp(this.look.source, 'comboContainer'));
    this.lastComboBox = set(card, { visible: true });
    this.setComboInfo(card, gift);

    // Given in seconds: 2 makes the card wait 2000 ms before rising. Without a row it starts to
    // rise at once.
    const stay = config().GetConfigByIdAync('live_gift', gift.gift_id)?.gift_stay_time ?? 0;
    Tween.to(card, { x: this.look.restX }, 300, { ease: 'backOut' });
    Tween.from(card.findChild('giveGiftIcon'), { scaleX: 0, scaleY: 0, rotation: -40 }, 500, { ease: 'backOut' });
    Tween.from(card.findChild('giveGiftNum'), { scaleX: 3, scaleY: 3, alpha: 0 }, 260, { ease: 'backOut', delay: 180 });
    this.rise(card, 1000, stay * 1000);
  }

  clear() {
    // Loops over a copy, because destroying cards can change `children` on the way.
    for (const card of [...this.comboView.children]) card.destroy();
    this.lastComboBox = null;
  }

  private pushOut(card: Box) {
    // Ends the slide and the waiting rise, which would otherwise compete with the quicker one. The
    // slide may be cut halfway, so x is then set to its end.
    Tween.stopAll(card);
    card.x = this.look.restX;
    this.rise(card, 500);
  }

  private rise(card: Box, ms: number, delay = 0) {
    Tween.to(card, { y: -200, alpha: 0 }, ms, { delay, done: () => this.remove(card) });
  }

  private remove(card: Box) {
    card.destroy();
    // A card that was pushed out can finish after a newer one has taken its place here; the newer
    // must stay remembered.
    if (card === this.lastComboBox) this.lastComboBox = null;
  }

  private setComboInfo(card: Box, { role_head, role_name, gift_id, gift_num, repeat_times }: p_live_chat) {
    const goods = goodsRows().get(gift_id);
    const label = (name: string) => card.findChild<Label>(name);
    // The first match wins, so `grounds` must run from high to low: colour 5 takes the first, 3
    // the second, 2 or unknown goods the usual one.
    const ground = grounds.find(({ from }) => (goods?.color ?? 0) >= from);
    card.findChild<Picture>('ground').skin = ground?.skin ?? usualGround;
    loadPicture(card.findChild('head/giveHeadImg'), role_head);
    loadPicture(card.findChild('giveGiftIcon'), goods?.icon ?? null);

    const [name, what, count] = ['giveNameTxt', 'giveGiftName', 'giveGiftTxt'].map(label);
    shorten(name, role_name, name.width);
    what.text = `送出${goods?.name ?? ''}`;
    count.text = `${gift_num}个`;
    // Needs the text of `what` to be set already, as its width decides where the count begins.
    count.x = what.x + what.width + 6;
    label('giveGiftNum').text = this.look.isCounted ? `X${repeat_times || 1}` : '';
  }
}
