/*
 * Sends the batch of requests that fills the features' data when the role enters the game. The
 * list holds closures, so a model is looked up and a condition tested only when its turn comes in
 * `sendFirstRequests`, not when the module loads. Two entries carry a guard and may send nothing:
 * the equipment list and the daily energy info. The array order is the sending order, and the
 * achievement list has to stay at its end. The role's base data must already be in
 * `Global.role_base`, because the energy guard reads the level from it.
 */
import { getInstance } from '../../Common';
import { call } from '../../engine';
import { AchievementModel } from '../Achievement/AchievementModel';
import { ActivityModel } from '../Activity/ActivityModel';
import { AskModel } from '../Ask/AskModel';
import { BattleModel } from '../Battle/BattleModel';
import { slots } from '../Billboard/BillboardManager';
import { BillboardModel } from '../Billboard/BillboardModel';
import { banquets } from '../Boss/BossManager';
import { BossModel } from '../Boss/BossModel';
import { CardModel } from '../Card/CardModel';
import { CatchDollModel } from '../CatchDoll/CatchDollModel';
import { ChatModel } from '../Chat/ChatModel';
import { Global } from '../Common/Global';
import { ConAndSoulModel } from '../ConAndSoulMate/ConAndSoulModel';
import { CyberCelebrityModel } from '../CyberCelebrity/CyberCelebrityModel';
import { DrawModel } from '../Draw/DrawModel';
import { DustShopModel } from '../Dust/DustShopModel';
import { equipment } from '../Equipment/EquipmentManager';
import { EquipmentModel } from '../Equipment/EquipmentModel';
import { FriendModel } from '../Friend/FriendModel';
import { FunctionOpenModel } from '../FunctionOpen/FunctionOpenModel';
import { GrowSysModel } from '../GrowSys/GrowSysModel';
import { GuildRedEnvelopeModel } from '../GuildRedEnvelope/GuildRedEnvelopeModel';
import { JobAppointModel } from '../JobAppointment/JobAppointModel';
import { LotteryModel } from '../Lottery/LotteryModel';
import { NewLuxuryCarModel } from '../LuxuryCar/NewLuxuryCarModel';
import { MailModel } from '../Mail/MailModel';
import { matches } from '../Match/MatchManager';
import { MissionModel } from '../Mission/MissionModel';
import { PackageModel } from '../Package/PackageModel';
import { PayModel } from '../Pay/PayModel';
import { PVEModel } from '../PVE/PVEModel';
import { RankModel } from '../Rank/RankModel';
import { TalentFightModel } from '../TalentFight/TalentFightModel';
import { TeamModel } from '../Team/TeamModel';
import { TitleModel } from '../Title/TitleModel';
import { TrainModel } from '../Train/TrainModel';
import { InvestModel } from '../Vip/InvestModel';
import { VipModel } from '../Vip/VipModel';
import { weal } from '../Weal/WealManager';
import { WealModel } from '../Weal/WealModel';
import { WebCastModel } from '../WebCast/WebCastModel';
import { WebCastActivityModel } from '../WebCastActivity/WebCastActivityModel';

/**
 * The opening level itself counts: if energy opened at level 30, a role of level 29 would give
 * false, the `&&` in the list would stop there and no energy request would go out, while level 30
 * would send it. It is a function and not a constant so that both levels are read at sending time,
 * after the role has arrived. A request skipped here is not made up for by this list when the role
 * reaches the level later.
 */
const reachesEnergyLevel = () => Global.role_base.level >= weal().GetEnergyOpenLev();

