import { getInstance } from '../../Common';
import { type ClassName, callFeature, type Method } from '../../Project/joins';
import { icons } from '../Common/icons';
import { ConAndSoulManager } from '../ConAndSoulMate/ConAndSoulManager';
import { DrawManager } from '../Draw/DrawManager';
import { OrderManager } from '../Order/OrderManager';
import { PackageManager } from '../Package/PackageManager';
import { VipManager } from '../Vip/VipManager';

const ask =
  <Name extends ClassName>(feature: Name, method: Method<Name>) =>
  () =>
    callFeature(feature, method);

const holdsTicket = () =>
  [PackageManager.HrCardId1, PackageManager.HrCardId2].some(
    ticket => getInstance(PackageManager).GetPackGoodsNumByTypeId(ticket) > 0,
  );

/** Whether something waits behind an icon. The tests only read what their features hold. */
export const redPoints: Record<string, () => unknown> = {
  [icons.Icon_Charge]: ask('WealManager', 'chargeRed'),
  [icons.Icon_Party]: ask('ActivityManager', 'ShowRedPoint'),
  [icons.Icon_Vip]: () => getInstance(VipManager).vipShowRed() || getInstance(VipManager).vipGetShowRed(),
  [icons.Icon_Invest]: ask('InvestManager', 'ShowRedPoint'),
  [icons.Icon_Home]: () => callFeature('GrowSysManager', 'checkRedPoint') > 0,
  [icons.Icon_Boss]: ask('MatchManager', 'checkRedPoint'),
  [icons.Icon_Share]: ask('ShareManager', 'ShowRedPoint'),
  [icons.Icon_Card]: ask('CardManager', 'ShowRedPoint'),
  [icons.Icon_Stage]: ask('PVEManager', 'ShowRedPoint'),
  [icons.Icon_Task]: ask('MissionManager', 'ShowRedPoint'),
  [icons.Icon_Recycle]: ask('CardRecycleManager', 'ShowRedPoint'),
  [icons.Icon_Draw]: () => getInstance(DrawManager).HasFreeTime() || holdsTicket(),
  [icons.Icon_Mail]: ask('MailManager', 'ShowRedPoint'),
  [icons.Icon_RankActivity]: ask('RankManager', 'showRankActivityRedPoint'),
  // Without the screen, nobody could clear it.
  [icons.Icon_SoulMate]: () => getInstance(ConAndSoulManager).ShowRedPoint(),
  [icons.Icon_LuxuryCar]: ask('NewLuxuryCarManager', 'checkRedPoint'),
  [icons.Icon_LuxuryShip]: ask('LuxuryShipManager', 'checkRedPoint'),
  [icons.Icon_Weal]: ask('WealManager', 'ShowRedPoint'),
  [icons.Icon_Order]: () => getInstance(OrderManager).checkOrderRedPoint().length > 0,
  [icons.Icon_JobAppoint]: ask('JobAppointManager', 'showRedPoint'),
  [icons.Icon_Achievement]: ask('AchievementManager', 'checkRedPoint'),
  [icons.Icon_Train]: ask('TrainManager', 'ShowRedPoint'),
  [icons.Icon_FirstPay]: ask('WealManager', 'firstChargeWaits'),
  [icons.Icon_HuntTreasure]: ask('HuntTreasureManager', 'CheckRedPoint'),
  [icons.Icon_Friend]: ask('FriendManager', 'showRedPoint'),
  [icons.Icon_Guild]: ask('GuildManager', 'showRedPoint'),
  [icons.Icon_Lottery]: ask('LotteryManager', 'checkRedPoint'),
  [icons.Icon_EquipMain]: ask('EquipmentManager', 'checkRedPoint'),
  [icons.Icon_Rank]: ask('RankManager', 'showRedPoint'),
  [icons.Icon_CrossService]: ask('CrossServiceManager', 'checkRedPoint'),
  [icons.Icon_BusyCompetition]: ask('BusyCompetitionManager', 'CheckRedPoint'),
  [icons.Icon_Mammon]: ask('MammonManager', 'showRedPoint'),
  [icons.Icon_ItemCompound]: ask('ItemCompoundManager', 'showRedPoint'),
  [icons.Icon_WeekMidActivity]: ask('ActivityManager', 'WeekAvtRedPoint'),
  [icons.Icon_TalentFight]: ask('TalentFightManager', 'checkRedPoint'),
  [icons.Icon_SevenDayGoal]: ask('ActivityManager', 'checkSevenRedPoint'),
  [icons.Icon_WeekendActivity]: ask('ActivityManager', 'ChecWeekendRedIco'),
  [icons.Icon_Strategy]: ask('CyberCelebrityManager', 'checkRedPoint'),
  [icons.Icon_Product]: ask('WebCastManager', 'checkRedPoint'),
  [icons.Icon_Activity]: ask('WebCastActivityManager', 'checkActivityRedPoint'),
  [icons.Icon_Package]: ask('PackageManager', 'checkRedPoint'),
};
