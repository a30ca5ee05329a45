/*
 * Sets the amount's text and keeps its keyframes in a static field, shared between instances.
 */
import type { Fn, Label } from '../../../engine';
import { KeyframeAni } from './KeyframeAni';
import { type AniFile, SimpleFrameData } from './SimpleFrameData';

/** The amount of a flying reward. */
export class rewardTxtAni extends KeyframeAni<Label> {
  private static txtAniData: SimpleFrameData | null = null;

  setText(text: string) {
    this.node.text = text;
  }

  initFrameData(file: AniFile) {
    rewardTxtAni.txtAniData = new SimpleFrameData(file, 'txt_num');
  }

  /** When it has faded. */
  getMaxFrameKey() {
    // Without alpha keyframes there is no limit: Infinity cuts nothing, so the icon keeps its
    // whole drawn path.
    return rewardTxtAni.txtAniData?.lastFrameOf('alpha') ?? Infinity;
  }

  play(onComplete: Fn | null = null) {
    this.prepare(onComplete);
    this._play(rewardTxtAni.txtAniData);
  }
}
