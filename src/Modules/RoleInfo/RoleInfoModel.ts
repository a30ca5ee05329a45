/*
 * Carries requests for a role's profile or equipment to the server, and hands the replies to
 * `RoleInfoManager`, which knows who waits for them.
 */
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send } from '../Net/send';
import { profiles } from './RoleInfoManager';

/** Asks the server about other players. Refusals are handed on too. */
export class RoleInfoModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_role_info_role_toc, this.RoleInfoToc);
    this.AddTocHandle(ProtoId.m_role_info_equip_toc, this.RoleEquipInfoToc);
  }

  RoleInfoTos(id: number) {
    send(new proto.m_role_info_role_tos(), { id });
  }

  RoleEquipInfoTos(id: number) {
    send(new proto.m_role_info_equip_tos(), { id });
  }

  private RoleInfoToc(toc: proto.m_role_info_role_toc) {
    // The manager is looked up when a reply arrives, not on loading, because the two modules
    // import each other.
    profiles().GetRoleInfoToc(toc);
  }

  private RoleEquipInfoToc(toc: proto.m_role_info_equip_toc) {
    profiles().GetRoleEquipInfoToc(toc);
  }
}
