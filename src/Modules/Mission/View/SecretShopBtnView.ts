import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { CommonEnum } from '../../Common/CommonEnum';
import { shops } from '../../Dust/DustShopManager';
import { PanelSecretShop } from '../../Dust/View/PanelSecretShop';

/** The row of `Animation`. */
const halo = 207;

/** Leads to the secret shop while that is open. A screen adds it as a node of its own. */
export class SecretShopBtnView extends ui.MainUI.SecretShopBtnUI {
  constructor() {
    super();
    this.btn.on('click', this, () => views().popView(PanelSecretShop));
    bus().on(CommonEnum.EventKey_SecretShop, this, this.update);
    this.update();
    this.con.addChild(Animator.showEffectById(halo, true, null, false));
  }

  override onShow() {
    this.visible = true;
  }

  override onHide() {
    this.visible = false;
  }

  update() {
    this.visible = shops().secretShopOpen();
  }
}
