/*
 * Sends the requests for ranking pages and worship, and passes the replies to the ranking manager.
 * Worship and onWorship share the manager's queue `worshipIds`, which tells them which ranking a
 * reply is for.
 */
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { send } from '../Net/send';
import { rankings } from './RankManager';

/** Speaks to the server about rankings and worship. */
export class RankModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_rank_list_toc, this.onList);
    this.AddTocHandle(ProtoId.m_rank_worship_info_toc, this.onWorshipInfo);
    this.AddTocHandle(ProtoId.m_rank_worship_worship_toc, this.onWorship);
  }

  /** Pages count from 1. */
  rankListTos(rankId: number, pageNum: number) {
    send(new proto.m_rank_list_tos(), { rank_id: rankId, page_num: pageNum });
  }

  GetWorshipInfoTos() {
    send(new proto.m_rank_worship_info_tos());
  }

  Worship(rankId: number) {
    rankings().worshipIds.push(rankId);
    send(new proto.m_rank_worship_worship_tos(), { id: rankId });
  }

  private onList(toc: proto.m_rank_list_toc) {
    rankings().OnRankInfoToc(toc);
  }

  private onWorshipInfo({ list }: proto.m_rank_worship_info_toc) {
    rankings().SetWorshipInfo(list);
  }

  private onWorship({ succ, list }: proto.m_rank_worship_worship_toc) {
    // Taken off even when the worship failed, or later replies would be matched wrongly: with [3,
    // 5] waiting, a failure removes 3 and the next reply belongs to 5.
    const rankId = rankings().worshipIds.shift();
    if (succ) rankings().OnGetWorshipResult(rankId ?? 0, list);
  }
}
