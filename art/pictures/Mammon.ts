import { lettering, pictures, piece } from '../declare';
import { fullFigure } from '../figures/figure';
import { both, burst, film, fountain, glow, gold, sweep } from '../films';
import { kit, rays } from '../kit';
import { medal, plate } from '../ornaments';
import { quality } from '../palette';
import { nameOf } from '../rows';

const treasures = ['', 'coin', 'magic-wand', 'ribbon', 'top-hat', 'hiking-boot'];

const gods = ['#ff8f5a', '#ffc93f', '#b98cff'];

const god = (id: number) =>
  fullFigure({
    man: id !== 1,
    hair: id === 1 ? 'bun' : 'tied',
    hairColor: '#3a2a3a',
    eye: '#8a5a2f',
    outfit: 'hanfu',
    main: '#e0483f',
    accent: gods[(id - 1) % 3],
    mood: 'laugh',
    pose: 'cheer',
    extra: 'crown',
  });

export default pictures(
  {
    'res/Image/Mammon/gods_loop_under_3.png': piece('panel'),
    'res/Image/Mammon/gods_txt_lv1_1.png': lettering('财神到', 'gold'),
    'res/Image/Mammon/mammon_icon_1.png': () => medal('trophy', quality[1]),
    'res/Image/mammon/iconBase_#.png': id => rays(gods[(id - 1) % 3], 300),
    'res/Image/mammon/icon_#.png': god,
    'res/Image/mammon/nameTag_#.png': id => plate(nameOf('mammon', id), 'gold', 34),
    'res/Image/mammon/needQualityBg_#.png': id => kit[`frame_${Math.min(6, id)}`](),
    'res/Image/mammon_equip/pos_#.png': id => medal(treasures[id] ?? 'coin', '#ffc94d'),
  },
  film('Mammon/csxt_guang', 300, 300, glow(gold, 16)),
  film('Mammon/csxt_bao', 300, 300, both(burst(gold), fountain('coin'))),
  film('Mammon/csxt_xian', 200, 40, sweep(gold)),
);
