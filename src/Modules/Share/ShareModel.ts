import { BaseModel } from '../../Manager/BaseModel';
import type { ShareTopic } from './enums';

/** The protocol has no messages for sharing yet, so none of these sends anything. */
export class ShareModel extends BaseModel {
  override InitTocHandle() {}

  m_wx_share_get_tos() {}

  m_wx_share_inc_tos() {}

  m_wx_share_a_take_tos(_mul = 1) {}

  m_wx_share_b_take_tos(_cnt: number) {}

  m_wx_share_status_tos(_shareId: number, _status: number) {}

  /** Claims an award; `mul` is 2 after a share. */
  WxShareCTakeTos(_type: ShareTopic, _id: number, _mul: number) {}

  /** Claims the award for a share to a group; `type` is the `pType` of its offer. */
  WxShareDTakeTos(_type: number, _id: number | undefined, _groupId: string | undefined) {}
}
