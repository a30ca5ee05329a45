import { lettering, numbered, pictures, piece, sign } from '../declare';
import { fullFigure } from '../figures/figure';
import { both, burst, film, glow, gold, rose, sky, sparkle } from '../films';
import { iconPicture } from '../icons';
import { banner, dice } from '../ornaments';
import { stranger } from '../people';
import { rowOf } from '../rows';

const activityIcons: Record<number, string> = {
  101: 'party-popper',
  201: 'money-bag',
  202: 'gem-stone',
  303: 'video-camera',
  401: 'coin',
  402: 'confetti-ball',
  403: 'calendar',
  404: 'dizzy',
  501: 'rosette',
};

export default pictures(
  {
    'Activity/event_brick_1l.png': piece('card_mist'),
    'Activity/event_brick_2l.png': piece('card_on'),
    'Activity/event_brick_3l.png': piece('card_gold'),
    'Activity/event_list_under.png': piece('row'),
    'Activity/progress2_eventball.png': sign('crystal-ball'),
    'res/Image/Activity/event_bg_miao.png': sign('grinning-cat-with-smiling-eyes', 200),
    'res/Image/Activity/event_bg_zmhd.png': () => banner('dream', [], 640, 360),
    'res/Image/Activity/event_hlhd_txt.png': lettering('欢乐活动', 'rose'),
    'res/Image/Activity/event_mrcz_txt.png': lettering('每日充值', 'gold'),
    'res/Image/Activity/event_tab2_under2.png': piece('panel'),
    'res/Image/Activity/event_txt_hlfl.png': lettering('欢乐福利', 'gold'),
    'res/Image/Activity/event_txt_lcfl.png': lettering('累充福利', 'gold'),
    'res/Image/Activity/event_txt_ldhl.png': lettering('登录好礼', 'rose'),
    'res/Image/Activity/event_txt_mrxg.png': lettering('每日限购', 'rose'),
    'res/Image/Activity/event_txt_xyxy.png': lettering('幸运巡游', 'sky'),
    'res/Image/Activity/event_wheel_under.png': piece('panel'),
    'res/Image/Activity/event_zmkh_role.png': () => fullFigure(stranger('Activity/event_zmkh_role', false), false),
    'res/Image/Activity/event_zmkh_txt.png': lettering('周末狂欢', 'rose'),
    'res/Image/Bar/bgName_#.png': id =>
      banner(
        ['dream', 'treasure', 'stage', 'dusk'][(id - 1) % 4],
        [['party-popper', 'gem-stone', 'trophy', 'wrapped-gift'][(id - 1) % 4]],
        680,
        150,
        ['嗨翻派对', '累充福利', '赛事开启', '七日好礼'][(id - 1) % 4],
      ),
    'res/Image/CommonActivity/icon_#.png': id => iconPicture(activityIcons[id] ?? 'party-popper'),
    'res/Image/CommonActivity/img_#.png': id =>
      banner(
        ['dream', 'treasure', 'stage', 'beach'][id % 4],
        [activityIcons[id] ?? 'party-popper'],
        660,
        240,
        rowOf('CommonActivity', id)?.title ?? '',
      ),
  },
  numbered(6, n => `Activity/sz_ting_0000${n}.png`, dice),
  film('Cruise/glow', 160, 160, glow(sky)),
  film('Cruise/burst', 200, 200, burst(gold)),
  film('Cruise/goal', 200, 200, both(glow(gold), sparkle(rose, 10))),
  film('Cruise/trail', 120, 120, sparkle(sky, 12)),
);
