import { type List, Tween } from '../../../engine';

const slideTime = 200;

/** Slides a row of icons to the chosen one. Meanwhile it can't be dragged, but a tap on an icon still counts. */
export class StripSlider {
  private readonly tween = new Tween();

  constructor(
    private readonly list: Pick<List, 'hScrollBar' | 'spaceX' | 'width'>,
    private readonly cellWidth: number,
  ) {}

  get running(): boolean {
    return this.tween.running;
  }

  /** Just far enough to show the cell whole. */
  reveal(index: number) {
    this.stop();
    const bar = this.list.hScrollBar;
    const value = this.placeFor(index);
    if (value === bar.value) return;
    bar.touchScroll = false;
    this.tween.to(bar, { value }, slideTime, { done: () => this.stop() });
  }

  /** As `reveal`, but at once. */
  jumpTo(index: number) {
    this.stop();
    this.list.hScrollBar.value = this.placeFor(index);
  }

  stop() {
    this.tween.stop();
    this.list.hScrollBar.touchScroll = true;
  }

  private placeFor(index: number) {
    const { hScrollBar: bar, spaceX, width } = this.list;
    const left = index * (this.cellWidth + spaceX);
    return Math.min(left, Math.max(bar.value, left + this.cellWidth - width));
  }
}
