import { bus, getInstance } from '../../../Common';
import { Tween } from '../../../engine';
import { BaseItemRender, type ListOf, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import type { live_gift } from '../../Config/Tables';
import { mainUi } from '../../MainUI/MainUiManager';
import type { p_goods } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { GiftSource } from '../enums';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { GiftCount } from './GiftCount';
import { GiftShelf } from './GiftShelf';
import { BagGiftItemRender, ShopGiftItemRender } from './giftCells';

const shopTab = 0;
/** Where the mask of the send button stands while the whole combo is left. */
const fullMask = 134;
const second = 1000;

/** Gives to the host of the visited room: gifts that are bought on the spot, or those in the bag. */
export class PanelGiveGift extends ui.WebCast.Panel_GiveGiftUI {
  declare giftList: ListOf<ShopGiftItemRender>;
  declare bagList: ListOf<BagGiftItemRender>;

  private shop = new GiftShelf(this.giftList, this.pagePointView, GiftSource.shop, index => this.choose(index));
  private bag = new GiftShelf(this.bagList, this.pagePointView, GiftSource.bag, index => this.choose(index));
  private counter = new GiftCount(this, () => this.showSum());
  /** Stays the same wherever the list moves, until the bag has none of it left. */
  private selected: live_gift | null = null;

  override onInit() {
    BaseItemRender.setListHandler(this.giftList, (cell, gift, index) =>
      scriptOf(cell, () => new ShopGiftItemRender(cell)).SetData(gift, index, !!gift && gift === this.selected),
    );
    BaseItemRender.setListHandler(this.bagList, (cell, gift, index) =>
      scriptOf(cell, () => new BagGiftItemRender(cell)).SetData(gift, index, !!gift && gift === this.selected),
    );
    this.closeBg.on('click', this, this.close, [true]);
    this.giveBtn.on('click', this, this.clickGiveBtn);
    this.addMoneyBtn.on('click', this, this.goCharge);
    this.addBindMoneyBtn.on('click', this, this.goCharge);
    this.tab_nav.selectHandler = index => this.onSelect(index);
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_LiveUpdateBtn, this, this.setGiveGiftBtnType);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateGiftItem);
    bus().on(CommonEnum.EventKey_MoneyUpdt, this, this.updateMoney);
    this.tab_nav.selectedIndex = shopTab;
    this.bagRedPoint.visible = room().getBagGiftList().length > 0;
    this.rise.play();
  }

  // Choosing

  private get list() {
    return this.giftList.visible ? this.giftList : this.bagList;
  }

  private onSelect(tab: number) {
    const isShop = tab === shopTab;
    this.giftList.visible = this.moneyBox.visible = isShop;
    this.bagList.visible = !isShop;
    this.showBagTips(false);
    if (isShop) this.initGiftList();
    else this.initBagList();
    this.choose(0);
  }

  private initGiftList() {
    this.shop.fill(room().getGiftList());
    this.updateMoney();
  }

  private initBagList() {
    const gifts = room().getBagGiftList();
    this.bag.fill(gifts);
    this.bagRedPoint.visible = gifts.length > 0;
    this.showBagTips(!gifts.length);
  }

  private showBagTips(isEmpty: boolean) {
    this.bagTips.visible = isEmpty;
    this.niches.visible = !isEmpty;
  }

  private choose(index: number) {
    this.select(this.list.array[index] ?? null);
  }

  private select(gift: live_gift | null) {
    this.selected = gift;
    for (const { renderScript: cell } of this.list.cells) cell?.setSelect(!!gift && cell.cfg === gift);
    this.giveInputContainer.visible = !!gift;
    if (!gift) return;
    this.counter.showGiveGiftView(gift);
    this.showComboOf(gift);
  }

  private updateGiftItem(changed?: p_goods[]) {
    const { bagList, selected } = this;
    if (!bagList.visible) return;
    const isListed = (goods: p_goods) => bagList.array.some(gift => gift?.id === goods.type_id);
    if (!changed?.some(goods => goods.current_num < 1 && isListed(goods))) return bagList.refresh();
    this.initBagList();
    // A further tap on the button isn't meant for another gift.
    if (selected && !bagList.array.includes(selected)) this.select(null);
  }

  // Giving

  private clickGiveBtn() {
    const gift = this.selected;
    if (!gift) return;
    const count = this.counter.read();
    if (!count) return Tips.ShowTip('请输入要赠送的礼物数量哦');
    const source = this.giftList.visible ? GiftSource.shop : GiftSource.bag;
    getInstance(WebCastModel).m_live_give_check_tos(gift.id, count, source);
  }

  /** The shelf has the price of one. */
  private showSum() {
    const [money, price] = (this.giftList.visible && this.selected?.consume[0]) || [0, 0];
    const sum = price * (this.counter.count ?? 0);
    this.sumTxt.text = sum > price ? `共${sum}${CommonEnum.MoneyCnByType(money)}` : '长按看详情';
    this.giveBtn.gray = this.giveBtnTxt.gray = sum > 0 && !Global.IsMoneyEnough(money, sum);
  }

  private updateMoney() {
    this.bindMoneyTxt.text = String(Global.role_attr.diamond);
    this.moneyTxt.text = String(Global.role_attr.diamond_white);
    this.showSum();
  }

  private goCharge() {
    mainUi().OnClickIcon(icons.Icon_Shop);
    this.close();
  }

  // The combo. The room counts its seconds, so it outlasts this dialog.

  private setGiveGiftBtnType() {
    if (this.selected) this.showComboOf(this.selected);
  }

  private showComboOf(gift: live_gift) {
    const { lastGiftId, comboTime, comboMaxTime } = room();
    if (gift.id !== lastGiftId) return this.showNoCombo();
    if (!comboTime) return;
    this.giveBtnMask.x = (fullMask * comboTime) / comboMaxTime;
    this.timer.every(second, this, this.setComboTime);
    this.setComboTime();
  }

  private setComboTime() {
    const { lastGiftId, comboTime, comboMaxTime } = room();
    if (comboTime && this.selected?.id !== lastGiftId) return this.showNoCombo();
    if (!comboTime) this.timer.stop(this, this.setComboTime);
    this.giveBtnTxt.text = comboTime ? `连击${comboTime}S` : '赠送';
    const x = comboTime && (fullMask * (comboTime - 1)) / comboMaxTime;
    Tween.to(this.giveBtnMask, { x }, second, { replace: true });
  }

  private showNoCombo() {
    Tween.stopAll(this.giveBtnMask);
    this.giveBtnMask.x = 0;
    this.giveBtnTxt.text = '赠送';
  }
}
