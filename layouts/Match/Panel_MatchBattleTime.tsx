/*
 * Fills the shared defeat layout for a match that ran out of time.
 */
import { Defeat } from '../kit/defeat';

export default (
  <Defeat
    title="res/Image/Match/timedOut.png"
    scene="res/Image/Match/closingTime.png"
    comfort="时间不够了，热度还没冲到终点！"
    advice="早点入场，多用技能带动观众"
  />
);
