import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { live_dress } from '../../Config/Tables';
import { showPicture } from './pieces';

/** A dress in the carousel. */
export class PrimpSkinImgItem extends BaseItemRender {
  SetData({ image }: live_dress) {
    showPicture(this.nodeItem.findChild('box_content/itemImg'), image);
  }
}
