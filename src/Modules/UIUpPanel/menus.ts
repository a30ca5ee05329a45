import type { BaseView } from '../../Core/View/BaseView';
import { type ClassName, findClass } from '../../Project/joins';
import { icons } from '../Common/icons';
import { MenuVo } from './MenuVo';
import { TopBarType } from './TopBarType';

const { noChange, showRole, showBack } = TopBarType;

type Menu = [bottom: boolean, money: boolean, top: TopBarType, chat: boolean, team: boolean, views: ClassName[]];

/** What of the HUD shows with each view. Those without a line see to it themselves. */
const menus: Menu[] = [
  [
    false,
    false,
    showBack,
    false,
    false,
    [
      'PanelLoginView',
      'PanelCreateRole',
      'FriendView',
      'FriendTalkView',
      'Mail_SystemMailView',
      'PVEStageOverView',
      'PVEOperaOverView',
      'PanelGiftRank',
      'PanelRecycleMain',
      'PanelTitleBattle',
      'PanelTalentBattle',
      'PanelAnchorIllustration',
      'PanelStrengthen',
      'PanelTalentTreeView',
    ],
  ],
  [
    false,
    true,
    showBack,
    false,
    false,
    [
      'PanelWeal',
      'ActivityCenterView',
      'PanelPackage',
      'PanelShop',
      'PanelDrawNew',
      'PanelRank',
      'PanelRankActivityView',
      'NewPanelLuxuryCarView',
      'PanelLuxuryShipView',
      'PanelInvest',
      'PanelMarketView',
      'Panel_huntTreasure',
      'PanelGuild',
      'GuildKickView',
      'PanelFirstRechargeView',
      'PanelCharge',
      'MissionView',
      'SharePanel',
      'DepartStructureView',
      'Panel_ConAndSoulMate',
      'CatchDollView',
      'PanelLotteryView',
      'PanelNewOrderView',
      'PanelParty',
      'PanelVip',
      'Panel_CardFight',
      'PanelCrossService',
      'MammonMainView',
      'ItemCompoundView',
      'Panel_SevenDay',
      'PanelTalentFight',
      'PanelPrimp',
      'BillboardView',
    ],
  ],
  [
    true,
    true,
    showBack,
    false,
    false,
    ['PanelGrowMainView', 'PanelTitleView', 'PVEStageView', 'DepartDetailView', 'PanelMatchBattle'],
  ],
  [true, true, showRole, false, false, ['CompanyView', 'PanelBanquetSelectView', 'Panel_Equip', 'PanelMatchSelect']],
  [true, true, showRole, true, true, ['PanelMainUI']],
  [true, true, showBack, true, false, ['SceneBoss', 'PanelBossMainView', 'PanelBossSelectView']],
  [
    false,
    true,
    showBack,
    true,
    false,
    ['SceneNewBoss', 'SceneParadiseLand', 'Panel_BusyCompetition', 'BusyCompetition.Panel_Hall'],
  ],
  [false, false, noChange, true, false, ['BusyCompetition.Panel_Fight']],
];

/** The live room and its shows have no place for the team bar and the red envelopes. */
export const rooms: ClassName[] = [
  'PanelCardView',
  'HotInterationView',
  'CarInteractionView',
  'FansInteractionView',
  'GomokuView',
];

/** The icon that belongs to a view; with any other view the last one stays lit. */
const iconOfView: [view: ClassName, icon: string][] = [
  ['PanelwebCastMain', icons.Icon_Product],
  ['HotInterationView', icons.Icon_Product],
  ['CarInteractionView', icons.Icon_Product],
  ['GomokuView', icons.Icon_Product],
  ['FansInteractionView', icons.Icon_Product],
  ['PanelCardView', icons.Icon_Card],
  ['Panel_ConAndSoulMate', icons.Icon_SoulMate],
  ['PanelMatchSelect', icons.Icon_Boss],
  ['PanelMatchBattle', icons.Icon_Boss],
  ['Panel_Equip', icons.Icon_EquipMain],
  ['CompanyView', icons.Icon_JobAppoint],
  ['PanelMainUI', icons.Icon_SceneChange],
  ['PVEStageView', icons.Icon_SceneChange],
];

export const isView = (view: BaseView, ...names: ClassName[]) =>
  names.some(name => view.constructor === findClass(name));

export const iconOf = (view: BaseView) => iconOfView.find(([name]) => isView(view, name))?.[1];

export function addMenus() {
  for (const [bottom, money, top, chat, team, views] of menus) {
    for (const cls of views.map(findClass)) if (cls) MenuVo.add(cls, bottom, money, top, chat, team);
  }
}
