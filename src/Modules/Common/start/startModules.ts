/*
 * Brings the lasting managers and models to life, one after another, from a single list. Each
 * entry is a function, so importing this code makes nothing yet; an instance is asked for only
 * when `startModules` reaches its entry. Entries that merely fetch an instance rely on its being
 * made, the others also call a starting method on it. The position in the list is the only
 * statement of what comes first: the timers are initialised before the login and player models are
 * fetched, for example, and `ActivityModel` is fetched before the activity manager is initialised.
 * A new feature belongs after whatever it uses while starting.
 */
import { getInstance } from '../../../Common';
import { call } from '../../../engine';
import { TimerManager } from '../../../Manager/TimerManager';
import { TimeSequenceManager } from '../../../Manager/TimeSequenceManager';
import { activities } from '../../Activity/ActivityManager';
import { ActivityModel } from '../../Activity/ActivityModel';
import { contest } from '../../BusyCompetition/BusyCompetitionManager';
import { CardModel } from '../../Card/CardModel';
import { FightModel } from '../../CardFight/FightModel';
import { CardRecycleModel } from '../../CardRecycle/CardRecycleModel';
import { ChatModel } from '../../Chat/ChatModel';
import { comics } from '../../Comic/ComicManager';
import { companyLevel } from '../../Company/LevelUp/CompanyLevelUpManager';
import { CompanyLevelUpModel } from '../../Company/LevelUp/CompanyLevelUpModel';
import { mates } from '../../ConAndSoulMate/ConAndSoulManager';
import { DustShopModel } from '../../Dust/DustShopModel';
import { equipment } from '../../Equipment/EquipmentManager';
import { GrowSysModel } from '../../GrowSys/GrowSysModel';
import { GuideModel } from '../../Guide/GuideModel';
import { GuildModel } from '../../Guild/GuildModel';
import { hunts } from '../../HuntTreasure/HuntTreasureManager';
import { company } from '../../JobAppointment/JobAppointManager';
import { LoginModel } from '../../Login/LoginModel';
import { MissionModel } from '../../Mission/MissionModel';
import { reconnection } from '../../Net/NetReconnectManager';
import { OperaManager } from '../../Opera/OperaManager';
import { orders } from '../../Order/OrderManager';
import { OrderModel } from '../../Order/OrderModel';
import { player } from '../../Player/PlayerManager';
import { PlayerModel } from '../../Player/PlayerModel';
import { ProductModel } from '../../Products/ProductModel';
import { PVEModel } from '../../PVE/PVEModel';
import { sounds } from '../../Sound/SoundManager';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';

/** What stands from the start, in the order in which it is made; some need a method called. */
const modules: (() => unknown)[] = [
  () => OperaManager.init(),
  () => getInstance(TimerManager).Init(),
  () => getInstance(TimeSequenceManager).Init(),
  () => getInstance(LoginModel),
  () => getInstance(PlayerModel),
  () => sounds().Init(),
  () => reconnection().Init(),
  () => player(),
  () => getInstance(GuideModel),
  () => getInstance(GrowSysModel),
  () => upperPanel().Init(),
  () => getInstance(CardModel),
  () => getInstance(CardRecycleModel),
  () => getInstance(DustShopModel),
  () => getInstance(PVEModel),
  () => getInstance(MissionModel),
  () => comics(),
  () => getInstance(ChatModel),
  () => equipment(),
  () => getInstance(ProductModel),
  () => companyLevel().InitData(),
  () => getInstance(FightModel),
  () => getInstance(CompanyLevelUpModel),
  () => getInstance(GuildModel),
  () => mates().Init(),
  () => orders().Init(),
  () => company().Init(),
  () => hunts().Init(),
  () => getInstance(OrderModel),
  () => getInstance(ActivityModel),
  () => contest().Init(),
  () => activities().Init(),
];

/** A feature that fails does not keep the others from starting. */
export function startModules() {
  // The function itself is handed over, not its result, so fetching the instance and starting it
  // both happen inside `call`. What an entry returns is dropped and not awaited, so work that it
  // finishes later does not hold up the next one. Nothing here remembers an earlier run: a second
  // call would go through the whole list again, with every `Init` in it.
  for (const start of modules) call(start);
}
