/*
 * Scrolls two pictures to the left without end, by the time that has passed and not by the frame.
 * Init must have run before anything else, since it sets the pictures and the band from which the
 * width follows. The movement runs on a frame timer between OnShow and OnHide.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock, type Picture, set } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';

/** Pixels a millisecond, to the left. */
const speed = 0.02;
const pictureWidth = 720;
const usual = { scale: 2, y: 134 };
const closer = { scale: 2.4, y: 54 };

/** The sky behind the office: two pictures that take turns in one endless band. */
export class BgCloudCtrl extends CommonViewObj {
  private images: Picture[];
  private band: typeof usual;
  private lastMoveTime: number;
  private sceneType: number | null = null;

  protected override Init() {
    this.images = this._rootNode.children.slice(0, 2) as Picture[];
    this.band = usual;
    this.CloudImg = 'res/Image/Order/beijing01c.jpg';
    this.CloudToInitPos();
  }

  set CloudImg(path: string) {
    for (const image of this.images) loadPicture(image, path);
  }

  OnShow() {
    this.CloudToInitPos();
    this._rootNode.timer.everyFrames(1, this, this.UpdatePos);
  }

  OnHide() {
    this._rootNode.timer.stop(this, this.UpdatePos);
  }

  OnDestroy() {
    this.OnHide();
  }

  ChangeSceneCloudType(typeNum: number) {
    if (typeNum === this.sceneType) return;
    this.sceneType = typeNum;
    this.band = typeNum === 2 ? closer : usual;
    // Scale and width have to change together, so the pictures are placed anew right after.
    for (const image of this.images) image.scaleX = image.scaleY = this.band.scale;
    this.CloudToInitPos();
  }

  CloudToInitPos() {
    for (const [i, image] of this.images.entries()) set(image, { x: i * this.width, y: this.band.y });
    // Without this the time spent hidden would count as movement on the first frame.
    this.lastMoveTime = clock.now;
  }

  private get width() {
    return pictureWidth * this.band.scale;
  }

  private UpdatePos() {
    const { images, width } = this;
    // After a long pause both would be far out of sight.
    const way = (speed * (clock.now - this.lastMoveTime)) % (2 * width);
    for (const image of images) {
      image.x -= way;
      // A picture that has left on the left goes behind the other. At scale 2 the width is 1440,
      // so -1450 becomes 1430. One jump is enough, because a step stays below two widths.
      if (image.x <= -width) image.x += 2 * width;
    }
    this.lastMoveTime = clock.now;
  }
}
