/*
 * Maps the name of an icon to what happens when it is chosen. Plain entries open one view, with or
 * without the caller's param; the others first ask a manager about the player's state or leave the
 * opening to it. The table is built while the module loads, but managers are fetched only when an
 * entry runs. Functions held in a const and listed by bare name, such as contest and liveShows,
 * must therefore stand above the table, which reads them at once.
 */
import { getInstance } from '../../Common';
import { type ViewClass, views } from '../../Core/View/UIManager';
import { PanelAchievementView } from '../Achievement/View/PanelAchievementView';
import { activities } from '../Activity/ActivityManager';
import { Panel_SevenDay } from '../Activity/View/Panel_SevenDay';
import { PanelParty } from '../Activity/View/PanelParty';
import { AskView } from '../Ask/View/AskView';
import { BillboardView } from '../Billboard/View/BillboardView';
import { type BossManager, banquets } from '../Boss/BossManager';
import { BusyCompetitionManager } from '../BusyCompetition/BusyCompetitionManager';
import { PanelCardView } from '../Card/View/PanelCardView';
import { EquipmentRecycleView } from '../CardRecycle/View/EquipmentRecycleView';
import { PanelRecycleMain } from '../CardRecycle/View/PanelRecycleMain';
import { icons } from '../Common/links/icons';
import { ConAndSoulModel } from '../ConAndSoulMate/ConAndSoulModel';
import { WishShopView } from '../ConAndSoulMate/View/WishShopView';
import { PanelCrossService } from '../CrossService/View/PanelCrossService';
import { CyberCelebrityView } from '../CyberCelebrity/CyberCelebrityView';
import { PanelDrawNew } from '../Draw/View/PanelDrawNew';
import { DustShopView } from '../Dust/View/DustShopView';
import { PanelSecretShop } from '../Dust/View/PanelSecretShop';
import { PanelShop } from '../Dust/View/PanelShop';
import { EquipmentManager } from '../Equipment/EquipmentManager';
import { EnumViewType } from '../Equipment/enums';
import { Panel_Equip } from '../Equipment/View/Panel_Equip';
import { PanelFirePower } from '../FirePower/View/PanelFirePower';
import { FriendTalkView } from '../Friend/View/FriendTalkView';
import { FriendView } from '../Friend/View/FriendView';
import { PanelGrowMainView } from '../GrowSys/View/PanelGrowMainView';
import { PanelGuild } from '../Guild/View/PanelGuild';
import { GuildRedEnvelopeView } from '../GuildRedEnvelope/View/GuildRedEnvelopeView';
import { hunts } from '../HuntTreasure/HuntTreasureManager';
import { ItemCompoundView } from '../ItemCompound/View/ItemCompoundView';
import { CompanyView } from '../JobAppointment/View/CompanyView';
import { PanelGMView } from '../Login/View/PanelGMView';
import { PanelLotteryView } from '../Lottery/View/PanelLotteryView';
import { NewPanelLuxuryCarView } from '../LuxuryCar/View/NewPanelLuxuryCarView';
import { PanelLuxuryShipView } from '../LuxuryShip/View/PanelLuxuryShipView';
import { Mail_SystemMailView } from '../Mail/View/Mail_SystemMailView';
import { MammonMainView } from '../Mammon/View/MammonMainView';
import { PanelMarketView } from '../Market/View/PanelMarketView';
import { matches } from '../Match/MatchManager';
import { PanelMatchBattle } from '../Match/View/PanelMatchBattle';
import { PanelMatchSelect } from '../Match/View/PanelMatchSelect';
import { PanelDailyLive } from '../Mission/View/PanelDailyLive';
import { orders } from '../Order/OrderManager';
import { PanelPackage } from '../Package/View/PanelPackage';
import { PVEStageView } from '../PVE/View/PVEStageView';
import { PanelRank } from '../Rank/View/PanelRank';
import { PanelRankActivityView } from '../Rank/View/PanelRankActivityView';
import { PanelSettingView } from '../Setting/View/PanelSettingView';
import { SharePanel } from '../Share/View/SharePanel';
import { PanelTalentFight } from '../TalentFight/View/PanelTalentFight';
import { Tips } from '../TipAlert/Tips';
import { PanelTitlePromotion } from '../Title/View/PanelTitlePromotion';
import { TrainView } from '../Train/View/TrainView';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { PanelCharge } from '../Vip/View/PanelCharge';
import { PanelDailyPay } from '../Vip/View/PanelDailyPay';
import { PanelInvest } from '../Vip/View/PanelInvest';
import { PanelVip } from '../Vip/View/PanelVip';
import { PanelFirstRechargeView } from '../Weal/View/PanelFirstRechargeView';
import { PanelWeal } from '../Weal/View/PanelWeal';
import { room } from '../WebCast/WebCastManager';
import { PanelWebCastActivity } from '../WebCastActivity/View/PanelWebCastActivity';
import { PanelPrimp } from '../WebCastPrimp/View/PanelPrimp';

