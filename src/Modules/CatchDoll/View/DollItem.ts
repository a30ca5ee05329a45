import { getInstance } from '../../../Common';
import type { Picture, Sprite } from '../../../engine';
import { ConfigManager } from '../../Config/ConfigManager';

/** A doll on the belt of the claw machine. */
export class DollItem {
  imgIcon: Picture;

  constructor(public rootNode: Sprite) {
    this.imgIcon = rootNode.findChild('imgIcon');
  }

  setItem(dollId: number, onLoadImgComplete: ((path: string) => void) | null = null) {
    const path = getInstance(ConfigManager).GetConfigByIdAync('CatchDoll_Doll', dollId)?.img ?? '';
    this.imgIcon.offAll('loaded');
    if (onLoadImgComplete) this.imgIcon.once('loaded', this, onLoadImgComplete, [path]);
    this.imgIcon.skin = path;
    this.imgIcon.visible = true;
  }

  hideItem() {
    this.imgIcon.visible = false;
  }

  getImgHeight() {
    return this.imgIcon.height;
  }
}
