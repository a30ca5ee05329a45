/** Slips between features that the compiler must refuse. Never run: `npm run check` fails when one gets through. */
import { callFeature, findClass, findInstance } from '../../src/Common';
import { BaseModel } from '../../src/Manager/BaseModel';
import { ConfigManager } from '../../src/Modules/Config/ConfigManager';
import { type m_bag_get_bag_info_toc, ProtoId } from '../../src/Modules/Net/Proto';
import * as table from '../../src/Project/joins';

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

export const requests: table.Call[] = [
  ['PackageModel', 'getBagInfoTos'],
  // @ts-expect-error spelt otherwise in the model
  ['PackageModel', 'GetBagInfoTos'],
  // @ts-expect-error neither built nor awaited
  ['PakageModel', 'getBagInfoTos'],
];
table.callFeature('MissionManager', 'ShowRedPoint');
// @ts-expect-error spelt otherwise in the manager
table.callFeature('MissionManager', 'showRedPoint');
// @ts-expect-error a field, which can't be called
table.callFeature('PlayerManager', 'isShowPoping');
// @ts-expect-error a screen has no one instance
table.callFeature('PanelSettingView', 'close');

// Outside the tables, what is built is imported.
// @ts-expect-error
callFeature('MissionManager', 'ShowRedPoint');
// @ts-expect-error
findInstance('MissionManager');
// @ts-expect-error
findClass('PanelSettingView');
