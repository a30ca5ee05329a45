import { Defeat } from '../kit/defeat';

export default (
  <Defeat
    title="res/Image/Match/timedOut.png"
    scene="res/Image/Match/closingTime.png"
    comfort="本场赛事已经休赛了"
    advice="关注赛事，下次开赛前会提醒你"
  />
);