/** What every feature asks the server once the role is in the game, in this order. */
const firstRequests: (() => unknown)[] = [
  () => getInstance(GrowSysModel).getFashionInfoTos(),
  () => getInstance(CardModel).GetCardInfoTos(),
  () => getInstance(DrawModel).GetDrawInfoTos(1),
  () => getInstance(DrawModel).GetDrawInfoTos(2),
  () => getInstance(PackageModel).getBagInfoTos(),
  () => getInstance(MissionModel).GetMissionListTos(),
  () => getInstance(MissionModel).GetLivenessInfoTos(),
  () => getInstance(PVEModel).GetDungeonListTos(1),
  () => getInstance(PVEModel).GetChapterAwardListTos(),
  () => getInstance(PVEModel).GetCheckEnergyTos(),
  () => getInstance(ConAndSoulModel).BeautyInfoTos(false),
  () => equipment().isOpen && getInstance(EquipmentModel).getEquipListTos(),
  () => getInstance(EquipmentModel).equipMountTos(),
  () => getInstance(MailModel).GetMailBoxTos(),
  () => getInstance(WealModel).m_gift_info_tos(),
  () => getInstance(WealModel).m_gift_info_level_tos(),
  () => getInstance(RankModel).GetWorshipInfoTos(),
  () => getInstance(ActivityModel).GetActivityListTos(),
  () => getInstance(GrowSysModel).effectInfoTos(),
  () => getInstance(BossModel).getBanquetStateTos(),
  () => getInstance(NewLuxuryCarModel).getCarInfoTos(),
  () => getInstance(TrainModel).GetTrainInfoTos(),
  () => getInstance(JobAppointModel).m_comp_get_tos(),
  () => getInstance(InvestModel).m_invest_info_tos(),
  () => getInstance(VipModel).m_vip_info_tos(),
  () => getInstance(FriendModel).getInfo(),
  () => getInstance(WealModel).getRechargeDataTos(),
  () => getInstance(CatchDollModel).getInfo(),
  () => getInstance(LotteryModel).getLotteryInfoTos(),
  () => getInstance(GrowSysModel).m_common_exp_mul_tos(),
  () => getInstance(GrowSysModel).m_common_world_lv_tos(),
  () => getInstance(ChatModel).ChatBubbleListTos(),
  () => getInstance(AskModel).m_question_question_tos(false),
  () => getInstance(DustShopModel).m_shop_secret_tos(),
  () => getInstance(PayModel).m_pay_daily_info_tos(),
  () => getInstance(PayModel).PayShopInfo(),
  () => reachesEnergyLevel() && getInstance(WealModel).DailyEnergyInfoTos(),
  () => banquets().initBossCnt(),
  () => getInstance(BossModel).getFocusInfoTos(),
  () => getInstance(GuildRedEnvelopeModel).getRedEnvelopeList(),
  () => banquets().init(),
  () => getInstance(BossModel).init(),
  () => getInstance(BattleModel).init(),
  () => getInstance(TitleModel).init(),
  () => getInstance(FunctionOpenModel).getAllRewardTos(),
  () => getInstance(CyberCelebrityModel).getAllStrategyTos(),
  () => getInstance(WebCastModel).m_live_skill_info_tos(),
  () => getInstance(WebCastModel).m_buff_effect_tos(),
  () => getInstance(WebCastModel).m_live_login_tos(),
  () => getInstance(WebCastActivityModel).init(),
  () => matches().getNowMatchInfo(1),
  () => getInstance(TeamModel).m_team_query_tos(),
  () => getInstance(TalentFightModel).m_club_query_tos(),
  () => getInstance(BillboardModel).m_occupy_login_tos(),
  () => getInstance(BillboardModel).m_occupy_award_tos(),
  () => slots().getInitBillboardInfo(),
  () => getInstance(ActivityModel).m_seven_target_query(),
  // Last, whatever else is added: its reply begins the pop-ups of the day.
  () => getInstance(AchievementModel).getAchievementListTos(),
];

/**
 * Keeps no record of having run, so a second call sends the whole list again, with both guards
 * tested afresh. Call it once for each entry into the game, and only after the role's base data is
 * set. A feature that needs its data at the start gets a new closure in the list, above the
 * achievement entry; nothing has to change here.
 */
export function sendFirstRequests() {
  // The loop neither waits for replies nor looks at results, so a guard that yields false simply
  // passes on to the next entry. It follows that only the order of sending is fixed here: a
  // request must not count on the reply to an earlier one having been handled already.
  for (const request of firstRequests) call(request);
}
