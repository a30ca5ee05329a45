/*
 * Sends the player's requests about stages, boxes and energy, and passes the server's answers on.
 * The model keeps no state: most answers end in the manager behind `stages()`, which stores them
 * and refreshes the map, while the end of a fight goes to the fight's own manager. Requests don't
 * wait for a result; it arrives later through a handler registered in `InitTocHandle`. Handlers
 * that also tell an event do so after storing, so listeners read the new values.
 */
import { tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { fight } from '../CardFight/CardFightManager';
import { CommonEnum } from '../Common/CommonEnum';
import { config } from '../Config/ConfigManager';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actOnSight, send, sendInTurn } from '../Net/send';
import { Tips } from '../TipAlert/Tips';
import { StageEntry } from './enums';
import { PVEEvent } from './PVEEvent';
import { stages } from './PVEManager';

/** By `ret`. */
const freeEnergyAnswers = ['领取成功', '已经领取', '不在领取时间内'];

/** Speaks to the server about stages, their boxes, and energy. */
export class PVEModel extends BaseModel {
  /**
   * An answer without an entry here reaches none of the handlers below. The purchase of energy is
   * registered through `onSuccess`, and its handler accordingly looks at no error.
   */
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_dungeon_list_toc, this.GetDungeonListToc);
    this.AddTocHandle(ProtoId.m_dungeon_update_toc, this.DungeonUpdateToc);
    this.AddTocHandle(ProtoId.m_dungeon_enter_toc, this.DungeonEnterToc);
    this.AddTocHandle(ProtoId.m_fight_dungeon_end_toc, this.FightEndToc);
    this.AddTocHandle(ProtoId.m_common_update_energy_toc, this.UpdateEnergyToc);
    this.AddTocHandle(ProtoId.m_dungeon_sweep_toc, this.DungeonSweepToc);
    this.AddTocHandle(ProtoId.m_dungeon_get_chapter_award_toc, this.GetChapterAwardToc);
    this.AddTocHandle(ProtoId.m_dungeon_chapter_list_toc, this.GetChapterAwardListToc);
    this.AddTocHandle(ProtoId.m_dungeon_update_chapter_toc, this.UpdateChapterToc);
    this.AddTocHandle(ProtoId.m_common_get_free_energy_toc, this.GetFreeEnergyToc);
    this.onSuccess(ProtoId.m_common_buy_energy_toc, this.BuyEnergyToc);
  }

  GetDungeonListTos(type: number) {
    send(new proto.m_dungeon_list_tos(), { type });
  }

  DungeonEnterTos(type: number, dungeon_id: number) {
    send(new proto.m_dungeon_enter_tos(), { type, dungeon_id });
  }

  /**
   * Hands back what `act` returns; `SweepWithStageID` passes it on to its caller as the sign that
   * the server has been asked.
   */
  DungeonSweepTos(type: number, dungeon_id: number, times: number): boolean {
    return act(new proto.m_dungeon_sweep_tos(), { type, dungeon_id, times });
  }

  GetChapterAwardListTos() {
    send(new proto.m_dungeon_chapter_list_tos());
  }

  /** Opens the box that asks for so many stars. */
  GetChapterAwardTos(chapter_id: number, star: number) {
    sendInTurn(new proto.m_dungeon_get_chapter_award_tos(), { chapter_id, star });
  }

  GetCheckEnergyTos() {
    send(new proto.m_common_check_energy_tos());
  }

  GetFreeEnergyTos() {
    send(new proto.m_common_get_free_energy_tos());
  }

  BuyEnergyTos(_isShare: boolean) {
    actOnSight(new proto.m_common_buy_energy_tos());
  }

  private GetDungeonListToc(toc: proto.m_dungeon_list_toc) {
    stages().SetStageList(toc);
    tell(CommonEnum.EventKey_UpdateRenownBtn);
  }

  private DungeonUpdateToc(toc: proto.m_dungeon_update_toc) {
    stages().UpdateStage(toc);
    tell(CommonEnum.EventKey_UpdateRenownBtn);
  }

  /**
   * `error` also carries good news: two of its values mean that the stage may be entered, as a
   * fight or as a story. Any other value is a refusal and is shown as text.
   */
  private DungeonEnterToc({ dungeon_id, error }: proto.m_dungeon_enter_toc) {
    const isAccepted = error === StageEntry.Fight || error === StageEntry.Story;
    // Has to come before `UpdateStoryStage`, which can open the story's closing view at once. A
    // refusal leaves the last accepted stage in place.
    if (isAccepted) stages().SetCurFightStageId(dungeon_id);
    else showRefusal(error);
    // Called for refusals too: a story that is over waits until its answer is known, and a refusal
    // then leads back to the map.
    stages().UpdateStoryStage(dungeon_id, isAccepted);
  }

  private FightEndToc(toc: proto.m_fight_dungeon_end_toc) {
    fight().FightEndToc(toc);
  }

  private DungeonSweepToc(toc: proto.m_dungeon_sweep_toc) {
    // An `error` of 0 means success, here and for the boxes.
    if (toc.error) showRefusal(toc.error);
    else stages().GetSweepAward(toc);
  }

  private GetChapterAwardToc(toc: proto.m_dungeon_get_chapter_award_toc) {
    if (toc.error) showRefusal(toc.error);
    else stages().GetAward(toc);
  }

  private GetChapterAwardListToc(toc: proto.m_dungeon_chapter_list_toc) {
    stages().SetAwardInfo(toc);
  }

  private UpdateChapterToc(toc: proto.m_dungeon_update_chapter_toc) {
    stages().UpdateChapterAward(toc);
  }

  /**
   * The energy and the number of purchases come in one message; both are set before the event, so
   * no listener sees a new value beside an old one.
   */
  private UpdateEnergyToc(toc: proto.m_common_update_energy_toc) {
    stages().SetEnergy(toc);
    stages().SetBuyEnergyTimes(toc.times);
    tell(PVEEvent.PVEEvent_UpdateEnergy);
  }

  private GetFreeEnergyToc({ ret }: proto.m_common_get_free_energy_toc) {
    // `in` tests the index, so 0, 1 and 2 have a text and any other `ret` shows no tip. Only 0
    // refreshes the map.
    if (ret in freeEnergyAnswers) Tips.ShowTip(freeEnergyAnswers[ret]);
    if (ret === 0) stages().GetFreeEnergySucc();
  }

  /**
   * Only announces the gain; the stored energy is set by `UpdateEnergyToc`.
   */
  private BuyEnergyToc({ energy }: proto.m_common_buy_energy_toc) {
    Tips.ShowTip(`获得${energy}点体力`);
  }
}

/**
 * The error code is itself the id of a row in `LangTxt`. A code without a row shows nothing.
 */
function showRefusal(error: number) {
  const text = config().GetConfigByIdAync('LangTxt', error);
  if (text) Tips.ShowTip(text.name);
}
