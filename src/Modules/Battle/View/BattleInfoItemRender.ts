import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { shorten } from '../../WebCast/Crowd/shorten';
import { goodsOfGift, showGiftIcon } from '../../WebCast/View/giftPictures';
import { Camp } from '../enums';
import type { CrowdLine } from './BattleLayer';

const camps = {
  [Camp.own]: { badge: 'Title/Title20.png', name: '我方' },
  [Camp.enemy]: { badge: 'Title/Title21.png', name: '对方' },
};

/** A row of the battle's messages: on which side who said or gave what. */
export class BattleInfoItemRender extends BaseItemRender<ui.Battle.Panel_BattleUI['msgList']['cells'][number]> {
  SetData({ campIndex, roleName, giftId, giftNum, msg }: CrowdLine) {
    const { titleImg, campTxt, nameTxt, numTxt, giftImg, width } = this.nodeItem;
    const isGift = giftId > 0;
    titleImg.skin = camps[campIndex].badge;
    campTxt.text = camps[campIndex].name;
    nameTxt.text = `${roleName}：`;

    numTxt.x = nameTxt.x + nameTxt.width;
    numTxt.color = isGift ? '#ffe27a' : '#ffffff';
    shorten(numTxt, isGift ? `送来${giftNum}个` : msg, width - numTxt.x);

    giftImg.visible = isGift;
    giftImg.x = numTxt.x + numTxt.width;
    if (!isGift) return;
    // The rows move up all the time, and the loader would leave the gift of the row before for a frame.
    giftImg.skin = goodsOfGift(giftId)?.icon ?? null;
    showGiftIcon(giftId, giftImg);
  }
}
