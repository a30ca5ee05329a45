/*
 * Fills the shared defeat layout for a match lost on heat.
 */
import { Defeat } from '../kit/defeat';

export default (
  <Defeat
    title="res/Image/Match/failed.png"
    scene="res/Image/Battle/emptyStage.png"
    comfort="热度还差一截，下一场再来！"
    advice="用技能带动观众，或者邀请好友组队参赛"
  />
);
