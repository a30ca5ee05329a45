/*
 * Puts the fans show on the screen: SoloShow brings barrage, score and gifts, and hands on what it
 * shows to the message list. Room events refill that list, the heads, the audience sheet and the
 * mark on the gift button. Their handlers are set on each show with this view as caller, so the
 * frame's onHide drops them together with the timers.
 */
import { bus } from '../../../Common';
import { Tween } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import type { p_live_guest } from '../../Net/Proto';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { AudienceHeadItemRender, frontRow } from '../../WebCast/Crowd/AudienceHeadItemRender';
import { AudienceItemRender } from '../../WebCast/Crowd/AudienceItemRender';
import { addPlayerTips } from '../../WebCast/Crowd/guestBanner';
import { laneHeights } from '../../WebCast/Crowd/lanes';
import { MessageList } from '../../WebCast/Crowd/MessageList';
import { SpeechBubble } from '../../WebCast/Crowd/SpeechBubble';
import { LiveTextType } from '../../WebCast/enums';
import { room } from '../../WebCast/WebCastManager';
import { ShowType } from '../enums';
import { mostMessages } from '../Stage/ShowFrame';
import { SoloShow } from '../Stage/SoloShow';
import { shows } from '../WebCastActivityManager';

const isMyRoom = () => shows().isMyRoom;

/** The fans show: the host on a stage before the crowd, with the room's messages and guests. */
export class FansInteractionView extends ui.WebCastActivity.FansInteractionViewUI {
  declare playerList: ListOf<AudienceHeadItemRender>;

  private messages = new MessageList(this.msgList, mostMessages);
  private bubble = new SpeechBubble(this.bubbleTips, this.bubbleText, { fade: 1000, rise: [750, 650] });
  private show = new SoloShow(this, {
    type: ShowType.fans,
    lanes: laneHeights(11, 50),
    crowdTexts: LiveTextType.barrage,
    dropsPlainLines: true,
    onBeat: () => this.showBubbleTips(),
    // Gifts, scoring lines and the made-up crowd's lines arrive here; real plain lines do not, as
    // dropsPlainLines holds them back.
    onShown: line => this.messages.add(line),
  });

  override onInit() {
    BaseItemRender.setListHandler(this.playerList, AudienceHeadItemRender);
    BaseItemRender.setListHandler(this.audienceList as ListOf<AudienceItemRender>, AudienceItemRender);
    this.playerBtn.on('click', this, this.clickPlayerList, [true]);
    this.audienceTouchMask.on('click', this, this.clickPlayerList, [false]);
  }

  override onShow() {
    this.show.onShow();
    // A sheet left open at the last hiding starts closed, in step with the system buttons that the
    // frame has just shown again.
    this.audienceContainer.visible = false;
    this.initGiftItemInfo();
    this.initAudienceList();
    this.updateGiftBagItem();
    // An event with a line is left to SoloShow, which adds it through onShown. Without a line, the
    // whole list is filled anew from the room.
    bus().on(CommonEnum.EventKey_LiveTipsUpdate, this, line => line || this.initGiftItemInfo());
    bus().on(CommonEnum.EventKey_LiveGuestUpdate, this, this.initAudienceList);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateGiftBagItem);
  }

  override onHide() {
    this.show.onHide();
    this.bubble.hide();
  }

  private showBubbleTips() {
    const words = room().getLiveText(LiveTextType.bubble);
    // Below 0 the show is over and the host says nothing more, though the beat runs on until the
    // screen hides.
    if (words && this.show.frame.secondsLeft >= 0) this.bubble.say(words.text);
  }

  private initGiftItemInfo() {
    this.messages.fill(isMyRoom() ? room().danMuList : room().otherDanMuList);
  }

  /**
   * Runs without arguments on show, and with them on a guest event. The banner needs a newcomer to
   * the very room on the screen; the lists are rebuilt in either case.
   */
  private initAudienceList(newcomer?: p_live_guest | null, isMy?: boolean) {
    if (newcomer && isMy === isMyRoom()) addPlayerTips(this, newcomer);
    const guests = room().getPlayerList(isMyRoom());
    this.playerList.array = frontRow(guests);
    // The button is there when the front row leaves someone out: if it takes 8 of 11 guests, 11 >
    // 8 shows it.
    this.playerBtn.visible = guests.length > this.playerList.array.length;
    this.audienceList.array = [...guests];
  }

  private updateGiftBagItem() {
    this.giveGiftBtnRedImg.visible = room().getBagGiftList().length > 0;
  }

  private clickPlayerList(isOpen: boolean) {
    const sheet = this.audienceSheet;
    this.audienceContainer.visible = isOpen;
    upperPanel().ShowBottomSystemBtnUI(!isOpen);
    if (!isOpen) return;
    // In a view 1280 high, a sheet of 700 starts at 1280, just below the edge, and slides up to
    // 580.
    sheet.y = this.height;
    Tween.to(sheet, { y: this.height - sheet.height }, 300, { ease: 'quintOut', replace: true });
  }
}
