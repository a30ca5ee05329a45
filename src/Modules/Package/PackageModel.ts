import { BaseModel } from '../../Manager/BaseModel';
import { envelopes } from '../GuildRedEnvelope/GuildRedEnvelopeManager';
import {
  type m_bag_get_bag_info_toc,
  m_bag_get_bag_info_tos,
  type m_bag_update_notice_toc,
  type m_item_use_toc,
  m_item_use_tos,
  ProtoId,
} from '../Net/Proto';
import { actInTurn, actOnSight, send } from '../Net/send';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { bag } from './PackageManager';

const isRedEnvelope = (typeId = 0) => [121, 122, 123].includes(typeId);

/** Speaks to the server about the bag. */
export class PackageModel extends BaseModel {
  override InitTocHandle() {
    this.onSuccess(ProtoId.m_bag_get_bag_info_toc, this.getBagInfoToc);
    this.AddTocHandle(ProtoId.m_bag_update_notice_toc, this.UpdtBagInfoToc);
    this.AddTocHandle(ProtoId.m_item_use_toc, this.ItemUseToc);
  }

  getBagInfoTos() {
    send(new m_bag_get_bag_info_tos());
  }

  /** `goodsId` names the stack. Says whether it will be used. */
  UseItemTos(goodsId: number, num: number, args: string[] = []): boolean {
    const typeId = bag().GetPackGoodsByInstId(goodsId)?.id;
    const request = { goods_id: goodsId, use_num: num, use_args: args };
    // An envelope is given away; other goods may be used in quick succession.
    const actNow = isRedEnvelope(typeId) ? actOnSight : actInTurn;
    if (!actNow(new m_item_use_tos(), request)) return false;
    bag().itemsInUse.push(typeId);
    return true;
  }

  private getBagInfoToc(toc: m_bag_get_bag_info_toc) {
    bag().BagInfoToc(toc.goods_list);
  }

  private UpdtBagInfoToc(toc: m_bag_update_notice_toc) {
    if (toc.goods_list) bag().UpdtPackItems(toc.goods_list);
  }

  private ItemUseToc(toc: m_item_use_toc) {
    const typeId = bag().itemsInUse.shift();
    // The offer to use ten more follows the awards. If there are none, it mustn't follow those of something else.
    if (!toc.awards?.length) bag().lastBatchUseDate = null;
    if (!toc.succ) return;
    if (toc.awards?.length) AwardsTip.ShowPanel(toc.awards);
    if (isRedEnvelope(typeId)) envelopes().sendRedMsgToGuild();
  }
}
