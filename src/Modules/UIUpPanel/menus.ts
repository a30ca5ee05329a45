import { TopBarType } from './TopBarType';

const { noChange, showRole, showBack } = TopBarType;

type Menu = [bottom: boolean, money: boolean, top: TopBarType, chat: boolean, team: boolean, views: string[]];

/** What of the HUD shows with each view. Those without a line see to it themselves. */
export const menus: Menu[] = [
  [
    ...([false, false, showBack, false, false] as const),
    [
      ...['PanelLoginView', 'PanelCreateRole', 'FriendView', 'FriendTalkView', 'Mail_SystemMailView'],
      ...['PVEStageOverView', 'PVEOperaOverView', 'PanelGiftRank', 'PanelTitleBattle', 'PanelTalentBattle'],
    ],
  ],
  [
    ...([false, true, showBack, false, false] as const),
    [
      ...['PanelWeal', 'PanelPackage', 'PanelShop', 'PanelDrawNew', 'PanelRank', 'PanelRankActivityView'],
      ...['NewPanelLuxuryCarView', 'PanelLuxuryShipView', 'PanelInvest', 'PanelMarketView', 'Panel_huntTreasure'],
      ...['PanelGuild', 'GuildKickView', 'PanelFirstRechargeView', 'PanelCharge', 'MissionView'],
      ...['DepartStructureView', 'Panel_ConAndSoulMate', 'CatchDollView', 'PanelLotteryView', 'PanelParty'],
      ...['PanelVip', 'Panel_CardFight', 'PanelCrossService', 'MammonMainView', 'ItemCompoundView'],
      ...['Panel_SevenDay', 'PanelTalentFight', 'PanelPrimp', 'BillboardView'],
    ],
  ],
  [
    ...([true, true, showBack, false, false] as const),
    ['PanelGrowMainView', 'PanelTitleView', 'PVEStageView', 'DepartDetailView', 'PanelMatchBattle'],
  ],
  [
    ...([true, true, showRole, false, false] as const),
    ['CompanyView', 'PanelBanquetSelectView', 'Panel_Equip', 'PanelMatchSelect'],
  ],
  [true, true, showRole, true, true, ['PanelMainUI']],
  [true, true, showBack, true, false, ['SceneBoss', 'PanelBossSelectView']],
  [
    ...([false, true, showBack, true, false] as const),
    ['SceneNewBoss', 'SceneParadiseLand', 'Panel_BusyCompetition', 'BusyCompetition.Panel_Hall'],
  ],
  [false, false, noChange, true, false, ['BusyCompetition.Panel_Fight']],
];

/** The live room and its shows have no place for the team bar and the red envelopes. */
export const rooms = ['PanelCardView', 'HotInterationView', 'CarInteractionView', 'FansInteractionView', 'GomokuView'];
