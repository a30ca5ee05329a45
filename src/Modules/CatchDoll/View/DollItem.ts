/*
 * Wraps one node of the belt, which is reused for one doll after another by changing its picture.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture, Sprite } from '../../../engine';
import { config } from '../../Config/ConfigManager';

/** A doll on the belt of the claw machine. */
export class DollItem {
  imgIcon: Picture;

  constructor(public rootNode: Sprite) {
    this.imgIcon = rootNode.findChild('imgIcon');
  }

  setItem(dollId: number, onLoadImgComplete: ((path: string) => void) | null = null) {
    const row = config().GetConfigByIdAync('CatchDoll_Doll', dollId);
    loadPicture(this.imgIcon, row?.img ?? null, onLoadImgComplete);
    this.imgIcon.visible = true;
  }

  /**
   * Hides the picture but not the node, which keeps moving with the belt; the next setItem shows
   * it again.
   */
  hideItem() {
    this.imgIcon.visible = false;
  }

  getImgHeight() {
    return this.imgIcon.height;
  }
}
