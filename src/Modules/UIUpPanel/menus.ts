import type { ViewClass } from '../../Core/View/UIManager';
import { ActivityCenterView } from '../Activity/View/ActivityCenterView';
import { Panel_SevenDay } from '../Activity/View/Panel_SevenDay';
import { PanelParty } from '../Activity/View/PanelParty';
import { PanelAnchorIllustration } from '../AnchorIllustration/View/PanelAnchorIllustration';
import { BillboardView } from '../Billboard/View/BillboardView';
import { PanelBanquetSelectView } from '../Boss/View/PanelBanquetSelectView';
import { PanelBossMainView } from '../Boss/View/PanelBossMainView';
import { PanelBossSelectView } from '../Boss/View/PanelBossSelectView';
import { SceneBoss } from '../Boss/View/SceneBoss';
import { SceneNewBoss } from '../Boss/View/SceneNewBoss';
import { Panel_BusyCompetition } from '../BusyCompetition/View/Panel_BusyCompetition';
import { Panel_Fight } from '../BusyCompetition/View/Panel_Fight';
import { Panel_Hall } from '../BusyCompetition/View/Panel_Hall';
import { Panel_CardFight } from '../CardFight/View/Panel_CardFight';
import { PanelRecycleMain } from '../CardRecycle/View/PanelRecycleMain';
import { CatchDollView } from '../CatchDoll/View/CatchDollView';
import { Panel_ConAndSoulMate } from '../ConAndSoulMate/View/Panel_ConAndSoulMate';
import { PanelCrossService } from '../CrossService/View/PanelCrossService';
import { PanelDrawNew } from '../Draw/View/PanelDrawNew';
import { PanelShop } from '../Dust/View/PanelShop';
import { Panel_Equip } from '../Equipment/View/Panel_Equip';
import { FriendTalkView } from '../Friend/View/FriendTalkView';
import { FriendView } from '../Friend/View/FriendView';
import { PanelGrowMainView } from '../GrowSys/View/PanelGrowMainView';
import { PanelStrengthen } from '../GrowSys/View/PanelStrengthen';
import { PanelTalentTreeView } from '../GrowSys/View/PanelTalentTreeView';
import { PanelTitleView } from '../GrowSys/View/PanelTitleView';
import { GuildKickView } from '../Guild/View/Kick/GuildKickView';
import { PanelGuild } from '../Guild/View/PanelGuild';
import { Panel_huntTreasure } from '../HuntTreasure/View/Panel_huntTreasure';
import { ItemCompoundView } from '../ItemCompound/View/ItemCompoundView';
import { CompanyView } from '../JobAppointment/View/CompanyView';
import { DepartDetailView } from '../JobAppointment/View/DepartDetailView';
import { DepartStructureView } from '../JobAppointment/View/DepartStructureView';
import { PanelCreateRole } from '../Login/View/PanelCreateRole';
import { PanelLoginView } from '../Login/View/PanelLoginView';
import { PanelLotteryView } from '../Lottery/View/PanelLotteryView';
import { NewPanelLuxuryCarView } from '../LuxuryCar/View/NewPanelLuxuryCarView';
import { PanelLuxuryShipView } from '../LuxuryShip/View/PanelLuxuryShipView';
import { Mail_SystemMailView } from '../Mail/View/Mail_SystemMailView';
import { PanelMainUI } from '../MainUI/View/PanelMainUI';
import { MammonMainView } from '../Mammon/View/MammonMainView';
import { PanelMarketView } from '../Market/View/PanelMarketView';
import { PanelMatchBattle } from '../Match/View/PanelMatchBattle';
import { PanelMatchSelect } from '../Match/View/PanelMatchSelect';
import { MissionView } from '../Mission/View/MissionView';
import { PanelNewOrderView } from '../Order/View/PanelNewOrderView';
import { PanelPackage } from '../Package/View/PanelPackage';
import { SceneParadiseLand } from '../ParadiseLand/View/SceneParadiseLand';
import { PVEOperaOverView } from '../PVE/View/PVEOperaOverView';
import { PVEStageOverView } from '../PVE/View/PVEStageOverView';
import { PVEStageView } from '../PVE/View/PVEStageView';
import { PanelRank } from '../Rank/View/PanelRank';
import { PanelRankActivityView } from '../Rank/View/PanelRankActivityView';
import { SharePanel } from '../Share/View/SharePanel';
import { PanelTalentBattle } from '../TalentFight/View/PanelTalentBattle';
import { PanelTalentFight } from '../TalentFight/View/PanelTalentFight';
import { PanelTitleBattle } from '../Title/View/PanelTitleBattle';
import { PanelCharge } from '../Vip/View/PanelCharge';
import { PanelInvest } from '../Vip/View/PanelInvest';
import { PanelVip } from '../Vip/View/PanelVip';
import { PanelFirstRechargeView } from '../Weal/View/PanelFirstRechargeView';
import { PanelWeal } from '../Weal/View/PanelWeal';
import { PanelPrimp } from '../WebCastPrimp/View/PanelPrimp';
import { PanelGiftRank } from '../WebCastRank/View/PanelGiftRank';
import { MenuVo } from './MenuVo';
import { TopBarType } from './TopBarType';

