import type { Opening } from '../../../Core/View/Opening';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { GuideFightStep } from '../../Guide/enums';
import { guide } from '../../Guide/GuideManager';
import { fight } from '../CardFightManager';
import { AnimatorPool } from '../CommonUse/AnimatorPool';
import { FightFloatText } from '../CommonUse/FightFloatText';
import { EnumUIStepType } from '../enums';
import { NegotiationFightView } from '../NegotiationFight/NegotiationFightView';

/** The screen of a fight: it holds the view that plays it, and above that the layer of its effects. */
export class Panel_CardFight extends ui.CardFight.Panel_CardFightUI {
  /** It enters itself here once it has loaded, and ends with this screen. */
  FightView: NegotiationFightView | null = null;
  _nowViewStep = EnumUIStepType.None;
  private _animPool = new AnimatorPool();

  override onInit() {
    fight().cardFightUI = this;
  }

  override onShow() {
    // After a fight that was begun over an older one, the screen of the older one comes back into view.
    if (!fight().isFighting) return this.close();
    if (this.FightView) this.FightView.onShow();
    else this.ShowToView(NegotiationFightView);
    guide().onFightState(fight().mapData?.id, GuideFightStep.FightPanel);
  }

  override onHide() {
    this.FightView?.onHide();
  }

  override onDispose() {
    this._animPool.DestroyAll();
    if (fight().cardFightUI === this) fight().cardFightUI = null;
  }

  /** On a slow link a second stage can be entered before the first has begun. */
  restart() {
    this.onHide();
    this.onShow();
  }

  ShowToView<C extends ViewClass>(cls: C, ...opening: Opening<C, [isShowCover?: boolean]>) {
    views().addChildView(cls, this.ViewNode, ...opening);
  }

  ChangeToViewStep(step: EnumUIStepType) {
    this.FightView?.ChangeToViewStep(step);
    this._nowViewStep = step;
  }

  /** Plays all frames of an effect once, within `showTime` ms. */
  ShowKnifeFx(
    posX: number,
    posY: number,
    pivotX: number,
    pivotY: number,
    showTime: number,
    fxFrameCount: number,
    atlas: string,
    flag: string,
    scale = 1,
  ) {
    const item = this._animPool.GetAnimItem();
    item.PlayFx(atlas, flag, pivotX, pivotY, posX, posY, this.FxLayer, showTime / fxFrameCount, fxFrameCount, scale);
    return item;
  }

  /** It rises, and then goes back to its pool. */
  ShowTextFloat(txt: string, time: number, x: number, y: number, deltaY: number, font?: string) {
    const text = this.GetNewFloatTxt(txt, undefined, font);
    text.StartTween(x, y, x, y - deltaY, time);
    return text;
  }

  GetNewFloatTxt(txt: string, fontSize = 30, font = 'YellowOrange') {
    const text = this.FxLayer.addChild(FightFloatText.GetInstanceFromPool());
    return set(text, { font, fontSize, text: txt, visible: true });
  }
}
