/*
 * Runs the seven-day screen: day buttons on top, four tabs of targets or shop offers for the
 * chosen day, and five gift boxes along a score bar. CurDayIndex and CurTabIndex together decide
 * which ids fill the list, and fillList turns them into sorted rows. A timer that ticks each
 * second keeps the time left and the open days current. Red dots are worked out again whenever the
 * list or the number of open days changes.
 */
import { bus } from '../../../Common';
import type { Picture } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { ShopType } from '../../Common/enums';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { target_seven } from '../../Config/Tables';
import { DustShopManager, shops } from '../../Dust/DustShopManager';
import { Tips } from '../../TipAlert/Tips';
import { activities } from '../ActivityManager';
import { SevenDayTab } from '../enums';
import { claimOrder } from '../items';
import { dayCount } from '../sevenDayRows';
import { dayRow, openDays, shopEntry } from '../sevenDays';
import { SevenDayRender } from './SevenDayRender';
import { SevenDayScoreAwardItem } from './SevenDayScoreAwardItem';

const bar = { width: 630, fullAt: 1500 };

/** By tab. */
const idsOf = (day: target_seven) => [day.welfare_task, day.target_task_1, day.target_task_2, day.shop_id];

/** The days of a new role, each with its targets and its shop, and the boxes that their points open. */
export class Panel_SevenDay extends ui.Activity.Panel_SevenDayUI {
  static Instance: Panel_SevenDay | null = null;

  declare targetList: ListOf<SevenDayRender>;
  /** From 1; 0 until a day is chosen. */
  CurDayIndex = 0;
  CurTabIndex = SevenDayTab.welfare;
  /**
   * Position 0 is day 1, so code that goes from a button to a day adds 1.
   */
  btnDayList: Picture[] = [];
  awardViews: SevenDayScoreAwardItem[] = [];
  /** How many days show as open. */
  private daysShown = 0;

  override onInit() {
    Panel_SevenDay.Instance = this;
    this.btnReturn.on('click', this, this.closePanel);
    this.bgImg.on('click', this, this.hideRewardView);
    this.tabBar.labels = '福利领取,1,2,福利礼包';
    this.tabBar.selectHandler = index => this.OnTabChange(index);
    BaseItemRender.setListHandler(this.targetList, SevenDayRender);
    this.btnDayList = Array.from({ length: dayCount }, (_, index) => {
      const button = this.TopUI.findChild<Picture>(`btnDay${index + 1}`);
      button.on('click', this, this.onBtnDayClick, [index]);
      button.findChild<Picture>('iconImg').skin = dayRow(index + 1)?.icon ?? null;
      return button;
    });
    // A box gets its number from 1, but its click passes the index from 0, which is how
    // showRewardViewCmd looks up the configuration.
    this.awardViews = [this.giftBox1, this.giftBox2, this.giftBox3, this.giftBox4, this.giftBox5].map(
      (node, index) => new SevenDayScoreAwardItem(node, index + 1, () => this.showRewardViewCmd(index)),
    );
  }

  override onShow() {
    this.hideRewardView();
    // Started before the direct call to onTime, which stops it at once if the time is already up.
    // The direct call also spares a second of waiting for the first tick and sets daysShown before
    // the red dots are drawn.
    this.timer.every(1000, this, this.onTime);
    this.onTime();
    // Opens the latest open day. With none open the index is -1, so CurDayIndex becomes 0 and
    // fillList leaves the list alone.
    this.onBtnDayClick(openDays().length - 1);
    this.UpdtScore();
    this.living.play(0, true);
    bus().on(DustShopManager.EventShopInfoUpdate, this, this.SevenDayShopInfoUpdate);
    bus().on(CommonEnum.EventKey_MoneyUpdt, this, this.refreshPrices);
  }

  override onHide() {
    this.timer.stop(this, this.onTime);
    this.living.stop();
    // Nothing is missed by not listening while hidden, as onShow draws the list and the score
    // again.
    bus().off(DustShopManager.EventShopInfoUpdate, this, this.SevenDayShopInfoUpdate);
    bus().off(CommonEnum.EventKey_MoneyUpdt, this, this.refreshPrices);
  }

  override onDispose() {
    if (Panel_SevenDay.Instance === this) Panel_SevenDay.Instance = null;
  }

  closePanel() {
    this.close();
  }

  onTime() {
    const left = activities().SevenGoalLeftTime();
    this.labDay.text = left ? TimeUtil.toDDHHMM(left) : '已结束';
    if (!left) this.timer.stop(this, this.onTime);
    // A day can open while the screen is up. Comparing counts first keeps the buttons and dots
    // from being redone each second.
    if (this.daysShown !== openDays().length) this.showOpenDays();
  }

  private showOpenDays() {
    this.daysShown = openDays().length;
    // With 3 days open, indexes 0 to 2 stay coloured and those from 3 on turn gray.
    for (const [index, button] of this.btnDayList.entries()) button.gray = index >= this.daysShown;
    this.checkTopRedImg();
  }

  // Days and tabs

