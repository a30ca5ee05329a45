import { lettering, pictures, sign } from '../declare';
import { fullFigure, head } from '../figures/figure';
import { burst, film, fountain, gold } from '../films';
import { opponent } from '../people';
import { scene } from '../scenes';

export default pictures(
  {
    'CardFight/symbol_czl.png': sign('light-bulb'),
    'CardFight/symbol_fxl.png': sign('magnifying-glass-tilted-left'),
    'CardFight/symbol_gtl.png': sign('speech-balloon'),
    'CardFight/symbol_zxl.png': sign('flexed-biceps'),
    'CardFight/tp_1010_001.png': lettering('及格', 'sky'),
    'CardFight/tp_1010_002.png': lettering('优秀', 'rose'),
    'CardFight/tp_1010_003.png': lettering('完美', 'gold'),
    'CardFight/tp_1010_004.png': lettering('再接再厉', 'grey'),
    'Management/symbol_czl.png': sign('light-bulb'),
    'Management/symbol_fxl.png': sign('magnifying-glass-tilted-left'),
    'Management/symbol_gtl.png': sign('speech-balloon'),
    'Management/symbol_zxl.png': sign('flexed-biceps'),
    'res/Image/CardFight/shougouchenggong.png': lettering('挑战成功', 'gold'),
    'res/Image/CardFight/shougoushibai.png': lettering('挑战失败', 'grey'),
    'res/Image/Character/head_#.png': id => head(opponent(id), 128),
    'res/Image/Character/image_#.png': id => fullFigure(opponent(id), false),
    'res/Image/Character/sceneBg_#.jpg': id => scene(['street', 'room', 'stage', 'night'][id % 4], `fight ${id}`),
  },
  film('Negotiation/baodian_hong', 100, 100, burst('#ff5f6f')),
  film('Negotiation/baodian_huang', 100, 100, burst(gold)),
  film('Negotiation/guquan_qian', 120, 140, fountain('glowing-star')),
  film('Negotiation/yusuan_qian', 120, 140, fountain('coin')),
);
