import { lettering, pictures, sign } from '../declare';
import { wordPicture } from '../fonts';
import { iconPicture } from '../icons';
import { packs } from '../ornaments';

export default pictures({
  'res/Image/Weal/First charge_01.png': lettering('首充礼包', 'gold'),
  'res/Image/Weal/First charge_02.png': lettering('超值豪礼', 'rose'),
  'res/Image/Weal/First charge_03.png': lettering('马上领取', 'gold'),
  'res/Image/Weal/event_icon_hl2.png': sign('wrapped-gift'),
  'res/Image/Weal/repast_002.png': sign('bento-box'),
  'res/Image/Weal/repast_003.png': sign('bellhop-bell'),
  'res/Image/Weal/repast_card_001.png': sign('sunrise'),
  'res/Image/Weal/repast_card_002.png': sign('sun-with-face'),
  'res/Image/Weal/repast_card_003.png': sign('night-with-stars'),
  'res/Image/Weal/repast_card_004.png': sign('fork-and-knife-with-plate'),
  'res/Image/gift_seven/img1_#.png': id => iconPicture(packs[(id - 1) % 7], 120),
  'res/Image/gift_seven/img2_#.png': id => wordPicture(`第${'一二三四五六七'[id - 1]}天`, 'gold', 36),
});
