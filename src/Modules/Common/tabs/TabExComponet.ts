import { Box, type Panel, Picture, pointer, type Sprite, type Tab, Tween } from '../../../engine';

/**
 * A strip of tabs that scrolls sideways, with red points. An arrow at its end shows while there are more tabs to the
 * right, and turns the page; after the last one, another in its place leads back to the first.
 */
export class TabExComponet {
  pl_content: Panel;
  tab_nav: Tab;
  img_arrow: Picture;
  img_arrowRedPoint: Picture;
  private img_back: Picture | null;
  box_redPoint = new Box();
  redPointList: Picture[] = [];
  redPointState: boolean[] = [];
  /** From one tab to the next. */
  itemWidth: number;
  curLabelCnt = 0;
  private _rightIndex = Number.NaN;
  private turning = new Tween();

  /** `showLabelNum`: how many tabs are in view. */
  constructor(
    readonly nodeItem: Sprite,
    readonly redPointStartX: number,
    readonly tabSkinWidth: number,
    readonly showLabelNum: number,
  ) {
    this.pl_content = nodeItem.findChild('pl_content');
    this.tab_nav = this.pl_content.findChild('tab_nav');
    this.img_arrow = nodeItem.findChild('img_arrow');
    this.img_back = nodeItem.childIfAny('img_back');
    this.img_arrowRedPoint = nodeItem.findChild('img_arrowRedPoint');
    this.img_arrowRedPoint.visible = false;
    this.itemWidth = this.tab_nav.space + tabSkinWidth;

    this.box_redPoint.x = redPointStartX;
    this.box_redPoint.width = 1;
    this.pl_content.addChild(this.box_redPoint);

    const bar = this.pl_content.hScrollBar;
    bar.visible = bar.mouseEnabled = bar.wheel = false;
    bar.changeHandler = value => this.onScrollChange(value);
    this.img_arrow.on('click', this, this.onArrowClick);
    // Whoever taps on to reach the end isn't led back.
    this.img_back?.on('click', this, () => pointer.isBlind || this.turnTo(0));
  }

  get selectHandler() {
    return this.tab_nav.selectHandler;
  }
  set selectHandler(handler) {
    this.tab_nav.selectHandler = handler;
  }

  get labels(): string[] {
    return this.tab_nav.labels.split(',');
  }
  set labels(labels: string[] | null) {
    if (!labels) return;
    this.curLabelCnt = labels.length;
    this.tab_nav.labels = labels.join(',');
    this.init();
  }

  get labelsCnt() {
    return this.curLabelCnt;
  }

  get selectedIndex() {
    return this.tab_nav.selectedIndex;
  }
  /** A tab that is out of view comes to the front. */
  set selectedIndex(index: number) {
    this.tab_nav.selectedIndex = index;
    if (index < 0 || (index > this.rightIndex - this.showLabelNum && index < this.rightIndex)) return;
    this.pl_content.timer.later(this, this.scrollTo, [index < this.showLabelNum ? 0 : index]);
  }

  /** The first tab that is not wholly in view on the right; the number of tabs when there is none. */
  get rightIndex() {
    return this._rightIndex;
  }
  set rightIndex(index: number) {
    if (index === this._rightIndex) return;
    this._rightIndex = index;
    this.refreshArrow();
  }

  init() {
    this.turning.complete();
    this.tab_nav.width = this.curLabelCnt * this.itemWidth;
    this.initRedPoint();
    this.pl_content.refresh();
    this.pl_content.hScrollBar.value = 0;
    this.onScrollChange(0);
    // With other tabs, `rightIndex` may be the same as before, and then doesn't refresh the arrow.
    this.refreshArrow();
  }

  initRedPoint() {
    for (let i = this.redPointList.length; i < this.curLabelCnt; i++) {
      const point = this.box_redPoint.addChild(new Picture(this.img_arrowRedPoint.skin));
      point.x = i * this.itemWidth;
      this.redPointList.push(point);
    }
    for (const point of this.redPointList) point.visible = false;
    this.redPointState = this.redPointList.map(() => false);
  }

  showRedPoint(index: number, isShow: boolean) {
    if (index >= this.curLabelCnt) return;
    this.redPointList[index].visible = this.redPointState[index] = isShow;
    this.refreshArrow();
  }

  refreshArrow() {
    this.img_arrow.visible = this.rightIndex < this.curLabelCnt;
    if (this.img_back) this.img_back.visible = !this.img_arrow.visible && this.pl_content.hScrollBar.max > 0;
    this.img_arrowRedPoint.visible = this.redPointState.slice(this.rightIndex, this.curLabelCnt).includes(true);
  }

  onScrollChange(value: number) {
    const { max } = this.pl_content.hScrollBar;
    this.rightIndex = this.curLabelCnt - Math.ceil((max - value) / this.itemWidth);
  }

  onArrowClick() {
    if (this.rightIndex < this.curLabelCnt) this.turnTo(this.rightIndex * this.itemWidth);
  }

  private turnTo(value: number) {
    const bar = this.pl_content.hScrollBar;
    this.img_arrow.mouseEnabled = bar.touchScroll = false;
    bar.stopScroll();
    const done = () => {
      this.img_arrow.mouseEnabled = bar.touchScroll = true;
    };
    this.turning.to(bar, { value: Math.min(bar.max, value) }, 500, { done });
  }

  setBtnMouseEnabled(index: number, mouseEnabled: boolean) {
    const button = this.tab_nav.findChild(`item${index}`);
    if (button) button.mouseEnabled = mouseEnabled;
  }

  destroy() {}

  private scrollTo(index: number) {
    this.pl_content.hScrollBar.value = index * this.itemWidth;
  }
}
