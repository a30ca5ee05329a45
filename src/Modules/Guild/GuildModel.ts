/*
 * Sends the player's guild requests to the server and takes in its replies and pushes. A request
 * method fills a message and passes it to one of the send or act helpers. The answer arrives later
 * in the handler that InitTocHandle has tied to its message id. Handlers mostly write into the
 * shared manager behind guilds() first and then redraw whatever guild screen is open, so data
 * survives when no screen is there to show it. Screens are reached through optional chaining for
 * that reason. Battle results, awards and tips go out to their own managers.
 */
import { tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { set } from '../../engine';
import { BaseModel } from '../../Manager/BaseModel';
import { battle } from '../Battle/BattleManager';
import { EnumSoundType } from '../Common/enums';
import { rowsOf } from '../Config/rowsOf';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actEachTap, actInTurn, actOnSight, send, sendEachTap, sendInTurn } from '../Net/send';
import { player } from '../Player/PlayerManager';
import { sounds } from '../Sound/SoundManager';
import { Tips } from '../TipAlert/Tips';
import { type GuildText, KickResult, ListChange } from './enums';
import { GuildManager, guilds } from './GuildManager';
import { infoPage, shownRoot } from './screens';
import { GuildKickFail } from './View/Kick/GuildKickFail';
import { GuildKickSucc } from './View/Kick/GuildKickSucc';
import { PanelGuild } from './View/PanelGuild';

/**
 * Shared by the replies to donating and exchanging, the two storehouse deals that make a sound.
 */
const chime = () => sounds().PlaySound(EnumSoundType.ReceiveButton);
/**
 * Gives a message a handler that does nothing.
 */
const ignore = () => {};

