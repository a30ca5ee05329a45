import { bus, getInstance } from '../../../Common';
import type { Box, List } from '../../../engine';
import { BaseItemRender, type ListOf, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { makeSpringy } from '../../Common/lists/springy';
import type { p_ex } from '../../Net/Proto';
import type { BaseItemVo } from '../../Package/BaseItemVo';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { FilterSet, FilterType, MarketPage, PasswordFilter, SortColumn, SortOrder } from '../enums';
import { market } from '../MarketManager';
import { MarketModel } from '../MarketModel';
import { noLimit } from '../terms';
import { BuyPanel } from './BuyPanel';
import { FilterBar, filterTypes, orders } from './FilterBar';
import { type ListedItem, stopClocks } from './listings';
import type { MarketFilterRender } from './MarketFilterRender';
import { MarketGoodsItem } from './MarketGoodsItem';
import { MarketNavTab } from './MarketNavTab';
import { MySaleView } from './MySale/MySaleView';

/** What the trader says on each page. */
const greetings = ['走过路过别错过，\n好货不等人！', '把闲置摆上摊吧，\n货款会寄到邮箱～'];
const oldestFirst = 1;

/** The market: everybody's listings on one page, the player's own stall on the other. */
export class PanelMarketView extends ui.Market.Panel_MarketMainUI {
  static Instance: PanelMarketView | null = null;

  declare contentList: List<p_ex, Box>;
  declare optionList: ListOf<MarketFilterRender>;

  // The search. It stays as long as the screen is kept.
  curShowType: number | null = null;
  qualityFilterVal = noLimit;
  stageFilterVal = noLimit;
  starFilterVal = noLimit;
  pswFilterVal = noLimit;
  sexFilterVal = noLimit;
  colType = SortColumn.Level;
  colAsc = SortOrder.Ascending;
  curPriceOder = noLimit;
  curPage = 1;
  /** The first order has been chosen. */
  defaultOrder = false;

  /** The row with the focus. */
  SelectRender: MarketGoodsItem | null = null;

  private readonly filterBar = new FilterBar(this);
  private readonly buyPanel = new BuyPanel(this);
  private readonly navTab = new MarketNavTab(this);
  private readonly mySales = new MySaleView();

  override onInit() {
    PanelMarketView.Instance = market().panelMarket = this;
    this.mySales.InitView(this.mySalesView);
    this.navTab.InitView(this.leftTabBox);
    BaseItemRender.setListHandler(this.contentList, (cell, listing) => this.UpdtGoodsItem(cell, listing));
    this.contentList.array = [];
    for (const list of [this.contentList, this.optionList, this.mySalesView.findChild<List>('packList')]) {
      makeSpringy(list);
    }
    this.tabBottomBtn.selectHandler = page => this.OnViewSwitch(page);
    this.btn_close.on('click', this, this.close, [true]);
    this.checkBox.on('click', this, this.checkBoxPsd);
    this.btnRefresh.on('click', this, this.onRefresh);
    this.btnPre.on('click', this, this.onPrePage);
    this.btnNext.on('click', this, this.onNextPage);
    bus().on(CommonEnum.EventKey_MoneyUpdt, this, () => this.buyPanel.showPayable());
  }

  override onShow(page?: MarketPage) {
    upperPanel().ShowBottomSystemBtnUI(false);
    this.living.play(0, true);
    const sells = page === MarketPage.MySales;
    this.OnViewSwitch(sells ? page : MarketPage.Market);
    if (sells) this.navTab.OnPageShow();
  }

  override onHide() {
    this.living.stop();
    this.mySales.onHide();
    stopClocks(this.contentList.cells);
  }

  override onDispose() {
    this.mySales.onHide();
    PanelMarketView.Instance = market().panelMarket = market().SelectGoods = this.SelectRender = null;
    super.onDispose();
  }

  OnViewSwitch(page: MarketPage) {
    if (!(page in MarketPage)) return;
    // Selecting the tab calls this method again.
    if (this.tabBottomBtn.selectedIndex !== page) {
      this.tabBottomBtn.selectedIndex = page;
      return;
    }
    this.greeting.text = greetings[page];
    this.center.visible = page === MarketPage.Market;
    this.mySalesView.visible = page === MarketPage.MySales;
    if (page === MarketPage.MySales) return this.mySales.OnShow();
    this.mySales.onHide();
    this.navTab.OnPageShow();
  }

  // The list

  OpenGoodsListView(category: number) {
    this.curShowType = category;
    this.onRefresh();
  }

  /** The last search's goods make way at once: what lies there is for sale. */
  onRefresh() {
    this.contentList.array = [];
    this.noGoods.visible = false;
    this.contentList.scrollTo(0);
    this.RefreshSaleListView();
  }

  RefreshSaleListView() {
    if (this.curShowType !== null) this.GetSaleList(this.curShowType);
  }

  private GetSaleList(category: number) {
    getInstance(MarketModel).GetExListTos(
      category,
      this.curPriceOder,
      this.colType,
      this.colAsc,
      this.qualityFilterVal,
      this.stageFilterVal,
      this.stageFilterVal,
      this.starFilterVal,
      this.starFilterVal,
      this.pswFilterVal,
      this.curPage,
      this.sexFilterVal,
    );
  }

  SetGoodsList() {
    this.SelectRender = null;
    this.contentList.array = market().GetGoodList();
    this.noGoods.visible = !this.contentList.array.length;
    this.showPage(Math.min(this.curPage, market().TotalPages));
  }

  private UpdtGoodsItem(cell: Box, listing: p_ex) {
    scriptOf(cell, () => new MarketGoodsItem(cell, this)).SetData(listing);
  }

  private onPrePage() {
    if (this.curPage > 1) this.turnTo(this.curPage - 1);
  }

  private onNextPage() {
    if (this.curPage < market().TotalPages) this.turnTo(this.curPage + 1);
  }

  private turnTo(page: number) {
    this.showPage(page);
    this.onRefresh();
  }

  private showPage(page: number) {
    this.curPage = page;
    this.labPage.text = `${page}/${market().TotalPages}`;
  }

  // Filters

  SelectType(type: FilterType, id: number, name: string, search = true) {
    this.filterBar.close();
    this.filterBar.showChoice(type, id, name);
    if (type === FilterType.Quality) this.qualityFilterVal = id;
    else if (type === FilterType.Stage) this.stageFilterVal = id;
    else if (type === FilterType.Star) this.starFilterVal = id;
    else if (id !== noLimit) {
      const { colType, colAsc, byPrice } = orders[id];
      this.colType = colType;
      this.colAsc = colAsc;
      this.curPriceOder = byPrice ? colAsc : noLimit;
    }
    if (search) this.onRefresh();
  }

  /** The choices stay as long as their buttons do; only an order by price ends with its category. */
  SetFilterShow(set: FilterSet) {
    const isEquipment = set === FilterSet.Equipment;
    const reset = (type: FilterType) => this.SelectType(type, noLimit, '', false);
    this.filterBar.close();
    if (this.btnQuality.visible !== isEquipment) filterTypes.forEach(reset);
    else if (this.curPriceOder !== noLimit) reset(FilterType.Order);
    this.btnQuality.visible = this.btnStage.visible = this.btnStar.visible = isEquipment;
    this.btnOder.visible = this.motto.visible = !isEquipment;
    this.curPriceOder = noLimit;
    if (!isEquipment) return;
    this.colType = SortColumn.Level;
    this.colAsc = SortOrder.Ascending;
  }

  SetDefaultSearch() {
    if (this.defaultOrder) return;
    this.defaultOrder = true;
    this.SelectType(FilterType.Order, oldestFirst, orders[oldestFirst].name);
  }

  private checkBoxPsd() {
    this.ImgSelect.visible = !this.ImgSelect.visible;
    this.pswFilterVal = this.ImgSelect.visible ? PasswordFilter.Locked : noLimit;
    this.onRefresh();
  }

  // Buying

  /** Moves the focus to a row, or takes it away. */
  pick(row: MarketGoodsItem | null) {
    this.SelectRender?.SetFocus(false);
    row?.SetFocus(true);
    this.SelectRender = row;
    market().SelectGoods = row?.listing ?? null;
    this.UpdtBuyView();
  }

  UpdtBuyView() {
    this.buyPanel.refresh();
  }

  showDeal() {
    this.dealing.play(0, false);
  }

  // Selling

  SetMySalesList(list: p_ex[]) {
    this.mySales.SetMySalesList(list);
  }

  ShowSaleTip(item: BaseItemVo) {
    this.mySales.ShowSailTip(item);
  }

  ShowUnSailTip(item: ListedItem) {
    this.mySales.ShowUnSailTip(item);
  }

  RefreshMySaleView() {
    if (this.mySalesView.visible) this.mySales.Refresh();
  }

  UpdtSaleItem(id: number, time: number) {
    this.mySales.UpdtMySales(id, time);
  }
}
