import { bus, StringUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { closingTime } from '../../Activity/sevenDays';
import { CommonEnum } from '../../Common/CommonEnum';
import { AwardState } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import type { VerticalListEx } from '../../Common/lists/VerticalListEx';
import { MathUtil } from '../../Common/MathUtil';
import { awardState, showClaim } from '../../Common/nodes/claims';
import { TabEx } from '../../Common/tabs/TabEx';
import { countDown, stopCountDown } from '../../Common/time/countDown';
import { rowsOf } from '../../Config/rowsOf';
import type { pay_activity } from '../../Config/Tables';
import { mainUi } from '../../MainUI/MainUiManager';
import type { m_gift_info_toc } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { giftDays, WealType } from '../enums';
import { itemsOf } from '../gifts';
import { weal } from '../WealManager';
import { Weal71Item, Weal72Item, WealLevItem, WealNoticeItem } from './giftRows';
import { OnLineEnergyView } from './OnLineEnergyView';
import { wealModel } from './shared';
import { Sign1Item, Sign2Item } from './signRows';
import { TotalPayItem } from './TotalPayItem';

const tabs: Record<WealType, { label: string; waiting(): number }> = {
  [WealType.signin]: { label: '签到', waiting: () => weal().getRedSign1() + weal().getRedSign2() },
  [WealType.lev]: { label: '等级礼包', waiting: () => weal().getRedLev() },
  [WealType.notice]: { label: '公告', waiting: () => weal().getRedNotice() },
  [WealType.d7]: { label: '七天登录', waiting: () => weal().getRed7() },
  [WealType.totalPay]: { label: '累计充值', waiting: () => weal().getRedTotalPay() },
  [WealType.energy]: { label: '在线体力', waiting: () => weal().GetEnetgyGlag() },
  [WealType.cdkey]: { label: '礼包兑换', waiting: () => 0 },
};

const tabStripWidth = 708;
const loginAwardWidth = 124;

function offeredPages(): WealType[] {
  const isNew = !weal().d7Close();
  const hasMeals = !isNew || Global.level >= weal().GetEnergyOpenLev();
  return [
    WealType.signin,
    WealType.lev,
    ...(isNew ? [WealType.d7] : []),
    WealType.totalPay,
    ...(hasMeals ? [WealType.energy] : []),
    ...(Global.IsVerifyIosNative ? [] : [WealType.cdkey]),
  ];
}

const takenLast = <Row>(rows: readonly Row[], stateOf: (row: Row) => AwardState) => [
  ...rows.filter(row => stateOf(row) !== AwardState.got),
  ...rows.filter(row => stateOf(row) === AwardState.got),
];

/** The welfare centre: a tab for each kind of gift. */
export class PanelWeal extends ui.Weal.Panel_WealUI {
  /** The label of the tab that the next show selects. */
  static page = '';
  /** A login gift was claimed: its page chooses its day anew. */
  static next7 = false;

  declare listSign1: ListOf<Sign1Item>;
  declare listSign2: ListOf<Sign2Item>;
  declare listLev: ListOf<WealLevItem>;
  declare list71: ListOf<Weal71Item>;
  declare list72: ListOf<Weal72Item>;
  declare listNotice: ListOf<WealNoticeItem>;
  declare totalPayList: VerticalListEx<pay_activity, TotalPayItem>;

  /** The page behind each tab. */
  curPackType = offeredPages();
  tabNax = new TabEx(this.curPackType.length, tabStripWidth / this.curPackType.length);
  curWealId = WealType.signin;
  d7ChooseId = -1;
  energyView: OnLineEnergyView | null = null;
  /** The day of the month that the pages show. */
  private day = 0;

  /** For links, which name a tab by its label. */
  static openPage(param?: string[] | null) {
    if (param) PanelWeal.page = param[0];
    const { view } = weal();
    if (view?.IsActive()) view.turnToPage();
    else mainUi().OnClickIcon(icons.Icon_Weal);
  }

  override onInit() {
    this.tabNode.addChild(this.tabNax);
    this.tabNax.labels = this.curPackType.map(type => tabs[type].label);
    this.tabNax.selectedIndex = 0;

    BaseItemRender.setListHandler(this.listSign1, Sign1Item);
    BaseItemRender.setListHandler(this.listSign2, Sign2Item);
    BaseItemRender.setListHandler(this.listLev, WealLevItem);
    BaseItemRender.setListHandler(this.list71, Weal71Item, this);
    BaseItemRender.setListHandler(this.list72, Weal72Item);
    BaseItemRender.setListHandler(this.listNotice, WealNoticeItem);
    this.totalPayList.itemCreator = TotalPayItem;
    this.totalPayList.renderHandler = (row, tier) => row.SetData(tier);

    this.closeBtn.on('click', this, this.close, [true]);
    this.d7b1.on('click', this, () => wealModel().m_gift_seven_day_tos(this.d7ChooseId));
    this.noticeB1.on('click', this, () => wealModel().m_gift_notice_tos());
    this.btnCdkey.on('click', this, this.sendCode);
    weal().view = this;
  }

  override onShow() {
    this.turnToPage();
    this.tabNax.selectHandler = index => this.OnSwitch(index);
    this.OnSwitch(this.tabNax.selectedIndex);
    bus().on(CommonEnum.EventKey_RechargeAwardUpdate, this, this.onRechargeUpdate);
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.onLevelUp);
    if (weal().isInfoOutdated) wealModel().m_gift_info_tos();
    this.timer.every(1000, this, this.followDay);
  }

  override onHide() {
    this.timer.stop(this, this.followDay);
    this.tabNax.selectHandler = null;
    stopCountDown(this.d7LeftTime);
    this.animate(null);
    bus().off(CommonEnum.EventKey_RechargeAwardUpdate, this, this.onRechargeUpdate);
    bus().off(CommonEnum.EventKey_RoleLevUp, this, this.onLevelUp);
  }

  override onDispose() {
    if (weal().view === this) weal().view = null;
    this.energyView?.onDispose();
  }

  private turnToPage() {
    const wanted = this.tabNax.labels.indexOf(PanelWeal.page);
    PanelWeal.page = '';
    if (wanted >= 0) this.tabNax.selectedIndex = wanted;
  }

  OnSwitch(index: number) {
    this.viewPage.selectedIndex = this.curWealId = this.curPackType[index];
    if (this.curWealId === WealType.lev) wealModel().m_gift_info_level_tos();
    if (this.curWealId === WealType.cdkey) this.inputCdKey.text = '';
    this.animate(this.curWealId);
    this.RefreshPackList();
  }

  RefreshPackList() {
    stopCountDown(this.d7LeftTime);
    const { info } = weal();
    if (!info) return;
    this.day = weal().today;
    this.showRed();
    const pages: Partial<Record<WealType, () => void>> = {
      [WealType.signin]: () => this.refreshCalendar(),
      [WealType.lev]: () => this.refreshLevelGifts(),
      [WealType.notice]: () => this.refreshNotice(info),
      [WealType.d7]: () => this.refreshLoginGifts(info),
      [WealType.totalPay]: () => this.refreshTotalPay(),
      [WealType.energy]: () => this.refreshMeals(),
    };
    pages[this.curWealId]?.();
  }

  /** The server's news of the day may come before this clock has reached midnight. */
  private followDay() {
    if (this.day !== weal().today) this.RefreshPackList();
  }

  showRed() {
    if (!weal().info) return;
    for (const [index, type] of this.curPackType.entries()) this.tabNax.showRedPoint(index, tabs[type].waiting() > 0);
  }

  /** `getId`: the meal that has just been eaten, -1 for none. */
  UpdtOnLineEnergy(getId: number) {
    if (this.energyView?.IsActive) this.energyView.SetData(getId);
  }

  onRechargeUpdate() {
    if (this.curWealId === WealType.totalPay) this.RefreshPackList();
    else this.showRed();
  }

  /** The rows stay where they are: a finger may be on its way. */
  private onLevelUp() {
    this.listLev.refresh();
    this.showRed();
  }

  chooseDay(day: number) {
    this.d7ChooseId = day;
    this.RefreshPackList();
  }

  private animate(page: WealType | null) {
    this.living.stop();
    this.turning.stop();
    if (page === WealType.d7 || page === WealType.energy) this.living.play(0, true);
    if (page === WealType.d7) this.turning.play(0, true);
  }

  private sendCode() {
    const { text } = this.inputCdKey;
    if (text) wealModel().partyCdkeyTos(text);
    else Tips.ShowTip('请输入兑换码');
  }

  // The pages

  private refreshCalendar() {
    this.listSign1.array = weal().GetSign();
    this.listSign2.array = weal().GetSignAll();
    this.signt1.text = '';
    this.signhtml.innerHTML = `本月累计签到&nbsp;<font color='#e5e68d'>${weal().getSignNum()}</font>&nbsp;天`;
    this.signHint.text = weal().getRedSign1() ? '点一下发光的日期\n领取今天的礼物' : '今天已签到\n明天再来哦';

    // The month always begins in the first column, so the names of the days move instead.
    const first = Global.GetServerDate();
    first.setDate(1);
    this.month.text = `${first.getFullYear()}年${first.getMonth() + 1}月`;
    for (const [column, label] of (this.weekdays.children as Label[]).entries()) {
      label.text = `周${'日一二三四五六'[(first.getDay() + column) % 7]}`;
    }
  }

  private refreshLevelGifts() {
    if (!weal().level) return;
    this.listLev.array = takenLast(rowsOf('gift_level'), gift => weal().levelGiftState(gift));
    this.listLev.scrollTo(0);
  }

  private refreshLoginGifts({ login_day, seven_day }: m_gift_info_toc) {
    const gifts = rowsOf('gift_seven');
    const next = gifts.find(({ id }) => id === login_day || !MathUtil.getState(id, seven_day));
    if (next && (this.d7ChooseId === -1 || PanelWeal.next7)) {
      this.d7ChooseId = next.id;
      PanelWeal.next7 = false;
    }
    const gift = gifts.find(({ id }) => id === this.d7ChooseId);
    if (!gift) return;

    countDown(this.d7LeftTime, closingTime(Global.role_base.create_time, giftDays));
    this.list71.array = gifts;
    this.list72.width = itemsOf(gift).length * loginAwardWidth;
    this.list72.array = itemsOf(gift);
    showClaim({ button: this.d7b1, dot: this.d7dot }, weal().loginGiftState(gift), { unFinish: '天数不足' });
    loadPicture(this.d7t1, `WealNew/day${gift.id}.png`);
    loadPicture(this.d7icon, gift.img2);
    loadPicture(this.d7logo, gift.img1);
  }

  private refreshNotice(info: m_gift_info_toc) {
    const { notice } = weal();
    if (!notice) return;
    loadPicture(this.noticeBoard, 'res/Image/Weal/noticeBoard.png');
    this.listNotice.width = notice.items.length * CommonItem.width;
    this.listNotice.array = notice.items;
    this.noticeTitle.text = notice.title;
    this.noticeHtml.innerHTML = StringUtil.Str2ColorCode(notice.des);
    this.noticeBox.height = this.noticeHtml.contentHeight;
    showClaim({ button: this.noticeB1 }, awardState(true, info.notice), { canGet: '领取奖励' });
  }

  private refreshMeals() {
    this.energyView ??= new OnLineEnergyView(this.item5);
    this.energyView.OnShow();
  }

  private refreshTotalPay() {
    const { rechargeData, totalPayTiers } = weal();
    if (!rechargeData) return;
    const inOrder = totalPayTiers.sort((a, b) => a.pos - b.pos);
    this.totalPayList.array = takenLast(inOrder, tier => weal().totalPayState(tier));
    this.totalPayList.scrollTo(0, 0);
  }
}
