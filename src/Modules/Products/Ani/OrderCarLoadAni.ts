/*
 * Loads a product's icon into one small picture and tweens it down to a fixed height in the
 * holder. The icon stays visible at the end, so hiding it is left to the caller.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Fn, Picture, type Sprite, set, Tween } from '../../../engine';
import { setting } from '../ProductManager';
import { place, productIcon } from '../pieces';
import { Setting } from '../settings';

/** Drops a product into an order car. */
export class OrderCarLoadAni {
  private img_icon: Picture;
  private tween = new Tween();

  constructor(holder: Sprite) {
    this.img_icon = holder.addChild(set(new Picture(), { width: 25, height: 25 }));
  }

  setVisible(visible: boolean) {
    this.img_icon.visible = visible;
  }

  play(productionId: number | undefined, index: number, done?: Fn) {
    loadPicture(this.img_icon, productIcon(productionId));
    // Index 2 starts at x 12, y -6; each index ends at y 30, in the same time.
    place(this.img_icon, { x: 6 * index, y: -3 * index });
    this.tween.to(this.img_icon, { y: 30 }, setting(Setting.OrderCarLoad), { done });
  }

  stop() {
    this.tween.stop();
  }

  onDispose() {
    this.stop();
  }
}
