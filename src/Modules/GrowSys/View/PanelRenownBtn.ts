import { bus } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { mainUi } from '../../MainUI/MainUiManager';
import { emblemOf } from '../../Title/titles';
import { growth } from '../GrowSysManager';

/** The player's rank, above the bar of the main task; it leads to the promotion. */
export class PanelRenownBtn extends ui.GrowSys.Panel_RenownBtnUI {
  constructor(x: number, y: number) {
    super();
    this.x = x;
    this.y = y;
    this.on('click', this, () => mainUi().OnClickIcon(icons.Icon_Renown));
    bus().on(CommonEnum.EventKey_UpdateRoleAttr, this, this.showRedPoint);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.showRedPoint);
    bus().on(CommonEnum.EventKey_renown, this, this.onShow);
    this.onShow();
  }

  override onShow() {
    this.showRank();
    this.showRedPoint();
  }

  private showRank() {
    const rank = growth().getRenownCfg(Global.role_base.prestige);
    this.t1.text = rank?.title ?? '';
    this.t2.text = rank?.stage ?? '';
    if (rank) loadPicture(this.emblem, emblemOf(rank));
  }

  private showRedPoint() {
    this.imgRedPoint.visible = growth().getRenownRed();
  }
}
