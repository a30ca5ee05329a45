/*
 * Opens the rankings, the worship result, the race panel and the ranking popup in various states.
 * Entries either change the role or the server's ranking rules before opening, or move on through
 * tabs and lists afterwards. Openers return the view they reached, so that a caller can touch,
 * scroll or close it.
 */
import { icons } from '../../Modules/Common/links/icons';
import { RankId } from '../../Modules/Rank/enums';
import { PanelRankActivityView } from '../../Modules/Rank/View/PanelRankActivityView';
import { PanelWorshipComplete } from '../../Modules/Rank/View/PanelWorshipComplete';
import { RankPop } from '../../Modules/Rank/View/RankPop';
import { pass, previews, see, touch, touchIcon } from '../preview';
import { openRankings } from '../rankSteps';

async function worship() {
  await touch((await openRankings()).btnWorship);
  return see(PanelWorshipComplete);
}

const openRaces = () => touchIcon(icons.Icon_RankActivity);

export default previews({
  levels: openRankings,
  champion: {
    before: ({ role }) => (role.extraSkill = 90_000),
    async show() {
      await openRankings();
      await touch('人气榜');
    },
  },
  unranked: {
    // Emptied before the rankings are opened, so the role has no soul mates to be ranked by.
    before: ({ role }) => role.soulMates.splice(0),
    async show() {
      const { rankList } = await openRankings();
      await touch('魅力榜');
      // Gives the newly chosen tab's list time to fill before it is scrolled.
      await pass(0.5);
      rankList.scrollTo(8);
    },
  },
  async cars() {
    (await openRankings()).tabBar.selectedIndex = 3;
  },
  async empty({ server }) {
    // The rule stays in place but yields 0 for role and cast alike; `emptyPopUp` removes its rule
    // altogether.
    server.rules.rankings[RankId.Level] = { role: () => 0, cast: () => 0 };
    await openRankings();
  },
  worship: { show: worship, after: 3 },
  async worshipped() {
    (await worship()).close();
  },
  races: openRaces,
  async race() {
    await openRaces();
    await touch('等级冲榜', (await see(PanelRankActivityView)).tabBar);
  },
  popUp: () => RankPop.showRankId(RankId.Wealth),
  emptyPopUp({ server }) {
    delete server.rules.rankings[RankId.Quiz];
    RankPop.showRankId(RankId.Quiz);
  },
});
