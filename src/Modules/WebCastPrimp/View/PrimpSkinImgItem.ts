import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { live_dress } from '../../Config/Tables';

/** A dress in the carousel. */
export class PrimpSkinImgItem extends BaseItemRender {
  SetData({ image }: live_dress) {
    loadPicture(this.nodeItem.findChild('box_content/itemImg'), image);
  }
}
