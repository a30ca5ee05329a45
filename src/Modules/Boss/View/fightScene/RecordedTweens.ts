import { type Sprite, Tween } from '../../../../engine';

/** Tweens whose ends must come about, even when the scene is hidden in their middle. */
export class RecordedTweens {
  private readonly running = new Set<Tween>();

  to(node: Sprite, values: Partial<Record<'y' | 'alpha', number>>, ms: number, then?: () => void) {
    const done = () => {
      this.running.delete(tween);
      then?.();
    };
    const tween = Tween.to(node, values, ms, { done });
    this.running.add(tween);
  }

  /** Also those that an end step starts meanwhile. */
  completeAll() {
    for (const tween of this.running) tween.complete();
    this.running.clear();
  }
}
