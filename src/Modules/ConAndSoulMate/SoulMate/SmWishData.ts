import { Debug } from '../../../Common';
import type { beauty_wish } from '../../Config/Tables';
import { mates } from '../ConAndSoulManager';
import { WishState, wishBit } from '../enums';
import { canPay, rowOf } from '../lookups';

/** One wish of a soul mate. */
export class SmWishData {
  wishID = 0;
  smID = 0;
  /** Its place among her wishes, from 1: the server knows it by this. */
  wishIndex = 0;
  State = WishState.Unbound;
  private cfg: beauty_wish | null = null;

  get Cfg() {
    this.cfg ??= rowOf('beauty_wish', this.wishID);
    return this.cfg;
  }

  get CanFulfil() {
    return !!this.Cfg && (this.Cfg.items ?? []).every(canPay);
  }

  SetToSM(smID: number, wishID: number) {
    this.smID = smID;
    this.wishID = wishID;
    const mate = mates().GetSoulMateData(smID);
    const place = mate?.Cfg.wish.indexOf(wishID) ?? -1;
    if (place < 0) return Debug.logError(`知己ID=${smID}, 无对应心愿ID=${wishID}`);
    this.wishIndex = place + 1;
    this.State = (mate?.P_Beauty?.wish ?? 0) & wishBit(this.wishIndex) ? WishState.Done : WishState.Open;
  }
}
