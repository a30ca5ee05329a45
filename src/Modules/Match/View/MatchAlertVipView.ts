/*
 * Shows one dialog in two forms: a purchase to confirm or decline, or an alert with a single
 * button. The static methods sort flat argument lists into one offer, and `open` gives it to the
 * view already on screen or pops a new one. A tap goes through `answer`, which asks the standing
 * offer first, then runs the handler kept for that button and closes the view.
 */
import { views } from '../../../Core/View/UIManager';
import type { Button } from '../../../engine';
import * as ui from '../../../ui';
import type { Cost } from '../../Config/Tables';
import { type Renew, StandingOffer } from '../../TipAlert/View/StandingOffer';
import { showVipLevels } from '../../TipAlert/View/showVipLevels';
import { showTicket, ticketsHeld } from '../tickets';

/** The content is rich text. */
type Question = [title: string, content: string, leftVip: number, rightVip: number];
type Answer = [handler: (() => void) | null, label: string | null];
type Rights = [leftVipTip: string, rightVipTip: string];

/** What `ShowConfirm` is given. */
export type EntryPurchase = [...Question, ...Answer, ...Answer, ...Rights, item: Cost[]];

/**
 * The key `ok` in `answers` tells the two forms apart; an offer without it brings both answers and
 * the item that pays.
 */
interface Offer {
  question: Question;
  rights: Rights;
  answers: { ok: Answer } | { confirm: Answer; cancel: Answer; item: Cost[] };
  renew?: Renew;
}

/** Sells one more entry, for diamonds or for an item. Every button closes it. */
export class MatchAlertVipView extends ui.Match.MatchAlertVipUI {
  private standing = new StandingOffer(this);
  /**
   * The click listeners are attached once, in the constructor, while the handlers change with the
   * offer, so a tap looks its handler up here.
   */
  private handlers = new Map<Button, Answer[0]>();

  constructor() {
    super();
    this.btn_close.on('click', this, this.close, [true]);
    for (const button of [this.btn_ok, this.btn_confirm, this.btn_cancel]) {
      button.on('click', this, this.answer, [button]);
    }
  }

  static ShowConfirm(...values: [...EntryPurchase, renew?: Renew]) {
    const [title, content, leftVip, rightVip, onConfirm, confirmTxt, onCancel, cancelTxt, left, right, item, renew] =
      values;
    open({
      question: [title, content, leftVip, rightVip],
      rights: [left, right],
      answers: { confirm: [onConfirm, confirmTxt], cancel: [onCancel, cancelTxt], item },
      renew,
    });
  }

  /** An offer that is drawn anew whenever `reckon` gives something else. */
  static offer(reckon: () => EntryPurchase | null): boolean {
    // When `reckon` gives null nothing opens and the result is false. Otherwise the same `reckon`
    // goes along in the renewal callback, so a renewed offer is reckoned afresh and can be renewed
    // again.
    const purchase = reckon();
    if (purchase) MatchAlertVipView.ShowConfirm(...purchase, () => MatchAlertVipView.offer(reckon));
    return !!purchase;
  }

  static ShowAlert(...values: [...Question, ...Answer, ...Rights]) {
    const [title, content, leftVip, rightVip, onOk, okTxt, ...rights] = values;
    open({ question: [title, content, leftVip, rightVip], rights, answers: { ok: [onOk, okTxt] } });
  }

  /**
   * Runs again on an open view when `open` refills it, so it must replace what shows. A listener
   * attached here would pile up with each refill.
   */
  override onInit({ question: [title, content, leftVip, rightVip], rights, answers, renew }: Offer) {
    this.standing.renew = renew;
    this.txt_title.text = title;
    this.txt_content.innerHTML = content;
    showVipLevels(this, leftVip, rightVip);
    [this.txt_curVip.text, this.txt_nextVip.text] = rights;
    this.btn_ok.visible = 'ok' in answers;
    this.box_btnGroup.visible = !this.btn_ok.visible;
    // The single button ends the filling here, since an alert has no item to count or picture.
    if ('ok' in answers) return this.setAnswer(this.btn_ok, answers.ok, '确定');
    this.setAnswer(this.btn_confirm, answers.confirm, '确定');
    this.setAnswer(this.btn_cancel, answers.cancel, '取消');
    this.ticketNum.text = `拥有数量：${ticketsHeld(answers.item)}`;
    showTicket(answers.item, this.itemIcon);
  }

  private setAnswer(button: Button, [handler, label]: Answer, usualLabel: string) {
    // An empty label falls back to the usual one just as null does.
    button.label = label || usualLabel;
    this.handlers.set(button, handler);
  }

  private answer(button: Button) {
    // If this gives false, the tap does nothing: no handler runs and the view stays.
    if (!this.standing.isAsTouched()) return;
    this.handlers.get(button)?.();
    this.close();
  }
}

/** One that is open is filled anew. */
function open(offer: Offer) {
  const view = views().getView(MatchAlertVipView);
  if (view) view.onInit(offer);
  else views().popView(MatchAlertVipView, [offer]);
}
