import { getInstance } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { globalRow } from '../Config/globalRow';
import type { m_live_login_toc, m_live_show_rank_toc } from '../Net/Proto';

/** The row of the table `global` that pairs each type of ranking with its gift. */
const rankedGifts = 241;

/** The weekly rankings of rooms by the gifts that they receive, one for each type of gift. */
export class WebCastRankManager extends BaseManager {
  giftTypeList: number[] = [];
  /** When this week's rankings end, in seconds. */
  rank_ovre = 0;
  /** In the ranking that came last; 0 for none. */
  myRank = 0;

  setGiftTypeList(toc: m_live_login_toc) {
    this.giftTypeList = toc.rank_types;
  }

  setRanking(toc: m_live_show_rank_toc) {
    this.rank_ovre = toc.rank_over;
    this.myRank = toc.rank_val;
  }

  /** The goods id of the gift that a ranking counts. */
  getGiftId(type: number): number | null {
    const pairs: [type: number, gift: number][] = globalRow(rankedGifts)?.global_any ?? [];
    return pairs.find(pair => pair[0] === type)?.[1] ?? null;
  }

  override CleanData() {
    this.giftTypeList = [];
    this.rank_ovre = this.myRank = 0;
  }
}

export const giftRankings = () => getInstance(WebCastRankManager);
