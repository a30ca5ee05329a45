import { LayerManager } from '../../Core/Layer/LayerManager';
import { loadPicture } from '../../Core/Loader/ImgLoader';
import type { Fn } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import type { p_awards } from '../Net/Proto';
import { CommonItem } from '../Package/View/CommonItem';
import { AwardsView } from './View/AwardsView';

/** Shows what the player has just received. */
export class AwardsTip {
  static awardsView: AwardsView | null = null;
  static IsShowing = false;
  /** For the next show: says that cards which the player has already were turned into items. */
  static showOldCardTip = false;
  /** What shows as soon as the pop-up has closed. */
  private static waiting: [awards: p_awards[], closeHandler: Fn | null][] = [];

  static {
    GameDataManager.Instance.managerList.push(AwardsTip);
  }

  /** Does nothing while other awards show. */
  static ShowPanel(awards: p_awards[], closeHandler: Fn | null = null) {
    if (AwardsTip.IsShowing) return;
    AwardsTip.IsShowing = true;
    if (!AwardsTip.awardsView) {
      AwardsTip.awardsView = new AwardsView();
      const title = AwardsTip.awardsView.textTitle;
      loadPicture(title, title.skin);
    }
    LayerManager.UIMessage.addChild(AwardsTip.awardsView);
    AwardsTip.awardsView.ShowPanel(awards, closeHandler);
  }

  /** For callers that go on when it closes: while other awards show, these wait. */
  static ShowWhenFree(awards: p_awards[], closeHandler: Fn | null = null) {
    AwardsTip.waiting.push([awards, closeHandler]);
    AwardsTip.showNext();
  }

  /** `items` is a list of awards as tables have them or, without `array`, a single one. */
  static ShowAward(items: number[][] | number[], array = true) {
    const awards = CommonItem.getAwards((array ? items : [items]) as number[][]);
    if (awards.length) AwardsTip.ShowPanel(awards);
  }

  static showNext() {
    const next = !AwardsTip.IsShowing && AwardsTip.waiting.shift();
    if (next) AwardsTip.ShowPanel(...next);
  }

  static CleanData() {
    AwardsTip.waiting = [];
    AwardsTip.awardsView?.hide();
  }
}
