/*
 * Moves the guide's finger over the screen: `pointAt` rests it on a place, and `repeatMoveFinger`
 * drags it between two places with a trail of dots. Both leave animations running that renew
 * themselves, so `hide` has to stop them before the finger disappears.
 */
import { Box, FrameAnimation, Picture, type Sprite, set, stage, Timers, Tween } from '../../../engine';
import type * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';

type Place = { x: number; y: number };

/** Nearer to an edge than this, the hand comes from the other side. */
const reach = 120;

/** The hand that shows where to tap, or how to drag. */
export class GuideHand {
  static readonly FingerKey = 'GuideFinger';

  private hand = new Animator();
  private trackNode = new Box();
  private trackTimer = new Timers();

  constructor(private view: ui.Player.Panel_GuideUI) {
    FrameAnimation.makeFrames(GuideHand.FingerKey, ['Guide/hand_01.png', 'Guide/hand_02.png']);
    view.finger.addChild(set(this.hand, { x: 100, y: 90, interval: 1000 }));
    // Takes the finger's own index, which puts the trail just beneath the finger.
    view.addChildAt(this.trackNode, view.getChildIndex(view.finger));
  }

  pointAt({ x, y }: Place) {
    // Each axis is mirrored on its own. On a stage 1000 wide, x = 920 leaves 80, which is less
    // than 120, so `scaleX` becomes -1.
    const [scaleX, scaleY] = [stage.width - x, stage.height - y].map(room => (room < reach ? -1 : 1));
    set(this.view.finger, { x, y, scaleX, scaleY, visible: true });
    // Each pass of a drag comes through here, and would otherwise set the turning rings back to
    // their start.
    if (!this.hand.isPlaying) this.startFingerAni();
  }

  /** Drags from one place to the other, again and again, and leaves a trail. */
  repeatMoveFinger(from: Place, to: Place) {
    this.clearTrack();
    this.pointAt(from);
    // The timer's first dot comes after 200 ms, so this one marks the starting point.
    this.addDot();
    this.trackTimer.every(200, this, this.addDot);
    // Each pass starts the next, without a limit, until `hide` stops the finger's tweens. The
    // mirroring chosen at `from` holds for the whole way.
    Tween.to(this.view.finger, { x: to.x, y: to.y }, 2000, { done: () => this.repeatMoveFinger(from, to) });
  }

  hide() {
    this.stopAllAni();
    this.clearTrack();
    this.view.finger.visible = false;
  }

  dispose() {
    this.trackTimer.end();
    FrameAnimation.clearFrames(GuideHand.FingerKey);
  }

  private startFingerAni() {
    turn(this.view.fbg0, 360, 5000);
    turn(this.view.fbg1, -360, 4000);
    this.hand.play(0, true, GuideHand.FingerKey);
  }

  private stopAllAni() {
    const { fbg0, fbg1, finger } = this.view;
    for (const node of [fbg0, fbg1, finger]) Tween.stopAll(node);
    this.hand.stop();
  }

  private addDot() {
    const { x, y } = this.view.finger;
    this.trackNode.addChild(set(new Picture(), { skin: 'Guide/xs_03.png', x, y, anchorX: 0.5, anchorY: 0.5 }));
  }

  private clearTrack() {
    this.trackTimer.end();
    // Goes over a copy, since destroying a dot takes it out of `children`.
    for (const dot of [...this.trackNode.children]) dot.destroy();
  }
}

function turn(ring: Sprite, rotation: number, ms: number) {
  // A full turn looks the same as none, so going back to 0 isn't seen. From 360 the next tween
  // would have no way to go.
  ring.rotation = 0;
  Tween.to(ring, { rotation }, ms, { done: () => turn(ring, rotation, ms) });
}
