import { getInstance } from '../../Common';
import { AchievementManager } from '../Achievement/AchievementManager';
import { ActivityManager } from '../Activity/ActivityManager';
import { BusyCompetitionManager } from '../BusyCompetition/BusyCompetitionManager';
import { CardManager } from '../Card/CardManager';
import { CardRecycleManager } from '../CardRecycle/CardRecycleManager';
import { icons } from '../Common/links/icons';
import { ConAndSoulManager } from '../ConAndSoulMate/ConAndSoulManager';
import { CrossServiceManager } from '../CrossService/CrossServiceManager';
import { CyberCelebrityManager } from '../CyberCelebrity/CyberCelebrityManager';
import { DrawManager } from '../Draw/DrawManager';
import { EquipmentManager } from '../Equipment/EquipmentManager';
import { FriendManager } from '../Friend/FriendManager';
import { GrowSysManager } from '../GrowSys/GrowSysManager';
import { GuildManager } from '../Guild/GuildManager';
import { HuntTreasureManager } from '../HuntTreasure/HuntTreasureManager';
import { ItemCompoundManager } from '../ItemCompound/ItemCompoundManager';
import { JobAppointManager } from '../JobAppointment/JobAppointManager';
import { LotteryManager } from '../Lottery/LotteryManager';
import { NewLuxuryCarManager } from '../LuxuryCar/NewLuxuryCarManager';
import { LuxuryShipManager } from '../LuxuryShip/LuxuryShipManager';
import { MailManager } from '../Mail/MailManager';
import { MammonManager } from '../Mammon/MammonManager';
import { MatchManager } from '../Match/MatchManager';
import { MissionManager } from '../Mission/MissionManager';
import { OrderManager } from '../Order/OrderManager';
import { heldOf } from '../Package/heldOf';
import { PackageManager } from '../Package/PackageManager';
import { PVEManager } from '../PVE/PVEManager';
import { RankManager } from '../Rank/RankManager';
import { ShareManager } from '../Share/ShareManager';
import { TalentFightManager } from '../TalentFight/TalentFightManager';
import { TrainManager } from '../Train/TrainManager';
import { InvestManager } from '../Vip/InvestManager';
import { VipManager } from '../Vip/VipManager';
import { WealManager } from '../Weal/WealManager';
import { WebCastManager } from '../WebCast/WebCastManager';
import { WebCastActivityManager } from '../WebCastActivity/WebCastActivityManager';

const holdsTicket = () => [PackageManager.HrCardId1, PackageManager.HrCardId2].some(ticket => heldOf(ticket) > 0);

/** Whether something waits behind an icon. The tests only read what their features hold. */
export const redPoints: Record<string, () => boolean | number | undefined> = {
  [icons.Icon_Charge]: () => getInstance(WealManager).chargeRed(),
  [icons.Icon_Party]: () => getInstance(ActivityManager).ShowRedPoint(),
  [icons.Icon_Vip]: () => getInstance(VipManager).vipShowRed() || getInstance(VipManager).vipGetShowRed(),
  [icons.Icon_Invest]: () => getInstance(InvestManager).ShowRedPoint(),
  [icons.Icon_Home]: () => getInstance(GrowSysManager).checkRedPoint() > 0,
  [icons.Icon_Boss]: () => getInstance(MatchManager).checkRedPoint(),
  [icons.Icon_Share]: () => getInstance(ShareManager).ShowRedPoint(),
  [icons.Icon_Card]: () => getInstance(CardManager).ShowRedPoint(),
  [icons.Icon_Stage]: () => getInstance(PVEManager).ShowRedPoint(),
  [icons.Icon_Task]: () => getInstance(MissionManager).ShowRedPoint(),
  [icons.Icon_Recycle]: () => getInstance(CardRecycleManager).ShowRedPoint(),
  [icons.Icon_Draw]: () => getInstance(DrawManager).HasFreeTime() || holdsTicket(),
  [icons.Icon_Mail]: () => getInstance(MailManager).ShowRedPoint(),
  [icons.Icon_RankActivity]: () => getInstance(RankManager).showRankActivityRedPoint(),
  [icons.Icon_SoulMate]: () => getInstance(ConAndSoulManager).ShowRedPoint(),
  [icons.Icon_LuxuryCar]: () => getInstance(NewLuxuryCarManager).checkRedPoint(),
  [icons.Icon_LuxuryShip]: () => getInstance(LuxuryShipManager).checkRedPoint(),
  [icons.Icon_Weal]: () => getInstance(WealManager).ShowRedPoint(),
  [icons.Icon_Order]: () => getInstance(OrderManager).checkOrderRedPoint().length > 0,
  [icons.Icon_JobAppoint]: () => getInstance(JobAppointManager).showRedPoint(),
  [icons.Icon_Achievement]: () => getInstance(AchievementManager).checkRedPoint(),
  [icons.Icon_Train]: () => getInstance(TrainManager).ShowRedPoint(),
  [icons.Icon_FirstPay]: () => getInstance(WealManager).firstChargeWaits(),
  [icons.Icon_HuntTreasure]: () => getInstance(HuntTreasureManager).CheckRedPoint(),
  [icons.Icon_Friend]: () => getInstance(FriendManager).showRedPoint(),
  [icons.Icon_Guild]: () => getInstance(GuildManager).showRedPoint(),
  [icons.Icon_Lottery]: () => getInstance(LotteryManager).checkRedPoint(),
  [icons.Icon_EquipMain]: () => getInstance(EquipmentManager).checkRedPoint(),
  [icons.Icon_Rank]: () => getInstance(RankManager).showRedPoint(),
  [icons.Icon_CrossService]: () => getInstance(CrossServiceManager).checkRedPoint(),
  [icons.Icon_BusyCompetition]: () => getInstance(BusyCompetitionManager).CheckRedPoint(),
  [icons.Icon_Mammon]: () => getInstance(MammonManager).showRedPoint(),
  [icons.Icon_ItemCompound]: () => getInstance(ItemCompoundManager).showRedPoint(),
  [icons.Icon_WeekMidActivity]: () => getInstance(ActivityManager).WeekAvtRedPoint(),
  [icons.Icon_TalentFight]: () => getInstance(TalentFightManager).checkRedPoint(),
  [icons.Icon_SevenDayGoal]: () => getInstance(ActivityManager).checkSevenRedPoint(),
  [icons.Icon_WeekendActivity]: () => getInstance(ActivityManager).ChecWeekendRedIco(),
  [icons.Icon_Strategy]: () => getInstance(CyberCelebrityManager).checkRedPoint(),
  [icons.Icon_Product]: () => getInstance(WebCastManager).checkRedPoint(),
  [icons.Icon_Activity]: () => getInstance(WebCastActivityManager).checkActivityRedPoint(),
  [icons.Icon_Package]: () => getInstance(PackageManager).checkRedPoint(),
};
