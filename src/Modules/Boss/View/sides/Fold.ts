import { type Sprite, Tween } from '../../../../engine';

interface Slide {
  /** The box's x. */
  open: number;
  folded: number;
  ms: number;
}

/** A box that its button slides off the screen and back. The button is deaf meanwhile, and turns round at the end. */
export class Fold {
  isFold = false;
  private readonly tween = new Tween();

  constructor(
    private readonly box: Sprite,
    private readonly button: Sprite,
    private readonly slide: Slide,
  ) {
    button.on('click', this, this.onClick);
  }

  /** Ends the slide at once, for a screen that hides. */
  complete() {
    this.tween.complete();
  }

  private onClick() {
    const { open, folded, ms } = this.slide;
    this.button.mouseEnabled = false;
    this.isFold = !this.isFold;
    this.tween.to(this.box, { x: this.isFold ? folded : open }, ms, { done: () => this.onComplete() });
  }

  private onComplete() {
    this.button.mouseEnabled = true;
    this.button.scaleX *= -1;
  }
}
