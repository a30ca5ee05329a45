import { Debug, getInstance, hasInstance } from '../../../Common';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import { SkeletonPlayer, set } from '../../../engine';
import * as ui from '../../../ui';
import { ComicView } from '../../Comic/View/ComicView';
import { config } from '../../Config/ConfigManager';
import type { SkeletonEffect } from '../../Config/Tables';
import type { p_live_chat } from '../../Net/Proto';
import { NewspaperPopView } from '../../Newspaper/View/NewspaperPopView';
import { PropPopView } from '../../Newspaper/View/PropPopView';
import { OperaView } from '../../Opera/View/OperaView';
import { sounds } from '../../Sound/SoundManager';
import { PanelWebCastActivityComplete } from '../../WebCastActivity/View/PanelWebCastActivityComplete';

const middle = { x: 360, y: 620 };

/** Plays the animations of gifts over every screen, one after the other. There is only one, and it never closes. */
export class PanelEffect extends ui.WebCast.Panel_WebCastEffectUI {
  /** Null until the first gift comes. */
  static get instance(): PanelEffect | null {
    return hasInstance(PanelEffect) ? getInstance(PanelEffect) : null;
  }

  /** The gifts of the room on view. */
  playEffList: p_live_chat[] = [];
  /** Gifts that the whole realm sees. They go first. */
  systemGiftList: p_live_chat[] = [];
  isPlay = false;
  private isRoomGift = false;
  skArr: SkeletonPlayer[] = [];

  override onShow(gift: p_live_chat, isRoomGift: boolean) {
    (isRoomGift ? this.playEffList : this.systemGiftList).push(gift);
    if (!this.isPlay) this.startPlayEff();
  }

  /** For when the room goes out of view. What plays, plays to its end. */
  override onHide() {
    this.playEffList = [];
  }

  /** For when the show is over: not even the gift that plays flies on. */
  endRoomGifts() {
    this.playEffList = [];
    if (this.isPlay && this.isRoomGift) this.startPlayEff();
  }

  override onDispose() {
    this.clearEffectData();
    this.clearSkeletons();
  }

  clearEffectData() {
    this.playEffList = [];
    this.systemGiftList = [];
  }

  private startPlayEff() {
    this.clearSkeletons();
    if (isRoomCovered()) this.playEffList = [];
    this.isRoomGift = !this.systemGiftList.length;
    const gift = this.systemGiftList.shift() ?? this.playEffList.shift();
    this.isPlay = !!gift;
    if (!gift) return;
    const effects = config().GetConfigByIdAync('live_gift', gift.gift_id)?.effects ?? [];
    if (!effects.at(-1)?.[0]) return this.skip(gift);
    this.skArr = effects.map((effect, i) => this.addSkeleton(effect, i === effects.length - 1 ? gift : null));
  }

  /** The last skeleton of a gift is told which gift it ends. */
  private addSkeleton([url, isAdditive]: SkeletonEffect, ending: p_live_chat | null) {
    const skeleton = set(this.addChild(new SkeletonPlayer()), middle);
    if (isAdditive) skeleton.blendMode = 'lighter';
    skeleton.load(url, () => {
      const plays = skeleton.play('play');
      if (!ending) return;
      if (!plays) return this.skip(ending);
      skeleton.on('complete', this, this.startPlayEff);
      playSoundOf(ending);
    });
    return skeleton;
  }

  private skip(gift: p_live_chat) {
    Debug.logWarn(`The gift ${gift.gift_id} has no animation`);
    this.startPlayEff();
  }

  private clearSkeletons() {
    for (const skeleton of this.skArr.splice(0)) skeleton.destroy();
  }
}

/** A story, what it hands over, or a show's result lies above the room: no gift of the room flies across its words. */
function isRoomCovered(): boolean {
  const covers: ViewClass[] = [OperaView, ComicView, NewspaperPopView, PropPopView, PanelWebCastActivityComplete];
  return covers.some(view => views().getView(view));
}

/** Great gifts have a row in the table of sounds, under their id. */
function playSoundOf({ gift_id }: p_live_chat) {
  if (sounds().GetSoundPath(gift_id)) sounds().PlaySound(gift_id);
}
