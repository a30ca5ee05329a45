import { clock } from '../../../engine';
import type * as ui from '../../../ui';
import { SpeechBubble } from '../../WebCast/Crowd/SpeechBubble';

/** Milliseconds from one remark to the next. */
const pause = 5000;

/** What the commentator of a battle has to say about the scores. */
export class Commentary {
  private bubble: SpeechBubble;
  private names = ['', ''];
  /** -1 for the left side, 1 for the right one. */
  private leader = 0;
  private lastRemark = 0;

  constructor(view: ui.Battle.Panel_BattleUI) {
    this.bubble = new SpeechBubble(view.remark, view.remarkTxt);
  }

  begin(own: string, enemy: string) {
    this.names = [own, enemy];
    this.leader = 0;
    this.remark('比拼开始，大家加油！');
  }

  /** `lead`: by how much the right side is ahead. */
  follow(lead: number) {
    const leader = Math.sign(lead);
    if (!leader || leader === this.leader || clock.now - this.lastRemark < pause) return;
    this.remark(`${this.names[leader < 0 ? 0 : 1]}${this.leader ? '反超了！' : '先声夺人！'}`);
    this.leader = leader;
  }

  remark(words: string) {
    this.lastRemark = clock.now;
    this.bubble.say(words);
  }

  fallSilent() {
    this.bubble.hide();
  }
}
