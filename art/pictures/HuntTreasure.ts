import { pictures, piece, sign } from '../declare';

export default pictures({
  'HuntTreasure/tab_icon_dingzhi.png': sign('crown'),
  'HuntTreasure/tab_icon_liwu.png': sign('wrapped-gift'),
  'HuntTreasure/tab_icon_zuanshi.png': sign('gem-stone'),
  'HuntTreasure/treasure_under_blue.png': piece('card_mist'),
  'HuntTreasure/treasure_under_orange.png': piece('card_gold'),
});
