/** The screens that no player can reach: by their class, or as "Folder/" all of one in src/Modules. Previews show them. */
const dormant = {
  'for developers':
    'PanelGMView ServerGM ServerDebugView ErrorView LogView ActivityCenterView PanelStrengthen testView',
  'nothing opens them': `AnchorIllustration/ Products/ Build_LevelUp BarView PanelRenown PanelRenownUp PanelTalentTreeView
    LearnTalentView PopViewMapDes PopViewGift PanelHistory PanelLevelUp Pop_LevelUp HaloEffect ExpAddition IconNode
    SecretShopBtnView StageTip MainTaskView MissionNew MissionView CardDrawItem AwardTipOld ComicAwardView
    PanelTalentPreBattle PanelTitlePreBattle PopViewSmGift PopViewSmAppearance PopViewSmSkillLevelUp PopViewGiftBatchUse
    Popview_ExpAddUse DepartDetailView PanelPrimpList`,
  'they wait for messages that no server sends': `BusyCompetition/ Order/ PanelLotteryBuyView PanelLotteryAwardView
    PopView_Award DrawAwardView SceneBoss SceneNewBoss SceneParadiseLand PanelBossMainView PanelBossRebirthView
    PanelBossAwardsView PanelBanquetSelectView PanelBanquetEnterView PanelBossSelectView PanelBuyBossCnt PopBossAlert PopBossTeamInvite
    PopBossTeamMenu CornerAlert PanelTalentBattle PanelTitleBattle MammonStrengthView MammonTipView PopBossAwardScan`,
  'sharing is switched off': 'Share/',
};

/** They lie in those folders, and yet players meet them. */
const live = ['PlayerInfoView', 'PanelProductReport'];

/**
 * One screen as the entries above are matched against it: by `name` for a class entry, by `file`
 * for a folder entry.
 */
export interface Screen {
  name: string;
  /**
   * Must begin with `src/Modules/` and use forward slashes, or no folder entry matches it.
   */
  file: string;
}

/**
 * The lists wrap over several lines, so the split takes any run of whitespace, line breaks and
 * indentation included. The reasons, being keys, are dropped here.
 */
export const dormantEntries = Object.values(dormant).flatMap(entries => entries.split(/\s+/));

/**
 * The slash that ends a folder entry stays in the prefix, so `Order/` can't match a folder named
 * `Orders`. Class names must be equal: `PanelRenown` doesn't cover `PanelRenownUp`. `live` exempts
 * a screen from folder entries only; an entry with its own name would still match.
 */
export const isMeantBy = (entry: string, { name, file }: Screen) =>
  entry.endsWith('/') ? file.startsWith(`src/Modules/${entry}`) && !live.includes(name) : entry === name;
