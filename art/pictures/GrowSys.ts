import { lettering, numbered, pictures, piece } from '../declare';
import { wordPicture } from '../fonts';
import { badge } from '../icons';
import { kit } from '../kit';

export default pictures(
  {
    'res/Image/GrowSys/renown_bottom_001.png': piece('panel'),
    'res/Image/GrowSys/renown_ribbon.png': piece('ribbon_rose'),
    'res/Image/GrowSys/title_base.png': piece('title'),
    'res/Image/GrowSys/tscg.png': lettering('提升成功', 'gold'),
  },
  numbered(
    5,
    n => `Renown/emblem_num_0${n}.png`,
    n => wordPicture('一二三四五'[n - 1], 'gold', 34),
  ),
  numbered(
    5,
    n => `Renown/emblem_bottom_0${n}.png`,
    n => badge('★', n + 1, 180),
  ),
  numbered(
    5,
    n => `Renown/emblem_name_bottom_0${n}.png`,
    n => kit[`ribbon_${['grey', 'sky', 'grape', 'gold', 'rose'][n % 5]}`](),
  ),
);
