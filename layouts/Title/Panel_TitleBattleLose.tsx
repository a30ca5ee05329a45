import { Defeat } from '../kit/defeat';

export default (
  <Defeat
    title="res/Image/Promotion/failed.png"
    scene="res/Image/Battle/emptyStage.png"
    comfort="考官说：再练一练，下次一定行！"
    advice="人气达到考核的要求，就能稳稳晋升"
  />
);
