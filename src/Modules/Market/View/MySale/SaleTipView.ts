import { clamp, getInstance } from '../../../../Common';
import type { Box, Button, TextInput } from '../../../../engine';
import { CommonEnum } from '../../../Common/CommonEnum';
import { GameStringUtil } from '../../../Common/texts/GameStringUtil';
import type { BaseItemVo } from '../../../Package/BaseItemVo';
import { EquipItemVo } from '../../../Package/EquipItemVo';
import { Tips } from '../../../TipAlert/Tips';
import { vips } from '../../../Vip/VipManager';
import { market } from '../../MarketManager';
import { MarketModel } from '../../MarketModel';
import { passwordVip, priceRange } from '../../terms';
import { showGoodsName, unitPriceText } from '../listings';
import { askPassword } from '../PasswordView';
import { StallDialog } from './StallDialog';

/** A piece of equipment goes by its instance, other goods by their type. */
const idOf = (item: BaseItemVo) => (item instanceof EquipItemVo ? item.equipId : item.id);
const countOf = (item: BaseItemVo) => item.m_pgoods?.current_num ?? 1;

/** Puts something of the bag up for sale: how many, for how much in all, and behind which password. */
export class SaleTipView {
  /** The suggested price of one. */
  private cfgPrice = 0;
  private _saleGoodNums = 1;
  private _maxGoodNums = 1;
  private totalPrice = 0;
  private _password = '';
  private _bvo: BaseItemVo;
  private dialog: StallDialog;
  private inputNum: TextInput;
  private inputPrice: TextInput;

  InitView(viewBox: Box) {
    this.dialog = new StallDialog(viewBox, 'saleItem');
    this.dialog.onTaps({
      'counter/btnAdd': () => this.changeGoodNums(1),
      'counter/btnReduce': () => this.changeGoodNums(-1),
      'counter/btnAddTen': () => this.changeGoodNums(this._maxGoodNums),
      'counter/btnReduceTen': () => this.changeGoodNums(-this._maxGoodNums),
      btnPsw: () => this.onPswClick(),
      btnSale: () => this.onSale(),
      btnReturn: () => this.onReturn(),
    });
    this.inputNum = this.dialog.node('counter/inputNum');
    this.inputPrice = this.dialog.node('inputPrice');
    this.inputNum.on('input', this, this.onChangeGoodNum);
    this.inputPrice.on('input', this, this.onChangeGoodPrice);
  }

  OnShow(bvo: BaseItemVo) {
    this._bvo = bvo;
    this.dialog.open(bvo, 1);
    this.resetData();
    this.cfgPrice = bvo.marketPrice ?? 1;
    this._maxGoodNums = countOf(bvo);
    showGoodsName(this.dialog.node('goodsName'), bvo);
    this.dialog.node('goodsDesc').text = bvo.desc;
    const isEquipment = bvo instanceof EquipItemVo;
    this.dialog.node('EquipDesc').visible = isEquipment;
    this.dialog.node('counter').visible = !isEquipment;
    if (isEquipment) this.describe(bvo);
    // While there is no total price yet, this shows the suggested one.
    this.updateUI();
    this.ChangeTotalPrice();
  }

  /** Stays as long as the bag has all that could be sold when it opened. */
  closeIfGone(inBag: BaseItemVo[]) {
    if (!this.dialog.isOpen) return;
    const { marketType } = this._bvo;
    const rest = inBag.find(item => item.marketType === marketType && idOf(item) === idOf(this._bvo));
    if (!rest || countOf(rest) < this._maxGoodNums) this.onReturn();
  }

  onReturn() {
    this.resetData();
    this.dialog.close();
  }

  private resetData() {
    this.totalPrice = 0;
    this.inputNum.text = this._saleGoodNums = 1;
    this.onPswSetUp('');
  }

  private describe({ pos, power, basicAttr }: EquipItemVo) {
    const lines = basicAttr.map(GameStringUtil.EffectToArrayData3).filter(line => line !== null);
    this.dialog.node('EquipDesc/labPart').text = CommonEnum.equipmentPart2Str[pos];
    this.dialog.node('EquipDesc/labScore').text = power;
    this.dialog.node('EquipDesc/txt_basicName').text = lines.map(([name]) => name).join('\n');
    this.dialog.node('EquipDesc/txt_basicName/txt_basicValue').text = lines.map(([, value]) => `+${value}`).join('\n');
  }

  // Count and price

  private changeGoodNums(by: number) {
    this.setCount(this._saleGoodNums + by);
  }

  private onChangeGoodNum() {
    if (this.inputNum.text) return this.setCount(Number(this.inputNum.text) || 0);
    this._saleGoodNums = 0;
    this.inputPrice.text = '';
    this.updateUI();
  }

  private setCount(count: number) {
    this.inputNum.text = this._saleGoodNums = clamp(count, 1, this._maxGoodNums);
    this.ChangeTotalPrice();
    this.updateUI();
  }

  private ChangeTotalPrice() {
    this.totalPrice = clamp(this._saleGoodNums * this.cfgPrice, priceRange.least, priceRange.most);
    this.inputPrice.text = this.totalPrice;
  }

  /** A typed 1 stays: more digits may follow. */
  private onChangeGoodPrice() {
    const { text } = this.inputPrice;
    this.totalPrice = text ? Math.min(Number(text) || priceRange.least, priceRange.most) : 0;
    if (this.totalPrice !== Number(text)) this.inputPrice.text = this.totalPrice;
    this.updateUI();
  }

  private updateUI() {
    const { totalPrice, _saleGoodNums: count } = this;
    this.dialog.node('labSinglePrice').text =
      totalPrice > 0 && count > 0 ? unitPriceText(totalPrice, count) : `建议单价:${this.cfgPrice}`;
  }

  // Selling

  private onPswClick() {
    if (vips().NowVipLevel < passwordVip) Tips.ShowTip('请升级到 vip3 以上使用密码交易！');
    else askPassword(password => this.dialog.isOpen && this.onPswSetUp(password));
  }

  private onPswSetUp(password: string) {
    this._password = password;
    this.dialog.node<Button>('btnSale').label = password ? '密码寄售' : '寄售';
  }

  private onSale() {
    const { _bvo: item, _saleGoodNums: count, totalPrice, _password } = this;
    if (market().IsMySaleFull()) return Tips.ShowTip('出售物品数量已达到上限');
    if (totalPrice < priceRange.least) return Tips.ShowTip('销售物品总价必须大于 1 ！');
    if (count < 1) return Tips.ShowTip('出售数量必须大于 0 ！');
    if (getInstance(MarketModel).SaleGoodsTos(item.marketType ?? 0, idOf(item), count, totalPrice, _password))
      this.onReturn();
  }
}
