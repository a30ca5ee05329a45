import { getInstance } from '../../../Common';
import { call } from '../../../engine';
import { TimerManager } from '../../../Manager/TimerManager';
import { TimeSequenceManager } from '../../../Manager/TimeSequenceManager';
import { ActivityManager } from '../../Activity/ActivityManager';
import { ActivityModel } from '../../Activity/ActivityModel';
import { BusyCompetitionManager } from '../../BusyCompetition/BusyCompetitionManager';
import { CardModel } from '../../Card/CardModel';
import { FightModel } from '../../CardFight/FightModel';
import { CardRecycleModel } from '../../CardRecycle/CardRecycleModel';
import { ChatModel } from '../../Chat/ChatModel';
import { ComicManager } from '../../Comic/ComicManager';
import { CompanyLevelUpManager } from '../../Company/LevelUp/CompanyLevelUpManager';
import { CompanyLevelUpModel } from '../../Company/LevelUp/CompanyLevelUpModel';
import { ConAndSoulManager } from '../../ConAndSoulMate/ConAndSoulManager';
import { DustShopModel } from '../../Dust/DustShopModel';
import { EquipmentManager } from '../../Equipment/EquipmentManager';
import { GrowSysModel } from '../../GrowSys/GrowSysModel';
import { GuideModel } from '../../Guide/GuideModel';
import { GuildModel } from '../../Guild/GuildModel';
import { HuntTreasureManager } from '../../HuntTreasure/HuntTreasureManager';
import { JobAppointManager } from '../../JobAppointment/JobAppointManager';
import { LoginModel } from '../../Login/LoginModel';
import { MissionModel } from '../../Mission/MissionModel';
import { NetReconnectManager } from '../../Net/NetReconnectManager';
import { OperaManager } from '../../Opera/OperaManager';
import { OrderManager } from '../../Order/OrderManager';
import { OrderModel } from '../../Order/OrderModel';
import { PlayerManager } from '../../Player/PlayerManager';
import { PlayerModel } from '../../Player/PlayerModel';
import { ProductModel } from '../../Products/ProductModel';
import { PVEModel } from '../../PVE/PVEModel';
import { SoundManager } from '../../Sound/SoundManager';
import { UIUpperPanelManager } from '../../UIUpPanel/UIUpperPanelManager';

/** What stands from the start, in the order in which it is made; some need a method called. */
const modules: (() => unknown)[] = [
  () => OperaManager.init(),
  () => getInstance(TimerManager).Init(),
  () => getInstance(TimeSequenceManager).Init(),
  () => getInstance(LoginModel),
  () => getInstance(PlayerModel),
  () => getInstance(SoundManager).Init(),
  () => getInstance(NetReconnectManager).Init(),
  () => getInstance(PlayerManager),
  () => getInstance(GuideModel),
  () => getInstance(GrowSysModel),
  () => getInstance(UIUpperPanelManager).Init(),
  () => getInstance(CardModel),
  () => getInstance(CardRecycleModel),
  () => getInstance(DustShopModel),
  () => getInstance(PVEModel),
  () => getInstance(MissionModel),
  () => getInstance(ComicManager),
  () => getInstance(ChatModel),
  () => getInstance(EquipmentManager),
  () => getInstance(ProductModel),
  () => getInstance(CompanyLevelUpManager).InitData(),
  () => getInstance(FightModel),
  () => getInstance(CompanyLevelUpModel),
  () => getInstance(GuildModel),
  () => getInstance(ConAndSoulManager).Init(),
  () => getInstance(OrderManager).Init(),
  () => getInstance(JobAppointManager).Init(),
  () => getInstance(HuntTreasureManager).Init(),
  () => getInstance(OrderModel),
  () => getInstance(ActivityModel),
  () => getInstance(BusyCompetitionManager).Init(),
  () => getInstance(ActivityManager).Init(),
];

/** A feature that fails does not keep the others from starting. */
export function startModules() {
  for (const start of modules) call(start);
}
