import { BaseModel } from '../../Manager/BaseModel';
import { tellClosed } from '../TipAlert/tellClosed';
import type { EnumHuntType } from './enums';

/** The protocol has no word for the hunt yet, so nothing is sent. */
export class HuntTreasureModel extends BaseModel {
  override InitTocHandle() {}

  m_treasure_info_tos(_huntType: EnumHuntType) {}

  treasure_gift_tos(_huntType: EnumHuntType) {
    tellClosed();
  }
}
