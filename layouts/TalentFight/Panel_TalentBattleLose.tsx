import { Defeat } from '../kit/defeat';

export default (
  <Defeat
    title="res/Image/Battle/lost.png"
    scene="res/Image/Battle/emptyStage.png"
    comfort="别灰心，下一场把观众赢回来！"
    advice="培养朋友、升级设备、换上新时装，都能提升人气"
  />
);
