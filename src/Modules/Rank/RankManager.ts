import { eventKey, getInstance, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { activities } from '../Activity/ActivityManager';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { commonValue } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { RankActivity } from '../Config/Tables';
import { PageLotteryServerHistory } from '../Lottery/View/PageLotteryServerHistory';
import { PanelLotteryRankView } from '../Lottery/View/PanelLotteryRankView';
import { mainUi } from '../MainUI/MainUiManager';
import type { m_rank_list_toc } from '../Net/Proto';
import { RankId, RankState, worshipLevelRow } from './enums';
import { PanelRank } from './View/PanelRank';
import { RankPop } from './View/RankPop';

export const rankRow = (rankId: number) => rowsOf('rank').find(({ id }) => id === rankId);

/** Hands the pages of rankings to whoever shows them, and knows where the player has worshipped. */
export class RankManager extends BaseManager {
  static readonly EventGetWorshipAwards = eventKey<[rankId: number]>('RankManager.EventGetWorshipAwards');

  /** The rankings that have a tab, in its order. */
  readonly cfgRankList = rowsOf('rank')
    .filter(({ open }) => open === 1)
    .sort((a, b) => a.order - b.order);
  worshipInfo: number[] = [];
  /** The worships that wait for their reply, oldest first: it names no ranking. */
  worshipIds: number[] = [];

  // Rankings

  /** One reply may reach several screens. The two of this feature get every one, and choose for themselves. */
  OnRankInfoToc(toc: m_rank_list_toc) {
    const { rank_id } = toc;
    for (const view of [PanelRank.Instance, RankPop.Instance]) if (view?.IsActive()) view.SetRankListData(toc);
    if (rank_id === RankId.Lottery) PanelLotteryRankView.Instance?.SetRankListData(toc);
    if (rank_id === RankId.LotteryGains || rank_id === RankId.LotteryLosses) {
      PageLotteryServerHistory.Instance?.SetRankListData(toc);
    }
    if (rank_id === RankId.Collection) activities().SetServerCollectRank(toc);
  }

  index2rankId(index = 0): number {
    return this.cfgRankList[index].id;
  }

  /** Null for a ranking without a tab. */
  rankId2index(rankId: number): number | null {
    const index = this.cfgRankList.findIndex(({ id }) => id === rankId);
    return index < 0 ? null : index;
  }

  // Worship

  SetWorshipInfo(list: number[] | null) {
    this.worshipInfo = list ?? [];
    if (PanelRank.Instance?.IsActive()) PanelRank.Instance.showWorship();
    mainUi().CheckShowRedPoint(icons.Icon_Rank);
  }

  OnGetWorshipResult(rankId: number, list: number[] | null) {
    this.SetWorshipInfo(list);
    tell(RankManager.EventGetWorshipAwards, [rankId]);
  }

  hasWorship(rankId: number) {
    return this.worshipInfo.includes(rankId);
  }

  isWorshipOpen() {
    return Global.role_base.level >= Number(commonValue(worshipLevelRow));
  }

  /** Whether a ranking has worship at all, at the player's level. */
  offersWorship(rankId: number) {
    return this.isWorshipOpen() && (rankRow(rankId)?.worship ?? 0) > 0;
  }

  checkRedPointByRankId(rankId: number) {
    return this.offersWorship(rankId) && !this.hasWorship(rankId);
  }

  hasCanWorshipRank() {
    return rowsOf('rank').some(({ id }) => this.checkRedPointByRankId(id));
  }

  showRedPoint() {
    return this.hasCanWorshipRank();
  }

  // Races. The protocol has no word for them yet, so none ever starts.

  /** The first row of each race. */
  getRankActTab(): RankActivity[] {
    const rows = rowsOf('RankActivity');
    return rows.filter(row => row === rows.find(({ rankId }) => rankId === row.rankId));
  }

  static openState(_race: RankActivity): RankState {
    return RankState.unStart;
  }

  showRankActivityRedPoint() {
    return false;
  }

  override CleanData() {
    this.worshipInfo = [];
    this.worshipIds = [];
  }
}

export const rankings = () => getInstance(RankManager);
