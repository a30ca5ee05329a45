import { getInstance } from '../../Common';
import { set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { OpenQuestions } from '../../Manager/OpenQuestions';
import { p_ex } from '../Net/Proto';
import type { BaseItemVo } from '../Package/BaseItemVo';
import { vips } from '../Vip/VipManager';
import { EmptySlot, type MarketPage, PasswordFilter, SortOrder } from './enums';
import { listingsPerPage, noLimit, saleSlots } from './terms';
import type { ListedItem } from './View/listings';
import type { PanelMarketView } from './View/PanelMarketView';

const vipLevel = () => vips().NowVipLevel;

/** What the client knows of the market: one page of listings, and how many the player has. The server keeps the rest. */
export class MarketManager extends BaseManager {
  /** The mode of `ShowMarketToView` that offers the item for sale. */
  static readonly ListItem = 1;

  readonly MaxNumPerPage = listingsPerPage;
  readonly MaxSaleItemNum = 6;
  panelMarket: PanelMarketView | null = null;
  TotalPages = 0;
  goodsList: p_ex[] | null = null;
  curSaleNum = 0;
  SelectGoods: p_ex | null = null;
  /** By category. Only the answer to the last one shows. */
  readonly searches = new OpenQuestions<number>();

  override CleanData() {
    this.curSaleNum = 0;
    this.searches.forget();
    this.goodsList = this.SelectGoods = null;
  }

  /** The screen, while it shows. */
  get shownPanel(): PanelMarketView | null {
    return this.panelMarket?.IsActive() ? this.panelMarket : null;
  }

  // Everybody's listings

  /** `count` is that of all pages. */
  OnGoodsListToc(list: p_ex[], count: number) {
    this.goodsList = list;
    this.TotalPages = Math.ceil(Math.max(1, count) / this.MaxNumPerPage);
    this.shownPanel?.SetGoodsList();
  }

  GetGoodList(): p_ex[] {
    return this.goodsList ?? [];
  }

  RefreshSaleListView() {
    this.shownPanel?.RefreshSaleListView();
  }

  GetGoodListByFilters(quality: number, stage: number, password: number, priceOrder: number): p_ex[] {
    const page = this.GetGoodList();
    const passes = ({ color, step, pass }: p_ex) =>
      [noLimit, color].includes(quality) &&
      [noLimit, step].includes(stage) &&
      password !== (pass ? PasswordFilter.Open : PasswordFilter.Locked);
    const isFiltered = [quality, stage, password].some(filter => filter !== noLimit);
    return this.GetGoodsByPriceOder(priceOrder, isFiltered ? page.filter(passes) : page);
  }

  GetGoodsByPriceOder(order: number, list?: p_ex[] | null): p_ex[] {
    const direction = order === SortOrder.Ascending ? 1 : -1;
    return (list ?? this.GetGoodList()).sort((a, b) => direction * (a.price - b.price));
  }

  // The player's own

  OnMySalesListToc(list?: p_ex[] | null) {
    const slots = [...(list ?? [])];
    this.curSaleNum = slots.length;
    while (slots.length < this.MaxSaleItemNum) {
      const role_id = slots.length < this.GetMySaleNum() ? EmptySlot.Free : EmptySlot.Locked;
      slots.push(set(new p_ex(), { role_id }));
    }
    this.shownPanel?.SetMySalesList(slots);
  }

  GetMySaleNum(): number {
    return saleSlots(vipLevel());
  }

  IsMySaleFull(): boolean {
    return this.curSaleNum >= this.GetMySaleNum();
  }

  /** In percent. What is charged and shown is the rate of `VipManager`. */
  GetTax(): number {
    if (vipLevel() < 4) return 20;
    return vipLevel() < 6 ? 15 : 10;
  }

  RefreshMySaleView() {
    this.shownPanel?.RefreshMySaleView();
  }

  ShowSaleTip(item: BaseItemVo) {
    this.shownPanel?.ShowSaleTip(item);
  }

  ShowUnSailTip(item: ListedItem) {
    this.shownPanel?.ShowUnSailTip(item);
  }

  /** For the sell button of a tip, once it has opened the market. */
  ShowMarketToView(page: MarketPage, item: BaseItemVo | null, mode: number) {
    this.panelMarket?.OnViewSwitch(page);
    if (item && mode === MarketManager.ListItem) this.ShowSaleTip(item);
  }
}

export const market = () => getInstance(MarketManager);