/** `param` is what a link or another caller has to say to the screen. */
type Open = (param: unknown[] | null) => void;

/**
 * Fetches the view manager at each call, so that loading this module does not need it yet. The
 * same goes for popView.
 */
const openView = (cls: ViewClass, param?: unknown[] | null) => views().openView(cls, param);
const popView = (cls: ViewClass, param?: unknown[] | null) => views().popView(cls, param);

/**
 * Changes the scene through the HUD instead of opening a view, and takes no notice of param.
 */
const city = () => upperPanel().ChangeSceneType(1, null, true, true);

/** Also the way back to a banquet that the player has looked away from. */
const contest: Open = param => {
  // The order decides: a banquet that can be returned to comes first, then a match with a score
  // above 0, and only then the selection. Only the selection receives param.
  if (banquets().returnToBanquet()) return;
  if (matches().nowScore > 0) openView(PanelMatchBattle);
  else openView(PanelMatchSelect, param);
};

/** The roster's reply opens the screen. */
function soulMates() {
  getInstance(ConAndSoulModel).BeautyInfoTos(true);
}

const liveShows: Open = param => {
  const fought = orders().MonsterData;
  // A target that is not a monster counts as an order in progress, and the player gets a tip
  // instead of the screen. With no target, or with a monster, the screen opens. Two icons share
  // this check.
  if (fought && !fought.IsMonster) Tips.ShowTip('有订单正在进行中，请先完成当前订单');
  else popView(PanelWebCastActivity, param);
};

/**
 * The pages belong to one manager, which does the opening; the entries below differ only in the
 * page they name.
 */
const equipment = (page: EnumViewType) => getInstance(EquipmentManager).OpenView(page);

function midWeek() {
  // Outside the activity's time a tap does nothing, not even show a tip. The weekend entry behaves
  // the same way.
  if (activities().CanWeekMidActivity()) activities().ShowWeekMidView(true);
}

function weekend() {
  if (activities().CanWeekendAct()) activities().ShowWeekendView(true);
}

function businessContest() {
  const manager = getInstance(BusyCompetitionManager);
  // Both answers are needed: the icon can already be on show while entry is still barred, and that
  // is the time the tip speaks of.
  if (manager.CanShowIcon() && !manager.CanEnterBusyAct()) Tips.ShowTip('活动开启倒计时期间, 尚不能参加');
}

/** Leads back to a banquet if the player is still at it. Otherwise its reminders are outdated: the screen opens. */
function awayFromBanquet(cls: ViewClass, isStillThere: (boss: BossManager) => boolean) {
  const boss = banquets();
  // Goes through contest rather than straight to the banquet, so if returnToBanquet declines, the
  // player lands on one of the match screens. The null means that a selection opened this way gets
  // no param.
  if (isStillThere(boss)) return contest(null);
  boss.removeAlerts();
  openView(cls);
}

const redEnvelopes: Open = param => {
  // The guild screen is opened first and the envelopes after it. What the caller has to say goes
  // to the envelopes alone.
  openView(PanelGuild);
  popView(GuildRedEnvelopeView, param);
};

