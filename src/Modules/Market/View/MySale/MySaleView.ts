import { bus, getInstance } from '../../../../Common';
import type { Box } from '../../../../engine';
import { BaseItemRender, type ListOf } from '../../../../Manager/BaseItemRender';
import { CommonEnum } from '../../../Common/CommonEnum';
import { MarketType } from '../../../Common/enums';
import { equipment } from '../../../Equipment/EquipmentManager';
import type { p_ex } from '../../../Net/Proto';
import type { BaseItemVo } from '../../../Package/BaseItemVo';
import { bag } from '../../../Package/PackageManager';
import { MarketModel } from '../../MarketModel';
import { isInClass } from '../../terms';
import { type ListedItem, stopClocks } from '../listings';
import { MySalePackRender } from './MySalePackRender';
import { MySaleRender } from './MySaleRender';
import { SaleTipView } from './SaleTipView';
import { UnsaleTipView } from './UnsaleTipView';

const sparePieces = () =>
  equipment()
    .GetUnbindEquipList()
    .sort((a, b) => a.sex - b.sex || b.step - a.step || b.color - a.color || b.star - a.star);

const goodsOf = (marketClass: MarketType) =>
  bag()
    .GetUnBindPackGoods()
    .filter(({ marketType }) => isInClass(marketType ?? 0, marketClass));

/** What each tab of the bag offers. */
const packTabs: (() => BaseItemVo[])[] = [sparePieces, () => goodsOf(MarketType.SHOW), () => goodsOf(MarketType.GOODS)];

/** The player's stall, and below it what of the bag may be sold. */
export class MySaleView {
  private _view: Box;
  private _saleList: ListOf<MySaleRender>;
  private _packList: ListOf<MySalePackRender>;
  private readonly _saleTipView = new SaleTipView();
  private readonly _unsaleTipView = new UnsaleTipView();
  private _selectPackIndex = 0;

  InitView(viewBox: Box) {
    this._view = viewBox;
    this._saleList = viewBox.findChild('saleList');
    this._packList = viewBox.findChild('packList');
    BaseItemRender.setListHandler(this._saleList, MySaleRender);
    BaseItemRender.setListHandler(this._packList, MySalePackRender);
    this._saleList.array = [];
    this._packList.array = [];
    this._saleTipView.InitView(viewBox.findChild('saleTip'));
    this._unsaleTipView.InitView(viewBox.findChild('unsaleTip'));
    for (const index of packTabs.keys()) {
      viewBox.findChild<Box>(`PackTab${index}`).on('click', this, () => this.OnPackSwitch(index));
    }
  }

  OnShow() {
    this.closeDialogs();
    this.Refresh();
    bus().on(CommonEnum.EventKey_RefreshEquipment, this, this.Refresh);
  }

  onHide() {
    bus().off(CommonEnum.EventKey_RefreshEquipment, this, this.Refresh);
    this.closeDialogs();
    stopClocks(this._saleList.cells);
  }

  Refresh() {
    getInstance(MarketModel).GetMySaleGoods();
    this.OnPackSwitch(this._selectPackIndex);
    this._saleTipView.closeIfGone(packTabs.flatMap(offer => offer()));
  }

  OnPackSwitch(index: number) {
    for (const tab of packTabs.keys()) this._view.findChild(`PackTab${tab}/btnBg`).visible = tab === index;
    this._packList.array = packTabs[index]();
    const nothing = this._view.findChild('nothingToSell');
    nothing.visible = !this._packList.array.length;
    const isElsewhere = packTabs.some(offer => offer().length);
    nothing.findChild('elsewhere').visible = isElsewhere;
    nothing.findChild('nowhere').visible = !isElsewhere;
    this._selectPackIndex = index;
  }

  SetMySalesList(list: p_ex[]) {
    this._saleList.array = list;
  }

  UpdtMySales(id: number, time: number) {
    for (const listing of this._saleList.array) if (listing.id === id) listing.ctime = time;
    this._saleList.refresh();
  }

  ShowSailTip(bvo: BaseItemVo) {
    this._saleTipView.OnShow(bvo);
  }

  ShowUnSailTip(bvo: ListedItem) {
    this._unsaleTipView.OnShow(bvo);
  }

  private closeDialogs() {
    this._saleTipView.onReturn();
    this._unsaleTipView.onReturn();
  }
}
