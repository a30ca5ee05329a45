import { bus } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { GrowSysManager, growth } from '../../GrowSys/GrowSysManager';
import { Popview_ExpAddUse } from '../../Package/View/Popview_ExpAddUse';
import { CommonEnum } from '../CommonEnum';
import { EnumEffectID } from '../EnumEffectID';
import { Global } from '../Global';
import { wholePercent } from '../texts/wholePercent';

/** Shows how much more experience the player gets, and leads to the drinks for it. Its screen calls `Init`. */
export class ExpAddition extends ui.Common.ExpAdditionUI {
  private _addExp = 0;
  /** The server time at which the drink wears off. */
  private drinkEnds = 0;

  Init() {
    this.ClickArea.on('click', this, this.OnClick);
    for (const event of [
      GrowSysManager.EventExpAddChange,
      CommonEnum.EventKey_VipUpdate,
      CommonEnum.EventKey_RoleLevUp,
    ]) {
      bus().on(event, this, this.EventExpAddChangeCB);
    }
  }

  Destroy() {
    this.destroy();
  }

  set Bg(path: string) {
    loadPicture(this.ImgBg, path);
  }

  OnClick() {
    views().popView(Popview_ExpAddUse);
  }

  EventExpAddChangeCB() {
    const effect = growth().GetEffectMulRateWithID(EnumEffectID.ExpAddPercent);
    const [drink, duration, start] = growth().GetCurCommonExp();
    const world = growth().GetWorldLvExpAdd(Global.level);
    this._addExp = effect + world + Math.max(0, drink) * 0.01;
    this.visible = this._addExp > 0;
    this.TxtExp.text = `+${wholePercent(effect) + Math.floor(Math.max(0, drink)) + wholePercent(world)}%`;
    this.drinkEnds = start + duration;
    if (drink > 0) this.timer.every(1000, this, this.PerSecondTimer);
    else this.timer.stop(this, this.PerSecondTimer);
  }

  PerSecondTimer() {
    if (Global.GetServerTime() >= this.drinkEnds) this.EventExpAddChangeCB();
  }
}
