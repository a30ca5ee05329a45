/*
 * Puts a node at a start point, shows it and tweens it to a target, then hides it and reports the
 * end. Hiding comes before the handler's call, so a handler may start the same node again at once.
 */
import { call, type Fn, type Sprite, Tween } from '../../../engine';
import { place, spotOf } from '../pieces';
import type { Spot } from '../yardPlan';

/** Shows a node while it moves along a straight line. */
export class LineMoveAni {
  private tween = new Tween();

  constructor(private node: Sprite) {}

  setVisible(visible: boolean) {
    this.node.visible = visible;
  }

  play(onCompleteHandler: Fn | null, startPoint: Spot, targetPoint: Spot, duration: number) {
    const done = () => {
      this.stop();
      call(onCompleteHandler);
    };
    place(this.node, startPoint);
    this.setVisible(true);
    this.tween.to(this.node, spotOf(targetPoint), duration, { done });
  }

  stop() {
    this.setVisible(false);
    this.tween.stop();
  }

  onDispose() {
    this.stop();
  }
}
