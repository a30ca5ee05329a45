/*
 * Fits the skin of a tab strip to a number of tabs and a tab width, then leaves the behaviour to a
 * `TabExComponet`. Labels, selection, red points and mouse state pass straight through to it, so
 * no second copy here can fall out of step.
 */
import type { Fn } from '../../../engine';
import * as ui from '../../../ui';
import { TabExComponet } from './TabExComponet';

/** Tabs that scroll sideways, with red points. */
export class TabEx extends ui.Common.TabExUI {
  tabComponet: TabExComponet;

  /** `count`: how many tabs are in view. */
  constructor(count = 3, tabWidth = 160) {
    super();
    const strip = this.findChild('pl_content');
    // May be negative, which narrows the view. With 3 tabs of 160 and a strip of 400 it is 80:
    // view and strip grow by that much, and the pictures at the end move right by the same amount.
    const wider = count * tabWidth - strip.width;
    for (const node of [this, strip]) node.width += wider;
    for (const name of ['img_back', 'img_arrow', 'img_arrowRedPoint']) this.findChild(name).x += wider;
    this.tabComponet = new TabExComponet(this, tabWidth - 30, tabWidth, count);
    // Four characters fit, with room for the red point.
    const { tab_nav } = this.tabComponet;
    // Only ever shrinks the labels: a width of 160 allows 27, so a size of 30 becomes 27 and one
    // of 24 stays.
    tab_nav.labelSize = Math.min(tab_nav.labelSize, Math.floor(tabWidth / 5.8));
  }

  get selectHandler() {
    return this.tabComponet.selectHandler;
  }
  set selectHandler(handler: Fn<[number]> | null) {
    this.tabComponet.selectHandler = handler;
  }

  get labels(): string[] {
    return this.tabComponet.labels;
  }
  /**
   * Null leaves the old tabs as they are. A list scrolls back to the start and hides all red
   * points, so these have to be shown after the labels are set.
   */
  set labels(labels: string[] | null) {
    this.tabComponet.labels = labels;
  }

  get selectedIndex() {
    return this.tabComponet.selectedIndex;
  }
  set selectedIndex(index: number) {
    this.tabComponet.selectedIndex = index;
  }

  get labelsCnt() {
    return this.tabComponet.labelsCnt;
  }

  showRedPoint(index: number, isShow: boolean) {
    this.tabComponet.showRedPoint(index, isShow);
  }

  setBtnMouseEnabled(index: number, mouseEnabled: boolean) {
    this.tabComponet.setBtnMouseEnabled(index, mouseEnabled);
  }

  override destroy(withChildren = true) {
    super.destroy(withChildren);
    this.tabComponet.destroy();
  }
}
