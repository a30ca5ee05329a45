import { type Label, type Sprite, set, Tween } from '../../../engine';

interface BubbleMotion {
  /** Milliseconds for which it stays, and in which it then fades. */
  stay?: number;
  fade?: number;
  /** It floats from one y to the other. */
  rise?: [from: number, to: number];
}

/** What the streamer says. Drives the kit's `Speech`. */
export class SpeechBubble {
  constructor(
    private bubble: Sprite,
    private words: Label,
    private motion: BubbleMotion = {},
  ) {
    this.hide();
  }

  say(text: string) {
    const { bubble, words, motion } = this;
    words.text = text;
    bubble.height = words.textHeight + 35;
    set(bubble, { scaleX: 0, scaleY: 0, alpha: 1 });
    Tween.to(bubble, { scaleX: 1, scaleY: 1 }, 200, { ease: 'backOut', replace: true });
    Tween.to(bubble, { alpha: 0 }, motion.fade ?? 2000, { delay: motion.stay ?? 2000 });
    if (!motion.rise) return;
    bubble.y = motion.rise[0];
    Tween.to(bubble, { y: motion.rise[1] }, 500, { delay: 500 });
  }

  hide() {
    Tween.stopAll(this.bubble);
    this.bubble.alpha = 0;
  }
}
