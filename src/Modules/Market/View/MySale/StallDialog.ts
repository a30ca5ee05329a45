import { springUp } from '../../../../Core/View/motion';
import { views } from '../../../../Core/View/UIManager';
import type { Box, Label, Sprite } from '../../../../engine';
import { PopviewGotNoWearTip } from '../../../Equipment/View/PopviewGotNoWearTip';
import type { BaseItemVo } from '../../../Package/BaseItemVo';
import { EquipItemVo } from '../../../Package/EquipItemVo';
import { EnumTipBtnType } from '../../../Package/enums';
import { CommonItem } from '../../../Package/View/CommonItem';
import { vips } from '../../../Vip/VipManager';
import { showItem } from '../listings';

/** What the dialogs for listing and taking down share: an item, the tax, and a box that is shown and hidden. */
export class StallDialog {
  private goods: BaseItemVo | null = null;
  private readonly item = new CommonItem(false);

  constructor(
    private readonly box: Box,
    holder: string,
  ) {
    this.node(holder).addChild(this.item);
    this.item.on('click', this, this.onClickItem);
  }

  get isOpen() {
    return this.box.visible;
  }

  open(goods: BaseItemVo, count: number) {
    this.goods = goods;
    this.box.visible = true;
    springUp(this.box);
    showItem(this.item, goods, count);
    this.updateTaxDiscount();
  }

  close() {
    this.box.visible = false;
  }

  node<T extends Sprite = Label>(path: string): T {
    return this.box.findChild(`frame/${path}`);
  }

  /** By the names of the buttons. */
  onTaps(actions: Record<string, () => void>) {
    for (const [button, action] of Object.entries(actions)) this.node(button).on('click', this, action);
  }

  private updateTaxDiscount() {
    const vip = vips();
    vip.SetSelfVipImg(this.node('imgVipLevelIcon'));
    this.node('vipTxt1').text = `V${vip.NowVipLevel}`;
    this.node('labTaxDiscount1').text = `${vip.GetTax()}%`;
  }

  /** The tip of a piece, without the button to sell it. While it lies on the stall, it can't be used either. */
  private onClickItem() {
    const piece = this.goods;
    if (!(piece instanceof EquipItemVo)) return;
    const { Sell, Wear, Recycle, Compose } = EnumTipBtnType;
    const excluded = piece.equipId ? [Sell] : [Sell, Wear, Recycle, Compose];
    views().showMessageUI(PopviewGotNoWearTip, [piece.equipId, piece.id, excluded]);
  }
}
