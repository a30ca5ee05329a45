/** The screens that no player can reach, by a folder of src/Modules or by their class. Previews show them. */
const dormant = {
  'for developers': 'GM/ ServerDebug/ ErrorView LogView PanelGMView ActivityCenterView PanelStrengthen',
  'nothing opens them': `AnchorIllustration/ Products/ Build_LevelUp BarView PanelRenown PanelRenownUp PanelTalentTreeView
    LearnTalentView PopViewMapDes PopViewGift PanelHistory PanelLevelUp Pop_LevelUp testView HaloEffect ExpAddition IconNode
    SecretShopBtnView StageTip PopBossAlert PopBossTeamInvite MainTaskView MissionNew MissionView CardDrawItem AwardTipOld
    ComicAwardView`,
  'they wait for messages that no server sends': `BusyCompetition/ Order/ PanelLotteryAwardView
    PopView_Award DrawAwardView SceneBoss SceneNewBoss SceneParadiseLand PanelBossMainView PanelBossRebirthView
    PanelBossAwardsView PanelBanquetSelectView PanelBanquetEnterView PanelBossSelectView PopBossTeamMenu CornerAlert
    PanelLotteryBuyView`,
  'sharing is switched off': 'Share/',
};

export const dormantNames = Object.values(dormant).flatMap(names => names.split(/\s+/));

export const isNamed = (entry: string, { name, file }: { name: string; file: string }) =>
  entry === name || (entry.endsWith('/') && file.startsWith(`src/Modules/${entry}`));
