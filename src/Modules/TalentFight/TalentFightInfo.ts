import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import type { talent_fight } from '../Config/Tables';
import type { p_club } from '../Net/Proto';
import { Attempts } from './enums';

/** A club, with what the server has said of it. */
export class TalentFightInfo {
  pInfo: p_club | null = null;

  private constructor(readonly cfg: talent_fight) {}

  /** Null for a club that the table lacks. */
  static of(id: number, data?: p_club): TalentFightInfo | null {
    const cfg = config().GetConfigByIdAync('talent_fight', id);
    const info = cfg && new TalentFightInfo(cfg);
    info?.updateInfo(data);
    return info;
  }

  get isLock() {
    return !this.pInfo;
  }

  /** A locked club tells how many it will give. */
  get attemptsLeft() {
    return this.pInfo?.times ?? this.cfg.cnt[1];
  }

  /** Until the next attempt. */
  get secondsToWait() {
    return Math.max(0, (this.pInfo?.refresh ?? 0) - Global.GetServerTime());
  }

  get isReady() {
    return !this.isLock && this.attemptsLeft > 0 && !this.secondsToWait;
  }

  /** No attempt is left, and none will come. */
  get isOver() {
    return this.pInfo?.times === 0 && this.cfg.cnt[0] === Attempts.forGood;
  }

  updateInfo(data?: p_club | null) {
    if (data?.club_id === this.cfg.id) this.pInfo = data;
  }
}
