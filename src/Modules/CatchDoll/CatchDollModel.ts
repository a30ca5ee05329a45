/*
 * Sends the claw machine's requests and passes the replies on to the object behind claw(), which
 * holds the state. A refused catch is told as an event instead, so that whoever waits for the
 * result can stop. Award requests also share a queue of tiers there, because a reply is matched to
 * its request by order alone.
 */
import { tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actOnSight, send } from '../Net/send';
import { CatchDollManager, claw } from './CatchDollManager';
import { allTries } from './rules';

/** Speaks to the server about the claw machine. */
export class CatchDollModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_beauty_doll_info_toc, this.infoToc);
    this.AddTocHandle(ProtoId.m_beauty_doll_get_toc, this.getToc);
    this.AddTocHandle(ProtoId.m_beauty_doll_gift_toc, this.giftToc);
    this.onSuccess(ProtoId.m_beauty_doll_buy_time_toc, this.buyTimesToc);
  }

  getInfo() {
    send(new proto.m_beauty_doll_info_tos());
  }

  catch(smId: number) {
    return act(new proto.m_beauty_doll_get_tos(), { beauty_id: smId, times: 1 });
  }

  catchAll(smId: number) {
    return act(new proto.m_beauty_doll_get_tos(), { beauty_id: smId, times: allTries });
  }

  /**
   * The tier is queued before the request goes out, and one still in the queue isn't asked for
   * twice.
   */
  getAwards(smId: number, tier: number) {
    const { askedTiers } = claw();
    if (askedTiers.includes(tier)) return;
    askedTiers.push(tier);
    send(new proto.m_beauty_doll_gift_tos(), { beauty_id: smId, id: tier });
  }

  buyTimes() {
    return actOnSight(new proto.m_beauty_doll_buy_time_tos());
  }

  private infoToc(toc: proto.m_beauty_doll_info_toc) {
    claw().onGetInfo(toc);
  }

  private getToc(toc: proto.m_beauty_doll_get_toc) {
    if (toc.succ) claw().onGetCatchResult(toc);
    else tell(CatchDollManager.EventCatchRefused);
  }

  private giftToc(toc: proto.m_beauty_doll_gift_toc) {
    // Taken off even if the server refused; otherwise later replies would be credited to the wrong
    // tier. With 1 and 2 queued, the first reply belongs to 1.
    const tier = claw().askedTiers.shift();
    if (toc.succ) claw().onGetAwards(toc, tier ?? 0);
  }

  private buyTimesToc(toc: proto.m_beauty_doll_buy_time_toc) {
    claw().onBuyTimes(toc);
  }
}
