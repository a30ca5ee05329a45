import { lettering, numbered, pictures, sign } from '../declare';
import { iconPicture } from '../icons';
import { medal } from '../ornaments';
import { quality } from '../palette';
import { splendour } from '../skeletons/things';

export default pictures(
  {
    'Guild/ghtg_03.png': lettering('已领取', 'grey'),
    'Guild/ghtg_04.png': lettering('未达成', 'grey'),
    'res/Image/Guild/ghqd_002.png': lettering('普通签到', 'sky'),
    'res/Image/Guild/ghqd_003.png': lettering('高级签到', 'grape'),
    'res/Image/Guild/ghqd_004.png': lettering('豪华签到', 'gold'),
    'res/Image/Guild/icon_#.png': id => medal(['crossed-flags', 'shield', 'castle'][id % 3], quality[2 + (id % 4)]),
    'res/Image/guild_activity/icon_#.png': id => medal(id === 1 ? 'red-envelope' : 'boxing-glove', '#ff8f6a', 110),
    'res/DragonBones/Guild/huolibaoxiang.sk': () =>
      splendour('#ffb52e', ['play1', 'play2', 'play3', 'play4', 'play5'], 160),
  },
  numbered(
    5,
    n => `Guild/lw_${n}.png`,
    n => iconPicture(['wrapped-gift', 'clutch-bag', 'purse', 'money-bag', 'trophy'][n - 1], 90),
  ),
  numbered(5, n => `Guild/lw_k_${n}.png`, sign('open-file-folder', 90)),
);
