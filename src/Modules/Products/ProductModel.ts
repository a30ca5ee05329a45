/*
 * Asks the server for the offline earnings and tells the player when the success reply arrives.
 */
import { BaseModel } from '../../Manager/BaseModel';
import { EnumSoundType } from '../Common/enums';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send } from '../Net/send';
import { sounds } from '../Sound/SoundManager';
import { Tips } from '../TipAlert/Tips';

/** Claims what the live room has earned while the player was away. */
export class ProductModel extends BaseModel {
  override InitTocHandle() {
    this.onSuccess(ProtoId.m_live_offline_award_toc, this.getOfflineRewardToc);
  }

  getOfflineRewardTos() {
    // Returns at once; the outcome is known when getOfflineRewardToc runs.
    send(new proto.m_live_offline_award_tos());
  }

  private getOfflineRewardToc() {
    // No amounts are changed here, just a tip and a sound.
    Tips.ShowTip('离线奖励领取成功');
    sounds().PlaySound(EnumSoundType.ReceiveButton);
  }
}
