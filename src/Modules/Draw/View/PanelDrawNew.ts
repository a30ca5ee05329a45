/*
 * Runs the draw screen: two pools side by side, each with buttons for one draw, ten draws and a
 * preview. It opens in the closed state, and a press on a draw button ends in a notice. `SetData`
 * is the way into the open state: it stores the free draws, then fills both pools from the
 * configuration and the player's tickets. Only the first pool has a countdown, whose single timer
 * must be stopped before another starts and whenever the screen hides or goes. `Instance` lets the
 * draw manager reach the panel while it exists.
 */
import { getInstance, StringUtil } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Button, Label, RichText, Sprite } from '../../../engine';
import { TimerManager } from '../../../Manager/TimerManager';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { showNotOpen } from '../../Common/nodes/showNotOpen';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { config } from '../../Config/ConfigManager';
import { commonValue } from '../../Config/commonValue';
import type { Draw } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { tellClosed } from '../../TipAlert/tellClosed';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { draws } from '../DrawManager';
import { DrawModel } from '../DrawModel';
import { Pool } from '../enums';
import { PanelDrawPreView } from './PanelDrawPreView';

interface FreeDraws {
  /** How many are left today. */
  daily_free: number;
  /** When the next is due, in seconds of the server. */
  time: number;
}

/** The blanks leave room for the price. */
const paidLabel = '       招聘1次';

const drawRow = (id: number) => config().GetConfigByIdAync('Draw', id);
/**
 * A row that wasn't found counts as no tickets, so the label shows 0.
 */
const ticketsFor = (row: Draw | null) => String(row ? heldOf(row.goodsId) : 0);

/** The two pools of streamers, with their rules and their cards. Nobody can draw from them yet. */
export class PanelDrawNew extends ui.Draw.Panel_DrawNewUI {
  static Instance: PanelDrawNew | null = null;

  /** A draw is under way. */
  IsWaiting = false;
  /**
   * The rows stay null until the pools are first updated. They are then kept, and a lookup that
   * gave null is tried again at the next update.
   */
  _zpCfgOnce: Draw | null = null;
  _zpCfgTen: Draw | null = null;
  _lpCfgOnce: Draw | null = null;
  _lpCfgTen: Draw | null = null;
  _zponceFree = false;
  _timerID: number | null = null;
  _tipView: Sprite | null = null;
  private free: FreeDraws = { daily_free: 0, time: 0 };

  override onInit() {
    PanelDrawNew.Instance = this;
    const { zpView, lpView } = this;
    this.btnClose.on('click', this, this.onClosePanel);
    this.btnTip.on('click', this, this.ShowTip);
    zpView.findChild('btnPreview').on('click', this, this.zpPreview);
    zpView.findChild('btnOnce').on('click', this, this.zpOnce);
    zpView.findChild('btnTen').on('click', this, this.zpTen);
    lpView.findChild('btnPreview').on('click', this, this.lpPreview);
    lpView.findChild('btnOnce').on('click', this, this.lpOnce);
    lpView.findChild('btnTen').on('click', this, this.lpTen);
    this.showClosed(true);
  }

  override onShow() {
    for (const pool of [Pool.Recruit, Pool.Headhunt]) getInstance(DrawModel).GetDrawInfoTos(pool);
    upperPanel().ShowBottomSystemBtnUI(false);
    this.living.play(0, true);
  }

  override onHide() {
    // A hidden screen needs no ticking; `UpdtZpView` is what starts the countdown again.
    this.stopCountdown();
    this.living.stop();
  }

  override onDispose() {
    // The draw manager tests this for null before it clears `IsWaiting`, so a disposed panel must
    // not stay here.
    PanelDrawNew.Instance = null;
    this.stopCountdown();
  }

  onClosePanel() {
    this.close();
  }

  // Buttons

  zpPreview() {
    openPreview(Pool.Recruit);
  }

  lpPreview() {
    openPreview(Pool.Headhunt);
  }

  zpOnce() {
    this.OnGetDraw(this._zpCfgOnce, 1, Pool.Recruit);
  }

  zpTen() {
    this.OnGetDraw(this._zpCfgTen, 10, Pool.Recruit);
  }

  lpOnce() {
    this.OnGetDraw(this._lpCfgOnce, 1, Pool.Headhunt);
  }

  lpTen() {
    this.OnGetDraw(this._lpCfgTen, 10, Pool.Headhunt);
  }

  OnGetDraw(_cfg: Draw | null, _num: number, _type: Pool) {
    // Row, number and pool make no difference: no request goes out. While a draw is under way the
    // press is ignored without a notice.
    if (!this.IsWaiting) tellClosed();
  }

