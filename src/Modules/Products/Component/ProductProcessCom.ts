/*
 * Adds a product icon, a progress bar and a click handler to the common title, on a node cloned
 * into the given parent.
 */
import { ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture, Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { BuildingTitleCom } from './BuildingTitleCom';

const leastBarWidth = 8;

/** The title of the order building: what is being made, and how far it is. It has no warning mark. */
export class ProductProcessCom extends BuildingTitleCom {
  private img_progressBg: Sprite = this.nodeItem.findChild('img_progressBg');
  private img_progressBar: Sprite = this.img_progressBg.findChild('img_progressBar');
  private img_icon: Picture = this.nodeItem.findChild('img_production');

  constructor(parent: Sprite) {
    super(parent.addChild(ViewUtil.CloneViewComp(ui.Product.ProductProcessUI, 'buildingTitle2')));
  }

  /**
   * The position is that of the parent, not the title's own place inside it.
   */
  get x() {
    return this.nodeItem.parent.x;
  }

  get y() {
    return this.nodeItem.parent.y;
  }

  setIcon(path: string | null) {
    loadPicture(this.img_icon, path);
  }

  setProcess(value: number) {
    // With a background 100 wide, 0.5 gives 50, 0.03 gives the least width of 8, and 1.2 is held
    // at 100. NaN counts as 0.
    this.img_progressBar.width = Math.max(leastBarWidth, this.img_progressBg.width * Math.min(1, value || 0));
  }

  onClick<C, A extends unknown[]>(caller: C, listener: (this: C, ...args: A) => void, args: A | null = null) {
    // The arrow drops what the event passes, so the listener gets just the given args.
    this.nodeItem.on('click', caller, () => listener.apply(caller, (args ?? []) as A));
  }
}
