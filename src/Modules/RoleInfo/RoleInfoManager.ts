/*
 * Turns a request for a player's profile or equipment into a view that opens when the reply comes.
 * A caller's handler is queued and the request goes out through `RoleInfoModel`, which passes the
 * reply back to the `Toc` methods here. Profiles are matched to their handlers by role id,
 * equipment by order alone. The detail view needs both, so `ShowRoleDetail` fetches the profile
 * first and the equipment after it.
 */
import { getInstance } from '../../Common';
import { ifStillHere, views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { guilds } from '../Guild/GuildManager';
import { GuildRoleInfoView } from '../Guild/View/GuildRoleInfoView';
import type { m_role_info_equip_toc, m_role_info_role_toc, p_equip, p_equip_pos, p_info } from '../Net/Proto';
import { EnumInfoType, EnumShowRoleInfoType } from './enums';
import { RoleInfoModel } from './RoleInfoModel';
import { RoleDetailView } from './View/RoleDetailView';
import { RoleInfoView } from './View/RoleInfoView';

type RoleHandler = (roleInfo: p_info) => void;
type DetailHandler = (pieces: p_equip[], parts: p_equip_pos[]) => void;

/** Fetches the profiles of other players, and shows them. */
export class RoleInfoManager extends BaseManager {
  /** Who waits for a reply, oldest first. */
  private getInfoQueue: { roleId: number; handler: RoleHandler }[] = [];
  /**
   * Must hold one entry for each request sent, in the same order, or a player would be shown with
   * someone else's equipment.
   */
  private getDetailQueue: { roleInfo: p_info; handler: DetailHandler }[] = [];

  ShowRoleInfo(
    roleId: number,
    roleInfoType = EnumShowRoleInfoType.Default,
    type = EnumInfoType.Default,
    showTeamBtn = true,
  ) {
    const open = ifStillHere((roleInfo: p_info) => views().popView(RoleInfoView, [roleInfo, type, showTeamBtn]));
    // `type` and `showTeamBtn` matter to the profile card alone; the guild's member card gets just
    // the profile.
    this.GetRoleInfo(roleId, roleInfoType === EnumShowRoleInfoType.Guild ? showOnMemberCard : open);
  }

  ShowRoleDetail(roleId: number) {
    this.GetRoleInfo(
      roleId,
      ifStillHere(roleInfo => this.ShowRoleDetailByRoleInfo(roleInfo)),
    );
  }

  ShowRoleDetailByRoleInfo(roleInfo: p_info) {
    const open: DetailHandler = (pieces, parts) => views().popView(RoleDetailView, [roleInfo, pieces, parts]);
    this.GetRoleDetail(roleInfo, ifStillHere(open));
  }

  GetRoleInfo(roleId: number, handler: RoleHandler) {
    this.getInfoQueue.push({ roleId, handler });
    getInstance(RoleInfoModel).RoleInfoTos(roleId);
  }

  GetRoleDetail(roleInfo: p_info, handler: DetailHandler) {
    this.getDetailQueue.push({ roleInfo, handler });
    getInstance(RoleInfoModel).RoleEquipInfoTos(roleInfo.role_id);
  }

  /** The first reply serves all who wait for that role. A refusal names none, so they wait on. */
  GetRoleInfoToc({ role }: m_role_info_role_toc) {
    if (!role) return;
    const served = this.getInfoQueue.filter(({ roleId }) => roleId === role.role_id);
    // The served are taken out before their handlers run, so a handler that asks for the same role
    // again waits for a new reply. If two callers ask for role 7, the first reply serves both and
    // the second finds nobody.
    this.getInfoQueue = this.getInfoQueue.filter(entry => !served.includes(entry));
    for (const { handler } of served) handler(role);
  }

  /** These replies name no role, and come in the order of their requests. */
  GetRoleEquipInfoToc({ list, data }: m_role_info_equip_toc) {
    // With requests for A and then B, the first reply goes to A's handler. A reply that nobody
    // waits for is dropped.
    this.getDetailQueue.shift()?.handler(list, data);
  }

  override CleanData() {
    this.getInfoQueue = [];
    this.getDetailQueue = [];
  }
}

function showOnMemberCard(roleInfo: p_info) {
  const card = GuildRoleInfoView.Instance;
  // The card may have closed, or the guild been left, while the request was under way; then the
  // profile is dropped.
  if (guilds().HaseGuild() && card?.IsActive()) card.ShowRoleInfo(roleInfo);
}

export const profiles = () => getInstance(RoleInfoManager);
