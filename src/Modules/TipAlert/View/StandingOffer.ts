import type { BaseView } from '../../../Core/View/BaseView';
import type { Box, RichText } from '../../../engine';

/** Fills the open dialog with what is offered right now. False when that is nothing any more. */
export type Renew = () => boolean;

/** Keeps the offer in a dialog true while it is open, whatever its price depends on. */
export class StandingOffer {
  /** From whoever has filled the dialog last. Without it, the dialog stays as it is. */
  renew?: Renew;
  private touched = '';

  constructor(private view: BaseView & { txt_content: RichText; box_btnGroup: Box }) {
    view.timer.everyFrames(1, this, this.update);
    view.box_btnGroup.on('press', this, () => {
      this.touched = view.txt_content.innerHTML;
    });
  }

  /** For a tap that pays: it takes no more than what was written when the finger came down. */
  isAsTouched(): boolean {
    if (!this.renew) return true;
    this.update();
    return !this.view.destroyed && this.view.txt_content.innerHTML === this.touched;
  }

  private update() {
    if (this.renew && !this.renew()) this.view.close();
  }
}

/** For an offer that ends as soon as one more has been bought; the count begins anew each day. */
export function untilBought<Offer>(count: () => number, reckon: (bought: number) => Offer | null) {
  let last = count();
  return () => {
    const before = last;
    last = count();
    return last > before ? null : reckon(last);
  };
}
