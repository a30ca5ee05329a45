/*
 * Shows speech bubbles that follow a moving spot and reuses them afterwards. `showDialog` takes a
 * bubble from the stock or makes one; the bubble then fades in, stays, fades out and puts itself
 * back. In the meantime it steers the alpha of the parts it covers, and gives them back fully
 * visible at the end.
 */
import { type Label, type Sprite, set, Tween } from '../../../engine';
import { clonePart } from '../item/clonePart';
import { Stock } from './Stock';
import { type Pair, shape } from './shape';

/** Milliseconds. */
const fadeTime = 400;
const stayTime = 1500;

/** What the fighters say. */
export class DialogPool {
  static instance: DialogPool | null = null;

  private readonly bubbles = new Stock<DialogItem>();

  constructor(readonly parentNode: Sprite) {
    DialogPool.instance = this;
  }

  /** The bubble stands on `spot`, and goes along when that moves. What it covers gives way to it. */
  showDialog(text: string, isLeft: boolean, spot: () => Pair, covered: Sprite[]) {
    // All bubbles are alike, so the stock holds them under the single kind 0.
    const make = () => new DialogItem(this.parentNode.addChild(clonePart('Dialog')), this);
    this.bubbles.take(0, make).showDialog(text, isLeft, spot, covered);
  }

  cache(item: DialogItem) {
    this.bubbles.putBack(0, item);
  }

  destroy() {
    DialogPool.instance = null;
    this.bubbles.destroy();
  }
}

class DialogItem {
  private covered: Sprite[] = [];

  constructor(
    readonly nodeItem: Sprite,
    private readonly pool: DialogPool,
  ) {}

  showDialog(text: string, isLeft: boolean, spot: () => Pair, covered: Sprite[]) {
    const node = this.nodeItem;
    this.covered = covered;
    node.findChild<Label>('txt_content').text = text;
    node.findChild<Sprite>('img_bg').scaleX = isLeft ? 1 : -1;
    set(node, { alpha: 0, visible: true });
    // At a bubble alpha of 0.2 the covered parts are at 0.4; from one third on they are at 0.
    const follow = () => {
      shape(node, null, spot());
      // What the bubble covers fades early and returns late, so that the two texts never mix.
      this.uncover(Math.max(0, 1 - 3 * node.alpha));
    };
    // Runs once right away, so that a reused bubble doesn't start at its last place.
    follow();
    node.timer.everyFrames(1, this, follow);
    Tween.to(node, { alpha: 1 }, fadeTime);
    // Counted from the start of the fade-in: about 1100 ms at full strength, and gone after 1900.
    node.timer.after(stayTime, this, this.hideDialog);
  }

  hideDialog() {
    Tween.to(this.nodeItem, { alpha: 0 }, fadeTime, { done: () => this.onHideComplete() });
  }

  destroy() {
    this.nodeItem.destroy();
  }

  private onHideComplete() {
    this.nodeItem.visible = false;
    // Ends `follow`, which would otherwise go on moving a bubble that is back in the stock.
    this.nodeItem.timer.stopAll(this);
    this.uncover(1);
    // Comes last, since from here on the bubble can be taken for another text.
    this.pool.cache(this);
  }

  private uncover(alpha: number) {
    for (const part of this.covered) part.alpha = alpha;
  }
}
