/*
 * Carries requests to the server and brings its answers into the shared `GrowSysManager`. A
 * request leaves the stored state as it is; that changes once the answer reaches the handler that
 * `InitTocHandle` has bound to it. Handlers write to the manager first and send their events
 * afterwards, so that listeners read the new values. Events for titles and fashions carry the id
 * concerned, or `all` when the whole list was replaced.
 */
import { Debug, tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { chat } from '../Chat/ChatManager';
import { CommonEnum } from '../Common/CommonEnum';
import { GoodsColor } from '../Common/enums';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send } from '../Net/send';
import { renewOwnRecords } from '../Player/ownRecords';
import { player } from '../Player/PlayerManager';
import { team } from '../Team/TeamManager';
import { tellClosed } from '../TipAlert/tellClosed';
import { GrowSysManager, growth } from './GrowSysManager';
import { all } from './rules';

const { EventKey_RefreshTitle, EventKey_RefreshFashion, EventKey_RefreshTalent, RedPoint_GrowSys } = CommonEnum;

/** Speaks to the server about titles, fashions, bonuses and the fight point. */
export class GrowSysModel extends BaseModel {
  growInstance = growth();

  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_title_list_toc, this.getTitleListToc);
    this.AddTocHandle(ProtoId.m_title_get_toc, this.getTitleInfoToc);
    this.AddTocHandle(ProtoId.m_title_get_main_toc, this.getMainTitleToc);
    this.AddTocHandle(ProtoId.m_title_set_main_toc, this.setMainTitleToc);
    this.onSuccess(ProtoId.m_title_active_toc, this.activeTilteToc);
    this.AddTocHandle(ProtoId.m_fashion_info_toc, this.getFashionInfoToc);
    this.AddTocHandle(ProtoId.m_fashion_upgrade_toc, this.upgradeFashionToc);
    this.AddTocHandle(ProtoId.m_fashion_dress_toc, this.dressFashionToc);
    this.AddTocHandle(ProtoId.m_common_power_change_toc, this.powerChangedToc);
    this.AddTocHandle(ProtoId.m_common_effect_toc, this.effectInfoToc);
    this.AddTocHandle(ProtoId.m_common_exp_mul_toc, this.m_common_exp_mul_toc);
    this.AddTocHandle(ProtoId.m_common_world_lv_toc, this.m_common_world_lv_toc);
  }

  // Fashions

  getFashionInfoTos() {
    send(new proto.m_fashion_info_tos());
  }

  /** Also for the first star of a fashion, with which it becomes the player's. */
  upgradeFashionTos(id: number) {
    act(new proto.m_fashion_upgrade_tos(), { id });
  }

  /** 0 takes it off. */
  dressFashionTos(id: number) {
    act(new proto.m_fashion_dress_tos(), { id });
  }

  private getFashionInfoToc({ wear, list }: proto.m_fashion_info_toc) {
    // The list replaces what was known: without clearing, a fashion that the server no longer
    // names would stay. A missing list leaves none.
    this.growInstance.clearFashionInfo();
    this.growInstance.curFashionId = wear;
    for (const info of list ?? []) this.growInstance.setFashionInfo(info);
    tell(EventKey_RefreshFashion, all);
    tell(RedPoint_GrowSys);
  }

  /** A new one is put on at once. */
  private upgradeFashionToc({ fashion, reason }: proto.m_fashion_upgrade_toc) {
    // A refusal carries a reason, and the stored fashion then stays untouched.
    if (reason || !fashion) return;
    this.growInstance.setFashionInfo(fashion);
    // Star 0 marks a fashion just gained, later stars are improvements. Dressing is only requested
    // here: `curFashionId` changes when `dressFashionToc` gets the answer.
    if (fashion.star === 0) {
      this.dressFashionTos(fashion.id);
      announce('你激活了新时装', config().GetConfigByIdAync('fashion', fashion.id)?.name);
    }
    tell(EventKey_RefreshFashion, fashion.id);
    tell(RedPoint_GrowSys);
  }

  private dressFashionToc({ id, reason }: proto.m_fashion_dress_toc) {
    if (reason) return;
    // Has to be read before the next line overwrites it, as the event may need the old id.
    const before = this.growInstance.curFashionId;
    this.growInstance.curFashionId = id;
    // Only ids from 1 to 999 are told as they are. Changing from 5 to 7 tells 7; taking 5 off
    // brings 0, so 5 is told and its entry can refresh.
    const isFashion = id > 0 && id < 1000;
    tell(EventKey_RefreshFashion, isFashion ? id : before);
    renewOwnRecords();
  }

  // Titles: the server tells them unasked

  getTitleListTos() {}

  getMainTitleTos() {}

  getTitleInfoTos(id: number) {
    send(new proto.m_title_get_tos(), { id });
  }

  activeTilteTos(id: number) {
    act(new proto.m_title_active_tos(), { id });
  }

  /** 0 takes it off. */
  setMainTitleTos(id: number) {
    act(new proto.m_title_set_main_tos(), { id });
  }

  private getTitleListToc({ list }: proto.m_title_list_toc) {
    // Cleared first for the same reason as the fashions: the new list is the whole truth.
    this.growInstance.clearTitleInfo();
    for (const title of list ?? []) this.growInstance.setTitleInfo(title);
    tell(EventKey_RefreshTitle, all);
    tell(RedPoint_GrowSys);
  }

  private getTitleInfoToc({ data }: proto.m_title_get_toc) {
    // An answer without a title changes nothing and wakes no listener.
    if (!data) return;
    this.growInstance.setTitleInfo(data);
    tell(EventKey_RefreshTitle, data.id);
    tell(RedPoint_GrowSys);
  }

  private getMainTitleToc({ id }: proto.m_title_get_main_toc) {
    const before = this.growInstance.curTitleId;
    this.growInstance.curTitleId = id;
    // With a title taken off, the id is 0 and the event names the one worn before, whose display
    // has to change.
    tell(EventKey_RefreshTitle, id > 0 ? id : before);
  }

  /** What is worn now follows by itself. */
  private setMainTitleToc({ succ, reason }: proto.m_title_set_main_toc) {
    // Success needs no step here, because `curTitleId` is written by `getMainTitleToc`.
    if (!succ) Debug.Log(reason);
  }

  private activeTilteToc({ id }: proto.m_title_active_toc) {
    const title = this.growInstance.getTitleInfo(id);
    // Only a title that is already stored can be switched on; for an unknown id, neither event nor
    // chat message follows.
    if (!title) return;
    title.active = true;
    tell(EventKey_RefreshTitle, id);
    tell(RedPoint_GrowSys);
    announce('你激活了新称号', config().GetConfigByIdAync('title', id)?.name);
  }

  titleErrorMsg({ reason }: proto.m_title_error_toc) {
    console.error(reason);
  }

  // Fight point and bonuses

  effectInfoTos() {
    send(new proto.m_common_effect_tos());
  }

  m_common_exp_mul_tos() {
    send(new proto.m_common_exp_mul_tos());
  }

  m_common_world_lv_tos() {
    send(new proto.m_common_world_lv_tos());
  }

  private powerChangedToc({ power, attr, boss_attr, player_attr }: proto.m_common_power_change_toc) {
    const { growInstance } = this;
    // Taken before `fightPoint` is overwritten below, or the rise would always be 0.
    const rise = power - growInstance.fightPoint;
    // A stored 0 means that no value has come yet, so the first one isn't shown as a gain. From 0
    // to 5000 shows nothing, from 5000 to 5200 shows 200, and a loss shows nothing.
    if (growInstance.fightPoint && rise > 0) player().ShowFightPointUp(rise);
    growInstance.setAttr(attr);
    growInstance.setBossAttr(boss_attr);
    growInstance.setRoleAttr(player_attr);
    growInstance.fightPoint = power;
    // The team entry is found by the player's role id, so it is skipped while there is no role.
    if (Global.role_base) team().updateTeamPowerById(Global.role_base.role_id, power);
    tell(CommonEnum.EventKey_UpdateRoleAttr);
  }

  private effectInfoToc({ effect_list }: proto.m_common_effect_toc) {
    // The entries are merged into the known bonuses by key: one that the list leaves out keeps its
    // old value.
    if (effect_list) this.growInstance.updateEffectInfo(effect_list);
  }

  private m_common_exp_mul_toc(toc: proto.m_common_exp_mul_toc) {
    this.growInstance.m_common_exp_mul_toc(toc);
  }

  private m_common_world_lv_toc({ world_lv }: proto.m_common_world_lv_toc) {
    this.growInstance.commonWorldLv = world_lv;
    // The gap to the world level counts in the totals of both experience and gold, so both are
    // announced although no bonus of their own has changed.
    tell(GrowSysManager.EventExpAddChange);
    tell(GrowSysManager.EventCoinAddChange);
    tell(GrowSysManager.EventWorldLvChange);
  }

  // Talents: the server knows none

  getTalentInfoTos() {}

  upgradeTalentTos(_id: number, _type: number) {
    tellClosed();
  }

  resetTalentTos() {
    tellClosed();
  }

  resetTalentToc({ succ, reason }: { succ: boolean; reason: unknown }) {
    if (!succ) return Debug.Log(reason);
    this.growInstance.curTalentPoint = this.growInstance.allTalentPoint;
    this.growInstance.clearTalentLevel();
    tell(EventKey_RefreshTalent, all);
    tell(RedPoint_GrowSys);
  }
}

/** Tells it in the chat, whose light page and dark strip each need a colour of their own. */
function announce(what: string, name = '') {
  // Without a row in the table the name is empty, and the message still goes out with nothing
  // between its colour tags.
  const say = (type: number) => `${what}<${CommonEnum.chatColor(GoodsColor.Orange, type)}>${name}</>`;
  chat().addSystemMsg(say(0));
  chat().addLatestMsg(say(1));
}
