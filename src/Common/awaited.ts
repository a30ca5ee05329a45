/**
 * What is named by text because it isn't built yet: a class, or a member that a built class still lacks. Who builds
 * one takes its line away, and the compiler shows the calls that become imports. Sorted, one a line.
 */
export const awaited = [
  'BusyCompetitionManager',
  'CrossServiceManager',
  'MammonMainView',
  'MammonManager',
  'MsgUI_OrderFail',
  'MsgUI_StageUpFail',
  'MsgUI_StageUpSucc',
  'PanelBanquetSelectView',
  'PanelBossAwardsView',
  'PanelBossMainView',
  'PanelBossRebirthView',
  'PanelBossSelectView',
  'PanelCrossService',
  'PanelNewOrderView',
  'PanelOrderComplete',
  'PanelOrderProduct',
  'Panel_BusyCompetition',
  'Panel_Fight',
  'Panel_Hall',
  'Panel_Shop',
  'PopViewOrderCome',
  'ProductManager',
  'SceneNewBoss',
  'SceneParadiseLand',
] as const;
