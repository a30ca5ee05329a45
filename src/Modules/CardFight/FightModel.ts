import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send } from '../Net/send';
import { fight } from './CardFightManager';

/** Speaks to the server during a fight. How it has ended comes through `PVEModel`. */
export class FightModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_fight_start_toc, this.FigthStartToc);
    this.AddTocHandle(ProtoId.m_fight_load_complete_toc, this.FightLoadCompleteToc);
    this.onSuccess(ProtoId.m_fight_leave_toc, this.FightLeaveToc);
    this.AddTocHandle(ProtoId.m_fight_reset_toc, this.FightResetToc);
    this.AddTocHandle(ProtoId.m_fight_frame_toc, this.FightFrameToc);
    this.AddTocHandle(ProtoId.m_fight_error_toc, this.FightErrorToc);
  }

  /** On 200 the server begins the fight. */
  FightLoadTos(process: number) {
    send(new proto.m_fight_load_tos(), { process });
  }

  FightLeaveTos() {
    send(new proto.m_fight_leave_tos());
  }

  m_fight_skip_tos() {
    send(new proto.m_fight_skip_tos());
  }

  FightResetTos() {
    send(new proto.m_fight_reset_tos());
  }

  DungeonEnterTos(type: number, mapID: number) {
    send(new proto.m_dungeon_enter_tos(), { type, dungeon_id: mapID });
  }

  private FigthStartToc(toc: proto.m_fight_start_toc) {
    fight().FightStartInit(toc);
  }

  private FightFrameToc(toc: proto.m_fight_frame_toc) {
    fight().FightFrameToc(toc);
  }

  private FightLeaveToc() {
    fight().FightLeaveToc();
  }

  // These change nothing; the reason of a refusal shows as a tip by itself.

  private FightLoadCompleteToc() {}

  private FightResetToc() {}

  private FightErrorToc() {}
}
