import { lettering, numbered, pictures } from '../declare';
import { type Drawing, drawing, rect } from '../drawing';
import { both, burst, film, glow, gold, rose } from '../films';
import { iconPicture } from '../icons';

const zodiac = [
  'aries',
  'taurus',
  'gemini',
  'cancer',
  'leo',
  'virgo',
  'libra',
  'scorpio',
  'sagittarius',
  'capricorn',
  'aquarius',
  'pisces',
];

const selected = (d: Drawing) =>
  drawing(
    d.width,
    d.height,
    rect(3, 3, d.width - 6, d.height - 6, '#fff3b0b0', 20, 'stroke="#ffb82e" stroke-width="5"') + d.svg,
  );

export default pictures(
  {
    'Lottery/lottery_006.png': lettering('未中奖', 'grey'),
    'Lottery/lottery_010.png': lettering('中奖', 'gold'),
    'res/Image/Lottery/lottery_005.png': lettering('幸运星座', 'gold'),
  },
  numbered(
    12,
    n => `Lottery/zodiac_common_${n}.png`,
    n => iconPicture(zodiac[n - 1], 110),
  ),
  numbered(
    12,
    n => `Lottery/zodiac_selected_${n}.png`,
    n => selected(iconPicture(zodiac[n - 1], 110)),
  ),
  film('Lottery/wheel', 300, 300, both(glow(gold, 16), burst(rose))),
);
