import { views } from '../../../Core/View/UIManager';
import { call, type Fn } from '../../../engine';
import * as ui from '../../../ui';
import { type Renew, StandingOffer } from './StandingOffer';
import { showVipLevels } from './showVipLevels';

enum Kind {
  Confirm = 1,
  Single = 2,
}

/** The content is rich text. */
type Question = [title: string, content: string, leftVip: number, rightVip: number];
type Answer = [handler?: Fn | null, label?: string | null];
/** What each of the two levels allows. */
type Rights = [leftVipTip?: string | null, rightVipTip?: string | null];

type Confirm = [...Answer, ...Answer, ...Rights, renew?: Renew];
type Single = [...Answer, ...Rights];
/** The kind tells which of the two follows the question. */
type Offer = [kind: Kind, ...Question, ...unknown[]];

/** What `ShowConfirm` is given for a purchase. */
export type Purchase = [
  ...Question,
  ...[onConfirm: Fn | null, label: string | null],
  ...[onCancel: Fn | null, label: string | null],
  ...[leftVipTip: string, rightVipTip: string],
];

/** Offers more uses of something a day, and shows how many the next VIP level would give. */
export class AlertVipView extends ui.TipAlert.AlertVipUI {
  confirmHandler: Fn | null = null;
  cancelHandler: Fn | null = null;
  okHandler: Fn | null = null;
  private standing = new StandingOffer(this);

  constructor() {
    super();
    this.btn_close.on('click', this, this.onCloseClick);
    this.btn_ok.on('click', this, this.onOkClick);
    this.btn_cancel.on('click', this, this.onCancelClick);
    this.btn_confirm.on('click', this, this.onConfirmClick);
  }

  /** The answers are confirm and cancel. It stays open when confirmed, to buy again. */
  static ShowConfirm(...values: [...Question, ...Confirm]) {
    AlertVipView.open(Kind.Confirm, ...values);
  }

  /** An offer that is drawn anew whenever `reckon` gives something else. False when there is none. */
  static offer(reckon: () => Purchase | null): boolean {
    const purchase = reckon();
    if (purchase) AlertVipView.ShowConfirm(...purchase, () => AlertVipView.offer(reckon));
    return !!purchase;
  }

  static ShowAlert(...values: [...Question, ...Single]) {
    AlertVipView.open(Kind.Single, ...values);
  }

  /** One that is open is filled anew. */
  private static open(...offer: Offer) {
    const view = views().getView(AlertVipView);
    if (view) view.onInit(...offer);
    else views().popView(AlertVipView, offer);
  }

  override onInit(...offer: Offer) {
    const [kind, title, content, leftVip, rightVip, ...answers] = offer;
    this.txt_title.text = title;
    this.txt_content.innerHTML = content;
    this.refreshVip(leftVip, rightVip);
    this.box_btnGroup.visible = kind === Kind.Confirm;
    this.btn_ok.visible = kind === Kind.Single;
    if (kind === Kind.Confirm) this.setConfirm(answers as Confirm);
    else this.setSingle(answers as Single);
  }

  refreshVip(leftVip: number, rightVip: number) {
    showVipLevels(this, leftVip, rightVip);
  }

  onConfirmClick() {
    if (this.standing.isAsTouched()) call(this.confirmHandler);
  }

  onCancelClick() {
    call(this.cancelHandler);
    this.close();
  }

  onOkClick() {
    call(this.okHandler);
    this.close();
  }

  onCloseClick() {
    if (this.box_btnGroup.visible) this.onCancelClick();
    else this.onOkClick();
  }

  private setConfirm([onConfirm = null, confirmTxt, onCancel = null, cancelTxt, left, right, renew]: Confirm) {
    this.standing.renew = renew;
    this.confirmHandler = onConfirm;
    this.cancelHandler = onCancel;
    this.btn_confirm.label = confirmTxt || '确定';
    this.btn_cancel.label = cancelTxt || '取消';
    this.writeRights(left, right);
  }

  private setSingle([onOk = null, okTxt, left, right]: Single) {
    this.standing.renew = undefined;
    this.okHandler = onOk;
    this.btn_ok.label = okTxt || '确定';
    this.writeRights(left, right);
  }

  private writeRights(...[left, right]: Rights) {
    this.txt_curVip.text = left ?? '';
    this.txt_nextVip.text = right ?? '';
  }
}
