import { getInstance } from '../../../Common';
import type { Box, List } from '../../../engine';
import * as ui from '../../../ui';
import type { Award } from '../../Config/Tables';
import { stages } from '../PVEManager';
import { PVEModel } from '../PVEModel';
import { chapterRow } from '../stageRows';
import { fillWithAwards } from './fillWithAwards';

/** What one of a chapter's boxes holds. It closes when the server has opened the box. */
export class PopBoxAward extends ui.PVE.Pop_BoxAwardUI {
  declare awardList: List<Award, Box>;

  /** `index` counts the boxes from 0. */
  override onInit(chapter: number, index: number) {
    const row = chapterRow(chapter);
    if (!row) return this.close();
    const stars = row.star[index];
    this.btnClose.on('click', this, this.close, [true]);
    this.btnGetAward.on('click', this, () => getInstance(PVEModel).GetChapterAwardTos(chapter, stars));
    this.imgBox.skin = `res/Image/PVE/box_${index + 1}.png`;
    this.showAwards(row.awards_show[index]);

    const state = stages().boxState(chapter, stars);
    this.textNeed.text = `达到${stars}星可领取`;
    this.textNeed.visible = state === 'locked';
    this.btnGetAward.visible = state === 'claimable';
    this.textGet.visible = state === 'claimed';
    this.turning.play(0, true);
  }

  private showAwards(awards: Award[]) {
    fillWithAwards(this.awardList, awards);
    this.awardList.width = awards.length * (this.awardList.getCell(0)?.width ?? 0);
  }
}
