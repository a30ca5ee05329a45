import { getInstance } from '../../../Common';
import type { List } from '../../../engine';
import type { m_rank_list_toc, p_rank_row } from '../../Net/Proto';
import { RankModel } from '../RankModel';

type RankList = Pick<List<p_rank_row>, 'array' | 'height' | 'spaceY' | 'scrollTo' | 'vScrollBar'>;

/** The next page is asked for when fewer rows are left than fill the list this many times. */
const readAhead = 1.1;

/** Lets the list of a ranking grow page by page while the player scrolls. */
export class RankPages {
  /** How many have come. */
  count = 0;
  private total = 0;
  /** The farthest that the list has been scrolled. */
  private farthest = 0;

  constructor(
    private readonly list: RankList,
    private readonly rankId: () => number,
  ) {
    list.vScrollBar.changeHandler = position => this.onScroll(position);
  }

  clear() {
    this.count = this.total = this.farthest = 0;
    this.list.vScrollBar.stopScroll();
    this.list.array = [];
  }

  rewind() {
    this.farthest = 0;
    this.list.scrollTo(0);
  }

  askNext() {
    getInstance(RankModel).rankListTos(this.rankId(), this.count + 1);
  }

  /** Says whether it was the next page; one that was asked for twice is taken once. */
  take({ total, page_num, rows }: m_rank_list_toc) {
    this.total = total;
    if (page_num !== this.count + 1) return false;
    this.count = page_num;
    this.list.array = [...this.list.array, ...rows];
    return true;
  }

  private onScroll(position: number) {
    const { array: rows, height, spaceY, vScrollBar } = this.list;
    if (position <= this.farthest || rows.length >= this.total) return;
    this.farthest = position;
    if (vScrollBar.max + height + spaceY - position < readAhead * height) this.askNext();
  }
}
