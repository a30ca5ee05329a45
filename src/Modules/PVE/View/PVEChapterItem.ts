import type { Label, Picture, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { stages } from '../PVEManager';

/** A chapter in the list, with its stars. */
export class PVEChapterItem extends BaseItemRender {
  private chapter = 0;

  SetData(chapter: number) {
    const node = <T extends Sprite = Label>(name: string) => this.nodeItem.findChild<T>(name);
    this.chapter = chapter;
    node<Picture>('cover').skin = `res/Image/chapter/cover_${chapter}.png`;
    node('txt_index').text = `第${chapter}章`;
    node('txt_name').text = stages().GetChapterName(chapter);
    node('txt_curStar').text = String(stages().GetStarNumByChapter(chapter));
    node('txt_allStar').text = `/${stages().GetSumStarNum(chapter)}`;
    node('redPoint').visible = stages().checkChapterRedpoint(chapter);
  }

  getCurChapter() {
    return this.chapter;
  }
}
