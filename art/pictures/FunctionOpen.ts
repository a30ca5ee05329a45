import { lettering, pictures, piece } from '../declare';
import { both, burst, film, gold, sparkle } from '../films';

export default pictures(
  {
    'FunctionOpen/xgn_1.png': piece('card_mist'),
    'FunctionOpen/xgn_2.png': piece('card'),
    'FunctionOpen/xgn_3.png': piece('card_on'),
    'res/Image/OpenFunction/jsxxt_001.png': lettering('解锁新功能', 'gold'),
    'res/Image/OpenFunction/xxtjs.png': lettering('新功能开启', 'gold'),
  },
  film('openNew/jsxgl_qian', 256, 256, both(burst('#ffffff', 10), sparkle(gold, 40, 7, 0.05))),
);
