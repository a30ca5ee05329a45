import { numbered, pictures, piece, sign } from '../declare';
import { iconPicture } from '../icons';

export default pictures(
  {
    'Rank/boy.png': sign('male-sign'),
    'Rank/gril.png': sign('female-sign'),
    'Rank/rank_under_1.png': piece('card_gold'),
    'Rank/rank_under_2.png': piece('card_mist'),
    'Rank/rank_under_3.png': piece('card_on'),
  },
  numbered(
    3,
    n => `Rank/rank_icon${n}.png`,
    n => iconPicture(`${['1st', '2nd', '3rd'][n - 1]}-place-medal`, 72),
  ),
);
