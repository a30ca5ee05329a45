import { eventKey, getInstance, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { mates } from '../ConAndSoulMate/ConAndSoulManager';
import { rowOf } from '../ConAndSoulMate/lookups';
import { globalNumber } from '../Config/globalRow';
import type * as proto from '../Net/Proto';
import { CommonItem } from '../Package/View/CommonItem';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { Tips } from '../TipAlert/Tips';
import { CatchDollModel } from './CatchDollModel';
import { freeTriesRow, tierBit } from './rules';
import { CatchDollView } from './View/CatchDollView';
import type { DollItem } from './View/DollItem';

const tiersOf = (smId: number) => rowOf('beauty_doll_satisfy', smId);

/** A catch that the server has granted, while it is being shown. */
export interface Catch {
  times: number;
  awards: proto.p_awards[];
  dollId: number;
  /** The next doll to come round on the belt, which turns into the one that is caught. */
  item?: DollItem;
  /** Whether its picture has loaded, so that the claw can go for it. */
  isMoving?: boolean;
}

/** The claw machine: the tries of the day, and each soul mate's excitement with its tiers of awards. */
export class CatchDollManager extends BaseManager {
  static readonly EventCatchDoll = eventKey<[catches: number, awards: proto.p_awards[]]>(
    'CatchDollManager.EventCatchDoll',
  );
  static readonly EventCatchRefused = eventKey('CatchDollManager.EventCatchRefused');
  static readonly EventGetAwards = eventKey('CatchDollManager.EventGetAwards');
  static readonly EventUpdateInfo = eventKey('CatchDollManager.EventUpdateInfo');
  static readonly EventBuyTimes = eventKey('CatchDollManager.EventBuyTimes');

  /** The tiers whose claim waits for its reply, oldest first. */
  askedTiers: number[] = [];
  caught: Catch | null = null;
  private catchDollInfos: proto.p_beauty_doll[] = [];
  /** Catches of today; null until the server has told. */
  private times: number | null = null;
  private buyTimes = 0;

  dailyUpdate() {
    getInstance(CatchDollModel).getInfo();
  }

  override CleanData() {
    this.askedTiers = [];
    this.caught = null;
    this.catchDollInfos = [];
    this.times = null;
    this.buyTimes = 0;
  }

  getCatchDollInfo(smId: number) {
    return this.catchDollInfos.find(({ id }) => id === smId) ?? null;
  }

  getCatchTimes() {
    return this.times ?? 0;
  }

  getBuyCatchTimes() {
    return this.buyTimes;
  }

  getRestTimes() {
    if (this.times === null) return 0;
    return globalNumber(freeTriesRow) + this.buyTimes - this.times;
  }

  hasGetAward(smId: number, tier: number) {
    return !!((this.getCatchDollInfo(smId)?.state ?? 0) & tierBit(tier));
  }

  canGetAward(smId: number, tier: number) {
    const doll = this.getCatchDollInfo(smId);
    if (!doll || this.hasGetAward(smId, tier)) return false;
    return doll.satisfy >= (tiersOf(smId)?.getAwardSatisfy[tier - 1] ?? Number.POSITIVE_INFINITY);
  }

  hasAvailableAward(smId: number) {
    return tiersOf(smId)?.awards.some((_, i) => this.canGetAward(smId, i + 1)) ?? false;
  }

  showRedPointBySmId(smId: number) {
    if (!mates().GetSoulMateData(smId)?.isCatchDollUnlock() || !tiersOf(smId)) return false;
    return this.getRestTimes() > 0 || this.hasAvailableAward(smId);
  }

  showRedPoint() {
    if (this.catchDollInfos.some(({ id }) => this.hasAvailableAward(id))) return true;
    return mates().befriended.some(({ id }) => this.showRedPointBySmId(id));
  }

  // What the server says

  onGetInfo({ dolls, times, buy_times }: proto.m_beauty_doll_info_toc) {
    this.catchDollInfos = dolls ?? [];
    this.times = times;
    this.buyTimes = buy_times;
    tell(CatchDollManager.EventUpdateInfo);
  }

  onGetCatchResult({ doll, times, awards }: proto.m_beauty_doll_get_toc) {
    if (doll) this.updateInfo(doll);
    const before = this.getCatchTimes();
    this.times = times;
    // The server's count begins anew at midnight, and the game asks for it a minute later.
    tell(CatchDollManager.EventCatchDoll, [times < before ? times : times - before, awards]);
    if (!views().getView(CatchDollView)) AwardsTip.ShowPanel(awards);
  }

  onGetAwards({ doll }: proto.m_beauty_doll_gift_toc, tier: number) {
    if (!doll) return;
    this.updateInfo(doll);
    const award = tiersOf(doll.id)?.awards[tier - 1];
    if (award) AwardsTip.ShowPanel(CommonItem.getAwards([award]));
    tell(CatchDollManager.EventGetAwards);
  }

  onBuyTimes({ buy_times }: proto.m_beauty_doll_buy_time_toc) {
    this.buyTimes = buy_times;
    tell(CatchDollManager.EventBuyTimes);
    Tips.ShowTip('购买成功');
  }

  private updateInfo(doll: proto.p_beauty_doll) {
    const place = this.catchDollInfos.findIndex(({ id }) => id === doll.id);
    this.catchDollInfos[place < 0 ? this.catchDollInfos.length : place] = doll;
  }
}

export const claw = () => getInstance(CatchDollManager);
