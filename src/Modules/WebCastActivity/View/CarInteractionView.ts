/*
 * Runs a solo show whose five-second beat moves the car picture on by one. Each change lays a
 * shutter made of the old texture over the new picture. A timer, the next change or the hiding of
 * the screen removes it.
 */
import { ShutterShaderSprite } from '../../../Shader/Shutter/ShutterShaderSprite';
import * as ui from '../../../ui';
import { laneHeights } from '../../WebCast/Crowd/lanes';
import { LiveTextType } from '../../WebCast/enums';
import { ShowType } from '../enums';
import { SoloShow } from '../Stage/SoloShow';

const pictures = [1, 2, 3, 4].map(number => `res/Image/WebCast/car_info_${number}.png`);
const shutterTime = 2000;

/** The car show: the host presents a car, and a screen behind them shows one side of it after the other. */
export class CarInteractionView extends ui.WebCastActivity.CarInteractionViewUI {
  private shutter: ShutterShaderSprite | null = null;
  private show = new SoloShow(this, {
    type: ShowType.car,
    lanes: laneHeights(17, 50),
    crowdTexts: LiveTextType.carBarrage,
    clip: 'jieshao',
    onBeat: () => this.changeCarImage(),
  });

  override onShow() {
    this.show.onShow();
    this.carImage.skin = pictures[0];
  }

  override onHide() {
    this.show.onHide();
    this.removeShutter();
  }

  /** The old picture dissolves over the new one. */
  private changeCarImage() {
    if (this.show.frame.secondsLeft < 0) return;
    // Read before the skin changes, since the shutter needs the texture of the old picture.
    const { skin, texture } = this.carImage;
    // After index 3 comes (3 + 1) % 4 = 0; a skin not in the list gives -1 and so leads to picture
    // 0.
    this.carImage.skin = pictures[(pictures.indexOf(skin) + 1) % pictures.length];
    this.removeShutter();
    if (!texture) return;
    this.shutter = this.imageLayer.addChild(new ShutterShaderSprite());
    this.shutter.init(texture, 60, 45, 2, 4);
    this.timer.after(shutterTime, this, this.removeShutter);
  }

  private removeShutter() {
    this.shutter?.destroy();
    this.shutter = null;
  }
}
