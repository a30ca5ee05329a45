import { pictures, piece } from '../declare';
import { missionBar } from './Mission/skeletons';

export default pictures({
  'res/Image/Mission/daily_bottom.png': piece('panel'),
  'res/DragonBones/task/renwutubiao.sk': missionBar,
});
