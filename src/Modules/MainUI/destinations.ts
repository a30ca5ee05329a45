import { getInstance } from '../../Common';
import { UIManager } from '../../Core/View/UIManager';
import { type ClassName, findClass } from '../../Project/joins';
import { ActivityManager } from '../Activity/ActivityManager';
import { BossManager } from '../Boss/BossManager';
import { BusyCompetitionManager } from '../BusyCompetition/BusyCompetitionManager';
import { icons } from '../Common/icons';
import { ConAndSoulModel } from '../ConAndSoulMate/ConAndSoulModel';
import { CornerAlertType } from '../CornerAlert/CornerAlertType';
import { CornerAlert } from '../CornerAlert/View/CornerAlert';
import { EquipmentManager } from '../Equipment/EquipmentManager';
import { EnumViewType } from '../Equipment/enums';
import { HuntTreasureManager } from '../HuntTreasure/HuntTreasureManager';
import { MatchManager } from '../Match/MatchManager';
import { OrderManager } from '../Order/OrderManager';
import { Tips } from '../TipAlert/Tips';
import { UIUpperPanelManager } from '../UIUpPanel/UIUpperPanelManager';
import { WebCastManager } from '../WebCast/WebCastManager';

type Open = (param?: any[] | null) => void;

const openView = (name: ClassName, param?: any[] | null) => getInstance(UIManager).openView(findClass(name), param);
const popView = (name: ClassName, param?: any[] | null) => getInstance(UIManager).popView(findClass(name), param);

/** Full-screen views and dialogs; those marked `With` hear what the caller has to say. */
const view = (name: ClassName) => () => openView(name);
const viewWith = (name: ClassName) => (param: any) => openView(name, param);
const dialog = (name: ClassName) => () => popView(name);
const dialogWith = (name: ClassName) => (param: any) => popView(name, param);

const city = () => getInstance(UIUpperPanelManager).ChangeSceneType(1, null, true, true);

const contest: Open = param => {
  if (getInstance(MatchManager).nowScore > 0) openView('PanelMatchBattle');
  else openView('PanelMatchSelect', param);
};

/** The roster's reply opens the screen. */
function soulMates() {
  getInstance(ConAndSoulModel).BeautyInfoTos(true);
}

const liveShows: Open = param => {
  const fought = getInstance(OrderManager).MonsterData;
  if (fought && !fought.IsMonster) Tips.ShowTip('有订单正在进行中，请先完成当前订单');
  else popView('PanelWebCastActivity', param);
};

const equipment = (page: EnumViewType) => () => getInstance(EquipmentManager).OpenView(page);

function midWeek() {
  if (getInstance(ActivityManager).CanWeekMidActivity()) getInstance(ActivityManager).ShowWeekMidView(true);
}

function weekend() {
  if (getInstance(ActivityManager).CanWeekendAct()) getInstance(ActivityManager).ShowWeekendView(true);
}

function businessContest() {
  const manager = getInstance(BusyCompetitionManager);
  if (manager.CanShowIcon() && !manager.CanEnterBusyAct()) Tips.ShowTip('活动开启倒计时期间, 尚不能参加');
}

/** Unless the player is still at the screen's banquet, what called them back to one is out of date now. */
const awayFromBanquet = (name: ClassName, isStillThere: (boss: BossManager) => boolean) => () => {
  if (isStillThere(getInstance(BossManager))) return destinations[icons.Icon_Boss]();
  const { BossAttacked, BossRoleDie, BossRank } = CornerAlertType;
  for (const type of [BossAttacked, BossRoleDie, BossRank]) CornerAlert.removeCornerAlert(type);
  openView(name);
};

const redEnvelopes: Open = param => {
  openView('PanelGuild');
  popView('GuildRedEnvelopeView', param);
};

