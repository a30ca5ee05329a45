import { numbered, pictures, piece, sign } from '../declare';
import { crown, nobody, placeMedal, step } from '../honours';

export default pictures(
  {
    'Rank/boy.png': sign('male-sign'),
    'Rank/gril.png': sign('female-sign'),
    'Rank/nobody.png': nobody,
    'Rank/rank_under_1.png': piece('card_gold'),
    'Rank/rank_under_2.png': piece('card_mist'),
    'Rank/rank_under_3.png': piece('card_on'),
  },
  numbered(3, n => `Rank/rank_icon${n}.png`, placeMedal),
  numbered(3, n => `Rank/crown_${n}.png`, crown),
  numbered(3, n => `Rank/step_${n}.png`, step),
);
