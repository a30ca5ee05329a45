import { type Sprite, Tween } from '../../../engine';

/** Swells a node and lets it shrink again; with `isShow` it appears first. */
export function SpriteBigSmallTween(
  sprite: Sprite | null | undefined,
  normalScale: number,
  maxScale: number,
  bigTime: number,
  smallTime: number,
  isShow = false,
) {
  if (!sprite) return;
  sprite.scaleX = sprite.scaleY = normalScale;
  if (isShow) sprite.visible = true;
  Tween.to(sprite, { scaleX: maxScale, scaleY: maxScale }, bigTime);
  Tween.to(sprite, { scaleX: normalScale, scaleY: normalScale }, smallTime, { delay: bigTime });
}
