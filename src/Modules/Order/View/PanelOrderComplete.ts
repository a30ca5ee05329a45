/*
 * Presents a finished order with its awards and leads on to the next one. A single frame timer
 * first steps through the poses of the entry and then, if the next breakthrough order is within
 * reach, runs a countdown that starts it. The player can go on at once, or confirm, which ends the
 * countdown, lets two tokens fly and closes the panel. The next order is looked up again at the
 * moment it starts.
 */
import { Picture, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType, GoodsType, OrderState, ProductOrderType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { commonValue } from '../../Config/commonValue';
import { player } from '../../Player/PlayerManager';
import { sounds } from '../../Sound/SoundManager';
import { orders } from '../OrderManager';
import type { m_pd_order_finish_toc } from '../records';
import { wholeAwards } from '../rewards';
import { AwardTitleFx } from './AwardTitleFx';
import { showProduct } from './stageMessages';

/** The entry, frame by frame. */
const poses: [titleY: number, titleScale: number, productScale: number, alpha: number][] = [
  [-308, 2, 3, 1],
  [-178.5, 1.5, 3, 0.5],
  [-49, 0.9, 0.9, 1],
  [-49, 1.15, 1.15, 1],
  [-49, 1.15, 1.15, 1],
  [-49, 1, 1, 1],
];
/**
 * Index of the pose in which title and product have come down to 0.9; the burst and the sound
 * belong to it.
 */
const landingFrame = 2;
/** The row of `Common` with the seconds after which the next order begins by itself. */
const nextOrderDelay = 176;

const firstWaiting = (type: ProductOrderType) =>
  orders()
    .ordersOf(type)
    .find(({ state }) => state <= OrderState.Normal);

/** An order is done: its product, what it has paid, and the way to the next. */
export class PanelOrderComplete extends ui.Order.Panel_OrderCompleteUI {
  /**
   * Read before any pose changes it. The title scales in poses are factors of it: with 0.8 here,
   * 1.5 becomes 1.2.
   */
  private readonly titleScale = this.ImgCpmplete.scaleX;
  private readonly titleFx = new AwardTitleFx(this.NodeAnimBg);
  private _nowAnimFrameId = 0;
  private _inClickAnim = false;
  /** On the frame clock; 0 while no countdown runs. */
  private _nextOrderEndTime = 0;

  constructor() {
    super();
    for (const way of [this.Bg, this.BtnBack, this.BtnNextDayOrderBack]) way.on('click', this, this.onOkClick);
    this.BtnContinue.on('click', this, this.OnNextOrderClick);
    this.BtnNextDayOrder.on('click', this, this.close, [true]);
  }

  override onShow(toc: m_pd_order_finish_toc) {
    this.refresh(toc);
    this._inClickAnim = false;
    this._nowAnimFrameId = 0;
    // Sets pose 0 right away, so the first tick of the timer goes on to pose 1.
    this.ChangeViewStep();
    this.timer.everyFrames(1, this, this.FrameLoopCB);
    this.turning.play(0, true);
  }

  override onHide() {
    this.timer.stop(this, this.FrameLoopCB);
  }

  override onDispose() {
    this.titleFx.Destroy();
    player().checkShowDelayLvUp();
    player().ShowNextPop();
  }

  /** Offers what comes next: more daily orders, or the next breakthrough. One within reach begins by itself. */
  private refresh({ type_id = 0, awards }: m_pd_order_finish_toc) {
    showProduct(this.ImgProduct, this.TxtName, orders().getOrderCfgByTypeId(type_id));
    this.ListAwards.show(wholeAwards(awards));
    // Daily means that the manager has a daily order under this id at this moment. Such an order
    // offers no breakthrough, so no countdown starts either.
    const isDaily = !!orders().getOrder(ProductOrderType.TodayOrder, type_id);
    const next = isDaily ? undefined : firstWaiting(ProductOrderType.LimitOrder);
    this.BtnNextDayOrder.visible = this.BtnNextDayOrderBack.visible = isDaily;
    this.BtnBack.visible = !isDaily;
    this.BtnContinue.visible = this.TxtNextPowerWord.visible = this.TxtNextOrderPower.visible = !!next;
    if (!next) {
      // With no next order this button stands alone and is centred: a panel 640 wide and a button
      // 200 wide give x 220.
      this.BtnBack.x = (this.width - this.BtnBack.width) / 2;
      return;
    }
    const isInReach = orders().isInviting(next);
    this.TxtNextOrderPower.text = GameStringUtil.GetMoneyFormatZh(next.cfg?.recommendExec ?? 0);
    this.TxtNextOrderPower.color = isInReach ? '#8bf0c9' : '#ff9aa8';
    // The configured value is in seconds and the clock in milliseconds: 5 ends the countdown 5000
    // later.
    if (isInReach) this._nextOrderEndTime = this.timer.now + Number(commonValue(nextOrderDelay)) * 1000;
  }

  private FrameLoopCB() {
    this._nowAnimFrameId++;
    if (this._nowAnimFrameId < poses.length) this.ChangeViewStep();
    else if (!this._nextOrderEndTime) this.timer.stop(this, this.FrameLoopCB);
    if (this._nextOrderEndTime) this.countDown();
  }

  private ChangeViewStep() {
    const [y, title, product, alpha] = poses[this._nowAnimFrameId];
    // Applied afresh to the stored scale, so the poses don't multiply with one another.
    const scale = title * this.titleScale;
    set(this.ImgCpmplete, { y, alpha, scaleX: scale, scaleY: scale });
    set(this.ItemShow, { alpha, scaleX: product, scaleY: product });
    if (this._nowAnimFrameId !== landingFrame) return;
    const burst = Animator.showEffect('Order/InFactory', 'ddjs_baohou', false, null, false);
    this.NodeAnimBg.addChild(set(burst, { y: -186, scaleX: 3, scaleY: 3 }));
    // The burst removes itself when it has played, as nothing else keeps hold of it.
    burst.on('complete', burst, burst.destroy);
    sounds().PlaySound(EnumSoundType.StageWin);
  }

  private countDown() {
    const left = this._nextOrderEndTime - this.timer.now;
    // Whole seconds are rounded down: 2999 left reads 2s, and the last second reads 0s.
    this.BtnContinue.label = left > 0 ? `继续挑战(${Math.floor(left / 1000)}s)` : '继续挑战';
    if (left > 0) return;
    // Cleared before the start, so the next frame can't begin the order a second time.
    this._nextOrderEndTime = 0;
    this.OnNextOrderClick();
  }

  private OnNextOrderClick() {
    this.StartNextOrder(ProductOrderType.LimitOrder);
  }

  private StartNextOrder(orderType: ProductOrderType) {
    const next = firstWaiting(orderType);
    // If no order is waiting any more, the panel stays open and the player closes it.
    if (!next) return;
    orders().startOrder(next.type, next.id, false);
    this.close();
  }

  private onOkClick() {
    // The panel stays for another 400 ms after the click, and further clicks in that time must not
    // start the flight again.
    if (this._inClickAnim) return;
    this._inClickAnim = true;
    // Otherwise the countdown could run out during those 400 ms and start the next order.
    this._nextOrderEndTime = 0;
    this.timer.after(0, this, this.ShowCoinExpFly);
    // Leaves time for the tokens, whose flight takes 200 ms.
    this.timer.after(400, this, this.close);
  }

  private ShowCoinExpFly() {
    this.fly(CommonEnum.MoneyImgByType(GoodsType.Gold), { x: 252, y: 493 }, { x: 400, y: 14 });
    this.fly('Common/token_exp.png', { x: 337, y: 576 }, { x: 10, y: 54 });
  }

  private fly(skin: string, from: { x: number; y: number }, to: typeof from) {
    const token = this.addChild(set(new Picture(skin), from, { width: 64, height: 64 }));
    // Each token is made for one flight and destroyed at its end.
    Tween.to(token, to, 200, { done: () => token.destroy() });
  }
}
