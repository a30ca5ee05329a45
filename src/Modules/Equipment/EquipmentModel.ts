import { Debug, tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import { net } from '../Net/NetManager';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actEachTap, actOnSight, send } from '../Net/send';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { Tips } from '../TipAlert/Tips';
import { equipment } from './EquipmentManager';
import { equipmentEvents } from './events';

/**
 * Speaks to the server about equipment. Most replies only say yes or no; what has changed comes by itself: as a whole
 * list, as a single new piece, or as the list of what is worn.
 */
export class EquipmentModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_equip_error_toc, this.errorTip);
    this.AddTocHandle(ProtoId.m_equip_list_toc, this.getEquipListToc);
    this.AddTocHandle(ProtoId.m_equip_get_toc, this.getEquipInfoToc);
    this.AddTocHandle(ProtoId.m_equip_mount_toc, this.equipMountToc);
    // Heard only so that a refusal shows its reason.
    this.AddTocHandle(ProtoId.m_equip_wear_toc, () => {});
    this.onSuccess(ProtoId.m_equip_compound_toc, this.compoundEquipmentToc);
    this.AddTocHandle(ProtoId.m_equip_recyc_toc, this.recycEquipmentToc);
    this.AddTocHandle(ProtoId.m_equip_strong_toc, this.m_equip_strong_toc);
    this.onSuccess(ProtoId.m_equip_refine_toc, this.equipRefineToc);
    this.onSuccess(ProtoId.m_equip_gem_inlay_toc, this.m_equip_gem_inlay_toc);
    this.onSuccess(ProtoId.m_equip_gem_uplev_toc, this.m_equip_gem_uplev_toc);
    this.AddTocHandle(ProtoId.m_equip_upstep_toc, this.m_equip_upstep_toc);
    this.AddTocHandle(ProtoId.m_equip_upstar_toc, this.m_equip_upstar_toc);
    this.AddTocHandle(ProtoId.m_equip_fresh_toc, this.m_equip_fresh_toc);
    this.onSuccess(ProtoId.m_equip_suit_toc, this.m_equip_suit_toc);
  }

  getEquipListTos() {
    if (this.equipment.isOpen) send(new proto.m_equip_list_tos());
  }

  equipMountTos() {
    send(new proto.m_equip_mount_tos());
  }

  equipWearTos(equipmentId: number) {
    send(new proto.m_equip_wear_tos(), { id: equipmentId });
  }

  /** What was composed is still to come. */
  get isComposing(): boolean {
    return net().turns.isAwaited(ProtoId.m_equip_compound_toc);
  }

  /** `offerings`: the pieces that are used up. */
  compoundEquipmentTos(targetCfgId: number, offerings: number[]): boolean {
    return act(new proto.m_equip_compound_tos(), { cfg_id: targetCfgId, meta_ids: offerings });
  }

  recycEquipmentTos(equipmentIds: number[]) {
    act(new proto.m_equip_recyc_tos(), { ids: equipmentIds });
  }

  /** Maintains a part, as fast as the player taps; 0 all of them, which stands alone. Says whether it was asked for. */
  m_equip_strong_tos(pos_id: number): boolean {
    const tos = new proto.m_equip_strong_tos();
    return pos_id ? actEachTap(tos, { pos_id }) : act(tos, { pos_id });
  }

  equipRefineTos(posId: number) {
    act(new proto.m_equip_refine_tos(), { pos_id: posId });
  }

  m_equip_gem_inlay_tos(part: number, gemID: number, slotID: number) {
    act(new proto.m_equip_gem_inlay_tos(), { pos_id: part, gem_id: gemID, hole_id: slotID });
  }

  m_equip_gem_uplev_tos(part: number, slotID: number) {
    act(new proto.m_equip_gem_uplev_tos(), { pos_id: part, hole_id: slotID });
  }

  m_equip_upstep_tos(pos_id: number) {
    act(new proto.m_equip_upstep_tos(), { pos_id });
  }

  m_equip_upstar_tos(pos_id: number) {
    act(new proto.m_equip_upstar_tos(), { pos_id });
  }

  /** `lock`: the attributes that stay, from 1. */
  m_equip_fresh_tos(pos: number, lock: number[]) {
    actOnSight(new proto.m_equip_fresh_tos(), { pos_id: pos, locks: lock });
  }

  m_equip_suit_tos(pos: number) {
    act(new proto.m_equip_suit_tos(), { pos_id: pos });
  }

  private get equipment() {
    return equipment();
  }

  private errorTip(toc: proto.m_equip_error_toc) {
    Debug.logError(toc.reason?.msg);
  }

  private getEquipListToc(toc: proto.m_equip_list_toc) {
    this.equipment.forgetPieces();
    this.equipment.addEquipmentList(toc.list);
  }

  private getEquipInfoToc(toc: proto.m_equip_get_toc) {
    if (toc.data) this.equipment.addEquipment(toc.data);
  }

  private equipMountToc(toc: proto.m_equip_mount_toc) {
    this.equipment.updateCurEquipment(toc.list);
  }

  private compoundEquipmentToc(toc: proto.m_equip_compound_toc) {
    Tips.ShowTip('合成成功');
    tell(equipmentEvents.EquipCompose, [true, toc.equip && this.equipment.getEquipById(toc.equip.id)]);
    tell(CommonEnum.EventKey_EquipmentFuse);
  }

  private recycEquipmentToc(toc: proto.m_equip_recyc_toc) {
    if (!toc.succ) {
      Debug.logError(toc.reason?.msg);
      return;
    }
    tell(CommonEnum.EventKey_EquipRecycleSuccess);
    AwardsTip.ShowPanel(toc.coins);
  }

  private m_equip_strong_toc(toc: proto.m_equip_strong_toc) {
    this.equipment.m_equip_strong_toc(toc);
  }

  private equipRefineToc() {
    this.equipment.equipRefineToc();
  }

  private m_equip_gem_inlay_toc() {
    Tips.ShowTip('镶嵌成功');
    tell(equipmentEvents.GemstoneSetSucc);
  }

  private m_equip_gem_uplev_toc() {
    Tips.ShowTip('升级成功');
    tell(equipmentEvents.GemstoneLvUpSucc);
  }

  private m_equip_upstep_toc(toc: proto.m_equip_upstep_toc) {
    this.equipment.m_equip_upstep_toc(toc);
  }

  private m_equip_upstar_toc(toc: proto.m_equip_upstar_toc) {
    this.equipment.m_equip_upstar_toc(toc);
  }

  private m_equip_fresh_toc(toc: proto.m_equip_fresh_toc) {
    this.equipment.updateFreshToc();
    if (toc.succ) tell(equipmentEvents.Refreshed);
  }

  private m_equip_suit_toc() {
    tell(equipmentEvents.Forged);
  }
}
