import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { p_live_chat } from '../../Net/Proto';
import { showGiftIcon } from '../View/giftPictures';
import { wordsOf } from './lines';
import { shorten } from './shorten';

/** A cell of the kit's `Messages`. */
export type MessageCell = ui.WebCast.Panel_WebCastMainUI['msgList']['cells'][number];

const badges = [
  { below: 41, skin: 'WebCast/Live34.png' },
  { below: 71, skin: 'WebCast/Live35.png' },
  { below: 101, skin: 'WebCast/Live36.png' },
];
const highestBadge = 'WebCast/Live37.png';
const margin = 14;

/** A row of the message list: who said or gave what. */
export class giftInfoItemRender extends BaseItemRender<MessageCell> {
  SetData(data: p_live_chat) {
    const { rowBg, titleImg, lvTxt, nameTxt, numTxt, giftImg, width } = this.nodeItem;
    const isGift = data.gift_id > 0;
    titleImg.skin = badges.find(({ below }) => data.live_level < below)?.skin ?? highestBadge;
    lvTxt.text = data.live_level;
    nameTxt.text = `${data.role_name}：`;

    numTxt.x = nameTxt.x + nameTxt.width;
    numTxt.color = isGift ? '#ffe27a' : '#ffffff';
    shorten(numTxt, isGift ? `送来${data.gift_num}个` : wordsOf(data), width - numTxt.x - margin);

    giftImg.visible = isGift;
    giftImg.x = numTxt.x + numTxt.width;
    if (isGift) showGiftIcon(data.gift_id, giftImg);
    rowBg.width = giftImg.x + (isGift ? giftImg.width : 0) + margin;
  }
}
