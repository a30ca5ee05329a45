/*
 * Offers a paid boost for the order being fought and shows how many have been used. The popup
 * holds no counts of its own: taps change orders() or send a request, and the change events then
 * lead back to a redraw.
 */
import { bus, getInstance, tell } from '../../../Common';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { OrderManager, orders } from '../OrderManager';
import { OrderModel } from '../OrderModel';
import { CheckBtn } from './CheckBtn';

/**
 * Gives 0 when no order is being fought.
 */
const foughtOrder = () => orders().MonsterData?.pdOrder.id ?? 0;

/** Cheers the employees on in a limited-time order, for a price. */
export class TipInspire extends ui.Order.TipInspireUI {
  private readonly autoBox = new CheckBtn(this.CheckAutoStageUp);

  override onInit(_orderId?: number) {
    const { GetColorString } = GameStringUtil;
    this.txt_msg.innerHTML =
      GetColorString('每次鼓舞提升', '#2a3258') +
      GetColorString('10%', '#2e9500') +
      GetColorString('的员工伤害和点击伤害', '#2a3258');
    this.btn_close.on('click', this, this.close, [true]);
    this.btn_single.on('click', this, this.OnInspireClick);
    this.CheckAutoStageUp.on('click', this, this.OnClickCheckBtn);
  }

  override onShow() {
    bus().on(OrderManager.EventInspireChange, this, this.UpdateView);
    bus().on(OrderManager.EventAutoInspireChange, this, this.EventAutoInspireChange);
    this.UpdateView();
  }

  private UpdateView() {
    const { inspireCost, inspireMaxTimes } = orders().settings;
    const used = orders().GetOrderInspireTimes(foughtOrder());
    CommonEnum.SetMoneyIcon(this.imgMoney, inspireCost.type);
    this.txtMoney.text = inspireCost.price;
    this.txt_count.text = `${used}/${inspireMaxTimes}`;
    // With 3 of 10 used the bar stands at 0.3. A maximum of 0 gives a full bar instead of a
    // division by zero, and the button is then disabled as well.
    this.bar.setValue(inspireMaxTimes ? used / inspireMaxTimes : 1);
    this.ChangeToMaxState(used >= inspireMaxTimes);
    this.EventAutoInspireChange();
  }

  private ChangeToMaxState(isMax: boolean) {
    // The offer and the notice of the maximum take turns; exactly one of them is visible.
    this.txt_msg.visible = this.txt_msgMaxVal.visible = !isMax;
    this.txt_max.visible = this.btn_single.disabled = isMax;
  }

  private EventAutoInspireChange() {
    this.autoBox.ChangeSelect(orders().autoInspire);
  }

  private OnInspireClick() {
    // Only sends the request. The count on screen changes when EventInspireChange runs UpdateView.
    getInstance(OrderModel).m_order_inspire_tos(foughtOrder());
  }

  private OnClickCheckBtn() {
    // The choice lives in orders(), not in the box. The event then brings the box into line, and
    // the check comes last so that it already sees the new choice.
    orders().autoInspire = !orders().autoInspire;
    tell(OrderManager.EventAutoInspireChange);
    orders().CheckAndAutoInspire();
  }
}
