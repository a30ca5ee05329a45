/*
 * Sends the requests about activities, the day's offers and the seven days, and hands the answers
 * to the activity manager, which holds the state. InitTocHandle ties each message to its handler.
 * Handlers that store something do so before they refresh screens and red points, as these are
 * worked out from the manager. The answer about the seven days sets off one more request, for the
 * shop that belongs to them.
 */
import { bus, getInstance } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { ShopType } from '../Common/enums';
import { DustShopManager } from '../Dust/DustShopManager';
import { DustShopModel } from '../Dust/DustShopModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send, sendInTurn } from '../Net/send';
import { player } from '../Player/PlayerManager';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { activities } from './ActivityManager';
import { boxRows } from './sevenDayRows';
import { Popview_DailyLimitBuy } from './View/Popview_DailyLimitBuy';

/**
 * Looks the panel up at each call, so it can serve both as the listener of the shop event and as
 * the last step of the handlers below.
 */
const checkRedPoints = () => upperPanel().UpdateBtnRedPointShow();

/** Speaks to the server about activities, which it calls parties, the day's offers and the seven days. */
export class ActivityModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_party_list_toc, this.onList);
    this.onSuccess(ProtoId.m_party_get_toc, this.onAward);
    this.AddTocHandle(ProtoId.m_party_update_toc, this.onActivity);
    this.AddTocHandle(ProtoId.m_party_update_item_toc, this.onItem);
    this.AddTocHandle(ProtoId.m_shop_server_limit_toc, this.onServerLimits);
    this.AddTocHandle(ProtoId.m_shop_act_toc, this.onDailyOffers);
    this.onSuccess(ProtoId.m_seven_target_query_toc, this.onSevenDays);
    this.onSuccess(ProtoId.m_seven_target_commit_toc, this.onTargetClaimed);
    this.AddTocHandle(ProtoId.m_seven_target_update_toc, this.onTarget);
    this.onSuccess(ProtoId.m_seven_target_get_award_toc, this.onBoxOpened);
    this.AddTocHandle(ProtoId.m_seven_target_score_toc, this.onScore);
    // The presents of the seven days come with their shop, which answers last.
    bus().on(DustShopManager.EventShopInfoUpdate, this, checkRedPoints);
  }

  GetActivityListTos() {
    send(new proto.m_party_list_tos());
  }

  GetAwardTos(id: number, itemId: number) {
    sendInTurn(new proto.m_party_get_tos(), { id, item_id: itemId, args: 0 });
  }

  m_shop_server_limit_tos() {
    send(new proto.m_shop_server_limit_tos());
  }

  m_shop_act_tos() {
    send(new proto.m_shop_act_tos());
  }

  m_seven_target_query() {
    // Once the seven days are over nothing is asked, and the manager keeps the data it has.
    if (activities().SevenGoalLeftTime() > 0) send(new proto.m_seven_target_query_tos());
  }

  m_seven_target_commit(id: number) {
    sendInTurn(new proto.m_seven_target_commit_tos(), { id });
  }

  /** `id`: the number of a box. */
  m_seven_target_get_award(id: number) {
    // A number above the count of boxes sends nothing: with 4 rows, 4 is sent and 5 is not.
    if (id <= boxRows.length) sendInTurn(new proto.m_seven_target_get_award_tos(), { id });
  }

  // The protocol has no messages for the cruise and the collection.
  m_travel_info_tos() {}
  m_act_collect_info_tos() {}
  m_act_collect_collect_tos(_times: number) {}
  m_act_collect_awards_tos(_isWorld: boolean, _awardsID: number) {}
  m_act_collect_hunt_tos(_times: number) {}

  private onList({ list }: proto.m_party_list_toc) {
    activities().SetActivities(list);
  }

  private onAward({ awards }: proto.m_party_get_toc) {
    activities().OnGetAward(awards);
  }

  private onActivity({ new_party }: proto.m_party_update_toc) {
    // A message without an activity is dropped here, because the manager reads its id and items
    // without checking.
    if (new_party) activities().OnActivityUpdate(new_party);
  }

  private onItem({ id, new_item }: proto.m_party_update_item_toc) {
    if (new_item) activities().OnActivityItemUpdate(id, new_item);
  }

  private onServerLimits({ limit }: proto.m_shop_server_limit_toc) {
    activities().setDailyServerInfo(limit);
  }

  private onDailyOffers({ list }: proto.m_shop_act_toc) {
    activities().dailyList = list ?? [];
    Popview_DailyLimitBuy.Update();
  }

  private onSevenDays({ score, got_award, target_list }: proto.m_seven_target_query_toc) {
    // Score, claimed boxes and targets are all set before showScore, because the red points depend
    // on the three together.
    activities().newSevenScore = score;
    activities().newSevenGotAward = got_award ?? [];
    activities().newSevenTargetList = target_list ?? [];
    this.showScore();
    getInstance(DustShopModel).GetShopInfoTos(ShopType.sevenShop);
  }

  private onTargetClaimed(toc: proto.m_seven_target_commit_toc) {
    // This answer carries a target just as the update message does, so the same path stores it.
    // The awards are shown even if the target is missing.
    this.onTarget(toc);
    player().ShowAwardsTip(toc.awards);
  }

  private onTarget({ target }: Pick<proto.m_seven_target_update_toc, 'target'>) {
    if (!target) return;
    activities().UpdateNewSevenTarget(target);
    activities().sevenDayView?.UpdtData();
    checkRedPoints();
  }

  private onBoxOpened({ id, awards }: proto.m_seven_target_get_award_toc) {
    // The number has to be in the list before showScore runs. Otherwise canOpenSevenBox would
    // still count this box as waiting, and its red point would stay.
    activities().newSevenGotAward.push(id);
    this.showScore();
    player().ShowAwardsTip(awards);
  }

  private onScore({ score }: proto.m_seven_target_score_toc) {
    activities().newSevenScore = score;
    // A higher score can make a box claimable, so the red points are checked along with the score.
    this.showScore();
  }

  private showScore() {
    // Skipped while the seven-day screen isn't showing; the red points are checked either way.
    activities().sevenDayView?.UpdtScore();
    checkRedPoints();
  }
}
