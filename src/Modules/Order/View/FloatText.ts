/** What floats up from a fallen product, and the glint with which it reaches the money bar. */
import { Pool } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Label, Picture, set } from '../../../engine';
import { FloatSprite } from '../../CardFight/CommonUse/FloatSprite';

/**
 * A pooled label that can be moved and scaled as a whole. Take it with GetFromPool and give it its
 * text with InitText, which also makes it visible again after a stay in the pool.
 */
export class FloatText extends FloatSprite {
  static override readonly PoolIdentityName = 'Order.FloatText';

  private readonly label = this.addChild(new Label());

  static override GetFromPool() {
    return Pool.getItemByClass(FloatText.PoolIdentityName, FloatText);
  }

  InitText(font: string, text: string) {
    set(this.label, { font, text });
    this.visible = true;
  }

  override ToPool() {
    // Hidden before it goes back, since it may still hang in a layer.
    this.visible = false;
    Pool.recover(FloatText.PoolIdentityName, this);
  }
}

export class FloatImage extends FloatSprite {
  /**
   * Differs from the name of FloatText, so the two kinds never mix in the pool.
   */
  static override readonly PoolIdentityName = 'Order.FloatImage';

  /**
   * The picture is three times its size inside the sprite, so a tween of the sprite from 1 to 0
   * starts at that size.
   */
  private readonly image = this.addChild(set(new Picture(), { pivotX: 42, pivotY: 21, scaleX: 3, scaleY: 3 }));

  static override GetFromPool() {
    return Pool.getItemByClass(FloatImage.PoolIdentityName, FloatImage);
  }

  InitImg(path: string) {
    loadPicture(this.image, path);
    this.visible = true;
  }

  override ToPool() {
    this.visible = false;
    Pool.recover(FloatImage.PoolIdentityName, this);
  }
}