/** Speaks to the server about the guild. The reason of a refusal shows as a tip by itself. */
export class GuildModel extends BaseModel {
  /**
   * The handlers are passed as bare methods. None of them uses `this`, so they do not depend on
   * the object they are called on; one that did would need binding here.
   */
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_guild_list_toc, this.GuildListToc);
    this.AddTocHandle(ProtoId.m_guild_search_toc, this.GuildSearchToc);
    // Goes through AddTocHandle because a reply with a false `succ` matters too: the handler then
    // takes the mark off the guild. GuildRequestCondToc likewise looks at `succ` by itself.
    this.AddTocHandle(ProtoId.m_guild_request_toc, this.GuildRequestToc);
    this.onSuccess(ProtoId.m_guild_create_toc, this.GuildCreateToc);
    this.AddTocHandle(ProtoId.m_guild_role_toc, this.GuildRoleToc);
    this.AddTocHandle(ProtoId.m_guild_info_toc, this.GuildInfoToc);
    this.onSuccess(ProtoId.m_guild_update_ad_toc, this.GuildUpdateAdToc);
    this.AddTocHandle(ProtoId.m_guild_event_update_toc, this.GuildEventUpdtToc);
    this.AddTocHandle(ProtoId.m_guild_mem_list_toc, this.GuildMemListToc);
    this.AddTocHandle(ProtoId.m_guild_request_list_toc, this.GuildRequestListToc);
    this.onSuccess(ProtoId.m_guild_request_response_toc, this.GuildApplyToc);
    this.onSuccess(ProtoId.m_guild_request_empty_toc, this.GuildCleanRequestToc);
    this.AddTocHandle(ProtoId.m_guild_request_cond_toc, this.GuildRequestCondToc);
    this.onSuccess(ProtoId.m_guild_sign_toc, this.GuildSignToc);
    this.AddTocHandle(ProtoId.m_guild_exp_change_toc, this.GuildExpChangeToc);
    this.AddTocHandle(ProtoId.m_guild_store_toc, this.GuildStoreToc);
    this.AddTocHandle(ProtoId.m_guild_store_update_toc, this.GuildStoreUpdtToc);
    this.onSuccess(ProtoId.m_guild_store_sell_toc, this.GuildStoreSellToc);
    this.onSuccess(ProtoId.m_guild_store_buy_toc, this.GuildStoreBuyToc);
    this.AddTocHandle(ProtoId.m_guild_store_cond_toc, this.GuildStoreCondToc);
    this.onSuccess(ProtoId.m_guild_store_destory_toc, this.GuildStoreDestoryToc);
    this.onSuccess(ProtoId.m_guild_item_buy_toc, this.GuildItemBuyToc);
    this.onSuccess(ProtoId.m_guild_challenge_query_toc, this.GuildChallengeQuery);
    this.onSuccess(ProtoId.m_guild_challenge_refresh_toc, this.GuildChallengeRefresh);
    this.onSuccess(ProtoId.m_guild_challenge_challenge_toc, this.GuildKickChanllengeToc);
    this.onSuccess(ProtoId.m_guild_challenge_get_award_toc, this.GetGuildKickGetAwardToc);
    this.AddTocHandle(ProtoId.m_guild_challenge_notify_toc, this.GuildChallengeNotifyToc);
    // What these have changed comes in pushes.
    this.AddTocHandle(ProtoId.m_guild_exit_toc, ignore);
    this.AddTocHandle(ProtoId.m_guild_kickout_toc, ignore);
    this.AddTocHandle(ProtoId.m_guild_set_job_toc, ignore);
    this.AddTocHandle(ProtoId.m_guild_error_toc, ignore);
  }

  // Requests

  GetGuildListTos(page: number, sort: number) {
    // The answer comes to GuildListToc, which keeps the list and shows it.
    sendEachTap(new proto.m_guild_list_tos(), { page, sort_type: sort });
  }

  /**
   * The answer fills the same list on the screen as GetGuildListTos does, so the later of the two
   * replies is what the player sees.
   */
  GuildSearchTos(search: string) {
    send(new proto.m_guild_search_tos(), { search });
  }

  /** Applies to join. */
  GuildRequestTos(guildId: number) {
    return act(new proto.m_guild_request_tos(), { guild_id: guildId });
  }

  /**
   * The form stays open after this call; GuildCreateToc closes it. `badge` is the number of the
   * chosen icon, counted from 1.
   */
  GuildCreateTos(name: string, announcement: string, badge: number) {
    return act(new proto.m_guild_create_tos(), { name, announcement, badge });
  }

  GuildInfoTos() {
    send(new proto.m_guild_info_tos());
  }

  /**
   * `type` says which of the guild's texts is meant. The saved text changes only when
   * GuildUpdateAdToc brings `type` and `str` back.
   */
  GuildUpdateAdTos(type: GuildText, str: string) {
    send(new proto.m_guild_update_ad_tos(), { type, str });
  }

  /**
   * GuildSignToc looks up the `sign_id` of the reply as an id in the table `guild_sign`.
   */
  GuildSignTos(id: number) {
    return act(new proto.m_guild_sign_tos(), { id });
  }

  GuildExitTos() {
    return act(new proto.m_guild_exit_tos());
  }

  /**
   * Takes the member's role id. The direct reply is ignored, so the member list changes through
   * GuildMemListToc.
   */
  GuildKickoutTos(id: number) {
    return act(new proto.m_guild_kickout_tos(), { kick_id: id });
  }

  /**
   * Carries no target, and no reply to it is registered above.
   */
  GuildImpeachTos() {
    send(new proto.m_guild_impeach_tos());
  }

  /**
   * `id` is the member's role id and `job` the new rank. Impeaching is offered in the same menu as
   * the ranks but goes through GuildImpeachTos.
   */
  GuildSetjobTos(id: number, job: number) {
    return act(new proto.m_guild_set_job_tos(), { target_id: id, job });
  }

  /** Answers somebody who has applied, unless they have only just moved up under the finger. */
  GuildApplyTos(id: number, accept: boolean) {
    actInTurn(new proto.m_guild_request_response_tos(), { request_id: id, accept });
  }

  /**
   * The reply closes the view of requests; the handler does not touch the stored list.
   */
  GuildCleanRequestTos() {
    return act(new proto.m_guild_request_empty_tos());
  }

  /** From this level on applicants join at once; -1: nobody does. */
  GuildRequestCondTos(level: number) {
    send(new proto.m_guild_request_cond_tos(), { limit_lv: level });
  }

  /**
   * Asks for the whole storehouse. GuildStoreToc replaces the stock, log, score and condition
   * together, and later pushes only alter them.
   */
  GuildStoreTos() {
    send(new proto.m_guild_store_tos());
  }

  /** Donates. */
  GuildStoreSellTos(equipIds: number[]) {
    return act(new proto.m_guild_store_sell_tos(), { equip_list: equipIds });
  }

  GuildStoreBuyTos(equipIds: number[]) {
    return act(new proto.m_guild_store_buy_tos(), { equip_list: equipIds });
  }

  GuildStoreCondTos(cond: number): boolean {
    return actEachTap(new proto.m_guild_store_cond_tos(), { cond_state: cond });
  }

  /**
   * The reply shows nothing but a tip. What leaves the stock is taken in by GuildStoreUpdtToc,
   * through `del_list`.
   */
  GuildStoreDestoryTos(equipIds: number[]) {
    return act(new proto.m_guild_store_destory_tos(), { equip_list: equipIds });
  }

  GuildChallengeQueryTos() {
    send(new proto.m_guild_challenge_query_tos());
  }

  SendGuildChallengeRefresh() {
    return actOnSight(new proto.m_guild_challenge_refresh_tos());
  }

  GuildKickChanllenge(roleId: number) {
    return act(new proto.m_guild_challenge_challenge_tos(), { role_id: roleId });
  }

  /**
   * `progress` names the reward step. The reply repeats it, and only then is it noted as
   * collected.
   */
  GetGuildKickGetAward(progress: number) {
    return sendInTurn(new proto.m_guild_challenge_get_award_tos(), { progress });
  }

  // Finding a guild

  private GuildListToc({ total, page, guild_list }: proto.m_guild_list_toc) {
    // Kept before it is shown, so the list is there even if the guild screen has been closed
    // meanwhile. Search results are not kept.
    guilds().GuildList = guild_list;
    shownRoot()?.guildListView?.SetListData(total, page, guild_list);
  }

  private GuildSearchToc({ guild_list }: proto.m_guild_search_toc) {
    // A search result counts as page 1 of 1. GuildList in the manager still holds the last full
    // listing.
    shownRoot()?.guildListView?.SetListData(1, 1, guild_list);
  }

  /** Also comes when the guild turns the player down. */
  private GuildRequestToc({ succ, guild_id }: proto.m_guild_request_toc) {
    if (succ) Tips.ShowTip('已发送申请');
    // Runs for a refusal as well: with `succ` false it clears the mark, so the guild no longer
    // counts as applied to.
    guilds().markRequested(guild_id, succ);
  }

  private GuildCreateToc() {
    Tips.ShowTip('创建成功');
    PanelGuild.Instance?.CloseCreateGuildView();
  }

  // Life in it

  private GuildRoleToc({ guild_id, guild_name, job }: proto.m_guild_role_toc) {
    guilds().UpdtSelfGuild(guild_id, guild_name, job);
  }

  private GuildInfoToc({ info, role_info }: proto.m_guild_info_toc) {
    // Without `info` the record held so far stays, and `role_info` is dropped with it.
    if (info) guilds().SetGuildInfo(info, role_info);
  }

  private GuildUpdateAdToc({ type, str }: proto.m_guild_update_ad_toc) {
    guilds().UpdtGuildStrInfo(type, str);
  }

  private GuildEventUpdtToc({ guild_event }: proto.m_guild_event_update_toc) {
    if (guild_event) guilds().UpdtGuildEvent(guild_event);
  }

  private GuildMemListToc({ type, mem_list }: proto.m_guild_mem_list_toc) {
    guilds().UpdtMemberList(type, mem_list);
  }

  private GuildRequestListToc({ type, update_list }: proto.m_guild_request_list_toc) {
    // `type` is a ListChange, as the call in GuildApplyToc shows, and tells the manager how to
    // apply the entries.
    guilds().UpdtRequestList(type, update_list);
  }

  private GuildApplyToc({ request_id }: proto.m_guild_request_response_toc) {
    // Removes the applicant whether accepted or refused. The entry made here carries only
    // `role_id`, so `request_id` must be the applicant's role id, and the removal takes the same
    // path as a pushed one.
    guilds().UpdtRequestList(ListChange.Remove, [set(new proto.p_guild_request(), { role_id: request_id })]);
    shownRoot()?.RefreshRequestView();
  }

  private GuildCleanRequestToc() {
    shownRoot()?.CloseRequestView();
  }

  private GuildRequestCondToc({ succ, limit_lv }: proto.m_guild_request_cond_toc) {
    const { GuildInfo } = guilds();
    if (succ && GuildInfo) GuildInfo.request_cond = limit_lv;
    // Called after a refusal too. The stored limit is then still the old one.
    infoPage()?.requestView?.onLevelToc();
  }

  /**
   * The sign record is updated before the redraw, because the view and its red dots read it.
   * Awards, if there are any, show next. Last, the table row supplies the name and amount for the
   * message: a `reward` of [[7, 50]] gives 50, an empty one 0, and without a row no message goes
   * out.
   */
  private GuildSignToc({ sign_id, sign_time, awards }: proto.m_guild_sign_toc) {
    const { RoleGuildInfo } = guilds();
    if (RoleGuildInfo) set(RoleGuildInfo, { sign_id, sign_time });
    infoPage()?.UpdtSign();
    if (awards.length) player().ShowAwardsTip(awards);
    const row = rowsOf('guild_sign').find(({ id }) => id === sign_id);
    if (row) guilds().sendGuildSignSuccMsg(row.name, row.reward[0]?.[1] ?? 0);
  }

  private GuildExpChangeToc({ guild_lv, guild_exp }: proto.m_guild_exp_change_toc) {
    guilds().UpdtGuildLvExp(guild_lv, guild_exp);
    // Goes through UpdtSign rather than UpdtView because the open pop-ups show the guild's level
    // too.
    infoPage()?.UpdtSign();
  }

  // The storehouse

  private GuildStoreToc({ list, log_list, score, cond_state }: proto.m_guild_store_toc) {
    guilds().SetGuildStoreData(list, log_list, score, cond_state);
  }

  private GuildStoreUpdtToc({ add_list, del_list, log_list }: proto.m_guild_store_update_toc) {
    guilds().GuildStoreHouseUpdt(add_list, del_list, log_list);
  }

  private GuildStoreSellToc({ new_score }: proto.m_guild_store_sell_toc) {
    Tips.ShowTip('捐献成功');
    chime();
    // The score is stored before the donation view is redrawn.
    guilds().UpdtGuildStoreScore(new_score);
    guilds().UpdtGuildSellView();
  }

  private GuildStoreBuyToc({ new_score }: proto.m_guild_store_buy_toc) {
    Tips.ShowTip('兑换成功');
    chime();
    guilds().UpdtGuildStoreScore(new_score);
  }

  private GuildStoreCondToc({ cond_state }: proto.m_guild_store_cond_toc) {
    // Stored first, then the storehouse is redrawn from it.
    guilds().StoreCond = cond_state;
    guilds().UpdtGuildStoreView();
  }

  private GuildStoreDestoryToc() {
    Tips.ShowTip('销毁成功');
  }

  private GuildItemBuyToc({ new_score }: proto.m_guild_item_buy_toc) {
    guilds().UpdtGuildStoreScore(new_score);
    guilds().UpdtGuildStoreView();
    Tips.ShowTip('兑换成功');
  }

  // The kick challenge

  private GuildChallengeQuery({ info }: proto.m_guild_challenge_query_toc) {
    guilds().GuildKickChallengeInfo = info;
  }

  private GuildChallengeRefresh({ info }: proto.m_guild_challenge_refresh_toc) {
    guilds().GuildKickChallengeInfo = info;
    // The query above stores the same kind of record but sends no event from here; a refresh has
    // to tell the screens already showing the old targets.
    tell(GuildManager.EventGuildKickChallengeInfoCmd);
  }

  private GuildKickChanllengeToc(toc: proto.m_guild_challenge_challenge_toc) {
    const { result, target_id } = toc;
    // Any other result neither opens a pop-up nor changes the target.
    if (result !== KickResult.Won && result !== KickResult.Lost) return;
    // The pop-up is handed to the battle manager as a callback, so that manager decides when it
    // opens. The target's result is stored at once and does not wait for it. The pop-up receives
    // the whole message as its argument.
    battle().tellResult(() => views().popView(result === KickResult.Won ? GuildKickSucc : GuildKickFail, [toc]));
    guilds().UpdateKickChallengeTarget(target_id, result);
  }

  private GetGuildKickGetAwardToc({ progress, award }: proto.m_guild_challenge_get_award_toc) {
    // Added to the record already held, so the step counts as collected without a new query. If no
    // record has been loaded, there is nothing to mark, but the award still shows.
    guilds().GuildKickChallengeInfo?.got_reward.push(progress);
    if (award.length) player().ShowAwardsTip(award);
    tell(GuildManager.EventGuildKickChallengeMemberInfo);
  }

  private GuildChallengeNotifyToc({ challenge_progress, update_list }: proto.m_guild_challenge_notify_toc) {
    const challenge = guilds().GuildKickChallengeInfo;
    if (challenge) challenge.challenge_progress = challenge_progress;
    // Each target is updated before the one event after the loop, so listeners redraw once, with
    // all the changes in place.
    for (const wins of update_list) guilds().UpdateGuildKickTarget(wins);
    tell(GuildManager.EventGuildKickChallengeMemberInfo);
  }
}
