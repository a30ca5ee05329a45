import { views } from '../../../Core/View/UIManager';
import { call, type Fn, pointer } from '../../../engine';
import * as ui from '../../../ui';
import { cards } from '../../Card/CardManager';
import { EnumSoundType } from '../../Common/enums';
import type { p_awards } from '../../Net/Proto';
import { bag } from '../../Package/PackageManager';
import { BatchUseView } from '../../Package/View/BatchUseView';
import { CommonItem } from '../../Package/View/CommonItem';
import { sounds } from '../../Sound/SoundManager';
import { AwardsTip } from '../AwardsTip';
import { showsAwards } from './showsAwards';

const dice = 1080510;

export class AwardsView extends showsAwards(ui.TipAlert.AwardsTipUI, () => new CommonItem(true)) {
  onCloseHandler: Fn | null = null;
  /** Goods that are received without being shown. */
  filterList = [dice];

  constructor() {
    super();
    this.closeBy(this.ClosePanel);
  }

  ShowPanel(awards: p_awards[], closeHandler: Fn | null = null) {
    this.onCloseHandler = closeHandler;
    this.visible = this.imgBlackMask.visible = true;
    this.oldCardTip.visible = AwardsTip.showOldCardTip;
    this.SetAwardData(awards.filter(({ id }) => !this.filterList.includes(id)));
    this.startEffects();
    sounds().PlaySound(EnumSoundType.AwardsShow);
  }

  ClosePanel() {
    // The next awards may show at once.
    pointer.endTap();
    this.hide();
    call(this.onCloseHandler);
    AwardsTip.showNext();
    if (AwardsTip.IsShowing) return;
    this.offerNextBatch();
    cards().showAwardedRoles();
  }

  hide() {
    this.visible = false;
    AwardsTip.IsShowing = AwardsTip.showOldCardTip = false;
    this.endEffects();
  }

  /** After ten uses of an item, the player may go on with what is left. */
  private offerNextBatch() {
    const left = bag().lastBatchUseDate;
    bag().lastBatchUseDate = null;
    if (left) views().showMessageUI(BatchUseView, [[...left]]);
  }
}
