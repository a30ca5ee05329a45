/**
 * What is named by text because it isn't built yet: a class, or a member that a built class still lacks. Who builds
 * one takes its line away, and the compiler shows the calls that become imports. Sorted, one a line.
 */
export const awaited = [
  'BossFightController',
  'Build_LevelUp',
  'BusyCompetitionManager',
  'CrossServiceManager',
  'CyberCelebrityManager',
  'CyberCelebrityView',
  'HuntTreasureManager',
  'MammonMainView',
  'MammonManager',
  'OrderManager',
  'OrderModel',
  'PanelBanquetSelectView',
  'PanelBossAwardsView',
  'PanelBossSelectView',
  'PanelCrossService',
  'PanelNewOrderView',
  'PanelOrderProduct',
  'Panel_BusyCompetition',
  'Panel_Fight',
  'Panel_Hall',
  'Panel_Shop',
  'Panel_huntTreasure',
  'SceneBoss',
  'SceneNewBoss',
  'SceneParadiseLand',
] as const;
