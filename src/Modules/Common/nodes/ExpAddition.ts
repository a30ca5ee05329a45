import { EventDispatcher, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { UIManager } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { GrowSysManager } from '../../GrowSys/GrowSysManager';
import { Popview_ExpAddUse } from '../../Package/View/Popview_ExpAddUse';
import { CommonEnum } from '../CommonEnum';
import { EnumEffectID } from '../EnumEffectID';
import { Global } from '../Global';
import { wholePercent } from '../texts/wholePercent';

/** Shows how much more experience the player gets, and leads to the drinks for it. Its screen calls `Init`. */
export class ExpAddition extends ui.Common.ExpAdditionUI {
  private _addExp = 0;
  /** Seconds until the drink wears off. */
  private _addExpLeftTime = 0;
  private _hasInTimer = false;

  Init() {
    this.ClickArea.on('click', this, this.OnClick);
    for (const event of [
      GrowSysManager.EventExpAddChange,
      CommonEnum.EventKey_VipUpdate,
      CommonEnum.EventKey_RoleLevUp,
    ]) {
      getInstance(EventDispatcher).on(event, this, this.EventExpAddChangeCB);
    }
  }

  Destroy() {
    this.destroy();
  }

  set Bg(path: string) {
    loadPicture(this.ImgBg, path);
  }

  OnClick() {
    getInstance(UIManager).popView(Popview_ExpAddUse);
  }

  EventExpAddChangeCB() {
    const growth = getInstance(GrowSysManager);
    const effect = growth.GetEffectMulRateWithID(EnumEffectID.ExpAddPercent);
    const [drink, duration, start] = growth.GetCurCommonExp() ?? [0, 0, 0];
    const world = growth.GetWorldLvExpAdd(Global.level);
    this._addExp = effect + world + Math.max(0, drink) * 0.01;
    this.visible = this._addExp > 0;
    this.TxtExp.text = `+${wholePercent(effect) + Math.floor(Math.max(0, drink)) + wholePercent(world)}%`;
    this.countDown(drink > 0 ? duration - (Global.GetServerTime() - start) : 0);
  }

  PerSecondTimer() {
    this._addExpLeftTime--;
    if (this._addExpLeftTime <= 0) this.EventExpAddChangeCB();
  }

  private countDown(seconds: number) {
    this._addExpLeftTime = seconds;
    const isRunning = seconds > 0;
    if (isRunning && !this._hasInTimer) this.timer.every(1000, this, this.PerSecondTimer);
    if (!isRunning) this.timer.stop(this, this.PerSecondTimer);
    this._hasInTimer = isRunning;
  }
}