interface Hud {
  money?: boolean;
  /** Beside the money; the way back unless given. */
  top?: TopBarType;
  bottomBar?: boolean;
  chat?: boolean;
  team?: boolean;
}

/** What of the HUD shows with each view. Those without a line see to it themselves. */
const menus: [shows: Hud, views: ViewClass[]][] = [
  [
    {},
    [
      PanelLoginView,
      PanelCreateRole,
      FriendView,
      FriendTalkView,
      Mail_SystemMailView,
      PVEStageOverView,
      PVEOperaOverView,
      PanelGiftRank,
      PanelRecycleMain,
      PanelTitleBattle,
      PanelTalentBattle,
      PanelAnchorIllustration,
      PanelStrengthen,
      PanelTalentTreeView,
    ],
  ],
  [
    { money: true },
    [
      PanelWeal,
      ActivityCenterView,
      PanelPackage,
      PanelShop,
      PanelDrawNew,
      PanelRank,
      PanelRankActivityView,
      NewPanelLuxuryCarView,
      PanelLuxuryShipView,
      PanelInvest,
      PanelMarketView,
      Panel_huntTreasure,
      PanelGuild,
      GuildKickView,
      PanelFirstRechargeView,
      PanelCharge,
      MissionView,
      SharePanel,
      DepartStructureView,
      Panel_ConAndSoulMate,
      CatchDollView,
      PanelLotteryView,
      PanelNewOrderView,
      PanelParty,
      PanelVip,
      Panel_CardFight,
      PanelCrossService,
      MammonMainView,
      ItemCompoundView,
      Panel_SevenDay,
      PanelTalentFight,
      PanelPrimp,
      BillboardView,
    ],
  ],
  [
    { money: true, bottomBar: true },
    [PanelGrowMainView, PanelTitleView, PVEStageView, DepartDetailView, PanelMatchBattle],
  ],
  [
    { money: true, top: TopBarType.showRole, bottomBar: true },
    [CompanyView, PanelBanquetSelectView, Panel_Equip, PanelMatchSelect],
  ],
  [{ money: true, top: TopBarType.showRole, bottomBar: true, chat: true, team: true }, [PanelMainUI]],
  [{ money: true, bottomBar: true, chat: true }, [SceneBoss, PanelBossMainView, PanelBossSelectView]],
  [{ money: true, chat: true }, [SceneNewBoss, SceneParadiseLand, Panel_BusyCompetition, Panel_Hall]],
  [{ top: TopBarType.noChange, chat: true }, [Panel_Fight]],
];

export function addMenus() {
  for (const [{ bottomBar, money = false, top, chat, team }, views] of menus) {
    for (const cls of views) MenuVo.add(cls, bottomBar, money, top, chat, team);
  }
}