/** Where each icon leads. The others lead nowhere. */
export const destinations: Record<string, Open> = {
  // Entries written without param drop whatever the caller passes; most others hand it to the
  // screen unchanged. A name that is not listed yields undefined, although the type promises a
  // function, so a lookup needs a check before the call.
  [icons.Icon_Renown]: () => popView(PanelTitlePromotion),
  [icons.Icon_SecretShop]: () => popView(PanelSecretShop),
  [icons.Icon_Activity]: liveShows,
  // The manager of the room chooses what to show; no view is named here.
  [icons.Icon_Product]: () => room().enterWebCastMain(),
  [icons.Icon_Stage]: param => openView(PVEStageView, param),
  [icons.Icon_Package]: param => openView(PanelPackage, param),
  [icons.Icon_Task]: param => popView(PanelDailyLive, param),
  [icons.Icon_Card]: param => openView(PanelCardView, param),
  [icons.Icon_Shop]: param => openView(PanelShop, param),
  [icons.Icon_Draw]: param => openView(PanelDrawNew, param),
  [icons.Icon_Recycle]: param => openView(PanelRecycleMain, param),
  [icons.Icon_DustShop]: param => openView(DustShopView, param),
  [icons.Icon_Rank]: param => openView(PanelRank, param),
  [icons.Icon_Mail]: param => openView(Mail_SystemMailView, param),
  [icons.Icon_GM]: param => popView(PanelGMView, param),
  [icons.Icon_RankActivity]: param => openView(PanelRankActivityView, param),
  [icons.Icon_SoulMate]: soulMates,
  [icons.Icon_LuxuryCar]: () => openView(NewPanelLuxuryCarView),
  [icons.Icon_LuxuryShip]: () => openView(PanelLuxuryShipView),
  [icons.Icon_Weal]: param => openView(PanelWeal, param),
  [icons.Icon_SceneChange]: city,
  [icons.Icon_Vip]: () => openView(PanelVip),
  [icons.Icon_Invest]: () => openView(PanelInvest),
  [icons.Icon_Order]: liveShows,
  [icons.Icon_Transaction]: param => openView(PanelMarketView, param),
  [icons.Icon_Share]: () => openView(SharePanel),
  [icons.Icon_Boss]: contest,
  [icons.Icon_JobAppoint]: () => openView(CompanyView),
  [icons.Icon_Home]: param => openView(PanelGrowMainView, param),
  [icons.Icon_Achievement]: () => popView(PanelAchievementView),
  // Turns the whole list into a number, which works for a single element: [3] gives 3. Null and an
  // empty list give 0, while [3, 4] gives NaN.
  [icons.Icon_HuntTreasure]: param => hunts().OpenHuntView(Number(param)),
  [icons.Icon_Guild]: param => openView(PanelGuild, param),
  [icons.Icon_Friend]: () => openView(FriendView),
  [icons.Icon_Friend_Talk]: () => openView(FriendTalkView),
  [icons.Icon_FirstPay]: () => popView(PanelFirstRechargeView),
  [icons.Icon_Charge]: () => openView(PanelCharge),
  [icons.Icon_Train]: () => popView(TrainView),
  // Opens the panel directly, unlike the five entries below, which ask EquipmentManager for a
  // certain page.
  [icons.Icon_EquipMain]: () => openView(Panel_Equip),
  [icons.Icon_EquipMaintain]: () => equipment(EnumViewType.Maintain),
  [icons.Icon_EquipGemstone]: () => equipment(EnumViewType.Gemstone),
  [icons.Icon_EquipCompose]: () => equipment(EnumViewType.EquipCompose),
  [icons.Icon_EquipRefine]: () => equipment(EnumViewType.EquipRefine),
  [icons.Icon_EquipForge]: () => equipment(EnumViewType.EquipForge),
  [icons.Icon_Ask]: () => popView(AskView),
  [icons.Icon_FirePower]: () => popView(PanelFirePower),
  [icons.Icon_Lottery]: () => openView(PanelLotteryView),
  [icons.Icon_Party]: () => openView(PanelParty),
  [icons.Icon_Setting]: () => popView(PanelSettingView),
  [icons.Icon_WishShop]: () => popView(WishShopView),
  [icons.Icon_DailyPay]: () => popView(PanelDailyPay),
  [icons.Icon_EquipRecycle]: () => popView(EquipmentRecycleView),
  // Still there means in the paradise land and not idle. An idle player gets the screen, and the
  // old reminders are removed.
  [icons.Icon_CrossService]: () => awayFromBanquet(PanelCrossService, boss => boss.isParadiseLand && !boss.isInIdle),
  [icons.Icon_BusyCompetition]: businessContest,
  [icons.Icon_Mammon]: () => openView(MammonMainView),
  [icons.Icon_WeekMidActivity]: midWeek,
  [icons.Icon_WeekendActivity]: weekend,
  [icons.Icon_ItemCompound]: () => openView(ItemCompoundView),
  [icons.Icon_SevenDayGoal]: () => openView(Panel_SevenDay),
  // Here the fight itself has to be running; being at the talent fight without fighting opens the
  // screen.
  [icons.Icon_TalentFight]: () => awayFromBanquet(PanelTalentFight, boss => boss.isTalentFight && boss.isInFight),
  [icons.Icon_GuildRedEnvelope]: redEnvelopes,
  [icons.Icon_Strategy]: () => popView(CyberCelebrityView),
  [icons.Icon_Primp]: () => openView(PanelPrimp),
  [icons.Icon_Billboard]: () => openView(BillboardView),
};
