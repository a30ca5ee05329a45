import { lettering, pictures } from '../declare';

export default pictures({
  'res/Image/BusyCompetition/pvp_txt_1.png': lettering('胜利', 'gold'),
  'res/Image/BusyCompetition/pvp_txt_2.png': lettering('失败', 'grey'),
  'res/Image/BusyCompetition/pvp_txt_3.png': lettering('平局', 'sky'),
  'res/Image/BusyCompetition/pvp_txt_shop.png': lettering('商战商店', 'gold'),
});
