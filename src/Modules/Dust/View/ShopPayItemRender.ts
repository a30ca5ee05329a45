import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, clock, type Label, pointer } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { Global } from '../../Common/Global';
import { UIUtil } from '../../Common/nodes/UIUtil';
import type { pay } from '../../Config/Tables';
import { sdk } from '../../GameSDK/SDKManager';
import { payments } from '../../Pay/PayManager';
import { shops } from '../DustShopManager';

/** In ms, between two taps that count. */
const pause = 1000;

export const hostTakesMoney = () => Global.IsWeiXin || payments().hasShell;

/** A pack of diamonds for real money. */
export class ShopPayItemRender extends BaseItemRender {
  private readonly nodes = UIUtil.get(this.nodeItem, false);
  private readonly description = this.nodes.get<Label>('labDesc');
  private pack: pay | null = null;
  private lastClick = Number.NEGATIVE_INFINITY;

  constructor(cell: Box) {
    super(cell);
    cell.on('click', this, this.onClick);
  }

  SetData(pack: pay) {
    const { nodes } = this;
    this.pack = pack;
    nodes.get<Label>('labName').text = pack.name;
    nodes.get<Label>('btnLab').text = pack.priceTag;
    nodes.get('btnPay').gray = !hostTakesMoney();
    this.description.text = payments().PayedInfoDic.contain(pack.id) ? pack.description : pack.firstDesc;
    loadPicture(nodes.get('img'), pack.picture);
    loadPicture(nodes.get('imgIcon'), pack.icon);
  }

  private onClick() {
    const { pack } = this;
    if (!pack || pointer.isBlind || clock.now - this.lastClick < pause) return;
    this.lastClick = clock.now;
    if (Global.IsWeiXin) {
      payments().PayInfo = pack;
      shops().view?.ShowCover(true);
      sdk().RequestPayment(String(pack.rmb));
    } else payments().SDKPay(pack, this.description.text);
  }
}