/** Where each icon leads. The others lead nowhere. */
export const destinations: Record<string, Open> = {
  [icons.Icon_Renown]: dialog('PanelTitlePromotion'),
  [icons.Icon_SecretShop]: dialog('PanelSecretShop'),
  [icons.Icon_Activity]: liveShows,
  [icons.Icon_Product]: () => getInstance(WebCastManager).enterWebCastMain(),
  [icons.Icon_Stage]: viewWith('PVEStageView'),
  [icons.Icon_Package]: viewWith('PanelPackage'),
  [icons.Icon_Task]: dialogWith('PanelDailyLive'),
  [icons.Icon_Card]: viewWith('PanelCardView'),
  [icons.Icon_Shop]: viewWith('PanelShop'),
  [icons.Icon_Draw]: viewWith('PanelDrawNew'),
  [icons.Icon_Recycle]: viewWith('PanelRecycleMain'),
  [icons.Icon_DustShop]: viewWith('DustShopView'),
  [icons.Icon_Rank]: viewWith('PanelRank'),
  [icons.Icon_Mail]: viewWith('Mail_SystemMailView'),
  [icons.Icon_GM]: dialogWith('PanelGMView'),
  [icons.Icon_RankActivity]: viewWith('PanelRankActivityView'),
  [icons.Icon_SoulMate]: soulMates,
  [icons.Icon_LuxuryCar]: view('NewPanelLuxuryCarView'),
  [icons.Icon_LuxuryShip]: view('PanelLuxuryShipView'),
  [icons.Icon_Weal]: viewWith('PanelWeal'),
  [icons.Icon_SceneChange]: city,
  [icons.Icon_Vip]: view('PanelVip'),
  [icons.Icon_Invest]: view('PanelInvest'),
  [icons.Icon_Order]: liveShows,
  [icons.Icon_Transaction]: viewWith('PanelMarketView'),
  [icons.Icon_Share]: view('SharePanel'),
  [icons.Icon_Boss]: contest,
  [icons.Icon_JobAppoint]: view('CompanyView'),
  [icons.Icon_Home]: viewWith('PanelGrowMainView'),
  [icons.Icon_Achievement]: dialog('PanelAchievementView'),
  [icons.Icon_HuntTreasure]: param => getInstance(HuntTreasureManager).OpenHuntView(param),
  [icons.Icon_Guild]: viewWith('PanelGuild'),
  [icons.Icon_Friend]: view('FriendView'),
  [icons.Icon_Friend_Talk]: view('FriendTalkView'),
  [icons.Icon_FirstPay]: dialog('PanelFirstRechargeView'),
  [icons.Icon_Charge]: view('PanelCharge'),
  [icons.Icon_Train]: dialog('TrainView'),
  [icons.Icon_EquipMain]: view('Panel_Equip'),
  [icons.Icon_EquipMaintain]: equipment(EnumViewType.Maintain),
  [icons.Icon_EquipGemstone]: equipment(EnumViewType.Gemstone),
  [icons.Icon_EquipCompose]: equipment(EnumViewType.EquipCompose),
  [icons.Icon_EquipRefine]: equipment(EnumViewType.EquipRefine),
  [icons.Icon_EquipForge]: equipment(EnumViewType.EquipForge),
  [icons.Icon_Ask]: dialog('AskView'),
  [icons.Icon_FirePower]: dialog('PanelFirePower'),
  [icons.Icon_Lottery]: view('PanelLotteryView'),
  [icons.Icon_Party]: view('PanelParty'),
  [icons.Icon_Setting]: dialog('PanelSettingView'),
  [icons.Icon_WishShop]: dialog('WishShopView'),
  [icons.Icon_DailyPay]: dialog('PanelDailyPay'),
  [icons.Icon_EquipRecycle]: dialog('EquipmentRecycleView'),
  [icons.Icon_CrossService]: awayFromBanquet('PanelCrossService', boss => boss.isParadiseLand && !boss.isInIdle),
  [icons.Icon_BusyCompetition]: businessContest,
  [icons.Icon_Mammon]: view('MammonMainView'),
  [icons.Icon_WeekMidActivity]: midWeek,
  [icons.Icon_WeekendActivity]: weekend,
  [icons.Icon_ItemCompound]: view('ItemCompoundView'),
  [icons.Icon_SevenDayGoal]: view('Panel_SevenDay'),
  [icons.Icon_TalentFight]: awayFromBanquet('PanelTalentFight', boss => boss.isTalentFight && boss.isInFight),
  [icons.Icon_GuildRedEnvelope]: redEnvelopes,
  [icons.Icon_Strategy]: dialog('CyberCelebrityView'),
  [icons.Icon_Primp]: view('PanelPrimp'),
  [icons.Icon_Billboard]: view('BillboardView'),
};
