import { getInstance } from '../Common';
import { PanelBattle } from '../Modules/Battle/View/PanelBattle';
import { SceneBoss } from '../Modules/Boss/View/SceneBoss';
import { Panel_Fight } from '../Modules/BusyCompetition/View/Panel_Fight';
import { Panel_Hall } from '../Modules/BusyCompetition/View/Panel_Hall';
import { Panel_Shop } from '../Modules/BusyCompetition/View/Panel_Shop';
import { CardNewRoleView } from '../Modules/Card/View/CardNewRoleView';
import { PanelCardView } from '../Modules/Card/View/PanelCardView';
import { NegotiationFightView } from '../Modules/CardFight/NegotiationFight/NegotiationFightView';
import { CardRecycleView } from '../Modules/CardRecycle/View/CardRecycleView';
import { EquipmentRecycleView } from '../Modules/CardRecycle/View/EquipmentRecycleView';
import { ChatBarView } from '../Modules/Chat/View/ChatBarView';
import { PanelChat } from '../Modules/Chat/View/PanelChat';
import { Panel_ConAndSoulMate } from '../Modules/ConAndSoulMate/View/Panel_ConAndSoulMate';
import { SoulMateListView } from '../Modules/ConAndSoulMate/View/SoulMateListView';
import { CornerAlert } from '../Modules/CornerAlert/View/CornerAlert';
import { PanelDrawNew } from '../Modules/Draw/View/PanelDrawNew';
import { DustShopView } from '../Modules/Dust/View/DustShopView';
import { PanelEquipmentFuseNew } from '../Modules/Equipment/View/Compose/PanelEquipmentFuseNew';
import { Panel_Equip } from '../Modules/Equipment/View/Panel_Equip';
import { Panel_NewWearEquip } from '../Modules/Equipment/View/Panel_NewWearEquip';
import { PanelEquipmentFilter } from '../Modules/Equipment/View/PanelEquipmentFilter';
import { PopviewGotNoWearTip } from '../Modules/Equipment/View/PopviewGotNoWearTip';
import { PopviewNotGotTip } from '../Modules/Equipment/View/PopviewNotGotTip';
import { PopviewWearEquipTip } from '../Modules/Equipment/View/PopviewWearEquipTip';
import { FriendView } from '../Modules/Friend/View/FriendView';
import { LearnTalentView } from '../Modules/GrowSys/View/LearnTalentView';
import { PanelGrowMainView } from '../Modules/GrowSys/View/PanelGrowMainView';
import { PanelRenown } from '../Modules/GrowSys/View/PanelRenown';
import { PanelUserInfoView } from '../Modules/GrowSys/View/PanelUserInfoView';
import { GuideView } from '../Modules/Guide/View/GuideView';
import { PanelGuild } from '../Modules/Guild/View/PanelGuild';
import { PanelCreateRole } from '../Modules/Login/View/PanelCreateRole';
import { PanelLoginView } from '../Modules/Login/View/PanelLoginView';
import { NewPanelLuxuryCarView } from '../Modules/LuxuryCar/View/NewPanelLuxuryCarView';
import { PanelLuxuryShipView } from '../Modules/LuxuryShip/View/PanelLuxuryShipView';
import { Mail_SystemMailView } from '../Modules/Mail/View/Mail_SystemMailView';
import { MailContentView } from '../Modules/Mail/View/MailContentView';
import { PanelMainUI } from '../Modules/MainUI/View/PanelMainUI';
import { SceneMain } from '../Modules/MainUI/View/SceneMain';
import { MammonMainView } from '../Modules/Mammon/View/MammonMainView';
import { MissionView } from '../Modules/Mission/View/MissionView';
import { OperaView } from '../Modules/Opera/View/OperaView';
import { PanelNewOrderView } from '../Modules/Order/View/PanelNewOrderView';
import { PanelOrderProduct } from '../Modules/Order/View/PanelOrderProduct';
import { GoodsFromTip } from '../Modules/Package/View/GoodsFromTip';
import { PanelPackage } from '../Modules/Package/View/PanelPackage';
import { PanelLevelUp } from '../Modules/Player/View/PanelLevelUp';
import { Pop_LevelUp } from '../Modules/Player/View/Pop_LevelUp';
import { PopStageInfo } from '../Modules/PVE/View/PopStageInfo';
import { PVEOperaOverView } from '../Modules/PVE/View/PVEOperaOverView';
import { PVEStageOverView } from '../Modules/PVE/View/PVEStageOverView';
import { PVEStageView } from '../Modules/PVE/View/PVEStageView';
import { PanelRank } from '../Modules/Rank/View/PanelRank';
import { PanelRankActivityView } from '../Modules/Rank/View/PanelRankActivityView';
import { EmptyScene } from '../Modules/Scene/EmptyScene';
import { PanelTitleBattle } from '../Modules/Title/View/PanelTitleBattle';
import { PanelTitlePromotion } from '../Modules/Title/View/PanelTitlePromotion';
import { BottomSystemBtnsView } from '../Modules/UIUpPanel/View/BottomSystemBtnsView';
import { MoneyViewUperPanel } from '../Modules/UIUpPanel/View/MoneyViewUperPanel';
import { PanelInvest } from '../Modules/Vip/View/PanelInvest';
import { PanelVip } from '../Modules/Vip/View/PanelVip';
import { PanelEffect } from '../Modules/WebCast/View/PanelEffect';
import { PanelGiftBox } from '../Modules/WebCast/View/PanelGiftBox';
import { PanelGiveGift } from '../Modules/WebCast/View/PanelGiveGift';
import { PanelwebCastMain } from '../Modules/WebCast/View/PanelwebCastMain';
import { CarInteractionView } from '../Modules/WebCastActivity/View/CarInteractionView';
import { FansInteractionView } from '../Modules/WebCastActivity/View/FansInteractionView';
import { GomokuView } from '../Modules/WebCastActivity/View/GomokuView';
import type { Resources } from '../Project/ResConfig';
import { SceneResConfig } from '../Project/SceneResConfig';
import { UIResConfig } from '../Project/UIResConfig';

