/** Slips between features that the compiler must refuse. Never run: `npm run check` fails when one gets through. */
import { BaseModel } from '../../src/Manager/BaseModel';
import { ConfigManager } from '../../src/Modules/Config/ConfigManager';
import { type m_bag_get_bag_info_toc, ProtoId } from '../../src/Modules/Net/Proto';

export class SlipsModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_bag_get_bag_info_toc, this.onBag);
    // @ts-expect-error a field that the reply lacks
    this.AddTocHandle(ProtoId.m_bag_get_bag_info_toc, toc => toc.goodsList);
    // @ts-expect-error the id of the request
    this.AddTocHandle(ProtoId.m_bag_get_bag_info_tos, this.onBag);
    // @ts-expect-error the handler of another reply
    this.AddTocHandle(ProtoId.m_client_login_toc, this.onBag);
  }

  private onBag(_toc: m_bag_get_bag_info_toc) {}
}

// @ts-expect-error the table may be missing
ConfigManager.Instance.GetConfigSync('goods').length;
