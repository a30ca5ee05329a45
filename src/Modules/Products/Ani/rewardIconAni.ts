/*
 * Follows the keyframes as far as the text's fade, then moves x and y straight to the goal. The
 * parsed data is static, so initFrameData() on one icon serves the others too.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Fn, Picture } from '../../../engine';
import { KeyframeAni } from './KeyframeAni';
import { type AniFile, SimpleFrameData } from './SimpleFrameData';

/** The icon of a flying reward: it leaves the drawn path, and flies straight to its goal while it fades. */
export class rewardIconAni extends KeyframeAni<Picture> {
  private static iconAniData: SimpleFrameData | null = null;

  private end = { x: 0, y: 0 };

  setImg(skin: string) {
    loadPicture(this.node, skin);
  }

  initFrameData(file: AniFile, moveMaxFrameKey: number) {
    rewardIconAni.iconAniData = new SimpleFrameData(file, 'img_icon', { x: moveMaxFrameKey, y: moveMaxFrameKey });
  }

  play(xEnd: number, yEnd: number, onComplete: Fn | null = null) {
    this.prepare(onComplete);
    this.end = { x: xEnd, y: yEnd };
    this._play(rewardIconAni.iconAniData);
  }

  protected override onLastKeyframe(data: SimpleFrameData, property: string) {
    if (property !== 'x' && property !== 'y') return this.arrive(property);
    // The move fills what is left of the fade: with alpha ending at frame 40, x at 25 and 30
    // frames per second, 15 frames remain, or 500 ms.
    const frames = (data.lastFrameOf('alpha') ?? 0) - (data.lastFrameOf(property) ?? 0);
    this.move(property, this.end[property], data.msOf(Math.max(0, frames)), () => this.arrive(property));
  }
}
