import { RandomCountInRange } from '../../CardFight/CommonUse/RandomCountInRange';
import type { beauty, beauty_quality } from '../../Config/Tables';
import type { p_beauty } from '../../Net/Proto';
import { mates } from '../ConAndSoulManager';
import { noNextLevel, SoulMateFeature, WishState, wishBit } from '../enums';
import { holds, rowOf, unlockLevel } from '../lookups';
import { SmWishData } from './SmWishData';

/** A soul mate: her row and, once she is befriended, the server's record. Each list from the server makes new ones. */
export class SoulMateData {
  readonly id: number;
  readonly NowQulity: number;
  readonly CfgQuality: beauty_quality | null;
  private record: p_beauty | null = null;
  private wishes: SmWishData[] | null = null;

  constructor(readonly Cfg: beauty) {
    this.id = Cfg.id;
    this.NowQulity = Cfg.initQuality;
    this.CfgQuality = rowOf('beauty_quality', Cfg.initQuality);
  }

  get P_Beauty() {
    return this.record;
  }

  set P_Beauty(record: p_beauty | null) {
    this.record = record;
    for (const wish of this.WishDatas) wish.SetToSM(this.id, wish.wishID);
  }

  get HasKnow() {
    return !!this.record;
  }

  get TotalCharm() {
    return this.record?.power ?? 0;
  }

  /** One for each wish that has come true. */
  get Star() {
    const done = this.record?.wish ?? 0;
    const bits = Array.from({ length: (this.CfgQuality?.starMax ?? 0) + 1 }, (_, i) => wishBit(i + 1));
    return bits.filter(bit => done & bit).length;
  }

  get IsMaxLevel() {
    return !!this.record && mates().GetSmLevelData(this.record.level)?.exp === noNextLevel;
  }

  // Looks and words

  get AppearanceBg() {
    return (this.record?.bg ?? 0) > 0 ? 0 : this.Cfg.appearanceIds[0];
  }

  get AppearanceRoleSkin() {
    return (this.record?.skin ?? 0) > 0 ? 0 : this.Cfg.appearanceIds[1];
  }

  /** No appearance is bound to a wish. */
  GetApperanceIDInWishIndex(_id: number) {
    return 0;
  }

  /** Any line; where her level is too low for it, the next one that she does say. */
  GetRandomWord() {
    const words = this.Cfg.touchWords;
    if (!words.length) return null;
    const [first] = RandomCountInRange(words.length, 1);
    const level = this.record?.level ?? 1;
    return [...words.slice(first), ...words.slice(0, first)].find(([from]) => from <= level) ?? null;
  }

  // Wishes

  get WishDatas(): SmWishData[] {
    this.wishes ??= this.Cfg.wish.map(wishID => {
      const wish = new SmWishData();
      wish.SetToSM(this.id, wishID);
      return wish;
    });
    return this.wishes;
  }

  /** They come true one after the other. */
  get nextWish(): SmWishData | null {
    return this.WishDatas.find(({ State }) => State < WishState.Done) ?? null;
  }

  get AnyWishCanFulfil() {
    return !!this.nextWish?.CanFulfil;
  }

  hasOpenEndlessWish() {
    return this.WishDatas.every(wish => wish.State >= WishState.Done);
  }

  getEndlessWishNeedItemNum() {
    return this.endlessWish?.items[0]?.[2] ?? 0;
  }

  /** Each item is needed as often as the first. */
  hasEnoughItemsForEndlessWish() {
    const count = this.getEndlessWishNeedItemNum();
    return this.endlessWish?.items.every(item => !item || holds(item[1], count)) ?? false;
  }

  checkWishRedPoint() {
    if (!this.isWishUnlock()) return false;
    return this.AnyWishCanFulfil || (this.hasOpenEndlessWish() && this.hasEnoughItemsForEndlessWish());
  }

  private get endlessWish() {
    return rowOf('beauty_wish', this.Cfg.endless_wish);
  }

  // What her level has opened

  isStoryUnlock() {
    return this.hasOpened(SoulMateFeature.Story);
  }

  isWishUnlock() {
    return this.hasOpened(SoulMateFeature.Wish);
  }

  isFashionUnlock() {
    return this.hasOpened(SoulMateFeature.Fashion);
  }

  isCatchDollUnlock() {
    return this.hasOpened(SoulMateFeature.CatchDoll);
  }

  isWishShopUnlock() {
    return this.hasOpened(SoulMateFeature.WishShop);
  }

  isSendGiftUnlock() {
    return this.hasOpened(SoulMateFeature.SendGift);
  }

  isDateUnlock() {
    return this.hasOpened(SoulMateFeature.Date);
  }

  hasOpened(feature: SoulMateFeature) {
    return !!this.record && this.record.level >= unlockLevel(feature);
  }
}
