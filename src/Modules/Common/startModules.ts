import { call } from '../../engine';
import { type Call, type ClassName, findInstance, run } from '../../Project/joins';

/** What stands from the start, in the order in which it is made; some need a method called. */
const modules: (ClassName | Call)[] = [
  ['Opera.OperaManager', 'init'],
  ['TimerManager', 'Init'],
  ['TimeSequenceManager', 'Init'],
  'Login.LoginModel',
  'Player.PlayerModel',
  ['Sound.SoundManager', 'Init'],
  ['NetReconnectManager', 'Init'],
  'Player.PlayerManager',
  'Guide.GuideModel',
  'GrowSys.GrowSysModel',
  ['UIUpPanel.UIUpperPanelManager', 'Init'],
  'Card.CardModel',
  'CardRecycle.CardRecycleModel',
  'Dust.DustShopModel',
  'PVE.PVEModel',
  'Mission.MissionModel',
  'Comic.ComicManager',
  'Chat.ChatModel',
  'Equipment.EquipmentManager',
  'Products.ProductModel',
  ['Company.CompanyLevelUpManager', 'InitData'],
  'CardFight.FightModel',
  'Company.CompanyLevelUpModel',
  'Guild.GuildModel',
  ['ConAndSoulMate.ConAndSoulManager', 'Init'],
  ['Order.OrderManager', 'Init'],
  ['JobAppointment.JobAppointManager', 'Init'],
  ['HuntTreasure.HuntTreasureManager', 'Init'],
  'Order.OrderModel',
  'Activity.ActivityModel',
  ['BusyCompetition.BusyCompetitionManager', 'Init'],
  ['Activity.ActivityManager', 'Init'],
];

/** A feature that fails does not keep the others from starting. */
export function startModules() {
  for (const module of modules) call(() => (Array.isArray(module) ? run(module) : findInstance(module)));
}
