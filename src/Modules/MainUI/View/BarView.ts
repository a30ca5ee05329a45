import { getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { TimerManager } from '../../../Manager/TimerManager';
import * as ui from '../../../ui';
import { UIUtil } from '../../Common/nodes/UIUtil';
import { commonValue } from '../../Config/commonValue';
import { rowsOf } from '../../Config/rowsOf';
import { BarItem } from './BarItem';
import { BarPItem } from './BarPItem';

/** How far a finger must move to turn the page. */
const swipe = 30;

/** Banners that lead to features, and turn by themselves. Behind the last one stands the first again. */
export class BarView extends ui.MainUI.BarViewUI {
  static ins: BarView | null = null;

  declare list: ListOf<BarItem>;
  declare plist: ListOf<BarPItem>;

  /** Seconds for which a banner shows. */
  showTime = 2;
  /** Ms of a turn. */
  tTime = 300;
  /** A finger is on the banners. */
  isHand = false;
  /** Where it came down. */
  mx = 0;
  curProductionIndex = 0;
  timeKey: number | null = null;

  override onInit() {
    BarView.ins = this;
    this.scaleX = this.scaleY = 1.2;
    BaseItemRender.setListHandler(this.list, BarItem);
    BaseItemRender.setListHandler(this.plist, BarPItem);
    UIUtil.HidehScrollBar(this.list);
    const rows = rowsOf('Bar').toSorted((a, b) => a.sort - b.sort);
    this.plist.array = rows;
    this.list.array = [...rows, ...rows.slice(0, 1)];
    this.showTime = JSON.parse(commonValue(112) ?? '2');
    this.list.on('press', this, this.downHd);
    this.list.on('release', this, this.upHd);
    this.list.on('out', this, this.upHd);
  }

  override onShow() {
    this.onHide();
    this.timeKey = getInstance(TimerManager).SetTimer(this.loop, this.showTime, this);
  }

  override onHide() {
    getInstance(TimerManager).RemoveTimer(this.timeKey);
    this.timeKey = null;
  }

  override onDispose() {
    this.onHide();
    if (BarView.ins === this) BarView.ins = null;
  }

  private loop() {
    if (!this.isHand) this.turnTo(this.list.firstIndex + 1);
  }

  private downHd() {
    this.isHand = true;
    this.mx = this.mouseX;
  }

  private upHd() {
    if (!this.isHand) return;
    this.isHand = false;
    this.list.hScrollBar.stopScroll();
    const offset = this.mouseX - this.mx;
    this.turnTo(this.list.firstIndex + (offset < -swipe ? 1 : 0));
    getInstance(TimerManager).resetTimer(this.timeKey);
  }

  private turnTo(index: number) {
    this.list.tweenTo(index, this.tTime, () => this.onTweenEnd());
  }

  private onTweenEnd() {
    const { list, plist } = this;
    this.curProductionIndex = list.firstIndex;
    if (this.curProductionIndex >= plist.array.length) {
      this.curProductionIndex = 0;
      list.scrollTo(0);
      this.timer.afterFrames(1, list, list.refresh);
    }
    plist.refresh();
  }
}
