/*
 * Shows the price of a job and reports the player's choice through one of two handlers. show
 * stores both and opens the box; each button goes through answer.
 */
import { call, type Fn, type Sprite } from '../../../engine';
import { CommonItem } from '../../Package/View/CommonItem';
import { cards } from '../CardManager';
import { CardPart } from './CardPart';

/** Asks before a second job of a layer is paid for. */
export class PromoteConfirmView extends CardPart {
  private readonly item = this.find('itemBox').addChild(new CommonItem());
  private confirmHandler: Fn | null = null;
  private cancelHandler: Fn | null = null;

  constructor(node: Sprite) {
    super(node);
    this.onTap('btnConfirm', () => this.answer(this.confirmHandler));
    this.onTap('btnCancel', () => this.answer(this.cancelHandler));
  }

  show(jobId: number, confirmHandler: Fn | null = null, cancelHandler: Fn | null = null) {
    this.confirmHandler = confirmHandler;
    this.cancelHandler = cancelHandler;
    // The first entry of cost2 is the price shown; an unknown job gives an empty array.
    this.item.setDataByArray(cards().getJob(jobId)?.cost2[0] ?? []);
    this.OnEnable();
  }

  /**
   * Closing from outside calls neither handler.
   */
  close() {
    this.ClosePanel();
  }

  private answer(handler: Fn | null) {
    // The box closes first, so that a handler which opens it again doesn't find it closed
    // afterwards.
    this.close();
    call(handler);
  }
}
