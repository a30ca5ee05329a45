import { lettering, pictures } from '../declare';
import { drawing, place } from '../drawing';
import { film, glow, gold, sparkle } from '../films';
import { yacht } from '../vehicles';

export default pictures(
  {
    'LuxuryShip/ship_title_1.png': lettering('可激活', 'gold'),
    'LuxuryShip/ship_title_2.png': lettering('未拥有', 'grey'),
    'res/Image/LuxuryShip/icon_#.png': id => drawing(160, 90, place(yacht(id), 2, 2, 156)),
    'res/Image/LuxuryShip/img_#.png': id => yacht(id),
  },
  film('Ship/glow_silver', 300, 200, glow('#dfe9ff')),
  film('Ship/sparkle_silver', 300, 200, sparkle('#dfe9ff', 18)),
  film('Ship/glow_gold', 300, 200, glow(gold)),
  film('Ship/sparkle_gold', 300, 200, sparkle(gold, 18)),
);
