import { bus, getInstance } from '../../../Common';
import { pointer, set, Tween } from '../../../engine';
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
const nothing = -1;
/** Where the mask of the send button stands while the whole combo is left. */
const fullMask = 134;
const second = 1000;

/** Gives to the host of the visited room: gifts that are bought on the spot, or those in the bag. */
export class PanelGiveGift extends ui.WebCast.Panel_GiveGiftUI {
  declare giftList: ListOf<ShopGiftItemRender>;
  declare bagList: ListOf<BagGiftItemRender>;

  private shop = new GiftShelf(this.giftList, this.pagePointView, GiftSource.shop, index => this.select(index));
  private bag = new GiftShelf(this.bagList, this.pagePointView, GiftSource.bag, index => this.select(index));
  private count = new GiftCount(this, () => this.showSum());
  /** A place in the list that shows. */
  private selectedIndex = nothing;

  override onInit() {
    BaseItemRender.setListHandler(this.giftList, (cell, gift, index) =>
      scriptOf(cell, () => new ShopGiftItemRender(cell)).SetData(gift, index, index === this.selectedIndex),
    );
    BaseItemRender.setListHandler(this.bagList, (cell, gift, index) =>
      scriptOf(cell, () => new BagGiftItemRender(cell)).SetData(gift, index, index === this.selectedIndex),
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

  private get selected(): live_gift | null {
    return this.list.array[this.selectedIndex] ?? null;
  }

  private onSelect(tab: number) {
    const isShop = tab === shopTab;
    this.giftList.visible = this.moneyBox.visible = isShop;
    this.bagList.visible = !isShop;
    this.showBagTips(false);
    this.selectedIndex = nothing;
    if (isShop) this.initGiftList();
    else this.initBagList();
  }

  private initGiftList() {
    this.shop.fill(room().getGiftList());
    this.select(0);
    this.updateMoney();
  }

  /** The selected place stays selected, as long as a gift stands there. */
  private initBagList() {
    const gifts = room().getBagGiftList();
    this.bag.fill(gifts);
    this.bagRedPoint.visible = gifts.length > 0;
    this.showBagTips(!gifts.length);
    if (!gifts.length) this.giveInputContainer.visible = false;
    if (!this.selected) this.select(0);
  }

  private showBagTips(isEmpty: boolean) {
    this.bagTips.visible = isEmpty;
    this.niches.visible = !isEmpty;
  }

  private select(index: number) {
    this.selectedIndex = index;
    for (const { renderScript: cell } of this.list.cells) cell?.setSelect(cell.index === index);
    const gift = this.selected;
    if (!gift) return;
    this.count.showGiveGiftView(gift);
    this.showComboOf(gift);
  }

  private updateGiftItem(changed?: p_goods[]) {
    const { bagList } = this;
    if (!bagList.visible) return;
    const isListed = (goods: p_goods) => bagList.array.some(gift => gift?.id === goods.type_id);
    if (!changed?.some(goods => goods.current_num < 1 && isListed(goods))) return bagList.refresh();
    // Another gift moves into the place of one that is used up, and a quick further tap isn't meant for it.
    pointer.endTap();
    this.initBagList();
  }

  // Giving

  private clickGiveBtn() {
    const gift = this.selected;
    if (!gift) return;
    const count = this.count.read();
    if (!count) return Tips.ShowTip('请输入要赠送的礼物数量哦');
    const source = this.giftList.visible ? GiftSource.shop : GiftSource.bag;
    getInstance(WebCastModel).m_live_give_check_tos(gift.id, count, source);
  }

  /** The shelf has the price of one. */
  private showSum() {
    const [money, price] = (this.giftList.visible && this.selected?.consume[0]) || [0, 0];
    const sum = price * (this.count.count ?? 0);
    this.sumTxt.text = sum > price ? `共${sum}${CommonEnum.MoneyCnByType(money)}` : '长按看详情';
  }

  private updateMoney() {
    this.bindMoneyTxt.text = String(Global.role_attr.diamond);
    this.moneyTxt.text = String(Global.role_attr.diamond_white);
  }

  private goCharge() {
    mainUi().OnClickIcon(icons.Icon_Shop);
    this.close();
  }

  // The combo. The room counts its seconds, so it outlasts this dialog.

  private setGiveGiftBtnType() {
    const gift = this.selected;
    if (!gift) return;
    const { id, continuous_time } = gift;
    set(room(), { lastGiftId: id, comboTime: continuous_time, comboMaxTime: continuous_time });
    this.showComboOf(gift);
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
