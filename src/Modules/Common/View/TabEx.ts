import type { Fn } from '../../../engine';
import * as ui from '../../../ui';
import { TabExComponet } from './TabExComponet';

/** Tabs that scroll sideways, with red points. */
export class TabEx extends ui.Common.TabExUI {
  tabComponet = new TabExComponet(this, 130, 160, 3);

  get selectHandler() {
    return this.tabComponet.selectHandler;
  }
  set selectHandler(handler: Fn<[number]> | null) {
    this.tabComponet.selectHandler = handler;
  }

  get labels(): string[] {
    return this.tabComponet.labels;
  }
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
