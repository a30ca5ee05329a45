import { LayerManager } from '../../Core/Layer/LayerManager';
import type { Fn } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import { RuleTipView } from './View/RuleTipView';

/** The rules of a feature, as rich text. While some show, others are not taken. */
export class RuleTip {
  static ruleTipView: RuleTipView | null = null;
  static IsShowing = false;

  static {
    GameDataManager.Instance.managerList.push(RuleTip);
  }

  /** `closeHandler` runs when the player closes it. */
  static Show(htmlContent: string, closeHandler: Fn | null = null) {
    if (RuleTip.IsShowing) return;
    RuleTip.IsShowing = true;
    RuleTip.ruleTipView ??= new RuleTipView();
    LayerManager.UIMessage.addChild(RuleTip.ruleTipView);
    RuleTip.ruleTipView.setData(htmlContent, closeHandler);
  }

  static CleanData() {
    RuleTip.ruleTipView?.hide();
  }
}
