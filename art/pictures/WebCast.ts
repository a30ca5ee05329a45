import { lettering, pictures, piece, sign } from '../declare';
import { banner, medal } from '../ornaments';
import { quality } from '../palette';
import { nameOf } from '../rows';
import { splendour } from '../skeletons/things';
import { car } from '../vehicles';

const roomSkills: Record<number, string> = { 1: 'speech-balloon', 2: 'wrapped-gift', 11: 'megaphone', 12: 'fireworks' };

const roomSkill = (id: number) => roomSkills[Math.floor(id / 100)] ?? 'sparkles';

export default pictures({
  'WebCast/Live28.png': piece('page_dot_off'),
  'WebCast/Live29.png': piece('page_dot'),
  'WebCast/main_07.png': lettering('我的直播间', 'rose'),
  'WebCast/main_08.png': lettering('组队直播', 'sky'),
  'res/Image/WebCast/Live_hd_hc.png': () => car(3),
  'res/Image/WebCast/Live_hd_hc_01.png': () => car(3),
  'res/Image/WebCast/car_info_1.png': sign('tyre'),
  'res/Image/WebCast/car_info_2.png': sign('flashlight'),
  'res/Image/WebCast/car_info_3.png': sign('speaker-high-volume'),
  'res/Image/WebCast/car_info_4.png': sign('seat'),
  'res/Image/WebCast/icon_1.png': () => medal('sparkles', quality[6]),
  'res/Image/WebCast/icon_2.png': () => medal('trophy', quality[1]),
  'res/Image/WebCast/icon_3.png': () => medal('balloon', quality[2]),
  'res/Image/WebCast/icon_4.png': () => medal('glowing-star', quality[3]),
  'res/Image/live_type/icon_#.png': id =>
    banner(
      ['', 'stage', 'showroom', 'cafe', 'night'][id] ?? 'stage',
      [['', 'people-hugging', 'racing-car', 'black-circle', 'glowing-star'][id] ?? 'star'],
      620,
      180,
      nameOf('live_type', id),
    ),
  'res/Image/skill/icon_#.png': id => medal(roomSkill(id), quality[2 + (Math.floor(id / 100) % 4)]),
  'res/DragonBones/Effect/danmutexiao.sk': () => splendour('#ffd76a', ['play1', 'play2', 'play3'], 300),
});
