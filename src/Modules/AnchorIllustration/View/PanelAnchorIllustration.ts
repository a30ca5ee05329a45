/*
 * Shows the streamers of one quality at a time and leads to the pages for details, sets and
 * fragments. A change of tab reaches `OnSwitch`, which filters the rows of `anchor_manual` and
 * hands them to the list; `onShow` goes the same way. Each cell keeps its row, so that a tap can
 * pass it on to the detail page.
 */
import { views } from '../../../Core/View/UIManager';
import type { Box, Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { AnchorType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { anchor_manual } from '../../Config/Tables';
import { showEntry } from './entries';
import { MsgUI_IllustrationDetail } from './MsgUI_IllustrationDetail';
import { PanelAnchorFetters } from './PanelAnchorFetters';
import { PanelAnchorFragmentSwallow } from './PanelAnchorFragmentSwallow';

/**
 * The position is the index of the tab, so this order must match that of the buttons in `tabBar`.
 */
const tabs = [AnchorType.Blue, AnchorType.Purple, AnchorType.Gold, AnchorType.Red, AnchorType.Pink];

export class roleIllustrationItem extends BaseItemRender {
  private row: anchor_manual | null = null;

  constructor(cell: Box) {
    super(cell);
    // Bound once for the cell, not for a row: the handler reads `row` at the time of the tap, and
    // so follows each new `SetData`.
    cell.on('click', this, this.openDetail);
  }

  SetData(row: anchor_manual) {
    this.row = row;
    showEntry(this.nodeItem, row);
    const state = this.nodeItem.findChild<Label>('activationName');
    // Text and colour are set as a pair. With `reqLevel` 30, a player at level 30 sees "0/10" in
    // red, and one at level 29 sees "30级激活" in grey.
    [state.text, state.color] =
      Global.level >= row.reqLevel ? ['0/10', '#fd3f40'] : [`${row.reqLevel}级激活`, '#ababab'];
  }

  private openDetail() {
    // `row` is null until the first `SetData`, and a tap before that does nothing.
    if (this.row) views().popView(MsgUI_IllustrationDetail, [this.row]);
  }
}

/** The collection book: a page of streamers for each quality. */
export class PanelAnchorIllustration extends ui.AnchorIllustration.Panel_AnchorIllustrationUI {
  declare anchorList: ListOf<roleIllustrationItem>;

  curAnchorType = AnchorType.Blue;

  override onInit() {
    BaseItemRender.setListHandler(this.anchorList, roleIllustrationItem);
    this.tabBar.selectHandler = index => this.OnSwitch(index);
    this.tabBar.selectedIndex = 0;
    this.btnClose.on('click', this, this.close, [true]);
    this.allAttrBtn.on('click', this, this.showAllAttributes, [true]);
    this.closeAttrLayerBtn.on('click', this, this.showAllAttributes, [false]);
    this.fettersBtn.on('click', this, () => views().popView(PanelAnchorFetters));
    this.swallowBtn.on('click', this, () => views().popView(PanelAnchorFragmentSwallow));
  }

  override onShow() {
    // The list is filled for whichever tab is selected now; the selection itself isn't reset here,
    // while the attribute layer is hidden again.
    this.OnSwitch(this.tabBar.selectedIndex);
    this.showAllAttributes(false);
  }

  OnSwitch(index: number) {
    // Index 1 gives `Purple`. An index outside `tabs` is taken as the quality itself.
    this.curAnchorType = tabs[index] ?? index;
    this.anchorList.array = rowsOf('anchor_manual').filter(({ quality }) => quality === this.curAnchorType);
  }

  private showAllAttributes(shown: boolean) {
    this.allAttrLayer.visible = shown;
  }
}
