import { bus } from '../../../Common';
import { popIn } from '../../../Core/View/motion';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import type { live_dress } from '../../Config/Tables';
import type { m_live_dress_active_toc } from '../../Net/Proto';
import { costOf, starsOf } from '../dresses';
import { DressAction } from '../enums';
import { wardrobe } from '../PrimpManager';
import { type DressForm, PanelPrimpActivateView, PanelPrimpStarUpView } from './forms';
import { sparkle } from './pieces';

/** A dress in the shop window, to activate or to give a star. */
export class PanelPrimpPopView extends ui.WebCastPrimp.Panel_PrimpPopViewUI {
  curSkin: live_dress;
  private form: DressForm;
  /** Absent while the player doesn't have the dress. */
  private shownStar?: number;

  override onInit(action: DressAction, dress: live_dress) {
    this.curSkin = dress;
    this.nameTxt.text = dress.name;
    this.shownStar = this.star;
    this.showForm(action);
    this.turning.play(0, true);
    this.btnReturn.on('click', this, this.close, [true]);
    bus().on(CommonEnum.EventKey_updatePrimp, this, this.updateView2);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateView2);
    bus().on(CommonEnum.EventKey_ActivePrimp, this, this.activePrimp);
  }

  private get star() {
    return wardrobe().getPrimpData(this.curSkin.id)?.star;
  }

  private showForm(action: DressAction, wasActivatedHere = false) {
    const isStarUp = action === DressAction.starUp;
    this.box1.visible = !isStarUp;
    this.box2.visible = isStarUp;
    this.form = isStarUp
      ? new PanelPrimpStarUpView(this.box2, this.curSkin, wasActivatedHere)
      : new PanelPrimpActivateView(this.box1, this.curSkin);
    this.form.onShow();
  }

  private updateView2() {
    this.form.onShow();
    if (this.star === this.shownStar) return;
    this.shownStar = this.star;
    popIn(this.box2.findChild('img_bg'), 0);
    sparkle(this.glitter, EnumSoundType.StarPromote);
  }

  /** It stays for the first star, if the bag holds enough. The late answer for another dress changes nothing. */
  private activePrimp({ dress_data }: m_live_dress_active_toc) {
    if (dress_data?.id !== this.curSkin.id) return;
    if (costOf(starsOf(this.curSkin).next)?.isCovered) this.showForm(DressAction.starUp, true);
    else this.close();
  }
}
