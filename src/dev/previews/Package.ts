import { getInstance } from '../../Common';
import { PackageManager } from '../../Modules/Package/PackageManager';
import { ItemTip } from '../../Modules/Package/View/ItemTip';
import { previews } from '../preview';

const redEnvelope = 121;
const firstChargePack = 1080115;

export default previews({
  tip: () => ItemTip.showTip(firstChargePack),
  tipWithSources: () => ItemTip.showTip(redEnvelope),
  sources: () => getInstance(PackageManager).ShowGoodsFromTip(redEnvelope),
});
