/*
 * Shows awards under a picture of the player's current fashion. The list is a child AwardsView
 * that onShow asks for and that arrives through the OnLoadView event, where it is placed, kept and
 * filled. Closing it closes this view too.
 */
import { bus } from '../../../Common';
import { eventKeys } from '../../../Common/Event/eventKeys';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { BaseView } from '../../../Core/View/BaseView';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { growth } from '../../GrowSys/GrowSysManager';
import type { p_awards } from '../../Net/Proto';
import { AwardsView } from '../../TipAlert/View/AwardsView';

/** Awards, with the player's fashion above them. */
export class ComicAwardView extends ui.Comic.ComicAwardViewUI {
  private awards: p_awards[] = [];
  private awardsView: AwardsView | null = null;

  override onInit(awards: p_awards[]) {
    this.awards = awards;
    bus().on(eventKeys.OnLoadView, this, this.onLoadView);
  }

  override onShow() {
    loadPicture(this.img_fashion, growth().getFashion()?.res ?? null);
    if (this.awardsView) this.showAwards(this.awardsView);
    else views().addChildView(AwardsView, this);
  }

  override onDispose() {
    views().releaseView(this.awardsView);
  }

  private onLoadView(_cls: Function, view: BaseView) {
    // The bus is shared, so an AwardsView that belongs to another parent must be passed over.
    if (!(view instanceof AwardsView) || view.parent !== this) return;
    this.awardsView = view;
    view.y = 350;
    // The child has moved down by 350, so its mask and hint go up by as much: a mask at 0 goes to
    // -350 and still lies at 0 on this view.
    for (const node of [view.imgBlackMask, view.hint]) node.y -= view.y;
    // Unseen, it still takes the tap that closes both.
    view.imgBlackMask.alpha = 0;
    this.showAwards(view);
  }

  private showAwards(view: AwardsView) {
    view.ShowPanel(this.awards, () => this.close());
  }
}
