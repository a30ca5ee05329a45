import { clamp } from '../../../Common';
import { call, type Fn } from '../../../engine';
import * as ui from '../../../ui';
import type { BaseItemVo } from '../../Package/BaseItemVo';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { mates } from '../ConAndSoulManager';
import { rowOf } from '../lookups';

function mostToSend(smId: number, { id, m_pgoods }: BaseItemVo) {
  if (!mates().hasSendTimesLimit(id)) return heldOf(id);
  return Math.min(m_pgoods?.current_num ?? 0, mates().getRestSendGiftTimes(smId, id));
}

/** Asks how many of a gift to give. */
export class PopViewGiftBatchUse extends ui.ConAndSoulMate.PopViewSmGiftBatchUseUI {
  private most = 0;
  private favour = 0;
  /** It stays while the field is emptied for typing. */
  private count = 0;

  override onInit(smId: number, item: BaseItemVo, whenChosen: Fn<[count: number]>) {
    const gift = rowOf('beauty_gift', item.id);
    this.most = mostToSend(smId, item);
    this.favour = gift?.favor ?? 0;
    this.box1.addChild(new CommonItem()).setDataByVo(item, this.most, true);
    this.typeBox0.visible = gift?.type === 0;
    this.typeBox1.visible = gift?.type === 1;
    this.setCount(this.most);

    const steps = [this.btn_sub10, this.btn_sub, this.btn_add, this.btn_add10];
    for (const [i, by] of [-10, -1, 1, 10].entries()) steps[i].on('click', this, () => this.setCount(this.count + by));
    this.ipt_num.on('input', this, () => this.setCount(this.typed));
    this.ipt_num.on('focus', this, () => (this.ipt_num.text = ''));
    this.btn_ok.on('click', this, this.confirm, [whenChosen]);
    this.btn_close.on('click', this, this.close, [true]);
  }

  private get typed() {
    return Number.parseInt(this.ipt_num.text, 10) || 0;
  }

  private setCount(count: number) {
    this.count = clamp(count, 0, this.most);
    this.ipt_num.text = this.count;
    this.textAddNum.text = `+${this.favour * this.count}`;
  }

  private confirm(whenChosen: Fn<[count: number]>) {
    if (this.typed < 1) return Tips.ShowTip('请输入正确的数量');
    this.close();
    call(whenChosen, this.count);
  }
}
