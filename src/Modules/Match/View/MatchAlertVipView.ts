import { getInstance } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import type { Button } from '../../../engine';
import * as ui from '../../../ui';
import type { Cost } from '../../Config/Tables';
import { showVipLevels } from '../../TipAlert/View/showVipLevels';
import { showTicket, ticketsHeld } from '../tickets';

/** The content is rich text. */
type Question = [title: string, content: string, leftVip: number, rightVip: number];
type Answer = [handler: (() => void) | null, label: string | null];
type Offer = [...Question, ...Answer, ...Answer, leftVipTip: string, rightVipTip: string, item: Cost[]];

/** Sells one more entry, for diamonds or for an item. Every button closes it. */
export class MatchAlertVipView extends ui.Match.MatchAlertVipUI {
  /** One that is open is filled anew. */
  static ShowConfirm(...offer: Offer) {
    const views = getInstance(UIManager);
    const view = views.getView(MatchAlertVipView);
    if (view) view.onInit(offer);
    else views.popView(MatchAlertVipView, [offer]);
  }

  override onInit(offer: Offer) {
    const [title, content, leftVip, rightVip, onConfirm, confirmTxt, onCancel, cancelTxt, left, right, item] = offer;
    this.txt_title.text = title;
    this.txt_content.innerHTML = content;
    showVipLevels(this, leftVip, rightVip);
    this.txt_curVip.text = left;
    this.txt_nextVip.text = right;
    this.ticketNum.text = `拥有数量：${ticketsHeld(item)}`;
    showTicket(item, this.itemIcon);
    this.setAnswer(this.btn_confirm, onConfirm, confirmTxt || '确定');
    this.setAnswer(this.btn_cancel, onCancel, cancelTxt || '取消');
    this.btn_close.on('click', this, this.close, [true]);
  }

  private setAnswer(button: Button, handler: Answer[0], label: string) {
    button.label = label;
    button.off('click', this, this.answer);
    button.on('click', this, this.answer, [handler]);
  }

  private answer(handler: Answer[0]) {
    handler?.();
    this.close();
  }
}
