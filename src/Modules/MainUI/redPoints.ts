/*
 * Maps the id of an icon to a test that tells whether the icon deserves a red point. Each test
 * fetches its manager when it is run, so the table can be built at load time and the answer
 * reflects the state of that moment. Results are meant to be read as true or false, since a test
 * may also give a number or undefined. An icon without an entry yields undefined instead of a
 * function, which the `Record<string, …>` type doesn't reveal, so look the test up before calling
 * it.
 */
import { achievements } from '../Achievement/AchievementManager';
import { activities } from '../Activity/ActivityManager';
import { slots } from '../Billboard/BillboardManager';
import { contest } from '../BusyCompetition/BusyCompetitionManager';
import { cards } from '../Card/CardManager';
import { recycling } from '../CardRecycle/CardRecycleManager';
import { icons } from '../Common/links/icons';
import { mates } from '../ConAndSoulMate/ConAndSoulManager';
import { harbour } from '../CrossService/CrossServiceManager';
import { strategies } from '../CyberCelebrity/CyberCelebrityManager';
import { draws } from '../Draw/DrawManager';
import { equipment } from '../Equipment/EquipmentManager';
import { friends } from '../Friend/FriendManager';
import { growth } from '../GrowSys/GrowSysManager';
import { guilds } from '../Guild/GuildManager';
import { hunts } from '../HuntTreasure/HuntTreasureManager';
import { synthesis } from '../ItemCompound/ItemCompoundManager';
import { company } from '../JobAppointment/JobAppointManager';
import { lottery } from '../Lottery/LotteryManager';
import { garage } from '../LuxuryCar/NewLuxuryCarManager';
import { marina } from '../LuxuryShip/LuxuryShipManager';
import { mail } from '../Mail/MailManager';
import { temple } from '../Mammon/MammonManager';
import { matches } from '../Match/MatchManager';
import { missions } from '../Mission/MissionManager';
import { orders } from '../Order/OrderManager';
import { heldOf } from '../Package/heldOf';
import { bag, PackageManager } from '../Package/PackageManager';
import { stages } from '../PVE/PVEManager';
import { rankings } from '../Rank/RankManager';
import { shares } from '../Share/ShareManager';
import { clubs } from '../TalentFight/TalentFightManager';
import { training } from '../Train/TrainManager';
import { investments } from '../Vip/InvestManager';
import { vips } from '../Vip/VipManager';
import { weal } from '../Weal/WealManager';
import { room } from '../WebCast/WebCastManager';
import { shows } from '../WebCastActivity/WebCastActivityManager';

/**
 * One ticket of either kind is enough: with 0 of the first and 2 of the second the answer is true,
 * and with none of both it is false. The ids are read inside the function, so `PackageManager`
 * isn't touched until a test runs.
 */
const holdsTicket = () => [PackageManager.HrCardId1, PackageManager.HrCardId2].some(ticket => heldOf(ticket) > 0);

/** Whether something waits behind an icon. The tests only read what their features hold. */
export const redPoints: Record<string, () => boolean | number | undefined> = {
  [icons.Icon_Charge]: () => weal().chargeRed(),
  [icons.Icon_Party]: () => activities().ShowRedPoint(),
  // Either reason lights the icon; the second is only asked for when the first doesn't hold.
  [icons.Icon_Vip]: () => vips().vipShowRed() || vips().vipGetShowRed(),
  [icons.Icon_Invest]: () => investments().ShowRedPoint(),
  // The count is compared with 0 here, so this entry gives a plain boolean.
  [icons.Icon_Home]: () => growth().checkRedPoint() > 0,
  [icons.Icon_Boss]: () => matches().checkRedPoint(),
  [icons.Icon_Share]: () => shares().ShowRedPoint(),
  [icons.Icon_Card]: () => cards().ShowRedPoint(),
  [icons.Icon_Stage]: () => stages().ShowRedPoint(),
  [icons.Icon_Task]: () => missions().ShowRedPoint(),
  [icons.Icon_Recycle]: () => recycling().ShowRedPoint(),
  // Two separate reasons: a free draw, or a ticket in the bag that could pay for one. The bag is
  // only searched when there is no free draw.
  [icons.Icon_Draw]: () => draws().HasFreeTime() || holdsTicket(),
  [icons.Icon_Mail]: () => mail().ShowRedPoint(),
  [icons.Icon_RankActivity]: () => rankings().showRankActivityRedPoint(),
  [icons.Icon_SoulMate]: () => mates().ShowRedPoint(),
  [icons.Icon_LuxuryCar]: () => garage().checkRedPoint(),
  [icons.Icon_LuxuryShip]: () => marina().checkRedPoint(),
  [icons.Icon_Weal]: () => weal().ShowRedPoint(),
  // The length has to be compared, because an empty array counts as true in a condition and would
  // light the icon for good.
  [icons.Icon_Order]: () => orders().checkOrderRedPoint().length > 0,
  [icons.Icon_JobAppoint]: () => company().showRedPoint(),
  [icons.Icon_Achievement]: () => achievements().checkRedPoint(),
  [icons.Icon_Train]: () => training().ShowRedPoint(),
  [icons.Icon_FirstPay]: () => weal().firstChargeWaits(),
  [icons.Icon_HuntTreasure]: () => hunts().CheckRedPoint(),
  [icons.Icon_Friend]: () => friends().showRedPoint(),
  [icons.Icon_Guild]: () => guilds().showRedPoint(),
  [icons.Icon_Lottery]: () => lottery().checkRedPoint(),
  [icons.Icon_EquipMain]: () => equipment().checkRedPoint(),
  [icons.Icon_Rank]: () => rankings().showRedPoint(),
  [icons.Icon_CrossService]: () => harbour().checkRedPoint(),
  [icons.Icon_BusyCompetition]: () => contest().CheckRedPoint(),
  // Walks the gods in the config table until one gives a reason: an activated god for whom a
  // better component lies free, or one not yet activated who has a free slot and could be fully
  // dressed.
  [icons.Icon_Mammon]: () => temple().showRedPoint(),
  [icons.Icon_ItemCompound]: () => synthesis().showRedPoint(),
  [icons.Icon_WeekMidActivity]: () => activities().WeekAvtRedPoint(),
  [icons.Icon_Billboard]: () => slots().showRedPoint(),
  [icons.Icon_TalentFight]: () => clubs().checkRedPoint(),
  [icons.Icon_SevenDayGoal]: () => activities().checkSevenRedPoint(),
  [icons.Icon_WeekendActivity]: () => activities().ChecWeekendRedIco(),
  [icons.Icon_Strategy]: () => strategies().checkRedPoint(),
  [icons.Icon_Product]: () => room().checkRedPoint(),
  [icons.Icon_Activity]: () => shows().checkActivityRedPoint(),
  [icons.Icon_Package]: () => bag().checkRedPoint(),
};
