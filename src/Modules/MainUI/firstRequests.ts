import { getInstance } from '../../Common';
import { call } from '../../engine';
import { type Call, run } from '../../Project/joins';
import { Global } from '../Common/Global';
import { EquipmentManager } from '../Equipment/EquipmentManager';
import { WealManager } from '../Weal/WealManager';

const reachesEnergyLevel = () => Global.role_base.level >= getInstance(WealManager).GetEnergyOpenLev();
const when = (condition: boolean, ...request: Call): Call[] => (condition ? [request] : []);

/** What every feature asks the server once the role is in the game, in this order. */
const firstRequests = (): Call[] => [
  ['GrowSysModel', 'getFashionInfoTos'],
  ['CardModel', 'GetCardInfoTos'],
  ['DrawModel', 'GetDrawInfoTos', 1],
  ['DrawModel', 'GetDrawInfoTos', 2],
  ['PackageModel', 'getBagInfoTos'],
  ['MissionModel', 'GetMissionListTos'],
  ['MissionModel', 'GetLivenessInfoTos'],
  ['PVEModel', 'GetDungeonListTos', 1],
  ['PVEModel', 'GetChapterAwardListTos'],
  ['PVEModel', 'GetCheckEnergyTos'],
  ['ConAndSoulModel', 'BeautyInfoTos', false],
  ...when(getInstance(EquipmentManager).isOpen, 'EquipmentModel', 'getEquipListTos'),
  ['EquipmentModel', 'equipMountTos'],
  ['MailModel', 'GetMailBoxTos'],
  ['WealModel', 'm_gift_info_tos'],
  ['WealModel', 'm_gift_info_level_tos'],
  ['RankModel', 'GetWorshipInfoTos'],
  ['ActivityModel', 'GetActivityListTos'],
  ['GrowSysModel', 'effectInfoTos'],
  ['BossModel', 'getBanquetStateTos'],
  ['NewLuxuryCarModel', 'getCarInfoTos'],
  ['TrainModel', 'GetTrainInfoTos'],
  ['JobAppointModel', 'm_comp_get_tos'],
  ['InvestModel', 'm_invest_info_tos'],
  ['VipModel', 'm_vip_info_tos'],
  ['FriendModel', 'getInfo'],
  ['WealModel', 'getRechargeDataTos'],
  ['CatchDollModel', 'getInfo'],
  ['LotteryModel', 'getLotteryInfoTos'],
  ['GrowSysModel', 'm_common_exp_mul_tos'],
  ['GrowSysModel', 'm_common_world_lv_tos'],
  ['ChatModel', 'ChatBubbleListTos'],
  ['AskModel', 'm_question_question_tos', false],
  ['DustShopModel', 'm_shop_secret_tos'],
  ['PayModel', 'm_pay_daily_info_tos'],
  ['PayModel', 'PayShopInfo'],
  ...when(reachesEnergyLevel(), 'WealModel', 'DailyEnergyInfoTos'),
  ['BossManager', 'initBossCnt'],
  ['BossModel', 'getFocusInfoTos'],
  ['GuildRedEnvelopeModel', 'getRedEnvelopeList'],
  ['BossManager', 'init'],
  ['BossModel', 'init'],
  ['BattleModel', 'init'],
  ['TitleModel', 'init'],
  ['FunctionOpenModel', 'getAllRewardTos'],
  ['CyberCelebrityModel', 'getAllStrategyTos'],
  ['WebCastModel', 'm_live_skill_info_tos'],
  ['WebCastModel', 'm_buff_effect_tos'],
  ['WebCastModel', 'm_live_login_tos'],
  ['WebCastActivityModel', 'init'],
  ['MatchManager', 'getNowMatchInfo', 1],
  ['TeamModel', 'm_team_query_tos'],
  ['TalentFightModel', 'm_club_query_tos'],
  ['BillboardModel', 'm_occupy_login_tos'],
  ['BillboardManager', 'getInitBillboardInfo'],
  ['ActivityModel', 'm_seven_target_query'],
  // Last, whatever else is added: its reply begins the pop-ups of the day.
  ['AchievementModel', 'getAchievementListTos'],
];

export function sendFirstRequests() {
  for (const request of firstRequests()) call(() => run(request));
}