const bursts = ['res/DragonBones/Effect/danmutexiao.sk', 'res/DragonBones/Effect/danmutexiao.png'];

// What a new screen needs beyond its layout goes to `layouts/screens.json` instead. The build makes only atlases of which
// the code names a picture or the whole path: hence the whole paths here.
const viewResources: Resources = [
  [MoneyViewUperPanel, ['MainUINew']],
  [BottomSystemBtnsView, ['MainUINew']],
  [PanelMainUI, ['MainUINew', 'Vip']],
  [PanelLoginView, ['Login']],
  [PanelCreateRole, ['Login']],
  [OperaView, ['Background']],
  [MissionView, ['Mission']],
  [PanelCardView, ['Card', 'res/DragonBones/Huode/renwuhuode.png']],
  [CardNewRoleView, ['Card']],
  [PVEStageView, ['res/Image/Common/common2_009.png', 'Card']],
  [NegotiationFightView, ['res/atlas/Animation/Negotiation.atlas']],
  [PVEStageOverView, ['PVENew', 'Card']],
  [PanelPackage, ['Background']],
  [Pop_LevelUp, ['Player', 'res/atlas/PVE.atlas']],
  [PanelLevelUp, ['Player', 'res/atlas/PVE.atlas']],
  [DustShopView, ['res/atlas/Dust.atlas', 'CardRecycle']],
  [PanelDrawNew, ['Common', 'Card']],
  [GoodsFromTip, ['Common']],
  [CardRecycleView, ['Card', 'CardRecycle']],
  [EquipmentRecycleView, ['res/DragonBones/CardRecycle/crumble.sk', 'res/DragonBones/CardRecycle/crumble.png']],
  [GuideView, ['Guide']],
  [PanelGrowMainView, ['GrowSys', 'res/Image/Common/common2_033.png']],
  [LearnTalentView, ['GrowSys']],
  [PanelChat, ['Common', 'Chat']],
  [PanelRank, ['Player']],
  [PanelUserInfoView, ['EquipmentIcon']],
  [PopviewGotNoWearTip, ['Equipment']],
  [PopviewNotGotTip, ['Equipment']],
  [PopviewWearEquipTip, ['Equipment']],
  [PanelEquipmentFuseNew, ['Equipment', 'EquipmentIcon']],
  [Mail_SystemMailView, ['Mail']],
  [MailContentView, ['Mail']],
  [PanelRankActivityView, []],
  [PanelNewOrderView, ['Order']],
  // Its first page comes with it: otherwise the screen would be empty until that page has loaded.
  [Panel_ConAndSoulMate, [...SoulMateListView.UiRes]],
  [ChatBarView, ['ChatFace']],
  [SceneBoss, ['SkillIcon', 'Login']],
  [PanelLuxuryShipView, ['SkillIcon']],
  [CornerAlert, ['CornerAlert']],
  [Panel_Hall, ['BusyCompetition']],
  [Panel_Fight, ['BusyCompetition', 'SkillIcon']],
  [Panel_Shop, ['BusyCompetition', 'SkillIcon']],
  [MammonMainView, ['res/atlas/res/AniRes.atlas']],
  [PanelwebCastMain, ['WebCastActivity']],
  [FansInteractionView, bursts],
  [CarInteractionView, [...bursts, ...[1, 2, 3, 4].map(number => `res/Image/WebCast/car_info_${number}.png`)]],
  [GomokuView, bursts],
  [PanelTitleBattle, ['res/DragonBones/Title/jineng_1.png', 'res/DragonBones/Title/jineng_2.png']],
];

const sceneResources: Resources = [
  [EmptyScene, []],
  [SceneMain, ['MainUI']],
];

/** The names by which the tutorial and the links mean screens; some differ from the class. */
const names = {
  PVEStageOverView,
  PanelOrderProduct,
  PanelMainUI,
  SceneMain,
  PanelGrowMainView,
  PanelDrawNew,
  PanelInvest,
  PanelVip,
  PanelRenown,
  PanelwebCastMain,
  PanelGiftBox,
  CardNewRoleView,
  PanelCardView,
  PanelTitlePromotion,
  Panel_NewWearEquip,
  PanelEquipmentFilter,
  Panel_Equip,
  PVEStageView,
  PanelBattle,
  MissionView,
  PopStageInfo,
  PVEOperaOverView,
  Panel_ConAndSoulMate,
  PanelGuild,
  NewPanelLuxuryCarView,
  Panel_Friend: FriendView,
  Panel_GiveGift: PanelGiveGift,
};

export type ScreenName = keyof typeof names;

export function declareScreens() {
  const views = getInstance(UIResConfig);
  views.addResources(viewResources);
  views.setSingleton([PanelEffect]);
  for (const [name, cls] of Object.entries(names)) views.configName2Cls.set(name, cls);
  getInstance(SceneResConfig).addResources(sceneResources);
}
