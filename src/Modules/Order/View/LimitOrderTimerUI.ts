/*
 * Counts down the seconds of a limited-time order and lists its kills, gains and bonuses. While
 * shown it listens for changes of the bonuses, and UpdateShowInfo draws all values at once. The
 * kind of order decides whether experience or coins are listed, after which the visible rows are
 * closed up and the background is fitted.
 */
import { bus } from '../../../Common';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { GrowSysManager, growth } from '../../GrowSys/GrowSysManager';
import { OrderManager, orders } from '../OrderManager';

const firstRow = 50;
const rowStep = 28;
const belowRows = 43;

/** The time that is left of a limited-time order, and what it has brought so far. Its screen shows and hides it. */
export class LimitOrderTimerUI extends ui.Order.LimitOrderTimerUIUI {
  private readonly seconds = new SecondsLeft(this.timer, left => {
    this.TxtTime.text = TimeUtil.toTime(left);
  });

  override onShow() {
    bus().on(GrowSysManager.EventExpAddChange, this, this.EventExpAddChange);
    bus().on(OrderManager.EventInspireChange, this, this.InspireChange);
    this.UpdateShowInfo();
  }

  /** The countdown goes on. */
  override onHide() {
    // Needs the same event, owner and method as in onShow, or the listener would stay.
    bus().off(GrowSysManager.EventExpAddChange, this, this.EventExpAddChange);
    bus().off(OrderManager.EventInspireChange, this, this.InspireChange);
  }

  /** Seconds. Without any, one that runs goes on. */
  StartTimer(leftTime: number) {
    if (leftTime > 0) this.seconds.start(leftTime);
  }

  stopTimer() {
    this.seconds.stop();
  }

  UpdateShowInfo() {
    const fought = orders().MonsterData?.pdOrder;
    // Without a running order the counts read 0, and the choice of rows stays as it was.
    this.TxtKillCount.text = fought?.nth ?? 0;
    this.TxtExp.text = GameStringUtil.GetMoneyFormatZh(fought ? orders().Totle_limitOrderExp : 0);
    this.TxtCoin.text = GameStringUtil.GetMoneyFormatZh(fought ? orders().Totle_limitOrderCoin : 0);
    // One order id stands for experience; any other order shows coins.
    if (fought) this.ChangeShowType(fought.id === OrderManager.LimitOrderID);
    this.EventExpAddChange();
    this.InspireChange();
  }

  ChangeShowType(isLimitExp: boolean) {
    this.TxtExp.visible = this.TxtExpAdd.visible = isLimitExp;
    this.TxtCoin.visible = !isLimitExp;
    // Must follow the change of visibility, because hidden rows take no place.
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
    // With experience five rows are shown, at 50, 78, 106, 134 and 162, and the background is 205
    // high. With coins there are four, and it is 177 high.
    const shown = rows.filter(row => row.visible);
    for (const [index, row] of shown.entries()) row.y = firstRow + rowStep * index;
    this.Bg.height = (shown.at(-1)?.y ?? 0) + belowRows;
  }

  EventExpAddChange() {
    this.TxtExpAdd.text = `${growth().GetCurCommonExp()[0]}%`;
  }

  InspireChange() {
    // The bonus is a fraction: 0.25 reads as 25%. Parts of a percent are cut off, and both attack
    // rows show the same number.
    const percent = Math.floor(orders().curOrderInspireAdd * 100);
    this.TxtCardAtkAdd.text = this.TxtClickAtkAdd.text = `${percent}%`;
  }
}
