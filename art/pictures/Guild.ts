import { lettering, pictures } from '../declare';
import { medal } from '../ornaments';
import { quality } from '../palette';

export default pictures({
  'Guild/ghtg_03.png': lettering('已领取', 'grey'),
  'Guild/ghtg_04.png': lettering('未达成', 'grey'),
  'res/Image/Guild/ghqd_002.png': lettering('普通签到', 'sky'),
  'res/Image/Guild/ghqd_003.png': lettering('高级签到', 'grape'),
  'res/Image/Guild/ghqd_004.png': lettering('豪华签到', 'gold'),
  'res/Image/Guild/icon_#.png': id => medal(['crossed-flags', 'shield', 'castle'][id % 3], quality[2 + (id % 4)]),
  'res/Image/guild_activity/icon_#.png': id => medal(id === 1 ? 'red-envelope' : 'boxing-glove', '#ff8f6a', 110),
});
