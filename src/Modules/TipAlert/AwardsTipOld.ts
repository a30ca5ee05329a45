import { LayerManager } from '../../Core/Layer/LayerManager';
import { loadPicture } from '../../Core/Loader/ImgLoader';
import type { Fn, Picture } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import type { p_awards } from '../Net/Proto';
import { CommonItem } from '../Package/View/CommonItem';
import { AwardTipOld } from './View/AwardTipOld';

/** Shows awards with money apart from items, and how the experience grows. */
export class AwardsTipOld {
  static AwardTipOld: AwardTipOld | null = null;
  static IsShowing = false;

  static {
    GameDataManager.Instance.managerList.push(AwardsTipOld);
  }

  /** Does nothing while other awards show. */
  static ShowPanel(awards: p_awards[], closeHandler: Fn | null = null) {
    if (AwardsTipOld.IsShowing) return;
    AwardsTipOld.IsShowing = true;
    if (!AwardsTipOld.AwardTipOld) {
      AwardsTipOld.AwardTipOld = new AwardTipOld();
      const background = AwardsTipOld.AwardTipOld.findChild<Picture>('Bg');
      loadPicture(background, 'res/Image/Common/commnd_52.png');
    }
    LayerManager.UIMessage.addChild(AwardsTipOld.AwardTipOld);
    AwardsTipOld.AwardTipOld.ShowPanel(awards, closeHandler);
  }

  /** `items` is a list of awards as tables have them or, without `array`, a single one. */
  static ShowAward(items: number[][] | number[], array = true) {
    const awards = CommonItem.getAwards((array ? items : [items]) as number[][]);
    if (awards.length) AwardsTipOld.ShowPanel(awards);
  }

  static CleanData() {
    AwardsTipOld.AwardTipOld?.hide();
  }
}
