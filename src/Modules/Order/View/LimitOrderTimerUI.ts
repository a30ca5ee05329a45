import { AddEventDispatch, getInstance, RemoveEventDispatch } from '../../../Common';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { GrowSysManager } from '../../GrowSys/GrowSysManager';
import { OrderManager } from '../OrderManager';

const firstRow = 50;
const rowStep = 28;
const belowRows = 43;

/** The time that is left of a limited-time order, and what it has brought so far. Its screen shows and hides it. */
export class LimitOrderTimerUI extends ui.Order.LimitOrderTimerUIUI {
  private leftTime = 0;

  override onShow() {
    AddEventDispatch(GrowSysManager.EventExpAddChange, this, this.EventExpAddChange);
    AddEventDispatch(OrderManager.EventInspireChange, this, this.InspireChange);
    this.UpdateShowInfo();
  }

  /** The countdown goes on. */
  override onHide() {
    RemoveEventDispatch(GrowSysManager.EventExpAddChange, this, this.EventExpAddChange);
    RemoveEventDispatch(OrderManager.EventInspireChange, this, this.InspireChange);
  }

  override onDispose() {
    this.stopTimer();
  }

  /** Seconds. A countdown that runs keeps its beat. */
  StartTimer(leftTime: number) {
    if (leftTime <= 0) return;
    if (this.leftTime <= 0) this.timer.every(1000, this, this.tick);
    this.leftTime = leftTime;
    this.TxtTime.text = TimeUtil.toTime(leftTime);
  }

  stopTimer() {
    this.leftTime = 0;
    this.TxtTime.text = '00:00';
    this.timer.stop(this, this.tick);
  }

  UpdateShowInfo() {
    const orders = getInstance(OrderManager);
    const fought = orders.MonsterData?.pdOrder;
    this.TxtKillCount.text = fought?.nth ?? 0;
    this.TxtExp.text = GameStringUtil.GetMoneyFormatZh(fought ? orders.Totle_limitOrderExp : 0);
    this.TxtCoin.text = GameStringUtil.GetMoneyFormatZh(fought ? orders.Totle_limitOrderCoin : 0);
    if (fought) this.ChangeShowType(fought.id === OrderManager.LimitOrderID);
    this.EventExpAddChange();
    this.InspireChange();
  }

  ChangeShowType(isLimitExp: boolean) {
    this.TxtExp.visible = this.TxtExpAdd.visible = isLimitExp;
    this.TxtCoin.visible = !isLimitExp;
    this.AdjustPoses();
  }

  AdjustPoses() {
    const rows = [
      this.TxtKillCount,
      this.TxtExp,
      this.TxtCoin,
      this.TxtExpAdd,
      this.TxtCardAtkAdd,
      this.TxtClickAtkAdd,
    ];
    const shown = rows.filter(row => row.visible);
    for (const [index, row] of shown.entries()) row.y = firstRow + rowStep * index;
    this.Bg.height = (shown.at(-1)?.y ?? 0) + belowRows;
  }

  EventExpAddChange() {
    this.TxtExpAdd.text = `${getInstance(GrowSysManager).GetCurCommonExp()[0]}%`;
  }

  InspireChange() {
    const percent = Math.floor(getInstance(OrderManager).curOrderInspireAdd * 100);
    this.TxtCardAtkAdd.text = this.TxtClickAtkAdd.text = `${percent}%`;
  }

  private tick() {
    if (this.leftTime > 1) this.StartTimer(this.leftTime - 1);
    else this.stopTimer();
  }
}
