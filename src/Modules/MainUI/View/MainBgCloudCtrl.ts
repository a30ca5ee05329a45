import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock, type Picture, set } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';

const width = 1440;
/** Pixels a millisecond. */
const speed = 0.02;

/** Lets the sky drift for ever: two copies of one picture take turns. */
export class MainBgCloudCtrl extends CommonViewObj {
  private images: Picture[];
  private latestTime: number;

  override Init() {
    this.images = this._rootNode.children.slice(0, 2) as Picture[];
    this.CloudImg = 'res/Image/Background/citysky.jpg';
    this.place();
  }

  OnShow() {
    this.place();
    this._rootNode.timer.everyFrames(1, this, this.drift);
  }

  OnHide() {
    this._rootNode.timer.stop(this, this.drift);
  }

  OnDestroy() {
    this.OnHide();
  }

  set CloudImg(path: string) {
    for (const image of this.images) loadPicture(image, path);
  }

  private place() {
    this.images.forEach((image, i) => {
      set(image, { x: width * i, y: 0 });
    });
    this.latestTime = clock.now;
  }

  private drift() {
    // After a long pause both would be far out of sight.
    const way = (speed * (clock.now - this.latestTime)) % (2 * width);
    this.latestTime = clock.now;
    for (const image of this.images) {
      image.x -= way;
      if (image.x <= -width) image.x += 2 * width;
    }
  }
}
