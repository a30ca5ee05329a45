/*
 * Draws the lottery's main panel from the manager's state and opens the other lottery panels.
 * `onInit` wires the buttons; `onShow` draws, subscribes to the lottery events and starts the
 * animations, and `onHide` takes all of that back. `refresh` redraws everything, while
 * `updateTime` runs every second for just the countdown and the grey of the buy button.
 */
import { bus, getInstance, StringUtil } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { storage } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { ClaimState } from '../enums';
import { LotteryEvent } from '../LotteryEvent';
import { lottery } from '../LotteryManager';
import { LotteryModel } from '../LotteryModel';
import { PanelLotteryBuyView } from './PanelLotteryBuyView';
import { PanelLotteryHistoryView } from './PanelLotteryHistoryView';
import { PanelLotteryLastBuyView } from './PanelLotteryLastBuyView';
import { PanelLotteryRankView } from './PanelLotteryRankView';
import { PanelLotteryTipView } from './PanelLotteryTipView';
import { ResultItem } from './ResultItem';
import { ClickGuard, checkOnSale, drawSigns, isOnSale, type SignList } from './tickets';

/** How many tickets show in the first line, and in both. */
const [firstLine, bothLines] = [3, 8];

/**
 * Days change at midnight UTC, not at the player's: 86399 is still day 0, 86400 is day 1.
 */
const utcDay = (seconds: number) => Math.floor(seconds / 86400);

/** The zodiac's wheel, with the last draw and this term's tickets below it. */
export class PanelLotteryView extends ui.Lottery.Panel_LotteryUI {
  declare buyList1: SignList;
  declare buyList2: SignList;
  declare moreBuyList: SignList;
  /**
   * Numbered from 0, because a row's position is used as its prize level in `refresh`.
   */
  private readonly results = numberedChildren(this, 'resultItem', 0).map(row => new ResultItem(row));
  private readonly claimGuard = new ClickGuard();

  override onInit() {
    for (const list of [this.buyList1, this.buyList2, this.moreBuyList]) drawSigns(list);
    this.btn_close.on('click', this, this.close, [true]);
    this.btn_rank.on('click', this, () => views().popView(PanelLotteryRankView));
    this.btn_history.on('click', this, () => views().popView(PanelLotteryHistoryView));
    this.btn_lastBuy.on('click', this, () => views().popView(PanelLotteryLastBuyView));
    this.btn_tip.on('click', this, this.onTipClick);
    this.btn_buy.on('click', this, this.onBuyClick);
    this.btn_get.on('click', this, this.onGetClick);
    this.btn_moreBuy.on('click', this, this.showMoreBuyBox);
    this.moreBuyMask.on('click', this, this.hideMoreBuyBox);
  }

  override onShow() {
    this.showRulesOnceADay();
    this.refresh();
    for (const event of Object.values(LotteryEvent)) bus().on(event, this, this.refresh);
    this.turning.play(0, true);
    this.living.play(0, true);
  }

  override onHide() {
    this.timer.stop(this, this.updateTime);
    // Must name the same events, caller and method as `onShow`, or the hidden panel would go on
    // redrawing and be subscribed again at the next show.
    for (const event of Object.values(LotteryEvent)) bus().off(event, this, this.refresh);
    this.turning.stop();
    this.living.stop();
  }

  refresh() {
    const { curTerm, curState } = lottery();
    // The last draw belongs to the term before the current one: term 5 shows 4. Term 1 has none
    // before it and shows 1.
    this.txt_title.text = `第${Math.max(1, curTerm - 1)}期开奖情况`;
    for (const [level, row] of this.results.entries()) row.setData(level);
    this.txt_curTitle.innerHTML = StringUtil.Str2ColorCode(`距离第<#e02712>${curTerm}</>期开奖还有`);
    this.termBox.visible = lottery().isOpen;
    this.notOpen.visible = !lottery().isOpen;
    this.showTickets(lottery().curBuy);
    this.btn_get.visible = curState === ClaimState.Claimable;
    // The two buttons exclude each other: while a prize waits, it has to be claimed before buying
    // is offered.
    this.btn_buy.visible = !this.btn_get.visible;
    this.timer.every(1000, this, this.updateTime);
    // Called at once, as the first tick comes only after a second.
    this.updateTime();
    // No prize is waiting in this branch, so the check comes down to having no ticket and enough
    // time left to buy.
    if (this.btn_buy.visible) this.img_redPoint.visible = lottery().checkRedPoint();
  }

  updateTime() {
    this.txt_leftTime.text = TimeUtil.GetLeftHMS(lottery().leftTime);
    this.btn_buy.gray = !isOnSale();
  }

  showMoreBuyBox() {
    this.box_moreBuy.visible = true;
  }

  hideMoreBuyBox() {
    this.box_moreBuy.visible = false;
  }

  onTipClick() {
    views().popView(PanelLotteryTipView);
  }

  onBuyClick() {
    if (checkOnSale()) views().popView(PanelLotteryBuyView);
  }

  onGetClick() {
    if (!this.claimGuard.passes) return;
    getInstance(LotteryModel).getLotteryAwardTos();
    // Accepted after the claim went out, so that `passes` can hold back clicks that follow too
    // soon.
    this.claimGuard.accept();
  }

  /**
   * Ten tickets put three in the first line and five in the second, and bring up the button for
   * more, whose box lists all ten. With three or fewer the second line is hidden and the
   * background is lower.
   */
  private showTickets(ids: number[]) {
    this.txt_noBuy.visible = !ids.length;
    this.buyList1.visible = ids.length > 0;
    this.buyList1.array = ids.slice(0, firstLine);
    this.buyList2.visible = ids.length > firstLine;
    this.buyList2.array = ids.slice(firstLine, bothLines);
    this.btn_moreBuy.visible = ids.length > bothLines;
    this.moreBuyList.array = ids;
    this.img_bottomDi.height = this.buyList2.visible ? 233 : 176;
  }

  private showRulesOnceADay() {
    if (!storage.available) return;
    // The role's id is part of the key, so several roles on one device each see the rules.
    const key = `${Global.role_id}_LotteryTime`;
    const now = Global.GetServerTime();
    // Nothing stored, or something that is no number, counts as day 0, so the rules open.
    if (utcDay(now) <= utcDay(Number(storage.get(key)) || 0)) return;
    this.onTipClick();
    storage.set(key, String(now));
  }
}
