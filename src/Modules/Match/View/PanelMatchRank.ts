/*
 * Shows the ranking of a contest and the rewards by rank, on two layers of which the navigation
 * shows one. The ranking comes from the server's answer, the rewards from the contest's own row.
 */
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { match } from '../../Config/Tables';
import type { m_match_rank_toc, p_match_rank } from '../../Net/Proto';
import { showRankedRow } from '../../Rank/View/rankLists';
import { titleOf } from '../rows';

type Layout = ui.Match.Panel_MatchRankUI;

const medals = 3;

/** The teams of a contest by the time they took, and what each rank is given. */
export class PanelMatchRank extends ui.Match.Panel_MatchRankUI {
  override onInit(row: match, { self, data }: m_match_rank_toc) {
    this.matchNameTxt.text = titleOf(row);
    // A rank of 0 or below stands for not being ranked.
    this.myRankTxt.text = self > 0 ? self : '无排名';
    // A team's rank is its place in `data`: index 0 is shown as rank 1, so the order of the answer
    // must be kept.
    BaseItemRender.setListHandler(this.matchRankList, (cell, _, index) => showTeam(cell, data[index], index + 1));
    BaseItemRender.setListHandler(this.matchRewardList, (cell, _, index) => showRange(cell, row, index));
    this.matchRankList.array = data;
    this.matchRewardList.array = row.ranking;
    this.nobody.visible = !data.length;
    this.topNav.selectHandler = index => this.onNavSelectChange(index);
    this.closeBtn.on('click', this, this.close, [true]);
  }

  private onNavSelectChange(index: number) {
    this.matchRankLayer.visible = index === 0;
    this.matchRewardLayer.visible = index === 1;
  }
}

function showTeam(cell: Layout['matchRankList']['cells'][number], team: p_match_rank, rank: number) {
  cell.teamName.text = `${team.leader}的队伍`;
  cell.teammateName.text = team.member.join('\n');
  cell.useTime.text = TimeUtil.toTime(team.consume);
  showRankedRow(rank, cell.rankIcon, cell.rankBg, cell.rankTxt);
}

/**
 * The same index reads `ranking` and `show_rank_reward`, so the two columns must run in step.
 */
function showRange(cell: Layout['matchRewardList']['cells'][number], row: match, index: number) {
  const [first, last] = row.ranking[index];
  // A range of 1 to 1 reads as a single rank, one of 4 to 10 as both ends joined.
  cell.rankName.text = first === last ? `第${first}名` : `第${first}-${last}名`;
  // Index 0 gets cup 1 and index 2 cup 3; later ranges share cup 3.
  cell.cup.skin = `Match/cup_${Math.min(index + 1, medals)}.png`;
  cell.itemList.show(row.show_rank_reward[index]);
}
