/*
 * Holds a picture and a label as children, so that moving or fading the parent carries both.
 * Position and alpha have separate tweens that can run side by side, and a new one replaces the
 * last of its own sort.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Label, Picture, Sprite, Tween } from '../../../engine';

/** A picture with a text, which move and fade together. */
export class FloatImageAndText extends Sprite {
  image = this.addChild(new Picture());
  text = this.addChild(new Label());
  private _posTween: Tween | null = null;
  private _alphaTween: Tween | null = null;

  set Txt(text: string) {
    this.text.text = text;
  }

  set ImagePath(path: string) {
    loadPicture(this.image, path);
  }

  Show(isShow: boolean) {
    this.visible = isShow;
  }

  /** A coordinate that is missing is the one where it stands. */
  ShowPosTween(
    endX: number | null | undefined,
    endY: number | null | undefined,
    time: number,
    startX?: number | null,
    startY?: number | null,
  ) {
    this._posTween?.stop();
    // The start is applied before the end is read: with `startX` 50 and no `endX`, it stays at 50.
    this.x = startX ?? this.x;
    this.y = startY ?? this.y;
    this._posTween = Tween.to(this, { x: endX ?? this.x, y: endY ?? this.y }, time);
    this.visible = true;
  }

  ShowAlphaTween(startAlpha: number, endAlpha: number, time: number) {
    this._alphaTween?.stop();
    this.alpha = startAlpha;
    this._alphaTween = Tween.to(this, { alpha: endAlpha }, time);
  }
}
