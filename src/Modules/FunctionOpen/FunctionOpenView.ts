/*
 * Shows the list that `features()` shares and keeps no copy of its own. The event told after a
 * server reply hands the current array over again. `OpenItemRender` draws the cells.
 */
import { bus } from '../../Common';
import { BaseItemRender, type ListOf } from '../../Manager/BaseItemRender';
import * as ui from '../../ui';
import { CommonEnum } from '../Common/CommonEnum';
import { features } from './FunctionOpenManager';
import { OpenItemRender } from './OpenItemRender';

/** The features that have opened and those to come, each with its present. */
export class FunctionOpenView extends ui.FunctionOpen.NewOpenViewUI {
  declare itemList: ListOf<OpenItemRender>;

  override onInit() {
    const { itemList } = this;
    this.closeBtn.on('click', this, this.close, [true]);
    bus().on(CommonEnum.EventKey_GetFunctionOpenAwards, this, this.refreshList);
    BaseItemRender.setListHandler(itemList, OpenItemRender);
    if (itemList.scrollBar) itemList.scrollBar.springDistance = 50;
    this.refreshList();
    // Only on opening, and after the array is set; a later refresh leaves the scrolling where it
    // is.
    itemList.scrollTo(features().getAwardIndex());
  }

  refreshList() {
    this.itemList.array = features().features;
  }
}