  SendTos(type: Pool, moneyType: number, num: number) {
    this.IsWaiting = true;
    draws().GetAwards = null;
    getInstance(DrawModel).DrawGetTos(type, moneyType, num);
  }

  // The rules

  ShowTip() {
    // The binding happens at the first opening only, so the buttons get their handlers and the
    // labels their texts once. Later openings just make the same node visible.
    this._tipView ??= this.bindTip();
    this._tipView.visible = true;
  }

  closeTip() {
    this.tip.visible = false;
  }

  private bindTip(): Sprite {
    const { tip } = this;
    for (const button of ['btnOK', 'btnClose']) tip.findChild(button).on('click', this, this.closeTip);
    tip.findChild<Label>('labZp').text = commonValue(80) ?? '';
    tip.findChild<Label>('labLp').text = commonValue(81) ?? '';
    return tip;
  }

  // The pools

  SetData(free: FreeDraws) {
    // Stored first, because `UpdtZpView` and the timer read it from the field.
    this.free = free;
    this.showClosed(false);
    this.UpdtZpView();
    this.UpdtLpView();
  }

  private showClosed(isClosed: boolean) {
    // This local name hides the imported `draws()` within the method.
    const draws = [this.zpView, this.lpView].flatMap(pool => [pool.findChild('btnOnce'), pool.findChild('btnTen')]);
    showNotOpen(this, isClosed, ...draws, this.zpView.findChild('oneCostGoods'));
  }

  UpdtZpView() {
    const { zpView } = this;
    this._zpCfgOnce ??= drawRow(11);
    this._zpCfgTen ??= drawRow(12);
    zpView.findChild('img_redPoint').visible = draws().SrHasFreeTime();
    zpView.findChild<Label>('goodsNum').text = ticketsFor(this._zpCfgTen);
    // Each update may start a timer. Without this the former one would run on with its id lost.
    this.stopCountdown();
    // With no free draw left there is nothing to count down to, so the paid offer stands and no
    // timer starts.
    if (this.free.daily_free < 1) return this.showOffer('今日免费次数已用完', false);
    // The id is stored before `onTimer` is called by hand. That call shows the text without a
    // second's delay, and can cancel the timer at once if the wait is already over.
    this._timerID = getInstance(TimerManager).SetTimer(this.onTimer, 1, this);
    this.onTimer();
  }

  /**
   * No timer here: this pool shows just its red point and its tickets.
   */
  UpdtLpView() {
    const { lpView } = this;
    this._lpCfgOnce ??= drawRow(13);
    this._lpCfgTen ??= drawRow(14);
    lpView.findChild('img_redPoint').visible = draws().SsrHasFreeTime();
    lpView.findChild<Label>('goodsNum').text = ticketsFor(this._lpCfgOnce);
  }

  onTimer() {
    const { daily_free, time } = this.free;
    const seconds = time - Global.GetServerTime();
    // With `time` at 5000 and the server at 4940 the label counts 60 seconds. At 5000 the rest is
    // 0, so the timer stops and the draw is offered as free. A `time` in the past takes the same
    // path.
    if (seconds >= 1) return this.showOffer(`${TimeUtil.toTime(seconds)}后免费`, false);
    this.stopCountdown();
    this.showOffer(StringUtil.Str2ColorCode(`剩余免费次数：<#60cc4e>${daily_free}/${draws().CfgFreeTimes}</>`), true);
  }

  /**
   * Flag, text, button label and price change together here, so that a free draw never shows a
   * price. The paid label has blanks for the price nodes, which are visible only with it.
   */
  private showOffer(html: string, isFree: boolean) {
    const { zpView } = this;
    this._zponceFree = isFree;
    zpView.findChild<RichText>('labOnceTime').innerHTML = html;
    zpView.findChild<Button>('btnOnce').label = isFree ? '免费 招聘一次' : paidLabel;
    for (const price of ['oneCost', 'oneCostGoods']) zpView.findChild(price).visible = !isFree;
  }

  private stopCountdown() {
    // Compared with null and not tested for truth, so that an id of 0 would be removed too.
    // Resetting the field makes repeated calls harmless.
    if (this._timerID !== null) getInstance(TimerManager).RemoveTimer(this._timerID);
    this._timerID = null;
  }
}

function openPreview(pool: Pool) {
  // Set before the preview opens, since that reads the pool while it initialises.
  draws().CardPreViewType = pool;
  views().popView(PanelDrawPreView);
}
