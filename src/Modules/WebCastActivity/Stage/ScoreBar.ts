import { clamp } from '../../../Common';
import { type Sprite, set, Tween } from '../../../engine';
import type * as ui from '../../../ui';
import type { m_live_type_score_toc } from '../../Net/Proto';
import { ScoreState } from '../enums';
import { shows } from '../WebCastActivityManager';
import { floatingNumber } from './floatingNumber';

export type ScoreNodes = Sprite & Pick<ui.WebCastActivity.GomokuViewUI, 'liveBarMask' | 'liveScoreNum'>;

/** On the stage. */
const bar = { x: 270, y: 120, length: 365 };

/** The score of a show. Points fly to the end of its bar from the lines that won or lost them. */
export class ScoreBar {
  constructor(
    private view: ScoreNodes,
    private fullScore: number,
  ) {}

  private get filled(): number {
    return bar.length * clamp(shows().liveScoreNum / this.fullScore, 0, 1);
  }

  showTotal() {
    this.view.liveBarMask.x = this.filled - bar.length;
    this.view.liveScoreNum.text = shows().liveScoreNum;
  }

  updateScore({ state, score }: m_live_type_score_toc) {
    const total = this.view.liveScoreNum;
    this.showTotal();
    total.scaleX = total.scaleY = 1.3;
    Tween.to(total, { scaleX: 1, scaleY: 1 }, 250, { replace: true });
    if (!shows().isMyRoom) return;
    if (state === ScoreState.gain) this.fly(floatingNumber('greatScoreBox', `+${score}`), 1);
    if (state === ScoreState.loss) this.fly(floatingNumber('badScoreBox', `${score}`), 0);
  }

  private fly(points: Sprite, queue: 0 | 1) {
    this.view.addChild(set(points, shows().getChatPosByType(queue)));
    Tween.to(points, { x: bar.x + this.filled, y: bar.y }, 500, { done: () => points.destroy() });
  }
}
