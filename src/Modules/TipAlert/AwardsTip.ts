import { LayerManager } from '../../Core/Layer/LayerManager';
import { loadPicture } from '../../Core/Loader/ImgLoader';
import type { Fn } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import { cards } from '../Card/CardManager';
import type { p_awards } from '../Net/Proto';
import { bag } from '../Package/PackageManager';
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

  /** Shows awards at once, over whatever is there; while others show, they wait. */
  static ShowPanel(awards: p_awards[], closeHandler: Fn | null = null) {
    if (AwardsTip.IsShowing) AwardsTip.waiting.push([awards, closeHandler]);
    else AwardsTip.show(awards, closeHandler);
  }

  private static show(awards: p_awards[], closeHandler: Fn | null) {
    AwardsTip.IsShowing = true;
    if (!AwardsTip.awardsView) {
      AwardsTip.awardsView = new AwardsView();
      const title = AwardsTip.awardsView.textTitle;
      loadPicture(title, title.skin);
    }
    const exchanges = cards().exchanges.length;
    const received = cards().asReceived(awards);
    AwardsTip.showOldCardTip ||= cards().exchanges.length < exchanges;
    LayerManager.UIMessage.addChild(AwardsTip.awardsView);
    AwardsTip.awardsView.ShowPanel(received, closeHandler);
  }

  /** `items` is a list of awards as tables have them or, without `array`, a single one. */
  static ShowAward(items: number[][] | number[], array = true) {
    const awards = CommonItem.getAwards((array ? items : [items]) as number[][]);
    if (awards.length) AwardsTip.ShowPanel(awards);
  }

  /** The player follows a link. Awards that wait still show, but no offer to use more items. */
  static leave() {
    if (!AwardsTip.IsShowing) return;
    bag().lastBatchUseDate = null;
    AwardsTip.awardsView?.ClosePanel();
  }

  static showNext() {
    const next = !AwardsTip.IsShowing && AwardsTip.waiting.shift();
    if (next) AwardsTip.show(...next);
  }

  static CleanData() {
    AwardsTip.waiting = [];
    AwardsTip.awardsView?.hide();
  }
}
