import { Dictionary } from '../../../Common';
import { call, type Fn, type Sprite, Tween } from '../../../engine';
import type { SimpleFrameData } from './SimpleFrameData';

/** Moves each property of a node from keyframe to keyframe, and ends when all have arrived. */
export abstract class KeyframeAni<Node extends Sprite> {
  protected isPlay = false;
  private onAniComplete: Fn | null = null;
  /** Has an entry for each property that waits for its first keyframe or is on its way. */
  private tweenDic = new Dictionary<Tween>();

  constructor(protected node: Node) {}

  checkIsPlay() {
    return this.isPlay;
  }

  /** The node stays as it is, and the completion never runs. */
  stop() {
    this.isPlay = false;
    this.onAniComplete = null;
    for (const tween of this.tweenDic.values()) tween.stop();
    this.tweenDic.clear();
    this.node.timer.stopAll(this);
  }

  onDispose() {
    this.stop();
  }

  protected prepare(onComplete: Fn | null) {
    this.stop();
    this.isPlay = true;
    this.onAniComplete = onComplete;
  }

  /** Without data nothing plays. */
  protected _play(data: SimpleFrameData | null) {
    if (!data) return;
    const properties = data.frameKeyDic.getEntrys();
    if (!properties.length) this._checkEnd();
    for (const { key } of properties) this.tweenDic.set(key, new Tween());
    for (const { key, value: frames } of properties) {
      Object.assign(this.node, { [key]: data.frameDataDic.get(key)?.get(frames[0]) });
      const delay = data.msOf(frames[0]);
      if (delay > 0) this.node.timer.another(delay, this, this._playOneFrame, [data, key, 0]);
      else this._playOneFrame(data, key, 0);
    }
  }

  protected onLastKeyframe(_data: SimpleFrameData, property: string) {
    this.arrive(property);
  }

  protected move(property: string, value: number, ms: number, done: Fn) {
    this.tweenDic.get(property)?.to(this.node, { [property]: value }, ms, { done });
  }

  protected arrive(property: string) {
    this.tweenDic.remove(property);
    this._checkEnd();
  }

  private _playOneFrame(data: SimpleFrameData, property: string, i: number) {
    const [from, to] = data.frameKeyDic.get(property)?.slice(i) ?? [];
    const value = data.frameDataDic.get(property)?.get(to);
    if (value == null) return this.onLastKeyframe(data, property);
    this.move(property, value, data.msOf(to - from), () => this._playOneFrame(data, property, i + 1));
  }

  private _checkEnd() {
    if (this.tweenDic.getCount()) return;
    const { onAniComplete } = this;
    this.stop();
    call(onAniComplete);
  }
}