  onBtnDayClick(dayIndex: number) {
    // The index counts from 0, so with 3 open days index 3 is the first refused. The tip leaves
    // the present choice as it was.
    if (dayIndex >= openDays().length) return Tips.ShowTip('未达到开放天数');
    for (const [index, button] of this.btnDayList.entries()) {
      button.skin = index === dayIndex ? 'SevenDayGoal/qrmb_03.png' : 'SevenDayGoal/qrmb_04.png';
    }
    this.CurDayIndex = dayIndex + 1;
    const day = dayRow(this.CurDayIndex);
    // The labels travel as one string parted by commas. A missing name joins as an empty text,
    // which keeps the count at four and the shop in the last place.
    this.tabBar.labels = ['福利领取', day?.target_name_1, day?.target_name_2, '福利礼包'].join();
    // Called directly, so that the new day's rows appear even if the welfare tab was already
    // selected and its index doesn't change.
    this.OnTabChange(SevenDayTab.welfare);
    this.tabBar.selectedIndex = SevenDayTab.welfare;
  }

  OnTabChange(index: SevenDayTab) {
    this.CurTabIndex = index;
    this.fillList();
    // Back to the top, as the old position means nothing in another tab's rows. UpdtData fills the
    // list without this, so that news doesn't move the player's place.
    this.targetList.scrollTo(0);
  }

  UpdtData() {
    // Offers aren't sorted anew: another one would slip under the finger.
    if (this.CurTabIndex !== SevenDayTab.shop) return this.fillList();
    this.targetList.refresh();
    this.checkTopRedImg();
  }

  SevenDayShopInfoUpdate(shopId: number) {
    if (shopId === ShopType.sevenShop) this.fillList();
  }

  private fillList() {
    if (!this.CurDayIndex) return;
    const ids = this.idsByTab[this.CurTabIndex] ?? [];
    this.targetList.array = this.CurTabIndex === SevenDayTab.shop ? sortedOffers(ids) : sortedTargets(ids);
    this.checkTopRedImg();
  }

  private refreshPrices() {
    // The player's money has no part in the order of the offers, so it is enough to redraw the
    // rows where they are.
    if (this.CurTabIndex === SevenDayTab.shop) this.targetList.refresh();
  }

  checkTopRedImg() {
    for (const [index, button] of this.btnDayList.entries()) {
      button.findChild('btnRedPoint').visible = index < this.daysShown && activities().hasSevenDayNews(index + 1);
    }
    if (!this.CurDayIndex) return;
    // The first three tabs hold target ids and share one check. The fourth holds shop offers, so
    // its dot is decided separately below.
    for (const [tab, dot] of [this.redTabImg1, this.redTabImg2, this.redTabImg3].entries()) {
      dot.visible = this.checkTargetCanGet(this.idsByTab[tab] ?? []);
    }
    this.redTabImg4.visible = activities().CheckSevenSomeDayCanByZero(this.CurDayIndex);
  }

  checkTargetCanGet(ids: number[]) {
    return ids.some(id => activities().CheckSevenTargetCanGet(id));
  }

  /**
   * Derived from the chosen day at every use, so it can't fall out of step with CurDayIndex. An
   * unknown day gives no ids for any tab.
   */
  private get idsByTab() {
    const day = dayRow(this.CurDayIndex);
    return day ? idsOf(day) : [];
  }

  // The points

  UpdtScore() {
    const score = activities().newSevenScore;
    for (const box of this.awardViews) box.updateItem();
    this.labScore.text = score;
    // 750 points give 750 * 630 / 1500 = 315, and 2000 points would give 840 but are held at 630.
    // Rounding up leaves a sliver of 1 even for a single point.
    this.Progress.width = Math.min(bar.width, Math.ceil((score * bar.width) / bar.fullAt));
    this.Progress.visible = score > 0;
  }

  showRewardViewCmd(index: number) {
    const box = activities().newSevenScoreCfg[index];
    if (!box) return;
    this.awardView.visible = true;
    this.titleLabel.text = `${box.global_number}积分奖励`;
    // Claimed boxes are listed by their number from 1, hence the added 1.
    this.itemList1.show(box.global_any, { claimed: activities().newSevenGotAward.includes(index + 1) });
  }

  private hideRewardView() {
    this.awardView.visible = false;
  }
}

/** Without those that the server hasn't sent. */
const sortedTargets = (ids: number[]) =>
  ids
    .flatMap(id => activities().GetSevenTargetById(id) ?? [])
    .sort((a, b) => claimOrder(a) - claimOrder(b))
    .map(({ id }) => id);

/**
 * An offer without an entry counts as having none left, and one without a row as costing 0. As
 * sortedOffers puts high values first, both fallbacks push an offer towards the end.
 */
const leftOf = (id: number) => shopEntry(id)?.total_cnt ?? 0;
const priceOf = (id: number) => shops().getCfg(id)?.price ?? 0;
/** Whoever takes the free offer of each day taps the last row day by day: nothing that costs may lie there. */
const sortedOffers = (ids: number[]) => [...ids].sort((a, b) => leftOf(b) - leftOf(a) || priceOf(b) - priceOf(a));
