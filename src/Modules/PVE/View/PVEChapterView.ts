import type { Box, List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { stretchFrame } from '../../Common/texts/showText';
import { stages } from '../PVEManager';
import { stageRow } from '../stageRows';
import { PVEChapterItem } from './PVEChapterItem';

/** The chapters that the player has reached; a tap takes the map there. */
export class PVEChapterView extends ui.PVE.Panel_ChapterUI {
  declare chapterList: List<number, Box>;

  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    this.bg_mask.on('click', this, this.close, [true]);
    const list = this.chapterList;
    const reached = stageRow(stages().GetFirstUnlockStageID())?.chapter ?? 1;
    list.vScrollBar.wheel = false;
    BaseItemRender.setListHandler(list, (cell, chapter) => scriptOf(cell, () => this.makeItem(cell)).SetData(chapter));
    list.array = Array.from({ length: reached }, (_, index) => index + 1);
    const rowHeight = (list.getCell(0)?.height ?? 0) + list.spaceY;
    stretchFrame(this, list, Math.min(list.height, reached * rowHeight));
  }

  private makeItem(cell: Box) {
    const item = new PVEChapterItem(cell);
    cell.on('click', this, () => {
      // First, since a jump closes every pop-up when the map has gone meanwhile.
      this.close();
      stages().JumpToChapter(item.getCurChapter(), false);
    });
    return item;
  }
}
