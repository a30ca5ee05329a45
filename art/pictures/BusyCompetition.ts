import { lettering, pictures } from '../declare';
import { iconPicture } from '../icons';
import { worker } from '../skeletons/things';

export default pictures({
  'BusyCompetition/pvp_state_1.png': lettering('准备中', 'sky'),
  'BusyCompetition/pvp_state_2.png': lettering('对战中', 'rose'),
  'res/Image/BusyCompetition/pvp_txt_1.png': lettering('胜利', 'gold'),
  'res/Image/BusyCompetition/pvp_txt_2.png': lettering('失败', 'grey'),
  'res/Image/BusyCompetition/pvp_txt_3.png': lettering('平局', 'sky'),
  'res/Image/BusyCompetition/pvp_txt_shop.png': lettering('商战商店', 'gold'),
  'res/Image/BusyComp_Items/icon_#.png': id =>
    iconPicture(
      ['', 'banana', 'face-with-tears-of-joy', 'dog-face', 'beverage-box', 'musical-notes', 'nazar-amulet'][id] ??
        'package',
    ),
  'res/DragonBones/Skill/dog.sk': () => worker('dog', 140, ['play', 'attack'], -1),
});
