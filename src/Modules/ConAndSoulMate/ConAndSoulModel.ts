import { ifStillHere } from '../../Core/View/UIManager';
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actEachTap, send, sendInTurn } from '../Net/send';
import { mates } from './ConAndSoulManager';

/** Speaks to the server about soul mates. The reason of a refusal shows as a tip by itself. */
export class ConAndSoulModel extends BaseModel {
  /** Whether the server's next list of soul mates opens the screen: the last request decides. */
  isShowSoulMateView = true;
  showSoulMateView = () => {};

  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_beauty_info_toc, this.BeautyInfoToc);
    this.onSuccess(ProtoId.m_beauty_compose_toc, this.BeautyComposeToc);
    this.AddTocHandle(ProtoId.m_beauty_date_toc, this.BeautyDateToc);
    this.onSuccess(ProtoId.m_beauty_wish_toc, this.BeautyWishToc);
    this.onSuccess(ProtoId.m_beauty_endless_wish_toc, this.BeautyEndlessWishToc);
    this.AddTocHandle(ProtoId.m_beauty_gift_toc, this.BeautyGiftToc);
    this.onSuccess(ProtoId.m_beauty_skin_toc, this.BeautySkinToc);
    this.onSuccess(ProtoId.m_beauty_story_read_toc, this.BeautyStoryReadToc);
    this.onSuccess(ProtoId.m_beauty_story_award_toc, this.BeautyStoryAwardToc);
    this.onSuccess(ProtoId.m_beauty_skin_upgrade_toc, this.BeautySkinUpgradeToc);
  }

  BeautyInfoTos(isShowView = true) {
    this.isShowSoulMateView = isShowView;
    this.showSoulMateView = ifStillHere(() => mates().ShowView(true));
    send(new proto.m_beauty_info_tos());
  }

  BeautyComposeTos(smID: number) {
    return act(new proto.m_beauty_compose_tos(), { id: smID });
  }

  BeautyDateTos(smID: number, dateID: number) {
    mates().TosDataID = dateID;
    send(new proto.m_beauty_date_tos(), { id: smID });
  }

  /** A wish goes by its place among hers, from 1. */
  BeautyWishTos(smID: number, wishIndex: number) {
    return act(new proto.m_beauty_wish_tos(), { id: smID, wish_id: wishIndex });
  }

  BeautyEndlessWishTos(smId: number) {
    return act(new proto.m_beauty_endless_wish_tos(), { id: smId });
  }

  /** The server picks the gift from the bag. They follow each other as fast as the player taps. */
  BeautyGiftTos(smID: number) {
    if (actEachTap(new proto.m_beauty_gift_tos(), { id: smID })) mates().askedGifts.push(smID);
  }

  /** Fashion 0 is her own dress. */
  BeautySkinTos(smID: number, skinID: number, bgID: number) {
    actEachTap(new proto.m_beauty_skin_tos(), { id: smID, skin_id: skinID, bg_id: bgID });
  }

  BeautyStoryReadTos(storyId: number) {
    send(new proto.m_beauty_story_read_tos(), { id: storyId });
  }

  BeautyStoryAwardTos(storyId: number) {
    return sendInTurn(new proto.m_beauty_story_award_tos(), { id: storyId });
  }

  /** Activates a fashion, or gives it its next star. */
  BeautySkinUpgradeTos(beautyId: number, skinId: number) {
    return act(new proto.m_beauty_skin_upgrade_tos(), { beauty_id: beautyId, id: skinId });
  }

  private BeautyInfoToc(toc: proto.m_beauty_info_toc) {
    mates().BeautyInfoToc(toc);
  }

  private BeautyComposeToc(toc: proto.m_beauty_compose_toc) {
    mates().BeautyComposeToc(toc);
  }

  private BeautyDateToc(toc: proto.m_beauty_date_toc) {
    if (toc.succ) mates().BeautyDateToc(toc);
    else mates().onDateRefused();
  }

  private BeautyWishToc(toc: proto.m_beauty_wish_toc) {
    mates().BeautyWishToc(toc);
  }

  private BeautyEndlessWishToc(toc: proto.m_beauty_endless_wish_toc) {
    mates().BeautyEndlessWishToc(toc);
  }

  private BeautyGiftToc(toc: proto.m_beauty_gift_toc) {
    mates().askedGifts.shift();
    if (toc.succ) mates().BeautyGiftToc(toc);
  }

  private BeautySkinToc(toc: proto.m_beauty_skin_toc) {
    mates().BeautySkinToc(toc);
  }

  private BeautyStoryReadToc(toc: proto.m_beauty_story_read_toc) {
    mates().BeautyStoryReadToc(toc);
  }

  private BeautyStoryAwardToc(toc: proto.m_beauty_story_award_toc) {
    mates().BeautyStoryAwardToc(toc);
  }

  private BeautySkinUpgradeToc(toc: proto.m_beauty_skin_upgrade_toc) {
    mates().BeautyFashionUpgradeToc(toc);
  }
}
