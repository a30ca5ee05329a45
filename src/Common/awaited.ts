/**
 * What is named by text because it isn't built yet: a class, or a member that a built class still lacks. Who builds
 * one takes its line away, and the compiler shows the calls that become imports. Sorted, one a line.
 */
export const awaited = [
  'BusyCompetitionManager',
  'CrossServiceManager',
  'PanelBanquetSelectView',
  'PanelBossAwardsView',
  'PanelBossMainView',
  'PanelBossRebirthView',
  'PanelBossSelectView',
  'PanelCrossService',
  'PanelOrderProduct',
  'Panel_BusyCompetition',
  'Panel_Fight',
  'Panel_Hall',
  'Panel_Shop',
  'ProductManager',
  'SceneNewBoss',
  'SceneParadiseLand',
] as const;
