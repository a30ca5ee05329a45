import { Rect, SkeletonPlayer, type Sprite, set } from '../../../engine';

const touchBox = { x: 160, width: 400, height: 900 };

/** A soul mate who stands on her page. */
export class SoulMateFigure {
  private readonly skeleton = new SkeletonPlayer();
  private usualClip = '';

  constructor(holder: Sprite) {
    const { x, width, height } = touchBox;
    holder.hitArea = new Rect(x, holder.height - height, width, height);
    holder.addChild(set(this.skeleton, { x: 360, y: 1280 }));
  }

  /** Without a file she stays as she is. */
  show(file: string | undefined, usualClip: string) {
    this.usualClip = usualClip;
    if (file && file !== this.skeleton.url) this.skeleton.load(file, () => this.skeleton.play(this.usualClip));
  }

  /** The clip goes on from the frame at which she stands. */
  act(clip = this.usualClip) {
    const { frame } = this.skeleton;
    if (this.skeleton.play(clip) && this.skeleton.frame !== frame) this.skeleton.frame = frame;
  }
}
