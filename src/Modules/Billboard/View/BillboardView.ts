import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { showRules } from '../../Common/texts/showRules';
import { globalRow } from '../../Config/globalRow';
import { rowsOf } from '../../Config/rowsOf';
import { Alert } from '../../TipAlert/Alert';
import { slots } from '../BillboardManager';
import { BillboardModel } from '../BillboardModel';
import { slotSettings, tabStep } from '../enums';
import { BillboardAwardView } from './BillboardAwardView';
import { BillboardItem } from './BillboardItem';
import { BillboardItemRender } from './BillboardItemRender';

/** The wall of posters, a page at a time. Those of the first page are large. */
export class BillboardView extends ui.Billboard.Panel_BillboardUI {
  declare list1: ListOf<BillboardItemRender>;
  declare list2: ListOf<BillboardItemRender>;
  declare list3: ListOf<BillboardItem>;

  override onInit() {
    slots().billView = this;
    this.btn_close.on('click', this, this.close, [true]);
    this.vipbtnL2.on('click', this, () => this.billChoosePage(slots().chooseIndex - 1));
    this.vipbtnR2.on('click', this, () => this.billChoosePage(slots().chooseIndex + 1));
    this.clickArea.on('click', this, offerCard);
    this.tjBtn.on('click', this, () => views().popView(BillboardAwardView));
    this.ImgIntro.on('click', this, () => showRules(globalRow(slotSettings.rules)?.global_string));
    BaseItemRender.setListHandler(this.list1, BillboardItemRender, 'big' as const);
    BaseItemRender.setListHandler(this.list2, BillboardItemRender, 'small' as const);
    BaseItemRender.setListHandler(this.list3, BillboardItem);
    this.list3.array = slots().boardPage;
    for (const event of [CommonEnum.EventKey_BillboardGetAwardList, CommonEnum.EventKey_BillboardGetAward]) {
      bus().on(event, this, this.showDots);
    }
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_BillboardUpdateOccupyList, this, this.showPage);
    bus().on(CommonEnum.EventKey_BillboardUpdateEnergy, this, this.showCards);
    this.billChoosePage(1);
    // The player's own slot may be on any page.
    getInstance(BillboardModel).m_occupy_list_tos(rowsOf('billboard').map(({ id }) => id));
    this.showCards();
    this.showDots();
    this.timer.every(1000, this, this.showDots);
    this.living.play(0, true);
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_BillboardUpdateOccupyList, this, this.showPage);
    bus().off(CommonEnum.EventKey_BillboardUpdateEnergy, this, this.showCards);
    this.timer.stop(this, this.showDots);
    this.living.stop();
  }

  override onDispose() {
    if (slots().billView === this) slots().billView = null;
  }

  billChoosePage(page: number) {
    const pages = slots().boardPage.length;
    this.vipbtnL2.disabled = page <= 1;
    this.vipbtnR2.disabled = page > 1 && page >= pages;
    if (page < 1 || page > pages) return;
    slots().chooseIndex = page;
    this.showPage();
    this.list3.refresh();
    const rows = slots().slotsOfPage(page);
    getInstance(BillboardModel).m_occupy_list_tos(rows.map(({ id }) => id));
  }

  private showPage() {
    const page = slots().chooseIndex;
    this.list1.visible = page === 1;
    this.list2.visible = page !== 1;
    (page === 1 ? this.list1 : this.list2).array = slots().slotsOfPage(page);
    if (this.list3.hScrollBar) this.list3.hScrollBar.value = tabStep * (page - 4);
  }

  private showDots() {
    this.awardDot.visible = slots().hasPastAward;
    for (const list of [this.list1, this.list2, this.list3])
      for (const { visible, renderScript } of list.cells) if (visible) renderScript?.showDot();
  }

  private showCards() {
    this.txtTimes.text = `${slots().GetActionErg()}/${globalRow(slotSettings.mostCards)?.global_number ?? 0}`;
  }
}

function offerCard() {
  const price: [currency: number, amount: number] | undefined = globalRow(slotSettings.cardPrice)?.global_any?.[0];
  if (!price) return;
  const { GetColorString } = GameStringUtil;
  const question = [
    GetColorString('是否花费', '#ffffff'),
    `<img src='${CommonEnum.MoneyImgByType(price[0])}' width='32' height='32'/>`,
    GetColorString(`X${price[1]}购买1个推荐卡?`, '#ffffff'),
    '<br/>',
    GetColorString('(优先消耗绑钻，绑钻不足消耗钻石)', '#8794d0', 20),
  ];
  Alert.ShowAlert(question.join(''), () => getInstance(BillboardModel).m_occupy_energy_tos());
}
